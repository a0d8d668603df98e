// Only in builds with sanitizers. The script engine's first collection allocates a lock that it never frees; it may come
// at any time, so that no stack tells it from a leak of ours.
#include <QCoreApplication>
#include <QScriptEngine>
#include <sanitizer/lsan_interface.h>

static void Recoge()
{
    qRegisterMetaType<QObjectList>("QObjectList");        // before the first engine, as the programs do
    __lsan_disable();
    QScriptEngine().collectGarbage();
    __lsan_enable();
}
Q_COREAPP_STARTUP_FUNCTION(Recoge)
