#include "vcdownloadwidget.h"
#include "ficheros.h"
#include "vcwebsettings.h"
#include <QBoxLayout>
#include <QDesktopServices>
#include <QDir>
#include <QFileIconProvider>
#include <QLabel>
#include <QProgressBar>
#include <QPushButton>
#include <QRegularExpression>
#include <QStandardPaths>
#include <QStyle>
#include <QWebEngineDownloadItem>
#include <QWebEngineProfile>

static constexpr int PasosBarraDescarga = 1000;              // file sizes may not fit into the bar's int
static constexpr int LadoIconoDescarga = 48;

VCDownloadWidget::VCDownloadWidget(QWebEngineDownloadItem *pItem, QWidget *pParent)
    : QWidget(pParent), m_url(pItem->url()), m_pItem(pItem)
{
    CreaWidgets();
    m_bReservado = ReservaFichero();
    m_pNombre->setText(m_fichero.fileName());
    if (!m_bReservado) {
        pItem->cancel();
        Termina(eCortada, tr("Descarga cancelada: %1").arg(m_fichero.filePath()));
        return;
    }
    Acepta(pItem);
}

bool VCDownloadWidget::Reanuda(QWebEngineDownloadItem *pItem)
{
    if (!downloading() || !m_pItem || m_pItem->id() != pItem->id())
        return false;
    m_pItem->disconnect(this);
    m_aAnteriores.append(m_pItem);
    Acepta(pItem);
    return true;
}

void VCDownloadWidget::Acepta(QWebEngineDownloadItem *pItem)
{
    m_pItem = pItem;
    m_nTotal = qMax<qint64>(pItem->totalBytes(), 0);
    connect(pItem, &QWebEngineDownloadItem::downloadProgress, this, &VCDownloadWidget::downloadProgress);
    pItem->setDownloadDirectory(m_fichero.absolutePath());
    pItem->setDownloadFileName(m_fichero.fileName());
    pItem->accept();
    connect(pItem, &QWebEngineDownloadItem::stateChanged, this, &VCDownloadWidget::onStateChanged);
    m_reloj.start();
}

VCDownloadWidget::VCDownloadWidget(QUrl const &url, QString const &szPath, QWidget *pParent)
    : QWidget(pParent), m_url(url), m_fichero(szPath)
{
    CreaWidgets();
    m_pNombre->setText(m_fichero.fileName());
    Termina(eCompleta, QString());
}

VCDownloadWidget::~VCDownloadWidget()
{
    blockSignals(true);
    if (downloading())
        stop();
    for (QPointer<QWebEngineDownloadItem> const &pAnterior : qAsConst(m_aAnteriores))
        delete pAnterior;
}

template <typename Widget>
static Widget *ConNombreDeDescarga(Widget *pWidget, char const *pszNombre)
{
    pWidget->setObjectName(QLatin1String(pszNombre));
    return pWidget;
}

void VCDownloadWidget::CreaWidgets()
{
    setObjectName(QStringLiteral("VCDownloadWidget"));
    m_pIcono = ConNombreDeDescarga(new QLabel, "fileIcon");
    m_pNombre = ConNombreDeDescarga(new QLabel(tr("Fichero")), "fileNameLabel");
    m_pBarra = ConNombreDeDescarga(new QProgressBar, "progressBar");
    m_pInfo = ConNombreDeDescarga(new QLabel, "downloadInfoLabel");
    m_pParar = ConNombreDeDescarga(new QPushButton(tr("Parar")), "stopButton");
    m_pAbrir = ConNombreDeDescarga(new QPushButton(tr("Abrir")), "openButton");
    m_pIcono->setPixmap(style()->standardIcon(QStyle::SP_FileIcon).pixmap(LadoIconoDescarga));
    m_pIcono->setFixedSize(LadoIconoDescarga, LadoIconoDescarga);
    m_pBarra->setMaximum(0);
    m_pBarra->setTextVisible(false);
    m_pBarra->setFixedHeight(8);
    m_pAbrir->hide();
    QPalette gris = m_pInfo->palette();
    gris.setColor(QPalette::Text, Qt::darkGray);
    m_pInfo->setPalette(gris);
    m_pInfo->setForegroundRole(QPalette::Text);
    for (QLabel *pTexto : {m_pNombre, m_pInfo}) {
        pTexto->setTextFormat(Qt::PlainText);                // the page chooses the name: ignore tags
        pTexto->setSizePolicy(QSizePolicy::Ignored, QSizePolicy::Preferred);
    }
    connect(m_pParar, &QPushButton::clicked, this, &VCDownloadWidget::stop);
    connect(m_pAbrir, &QPushButton::clicked, this, &VCDownloadWidget::open);

    auto *pTextos = new QVBoxLayout;
    pTextos->setSpacing(3);
    pTextos->addStretch();
    pTextos->addWidget(m_pNombre);
    pTextos->addWidget(m_pBarra);
    pTextos->addWidget(m_pInfo);
    pTextos->addStretch();
    auto *pLayout = new QHBoxLayout(this);
    pLayout->setContentsMargins(5, 5, 5, 5);
    pLayout->addWidget(m_pIcono);
    pLayout->addLayout(pTextos, 1);
    pLayout->addWidget(m_pParar);
    pLayout->addWidget(m_pAbrir);
}

// --- The file ----------------------------------------------------------------------------------------------------------

// Doesn't use the folder in the download item: the engine has included any "../" from the page there.
static QDir CarpetaDeDescarga()
{
    const QString szElegida = VCWebSettings("downloadmanager").value(QStringLiteral("downloadDirectory")).toString();
    if (!szElegida.isEmpty())
        return QDir(szElegida);
    const QDir propuesta(QWebEngineProfile::defaultProfile()->downloadPath());
    return propuesta.exists() ? propuesta : QDir(QStandardPaths::writableLocation(QStandardPaths::DesktopLocation));
}

// Removes folders and leading dots from a name: shells and desktops run some hidden files.
static QString NombreDeDescarga(QString const &szPropuesto)
{
    const QString szNombre = QFileInfo(szPropuesto).fileName().remove(QRegularExpression(QStringLiteral("^\\.+")));
    return EsNombrePlano(szNombre) ? szNombre : VCDownloadWidget::tr("Fichero");
}

// Creates an empty file to reserve the name, until the engine replaces it by the complete one.
bool VCDownloadWidget::ReservaFichero()
{
    const QDir carpeta = CarpetaDeDescarga();
    carpeta.mkpath(QStringLiteral("."));
    const QString szNombre = NombreDeDescarga(m_pItem->isSavePageDownload() ? m_pItem->downloadFileName() : m_pItem->suggestedFileName());
    const int nBase = szNombre.indexOf(QRegularExpression(QStringLiteral("((\\.tar)?\\.[^.]*)?$")));
    for (int n = 0;; n++) {
        m_fichero.setFile(carpeta.absoluteFilePath(n ? QString(szNombre).insert(nBase, QStringLiteral(" (%1)").arg(n)) : szNombre));
        if (QFile(m_fichero.filePath()).open(QIODevice::WriteOnly | QIODevice::NewOnly))
            return true;
        if (!m_fichero.exists() && !m_fichero.isSymLink())
            return false;
    }
}

void VCDownloadWidget::open()
{
    QDesktopServices::openUrl(QUrl::fromLocalFile(m_fichero.absoluteFilePath()));
}

// --- Progress ----------------------------------------------------------------------------------------------------------

QString VCDownloadWidget::dataString(qint64 nBytes)
{
    const QString szPatron = QStringLiteral("%1 %2");
    if (nBytes < 1024)
        return szPatron.arg(nBytes).arg(tr("bytes"));
    return nBytes < 1024 * 1024 ? szPatron.arg(nBytes / 1024).arg(tr("kB")) : szPatron.arg(nBytes / (1024 * 1024)).arg(tr("MB"));
}

QString VCDownloadWidget::GetTextoProgreso(qint64 nRecibidos, qint64 nTotal, qint64 nMilisegundos)
{
    const qint64 nVelocidad = nRecibidos * 1000 / qMax<qint64>(nMilisegundos, 1);
    QString szResto;
    if (nTotal > 0) {
        const qint64 nSegundos = (nTotal - nRecibidos) / qMax<qint64>(nVelocidad, 1);
        const bool bMinutos = nSegundos > 60;
        szResto = tr("- %4 %5 restante").arg(qMax<qint64>(bMinutos ? nSegundos / 60 : nSegundos, 1))
                      .arg(bMinutos ? tr("minutos") : tr("segundos"));
    }
    return tr("%1 de %2 (%3/segs) %4").arg(dataString(nRecibidos), nTotal > 0 ? dataString(nTotal) : QStringLiteral("?"),
                                           dataString(nVelocidad), szResto);
}

QString VCDownloadWidget::GetInfo() const
{
    return m_pInfo->text();
}

void VCDownloadWidget::downloadProgress(qint64 nRecibidos, qint64 nTotal)
{
    if (!downloading())
        return;
    m_nRecibidos = nRecibidos;
    m_nTotal = qMax(m_nTotal, nTotal);
    m_pBarra->setMaximum(m_nTotal > 0 ? PasosBarraDescarga : 0);
    m_pBarra->setValue(m_nTotal > 0 ? int(nRecibidos * PasosBarraDescarga / m_nTotal) : 0);
    m_pInfo->setText(GetTextoProgreso(nRecibidos, m_nTotal, m_reloj.elapsed()));
}

void VCDownloadWidget::onStateChanged()
{
    const QWebEngineDownloadItem::DownloadState eEstado = m_pItem->state();
    if (!downloading() || eEstado == QWebEngineDownloadItem::DownloadInProgress)
        return;
    // The engine also calls a download complete when the connection ends before the announced length.
    m_fichero.refresh();
    if (eEstado == QWebEngineDownloadItem::DownloadCompleted && (m_fichero.size() >= m_nTotal || m_pItem->isSavePageDownload()))
        Termina(eCompleta, dataString(m_fichero.size()));
    else
        Termina(eCortada, eEstado == QWebEngineDownloadItem::DownloadCancelled ? tr("Download cancelled")
                                                                               : tr("Download interrupted"));
}

void VCDownloadWidget::stop()
{
    Termina(eParada, tr("%1 de %2 - Parado").arg(dataString(m_nRecibidos), m_nTotal > 0 ? dataString(m_nTotal) : QStringLiteral("?")));
    if (m_pItem)
        m_pItem->cancel();
}

void VCDownloadWidget::Termina(EEstado eEstado, QString const &szInfo)
{
    m_eEstado = eEstado;
    if (std::exchange(m_bReservado, false) && eEstado != eCompleta)
        QFile::remove(m_fichero.filePath());
    m_pInfo->setText(szInfo);
    m_pInfo->setHidden(szInfo.isEmpty());
    m_pBarra->hide();
    m_pParar->setVisible(eEstado == eCortada);
    m_pAbrir->setVisible(eEstado == eCompleta);
    const QIcon icono = eEstado == eCompleta ? QFileIconProvider().icon(m_fichero) : QIcon();
    if (!icono.isNull())
        m_pIcono->setPixmap(icono.pixmap(LadoIconoDescarga));
    emit statusChanged();
}
