/*
 * Shows the errors found in the objects of one or more boxes, and removes them as they are
 * corrected. SetCajas() runs the analysis and CuelgaRegistro() turns its nested records into rows;
 * the records stay in m_aErrores, because the rows read type, identifier and texts from them.
 * OnUpdateView() prunes through SeHaIdo(), which checks the object of each error again. Two
 * further kinds of row, without object or record, say that no errors were found or that no
 * analysis has been made.
 */
#include "vcinspectorerroresmodel.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "catalogue/data/trigger.h"
#include "editviews/base/edicion.h"
#include "model/vcmaperrorinfo.h"
#include "shell/vcgestorrecursos.h"
#include "tinta.h"
#include <QFontInfo>

static VCMapErrorInfo const *RegistroDeNodo(VCTreeItem const *pItem)
{
    // Only for object and sub-object rows; an error row must pass its parent, which holds the
    // record.
    return static_cast<VCMapErrorInfo *>(pItem->data);
}

VCInspectorErroresModel::~VCInspectorErroresModel()
{
    qDeleteAll(m_aErrores);
}

void VCInspectorErroresModel::Init(VCMapCaja *pCaja)
{
    Rehaz([&] {
        // Rehaz() has already cleared the rows here, so none still points to a record being
        // deleted.
        qDeleteAll(std::exchange(m_aErrores, {}));
        m_aCajas = {pCaja};
        if (pCaja)
            Cuelga(root, ePulseParaAnalizar, nullptr);
    });
}

void VCInspectorErroresModel::SetCaja(VCMapCaja *pCaja)
{
    SetCajas(pCaja ? QList<VCMapCaja *> {pCaja} : QList<VCMapCaja *>());
}

// The pointers must not be null; SetCaja() turns a null box into an empty list. An empty list
// leaves the tree empty, without the row for a clean result.
void VCInspectorErroresModel::SetCajas(QList<VCMapCaja *> const &cajas)
{
    Rehaz([&] {
        qDeleteAll(std::exchange(m_aErrores, {}));
        m_aCajas = {cajas.begin(), cajas.end()};
        for (VCMapCaja *pCaja : cajas) {
            QList<VCMapErrorInfo *> errores;
            pCaja->GetObjetosConErrores(errores);
            for (VCMapErrorInfo *pInfo : qAsConst(errores))
                CuelgaRegistro(root, pCaja, pInfo);
            m_aErrores += errores;
        }
        if (m_aErrores.isEmpty() && !cajas.isEmpty())
            Cuelga(root, eSinErrores, nullptr);
    });
}

void VCInspectorErroresModel::CuelgaRegistro(VCTreeItem *pPadre, VCContenedorMapObjetos const *pContenedor, VCMapErrorInfo *pInfo)
{
    // Each sub-object is looked up in the object above it. If that one isn't found, the rows below
    // get null objects too, but can still show what the record holds.
    VCMapObjeto const *pObjeto = pContenedor ? pContenedor->GetObjeto(pInfo->m_eTipo, pInfo->m_idObjeto) : nullptr;
    Nodo *pNodo = Cuelga(pPadre, pPadre == root ? eObjeto : eSubObjeto, pObjeto);
    pNodo->data = pInfo;
    // An error row stores its position in m_aErrores. The list may have entries replaced but not
    // removed or moved while the rows exist.
    for (int n = 0; n < pInfo->m_aErrores.size(); n++)
        Cuelga(pNodo, eError, nullptr, n);
    for (VCMapErrorInfo *pHijo : qAsConst(pInfo->m_aSubObjetos))
        CuelgaRegistro(pNodo, pObjeto, pHijo);
}

VCMapObjeto *VCInspectorErroresModel::GetMapObjetoDelItem(VCTreeItem const *pItem) const
{
    if (!pItem || pItem == root)
        return nullptr;
    // Error rows have no object of their own and take that of the row above.
    if (pItem->tag == eError)
        return GetMapObjetoDelItem(pItem->parent);
    return static_cast<Nodo const *>(pItem)->pObjeto;
}

VCTreeItem *VCInspectorErroresModel::FindMapObjeto(VCMapObjeto const *pObjeto, VCTreeItem *pDesde) const
{
    for (VCTreeItem *pItem : qAsConst((pDesde ? pDesde : root)->children)) {
        // Error rows would match the object above them, so a search that starts at the object's
        // own row would find one of its errors.
        if (pItem->tag > eSubObjeto)
            continue;
        if (VCTreeItem *pHallado = GetMapObjetoDelItem(pItem) == pObjeto ? pItem : FindMapObjeto(pObjeto, pItem))
            return pHallado;
    }
    return nullptr;
}

bool VCInspectorErroresModel::EsNodoPulseBotonParaAnalizar(QModelIndex const &index) const
{
    return index.isValid() && ItemDeIndex(index)->tag == ePulseParaAnalizar;
}

int VCInspectorErroresModel::GetPropiedad(QModelIndex const &index) const
{
    Nodo const *pNodo = index.isValid() ? GetNodo(index) : nullptr;
    return pNodo && pNodo->tag == eError ? RegistroDeNodo(pNodo->parent)->m_aErrores.at(pNodo->nCodigo).first : -1;
}

// The notice rows stay; the others go when their object is gone. An error whose object exists is
// compared with the errors that the object has now, by property and text. If property 5 had text A
// and now has B, the row takes over B instead of going, unless B is already in the record.
bool VCInspectorErroresModel::SeHaIdo(Nodo const *pNodo) const
{
    VCMapObjeto *pObjeto = GetMapObjetoDelItem(pNodo);
    if (pNodo->tag != eError || !pObjeto)
        return pNodo->tag <= eError && !pObjeto;
    VCMapErrorInfo ahora(pObjeto->GetTipo(), pObjeto->GetIdentificador(), nullptr);
    pObjeto->GetErrores(&ahora);
    auto &errores = static_cast<VCMapErrorInfo *>(pNodo->parent->data)->m_aErrores;
    auto &error = errores[pNodo->nCodigo];
    if (ahora.m_aErrores.contains(error))
        return false;
    for (auto const &otro : qAsConst(ahora.m_aErrores)) {
        if (otro.first == error.first && !errores.contains(otro)) {      // another error of the property, without a row yet
            // Writes into the shared record, at the same position, so that GetDatoError() shows
            // the new text and the other rows keep their numbers.
            error = otro;
            return false;
        }
    }
    return true;
}

// If a deletion empties the tree, analyses the boxes again: the deletion may have caused errors in other objects.
void VCInspectorErroresModel::OnUpdateView(VCView *pEmisor, int nHint, void *p1, void *p2, void *p3, void *p4, void *p5, void *p6)
{
    // Read before pruning: a tree that was already empty must not start an analysis. Notice rows
    // count as content, so they don't start one either.
    const bool bTenia = rowCount() > 0;
    VCHallazgosModel::OnUpdateView(pEmisor, nHint, p1, p2, p3, p4, p5, p6);
    // The base class doesn't prune at these two hints, but an edit or a new object can correct an
    // error.
    if (nHint == eHintModificado || nHint == eHintInsertado)
        Poda([this](Nodo const *pNodo) { return SeHaIdo(pNodo); });
    if (!bTenia || rowCount() > 0)
        return;
    QList<VCMapCaja *> cajas(m_aCajas.cbegin(), m_aCajas.cend());
    // A box that has been destroyed leaves a null QPointer, which SetCajas() couldn't handle.
    cajas.removeAll(nullptr);
    if (nHint == eHintEliminado)
        SetCajas(cajas);
    else                                                 // no analysis: a reloaded box may not be complete yet
        Init(cajas.value(0));
}

// --- Cells ---------------------------------------------------------------------------------------------------------------

QVariant VCInspectorErroresModel::data(QModelIndex const &index, int nRole) const
{
    if (!index.isValid())
        return QVariant();
    Nodo const *pNodo = GetNodo(index);
    if (pNodo->tag > eError)
        return GetDatoAviso(pNodo->tag == eSinErrores, index.column(), nRole);
    if (nRole == Qt::FontRole)
        return FilasSelector::Fuente(pNodo->tag == eObjeto);
    return pNodo->tag == eError ? GetDatoError(pNodo, index.column(), nRole) : GetDatoObjeto(pNodo, index.column(), nRole);
}

QVariant VCInspectorErroresModel::GetDatoObjeto(Nodo const *pNodo, int nColumna, int nRole) const
{
    VCMapObjeto const *pObjeto = GetMapObjetoDelItem(pNodo);
    VCMapErrorInfo const *pInfo = RegistroDeNodo(pNodo);
    if (nRole == Qt::DecorationRole && nColumna == 0)
        return GetIconoTipo(pInfo->m_eTipo);
    if (nRole == Qt::ToolTipRole && pObjeto && m_aCajas.size() > 1)
        return pObjeto->GetCaja()->m_szNombre;
    if (nRole != Qt::DisplayRole)
        return QVariant();
    // The record supplies the identifier when the object is gone.
    if (nColumna == 0)
        return (pObjeto ? pObjeto->GetIdentificador() : pInfo->m_idObjeto).GetTexto();
    if (!pObjeto)
        return QVariant();
    if (pInfo->m_eTipo == EMITipoMapObjeto::Trigger)
        return GetDescripcionTipoTrigger(pObjeto);
    return pInfo->m_eTipo == EMITipoMapObjeto::Instruccion ? GetTextoObjeto(pObjeto) : pObjeto->GetNombre();
}

QVariant VCInspectorErroresModel::GetDatoError(Nodo const *pNodo, int nColumna, int nRole) const
{
    if (nRole == Qt::ForegroundRole)
        return TintaLegible(QColor(128, 0, 0));
    if (nRole != Qt::DisplayRole)
        return QVariant();
    auto const &[nPropiedad, szTexto] = RegistroDeNodo(pNodo->parent)->m_aErrores.at(pNodo->nCodigo);
    if (nColumna == 1)
        return szTexto;
    QString szPropiedad;
    if (VCMapObjeto const *pObjeto = GetMapObjetoDelItem(pNodo))
        VCMapObjeto::GetNombrePropiedad(pObjeto->GetTipo(), nPropiedad, szPropiedad);
    return szPropiedad;
}

QVariant VCInspectorErroresModel::GetDatoAviso(bool bAnalizada, int nColumna, int nRole)
{
    if (nRole == Qt::FontRole) {
        QFont fuente;
        // For a font set in pixels, pointSize() returns -1, and the sum would be 4.
        fuente.setPointSize(QFontInfo(fuente).pointSize() + 5);          // QFontInfo: the program's font has a pixel size
        return fuente;
    }
    if (nRole == Qt::DecorationRole && nColumna == 0)
        return GetGestorRecursos()->GetIcono(bAnalizada ? VCGestorRecursos::tr_selsi : VCGestorRecursos::tg_refrescar);
    if (nRole != Qt::DisplayRole)
        return QVariant();
    if (nColumna == 0)
        return bAnalizada ? tr("OK") : QStringLiteral("?");
    return bAnalizada ? tr("No se han encontrado errores") : tr("Refrescar para buscar errores");
}
