/*
 * Places, hit-tests and paints the frame of one selected control, and passes new rectangles on to
 * it. The control's own rectangle is the basis for everything, so the frame follows each change
 * without an update. A drag stores its result only in m_rubberband; FitToRubberband then hands it
 * to the control. Limits and grid come from the VCTrackerContenedor.
 */
#include "vcwidgettracker.h"
#include "geometriadiseno.h"
#include "vctrackercontenedor.h"
#include <QPainter>

// Corners first: on a small control they cover the other handles.
static const Qt::Edges aPivotesDeControl[] = {
    Qt::BottomEdge | Qt::RightEdge, Qt::BottomEdge | Qt::LeftEdge, Qt::TopEdge | Qt::RightEdge, Qt::TopEdge | Qt::LeftEdge,
    Qt::RightEdge, Qt::BottomEdge, Qt::LeftEdge, Qt::TopEdge};

QRect VCWidgetTracker::GetPivote(Qt::Edges bordes) const
{
    const QRect marco = GetMarco();
    // For a control at x 50 with width 100, the frame begins at 44 and is 112 wide. The handles
    // start at 44, 97 and 150, so the right one begins just after the control's last pixel, 149.
    const int x = bordes & Qt::LeftEdge ? 0 : bordes & Qt::RightEdge ? marco.width() - Margen : marco.width() / 2 - Margen / 2;
    const int y = bordes & Qt::TopEdge ? 0 : bordes & Qt::BottomEdge ? marco.height() - Margen : marco.height() / 2 - Margen / 2;
    return QRect(marco.x() + x, marco.y() + y, LadoPivote, LadoPivote);
}

Qt::Edges VCWidgetTracker::GetTipoRedimension(QPoint const &punto) const
{
    if (GetRect().contains(punto))
        return {};
    for (const Qt::Edges bordes : aPivotesDeControl) {
        if (GetPivote(bordes).adjusted(-1, -1, 2, 2).contains(punto))        // the outline, and one pixel around it
            return bordes;
    }
    return {};
}

Qt::CursorShape VCWidgetTracker::GetCursorPivote(Qt::Edges bordes)
{
    const bool bAncho = bordes & (Qt::LeftEdge | Qt::RightEdge), bAlto = bordes & (Qt::TopEdge | Qt::BottomEdge);
    // Top left and bottom right share one diagonal: there both flags are set or both are clear.
    if (bAncho && bAlto)
        return bordes.testFlag(Qt::LeftEdge) == bordes.testFlag(Qt::TopEdge) ? Qt::SizeFDiagCursor : Qt::SizeBDiagCursor;
    return bAncho ? Qt::SizeHorCursor : bAlto ? Qt::SizeVerCursor : Qt::SizeAllCursor;
}

void VCWidgetTracker::Pinta(QPainter &painter, bool bLider) const
{
    painter.setBrush(Qt::NoBrush);
    painter.setPen(QPen(Qt::black, bLider ? 2 : 1, Qt::DashLine));
    // drawRect paints one pixel beyond the width, so a control from 50 to 149 gets lines at 49 and
    // 150. The leader's thicker pen also covers the pixel before each coordinate, hence the extra
    // pixel at the far edges.
    painter.drawRect(GetRect().adjusted(-1, -1, bLider ? 1 : 0, bLider ? 1 : 0));
    painter.setPen(Qt::black);
    painter.setBrush(bLider ? Qt::red : Qt::white);
    for (const Qt::Edges bordes : aPivotesDeControl)
        painter.drawRect(GetPivote(bordes));
}

void VCWidgetTracker::MoveControl(QPoint const &posicion)
{
    const QSize size = GetRect().size();
    m_pFantasma->Coloca(QRect(m_pTracker->AjustaPosicion(QRect(posicion, size)), size));
}

void VCWidgetTracker::ResizeControl(QSize const &size)
{
    m_pFantasma->Coloca(m_pTracker->AjustaRectToContenedor(QRect(GetRect().topLeft(), size), true));
}

void VCWidgetTracker::ResizeRubberband(Qt::Edges bordes, QPoint const &delta)
{
    m_rubberband = m_pTracker->AjustaRectToContenedor(GeometriaDiseno::MueveBordes(GetRect(), bordes, delta), true);
}

void VCWidgetTracker::FitToRubberband()
{
    // Taking the rectangle also clears it, so a second call changes nothing.
    if (const std::optional<QRect> destino = std::exchange(m_rubberband, std::nullopt))
        m_pFantasma->Coloca(*destino);
}
