// Compares a chart line with many points from a generator with the same points in a series of Qt Charts.
#include "graphics/chart/vcchart.h"
#include "medida.h"
#include <QApplication>
#include <QtCharts/QChartView>
#include <QtCharts/QLineSeries>
#include <cmath>

using namespace QtCharts;

// Draws the same sine wave through the chart generator and through a plain QLineSeries, and
// compares their times, also for twice as many points. One wave takes about 1,885 points, so
// 10,000 points show more than five.
static double Altura(int n) { return std::sin(n / 300.0) * 100; }

static void Nuestro(int nPuntos)
{
    VCGeneradorSeriesChart generador(QAbstractSeries::SeriesTypeLine);
    generador.m_nTipoCategoria = VCGeneradorSeriesChart::eNumero;
    for (int n = 0; n < nPuntos; n++)
        generador.AddDato(double(n), QString(), Altura(n), QString(), QString(), QColor(), nullptr);
    auto *pChart = new VCChart;
    QChartView vista(pChart);
    pChart->RepresentaGeneradoresSeries({&generador});
    // Renders the view without a window on the screen, so that the time includes the drawing.
    vista.grab();
}

static void Rival(int nPuntos)
{
    QVector<QPointF> puntos;
    for (int n = 0; n < nPuntos; n++)
        puntos.append({double(n), Altura(n)});
    QChartView vista;
    auto *pLinea = new QLineSeries;
    // Sets all points at once; appending them singly would signal each one.
    pLinea->replace(puntos);
    vista.chart()->addSeries(pLinea);
    vista.chart()->createDefaultAxes();
    vista.grab();
}

int main(int argc, char *argv[])
{
    QApplication app(argc, argv);
    Muestra("a chart of 10,000 points / QLineSeries::replace", MideRazon([] { Nuestro(10000); }, [] { Rival(10000); }), 3);
    // Linear growth would give a ratio of 2.
    Muestra("20,000 points / 10,000", MideRazon([] { Nuestro(20000); }, [] { Nuestro(10000); }), 2.5);
}
