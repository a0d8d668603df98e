#pragma once
#include <QDialog>
#include <QStandardItemModel>

class QAbstractItemView;
class QComboBox;
class QDataWidgetMapper;
class QLineEdit;
class VERDListDelegate;

// The cell that tells which object a row stands for. It doesn't own it.
template <class T>
struct VERDStandardPointerItem : QStandardItem {
    VERDStandardPointerItem(T *object, bool isNew) : object(object), isNew(isNew) { }
    QStandardItem *clone() const override { return new VERDStandardPointerItem(*this); }

    T *object;
    bool isNew;                                         // made in the dialog, and not yet applied
};

// A list of entries beside a form that shows the current one. The entries are copied into the rows of a model, with the
// name in column 0; a cell changes only when the user changes its widget. Whoever opened the dialog applies the rows.
// A host finds the forms' widgets and layouts by their names, and writes into the cells through `mapper`.
class VERDListDialog : public QDialog
{
    Q_OBJECT
public:
    QDataWidgetMapper *const mapper;

public slots:
    void accept() override;                             // only when check() passes

protected slots:
    virtual void slotItemChanged(QModelIndex const &current, QModelIndex const &previous);
    virtual void updateEnable();                        // the form is enabled while there are rows

protected:
    using Cells = std::initializer_list<std::pair<int, QVariant>>;

    VERDListDialog(int columns, QWidget *parent);

    void map(std::initializer_list<std::pair<QWidget *, int>> columns);         // a combo box by its index
    void mapByText(QComboBox *combo, int column);
    void setList(QAbstractItemView *list, QWidgetList const &form);             // once all is mapped; shows the first row

    int rowCount() const { return m_model->rowCount(); }
    int currentRow() const;                             // -1 without rows
    QVariant cell(int row, int column) const { return m_model->index(row, column).data(); }
    QString text(int row, int column) const;
    void setCells(int row, Cells cells);                // a row past the last is added
    template <class T>
    VERDStandardPointerItem<T> *pointerItem(int row, int column) const
    {
        return static_cast<VERDStandardPointerItem<T> *>(m_model->item(row, column));
    }

    void selectRow(int row);
    void selectName(QString const &name);               // nothing for an empty or unknown one
    void selectForTyping(int row, QLineEdit *nameEdit);
    void removeCurrentRow();
    bool moveCurrentRow(int delta);                     // false at the list's end

    virtual bool check() { return true; }               // it tells the user what is wrong
    bool checkUniqueNames(QLineEdit *nameEdit);
    static void keepOut(QString const &signs, QLineEdit *nameEdit);     // those that would end a reference to it
    bool confirmRemoval(QString const &question);

    QStandardItemModel *const m_model;

private:
    VERDListDelegate *m_delegate;
    QAbstractItemView *m_list = nullptr;
    QWidgetList m_form;
};
