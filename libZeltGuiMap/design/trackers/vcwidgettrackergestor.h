#pragma once
#include "vcwidgettracker.h"
#include <QCoreApplication>
#include <QList>

// The selected controls of a container, in the order in which they were selected, and what is done to them together. The
// leader is the one that the others are aligned with and that the property grid shows.
class VCWidgetTrackerGestor
{
    Q_DECLARE_TR_FUNCTIONS(VCWidgetTrackerGestor)
public:
    enum ETipoResize { eMismoAncho, eMismoAlto, eMismoSize };

    explicit VCWidgetTrackerGestor(VCTrackerContenedor *pTracker) : m_pTracker(pTracker) {}
    ~VCWidgetTrackerGestor() { BorraTrackers(); }

    // --- The selection. These tell nobody: the container's tracker does, once a gesture is over. ---
    QList<VCWidgetTracker *> const &GetTrackers() const { return m_trackers; }
    VCWidgetTracker *GetTrackerLider() const { return m_pLider; }    // null only without a selection
    VCWidgetTracker *GetTracker(VCControlFantasma const *pFantasma) const;
    VCWidgetTracker *AddTracker(VCControlFantasma *pFantasma);       // the first one leads
    void SetTrackerLider(VCWidgetTracker *pTracker) { m_pLider = pTracker; }
    void QuitaTracker(VCWidgetTracker *pTracker);
    void BorraTrackers();
    QRect CalculaRectTrackers() const;

    // --- Inside a step that the caller has opened. The selection moves and stops as one block. ---
    void MoveRubberbands(QPoint const &delta);
    void FitTrackersToRubberbands();
    void RemoveRubberbands();
    void DesplazaTrackers(Qt::Orientation orientacion, int nPixels);
    void ResizeTrackers(Qt::Orientation orientacion, int nPixels);
    void MeteEnContenedor();                             // off the grid, if need be

    // --- Each of these is a step, and does nothing where nothing may be changed. ---
    void AlinearControles(Qt::Alignment alineacion);
    void AdjuntarControles(Qt::Orientation orientacion);
    void RepartirControles(Qt::Orientation orientacion);
    void CentrarControles(Qt::Orientation orientacion);
    void ResizeControles(ETipoResize eTipo);
    void ResizeControlesToContent();
    void RemoveAll();

private:
    Q_DISABLE_COPY(VCWidgetTrackerGestor)
    template <typename Haz> void EnUnPaso(QString const &szTexto, Haz haz);
    void Desplaza(QPoint const &delta);
    QList<VCWidgetTracker *> GetListaOrdenadaTrackers(Qt::Orientation orientacion) const;
    static int CalculaEspacioEntreControles(Qt::Orientation orientacion, QList<VCWidgetTracker *> const &ordenados);

    VCTrackerContenedor *m_pTracker;
    QList<VCWidgetTracker *> m_trackers;                 // owned
    VCWidgetTracker *m_pLider = nullptr;
};
