/*
 * Shows a list as a chart and makes clicks on it look like clicks on records. Init() builds chart,
 * view, progress display and generator, and the generator then calculates in a thread and draws
 * when it is done. A click on an item or a series is turned into the record numbers behind it,
 * which become the selection that other parts of the program ask for. Handlers are informed later
 * from the event loop, with the first of these records.
 */
#include "vcpvcontrolchart.h"
#include "catalogue/graphics/chart.h"
#include "catalogue/processes/eventoconnect.h"
#include "editviews/chart/vcmapchart.h"
#include "graphics/chart/vcchartview.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vctabladir.h"
#include "shell/widgets/vcprogresswidget.h"
#include "vcgeneradorcharts.h"
#include <QLayout>
#include <QModelIndex>
#include <QTimer>

VCPVControlChart::VCPVControlChart(QWidget *pParent)
    : VCPVControlLista(DataViewChart, pParent)
{
}

// Defined here, where VCGeneradorCharts is a complete type, because deleting the generator needs
// that.
VCPVControlChart::~VCPVControlChart() = default;

bool VCPVControlChart::Init(VCProcesadorListaClient *pProcesador)
{
    VCMapObjeto const *pObjeto = pProcesador->m_pMOMain;
    m_pChart = new VCMapChart(pObjeto);
    m_pVista = new VCChartView(m_pChart, this);
    m_pVista->installEventFilter(this);
    m_pVista->setAcceptDrops(false);                      // the control itself accepts drops
    // The same handling for single and double clicks. A null item or series becomes an empty list,
    // which clears the selection.
    for (const bool bDoble : {false, true}) {
        connect(m_pChart, bDoble ? &VCChart::itemDoubleClicked : &VCChart::itemClicked, this, [=](VCItemSeriesChart *pItem) {
            onPulsados(pItem ? QList {pItem} : QList<VCItemSeriesChart *>(), bDoble);
        });
        connect(m_pChart, bDoble ? &VCChart::seriesDoubleClicked : &VCChart::seriesClicked, this, [=](VCSeriesChart const *pSeries) {
            onPulsados(pSeries ? pSeries->m_aItems : QList<VCItemSeriesChart *>(), bDoble);
        });
    }
    auto *pProgreso = new VCProgressWidget(this);
    pProgreso->m_pCompanion = m_pVista;
    pProgreso->hide();
    // The generator takes over the processor, so from here on GetProcesadorInterno() returns it,
    // even if Init() fails below.
    m_pGenerador = std::make_unique<VCGeneradorCharts>(m_pChart, pProcesador, pProgreso->m_pProgressBar, true);
    connect(m_pGenerador.get(), &VCGeneradorCharts::progressChanged, pProgreso, &VCProgressWidget::onProgressChanged);
    if (!EmpiezaInit())
        return false;

    SetMainWidget(m_pVista);
    PonMenuDeObjeto(m_pVista, GetTipoDeMenupopupChart(pObjeto), GetMenupopupChart(pObjeto));
    PonToolbarDeObjeto(GetToolbarChart(pObjeto), GetPosicionToolbarChart(pObjeto));
    layout()->addWidget(pProgreso);
    TerminaInit(int(GetTimerChart(pObjeto)));
    // Returns at once because the generator works concurrently, so the chart is still empty when
    // Init() ends.
    m_pGenerador->Run();
    // PostInit() looks this control up in the form around it, which may not know it yet while
    // Init() is running.
    QTimer::singleShot(0, this, &VCPVControlChart::PostInit);
    return true;
}

// Also shows the hand cursor if the form around handles the clicks.
void VCPVControlChart::PostInit()
{
    QList<VCMapObjeto const *> conexiones;
    if (m_pPVCPadre && m_pPVCPadre->GetObjetoMain())
        m_pPVCPadre->GetObjetoMain()->GetObjetos(EMITipoMapObjeto::EventoConnect, conexiones);
    for (VCMapObjeto const *pConexion : qAsConst(conexiones)) {
        if (GetSignalEventoConnect(pConexion) == EMISignalEventoConnect::ItemSimpleClick
            && m_pPVCPadre->GetControlPVC(GetIDCompuestoControlEventoConnect(pConexion)) == this)
            m_pChart->m_bCursorMano = true;
    }
}

// Null until Init() has created the generator.
VCProcesador *VCPVControlChart::GetProcesadorInterno() { return m_pGenerador ? m_pGenerador->GetLista() : nullptr; }
QWidget *VCPVControlChart::GetWidgetMain() { return m_pVista; }
// Run() cancels a calculation that is still going on, so repeated calls don't pile up.
void VCPVControlChart::ResetModel() { m_pGenerador->Run(); }

void VCPVControlChart::Refrescar()
{
    m_pGenerador->Run();
    emitSignalListaCambiada(CambioPintado);
}

VCPVControlLista::Comando VCPVControlChart::GetComando(int nAccion)
{
    // These two actions get an empty command; the rest are left to the base class.
    const bool bDeLaActual = nAccion == VCMenuListas::eAccionQuitar || nAccion == VCMenuListas::eAccionPartir;
    return bDeLaActual ? Comando() : VCPVControlLista::GetComando(nAccion);
}

// Leaves out records that aren't in the list any more.
bool VCPVControlChart::GetMultiSeleccion(VCTabladir *pTabladir)
{
    // Emptied first, so that the table holds just the selection. The result is false if nothing of
    // it is left in the list.
    pTabladir->LiberarAllBloques();
    for (const unsigned int nDir : m_seleccion) {
        if (GetPosicion(nDir) != SinPosicion)
            pTabladir->Add(nDir);
    }
    return pTabladir->GetCuenta();
}

// Copies the record numbers at once, because drawing the chart again deletes the items. Handlers run later, when
// the chart has finished handling the click.
void VCPVControlChart::onPulsados(QList<VCItemSeriesChart *> const &items, bool bDoble)
{
    // Replaced even by an empty list, so a click beside the items clears the selection without
    // informing handlers. Two items with records 3, 7 and 9 give the selection 3, 7, 9, and record
    // 3 is the one reported.
    m_seleccion.clear();
    for (VCItemSeriesChart const *pItem : items)
        m_seleccion.insert(m_seleccion.end(), VCCalculoChart::GetFichas(pItem).begin(), VCCalculoChart::GetFichas(pItem).end());
    if (m_seleccion.empty())
        return;
    // The record number is copied because another click may change the selection before the timer
    // fires. Its position is looked up only then, as the list may have changed too. With this as
    // context, nothing runs if the control has been deleted.
    QTimer::singleShot(0, this, [this, bDoble, nDir = m_seleccion.front()] {
        const QPointer<VCPVControl> este(this);
        const int nPosicion = int(GetPosicion(nDir));
        if (bDoble) {
            GetLista()->GetPropietario()->m_nDirActual = nPosicion;          // dialogs take the current record as the chosen one
            emitSignalItemDoubleClicked(m_pVista, nPosicion);
        } else {
            emitSignalItemClicked(m_pVista, nPosicion);
        }
        // The index is empty because a chart has no cells; receivers take the record from the
        // selection or the list.
        if (este)
            emit (this->*(bDoble ? &VCPVControl::itemDoubleClicked : &VCPVControl::itemClicked))(QModelIndex());
        // Tested again because a receiver of the signal before may have deleted the control.
        if (este && bDoble)
            emit activated(QModelIndex());
    });
}
