/*
 * Takes and gives back the edit locks of boxes, and keeps a second, separate table of locks in
 * m_locks. For a box on a server, the lock is requested there first and the box is marked only
 * when that works; a local box is just marked. The server may answer with newer contents, which
 * then replace those in memory. When a lock is lost or has to be taken again, unsaved changes are
 * first written to a copy beside the sites, and the user is told where it is. The functions on
 * m_locks hold m_mutex for their whole run and never contact a server.
 */
#include "ficheros.h"
#include "flujo.h"
#include "model/vcgestormensajes.h"
#include "services/carpetasusuario.h"
#include "services/sessions/vcsitio.h"
#include "cajasdeotros.h"
#include "boxes/vcmapcaja.h"
#include "vcmapestibador.h"
#include <QDir>
#include <QSet>

// bReleida becomes true only when the server's contents have replaced those of pCaja, so pointers
// to objects inside the box that were taken before the call must then be dropped. A box without a
// site can't be locked.
bool VCMapEstibador::BloquearCaja(VCMapCaja *pCaja, bool bForzar, bool &bReleida)
{
    bReleida = false;
    if (!pCaja->m_pSitio)
        return false;
    if (!pCaja->m_pSitio->EsLocal()) {
        VCSitio const *pSitio = pCaja->m_pSitio;
        QByteArray baImagen;
        if (!BloqueaRemota(pCaja, bForzar, baImagen))
            return false;
        if (!baImagen.isEmpty()) {                                   // the server's copy is newer
            if (!CargaImagen(baImagen, pCaja)) {
                // The server has already granted the lock, so it is given back here; otherwise it
                // would stay taken for a box that isn't marked as locked in this program.
                DesbloqueaRemota(pCaja);
                SendMensajeErrorBloqueoCaja(pCaja, tr("El servidor ha enviado un proyecto dañado"));
                return false;
            }
            pCaja->SetUnModified();
            // The site from before the read is put back now, because LoadCajasHeredadas starts its
            // search for the inherited boxes from it.
            pCaja->m_pSitio = pSitio;
            bReleida = true;
            LoadCajasHeredadas(pCaja, nullptr);
            RehazHistoricos(pCaja);
        }
    }
    pCaja->m_bBloqueada = true;
    emit signalBloqueoCaja(pCaja);
    return true;
}

bool VCMapEstibador::DesbloquearCaja(VCMapCaja *pCaja)
{
    // If the server doesn't release the lock, the box stays marked as locked and no signal is
    // sent, so both sides still agree.
    if (pCaja->m_pSitio && !pCaja->m_pSitio->EsLocal() && !DesbloqueaRemota(pCaja))
        return false;
    pCaja->QuitaBloqueo();
    emit signalBloqueoCaja(pCaja);
    return true;
}

static bool GuardaCopia(VCMapCaja const *pCaja, QString const &szPath)
{
    QByteArray baImagen;
    VCFlujo flujo(&baImagen, QIODevice::WriteOnly);
    pCaja->SaveBinary(flujo);
    QString szError;
    // The ID becomes part of the path, so it is checked before a folder is created or a file
    // written.
    if (EsNombrePlano(pCaja->m_szID) && QDir().mkpath(QFileInfo(szPath).path()) && EscribeFichero(szPath, baImagen, &szError))
        return true;
    SendMensajeError(VCMapEstibador::tr("No se ha podido guardar el proyecto %1\n%2").arg(pCaja->m_szNombre, szError), VCGestorMensajes::Aviso);
    return false;
}

static QString GetPathCopia(VCMapCaja const *pCaja)
{
    QString szCopia;
    GetPathDirSitios(szCopia);
    return szCopia + pCaja->m_szID + QLatin1String(".bak");
}

// Renames an earlier copy, if there is one: the user may still need it.
static void ApartaCopia(QString const &szCopia)
{
    constexpr int nMaximo = 1000;
    // With X.bak and X.1.bak present, n = 1 fails because the name is taken, n = 2 renames X.bak
    // to X.2.bak, and the loop ends as X.bak is gone. If the numbers up to 999 are taken, X.bak
    // stays where it is.
    for (int n = 1; n < nMaximo && QFile::exists(szCopia); n++)
        QFile::rename(szCopia, QStringLiteral("%1.%2.bak").arg(szCopia.chopped(4), QString::number(n)));     // fails if it exists
}

static QString GetAvisoDeCopia(QString const &szPath)
{
    return VCMapEstibador::tr("Sus cambios están en %1\nPara recuperarlos, ábralo con \"Ver el contenido de un archivo\", "
                              "del menú \"Solución\".").arg(szPath);
}

void PierdeBloqueo(VCMapCaja *pCaja, QString const &szUsuario)
{
    QString szAviso = VCMapEstibador::tr("%1 tiene desprotegido ahora el proyecto %2. Aquí ya no se puede cambiar ni guardar.")
                          .arg(szUsuario, pCaja->m_szNombre);
    if (pCaja->IsModified()) {
        // The earlier copy must be moved first, since the new one is written under the same name.
        ApartaCopia(GetPathCopia(pCaja));
        if (GuardaCopia(pCaja, GetPathCopia(pCaja)))
            szAviso += QLatin1Char('\n') + GetAvisoDeCopia(pCaja);
    }
    // The mark and the user are both updated before the signal, so that its receivers see the
    // final state.
    pCaja->QuitaBloqueo();
    pCaja->SetUsuarioBloqueo(szUsuario);
    emit GetEstibador()->signalBloqueoCaja(pCaja);
    SendMensajeError(szAviso, VCGestorMensajes::Aviso);
}

// Returns an empty string if there is no copy of this box.
QString GetAvisoDeCopia(VCMapCaja const *pCaja)
{
    const QString szCopia = GetPathCopia(pCaja);
    return QFile::exists(szCopia) ? GetAvisoDeCopia(szCopia) : QString();
}

bool RecuperaBloqueo(VCMapCaja *pCaja)
{
    // The name and the modified state are taken before the call to BloquearCaja, which can replace
    // the contents and mark the box as unmodified.
    const QString szNombre = pCaja->m_szNombre;
    const bool bCambiada = pCaja->IsModified();
    const QString szCopia = GetPathCopia(pCaja);
    const QString szPrevia = szCopia + QLatin1String(".new");        // keeps an earlier copy, as this one may not be needed
    if (bCambiada && !GuardaCopia(pCaja, szPrevia))
        return false;                                                // the changes exist only here: don't read the box again
    bool bReleida = false;
    const bool bBloqueada = GetEstibador()->BloquearCaja(pCaja, false, bReleida);
    // The contents are still the user's own, whether or not the lock was obtained, so the copy
    // just made isn't needed.
    if (!bReleida) {
        if (bCambiada)
            QFile::remove(szPrevia);
        return bBloqueada;
    }
    QString szAviso = VCMapEstibador::tr("Se ha releído la caja: %1").arg(szNombre);
    if (bCambiada) {
        ApartaCopia(szCopia);
        // The earlier .bak has been moved away because QFile::rename doesn't overwrite. If the
        // rename fails, the changes are still in the .new file, and the message gives that path.
        szAviso += QLatin1Char('\n') + GetAvisoDeCopia(QFile::rename(szPrevia, szCopia) ? szCopia : szPrevia);
    }
    SendMensajeError(szAviso, VCGestorMensajes::Aviso);
    return bBloqueada;
}

// Called after a new login: the server released the edit locks when the old session ended.
bool VCMapEstibador::RepararBloqueosCajas(QString const &szServidor)
{
    QList<VCMapCaja *> cajas;
    {
        QMutexLocker cierre(&m_mutex);                               // not locked during calls to the server
        cajas = GetAllCajas();
    }
    // A set, so that a site with several lost boxes is asked only once.
    QSet<VCSitio const *> perdidos;
    for (VCMapCaja *pCaja : qAsConst(cajas)) {
        if (pCaja->m_bBloqueada && pCaja->m_pSitio && !pCaja->m_pSitio->EsLocal() && pCaja->m_pSitio->m_szServidor == szServidor
            && !RecuperaBloqueo(pCaja))
            perdidos.insert(pCaja->m_pSitio);
    }
    // A box that couldn't be locked again still has m_bBloqueada set; this call passes it to
    // PierdeBloqueo if the server names another user.
    for (VCSitio const *pSitio : qAsConst(perdidos))
        RefrescarDrafton(const_cast<VCSitio *>(pSitio));             // finds out who has the locks
    return perdidos.isEmpty();
}

void VCMapEstibador::SendMensajeErrorBloqueoCaja(VCMapCaja const *pCaja)
{
    SendMensajeErrorBloqueoCaja(pCaja, tr("Proyecto no modificado"));
}

void VCMapEstibador::SendMensajeErrorBloqueoCaja(VCMapCaja const *pCaja, QString const &szTexto)
{
    GetGestorMensajes()->Send(tr("No se ha podido bloquear el proyecto: %1 %2\n\n%3").arg(pCaja->m_szNombre, pCaja->m_szVersion, szTexto),
                              VCGestorMensajes::Informacion, 0);
}

bool VCMapEstibador::EliminarCajaDelDisco(VCSitio const *pSitio, QString const &szID, unsigned short *pnError)
{
    if (!pSitio->EsLocal())
        return EliminaRemota(pSitio, szID, pnError);
    // For a local site the error is 0 even when the removal fails, so only the return value tells.
    if (pnError)
        *pnError = 0;
    if (!pSitio->TieneCarpeta() || !EsNombrePlano(szID))
        return false;
    QString szPath;
    pSitio->GetPathLocal(szPath);
    return QFile::remove(szPath + szID);
}

// --- m_locks: for the program's own use, independent of the edit locks --------------------------------------------------------

bool VCMapEstibador::LockCaja(QString const &szID, unsigned int nUsuario)
{
    QMutexLocker cierre(&m_mutex);
    // A second call by the same user fails too: the locks aren't counted.
    if (m_locks.contains(szID))
        return false;
    m_locks.insert(szID, nUsuario);
    return true;
}

bool VCMapEstibador::IsLockedCajaBy(QString const &szID, unsigned int nUsuario)
{
    QMutexLocker cierre(&m_mutex);
    // The test with contains is needed because value gives 0 for a missing ID, which would
    // otherwise match user 0.
    return m_locks.contains(szID) && m_locks.value(szID) == nUsuario;
}

bool VCMapEstibador::UnlockCaja(QString const &szID, unsigned int nUsuario)
{
    QMutexLocker cierre(&m_mutex);
    // 0xFFFFFFFF removes the lock whoever has it; any other number must be that of the user who
    // took it.
    if (!m_locks.contains(szID) || (nUsuario != 0xFFFFFFFF && m_locks.value(szID) != nUsuario))
        return false;
    m_locks.remove(szID);
    return true;
}

unsigned int VCMapEstibador::GetUserLockCaja(QString const &szID)
{
    QMutexLocker cierre(&m_mutex);
    // 0 means no lock, but also a lock taken with user number 0.
    return m_locks.value(szID, 0);
}

void VCMapEstibador::GetLocksCajas(QList<VCMapCaja *> const &cajas, QList<unsigned int> &anUsuarios)
{
    QMutexLocker cierre(&m_mutex);
    anUsuarios.clear();
    // Adds one number per box, in the order of cajas, with 0 for a box without a lock.
    for (VCMapCaja const *pCaja : cajas)
        anUsuarios.append(m_locks.value(pCaja->m_szID, 0));
}

void VCMapEstibador::GetLockedCajas(QStringList &aszIDs, QList<unsigned int> &anUsuarios)
{
    QMutexLocker cierre(&m_mutex);
    aszIDs.clear();
    anUsuarios.clear();
    for (auto it = m_locks.constBegin(); it != m_locks.constEnd(); ++it) {
        // A lock of user 0 blocks LockCaja but isn't listed here.
        if (it.value() != 0) {
            aszIDs.append(it.key());
            anUsuarios.append(it.value());
        }
    }
}
