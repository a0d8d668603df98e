/*
 * Installs the solutions and data files of a package on a server from within a wizard.
 * RunInstalacion checks the locks, replaces the solutions one after another and then sends the
 * data files, and a failure ends the sequence. The single actions go through Paso, which reports
 * them and moves the bar. m_anteriores collects the earlier images of the solutions already
 * replaced, and RestauraAnteriores sends them back if a later solution fails. A failure in the
 * data files doesn't undo the solutions.
 */
#include "vcinstalador.h"
#include "boxes/files/vcdosdir.h"
#include "boxes/files/vcdosfileinfo.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "frame/vcsolucionabierta.h"
#include "protocol/cargaskrtl.h"
#include "protocol/remotodisco.h"
#include "services/sessions/vcsitio.h"
#include "wizards/install/vcinstalacionpages.h"
#include <QProgressBar>
#include <QScopeGuard>
#include <QTextBrowser>

static QString ApartadoDeInstalador(QString const &szTitulo, QString const &szTexto)
{
    return QStringLiteral("<h3 style='margin:10px'>%1</h3><p style='margin:10px; white-space:pre-wrap'>%2</p>")
        .arg(szTitulo, szTexto.toHtmlEscaped());
}

VCInstalador::VCInstalador(QString const &szServidor, QString const &szEnganche, VCPaquete const &paquete, QWidget *pParent)
    : VCInstalacionWizard(szServidor, szEnganche, &paquete.m_info, pParent), m_paquete(paquete)
{
    // Reads at most 1,048,576 bytes, so a huge file can't swamp the page.
    constexpr qint64 LicenciaMaxima = 1 << 20;
    QString szInicio = m_pPaginaInicio->GetTextoPage() + ApartadoDeInstalador(tr("Servidor"), szServidor);
    if (QFile licencia(m_pInfo->GetLicencia()); licencia.exists() && licencia.open(QIODevice::ReadOnly))
        szInicio += ApartadoDeInstalador(tr("Acuerdo de licencia"), QString::fromUtf8(licencia.read(LicenciaMaxima)));
    m_pPaginaInicio->m_pTexto->setHtml(szInicio);
    const QString szOrden = tr("En el servidor, con su carpeta de datos:\nhaldur deploy CARPETA \"%1\"").arg(m_pInfo->GetSitio());
    m_pPaginaFin->m_pTexto->setHtml(m_pPaginaFin->GetTextoPage() + ApartadoDeInstalador(tr("Para ponerlo en marcha la primera vez"), szOrden));
    resize(size().expandedTo({680, 460}));
}

// Runs one action and moves the bar by one if it succeeds. RunInstalacion counts these calls in
// advance, so a new call needs a change in nPasos too.
bool VCInstalador::Paso(QString const &szTarea, std::function<bool()> const &ejecuta)
{
    m_pPaginaRun->addTarea(szTarea);
    if (!ejecuta()) {
        m_pPaginaRun->addTarea(tr("Error: el servidor lo ha rechazado o no responde. Puede repetir la instalación."));
        return false;
    }
    m_pPaginaRun->m_pProgressBar->setValue(m_pPaginaRun->m_pProgressBar->value() + 1);
    return true;
}

// Replaces nothing if another user has locked a project. If a later solution fails, restores those already replaced, so
// that no client gets a mixture of the old and the new version.
bool VCInstalador::RunInstalacion()
{
    // One step for the locks, two for each solution (create it, replace its projects), one for
    // each data file and one for listing the data folder. Two solutions and three data files give
    // 1 + 4 + 3 + 1 = 9.
    const int nPasos = 1 + 2 * int(m_paquete.m_soluciones.size()) + m_paquete.m_datos.size() + int(NecesitaDirectorioDeDatos());
    m_pPaginaRun->m_pProgressBar->setRange(0, nPasos);
    m_pPaginaRun->m_pProgressBar->setValue(0);
    // The installation can be repeated, and images from an earlier run must not be restored.
    m_anteriores.clear();
    auto const &soluciones = m_paquete.m_soluciones;
    bool bInstalado = CompruebaBloqueos();
    // all_of stops at the first failure. The failed solution isn't in m_anteriores, as Instala
    // adds it only at the end, so just the ones before it are restored.
    if (bInstalado && !std::all_of(soluciones.begin(), soluciones.end(), [this](auto const &solucion) { return Instala(solucion); })) {
        RestauraAnteriores();
        bInstalado = false;
    }
    bInstalado = bInstalado && InstalaDatos();
    // Runs after a failure too, as solutions may have been added to the registry by then.
    GetEstibador()->SaveSitios();
    return bInstalado;
}

static QStringList GetIDs(VCPaquete::Solucion const &solucion)
{
    QStringList aszIDs;
    for (VCPaquete::Caja const &caja : solucion.cajas)
        aszIDs.append(caja.pCaja->m_szID);
    return aszIDs;
}

bool VCInstalador::CompruebaBloqueos()
{
    m_pPaginaRun->addTarea(tr("Comprobar que nadie tiene desprotegidos los proyectos"));
    for (VCPaquete::Solucion const &solucion : m_paquete.m_soluciones) {
        QString szMotivo;
        VCSitio *pSitio = GetEstibador()->GetSitioRemoto(m_szServidor, solucion.szNombre);
        // A solution that isn't on the server yet has no locks to check. For the others, the
        // identifiers of the boxes in the package are passed.
        if (pSitio && !VCSolucionAbierta::LiberaBloqueos(pSitio, GetIDs(solucion), this, szMotivo)) {
            m_pPaginaRun->addTarea(tr("Error: %1 No se ha instalado nada.").arg(szMotivo));
            return false;
        }
    }
    m_pPaginaRun->m_pProgressBar->setValue(1);
    return true;
}

void VCInstalador::RestauraAnteriores()
{
    for (auto const &[pSitio, imagenes] : qAsConst(m_anteriores)) {
        // No earlier images means that there is nothing to go back to, so the solution stays as
        // installed and the message says so.
        m_pPaginaRun->addTarea(!imagenes.isEmpty() && GetEstibador()->InstalarCajas(pSitio, imagenes)
                                   ? tr("Los proyectos de %1 vuelven a ser los de antes").arg(pSitio->m_szNombre)
                                   : tr("Los proyectos de %1 quedan instalados: repita la instalación").arg(pSitio->m_szNombre));
    }
}

// The server replaces the boxes and attached files of a solution together, or none of
// them. Only empty files are sent alone.
bool VCInstalador::Instala(VCPaquete::Solucion const &solucion)
{
    VCMapEstibador *pEstibador = GetEstibador();
    VCSitio *pSitio = nullptr;
    // Asked before crea runs, since afterwards the solution exists in either case. The guard needs
    // the answer to leave alone a solution that was there before.
    const bool bNueva = !pEstibador->GetSitioRemoto(m_szServidor, solucion.szNombre);
    auto alFallar = qScopeGuard([&] {
        if (bNueva && pSitio)
            VCSolucionAbierta::OlvidaSiVacia(pSitio);
    });
    const auto crea = [&] { return (pSitio = pEstibador->NewSitioRemoto(m_szServidor, solucion.szNombre, solucion.bCompartida, QString())); };
    if (!Paso(tr("Solución %1").arg(solucion.szNombre), crea))
        return false;
    QStringList aszNombres;
    QMap<QString, QByteArray> imagenes, anteriores;
    for (VCPaquete::Caja const &caja : solucion.cajas) {
        aszNombres.append(caja.pCaja->m_szNombre);
        imagenes.insert(caja.pCaja->m_szID, caja.baImagen);
        // Read now because InstalarCajas replaces it. A box that wasn't stored before gives null
        // and adds nothing to restore.
        if (const std::unique_ptr<VCMapCaja> pAnterior = pEstibador->LeeGuardada(pSitio, caja.pCaja->m_szID))
            anteriores.insert(caja.pCaja->m_szID, ImagenKrtl(*pAnterior));
    }
    const auto instala = [&] {
        for (VCPaquete::Fichero const &adjunto : solucion.adjuntos) {
            QFile fichero(adjunto.szPath);
            if (!fichero.open(QIODevice::ReadOnly))
                return false;
            if (QByteArray baAnterior; pEstibador->LoadFicheroAdjunto(pSitio, adjunto.szNombre, baAnterior))
                anteriores.insert(adjunto.szNombre, baAnterior);
            const QByteArray baContenido = fichero.readAll();
            // A different size means that the file wasn't read completely. An empty file is sent
            // here, before the rest, and stays out of imagenes.
            if (baContenido.size() != fichero.size()
                || (baContenido.isEmpty() && !pEstibador->AdjuntarFichero(pSitio, adjunto.szNombre, fichero)))       // sent alone
                return false;
            if (!baContenido.isEmpty())
                imagenes.insert(adjunto.szNombre, baContenido);
        }
        return pEstibador->InstalarCajas(pSitio, imagenes);
    };
    if (!Paso(tr("Proyectos %1").arg(aszNombres.join(QLatin1String(", "))), instala))
        return false;
    // Must wait until here, because instala adds the earlier attached files to anteriores while it
    // runs. From now on RestauraAnteriores undoes this solution, not the guard.
    m_anteriores.append({pSitio, anteriores});
    alFallar.dismiss();
    return true;
}

// Keeps data files that already exist, as they may have been changed since.
bool VCInstalador::InstalaDatos()
{
    if (!NecesitaDirectorioDeDatos())
        return true;
    VCDosDir dir;
    dir.m_szPath = GetPathDosDir();
    const auto lista = [&] { return RemotoDiscoLoadDir(m_szServidor, m_szEnganche, dir, QDir::Files, QDir::Name); };
    if (!Paso(tr("Directorio de datos %1").arg(GetPathDosDir()), lista))
        return false;
    for (VCPaquete::Fichero const &fichero : m_paquete.m_datos) {
        const bool bExiste = std::any_of(dir.m_aFicheros.cbegin(), dir.m_aFicheros.cend(),
                                         [&](VCDosFileInfo const *pInfo) { return pInfo->m_szNombre == fichero.szNombre; });
        // cleanPath removes a doubled slash: the folder /datos/ and clientes.dat give
        // /datos/clientes.dat.
        const QString szDestino = QDir::cleanPath(GetPathDosDir() + QLatin1Char('/') + fichero.szNombre);
        const QString szTarea = bExiste ? tr("Fichero de datos %1: ya existe y se conserva") : tr("Fichero de datos %1");
        // A file that is kept counts as a successful step, so the bar still reaches its end.
        const auto envia = [&] { return bExiste || RemotoDiscoWriteFile(m_szServidor, m_szEnganche, fichero.szPath, szDestino, false); };
        if (!Paso(szTarea.arg(fichero.szNombre), envia))
            return false;
    }
    return true;
}
