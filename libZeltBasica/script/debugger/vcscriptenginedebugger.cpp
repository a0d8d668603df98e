#include "vcscriptenginedebugger.h"
#include "vcscriptengineagentproxy.h"
#include <QCoreApplication>
#include <QDockWidget>
#include <QFile>
#include <QHeaderView>
#include <QItemDelegate>
#include <QKeyEvent>
#include <QMainWindow>
#include <QMenuBar>
#include <QScopedValueRollback>
#include <QScriptEngine>
#include <QSettings>
#include <QToolBar>
#include <QTreeWidget>
#include <QVBoxLayout>

namespace {

enum { eColExpresion, eColValorExpresion };

class VCEditorDelegateExpresion : public QItemDelegate
{
public:
    using QItemDelegate::QItemDelegate;
    QWidget *createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override
    {
        return index.column() == eColExpresion ? QItemDelegate::createEditor(pParent, opcion, index) : nullptr;
    }
};

QString ClaveExpresiones(QString const &szPath)
{
    return QLatin1String("DebuggerJS/Expressions/") + szPath;
}

}

VCScriptEngineDebugger::VCScriptEngineDebugger(QObject *pParent) : QScriptEngineDebugger(pParent)
{
    QMainWindow *pVentana = standardWindow();
    pVentana->setWindowModality(Qt::ApplicationModal);
    pVentana->setWindowTitle(tr("Depurador de javascript"));
    pVentana->setWindowFlags((pVentana->windowFlags() & ~Qt::WindowCloseButtonHint) | Qt::CustomizeWindowHint | Qt::WindowTitleHint
                             | Qt::WindowSystemMenuHint | Qt::WindowMinMaxButtonsHint);
    PonIconos();
    QDockWidget *pDock = CreaDockExpresiones();
    const QSettings deQt(QSettings::UserScope, QStringLiteral("Trolltech"));
    if (!deQt.contains(QStringLiteral("Qt/scripttools/debugging/mainWindowGeometry")))
        pVentana->resize(1150, 760);
    pVentana->restoreState(deQt.value(QStringLiteral("Qt/scripttools/debugging/mainWindowState")).toByteArray());
    for (QAction const *pMenu : pVentana->menuBar()->actions()) {
        if (pMenu->text() == QCoreApplication::translate(QScriptEngineDebugger::staticMetaObject.className(), "View"))
            pMenu->menu()->addAction(pDock->toggleViewAction());
    }
    connect(this, &QScriptEngineDebugger::evaluationSuspended, this, [this] {
        if (m_pEngine)
            m_pProxy->EmpiezaParada();
        onEvaluationSuspended();
    });
    widget(CodeWidget)->installEventFilter(this);
    if (auto *pCabecera = widget(BreakpointsWidget)->findChild<QHeaderView *>())      // Qt's width only fits the English "ID"
        pCabecera->setSectionResizeMode(0, QHeaderView::ResizeToContents);
}

VCScriptEngineDebugger::~VCScriptEngineDebugger()
{
    Suelta();
    if (m_szPathSettings.isNull())
        return;
    QStringList aszExpresiones;
    for (int n = 0; n < m_pViewExpresiones->topLevelItemCount(); n++)
        aszExpresiones.append(m_pViewExpresiones->topLevelItem(n)->text(eColExpresion));
    QSettings(QStringLiteral("Korlan"), QCoreApplication::applicationName()).setValue(ClaveExpresiones(m_szPathSettings), aszExpresiones);
}

// Sets icons, if the program contains them: they are resources of libZeltGui.
void VCScriptEngineDebugger::PonIconos()
{
    static constexpr char const *apszIconos[] = {        // in the order of DebuggerAction
        "td_interrumpir", "td_depurar", "td_pasosubniveles", "td_saltosubniveles", "td_saltosaliendo", "td_hastaseleccionada",
        "td_otroproceso", "td_conmutarpunto", "td_limpiardebug", "td_limpiarerrores", "td_limpiarconsola", "td_buscarenscript"};
    for (int n = 0; n < int(std::size(apszIconos)); n++) {
        const QString szPath = QStringLiteral(":/Resources/%1.png").arg(QLatin1String(apszIconos[n]));
        if (QFile::exists(szPath))
            action(DebuggerAction(n))->setIcon(QIcon(szPath));
    }
}

QDockWidget *VCScriptEngineDebugger::CreaDockExpresiones()
{
    const QString szImagen = QStringLiteral(":/qt/scripttools/debugging/images/%1.png");
    auto *pBarra = new QToolBar;
    pBarra->addAction(QIcon(szImagen.arg(QLatin1String("new"))), tr("&Añadir expresión"), this, &VCScriptEngineDebugger::addExpresion);
    m_pActEliminar = pBarra->addAction(QIcon(szImagen.arg(QLatin1String("delete"))), tr("&Eliminar expresión"), this,
                                       &VCScriptEngineDebugger::eliminaExpresion);
    m_pActEliminar->setEnabled(false);

    m_pViewExpresiones = new QTreeWidget;
    m_pViewExpresiones->setHeaderLabels({tr("Expresión"), tr("Valor")});
    m_pViewExpresiones->header()->setDefaultSectionSize(m_pViewExpresiones->header()->defaultSectionSize() * 3 / 2);
    m_pViewExpresiones->setRootIsDecorated(false);
    m_pViewExpresiones->setItemDelegate(new VCEditorDelegateExpresion(m_pViewExpresiones));
    connect(m_pViewExpresiones, &QTreeWidget::itemChanged, this, &VCScriptEngineDebugger::onItemChangedViewExpresiones);

    auto *pDock = new QDockWidget(tr("Expresiones"));
    pDock->setObjectName(QStringLiteral("DockExpresiones"));
    pDock->setWidget(new QWidget);
    auto *pLayout = new QVBoxLayout(pDock->widget());
    pLayout->setSpacing(0);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addWidget(pBarra);
    pLayout->addWidget(m_pViewExpresiones);
    standardWindow()->addDockWidget(Qt::LeftDockWidgetArea, pDock);
    return pDock;
}

bool VCScriptEngineDebugger::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    if (pEvento->type() != QEvent::KeyPress || pObjeto != widget(CodeWidget))
        return false;
    const Qt::KeyboardModifiers modificadores = static_cast<QKeyEvent *>(pEvento)->modifiers();
    return modificadores == Qt::ControlModifier || modificadores == Qt::AltModifier;
}

// --- The engine --------------------------------------------------------------------------------------------------------

// Restores Qt's own agent before detach(), which removes only that one from the engine. Otherwise the engine would
// keep an agent that calls a deleted debugger.
void VCScriptEngineDebugger::Suelta()
{
    if (m_pEngine)
        m_pProxy->Retira();
    detach();
    m_pEngine = nullptr;
}

bool VCScriptEngineDebugger::EstaParado() const
{
    return m_pEngine && m_pProxy->EstaParado();
}

void VCScriptEngineDebugger::attachTo(QScriptEngine *pEngine)
{
    Suelta();
    QScriptEngineDebugger::attachTo(pEngine);
    m_pEngine = pEngine;
    m_pProxy = pEngine ? new VCScriptEngineAgentProxy(pEngine) : nullptr;
}

// --- Expressions -------------------------------------------------------------------------------------------------------

QTreeWidgetItem *VCScriptEngineDebugger::AddFila(QString const &szExpresion)
{
    auto *pFila = new QTreeWidgetItem({szExpresion});
    pFila->setFlags(Qt::ItemIsSelectable | Qt::ItemIsEditable | Qt::ItemIsEnabled);
    m_pViewExpresiones->addTopLevelItem(pFila);
    return pFila;
}

void VCScriptEngineDebugger::SetPathSettings(QString const &szPath)
{
    m_szPathSettings = szPath;
    if (szPath.isNull())
        return;
    const QSettings ajustes(QStringLiteral("Korlan"), QCoreApplication::applicationName());
    for (QString const &szExpresion : ajustes.value(ClaveExpresiones(szPath)).toStringList())
        AddFila(szExpresion);
}

void VCScriptEngineDebugger::addExpresion()
{
    QTreeWidgetItem *pFila = AddFila(QString());
    m_pViewExpresiones->setCurrentItem(pFila);
    m_pViewExpresiones->editItem(pFila, eColExpresion);
}

void VCScriptEngineDebugger::eliminaExpresion()
{
    delete m_pViewExpresiones->currentItem();
    m_pActEliminar->setEnabled(m_pViewExpresiones->topLevelItemCount() > 0);
}

void VCScriptEngineDebugger::onItemChangedViewExpresiones(QTreeWidgetItem *, int nColumna)
{
    if (nColumna == eColExpresion)                        // queued: the slot deletes empty rows, which the editor still uses
        QMetaObject::invokeMethod(this, &VCScriptEngineDebugger::onEvaluationSuspended, Qt::QueuedConnection);
}

QString VCScriptEngineDebugger::Evalua(QString const &szExpresion)
{
    const QScopedValueRollback<bool> callado(m_pProxy->m_bPasaExcepciones, false);
    const QString szValor = m_pEngine->evaluate(szExpresion).toString();
    if (!m_pEngine->hasUncaughtException())
        return szValor;
    const QString szError = tr("Error en script: %1, %2").arg(m_pEngine->uncaughtException().toString(),
                                                              m_pEngine->uncaughtExceptionBacktrace().join(QLatin1Char('\n')));
    m_pEngine->clearExceptions();
    return szError;
}

void VCScriptEngineDebugger::onEvaluationSuspended()
{
    QTreeWidgetItem *pVacia = nullptr;
    for (int n = 0; n < m_pViewExpresiones->topLevelItemCount(); n++) {
        QTreeWidgetItem *pFila = m_pViewExpresiones->topLevelItem(n);
        if (m_pViewExpresiones->isPersistentEditorOpen(pFila, eColExpresion))
            continue;                                     // the user is editing it
        if (pFila->text(eColExpresion).isEmpty())
            pVacia = pFila;
        else
            pFila->setText(eColValorExpresion, EstaParado() ? Evalua(pFila->text(eColExpresion)) : QString());
    }
    delete pVacia;
    m_pActEliminar->setEnabled(m_pViewExpresiones->topLevelItemCount() > 0);
}
