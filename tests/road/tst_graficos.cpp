/*
 * Opens charts in a running client, from the menu or directly from a catalogue object, and
 * compares the drawn QtCharts series with known figures of the sample records. Charts are drawn
 * some time after the list is loaded or changed, so the tests poll with QTRY macros before they
 * read a series. All tests share one client, and cleanup() closes its views after each. The last
 * two tests change the definition of GRA_ESTADOS in memory and don't restore it, so a new test of
 * that chart belongs before them.
 */
#include "catalogue/graphics/chart.h"
#include "catalogue/graphics/eje.h"
#include "catalogue/graphics/serie.h"
#include "controls/chart/vcpvcontrolchart.h"
#include "editviews/chart/vcmapchart.h"
#include "graphics/chart/vcchartview.h"
#include "road/listasprueba.h"
#include <QtCharts/QBarSeries>
#include <QtCharts/QBarSet>
#include <QtCharts/QPieSeries>
#include <QtCharts/QXYSeries>

using namespace QtCharts;

class tst_Graficos : public QObject
{
    Q_OBJECT
private slots:
    void initTestCase() { QVERIFY(m_cliente.AbreMuestras()); }
    void cleanup() { m_cliente.CierraVistas(); }
    void ordenesPorMes();
    void etiquetasConElTotal();
    void soloSeDibujaLaUltimaLista();
    void sufijoConPorcentaje();
    void sinFecha();

private:
    // Gives null while the chart has no series yet, and also if the first series is of another
    // type. Tests can therefore poll it until the drawing is there.
    template <typename Series> Series *Dibujada() const { return qobject_cast<Series *>(Chart()->series().value(0)); }
    // The cast isn't checked: a chart must be the open control.
    VCMapChart *Chart() const { return static_cast<VCPVControlChart *>(m_cliente.Control())->GetChart(); }
    void Foto(char const *pszNombre) const
    {
        if (!qEnvironmentVariableIsSet("FOTOS"))
            return;
        m_cliente.Ventana()->resize(1000, 640);
        Retrata(m_cliente.Ventana(), QString("cliente_") + pszNombre, 900);
    }

    ListasPrueba m_cliente;
};

void tst_Graficos::ordenesPorMes()
{
    const auto clics = ListasPrueba::Cuenta(ListasPrueba::Objeto(EMITipoMapObjeto::Chart, "GRA_MESES"), EMISignalEventoConnect::ItemSimpleClick, "CLICS");
    // Declared after clics, so it is destroyed first: the views are closed while the click counter
    // still exists, even if a comparison ends the test early.
    const auto cierra = qScopeGuard([this] { m_cliente.CierraVistas(); });
    m_cliente.Elige("Órdenes por mes");
    QTRY_VERIFY(Dibujada<QBarSeries>());
    QBarSet const *pMeses = Dibujada<QBarSeries>()->barSets().first();
    QCOMPARE(pMeses->at(6), 36.0);
    // Bars count from 0, so index 11 is December.
    QCOMPARE(pMeses->at(11), 26.0);
    Foto("grafico_barras");

    auto *pVista = m_cliente.Control()->findChild<VCChartView *>();
    // The point (11, 3) is in chart values: the bar of December, at a height of 3, well inside its
    // 26. The position is calculated anew at each call because the layout may still move.
    const auto barra = [&] { return pVista->mapFromScene(Chart()->mapToPosition({11, 3})); };
    QTRY_VERIFY(qgraphicsitem_cast<QGraphicsRectItem *>(pVista->itemAt(barra())));             // waits for the bar's animation
    QTest::mouseClick(pVista->viewport(), Qt::LeftButton, {}, barra());
    QTRY_COMPARE(ListasPrueba::Veces(m_cliente.Lista(), "CLICS"), 1);
    VCTabladir diciembre;
    // A click on a bar selects the records behind it, so their number must equal the bar's height.
    QVERIFY(m_cliente.Lista()->GetMultiSeleccion(&diciembre));
    QCOMPARE(diciembre.GetCuenta(), 26u);
    // Taking one record from the list must redraw the chart: 26 becomes 25.
    m_cliente.Lista()->RemoveDir(diciembre.GetDir(0));
    QTRY_COMPARE(Dibujada<QBarSeries>()->barSets().first()->at(11), 25.0);
}

void tst_Graficos::etiquetasConElTotal()
{
    m_cliente.Elige("Crédito por provincia");
    QTRY_VERIFY(Dibujada<QPieSeries>());
    QCOMPARE(Dibujada<QPieSeries>()->count(), 8);
    // For example, a slice of 0.125 must have a label that ends in " 13 %", since qRound(12.5) is
    // 13.
    for (QPieSlice const *pPorcion : Dibujada<QPieSeries>()->slices())
        QVERIFY2(pPorcion->label().endsWith(QString(" %1 %").arg(qRound(100 * pPorcion->percentage()))), qPrintable(pPorcion->label()));
    Foto("grafico_tarta");
}

void tst_Graficos::soloSeDibujaLaUltimaLista()
{
    VCPVControlLista *pControl = m_cliente.Abre(ListasPrueba::Objeto(EMITipoMapObjeto::Chart, "GRA_MESES"), 400);
    // Many changes in quick succession, of which only the final list counts: 400 orders less 30
    // make 370, and the address without a record adds nothing.
    for (int n = 0; n < 30; n++)
        pControl->RemoveAt(0);
    pControl->AddDir(99999);                              // no such record
    QTRY_VERIFY(Dibujada<QBarSeries>());
    QTRY_COMPARE(Dibujada<QBarSeries>()->barSets().first()->sum(), 370.0);
}

void tst_Graficos::sufijoConPorcentaje()
{
    m_cliente.Elige("Importes por mes y estado");
    QTRY_COMPARE(Chart()->series().size(), 2);
    Foto("grafico_curvas");
    VCMapObjeto *pGrafico = ListasPrueba::Objeto(EMITipoMapObjeto::Chart, "GRA_ESTADOS");
    SetFormatoNumericoLocalChart(pGrafico, false);
    // The formula yields the text "% s", which looks like a conversion to a printf-like label
    // format. It must be treated as plain text.
    SetSufijoEtiquetasEje(pGrafico->GetObjeto(EMITipoMapObjeto::Eje, VCIdentificadorPrimario("VALORES")), VCFormula(QString("\"% s\"")));
    m_cliente.Control()->Refrescar();
    QTRY_VERIFY(!Chart()->localizeNumbers());
    // Forces the chart to be painted, so that the labels are really formatted with this suffix.
    m_cliente.Control()->grab();
}

// An empty date and time isn't drawn on an axis of time.
void tst_Graficos::sinFecha()
{
    VCMapObjeto *pGrafico = ListasPrueba::Objeto(EMITipoMapObjeto::Chart, "GRA_ESTADOS");
    VCMapObjeto *pSerie = pGrafico->GetObjeto(EMITipoMapObjeto::Serie, VCIdentificadorPrimario("SERIE"));
    SetTipoCategoriaSerie(pSerie, EMITipoCategoriaSerie::Tiempo);
    // Orders before July get the time 0, which counts as empty, and the others one day after the
    // epoch. The axis counts from the epoch, so a point at x = 0 would be an empty time that was
    // drawn after all.
    SetCategoriaSerie(pSerie, VCFormula(QString("fromUnixTime(if(#FECHA < date(2024, 7, 1), 0, 86400))")));
    m_cliente.Abre(pGrafico, 400);
    QTRY_VERIFY(Dibujada<QXYSeries>());
    const QVector<QPointF> puntos = Dibujada<QXYSeries>()->pointsVector();
    // all_of() is true for an empty range, hence the first condition.
    QVERIFY(!puntos.isEmpty() && std::all_of(puntos.begin(), puntos.end(), [](QPointF const &punto) { return punto.x() > 0; }));
}

QTEST_MAIN(tst_Graficos)
#include "tst_graficos.moc"
