#pragma once
#include <QTableView>

// Enter, Return and Space activate the current item.
class VCTableView : public QTableView
{
    Q_OBJECT
public:
    explicit VCTableView(QWidget *pParent = nullptr);

signals:
    void signalTapAndHold(QModelIndex const &index);                    // for code that detects the gesture to emit
    void signalTapAndHoldNoIndex();

protected:
    void keyPressEvent(QKeyEvent *pEvent) override;
};
