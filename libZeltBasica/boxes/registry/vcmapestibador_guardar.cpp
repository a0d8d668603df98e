/*
 * Saves boxes to their local file or their server, and asks about unsaved changes before closing.
 * All the ways to save end in GuardaCaja, which raises the history number, builds the image in
 * memory, and writes or sends it. Only after that has worked does the box count as unmodified and,
 * if requested, lose its lock. PreguntaAllCajas uses the same function for each box that the user
 * wants to keep, and its result tells whether closing may go on.
 */
#include "ficheros.h"
#include "flujo.h"
#include "model/vcgestormensajes.h"
#include "boxes/historiatablas.h"
#include "boxes/preguntasavecaja.h"
#include "services/sessions/vcsitio.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "vcmapestibador.h"
#include <QScopeGuard>

static void AvisaNoGuardado(VCMapCaja const *pCaja, QString const &szMotivo)
{
    QString szNombre;
    pCaja->GetNombreAndVersion(szNombre);
    SendMensajeError(VCMapEstibador::tr("No se ha podido guardar el proyecto %1\n%2").arg(szNombre, szMotivo), VCGestorMensajes::Critico);
}

static bool EscribeFicheroCaja(VCMapCaja const *pCaja, QByteArray const &baImagen)
{
    // Holds the reason for a failed check below; EscribeFichero gets the same string for its own
    // error.
    QString szError = VCMapEstibador::tr("Nombre de fichero no válido: %1").arg(pCaja->m_szID);
    if (pCaja->m_pSitio->TieneCarpeta() && EsNombrePlano(pCaja->m_szID)) {
        QString szPath;
        pCaja->GetPathLocal(szPath);
        if (EscribeFichero(szPath, baImagen, &szError))
            return true;
    }
    AvisaNoGuardado(pCaja, szError);
    return false;
}

// If saving fails, the box keeps its history number and stays modified, and the old file isn't changed.
bool VCMapEstibador::GuardaCaja(VCMapCaja *pCaja, bool bLiberar)
{
    if (!pCaja->m_pSitio)
        return false;
    QString szError;
    // Tested before the history is touched, so there is nothing to undo on this path.
    if (!pCaja->CabeEnImagen(szError)) {
        AvisaNoGuardado(pCaja, szError);
        return false;
    }
    // Puts both values back on every return before dismiss. A box with history 7 is written as 8;
    // if the write fails, it has 7 again, and the next attempt uses 8 once more.
    auto alFallar = qScopeGuard([pCaja, nHistoria = pCaja->m_nHistoria, dtGuardada = pCaja->m_dtGuardada] {
        pCaja->m_nHistoria = nHistoria;
        pCaja->m_dtGuardada = dtGuardada;
    });
    pCaja->m_nHistoria++;
    pCaja->m_dtGuardada = QDateTime::currentDateTime();
    // The new number and date must be set before this, and all of it must come before SaveBinary
    // to be part of the image.
    AnotaHistoria(*pCaja);
    QByteArray baImagen;
    VCFlujo flujo(&baImagen, QIODevice::WriteOnly);
    pCaja->SaveBinary(flujo);
    // The stream is checked before anything is written or sent, so an incomplete image never
    // replaces the saved one.
    if (flujo.status() != QDataStream::Ok) {
        AvisaNoGuardado(pCaja, tr("Es demasiado grande"));
        return false;
    }
    if (!(pCaja->m_pSitio->EsLocal() ? EscribeFicheroCaja(pCaja, baImagen) : EnviaCaja(pCaja, baImagen, bLiberar)))
        return false;
    alFallar.dismiss();
    pCaja->SetUnModified();
    // For a server box, EnviaCaja has already received bLiberar, so only the local mark is removed
    // here, without a call to DesbloquearCaja.
    if (bLiberar) {
        pCaja->QuitaBloqueo();
        emit signalBloqueoCaja(pCaja);
    }
    return true;
}

bool VCMapEstibador::SaveCaja(VCMapCaja *pCaja, bool bLiberar)
{
    return pCaja->m_eTipoCaja <= VCMapCaja::CajaAplicacion && GuardaCaja(pCaja, bLiberar);
}

bool VCMapEstibador::SaveCajaDatos(VCMapCajaDatos *pCaja, bool bLiberar)
{
    return GuardaCaja(pCaja, bLiberar);
}

bool VCMapEstibador::SaveCajaAplicacion(VCMapCajaAplicacion *pCaja, bool bLiberar)
{
    return GuardaCaja(pCaja, bLiberar);
}

bool VCMapEstibador::SaveCajaDatos(int nPosicion, bool bLiberar)
{
    // The position must be a valid index of the list, as at doesn't accept one out of range.
    return GuardaCaja(m_cajasDatos.at(nPosicion), bLiberar);
}

bool VCMapEstibador::SaveCajaAplicacion(int nPosicion, bool bLiberar)
{
    return GuardaCaja(m_cajasAplicacion.at(nPosicion), bLiberar);
}

void VCMapEstibador::SetBuildHistorial(VCSitio const *pSitio, unsigned int nBuild, QDateTime const &dtBuild)
{
    QMutexLocker cierre(&m_mutex);
    if (!pSitio)
        return;
    m_bSitiosCambiados = true;
    auto *pCambia = const_cast<VCSitio *>(pSitio);                   // boxes can't change their site, but the registry can
    pCambia->m_nBuild = int(nBuild);
    pCambia->m_dtBuild = dtBuild;
}

void VCMapEstibador::SaveAllCajasModificadas(bool bLiberar)
{
    // A box that can't be saved stays modified and the loop goes on; the caller isn't told which
    // ones failed.
    for (VCMapCaja *pCaja : GetAllCajas())
        if (pCaja->IsModified())
            GuardaCaja(pCaja, bLiberar);
}

void VCMapEstibador::RefreshNombreAndVersionHerenciasAllCajasModificadas()
{
    for (VCMapCaja *pCaja : GetAllCajas())
        if (pCaja->IsModified())
            pCaja->RefreshNombreAndVersionCajasHeredadas();
}

// --- Before closing -------------------------------------------------------------------------------------------------------------

QMessageBox::StandardButton PreguntaSaveCaja(VCMapCaja *pCaja, QWidget *pParent)
{
    QString szNombre;
    pCaja->GetNombreAndVersion(szNombre);
    const QString szTipo = pCaja->m_eTipoCaja == VCMapCaja::CajaDatos ? QObject::tr("proyecto de datos") : QObject::tr("proyecto de aplicación");
    return QMessageBox::question(pParent, szNombre, QObject::tr("El %1 %2 ha sido modificado.\n¿Desea guardar los cambios?").arg(szTipo, szNombre),
                                 QMessageBox::Save | QMessageBox::SaveAll | QMessageBox::Discard | QMessageBox::Cancel, QMessageBox::Save);
}

// Returns false if closing must stop. Boxes handled before that stay saved or unlocked: nothing is
// rolled back.
bool VCMapEstibador::PreguntaAllCajas(QWidget *pParent, bool bDesproteger)
{
    bool bTodas = false;
    for (VCMapCaja *pCaja : GetAllCajas()) {
        if (!pCaja->IsModified()) {
            if (bDesproteger && pCaja->m_bBloqueada)
                DesbloquearCaja(pCaja);
            continue;
        }
        const QMessageBox::StandardButton eRespuesta = bTodas ? QMessageBox::Save : PreguntaSaveCaja(pCaja, pParent);
        if (eRespuesta == QMessageBox::Cancel)
            return false;
        if (eRespuesta == QMessageBox::Discard) {
            // The changes aren't undone in memory: the box is still modified, and only its lock is
            // released.
            if (bDesproteger)
                DesbloquearCaja(pCaja);
            continue;
        }
        // If the answers are Save for the first box and SaveAll for the second, the third is saved
        // without a question.
        bTodas = bTodas || eRespuesta == QMessageBox::SaveAll;
        // bDesproteger is passed as bLiberar, so a box that is saved gives up its lock in the same
        // step.
        if (GuardaCaja(pCaja, bDesproteger))
            continue;
        if (!pCaja->m_pSitio || !pCaja->m_pSitio->EsLocal())         // a local save has already shown the reason
            AvisaNoGuardado(pCaja, QString());
        return false;                                                // closing now would lose the changes
    }
    return true;
}

bool VCMapEstibador::maybeSaveAllCajasModificadas(QWidget *pParent)
{
    return PreguntaAllCajas(pParent, true);
}

bool VCMapEstibador::maybeSaveAllCajasModificadas_SinDesproteger(QWidget *pParent)
{
    return PreguntaAllCajas(pParent, false);
}
