/*
 * Presents the lines of a stopped process in the debugger and lets the user change breakpoints and
 * disabled lines there. data() marks the line held in m_pMOInstruccionParada and leaves all other
 * cells to the base model. The editing methods run the base model's own operations through
 * Cambia(), which gives the box a temporary lock state and takes back the modified mark
 * afterwards.
 */
#include "vcdebuginstruccionesmodel.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/processes/instruccion.h"
#include "shell/itemviews/vctreeitem.h"
#include "shell/vcgestorrecursos.h"
#include <QScopedValueRollback>

VCDebugInstruccionesModel::VCDebugInstruccionesModel(QObject *pParent) : VCLineasProcesoModel(eColPunto, pParent)
{
    headerLabels << tr("Descripcion") << tr("Estado") << tr("Stop");
}

QVariant VCDebugInstruccionesModel::data(QModelIndex const &index, int nRole) const
{
    if (index.column() == eColEstado && nRole == Qt::BackgroundRole)
        return QColor(ColorMargen);
    // The null test comes first: with no stopped line, an index without an instruction would
    // otherwise compare equal to null and be marked.
    const bool bParada = m_pMOInstruccionParada && GetInstruccion(index) == m_pMOInstruccionParada;
    if (bParada && index.column() == eColTexto && nRole == Qt::BackgroundRole)
        return QColor(255, 200, 0, 70);
    if (bParada && index.column() == eColEstado && nRole == Qt::DecorationRole)
        return GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_buscar_sig);
    return VCLineasProcesoModel::data(index, nRole);
}

VCMapObjeto const *VCDebugInstruccionesModel::getNextOverInstruccion() const
{
    // Looks at the later siblings of the stopped line, then climbs to the parent and goes on after
    // it. If the line is the last child of a block in row 2, the search continues with row 3 of
    // the level above. Children of the stopped line are never visited.
    for (VCTreeItem const *pItem = GetItem(m_pMOInstruccionParada); pItem && pItem->parent; pItem = pItem->parent) {
        for (int n = pItem->GetRow() + 1; n < pItem->parent->children.size(); n++) {
            VCMapObjeto const *pInstr = GetObjetoItem(pItem->parent->children.at(n));
            if (!GetDesactivadaInstruccion(pInstr))
                return pInstr;
        }
    }
    return nullptr;
}

template <typename Cambio> void VCDebugInstruccionesModel::Cambia(Cambio cambio)
{
    VCMapCaja const *pCaja = GetCajaDe(m_pMapObjeto);
    if (!pCaja)
        return;
    // Read before the change, so that a box with earlier unsaved edits keeps its modified mark.
    const bool bModificada = pCaja->IsModified();
    // Restored when the function is left, even by an exception.
    const QScopedValueRollback<bool> bloqueada(pCaja->m_bBloqueada, true);
    cambio();
    if (!bModificada)
        pCaja->SetUnModified();
}

void VCDebugInstruccionesModel::toggleBreakPoint(QModelIndex const &index)
{
    Cambia([&] { VCLineasProcesoModel::toggleBreakPoint(index); });
}

void VCDebugInstruccionesModel::removeAllBreakPoint()
{
    Cambia([this] { VCLineasProcesoModel::removeAllBreakPoint(); });
}

void VCDebugInstruccionesModel::toggleActivaInstruccion(QModelIndex const &index)
{
    // The present disabled state becomes the new active state: true for a disabled line, false for
    // an enabled one.
    if (VCMapObjeto const *pInstr = GetInstruccion(index))
        Cambia([&] { ActivaInstruccion(index, GetDesactivadaInstruccion(pInstr)); });
}
