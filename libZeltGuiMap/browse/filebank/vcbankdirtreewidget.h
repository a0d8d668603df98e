#pragma once
#include "shell/itemviews/vctreeview.h"

class VCBankDirModel;

// The tree of a file bank. Dragging moves its items, within this view only.
class VCBankDirTreeWidget : public VCTreeView
{
    Q_OBJECT
public:
    explicit VCBankDirTreeWidget(VCBankDirModel *pModel, QWidget *pParent = nullptr);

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
    VCBankDirModel *m_pModel;
    QPoint m_inicio;
    QPersistentModelIndex m_arrastrado;                      // valid while a drag from this view runs
};
