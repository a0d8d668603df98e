#pragma once
#include "vcserieschart.h"
#include <QtCharts/QChartView>

class VCChart;

// Tells after every click what it has hit: both signals, with null for nothing.
class VCChartView : public QtCharts::QChartView
{
    Q_OBJECT
public:
    explicit VCChartView(VCChart *pChart, QWidget *pParent = nullptr);       // takes it over

signals:
    void seriesSelectionChanged(VCSeriesChart *pSeries);
    void itemSelectionChanged(VCItemSeriesChart *pItemSeries);

protected:
    void mouseReleaseEvent(QMouseEvent *pEvento) override;

private:
    VCItemSeriesChart *m_pItemPulsado = nullptr;
    VCSeriesChart *m_pSeriesPulsada = nullptr;
};
