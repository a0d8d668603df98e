/*
 * Shows a file bank as a tree and turns a drag within it into a move in the model. A press records
 * the start point, a move past it calls startDrag(), and m_arrastrado marks the dragged row until
 * the drag ends. The drop only queues MueveActual(), which locks the box and then moves the
 * current item.
 */
#include "vcbankdirtreewidget.h"
#include "boxes/files/vcbankitem.h"
#include "flujo.h"
#include "shell/itemviews/inicioarrastre.h"
#include "vcbankdirmodel.h"
#include <QDrag>
#include <QHeaderView>
#include <QMimeData>
#include <QTimer>

VCBankDirTreeWidget::VCBankDirTreeWidget(VCBankDirModel *pModel, QWidget *pParent) : VCTreeView(pParent), m_pModel(pModel)
{
    // The model comes first: the header has no sections to size without it.
    setModel(pModel);
    setAcceptDrops(true);
    setSelectionMode(SingleSelection);
    header()->setStretchLastSection(false);
    header()->setSectionResizeMode(0, QHeaderView::Stretch);
    setColumnWidth(1, 110);
    setColumnWidth(2, std::max(60, header()->sectionSizeHint(2)));
    connect(pModel, &QAbstractItemModel::modelReset, this, &VCBankDirTreeWidget::onResetModel);
    connect(pModel, &QAbstractItemModel::rowsInserted, this, &VCBankDirTreeWidget::onRowsInserted);
}

void VCBankDirTreeWidget::onRowsInserted(QModelIndex const &indexParent, int nRowInicio, int nRowFin)
{
    for (int n = nRowInicio; n <= nRowFin; n++)
        expand(m_pModel->index(n, 0, indexParent));
}

void VCBankDirTreeWidget::mousePressEvent(QMouseEvent *pEvent)
{
    if (pEvent->button() == Qt::LeftButton)
        m_inicio = pEvent->pos();
    VCTreeView::mousePressEvent(pEvent);
}

void VCBankDirTreeWidget::mouseMoveEvent(QMouseEvent *pEvent)
{
    if ((m_bloquea || m_pModel->EsEditable()) && EsInicioArrastre(pEvent, m_inicio) && indexAt(m_inicio).isValid())
        startDrag(Qt::CopyAction | Qt::MoveAction);
    else
        VCTreeView::mouseMoveEvent(pEvent);
}

void VCBankDirTreeWidget::startDrag(Qt::DropActions acciones)
{
    // Column 0 stands for the whole row, so that dragMoveEvent() can compare indexes wherever the
    // row was grabbed.
    m_arrastrado = currentIndex().siblingAtColumn(0);
    if (!m_arrastrado.isValid())
        return;
    QByteArray baItem;
    VCFlujo flujo(&baItem, QIODevice::WriteOnly);
    m_pModel->getBankItem(m_arrastrado)->SaveBinary(flujo);
    auto *pMime = new QMimeData;
    pMime->setData(QStringLiteral("Scripts/item"), baItem);
    auto *pDrag = new QDrag(this);
    pDrag->setMimeData(pMime);
    pDrag->setPixmap(m_pModel->getIconItem(m_arrastrado).pixmap(16, 16));
    // exec() returns when the drag is over. The drag events arrive meanwhile, so a valid
    // m_arrastrado tells them that the drag began in this view.
    pDrag->exec(acciones, Qt::MoveAction);
    m_arrastrado = QModelIndex();
}

void VCBankDirTreeWidget::dragEnterEvent(QDragEnterEvent *pEvent)
{
    if (m_arrastrado.isValid())
        pEvent->acceptProposedAction();
    else
        pEvent->ignore();
}

void VCBankDirTreeWidget::dragMoveEvent(QDragMoveEvent *pEvent)
{
    // Climbs from the row under the mouse to the root. Dragging folder a over a/b/c.js stops at a,
    // which leaves a valid index and refuses the drop, so a folder can't land inside itself. Empty
    // space is accepted.
    QModelIndex debajo = indexAt(pEvent->pos()).siblingAtColumn(0);
    while (debajo.isValid() && debajo != m_arrastrado)
        debajo = debajo.parent();
    if (m_arrastrado.isValid() && !debajo.isValid())
        pEvent->acceptProposedAction();
    else
        pEvent->ignore();
}

void VCBankDirTreeWidget::dropEvent(QDropEvent *pEvent)
{
    if (!m_arrastrado.isValid())
        return;
    // Only the destination's path is kept, since a reload of the bank would invalidate indexes and
    // item pointers.
    VCBankItem const *pDestino = m_pModel->getBankItem(indexAt(pEvent->pos()));
    pEvent->acceptProposedAction();
    // After the drag, because locking the box may ask the user or reload the bank.
    QTimer::singleShot(0, this, [this, szDestino = pDestino ? pDestino->GetFullPath() : QString()] { MueveActual(szDestino); });
}

void VCBankDirTreeWidget::MueveActual(QString const &szDestino)
{
    if (m_bloquea && !m_bloquea())
        return;
    // Both indexes are read after locking, for the same reason.
    const QModelIndex movido = m_pModel->MoverItem(currentIndex(), m_pModel->GetIndexByPath(szDestino));
    if (!movido.isValid())
        return;
    scrollTo(movido);
    setCurrentIndex(movido);
}
