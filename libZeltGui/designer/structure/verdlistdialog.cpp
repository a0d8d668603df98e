/*
 * Ties a list, a model and a form together. When the current entry of the list changes,
 * slotItemChanged() submits the widgets to the old row and moves the mapper to the new one, which
 * loads it into the form; so currentRow() is the mapper's row. A derived class maps its widgets
 * first and then calls setList(). Methods that move rows or accept the dialog submit first,
 * because input can still be in a widget and missing from the model.
 */
#include "verdlistdialog.h"
#include "designer/verdbinding.h"
#include "designer/verdbindingdelegate.h"
#include <QAbstractItemView>
#include <QComboBox>
#include <QDataWidgetMapper>
#include <QLineEdit>
#include <QMessageBox>
#include <QRegularExpressionValidator>

// Also supports combo boxes that are mapped by their text. If a combo box doesn't contain the text of a cell,
// nothing is selected, and the cell keeps its text.
class VERDListDelegate : public VERDBindingDelegate
{
public:
    using VERDBindingDelegate::VERDBindingDelegate;

    void setEditorData(QWidget *editor, QModelIndex const &index) const override
    {
        if (QComboBox *combo = combosByColumn.value(index.column()))
            combo->setCurrentIndex(combo->findText(index.data().toString()));
        else
            VERDBindingDelegate::setEditorData(editor, index);
    }

    void setModelData(QWidget *editor, QAbstractItemModel *model, QModelIndex const &index) const override
    {
        const QComboBox *combo = combosByColumn.value(index.column());
        if (!combo)
            VERDBindingDelegate::setModelData(editor, model, index);
        else if (combo->currentIndex() >= 0 && combo->currentText() != index.data().toString())
            model->setData(index, combo->currentText());
    }

    QHash<int, QComboBox *> combosByColumn;
};

VERDListDialog::VERDListDialog(int columns, QWidget *parent)
    : QDialog(parent)
    , mapper(new QDataWidgetMapper(this))
    , m_model(new QStandardItemModel(0, columns, this))
    , m_delegate(new VERDListDelegate(this))
{
    mapper->setModel(m_model);
    mapper->setItemDelegate(m_delegate);
}

void VERDListDialog::map(std::initializer_list<std::pair<QWidget *, int>> columns)
{
    for (auto const &[widget, column] : columns)
        mapper->addMapping(widget, column);
}

void VERDListDialog::mapByText(QComboBox *combo, int column)
{
    m_delegate->combosByColumn.insert(column, combo);
    mapper->addMapping(combo, column);
}

void VERDListDialog::setList(QAbstractItemView *list, QWidgetList const &form)
{
    m_list = list;
    m_form = form;
    list->setModel(m_model);
    // Needs setModel(), which creates the selection model, and has to precede selectRow(0), or the
    // mapper wouldn't load the first row.
    connect(list->selectionModel(), &QItemSelectionModel::currentChanged, this, &VERDListDialog::slotItemChanged);
    selectRow(0);
    updateEnable();
}

int VERDListDialog::currentRow() const
{
    return mapper->currentIndex();
}

QString VERDListDialog::text(int row, int column) const
{
    return VERDBinding::storable(cell(row, column).toString());
}

void VERDListDialog::setCells(int row, Cells cells)
{
    // Rows in between are added too: row 3 in a model of two rows makes it four rows long.
    if (row >= rowCount())
        m_model->setRowCount(row + 1);
    for (auto const &[column, value] : cells)
        m_model->setData(m_model->index(row, column), value);
}

// submit(): a widget may have been changed without ever having the focus, for example with the mouse wheel.
void VERDListDialog::slotItemChanged(QModelIndex const &current, QModelIndex const &)
{
    // The mapper must still point to the old row here: moving it reloads the widgets, and their
    // input would be lost.
    mapper->submit();
    mapper->setCurrentModelIndex(current);
}

void VERDListDialog::updateEnable()
{
    for (QWidget *widget : qAsConst(m_form))
        widget->setEnabled(rowCount() > 0);
}

void VERDListDialog::selectRow(int row)
{
    m_list->setCurrentIndex(m_model->index(row, 0));
}

void VERDListDialog::selectName(QString const &name)
{
    if (const QList<QStandardItem *> found = m_model->findItems(name); !name.isEmpty() && !found.isEmpty())
        selectRow(found.first()->row());
}

void VERDListDialog::selectForTyping(int row, QLineEdit *nameEdit)
{
    selectRow(row);
    updateEnable();
    nameEdit->setFocus(Qt::OtherFocusReason);
    nameEdit->selectAll();
}

void VERDListDialog::removeCurrentRow()
{
    const int row = currentRow();
    m_model->removeRow(row);
    // After row 2, row 1 becomes current; after row 0, the row that has moved up into its place.
    selectRow(qMax(0, row - 1));
    // With no row left, the mapper has nothing to load, and the widgets would go on showing the
    // removed entry.
    for (int column = 0; rowCount() == 0 && column < m_model->columnCount(); column++) {
        if (QWidget *widget = mapper->mappedWidgetAt(column))
            m_delegate->setEditorData(widget, QModelIndex());
    }
    updateEnable();
}

bool VERDListDialog::moveCurrentRow(int delta)
{
    const int row = currentRow();
    if (row < 0 || !m_model->hasIndex(row + delta, 0))
        return false;
    mapper->submit();
    // The target is counted after the row was taken out, which suits both directions: in A, B, C,
    // moving B by 1 leaves A, C and inserts B at 2, behind C. The items themselves move, so their
    // pointers are kept.
    m_model->insertRow(row + delta, m_model->takeRow(row));
    selectRow(row + delta);
    return true;
}

void VERDListDialog::accept()
{
    mapper->submit();
    if (check())
        QDialog::accept();
}

bool VERDListDialog::checkUniqueNames(QLineEdit *nameEdit)
{
    QSet<QString> names;
    for (int row = 0; row < rowCount(); row++) {
        const QString name = text(row, 0);
        // Empty names count as well. With the names a, b, a, the third row is selected for
        // correction.
        if (names.contains(name)) {
            selectForTyping(row, nameEdit);
            QMessageBox::warning(this, tr("Error"), tr("The ID %1 is used more than once.").arg(name));
            return false;
        }
        names.insert(name);
    }
    return true;
}

void VERDListDialog::keepOut(QString const &signs, QLineEdit *nameEdit)
{
    // Escaping keeps a sign such as ] from ending the character class. The signs must not be
    // empty, since [^]* is no valid pattern.
    const QRegularExpression others(QStringLiteral("[^%1]*").arg(QRegularExpression::escape(signs)));
    nameEdit->setValidator(new QRegularExpressionValidator(others, nameEdit));
}

bool VERDListDialog::confirmRemoval(QString const &question)
{
    return QMessageBox::warning(this, tr("Remove warning"), question, QMessageBox::Yes | QMessageBox::No) == QMessageBox::Yes;
}
