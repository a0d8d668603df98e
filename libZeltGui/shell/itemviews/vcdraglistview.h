#pragma once
#include "vclistview.h"

// Announces the start of a drag; the receiver builds the drag itself.
class VCDragListView : public VCListView
{
    Q_OBJECT
public:
    explicit VCDragListView(QWidget *pParent = nullptr);

signals:
    void iniciarDrag(QWidget *pWidgetSource);

protected:
    void mousePressEvent(QMouseEvent *pEvent) override;
    void mouseMoveEvent(QMouseEvent *pEvent) override;

private:
    QPoint dragStartPos;
};
