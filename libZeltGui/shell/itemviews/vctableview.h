#pragma once
#include <QTableView>

// Enter, Return and Space activate the current item.
class VCTableView : public QTableView
{
    Q_OBJECT
public:
    explicit VCTableView(QWidget *pParent = nullptr);

signals:
    void signalTapAndHold(QModelIndex const &index);                    // callers that detect the gesture emit these two signals
    void signalTapAndHoldNoIndex();

protected:
    void keyPressEvent(QKeyEvent *pEvent) override;
};
