#pragma once
#include <QComboBox>

// Announces the start of a drag; the receiver builds the drag itself.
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
