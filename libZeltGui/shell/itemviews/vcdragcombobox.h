#pragma once
#include <QComboBox>

// Emits iniciarDrag() when the user begins to drag. The receiver creates the drag.
class VCDragComboBox : public QComboBox
{
    Q_OBJECT
public:
    explicit VCDragComboBox(QWidget *pParent = nullptr);

signals:
    void iniciarDrag(QWidget *pWidgetSource);

protected:
    void mousePressEvent(QMouseEvent *pEvent) override;
    void mouseMoveEvent(QMouseEvent *pEvent) override;

private:
    QPoint dragStartPos;
};
