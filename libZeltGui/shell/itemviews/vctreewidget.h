#pragma once
#include <QTreeWidget>

// Tree widget in which Tab moves as in VCTreeView.
class VCTreeWidget : public QTreeWidget
{
    Q_OBJECT
public:
    explicit VCTreeWidget(QWidget *pParent = nullptr);

protected:
    QModelIndex moveCursor(CursorAction accion, Qt::KeyboardModifiers modificadores) override;

    EditTriggers defaultEditTriggers = CurrentChanged | SelectedClicked;    // derived views pass it to setEditTriggers()
};
