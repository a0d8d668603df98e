// The same scripts run by the client and by the server, in zones with summer time and in several languages.
#include "catalogue/processes/proceso.h"
#include "ensayo.h"
#include "libZeltBasica/script/scriptalazar.h"
#include "processes/vcrunvariables.h"
#include "script/marcoscript.h"
#include "scripts/vckorlanappclientobjectforscript.h"
#include <QApplication>
#include <QScopeGuard>
#include <ctime>

using T = EMITipoMapObjeto;

// Each date is written, read back and compared by what the script sees; some are stored.
static const QByteArray baFechas = R"(
var r = new VRegister(theRoot), malas = [], escritas = {};
r.setTable('TALLERDAT/DIAS');
function lee(f) { return [f.getFullYear(), f.getMonth(), f.getDate()].join('-'); }
function hora(f) { return lee(f) + ' ' + f.getHours() + ':' + f.getMinutes(); }
theRoot.beginTrans('fechas');
for (var n = 0; n < 73414 && malas.length < 5; n += 13) {
    var f = new Date(1900, 0, 1 + n, 12, 30);
    r.setField('FECHA', f); r.setField('HORA', f);
    if (lee(r.fieldToDate('FECHA')) != lee(f) || r.fieldToTime('HORA').toString() == '') malas.push(lee(f));
    if (n % 611 == 0) {
        r.setField('MOMENTO', f);
        if (!r.addRegister()) malas.push(r.errorMessage());
        escritas[r.fieldToString('ID')] = f;
    }
}
if (!theRoot.commitTrans()) malas.push('commit');
var dias = new VRegisterList(theRoot), leidas = 0;
dias.setTable('TALLERDAT/DIAS'); dias.load('ID', []);
for (var i = 0; i < dias.size(); i++) {
    var d = dias.readAt(i), f = escritas[d.fieldToString('ID')];
    if (!f) continue;
    leidas++;
    if (lee(d.fieldToDate('FECHA')) != lee(f)) malas.push('stored ' + lee(f));
    if (f.getFullYear() >= 1970 && hora(d.fieldToDateTime('MOMENTO')) != hora(f)) malas.push('moment ' + hora(f) + ' ' + hora(d.fieldToDateTime('MOMENTO')));
}
leidas + ' ' + malas.slice(0, 5).join())";

// TEXTO: the seed, and a folder where it can do no harm.
static const QByteArray baAlAzar = R"(
var semilla = parseInt(theRoot.varToString('TEXTO')), pasos = 800;
theApp.setCurrentPath(theRoot.varToString('TEXTO').replace(/^\d+ /, ''));
var textos = ['', 'x', 'ID', 'NAME', 'CUENTAS', 'APUNTES', 'TALLERDAT', 'TALLERDAT/CUENTAS', 'TALLERDAT/APUNTES', 'TALLER/ANOTA', 'TALLERDAT/LLEGADAS', '#ID + 1', '1', '31/12/1999'];
['VQuery', 'VProcess', 'VFinder', 'VXmlReader', 'VXmlWriter', 'VDir', 'VTextFile', 'VImage', 'VSettings', 'VSqlDatabase'].forEach(function (c) { importClass(c); });
var r = new VRegister(theRoot), a = new VRegister(theRoot), l = new VRegisterList(theRoot);
r.setTable('TALLERDAT/CUENTAS'); a.setTable('TALLERDAT/APUNTES'); l.setTable('TALLERDAT/CUENTAS'); l.load('ID', []); theRoot.beginTrans('azar');
r.readFirstRegister('ID');
var cosas = [theRoot, r, a, l, theApp, new VQuery(theRoot), new VProcess(theRoot), new VFinder(theRoot), new VXmlWriter, new VDir('.'), new VTextFile('x'), new VImage, l.readAt(0), theApp.mainProjectInfo()];
)";

static void ConScripts(VCMapCaja *pDatos, VCMapCaja *pAplicacion)
{
    VCMapObjeto *pDias = NuevaTabla(pDatos, "DIAS", "Día", "Días");
    CrearCampoCodigo(pDias, EMIModoGenerarClaves::SiguienteAlUltimo);
    Campo(pDias, EMITipoCampo::Fecha, "FECHA", "Fecha");
    Campo(pDias, EMITipoCampo::Hora, "HORA", "Hora");
    Campo(pDias, EMITipoCampo::Tiempo, "MOMENTO", "Momento");
    CrearIndiceCodigo(pDias);
    for (auto const &[pszID, baTexto] : {std::pair("FECHAS", baFechas), std::pair("AZAR", baAlAzar + ScriptAlAzar())}) {
        VCMapObjeto *pProceso = ConVariables(Proceso(pAplicacion, pszID, pszID));
        pProceso->SetDataPropiedad(FilaProceso::Lenguaje, static_cast<signed char>(1));
        QString szFichero = Fichero(pAplicacion, QByteArray("js/") + pszID + ".js", baTexto);
        pAplicacion->PonerMacrosJavaScript_Path(szFichero);
        pProceso->SetDataPropiedad(FilaProceso::FicheroScript, szFichero);
    }
}

class tst_ScriptsDosLados : public QObject
{
    Q_OBJECT
private slots:
    void fechas_data();
    void fechas();
    void alAzar_data();
    void alAzar();

private:
    static QString Corre(Ensayo const &ensayo, char const *pszProceso, bool bEnServidor, QString const &szTexto = QString())
    {
        VCProcesadorDestroyer p(ensayo.m_pRaiz->CreaProcesadorSinOrigen(Ensayo::Objeto(T::Proceso, pszProceso)));
        p->m_pRunVariables->SetDato(VCIdentificadorPrimario("TEXTO"), VCDato(szTexto));
        const bool bHecho = bEnServidor ? p->EjecutarProcesoPlano3(p->m_pMOMain, true) : p->EjecutarProceso(p->m_pMOMain, nullptr, nullptr);
        return bHecho ? p->m_datoRetorno.GetTexto() : "not run";
    }
};

void tst_ScriptsDosLados::fechas_data()
{
    QTest::addColumn<QByteArray>("zona");
    QTest::addColumn<QByteArray>("idioma");
    QTest::newRow("Madrid, in Spanish") << QByteArray("Europe/Madrid") << QByteArray("es_ES.UTF-8");
    QTest::newRow("New York, in English") << QByteArray("America/New_York") << QByteArray("en_US.UTF-8");
    QTest::newRow("Madrid, in Chinese") << QByteArray("Europe/Madrid") << QByteArray("zh_CN.UTF-8");
    QTest::newRow("New York, in none") << QByteArray("America/New_York") << QByteArray("C");
}

void tst_ScriptsDosLados::fechas()
{
    QFETCH(QByteArray, zona);
    QFETCH(QByteArray, idioma);
    const QByteArray baZona = qgetenv("TZ"), baIdioma = qgetenv("LANG");
    const auto pon = [](QByteArray const &baZona, QByteArray const &baIdioma) {
        qputenv("TZ", baZona);
        qputenv("LANG", baIdioma);
        tzset();
        QLocale::setDefault(baIdioma == "C" ? QLocale::c() : QLocale(QString::fromLatin1(baIdioma)));
    };
    const auto vuelve = qScopeGuard([&] { pon(baZona, baIdioma); });
    pon(zona, idioma);
    Ensayo ensayo;                                        // with a server of the same zone and language
    QVERIFY(ensayo.Abre());
    for (bool bEnServidor : {false, true})
        QCOMPARE(Corre(ensayo, "FECHAS", bEnServidor), QString("121 "));
}

void tst_ScriptsDosLados::alAzar_data()
{
    QTest::addColumn<int>("semilla");
    const QStringList limites = qEnvironmentVariable("AZAR", "1-3").split('-');
    for (int i = limites.first().toInt(); i <= limites.last().toInt(); i++)
        QTest::newRow(qPrintable(QString::number(i))) << i;
}

// Whatever a script calls ends in an error of its own: client and server go on. AZAR=first-last tries other seeds.
void tst_ScriptsDosLados::alAzar()
{
    QFETCH(int, semilla);
    const QTemporaryDir carpeta;
    Ensayo ensayo;
    QVERIFY(ensayo.Abre());
    SetAppGlobalForJavaScript(new VCKorlanAppClientObjectForScript(ensayo.m_pRaiz, ensayo.m_pRaiz));       // the branch's
    const auto retira = qScopeGuard([] { SetAppGlobalForJavaScript(nullptr); });
    const QString szTexto = QString::number(semilla * 7919) + ' ' + carpeta.path();
    for (bool bEnServidor : {false, true}) {
        Corre(ensayo, "AZAR", bEnServidor, szTexto);
        QVERIFY(ensayo.m_pRaiz->IsEngancheActivo());
        QCOMPARE(Corre(ensayo, "ANOTA", bEnServidor), QString("1"));
    }
}

int main(int argc, char **argv)
{
    QApplication app(argc, argv);
    Ensayo::EscribeSiLoPiden(ConScripts);
    tst_ScriptsDosLados prueba;
    return QTest::qExec(&prueba, argc, argv);
}
#include "tst_scriptsdoslados.moc"
