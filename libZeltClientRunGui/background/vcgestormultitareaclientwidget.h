#pragma once
#include "protocol/tasks/vtareadinamica.h"
#include <QWidget>
#include <memory>
#include <vector>

class QAbstractItemModel;
class QThread;
class QTimer;
class QTreeWidget;
class QTreeWidgetItem;
class VCGestorTcpServerModel;
class VCMainSucursalRunApp;
class VCMultitareaColasProcesosTreeModel;
class VCMultitareaProcesosModel;
class VCTreeView;

// The processes that the server runs in the background for one client program.
struct VCTareasDinamicas
{
    unsigned int nPorcentaje = 0;                         // of the running process
    std::vector<VTareaDinamica> enEspera;
    std::vector<VTareaDinamica> empezadas;                // the latest first
};
bool RemotoRunLoadInfoTareasDinamicas(QString const &szServidor, QString const &szClave, QString const &szClaveRaiz, VCTareasDinamicas &tareas);

// The monitor of background work: processes, queues and TCP services of this program, updated every second, and its
// processes on the server, updated every five seconds.
class VCGestorMultitareaClientWidget : public QWidget
{
    Q_OBJECT
public:
    explicit VCGestorMultitareaClientWidget(VCMainSucursalRunApp *pSucursal, QWidget *pParent = nullptr);
    ~VCGestorMultitareaClientWidget() override;

    void StarTimer();
    void StopTimer();

public slots:
    void Reinit();
    void ReinitProcesos();
    void ReinitColas();
    void ReinitProtocolos();
    void ReinitProcesosServerAsinc();                     // on another thread: a failing request can take two minutes

private:
    VCTreeView *CreaVistaDeProcesos(QAbstractItemModel *pModelo, bool bColas);
    void onDetenerProceso(VCTreeView *pVista, QPoint const &punto);
    void MuestraTareas(VCTareasDinamicas const &tareas);
    static void SetInfoTareaDinamicaToItem(QTreeWidgetItem *pItem, VTareaDinamica const &tarea, bool bEnEspera);

    VCMainSucursalRunApp *const m_pSucursal;              // not owned
    VCMultitareaProcesosModel *m_pProcesos;               // children, like the next ones
    VCMultitareaColasProcesosTreeModel *m_pColas;
    VCGestorTcpServerModel *m_pProtocolos;
    VCTreeView *m_pVistaColas;
    QTreeWidget *m_pTareas;
    QTimer *m_pTimer;
    int m_nTicks = 0;
    std::unique_ptr<QThread> m_pPregunta;                 // the running request to the server, or null
};
