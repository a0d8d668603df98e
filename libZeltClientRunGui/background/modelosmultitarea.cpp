/*
 * Turns copies of the background processes, the queues and the TCP servers into rows for the
 * monitor's views, and paints percentages as bars. Each refresh resets the model: it discards the
 * old copy and asks the manager for a new one, which the view then reads through data().
 * CeldaDeProceso() gives both process models the same columns, on which the progress delegate
 * depends. The tree's items point into m_colas, so items and list must be replaced together.
 */
#include "modelosmultitarea.h"
#include "browse/pickers/filasselector.h"
#include "editviews/base/edicion.h"
#include "model/vcmapobjeto.h"
#include "processes/vctransaccioninfo.h"
#include "services/tcp/vcgestortcpserver.h"
#include "services/tcp/vctcpserverinfo.h"
#include "shell/vcgestorrecursos.h"
#include "vcgestormultitareaclient.h"
#include <QApplication>

using ColumnaProceso = VCMultitareaProcesosModel::EColumna;

// Gives the display value of a process in one column. The caller supplies the text of the state,
// because the two models word it differently. The default case is the percentage, which stays a
// number so that the delegate can read it with toInt().
static QVariant CeldaDeProceso(VCThreadProcesoClientInfo const &proceso, int nColumna, QString const &szEstado)
{
    switch (nColumna) {
    case ColumnaProceso::eTitulo: return proceso.m_szTitulo;
    case ColumnaProceso::eCodigo: return proceso.m_nCodigo;
    case ColumnaProceso::eEstado: return szEstado;
    default: return proceso.m_nPorcentaje;
    }
}

// --- Processes with their own thread -----------------------------------------------------------------------------------

VCMultitareaProcesosModel::VCMultitareaProcesosModel(QObject *pParent)
    : VCModel(pParent)
{
    headerLabels = QStringList {tr("Procesos en ejecución"), tr("ID."), tr("Estado"), tr("% realizado")};
    Reinit();
}

void VCMultitareaProcesosModel::Reinit()
{
    beginResetModel();
    // GetInfoProcesos() appends, so the old rows must go first.
    m_procesos.clear();
    GetGestorMultitarea()->GetInfoProcesos(m_procesos);
    endResetModel();
}

QVariant VCMultitareaProcesosModel::data(QModelIndex const &index, int nRole) const
{
    if (!index.isValid())
        return {};
    VCThreadProcesoClientInfo const &proceso = m_procesos.at(index.row());
    const VCTransaccionInfo::EEstado eEstadoProceso = proceso.m_bEjecutando ? VCTransaccionInfo::eNormal : VCTransaccionInfo::eFinalizada;
    if (nRole == Qt::DisplayRole)
        return CeldaDeProceso(proceso, index.column(), VCTransaccionInfo::GetDescripcionEstado(eEstadoProceso));
    // Apart from the texts, only the state column has something to show: its icon.
    if (nRole != Qt::DecorationRole || index.column() != eEstado)
        return {};
    QString szIcono;
    VCTransaccionInfo::GetMimeSourceIcos(eEstadoProceso, szIcono);
    return FilasSelector::Icono(szIcono);
}

// --- Queues ------------------------------------------------------------------------------------------------------------

VCMultitareaColasProcesosTreeModel::VCMultitareaColasProcesosTreeModel(QObject *pParent)
    : VCTreeModel(pParent)
{
    headerLabels = QStringList {tr("Colas de procesos"), tr("ID."), tr("Estado"), tr("% realizado")};
    Reinit();
}

void VCMultitareaColasProcesosTreeModel::Reinit()
{
    beginResetModel();
    // The items hold pointers to elements of m_colas, so they must go before the list is cleared.
    root->DeleteAllChilds();
    m_colas.clear();
    GetGestorMultitarea()->GetInfoColas(m_colas);
    endResetModel();
}

// Fills one level: the queues below the root, or the processes below a queue. A process has
// nothing below it and is just marked as loaded. The items keep the addresses of list elements, so
// m_colas mustn't change until the next Reinit().
void VCMultitareaColasProcesosTreeModel::CargarNodo(VCTreeItem *pItem) const
{
    if (pItem == root) {
        for (VCThreadColaProcesosClientInfo const &cola : m_colas)
            FilasSelector::Cuelga(pItem, &cola, eCola);
    } else if (pItem->tag == eCola) {
        for (VCThreadProcesoClientInfo const &proceso : static_cast<VCThreadColaProcesosClientInfo const *>(pItem->data)->m_procesos)
            FilasSelector::Cuelga(pItem, &proceso, eProceso);
    }
    pItem->loaded = true;
}

QVariant VCMultitareaColasProcesosTreeModel::data(QModelIndex const &index, int nRole) const
{
    if (!index.isValid())
        return {};
    VCTreeItem const *pItem = ItemDeIndex(index);
    if (nRole == Qt::DecorationRole && index.column() == ColumnaProceso::eTitulo)
        return GetIconoTipo(pItem->tag == eCola ? EMITipoMapObjeto::Cola : EMITipoMapObjeto::Proceso);
    if (nRole != Qt::DisplayRole)
        return {};
    if (pItem->tag == eProceso) {
        auto const &proceso = *static_cast<VCThreadProcesoClientInfo const *>(pItem->data);
        return CeldaDeProceso(proceso, index.column(), proceso.m_bEjecutando ? tr("Ejecutando") : tr("En espera"));
    }
    // What remains is a queue, since CargarNodo() gives only two tags.
    auto const &cola = *static_cast<VCThreadColaProcesosClientInfo const *>(pItem->data);
    switch (index.column()) {
    case ColumnaProceso::eTitulo: return cola.m_pCola->GetNombre();
    case ColumnaProceso::eEstado: return cola.m_bEjecutando ? tr("Ejecutando") : tr("Detenida");
    // Queues have no number and no percentage. The invalid value reads as 0, by which the
    // monitor's menu knows that there is no process to stop.
    default: return {};
    }
}

// --- TCP services ------------------------------------------------------------------------------------------------------

VCGestorTcpServerModel::VCGestorTcpServerModel(QObject *pParent)
    : VCModel(pParent)
{
    headerLabels = QStringList {tr("Puerto"), tr("Servicio"), tr("->"), tr("Conexiones")};
    Init();
}

VCGestorTcpServerModel::~VCGestorTcpServerModel()
{
    Limpiar();
}

void VCGestorTcpServerModel::Limpiar()
{
    // The list is emptied before the objects are deleted, so it doesn't hold dangling pointers
    // meanwhile.
    qDeleteAll(std::exchange(m_servicios, {}));
}

void VCGestorTcpServerModel::Init()
{
    beginResetModel();
    Limpiar();
    // Without a manager the table is just empty.
    if (VCGestorTcpServer const *pGestor = GetGestorTcpServer())
        pGestor->GetInfo(m_servicios);
    endResetModel();
}

QVariant VCGestorTcpServerModel::data(QModelIndex const &index, int nRole) const
{
    enum { ePuerto, eServicio, eActivo, eConexiones };
    if (!index.isValid())
        return {};
    VCTcpServerInfo const &servicio = *m_servicios.at(index.row());
    const int nColumna = index.column();
    if (nRole == Qt::DisplayRole && nColumna == eServicio)
        return servicio.m_pProtocolo->GetNombre();
    if (nRole == Qt::DisplayRole && nColumna != eActivo)
        return nColumna == ePuerto ? int(servicio.m_nPuerto) : servicio.m_nConexiones;
    if (nRole == Qt::DecorationRole && nColumna == eServicio)
        return GetIconoTipo(servicio.m_pProtocolo->GetTipo());
    if (nRole == Qt::DecorationRole && nColumna == eActivo)
        return GetGestorRecursos()->GetIcono(servicio.m_bAceptando ? VCGestorRecursos::tr_selsi : VCGestorRecursos::tr_selno);
    // The variant must hold a plain int. The service's name keeps the default alignment.
    if (nRole == Qt::TextAlignmentRole && nColumna != eServicio)
        return int(nColumna == eActivo ? Qt::AlignCenter : Qt::AlignRight | Qt::AlignVCenter);
    return {};
}

// --- Progress bars -----------------------------------------------------------------------------------------------------

void VCProcesoProgressDelegate::paint(QPainter *pPainter, QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    // Other columns are painted as usual. So are top-level rows if m_bSoloHijos is set: in the
    // tree these are the queues, which would otherwise get a bar of 0%.
    if (index.column() != m_nColumna || (m_bSoloHijos && !index.parent().isValid())) {
        QStyledItemDelegate::paint(pPainter, opcion, index);
        return;
    }
    QStyleOptionProgressBar barra;
    // Keeps neighbouring bars apart: a cell of 100 x 20 pixels gets a bar of 96 x 18.
    barra.rect = opcion.rect.adjusted(2, 1, -2, -1);
    barra.palette = opcion.palette;
    barra.fontMetrics = opcion.fontMetrics;
    barra.state = QStyle::State_Enabled | QStyle::State_Horizontal;
    barra.maximum = 100;
    barra.progress = index.data().toInt();
    barra.text = QString::number(barra.progress) + QLatin1Char('%');
    barra.textAlignment = Qt::AlignCenter;
    barra.textVisible = true;
    QApplication::style()->drawControl(QStyle::CE_ProgressBar, &barra, pPainter);
}
