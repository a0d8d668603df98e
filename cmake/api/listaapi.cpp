// Writes the list of completions for the script editor: a line "Class::member(parameters)"
// for each name that scripts can use.
#include "ficheros.h"
#include "script/admin/zevidivadmin.h"
#include "script/marcoscript.h"
#include "script/records/vckorlanregisterlistobjectforscript.h"
#include "script/records/vregister.h"
#include "script/values/vbytearrayprototype.h"
#include "script/values/vfontprototype.h"
#include "scripts/enlacescripts.h"
#include "scripts/vckorlanappclientobjectforscript.h"
#include "scripts/vckorlanmainwindowforscript.h"
#include "scripts/vckorlanrootpvcobjectforscript.h"
#include "services/http/vchttprequest.h"
#include "services/http/vchttpresponse.h"
#include <QApplication>
#include <QMetaMethod>
#include <QScriptEngine>
#include <QScriptValueIterator>
#include <QWidget>
#include <set>

using Entradas = std::set<QByteArray>;

// Objects that scripts only have in a running application, and the prototypes of value classes.
static const std::pair<char const *, QMetaObject const *> aObjetos[] = {
    {"theApp", &VCKorlanAppClientObjectForScript::staticMetaObject},
    {"theRoot", &VCKorlanRootPVCObjectForScript::staticMetaObject},
    {"theMainWindow", &VCKorlanMainWindowForScript::staticMetaObject},
    {"theRegister", &VCKorlanObjectForScript::staticMetaObject},
    {"theRegisterIn", &VRegister::staticMetaObject},
    {"theRegisterOut", &VRegister::staticMetaObject},
    {"theRegisterListIn", &VCKorlanRegisterListObjectForScript::staticMetaObject},
    {"theRegisterListOut", &VCKorlanRegisterListObjectForScript::staticMetaObject},
    {"theRequest", &VCHttpRequest::staticMetaObject},
    {"theResponse", &VCHttpResponse::staticMetaObject},
    {"theServerAdmin", &ZEvidivAdmin::staticMetaObject},
    {"theSender", &QWidget::staticMetaObject},
    {"VByteArray", &VByteArrayPrototype::staticMetaObject},
    {"VFont", &VFontPrototype::staticMetaObject},
};

// Returns "()" for a method without parameters. Types and names have the same positions in both
// lists, and an unnamed parameter has an empty name.
static QByteArray Parametros(QMetaMethod const &metodo)
{
    QByteArrayList parametros = metodo.parameterTypes();
    // Replacing "::" leaves the one after the class name as the only one in the line: Qt::Key with
    // the name k becomes "Qt_Key k". trimmed() removes the space that an empty name leaves.
    for (int n = 0; n < parametros.size(); n++)
        parametros[n] = (parametros[n].replace("::", "_") + ' ' + metodo.parameterNames().at(n)).trimmed();
    return '(' + parametros.join(", ") + ')';
}

// Adds the methods and properties of a class, without those that all objects and widgets
// inherit: theSender lists the latter once.
static void AddMiembros(Entradas &entradas, QByteArray const &baNombre, QMetaObject const *pMeta)
{
    // False for QWidget itself, so that theSender is compared with QObject and does list what
    // widgets have in common.
    const bool bWidget = pMeta != &QWidget::staticMetaObject && pMeta->inherits(&QWidget::staticMetaObject);
    QMetaObject const &comun = bWidget ? QWidget::staticMetaObject : QObject::staticMetaObject;
    const QByteArray baPrefijo = baNombre + "::";
    // Qt numbers inherited methods first, so starting at the count of the common base skips
    // exactly its methods. This needs comun to be a base of pMeta, or pMeta itself.
    for (int n = comun.methodCount(); n < pMeta->methodCount(); n++) {
        const QMetaMethod metodo = pMeta->method(n);
        // True: scripts get the property of this name instead of the method.
        const bool bTapado = pMeta->indexOfProperty(metodo.name()) >= QObject::staticMetaObject.propertyCount();
        // Cloned marks the shorter forms that moc adds for default arguments; only the full
        // signature is listed. Real overloads differ in their parameters and all stay.
        if (metodo.access() == QMetaMethod::Public && !(metodo.attributes() & QMetaMethod::Cloned) && !bTapado)
            entradas.insert(baPrefijo + metodo.name() + Parametros(metodo));
    }
    // Properties have no parentheses, which tells them from methods in the list.
    for (int n = comun.propertyCount(); n < pMeta->propertyCount(); n++)
        entradas.insert(baPrefijo + pMeta->property(n).name());
}

static void AddEnumeraciones(Entradas &entradas, QByteArray const &baNombre, QMetaObject const *pMeta)
{
    // Starts at 0, unlike the members, so enumerations of base classes are included. The keys hang
    // directly from the class, without the name of the enumeration.
    for (int n = 0; n < pMeta->enumeratorCount(); n++) {
        for (int nClave = 0; nClave < pMeta->enumerator(n).keyCount(); nClave++)
            entradas.insert(baNombre + "::" + pMeta->enumerator(n).key(nClave));
    }
}

static void AddGlobales(Entradas &entradas)
{
    QScriptEngine motor;
    // A bare engine for comparison: what its global object has too, such as Math, belongs to the
    // language and not to the application.
    const QScriptEngine desnudo;
    // The classes and objects must be installed before the global object is walked below, and so
    // must the imports, because the list holds only what is there by then.
    InstalaClasesProceso(motor, nullptr, true);
    ProcesadorClient_ConectarObjetosFromPlanoToJavaScript(nullptr, motor);
    for (QString const &szClase : getClasesImportables())
        motor.evaluate(QStringLiteral("importClass('%1')").arg(szClase));
    for (QString const &szApi : getApisImportables())
        motor.evaluate(QStringLiteral("importApi('%1')").arg(szApi));
    for (QScriptValueIterator it(motor.globalObject()); it.hasNext();) {
        it.next();
        // Not null for a class exposed through its meta-object: it gives members and enumerations.
        // Other globals give just their name.
        if (QMetaObject const *pMeta = it.value().toQMetaObject()) {
            AddMiembros(entradas, it.name().toLatin1(), pMeta);
            AddEnumeraciones(entradas, it.name().toLatin1(), pMeta);
        } else if (!desnudo.globalObject().property(it.name()).isValid()) {
            entradas.insert(it.name().toLatin1());
        }
    }
}

int main(int argc, char *argv[])
{
    const QApplication app(argc, argv);
    Entradas entradas;
    AddGlobales(entradas);
    // The constants of this class are listed under VApp, while aObjetos lists its members under
    // theApp.
    AddEnumeraciones(entradas, "VApp", &VCKorlanAppClientObjectForScript::staticMetaObject);
    for (auto const &[pszNombre, pMeta] : aObjetos)
        AddMiembros(entradas, pszNombre, pMeta);
    QByteArray baLista;
    // The set is sorted and has no duplicates, so the order of the lines doesn't depend on the
    // order in which the names were added.
    for (QByteArray const &baEntrada : entradas)
        baLista += baEntrada + '\n';
    // The exit status tells the caller whether the list was written.
    return EscribeFichero(app.arguments().value(1), baLista) ? 0 : 1;
}
