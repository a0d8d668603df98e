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

static QByteArray ImagenParaDeshacer(VCMapObjeto const *pObjeto)
{
    QByteArray baImagen;
    VCFlujo flujo(&baImagen, QIODevice::WriteOnly);
    GuardaConOrigenes(flujo, pObjeto);
    return baImagen;
}

static QString TextoOperacionMO(VCMapObjeto const *pObjeto, int nOperacion, EMITipoMapObjeto eTipo)
{
    const bool bPropio = eTipo == EMITipoMapObjeto::Ninguno;
    const QString szTipo = GetNombreTipo(bPropio ? pObjeto->GetTipo() : eTipo);
    const QString szID = bPropio ? pObjeto->GetIdentificador().GetTexto() : QString();
    switch (nOperacion) {
    case VCUndoCommandMO::eCrear: return QObject::tr("Crear %1").arg(szTipo);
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

VCMapObjeto *VCUndoCommandMO::GetObjetoGuardado(VCMapObjeto *pObjeto, int nOperacion)
{
    VCMapObjeto *pPadre = nOperacion == eBorrar ? pObjeto->GetObjetoPadre() : nullptr;
    return (pPadre ? pPadre : pObjeto)->GetFirstObjetoAscendienteEditableMDI();
}

VCMapObjeto *VCUndoCommandMO::GetObjetoGuardado() const
{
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
    AnotaPrincipal(GetObjetoGuardado(pObjeto, nOperacion));
    m_eTipoMOPrincipal = m_pMOPrincipal->GetTipo();
    m_aBinarioAntes = ImagenParaDeshacer(m_pMOPrincipal);
    if (m_pMOPrincipal->GetTipo() == EMITipoMapObjeto::EventoSlot)
        m_szScriptIntacto = GetFileScriptEventoSlot(m_pMOPrincipal);
}

void VCUndoCommandMO::AnotaPrincipal(VCMapObjeto *pPrincipal)
{
    m_pMOPrincipal = pPrincipal;
    if (pPrincipal)
        GetEstibador()->ComponerIdObjetoConJerarquia(pPrincipal, m_idMOPrincipal, false);
}

// The image after is taken only now: it then holds what has changed since without a step of its own.
void VCUndoCommandMO::undo()
{
    VCMapObjeto *pPrincipal = GetObjetoGuardado();
    if (!PuedeModificarse(pPrincipal) || !m_aBinarioDespues.isNull())
        return;
    const QByteArray baDespues = ImagenParaDeshacer(pPrincipal);
    if (Restaura(pPrincipal, m_aBinarioAntes))
        m_aBinarioDespues = baDespues;
}

void VCUndoCommandMO::redo()
{
    VCMapObjeto *pPrincipal = GetObjetoGuardado();
    if (m_aBinarioDespues.isNull()) {                    // it is being pushed, and may have been a rename
        AnotaPrincipal(pPrincipal);
        if (m_szScriptIntacto && pPrincipal && *m_szScriptIntacto != GetFileScriptEventoSlot(pPrincipal))
            m_szScriptIntacto.reset();
    } else if (PuedeModificarse(pPrincipal) && Restaura(pPrincipal, m_aBinarioDespues)) {
        m_aBinarioDespues = QByteArray();
    }
}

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
    if (!pPrincipal || !BuscaEnCopia(pObjeto, pPrincipal, pPrincipal))
        return false;
    const std::unique_ptr<VCMapObjeto> pCopia = NuevoObjetoSuelto(pPrincipal->GetTipo());
    VCFlujo flujo(m_aBinarioAntes);
    return pCopia->LoadBinary(flujo) && !BuscaEnCopia(pObjeto, pPrincipal, pCopia.get());
}

bool VCUndoCommandMO::SigueRenombrado(VCMapObjeto *pRenombrado, VCIdentificadorPrimario const &idAntes)
{
    const bool bDentro = !VCMapObjeto::EsMainObjeto(m_eTipoMOPrincipal);
    VCMapObjeto const *pDentro = bDentro ? GetObjetoGuardado() : nullptr;
    if (bDentro && !pDentro)
        return false;
    const auto sigue = [&](QByteArray &baImagen) {
        return baImagen.isNull() || ::SigueRenombrado(baImagen, {m_eTipoMOPrincipal}, m_pCaja, pDentro, pRenombrado, idAntes);
    };
    return sigue(m_aBinarioAntes) && sigue(m_aBinarioDespues);
}

// --- Restoring -----------------------------------------------------------------------------------------------------------

// Those that an image holds, by identifier.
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

// Those with a history of their own may have got other names there since: the copy takes them over, with all that names them.
static void ConservaIdsVIP(VCMapObjeto const *pObjeto, VCMapObjeto *pCopia, EMITipoMapObjeto eTipo)
{
    QList<VCIdentificadorPrimario> vivos = IdsGuardados(pObjeto, eTipo), copiados = IdsGuardados(pCopia, eTipo);
    const auto quita = [eTipo](QList<VCIdentificadorPrimario> &ids, VCMapObjeto const *pEn) {
        ids.erase(std::remove_if(ids.begin(), ids.end(), [&](auto const &id) { return pEn->GetObjeto(eTipo, id); }), ids.end());
    };
    quita(vivos, pCopia);
    quita(copiados, pObjeto);
    if (vivos.size() != copiados.size())
        return;
    for (VCIdentificadorPrimario const &copiado : qAsConst(copiados)) {
        const auto suyo = std::find_if(vivos.begin(), vivos.end(), [&](VCIdentificadorPrimario const &vivo) {
            VCMapObjeto renombrado(*pCopia->GetObjeto(eTipo, copiado));
            renombrado.SetIdentificadorOnly(vivo, false);
            return renombrado == *pObjeto->GetObjeto(eTipo, vivo);
        });
        const VCIdentificadorPrimario vivo = vivos.takeAt(suyo == vivos.end() ? 0 : int(suyo - vivos.begin()));
        pCopia->OnChangeIDSubObjeto(eTipo, copiado, vivo);
        pCopia->GetObjeto(eTipo, copiado)->SetIdentificadorOnly(vivo, false);
    }
}

// As many of a kind on both sides, one under another name: a rename, which all who use the object must follow.
void VCUndoCommandMO::CompruebaCambioIdsSubojetos(VCMapObjeto *pObjeto, VCMapObjeto *pCopia, Renombrados &renombrados)
{
    for (int i = 0; i < VCMapObjeto::GetNumeroTiposSubObjetos(pCopia->GetTipo()); i++) {
        const EMITipoMapObjeto eTipo = VCMapObjeto::GetTipoSubObjeto(pCopia->GetTipo(), i);
        if (eTipo == EMITipoMapObjeto::Instruccion)      // nobody names a line
            continue;
        if (VCMapObjeto::EsSubObjetoVIP(eTipo)) {
            ConservaIdsVIP(pObjeto, pCopia, eTipo);
            continue;
        }
        const QList<VCIdentificadorPrimario> vivos = IdsGuardados(pObjeto, eTipo), copiados = IdsGuardados(pCopia, eTipo);
        const auto primeroQueFalta = [eTipo](QList<VCIdentificadorPrimario> const &ids, VCMapObjeto const *pEn) {
            return std::find_if(ids.begin(), ids.end(), [&](auto const &id) { return !pEn->GetObjeto(eTipo, id); });
        };
        const auto viejo = primeroQueFalta(vivos, pCopia), nuevo = primeroQueFalta(copiados, pObjeto);
        if (vivos.size() == copiados.size() && viejo != vivos.end() && nuevo != copiados.end()) {
            VCMapObjeto *pRenombrado = pObjeto->GetObjeto(eTipo, *viejo);
            if (pRenombrado->SetIdentificador(*nuevo, true))
                renombrados.append({pRenombrado, *viejo});
        }
        for (VCIdentificadorPrimario const &id : copiados) {
            if (VCMapObjeto *pHijo = pObjeto->GetObjeto(eTipo, id))
                CompruebaCambioIdsSubojetos(pHijo, pCopia->GetObjeto(eTipo, id), renombrados);
        }
    }
}

// The associated table travels only with the operator of the derived class.
static void AsignaObjetoEntero(VCMapObjeto *pDestino, VCMapObjeto const *pOrigen)
{
    if (pDestino->EsObjetoAsociadoTabla())
        static_cast<VCMapObjDeTabla *>(pDestino)->SetIgualA_Especial(*static_cast<VCMapObjDeTabla const *>(pOrigen));
    else
        pDestino->SetIgualA_Especial(*pOrigen);
}

// Triggers and handlers have a history of their own: a step of their owner leaves their content as it is.
static void ConservaSubObjetosVIP(VCMapObjeto const *pObjeto, VCMapObjeto *pCopia)
{
    RecorreHijos(pCopia, [pObjeto](VCMapObjeto *pHijoCopia) {
        VCMapObjeto const *pHijo = pObjeto->GetObjeto(pHijoCopia->GetTipo(), pHijoCopia->GetIdentificador());
        if (pHijo && pHijo->EsSubObjetoVIP())
            AsignaObjetoEntero(pHijoCopia, pHijo);
        else if (pHijo && pHijo->GetTipo() != EMITipoMapObjeto::Instruccion)
            ConservaSubObjetosVIP(pHijo, pHijoCopia);
    });
}

// An image from before the first save doesn't know what its table and fields are called since.
static void ConservaOrigenes(VCMapObjeto const *pObjeto, VCMapObjeto *pCopia)
{
    if (pCopia->GetOrigen() == VCMapObjeto::NuevoOrigen())
        pCopia->SetOrigen(pObjeto->GetOrigen());
    RecorreHijos(pCopia, [pObjeto](VCMapObjeto *pHijoCopia) {
        VCMapObjeto const *pHijo = pObjeto->GetObjeto(pHijoCopia->GetTipo(), pHijoCopia->GetIdentificador());
        if (pHijo && pHijo->GetTipo() == EMITipoMapObjeto::Campo)
            ConservaOrigenes(pHijo, pHijoCopia);
    });
}

// The object keeps its address; all below it is made anew.
void VCUndoCommandMO::LoadBinaryMOCopia(VCMapObjeto *pObjeto, VCMapObjeto *pCopia)
{
    Renombrados renombrados;
    CompruebaCambioIdsSubojetos(pObjeto, pCopia, renombrados);
    const VCIdentificadorPrimario idAntes = pObjeto->GetIdentificador();
    if (pObjeto->SetIdentificador(pCopia->GetIdentificador(), true))
        renombrados.append({pObjeto, idAntes});
    pCopia->SetIdentificadorOnly(pObjeto->GetIdentificador(), false);        // numbered, if another has taken it meanwhile
    ConservaSubObjetosVIP(pObjeto, pCopia);
    const bool bTabla = pObjeto->GetTipo() == EMITipoMapObjeto::Tabla;
    if (bTabla) {
        ConservaOrigenes(pObjeto, pCopia);
        VCView::NotificaUpdate(nullptr, VCView::eHintAntesHistoricos);
    }
    {
        const VCObjetoVivo::Relevo relevo;
        AsignaObjetoEntero(pObjeto, pCopia);
        pObjeto->OlvidaDerivados();
        pObjeto->SetModified();
        if (bTabla) {
            if (auto *pDatos = qobject_cast<VCMapCajaDatos *>(pObjeto->GetCaja()))
                pDatos->ArreglaInfoTablas(false);                            // those that point to its key follow it back
            GetEstibador()->ReinitHistoricos();
        }
    }
    if (bTabla)
        VCView::NotificaUpdate(nullptr, VCView::eHintHistoricos);
    for (auto &[pRenombrado, idAntes] : renombrados) {
        int nFila = -1, nComun = VCMapObjeto::Identificador;
        if (pRenombrado)
            VCView::NotificaUpdate(nullptr, VCView::eHintModificado, pRenombrado.Get(), &nFila, &nComun, &idAntes);
    }
}

bool VCUndoCommandMO::Restaura(VCMapObjeto *pPrincipal, QByteArray const &baImagen)
{
    const std::unique_ptr<VCMapObjeto> pCopia = NuevoObjetoSuelto(pPrincipal->GetTipo());
    VCFlujo flujo(baImagen);
    if (!pCopia->LoadBinary(flujo))
        return false;
    LeeOrigenes(flujo, pCopia.get());
    if (m_szScriptIntacto)                               // what has been typed since has its own history, in the editor
        SetFileScriptEventoSlot(pCopia.get(), GetFileScriptEventoSlot(pPrincipal));
    VCView::NotificaUpdate(nullptr, VCView::eHintAntesDeshacerObjeto, pPrincipal);
    LoadBinaryMOCopia(pPrincipal, pCopia.get());
    AnotaPrincipal(pPrincipal);
    VCView::NotificaUpdate(nullptr, VCView::eHintDeshechoObjeto, pPrincipal, &m_idMapObjeto, &m_eTipoMapObjeto,
                           m_pMapObjeto.Get());
    return true;
}
