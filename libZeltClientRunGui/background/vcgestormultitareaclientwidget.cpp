/*
 * Shows a monitor with four lists: separate processes, queues, TCP services and the server's
 * asynchronous processes. A timer refreshes the three local lists every second through their
 * models, and the manager's signals refresh processes and queues in between. The server's list
 * comes from a remote call about every five seconds. That call runs on a thread of its own, so
 * that a slow server doesn't freeze the window, and its result is shown on the GUI thread after
 * finished().
 */
#include "vcgestormultitareaclientwidget.h"
#include "catalogue/processes/proceso.h"
#include "editviews/base/edicion.h"
#include "model/vcmapobjeto.h"
#include "modelosmultitarea.h"
#include "protocol/llamadaremota.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/sockets/vckrtlclientsocket.h"
#include "session/vcmainsucursalrunapp.h"
#include "shell/itemviews/vctreeview.h"
#include "shell/vcgestorrecursos.h"
#include "vcgestormultitareaclient.h"
#include <QHeaderView>
#include <QMenu>
#include <QProgressBar>
#include <QScrollBar>
#include <QSplitter>
#include <QTimer>
#include <QTreeWidget>
#include <QVBoxLayout>

// Asks the server for its asynchronous processes. The answer is a percentage and two lists,
// waiting and started, each a count followed by that many records, and must be read in exactly
// this order. If the call fails, tareas is emptied, so the caller doesn't get half an answer.
bool RemotoRunLoadInfoTareasDinamicas(QString const &szServidor, QString const &szClave, QString const &szClaveRaiz, VCTareasDinamicas &tareas)
{
    static const VCFilaLlamada fila {"RemotoRunLoadInfoTareasDinamicas", 'A', 63, eFormaAdmin};
    VCTareasDinamicas leidas;
    const bool bLeidas = VCLlamadaRemota(fila, szServidor, szClave).Param(szClave).Param(szClaveRaiz).Ejecuta({}, [&](VCKrtlBlockingSocket &s) {
        s.ReadResponse(leidas.nPorcentaje);
        for (std::vector<VTareaDinamica> *pLista : {&leidas.enEspera, &leidas.empezadas}) {
            unsigned int nCuantas = 0;
            for (s.ReadResponse(nCuantas); nCuantas > 0; nCuantas--)
                s.ReadResponse(pLista->emplace_back());
        }
    });
    tareas = bLeidas ? leidas : VCTareasDinamicas();
    return bLeidas;
}

// Columns are as wide as their contents, except for estiradas, which share the remaining width.
static void AjustaColumnasDelMonitor(QTreeView *pVista, std::initializer_list<int> estiradas)
{
    pVista->setUniformRowHeights(true);
    pVista->setSelectionMode(QAbstractItemView::NoSelection);                // rows are replaced every second
    pVista->header()->setStretchLastSection(false);
    pVista->header()->setSectionResizeMode(QHeaderView::ResizeToContents);
    for (const int nColumna : estiradas)
        pVista->header()->setSectionResizeMode(nColumna, QHeaderView::Stretch);
}

VCGestorMultitareaClientWidget::VCGestorMultitareaClientWidget(VCMainSucursalRunApp *pSucursal, QWidget *pParent)
    : QWidget(pParent)
    , m_pSucursal(pSucursal)
    , m_pProcesos(new VCMultitareaProcesosModel(this))
    , m_pColas(new VCMultitareaColasProcesosTreeModel(this))
    , m_pProtocolos(new VCGestorTcpServerModel(this))
    , m_pVistaColas(CreaVistaDeProcesos(m_pColas, true))
    , m_pTareas(new QTreeWidget)
    , m_pTimer(new QTimer(this))
{
    setWindowTitle(tr("Procesos, colas y servicios"));
    setWindowIcon(GetIconoTipo(EMITipoMapObjeto::Cola));
    m_pVistaColas->expandAll();
    m_pTareas->setHeaderLabels({tr("Procesos asíncronos en servidor"), tr("Iniciada"), tr("Finalizada"), tr("Duración")});
    m_pTareas->setRootIsDecorated(false);
    AjustaColumnasDelMonitor(m_pTareas, {0});
    auto *pVistaProtocolos = new VCTreeView;
    pVistaProtocolos->setModel(m_pProtocolos);
    pVistaProtocolos->setRootIsDecorated(false);
    AjustaColumnasDelMonitor(pVistaProtocolos, {1});

    auto *pPartes = new QSplitter(Qt::Vertical);
    for (QTreeView *pVista : std::initializer_list<QTreeView *> {CreaVistaDeProcesos(m_pProcesos, false), m_pVistaColas, pVistaProtocolos, m_pTareas})
        pPartes->addWidget(pVista);
    auto *pLayout = new QVBoxLayout(this);
    pLayout->setContentsMargins(0, 0, 0, 0);
    pLayout->addWidget(pPartes);

    using Monitor = VCGestorMultitareaClientWidget;
    // Other threads can cause these signals. As this widget lives on the GUI thread, Qt then
    // queues the calls.
    connect(GetGestorMultitarea(), &VCGestorMultitareaClient::procesosChanged, this, &Monitor::ReinitProcesos);
    connect(GetGestorMultitarea(), &VCGestorMultitareaClient::colasChanged, this, &Monitor::ReinitColas);
    connect(m_pTimer, &QTimer::timeout, this, &Monitor::Reinit);
    StarTimer();
}

VCGestorMultitareaClientWidget::~VCGestorMultitareaClientWidget()
{
    // The query's thread must have ended before m_pPregunta deletes its object.
    if (m_pPregunta) {
        m_pPregunta->requestInterruption();               // ends its wait for the server
        m_pPregunta->wait();
    }
}

VCTreeView *VCGestorMultitareaClientWidget::CreaVistaDeProcesos(QAbstractItemModel *pModelo, bool bColas)
{
    using Columna = VCMultitareaProcesosModel::EColumna;
    auto *pVista = new VCTreeView;
    pVista->setModel(pModelo);
    // A view doesn't own its delegate, so the view is passed as its parent. With bColas, only the
    // processes below a queue get a bar.
    pVista->setItemDelegate(new VCProcesoProgressDelegate(Columna::ePorcentaje, bColas, pVista));
    pVista->setRootIsDecorated(bColas);
    AjustaColumnasDelMonitor(pVista, {Columna::eTitulo, Columna::ePorcentaje});
    pVista->setContextMenuPolicy(Qt::CustomContextMenu);
    connect(pVista, &QWidget::customContextMenuRequested, this, [=](QPoint const &punto) { onDetenerProceso(pVista, punto); });
    return pVista;
}

// The menu uses the process's number, because the rows are replaced while it is open.
void VCGestorMultitareaClientWidget::onDetenerProceso(VCTreeView *pVista, QPoint const &punto)
{
    const QModelIndex fila = pVista->indexAt(punto);
    // An empty area gives an invalid index, and a queue has no number. Both read as 0, and no menu
    // appears.
    const unsigned int nCodigo = fila.siblingAtColumn(VCMultitareaProcesosModel::eCodigo).data().toUInt();
    if (!nCodigo)
        return;
    auto *pMenu = new QMenu(this);
    pMenu->setAttribute(Qt::WA_DeleteOnClose);
    // A single & in a menu marks a shortcut key, so Altas & Bajas is passed as Altas && Bajas.
    QString szTitulo = fila.siblingAtColumn(VCMultitareaProcesosModel::eTitulo).data().toString();
    pMenu->addAction(GetGestorRecursos()->GetIcono(VCGestorRecursos::gt_abortada),
                     tr("Detener \"%1\"").arg(szTitulo.replace(QLatin1Char('&'), QLatin1String("&&"))),
                     [nCodigo] { GetGestorMultitarea()->DetenerProceso(nCodigo); });
    pMenu->popup(pVista->viewport()->mapToGlobal(punto));
}

// --- Updates -----------------------------------------------------------------------------------------------------------

void VCGestorMultitareaClientWidget::StarTimer()
{
    if (m_pTimer->isActive())
        return;
    m_nTicks = 0;                                         // the next update includes the server's processes
    m_pTimer->start(1000);
}

void VCGestorMultitareaClientWidget::StopTimer()
{
    m_pTimer->stop();
}

void VCGestorMultitareaClientWidget::Reinit()
{
    ReinitProcesos();
    ReinitColas();
    // True on ticks 0, 5, 10 and so on. The count goes on while the list is hidden, so once it is
    // visible again the next query can take up to five seconds to start.
    if (m_nTicks++ % 5 == 0 && m_pTareas->isVisible())
        ReinitProcesosServerAsinc();
    ReinitProtocolos();
}

void VCGestorMultitareaClientWidget::ReinitProcesos() { m_pProcesos->Reinit(); }
void VCGestorMultitareaClientWidget::ReinitProtocolos() { m_pProtocolos->Init(); }

void VCGestorMultitareaClientWidget::ReinitColas()
{
    // The reset collapses the queues and moves the view to the top. The position can be restored
    // only after expandAll(), when the scroll bar has its full range again.
    const int nArriba = m_pVistaColas->verticalScrollBar()->value();
    m_pColas->Reinit();
    m_pVistaColas->expandAll();
    m_pVistaColas->verticalScrollBar()->setValue(nArriba);
}

// --- The server's processes --------------------------------------------------------------------------------------------

void VCGestorMultitareaClientWidget::ReinitProcesosServerAsinc()
{
    // The last query is still running; a slow server gets no second one.
    if (m_pPregunta)
        return;
    // Shared by both lambdas: the query's thread fills it, and the GUI thread reads it only after
    // finished().
    const auto pTareas = std::make_shared<VCTareasDinamicas>();
    const QString szServidor = m_pSucursal->m_szServidor;
    // The strings are copied here, on the GUI thread, so the query's thread doesn't touch
    // m_pSucursal.
    m_pPregunta.reset(QThread::create([=, szClave = m_pSucursal->m_szClave, szRaiz = m_pSucursal->GetRaiz()->m_szClave] {
        VCLlamadaRemota::EnSilencio() = true;             // no message every five seconds
        RemotoRunLoadInfoTareasDinamicas(szServidor, szClave, szRaiz, *pTareas);
        VCKrtlClientSocket().CierraIfConnectado(QUrl(szServidor), szClave);
    }));
    connect(m_pPregunta.get(), &QThread::finished, this, [this, pTareas] {
        MuestraTareas(*pTareas);
        // The signal comes slightly before the thread ends, and a running QThread mustn't be
        // deleted. The reset then allows the next query.
        m_pPregunta->wait();
        m_pPregunta.reset();
    });
    m_pPregunta->start(QThread::LowPriority);
}

void VCGestorMultitareaClientWidget::MuestraTareas(VCTareasDinamicas const &tareas)
{
    const int nArriba = m_pTareas->verticalScrollBar()->value();
    m_pTareas->clear();
    // The waiting ones go on top in reverse order, so the first of them in the answer stands
    // directly above the started ones.
    for (auto it = tareas.enEspera.rbegin(); it != tareas.enEspera.rend(); ++it)
        SetInfoTareaDinamicaToItem(new QTreeWidgetItem(m_pTareas), *it, true);
    for (VTareaDinamica const &tarea : tareas.empezadas) {
        auto *pItem = new QTreeWidgetItem(m_pTareas);
        SetInfoTareaDinamicaToItem(pItem, tarea, false);
        // The answer has a single percentage. It is shown for the first started process, if that
        // one has no end yet.
        if (&tarea == &tareas.empezadas.front() && tarea.m_dtInicio.isValid() && !tarea.m_dtFin.isValid()) {
            auto *pBarra = new QProgressBar;
            pBarra->setValue(int(tareas.nPorcentaje));
            pBarra->setMaximumHeight(m_pTareas->sizeHintForRow(0));
            // The item would still paint the duration under the bar.
            pItem->setText(3, QString());
            m_pTareas->setItemWidget(pItem, 3, pBarra);
        }
    }
    // Qt would otherwise delay the layout, and the scroll bar's range wouldn't fit the new rows
    // yet.
    m_pTareas->doItemsLayout();
    m_pTareas->verticalScrollBar()->setValue(nArriba);
}

void VCGestorMultitareaClientWidget::SetInfoTareaDinamicaToItem(QTreeWidgetItem *pItem, VTareaDinamica const &tarea, bool bEnEspera)
{
    using R = VCGestorRecursos;
    // The title stays empty if GetMapObjeto() finds no object.
    if (VCMapObjeto const *pProceso = tarea.m_proceso.GetMapObjeto())
        pItem->setText(0, GetTituloProceso(pProceso));
    const QString szFormato = QStringLiteral("yyyy/MM/dd hh:mm:ss");
    // An invalid time, such as the end of a running process, gives an empty text.
    pItem->setText(1, tarea.m_dtInicio.toLocalTime().toString(szFormato));
    pItem->setText(2, tarea.m_dtFin.toLocalTime().toString(szFormato));
    // An error counts only for a started process; its message then takes the place of the
    // duration.
    const bool bFallida = !bEnEspera && tarea.m_nError != 0;
    pItem->setText(3, bFallida ? VCKrtlBlockingSocket::GetMensajeError(quint16(tarea.m_nError)) : tarea.msecsDuracionToString());
    // The error is tested before the end. A process with a valid end gets gt_abortada if m_nError
    // is 5, but gt_terminadaok if it is 0; without error or end it gets gt_normal.
    const R::EIdIcono eEmpezada = bFallida ? R::gt_abortada : tarea.m_dtFin.isValid() ? R::gt_terminadaok : R::gt_normal;
    pItem->setIcon(0, GetGestorRecursos()->GetIcono(bEnEspera ? R::gt_deshaciendo : eEmpezada));
}
