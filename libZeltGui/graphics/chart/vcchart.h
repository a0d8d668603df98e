#pragma once
#include "vcserieschart.h"
#include <QtCharts/QChart>

namespace QtCharts {
class QAbstractBarSeries;
class QBarSet;
class QLegendMarker;
class QPieSlice;
}

// A chart that is drawn from generators. Its signals pass their series and items. The caller must keep the
// generators until the chart is drawn from others.
class VCChart : public QtCharts::QChart
{
    Q_OBJECT
public:
    using Generadores = QList<VCGeneradorSeriesChart *>;

    explicit VCChart(QGraphicsItem *pParent = nullptr);
    ~VCChart() override;

    void RepresentaGeneradoresSeries(Generadores const &generadores);        // skips null pointers
    void AplicaTemaPorDefecto();

    // --- The series or item that a Qt object shows, or null (vcchart_interaccion.cpp) ---
    VCSeriesChart *GetSeries(QtCharts::QAbstractSeries const *pSeries) const;
    VCSeriesChart *GetSeries(QtCharts::QBarSet const *pBarras) const;
    VCItemSeriesChart *GetItemSeries(int nIndex, QtCharts::QBarSet const *pBarras) const;
    VCItemSeriesChart *GetItemSeries(QtCharts::QPieSlice const *pPorcion) const;
    VCItemSeriesChart *GetItemSeries(QPointF const &punto, QtCharts::QAbstractSeries const *pSeries) const;

    void SetSeriesVisible(QtCharts::QAbstractSeries *pSeries, bool bVisible);
    void EncenderMarker(QtCharts::QLegendMarker *pMarker, bool bEncendido, bool bAplicar);
    void AjustaEjeValor();

    bool m_bLeyendaInteractiva = false;                   // a click on a legend entry hides or shows its data
    bool m_bAjustarEjeValor = true;                       // hiding and showing data adjusts the value axis
    bool m_bCursorMano = false;                           // hand cursor over points, bars and slices

signals:
    void itemClicked(VCItemSeriesChart *pItemSeriesChart);
    void seriesClicked(VCSeriesChart *pSeriesChart);      // emitted if no item was clicked; may be null
    void itemDoubleClicked(VCItemSeriesChart *pItemSeriesChart);
    void seriesDoubleClicked(VCSeriesChart *pSeriesChart);

protected:
    virtual void AddEjes();

private:
    // What a Qt object shows: a series of points, a set of bars, a pie, a slice or a box.
    struct Enlace
    {
        VCSeriesChart *pSeries = nullptr;
        QVector<VCItemSeriesChart *> items;               // by point or bar; null: no value for this category
    };
    class Categorias;

    void PonEtiquetas();
    void DestruyeAllSeries();
    void DestruyeEjes();
    QtCharts::QAbstractSeries *CreaSeries(int nTipo, QtCharts::QAbstractAxis *pEje);
    QtCharts::QAbstractAxis *AseguraEje(QtCharts::QAbstractAxis::AxisType eTipo, Qt::Orientation orientacion);
    void OrdenaGeneradoresSeries(Generadores const &generadores);
    void RepresentaGeneradorSeries(VCGeneradorSeriesChart const *pGenerador);
    void RepresentaGeneradorSeriesXY(VCGeneradorSeriesChart const *pGenerador);
    void RepresentaGeneradorSeriesArea(VCGeneradorSeriesChart const *pGenerador);
    void RepresentaGeneradorSeriesBar(VCGeneradorSeriesChart const *pGenerador);
    void RepresentaGeneradorSeriesBarEje(VCGeneradorSeriesChart const *pGenerador);
    void RepresentaGeneradorSeriesPie(VCGeneradorSeriesChart const *pGenerador);
    void RepresentaGeneradorSeriesCajas(VCGeneradorSeriesChart const *pGenerador);
    template <typename Series> Series *CreaSeriesDePuntos(VCGeneradorSeriesChart const *pGenerador, VCSeriesChart *pSeries, QVector<QPointF> &puntos);
    QtCharts::QAbstractBarSeries *CreaBarras(VCGeneradorSeriesChart const *pGenerador);
    QtCharts::QBarSet *CreaJuegoDeBarras(VCGeneradorSeriesChart const *pGenerador, VCSeriesChart *pSeries, QString const &szEtiqueta, QColor const &color);
    void AmpliaEje(QtCharts::QAbstractAxis *pEje, QVector<QPointF> const &puntos);

    void Pulsado(VCItemSeriesChart *pItem, VCSeriesChart *pSeries, bool bDoble);
    void Senalado(bool bDentro);
    void onLegendMarkerClicked(QtCharts::QLegendMarker *pMarker);
    void EnciendeBarras(QtCharts::QAbstractBarSeries *pSeries, QtCharts::QBarSet *pBarras, bool bEncendido);
    void EnciendePorcion(QtCharts::QPieSlice *pPorcion, bool bEncendido);

    QList<QtCharts::QAbstractSeries *> m_aQtSeries;
    QHash<QtCharts::QAbstractSeries *, VCGeneradorSeriesChart const *> m_generadores;
    QList<QPair<QtCharts::QAbstractAxis *, Qt::Orientation>> m_aEjes;        // category axes; owned until AddEjes()
    QHash<QtCharts::QAbstractSeries *, QtCharts::QAbstractAxis *> m_mapEjePorSeries;
    QHash<QtCharts::QAbstractAxis *, QPair<double, double>> m_rangos;        // minimum and maximum on a value or time axis
    QHash<QObject const *, Enlace> m_enlaces;
};
