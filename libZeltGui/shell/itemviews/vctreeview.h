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

    // How it stands, for after a reset of its model. Rows go by the texts that lead to them.
    struct Estado
    {
        QSet<QString> abiertas;
        QStringList actual;
        int nScroll = 0;
    };
    Estado GetEstado() const;
    void SetEstado(Estado const &estado);                               // top rows that can't be opened by hand are opened

    // The cell where Tab or Backtab goes on editing: the next editable one of the row, else of the next visible row.
    // Invalid when there is none and for every other movement.
    static QModelIndex moveCursor(QTreeView *pView, CursorAction accion, Qt::KeyboardModifiers modificadores);

signals:
    void signalTapAndHold(QModelIndex const &index);                    // both sent by whoever sees the gesture
    void signalTapAndHoldNoIndex();

protected:
    void keyPressEvent(QKeyEvent *pEvent) override;
    QModelIndex moveCursor(CursorAction accion, Qt::KeyboardModifiers modificadores) override;

    EditTriggers defaultEditTriggers = CurrentChanged | SelectedClicked;    // for derived views to set
};
