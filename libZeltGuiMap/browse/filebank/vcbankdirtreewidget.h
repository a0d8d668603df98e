#pragma once
#include "shell/itemviews/vctreeview.h"
#include <functional>

class VCBankDirModel;

// The tree of a file bank. Dragging moves its items, within this view only.
class VCBankDirTreeWidget : public VCTreeView
{
    Q_OBJECT
public:
    explicit VCBankDirTreeWidget(VCBankDirModel *pModel, QWidget *pParent = nullptr);

    // Takes the box's lock for what has been dropped; the current item is still the one that was dragged. Without it only the
    // items of a box that is held can be dragged.
    std::function<bool()> m_bloquea;

public slots:
    void onResetModel() { expandToDepth(0); }
    void onRowsInserted(QModelIndex const &indexParent, int nRowInicio, int nRowFin);

protected:
    void mousePressEvent(QMouseEvent *pEvent) override;
    void mouseMoveEvent(QMouseEvent *pEvent) override;
    void dragEnterEvent(QDragEnterEvent *pEvent) override;
    void dragMoveEvent(QDragMoveEvent *pEvent) override;
    void dropEvent(QDropEvent *pEvent) override;
    void startDrag(Qt::DropActions acciones) override;

private:
    void MueveActual(QString const &szDestino);

    VCBankDirModel *m_pModel;
    QPoint m_inicio;
    QPersistentModelIndex m_arrastrado;                      // valid while a drag from this view runs
};
