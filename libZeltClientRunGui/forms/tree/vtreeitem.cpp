/*
 * Creates tree items together with their script objects and fills them from records. The static
 * methods insert an item below a parent; for a record, a VTreeItemRegister takes texts, icons and
 * colours from its pattern in populate(). The item keeps only the record number, with which
 * getRegister() reads the record again later.
 */
#include "vtreeitem.h"
#include "forms/widgets/imagenawidget.h"
#include "model/vcmapobjeto.h"
#include "records/vcficha.h"
#include "records/vcregistro.h"
#include "script/records/vckorlanregisterlistobjectforscript.h"
#include "script/records/vregister.h"
#include "vitemregisterpattern.h"

VTreeWidgetItem_Private::~VTreeWidgetItem_Private() = default;

VTreeItem::VTreeItem()
    : m_pItem(new VTreeWidgetItem_Private)
{
    // From here on the item owns this object: delete the item, never the object itself.
    m_pItem->m_pVItem.reset(this);
}

VTreeItem *VTreeItem::De(QTreeWidgetItem *pItem)
{
    auto const *pPropio = dynamic_cast<VTreeWidgetItem_Private *>(pItem);
    // The invisible root is a plain QTreeWidgetItem, so the cast gives null for it.
    return pPropio ? pPropio->m_pVItem.get() : nullptr;
}

VTreeItem *VTreeItem::Inserta(QTreeWidgetItem *pPadre, int nIndex)
{
    auto *pNuevo = new VTreeItem;
    // Qt ignores an insertion at an impossible place, which would leave the item without a parent.
    // With three children, 10 becomes 3 and -1 becomes 0.
    pPadre->insertChild(qBound(0, nIndex, pPadre->childCount()), pNuevo->m_pItem);
    return pNuevo;
}

VTreeItem *VTreeItem::AnadeFicha(QTreeWidgetItem *pPadre, VRegister *pVReg, VItemRegisterPattern *pPattern)
{
    if (!pVReg || !pVReg->GetFicha() || !pPattern)
        return nullptr;
    auto *pNuevo = new VTreeItemRegister(pPattern);
    // Filled before it joins the tree, so the tree emits no change signals for it.
    pNuevo->populate(pVReg);
    pPadre->addChild(pNuevo->GetItem());
    return pNuevo;
}

int VTreeItem::AnadeLista(QTreeWidgetItem *pPadre, VCKorlanRegisterListObjectForScript *pVRegList, VItemRegisterPattern *pPattern)
{
    // With three children and two records, returns 3. If nothing is added, no item has the
    // returned place.
    const int nPrimero = pPadre->childCount();
    for (int i = 0; pVRegList && i < pVRegList->size(); i++)
        AnadeFicha(pPadre, qobject_cast<VRegister *>(pVRegList->readAt(i)), pPattern);
    return nPrimero;
}

void VTreeItem::setIcon(int nCol, VCImagen *pImage) { m_pItem->setIcon(nCol, IconoDe(pImage)); }

// --- Records -----------------------------------------------------------------------------------------------------------

VTreeItemRegister::VTreeItemRegister(VItemRegisterPattern *pPattern)
    : m_pPattern(pPattern)
{
}

VItemRegisterPattern *VTreeItemRegister::GetPattern() const { return m_pPattern; }

void VTreeItemRegister::populate(VRegister *pRegister)
{
    m_nDir = pRegister->GetFicha()->GetDir();
    if (!m_pPattern)
        return;
    setFlags(m_pPattern->flags());
    for (int nCol = 0; nCol < m_pPattern->columnCount(); nCol++) {
        const VItemRegisterPattern::VCColumna columna = m_pPattern->Columna(nCol);
        setText(nCol, columna.szCampoTexto.isEmpty() ? QString() : pRegister->fieldToString(columna.szCampoTexto));
        setTextAlignment(nCol, columna.nAlineacion);
        if (columna.pIcono) {
            // A fixed icon takes precedence over the icon field.
            setIcon(nCol, columna.pIcono);
        } else if (!columna.szCampoIcono.isEmpty()) {
            // The image belongs to this block and is deleted at its end, once setIcon() has used
            // it.
            const std::unique_ptr<QObject> pImagen(pRegister->fieldToImage(columna.szCampoIcono));
            setIcon(nCol, static_cast<VCImagen *>(pImagen.get()));
        }
        // resolve() is 0 for a font without any attribute set; the item then keeps its font.
        // Invalid colours are skipped likewise.
        if (columna.fuente.resolve())
            setFont(nCol, columna.fuente);
        if (columna.fondo.isValid())
            m_pItem->setBackground(nCol, columna.fondo);
        if (columna.tinta.isValid())
            m_pItem->setForeground(nCol, columna.tinta);
    }
}

// A register without a processor is first set up for the pattern's table. One that has a processor
// must already be of that table.
bool VTreeItemRegister::getRegister(VRegister *pRegister)
{
    VCMapObjeto const *pTabla = m_pPattern ? m_pPattern->GetMapTabla() : nullptr;
    if (!pRegister || !pTabla || (!pRegister->GetProcesador() && !pRegister->InitTable(pTabla->GetFullID())))
        return false;
    return pRegister->GetFicha()->m_pRegistro->GetMapTabla() == pTabla && pRegister->GetFicha()->Leer(m_nDir);
}

// Reads nothing: the item takes over the record that pRegister holds now, including its number.
bool VTreeItemRegister::setRegister(VRegister *pRegister)
{
    VCFicha const *pFicha = pRegister ? pRegister->GetFicha() : nullptr;
    if (!pFicha || !m_pPattern || pFicha->m_pRegistro->GetMapTabla() != m_pPattern->GetMapTabla())
        return false;
    populate(pRegister);
    return true;
}
