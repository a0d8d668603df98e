#pragma once
#include <QTableView>

// Enter, Return and Space activate the current item.
class VCTableView : public QTableView
{
    Q_OBJECT
public:
    explicit VCTableView(QWidget *pParent = nullptr);

signals:
    void signalTapAndHold(QModelIndex const &index);                    // both sent by whoever sees the gesture
    void signalTapAndHoldNoIndex();

protected:
    void keyPressEvent(QKeyEvent *pEvent) override;
};
