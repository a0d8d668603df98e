#pragma once
#include "vctableview.h"

// Announces the start of a drag; the receiver builds the drag itself.
class VCDragTableView : public VCTableView
{
    Q_OBJECT
public:
    explicit VCDragTableView(QWidget *pParent = nullptr);

signals:
    void iniciarDrag(QWidget *pWidgetSource);

protected:
    void mousePressEvent(QMouseEvent *pEvent) override;
    void mouseMoveEvent(QMouseEvent *pEvent) override;

private:
    QPoint dragStartPos;
};
