// What an edit view does when others change the project.
#include "vcmapobjetoeditview.h"
#include "model/values/vcidentificadortotal.h"
#include "vcundocommandmo.h"
#include <QSet>

bool VCMapObjetoEditView::EsPropio(VCMapObjeto const *pObjeto) const
{
    return pObjeto && m_pMapObjeto && (pObjeto == m_pMapObjeto || pObjeto->EsDescendienteDe(m_pMapObjeto.Get()));
}

// What the step was about. The identifiers of lines repeat in every block: a line comes as itself.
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

// Those objects go or come back. The edited one can only be one that goes.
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

// --- Steps of the changes that others make -------------------------------------------------------------------------------

// A drawing's editor keeps a history of its own.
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

// After a deletion inside a trigger or a handler the notice may name their owner.
void VCMapObjetoEditView::OnUpdateViewUndo(VCMapObjeto const *pObjeto)
{
    if (pObjeto && m_pUndoCommandPendiente && (EsPropio(pObjeto) || m_pMapObjeto->EsDescendienteDe(pObjeto)))
        m_pUndoStack->push(m_pUndoCommandPendiente.release());
}

// A macro does with all its parts.
static bool SigueRenombrado(QUndoCommand const *pPaso, VCMapObjeto *pRenombrado, VCIdentificadorPrimario const &idAntes)
{
    for (int n = 0; n < pPaso->childCount(); n++) {
        if (!SigueRenombrado(pPaso->child(n), pRenombrado, idAntes))
            return false;
    }
    auto *pDeObjeto = dynamic_cast<VCUndoCommandMO *>(const_cast<QUndoCommand *>(pPaso));
    return pDeObjeto ? pDeObjeto->SigueRenombrado(pRenombrado, idAntes) : pPaso->childCount() > 0;
}

// The rename has reached the edited object but not its earlier images, which would bring back a name that names nothing.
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

// --- Undo and redo, of whichever stack -----------------------------------------------------------------------------------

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
        if (bRestaurada)                                 // its owner has gone back to when it did not exist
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
