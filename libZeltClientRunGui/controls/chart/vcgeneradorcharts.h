#pragma once
#include "processes/vcprocesadorpropio.h"
#include "vccalculochart.h"
#include <QObject>

class QProgressBar;
class QThread;
class VCMapChart;

// Draws a chart over the records of a list. What it drew stays, and can be clicked, until the next calculation is whole.
class VCGeneradorCharts : public QObject
{
    Q_OBJECT
public:
    // Takes the processor, whose main object is the chart's. The bar may be null. Not bConcurrente: Run() draws before it returns.
    VCGeneradorCharts(VCMapChart *pChart, VCProcesadorListaClient *pLista, QProgressBar *pBarra, bool bConcurrente, QObject *pParent = nullptr);
    ~VCGeneradorCharts() override;

    VCProcesadorListaClient *GetLista() const { return m_pLista.get(); }
    bool Run();                                           // false: not concurrent, and the records could not be read

public slots:
    void CancelaCalculoSeries();

signals:
    void progressValueChanged(int nValue);                // percent; from the thread that calculates
    void progressChanged(int nProgressState);             // VCProgressWidget::EEstado

private:
    void RepresentaSeries(bool bCalculadas);

    VCMapChart *m_pChart;                                 // not owned
    VCProcesadorPropio<VCProcesadorListaClient> m_pLista;
    const bool m_bConcurrente;
    std::unique_ptr<VCCalculoChart> m_pDibujado;
    std::unique_ptr<VCCalculoChart> m_pEnCurso;           // the thread's, while there is one
    std::unique_ptr<QThread> m_pHilo;
};
