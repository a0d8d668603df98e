#pragma once
#include <QSet>
#include <QTreeView>

class VCTreeView : public QTreeView
{
    Q_OBJECT
public:
    explicit VCTreeView(QWidget *pParent = nullptr);

    void expandWhithChilds(QModelIndex const &index);                   // loads the whole subtree
    void collapseWhithChilds(QModelIndex const &index);

    // State of the view, to be restored after a reset of its model. A row is identified by
    // its text and those of its parents.
    struct Estado
    {
        QSet<QString> abiertas;
        QStringList actual;
        int nScroll = 0;
    };
    Estado GetEstado() const;
    void SetEstado(Estado const &estado);                               // if top rows can't be expanded by the user, expands them all

    // Returns the cell where Tab or Backtab continues editing: the next editable one of the row, or else of the next
    // visible row. Invalid if there is none, and for every other movement.
    static QModelIndex moveCursor(QTreeView *pView, CursorAction accion, Qt::KeyboardModifiers modificadores);

signals:
    void signalTapAndHold(QModelIndex const &index);                    // callers that detect the gesture emit these two signals
    void signalTapAndHoldNoIndex();

protected:
    void keyPressEvent(QKeyEvent *pEvent) override;
    QModelIndex moveCursor(CursorAction accion, Qt::KeyboardModifiers modificadores) override;

    EditTriggers defaultEditTriggers = CurrentChanged | SelectedClicked;    // derived views pass it to setEditTriggers()
};
