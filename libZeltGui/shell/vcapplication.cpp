#include "vcapplication.h"
#include "itemviews/activacion.h"
#include "textorico.h"
#include "vcproxystyle.h"
#include "vcsettings.h"
#include <QAbstractNativeEventFilter>
#include <QAccessibleWidget>
#include <QApplication>
#include <QKeyEvent>
#include <QPointer>
#include <QSessionManager>
#include <QStyleFactory>
#include <QTimer>
#include <QWidget>
#include <QWindow>

VCApplication *g_pTheApplication = nullptr;

VCApplication *GetApplication()
{
    return g_pTheApplication;
}

static bool HayWidgets()
{
    return qobject_cast<QApplication *>(QCoreApplication::instance()) != nullptr;
}

namespace {
// While an event loop excludes user input, Qt delays keys, but handles the Shift key at once: "Ana" would become "ana". So
// this filter marks keys as sent by a program: Qt then reads the Shift key from each key's own event. The filter also notes
// when the user goes to another program, which Qt reports later.
class VCTeclasDeX11 : public QAbstractNativeEventFilter
{
public:
    bool nativeEventFilter(QByteArray const &baTipo, void *pEvento, long *) override
    {
        constexpr quint8 nPulsada = 2, nSoltada = 3, nVuelve = 9, nSeVa = 10, nEnviada = 0x80;
        auto *pTipo = static_cast<quint8 *>(pEvento);
        if (baTipo != "xcb_generic_event_t")
            return false;
        if (*pTipo == nPulsada || *pTipo == nSoltada)
            *pTipo |= nEnviada;
        if (*pTipo == nVuelve || *pTipo == nSeVa)
            qApp->setProperty("enOtroPrograma", *pTipo == nSeVa);
        if (*pTipo == nVuelve && QGuiApplication::modalWindow())
            QGuiApplication::modalWindow()->setFlag(Qt::WindowDoesNotAcceptFocus, false);
        return false;
    }
};
}

// Replaces Qt's own class for scroll areas, which crashes if a screen reader asks for a child that doesn't exist.
static QAccessibleInterface *CreaAccesible(QString const &szClase, QObject *pObjeto)
{
    const bool bConBarras = szClase == QLatin1String("QScrollArea") || szClase == QLatin1String("QAbstractScrollArea");
    return bConBarras ? new QAccessibleWidget(static_cast<QWidget *>(pObjeto)) : nullptr;
}

VCApplication::VCApplication(QString const &szNombre, QObject *pParent) : QObject(pParent)
{
    QCoreApplication::setApplicationName(szNombre);
    QCoreApplication::addLibraryPath(QCoreApplication::applicationDirPath() + QLatin1String("/plugins"));
    if (HayWidgets()) {
        GetNombreCurrentEstilo(m_szEstiloSistema);
        if (!VCSettings().contains(QStringLiteral("Style")))
            QApplication::setStyle(new VCProxyStyle);
        qApp->installEventFilter(this);
        static VCTeclasDeX11 teclas;
        qApp->installNativeEventFilter(&teclas);
        QAccessible::installFactory(CreaAccesible);
        // A desktop that restores its last session would start the client without its server's address.
        connect(qApp, &QGuiApplication::saveStateRequest, this, [](QSessionManager &sesion) { sesion.setRestartHint(QSessionManager::RestartNever); });
    }
    g_pTheApplication = this;
}

VCApplication::~VCApplication()
{
    g_pTheApplication = nullptr;
}

// True: the object belongs to a web page. Pages must get Alt with a letter: it may be a shortcut
// there, and their fields don't insert the letter.
static bool EstaEnPaginaWeb(QObject const *pObjeto)
{
    while (pObjeto && !pObjeto->inherits("QWebEngineView"))
        pObjeto = pObjeto->parent();
    return pObjeto;
}

// Makes a tip plain text if it names a device or a pipe, which Qt would open. Scripts
// compose some tips from records' texts.
static void RevisaTip(QWidget *pWidget)
{
    if (NombraDispositivos(pWidget->toolTip()))
        pWidget->setToolTip(TalCual(pWidget->toolTip()));
}

// Letters typed in a list within a second form one search text. After Return, Tab or an arrow key a new text begins, so
// that each scanned code is a text of its own.
static void SigueLoTecleado(int nTecla, QString const &szTexto)
{
    static bool bSigue = false;
    QApplication::setKeyboardInputInterval(bSigue ? nMsTecleando : 0);
    if (nTecla == Qt::Key_Backspace)                      // removes a letter, if there is one
        return;
    if (nTecla >= Qt::Key_Escape && nTecla <= Qt::Key_PageDown)
        bSigue = false;
    else if (!szTexto.isEmpty())
        bSigue = true;
}

// Corrects some reactions of Qt. At the end it ignores Alt with a letter that no menu has used: otherwise a field would
// insert the letter in place of the selected text.
bool VCApplication::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    if (pEvento->type() == QEvent::ToolTipChange && pObjeto->isWidgetType())
        RevisaTip(static_cast<QWidget *>(pObjeto));
    if (pEvento->type() == QEvent::InputMethod)
        SigueLoTecleado(0, static_cast<QInputMethodEvent *>(pEvento)->commitString());
    // Qt asks for the keyboard focus for each modal window, even if the user is in another program. Then the
    // window doesn't accept the focus for a moment.
    auto *const pDetras = pEvento->type() == QEvent::WindowBlocked ? qobject_cast<QWindow *>(pObjeto) : nullptr;
    if (pDetras && pDetras->isVisible() && !(pDetras->flags() & Qt::WindowDoesNotAcceptFocus) && qApp->property("enOtroPrograma").toBool()) {
        QWindow *const pModal = QGuiApplication::modalWindow();
        pModal->setFlag(Qt::WindowDoesNotAcceptFocus);
        const int nPlazo = pDetras->isExposed() ? 2000 : 200;     // hidden: the user may soon be back on this desktop
        QTimer::singleShot(nPlazo, pModal, [pModal] { pModal->setFlag(Qt::WindowDoesNotAcceptFocus, false); });
    }
    // When the modal window appears, the window manager has decided which window gets the focus.
    if (pEvento->type() == QEvent::Expose && pObjeto == QGuiApplication::modalWindow())
        QGuiApplication::modalWindow()->setFlag(Qt::WindowDoesNotAcceptFocus, false);
    // The parent of the clicked widget: the widget itself may disappear by the click, as a tab does by its close button.
    // For a click outside an open popup, which only the popup gets, it is the active window.
    static QPointer<QWidget> pAlrededor;
    if (auto *const p = pEvento->type() == QEvent::MouseButtonPress ? qobject_cast<QWidget *>(pObjeto) : nullptr)
        pAlrededor = !p->isWindow() ? p->parentWidget() : p->windowType() == Qt::Popup ? QApplication::activeWindow() : p;
    if (pEvento->type() == QEvent::MouseButtonDblClick && pObjeto->inherits("QWidgetWindow"))
        return !pAlrededor || !pAlrededor->isVisible();   // the first click has closed its window: the second isn't for the next one
    if (pEvento->type() != QEvent::KeyPress || !pObjeto->isWidgetType())
        return false;
    auto const *pTecla = static_cast<QKeyEvent *>(pEvento);
    if (!static_cast<QWidget *>(pObjeto)->window()->graphicsProxyWidget())  // else the graphics view has counted the key
        SigueLoTecleado(pTecla->key(), pTecla->text());
    if (!static_cast<QWidget *>(pObjeto)->testAttribute(Qt::WA_InputMethodEnabled))
        return false;
    const bool bSoloAlt = (pTecla->modifiers() & (Qt::AltModifier | Qt::ControlModifier)) == Qt::AltModifier;       // both: AltGr
    if (!bSoloAlt || pTecla->text().isEmpty() || !pTecla->text().at(0).isPrint() || EstaEnPaginaWeb(pObjeto))
        return false;
    pEvento->ignore();
    return true;
}

void VCApplication::OnInitMain()
{
    QCoreApplication::setAttribute(Qt::AA_EnableHighDpiScaling);
    QCoreApplication::setAttribute(Qt::AA_UseHighDpiPixmaps);
    // On Wayland each new window takes the keyboard focus: a user who is typing would press
    // its button "Detener". So X11 is preferred.
    if (!qEnvironmentVariableIsEmpty("WAYLAND_DISPLAY") && qEnvironmentVariableIsEmpty("QT_QPA_PLATFORM"))
        qputenv("QT_QPA_PLATFORM", "xcb;wayland");
    // GNOME's input method replies to each key before the next one is handled. Otherwise it would
    // return keys later, perhaps when their window has closed.
    qputenv("IBUS_ENABLE_SYNC_MODE", "1");
}

void VCApplication::GetNombreCurrentEstilo(QString &szEstilo) const
{
    const QString szObjeto = QApplication::style()->objectName();
    const QStringList aEstilos = QStyleFactory::keys().filter(szObjeto, Qt::CaseInsensitive);
    for (QString const &szClave : aEstilos)          // "windows" is also part of "WindowsVista"
        if (aEstilos.size() == 1 || szClave.compare(szObjeto, Qt::CaseInsensitive) == 0)
            szEstilo = szClave;
}

bool VCApplication::SetCurrentEstilo(QString const &szEstilo, bool bSistemaSiFalla)
{
    QString szActual;
    GetNombreCurrentEstilo(szActual);
    m_bEstiloSistema = false;
    // The platform's style may have the same name without being wrapped in a VCProxyStyle yet.
    if (szEstilo == szActual && dynamic_cast<VCProxyStyle *>(QApplication::style()))
        return false;
    if (QStyle *pEstilo = QStyleFactory::create(szEstilo)) {
        QApplication::setStyle(new VCProxyStyle(pEstilo));
        return true;
    }
    if (bSistemaSiFalla)
        SetCurrentEstiloSistema();
    return false;
}

bool VCApplication::SetCurrentEstiloSistema()
{
    QString szActual;
    GetNombreCurrentEstilo(szActual);
    m_bEstiloSistema = true;
    if (m_szEstiloSistema == szActual) {
        QApplication::setStyle(new VCProxyStyle);
        return false;
    }
    QStyle *pEstilo = QStyleFactory::create(m_szEstiloSistema);
    if (!pEstilo)
        return false;
    QApplication::setStyle(new VCProxyStyle(pEstilo));
    return true;
}

void VCApplication::LoadSettings()
{
    if (!HayWidgets())
        return;
    const VCSettings settings;
    const QString szEstilo = settings.value(QStringLiteral("Style"), QStringLiteral("Fusion")).toString();
    m_bEstiloSistema = settings.value(QStringLiteral("IsTheSystemStyle"), m_bEstiloSistema).toBool();
    if (m_bEstiloSistema)
        SetCurrentEstiloSistema();
    else
        SetCurrentEstilo(szEstilo, true);
}

void VCApplication::SaveSettings()
{
    if (!HayWidgets())
        return;
    QString szEstilo;
    GetNombreCurrentEstilo(szEstilo);
    VCSettings settings;
    settings.setValue(QStringLiteral("Style"), szEstilo);
    settings.setValue(QStringLiteral("IsTheSystemStyle"), m_bEstiloSistema);
}

QColor VCApplication::GetColorApp(EColorApp eColor) const
{
    switch (eColor) {
    case eColorEnlace:
    case eColorSeleccion:
        return Qt::blue;
    case eColorTexto:
    case eColorTextoAlterno:
        return Qt::black;
    case eColorFondo:
    case eColorTextoSeleccion:
        return Qt::white;
    default:
        return QColor();
    }
}

bool VCApplication::CheckArg(QString const &szPrefijo, QString const &szArgumento, QString &szValor)
{
    if (!szArgumento.startsWith(szPrefijo))
        return false;
    szValor = szArgumento.mid(szPrefijo.size()).remove(QLatin1Char('"'));
    return true;
}
