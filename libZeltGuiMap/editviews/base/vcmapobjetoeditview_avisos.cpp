// How an edit view reacts to changes in the project.
#include "vcmapobjetoeditview.h"
#include "model/values/vcidentificadortotal.h"
#include "vcundocommandmo.h"
#include <QSet>

bool VCMapObjetoEditView::EsPropio(VCMapObjeto const *pObjeto) const
{
    return pObjeto && m_pMapObjeto && (pObjeto == m_pMapObjeto || pObjeto->EsDescendienteDe(m_pMapObjeto.Get()));
}

// Returns the object that the undone step was about, if the notice names one. Identifiers of process lines are only unique
// within their block, so the notice also contains a pointer to the line.
static VCMapObjeto *GetElegidoTrasDeshacer(VCMapObjeto const *pEditado, void const *pID, void const *peTipo, void *pLinea)
{
    if (!pEditado || !pID || !peTipo)
        return nullptr;
    const EMITipoMapObjeto eTipo = *static_cast<EMITipoMapObjeto const *>(peTipo);
    return eTipo == EMITipoMapObjeto::Instruccion ? GetObjetoAviso(pLinea)
                                                  : pEditado->GetObjeto(eTipo, *static_cast<VCIdentificadorPrimario const *>(pID));
}

void VCMapObjetoEditView::OnUpdateView(VCView *, int nHint, void *p1, void *p2, void *p3, void *p4, void *, void *)
{
    VCMapObjeto *pObjeto = nHint <= eHintDeshechoObjeto ? GetObjetoAviso(p1) : nullptr;
    if (nHint == eHintDeshechoObjeto)
        return OnRestaurado(pObjeto, GetElegidoTrasDeshacer(m_pMapObjeto, p2, p3, p4));
    if (!m_pMapObjeto)
        return;
    switch (nHint) {
    case eHintAntesInsertar:
        OnUpdateViewPreUndo(pObjeto, nHint, *static_cast<EMITipoMapObjeto *>(p2));
        break;
    case eHintInsertado:
        OnUpdateViewMOInsertado(pObjeto);
        OnUpdateViewUndo(pObjeto);
        break;
    case eHintAntesModificar:
        m_nombreAnterior.AntesDeModificar(pObjeto, GetComunAviso(p3));
        OnUpdateViewPreUndoModificar(pObjeto, GetFilaAviso(p2), GetComunAviso(p3));
        break;
    case eHintModificado:
        if (GetComunAviso(p3) == VCMapObjeto::Identificador)
            OnRenombrado(pObjeto, static_cast<VCIdentificadorPrimario const *>(p4));
        if (m_bRestaurando)
            break;
        OnUpdateViewMOModificado(pObjeto, GetFilaAviso(p2), GetComunAviso(p3));
        OnUpdateViewUndo(pObjeto);
        break;
    case eHintAntesEliminar:
        OnUpdateViewPreUndo(pObjeto, nHint, EMITipoMapObjeto::Ninguno);
        OnUpdateViewMOPreBorrado(pObjeto);
        break;
    case eHintEliminado:
        OnUpdateViewMOBorrado(pObjeto);
        OnUpdateViewUndo(pObjeto);
        break;
    case eHintAntesOrdenFisico:
        OnUpdateViewPreUndo(pObjeto, nHint, EMITipoMapObjeto::Ninguno);
        break;
    case eHintOrdenFisico:
        OnUpdateViewMOOrdenFisicoModificado(pObjeto);
        OnUpdateViewUndo(pObjeto);
        break;
    case eHintAntesDeshacerObjeto:
        OnAntesRestaurar(pObjeto);
        break;
    case eHintAntesDeshacerProyecto:
        OnAntesDeshacerProyecto(static_cast<QList<VCIdentificadorTotal> *>(p2));
        OnAntesDeshacerProyecto(static_cast<QList<VCIdentificadorTotal> *>(p3));
        break;
    case eHintDeshechoProyecto:
        OnUpdateViewMOBorrado(nullptr);
        break;
    case eHintHistoricos:
        if (m_pMapObjeto->GetTipo() == EMITipoMapObjeto::Tabla && !m_bRestaurando)
            Reset();
        break;
    }
}

// --- Resetting -----------------------------------------------------------------------------------------------------------

void VCMapObjetoEditView::OnUpdateViewMOInsertado(VCMapObjeto const *pObjeto)
{
    if (LeToca(pObjeto))
        Reset();
}

void VCMapObjetoEditView::OnUpdateViewMOModificado(VCMapObjeto const *pObjeto, int, EPropiedadComun)
{
    if (LeToca(pObjeto))
        Reset();
}

void VCMapObjetoEditView::OnUpdateViewMOOrdenFisicoModificado(VCMapObjeto const *pContenedor)
{
    if (EsPropio(pContenedor))
        Reset();
}

void VCMapObjetoEditView::OnUpdateViewMOPreBorrado(VCMapObjeto const *pObjeto)
{
    if (pObjeto == m_pMapObjeto || m_pMapObjeto->EsDescendienteDe(pObjeto))
        m_pMapObjeto = nullptr;
    else if (LeToca(pObjeto))
        m_bResetTrasBorrado = true;
}

void VCMapObjetoEditView::OnUpdateViewMOBorrado(VCMapObjeto const *pContenedor)
{
    if (std::exchange(m_bResetTrasBorrado, false) || LeToca(pContenedor))
        Reset();
}

// Undoing or redoing a step of the project will delete or restore the objects in pIds. If the
// edited object is among them, it will be deleted.
void VCMapObjetoEditView::OnAntesDeshacerProyecto(QList<VCIdentificadorTotal> const *pIds)
{
    if (!pIds || !m_pMapObjeto)
        return;
    const QSet<VCIdentificadorTotal> ids(pIds->begin(), pIds->end());
    if (ids.contains(GetIdTotal(m_pMapObjeto->GetObjetoPrincipal())))
        return OnUpdateViewMOPreBorrado(m_pMapObjeto);
    QList<VCIdentificadorTotal> usados;
    m_pMapObjeto->GetObjetosQueUsas(usados);
    if (std::any_of(usados.cbegin(), usados.cend(), [&ids](VCIdentificadorTotal const &id) { return ids.contains(id); }))
        m_bResetTrasBorrado = true;
}

// --- Undo steps for changes by other views -------------------------------------------------------------------------------

// True if a change of pObjeto belongs on the undo stack of the editor of pEditado. The
// editor of drawings has its own undo history.
static bool EsPasoDe(VCMapObjeto const *pEditado, VCMapObjeto *pObjeto, int nOperacion)
{
    return pObjeto && pEditado->GetTipo() != EMITipoMapObjeto::Dibujo
        && VCUndoCommandMO::GetObjetoGuardado(pObjeto, nOperacion) == pEditado;
}

void VCMapObjetoEditView::OnUpdateViewPreUndo(VCMapObjeto *pObjeto, int nHint, EMITipoMapObjeto eTipo)
{
    const int nOperacion = VCUndoCommandMO::GetOperacion(nHint);
    if (nOperacion != VCUndoCommandMO::eTextoLibre && EsPasoDe(m_pMapObjeto, pObjeto, nOperacion))
        m_pUndoCommandPendiente = std::make_unique<VCUndoCommandMO>(pObjeto, nOperacion, eTipo);
}

void VCMapObjetoEditView::OnUpdateViewPreUndoModificar(VCMapObjeto *pObjeto, int nFila, EPropiedadComun eComun)
{
    if (EsPasoDe(m_pMapObjeto, pObjeto, VCUndoCommandMO::eModificar))
        m_pUndoCommandPendiente = std::make_unique<VCUndoCommandMO>(pObjeto, GetTextoModificar(pObjeto, nFila, eComun));
}

// After a deletion inside a trigger or a handler, the notice may contain the object that the trigger or handler belongs to.
void VCMapObjetoEditView::OnUpdateViewUndo(VCMapObjeto const *pObjeto)
{
    if (pObjeto && m_pUndoCommandPendiente && (EsPropio(pObjeto) || m_pMapObjeto->EsDescendienteDe(pObjeto)))
        m_pUndoStack->push(m_pUndoCommandPendiente.release());
}

// Replaces the old identifier in an undo command and its child commands. False: not possible in one of them.
static bool SigueRenombrado(QUndoCommand const *pPaso, VCMapObjeto *pRenombrado, VCIdentificadorPrimario const &idAntes)
{
    for (int n = 0; n < pPaso->childCount(); n++) {
        if (!SigueRenombrado(pPaso->child(n), pRenombrado, idAntes))
            return false;
    }
    auto *pDeObjeto = dynamic_cast<VCUndoCommandMO *>(const_cast<QUndoCommand *>(pPaso));
    return pDeObjeto ? pDeObjeto->SigueRenombrado(pRenombrado, idAntes) : pPaso->childCount() > 0;
}

// The references in the edited object are already updated, but its undo commands still contain the old identifier. Updates
// them, or clears the undo stack if that isn't possible.
void VCMapObjetoEditView::OnRenombrado(VCMapObjeto *pObjeto, VCIdentificadorPrimario const *pAntes)
{
    const std::optional<VCIdentificadorPrimario> idAntes = m_nombreAnterior.Toma(pObjeto, pAntes);
    if (idAntes == pObjeto->GetIdentificador() || EsPropio(pObjeto) || (!idAntes && !Usa(pObjeto)))
        return;
    for (int i = 0; i < m_pUndoStack->count(); i++) {
        if (!idAntes || !SigueRenombrado(m_pUndoStack->command(i), pObjeto, *idAntes))
            return m_pUndoStack->clear();
    }
}

// --- Undo and redo, from any undo stack ----------------------------------------------------------------------------------

void VCMapObjetoEditView::OnAntesRestaurar(VCMapObjeto const *pObjeto)
{
    m_bRestaurando = EsPropio(pObjeto) || m_pMapObjeto->EsDescendienteDe(pObjeto);
    if (m_bRestaurando)
        m_pUndoCommandPendiente.reset();
}

void VCMapObjetoEditView::OnRestaurado(VCMapObjeto *pObjeto, VCMapObjeto *pElegido)
{
    const bool bRestaurada = std::exchange(m_bRestaurando, false);
    if (!m_pMapObjeto) {
        if (bRestaurada)                                 // the undo or redo has deleted the edited object
            delete this;
        return;
    }
    const bool bPropio = EsPropio(pObjeto);
    if (bRestaurada || bPropio || Usa(pObjeto))
        Reset();
    if (!bPropio)
        return;
    emit onMapObjetoSelectChange(pObjeto);
    if (pElegido)
        SelectMapObjeto(pElegido);
}
