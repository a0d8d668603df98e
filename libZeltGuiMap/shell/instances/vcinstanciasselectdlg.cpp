#include "vcinstanciasselectdlg.h"
#include "boxes/vcinstancia.h"
#include "shell/itemviews/vctreeview.h"
#include "shell/vcapplication.h"
#include "shell/vcsettings.h"
#include "vcinstanciasselectmodel.h"
#include <QCoreApplication>
#include <QFile>
#include <QHeaderView>
#include <QQmlEngine>
#include <QQuickImageProvider>
#include <QQuickWidget>
#include <QVBoxLayout>

namespace {
class VCInstanciaImageProvider : public QQuickImageProvider
{
public:
    explicit VCInstanciaImageProvider(VCInstanciasSelectModel *pModel) : QQuickImageProvider(Image), m_pModel(pModel) {}

    QImage requestImage(QString const &szID, QSize *, QSize const &) override
    {
        bool bNumero = false;
        VCInstancia const *pInstancia = m_pModel->GetInstancia(m_pModel->index(szID.toInt(&bNumero), 0));
        return bNumero && pInstancia ? pInstancia->m_logo.GetImage() : QImage();
    }

private:
    VCInstanciasSelectModel *m_pModel;
};
}

// Returns the address of the QML page. It is set by the last command line option that names one, otherwise by the files
// beside the program, otherwise by the settings. Empty: show the list.
static QString GetPaginaInstancias()
{
    const QString szPrograma = QCoreApplication::applicationName();
    if (szPrograma != QLatin1String("Pellow") && szPrograma != QLatin1String("Lintow"))
        return QString();
    QString szPagina, szValor;
    for (QString const &szArgumento : QCoreApplication::arguments()) {
        for (char const *pszOpcion : {"/loginQmlInstances2=", "/lqi2="}) {
            if (VCApplication::CheckArg(QLatin1String(pszOpcion), szArgumento, szValor))
                szPagina = QLatin1String("") + szValor;
        }
    }
    const QString szCarpeta = QCoreApplication::applicationDirPath();
    if (!szPagina.isNull())                              // empty: show the list
        return szPagina;
    if (QFile::exists(szCarpeta + QLatin1String("/Instances2.qml")))
        return szCarpeta + QLatin1String("/Instances2.qml");
    if (QFile::exists(szCarpeta + QLatin1String("/Login.json")))
        return QStringLiteral("qrc:/Resources/LoginQML/Instances2.qml");
    return VCSettings(QStringLiteral("Login")).value(QStringLiteral("QmlInstances2")).toString();
}

VCInstanciasSelectDlg::VCInstanciasSelectDlg(QString const &szTitulo, QWidget *pParent)
    : VCDialog(szTitulo, pParent)
{
    AseguraMainLayout();
    const QString szPagina = GetPaginaInstancias();
    if (szPagina.isEmpty() || !CreaPagina(szPagina))
        CreaLista();
}

// Deletes the page first, as it still uses the model and the script object.
VCInstanciasSelectDlg::~VCInstanciasSelectDlg()
{
    delete m_pQuickWidget;
}

void VCInstanciasSelectDlg::CreaLista()
{
    m_pTreeView = new VCTreeView(this);
    m_pTreeView->setRootIsDecorated(false);
    m_pTreeView->header()->hide();
    m_pTreeView->header()->setStretchLastSection(true);
    QFont fuente = m_pTreeView->font();
    fuente.setPointSize(int(QFontInfo(fuente).pointSize() * 1.5));
    m_pTreeView->setFont(fuente);
    connect(m_pTreeView, &QAbstractItemView::activated, this, &QDialog::accept);
    m_pModel = new VCInstanciasSelectModel(m_pTreeView);
    m_pTreeView->setModel(m_pModel);
    connect(m_pModel, &QAbstractItemModel::modelReset, this, [this] { m_pTreeView->setCurrentIndex(m_pModel->index(0, 0)); });
    m_pMainLayout->setSpacing(8);
    m_pMainLayout->setContentsMargins(8, 8, 8, 8);
    m_pMainLayout->addWidget(m_pTreeView);
    AddBotonesAceptarCancelar();
    resize(sizeHint().width() * 4 / 3, sizeHint().height() * 5 / 4);
}

bool VCInstanciasSelectDlg::CreaPagina(QString const &szPagina)
{
    if (!VCPaginaEntradaForScript::EsDeConfianza(szPagina))
        return false;
    m_pScript = new VCInstanciasSelectForScript(this);
    m_pModel = new VCInstanciasSelectModelQml(this);
    m_pQuickWidget = m_pScript->CreaWidget(QStringLiteral("theInstances"));
    m_pQuickWidget->engine()->addImageProvider(QStringLiteral("instance"), new VCInstanciaImageProvider(m_pModel));
    m_pQuickWidget->setSource(QUrl::fromUserInput(szPagina));
    while (m_pQuickWidget->status() == QQuickWidget::Loading)            // if the page fails, m_pModel is replaced
        QCoreApplication::processEvents(QEventLoop::WaitForMoreEvents | QEventLoop::ExcludeUserInputEvents);
    if (m_pQuickWidget->status() == QQuickWidget::Ready) {
        m_pQuickWidget->setMinimumSize(m_pQuickWidget->initialSize());
        m_pMainLayout->addWidget(m_pQuickWidget);
        return true;
    }
    VCPaginaEntradaForScript::AnotaErrores(m_pQuickWidget);
    m_pScript->PonBarraTitulo();
    delete std::exchange(m_pQuickWidget, nullptr);
    delete std::exchange(m_pScript, nullptr);
    delete m_pModel;
    return false;
}

VCInstancia *VCInstanciasSelectDlg::GetInstanciaSelect() const
{
    return m_pScript ? m_pScript->m_pInstancia : m_pModel->GetInstancia(m_pTreeView->currentIndex());
}

QObject *VCInstanciasSelectForScript::instancesModel()
{
    return m_pDlg->m_pModel;
}

void VCInstanciasSelectForScript::setInstance(int nInstance)
{
    m_pInstancia = m_pDlg->m_pModel->GetInstancia(m_pDlg->m_pModel->index(nInstance, 0));
}
