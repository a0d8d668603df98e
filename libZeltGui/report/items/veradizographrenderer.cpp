/*
 * By default, the item itself draws the placeholder in the designer.
 */
#include "veradizographrenderer.h"
#include "veradizographitem.h"

void VERadizoGraphRenderer::paintEditorItem(QPainter *painter, QRectF const &rect, QString const &)
{
    if (m_item)
        m_item->paintEditor(painter, rect);
}
