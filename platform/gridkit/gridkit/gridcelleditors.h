#pragma once
#include <QStyledItemDelegate>

// The grid's own editors.
namespace GridKit {

class Grid;

int editorTypeOf(int columnType, QVariant const &value);  // never returns AutoEditor
QWidget *createValueEditor(int type, QVariant const &value, QWidget *parent);        // the editor contains value
QVariant valueOfEditor(QWidget const *editor);

// Delegate of the columns without a delegate of their own. Writes a value only if the user has changed it: an
// editor may show a value in a changed form.
class GridCellDelegate : public QStyledItemDelegate
{
public:
    explicit GridCellDelegate(Grid *grid);

    QWidget *createEditor(QWidget *parent, QStyleOptionViewItem const &option, QModelIndex const &index) const override;
    void setEditorData(QWidget *, QModelIndex const &) const override {}     // createEditor() has set the value; typed text stays
    void setModelData(QWidget *editor, QAbstractItemModel *model, QModelIndex const &index) const override;
    void updateEditorGeometry(QWidget *editor, QStyleOptionViewItem const &option, QModelIndex const &index) const override;

protected:
    bool eventFilter(QObject *editor, QEvent *event) override;

private:
    Grid *m_grid;
    mutable QVariant m_shown;                             // value of the open editor, before the user changed it
};

}
