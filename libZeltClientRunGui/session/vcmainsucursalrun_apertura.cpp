/*
 * Opens a branch: gets its box from the server or the local cache, then opens the branches it
 * inherits from. Abre stores the server and the key, AbreCaja chooses between cache and server,
 * and PideCaja makes the network call, which may replace m_szClave. The branch is then registered,
 * still with m_bAbierta false, before AbreHeredadas opens its children through their own Conectar.
 * This order lets circular inheritance end, because an unfinished branch that is met again is
 * accepted as it is. Inherited boxes are loaded only once the children are open, and m_bAbierta is
 * set last.
 */
#include "boxes/vcinstancia.h"
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "protocol/codigos.h"
#include "session/cachecajas.h"
#include "ficheros.h"
#include "model/vcgestormensajes.h"
#include "protocol/llamadaremota.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "protocol/sockets/vcsocketexception.h"
#include "services/carpetasusuario.h"
#include "vcgestorsucursalesrun.h"
#include "vcmainsucursalrun.h"
#include "vcmainsucursalrunapp.h"
#include "records/vcmainsucursalrundata.h"

void VCMainSucursalRun::GuardaInfoIP(VCKrtlClientSocket &socket)
{
    m_szIPServidor = socket.m_pSocket->GetIPRemota();
    m_szIPLocal = socket.m_pSocket->GetIPLocal();
}

// Receives a file. Reads its bytes even if it can't be written, because the reply continues after them.
static bool RecibeFichero(VCKrtlBlockingSocket &socket, quint64 nBytes, QIODevice *pDestino)
{
    // The contents pass through in pieces: 12000 bytes arrive as 5120, 5120 and 1760, so the
    // memory needed doesn't depend on the size of the file.
    char aTrozo[5120];
    bool bEscrito = true;
    while (nBytes > 0) {
        const int n = int(qMin<quint64>(nBytes, sizeof aTrozo));
        socket.ReadResponse(aTrozo, n, 60);
        // After the first failed write bEscrito stays false and stops further writes, while the
        // loop goes on taking the bytes from the socket.
        bEscrito = bEscrito && pDestino && pDestino->write(aTrozo, n) == n;
        nBytes -= quint64(n);
    }
    return bEscrito;
}

void VCMainSucursalRun::RecibeFicherosAdjuntos(VCKrtlClientSocket &socket)
{
    VCKrtlBlockingSocket &s = *socket.m_pSocket;
    QString szCarpeta;
    AseguraDirCacheCajas(m_szServidor);
    GetPathDirCacheCajasServer(m_szServidor, szCarpeta);
    // One byte precedes each file: if it isn't 0, a name, a size and the contents follow. 0 ends
    // the list.
    for (char cSigue = 0; s.ReadResponse(&cSigue, 1, 60), cSigue != 0;) {
        QString szNombre;
        unsigned long long nBytes = 0;
        s.ReadResponse(szNombre);
        s.ReadResponse(nBytes);
        bool bLeido = false;
        // A name that fails this test is never joined to the folder's path.
        if (EsNombrePlano(szNombre)) {
            EscribeFichero(szCarpeta + szNombre, [&](QIODevice &destino) {
                bLeido = true;
                return RecibeFichero(s, nBytes, &destino);
            });
        }
        // The function above didn't run, so the contents are still in the socket. If it did run,
        // the bytes are gone, and a second read would swallow the next file.
        if (!bLeido)
            RecibeFichero(s, nBytes, nullptr);
    }
}

// --- The box -----------------------------------------------------------------------------------------------------------

// Sends the command that opens the instance, and repeats it once after a socket failure. Null: refused, or no connection.
VCMapCaja *VCMainSucursalRun::PideCaja(Apertura const &apertura, int nHistoria, unsigned short &nError)
{
    const VCFilaLlamada fila {"Conectar", 'R', m_bDatos ? 3 : 4, 0};
    for (int nIntento = 1;; nIntento++) {
        nError = 0;
        VCKrtlClientSocket cliente;
        if (!cliente.Conecta(m_url, m_szClave, true)) {
            nError = eSinConexion;
            return nullptr;
        }
        GuardaInfoIP(cliente);
        VCMapCaja *pCaja = nullptr;
        VCLlamadaRemota llamada(fila, m_url, m_szClave);
        llamada.Param(qint64(apertura.nInstancia), 16).Param(apertura.bNuevaClave).Param(qint64(nHistoria), 16);
        try {
            QString szClave = m_szClave;
            llamada.EjecutaEn(*cliente.m_pSocket, {}, [&](VCKrtlBlockingSocket &s) {
                // Fixed order of the reply: the new key if one was requested, the box, then the
                // attached files.
                if (apertura.bNuevaClave)
                    s.ReadResponse(szClave);
                pCaja = RecibeInstancia(cliente, apertura.pProgreso);
                RecibeFicherosAdjuntos(cliente);
            });
            cliente.Cierra();
            nError = llamada.GetError();
            m_szClave = szClave;                         // only now, because a repetition uses the old key
            return pCaja;
        } catch (VCSocketException const &error) {
            nError = eSinRespuesta;
            cliente.Cleanup();
            // The failure came after the box was received, for instance among the attached files.
            // A repetition receives another box, so this one has to go.
            if (pCaja)
                QuitaCaja(pCaja);
            // There are two attempts at most, and the message appears only if the second one fails
            // too.
            if (error.SeRepite() && nIntento == 1)
                continue;
            if (error.SeRepite())
                SendMensajeErrorSocket(m_szServidor, QStringLiteral("Conectar"));
            return nullptr;
        }
    }
}

// If the cached box is up to date, the server only sends an empty box with another identifier.
VCMapCaja *VCMainSucursalRun::AbreCaja(Apertura const &apertura, unsigned short &nError)
{
    VCMapCaja cabecera;
    // Version 0 requests the whole box, because nothing usable is cached.
    int nHistoria = LoadInfoDirCajaFromCache(m_szServidor, apertura.szCaja, &cabecera) ? cabecera.m_nHistoria : 0;
    Apertura peticion = apertura;
    VCMapCaja *pCaja = PideCaja(peticion, nHistoria, nError);
    // If a server has gone back to an old copy of its data, it uses the same version numbers again, for other contents.
    const bool bOtra = pCaja && pCaja->m_dtGuardada.isValid() && pCaja->m_dtGuardada != cabecera.m_dtGuardada;
    // Example: version 7 is cached and current, so an empty box arrives with m_nHistoria 0 and
    // another identifier, and LoadCajaFromCache fills it. If bOtra is true, that load is skipped.
    if (pCaja && pCaja->m_nHistoria == 0 && pCaja->m_szID != apertura.szCaja && (bOtra || !LoadCajaFromCache(m_szServidor, apertura.szCaja, pCaja))) {
        // The cached box is damaged, or has other contents: requests the whole box, in the session that was just opened.
        QuitaCaja(pCaja);
        DeleteCajaFromCache(m_szServidor, apertura.szCaja);
        // PideCaja has already stored the new key in m_szClave, and this request uses it.
        peticion.bNuevaClave = false;
        pCaja = PideCaja(peticion, 0, nError);
        nHistoria = 0;
    }
    // With version 7 cached, a received version 9 is saved, but a box that was just loaded from
    // the cache isn't written again.
    if (pCaja && pCaja->m_szID == apertura.szCaja && (nHistoria == 0 || pCaja->m_nHistoria != nHistoria))
        SaveCajaToCache(m_szServidor, pCaja);
    if (pCaja && pCaja->m_szID != apertura.szCaja) {
        QuitaCaja(pCaja);
        pCaja = nullptr;
    }
    if (pCaja)
        QuitaCajasAnteriores(pCaja);
    return pCaja;
}

// --- The branch --------------------------------------------------------------------------------------------------------

bool VCMainSucursalRun::AbreHeredada(QString const &szCaja, quint32 nInstancia, Apertura const &apertura, unsigned short &nError)
{
    VCGestorSucursalesRun *pGestor = GetGestorSucursalesRun();
    const bool bDatos = VCMapCaja::GetTipoCajaFromID(szCaja) == VCMapCaja::CajaDatos;
    VCMainSucursalRun *pHija = nullptr;
    if (bDatos)
        pHija = pGestor->GetSucursalRunData(nInstancia, m_szServidor);
    else
        pHija = pGestor->GetSucursalRunApp(nInstancia, m_szServidor);
    // It is found here because Abre registers a branch before it opens the children. It isn't
    // added to m_hijas.
    if (pHija && !pHija->m_bAbierta)                     // boxes that inherit from each other in a circle
        return true;
    if (!pHija) {
        bool bAbierta = false;
        if (bDatos) {
            VCMainSucursalRunData *pDatos = CreaSucursalDatosHija(nInstancia);
            pHija = pDatos;
            bAbierta = pDatos->Conectar(m_szServidor, m_szClave, nInstancia, szCaja, &nError, true, apertura.pProgreso);
        } else {
            VCMainSucursalRunApp *pApp = CreaSucursalAppHija(nInstancia);
            pHija = pApp;
            bAbierta = pApp->Conectar(m_szServidor, m_szClave, nInstancia, szCaja, &nError, true, apertura.pProgreso);
        }
        if (!bAbierta) {
            // Leaves the map before it is destroyed, so that no dangling pointer stays there.
            m_hijas.remove(nInstancia);
            delete pHija;
            return false;
        }
    }
    // Also for a branch that was already open: two boxes that inherit from the same one share its
    // branch.
    m_hijas.insert(nInstancia, pHija);
    m_hijasPorCaja.insert(pHija->GetInstancia()->m_szCaja, pHija);
    return true;
}

bool VCMainSucursalRun::AbreHeredadas(Apertura const &apertura, unsigned short &nError)
{
    bool bTodas = true;
    // A copy, so the iterators stay valid whatever happens to the instance while the children
    // open.
    const QMap<QString, quint32> herencias = GetInstancia()->m_herencias;
    for (auto it = herencias.cbegin(); it != herencias.cend(); ++it) {
        unsigned short nErrorHija = 0;
        if (AbreHeredada(it.key(), it.value(), apertura, nErrorHija))
            continue;
        // The loop goes on after a failure, but the caller gets the error of the first one.
        if (bTodas)
            nError = nErrorHija;
        bTodas = false;
    }
    return bTodas;
}

bool VCMainSucursalRun::Abre(Apertura const &apertura, unsigned short &nError)
{
    m_szServidor = apertura.szServidor;
    m_url = QUrl(m_szServidor);
    m_szClave = apertura.szClave;
    VCMapCaja *pCaja = AbreCaja(apertura, nError);
    if (!pCaja) {
        // Equal keys mean that no new one was received.
        if (m_szClave == apertura.szClave)
            m_szClave.clear();                           // the caller's session: this branch mustn't end it
        return false;
    }
    PonCaja(pCaja);
    Registra();
    if (!AbreHeredadas(apertura, nError)) {
        GetGestorSucursalesRun()->Olvida(this);
        if (!m_pRaiz)                                    // another root mustn't use the branches below this one
            GetGestorSucursalesRun()->DeleteArbol(this);
        // DeleteArbol may have destroyed these branches, so the pointers mustn't be used again.
        m_hijas.clear();
        m_hijasPorCaja.clear();
        return false;
    }
    GetEstibador()->LoadCajasHeredadas(pCaja, nullptr);
    if (auto *pDatos = qobject_cast<VCMapCajaDatos *>(pCaja)) {
        GetEstibador()->CreaHistoricos(pDatos);
        GetEstibador()->HeredarHistoricos_TablasExtension(pDatos);
    }
    Completa();
    m_bAbierta = true;
    return true;
}
