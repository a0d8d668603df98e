#include "vcveradizodesigner.h"
#include "designer/verddocument.h"
#include "report/data/veradizoitemmodeldatasource.h"
#include "report/definition/veradizodef.h"
#include "vcveradizodialog.h"
#include "vcveradizomainwindow.h"
#include <QChildEvent>
#include <QCoreApplication>
#include <QMdiArea>
#include <QMdiSubWindow>
#include <QMenuBar>
#include <QScopeGuard>
#include <QSettings>

static VCVERadizoDesigner *pDisenadorDelProceso = nullptr;

VCVERadizoDesigner *GetVERadizoDesigner()
{
    return pDisenadorDelProceso;
}

VCVERadizoDesigner::VCVERadizoDesigner()
{
    pDisenadorDelProceso = this;
    connect(this, &VCVERadizoDesigner::childAdded, this, &VCVERadizoDesigner::onChildAdded);
}

VCVERadizoDesigner::~VCVERadizoDesigner()
{
    pDisenadorDelProceso = nullptr;
}

int VCVERadizoDesigner::ExecDialog(QWidget *pParent)
{
    const auto nombrePropio = qScopeGuard([szNombre = QCoreApplication::applicationName()] {
        QCoreApplication::setApplicationName(szNombre);
    });
    QCoreApplication::setApplicationName(QStringLiteral("ExtReport"));

    m_pMainWindow = CreateMainWindow(pParent);
    m_pMainWindow->menuBar()->setNativeMenuBar(false);
    ActualizaModelosDataSources();
    // Reports that the user opens later need their item models too.
    connect(m_pMainWindow->mdiArea(), &QMdiArea::subWindowActivated, this, &VCVERadizoDesigner::ActualizaModelosDataSources);

    const QPointer<QDialog> pDialogo = new VCVERadizoDialog(pParent, m_pMainWindow);
    const int nResultado = pDialogo->exec();
    m_pMainWindow = nullptr;
    delete pDialogo;                                    // must be deleted before the models that it uses
    return nResultado;
}

VERDMainWindow *VCVERadizoDesigner::CreateMainWindow(QWidget *pParent)
{
    auto *pVentana = new VCVERadizoMainWindow(pParent, {});
    pVentana->installEventFilter(this);
    if (const QString szZint = GetZintPath(); !szZint.isEmpty())
        pVentana->setZintPath(szZint);
    const auto esFichero = [](QString const &szArgumento) { return !szArgumento.isEmpty() && !szArgumento.startsWith('-'); };
    if (const auto it = std::find_if(m_aszArgumentos.crbegin(), m_aszArgumentos.crend(), esFichero); it != m_aszArgumentos.crend())
        pVentana->open(*it);
    if (m_aszArgumentos.contains("-print") || m_aszArgumentos.contains("--print"))
        pVentana->runReportPrint();
    return pVentana;
}

bool VCVERadizoDesigner::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    if (pEvento->type() == QEvent::ChildAdded) {
        // The child is still being constructed, and may be deleted before the queued call.
        const QPointer<QObject> pHijo = static_cast<QChildEvent *>(pEvento)->child();
        const auto anuncia = [this, pHijo] {
            if (pHijo)
                emit childAdded(pHijo);
        };
        if (pHijo->isWidgetType())
            QMetaObject::invokeMethod(this, anuncia, Qt::QueuedConnection);
    } else if (pEvento->type() == QEvent::ChildRemoved) {
        if (static_cast<QChildEvent *>(pEvento)->child()->objectName() == QLatin1String("VERDDataSourceDialogUI"))
            ActualizaModelosDataSources();
    }
    return QObject::eventFilter(pObjeto, pEvento);
}

VERDDocument *VCVERadizoDesigner::GetDocumento() const
{
    return m_pMainWindow ? m_pMainWindow->activeDocument() : nullptr;
}

void VCVERadizoDesigner::ActualizaModelosDataSources()
{
    VERDDocument *pDocumento = GetDocumento();
    if (!pDocumento)
        return;
    CreateModelosDataSources();
    const QHash<QString, QAbstractItemModel *> modelos = m_pMainWindow->itemModels();
    bool bCambios = false;
    for (VERadizoDataSource *pFuente : pDocumento->reportDef()->dataSources()) {
        auto *pDeModelo = qobject_cast<VERadizoItemModelDataSource *>(pFuente);
        if (pDeModelo && pDeModelo->itemModel() != modelos.value(pDeModelo->modelID())) {
            pDeModelo->setItemModel(modelos.value(pDeModelo->modelID()));
            bCambios = true;
        }
    }
    if (bCambios)
        pDocumento->updateDataSourceTree(m_pMainWindow->dataSourceTree(), true, false, false, true);
}

void VCVERadizoDesigner::GetItemModels(QHash<QString, QAbstractItemModel *> &modelos) const
{
    modelos = m_pMainWindow ? m_pMainWindow->itemModels() : QHash<QString, QAbstractItemModel *>();
}

void VCVERadizoDesigner::AddItemModel(QString const &szIdModelo, QAbstractItemModel *pModelo)
{
    if (m_pMainWindow)
        m_pMainWindow->addItemModel(szIdModelo, pModelo);
}

void VCVERadizoDesigner::GetDataSourcesItemsModels(Fuentes &fuentes) const
{
    fuentes.clear();
    VERDDocument const *pDocumento = GetDocumento();
    if (!pDocumento)
        return;
    for (VERadizoDataSource *pFuente : pDocumento->reportDef()->orderedDataSources()) {
        const auto *pDeModelo = qobject_cast<VERadizoItemModelDataSource *>(pFuente);
        fuentes.append({pFuente->id(), pDeModelo ? pDeModelo->modelID() : QString()});
    }
}

QString VCVERadizoDesigner::ComponerRelacion(QString const &szPadre)
{
    return szPadre.isEmpty() ? QString() : QStringLiteral("$D{%1.dwDir}").arg(szPadre);
}

QString VCVERadizoDesigner::GetPadreDeRelacion(QString szRelacion)
{
    return szRelacion.remove(QLatin1String("$D{")).remove(QLatin1String(".dwDir}"));
}

void VCVERadizoDesigner::ComponerIdModelo(QString const &szTabla, QString const &szProceso, QString const &szOrden, QString &szId)
{
    szId = QStringList {szTabla, szProceso, szOrden}.join(QLatin1Char(';'));
}

void VCVERadizoDesigner::DescomponerIdModelo(QString const &szId, QString &szTabla, QString &szProceso, QString &szOrden)
{
    const QStringList partes = szId.split(QLatin1Char(';'));
    szTabla = partes.first();
    szProceso = partes.value(1, szProceso);
    szOrden = partes.value(2, szOrden);
}

// "ZintPath" is the old name of the settings key.
QString VCVERadizoDesigner::GetZintPath()
{
    const QSettings ajustes(QStringLiteral("Korlan"), QStringLiteral("ExtReport"));
    const QString szCarpeta = ajustes.value(QStringLiteral("zintdir"), ajustes.value(QStringLiteral("ZintPath"))).toString();
    return szCarpeta.isEmpty() || szCarpeta.endsWith(QLatin1Char('/')) ? szCarpeta : szCarpeta + QLatin1Char('/');
}
