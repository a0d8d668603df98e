/*
 * Feeds small sets of values to series generators and checks what the chart makes of them: bars,
 * lines, axes, legend and clicks. Most tests fill a generator through Llena, pass its address to
 * RepresentaGeneradoresSeries, and read the result back from the Qt Charts objects. Barras turns a
 * bar chart into one string, so that a whole drawing can be compared at once. The items that the
 * chart finds or signals are the generator's own objects, so they are compared by pointer.
 */
#include "graphics/chart/vcchart.h"
#include "graphics/chart/vcchartview.h"
#include <QSignalSpy>
#include <QTest>
#include <QtCharts/QAbstractBarSeries>
#include <QtCharts/QBarCategoryAxis>
#include <QtCharts/QBarSet>
#include <QtCharts/QBoxPlotSeries>
#include <QtCharts/QLegendMarker>
#include <QtCharts/QPieSeries>
#include <QtCharts/QValueAxis>
#include <QtCharts/QXYSeries>

using namespace QtCharts;
using G = VCGeneradorSeriesChart;
using S = QAbstractSeries;

// Adds values. szDatos: "series:category=value", with blanks between them.
static void Llena(G &generador, QString const &szDatos)
{
    // The empty part of "a:=1" is kept by split, so it adds an empty category rather than shifting
    // the value.
    for (QString const &szDato : szDatos.split(' ')) {
        const QStringList partes = szDato.split(QRegExp("[:=]"));
        // For numeric categories the text becomes a double; "nan" is converted too and gives a
        // real not-a-number category.
        const QVariant categoria = generador.m_nTipoCategoria == G::eNumero ? QVariant(partes[1].toDouble()) : partes[1];
        generador.AddDato(categoria, partes[1], partes[2].toDouble(), partes[0], partes[0], QColor(), nullptr);
    }
    // Runs once all the values are in, because an order by totals depends on every one of them.
    generador.AplicaOrdenacion();
}

// Writes the categories joined by commas, then each bar set as its label and its values, as in
// "N,E a:15:1". The first series must be a bar series, as the cast isn't checked.
static QString Barras(VCChart const &chart)
{
    QStringList partes {QString()};
    // The category axis is found by its type and not by its orientation, because horizontal bars
    // have it on the vertical side.
    for (QAbstractAxis *pEje : chart.axes()) {
        if (auto *pTextos = qobject_cast<QBarCategoryAxis *>(pEje))
            partes[0] += pTextos->categories().join(',');
    }
    for (QBarSet *pJuego : static_cast<QAbstractBarSeries *>(chart.series().first())->barSets()) {
        partes << pJuego->label();
        for (int n = 0; n < pJuego->count(); n++)
            partes.last() += ':' + QString::number(pJuego->at(n));
    }
    return partes.join(' ');
}

// Gives null if there is no axis on that side or if it isn't a value axis. The callers use the
// result without a check, so they must draw a chart with a numeric axis first.
static QValueAxis *EjeDeValores(VCChart const &chart, Qt::Orientation orientacion = Qt::Vertical)
{
    return qobject_cast<QValueAxis *>(chart.axes(orientacion).value(0));
}

// Qt Test runs each private slot as a test, and first calls the slot with the same name plus
// _data, if there is one, to fill its table.
class tst_VCChart : public QObject
{
    Q_OBJECT
private slots:
    void barras_data();
    void barras();
    void dosCategoriasDelMismoTexto();
    void lineaSigueElEje();
    void todosLosTiposSeDibujan();
    void miles_data();
    void etiquetasDeMuchos();
    void miles();
    void ejeNumericoAbarcaTodasLasSeries();
    void leyendaApagaYEnciende();
    void clics();
};

void tst_VCChart::barras_data()
{
    QTest::addColumn<int>("tipo");
    // The size of the number selects the order: 0 keeps the order of arrival, 1 sorts by text and
    // 2 by totals.
    QTest::addColumn<int>("orden");                       // negative: descending
    QTest::addColumn<int>("maximo");
    QTest::addColumn<QString>("datos");
    QTest::addColumn<QString>("dibujo");
    const int nBarras = S::SeriesTypeBar;
    QTest::newRow("texts add up") << nBarras << 0 << 0 << "a:N=5 a:E=1 a:N=10" << "N,E a:15:1";
    // A gap before a later value is filled with 0, but one at the end is left out: b has no E and
    // gives 0:3:4, while a has no W and stops at 1:2.
    QTest::newRow("gaps") << nBarras << 0 << 0 << "a:E=1 a:N=2 b:N=3 b:W=4" << "E,N,W a:1:2 b:0:3:4";
    // The totals are N 30, W 10 and E 10. Upwards the tie keeps the order of arrival, W before E;
    // downwards the whole list is reversed, so E comes first.
    QTest::newRow("by totals, down") << nBarras << -2 << 0 << "a:W=10 a:N=9 b:N=21 b:E=10" << "N,E,W a:9:0:10 b:21:10";
    QTest::newRow("by totals, up") << nBarras << 2 << 0 << "a:W=10 a:N=9 b:N=21 b:E=10" << "W,E,N a:10:0:9 b:0:10:21";
    // Sorted by text downwards, the categories are C, B, A, and the limit of 2 cuts off A together
    // with its value 1.
    QTest::newRow("limit") << int(S::SeriesTypeHorizontalBar) << -1 << 2 << "a:A=1 a:B=2 b:C=3" << "C,B a:0:2 b:3";
    QTest::newRow("by text, whatever its case") << nBarras << 1 << 0 << "a:c=1 a:B=2 a:a=3" << "a,B,c a:3:2:1";
    QTest::newRow("an empty text keeps its place") << nBarras << 0 << 0 << "a:=1 a:N=2" << " ,N a:1:2";
    // With a single piled series the roles change: the series becomes the only category on the
    // axis, and each category becomes a bar set with its own label.
    QTest::newRow("one piled series") << int(S::SeriesTypeStackedBar) << 1 << 0 << "a:N=4 a:E=6" << "a E:6 N:4";
}

void tst_VCChart::barras()
{
    QFETCH(int, tipo);
    QFETCH(int, orden);
    QFETCH(int, maximo);
    QFETCH(QString, datos);
    G generador(tipo);
    generador.m_nOrdenarPor = qAbs(orden);
    generador.m_bAscendente = orden > 0;
    generador.m_nMaximoCategorias = maximo;
    Llena(generador, datos);
    VCChart chart;
    // The null in front must be skipped without disturbing the generator after it.
    chart.RepresentaGeneradoresSeries({nullptr, &generador});
    QTEST(Barras(chart), "dibujo");
}

// Customers 1 and 2 are both called Ana. The second series has only customer 2.
void tst_VCChart::dosCategoriasDelMismoTexto()
{
    G generador(S::SeriesTypeBar);
    generador.AddDato("1", "Ana", 10, "a", "a", QColor(), nullptr);
    generador.AddDato("2", "Ana", 20, "a", "a", QColor(), nullptr);
    generador.AddDato("2", "Ana", 5, "b", "b", QColor(), nullptr);
    VCChart chart;
    // Drawing the same generator again must neither add bars nor change the categories.
    for (int nVez = 0; nVez < 2; nVez++) {
        chart.RepresentaGeneradoresSeries({&generador});
        // QBarCategoryAxis doesn't take the same text twice, so the labels may carry zero width
        // spaces (U+200B) to tell them apart. They are removed before comparing. The 0 of b holds
        // the place of customer 1.
        QCOMPARE(Barras(chart).remove(QChar(0x200B)), "Ana,Ana a:10:20 b:0:5");
    }
}

// The second series gets its categories in another order than the first. Its line must still follow the axis.
void tst_VCChart::lineaSigueElEje()
{
    G generador(S::SeriesTypeLine);
    Llena(generador, "a:N=1 a:E=2 a:W=3 b:W=30 b:N=10 b:E=20");
    VCChart chart;
    chart.RepresentaGeneradoresSeries({&generador});
    // The first series puts N, E and W at 0, 1 and 2, so W=30, which arrives first in b, must end
    // up as the last point.
    QCOMPARE(static_cast<QXYSeries *>(chart.series().at(1))->pointsVector(), (QVector<QPointF> {{0, 10}, {1, 20}, {2, 30}}));
}

void tst_VCChart::todosLosTiposSeDibujan()
{
    auto *pChart = new VCChart;
    VCChartView vista(pChart);
    vista.resize(400, 300);
    vista.show();
    G linea(S::SeriesTypeLine);
    Llena(linea, "l:A=1 l:D=2");
    // Goes one step beyond the drawable types at each end: -1 and candlestick must leave the chart
    // without series, and not fail.
    for (int nTipo = -1; nTipo <= S::SeriesTypeCandlestick; nTipo++) {
        G vacio(nTipo), lleno(nTipo);
        Llena(lleno, "a:A=1 a:B=2 a:C=4 b:B=-3");
        // The full generator alone comes last, because the checks after this loop look at what it
        // leaves in the chart.
        for (VCChart::Generadores const &generadores : {VCChart::Generadores {&vacio}, {&lleno, &linea}, {&lleno}}) {
            pChart->RepresentaGeneradoresSeries(generadores);
            pChart->m_bLeyendaInteractiva = true;
            for (QLegendMarker *pMarker : pChart->legend()->markers())
                emit pMarker->clicked();
            QCoreApplication::processEvents();
            vista.grab();
        }
        QCOMPARE(pChart->series().isEmpty(), nTipo < 0 || nTipo > S::SeriesTypeBoxPlot);
        // Series a holds 1, 2 and 4, so its upper quartile is 3, halfway between 2 and 4.
        if (auto *pCajas = qobject_cast<QBoxPlotSeries *>(pChart->series().value(0)))
            QCOMPARE(pCajas->boxSets().first()->at(QBoxSet::UpperQuartile), 3.0);
        // Empties the chart before the generators of this round are destroyed.
        pChart->RepresentaGeneradoresSeries({});
    }
}

void tst_VCChart::miles_data()
{
    QTest::addColumn<int>("tipo");
    QTest::newRow("bars") << int(S::SeriesTypeBar);
    QTest::newRow("one piled series") << int(S::SeriesTypeStackedBar);
    QTest::newRow("pie") << int(S::SeriesTypePie);
    QTest::newRow("line") << int(S::SeriesTypeLine);
}

// Labels of points are only shown if there is room for them.
void tst_VCChart::etiquetasDeMuchos()
{
    G generador(S::SeriesTypeLine);
    generador.m_bEtiquetasVisibles = true;
    for (int n = 0; n < 150; n++)
        generador.AddDato(QString::number(n), QString::number(n), n, "a", "a", QColor(), nullptr);
    VCChart chart;
    chart.resize(600, 400);
    chart.RepresentaGeneradoresSeries({&generador});
    auto const *pLinea = qobject_cast<QtCharts::QXYSeries *>(chart.series().first());
    // With 150 points, a width of 600 leaves up to 4 pixels for each and 140 leaves less than one.
    // Going back to 600 checks that hidden labels return.
    for (int nAncho : {600, 140, 600}) {
        chart.resize(nAncho, 400);
        QCOMPARE(pLinea->pointLabelsVisible(), nAncho > 150);
    }
}

// With thousands of values, the chart must not be black with labels, or white with borders.
void tst_VCChart::miles()
{
    QFETCH(int, tipo);
    G generador(tipo);
    generador.m_bEtiquetasVisibles = true;
    for (int n = 0; n < 2000; n++)
        generador.AddDato(QString::number(n), QString::number(n), 50 + n % 50, "a", "a", QColor(Qt::blue), nullptr);
    auto *pChart = new VCChart;
    VCChartView vista(pChart);
    vista.resize(600, 400);
    vista.show();
    pChart->RepresentaGeneradoresSeries({&generador});
    QCoreApplication::processEvents();
    const QImage imagen = vista.grab().toImage();
    int nAzules = 0, nNegros = 0;
    for (int x = 0; x < imagen.width(); x++) {
        for (int y = 0; y < imagen.height(); y++) {
            const QColor color = imagen.pixelColor(x, y);
            // Each comparison adds 0 or 1. Pure blue counts only as blue, black only as dark, and
            // white as neither.
            nAzules += color.blue() - color.red() > 60;
            nNegros += color.blue() < 100;
        }
    }
    QVERIFY2(nAzules > 10000 && nNegros < 2000, qPrintable(QString("%1 %2").arg(nAzules).arg(nNegros)));
}

void tst_VCChart::ejeNumericoAbarcaTodasLasSeries()
{
    G generador(S::SeriesTypeLine);
    generador.m_nTipoCategoria = G::eNumero;
    // Repeated numbers aren't added up: a has both 50 and 3 at 9, and the vertical axis must end
    // at 50, not 53. The nan must not spoil the range, which starts at the 1 of b.
    Llena(generador, "a:nan=1 a:2=1 a:9=50 a:9=3 b:1=-7 b:1000000.5=2 b:1000000.25=2");
    VCChart chart;
    chart.RepresentaGeneradoresSeries({&generador});
    QCOMPARE(chart.axes().size(), 2);
    QCOMPARE(qMakePair(EjeDeValores(chart, Qt::Horizontal)->min(), EjeDeValores(chart, Qt::Horizontal)->max()), qMakePair(1.0, 1000000.5));
    QCOMPARE(qMakePair(EjeDeValores(chart)->min(), EjeDeValores(chart)->max()), qMakePair(-7.0, 50.0));
    // The point at 1000000.25 has the same height, so the item is only found if the horizontal
    // position is compared closely enough.
    QCOMPARE(chart.GetItemSeries({1000000.5, 2}, chart.series().last()), generador.GetSeries("b")->m_aItems.at(1));
    QVERIFY(!chart.GetItemSeries({5, 2}, chart.series().last()));
    // The item is number 1 although its point is the first that can be drawn, because the nan item
    // still occupies position 0 in the generator.
    QCOMPARE(chart.GetItemSeries({2, 1}, chart.series().first()), generador.GetSeries("a")->m_aItems.at(1));
}

void tst_VCChart::leyendaApagaYEnciende()
{
    VCChart &chart = *new VCChart;
    VCChartView vista(&chart);
    vista.show();
    chart.m_bLeyendaInteractiva = true;
    const auto pulsa = [&](int n) { emit chart.legend()->markers().at(n)->clicked(); };
    G lineas(S::SeriesTypeLine), pila(S::SeriesTypeStackedBar), tarta(S::SeriesTypePie);
    Llena(lineas, "a:A=100 a:B=0 b:A=1 b:B=5");
    Llena(pila, "a:A=4 a:B=6");
    Llena(tarta, "a:A=4 a:B=6");
    QSignalSpy series(&chart, &VCChart::seriesClicked);
    // Draws twice so that a legend handler connected twice would show up as two signals for one
    // click.
    for (int i = 0; i < 2; i++)
        chart.RepresentaGeneradoresSeries({&lineas});
    pulsa(0);
    QCOMPARE(series.size(), 1);
    QVERIFY(!chart.series().first()->isVisible());
    // Qt hides a marker together with its series. The chart has to show it again, or there would
    // be nothing to click to bring the series back, and the macro waits for that.
    QTRY_VERIFY(chart.legend()->markers().first()->isVisible());
    // Only b is left, with values 1 and 5, so the axis shrinks from 100 to 5.
    QCOMPARE(EjeDeValores(chart)->max(), 5.0);
    pulsa(0);
    QCOMPARE(EjeDeValores(chart)->max(), 100.0);

    chart.RepresentaGeneradoresSeries({&pila});
    pulsa(0);
    // In a single piled series each marker stands for a category: switching off A=4 leaves B=6 as
    // the highest.
    QCOMPARE(EjeDeValores(chart)->max(), 6.0);
    pulsa(0);
    QCOMPARE(Barras(chart), QString("a A:4 B:6"));

    chart.RepresentaGeneradoresSeries({&tarta});
    auto const *pTarta = static_cast<QPieSeries *>(chart.series().first());
    // Marker 1 is B=6: the first click leaves a sum of 4, and the second restores 10.
    for (const double dSuma : {4.0, 10.0}) {
        pulsa(1);
        QCOMPARE(pTarta->sum(), dSuma);
    }
}

void tst_VCChart::clics()
{
    G generador(S::SeriesTypeBar);
    Llena(generador, "a:A=4 a:B=6");
    auto *pChart = new VCChart;
    VCChartView vista(pChart);
    pChart->RepresentaGeneradoresSeries({&generador});
    vista.resize(400, 300);
    vista.show();
    QCoreApplication::processEvents();
    QSignalSpy items(&vista, &VCChartView::itemSelectionChanged);
    // The first point lies halfway up bar B, which is 6 high. The second is above bar A, which
    // ends at 4, so the selection must become null.
    for (const QPointF valor : {QPointF(1, 3), QPointF(0, 5.5)})
        QTest::mouseClick(vista.viewport(), Qt::LeftButton, {}, vista.mapFromScene(pChart->mapToPosition(valor)));
    QCOMPARE(items.at(0).first().value<VCItemSeriesChart *>(), generador.m_aSeries.first()->m_aItems.at(1));
    QCOMPARE(items.at(1).first().value<VCItemSeriesChart *>(), nullptr);
}

QTEST_MAIN(tst_VCChart)
#include "tst_vcchart.moc"
