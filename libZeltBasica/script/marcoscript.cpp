#include "marcoscript.h"
#include "evaluacionscript.h"
#include "model/vcgestormensajes.h"
#include "model/values/vcimagen.h"
#include "protocol/vuser.h"
#include "protocol/vuserlist.h"
#include "registraclase.h"
#include "services/memoria.h"
#include "vckorlanregisterlistobjectforscript.h"
#include "vckorlanrootobjectforscript.h"
#include "vcsqldatabaserun.h"
#include "vobjectinstance.h"
#include "vregister.h"
#include "vsysinfo.h"
#include "vusergroup.h"
#include "vusergrouplist.h"
#include "zevidivadmin.h"
#include <QInputDialog>
#include <QMessageBox>

// --- Dialogs -----------------------------------------------------------------------------------------------------------

static QWidget *GetPadre(QScriptEngine *pMotor)
{
    return isGuiThread() ? qobject_cast<QWidget *>(pMotor->globalObject().property(QStringLiteral("theParentWidget")).toQObject()) : nullptr;
}

static QString Argumento(QScriptContext *pContexto, int n)
{
    return n < pContexto->argumentCount() ? pContexto->argument(n).toString() : QString();
}

static QScriptValue alertJS(QScriptContext *pContexto, QScriptEngine *pMotor)
{
    const QString szTexto = Argumento(pContexto, 0), szTitulo = Argumento(pContexto, 1);
    if (QWidget *pPadre = GetPadre(pMotor))
        QMessageBox::information(pPadre, szTitulo.isEmpty() ? GetGestorMensajes()->GetTitulo() : szTitulo, szTexto);
    else
        GetGestorMensajes()->Send(szTexto, szTitulo, VCGestorMensajes::Informacion, 0);
    return true;
}

static QScriptValue confirmJS(QScriptContext *pContexto, QScriptEngine *pMotor)
{
    return QMessageBox::question(GetPadre(pMotor), Argumento(pContexto, 1), Argumento(pContexto, 0), QMessageBox::Yes | QMessageBox::No) == QMessageBox::Yes;
}

static QScriptValue promptJS(QScriptContext *pContexto, QScriptEngine *pMotor)
{
    return QInputDialog::getText(GetPadre(pMotor), Argumento(pContexto, 2), Argumento(pContexto, 0), QLineEdit::Normal, Argumento(pContexto, 1));
}

// --- Classes -----------------------------------------------------------------------------------------------------------

// Made with theRoot, also without "new"; the engine deletes them.
template <typename Clase>
static QScriptValue ConstructorConRaiz(QScriptContext *pContexto, QScriptEngine *pMotor)
{
    auto *pRaiz = qobject_cast<VCKorlanRootObjectForScript *>(pContexto->argument(0).toQObject());
    return pMotor->newQObject(new VCPuenteScript<Clase>(pRaiz, nullptr), QScriptEngine::ScriptOwnership);
}

template <typename Clase>
static void RegistraConRaiz(QScriptEngine *pMotor, char const *szNombre)
{
    RegistraClaseScript(pMotor, szNombre, Clase::staticMetaObject, ConstructorConRaiz<Clase>);
}

template <void (*pRegistra)(QScriptEngine *)>
static void Registra(QScriptEngine *pMotor, char const *) { pRegistra(pMotor); }

static constexpr struct { char const *szNombre; void (*pRegistra)(QScriptEngine *, char const *); } aImportables[] = {
    {"VQuery", RegistraConRaiz<VQuery>},
    {"VProcess", RegistraConRaiz<VProcess>},
    {"VFinder", RegistraConRaiz<VFinder>},
    {"VImage", Registra<registerVCImagenClass>},
    {"VSqlDatabase", Registra<registerVSqlDatabaseClass>},
};

QStringList getClasesImportables()
{
    QStringList clases;
    for (auto const &clase : aImportables)
        clases.append(QLatin1String(clase.szNombre));
    return clases;
}

QStringList getApisImportables() { return {QStringLiteral("AdminApi")}; }

QScriptValue importClass(QScriptContext *pContexto, QScriptEngine *pMotor)
{
    for (auto const &clase : aImportables) {
        if (Argumento(pContexto, 0) == QLatin1String(clase.szNombre))
            clase.pRegistra(pMotor, clase.szNombre);
    }
    return true;
}

QScriptValue importApi(QScriptContext *pContexto, QScriptEngine *pMotor)
{
    if (Argumento(pContexto, 0) != QLatin1String("AdminApi"))
        return true;
    registerVUserClass(pMotor);
    registerVUserListClass(pMotor);
    registerVUserGroupClass(pMotor);
    registerVUserGroupListClass(pMotor);
    if (ZEvidivAdmin *pAdmin = GetServerAdminForJavaScript()) {
        pMotor->globalObject().setProperty(QStringLiteral("theServerAdmin"), pMotor->newQObject(pAdmin));
        RegistraClaseScript(pMotor, "ZEvidivAdmin", *pAdmin->metaObject());
    }
    return true;
}

// --- Engines -----------------------------------------------------------------------------------------------------------

int RegisterMetaTypes_BasicaLib()
{
    qRegisterMetaType<VCImagen *>("VCImagen*");
    qRegisterMetaType<VRegister *>("VRegister*");
    qRegisterMetaType<VCKorlanRegisterListObjectForScript *>("VCKorlanRegisterListObjectForScript*");
    qRegisterMetaType<VCKorlanRootObjectForScript *>("VCKorlanRootObjectForScript*");
    return qRegisterMetaType<VCSqlDataBaseRun *>("VCSqlDataBaseRun*");
}

void InstalaClasesFormula(QScriptEngine &motor)
{
    RegisterMetaTypes_BasicaLib();
    RegistraConRaiz<VRegister>(&motor, "VRegister");
    registerVSysInfoClass(&motor);
}

void InstalaClasesProceso(QScriptEngine &motor, bool bConDialogos)
{
    InstalaClasesFormula(motor);
    RegistraConRaiz<VCKorlanRegisterListObjectForScript>(&motor, "VRegisterList");
    const auto pon = [&motor](char const *szNombre, QScriptEngine::FunctionSignature pFuncion) {
        motor.globalObject().setProperty(QLatin1String(szNombre), motor.newFunction(pFuncion));
    };
    pon("importClass", importClass);
    pon("importApi", importApi);
    pon("alert", alertJS);
    if (bConDialogos) {
        pon("confirm", confirmJS);
        pon("prompt", promptJS);
    }
}
