#pragma once
#include "vctreeview.h"

// Announces the start of a drag; the receiver builds the drag itself.
class VCDragTreeView : public VCTreeView
{
    Q_OBJECT
public:
    explicit VCDragTreeView(QWidget *pParent = nullptr);

signals:
    void iniciarDrag(QWidget *pWidgetSource);

protected:
    void mousePressEvent(QMouseEvent *pEvent) override;
    void mouseMoveEvent(QMouseEvent *pEvent) override;

private:
    QPoint dragStartPos;
};
