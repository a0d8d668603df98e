#include "operacionesrun.h"
#include "boxes/vcinstancia.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/processes/proceso.h"
#include "model/vcgestormensajes.h"
#include "model/values/vcidentificadorprimario.h"
#include "processes/vcintento.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "vcmainsucursalrun.h"
#include "vcmotivofallo.h"
#include <QCoreApplication>
#include <QScopedValueRollback>
#include <iterator>

static constexpr unsigned eLectura = eLlamadaRepite | eLlamadaAvisaConexion | eLlamadaAvisaSocket;
static constexpr unsigned eLarga = eLectura | eLlamadaEntretenida;
static constexpr unsigned eCambio = eLarga | eLlamadaCambia;
static constexpr unsigned eUnaVez = eCambio | eLlamadaUnaVez;            // a repetition would add a second record
// No message about a lost connection: first the caller finds out whether the process has run.
static constexpr unsigned eProceso = eUnaVez & ~(eLlamadaAvisaConexion | eLlamadaAvisaSocket);
static constexpr unsigned eDatos = eLectura | eLlamadaDeDatos;
static constexpr unsigned ePoll = 0;                     // no messages: the user hasn't asked for this

static constexpr VCOperacionRun aOperaciones[] = {
    {eOpIniciarTransaccion, {"IniciarTransaccion", 'R', 25, eDatos}},
    {eOpFinalizarTransaccion, {"FinalizarTransaccion", 'R', 26, eLlamadaRepite}},             // no message, like eProceso
    {eOpAbortarTransaccion, {"AbortarTransaccion", 'R', 27, eLectura}},
    {eOpIsEngancheActivo, {"IsEngancheActivo", 'R', 45, eLlamadaRepite | eLlamadaAvisaConexion}},
    {eOpLoadInfoTabla, {"LoadInfoTabla", 'R', 33, eLectura}},
    {eOpLeerRegistro, {"LeerRegistro", 'R', 8, eDatos}},
    {eOpMultiLeerRegistros, {"MultiLeerRegistros", 'R', 9, eLectura}},
    {eOpAgregarRegistro, {"AgregarRegistro", 'R', 13, eUnaVez | eLlamadaDeDatos}},
    {eOpLockLeerRegistro, {"LockLeerRegistro", 'R', 11, eDatos}},
    {eOpModificarRegistro, {"ModificarRegistro", 'R', 15, eCambio | eLlamadaDeDatos}},
    {eOpBorrarRegistro, {"BorrarRegistro", 'R', 14, eCambio | eLlamadaDeDatos}},
    {eOpBorrarRegistroSinDesactualizar, {"BorrarRegistroSinDesactualizar", 'R', 14, eCambio | eLlamadaDeDatos}},
    {eOpModificarRegistroNoAsegurado, {"ModificarRegistroNoAsegurado", 'R', 16, eCambio | eLlamadaDeDatos}},
    {eOpExisteEnIndicesClaveUnica, {"ExisteEnIndicesClaveUnica", 'R', 44, eDatos}},
    {eOpLoadCampoObjeto, {"LoadCampoObjeto", 'R', 17, eDatos}},
    {eOpLoadCampoObjetoCache, {"LoadCampoObjeto (a caché)", 'R', 17, eLectura}},
    {eOpLoadMultiCampoObjeto, {"LoadMultiCampoObjeto", 'R', 39, eLectura}},
    {eOpBusKey, {"BusKey", 'R', 18, eDatos}, false, true},
    {eOpBusLee, {"BusLee", 'R', 19, eDatos}, false, true},
    {eOpBusLockLee, {"BusLockLee", 'R', 43, eDatos}, false, true},
    {eOpBusKeyCual, {"BusKeyCual", 'R', 18, eDatos}, false, true},
    {eOpBusLeeCual, {"BusLeeCual", 'R', 19, eDatos}, false, true},
    {eOpBusTdLimites, {"BusTdLimites", 'R', 22, eDatos}},
    {eOpBusTdPalabras, {"BusTdPalabras", 'R', 23, eDatos}},
    {eOpBusTdTrozosPalabras, {"BusTdTrozosPalabras", 'R', 24, eDatos}},
    {eOpBusTkLimites, {"BusTkLimites", 'R', 38, eDatos}},
    {eOpBusKeyMulti, {"BusKeyMulti", 'R', 20, eDatos}, false, true},
    {eOpBusKeyMultiLeerRegistros, {"BusKeyMultiLeerRegistros", 'R', 21, eDatos}},
    {eOpBusAll, {"BusAll", 'R', 40, eDatos}},
    {eOpBusCampoIgual, {"BusCampoIgual", 'R', 41, eDatos}},
    {eOpBusCampoLimites, {"BusCampoLimites", 'R', 42, eDatos}},
    {eOpRunControlRefrescoDat, {"RunControlRefrescoDat", 'R', 37, ePoll}},
    {eOpRunControlRefrescoApp, {"RunControlRefrescoApp", 'R', 37, ePoll}},
    {eOpProcesoSinOrigen, {"ServerRunProcesoSinOrigen", 'R', 47, eProceso}},
    {eOpProcesoFicha, {"ServerRunProcesoFicha", 'R', 48, eProceso}},
    {eOpProcesoLista, {"ServerRunProcesoLista", 'R', 49, eProceso}},
    {eOpBusKeyIC, {"BusKeyIC", 'R', 52, eDatos}},
    {eOpBusLeeIC, {"BusLeeIC", 'R', 53, eDatos}},
    {eOpBusLockLeeIC, {"BusLockLeeIC", 'R', 54, eDatos}},
    {eOpBusKeyCualIC, {"efcnBusKeyCualIC", 'R', 52, eDatos}},
    {eOpBusLeeCualIC, {"efcnBusLeeCualIC", 'R', 53, eDatos}},
    {eOpBusTdLimitesIC, {"efcnBusTdLimitesIC", 'R', 55, eDatos}},
    {eOpBusTdPalabrasIC, {"efcnBusTdPalabrasIC", 'R', 56, eDatos}},
    {eOpBusTdTrozosPalabrasIC, {"efcnBusTdTrozosPalabrasIC", 'R', 57, eDatos}},
    {eOpProcesoSinOrigenAsincrono, {"ServerRunProcesoSinOrigenAsincrono", 'R', 59, eLectura | eLlamadaCambia | eLlamadaUnaVez}},
    {eOpProcesoFichaAsincrono, {"ServerRunProcesoFichaAsincrono", 'R', 60, eLectura | eLlamadaCambia | eLlamadaUnaVez}},
    {eOpProcesoListaAsincrono, {"ServerRunProcesoListaAsincrono", 'R', 61, eLectura | eLlamadaCambia | eLlamadaUnaVez}},
    {eOpBusqueda, {"ServerRunBusqueda", 'R', 62, eLarga | eLlamadaDeDatos}},
    {eOpFormulaLista, {"ServerRunCalculaFormulaLista", 'R', 63, eLarga | eLlamadaDeDatos}},
    {eOpHttpRequest, {"ServerRunProcesaHttpRequest", 'R', 64, eCambio}},
    {eOpGetNumeroDataOperaciones, {"GetNumeroDataOperacionesTransaccion", 'R', 58, eLectura}, true},
    {eOpFinalizarEnDuda, {"FinalizarTransaccion", 'R', 27, 0}, true},
    {eOpGetDatoFromServer, {"GetDatoFromServer", 'R', 34, eDatos}, true},
    {eOpSetDatoToServer, {"SetDatoToServer", 'R', 35, eDatos}, true},
    {eOpRegenerarIndicesTabla, {"RegenerarIndicesTabla", 'R', 31, eLarga}},
    {eOpRegenerarDatosTabla, {"RegenerarDatosTabla", 'R', 29, eLarga}},
    {eOpRegenerarIndiceComplejo, {"RegenerarIndiceComplejo", 'R', 51, eLarga}},
};

static constexpr bool EstaCadaUnaEnSuSitio()
{
    int nFila = 0;
    for (VCOperacionRun const &operacion : aOperaciones) {
        if (operacion.eOperacion != nFila++)
            return false;
    }
    return nFila == eNumeroOperacionesRun;
}
static_assert(EstaCadaUnaEnSuSitio(), "a row for each operation, in their order");

VCOperacionRun const &GetOperacionRun(EOperacionRun eOperacion)
{
    return aOperaciones[eOperacion];
}

void EnviaClave(VCKrtlBlockingSocket &socket, char const *pClave, int nKeylen)
{
    socket.AddToEnvio(unsigned(nKeylen));
    if (pClave)
        socket.AddToEnvio(pClave, nKeylen);
    else
        socket.AddToEnvio(0, nKeylen);
}

VCLlamadaRun::VCLlamadaRun(VCMainSucursalRun const &sucursal, EOperacionRun eOperacion)
    : VCLlamadaRemota(aOperaciones[eOperacion].fila, sucursal.GetUrl(), sucursal.m_szClave)
    , m_sucursal(sucursal)
    , m_operacion(aOperaciones[eOperacion])
{
}

void VCLlamadaRun::Tabla(VCIdentificadorPrimario const &idTabla)
{
    m_pTabla = &idTabla;
    Param(idTabla.GetTexto());
}

// Shows a message later: the caller may have a transaction open, which mustn't wait for the user.
static void AvisaLuego(QString const &szTexto)
{
    QMetaObject::invokeMethod(qApp, [szTexto] {
        GetGestorMensajes()->Send(VCGestorMensajes::SalidaError, szTexto, VCGestorMensajes::Aviso, 0);
    }, Qt::QueuedConnection);
}

// Reports that the record was stored or deleted, but that something which a trigger tried to write was refused.
static void AvisaRechazoDeTrigger(QString const &szRechazo)
{
    if (!VCIntento::RechazaDentro(szRechazo))
        AvisaLuego(QCoreApplication::translate("VCLlamadaRun", "Está hecho, pero no lo que con ello debía cambiar:") + "\n\n" + szRechazo);
}

QString VCLlamadaRun::GetTitulo() const
{
    const EMITipoMapObjeto eTipo = m_operacion.fila.nOpciones & eLlamadaDeDatos ? EMITipoMapObjeto::Tabla : EMITipoMapObjeto::Proceso;
    VCMapObjeto const *pObjeto = m_sucursal.GetInstancia()->GetCaja()->GetObjeto(eTipo, *m_pTabla);
    return !pObjeto ? m_pTabla->GetTexto() : eTipo == EMITipoMapObjeto::Proceso ? GetTituloProceso(pObjeto) : pObjeto->GetNombre();
}

VCResultado VCLlamadaRun::Ejecuta(Paso const &envia, Paso const &lee)
{
    const bool bDeDatos = m_operacion.fila.nOpciones & eLlamadaDeDatos, bCambia = m_operacion.fila.nOpciones & eLlamadaCambia;
    const bool bEscribe = m_nTransaccion && bCambia;
    // True: the caller can handle a locked record, so the server needn't roll back the transaction. The parameter is added
    // only once, because a repetition after a lost reply must send the same command.
    const bool bSola = VCIntento::Escucha() ? VCIntento::PuedeVolver(m_nTransaccion) : VCMotivoFallo::Hay();
    if (m_nTransaccion && (bDeDatos || bCambia) && bSola && !std::exchange(m_bSola, true))
        Param(VCIntento::HayFirme() ? "++" : "+");       // "++": wait longer, as a repeated run would do something twice
    m_szAvance.clear();                                   // left over from a call without a reply
    m_bFirme = false;
    if (!m_avance)
        m_avance = [this](int nPorcentaje, QString const &szTexto) {
            m_bFirme = nPorcentaje == nPorcentajeFirme;
            m_szAvance = szTexto;
        };
    const bool bDeIntento = bDeDatos && VCIntento::Escucha();
    {
        const QScopedValueRollback<bool> silencio(EnSilencio(), EnSilencio() || bDeIntento);         // the run reports failures
        const bool bBien = (!bEscribe || m_sucursal.PonMarcas(m_nTransaccion)) && VCLlamadaRemota::Ejecuta(envia, lee);
        const unsigned short nError = VCLlamadaRemota::GetError();
        // PonMarcas() has failed if there is no error code: nothing was sent.
        m_resultado = bBien ? VCResultado() : nError == eBien ? VCResultado(eSinConexion) : VCResultado(nError);
    }
    m_avance = nullptr;
    if (bEscribe && m_resultado.GetCodigo() != eSinConexion)                 // a lost reply counts, too: the server may have written
        VCIntento::HaEscrito();
    if (m_resultado.GetCodigo() == eSinRespuesta && bDeDatos)
        Abandona(envia);
    if (!EsCancelada())
        m_sucursal.AvisaContacto(EsFalloDeRed() ? VCMainSucursalRun::eCalla : VCMainSucursalRun::eContesta);
    else if (VCEsperaServidor::CanceloElUsuario())
        m_sucursal.AvisaContacto(VCMainSucursalRun::eDejado);
    if (m_bFirme && m_pTabla)                             // a part of the effects is permanent: don't repeat the run unasked
        VCIntento::Confirma(GetTitulo(), 0);
    if (m_resultado) {
        if (EsDeOtra() && !bDeDatos)                     // not for records: both calls would store the same one
            AvisaLuego(QCoreApplication::translate("VCLlamadaRun", "«%1» ya se había pedido, sin llegar a saber si se hacía. Si se hizo, "
                                                                   "ahora no se ha repetido: pídalo otra vez si hace falta.").arg(GetTitulo()));
        // Other operations only report their progress in this text.
        if (!m_szAvance.isEmpty() && bDeDatos && bCambia)
            AvisaRechazoDeTrigger(m_szAvance);
        return m_resultado;
    }
    if (EsFalloDeRed() || !(m_operacion.bCallaRechazo || (m_operacion.bCallaNoExiste && GetError() == eFichaNoExiste)))
        CuentaFallo(bDeIntento);
    return m_resultado;
}

void VCLlamadaRun::Abandona(Paso const &envia) const
{
    if (m_sucursal.HayMarcas(m_nTransaccion))
        TomaSinRespuesta(envia);
}

// Reports a failure: to the run that has called, or else to a VCMotivoFallo, or else to the user.
void VCLlamadaRun::CuentaFallo(bool bDeIntento)
{
    // If a trigger or a process has refused, the last progress report can contain its reason.
    const bool bConMotivo = !m_szAvance.isEmpty() && (GetError() == eNegadaPorTrigger || GetError() == eProcesoNoEjecutable
                                                   || GetError() == eErrorOperacion || EsDeshecha());
    const QString szSuyo = bConMotivo ? m_szAvance : QString();
    const bool bCuentaIntento = bDeIntento || (m_nTransaccion && EsDeshecha());
    const bool bDeRun = bCuentaIntento && VCIntento::Anota(m_resultado, szSuyo);
    // Silent runs don't report a lost server, so it is also stored in the VCMotivoFallo.
    const bool bAnotado = (!bDeRun || EsFalloDeRed()) && VCMotivoFallo::Anota(GetError(), szSuyo);
    if (bDeRun || bAnotado || EsFalloDeRed())
        return;
    if (bConMotivo && !EnSilencio()) {
        GetGestorMensajes()->Send(VCGestorMensajes::SalidaError, m_szAvance, VCGestorMensajes::Aviso, 0);
        if (!EsDeshecha())
            return;
    }
    // A process that the server has aborted can't give a reason. One that has refused may have none.
    const bool bProceso = (m_operacion.fila.nOpciones & (eLlamadaUnaVez | eLlamadaDeDatos)) == eLlamadaUnaVez;
    if (bProceso && !bCuentaIntento && !bConMotivo && GetError() != eProcesoNoEjecutable && !EnSilencio()) {
        const QString szRoto = GetTitulo() + QLatin1String(": ") + VCMotivoFallo::GetTexto(EsDeshecha() ? eTransaccionNoFinalizada : m_resultado.GetCodigo());
        if (!VCIntento::RechazaDentro(szRoto))
            AvisaLuego(szRoto);
        return;
    }
    const QString szNombre = QString::fromUtf8(m_operacion.fila.pszNombre);
    if (m_pTabla && !EnSilencio())                       // this overload also reports that the session has ended
        SendMensajeErrorKrtl(*m_pTabla, szNombre, GetError(), VCGestorMensajes::Aviso);
    else
        SendMensajeErrorKrtl(szNombre, GetError(), VCGestorMensajes::Aviso);
}
