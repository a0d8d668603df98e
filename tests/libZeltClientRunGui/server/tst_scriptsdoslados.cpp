// The client and the server run the same scripts, in time zones with summer time and in several languages.
#include "azar.h"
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

// Sets dates in a record, reads them back and compares them. Some records are also stored and read again.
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

// Stores records with random values of all kinds. Then reads, finds and sorts them, and exports and imports them as XML, as
// text and through another database. TEXTO: the seed and a folder.
static const QByteArray baValores = R"(
['VXmlReader', 'VXmlWriter', 'VTextFile', 'VFile', 'VProcess', 'VSqlDatabase'].forEach(function (c) { importClass(c); });
var semilla = parseInt(theRoot.varToString('TEXTO')), fichero = theRoot.varToString('TEXTO').replace(/^\d+ /, '') + '/valores', malas = [];
var letras = 'aZñÇéßøŁşЖяΩابع中文字ひ한€œ“”𝄞😀 \'\x22<>&;,\t\n|\\%#~0129'.match(/[\ud800-\udbff]?[^\ud800-\udbff]/g);
var latinas = 'aAzZñÑçéüßøþÿ¿£ \'\x22<>&;,|\\%#~0129'.split('');
function azar(n) { semilla = semilla * 16807 % 2147483647; return semilla % n; }
function texto(de, n) { for (var s = '', i = azar(n + 1); i > 0; i--) s += de[azar(de.length)]; return s; }
function dos(n) { return (n < 10 ? '0' : '') + n; }
function dia(f) { return f.getFullYear() + '-' + dos(f.getMonth() + 1) + '-' + dos(f.getDate()); }
function hora(f) { return dos(f.getHours()) + ':' + dos(f.getMinutes()) + ':' + dos(f.getSeconds()); }
function bytes(b) { return b.toHex().toLatin1String(); }
function momento(f) { return dia(f) + ' ' + hora(f); }

var campos = ['FECHA', 'HORA', 'MOMENTO', 'IMPORTE', 'LETRAS', 'LATINAS', 'NOTA'], cuantas = 40, puestos = [], vistos = [];
function ve(r) {
    return [dia(r.fieldToDate('FECHA')), r.fieldToInt('HORA'), momento(r.fieldToDateTime('MOMENTO')), r.fieldToDouble('IMPORTE'),
            r.fieldToString('LETRAS'), r.fieldToString('LATINAS'), r.fieldToString('NOTA'), bytes(r.fieldToByteArray('DATOS'))];
}
function compara(que, r, cual) {
    var v = ve(r), debe = vistos[cual] || [];
    for (var i = 0; i < v.length; i++)
        if (v[i] !== debe[i]) malas.push(que + ' ' + (campos[i] || 'DATOS') + ' ' + JSON.stringify(v[i]) + ' for ' + JSON.stringify(debe[i]));
    return v;
}

function nueva() { var r = new VRegister(theRoot); r.setTable('TALLERDAT/COSAS'); return r; }
theRoot.beginTrans('valores');
for (var i = 0; i < cuantas; i++) {
    // No hours that summer time skips or repeats, and no years from 2037 on, whose summer time may not be known.
    var f = new Date(1970 + azar(67), azar(12), 1 + azar(28), 4 + azar(20), azar(60), azar(60)), datos = new VByteArray(azar(200));
    for (var c = 0; c < datos.length; c++) datos[c] = azar(256);
    var centimos = azar(3) ? azar(2000) - 1000 : azar(2000000000) - 1000000000;
    var p = [new Date(1600 + azar(700), azar(12), 1 + azar(28), 12), f, f, centimos / 100,
             texto(letras, 10), texto(latinas, 20).replace(/ +$/, ''), texto(letras, azar(8) ? 50 : 20000), datos];
    for (c = 0; i && c < 6; c++)
        if (azar(4) == 0) p[c] = puestos[azar(i)][c];
    puestos.push(p);
    vistos.push([dia(p[0]), p[1].getHours() * 3600 + p[1].getMinutes() * 60 + p[1].getSeconds(), momento(p[2]), p[3],
                 p[4], p[5], p[6], bytes(datos)]);
    var r = nueva();
    r.setField('CUAL', i);
    for (c = 0; c < campos.length; c++) r.setField(campos[c], p[c]);
    r.setFieldByteArray('DATOS', datos);
    if (!r.addRegister()) malas.push(r.errorMessage());
}
if (!theRoot.commitTrans()) malas.push('commit');

// For each field: reads the records in the order of its index, then sorted by the field. Then searches the index.
var l = new VRegisterList(theRoot);
l.setTable('TALLERDAT/COSAS');
for (c = 0; c < 6; c++) {
    for (var porLista = 0; porLista < 2; porLista++) {
        l.load(porLista ? 'CUAL' : campos[c], []);
        if (porLista) l.sort(campos[c]);
        if (l.size() != cuantas) malas.push(campos[c] + ' has ' + l.size());
        for (var i = 0, antes; i < l.size(); i++) {
            r = l.readAt(i);
            var v = compara('read', r, r.fieldToInt('CUAL'))[c];
            if (i && v < antes && !(porLista && c > 3)) malas.push(campos[c] + ' ' + JSON.stringify(v) + ' after ' + JSON.stringify(antes));
            antes = v;
            var otra = nueva(), suyo = r.fieldToString(campos[c]);            // as users see it: times have no seconds
            otra.setField(campos[c], suyo);
            if (otra.fieldToString(campos[c]) !== suyo || (c == 0 && ve(otra)[c] !== v)) malas.push(campos[c] + ' typed ' + JSON.stringify(suyo));
        }
    }
    for (i = 0; i < cuantas; i += 5) {
        l.load(campos[c], [puestos[i][c]]);
        var deben = vistos.filter(function (v) { return v[c] === vistos[i][c]; }).length;
        if (l.size() != deben) malas.push(campos[c] + ' finds ' + l.size() + ' of ' + deben + ' ' + JSON.stringify(vistos[i][c]));
    }
}

// Exports the records as XML, and imports them again through a text file.
l.load('CUAL', []);
var x = new VXmlWriter(l), formatos = ['formatDate(#FECHA, "yyyy-MM-dd")', 'formatTime(#HORA, "hh:mm:ss")', 'formatDateTime(#MOMENTO, "yyyy-MM-dd hh:mm:ss")'];
x.addInitialTag('cosas');
x.setRowTag('cosa');
for (c = 0; c < campos.length; c++) formatos[c] ? x.addFormula(campos[c], formatos[c]) : x.addField(campos[c], campos[c]);
if (!x.writeFile(fichero)) malas.push('no XML');
var entrada = new VFile(fichero), lector = new VXmlReader, textos = [];
entrada.open(VFile.OpenModeReadOnly);
lector.setFile(entrada);
for (lector.readNextStartElement(); lector.readNextStartElement(); textos.push(v)) {
    for (v = []; lector.readNextStartElement();) v.push(lector.readElementText());
    v.push(bytes(l.readAt(textos.length).fieldToByteArray('DATOS')));
}
entrada.close();
var t = new VTextFile(fichero);
t.open(VFile.OpenModeWriteOnly);
t.setCodec('UTF-8');
for (i = 0; i < textos.length; i++) t.write(JSON.stringify(textos[i]) + '\n');
t.close();
t.open(VFile.OpenModeReadOnly);
for (i = 0; i < cuantas || !t.atEnd(); i++) {
    v = JSON.parse(t.readLine() || '[]');
    r = nueva();
    for (c = 0; c < campos.length; c++) r.setField(campos[c], v[c]);
    datos.setText(v[c]);
    r.setFieldByteArray('DATOS', datos.fromHex(datos));
    compara('imported', r, i);
}

var base = new VSqlDatabase;
base.configure('QSQLITE', fichero + '.db');
if (!base.open('', '') || !base.executeSQL('create table cosas (fecha text, hora text, momento text, importe real, letras text, latinas text, nota text, datos blob)'))
    malas.push(base.getLastError());
base.executeSQL('begin');
for (i = 0; i < textos.length; i++) {
    v = textos[i].map(function (sz, c) { return c == 3 ? sz : (c == 7 ? 'X' : '') + '\'' + sz.replace(/\x27/g, '\'\'') + '\''; });
    if (!base.executeSQL('insert into cosas values (' + v.join() + ')')) malas.push(base.getLastError());
}
base.executeSQL('commit');
base.executeSQL('select * from cosas order by rowid');
for (i = 0; i < cuantas || base.nextRegister(); i++) {
    if (i < cuantas) base.nextRegister();
    r = nueva();
    for (c = 0; c < campos.length; c++) r.setField(campos[c], base.getColumn(c));
    r.setFieldByteArray('DATOS', base.getColumn(c));
    compara('from a database', r, i);
}
base.executeSQL('drop table cosas');
base.close();

var proceso = new VProcess(theRoot);
proceso.setProcess('TALLER/LINEAS');
proceso.setVar('TEXTO', fichero);
if (!proceso.exec() || proceso.varToInt('N') != cuantas) malas.push('found by their lines: ' + proceso.varToInt('N'));

theRoot.beginTrans('fuera');
l.load('CUAL', []);
for (i = 0; i < l.size(); i++) if (!l.readLockingAt(i).deleteRegister()) malas.push('not deleted');
if (!theRoot.commitTrans()) malas.push('commit');
i + ' ' + malas.slice(0, 5).join('\n'))";

// Writes each of these records as a line of text. A filter with the values of a line must find its record and no other.
static char const szPorSusLineas[] = R"(
        FicheroAbrir | f | TEXTO | 2 | OK
            CargarLista | COSAS | CUAL
                RecorrerListaSoloLectura
                    FicheroGrabarLinea | f | "" + #CUAL + ";" + formatDate(#FECHA, "dd/MM/yyyy") + ";" + formatTime(#HORA, "hh:mm:ss") + ";" + formatDateTime(#MOMENTO, "dd.MM.yyyy hh:mm:ss") + ";" + formatNumber(#IMPORTE, 2, 1) + ";" + toBase64(#LETRAS) + ";" + toBase64(#LATINAS) + ";" + toBase64(#NOTA) | OK
        FicheroAbrir | f | TEXTO | 0 | OK
            For | I | 0 | OK | 1
                FicheroLeerLinea | f | LINEA | OK
                CargarLista | COSAS | CUAL
                    FiltrarLista | and(#FECHA = parseDate(section(LINEA, ";", 1), "dd/MM/yyyy"), #HORA = toTime(section(LINEA, ";", 2)), #MOMENTO = parseDateTime(section(LINEA, ";", 3), "dd.MM.yyyy hh:mm:ss"), #IMPORTE = parseNumber(section(LINEA, ";", 4)), #LETRAS = fromBase64(section(LINEA, ";", 5)), #LATINAS = fromBase64(section(LINEA, ";", 6)), #NOTA = fromBase64(section(LINEA, ";", 7)))
                    RecorrerListaSoloLectura
                        SetVariableLocal | N | N + if(and(sysListSize = 1, #CUAL = section(LINEA, ";", 0)), 1, 1000))";

// Prepares the random calls of ScriptAlAzar(). TEXTO: the seed, and a folder where the calls can do no harm.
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

// Adds two tables to pDatos and four processes to pAplicacion: LINEAS is written as instructions,
// the other three are JavaScript. The scripts above refer to all of this by plain strings, such as
// TALLERDAT/COSAS, #CUAL or setVar('TEXTO'), so the compiler won't notice a table, field or
// variable that is renamed here alone.
static void ConScripts(VCMapCaja *pDatos, VCMapCaja *pAplicacion)
{
    VCMapObjeto *pDias = NuevaTabla(pDatos, "DIAS", "Día", "Días");
    // FECHAS tells its records apart by this code. It keeps each stored date under
    // fieldToString('ID') and later looks up what it reads under the same key, going through the
    // table in the order of the index on ID.
    CrearCampoCodigo(pDias, EMIModoGenerarClaves::SiguienteAlUltimo);
    // The dates tried here start on 1 January 1900 and go on in steps of 13 days. The limit of
    // 73414 days is 201 years, 49 of them leap years, so the last ones fall at the end of 2100.
    Campo(pDias, EMITipoCampo::Fecha, "FECHA", "Fecha");
    Campo(pDias, EMITipoCampo::Hora, "HORA", "Hora");
    Campo(pDias, EMITipoCampo::Tiempo, "MOMENTO", "Momento");
    CrearIndiceCodigo(pDias);
    VCMapObjeto *pCosas = NuevaTabla(pDatos, "COSAS", "Cosa", "Cosas");
    // The script numbers the records itself, from 0 to 39. CUAL is also the position of the
    // expected values in the array vistos, so compara() can check a record in whatever order a
    // list returns it.
    Campo(pCosas, EMITipoCampo::Numerico, "CUAL", "Cuál", 2);
    Campo(pCosas, EMITipoCampo::Fecha, "FECHA", "Fecha");
    // HORA and MOMENTO are set from the same Date. HORA is compared as seconds since midnight, so
    // 04:10:05 must come back as 15005, while MOMENTO is compared as date and time together.
    Campo(pCosas, EMITipoCampo::Hora, "HORA", "Hora");
    Campo(pCosas, EMITipoCampo::Tiempo, "MOMENTO", "Momento");
    // Amounts must accept a sign: the script stores hundredths from -1000 to 999, or about one
    // time in three from -1000000000 to 999999999, which is -10000000.00 to 9999999.99.
    CampoImporte(pCosas, "IMPORTE", "Importe", 5)->SetDataPropiedad(FilaCampo::Signo, true);
    // The script puts up to 10 characters here, and some of them, such as the emoji, take two
    // UTF-16 units. The longest value thus has 20 units, or 40 bytes.
    Campo(pCosas, EMITipoCampo::AlfaUTF16, "LETRAS", "Letras", 40);
    // Up to 20 characters, all of them in Latin-1. The script removes the spaces at the end before
    // it stores a value, so the expected text never ends in one.
    Campo(pCosas, EMITipoCampo::AlfaLatin1, "LATINAS", "Latinas", 20);
    // VALORES loads its list by each of these names, so every field that it sorts or searches
    // needs its own index. Repeated values must be accepted: from the second record on, each of
    // the first six values has about one chance in four of being copied from an earlier record,
    // and a search must then find all the records that share it.
    for (char const *pszCampo : {"CUAL", "FECHA", "HORA", "MOMENTO", "IMPORTE", "LETRAS", "LATINAS"})
        Indice(pCosas, EMITipoIndice::AceptaRepetidas, {pszCampo});
    // These two have no index, and the sorting and searching loops of the script stop before them.
    // About one NOTA in eight may have up to 20000 characters instead of 50, and DATOS has from 0
    // to 199 bytes.
    CampoObjeto(pCosas, EMITipoCampoObjeto::Texto, "NOTA", "Nota");
    CampoObjeto(pCosas, EMITipoCampoObjeto::Binario, "DATOS", "Datos");
    // VALORES runs this process with the path of a file in TEXTO and reads the result from N. The
    // process first writes all the records to that file, then reads it line by line and filters
    // the table with the values of each line.
    VCMapObjeto *pLineas = ConVariables(Proceso(pAplicacion, "LINEAS", "Líneas"));
    Variable(pLineas, "LINEA", EMITipoVariable::Alfabetico);
    // N gains 1 when a filter leaves just the record of the line, and 1000 for each record
    // otherwise. With 40 lines only N = 40 is right: a line that finds nothing leaves 39, and one
    // that finds two records gives 2039.
    for (char const *pszNumero : {"N", "OK"})
        Variable(pLineas, pszNumero, EMITipoVariable::Numerico);
    Escribe(pLineas, szPorSusLineas);
    // The text of AZAR has to be joined in this order, because baAlAzar declares the seed, the
    // number of steps and the objects before the calls of ScriptAlAzar() begin.
    for (auto const &[pszID, baTexto] : {std::pair("FECHAS", baFechas), std::pair("VALORES", baValores), std::pair("AZAR", baAlAzar + ScriptAlAzar())}) {
        VCMapObjeto *pProceso = ConVariables(Proceso(pAplicacion, pszID, pszID));
        pProceso->SetDataPropiedad(FilaProceso::Lenguaje, static_cast<signed char>(1));
        QString szFichero = Fichero(pAplicacion, QByteArray("js/") + pszID + ".js", baTexto);
        // The process keeps the path of its script, not the text. This call comes before the
        // property is set, so that what is stored is the path as the call leaves it.
        pAplicacion->PonerMacrosJavaScript_Path(szFichero);
        pProceso->SetDataPropiedad(FilaProceso::FicheroScript, szFichero);
    }
}

// Each test runs a process by its ID through Corre(), first on the client and then on the server,
// and compares the text that it returns. For a script that text is the value of its last
// expression, which is why FECHAS and VALORES end with a count and a list of mistakes.
class tst_ScriptsDosLados : public QObject
{
    Q_OBJECT
private slots:
    void valores_data();
    void valores();
    // The rows must provide a quint32 column called semilla, since alAzar() fetches it by that
    // name and type.
    void alAzar_data() { AlAzar::Rondas(3); }
    void alAzar();

private:
    // Runs one process to its end on the chosen side and returns its result as text. The processor
    // lives only for this call, so nothing kept in its variables passes from one run to the next;
    // what the process stores in the database does.
    static QString Corre(Ensayo const &ensayo, char const *pszProceso, bool bEnServidor, QString const &szTexto = QString())
    {
        VCProcesadorDestroyer p(ensayo.m_pRaiz->CreaProcesadorSinOrigen(Ensayo::Objeto(T::Proceso, pszProceso)));
        // TEXTO must be set before the process starts, as the scripts read it in their first
        // lines. Processes that are called without a text get an empty one.
        p->m_pRunVariables->SetDato(VCIdentificadorPrimario("TEXTO"), VCDato(szTexto));
        const bool bHecho = bEnServidor ? p->EjecutarProcesoPlano3(p->m_pMOMain, true) : p->EjecutarProceso(p->m_pMOMain, nullptr, nullptr);
        // The text for a failed run differs from every result the tests accept, and toInt() turns
        // it into 0, so a process that did not run can't pass for a good one.
        return bHecho ? p->m_datoRetorno.GetTexto() : "not run";
    }
};

// The two zones change to summer time on different dates, and the languages write dates and
// decimals differently: Spanish has the day first and a decimal comma, American English the month
// first and a point. The column names must match those that valores() fetches.
void tst_ScriptsDosLados::valores_data()
{
    QTest::addColumn<QByteArray>("zona");
    QTest::addColumn<QByteArray>("idioma");
    QTest::newRow("Madrid, in Spanish") << QByteArray("Europe/Madrid") << QByteArray("es_ES.UTF-8");
    QTest::newRow("New York, in English") << QByteArray("America/New_York") << QByteArray("en_US.UTF-8");
    QTest::newRow("Madrid, in Chinese") << QByteArray("Europe/Madrid") << QByteArray("zh_CN.UTF-8");
    QTest::newRow("New York, in none") << QByteArray("America/New_York") << QByteArray("C");
}

void tst_ScriptsDosLados::valores()
{
    QFETCH(QByteArray, zona);
    QFETCH(QByteArray, idioma);
    const QByteArray baZona = qgetenv("TZ"), baIdioma = qgetenv("LANG");
    // TZ and LANG in the environment reach the processes started later. This process needs two
    // more steps: tzset() makes the C library read TZ again, and QLocale::setDefault() changes the
    // language that Qt uses from now on.
    const auto pon = [](QByteArray const &baZona, QByteArray const &baIdioma) {
        qputenv("TZ", baZona);
        qputenv("LANG", baIdioma);
        tzset();
        QLocale::setDefault(baIdioma == "C" ? QLocale::c() : QLocale(QString::fromLatin1(baIdioma)));
    };
    // QVERIFY and QCOMPARE return from the function when they fail, so only a guard restores the
    // zone and language on every way out; otherwise the next row and the next test would inherit
    // them. It is declared before ensayo and therefore runs after ensayo is destroyed.
    const auto vuelve = qScopeGuard([&] { pon(baZona, baIdioma); });
    pon(zona, idioma);
    Ensayo ensayo;                                        // its server gets the same time zone and language
    QVERIFY(ensayo.Abre());
    // A record is stored when n is a multiple of 611, from 0 to 73320, which makes 121; nothing
    // after the space means no mistakes. The second run expects 121 too, although the records of
    // the first are still in the table, because the script skips those whose ID it did not write
    // itself.
    for (bool bEnServidor : {false, true})
        QCOMPARE(Corre(ensayo, "FECHAS", bEnServidor), QString("121 "));
    // Both runs of every seed write the same file names in this folder. That works because the
    // script overwrites its text file and drops the table cosas from its database before it ends.
    // The folder is deleted with the object.
    const QTemporaryDir carpeta;
    for (const quint32 nSemilla : AlAzar::Semillas(1)) {
        for (bool bEnServidor : {false, true}) {
            // The script reads the number before the space as its seed and takes the rest as the
            // folder. Adding 1 avoids a seed of 0, from which its generator would give nothing but
            // zeros. Seed 0 becomes 7919, whose first random number is 133094633; modulo 67 that
            // is 4, so the first record is from 1974. Client and server get the same values.
            const QString szVisto = Corre(ensayo, "VALORES", bEnServidor, QString::number((nSemilla + 1) * 7919) + ' ' + carpeta.path());
            // The 40 counts the records deleted at the end, which also leaves the table empty for
            // the next run. szVisto has to be the last arg(): it can quote random texts that
            // contain %1 or %2, and a later arg() would replace them.
            QVERIFY2(szVisto == "40 ", qPrintable(QStringLiteral("SEMILLA=%1, on the server %2: %3").arg(nSemilla).arg(bEnServidor).arg(szVisto)));
        }
    }
}

// Whatever a script calls, client and server must keep working.
void tst_ScriptsDosLados::alAzar()
{
    QFETCH(quint32, semilla);
    // The script makes this its current folder before the random calls, so files with relative
    // names, such as the VTextFile 'x', end up here. Being declared before ensayo, it is deleted
    // after ensayo is gone.
    const QTemporaryDir carpeta;
    Ensayo ensayo;
    QVERIFY(ensayo.Abre());
    // The branch owns the new object.
    SetAppGlobalForJavaScript(new VCKorlanAppClientObjectForScript(ensayo.m_pRaiz, ensayo.m_pRaiz));
    // Declared after ensayo, this guard runs first, so the global pointer is cleared while the
    // branch that owns the object still exists. It does so too when a check below fails and
    // returns early.
    const auto retira = qScopeGuard([] { SetAppGlobalForJavaScript(nullptr); });
    const QString szTexto = QString::number((semilla + 1) * 7919) + ' ' + carpeta.path();
    // Both sides get the same seed and share one Ensayo, so the server's round starts from
    // whatever data the client's calls have left.
    for (bool bEnServidor : {false, true}) {
        // An error text or "not run" becomes 0 in toInt() and fails here, as does a script that
        // stops after a few calls.
        QVERIFY(Corre(ensayo, "AZAR", bEnServidor, szTexto).toInt() > 100);          // number of calls
        QVERIFY(ensayo.m_pRaiz->IsEngancheActivo());
        // A count of calls alone would not show that this side can still do normal work, so a
        // process with a known result is run on it afterwards.
        QCOMPARE(Corre(ensayo, "ANOTA", bEnServidor), QString("1"));
    }
}

int main(int argc, char **argv)
{
    QApplication app(argc, argv);
    // This has to come before qExec(), because the tests run the processes that ConScripts adds.
    Ensayo::EscribeSiLoPiden(ConScripts);
    tst_ScriptsDosLados prueba;
    // qExec() returns the number of failed tests, so the program ends with 0 only when all of them
    // pass.
    return QTest::qExec(&prueba, argc, argv);
}
#include "tst_scriptsdoslados.moc"
