// Lists the boxes of a site without loading them, and the users that have their edit locks on the server.
#include "flujo.h"
#include "model/vcgestormensajes.h"
#include "protocol/codigos.h"
#include "protocol/llamadaremota.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "services/sessions/vcengancheclient.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "services/sessions/vcsitio.h"
#include "boxes/vcmapcaja.h"
#include "cajasdeotros.h"
#include "vcmapestibador.h"
#include <QDir>
#include <memory>

static const VCFilaLlamada filaListar {"LoadDirSitioRemoto", 'D', 4, eFormaDisco};
static const VCFilaLlamada filaRefrescar {"RefrescarDrafton", 'D', 19, eLlamadaRepite};

// Appends boxes that hold only directory data and aren't registered. They belong to the caller,
// who must delete them.
bool VCMapEstibador::LoadDirSitio(VCSitio *pSitio, QList<VCMapCaja *> &cajas)
{
    return pSitio && (pSitio->EsLocal() ? LoadDirSitioLocal(pSitio, cajas) : LoadDirSitioRemoto(pSitio, cajas));
}

bool VCMapEstibador::LoadDirSitioLocal(VCSitio *pSitio, QList<VCMapCaja *> &cajas)
{
    if (!pSitio || !pSitio->EsLocal())
        return false;
    pSitio->m_bPuedeCrearProyectos = true;
    // A site without a folder is an empty site, not an error.
    if (!pSitio->TieneCarpeta())
        return true;
    QStringList patrones;
    for (VCMapCaja::ECajaTipo eTipo : {VCMapCaja::CajaDatos, VCMapCaja::CajaAplicacion}) {
        QString szExtension;
        VCMapCaja::GetFileExtCajaTipo(eTipo, szExtension);
        patrones.append(QLatin1String("*.") + szExtension);
    }
    QString szPath;
    pSitio->GetPathLocal(szPath);
    const QFileInfoList ficheros = QDir(szPath).entryInfoList(patrones, QDir::Files, QDir::Name | QDir::IgnoreCase);
    for (QFileInfo const &info : ficheros) {
        QFile fichero(info.filePath());
        auto pCaja = std::make_unique<VCMapCaja>();
        // The stream is tied to the file before the file is open; that works because the condition
        // below opens it before the first read.
        VCFlujo flujo(&fichero);
        if (!fichero.open(QIODevice::ReadOnly) || !pCaja->LoadBinaryInfoDir(flujo)) {
            // A fresh box drops whatever the failed read had already filled in.
            pCaja = std::make_unique<VCMapCaja>();           // unreadable: listed by its file name
            pCaja->m_szID = pCaja->m_szNombre = info.fileName();
            pCaja->AjustaTipoCajaFromID();
        }
        pCaja->m_pSitio = pSitio;
        cajas.append(pCaja.release());
    }
    return true;
}

bool VCMapEstibador::LoadDirSitioRemoto(VCSitio *pSitio, QList<VCMapCaja *> &cajas)
{
    QString szClave;
    // Without a session on that server there is no key for the call, so the listing fails before
    // anything is sent.
    if (!pSitio || pSitio->EsLocal() || !GetGestorEnganchesClient()->GetClave(pSitio->m_szServidor, szClave))
        return false;
    // The boxes are collected apart and reach cajas only if the whole reply was read, so a failed
    // call leaves the caller's list as it was.
    QList<VCMapCaja *> leidas;
    char cPuedeCrear = 0;
    VCLlamadaRemota llamada(filaListar, pSitio->m_szServidor, szClave);
    const bool bListado = llamada.Param(pSitio->m_szNombre).Ejecuta({}, [&](VCKrtlBlockingSocket &socket) {
        qDeleteAll(leidas);                  // boxes read by a first attempt that failed
        leidas.clear();
        unsigned short nCajas = 0;
        socket.ReadResponse(nCajas);
        for (int i = 0; i < nCajas; i++) {
            auto pCaja = std::make_unique<VCMapCaja>();
            socket.ReadResponse(*pCaja);
            pCaja->m_pSitio = pSitio;
            pCaja->AjustaTipoCajaFromID();
            leidas.append(pCaja.release());
        }
        // The users follow after all the boxes, one for each and in the same order. For boxes A
        // and B and the users "" and "u2", A is free and B is locked by u2. In this list
        // m_bBloqueada means locked by anybody, whereas in a registered box it means locked by
        // this program.
        for (VCMapCaja *pCaja : qAsConst(leidas)) {
            QString szUsuario;
            socket.ReadResponse(szUsuario);
            pCaja->m_bBloqueada = !szUsuario.isEmpty();
            pCaja->SetUsuarioBloqueo(szUsuario);
        }
        socket.ReadResponse(&cPuedeCrear, 1, 60);
    });
    if (!bListado) {
        // A broken reply can leave some boxes already read, and nobody else has a pointer to them.
        qDeleteAll(leidas);
        return false;
    }
    pSitio->m_bPuedeCrearProyectos = cPuedeCrear == 1;
    cajas += leidas;
    return true;
}

bool VCMapEstibador::LoadDirSitioCurrent(VCSitio *pSitio)
{
    DeleteDirSitioCurrent();
    // Cleared before the load, so that after a failure no site is named as the source of the
    // emptied directory.
    m_pSitioDirectorio = nullptr;
    if (!LoadDirSitio(pSitio, m_cajasDirectorio))
        return false;
    m_pSitioDirectorio = pSitio;
    return true;
}

// --- users with edit locks

static bool LeeBloqueadores(VCLlamadaRemota &llamada, QStringList &cajas, QStringList &usuarios)
{
    return llamada.Ejecuta({}, [&](VCKrtlBlockingSocket &socket) {
        // Position i of both lists forms a pair: the box and the user who has its lock. They are
        // emptied at the start of each attempt, so a repeated call doesn't add to the pairs of a
        // broken one.
        cajas.clear();
        usuarios.clear();
        unsigned short nPares = 0;
        socket.ReadResponse(nPares);
        for (int i = 0; i < nPares; i++) {
            QString szCaja;
            QString szUsuario;
            socket.ReadResponse(szCaja);
            socket.ReadResponse(szUsuario);
            cajas.append(szCaja);
            usuarios.append(szUsuario);
        }
    });
}

// Sends the same request as RefrescarDrafton with one more parameter, true, and looks for the box
// in the reply. The result false can also mean that the server couldn't be asked or that the call
// failed.
bool EstaBloqueoAbandonado(VCMapCaja const *pCaja)
{
    QStringList cajas;
    QStringList usuarios;
    QString szClave;
    if (!pCaja->m_pSitio || pCaja->m_pSitio->EsLocal() || !GetGestorEnganchesClient()->GetClave(pCaja->m_pSitio->m_szServidor, szClave))
        return false;
    VCLlamadaRemota llamada(filaRefrescar, pCaja->m_pSitio->m_szServidor, szClave);
    return LeeBloqueadores(llamada.Param(pCaja->m_pSitio->m_szNombre).Param(true), cajas, usuarios) && cajas.contains(pCaja->m_szID);
}

// Finds the boxes of pSitio that are marked as locked here but have no lock on the server. If A
// and B are marked and the reply names only A, the result is B. An empty list can also mean that
// the call failed.
QList<VCMapCaja *> GetBloqueosSueltos(VCSitio const *pSitio)
{
    QList<VCMapCaja *> sueltas = GetEstibador()->GetAllCajas();
    sueltas.erase(std::remove_if(sueltas.begin(), sueltas.end(), [pSitio](VCMapCaja const *p) { return p->m_pSitio != pSitio || !p->m_bBloqueada; }),
                  sueltas.end());
    QStringList cajas;
    QStringList usuarios;
    QString szClave;
    if (sueltas.isEmpty() || pSitio->EsLocal() || !GetGestorEnganchesClient()->GetClave(pSitio->m_szServidor, szClave))
        return {};
    VCLlamadaRemota llamada(filaRefrescar, pSitio->m_szServidor, szClave);
    if (!LeeBloqueadores(llamada.Param(pSitio->m_szNombre), cajas, usuarios))
        return {};
    sueltas.erase(std::remove_if(sueltas.begin(), sueltas.end(), [&cajas](VCMapCaja const *p) { return cajas.contains(p->m_szID); }), sueltas.end());
    return sueltas;
}

// Compares the server's locks with the open boxes, and reports through the return value whether
// the shown user of any box changed, not whether the call worked. For a null or local site the
// lists stay empty, so RefrescarCajas clears the user of each box not locked here.
bool VCMapEstibador::RefrescarDrafton(VCSitio *pSitio)
{
    QStringList cajas;
    QStringList usuarios;
    QString szClave;
    if (pSitio && !pSitio->EsLocal() && GetGestorEnganchesClient()->GetClave(pSitio->m_szServidor, szClave)) {
        VCLlamadaRemota llamada(filaRefrescar, pSitio->m_szServidor, szClave);
        const bool bLeidos = LeeBloqueadores(llamada.Param(pSitio->m_szNombre), cajas, usuarios);
        if (!bLeidos && llamada.GetError() != 0) {       // 0: no connection, which is already reported
            QString szTexto = tr("Error de comunicación con %1").arg(pSitio->m_szServidor);
            if (llamada.GetError() == eClaveIncorrecta)
                szTexto += QLatin1String(": ") + tr("Su enganche ha caducado. Vuelva a conectarse al servidor.");
            GetGestorMensajes()->Send(VCGestorMensajes::Salida2, szTexto, VCGestorMensajes::Aviso, 0);
            cajas.clear();
            usuarios.clear();
        }
        VCEngancheClient const *pEnganche = GetGestorEnganchesClient()->GetEnganche(pSitio->m_szServidor);
        for (VCMapCaja *pCaja : GetAllCajas()) {
            // For a box that isn't in the reply, indexOf gives -1 and value then gives an empty
            // string, which means that nobody has the lock.
            const QString szUsuario = usuarios.value(cajas.indexOf(pCaja->m_szID));
            // The box is lost only if the server names somebody else: with this session logged in
            // as u1, a reply of u2 leads to PierdeBloqueo, while u1 or no user changes nothing.
            // Without a session there is no name to compare with.
            if (bLeidos && pCaja->m_pSitio == pSitio && pCaja->m_bBloqueada && !szUsuario.isEmpty() && pEnganche
                && szUsuario != pEnganche->m_szUsuario) {
                PierdeBloqueo(pCaja, szUsuario);
            }
            if (bLeidos && pCaja->m_pSitio != pSitio) {      // a box of another site keeps its user: the reply doesn't contain it
                cajas.append(pCaja->m_szID);
                usuarios.append(pCaja->GetUsuarioBloqueo());
            }
        }
    }
    return RefrescarCajas(cajas, usuarios);
}

// Sets the user with the edit lock for all boxes that this program hasn't locked. Boxes that
// aren't in aszIDs are marked as not locked.
bool VCMapEstibador::RefrescarCajas(QStringList const &aszIDs, QStringList const &aszUsuarios)
{
    bool bCambiada = false;
    QMutexLocker cierre(&m_mutex);
    const QList<VCMapCaja *> cajas = GetAllCajas();
    for (VCMapCaja *pCaja : cajas) {
        // The user of a box locked here isn't taken from the lists; RefrescarDrafton deals with
        // such boxes before it calls this function.
        if (pCaja->m_bBloqueada)
            continue;
        const QString szUsuario = aszUsuarios.value(aszIDs.indexOf(pCaja->m_szID));
        // Equal users are skipped, so the result is true only if something visible has changed.
        if (pCaja->GetUsuarioBloqueo() == szUsuario)
            continue;
        pCaja->SetUsuarioBloqueo(szUsuario);
        bCambiada = true;
    }
    return bCambiada;
}

// Rereads the open server boxes whose saved version differs from the one in memory. Boxes locked
// here are left out, as they may hold changes that a reload would discard.
void ReleeLoGuardadoPorOtros()
{
    VCMapEstibador *pEstibador = GetEstibador();
    // Grouped by site, so that each directory is requested once, however many of its boxes are
    // open.
    QHash<VCSitio const *, QList<VCMapCaja *>> porSitio;
    for (VCMapCaja *pCaja : pEstibador->GetAllCajas()) {
        if (!pCaja->m_bBloqueada && pCaja->m_pSitio && !pCaja->m_pSitio->EsLocal())
            porSitio[pCaja->m_pSitio].append(pCaja);
    }
    for (auto sitio = porSitio.cbegin(); sitio != porSitio.cend(); ++sitio) {
        QList<VCMapCaja *> guardadas;
        // If the listing fails, guardadas stays empty and no box of this site is reloaded. The
        // cast is needed because the listing stores in the site whether projects can be created
        // there.
        pEstibador->LoadDirSitio(const_cast<VCSitio *>(sitio.key()), guardadas);
        for (VCMapCaja *pCaja : sitio.value()) {
            // GuardaCaja raises the history number with each save: a box open with 7 is reread if
            // the directory says 8. The test is for a difference, so a lower number leads to a
            // reload too.
            const bool bNueva = std::any_of(guardadas.begin(), guardadas.end(), [pCaja](VCMapCaja const *pGuardada) {
                return pGuardada->m_szID == pCaja->m_szID && pGuardada->m_nHistoria != pCaja->m_nHistoria;
            });
            if (bNueva)
                pEstibador->ReloadCaja(pCaja);
        }
        // The listed boxes are separate objects from the open ones and belong to this function.
        qDeleteAll(guardadas);
    }
}
