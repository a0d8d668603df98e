#pragma once
#include "editviews/base/vcmapobjetoeditview.h"

class VCGeneradorSeriesChart;
class VCMapChart;
class VCSeriesChart;

// Shows the chart with sample values, and texts of formulas instead of their results. A click selects a series.
class VCMapChartEditView : public VCMapObjetoEditView
{
    Q_OBJECT
public:
    explicit VCMapChartEditView(VCMapObjeto *pMapChart, QWidget *pParent = nullptr, Qt::WindowFlags flags = Qt::WindowFlags());
    ~VCMapChartEditView() override;

    void Reset() override;
    void SetSoloLectura(bool bSoloLectura) override;

public slots:
    void onNuevaSerie();

private:
    void onSeriesSelectionChanged(VCSeriesChart const *pSeries);

    VCMapChart *m_pChart;                                 // owned by the central widget
    QAction *m_pActionNuevaSerie;
    QList<VCGeneradorSeriesChart *> m_generadores;        // owned; one for each series of the object
};
