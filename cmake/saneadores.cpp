// Only for builds with sanitizers. The first garbage collection of a script engine allocates a lock that is never freed. So
// one runs here, without leak detection: if it came later, its stack would look like a leak of our own.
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
