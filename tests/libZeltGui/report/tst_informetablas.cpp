/*
 * Runs small reports with cross tables and printed item views and compares the printed text with
 * short strings. The helpers build the report's XML, Corrida runs it over a small model with the
 * columns g, h, n and v, and Corre() returns the texts in order, with | between pages. Where texts
 * are not enough, Sitio() looks up positions in the recorded pages, so it needs a run first. Tests
 * which change the default locale must restore it, as all of them share one process.
 */
#include "informecorrido.h"
#include "report/data/veradizoitemmodeldatasource.h"
#include <QHeaderView>
#include <QSqlDatabase>
#include <QSqlQueryModel>
#include <QTableView>
#include <QTemporaryDir>
#include <QTreeView>
#include <QtTest/QTest>

using namespace Pieza;

class tst_InformeTablas : public QObject
{
    Q_OBJECT
private slots:
    void tablaCruzada_data();
    void tablaCruzada();
    void pivote_data();
    void pivote();
    void decimalesDelPivote();
    void numerosComoTextos();
    void totalesDeMedias();
    void columnasQueFaltan();
    void sitioDeLasFilas();
    void elDetalleConservaSusRegistros_data();
    void elDetalleConservaSusRegistros();
    void unaTablaSolaNoDejaPaginasEnBlanco();
    void paginasContadasYElegidas();
    void tablaDeUnaVista_data();
    void tablaDeUnaVista();
    void escalaDeLaTabla();
    void importesEnteros();
    void arbol();
    void modeloPerezoso();
    void tablaYCodigoEnHtml();
};

static const QString szNoCabe = "!The cross table does not fit on the page.";
// With g and h hidden and n used for the titles, a single row v is left. The three standard
// records then print as r1 r2 r3 T, v 1 2 3 6 and T 1 2 3 6. The spaces at both ends allow more
// attributes to be added.
static const QString szSoloV = " hiddenColumns='g,h' columnTitleSource='n' ";

// Returns a cross table over the source "d", in the report's header. Its totals have the heading T.
static QString Cruzada(QString const &szAtributos, QString const &szCeldas = {})
{
    return "<reportheader height='5'><crosstab datasource='d' " + szAtributos + "><cell ct='2'><text>T</text></cell>"
           "<cell ct='6'><text>T</text></cell>" + szCeldas + "</crosstab></reportheader>";
}

static QString Texto(QString const &szFilas)
{
    return "<datasource id='d' type='txt' columnDelimiter='semicolon' hasColumnHeader='true'>" + szFilas + "</datasource>";
}

// Returns the position of the first text with this content on a page, in whole millimetres.
static QPoint Sitio(Corrida const &corrida, int nPagina, QString const &szTexto)
{
    // Pages are counted from 1 here but from 0 in the recording. For a page which does not exist,
    // value() returns an empty one, so the result is (-1, -1), as for a missing text.
    for (Grabadora::Texto const &texto : corrida.pGrabadora->Paginas().value(nPagina - 1)) {
        if (texto.szTexto == szTexto)
            return {qRound(texto.base.x()), int(texto.base.y())};
    }
    return {-1, -1};
}

// The printable area is 90 mm wide and 50 mm high. The row headings take up a column of their own,
// so five columns of 18 mm just fit. Columns for which there is no room go to another band below,
// which repeats the row headings.
void tst_InformeTablas::tablaCruzada_data()
{
    QTest::addColumn<QString>("bandas");
    QTest::addColumn<QString>("impreso");
    const auto fila = [](char const *szNombre, QString const &szAtributos, QString const &szImpreso, QString const &szCeldas = {}) {
        QTest::newRow(szNombre) << Cruzada(szSoloV + szAtributos, szCeldas) << szImpreso;
    };
    fila("exactly as wide as the page", "colWidth='18'", "r1 r2 r3 T v 1 2 3 6 T 1 2 3 6");
    fila("two bands", "colWidth='30'", "r1 r2 v 1 2 T 1 2 r3 T v 3 6 T 3 6");
    fila("the totals in a band of their own", "colWidth='20'", "r1 r2 r3 v 1 2 3 T 1 2 3 T v 6 T 6");
    // 4 * 15 + 31 = 91 mm, one too many, so the totals go to the next band.
    fila("a wide column of totals", "colWidth='15' totalColumnWidth='31'", "r1 r2 r3 v 1 2 3 T 1 2 3 T v 6 T 6");
    fila("no headers", "colWidth='10' showColHeader='0' showRowHeader='0'", "1 2 3 6 1 2 3 6");
    fila("no totals", "colWidth='10' showBottomSummary='0' showSideSummary='0'", "r1 r2 r3 v 1 2 3");
    // Four rows of 12 mm fit into 50 mm: three of the first band and the headings of the second.
    // These headings are not repeated after the page break.
    fila("breaks between rows", "colWidth='30' rowHeight='12'", "r1 r2 v 1 2 T 1 2 r3 T | v 3 6 T 3 6");
    // Each band is 36 mm high. With breakTable='0' the second one may not be split, so it moves to
    // the next page as a whole.
    fila("breaks between bands", "colWidth='30' rowHeight='12' breakTable='0'", "r1 r2 v 1 2 T 1 2 | r3 T v 3 6 T 3 6");
    fila("a region's height counts", "colWidth='30' dataRowHeight='15' breakTable='0'", "r1 r2 v 1 2 T 1 2 | r3 T v 3 6 T 3 6");
    fila("no room where it began", "colWidth='10' posY='45'", "| r1 r2 r3 T v 1 2 3 6 T 1 2 3 6");
    fila("a column wider than the page", "colWidth='50'", szNoCabe);
    fila("a row higher than the page", "colWidth='10' dataRowHeight='51'", szNoCabe);
    fila("an unbreakable band higher than the page", "colWidth='10' rowHeight='20' breakTable='0'", szNoCabe);
    // The amounts (ct 4) get one decimal and a suffix. The total in the corner (ct 8) is filled up
    // to three places, so 6 becomes 006. The other totals stay plain.
    fila("formats", "colWidth='18'", "r1 r2 r3 T v 1.0€ 2.0€ 3.0€ 6 T 1 2 3 006",
         "<cell ct='4' dt='1' formatNum='1' precision='1' formatString='%1€'><border pos='4'/></cell><cell ct='9' dt='2'/>"
         "<cell ct='8' dt='1' formatting='1' precision='0' fieldWidth='3' fillChar='0'/>");
    fila("dots for true", "colWidth='18'", "r1 r2 r3 T v 6 T 1 2 3 6", "<cell ct='4' dt='5'><text>.</text></cell>");
    QTest::newRow("in the page's footer it breaks none")
        << Cruzada(szSoloV + "colWidth='10' showColHeader='0'").replace("reportheader", "pagefooter") << "v 1 2 3 6 T 1 2 3 6";
}

void tst_InformeTablas::tablaCruzada()
{
    QFETCH(QString, bandas);
    QTEST(Corrida(Informe(bandas, Detalle({}, {}, "datasource='d'"))).Corre(), "impreso");
}

// The values of ptRow run across the top and those of ptColumn down the side. So "B A y 5 0 x 0 3"
// means that y has 5 for B and 0 for A, and x has 0 for B and 1 + 2 = 3 for A.
void tst_InformeTablas::pivote_data()
{
    QTest::addColumn<QString>("atributos");
    QTest::addColumn<QString>("filas");
    QTest::addColumn<QString>("impreso");
    const QString szFilas = "B;y;5\nA;x;1\nA;x;2";
    QTest::newRow("sum, as they come") << "" << szFilas << "B A y 5 0 x 0 3";
    QTest::newRow("sum, sorted") << "ptSort='1'" << szFilas << "A B x 3 0 y 0 5";
    QTest::newRow("sorted as words") << "ptSort='1'" << "Burgos;x;3\nÁvila;x;2" << "Ávila Burgos x 2 3";
    QTest::newRow("sorted as numbers") << "ptSort='1'" << "10;x;3\n9;x;2" << "9 10 x 2 3";
    QTest::newRow("count, sorted") << "ptSort='1' ptAgg='0'" << szFilas << "A B x 2 0 y 0 1";
    // A pair of keys without records prints 0 as a sum or count, but nothing as an average,
    // minimum or maximum. That is why y and x have one value each.
    QTest::newRow("average") << "ptAgg='2'" << szFilas << "B A y 5 x 1.5";
    // Both values are 1 away from their mean, so the deviation is 1; dividing by n - 1 would give
    // 1.41. Their squares are near 1e18, where a double no longer holds every integer, so a
    // difference of sums of squares would be too inexact.
    QTest::newRow("deviation") << "ptAgg='3'" << "A;x;1000000001\nA;x;1000000003" << "A x 1";
    QTest::newRow("least") << "ptAgg='4'" << szFilas << "B A y 5 x 1";
    QTest::newRow("greatest") << "ptAgg='5'" << "A;x;-3\nA;x;-2" << "A x -2";
    // Joined by a slash, both pairs of keys would read a//b. They must remain separate cells.
    QTest::newRow("slashes in keys") << "ptSort='1'" << "a/;b;1\na;/b;2" << "a a/ /b 2 0 b 0 1";
    QTest::newRow("an empty key is not lost") << "" << "A;;4\nA;x;1" << "A 4 x 1";
    QTest::newRow("no rows, no table") << "" << "" << "";
}

void tst_InformeTablas::pivote()
{
    QFETCH(QString, atributos);
    QFETCH(QString, filas);
    // The guard copies the current locale before it is changed and restores it at the end of the
    // function. A failed check returns early, so a plain call on the last line would be skipped.
    const auto repone = qScopeGuard([antes = QLocale()] { QLocale::setDefault(antes); });
    QLocale::setDefault(QLocale("es_ES"));
    const QString szTabla = Cruzada("isPivot='1' ptRow='r' ptColumn='c' ptValue='v' showBottomSummary='0' showSideSummary='0' " + atributos);
    QTEST(Corrida(Informe(szTabla, {}, {}, Texto("r;c;v\n" + filas))).Corre(), "impreso");
}

// Whole amounts are printed with the same decimals as the others. Counts and headings have none.
void tst_InformeTablas::decimalesDelPivote()
{
    const auto repone = qScopeGuard([antes = QLocale()] { QLocale::setDefault(antes); });
    QLocale::setDefault(QLocale("es_ES"));
    QString szCeldas;
    for (int nTipo : {1, 3, 4, 5, 7, 8})
        szCeldas += QString("<cell ct='%1' localized='1'/>").arg(nTipo);
    // The two decimals set in the model's header apply to the sums, 1 + 1500.5 = 1501.5, and to
    // their totals. ptAgg='0' counts records, so 1 must not become 1,00 there. The headings 1 and
    // 2 are localized too, but stay whole.
    for (auto [nFuncion, szImpreso] : {std::pair(1, "1 2 T x 1,00 1.500,50 1.501,50 T 1,00 1.500,50 1.501,50"), {0, "1 2 T x 1 1 2 T 1 1 2"}}) {
        const QString szTabla = Cruzada(QString("isPivot='1' ptRow='g' ptColumn='h' ptValue='v' colWidth='18' ptAgg='%1'").arg(nFuncion), szCeldas);
        Corrida corrida(Informe(szTabla, {}), "12", "xx");
        corrida.modelo.item(1, 3)->setText("1500.5");
        corrida.modelo.setHeaderData(3, Qt::Horizontal, 2, VERadizoItemModelDataSource::DecimalsRole);
        QCOMPARE(corrida.Corre(), szImpreso);
    }
}

// A column may contain numbers as texts. They are printed in the country's format only where this is requested.
void tst_InformeTablas::numerosComoTextos()
{
    const auto repone = qScopeGuard([antes = QLocale()] { QLocale::setDefault(antes); });
    QLocale::setDefault(QLocale("es_ES"));
    const auto campo = [](char const *pszAtributos, char const *pszTexto) {
        return QString("<field width='90' height='5' %1>%2</field>").arg(pszAtributos, pszTexto);
    };
    const QString szCeldas = "<cell ct='4' localized='1'/>";
    // Each record prints v four times: localized as a field and within a template, then in the
    // same two ways unchanged.
    Corrida corrida(Informe(Cruzada("hiddenColumns='g,h,n' colWidth='15' showBottomSummary='0' showSideSummary='0'", szCeldas),
                            Detalle(campo("localized='1'", "v") + campo("ftype='tpl' localized='1'", "=$D{v}") + campo("", "v") + campo("ftype='tpl'", "=$D{v}")), {}, {}), "aaaa");
    // The point in 67.800 is a decimal point, though in Spanish the text would read as 67800. "1.5
    // kg" is not a number and must stay as it is, even in a column marked as numeric.
    const char *const apszValores[] = {"67.800", "1250.00", "14", "1.5 kg"};
    for (int n = 0; n < 4; n++)
        corrida.modelo.item(n, 3)->setText(apszValores[n]);
    corrida.modelo.setHeaderData(3, Qt::Horizontal, true, VERadizoItemModelDataSource::TextIsNumberRole);
    QCOMPARE(corrida.Corre().remove(" |"), QString("1 2 3 4 v 67,80 1.250,00 14 1.5 kg 67,80 =67,80 67.800 =67.800 1.250,00 =1.250,00 1250.00 =1250.00 "
                                    "14 =14 14 =14 1.5 kg =1.5 kg 1.5 kg =1.5 kg"));
}

// If the column of amounts is missing, there is a warning, as the table would print 0. Counts need no column.
void tst_InformeTablas::columnasQueFaltan()
{
    for (auto [szColumnas, szAvisos] : {std::pair("ptValue='nada' ptAgg='1'", "Report header, crosstab: d has no column nada."), {"ptValue='nada' ptAgg='0'", ""},
                                        {"ptValue='v' ptAgg='1'", ""}}) {
        Corrida corrida(Informe(Cruzada(QString("isPivot='1' ptRow='g' ptColumn='h' colWidth='10' ") + szColumnas), {}, {}, Texto("g;h;v\na;x;1\nb;y;2")));
        QVERIFY(corrida.Corre().startsWith("a b T x"));
        QCOMPARE(corrida.informe.warnings().join('|'), QString(szAvisos));
    }
}

// The totals of means, minima and maxima are computed from the records, not by adding up the cells.
void tst_InformeTablas::totalesDeMedias()
{
    // The records are a x 1, a x 2, a y 3 and b y 4. The mean of a is (1 + 2 + 3) / 3 = 2, whereas
    // its cells 1.5 and 3 would give 2.25. The corner is 10 / 4 = 2.5. There is no record for b
    // and x, so row x prints one cell and its total.
    for (auto [nFuncion, szImpreso] : {std::pair(2, "a b T x 1.5 1.5 y 3 4 3.5 T 2 4 2.5"), {4, "a b T x 1 1 y 3 4 3 T 1 4 1"},
                                       {5, "a b T x 2 2 y 3 4 4 T 3 4 4"}}) {
        const QString szTabla = Cruzada(QString("isPivot='1' ptRow='g' ptColumn='h' ptValue='v' colWidth='10' ptAgg='%1'").arg(nFuncion));
        QCOMPARE(Corrida(Informe(szTabla, {}), "aaab", "xxyy").Corre(), szImpreso);
    }
}

// Rows are 12 mm high and begin at y = 25. What follows the table is printed below its last row, on whatever page that is.
void tst_InformeTablas::sitioDeLasFilas()
{
    // The rows at 25 and 37 fit on page 1. A third would end at 61, below the printable area,
    // which ends at 55.
    Corrida corrida(Informe(Cruzada(szSoloV + "posX='3' dynPosX='10' dynPosY='20' colWidth='25' rowHeight='12' cellPadding='2' tableSpacing='1'"),
                            Detalle(Campo("fin$D{v}"), {}, "height='5' datasource='d'")));
    QCOMPARE(corrida.Corre(), "r1 r2 v 1 2 | T 1 2 r3 T | v 3 6 T 3 6 fin1 | fin2 fin3");
    // 5 mm of margin + 10 of dynPosX + two columns of 25 + 2 of padding = 67. The posX of 3 is not
    // added.
    QCOMPARE(Sitio(corrida, 1, "r2").x(), 67);
    QCOMPARE(Sitio(corrida, 2, "1").y(), Sitio(corrida, 1, "r1").y());
    // The last row of the first band is 12 mm high, and tableSpacing adds 1 mm before the second
    // band.
    QCOMPARE(Sitio(corrida, 2, "r3"), Sitio(corrida, 1, "r1") + QPoint(0, 13));
    // The table ends at 25 + 2 * 12 = 49, where fin1 follows. fin2 is at the top of its page, at
    // 5, so they are 44 mm apart.
    QCOMPARE(Sitio(corrida, 3, "fin1").y(), Sitio(corrida, 4, "fin2").y() + 44);

    // The same in a section with automatic height.
    const QString szFija = Informe(Cruzada(szSoloV + "height='5' colWidth='18' rowHeight='5'"), Detalle(Campo("fin"), {}, "height='5' datasource='d'"),
                                   "<zoneBreak>true</zoneBreak>");
    Corrida fija(szFija), creciente(QString(szFija).replace("<reportheader", "<reportheader autoHeight='true'"));
    QCOMPARE(creciente.Corre(), fija.Corre());
    QCOMPARE(Sitio(creciente, 1, "fin"), Sitio(fija, 1, "fin"));
}

// The cross table reads the source before the detail does, and the detail must still get all three
// records. This is hardest for a query which can only move forward.
void tst_InformeTablas::elDetalleConservaSusRegistros_data()
{
    QTest::addColumn<QString>("fuente");
    const QString szSql = "<datasource id='d' type='sql' connection='external' connID='c' driver='QSQLITE' database=':memory:' %1>"
                          "SELECT 'r1' AS n, 1 AS v UNION ALL SELECT 'r2', 2 UNION ALL SELECT 'r3', 3</datasource>";
    QTest::newRow("model") << "";
    QTest::newRow("text") << Texto("n;v\nr1;1\nr2;2\nr3;3");
    QTest::newRow("SQL") << szSql.arg("");
    QTest::newRow("SQL, forward only") << szSql.arg("fwOnly='true'");
}

void tst_InformeTablas::elDetalleConservaSusRegistros()
{
    QFETCH(QString, fuente);
    const QString szTabla = Cruzada(szSoloV + "colWidth='10' rowHeight='5' showColHeader='0' showBottomSummary='0'");
    const QString szDetalle = Detalle(Campo("$D{n}"), {}, "height='20' datasource='d'");
    QCOMPARE(Corrida(Informe(szTabla, szDetalle, {}, fuente)).Corre(), "v 1 2 3 6 r1 r2 | r3");
    // In the page header the table is printed again on page 2, while the detail is between r2 and
    // r3. The detail must go on with r3, neither starting again nor stopping.
    QCOMPARE(Corrida(Informe(QString(szTabla).replace("reportheader", "pageheader"), szDetalle, {}, fuente)).Corre(),
             "v 1 2 3 6 r1 r2 | v 1 2 3 6 r3");
}

// The empty detail of a new report adds no blank pages.
void tst_InformeTablas::unaTablaSolaNoDejaPaginasEnBlanco()
{
    // All 60 records fall into one cell, so it prints 60. If the blank details of 10 mm were
    // printed, they would need at least 12 pages.
    const QString szTabla = Cruzada("isPivot='1' ptRow='g' ptColumn='h' ptValue='v' ptAgg='0' colWidth='18' showBottomSummary='0' showSideSummary='0'");
    QCOMPARE(Corrida(Informe(szTabla, Detalle({}, {}, "height='10' datasource='d' hideIfBlank='true'")), QString(60, 'a'),
                     QString(60, 'x')).Corre(), "a x 60");
}

void tst_InformeTablas::paginasContadasYElegidas()
{
    // The number of pages is unknown until the end, so the footer needs the second pass. It also
    // takes room from the table: three rows of 15 mm would fit into 50 mm, but beside the footer
    // there are two to a page.
    Corrida corrida(Informe(Cruzada(szSoloV + "colWidth='30' rowHeight='15'") + Banda("pagefooter", "$V{pageno}/$V{pagecount}"), {},
                            "<doublePass>true</doublePass>"));
    QCOMPARE(corrida.Corre(), "r1 r2 v 1 2 1/3 | T 1 2 r3 T 2/3 | v 3 6 T 3 6 3/3");
    corrida.informe.setPageRanges("2");
    QCOMPARE(corrida.Corre(), "T 1 2 r3 T 2/3");
}

// The rows of a Corrida in a table view. Printed 80 mm wide, its header and rows are 10 mm high.
struct ConVista : Corrida {
    // The visible part is 40 + 2 * 140 = 320 pixels wide, so at 80 mm there are 4 pixels to a
    // millimetre. The model must be set before columns are hidden, as a view without a model has
    // none. With g and h hidden, n and v are left.
    ConVista(QString const &szAtributos, QString const &szG, QString const &szOpciones = {})
        : Corrida(Informe("<reportfooter height='5'><table id='t' model='m' tableView='v' height='5' " + szAtributos + "/></reportfooter>",
                          Detalle({}, {}, "datasource='d'"), szOpciones), szG)
    {
        vista.setModel(&modelo);
        vista.horizontalHeader()->setFixedHeight(40);
        vista.horizontalHeader()->setDefaultSectionSize(140);
        vista.verticalHeader()->setFixedWidth(40);
        vista.verticalHeader()->setDefaultSectionSize(40);
        vista.hideColumn(0);
        vista.hideColumn(1);
        informe.addItemView("v", &vista);
    }

    QTableView vista;
};

void tst_InformeTablas::tablaDeUnaVista_data()
{
    QTest::addColumn<QString>("atributos");
    QTest::addColumn<QString>("opciones");
    QTest::addColumn<QString>("paginas");
    QTest::addColumn<QString>("impreso");
    QTest::newRow("the header on each page") << "" << "" << "" << "n v 1 r1 1 2 r2 2 3 r3 3 4 r4 4 | n v 5 r5 5 6 r6 6";
    QTest::newRow("the second page") << "" << "" << "2" << "n v 5 r5 5 6 r6 6";
    // Rows and columns are counted from 0, including columns hidden in the view. So 1 and 3 remove
    // r2 and r4, and column 3 is v. The empty entry between the commas hides nothing.
    QTest::newRow("hidden") << "hiddenRows='1,,3' hiddenCols='3' showHeaderH='0'" << "" << "" << "1 r1 3 r3 5 r5 6 r6";
    // The header needs 10 mm and 5 are left, so it moves to the next page together with its first
    // row.
    QTest::newRow("no room for the header") << "posY='45' hiddenRows='1,2,3,4,5'" << "" << "" << "| n v 1 r1 1";
    QTest::newRow("endless") << "hiddenCols='3'" << "<endless>true</endless>" << "" << "n 1 r1 2 r2 3 r3 4 r4 5 r5 6 r6";
}

void tst_InformeTablas::tablaDeUnaVista()
{
    QFETCH(QString, atributos);
    QFETCH(QString, opciones);
    QFETCH(QString, paginas);
    ConVista corrida("width='80' forcedAspectRatio='true' " + atributos, "aaaaaa", opciones);
    corrida.informe.setPageRanges(paginas);
    QTEST(corrida.Corre(), "impreso");
}

void tst_InformeTablas::escalaDeLaTabla()
{
    const auto anchoDeColumna = [](QString const &szAtributos) {
        ConVista corrida(szAtributos, "a");
        corrida.Corre();
        return Sitio(corrida, 1, "v").x() - Sitio(corrida, 1, "n").x();
    };
    QCOMPARE(anchoDeColumna("width='32'"), 14);
    // Without forcedAspectRatio a table may shrink but is not enlarged, so the column keeps its
    // size on the screen. With it the scale is 160 / 320, and 140 pixels become 70 mm.
    QVERIFY(qAbs(anchoDeColumna("width='160'") - 140 * 25.4 / VERadizoScale::desktopDpi()) < 1);
    QCOMPARE(anchoDeColumna("width='160' forcedAspectRatio='true'"), 70);

    ConVista recortada("width='80' elidedMode='1' showHeaderH='0' showHeaderV='0' hiddenCols='3'", "a");
    recortada.modelo.item(0, 2)->setText(QString("palabra ").repeated(40));
    QVERIFY2(recortada.Corre().endsWith("…"), qPrintable(recortada.Corre()));
}

// Amounts are printed whole or as ####, however narrow their column is, and even if the row has room for three lines.
void tst_InformeTablas::importesEnteros()
{
    const auto repone = qScopeGuard([antes = QLocale()] { QLocale::setDefault(antes); });
    QLocale::setDefault(QLocale("es_ES"));
    for (char const *szImporte : {"1.234.567,89", "1.234.567,89 €"}) {
        ConVista corrida("width='80' showHeaderH='0' showHeaderV='0' hiddenCols='2'", "a");
        corrida.modelo.item(0, 3)->setText(szImporte);
        corrida.vista.setRowHeight(0, 60);
        int nEnteros = 0;
        for (int nAncho = 30; nAncho < 130; nAncho++) {
            corrida.vista.setColumnWidth(3, nAncho);
            const QString szImpreso = corrida.Corre();
            nEnteros += szImpreso == szImporte;
            // The row of # is built as long as the printed text, so an amount which is cut or only
            // partly replaced fails.
            QVERIFY2(szImpreso == szImporte || szImpreso == QString(szImpreso.size(), '#'), qPrintable(szImpreso));
            QVERIFY(corrida.pGrabadora->Paginas()[0][0].dAncho <= nAncho * 25.4 / VERadizoScale::desktopDpi() + 0.1);
        }
        // Both results must occur, or the loop would prove little: the amount appears at more than
        // 50 of the 100 widths, but not at all of them.
        QVERIFY(nEnteros > 50 && nEnteros < 100);
    }
}

void tst_InformeTablas::arbol()
{
    Corrida corrida(Informe("<reportheader height='5'><table model='m' tableView='v' width='90' hiddenCols='1,2,3' showHeaderH='0'/>"
                            "</reportheader>", {}), "abc");
    // a and b get two children each. a stays collapsed, and b is expanded with its first child
    // hidden, so "hijo" is printed once.
    for (int n = 0; n < 2; n++)
        corrida.modelo.item(n)->appendRows({new QStandardItem("oculto"), new QStandardItem("hijo")});
    QTreeView vista;
    vista.setModel(&corrida.modelo);
    vista.expand(corrida.modelo.index(1, 0));
    vista.setRowHidden(0, corrida.modelo.index(1, 0), true);
    corrida.informe.addItemView("v", &vista);
    QCOMPARE(corrida.Corre(), "a b hijo c");
    QVERIFY(Sitio(corrida, 1, "hijo").x() > Sitio(corrida, 1, "b").x() + 2);
}

void tst_InformeTablas::modeloPerezoso()
{
    QSqlDatabase base = QSqlDatabase::addDatabase("QSQLITE", "perezoso");
    base.setDatabaseName(":memory:");
    QVERIFY(base.open());
    QSqlQueryModel modelo;
    // SQLite does not report the size of a result, so QSqlQueryModel loads the rows in blocks of
    // 255. With 600 rows the table must have the model fetch more, or it would end at the rows
    // loaded first.
    modelo.setQuery("WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < 600) SELECT i FROM n", base);
    QTableView vista;
    vista.setModel(&modelo);
    Corrida corrida(Informe("<reportheader><table model='s' tableView='v' width='90' showHeaderH='0' showHeaderV='0'/></reportheader>", {}));
    corrida.informe.addItemModel("s", &modelo);
    corrida.informe.addItemView("v", &vista);
    const QStringList aszNumeros = corrida.Corre().remove("| ").split(' ');
    QCOMPARE(aszNumeros.size(), 600);
    QCOMPARE(aszNumeros.last(), "600");
}

void tst_InformeTablas::tablaYCodigoEnHtml()
{
    const QTemporaryDir carpeta;
    const QString szSenda = carpeta.filePath("a.html");
    // This string closes the table element and opens a barcode, which the constructor's "/>" then
    // closes.
    ConVista corrida("width='80' hiddenRows='0' hiddenCols='0,1'/><barcode posY='9' code='1234567' width='30' height='10'", "ab");
    corrida.modelo.item(1, 2)->setText("=a<b");
    corrida.modelo.item(1, 3)->setText("-2");
    corrida.informe.runReportToHtml(szSenda);
    QVERIFY(Contenido(szSenda).contains("<table class=\"t\">\n<tr>\n<th>n</th><th>v</th>\n</tr>\n<tr>\n<td>=a&lt;b</td><td>-2</td>\n</tr>\n"
                                        "</table> <!-- END TABLE ITEM -->\n"));
    QVERIFY(Contenido(szSenda).contains("<img src=\"data:image/png;base64,"));
    corrida.informe.runReportToExcelHtml(szSenda);
    // A spreadsheet would take a text beginning with = for a formula, so the cell is marked as
    // text with the format @. -2 keeps its value as a number.
    QVERIFY(Contenido(szSenda).contains("<td style=\"vnd.ms-excel.numberformat:@\" sdnum=\"1033;0;@\">=a&lt;b</td><td x:num=\"-2\" sdval=\"-2\" sdnum=\"1033;0;0\">-2</td>"));
}

QTEST_MAIN(tst_InformeTablas)
#include "tst_informetablas.moc"
