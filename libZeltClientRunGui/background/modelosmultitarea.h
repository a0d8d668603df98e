/*
 * Feeds the monitor's views with a flat table of processes, a tree of queues with their processes
 * below them, and a flat table of TCP servers. Both process models use the columns of EColumna, so
 * one delegate and one way to find a process's number serve both. Views get new data only through
 * a model reset.
 */
#pragma once
#include "shell/itemviews/vctreemodel.h"
#include "vcthreadcolaprocesosclient.h"
#include <QStyledItemDelegate>
#include <vector>

class VCTcpServerInfo;

// Models for the lists of the monitor. They show a copy of the data, which Reinit() or Init() updates.

class VCMultitareaProcesosModel : public VCModel
{
    Q_OBJECT
public:
    enum EColumna { eTitulo, eCodigo, eEstado, ePorcentaje };        // for processes and for queues

    explicit VCMultitareaProcesosModel(QObject *pParent = nullptr);
    void Reinit();
    int rowCount(QModelIndex const &parent = QModelIndex()) const override { return parent.isValid() ? 0 : m_procesos.size(); }
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

private:
    QList<VCThreadProcesoClientInfo> m_procesos;
};

class VCMultitareaColasProcesosTreeModel : public VCTreeModel
{
    Q_OBJECT
public:
    explicit VCMultitareaColasProcesosTreeModel(QObject *pParent = nullptr);
    // The reset collapses the view's nodes and loses its scroll position; whoever calls this must
    // restore them.
    void Reinit();
    void CargarNodo(VCTreeItem *pItem) const override;
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

private:
    // Kind of a tree item, which tells the type behind its data pointer.
    enum ETag { eCola, eProceso };
    // The tree's items point to these elements and to the processes inside them.
    QList<VCThreadColaProcesosClientInfo> m_colas;
};

class VCGestorTcpServerModel : public VCModel
{
    Q_OBJECT
public:
    explicit VCGestorTcpServerModel(QObject *pParent = nullptr);
    ~VCGestorTcpServerModel() override;
    void Init();
    int rowCount(QModelIndex const &parent = QModelIndex()) const override { return parent.isValid() ? 0 : m_servicios.size(); }
    QVariant data(QModelIndex const &index, int nRole = Qt::DisplayRole) const override;

private:
    void Limpiar();

    QList<VCTcpServerInfo *> m_servicios;                 // owned
};

// Paints the numbers of a column as bars.
class VCProcesoProgressDelegate : public QStyledItemDelegate
{
public:
    VCProcesoProgressDelegate(int nColumna, bool bSoloHijos, QObject *pParent)
        : QStyledItemDelegate(pParent), m_nColumna(nColumna), m_bSoloHijos(bSoloHijos) {}
    void paint(QPainter *pPainter, QStyleOptionViewItem const &opcion, QModelIndex const &index) const override;

private:
    const int m_nColumna;
    // True leaves top-level rows without a bar.
    const bool m_bSoloHijos;
};
