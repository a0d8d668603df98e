#pragma once
#include <QDialog>
#include <QStandardItemModel>

class QAbstractItemView;
class QComboBox;
class QDataWidgetMapper;
class QLineEdit;
class VERDListDelegate;

// Cell with a pointer to the object that the row stands for. Doesn't own the object.
template <class T>
struct VERDStandardPointerItem : QStandardItem {
    VERDStandardPointerItem(T *object, bool isNew) : object(object), isNew(isNew) { }
    QStandardItem *clone() const override { return new VERDStandardPointerItem(*this); }

    T *object;
    bool isNew;                                         // created in the dialog, and not applied yet
};

// A list of entries, and a form that edits the current one. The entries are copied into the rows of a model, with the name
// in column 0. A cell changes only if the user changes its widget. The caller applies the rows after the dialog was
// accepted. Applications find widgets and layouts by their object names, and write into the cells through `mapper`.
class VERDListDialog : public QDialog
{
    Q_OBJECT
public:
    QDataWidgetMapper *const mapper;

public slots:
    void accept() override;                             // closes the dialog only if check() returns true

protected slots:
    virtual void slotItemChanged(QModelIndex const &current, QModelIndex const &previous);
    virtual void updateEnable();                        // enables the form if there are rows

protected:
    using Cells = std::initializer_list<std::pair<int, QVariant>>;

    VERDListDialog(int columns, QWidget *parent);

    void map(std::initializer_list<std::pair<QWidget *, int>> columns);         // maps a combo box by its index
    void mapByText(QComboBox *combo, int column);
    void setList(QAbstractItemView *list, QWidgetList const &form);             // call this after mapping; selects the first row

    int rowCount() const { return m_model->rowCount(); }
    int currentRow() const;                             // returns -1 if there are no rows
    QVariant cell(int row, int column) const { return m_model->index(row, column).data(); }
    QString text(int row, int column) const;
    void setCells(int row, Cells cells);                // adds the row if it doesn't exist
    template <class T>
    VERDStandardPointerItem<T> *pointerItem(int row, int column) const
    {
        return static_cast<VERDStandardPointerItem<T> *>(m_model->item(row, column));
    }

    void selectRow(int row);
    void selectName(QString const &name);               // ignores an empty or unknown name
    void selectForTyping(int row, QLineEdit *nameEdit);
    void removeCurrentRow();
    bool moveCurrentRow(int delta);                     // false: can't be moved further

    virtual bool check() { return true; }               // false: the dialog stays open; the user knows why
    bool checkUniqueNames(QLineEdit *nameEdit);
    static void keepOut(QString const &signs, QLineEdit *nameEdit);     // rejects characters that would end a reference to the name
    bool confirmRemoval(QString const &question);

    QStandardItemModel *const m_model;

private:
    VERDListDelegate *m_delegate;
    QAbstractItemView *m_list = nullptr;
    QWidgetList m_form;
};
