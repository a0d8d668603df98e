/*
 * Keeps at most one solution open and controls how its boxes are loaded, saved, locked and
 * dropped. The boxes themselves are held by the object that GetEstibador() returns; m_pSitio
 * decides whether they count as an open solution. Opening and creating first get a connection if
 * one is needed, then call Cierra(), and load only if that succeeds. Cierra() asks about unsaved
 * changes, while Descarga() unloads without asking. Signals tell the rest of the program before
 * boxes disappear and after the set has changed.
 */
#include "vcsolucionabierta.h"
#include "boxes/historiatablas.h"
#include "boxes/preguntasavecaja.h"
#include "boxes/registry/cajasdeotros.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "browse/sites/vcabrirsoluciondlg.h"
#include "browse/sites/vcsitiosmodel.h"
#include "campotecleado.h"
#include "editviews/base/edicion.h"
#include "mensajes.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "services/sessions/vcsitio.h"
#include "shell/vcwaitcursor.h"
#include "vigiabloqueos.h"
#include <QDir>
#include <QMessageBox>
#include <QScopedValueRollback>
#include <QUrl>

// Adds objects that are missing in the project's folders: the user couldn't open them. The box doesn't count as modified,
// so the folders are saved with its next change.
static void CompletaProyecto(VCMapCaja *pCaja)
{
    // Adding objects changes the box, and a change in a box that isn't locked throws. The flag is
    // therefore set for this scope, and its former value comes back even after an exception.
    const QScopedValueRollback<bool> bloqueada(pCaja->m_bBloqueada, true);
    pCaja->AseguraAllObjetosEnProyecto();
    // This would also clear the mark of real changes, so call this function only for a box without
    // unsaved changes.
    pCaja->SetUnModified();
}

// Qt calls the slots of a signal in the order of connection. A box that was read again is
// therefore completed first, and AnotaTablas() sees the completed box.
VCSolucionAbierta::VCSolucionAbierta(QWidget *pVentana) : QObject(pVentana), m_pVentana(pVentana)
{
    connect(GetEstibador(), &VCMapEstibador::signalBloqueoCaja, this, &VCSolucionAbierta::cajasCambiadas);
    connect(GetEstibador(), &VCMapEstibador::signalCajaReleida, this, CompletaProyecto);
    connect(GetEstibador(), &VCMapEstibador::signalCajaReleida, this, [](VCMapCaja const *pCaja) { SueltaDevueltas(*pCaja); });
    connect(GetEstibador(), &VCMapEstibador::signalBloqueoCaja, this, &VCSolucionAbierta::AnotaTablas);
    connect(GetEstibador(), &VCMapEstibador::signalCajaReleida, this, &VCSolucionAbierta::AnotaTablas);
    VigilaBloqueos(this);
}

// Empty while m_pSitio is null, even if boxes are in memory, as happens while Abre() is loading.
QList<VCMapCaja *> VCSolucionAbierta::GetCajas() const
{
    return m_pSitio ? GetEstibador()->GetAllCajas() : QList<VCMapCaja *>();
}

// --- Opening -------------------------------------------------------------------------------------------------------------

static VCMapCaja *CargaPorCabecera(VCMapCaja const *pCabecera)
{
    // A header has only what is needed to find the box. Its type chooses the loader, which returns
    // null on failure.
    if (pCabecera->m_eTipoCaja == VCMapCaja::CajaDatos)
        return GetEstibador()->LoadCajaDatos(pCabecera->m_pSitio, pCabecera->m_szID, pCabecera->m_szNombre, nullptr);
    return GetEstibador()->LoadCajaAplicacion(pCabecera->m_pSitio, pCabecera->m_szID, pCabecera->m_szNombre, nullptr);
}

// Doesn't resolve insertion points: otherwise the objects inserted there would be saved with the box.
bool VCSolucionAbierta::CargaCajas(VCSitio *pSitio)
{
    const VCWaitCursor espera;
    QList<VCMapCaja *> cabeceras;
    bool bTodas = GetEstibador()->LoadDirSitio(pSitio, cabeceras);
    // The load is on the left of &&, so one failure doesn't stop the others: if the second of
    // three boxes fails, the third is still loaded and the result is false.
    for (VCMapCaja const *pCabecera : qAsConst(cabeceras))
        bTodas = CargaPorCabecera(pCabecera) && bTodas;
    qDeleteAll(cabeceras);
    return bTodas;
}

// Returns false if the box was already connected, because of Qt::UniqueConnection.
// OnHerenciaCambiada() uses this to recognize boxes that are new to it.
bool VCSolucionAbierta::Vigila(VCMapCaja *pCaja)
{
    return connect(pCaja, &VCMapCaja::modifiedStateChanged, this, &VCSolucionAbierta::cajasCambiadas, Qt::UniqueConnection);
}

bool VCSolucionAbierta::Abre(VCSitio *pSitio)
{
    if (pSitio == m_pSitio)
        return true;
    if (!pSitio->EsLocal() && !EstaConectado(pSitio->m_szServidor)) {
        // Copies the names because the login can renew the sites. pSitio is then looked up again,
        // on m_szServidor, which may differ from the server asked for.
        const QString szServidor = pSitio->m_szServidor, szNombre = pSitio->m_szNombre;
        if (!Conecta(szServidor))
            return false;
        pSitio = GetEstibador()->GetSitioRemoto(m_szServidor, szNombre);     // null: the server no longer has it
        if (!pSitio) {
            Avisa(tr("%1 no tiene la solución %2").arg(m_szServidor, szNombre));
            return false;
        }
    }
    // Comes after the login, so a failed connection leaves the former solution open.
    if (!Cierra())
        return false;
    // A partial load is accepted: with one box of three missing, the user is told and the solution
    // opens with two. With no box at all, it stays closed.
    if (!CargaCajas(pSitio)) {
        Avisa(tr("No se han podido leer todos los proyectos de %1").arg(pSitio->m_szNombre));
        if (GetEstibador()->GetAllCajas().isEmpty())
            return false;
    }
    // From here on GetCajas() returns the loaded boxes, so the loop below depends on this
    // assignment.
    m_pSitio = pSitio;
    m_pSitio->m_bCargado = true;
    for (VCMapCaja *pCaja : GetCajas()) {
        CompletaProyecto(pCaja);
        // A box that belongs to another solution, or that isn't accessible, stays read-only. So do
        // the boxes of a server until they are locked.
        pCaja->m_bBloqueada = pSitio->EsLocal() && pCaja->m_pSitio == pSitio && EsAccesible(pCaja);  // local boxes need no lock
        // Connected after completing, so changes of state made by CompletaProyecto() aren't passed
        // on for each box.
        Vigila(pCaja);
    }
    emit abierta();
    emit cajasCambiadas();
    return true;
}

bool VCSolucionAbierta::Abre(QUrl const &url)
{
    if (!Conecta(url.adjusted(QUrl::RemovePath)))
        return false;
    // Drops the leading slash: the path /Ventas gives Ventas. An empty path or a single slash
    // gives an empty name, and the user chooses from the list.
    const QString szNombre = url.path().mid(1);
    if (szNombre.isEmpty())
        return EligeYAbre();
    if (VCSitio *pSitio = GetEstibador()->GetSitioRemoto(m_szServidor, szNombre))
        return Abre(pSitio);
    Avisa(tr("%1 no tiene la solución %2").arg(m_szServidor, szNombre));
    return false;
}

bool VCSolucionAbierta::EligeYAbre()
{
    RenuevaSitios();
    VCAbrirSolucionDlg dialogo(VCSitiosModel::eTodas, m_pVentana, true);
    if (dialogo.exec() != QDialog::Accepted)
        return false;
    if (!dialogo.m_bNuevaSolucion)
        return dialogo.m_pSitio && Abre(dialogo.m_pSitio);
    // The receivers must run directly, inside emit: the result is read from m_pSitio right
    // afterwards.
    emit nuevaPedida();
    return m_pSitio;
}

// A solution also exists if it isn't in the list but its folder contains box files. A folder with
// one .kcd file counts; a folder with only other files doesn't. The temporary site serves to work
// out the path.
bool VCSolucionAbierta::ExisteLocal(QString const &szNombre)
{
    VCSitio sitio;
    QString szCarpeta;
    sitio.m_szNombre = szNombre;
    sitio.GetPathLocal(szCarpeta);
    return GetEstibador()->GetSitioLocal(szNombre)
        || (sitio.TieneCarpeta() && !QDir(szCarpeta).entryList({QStringLiteral("*.kcd"), QStringLiteral("*.kca")}, QDir::Files).isEmpty());
}

bool VCSolucionAbierta::Crea(QString const &szNombre, QString const &szServidor, bool bCompartida)
{
    if (!szServidor.isEmpty() && !EstaConectado(szServidor) && !Conecta(szServidor))
        return false;
    // The user may have chosen another server in the login dialog.
    const QString szDonde = szServidor.isEmpty() || EstaConectado(szServidor) ? szServidor : m_szServidor;
    VCMapEstibador *pEstibador = GetEstibador();
    // Brings the list up to date before looking for the name, since other programs or users may
    // have added solutions.
    if (szDonde.isEmpty())
        AddSitiosDeOtrosProgramas(*pEstibador);
    else
        RenuevaSitios();
    if (szDonde.isEmpty() ? pEstibador->GetSitioLocal(szNombre) : pEstibador->GetSitioRemoto(szDonde, szNombre)) {
        Avisa(tr("Ya existe la solución %1").arg(szNombre));
        return false;
    }
    // Follows the check of the name, so a name already in use doesn't close the current solution.
    if (!Cierra())
        return false;
    VCSitio *pSitio = szDonde.isEmpty() ? pEstibador->NewSitioLocal(szNombre, bCompartida, QString())
                                        : pEstibador->NewSitioRemoto(szDonde, szNombre, bCompartida, QString());
    if (!pSitio && szDonde.isEmpty())
        Avisa(tr("No se puede crear la carpeta de la solución %1").arg(szNombre));
    // Saved before opening, so the new solution stays in the list even if Abre() fails.
    pEstibador->SaveSitios();
    return pSitio && Abre(pSitio);
}

// Saves the new box at once. If that fails the box is deleted, so the caller must not use pCaja
// after false.
bool VCSolucionAbierta::AddCaja(VCMapCaja *pCaja)
{
    pCaja->m_pSitio = m_pSitio;
    const bool bGuardada = Guarda(pCaja, false);
    if (bGuardada) {
        // Connecting here means that OnHerenciaCambiada() doesn't take this box for a newly loaded
        // one and complete it.
        Vigila(pCaja);
    } else {
        emit antesDeQuitar(pCaja);
        GetEstibador()->DeleteCaja(pCaja);
    }
    OnHerenciaCambiada();
    return bGuardada;
}

bool VCSolucionAbierta::CargaCaja(VCMapCaja const *pCabecera)
{
    const bool bCargada = CargaPorCabecera(pCabecera);
    if (!bCargada)
        Avisa(tr("No se ha podido leer el proyecto %1").arg(pCabecera->m_szNombre));
    OnHerenciaCambiada();
    return bCargada;
}

// Call it after the set of boxes changes. Vigila() is true for boxes loaded since the last call;
// those are completed, unless they have unsaved changes, whose mark would be lost.
void VCSolucionAbierta::OnHerenciaCambiada()
{
    for (VCMapCaja *pCaja : GetCajas()) {
        if (Vigila(pCaja) && !pCaja->IsModified())
            CompletaProyecto(pCaja);
    }
    RenuevaHistoricos();
    emit cajasCambiadas();
}

bool VCSolucionAbierta::EliminaCaja(VCMapCaja *pCaja)
{
    for (VCMapCaja const *pOtra : GetCajas()) {
        // Checks the boxes in memory only. Heirs in other solutions can't be seen from here, hence
        // the extra warning for a shared solution.
        if (pOtra->HeredasDeLaCaja(pCaja->m_szID)) {
            Avisa(tr("No se puede eliminar %1: el proyecto %2 hereda de él.").arg(pCaja->m_szNombre, pOtra->m_szNombre));
            return false;
        }
    }
    QString szPregunta = tr("¿Eliminar el proyecto %1 con todo lo que contiene? No se puede deshacer.").arg(pCaja->m_szNombre);
    if (pCaja->m_pSitio->EsCompartida())
        szPregunta += QLatin1String("\n\n") + tr("La solución es compartida: otras pueden heredar de él.");
    if (QMessageBox::warning(m_pVentana, tr("Eliminar proyecto"), szPregunta, QMessageBox::Yes | QMessageBox::No, QMessageBox::No)
        != QMessageBox::Yes)
        return false;
    // The saved box goes first: if this fails, the one in memory stays usable. antesDeQuitar then
    // lets receivers let go of the pointer before it is deleted.
    if (!EliminaGuardada(pCaja->m_pSitio, pCaja->m_szID, pCaja->m_szNombre))
        return false;
    emit antesDeQuitar(pCaja);
    GetEstibador()->DeleteCaja(pCaja);
    OnHerenciaCambiada();
    return true;
}

// --- Closing -------------------------------------------------------------------------------------------------------------

// Releases the locks last: if the user cancels at the second box, the first one is still locked for editing.
bool VCSolucionAbierta::Cierra()
{
    if (!m_pSitio)
        return true;
    PreparaGuardar();
    if (!TerminaDeTeclear(m_pVentana->focusWidget()))    // invalid input would be lost
        return false;
    QList<VCMapCaja *> cajas;
    // Becomes true with "save all". With three modified, locked boxes and that answer at the
    // second, the third is added without a question.
    bool bTodas = false;
    for (VCMapCaja *pCaja : GetCajas()) {
        if (!pCaja->IsModified())
            continue;
        if (!pCaja->m_bBloqueada) {                      // another user has locked it, so it can't be saved
            const QString szCopia = GetAvisoDeCopia(pCaja);
            if (szCopia.isEmpty() ? !ConfirmaDescartar(pCaja)
                    : QMessageBox::information(m_pVentana, pCaja->m_szNombre, szCopia, QMessageBox::Ok | QMessageBox::Cancel) != QMessageBox::Ok)
                return false;
            continue;
        }
        const auto eRespuesta = bTodas ? QMessageBox::Save : PreguntaSaveCaja(pCaja, m_pVentana);
        if (eRespuesta == QMessageBox::Cancel)
            return false;
        bTodas = bTodas || eRespuesta == QMessageBox::SaveAll;
        // A discarded box is just left out of the list; its changes disappear when Descarga()
        // deletes it.
        if (eRespuesta != QMessageBox::Discard)
            cajas.append(pCaja);
    }
    // Saving starts after the last question, so cancelling at any box leaves nothing half saved.
    // If saving fails, the solution stays open.
    if (!cajas.isEmpty() && !GuardaCajas(cajas))
        return false;
    Descarga();
    return true;
}

// Needs an open solution, as m_pSitio is used without a check. Returns false if the user declines,
// a box is locked or the deletion fails.
bool VCSolucionAbierta::Elimina()
{
    VCSitio *pSitio = m_pSitio;
    const QString szNombre = pSitio->m_szNombre;
    GetEstibador()->RefrescarDrafton(pSitio);
    QStringList aszProyectos;
    for (VCMapCaja const *pCaja : GetCajas()) {
        // Boxes of other solutions may be loaded too. They aren't deleted, so their locks don't
        // matter and they aren't named in the question.
        if (pCaja->m_pSitio != pSitio)
            continue;
        if (!pCaja->GetUsuarioBloqueo().isEmpty()) {
            Avisa(GetMotivoSoloLectura(pCaja));
            return false;
        }
        aszProyectos.append(pCaja->m_szNombre);
    }
    QString szPregunta = tr("¿Eliminar la solución %1 con todo lo que contiene? No se puede deshacer.").arg(szNombre);
    if (!aszProyectos.isEmpty())
        szPregunta += QLatin1String("\n\n") + tr("Sus proyectos: %1").arg(aszProyectos.join(QLatin1String(", ")));
    if (pSitio->EsCompartida())
        szPregunta += QLatin1String("\n\n") + tr("La solución es compartida: otras pueden heredar de ella.");
    if (QMessageBox::warning(m_pVentana, tr("Eliminar solución"), szPregunta, QMessageBox::Yes | QMessageBox::No, QMessageBox::No)
        != QMessageBox::Yes)
        return false;
    // Unloads without offering to save, since the boxes are about to be deleted. It also sets
    // m_pSitio to null, which is why pSitio was kept above.
    Descarga();
    // The two values are initialized from left to right, so EsLocal() is read before DeleteSitio()
    // receives the pointer.
    const bool bLocal = pSitio->EsLocal(), bEliminada = GetEstibador()->DeleteSitio(pSitio);
    GetEstibador()->SaveSitios();
    if (!bEliminada && bLocal)                           // for a server the reason was already shown
        Avisa(tr("No se ha podido eliminar toda la carpeta de la solución %1").arg(szNombre));
    return bEliminada;
}

// Unloads without asking: unsaved changes are lost, so call Cierra() where the user should decide.
// antesDeCerrar comes first, while the boxes and m_pSitio can still be used.
void VCSolucionAbierta::Descarga()
{
    if (!m_pSitio)
        return;
    emit antesDeCerrar();
    const VCWaitCursor espera;
    for (VCMapCaja *pCaja : GetCajas()) {
        // Stops the box's signals to this object before it is unlocked and deleted.
        pCaja->disconnect(this);
        if (pCaja->m_bBloqueada && !GetEstibador()->DesbloquearCaja(pCaja))
            break;                                       // no connection: the next login takes over the locks
    }
    m_tablasGuardadas.clear();
    m_aszSinRelevo.clear();
    // Cleared before the boxes are deleted, so GetCajas() is already empty for code that runs
    // during the deletion.
    std::exchange(m_pSitio, nullptr)->m_bCargado = false;
    GetEstibador()->DeleteAllCajasAplicacion();
    GetEstibador()->DeleteAllCajasDatos();
    emit cerrada();
    emit cajasCambiadas();
}

// For the end of the program. The locks are released first, while the connections are still open.
void VCSolucionAbierta::Termina()
{
    Descarga();
    // These servers are removed before SaveSitios(), so the list is saved without them. The other
    // sites leave memory after it, or the saved list would lose them too.
    for (QString const &szServidor : qAsConst(m_aszDePaso))
        GetEstibador()->DeleteServerAndSitiosFromMemory(szServidor);
    GetEstibador()->SaveSitios();
    GetGestorEnganchesClient()->SaveFile();
    GetGestorEnganchesClient()->RemotoDevDesconectarAll();
    GetEstibador()->DeleteAllSitiosFromMemory();
    GetEstibador()->DeleteAllServidores();
}
