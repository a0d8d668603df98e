/*
 * Builds a long script of pseudo-random calls on the script classes from a seed, and runs it to
 * see that the program survives. Each round prepares a box in memory and an application object
 * over it, then works in a temporary folder, since the calls may write files. The script returns a
 * text that starts with a number, from which the test tells that it got far enough.
 */
#include "azar.h"
#include "scriptalazar.h"
#include "scriptsprueba.h"
#include "script/edit/vckorlanappeditobjectforscript.h"
#include "script/marcoscript.h"
#include <QTemporaryDir>

// Random calls in a script may only cause script errors. TRAZA=1 in the environment prints the calls.
class tst_ScriptsAlAzar : public ScriptsPrueba
{
    Q_OBJECT
private slots:
    void init();
    void cleanup();
    void llamadas_data() { AlAzar::Rondas(4); }
    void llamadas();

private:
    std::unique_ptr<VCKorlanAppEditObjectForScript> m_pApp;
};

void tst_ScriptsAlAzar::init()
{
    Prepara();
    m_pApp = std::make_unique<VCKorlanAppEditObjectForScript>(m_tabla->pCaja, nullptr);
    SetAppGlobalForJavaScript(m_pApp.get());
}

void tst_ScriptsAlAzar::cleanup()
{
    // The global pointer is cleared before Recoge(), because m_pApp was built over the box of
    // m_tabla.
    SetAppGlobalForJavaScript(nullptr);
    Recoge();
}

void tst_ScriptsAlAzar::llamadas()
{
    QFETCH(quint32, semilla);
    const QTemporaryDir carpeta;
    QDir::setCurrent(carpeta.path());
    qputenv("HOME", carpeta.path().toLocal8Bit());
    // The + 1 keeps round 0 from starting with a zero: seeds 0 and 1 become 7919 and 15838.
    const QByteArray baScript = "var semilla = " + QByteArray::number((semilla + 1) * 7919) + ";\n"
        "var textos = ['', 'x', 'N', 'NOMBRE', 'FECHA', 'DATOS', 'DATOS/FICHAS', 'DATOS/P', 'f.js', '#N + 1', '12', '31/12/1999', 'a,b', '<a/>'];\n"
        "['VSqlDatabase', 'VQuery', 'VProcess', 'VFinder', 'VXmlReader', 'VXmlWriter', 'VDir', 'VFile', 'VTextFile', 'VImage', 'XMLHttpRequest', 'VSettings',"
        " 'VProjectInfo', 'VBankItemInfo'].forEach(function (c) { importClass(c); });\n"
        "importApi('AdminApi');\n"
        // The script may start itself: then the file "corre" exists, and it does nothing.
        "var marca = new VTextFile('corre'), pasos = marca.open(1) ? 0 : 700; marca.close(); marca.open(2); marca.close();\n"
        "var r = new VRegister(theRoot), l = new VRegisterList(theRoot); r.setTable('DATOS/FICHAS'); l.setTable('DATOS/FICHAS'); theRoot.beginTrans('azar');\n"
        "var cosas = [theRoot, r, l, theApp, new VQuery(theRoot), new VProcess(theRoot), new VFinder(theRoot), new VXmlReader, new VXmlWriter,"
        " new VDir('.'), new VFile('x'), new VTextFile('x'), new VImage, new VSettings('x', 'y'), new VProjectInfo, new VByteArray(5), new VFont, new VUserGroup];\n"
        + (qEnvironmentVariableIsSet("TRAZA") ? "var traza = 1;\n" : "") + ScriptAlAzar();
    const QString szResultado = Corre(baScript);
    // Takes the digits at the start of the result. A text that begins otherwise, such as an error
    // message, gives an empty first part, which counts as 0 and fails.
    QVERIFY2(szResultado.split(QRegularExpression("\\D")).first().toInt() > 100, qPrintable(szResultado));
}

QTEST_MAIN(tst_ScriptsAlAzar)
#include "tst_scriptsalazar.moc"
