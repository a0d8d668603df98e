/*
 * Supplies a usable size for a control, and writes a changed rectangle to the map object first and
 * then to the widget.
 */
#include "vcctrlbase.h"
#include "design/trackers/geometriadiseno.h"

QSize VCCtrlBase::GetSizeHint() const
{
    using GeometriaDiseno::LadoMinimo;
    // Without a widget this is -1 x -1, so the result is 100 x 40.
    const QSize size = m_pWidget ? m_pWidget->sizeHint() : QSize();
    return QSize(size.width() < LadoMinimo ? 100 : size.width(), size.height() < LadoMinimo ? 40 : size.height());
}

void VCCtrlBase::SetRect(QRect const &rect)
{
    const QRect antes = m_pWidget->geometry();
    if (rect.x() != antes.x())
        SetX(rect.x());
    if (rect.y() != antes.y())
        SetY(rect.y());
    if (rect.width() != antes.width())
        SetAncho(rect.width());
    if (rect.height() != antes.height())
        SetAlto(rect.height());
    m_pWidget->setGeometry(rect);
}
