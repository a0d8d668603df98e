#include "vcgeneradorcharts.h"
#include "editviews/chart/vcmapchart.h"
#include "processes/vcprocesadorlistaclient.h"
#include "session/vcgestorsucursalesrun.h"
#include "shell/widgets/vcprogresswidget.h"
#include <QProgressBar>
#include <QThread>

VCGeneradorCharts::VCGeneradorCharts(VCMapChart *pChart, VCProcesadorListaClient *pLista, QProgressBar *pBarra, bool bConcurrente, QObject *pParent)
    : QObject(pParent), m_pChart(pChart), m_pLista(pLista), m_bConcurrente(bConcurrente)
{
    if (pBarra)
        connect(this, &VCGeneradorCharts::progressValueChanged, pBarra, &QProgressBar::setValue);
}

VCGeneradorCharts::~VCGeneradorCharts() { CancelaCalculoSeries(); }

bool VCGeneradorCharts::Run()
{
    CancelaCalculoSeries();
    emit progressChanged(VCProgressWidget::eIniciando);
    emit progressValueChanged(0);
    m_pEnCurso = std::make_unique<VCCalculoChart>(*m_pLista);
    emit progressChanged(VCProgressWidget::eCalculando);
    const auto calcula = [this] { return m_pEnCurso->CalculaSeries([this](int nCiento) { emit progressValueChanged(nCiento); }); };
    if (!m_bConcurrente) {
        const bool bCalculadas = calcula();
        RepresentaSeries(bCalculadas);
        return bCalculadas;
    }
    m_pHilo.reset(QThread::create([this, calcula] {
        const bool bCalculadas = calcula();
        GetGestorSucursalesRun()->CierraSocketsAllSucursales();
        // Sent to the QThread object: if the calculation is cancelled, this object is deleted and the call isn't made.
        QMetaObject::invokeMethod(QThread::currentThread(), [=] {
            m_pHilo->wait();
            m_pHilo.release()->deleteLater();
            RepresentaSeries(bCalculadas);
        }, Qt::QueuedConnection);
    }));
    m_pHilo->start();
    return true;
}

void VCGeneradorCharts::CancelaCalculoSeries()
{
    if (!m_pHilo)
        return;
    emit progressChanged(VCProgressWidget::eCancelando);
    m_pHilo->requestInterruption();                       // the thread also stops waiting for the server
    m_pHilo->wait();
    m_pHilo.reset();
    m_pEnCurso.reset();
}

// If records couldn't be read, shows an empty chart with a title that says so, because an
// incomplete chart would look complete.
void VCGeneradorCharts::RepresentaSeries(bool bCalculadas)
{
    std::unique_ptr<VCCalculoChart> pNuevo = std::move(m_pEnCurso);
    emit progressChanged(VCProgressWidget::eFinalizando);
    m_pChart->Representa(bCalculadas ? pNuevo->GetGeneradores() : VCChart::Generadores(),
                         [&](VCFormula const &formula) { return pNuevo->Evalua(formula); }, true);
    if (!bCalculadas)
        m_pChart->setTitle(tr("No se han podido leer las fichas del gráfico"));
    m_pDibujado = std::move(pNuevo);
    emit progressChanged(VCProgressWidget::eFin);
}
