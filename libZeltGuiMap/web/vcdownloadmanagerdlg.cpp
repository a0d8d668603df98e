#include "vcdownloadmanagerdlg.h"
#include "shell/itemviews/vctableview.h"
#include "vcdownloadwidget.h"
#include "vcwebautosaver.h"
#include "vcwebsettings.h"
#include "vcwebview.h"
#include <QApplication>
#include <QBoxLayout>
#include <QHeaderView>
#include <QLabel>
#include <QPushButton>
#include <QWindow>

QModelIndex VCDownloadModel::Add(VCDownloadWidget *pDescarga)
{
    beginInsertRows(QModelIndex(), m_aDescargas.size(), m_aDescargas.size());
    m_aDescargas.append(pDescarga);
    endInsertRows();
    return index(m_aDescargas.size() - 1);
}

QVariant VCDownloadModel::data(QModelIndex const &index, int nRole) const
{
    VCDownloadWidget const *pDescarga = m_aDescargas.value(index.row());
    return nRole == Qt::ToolTipRole && pDescarga && !pDescarga->downloadedSuccessfully() ? pDescarga->GetInfo() : QVariant();
}

bool VCDownloadModel::removeRows(int nFila, int nCuantas, QModelIndex const &parent)
{
    for (int n = qMin(nFila + nCuantas, rowCount(parent)) - 1; n >= qMax(nFila, 0); n--) {
        if (m_aDescargas.at(n)->SePuedeQuitar()) {
            beginRemoveRows(parent, n, n);
            m_aDescargas.takeAt(n)->deleteLater();
            endRemoveRows();
        }
    }
    return !parent.isValid();
}

// --- The window --------------------------------------------------------------------------------------------------------

VCDownloadManagerDlg::VCDownloadManagerDlg(QWidget *pParent)
    : QDialog(pParent), m_pAutoSaver(new VCWebAutoSaver(this)), m_pModel(new VCDownloadModel(this))
{
    setObjectName(QStringLiteral("VCDownloadManagerDlg"));
    setWindowTitle(tr("Descargas"));
    CreaWidgets();
    resize(520, 300);
    load();
    updateItemCount();
    for (auto senal : {&QAbstractItemModel::rowsInserted, &QAbstractItemModel::rowsRemoved}) {
        connect(m_pModel, senal, this, &VCDownloadManagerDlg::updateItemCount);
        connect(m_pModel, senal, m_pAutoSaver, &VCWebAutoSaver::changeOccurred);
    }
}

VCDownloadManagerDlg::~VCDownloadManagerDlg()
{
    m_pAutoSaver->changeOccurred();                          // saves at least the size of the window
    m_pAutoSaver->saveIfNeccessary();
}

void VCDownloadManagerDlg::CreaWidgets()
{
    m_pView = new VCTableView;
    m_pView->setObjectName(QStringLiteral("downloadsView"));
    m_pView->setModel(m_pModel);
    m_pView->setShowGrid(false);
    m_pView->setAlternatingRowColors(true);
    m_pView->setSelectionMode(QAbstractItemView::NoSelection);
    m_pView->verticalHeader()->hide();
    m_pView->horizontalHeader()->hide();
    m_pView->horizontalHeader()->setStretchLastSection(true);
    m_pLimpiar = new QPushButton(tr("Limpiar"));
    m_pLimpiar->setObjectName(QStringLiteral("cleanupButton"));
    connect(m_pLimpiar, &QPushButton::clicked, this, &VCDownloadManagerDlg::cleanup);
    m_pCuenta = new QLabel;
    m_pCuenta->setObjectName(QStringLiteral("itemCount"));

    auto *pPie = new QHBoxLayout;
    pPie->setContentsMargins(9, 6, 9, 6);
    pPie->addWidget(m_pLimpiar);
    pPie->addStretch();
    pPie->addWidget(m_pCuenta);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->setSpacing(0);
    pLayout->addWidget(m_pView);
    pLayout->addLayout(pPie);
}

// While a modal window is open, only windows that belong to it can be used: it becomes the owner of this window.
void VCDownloadManagerDlg::Muestra()
{
    QWidget const *pModal = QApplication::activeModalWidget();
    if (QWidget const *pDuena = pModal ? pModal : parentWidget()) {
        create();                                            // not winId(): it would make native windows of the parent's widgets
        if (windowHandle()->transientParent() != pDuena->window()->windowHandle())
            hide();
        windowHandle()->setTransientParent(pDuena->window()->windowHandle());
    }
    show();
    raise();
    m_pView->scrollToBottom();
}

void VCDownloadManagerDlg::download(QWebEngineDownloadItem *pItem)
{
    for (VCDownloadWidget *pDescarga : GetDescargas()) {
        if (pDescarga->Reanuda(pItem))
            return;
    }
    addItem(new VCDownloadWidget(pItem, this));
    Muestra();
}

void VCDownloadManagerDlg::addItem(VCDownloadWidget *pDescarga)
{
    connect(pDescarga, &VCDownloadWidget::statusChanged, this, [this, pDescarga] { updateRow(pDescarga); });
    const QModelIndex index = m_pModel->Add(pDescarga);
    m_pView->setIndexWidget(index, pDescarga);
    m_pView->setRowHeight(index.row(), pDescarga->sizeHint().height());
}

void VCDownloadManagerDlg::updateRow(VCDownloadWidget *pDescarga)
{
    if (VCWebView::m_bPrivateBrowsing || (m_eRemovePolicy == SuccessFullDownload && pDescarga->downloadedSuccessfully()))
        m_pModel->removeRow(GetDescargas().indexOf(pDescarga));
    updateItemCount();
    m_pAutoSaver->changeOccurred();
}

void VCDownloadManagerDlg::updateItemCount()
{
    const int nFilas = GetDescargas().size();
    m_pCuenta->setText(nFilas == 1 ? tr("1 Descarga") : tr("%1 Descargas").arg(nFilas));
    m_pLimpiar->setEnabled(nFilas > activeDownloads());
}

int VCDownloadManagerDlg::activeDownloads() const
{
    return int(std::count_if(GetDescargas().begin(), GetDescargas().end(),
                             std::not_fn(std::mem_fn(&VCDownloadWidget::SePuedeQuitar))));
}

void VCDownloadManagerDlg::cleanup()
{
    m_pModel->removeRows(0, m_pModel->rowCount());
}

void VCDownloadManagerDlg::setRemovePolicy(RemovePolicy ePolicy)
{
    if (std::exchange(m_eRemovePolicy, ePolicy) != ePolicy)
        m_pAutoSaver->changeOccurred();
}

// --- Settings ----------------------------------------------------------------------------------------------------------

static QString ClaveDeDescarga(int nFila, char const *pszDato)
{
    return QStringLiteral("download_%1_").arg(nFila) + QLatin1String(pszDato);
}

void VCDownloadManagerDlg::load()
{
    const VCWebSettings settings("downloadmanager");
    const QSize tam = settings.value(QStringLiteral("size")).toSize();
    if (tam.isValid())
        resize(tam);
    m_eRemovePolicy = settings.GetEnum("removeDownloadsPolicy", Never);
    for (int n = 0; settings.contains(ClaveDeDescarga(n, "url")); n++) {
        const QUrl url = settings.value(ClaveDeDescarga(n, "url")).toUrl();
        const QString szPath = settings.value(ClaveDeDescarga(n, "location")).toString();
        if (settings.value(ClaveDeDescarga(n, "done"), true).toBool() && !url.isEmpty() && !szPath.isEmpty())
            addItem(new VCDownloadWidget(url, szPath, this));
    }
}

void VCDownloadManagerDlg::save() const
{
    VCWebSettings settings("downloadmanager");
    settings.SetEnum("removeDownloadsPolicy", m_eRemovePolicy);
    settings.setValue(QStringLiteral("size"), size());
    if (m_eRemovePolicy == Exit)
        return;
    int n = 0;
    for (VCDownloadWidget const *pDescarga : GetDescargas()) {
        // Saves no passwords, and of a "data:" address not the file that it contains.
        const QUrl url = pDescarga->GetUrl();
        settings.setValue(ClaveDeDescarga(n, "url"),
                          url.adjusted(url.scheme() == QLatin1String("data") ? QUrl::RemovePath : QUrl::RemovePassword));
        settings.setValue(ClaveDeDescarga(n, "location"), pDescarga->GetFichero().filePath());
        settings.setValue(ClaveDeDescarga(n++, "done"), pDescarga->downloadedSuccessfully());
    }
    for (; settings.contains(ClaveDeDescarga(n, "url")); n++) {
        for (char const *pszDato : {"url", "location", "done"})
            settings.remove(ClaveDeDescarga(n, pszDato));
    }
}
