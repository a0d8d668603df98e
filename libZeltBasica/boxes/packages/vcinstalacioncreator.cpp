/*
 * Builds a package by appending entries to one archive: first the description and its resources,
 * then the solution's own boxes, the boxes they inherit, and finally the data files.
 * GenerarInstalacion() sets the order and the other methods each add one group. An entry that
 * fails doesn't stop the run: its message is added to m_szErrores, and a run counts as successful
 * only if that text is still empty at the end. Avanza() moves the progress dialog and also asks
 * whether the user has cancelled, after which the remaining groups are skipped.
 */
#include "vcinstalacioncreator.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "catalogue/integration/ficheroadjunto.h"
#include "ficheros.h"
#include "protocol/cargaskrtl.h"
#include "protocol/remotodisco.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "services/sessions/vcsitio.h"
#include "vcinstalacioninfo.h"
#include <QTemporaryDir>

// A negative level makes VCMultiFileRun compress with its default level, 6. Zero would store the
// entries uncompressed.
static constexpr int nNivelPaquete = -1;

// Looks through the loaded solutions before it asks the registry by name, which is how an open
// solution wins over another of the same name. The result can be null, and PuedeEmpezar() checks
// that before anything is written.
static VCSitio *BuscaSitioDePaquete(QString const &szNombre)
{
    QList<VCSitio *> abiertos;
    GetEstibador()->GetSitiosCargados(abiertos);
    const auto it = std::find_if(abiertos.cbegin(), abiertos.cend(), [&](VCSitio const *p) { return p->m_szNombre == szNombre; });
    return it != abiertos.cend() ? *it : GetEstibador()->GetSitio(szNombre);
}

static QString NombreDeProyecto(VCMapCaja const &caja)
{
    QString szNombre;
    caja.GetNombreAndVersion(szNombre);
    return szNombre;
}

// Reads pInfo at once and keeps the pointer, so it must not be null and must outlive this object.
// The package on disk isn't touched before GenerarInstalacion().
VCInstalacionCreator::VCInstalacionCreator(QString const &szServidor, QString const &szEnganche, VCInstalacionInfo const *pInfo,
                                           QString const &szPaquete)
    : m_szServidor(szServidor), m_szEnganche(szEnganche), m_pInfo(pInfo), m_archivo(szPaquete)
    , m_pSitio(BuscaSitioDePaquete(pInfo->GetSitio()))
{
}

// Defined here because the unique_ptr member needs the complete VCProgressModalDialog, which the
// header only declares.
VCInstalacionCreator::~VCInstalacionCreator() = default;

// The heading is written only before the first message. Two messages A and B give "Errores:", an
// empty line, A, and B on the next line.
void VCInstalacionCreator::AddMensajeError(QString const &szMensaje)
{
    m_szErrores += (m_szErrores.isEmpty() ? QObject::tr("Errores:\n\n") : QStringLiteral("\n")) + szMensaje;
}

// Clears the errors and the cancel flag of an earlier run first, so that the result of
// GenerarInstalacion() depends only on the current one.
bool VCInstalacionCreator::PuedeEmpezar()
{
    m_szErrores.clear();
    m_bCancelado = false;
    if (!m_pSitio)
        AddMensajeError(QObject::tr("Solución inexistente"));
    return m_pSitio;
}

bool VCInstalacionCreator::Avanza(QString const &szDescripcion)
{
    if (m_pProgreso && !m_bCancelado) {
        m_pProgreso->setDescripcion(szDescripcion);
        // A dialog that hasn't started may report -1. The first call then sets max(-1, 0) + 1 = 1.
        m_pProgreso->setValue(qMax(m_pProgreso->value(), 0) + 1);
        m_bCancelado = m_pProgreso->wasCanceled();
    }
    return !m_bCancelado;
}

bool VCInstalacionCreator::GenerarInstalacion(QWidget *pParent)
{
    if (!PuedeEmpezar())
        return false;
    // The folder and its contents are deleted when this function returns, whichever way it does.
    const QTemporaryDir temporal(QDir::temp().filePath(QStringLiteral("korlan_")));
    if (!temporal.isValid()) {
        AddMensajeError(QObject::tr("No se ha podido crear el directorio temporal %1").arg(QDir::tempPath()));
        return false;
    }
    if (pParent) {
        // One step each for the resources and the solution, and one for each data file: three data
        // files give a maximum of 5. A new call of Avanza() needs a matching change here.
        m_pProgreso = std::make_unique<VCProgressModalDialog>(QString(), QObject::tr("Cancelar"), m_pInfo->GetDataFiles().size() + 2, pParent);
        m_pProgreso->setWindowTitle(QObject::tr("Generando instalación"));
        m_pProgreso->presentar();
    }
    // LimpiarFileDisco() also returns false if there was no file. The archive has to be empty at
    // this point, because new entries are appended to whatever it contains.
    if (!m_archivo.LimpiarFileDisco())
        QFile::resize(m_archivo.m_root.m_szNombre, 0);   // couldn't delete an old package: empties it
    if (Avanza(QObject::tr("Información básica y recursos")))
        AgregarRecursos();
    if (Avanza(QObject::tr("Solución")))
        AgregarSolucion();
    // Needs no check of its own: after a cancellation, the first Avanza() inside returns false
    // before a file is fetched.
    AgregarDatos(temporal.filePath(QStringLiteral("datos")));
    m_pProgreso.reset();
    // Replaces the messages collected so far. As the text isn't empty, a cancelled run returns
    // false even if nothing had failed.
    if (m_bCancelado)
        m_szErrores = QObject::tr("Cancelado por el usuario");
    return m_szErrores.isEmpty();
}

void VCInstalacionCreator::AgregarRecursos()
{
    // Gives a resource a fixed name but keeps its suffix: "C:/img/firma.png" as the logo becomes
    // "resources/logo.png".
    const auto entrada = [](char const *pszNombre, QString const &szPath) {
        return QStringLiteral("%1/%2.%3").arg(QLatin1String(GetDirResources()), QLatin1String(pszNombre), QFileInfo(szPath).suffix());
    };
    // The changes go into a copy because the caller's description must keep its paths on this
    // computer, which are still needed below to read the files.
    VCInstalacionInfo copia(*m_pInfo);
    copia.SetLogo(entrada("logo", m_pInfo->GetLogo()));
    copia.SetBanner(entrada("banner", m_pInfo->GetBanner()));
    copia.SetLicencia(entrada("licencia", m_pInfo->GetLicencia()));
    // Taken from the solution itself, whatever the description says.
    copia.SetCompartida(m_pSitio->EsCompartida());
    if (!m_archivo.AgregarFile(ImagenKrtl(copia), QLatin1String(GetInternalPathInstalacionInfo()), nNivelPaquete)) {
        AddMensajeError(QObject::tr("Información base: Verifique la existencia y los permisos de acceso del fichero de configuración "
                                    "de la instalación."));
    }
    // An empty path means that the resource wasn't chosen, which is no error. Only a path that is
    // given and can't be added produces a message.
    const auto agrega = [this](QString const &szPath, QString const &szEntrada, QString const &szError) {
        if (!szPath.isEmpty() && !m_archivo.AgregarFile(szPath, szEntrada, nNivelPaquete))
            AddMensajeError(szError.arg(szPath));
    };
    agrega(m_pInfo->GetLogo(), copia.GetLogo(),
           QObject::tr("Logo: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero."));
    agrega(m_pInfo->GetBanner(), copia.GetBanner(),
           QObject::tr("Banner: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero."));
    agrega(m_pInfo->GetLicencia(), copia.GetLicencia(),
           QObject::tr("Licencia: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero."));
}

// --- Boxes ---------------------------------------------------------------------------------------------------------------

void VCInstalacionCreator::AgregarSolucion()
{
    // This list owns its objects, which are deleted below once their names and IDs have been used.
    QList<VCMapCaja *> cabeceras;
    // A failure is only recorded: the headers that did arrive are still processed.
    if (!GetEstibador()->LoadDirSitio(m_pSitio, cabeceras))
        AddMensajeError(QObject::tr("No se ha podido leer la lista de proyectos de %1").arg(m_pSitio->m_szNombre));
    QStringList aszPropias;
    QStringList aszHeredadas;
    for (VCMapCaja const *pCabecera : qAsConst(cabeceras)) {
        const std::unique_ptr<VCMapCaja> pCaja = GetEstibador()->LeeGuardada(m_pSitio, pCabecera->m_szID);
        // The name comes from the header because pCaja is null if the saved box couldn't be read.
        // AgregarProyecto() turns that null into an error message.
        AgregarProyecto(pCaja.get(), NombreDeProyecto(*pCabecera));
        // Listed even if the box failed, so that a box inheriting from it doesn't bring it in
        // again as an inherited one.
        aszPropias.append(pCabecera->m_szID);
        if (pCaja)
            aszHeredadas.append(pCaja->m_aIDCajasHeredadas);
    }
    qDeleteAll(cabeceras);
    AgregarHeredadas(aszPropias, aszHeredadas);
}

// Adds the boxes that the solution inherits from other solutions. The registry loads them, and
// afterwards deletes those that weren't loaded before.
void VCInstalacionCreator::AgregarHeredadas(QStringList aszVistas, QStringList aszPendientes)
{
    VCMapEstibador *pEstibador = GetEstibador();
    // Remembers what was loaded before the search, so that the clean-up below can tell which boxes
    // the search itself loaded.
    const QList<VCMapCaja *> abiertas = pEstibador->GetAllCajas();
    std::vector<std::unique_ptr<VCMapCaja>> heredadas;
    // Follows the inheritance through all levels. If B and C are pending, and B inherits C and A,
    // where A is an own box, then the list after B is C, C, A: the first C is handled, the second
    // C and A are skipped as seen. This also ends circular inheritance.
    while (!aszPendientes.isEmpty()) {
        const QString szID = aszPendientes.takeFirst();
        if (aszVistas.contains(szID))
            continue;
        aszVistas.append(szID);
        VCMapCaja const *pHallada = pEstibador->GetCaja(szID);
        if (!pHallada)
            pHallada = pEstibador->LoadCajaConRastreo(m_pSitio, szID, QString(), nullptr);
        // The box found in the registry only tells which solution it belongs to. The content comes
        // from the saved version, as a separate object that survives the clean-up below.
        if (std::unique_ptr<VCMapCaja> pCaja = pHallada ? pEstibador->LeeGuardada(pHallada->m_pSitio, szID) : nullptr) {
            aszPendientes.append(pCaja->m_aIDCajasHeredadas);
            heredadas.push_back(std::move(pCaja));
        } else {
            // If the box wasn't found at all, its ID is the only thing left to name it by in the
            // message.
            AgregarProyecto(nullptr, pHallada ? NombreDeProyecto(*pHallada) : szID);
        }
    }
    for (VCMapCaja *pCaja : pEstibador->GetAllCajas()) {
        if (!abiertas.contains(pCaja))
            pEstibador->DeleteCaja(pCaja);
    }
    // Puts data boxes before the other inherited ones and otherwise keeps the order: application
    // 1, data 1, application 2, data 2 becomes data 1, data 2, application 1, application 2.
    std::stable_partition(heredadas.begin(), heredadas.end(), [](auto const &pCaja) { return pCaja->m_eTipoCaja == VCMapCaja::CajaDatos; });
    for (auto const &pCaja : heredadas)
        AgregarProyecto(pCaja.get(), NombreDeProyecto(*pCaja));
}

// Accepts a null box and reports it as not added. Changes only the dialog's text, without
// Avanza(), because the whole solution counts as a single step.
void VCInstalacionCreator::AgregarProyecto(VCMapCaja const *pCaja, QString const &szNombre)
{
    if (m_pProgreso)
        m_pProgreso->setDescripcion(szNombre);
    if (!AgregarCaja(pCaja)) {
        AddMensajeError(QObject::tr("Proyecto: %1 no agregado. Verifique la existencia y los permisos del fichero correspondiente al "
                                    "proyecto y también de sus adjuntos en la carpeta de la solución.").arg(szNombre));
    }
}

// A box of the packaged solution with the file name F gets "solutions/F", one from another
// solution named Comun gets "solutions/Comun/F". The extra folder keeps equal file names of
// different solutions apart.
QString VCInstalacionCreator::GetEntrada(VCMapCaja const *pCaja, QString const &szFichero) const
{
    QStringList aszPartes {QLatin1String(GetDirSoluciones()), szFichero};
    if (pCaja->m_pSitio != m_pSitio)
        aszPartes.insert(1, pCaja->m_pSitio->m_szNombre);
    return aszPartes.join(QLatin1Char('/'));
}

// The box is written before its attachments. If an attachment fails, the result is false but the
// box stays in the package.
bool VCInstalacionCreator::AgregarCaja(VCMapCaja const *pCaja)
{
    return pCaja && m_archivo.AgregarFile(ImagenKrtl(*pCaja), GetEntrada(pCaja, pCaja->m_szID), nNivelPaquete)
        && AgregarFicheroAdjuntosCaja(pCaja);
}

// Adds the files that are attached to a box. Those of a local solution are in its folder, others on the server.
bool VCInstalacionCreator::AgregarFicheroAdjuntosCaja(VCMapCaja const *pCaja)
{
    QString szCarpeta;
    pCaja->m_pSitio->GetPathLocal(szCarpeta);
    // Disk files are added by path and so keep their time and attributes, while those from the
    // server pass through memory.
    const auto agrega = [&](QString const &szNombre) {
        if (pCaja->m_pSitio->EsLocal())
            return m_archivo.AgregarFile(QDir(szCarpeta).filePath(szNombre), GetEntrada(pCaja, szNombre), nNivelPaquete);
        QByteArray baContenido;
        return GetEstibador()->LoadFicheroAdjunto(pCaja->m_pSitio, szNombre, baContenido)
            && m_archivo.AgregarFile(baContenido, GetEntrada(pCaja, szNombre), nNivelPaquete);
    };
    QList<VCMapObjeto const *> adjuntos;
    pCaja->GetObjetos(EMITipoMapObjeto::FicheroAdjunto, adjuntos);
    bool bTodos = true;
    for (VCMapObjeto const *pAdjunto : qAsConst(adjuntos)) {
        const QString szNombre = GetFileNameFicheroAdjunto(pAdjunto);
        // bTodos comes last so that the remaining attachments are still added after a failure. The
        // name is checked first: one that is refused is neither read nor added.
        bTodos = EsNombrePlano(szNombre) && agrega(szNombre) && bTodos;
    }
    return bTodos;
}

// --- Data files ----------------------------------------------------------------------------------------------------------

void VCInstalacionCreator::AgregarDatos(QString const &szTemporal)
{
    if (m_pProgreso)
        m_pProgreso->m_szSeccion = QObject::tr("Ficheros de datos");
    for (QString const &szPath : m_pInfo->GetDataFiles()) {
        // Only the part after the last slash is kept: "a/b/x.dat" becomes "dat/x.dat".
        const QString szNombre = szPath.section(QLatin1Char('/'), -1);
        const QString szEntrada = QLatin1String(GetDirDatos()) + QLatin1Char('/') + szNombre;
        if (!Avanza(szNombre))
            return;
        // All files pass through the same temporary file. If the transfer fails, nothing is added,
        // otherwise the previous file's content could end up under this name.
        if (!RemotoDiscoReadFile(m_szServidor, m_szEnganche, szPath, szTemporal) || !m_archivo.AgregarFile(szTemporal, szEntrada, nNivelPaquete)) {
            AddMensajeError(QObject::tr("Fichero de datos: %1 no agregado. Verifique la existencia y los permisos de acceso del fichero "
                                        "correspondiente.").arg(szEntrada));
        }
    }
}
