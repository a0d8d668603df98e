#pragma once
#include "vccontrolfantasma.h"
#include <optional>

class QPainter;

// The frame with eight handles around a selected control. All coordinates are relative to the container.
class VCWidgetTracker
{
public:
    static constexpr int Margen = 6;                     // distance from the control to the frame's outer edge
    static constexpr int LadoPivote = 5;

    VCWidgetTracker(VCControlFantasma *pFantasma, VCTrackerContenedor *pTracker) : m_pFantasma(pFantasma), m_pTracker(pTracker) {}

    VCControlFantasma *GetFantasma() const { return m_pFantasma; }
    QRect GetRect() const { return m_pFantasma->GetRect(); }
    QRect GetMarco() const { return GetRect().adjusted(-Margen, -Margen, Margen, Margen); }
    Qt::Edges GetTipoRedimension(QPoint const &punto) const;         // edges that the handle at this point moves
    static Qt::CursorShape GetCursorPivote(Qt::Edges bordes);
    void Pinta(QPainter &painter, bool bLider) const;

    // These two keep the control inside the container, and on the grid if that is enabled.
    void MoveControl(QPoint const &posicion);
    void ResizeControl(QSize const &size);

    void ResizeRubberband(Qt::Edges bordes, QPoint const &delta);
    void FitToRubberband();
    std::optional<QRect> m_rubberband;                   // the new rectangle, while the user drags

private:
    QRect GetPivote(Qt::Edges bordes) const;

    VCControlFantasma *m_pFantasma;
    VCTrackerContenedor *m_pTracker;
};
