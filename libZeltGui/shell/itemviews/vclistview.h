#pragma once
#include <QListView>

// Enter, Return and Space activate the current item.
class VCListView : public QListView
{
    Q_OBJECT
public:
    explicit VCListView(QWidget *pParent = nullptr);

signals:
    void signalTapAndHold(QModelIndex const &index);                    // callers that detect the gesture emit these two signals
    void signalTapAndHoldNoIndex();

protected:
    void keyPressEvent(QKeyEvent *pEvent) override;
};
