/*
 * Hosts a QML page inside a control and keeps the page, its list models and the control's
 * processor on the same transaction. The control calls Prepara() once it has a processor, then
 * creates and publishes its models, and finally calls Carga(), because the models and the page's
 * root object use the processor that Prepara() stored. Transaction calls are passed on to the
 * control, and SigueTransaccion() then copies the resulting number to the processor and to the
 * child models. Typing in the page and the end of a transaction are reported with signals, so the
 * owner decides what they mean.
 */
#include "vcpaginaqml.h"
#include "catalogue/auxmodel.h"
#include "catalogue/genericos.h"
#include "controls/vcpvcontrol.h"
#include "model/vcmapobjeto.h"
#include "processes/data/objetosdatos.h"
#include "processes/vcintento.h"
#include "processes/vcprocesadorlistaclient.h"
#include "processes/vctransaccionexception.h"
#include "records/vctabladir.h"
#include "script/marcoscript.h"
#include "script/vckorlanapplicationobjectforscript.h"
#include "scripts/enlacescripts.h"
#include "scripts/vckorlanmainwindowforscript.h"
#include "scripts/vckorlanrootpvcobjectforscript.h"
#include "services/carpetasusuario.h"
#include "session/vcmainsucursalrun.h"
#include "shell/dibujoqml.h"
#include "shell/vcmainwindowmap.h"
#include "vckorlanimageprovider.h"
#include "vqmllistmodel.h"
#include <QMessageBox>
#include <QQmlContext>
#include <QQmlEngine>
#include <QQuickItem>
#include <QQuickWindow>
#include <QTimer>

namespace {
// Carga() publishes this object as theRoot. Its overrides go through m_pagina, so a transaction
// that the page opens here also reaches the list models, and its end sends the same signal as
// elsewhere. The reference is not owned: m_pagina holds this object and outlives it.
class VCRaizDePagina : public VCKorlanRootPVCObjectForScript
{
public:
    VCRaizDePagina(VCProcesador *pProcesador, VCPaginaQML &pagina)
        : VCKorlanRootPVCObjectForScript(pProcesador, nullptr)
        , m_pagina(pagina)
    {
        createInputInterno();
    }

    bool beginTrans(QString szTitulo) override { return m_pagina.BeginTrans(szTitulo); }
    bool existTrans() const override { return m_pagina.ExistTrans(); }
    bool commitTrans() override { return m_pagina.CommitTrans(); }
    bool rollbackTrans() override { return m_pagina.RollbackTrans(); }

private:
    VCPaginaQML &m_pagina;
};
}

namespace {
// Delays the timers of QML pages while a process handles events: their functions could change data that the process uses.
class VCEsperaDeRelojes : public QObject
{
public:
    using QObject::QObject;
    bool eventFilter(QObject *pReloj, QEvent *pEvento) override
    {
        constexpr int MilisegundosEspera = 50;
        // This runs for the events of the whole application, so the cheap comparison of the type
        // comes first and the search by class name last.
        if (pEvento->type() < QEvent::User || !VCIntento::EnPausa() || !pReloj->inherits("QQmlTimer"))
            return false;
        // Qt deletes the event after delivery, so only its type is kept and a new event is posted
        // after the wait. That one passes through this filter again: in a pause of 120 ms it is
        // held back at 0, 50 and 100 ms and delivered at about 150 ms. The timer is the context of
        // the call, so nothing is posted if the page deletes it meanwhile.
        QTimer::singleShot(MilisegundosEspera, pReloj, [pReloj, eTipo = pEvento->type()] { QCoreApplication::postEvent(pReloj, new QEvent(eTipo)); });
        return true;
    }
};
}

static VCQuickWidget *CreaWidgetDePagina(QWidget *pParent)
{
    // One filter serves all pages. The application owns it, and the QPointer becomes null when it
    // is deleted.
    static QPointer<QObject> pEspera;
    if (!pEspera)
        qApp->installEventFilter(pEspera = new VCEsperaDeRelojes(qApp));
    PreparaDibujoQml();
    return new VCQuickWidget(pParent);
}

VCPaginaQML::VCPaginaQML(VCPVControl *pControl)
    : m_pControl(pControl)
    , m_pWidget(CreaWidgetDePagina(pControl))
{
    m_pWidget->installEventFilter(pControl);
    // The engine takes ownership of the provider, so each page needs a new one.
    m_pWidget->engine()->addImageProvider(QStringLiteral("korlan"), new VCKorlanImageProvider);
    QQmlEngine::setObjectOwnership(pControl, QQmlEngine::CppOwnership);      // otherwise QML may delete a control without a parent
    connect(m_pWidget, &QQuickWidget::statusChanged, this, &VCPaginaQML::onStatusChanged);
    // Following the focus also reaches fields that are created after the page has loaded.
    connect(m_pWidget->quickWindow(), &QQuickWindow::activeFocusItemChanged, this, &VCPaginaQML::EscuchaAlFoco);
}

// Deletes the page before the objects that its bindings use.
VCPaginaQML::~VCPaginaQML()
{
    // The form and the list delete the page in their destructors. The control must not filter the
    // events that the deletion of the widget causes.
    m_pWidget->removeEventFilter(m_pControl);
    delete m_pWidget;
    if (m_pProcesador) {                                  // a process may still use the processor
        // The callback holds a pointer to this object, so it can't stay in a processor that lives
        // longer. The number goes back to the one noted in Prepara(), because this object no
        // longer keeps it up to date.
        m_pProcesador->GetProcesadorPrincipal()->m_alDeshacerse = nullptr;
        m_pProcesador->GetProcesadorPrincipal()->m_nTransaccion = m_nTransaccionInicial;
    }
}

// --- The page ----------------------------------------------------------------------------------------------------------

void VCPaginaQML::Prepara()
{
    m_pProcesador = m_pControl->GetProcesadorInterno();
    VCProcesador *pPrincipal = m_pProcesador->GetProcesadorPrincipal();
    m_nTransaccionInicial = pPrincipal->m_nTransaccion;
    // The processor may already work in a transaction that the control doesn't have, for example
    // number 7 while the control has 0. Without joining it, SigueTransaccion() below would set the
    // processor to 0.
    if (m_nTransaccionInicial && !m_pControl->GetTransaccionEnCurso())
        m_pControl->UneTransaccion(VCTransaccion(m_nTransaccionInicial));
    pPrincipal->m_alDeshacerse = [this] { onDeshecha(); };               // exceptions can't pass through the QML engine
    SigueTransaccion();
}

void VCPaginaQML::Publica(QString const &szNombre, QObject *pObjeto)
{
    m_pWidget->rootContext()->setContextProperty(szNombre, pObjeto);
}

// Types are registered and objects published before setSource(), because bindings and completion
// handlers run while the file loads and already look up these names.
Qt::Alignment VCPaginaQML::Carga(QString const &szFichero, EMIResizeModeQML eModo)
{
    RegisterMetaTypes_BasicaLib();
    RegisterMetaTypes_ClientRunGuiLib();
    // This object and theMainWindow are published only if they exist, so a page can't count on
    // them. It can count on theRoot.
    if (GetAppGlobalForJavaScript())
        Publica(QStringLiteral("theApp"), GetAppGlobalForJavaScript());
    if (auto *pVentana = qobject_cast<VCMainWindowMap *>(GetMainWindow()))
        Publica(QStringLiteral("theMainWindow"), new VCKorlanMainWindowForScript(pVentana, this));
    m_pRaiz = std::make_unique<VCRaizDePagina>(m_pProcesador, *this);
    Publica(QStringLiteral("theRoot"), m_pRaiz.get());

    const QString szServidor = ProcesadorClient_GetSucursal(m_pProcesador)->m_szServidor;
    QString szCarpeta;
    AseguraDirQML(szServidor);
    GetPathDirQML(szServidor, szCarpeta);
    m_pWidget->setSource(QUrl::fromLocalFile(szCarpeta + szFichero));
    m_pWidget->m_sizeInicial = m_pWidget->initialSize();

    // With ExpandirContraer the page follows the size of the widget. With Original the widget
    // follows the page, the control paints black around it and the caller's layout centres it. In
    // other modes the empty alignment lets the widget fill its cell of the layout.
    if (eModo == EMIResizeModeQML::ExpandirContraer) {
        m_pWidget->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
        m_pWidget->setResizeMode(QQuickWidget::SizeRootObjectToView);
    } else if (eModo == EMIResizeModeQML::Original) {
        m_pWidget->setSizePolicy(QSizePolicy::Maximum, QSizePolicy::Maximum);
        m_pWidget->setResizeMode(QQuickWidget::SizeViewToRootObject);
        QPalette paleta = m_pControl->palette();
        paleta.setBrush(QPalette::Window, Qt::black);
        m_pControl->setPalette(paleta);
        m_pControl->setAutoFillBackground(true);
        return Qt::AlignCenter;
    }
    return {};
}

void VCPaginaQML::onStatusChanged(QQuickWidget::Status eEstado)
{
    if (eEstado != QQuickWidget::Error)
        return;
    QStringList errores;
    for (QQmlError const &error : m_pWidget->errors())
        errores.append(error.toString());
    QString szTipo;
    m_pControl->GetObjetoMain()->GetMapInfoNombreSingular(szTipo);
    QMessageBox::warning(m_pControl, tr("Errores en %1: %2").arg(szTipo, m_pControl->GetObjetoMain()->GetNombre()),
                         errores.join(QLatin1Char('\n')), QMessageBox::Ok);
}

// Connects the fields of the page as they get the focus. The table contains the signal with which each kind of field
// reports changes by the user. textChanged() of a text area also reports other changes.
void VCPaginaQML::EscuchaAlFoco()
{
    // The classes of these fields are private in Qt Quick, so they are recognised by name and
    // connected with signal strings.
    static const std::pair<char const *, char const *> aCampos[] = {
        {"QQuickTextInput", SIGNAL(textEdited())},  {"QQuickTextEdit", SIGNAL(textChanged())}, {"QQuickCheckBox", SIGNAL(toggled())},
        {"QQuickSwitch", SIGNAL(toggled())},        {"QQuickRadioButton", SIGNAL(toggled())},  {"QQuickComboBox", SIGNAL(activated(int))},
        {"QQuickSpinBox", SIGNAL(valueModified())}, {"QQuickSlider", SIGNAL(moved())}};
    // The item with the focus is often an inner part of a field. In an editable combo box it is
    // the text input, and the box is found as its ancestor. Both get connected: the input reports
    // typing and the box a choice.
    for (QQuickItem *pItem = m_pWidget->quickWindow()->activeFocusItem(); pItem; pItem = pItem->parentItem()) {
        for (auto const &[pszClase, pszCambio] : aCampos) {
            // inherits() also accepts derived classes, so a TextArea is found as QQuickTextEdit.
            // The connection must be unique because a field can get the focus many times: after
            // the third time, one change would otherwise emit tecleado() three times.
            if (pItem->inherits(pszClase))
                connect(pItem, pszCambio, this, SLOT(onCampoCambiado()), Qt::UniqueConnection);
        }
    }
}

void VCPaginaQML::onCampoCambiado()
{
    // Setting the whole text of a text area from a binding or script clears its undo history, so
    // canUndo is then false. After typing it is true.
    if (!sender()->inherits("QQuickTextEdit") || sender()->property("canUndo").toBool())
        emit tecleado();
}

// --- Auxiliary models --------------------------------------------------------------------------------------------------

QList<VCMapObjeto const *> VCPaginaQML::GetAuxModels() const
{
    QList<VCMapObjeto const *> modelos;
    auto const *pTodos = m_pControl->GetObjetoMain()->GetSublista(EMITipoMapObjeto::AuxModel);
    // Goes backwards and prepends, so the last model of a name wins and the order is kept. With A,
    // B and a second A, the second A and B are taken and the first A is dropped, which gives B, A.
    // A model without process or table is skipped before names are compared, so it doesn't hide an
    // earlier usable one.
    for (int i = pTodos ? pTodos->size() - 1 : -1; i >= 0; i--) {
        VCMapObjeto const *pModelo = pTodos->at(i);
        const auto seLlamaIgual = [pModelo](VCMapObjeto const *p) { return GetModelNameAuxModel(p) == GetModelNameAuxModel(pModelo); };
        const bool bConTabla = GetProcesoAuxModel(pModelo) && !GetIDTablaAuxModel(pModelo).IsEmpty();
        if (bConTabla && std::none_of(modelos.begin(), modelos.end(), seLlamaIgual))
            modelos.prepend(pModelo);
    }
    return modelos;
}

VQmlListModel *VCPaginaQML::CreaAuxModel(VCMapObjeto const *pAuxModel)
{
    auto *pLista = new VCProcesadorListaClient(ProcesadorClient_GetSucursal(m_pProcesador), GetIDTablaAuxModel(pAuxModel));
    pLista->InitObjetoMain(pAuxModel);
    pLista->m_pWidgetEventos = m_pControl;
    pLista->m_alDeshacerse = [this] { onDeshecha(); };
    // Repinta() and SigueTransaccion() find the model because it is a direct child of this object.
    auto *pModelo = new VQmlListModel(this);
    pModelo->Init(pLista);
    Atiende(pModelo);
    return pModelo;
}

// Valid for models from CreaAuxModel(), whose list has the auxiliary model as its main object.
VCMapObjeto const *VCPaginaQML::GetCargador(VQmlListModel const *pModelo) { return GetProcesoAuxModel(pModelo->GetLista()->m_pMOMain); }

// Runs the process that fills the model. The process has its own variables. They get the values of
// the control's variables with the same names.
void VCPaginaQML::CargaAuxModel(VQmlListModel *pModelo, VCProcesador *pOrigen)
{
    // Owns pOrigen from the start, so it is also released if the process throws.
    const VCProcesadorDestroyer pPropio(pOrigen);
    // The process may lead to the deletion of the page. The model is a child of this object, so a
    // live model also means that this object can still be used.
    const QPointer<VQmlListModel> vivo(pModelo);
    VCMapObjeto const *pProceso = GetCargador(pModelo);
    pOrigen->InitObjetoMain(pProceso);
    pOrigen->SetDatosVariablesFrom(m_pProcesador);
    pOrigen->m_pWidgetEventos = m_pControl;
    pOrigen->m_nTransaccion = m_pControl->GetTransaccionEnCurso();
    try {
        bool bOK = false;
        const VCProcesadorDestroyer pSalida(EjecutarObjetoProceso(pProceso, *pOrigen, bOK, nullptr));
        // The model gets its own copy because the resulting list is destroyed at the end of this
        // block. If the process doesn't return a list, the model keeps the records it had.
        if (auto const *pLista = qobject_cast<VCProcesadorLista *>(pSalida.get()); pLista && vivo)
            pModelo->SetTabladir(new VCTabladir(pLista->GetTabladir()));
    } catch (VCTransaccionException const &) {
        if (vivo)
            onDeshecha();
    }
}

void VCPaginaQML::Repinta()
{
    for (VQmlListModel *pModelo : findChildren<VQmlListModel *>(QString(), Qt::FindDirectChildrenOnly))
        pModelo->Repinta();
    m_pWidget->update();
}

// --- Transaction -------------------------------------------------------------------------------------------------------

void VCPaginaQML::Atiende(VQmlListModel *pModelo) { connect(pModelo, &VQmlListModel::vaATrabajar, this, &VCPaginaQML::SigueTransaccion); }

// The control's transaction can begin or end without notice to the page, so its number is copied
// again before a model works and around each transaction call. Zero means that there is none.
void VCPaginaQML::SigueTransaccion()
{
    const unsigned int nTransaccion = m_pControl->GetTransaccionEnCurso();
    if (m_pProcesador)
        m_pProcesador->GetProcesadorPrincipal()->m_nTransaccion = nTransaccion;
    for (VQmlListModel const *pModelo : findChildren<VQmlListModel *>(QString(), Qt::FindDirectChildrenOnly))
        pModelo->GetLista()->m_nTransaccion = nTransaccion;
}

bool VCPaginaQML::ExistTrans()
{
    SigueTransaccion();
    return m_pControl->GetTransaccionEnCurso();
}

bool VCPaginaQML::BeginTrans(QString const &szTitulo)
{
    // The second ExistTrans() is more than a check: it passes the new number to the processor and
    // the models.
    return !ExistTrans() && m_pControl->IniciarTransaccion(szTitulo) && ExistTrans();
}

bool VCPaginaQML::CommitTrans()
{
    if (!ExistTrans())
        return false;
    const bool bHecho = m_pControl->FinalizarTransaccion();
    // The state of the control decides, not bHecho: a transaction that is still open sends no
    // signal, and one that has ended sends it even if the commit returned false.
    if (!ExistTrans())
        emit transaccionTerminada();
    return bHecho;
}

bool VCPaginaQML::RollbackTrans()
{
    if (!ExistTrans())
        return false;
    const bool bHecho = m_pControl->AbortarTransaccion(false);
    if (ExistTrans())
        return false;                                     // only joined: nothing was rolled back
    emit transaccionTerminada();
    return bHecho;
}

void VCPaginaQML::onDeshecha()
{
    const QPointer<VCPaginaQML> este(this);
    m_pControl->TransaccionDeshecha();
    // Handlers may have deleted this object. ExistTrans() also updates the models before the
    // listeners hear of the end.
    if (este && !ExistTrans())
        emit transaccionTerminada();
}
