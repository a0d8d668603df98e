#include "vcinstalador.h"
#include "boxes/files/vcdosdir.h"
#include "boxes/files/vcdosfileinfo.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "protocol/remotodisco.h"
#include "wizards/install/vcinstalacionpages.h"
#include <QProgressBar>
#include <QTextBrowser>

static QString ApartadoDeInstalador(QString const &szTitulo, QString const &szTexto)
{
    return QStringLiteral("<h3 style='margin:10px'>%1</h3><p style='margin:10px; white-space:pre-wrap'>%2</p>")
        .arg(szTitulo, szTexto.toHtmlEscaped());
}

VCInstalador::VCInstalador(QString const &szServidor, QString const &szEnganche, VCPaquete const &paquete, QWidget *pParent)
    : VCInstalacionWizard(szServidor, szEnganche, &paquete.m_info, pParent), m_paquete(paquete)
{
    constexpr qint64 LicenciaMaxima = 1 << 20;
    QString szInicio = m_pPaginaInicio->GetTextoPage() + ApartadoDeInstalador(tr("Servidor"), szServidor);
    if (QFile licencia(m_pInfo->GetLicencia()); licencia.exists() && licencia.open(QIODevice::ReadOnly))
        szInicio += ApartadoDeInstalador(tr("Acuerdo de licencia"), QString::fromUtf8(licencia.read(LicenciaMaxima)));
    m_pPaginaInicio->m_pTexto->setHtml(szInicio);
    const QString szOrden = tr("En el servidor, con su carpeta de datos:\nhaldur deploy CARPETA \"%1\"").arg(m_pInfo->GetSitio());
    m_pPaginaFin->m_pTexto->setHtml(m_pPaginaFin->GetTextoPage() + ApartadoDeInstalador(tr("Para ponerlo en marcha"), szOrden));
    resize(size().expandedTo({680, 460}));
}

bool VCInstalador::Paso(QString const &szTarea, std::function<bool()> const &ejecuta)
{
    m_pPaginaRun->addTarea(szTarea);
    if (!ejecuta()) {
        m_pPaginaRun->addTarea(tr("Error: el servidor lo ha rechazado o no responde. Lo anterior queda instalado; puede repetir la instalación."));
        return false;
    }
    m_pPaginaRun->m_pProgressBar->setValue(m_pPaginaRun->m_pProgressBar->value() + 1);
    return true;
}

bool VCInstalador::RunInstalacion()
{
    int nPasos = m_paquete.m_datos.size() + int(NecesitaDirectorioDeDatos());
    for (VCPaquete::Solucion const &solucion : m_paquete.m_soluciones)
        nPasos += 1 + solucion.adjuntos.size() + solucion.cajas.size();
    m_pPaginaRun->m_pProgressBar->setRange(0, nPasos);
    m_pPaginaRun->m_pProgressBar->setValue(0);
    auto const &soluciones = m_paquete.m_soluciones;
    const bool bInstalado = std::all_of(soluciones.begin(), soluciones.end(), [this](auto const &solucion) { return Instala(solucion); })
        && InstalaDatos();
    GetEstibador()->SaveSitios();
    return bInstalado;
}

// Files before boxes: no box is there without what it needs.
bool VCInstalador::Instala(VCPaquete::Solucion const &solucion)
{
    VCMapEstibador *pEstibador = GetEstibador();
    VCSitio const *pSitio = nullptr;
    const auto crea = [&] { return (pSitio = pEstibador->NewSitioRemoto(m_szServidor, solucion.szNombre, solucion.bCompartida, QString())); };
    if (!Paso(tr("Solución %1").arg(solucion.szNombre), crea))
        return false;
    for (VCPaquete::Fichero const &adjunto : solucion.adjuntos) {
        const auto envia = [&] {
            QFile fichero(adjunto.szPath);
            return fichero.open(QIODevice::ReadOnly) && pEstibador->AdjuntarFichero(pSitio, adjunto.szNombre, fichero);
        };
        if (!Paso(tr("Fichero adjunto %1").arg(adjunto.szNombre), envia))
            return false;
    }
    for (VCPaquete::Caja const &caja : solucion.cajas) {
        caja.pCaja->m_pSitio = pSitio;
        if (!Paso(tr("Proyecto %1").arg(caja.pCaja->m_szNombre), [&] { return pEstibador->InstalarCaja(caja.pCaja.get(), caja.baImagen); }))
            return false;
    }
    return true;
}

// A data file that is there may have been worked on since: it stays.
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
        const QString szDestino = QDir::cleanPath(GetPathDosDir() + QLatin1Char('/') + fichero.szNombre);
        const QString szTarea = bExiste ? tr("Fichero de datos %1: ya existe y se conserva") : tr("Fichero de datos %1");
        const auto envia = [&] { return bExiste || RemotoDiscoWriteFile(m_szServidor, m_szEnganche, fichero.szPath, szDestino, false); };
        if (!Paso(szTarea.arg(fichero.szNombre), envia))
            return false;
    }
    return true;
}
