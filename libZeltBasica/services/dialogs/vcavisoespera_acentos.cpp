#include "vcavisoespera.h"
#include <QAccessible>
#include <QGuiApplication>
#include <QKeyEvent>
#include <QWindow>
#include <private/qinputmethod_p.h>
#include <qpa/qplatforminputcontext.h>
#include <qpa/qwindowsysteminterface_p.h>

// Qt's own input method combines an accent and the next key at once, for the field that has the focus at this time. Other
// input methods reply later, and would get their own keys again.
static QPlatformInputContext *GetMetodo() { return QInputMethodPrivate::get(QGuiApplication::inputMethod())->platformInputContext(); }
static QPlatformInputContext *GetMetodoDeQt()
{
    QPlatformInputContext *const pMetodo = GetMetodo();
    return pMetodo && pMetodo->objectName() == QLatin1String("QComposeInputContext") ? pMetodo : nullptr;
}

// Lets Qt's input method handle a key just before it is delivered to its field. At all other times the method is told that
// no field accepts accents. True: the method has used the key.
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

// Composed characters would overtake the keys before them. So they are sent again as keys, behind the
// others. True: the event mustn't be delivered.
bool VCAvisoEspera::FiltraCompuesto(QObject *pReceptor, QEvent *pEvento, bool bHayEntradas)
{
    if (pEvento->type() == QEvent::InputMethodQuery && static_cast<QInputMethodQueryEvent *>(pEvento)->queries() == Qt::ImEnabled && !m_bCompone)
        return GetMetodoDeQt();                           // true: no answer, which means that the field accepts no accents
    if (pEvento->type() != QEvent::InputMethod || QThread::currentThread()->loopLevel() == s_nManeja)
        return false;
    const QString szTexto = static_cast<QInputMethodEvent *>(pEvento)->commitString();
    // Other input methods commit the text again if handling it opens a window.
    const bool bDeOtro = !szTexto.isEmpty() && GetMetodo() && !GetMetodoDeQt();
    if (!bDeOtro && !Trabaja() && !bHayEntradas && !QWindowSystemInterfacePrivate::windowSystemEventsQueued())
        return false;
    QWindow *const pFoco = QGuiApplication::focusWindow();
    QInputMethodEvent fin;
    pReceptor->event(&fin);                               // not sendEvent(), which would call this filter again
    for (const uint nLetra : szTexto.toUcs4()) {          // one key for each character: web pages don't accept longer texts
        for (const QEvent::Type e : {QEvent::KeyPress, QEvent::KeyRelease})
            QWindowSystemInterface::handleKeyEvent<QWindowSystemInterface::AsynchronousDelivery>(pFoco, m_nHora, e, 0, {}, QString::fromUcs4(&nLetra, 1));
    }
    return true;
}

// The input method of the GNOME desktop sends keys directly to the window, perhaps during a wait. They are sent again like
// keys from the window system. True: the event mustn't be delivered.
bool VCAvisoEspera::DaLaVuelta(QObject *pReceptor, QEvent *pEvento)
{
    const QEvent::Type e = pEvento->type();
    if ((e != QEvent::ShortcutOverride && e != QEvent::KeyPress && e != QEvent::KeyRelease) || !pReceptor->isWindowType()
        || !pEvento->spontaneous() || QThread::currentThread()->loopLevel() == s_nManeja)
        return false;
    auto const *pTecla = static_cast<QKeyEvent *>(pEvento);
    m_nHora = pTecla->timestamp();
    if (QAccessible::isActive())
        qApp->installEventFilter(this);                   // moves this filter before that of the screen reader, which would take the key
    if (e != QEvent::ShortcutOverride)
        QWindowSystemInterface::handleExtendedKeyEvent(static_cast<QWindow *>(pReceptor), pTecla->timestamp(), e, pTecla->key(),
            pTecla->QInputEvent::modifiers(),             // not QKeyEvent's: it inverts the modifier of keys like Alt
            pTecla->nativeScanCode(), pTecla->nativeVirtualKey(), pTecla->nativeModifiers(), pTecla->text(), pTecla->isAutoRepeat(), ushort(pTecla->count()));
    pEvento->accept();                                    // or the key's shortcut would run at once
    return true;
}
