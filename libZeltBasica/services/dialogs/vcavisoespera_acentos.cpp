#include "vcavisoespera.h"
#include <QGuiApplication>
#include <QKeyEvent>
#include <private/qinputmethod_p.h>
#include <qpa/qplatforminputcontext.h>
#include <qpa/qwindowsysteminterface_p.h>

// Qt's own method makes one letter of an accent and the next key as they arrive, for the field that has the focus then. Others answer
// later, and would be given their own keys again.
static QPlatformInputContext *GetMetodoDeQt()
{
    QPlatformInputContext *const pMetodo = QInputMethodPrivate::get(QGuiApplication::inputMethod())->platformInputContext();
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
    if (pEvento->type() != QEvent::InputMethod || QThread::currentThread()->loopLevel() == s_nManeja
        || (!Trabaja() && !bHayEntradas && !QWindowSystemInterfacePrivate::windowSystemEventsQueued()))
        return false;
    QWindow *const pFoco = QGuiApplication::focusWindow();
    QInputMethodEvent fin;
    pReceptor->event(&fin);                               // sendEvent() would come back here
    const QString szTexto = static_cast<QInputMethodEvent *>(pEvento)->commitString();
    for (const QEvent::Type e : {QEvent::KeyPress, QEvent::KeyRelease}) {
        if (!szTexto.isEmpty())
            QWindowSystemInterface::handleKeyEvent<QWindowSystemInterface::AsynchronousDelivery>(pFoco, e, 0, {}, szTexto);
    }
    return true;
}
