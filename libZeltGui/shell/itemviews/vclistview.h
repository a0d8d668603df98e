#pragma once
#include <QListView>

// Enter, Return and Space activate the current item.
class VCListView : public QListView
{
    Q_OBJECT
public:
    explicit VCListView(QWidget *pParent = nullptr);

signals:
    void signalTapAndHold(QModelIndex const &index);                    // both sent by whoever sees the gesture
    void signalTapAndHoldNoIndex();

protected:
    void keyPressEvent(QKeyEvent *pEvent) override;
};
