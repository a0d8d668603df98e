/*
 * Undoes and redoes a change by exchanging the whole content of an object, not by reversing single
 * steps. The constructor must run before the change, because it saves the image that undo()
 * restores; undo() saves the current state for redo() before that. Whether m_aBinarioDespues is
 * null tells which of the two is possible. Restaura() reads an image into a loose copy, carries
 * over what the undo must leave alone, such as handlers, triggers and origins, and assigns the
 * copy to the living object between two notices to the views.
 */
#include "vcundocommandmo.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcajadatos.h"
#include "catalogue/processes/eventoslot.h"
#include "flujo.h"
#include "model/filaobjeto.h"
#include "model/vcmapobjdetabla.h"
#include "shell/windows/vcview.h"
#include <QAction>
#include <QScopeGuard>
#include <memory>

// Writes the object first and its origins after it. Restaura() must read them in this order;
// Quita() needs just the object and stops before the origins.
static QByteArray ImagenParaDeshacer(VCMapObjeto const *pObjeto)
{
    QByteArray baImagen;
    VCFlujo flujo(&baImagen, QIODevice::WriteOnly);
    GuardaConOrigenes(flujo, pObjeto);
    return baImagen;
}

static QString TextoOperacionMO(VCMapObjeto const *pObjeto, int nOperacion, EMITipoMapObjeto eTipo)
{
    // Without a kind of its own, the text names the object, with its identifier. With a kind, the
    // identifier stays empty, because the object passed isn't the one that the text is about.
    const bool bPropio = eTipo == EMITipoMapObjeto::Ninguno;
    const QString szTipo = GetNombreTipo(bPropio ? pObjeto->GetTipo() : eTipo);
    const QString szID = bPropio ? pObjeto->GetIdentificador().GetTexto() : QString();
    switch (nOperacion) {
    case VCUndoCommandMO::eCrear: return QObject::tr("Crear %1").arg(szTipo);
    // arg() with two arguments replaces both places in one pass, so a "%2" within a name isn't
    // taken for a placeholder.
    case VCUndoCommandMO::eModificar: return QObject::tr("Modificar %1 %2").arg(szTipo, szID);
    case VCUndoCommandMO::eBorrar: return QObject::tr("Borrar %1 %2").arg(szTipo, szID);
    case VCUndoCommandMO::ePegar: return QObject::tr("Pegar en %1 %2").arg(szTipo, szID);
    case VCUndoCommandMO::eOrdenFisico: return QObject::tr("Orden físico en %1 %2").arg(szTipo, szID);
    default: return QString();
    }
}

VCUndoCommandMO::VCUndoCommandMO(VCMapObjeto *pObjeto, QString const &szTexto, QUndoCommand *pParent)
    : QUndoCommand(szTexto, pParent)
{
    Init(pObjeto, eTextoLibre);
}

// pAction must not be null, as its text is read at once.
VCUndoCommandMO::VCUndoCommandMO(VCMapObjeto *pObjeto, QAction const *pAction, QUndoCommand *pParent)
    : VCUndoCommandMO(pObjeto, pAction->text(), pParent)
{
}

VCUndoCommandMO::VCUndoCommandMO(VCMapObjeto *pObjeto, int nOperacion, EMITipoMapObjeto eTipo, QUndoCommand *pParent)
    : QUndoCommand(TextoOperacionMO(pObjeto, nOperacion, eTipo), pParent)
{
    Init(pObjeto, nOperacion);
}

VCUndoCommandMO::EOperacion VCUndoCommandMO::GetOperacion(int nHint)
{
    switch (nHint) {
    case VCView::eHintAntesInsertar: return eCrear;
    case VCView::eHintAntesModificar: return eModificar;
    case VCView::eHintAntesEliminar: return eBorrar;
    case VCView::eHintAntesOrdenFisico: return eOrdenFisico;
    default: return eTextoLibre;
    }
}

// For a deletion, the search for the object with an editor starts at the parent: an image of the
// deleted object itself couldn't bring it back into its owner. An object without a parent is used
// itself.
VCMapObjeto *VCUndoCommandMO::GetObjetoGuardado(VCMapObjeto *pObjeto, int nOperacion)
{
    VCMapObjeto *pPadre = nOperacion == eBorrar ? pObjeto->GetObjetoPadre() : nullptr;
    return (pPadre ? pPadre : pObjeto)->GetFirstObjetoAscendienteEditableMDI();
}

VCMapObjeto *VCUndoCommandMO::GetObjetoGuardado() const
{
    // Returns the known object, or null if the box is gone, too. Only with a living box can the
    // path find an object that was deleted and created again.
    if (m_pMOPrincipal || !m_pCaja)
        return m_pMOPrincipal;
    return GetEstibador()->DescomponerIdObjetoConJerarquia(m_idMOPrincipal, m_pCaja);
}

VCMapCaja *VCUndoCommandMO::GetCaja() const
{
    return m_pCaja;
}

void VCUndoCommandMO::Init(VCMapObjeto *pObjeto, int nOperacion)
{
    m_idMapObjeto = pObjeto->GetIdentificador();
    m_eTipoMapObjeto = pObjeto->GetTipo();
    m_pMapObjeto = pObjeto;
    m_pCaja = pObjeto->GetCaja();
    // Sets m_pMOPrincipal, which the lines below read.
    AnotaPrincipal(GetObjetoGuardado(pObjeto, nOperacion));
    m_eTipoMOPrincipal = m_pMOPrincipal->GetTipo();
    m_aBinarioAntes = ImagenParaDeshacer(m_pMOPrincipal);
    if (m_pMOPrincipal->GetTipo() == EMITipoMapObjeto::EventoSlot)
        m_szScriptIntacto = GetFileScriptEventoSlot(m_pMOPrincipal);
}

void VCUndoCommandMO::AnotaPrincipal(VCMapObjeto *pPrincipal)
{
    m_pMOPrincipal = pPrincipal;
    // For null the old path is kept, so the object can still be found if it comes back later.
    if (pPrincipal)
        GetEstibador()->ComponerIdObjetoConJerarquia(pPrincipal, m_idMOPrincipal, false);
}

// Takes the snapshot for redo() only now, so that it includes later changes that have no undo step of their own.
void VCUndoCommandMO::undo()
{
    VCMapObjeto *pPrincipal = GetObjetoGuardado();
    // An image for redo() means that the command is already undone.
    if (!PuedeModificarse(pPrincipal) || !m_aBinarioDespues.isNull())
        return;
    // Must be taken before Restaura() overwrites the object. It is stored only on success, so
    // after a failure the command still counts as done.
    const QByteArray baDespues = ImagenParaDeshacer(pPrincipal);
    if (Restaura(pPrincipal, m_aBinarioAntes))
        m_aBinarioDespues = baDespues;
}

void VCUndoCommandMO::redo()
{
    VCMapObjeto *pPrincipal = GetObjetoGuardado();
    // This is the call by QUndoStack::push(), usually after the change. If that was a renaming, the saved path is outdated.
    if (m_aBinarioDespues.isNull()) {
        AnotaPrincipal(pPrincipal);
        // The script has changed since the constructor ran, so the change belongs to this command.
        // Without the saved script, Restaura() takes the script from the image, too.
        if (m_szScriptIntacto && pPrincipal && *m_szScriptIntacto != GetFileScriptEventoSlot(pPrincipal))
            m_szScriptIntacto.reset();
    } else if (PuedeModificarse(pPrincipal) && Restaura(pPrincipal, m_aBinarioDespues)) {
        // Null marks the command as done again, and the next undo() takes a new image.
        m_aBinarioDespues = QByteArray();
    }
}

// Climbs from pObjeto up to pPrincipal and then goes down the same way in pCopia, by kind and
// identifier at each level. Null if pObjeto isn't within pPrincipal or if a level is absent from
// the copy.
static VCMapObjeto const *BuscaEnCopia(VCMapObjeto const *pObjeto, VCMapObjeto const *pPrincipal, VCMapObjeto const *pCopia)
{
    if (!pObjeto || pObjeto == pPrincipal)
        return pObjeto ? pCopia : nullptr;
    VCMapObjeto const *pPadre = BuscaEnCopia(pObjeto->GetObjetoPadre(), pPrincipal, pCopia);
    return pPadre ? pPadre->GetObjeto(pObjeto->GetTipo(), pObjeto->GetIdentificador()) : nullptr;
}

bool VCUndoCommandMO::Quita(VCMapObjeto const *pObjeto) const
{
    VCMapObjeto const *pPrincipal = GetObjetoGuardado();
    // Passing the object as its own copy checks that pObjeto can be found in it now. Otherwise
    // undo() has nothing to remove there.
    if (!pPrincipal || !BuscaEnCopia(pObjeto, pPrincipal, pPrincipal))
        return false;
    const std::unique_ptr<VCMapObjeto> pCopia = NuevoObjetoSuelto(pPrincipal->GetTipo());
    VCFlujo flujo(m_aBinarioAntes);
    // An image that can't be read gives false, as undo() would then change nothing.
    return pCopia->LoadBinary(flujo) && !BuscaEnCopia(pObjeto, pPrincipal, pCopia.get());
}

bool VCUndoCommandMO::SigueRenombrado(VCMapObjeto *pRenombrado, VCIdentificadorPrimario const &idAntes)
{
    const bool bDentro = !VCMapObjeto::EsMainObjeto(m_eTipoMOPrincipal);
    // An object inside another one needs the living object as context for its image. If that is
    // gone, the images can't be updated.
    VCMapObjeto const *pDentro = bDentro ? GetObjetoGuardado() : nullptr;
    if (bDentro && !pDentro)
        return false;
    const auto sigue = [&](QByteArray &baImagen) {
        // Changes the image in place. A null image counts as success, because a command that isn't
        // undone has none for redo().
        return baImagen.isNull() || ::SigueRenombrado(baImagen, {m_eTipoMOPrincipal}, m_pCaja, pDentro, pRenombrado, idAntes);
    };
    return sigue(m_aBinarioAntes) && sigue(m_aBinarioDespues);
}

// --- Restoring -----------------------------------------------------------------------------------------------------------

// Returns the identifiers of the sub-objects of a kind, without those that the system created itself.
static QList<VCIdentificadorPrimario> IdsGuardados(VCMapObjeto const *pObjeto, EMITipoMapObjeto eTipo)
{
    QList<VCIdentificadorPrimario> ids;
    if (VCMapObjeto::Subcaja const *pHijos = pObjeto->GetSubcaja(eTipo)) {
        for (VCMapObjeto const *pHijo : *pHijos) {
            if (!pHijo->EsObjetoAuto())
                ids.append(pHijo->GetIdentificador());
        }
    }
    return ids;
}

// Sub-objects with their own undo history (triggers, handlers) may have been renamed since the snapshot. Gives those in the
// copy their current identifiers, and updates the references in the copy.
static void ConservaIdsVIP(VCMapObjeto const *pObjeto, VCMapObjeto *pCopia, EMITipoMapObjeto eTipo)
{
    QList<VCIdentificadorPrimario> vivos = IdsGuardados(pObjeto, eTipo), copiados = IdsGuardados(pCopia, eTipo);
    const auto quita = [eTipo](QList<VCIdentificadorPrimario> &ids, VCMapObjeto const *pEn) {
        ids.erase(std::remove_if(ids.begin(), ids.end(), [&](auto const &id) { return pEn->GetObjeto(eTipo, id); }), ids.end());
    };
    // From here on, vivos holds the identifiers found only in the living object and copiados those
    // found only in the copy.
    quita(vivos, pCopia);
    quita(copiados, pObjeto);
    // Different numbers mean that something was added or deleted, not just renamed, so no pairs
    // can be formed.
    if (vivos.size() != copiados.size())
        return;
    for (VCIdentificadorPrimario const &copiado : qAsConst(copiados)) {
        // Looks for a partner with the same content: gives a clone from the copy the living
        // identifier and compares the two as a whole.
        const auto suyo = std::find_if(vivos.begin(), vivos.end(), [&](VCIdentificadorPrimario const &vivo) {
            VCMapObjeto renombrado(*pCopia->GetObjeto(eTipo, copiado));
            renombrado.SetIdentificadorOnly(vivo, false);
            return renombrado == *pObjeto->GetObjeto(eTipo, vivo);
        });
        // Without an equal partner the first one left is taken. If the copy has A and B, the
        // living object X and Y, and A equals Y, then A becomes Y and B gets X. takeAt() ensures
        // that no identifier is used twice.
        const VCIdentificadorPrimario vivo = vivos.takeAt(suyo == vivos.end() ? 0 : int(suyo - vivos.begin()));
        // Comes before the renaming, since the next line still looks up the sub-object by its old
        // identifier.
        pCopia->OnChangeIDSubObjeto(eTipo, copiado, vivo);
        pCopia->GetObjeto(eTipo, copiado)->SetIdentificadorOnly(vivo, false);
    }
}

// If both have the same number of sub-objects of a kind, but one has another identifier, that one was renamed. Renames it
// in pObjeto, which also updates the references to it.
void VCUndoCommandMO::CompruebaCambioIdsSubojetos(VCMapObjeto *pObjeto, VCMapObjeto *pCopia, Renombrados &renombrados)
{
    for (int i = 0; i < VCMapObjeto::GetNumeroTiposSubObjetos(pCopia->GetTipo()); i++) {
        const EMITipoMapObjeto eTipo = VCMapObjeto::GetTipoSubObjeto(pCopia->GetTipo(), i);
        if (eTipo == EMITipoMapObjeto::Instruccion)      // nothing refers to a line of a process
            continue;
        // Here the direction is the opposite: the copy takes over the living identifiers, because
        // the undo must not reverse these renamings.
        if (VCMapObjeto::EsSubObjetoVIP(eTipo)) {
            ConservaIdsVIP(pObjeto, pCopia, eTipo);
            continue;
        }
        const QList<VCIdentificadorPrimario> vivos = IdsGuardados(pObjeto, eTipo), copiados = IdsGuardados(pCopia, eTipo);
        const auto primeroQueFalta = [eTipo](QList<VCIdentificadorPrimario> const &ids, VCMapObjeto const *pEn) {
            return std::find_if(ids.begin(), ids.end(), [&](auto const &id) { return !pEn->GetObjeto(eTipo, id); });
        };
        const auto viejo = primeroQueFalta(vivos, pCopia), nuevo = primeroQueFalta(copiados, pObjeto);
        // With A, B, C in the living object and A, B, D in the copy, C is renamed to D. If the
        // numbers differ, something was added or deleted, and the assignment of the copy takes
        // care of that.
        if (vivos.size() == copiados.size() && viejo != vivos.end() && nuevo != copiados.end()) {
            VCMapObjeto *pRenombrado = pObjeto->GetObjeto(eTipo, *viejo);
            if (pRenombrado->SetIdentificador(*nuevo, true))
                renombrados.append({pRenombrado, *viejo});
        }
        // Runs after the renaming, so a sub-object that just got its old identifier back is found
        // and searched, too.
        for (VCIdentificadorPrimario const &id : copiados) {
            if (VCMapObjeto *pHijo = pObjeto->GetObjeto(eTipo, id))
                CompruebaCambioIdsSubojetos(pHijo, pCopia->GetObjeto(eTipo, id), renombrados);
        }
    }
}

// Only the overload for VCMapObjDeTabla also copies the associated table.
static void AsignaObjetoEntero(VCMapObjeto *pDestino, VCMapObjeto const *pOrigen)
{
    // The cast decides which overload is called. It requires both objects to be of the same kind.
    if (pDestino->EsObjetoAsociadoTabla())
        static_cast<VCMapObjDeTabla *>(pDestino)->SetIgualA_Especial(*static_cast<VCMapObjDeTabla const *>(pOrigen));
    else
        pDestino->SetIgualA_Especial(*pOrigen);
}

// Triggers and handlers have their own undo history, so undoing a step of their owner doesn't change
// them: copies their current content into pCopia.
static void ConservaSubObjetosVIP(VCMapObjeto const *pObjeto, VCMapObjeto *pCopia)
{
    RecorreHijos(pCopia, [pObjeto](VCMapObjeto *pHijoCopia) {
        VCMapObjeto const *pHijo = pObjeto->GetObjeto(pHijoCopia->GetTipo(), pHijoCopia->GetIdentificador());
        // Concerns sub-objects that exist on both sides. One that is only in the copy was deleted
        // since the snapshot and comes back with the content saved there.
        if (pHijo && pHijo->EsSubObjetoVIP())
            AsignaObjetoEntero(pHijoCopia, pHijo);
        else if (pHijo && pHijo->GetTipo() != EMITipoMapObjeto::Instruccion)
            ConservaSubObjetosVIP(pHijo, pHijoCopia);
    });
}

// A snapshot from before the first save doesn't contain the origins (boxes/historiatablas.h) of the
// table and its fields. Copies the current ones.
static void ConservaOrigenes(VCMapObjeto const *pObjeto, VCMapObjeto *pCopia)
{
    // Replaces only an origin that still has the initial value; one read from the image stays.
    if (pCopia->GetOrigen() == VCMapObjeto::NuevoOrigen())
        pCopia->SetOrigen(pObjeto->GetOrigen());
    RecorreHijos(pCopia, [pObjeto](VCMapObjeto *pHijoCopia) {
        VCMapObjeto const *pHijo = pObjeto->GetObjeto(pHijoCopia->GetTipo(), pHijoCopia->GetIdentificador());
        if (pHijo && pHijo->GetTipo() == EMITipoMapObjeto::Campo)
            ConservaOrigenes(pHijo, pHijoCopia);
    });
}

// Copies pCopia into pObjeto. pObjeto keeps its address; all its sub-objects are created again.
void VCUndoCommandMO::LoadBinaryMOCopia(VCMapObjeto *pObjeto, VCMapObjeto *pCopia)
{
    Renombrados renombrados;
    // Must happen while the living object still has its old content: the renaming takes the
    // references along, whereas the assignment below just replaces the sub-objects.
    CompruebaCambioIdsSubojetos(pObjeto, pCopia, renombrados);
    const VCIdentificadorPrimario idAntes = pObjeto->GetIdentificador();
    if (pObjeto->SetIdentificador(pCopia->GetIdentificador(), true))
        renombrados.append({pObjeto, idAntes});
    // pObjeto's identifier may have got a number, because another object has the old one now.
    pCopia->SetIdentificadorOnly(pObjeto->GetIdentificador(), false);
    // Finds the counterparts by identifier, so it must come after both sides have been given the
    // same ones.
    ConservaSubObjetosVIP(pObjeto, pCopia);
    const bool bTabla = pObjeto->GetTipo() == EMITipoMapObjeto::Tabla;
    if (bTabla) {
        ConservaOrigenes(pObjeto, pCopia);
        VCView::NotificaUpdate(nullptr, VCView::eHintAntesHistoricos);
    }
    {
        // Lives exactly as long as this block, in which all sub-objects are replaced, and ends
        // before the notices below go out.
        const VCObjetoVivo::Relevo relevo;
        AsignaObjetoEntero(pObjeto, pCopia);
        pObjeto->OlvidaDerivados();
        pObjeto->SetModified();
        if (bTabla) {
            if (auto *pDatos = qobject_cast<VCMapCajaDatos *>(pObjeto->GetCaja()))
                pDatos->ArreglaInfoTablas(false);                            // corrects fields that point to the table's key
            GetEstibador()->ReinitHistoricos();
        }
    }
    if (bTabla)
        VCView::NotificaUpdate(nullptr, VCView::eHintHistoricos);
    // The notices about renamings wait until the content is complete, so that views don't read a
    // half-restored object. The pointers to local variables are valid only during the call.
    for (auto &[pRenombrado, idAntes] : renombrados) {
        int nFila = -1, nComun = VCMapObjeto::Identificador;
        // The object may no longer exist after the assignment, and then there is nothing to
        // announce.
        if (pRenombrado)
            VCView::NotificaUpdate(nullptr, VCView::eHintModificado, pRenombrado.Get(), &nFila, &nComun, &idAntes);
    }
}

bool VCUndoCommandMO::Restaura(VCMapObjeto *pPrincipal, QByteArray const &baImagen)
{
    // Reading into a separate copy leaves the living object untouched if the image can't be read.
    // In that case no notice goes out, either.
    const std::unique_ptr<VCMapObjeto> pCopia = NuevoObjetoSuelto(pPrincipal->GetTipo());
    VCFlujo flujo(baImagen);
    if (!pCopia->LoadBinary(flujo))
        return false;
    LeeOrigenes(flujo, pCopia.get());
    // The command hasn't changed the script. Keeps the current one: the script editor has its own undo history.
    if (m_szScriptIntacto)
        SetFileScriptEventoSlot(pCopia.get(), GetFileScriptEventoSlot(pPrincipal));
    // Must precede every change: on this notice the tree views note their current row and
    // selection, which they put back later.
    VCView::NotificaUpdate(nullptr, VCView::eHintAntesDeshacerObjeto, pPrincipal);
    LoadBinaryMOCopia(pPrincipal, pCopia.get());
    // Restoring may have changed the identifier, and thus the path.
    AnotaPrincipal(pPrincipal);
    // Passes on the object that the command was created for, as the restored object may be one of
    // its ancestors.
    VCView::NotificaUpdate(nullptr, VCView::eHintDeshechoObjeto, pPrincipal, &m_idMapObjeto, &m_eTipoMapObjeto,
                           m_pMapObjeto.Get());
    return true;
}
