#include "operacionesrun.h"
#include "model/vcgestormensajes.h"
#include "model/values/vcidentificadorprimario.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "vcmainsucursalrun.h"
#include "vcmotivofallo.h"
#include <iterator>

static constexpr unsigned eLectura = eLlamadaRepite | eLlamadaAvisaConexion | eLlamadaAvisaSocket;
static constexpr unsigned eLarga = eLectura | eLlamadaEntretenida;
static constexpr unsigned eEscritura = eLarga | eLlamadaCambia;
static constexpr unsigned eUnaVez = eEscritura | eLlamadaUnaVez;         // done twice, there would be two records
static constexpr unsigned ePoll = 0;                     // a lost server is no box: nobody has asked

static const VCOperacionRun aOperaciones[] = {
    {{"IniciarTransaccion", 'R', 25, eLectura}},
    {{"FinalizarTransaccion", 'R', 26, eLlamadaRepite}},             // what a failure means is cleared up first
    {{"AbortarTransaccion", 'R', 27, eLectura}},
    {{"IsEngancheActivo", 'R', 45, eLlamadaRepite | eLlamadaAvisaConexion}},
    {{"LoadInfoTabla", 'R', 33, eLectura}},
    {{"LeerRegistro", 'R', 8, eLectura}},
    {{"MultiLeerRegistros", 'R', 9, eLectura}},
    {{"AgregarRegistro", 'R', 13, eUnaVez}},
    {{"LockLeerRegistro", 'R', 11, eLectura}},
    {{"ModificarRegistro", 'R', 15, eEscritura}},
    {{"BorrarRegistro", 'R', 14, eEscritura}},
    {{"BorrarRegistroSinDesactualizar", 'R', 14, eEscritura}},
    {{"ModificarRegistroNoAsegurado", 'R', 16, eEscritura}},
    {{"ExisteEnIndicesClaveUnica", 'R', 44, eLectura}},
    {{"LoadCampoObjeto", 'R', 17, eLectura}},
    {{"LoadCampoObjeto (a caché)", 'R', 17, eLectura}},
    {{"LoadMultiCampoObjeto", 'R', 39, eLectura}},
    {{"BusKey", 'R', 18, eLectura}, false, true},
    {{"BusLee", 'R', 19, eLectura}, false, true},
    {{"BusLockLee", 'R', 43, eLectura}, false, true},
    {{"BusKeyCual", 'R', 18, eLectura}, false, true},
    {{"BusLeeCual", 'R', 19, eLectura}, false, true},
    {{"BusTdLimites", 'R', 22, eLectura}},
    {{"BusTdPalabras", 'R', 23, eLectura}},
    {{"BusTdTrozosPalabras", 'R', 24, eLectura}},
    {{"BusTkLimites", 'R', 38, eLectura}},
    {{"BusKeyMulti", 'R', 20, eLectura}, false, true},
    {{"BusKeyMultiLeerRegistros", 'R', 21, eLectura}},
    {{"BusAll", 'R', 40, eLectura}},
    {{"BusCampoIgual", 'R', 41, eLectura}},
    {{"BusCampoLimites", 'R', 42, eLectura}},
    {{"RunControlRefrescoDat", 'R', 37, ePoll}},
    {{"RunControlRefrescoApp", 'R', 37, ePoll}},
    {{"ServerRunProcesoSinOrigen", 'R', 47, eUnaVez}},
    {{"ServerRunProcesoFicha", 'R', 48, eUnaVez}},
    {{"ServerRunProcesoLista", 'R', 49, eUnaVez}},
    {{"BusKeyIC", 'R', 52, eLectura}},
    {{"BusLeeIC", 'R', 53, eLectura}},
    {{"BusLockLeeIC", 'R', 54, eLectura}},
    {{"efcnBusKeyCualIC", 'R', 52, eLectura}},
    {{"efcnBusLeeCualIC", 'R', 53, eLectura}},
    {{"efcnBusTdLimitesIC", 'R', 55, eLectura}},
    {{"efcnBusTdPalabrasIC", 'R', 56, eLectura}},
    {{"efcnBusTdTrozosPalabrasIC", 'R', 57, eLectura}},
    {{"ServerRunProcesoSinOrigenAsincrono", 'R', 59, eLectura | eLlamadaCambia | eLlamadaUnaVez}, true},
    {{"ServerRunProcesoFichaAsincrono", 'R', 60, eLectura | eLlamadaCambia | eLlamadaUnaVez}, true},
    {{"ServerRunProcesoListaAsincrono", 'R', 61, eLectura | eLlamadaCambia | eLlamadaUnaVez}, true},
    {{"ServerRunBusqueda", 'R', 62, eLarga}},
    {{"ServerRunCalculaFormulaLista", 'R', 63, eLarga}},
    {{"ServerRunProcesaHttpRequest", 'R', 64, eEscritura}},
    {{"GetNumeroDataOperacionesTransaccion", 'R', 58, eLectura}},
    {{"FinalizarTransaccion", 'R', 27, 0}, true},
    {{"GetDatoFromServer", 'R', 34, eLectura}, true},
    {{"SetDatoToServer", 'R', 35, eLectura}, true},
    {{"RegenerarIndicesTabla", 'R', 31, eLarga}},
    {{"RegenerarDatosTabla", 'R', 29, eLarga}},
    {{"RegenerarIndiceComplejo", 'R', 51, eLarga}},
};
static_assert(std::size(aOperaciones) == eNumeroOperacionesRun, "a row for each operation");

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

bool VCLlamadaRun::Ejecuta(Paso const &envia, Paso const &lee)
{
    QString szMotivo;
    if (!m_avance)
        m_avance = [&szMotivo](int, QString const &szTexto) { szMotivo = szTexto; };
    const bool bBien = VCLlamadaRemota::Ejecuta(envia, lee);
    m_avance = nullptr;
    m_nErrorRun = VCLlamadaRemota::GetError();
    if (!bBien && m_nErrorRun == 0)                      // it never got as far as the server
        m_nErrorRun = SinConexion;
    if (!EsCancelada())
        m_sucursal.AvisaContacto(!EsFalloDeRed());
    if (bBien)
        return true;
    constexpr unsigned short NoExiste = 22;
    if (!EsFalloDeRed() && (m_operacion.bCallaRechazo || (m_operacion.bCallaNoExiste && m_nErrorRun == NoExiste)))
        return false;
    // A trigger or a process that refuses may have said why, in the last progress report.
    constexpr unsigned short NegadaPorTrigger = 36, ProcesoNoEjecutable = 39;
    const bool bConMotivo = !szMotivo.isEmpty() && (m_nErrorRun == NegadaPorTrigger || m_nErrorRun == ProcesoNoEjecutable || EsDeshecha());
    if (VCMotivoFallo::Anota(m_nErrorRun, bConMotivo ? szMotivo : QString()) || EsFalloDeRed())
        return false;
    if (bConMotivo && !EnSilencio()) {
        GetGestorMensajes()->Send(VCGestorMensajes::SalidaError, szMotivo, VCGestorMensajes::Aviso, 0);
        if (!EsDeshecha())
            return false;
    }
    const QString szNombre = QString::fromUtf8(m_operacion.fila.pszNombre);
    if (m_pTabla && !EnSilencio())                       // this form tells the user that the session has ended
        SendMensajeErrorKrtl(*m_pTabla, szNombre, m_nErrorRun, VCGestorMensajes::Aviso);
    else
        SendMensajeErrorKrtl(szNombre, m_nErrorRun, VCGestorMensajes::Aviso);
    return false;
}
