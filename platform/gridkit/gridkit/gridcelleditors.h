#pragma once
#include <QStyledItemDelegate>

// The grid's own editors.
namespace GridKit {

class Grid;

int editorTypeOf(int columnType, QVariant const &value);  // never AutoEditor
QWidget *createValueEditor(int type, QVariant const &value, QWidget *parent);        // with that value in it
QVariant valueOfEditor(QWidget const *editor);

// For the columns without a delegate of their own. What an editor makes of a value is no change of the user's, and is
// never written.
class GridCellDelegate : public QStyledItemDelegate
{
public:
    explicit GridCellDelegate(Grid *grid);

    QWidget *createEditor(QWidget *parent, QStyleOptionViewItem const &option, QModelIndex const &index) const override;
    void setEditorData(QWidget *, QModelIndex const &) const override {}     // it is made with its value, and keeps what is typed
    void setModelData(QWidget *editor, QAbstractItemModel *model, QModelIndex const &index) const override;
    void updateEditorGeometry(QWidget *editor, QStyleOptionViewItem const &option, QModelIndex const &index) const override;

protected:
    bool eventFilter(QObject *editor, QEvent *event) override;

private:
    Grid *m_grid;
    mutable QVariant m_shown;                             // by the one editor there is, before the user changed it
};

}
