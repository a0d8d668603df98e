/*
 * Keeps a graphics item and its catalogue object in step: Reinit() reads the object into the item,
 * OnItemChange() writes a moved position back, and m_bSincronizando stops one from setting off the
 * other.
 */
#include "vcesquemaelemento.h"
#include "catalogue/graphics/esquemaitem.h"
#include "editviews/base/edicion.h"
#include "vcesquemascene.h"
#include <QScopedValueRollback>

VCEsquemaElemento::VCEsquemaElemento(QGraphicsItem *pGrafico, VCMapObjeto *pItem, bool bEditable)
    : m_pGrafico(pGrafico), m_pItem(pItem), m_bEditable(bEditable)
{
}

void VCEsquemaElemento::Init(QGraphicsItem::GraphicsItemFlags flags)
{
    // Read before the flags are set: without ItemSendsGeometryChanges, placing the item reports no
    // position change.
    Reinit();
    if (m_bEditable)
        flags |= QGraphicsItem::ItemIsMovable | QGraphicsItem::ItemSendsGeometryChanges;
    m_pGrafico->setFlags(m_pGrafico->flags() | flags | QGraphicsItem::ItemIsSelectable);
}

void VCEsquemaElemento::Reinit()
{
    if (!m_pItem || m_bSincronizando)
        return;
    const QScopedValueRollback<bool> leyendo(m_bSincronizando, true);
    Lee();
    m_pGrafico->update();
}

void VCEsquemaElemento::LeeLugar()
{
    m_pGrafico->setPos(GetPointEsquemaItem(m_pItem));
    m_pGrafico->setZValue(GetZEsquemaItem(m_pItem));
}

bool VCEsquemaElemento::PuedeEscribir() const
{
    return m_bEditable && PuedeModificarse(m_pItem);
}

void VCEsquemaElemento::OnItemChange(QGraphicsItem::GraphicsItemChange eCambio)
{
    if (eCambio != QGraphicsItem::ItemPositionHasChanged || !PuedeEscribir())
        return;
    auto *pEscena = qobject_cast<VCEsquemaScene *>(m_pGrafico->scene());
    const bool bArrastrado = pEscena && pEscena->AnotaArrastre();
    // False only for moves that don't come from Lee(), whose position is already stored.
    if (!m_bSincronizando) {
        const QScopedValueRollback<bool> escribiendo(m_bSincronizando, true);
        SetPointEsquemaItem(m_pItem, m_pGrafico->pos());
    }
    // Left out while the scene reports a drag.
    if (pEscena && !bArrastrado)
        pEscena->AjustaRectFromItems();
}
