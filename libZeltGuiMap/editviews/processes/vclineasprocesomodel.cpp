/*
 * Gives the instructions of an object as a tree, with their text, icon, font and colours, and
 * changes their marks. CargarNodo() builds the tree from the lists of instructions, and data()
 * works out the looks from the instruction at each call. Marks are written into the instruction
 * itself, so after a change dataChanged must be emitted for the cells that depend on it.
 */
#include "vclineasprocesomodel.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/processes/instruccion.h"
#include "formula/vcformula.h"
#include "shell/vcgestorrecursos.h"

VCLineasProcesoModel::VCLineasProcesoModel(int nColumnaPunto, QObject *pParent)
    : VCMapObjetoModel(pParent), m_nColumnaPunto(nColumnaPunto)
{
}

// Loads the whole branch at once, not when a node is opened: each new item is filled before the
// next line is added. An object without instructions leaves the node empty.
void VCLineasProcesoModel::CargarNodo(VCTreeItem *pItem) const
{
    pItem->loaded = true;
    VCMapObjeto const *pBloque = GetObjetoItem(pItem);
    if (VCMapObjeto::Sublista const *pLineas = pBloque ? pBloque->GetSublista(EMITipoMapObjeto::Instruccion) : nullptr) {
        for (VCMapObjeto const *pLinea : *pLineas)
            CargarNodo(AddItemObjeto(pItem, pLinea));
    }
}

VCMapObjeto *VCLineasProcesoModel::GetInstruccion(QModelIndex const &index) const
{
    // After the object has been taken away there is no instruction to return, even for an index
    // that still looks valid.
    return index.isValid() && m_pMapObjeto ? GetMapObjeto(index) : nullptr;
}

// --- Looks ---------------------------------------------------------------------------------------------------------------

QString VCLineasProcesoModel::GetTextoLinea(VCMapObjeto const *pInstr)
{
    QString szTexto;
    VCFormula::CambiaIdCajaPorNombreCaja(GetDescripcionInstruccion(pInstr), szTexto);
    // A description with line breaks must fit in one row: "a", a break and "b" becomes "a b".
    return szTexto.replace(QLatin1Char('\n'), QLatin1Char(' '));
}

QIcon VCLineasProcesoModel::GetIconoLinea(VCMapObjeto const *pInstr)
{
    QString szPath;
    GetMimeSourceIcosComandoInstruccion(pInstr, szPath);
    return FilasSelector::Icono(szPath);
}

QVariant VCLineasProcesoModel::data(QModelIndex const &index, int nRole) const
{
    VCMapObjeto const *pInstr = GetInstruccion(index);
    if (!pInstr)
        return QVariant();
    const bool bDesactivada = GetDesactivadaInstruccion(pInstr);
    const EMIComandoInstruccion eComando = GetComandoInstruccion(pInstr);
    switch (nRole) {
    case Qt::DisplayRole:
        return index.column() == 0 ? GetTextoLinea(pInstr) : QVariant();
    case Qt::DecorationRole:
        // A breakpoint on a deactivated line gets a different icon. In the other columns the test
        // fails and the usual icon of column 0 follows.
        if (index.column() == m_nColumnaPunto && pInstr->TieneEstilo(VCMapObjeto::PuntoInterrupcion))
            return GetGestorRecursos()->GetIcono(bDesactivada ? VCGestorRecursos::td_quitarpunto : VCGestorRecursos::td_addpunto);
        return index.column() == 0 ? GetIconoLinea(pInstr) : QVariant();
    case Qt::FontRole:
        // Deactivated goes before the kind of command, so a deactivated Rem is italic and not
        // bold.
        return bDesactivada ? FuenteCursiva() : eComando == EMIComandoInstruccion::Rem ? FuenteNegrita() : QVariant();
    case Qt::BackgroundRole:
        return index.column() == m_nColumnaPunto ? QColor(ColorMargen) : QVariant();
    case Qt::ForegroundRole:
        // The green of a deactivated line wins over the debug colour. The HTML listing tells the
        // state of a line from these two colours.
        if (bDesactivada)
            return QColor(ColorDesactivada);
        if (eComando == EMIComandoInstruccion::MensajeToDebugOutput || eComando == EMIComandoInstruccion::DebugAssert)
            return QColor(ColorDebug);
    }
    return QVariant();
}

// --- Marks ---------------------------------------------------------------------------------------------------------------

void VCLineasProcesoModel::AvisaDeRama(VCTreeItem const *pItem)
{
    // Covers the row from the first to the last column, then goes down, because deactivating a
    // line also changes the looks of those nested in it.
    emit dataChanged(GetIndexItem(pItem), GetIndexItem(pItem, columnCount() - 1));
    for (VCTreeItem const *pHijo : pItem->children)
        AvisaDeRama(pHijo);
}

void VCLineasProcesoModel::ActivaInstruccion(QModelIndex const &index, bool bActivar)
{
    VCMapObjeto *pInstr = GetInstruccion(index);
    if (!PuedeModificarse(pInstr))
        return;
    SetDesactivadaInstruccion(pInstr, !bActivar);
    AvisaDeRama(ItemDeIndex(index));
}

void VCLineasProcesoModel::toggleBreakPoint(QModelIndex const &index)
{
    VCMapObjeto *pInstr = GetInstruccion(index);
    if (!PuedeModificarse(pInstr))
        return;
    // The exclusive or flips the breakpoint bit alone and leaves the other styles as they were.
    pInstr->SetEstilos(pInstr->GetEstilos() ^ VCMapObjeto::PuntoInterrupcion);
    const QModelIndex marca = index.siblingAtColumn(m_nColumnaPunto);
    emit dataChanged(marca, marca);
}

void VCLineasProcesoModel::removeAllBreakPointChilds(VCTreeItem const *pItem)
{
    for (VCTreeItem const *pHijo : pItem->children) {
        VCMapObjeto const *pInstr = GetObjetoItem(pHijo);
        // Only lines with a breakpoint are toggled, since toggling any other would set one. Where
        // the instruction can't be modified, its breakpoint stays.
        if (pInstr && pInstr->TieneEstilo(VCMapObjeto::PuntoInterrupcion))
            toggleBreakPoint(GetIndexItem(pHijo));
        removeAllBreakPointChilds(pHijo);
    }
}

bool VCLineasProcesoModel::hasBreakPoints() const
{
    // Asks the object and not the items of the tree. Without an object or a list of instructions
    // the answer is false.
    VCMapObjeto::Sublista const *pLineas = m_pMapObjeto ? m_pMapObjeto->GetSublista(EMITipoMapObjeto::Instruccion) : nullptr;
    return pLineas && std::any_of(pLineas->begin(), pLineas->end(), std::mem_fn(&VCMapObjeto::HayBreakPoints));
}
