#include "vcavisoespera.h"
#include <QAccessible>
#include <QGuiApplication>
#include <QKeyEvent>
#include <QWindow>
#include <private/qinputmethod_p.h>
#include <qpa/qplatforminputcontext.h>
#include <qpa/qwindowsysteminterface_p.h>

// Qt's own method makes one letter of an accent and the next key as they arrive, for the field that has the focus then. Others answer
// later, and would be given their own keys again.
static QPlatformInputContext *GetMetodo() { return QInputMethodPrivate::get(QGuiApplication::inputMethod())->platformInputContext(); }
static QPlatformInputContext *GetMetodoDeQt()
{
    QPlatformInputContext *const pMetodo = GetMetodo();
    return pMetodo && pMetodo->objectName() == QLatin1String("QComposeInputContext") ? pMetodo : nullptr;
}

// So it hears that no field takes accents, but for the moment before a key reaches its own. True: it has taken the key.
bool VCAvisoEspera::Compone(QKeyEvent const &tecla)
{
    QPlatformInputContext *const pMetodo = GetMetodoDeQt();
    if (!pMetodo)
        return false;
    m_bCompone = true;
    QGuiApplication::inputMethod()->update(Qt::ImEnabled);
    m_bCompone = false;
    const bool bTomada = pMetodo->filterEvent(&tecla);
    QGuiApplication::inputMethod()->update(Qt::ImEnabled);
    return bTomada;
}

// Composed characters overtake the keys before them.
bool VCAvisoEspera::FiltraCompuesto(QObject *pReceptor, QEvent *pEvento, bool bHayEntradas)
{
    if (pEvento->type() == QEvent::InputMethodQuery && static_cast<QInputMethodQueryEvent *>(pEvento)->queries() == Qt::ImEnabled && !m_bCompone)
        return GetMetodoDeQt();                           // without an answer it is no
    if (pEvento->type() != QEvent::InputMethod || QThread::currentThread()->loopLevel() == s_nManeja)
        return false;
    const QString szTexto = static_cast<QInputMethodEvent *>(pEvento)->commitString();
    const bool bDeOtro = !szTexto.isEmpty() && GetMetodo() && !GetMetodoDeQt();        // it would commit it again if that opened a window
    if (!bDeOtro && !Trabaja() && !bHayEntradas && !QWindowSystemInterfacePrivate::windowSystemEventsQueued())
        return false;
    QWindow *const pFoco = QGuiApplication::focusWindow();
    QInputMethodEvent fin;
    pReceptor->event(&fin);                               // sendEvent() would come back here
    for (const uint nLetra : szTexto.toUcs4()) {          // a web page can't bear keys with a long text
        for (const QEvent::Type e : {QEvent::KeyPress, QEvent::KeyRelease})
            QWindowSystemInterface::handleKeyEvent<QWindowSystemInterface::AsynchronousDelivery>(pFoco, m_nHora, e, 0, {}, QString::fromUcs4(&nLetra, 1));
    }
    return true;
}

// GNOME's method hands keys to the window itself, perhaps in the middle of a wait: they come again, as from the window system.
bool VCAvisoEspera::DaLaVuelta(QObject *pReceptor, QEvent *pEvento)
{
    const QEvent::Type e = pEvento->type();
    if ((e != QEvent::ShortcutOverride && e != QEvent::KeyPress && e != QEvent::KeyRelease) || !pReceptor->isWindowType()
        || !pEvento->spontaneous() || QThread::currentThread()->loopLevel() == s_nManeja)
        return false;
    auto const *pTecla = static_cast<QKeyEvent *>(pEvento);
    m_nHora = pTecla->timestamp();
    if (QAccessible::isActive())
        qApp->installEventFilter(this);                   // before the screen reader's, which would take the key itself
    if (e != QEvent::ShortcutOverride)
        QWindowSystemInterface::handleExtendedKeyEvent(static_cast<QWindow *>(pReceptor), pTecla->timestamp(), e, pTecla->key(),
            pTecla->QInputEvent::modifiers(),             // its own turn round what Alt and its like say of themselves
            pTecla->nativeScanCode(), pTecla->nativeVirtualKey(), pTecla->nativeModifiers(), pTecla->text(), pTecla->isAutoRepeat(), ushort(pTecla->count()));
    pEvento->accept();                                    // or its command would run at once
    return true;
}
