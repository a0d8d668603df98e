#include "marcoscript.h"
#include "model/values/vcimagen.h"
#include "model/vcgestormensajes.h"
#include "protocol/sockets/vsslcertificate.h"
#include "protocol/sockets/vsslcipher.h"
#include "protocol/users/vuser.h"
#include "protocol/users/vuserlist.h"
#include "registraclase.h"
#include "script/admin/vsysinfo.h"
#include "script/admin/vusergroup.h"
#include "script/admin/vusergrouplist.h"
#include "script/admin/zevidivadmin.h"
#include "script/info/vcinfobankitemforscript.h"
#include "script/info/vcinfoobjectforscript.h"
#include "script/info/vcinfoprojectforscript.h"
#include "script/io/vcsqldatabaserun.h"
#include "script/io/vdir.h"
#include "script/io/vfile.h"
#include "script/io/vfileinfo.h"
#include "script/io/vsettings.h"
#include "script/io/vtextfile.h"
#include "script/io/vxmlreader.h"
#include "script/io/vxmlwriter.h"
#include "script/io/xmlhttprequestclass.h"
#include "script/records/vckorlanregisterlistobjectforscript.h"
#include "script/records/vregister.h"
#include "script/values/vbytearrayclass.h"
#include "script/values/vfontclass.h"
#include "services/memoria.h"
#include "vckorlanapplicationobjectforscript.h"
#include "vckorlanrootobjectforscript.h"
#include "vobjectinstance.h"
#include <QInputDialog>
#include <QMessageBox>
#include <atomic>

// --- Dialogs -----------------------------------------------------------------------------------------------------------

static QWidget *GetPadre(QScriptEngine *pMotor)
{
    const QScriptValue padre = pMotor->globalObject().property(QStringLiteral("theParentWidget"));
    return isGuiThread() ? qobject_cast<QWidget *>(ObjetoDeScript(padre)) : nullptr;
}

static QScriptValue alertJS(QScriptContext *pContexto, QScriptEngine *pMotor)
{
    const QString szTexto = TextoDeArgumento(pContexto, 0), szTitulo = TextoDeArgumento(pContexto, 1);
    if (QWidget *pPadre = GetPadre(pMotor))
        QMessageBox::information(pPadre, szTitulo.isEmpty() ? GetGestorMensajes()->GetTitulo() : szTitulo, szTexto);
    else
        GetGestorMensajes()->Send(szTexto, szTitulo, VCGestorMensajes::Informacion, 0);
    return true;
}

static QScriptValue confirmJS(QScriptContext *pContexto, QScriptEngine *pMotor)
{
    return QMessageBox::question(GetPadre(pMotor), TextoDeArgumento(pContexto, 1), TextoDeArgumento(pContexto, 0),
                                 QMessageBox::Yes | QMessageBox::No) == QMessageBox::Yes;
}

static QScriptValue promptJS(QScriptContext *pContexto, QScriptEngine *pMotor)
{
    return QInputDialog::getText(GetPadre(pMotor), TextoDeArgumento(pContexto, 2), TextoDeArgumento(pContexto, 0), QLineEdit::Normal,
                                 TextoDeArgumento(pContexto, 1));
}

// --- Classes -----------------------------------------------------------------------------------------------------------

template <typename Clase>
static void RegistraConRaiz(QScriptEngine *pMotor, char const *szNombre)
{
    RegistraClaseScript(pMotor, szNombre, Clase::staticMetaObject, ConstructorScriptSobre<Clase, VCKorlanRootObjectForScript>);
}

template <void (*pRegistra)(QScriptEngine *)>
static void Registra(QScriptEngine *pMotor, char const *) { pRegistra(pMotor); }

namespace {
struct VCClaseImportable
{
    char const *szNombre;
    void (*pRegistra)(QScriptEngine *, char const *);
    bool bOfrecida = true;                                // true: the script editor offers it
};
}

static constexpr VCClaseImportable aImportables[] = {
    {"VQuery", RegistraConRaiz<VQuery>},
    {"VProcess", RegistraConRaiz<VProcess>},
    {"VFinder", RegistraConRaiz<VFinder>},
    {"VXmlReader", Registra<registerVXmlReaderClass>},
    {"VXmlWriter", Registra<registerVXmlWriterClass>},
    {"VDir", Registra<registerVDirClass>},
    {"VFile", Registra<registerVFileClass>},
    {"VTextFile", Registra<registerVTextFileClass>},
    {"VImage", Registra<registerVCImagenClass>},
    {"XMLHttpRequest", Registra<registerXMLHttpRequestClass>},
    {"VSqlDatabase", Registra<registerVSqlDatabaseClass>},
    {"VSettings", Registra<registerVSettingsClass>},
    {"VProjectInfo", Registra<registerVProjectInfoClass>, false},
    {"VBankItemInfo", Registra<registerVBankItemInfoClass>, false},
};

QStringList getClasesImportables()
{
    QStringList clases;
    for (auto const &clase : aImportables) {
        if (clase.bOfrecida)
            clases.append(QLatin1String(clase.szNombre));
    }
    return clases;
}

QStringList getApisImportables() { return {QStringLiteral("AdminApi")}; }

QScriptValue importClass(QScriptContext *pContexto, QScriptEngine *pMotor)
{
    for (auto const &clase : aImportables) {
        if (TextoDeArgumento(pContexto, 0) == QLatin1String(clase.szNombre))
            clase.pRegistra(pMotor, clase.szNombre);
    }
    return true;
}

QScriptValue importApi(QScriptContext *pContexto, QScriptEngine *pMotor)
{
    if (TextoDeArgumento(pContexto, 0) != QLatin1String("AdminApi"))
        return true;
    registerVUserClass(pMotor);
    registerVUserListClass(pMotor);
    registerVUserGroupClass(pMotor);
    registerVUserGroupListClass(pMotor);
    if (ZEvidivAdmin *pAdmin = GetServerAdminForJavaScript()) {
        PonGlobalScript(*pMotor, "theServerAdmin", pAdmin);
        RegistraClaseScript(pMotor, "ZEvidivAdmin", *pAdmin->metaObject());
    }
    return true;
}

// --- Engines -----------------------------------------------------------------------------------------------------------

static std::atomic<VCKorlanApplicationObjectForScript *> g_pAppScript {nullptr};

void SetAppGlobalForJavaScript(VCKorlanApplicationObjectForScript *pApp) { g_pAppScript = pApp; }
VCKorlanApplicationObjectForScript *GetAppGlobalForJavaScript() { return g_pAppScript; }

template <typename... Clases>
static int RegistraPunteros() { return (qRegisterMetaType<Clases *>(), ...); }

int RegisterMetaTypes_BasicaLib()
{
    qRegisterMetaType<VCIdentificadorPrimario>();
    // QML doesn't know the type by this name. Script engines register it, too.
    if (!QMetaType::type("QObjectList"))
        qRegisterMetaType<QObjectList>("QObjectList");
    return RegistraPunteros<VCImagen, VCInfoTableObjectForScript, VCInfoObjectForScript, VCInfoProjectForScript, VCKorlanObjectForScript,
                            VRegister, VCKorlanRegisterListObjectForScript, VCKorlanRootObjectForScript,
                            VCKorlanApplicationObjectForScript, VQuery, VFinder, VProcess, VXmlWriter, VXmlReader, VDir, VFileInfo,
                            VFile, VTextFile, VSysInfo, VUser, VUserList, VUserGroup, VUserGroupList, VSslCipher, VSslCertificate,
                            VCSqlDataBaseRun>();
}

void InstalaAppScript(QScriptEngine &motor, VCKorlanApplicationObjectForScript *pApp)
{
    if (pApp) {
        PonGlobalScript(motor, "theApp", pApp);
        RegistraClaseScript(&motor, "VApp", *pApp->metaObject());
    }
}

void InstalaClasesFormula(QScriptEngine &motor)
{
    RegisterMetaTypes_BasicaLib();
    RegistraConRaiz<VRegister>(&motor, "VRegister");
    registerVProjectInfoClass(&motor);
    registerVObjectInfoClass(&motor);
    registerVTableInfoClass(&motor);
    registerVSysInfoClass(&motor);
}

void InstalaClasesProceso(QScriptEngine &motor, VCKorlanApplicationObjectForScript *pApp, bool bConDialogos)
{
    registerVByteArrayClass(&motor);
    registerVFontClass(&motor);
    InstalaClasesFormula(motor);
    InstalaAppScript(motor, pApp);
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
