#pragma once
#include <QListView>

// Enter, Return and Space activate the current item.
class VCListView : public QListView
{
    Q_OBJECT
public:
    explicit VCListView(QWidget *pParent = nullptr);

signals:
    void signalTapAndHold(QModelIndex const &index);                    // for code that detects the gesture to emit
    void signalTapAndHoldNoIndex();

protected:
    void keyPressEvent(QKeyEvent *pEvent) override;
};
