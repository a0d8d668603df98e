/*
 * Runs small report definitions through the evaluator and compares the printed text, styles,
 * variables and error messages with fixed results. Most cases are table-driven: a data slot fills
 * the rows, and the slot of the same name builds a fresh report for each row, so parameters,
 * totals and row positions cannot leak between cases. Abre supplies the shared data sources; a
 * test adds its own parameters or models before calling it and passes in the items under test.
 * Values are then read either once, on the first record, or for each row of the detail through
 * EnCadaFila.
 */
#include "informeprueba.h"
#include "report/application/vcveradizoevaluator.h"
#include "report/definition/veradizogroup.h"
#include "report/definition/veradizovariable.h"
#include "report/evaluation/veradizoconditionalformat.h"
#include "report/items/veradizoimageitem.h"
#include "report/items/veradizotextitem.h"
#include <QDate>
#include <QStandardItemModel>
#include <QTemporaryDir>
#include <QTextCursor>
#include <QTextDocument>
#include <QtTest/QTest>

// Qt Test runs the private slots in this order and calls the slot with the _data suffix before its
// partner. Q_OBJECT inside a .cpp also requires the .moc include at the end of the file.
class tst_InformeEvaluador : public QObject
{
    Q_OBJECT
private slots:
    // Expected texts such as "1.397,50", "5/2/24" and "5 febrero" depend on this locale, so it is
    // fixed before the first test rather than taken from the machine.
    void initTestCase() { QLocale::setDefault(QLocale(QLocale::Spanish, QLocale::Spain)); }
    void textos_data();
    void textos();
    void losDatosNoSonCodigo_data();
    void losDatosNoSonCodigo();
    void sinFin_data();
    void sinFin();
    void muchosGuionesNoSonUnError();
    void recorridoDentroDelDetalle();
    void campos_data();
    void campos();
    void formatos_data();
    void formatos();
    void formatoCondicional_data();
    void formatoCondicional();
    void elEstiloDuraUnRegistro();
    void modificadores();
    void segundoIntento();
    void grupos_data();
    void grupos();
    void variables();
    void textosDinamicos();
    void valoresEnTextosConFormato();
    void elNombreDeUnaFotoNoEsCodigo();
    void codigoDeBarras();
};

// Opens the shared report and returns whether that worked. szItems becomes the content of its one
// detail; szMas goes in between the scripts and the details, so it can hold whole sections, even a
// second datasources block.
static bool Abre(InformePrueba &informe, QString const &szItems = {}, QString const &szMas = {})
{
    // resta is negative to test how a sign is pasted next to an operator, lineas mixes both line
    // endings, and plantilla holds a placeholder that has to be evaluated in turn.
    informe.def.addParameters(QHash<QString, QVariant> {{"p", "hola"}, {"n", 5}, {"resta", -2}, {"col", "nombre"}, {"lineas", "a\r\nb\nc"},
                                                        {"plantilla", "$D{nombre}!"}}, false);
    // Each row of d serves a purpose: Ana repeats for hideRepeated and groups, the amount 0 tests
    // blanking and conditions, the second colour is empty, and O'Brien has an apostrophe that
    // would end a script string. The id v.1 and its column names contain the dots, commas and
    // parentheses that placeholders also use as syntax.
    return informe.Abre("<datasources><datasource id='d' type='txt' hasColumnHeader='1' columnDelimiter='semicolon'>"
                        "nombre;importe;fecha;color\nAna;10.5;2024-01-31;red\nAna;0;2024-02-01;\nO'Brien;4;2024-02-05;blue</datasource>"
                        "<datasource id='e' type='txt'>x\ny</datasource><datasource id='suelta' type='txt'>x\ny</datasource>"
                        "<datasource id='v.1' type='txt' hasColumnHeader='1' columnDelimiter='semicolon'>count(*);a.b;c;c, d\n3;x;7;8</datasource></datasources>"
                        "<scripts><script id='doble'>$P{n} * 2</script></scripts>"
                        + szMas + "<details><detail datasource='d' datasource2='e'><items>" + szItems + "</items></detail></details>");
}

void tst_InformeEvaluador::textos_data()
{
    QTest::addColumn<QString>("texto");
    QTest::addColumn<QString>("resultado");
    QTest::addColumn<bool>("bien");
    // The text doubles as row name. bBien is the expected return value of evaluate, which is
    // separate from the text: a failing placeholder still leaves a complete result.
    const auto fila = [](char const *szTexto, char const *szResultado, bool bBien = true) {
        QTest::newRow(szTexto) << szTexto << szResultado << bBien;
    };
    fila("$D{nombre}, $D{d.importe}: $P{p}$P{nada} $F{f}$F{nada}", "Ana, 10.5: hola 10.50");
    // An unknown column prints N/A and makes evaluate return false, yet the placeholders after it
    // are still replaced. An unknown parameter or field, as in the row above, just prints nothing
    // and counts as success.
    fila("$D{nada} $D{nombre} $P{p}", "N/A Ana hola", false);
    fila("$D{a.b.c.d} $D{LEFT(1)} $D{nadie.nombre} $D{d.raro()} $D{}", "N/A N/A N/A N/A N/A", false);
    // Function names ignore case and positions start at 0: MID(1, 2) of Ana is "na". MID with one
    // argument gives nothing. The number after the comma is a row, also from 0, so nombre,2 is
    // O'Brien and MID(2,2) of it is "Br".
    fila("$D{d.nombre.left(2)} $D{nombre.MID(1, 2)} $D{nombre.RIGHT(1)} [$D{nombre.MID(1)}] $D{nombre,2.MID(2,2)}", "An na a [] Br");
    fila("$D{%CONST} $D{d.isAvailable()} [$D{d.isvalid()}]", "0 true []");
    // Reading row 1 of e, the second source of the detail, leaves its position alone, so the next
    // read gives x again. For suelta, which no detail uses, the position stays on row 1 and the
    // next read gives y.
    fila("$D{e.0,1} $D{e.0} $D{suelta.0,1} $D{suelta.0}", "y x y y");
    // A full column name wins over the row syntax: "c, d" is the column holding 8, not column c at
    // some row.
    fila("$D{v.1.count(*)} $D{v.1.a.b} $D{v.1.c} $D{v.1.c, d}", "3 x 7 8");
    fila("$V{pageno}/$V{pagecount} $V{gpageno} $V{reportnum} $V{forcecopies} $V{appinfo} $V{nada}", "2/3 12 4 6 VERadizo 2.20.1 #VAR#");
    // Line breaks become the two characters backslash and n, for \r\n as well as \n. Inside a
    // script literal they turn back into real line breaks, hence three pieces.
    fila("$P{MLTXT(lineas)} <%'$P{MLTXT(lineas)}'.split('\\n').length%>", "a\\nb\\nc 3");
    fila("$P{p} $P{abierto", "hola $P{abierto");
    // Scripts of one text share their globals: g is 5 + 1 = 6 in the first and gives 6 * 10.5 = 63
    // in the third. An opening mark without its end is left as text.
    fila("<% var g = $P{n} + 1; g %> <%%><% g * $D{importe} %> <% abierto", "6 63 <% abierto");
    // The output of a script is scanned again. Here it yields a new script that adds 1 + 1; sinFin
    // covers the case where this would not end.
    fila("<% '<' + '%1+1%' + '>' %>", "2");
    fila("<% $S{doble} %>", "10");
    fila("<% 1 + %> <% 2 %> $P{p}", "SyntaxError: Parse error 2 hola", false);
    fila("<% throw 'no' %>", "no", false);
    fila("<% if (false) 1 %>$P{p}", "hola");
    // The colour of row 1 is empty. Arithmetic on it, a division by zero and null all print
    // nothing, while between quotes it is an ordinary empty string of length 0.
    fila("[<% $D{color,1} * 2 %><% $D{color,1} + 5 %><% 5 - $D{color,1} %><% 1 / 0 %><% null %>] <% '$D{color,1}'.length %>", "[] 0");
    // Values can sit next to any token. With resta = -2, 1-$P{resta} must give 3 and not become
    // the decrement "1--2"; 1e$P{resta} is 0.01, so 300 times that is 3; and x$P{n} forms the
    // identifier x5.
    fila("<% 1-$P{resta} %> <% $P{resta}.toFixed(1) %> <% 300 * 1e$P{resta} %> <% $P{n}.$P{n}.toFixed(2) %> <% var x5 = {y: 7}; x$P{n}.y %>", "3 -2.0 3 5.50 7");
    fila("$SCAN{e}[$D{e.0}]$ENDSCAN{}$SCAN{nadie}a$ENDSCAN{}$SCAN{d,U}$D{importe} $ENDSCAN{}", "[x][y]$SCAN{nadie}a$ENDSCAN{}10.5 0 4 ");
    // Reading a fixed row within a scan must not move the scan: the passes print x and x, then y
    // and x.
    fila("$SCAN{e}$D{e.0}$D{e.0,0}$ENDSCAN{}", "xxyx");
    fila("$ENDSCAN{} $SCAN{e", "$ENDSCAN{} $SCAN{e");
}

void tst_InformeEvaluador::textos()
{
    QFETCH(QString, texto);
    InformePrueba informe;
    QVERIFY(Abre(informe, "<field id='f' type='num' formatting='1' precision='2'>importe</field>"));
    QTEST(informe.evaluador.evaluate(texto), "bien");
    QTEST(texto, "resultado");
    // This holds for the rows with bien = false too: a bad expression is told by the return value
    // and the text, not by the error of the report.
    QCOMPARE(informe.Error(), QString());
}

void tst_InformeEvaluador::losDatosNoSonCodigo_data()
{
    QTest::addColumn<QString>("valor");
    for (char const *szValor : {"O'Brien", "12\" \\", "'+(roto=1)+'", "\"+(roto=1)+\"", "\\\"+(roto=1)//", "a\nroto=1\r\u2028",
                                "*/roto=1/*", "{DOUBLE_QUOTE_MARK}+(roto=1)+{DOUBLE_QUOTE_MARK}", "$S{doble}", "<b>&amp;"})
        QTest::addRow("%s", QByteArray(szValor).toPercentEncoding(" '\"+=()").constData()) << szValor;
}

// Data never run as code, wherever a script can contain a value.
void tst_InformeEvaluador::losDatosNoSonCodigo()
{
    QFETCH(QString, valor);
    const QString szLargo = QString::number(valor.size());
    InformePrueba informe;
    informe.def.addParameter("v", valor);
    // Puts the value in a line comment, a block comment and a string. The apostrophe in "it's",
    // the quote and slash inside the regular expression and the plain division are there to
    // mislead code that tracks where strings begin. The pattern does not match an empty string, so
    // the result is the last branch, the value.
    informe.def.addScript("s", "// it's $P{v}\n/* \" $P{v} */ /['/]/.test('') ? 4 / 2 : '$P{v}'");
    // Items 0 to 5 must each print the value unchanged. Item 3 puts an escaped apostrophe before
    // it and cuts that off with substr(1). In item 5 the scan over the two rows of e writes the
    // value twice, and substr removes one copy. The label uses the length in its condition, font
    // size and total.
    QVERIFY(Abre(informe,
                 "<field ftype='exp'>'$P{v}'</field><field ftype='exp'>\"$P{v}\"</field><field ftype='exp'>$S{s}</field>"
                 "<field ftype='tpl'>&lt;% '\\'$P{v}'.substr(1) %></field><field ftype='tpl'>$P{v}</field>"
                 "<field ftype='exp'>'$SCAN{e}$P{v}$ENDSCAN{}'.substr(" + szLargo + ")</field>"
                 "<label cf='1' printWhen=\"'$P{v}'.length == " + szLargo + "\"><tr>sale</tr>"
                 "<cf>font-size: {'$P{v}'.length}\n$V{x} = \"$P{v}\".length</cf></label>",
                 "<variables><variable id='x' funcType='sum'/></variables>"));
    for (int i = 0; i < 6; i++)
        QCOMPARE(informe.Impreso(i), valor);
    QCOMPARE(informe.Impreso(6), QString("sale"));
    QCOMPARE(informe.Elemento<VERadizoLabelItem>(6)->fontRef().pointSize(), valor.size());
    // An undefined roto shows that none of the scripts above ran the assignment hidden in the
    // value.
    QCOMPARE(informe.Evaluado("$V{x} <% typeof roto %>"), szLargo + " undefined");
}

void tst_InformeEvaluador::sinFin_data()
{
    QTest::addColumn<QString>("texto");
    QTest::addColumn<QString>("error");
    // The marks are split so that f returns them as text: each call yields two further calls, so
    // the number of scripts doubles with every round.
    QTest::newRow("script") << "<% function f() { return 'a<' + '% f() %' + '><' + '% f() %' + '>' } f() %>" << "keeps producing scripts";
    QTest::newRow("fields") << "$F{a}" << "Expression refers to itself";
    QTest::newRow("source") << "$D{m.update()}" << "Expression refers to itself";
}

void tst_InformeEvaluador::sinFin()
{
    QFETCH(QString, texto);
    QFETCH(QString, error);
    QStandardItemModel modelo;
    InformePrueba informe;
    informe.def.addItemModel("m", &modelo);
    // Fields a and b refer to each other, b also to itself, and the content of m asks for its own
    // update. Each reference appears twice, so unchecked recursion would branch at every level.
    QVERIFY(Abre(informe, "<field id='a' ftype='tpl'>$F{b}$F{b}</field><field id='b' ftype='tpl'>$F{a}$F{b}</field>",
                 "<datasources><datasource id='m' type='model' modelID='m'>$D{m.update()}$D{m.update()}</datasource></datasources>"));
    informe.Evaluado(texto);
    QVERIFY2(informe.Error().contains(error), qPrintable(informe.Error()));
}

void tst_InformeEvaluador::muchosGuionesNoSonUnError()
{
    InformePrueba informe;
    // Counterpart of sinFin: 300 scripts with 3600 characters of output in one text are
    // legitimate, so neither the number of scripts nor the size of the output may alone count as
    // an endless loop.
    QCOMPARE(informe.Evaluado(QString("<%'abcdefghijkl'%>").repeated(300)), QString("abcdefghijkl").repeated(300));
    QCOMPARE(informe.Error(), QString());
}

void tst_InformeEvaluador::recorridoDentroDelDetalle()
{
    InformePrueba informe;
    QVERIFY(Abre(informe));
    informe.bEnDetalle = true;
    informe.def.setDefaultDataSourceName("d");
    // An unnamed scan uses the default source, here the same d that EnCadaFila walks. The expected
    // list therefore has one entry with all three amounts, and no further row follows it.
    QCOMPARE(informe.EnCadaFila([&] { return informe.Evaluado("$SCAN{}$D{importe};$ENDSCAN{}"); }), QStringList("10.5;0;4;"));
}

void tst_InformeEvaluador::campos_data()
{
    QTest::addColumn<QString>("item");
    QTest::addColumn<QString>("impreso");
    // szImpreso holds one result for each visited row of d, joined by '|'. A "-" stands for an
    // item that does not print, an empty part for one that prints blank.
    const auto fila = [](char const *szItem, char const *szImpreso) { QTest::newRow(szItem) << szItem << szImpreso; };
    fila("<field>nombre</field>", "Ana|Ana|O'Brien");
    // The parameter gives the name of the column, nombre, which is then looked up in the row.
    fila("<field>$P{col}</field>", "Ana|Ana|O'Brien");
    fila("<field>$D{nombre}</field>", "Ana|Ana|O'Brien");
    fila("<field>nombre,2</field>", "O'Brien|O'Brien|O'Brien");
    fila("<field>nombre.LEFT(1)</field>", "A|A|O");
    fila("<field hideRepeated='1'>nombre</field>", "Ana|-|O'Brien");
    fila("<field type='num' blankifzero='1'>importe</field>", "10.5|-|4");
    // An explicit printWhen decides on its own: the zero is blanked but the item still prints,
    // unlike in the row above, where blanking suppresses it.
    fila("<field type='num' blankifzero='1' printWhen='true'>importe</field>", "10.5||4");
    fila("<field ftype='par'>plantilla</field>", "Ana!|Ana!|O'Brien!");
    fila("<field ftype='sys'>currentrow</field>", "0|1|2");
    fila("<field ftype='exp'>if ($D{importe} > 5) 'caro'</field>", "caro|-|-");
    fila("<field ftype='exp' type='num' formatting='1' precision='2'>if ($D{importe} > 5) 3</field>", "3.00|-|-");
    // The substring starts past the end of the name and is empty; the expression must still parse,
    // and the variable declared on the first line must be visible on the second.
    fila("<field ftype='exp'>var a = 1 != 3\n$D{nombre.MID(9,1)} != 0 || a</field>", "true|true|true");
    fila("<field ftype='tpl'>\"$P{p}\" d'$D{importe}</field>", "\"hola\" d'10.5|\"hola\" d'0|\"hola\" d'4");
    fila("<field>nada</field>", "-|-|-");
    // Script results are localized by type: 1397.5 gets separators and two decimals, the whole
    // number 2024 stays as it is, and the date uses the short format. Months count from 0 in
    // scripts, so 0 is January.
    fila("<field ftype='tpl' localized='1'>&lt;% 1397.5 %> &lt;% 2024 %> &lt;% new Date(2024, 0, 9) %></field>", "1.397,50 2024 9/1/24 0:00|1.397,50 2024 9/1/24 0:00|1.397,50 2024 9/1/24 0:00");
    fila("<field ftype='exp' type='num' formatting='1' precision='2'>$D{importe} * 0,21)</field>", "-|-|-");
    fila("<field ftype='var' type='num' formatting='1' precision='2'>borrada</field>", "-|-|-");
    fila("<field type='num' formatting='1' precision='2'>nombre</field>", "Ana|Ana|O'Brien");
    // Even and odd count rows from 1, so @EVEN prints on the second row of d, which has index 1.
    fila("<label printWhen='@EVEN'>a</label>", "-|a|-");
    fila("<label printWhen='!%2'>a</label>", "a|-|a");
    fila("<label printWhen='@DS2'>a</label>", "a|a|a");
    fila("<label printWhen='$D{importe}'>a</label>", "a|-|a");
    fila("<label printWhen=\"'$D{nombre}' != 'Ana'\">a</label>", "-|-|a");
    fila("<label printWhen='1 +'>a</label>", "-|-|-");
    // The item itself moves d forward before it prints: the first pass shows the amount of the
    // second row, 0. The walk then reaches the last row, where there is no next one, and so ends
    // after two passes.
    fila("<field printWhen='@NEXT_TRUE'>importe</field>", "0|-");
}

void tst_InformeEvaluador::campos()
{
    QFETCH(QString, item);
    InformePrueba informe;
    QVERIFY(Abre(informe, item));
    QTEST(informe.EnCadaFila([&] { return informe.Impreso(); }).join('|'), "impreso");
}

void tst_InformeEvaluador::formatos_data()
{
    QTest::addColumn<QString>("atributos");
    QTest::addColumn<QVariant>("valor");
    QTest::addColumn<QString>("impreso");
    // The value travels as a QVariant parameter, so its C++ type, including a typed null, reaches
    // the formatter.
    const auto fila = [](char const *szAtributos, QVariant const &valor, QString const &szImpreso) {
        QTest::newRow(szAtributos) << szAtributos << valor << szImpreso;
    };
    fila("type='num' formatting='1' precision='2' numwidth='10' fillchar='*'", 1234.5, "***1234.50");
    fila("type='num' formatting='1' precision='2' localized='1' arg='%1 €'", 124798.55, "124.798,55 €");
    fila("type='num' formatting='1' precision='1' format='E'", 1234.5, "1.2E+03");
    fila("type='num' formatting='1' precision='0' format='€'", "7.2", "7");
    // Halves must round away from zero as written in decimal, although the binary double may lie
    // just below: -1.005 is stored as about -1.00499999999999989 and still gives -1.01, while
    // 1.00499 stays 1.00. The description only makes the row names distinct, since the other
    // attributes are equal.
    for (auto [dValor, szImpreso] : {std::pair(55.5 * 0.21, "11.66"), {438.5 * 0.21, "92.09"}, {-1.005, "-1.01"}, {1.00499, "1.00"},
                                     {0.1 + 0.7, "0.80"}, {999999999.995, "1000000000.00"}, {0.0049999, "0.00"}})
        fila(QByteArray("type='num' formatting='1' precision='2' description='" + QByteArray::number(dValor, 'g', 17) + "'"), dValor, szImpreso);
    // A null or blanked number suppresses the item together with its arg text. An empty string or
    // a null date, two rows below and after, still prints inside it.
    fila("type='num' formatting='1' precision='2' arg='%1 EUR'", QVariant(QVariant::Double), "-");
    fila("type='num' blankifzero='1' arg='%1 EUR'", 0, "-");
    fila("arg='Tel.: %1'", "", "Tel.: ");
    fila("type='date' arg='(%1)'", QVariant(QVariant::Date), "()");
    fila("type='bool'", QVariant(QVariant::Bool), "-");
    // A huge numwidth is capped at 10000 characters: 9999 blanks and the digit.
    fila("type='num' formatting='1' numwidth='2000000000' precision='0'", 1, QString(9999, ' ') + "1");
    fila("type='num' blankifzero='1'", "1,5", "-");
    fila("numChars='4' fillchar='.'", "ab", "ab..");
    fila("numChars='4' fillchar='.' alignment='2'", "ab", "..ab");
    fila("numChars='4' alignment='4' arg='sin marca'", "ab", "ab");
    // numChars pads but does not cut, and a %1 that comes from the value is not replaced a second
    // time.
    fila("numChars='1' arg='[%1]'", "%1", "[%1]");
    fila("type='date'", QDate(2024, 2, 5), "5/2/24");
    fila("type='date' dateFormat='dd.MM.yyyy'", "2024-02-05", "05.02.2024");
    fila("type='date' dateFormat='dd-MM-yyyy'", "5/2/24", "05-02-2024");
    fila("type='date' dateFormat='d MMMM'", "2024-02-05", "5 febrero");
    fila("type='datetime' dateFormat='yyyy hh:mm'", "2024-02-05T07:30:00", "2024 07:30");
    fila("type='time'", QTime(7, 30), "7:30");
    fila("type='time' dateFormat='hh:mm:ss | ms'", 3725, "01:02:05");
    // The letter after the bar is the unit of the number: 90 minutes are 01:30. Hours are not
    // wrapped at 24, so 30.5 hours give 30 h 30, and without an hour part the minutes take the
    // excess: 3725 s = 62 * 60 + 5.
    fila("type='time' dateFormat='hh:mm|m'", 90, "01:30");
    fila("type='time' dateFormat=\"h 'h' mm|h\"", 30.5, "30 h 30");
    fila("type='time' dateFormat='m:ss|s'", -3725, "-62:05");
    fila("type='time' dateFormat='h:mm ap|m'", 810, "1:30 pm");
    fila("type='bool'", 0, "false");
    fila("type='img'", QVariant(), "-");
}

void tst_InformeEvaluador::formatos()
{
    QFETCH(QString, atributos);
    QFETCH(QVariant, valor);
    InformePrueba informe;
    informe.def.addParameter("v", valor);
    QVERIFY(Abre(informe, "<field ftype='par' " + atributos + ">v</field>"));
    QTEST(informe.Impreso(), "impreso");
}

void tst_InformeEvaluador::formatoCondicional_data()
{
    QTest::addColumn<QString>("codigo");
    QTest::addColumn<QString>("color");
    QTest::addColumn<QString>("error");
    QTest::newRow("name") << "COLOR: $D{color}\n\n$V{x} += 1" << "#ff0000" << "";
    QTest::newRow("a line without a result leaves the others") << "color: red\nfont-bold: {if ($D{importe} > 100) true}" << "#ff0000" << "";
    QTest::newRow("script") << "color: {if ($D{importe} > 5) '#00ff00'; else 'black'}" << "#00ff00" << "";
    QTest::newRow("no such colour") << "color: verdoso" << "" << "";
    // Colons within braces belong to the script; elsewhere the value ends at the second colon, as
    // the next row shows.
    QTest::newRow("a script's own colon") << "color: {$D{importe} > 5 ? 'red' : 'blue'}" << "#ff0000" << "";
    QTest::newRow("cut at the second colon") << "color: red: blue" << "#ff0000" << "";
    QTest::newRow("wrong script") << "\ncolor: {1 +}" << "" << "Error in script expression at line 2: SyntaxError: Parse error";
    QTest::newRow("unknown tag") << "size: 3\ncolor: blue" << "#0000ff" << "Invalid tag: size";
    QTest::newRow("no tag") << " :" << "" << "Invalid tag or missing colon at line 1";
}

void tst_InformeEvaluador::formatoCondicional()
{
    QFETCH(QString, codigo);
    QFETCH(QString, error);
    InformePrueba informe;
    QVERIFY(Abre(informe));
    VERadizoConditionalFormat formato;
    QCOMPARE(formato.evaluate(codigo, &informe.evaluador), error.isEmpty());
    QCOMPARE(formato.errorMsg(), error);
    // colorChanged tells an unset colour from black, which has a valid name of its own.
    QTEST(formato.colorChanged() ? formato.color().name() : QString(), "color");
}

void tst_InformeEvaluador::elEstiloDuraUnRegistro()
{
    QStandardItemModel modelo(3, 1);
    // The first model row sets only a colour, the second only an alignment and the third nothing,
    // so anything carried over from the previous record shows up in the expected strings.
    modelo.setData(modelo.index(0, 0), QBrush(Qt::green), Qt::ForegroundRole);
    modelo.setData(modelo.index(1, 0), int(Qt::AlignRight), Qt::TextAlignmentRole);
    InformePrueba informe;
    informe.def.addItemModel("m", &modelo);
    QVERIFY(Abre(informe, "<label cf='1' forecolor='#111111'><tr>a</tr><cf>color: $D{color}\nfont-bold: $D{color}</cf></label>"
                          "<field cf='1'><tr>m.0</tr><cf>font-bold: true</cf></field>",
                 "<datasources><datasource id='m' type='model' modelID='m' useFormatRoles='1'/></datasources>"));
    // Impreso must run first, since it evaluates the item and so applies the style read below. B
    // marks bold, R right alignment.
    const auto estilo = [&](int n) {
        informe.Impreso(n);
        const VERadizoLabelData *pDatos = informe.Elemento<VERadizoLabelItem>(n)->labelData();
        return pDatos->forecolor.name() + (pDatos->font.bold() ? "B" : "") + (pDatos->alignment & Qt::AlignRight ? "R" : "");
    };
    QCOMPARE(informe.EnCadaFila([&] {
        // m is not the source of the detail, so the walk does not move it; it is set to the same
        // row by hand before the items are evaluated.
        informe.def.dataSource("m")->seek(informe.nFila);
        return estilo(0) + " " + estilo(1);
    }), QStringList({"#ff0000B #00ff00B", "#111111 #000000BR", "#0000ffB #000000B"}));
}

void tst_InformeEvaluador::modificadores()
{
    InformePrueba informe;
    // @ODD skips the second row, and its cf lines with it. The first row gives s = 10.5 * 2 = 21
    // and c = 21 / 4 = 5.25, which a count shows as 5. For d only the first = is the assignment;
    // the == stays in the expression and selects 9. Once s has failed, the later $V{s} = 0 does
    // not bring it back.
    QVERIFY(Abre(informe, "<label cf='1' printWhen='@ODD'><tr>a</tr><cf>$V{s} += $D{importe}\n$V{s} *= 2\n$V{c} = $V{s} / 4\n$V{d} = 3 == 4 ? 1 : 9\n$V{s} -= 1 +\n"
                          "$V{nadie} = 1\n$V{s} = 0</cf></label>",
                 "<variables><variable id='s' funcType='sum'/><variable id='c' funcType='count'/><variable id='d' funcType='sum'/></variables>"));
    QCOMPARE(informe.EnCadaFila([&] { return informe.Impreso() + informe.Evaluado(" $V{s} $V{c}"); }).size(), 3);
    QCOMPARE(informe.Evaluado("[$V{s}] $V{c} $V{d}"), QString("[] 5 9"));        // an error leaves the total without a value
    QCOMPARE(informe.aszFallos.value(0), QString("$V{s} -= 1 +: SyntaxError: Parse error"));
}

void tst_InformeEvaluador::segundoIntento()
{
    InformePrueba informe;
    QVERIFY(Abre(informe, "<field cf='1' hideRepeated='1'><tr>nombre</tr><cf>$V{s} += 1</cf></field><label printWhen='@NEXT_TRUE'>b</label>",
                 "<variables><variable id='s' funcType='sum'/></variables>"));
    // The second round repeats the same record. It must not hide Ana as a repeat, add 1 to s again
    // or let @NEXT_TRUE advance once more, so the total and the row both stay at 1.
    for (bool bSegundo : {false, true}) {
        informe.evaluador.setSecondAttempt(bSegundo);
        QCOMPARE(informe.Impreso(0), QString("Ana"));
        QCOMPARE(informe.Impreso(1), QString("b"));
        QCOMPARE(informe.Evaluado("$V{s} $V{currentrow}"), QString("1 1"));
    }
}

void tst_InformeEvaluador::grupos_data()
{
    QTest::addColumn<QString>("expresion");
    QTest::addColumn<QString>("valores");                               // values of the group; *: has changed
    const auto fila = [](char const *szExpresion, char const *szValores) { QTest::newRow(szExpresion) << szExpresion << szValores; };
    // The first row always opens a group. Even an unknown column does so, with the value NULL, and
    // then keeps all rows together.
    fila("nombre", "*Ana Ana *O'Brien");
    fila("%CONST", "*0 0 0");
    fila("$YEAR{fecha}", "*2024 2024 2024");
    fila("$MONTH{d.fecha}", "*1 *2 2");
    // ISO weeks: January 31 and February 1, 2024 lie in week 5, and February 5, a Monday, starts
    // week 6. $DAY below is the day of the week with Monday as 1, not the day of the month.
    fila("$WEEK{fecha}", "*5 5 *6");
    fila("$DAY{fecha}", "*3 *4 *1");
    fila("<% $D{importe} > 5 %>", "*true *false false");
    fila("nada", "*NULL NULL NULL");
}

void tst_InformeEvaluador::grupos()
{
    QFETCH(QString, expresion);
    InformePrueba informe;
    QVERIFY(Abre(informe));
    VERadizoGroup *pGrupo = informe.def.addGroup(informe.currentDetail());
    pGrupo->setGroupExp(expresion);
    QTEST(informe.EnCadaFila([&] {
        informe.evaluador.evaluateGroup(pGrupo);
        return (pGrupo->isGroupChanged() ? "*" : "") + pGrupo->value();
    }).join(' '), "valores");
    // The index of the first row of the last group plus the records counted in it must reach the
    // three rows of d: 2 + 1 for nombre, 0 + 3 for %CONST.
    QCOMPARE(pGrupo->currentMetaInfo().firstRow + pGrupo->counter(), 3);
}

void tst_InformeEvaluador::variables()
{
    InformePrueba informe;
    // Variables update in the order of definition, not of their ids: a reads z after it has grown,
    // so it sums 10.5 + 10.5 + 14.5 = 35.5. ajena belongs to e and stays 0, as the option limits
    // updates to the current source. filas counts the rows.
    QVERIFY(Abre(informe, {}, "<options><updateOnlyCurrentDataSourceVariables>true</updateOnlyCurrentDataSourceVariables></options>"
                              "<variables><variable id='z' funcType='sum'>importe</variable><variable id='a' funcType='sum'>&lt;% $V{z} %></variable>"
                              "<variable id='ajena'>e.0</variable><variable id='filas'>%CONST</variable></variables>"));
    informe.EnCadaFila([&] {
        informe.updateVariables();
        return QString();
    });
    QCOMPARE(informe.Evaluado("$V{z} $V{a} $V{ajena} $V{filas}"), QString("14.5 35.5 0 3"));
    // a names no column itself; it gets its source through z.
    QCOMPARE(informe.def.variable("a")->relatedDataSource(), informe.currentDataSource());
    QCOMPARE(informe.def.variable("ajena")->relatedDataSource(), informe.def.dataSource("e"));
}

void tst_InformeEvaluador::textosDinamicos()
{
    const QTemporaryDir carpeta;
    // The file is named after the first colour, so the path built from $D{color} leads to a file
    // only on the first row; for blue there is none. carpeta deletes its directory when destroyed
    // and must outlive the walk.
    QVERIFY(VERadizoUtils::stringToFile(carpeta.filePath("red"), "<b>de $D{nombre}</b>"));
    InformePrueba informe;
    informe.def.addParameter("plano", "a <b\nc &amp;");
    QVERIFY(Abre(informe, "<text resource='tpl'>&lt;i>$D{importe}&lt;/i></text><text resource='datasource'>color</text>"
                          "<text resource='tfile'>" + carpeta.path() + "/$D{color}</text>"
                          "<text resource='param' plain='1'>plano</text><text resource='filefromds'>nombre</text>"
                          "<text resource='param'>plano</text>"));
    const auto texto = [&](int n) {
        auto *pTexto = informe.Elemento<VERadizoTextItem>(n);
        pTexto->updateValue(nullptr, &informe.evaluador);
        return pTexto->isEmpty() ? "-" : pTexto->textData()->document->toPlainText().trimmed();
    };
    // These are read before the walk, while d is on its first row, so the missing file is called
    // Ana. Raw text keeps its "<" and "&amp;" with or without plain='1'.
    QCOMPARE(texto(3), QString("a <b\nc &amp;"));
    QCOMPARE(texto(5), texto(3));
    QCOMPARE(texto(4), QString("File not found: Ana"));
    QCOMPARE(informe.EnCadaFila([&] { return texto(0) + "|" + texto(1) + "|" + texto(2); }),
             QStringList({"10.5|red|de Ana", "0|-|-", "4|blue|-"}));
}

void tst_InformeEvaluador::valoresEnTextosConFormato()
{
    // The markup is escaped because it is embedded in the XML of the report. If the report does
    // not open, the empty result fails the comparison.
    const auto texto = [](QString const &szHtml) {
        InformePrueba informe;
        informe.def.addParameter("nombre", "A&B <SL>\nSoria");
        informe.def.addParameter("rico", "<b>x</b>");
        informe.def.addParameter("medida", "A<B x>");
        if (!Abre(informe, "<text resource='tpl'>" + szHtml.toHtmlEscaped() + "</text>"))
            return QString();
        auto *pTexto = informe.Elemento<VERadizoTextItem>();
        pTexto->updateValue(nullptr, &informe.evaluador);
        QTextDocument const *pDocumento = pTexto->textData()->document;
        QTextCursor cursor(pTexto->textData()->document);
        // characterCount includes the closing paragraph mark, so this is the last position, where
        // charFormat describes the character before it: the end of the inserted value.
        cursor.setPosition(pDocumento->characterCount() - 1);
        return pDocumento->toPlainText() + (cursor.charFormat().fontWeight() > QFont::Normal ? "|bold" : "|");
    };
    // A value that is real markup, such as <b>x</b>, is inserted with its format. Others keep "&",
    // "<" and line breaks as text, even "A<B x>", which resembles a tag.
    QCOMPARE(texto("<p>$P{nombre}</p>"), QString("A&B <SL>\nSoria|"));
    QCOMPARE(texto("<p>$P{rico}</p>"), QString("x|bold"));
    QCOMPARE(texto("<p>$P{medida}</p>"), QString("A<B x>|"));
    // Formatting may split a placeholder or script into fragments. They must be joined before
    // evaluation, across paragraphs too, and the result is bold even though the first fragment is
    // not.
    QCOMPARE(texto("<p>$P{<span style='font-weight:600'>ri</span>co}</p>"), QString("x|bold"));
    QCOMPARE(texto("<p>$<b>D{<i>imp</i></b>orte}</p>"), QString("10.5|bold"));
    QCOMPARE(texto("<p>a &lt;% if (2 &gt; 1 &amp;&amp; $D{importe}) &quot;x&amp;y&quot; %&gt;</p>"), QString("a x&y|"));
    QCOMPARE(texto("<p>a</p><p>&lt;%<span style='font-weight:600'> 1</span><br/> + 1 %&gt;</p>"), QString("a\n2|bold"));
}

void tst_InformeEvaluador::elNombreDeUnaFotoNoEsCodigo()
{
    const QTemporaryDir carpeta;
    // Column 0 holds this very path. If the name were evaluated as a template, $D{0} would be
    // replaced by the path and the image would not be found.
    const QString szSenda = carpeta.filePath("$D{0}.png");
    QVERIFY(QImage(3, 2, QImage::Format_RGB32).save(szSenda));
    InformePrueba informe;
    informe.def.addStringList("fotos", {szSenda});
    QVERIFY(informe.Abre("<datasources><datasource id='d' type='list' listID='fotos'/></datasources><details><detail datasource='d'>"
                         "<items><image resource='filefromds'>0</image></items></detail></details>"));
    // A separate evaluator on the same definition, with the test report as its director; the image
    // is loaded through it rather than through informe.evaluador.
    VCVERadizoEvaluator deRegistros(&informe.def);
    deRegistros.setDirector(&informe);
    informe.Elemento()->updateValue(nullptr, &deRegistros);
    QCOMPARE(informe.Elemento<VERadizoImageItem>()->imageData()->pixmap.size(), QSize(3, 2));
}

void tst_InformeEvaluador::codigoDeBarras()
{
    // A label that records each value handed to applyValue and reports success, which shows when
    // the evaluator applies a value and not just what it is.
    struct Testigo : VERadizoLabelItem {
        using VERadizoLabelItem::VERadizoLabelItem;
        bool applyValue(VERadizoEvaluator *) override
        {
            aszValores.append(itemData()->value().toString());
            return true;
        }
        QStringList aszValores;
    };
    const auto valores = [](VERadizoItem::SourceType origen, QString const &szTexto) {
        InformePrueba informe;
        informe.def.addParameter("pulgadas", "12\"");
        Abre(informe);
        Testigo item(&informe.def);
        item.itemData()->sourceType = origen;
        item.setText(szTexto);
        informe.EnCadaFila([&] { return QString::number(informe.evaluador.evaluateDynamicBarcode(&item)); });
        return item.aszValores;
    };
    // Three rows give two entries because an unchanged value is not applied again: the second Ana
    // is skipped, a constant template appears once, and the two rows without a result share one
    // empty entry.
    QCOMPARE(valores(VERadizoItem::DataSource, "nombre"), QStringList({"Ana", "O'Brien"}));
    QCOMPARE(valores(VERadizoItem::Template, "$P{pulgadas}"), QStringList("12\""));
    QCOMPARE(valores(VERadizoItem::Expression, "if ($D{importe} > 5) 7"), QStringList({"7", ""}));
}

// Supplies main with the application object that the fonts, pixmaps and text documents used above
// need.
QTEST_MAIN(tst_InformeEvaluador)
#include "tst_informeevaluador.moc"
