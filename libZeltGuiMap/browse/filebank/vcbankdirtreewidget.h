#pragma once
#include "shell/itemviews/vctreeview.h"
#include <functional>

class VCBankDirModel;

// The tree of a file bank. Users can move items by dragging them, but only within this view.
class VCBankDirTreeWidget : public VCTreeView
{
    Q_OBJECT
public:
    explicit VCBankDirTreeWidget(VCBankDirModel *pModel, QWidget *pParent = nullptr);

    // Locks the box before a dropped item is moved. The dragged item is still current then. If this function is unset,
    // items can only be dragged if the box is locked already.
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
    QPersistentModelIndex m_arrastrado;                      // valid while the user drags an item of this view
};
