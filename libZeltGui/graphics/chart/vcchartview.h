#pragma once
#include "vcserieschart.h"
#include <QtCharts/QChartView>

class VCChart;

// Emits both signals after every click, with null if no series or item was clicked.
class VCChartView : public QtCharts::QChartView
{
    Q_OBJECT
public:
    explicit VCChartView(VCChart *pChart, QWidget *pParent = nullptr);       // takes ownership

signals:
    void seriesSelectionChanged(VCSeriesChart *pSeries);
    void itemSelectionChanged(VCItemSeriesChart *pItemSeries);

protected:
    void mouseReleaseEvent(QMouseEvent *pEvento) override;

private:
    VCItemSeriesChart *m_pItemPulsado = nullptr;
    VCSeriesChart *m_pSeriesPulsada = nullptr;
};
