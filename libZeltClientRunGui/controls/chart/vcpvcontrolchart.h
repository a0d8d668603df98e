#pragma once
#include "controls/vcpvcontrollista.h"

class VCChartView;
class VCGeneradorCharts;
class VCItemSeriesChart;
class VCMapChart;

// A chart of the records of a list. It has no current record. Selected are the records of
// the item or series that was clicked last.
class VCPVControlChart : public VCPVControlLista
{
    Q_OBJECT
public:
    explicit VCPVControlChart(QWidget *pParent = nullptr);
    ~VCPVControlChart() override;

    bool Init(VCProcesadorListaClient *pProcesador) override;
    VCMapChart *GetChart() const { return m_pChart; }

    VCProcesador *GetProcesadorInterno() override;
    QWidget *GetWidgetMain() override;
    void ResetModel() override;
    void Refrescar() override;
    Comando GetComando(int nAccion) override;
    bool EsMultiSeleccion() const override { return true; }
    bool GetMultiSeleccion(VCTabladir *pTabladir) override;
    void SelectDir(unsigned int) override {}
    QSize sizeHint() const override { return {640, 420}; }

public slots:
    void onQuitar() override {}

private:
    void PostInit();
    void onPulsados(QList<VCItemSeriesChart *> const &items, bool bDoble);

    VCMapChart *m_pChart = nullptr;                       // owned by the view
    VCChartView *m_pVista = nullptr;
    std::unique_ptr<VCGeneradorCharts> m_pGenerador;
    std::vector<unsigned int> m_seleccion;                // record numbers
};
