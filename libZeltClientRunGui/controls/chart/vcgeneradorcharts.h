#pragma once
#include "processes/vcprocesadorpropio.h"
#include "vccalculochart.h"
#include <QObject>

class QProgressBar;
class QThread;
class VCMapChart;

// Draws a chart with the records of a list. The drawn items can be clicked until the next calculation is complete.
class VCGeneradorCharts : public QObject
{
    Q_OBJECT
public:
    // Takes ownership of the processor, whose main object is the chart. The progress bar may be null. bConcurrente:
    // calculates in a thread; otherwise Run() draws the chart before it returns.
    VCGeneradorCharts(VCMapChart *pChart, VCProcesadorListaClient *pLista, QProgressBar *pBarra, bool bConcurrente, QObject *pParent = nullptr);
    ~VCGeneradorCharts() override;

    VCProcesadorListaClient *GetLista() const { return m_pLista.get(); }
    bool Run();                                           // false: not concurrent, and the records couldn't be read

public slots:
    void CancelaCalculoSeries();

signals:
    void progressValueChanged(int nValue);                // percent; emitted from the calculating thread
    void progressChanged(int nProgressState);             // VCProgressWidget::EEstado

private:
    void RepresentaSeries(bool bCalculadas);

    VCMapChart *m_pChart;                                 // not owned
    VCProcesadorPropio<VCProcesadorListaClient> m_pLista;
    const bool m_bConcurrente;
    std::unique_ptr<VCCalculoChart> m_pDibujado;
    std::unique_ptr<VCCalculoChart> m_pEnCurso;           // used by the thread while it runs
    std::unique_ptr<QThread> m_pHilo;
};
