// Boxes and solutions on a server. All calls need a session of the development environment.
#include "latin1.h"
#include "model/vcgestormensajes.h"
#include "protocol/codigos.h"
#include "protocol/comprime.h"
#include "protocol/llamadaremota.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "services/sessions/vcsitio.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "vcmapestibador.h"
#include <memory>

// Each pair: the command for data boxes, then the one for application boxes.
static const VCFilaLlamada aLlamadasLeer[] = {
    {"LoadCajaDatosSinHerencia", 'D', 6, eFormaDisco}, {"LoadCajaAplicacionSinHerencia", 'D', 8, eFormaDisco}};
// Both rows carry the same name; only the number differs, 5 for data boxes and 7 for application
// boxes.
static const VCFilaLlamada aLlamadasBloquear[] = {{"BloquearCaja", 'D', 5, eFormaDisco}, {"BloquearCaja", 'D', 7, eFormaDisco}};
static const VCFilaLlamada aLlamadasGuardar[] = {
    {"SaveCajaDatos", 'D', 9, eFormaDisco}, {"SaveCajaAplicacion", 'D', 10, eFormaDisco}};
static const VCFilaLlamada filaDesbloquear {"DesbloquearCaja", 'D', 11, eFormaDisco};
static const VCFilaLlamada filaEliminar {"EliminarCajaDelDisco", 'D', 17, eFormaDisco};
static const VCFilaLlamada filaNuevoSitio {"NewSitioRemoto", 'D', 2, eFormaDisco};
static const VCFilaLlamada filaModificarSitio {"ModificarSitioRemoto", 'D', 14, eFormaDisco};
static const VCFilaLlamada filaBorrarSitio {"DeleteSitioRemoto", 'D', 13, eFormaDisco};

// False: no session with the server. Callers then return without a message.
static bool HaySesion(VCSitio const *pSitio, QString &szClave)
{
    // The session is looked up by server alone, so the solutions of one server share it.
    return GetGestorEnganchesClient()->GetClave(pSitio->m_szServidor, szClave);
}

// --- boxes, as byte arrays: the callers load them

bool VCMapEstibador::RecibeCaja(VCSitio const *pSitio, QString const &szID, QByteArray &baImagen, QString &szUsuarioBloqueo,
                                VCProgressModalDialog *pProgreso)
{
    QString szClave;
    if (!HaySesion(pSitio, szClave))
        return false;
    // The type found in the ID picks the row, so it has to be 0 for a data box or 1 for an
    // application box. The box isn't loaded yet, so there is no m_eTipoCaja to use here.
    VCLlamadaRemota llamada(aLlamadasLeer[VCMapCaja::GetTipoCajaFromID(szID)], pSitio->m_szServidor, szClave);
    llamada.Param(pSitio->m_szNombre).Param(szID);
    // Edit mode adds a parameter to the request, and the reply is then read with one more field,
    // the user who holds the lock. Both tests of m_bModoEdicion have to agree, or the reads no
    // longer match what was asked for.
    if (m_bModoEdicion)
        llamada.Param("E");
    return llamada.Ejecuta({}, [&](VCKrtlBlockingSocket &socket) {
        QByteArray comprimida;
        socket.ReadResponse(comprimida, pProgreso);
        if (m_bModoEdicion)
            socket.ReadResponse(szUsuarioBloqueo);
        ExpandeKrtl(comprimida, baImagen);               // damaged: stays empty, so that loading it fails
    });
}

// Sends the compressed image and, once the server has accepted it, takes the build number and date
// for the solution's history from the reply. bLiberar only travels as a parameter; the local box
// isn't changed here.
bool VCMapEstibador::EnviaCaja(VCMapCaja const *pCaja, QByteArray const &baImagen, bool bLiberar)
{
    QString szClave;
    if (!HaySesion(pCaja->m_pSitio, szClave))
        return false;
    unsigned int nBuild = 0;
    QDateTime dtBuild;
    const QByteArray comprimida = ComprimeKrtl(baImagen);
    VCLlamadaRemota llamada(aLlamadasGuardar[pCaja->m_eTipoCaja], pCaja->m_pSitio->m_szServidor, szClave);
    llamada.Param(pCaja->m_pSitio->m_szNombre).Param(pCaja->m_szID).Param(bLiberar);
    const bool bGuardada = llamada.Ejecuta([&](VCKrtlBlockingSocket &socket) { socket.AddToEnvio(comprimida); },
                                           [&](VCKrtlBlockingSocket &socket) {
                                               socket.ReadResponse(nBuild);
                                               socket.ReadResponse(dtBuild);
                                           });
    // Only a successful save may touch the history: after a failed one nBuild can still be 0 and
    // dtBuild invalid.
    if (bGuardada)
        SetBuildHistorial(pCaja->m_pSitio, nBuild, dtBuild);
    return bGuardada;
}

// Sends m_nHistoria along with the lock request, and the reply tells whether the local copy is
// current. After success baImagenNueva is empty if it is, holds the image of a newer box to load,
// or is "?" if that image couldn't be expanded.
bool VCMapEstibador::BloqueaRemota(VCMapCaja *pCaja, bool bForzar, QByteArray &baImagenNueva)
{
    QString szClave;
    if (!HaySesion(pCaja->m_pSitio, szClave))
        return false;
    VCLlamadaRemota llamada(aLlamadasBloquear[pCaja->m_eTipoCaja], pCaja->m_pSitio->m_szServidor, szClave);
    llamada.Param(pCaja->m_pSitio->m_szNombre).Param(pCaja->m_szID).Param(pCaja->m_nHistoria, 10);
    if (bForzar)
        llamada.Param(true);
    return llamada.Ejecuta({}, [&](VCKrtlBlockingSocket &socket) {
        char cActual = 0;
        // Cleared before the first read, so that an image left by the caller can't pass for a
        // newer box.
        baImagenNueva.clear();
        socket.ReadResponse(&cActual, 1, 60);
        // Any value but 0 means up to date, and nothing more is read. After 0 the compressed box
        // follows.
        if (cActual != 0)
            return;
        QByteArray comprimida;
        socket.ReadResponse(comprimida);
        if (!ExpandeKrtl(comprimida, baImagenNueva))
            baImagenNueva = "?";                         // newer, but damaged; empty would mean "up to date"
    });
}

// Forces the lock over to this session and then releases it. If forcing fails, && skips the
// unlocking. The image that the first call may bring is dropped, so the local box isn't refreshed.
bool VCMapEstibador::QuitaBloqueoAjeno(VCMapCaja *pCabecera)
{
    QByteArray baImagen;
    return BloqueaRemota(pCabecera, true, baImagen) && DesbloqueaRemota(pCabecera);
}

bool VCMapEstibador::DesbloqueaRemota(VCMapCaja const *pCaja)
{
    QString szClave;
    if (!HaySesion(pCaja->m_pSitio, szClave))
        return false;
    VCLlamadaRemota llamada(filaDesbloquear, pCaja->m_pSitio->m_szServidor, szClave);
    // The ID is the only parameter here; the calls that load, save, lock and delete a box send the
    // solution's name before it.
    return llamada.Param(pCaja->m_szID).Ejecuta();
}

bool VCMapEstibador::EliminaRemota(VCSitio const *pSitio, QString const &szID, unsigned short *pnError)
{
    QString szClave;
    // Set before the session check, so that the caller doesn't read an old value after an early
    // return.
    if (pnError)
        *pnError = 0;
    if (!HaySesion(pSitio, szClave))
        return false;
    VCLlamadaRemota llamada(filaEliminar, pSitio->m_szServidor, szClave);
    const bool bEliminada = llamada.Param(pSitio->m_szNombre).Param(szID).Ejecuta();
    if (pnError)
        *pnError = llamada.GetError();
    return bEliminada;
}

// --- boxes of a running application: the caller has already sent the command and read the reply up to the box

template <typename Caja> static std::unique_ptr<Caja> LeeCaja(VCKrtlClientSocket &socket, VCProgressModalDialog *pProgreso)
{
    auto pCaja = std::make_unique<Caja>();
    socket.m_pSocket->ReadResponse(*pCaja, pProgreso);
    return pCaja;
}

VCMapCajaDatos *VCMapEstibador::LoadCajaDatosFromKrtl(VCKrtlClientSocket &socket, VCProgressModalDialog *pProgreso)
{
    auto pCaja = LeeCaja<VCMapCajaDatos>(socket, pProgreso);
    // Registered only after it has been read. release() comes last, so an exception while reading
    // frees the box.
    Registra(pCaja.get());
    return pCaja.release();
}

VCMapCajaAplicacion *VCMapEstibador::LoadCajaAplicacionFromKrtl(VCKrtlClientSocket &socket, VCProgressModalDialog *pProgreso)
{
    auto pCaja = LeeCaja<VCMapCajaAplicacion>(socket, pProgreso);
    Registra(pCaja.get());
    return pCaja.release();
}

// --- solutions

VCSitio *VCMapEstibador::NewSitioRemoto(QString const &szServidor, QString const &szNombre, bool bCompartida,
                                        QString const &szImportadaDe)
{
    QString szClave;
    // There is no VCSitio yet, so HaySesion can't be used and the server comes straight from the
    // parameter.
    if (!GetGestorEnganchesClient()->GetClave(szServidor, szClave))
        return nullptr;
    VCLlamadaRemota llamada(filaNuevoSitio, szServidor, szClave);
    llamada.Param(szNombre).Param(bCompartida);
    if (!szImportadaDe.isEmpty())
        llamada.Param(szImportadaDe);
    // A name that doesn't fit in Latin-1 fails before anything is sent. eYaExiste counts as
    // success: the solution is on the server already and only has to be entered in the local list.
    if (!CabeEnLatin1(szNombre) || (!llamada.Ejecuta() && llamada.GetError() != eYaExiste)) {
        GetGestorMensajes()->Send(QObject::tr("No se puede añadir solución %1").arg(szNombre), VCGestorMensajes::Aviso, 0);
        return nullptr;
    }
    VCSitio *pSitio = AddSitioRemoto(szServidor, szNombre, bCompartida);
    // This also marks an entry that was already in the list, as AddSitioRemoto returns an existing
    // one unchanged.
    if (!szImportadaDe.isEmpty()) {
        pSitio->SetEstilo(VCSitio::Importada, true);
        pSitio->m_szServidorImportado = szImportadaDe;
    }
    return pSitio;
}

bool VCMapEstibador::ModificarSitioRemoto(VCSitio *pSitio)
{
    QString szClave;
    if (!HaySesion(pSitio, szClave))
        return false;
    VCLlamadaRemota llamada(filaModificarSitio, pSitio->m_szServidor, szClave);
    const bool bModificado = llamada.Ejecuta([&](VCKrtlBlockingSocket &socket) { socket.AddToEnvio(*pSitio); });
    // Error codes 0 and 1 give false without a message.
    if (!bModificado && llamada.GetError() > 1)
        SendMensajeErrorKrtl(tr("Modificar solución"), llamada.GetError(), VCGestorMensajes::Aviso);
    return bModificado;
}

bool VCMapEstibador::DeleteSitioRemoto(VCSitio *pSitio)
{
    QString szClave;
    if (!HaySesion(pSitio, szClave))
        return false;
    VCLlamadaRemota llamada(filaBorrarSitio, pSitio->m_szServidor, szClave);
    // The server goes first: if it refuses, the local solution and its boxes stay as they are.
    if (!llamada.Param(pSitio->m_szNombre).Ejecuta()) {
        if (llamada.GetError() > 1)
            SendMensajeErrorKrtl(tr("Eliminar solución"), llamada.GetError(), VCGestorMensajes::Aviso);
        return false;
    }
    // The boxes have to go first, because DeleteSitioFromMemory refuses a site that still has
    // some. When it succeeds it frees pSitio, so the caller must not use the pointer after true.
    DeleteAllCajasSitio(pSitio);
    DeleteSitioFromMemory(pSitio);
    return true;
}
