/*
 * Moves parameters between a definition, a text file and an editable table. load() and
 * loadFromFile() both append rows through addParam(), which doesn't look for duplicates, so a name
 * can occur in several rows. save() walks the rows in their current order and compares each with
 * the definition as it is at that moment. Only save() and remove() change the definition.
 */
#include "verdparametereditor.h"
#include "codificacion.h"
#include "report/definition/veradizodef.h"
#include <QFileDialog>
#include <QTextStream>

// Neither the definition nor the list is owned. The list is kept as a reference and must outlive
// this widget.
VERDParameterEditor::VERDParameterEditor(VERadizoDef *def, QStringList &removedParameters, QWidget *parent, Qt::WindowFlags flags)
    : QWidget(parent, flags), m_def(def), m_removedParameters(removedParameters)
{
    setupUi(this);
    tableParams->sortByColumn(NameColumn, Qt::AscendingOrder);
    connect(btnAdd, &QPushButton::clicked, this, &VERDParameterEditor::add);
    connect(btnRemove, &QPushButton::clicked, this, &VERDParameterEditor::remove);
    connect(btnFileLoad, &QPushButton::clicked, this, &VERDParameterEditor::loadFromFile);
}

void VERDParameterEditor::load()
{
    for (QString const &name : m_def->parameterIdList())
        addParam(name, m_def->parameter(name).toString());
    tableParams->setFocus();
}

// Leaves unchanged parameters as they are: they may not be texts, but pictures for example.
void VERDParameterEditor::save()
{
    for (int row = 0; row < tableParams->rowCount(); row++) {
        const QString name = tableParams->item(row, NameColumn)->text(), value = tableParams->item(row, ValueColumn)->text();
        // Compares with the same toString() that load() put into the cell, so an untouched row
        // counts as kept and the original value survives with its type. The test with contains()
        // makes sure that a new parameter with an empty value is still written.
        const bool kept = m_def->parameters().contains(name) && m_def->parameter(name).toString() == value;
        if (!name.isEmpty() && !kept)
            m_def->addParameter(name, value);
    }
}

void VERDParameterEditor::setCurrentParameter(QString const &name)
{
    const QList<QTableWidgetItem *> found = tableParams->findItems(name, Qt::MatchExactly);
    if (name.isEmpty() || found.isEmpty())
        return;
    tableParams->setFocus();
    tableParams->setCurrentCell(found.first()->row(), ValueColumn);
}

// Switches sorting off: the first cell would move the row before the second cell is set.
QTableWidgetItem *VERDParameterEditor::addParam(QString const &name, QString const &value)
{
    const int row = tableParams->rowCount();
    auto *nameCell = new QTableWidgetItem(name);
    tableParams->setSortingEnabled(false);
    tableParams->insertRow(row);
    tableParams->setItem(row, NameColumn, nameCell);
    tableParams->setItem(row, ValueColumn, new QTableWidgetItem(value));
    tableParams->setSortingEnabled(true);
    // Switching sorting on sorts at once, so the row number may be outdated by now. The pointer to
    // the cell, which the table owns, still leads to the right row.
    return nameCell;
}

void VERDParameterEditor::add()
{
    tableParams->setCurrentItem(addParam(QString(), QString()));
    tableParams->setFocus(Qt::OtherFocusReason);
}

void VERDParameterEditor::remove()
{
    QList<QTableWidgetItem *> names = tableParams->selectedItems();
    if (names.isEmpty() && tableParams->currentRow() >= 0)
        names.append(tableParams->item(tableParams->currentRow(), NameColumn));
    // Leaves one cell per row, so that a row with both cells selected isn't handled twice.
    const auto isValue = [](QTableWidgetItem const *cell) { return cell->column() != NameColumn; };
    names.erase(std::remove_if(names.begin(), names.end(), isValue), names.end());
    for (QTableWidgetItem const *name : qAsConst(names)) {
        m_removedParameters.append(name->text());
        m_def->removeParameter(name->text());
        // Must come last, because it deletes the cell that name points to. The row is asked for
        // anew each time, as earlier removals move the rows below them up.
        tableParams->removeRow(name->row());
    }
}

void VERDParameterEditor::loadFromFile()
{
    QFile file(QFileDialog::getOpenFileName(this, tr("Open parameter file"), QString(), QStringLiteral("*.txt *.ini")));
    if (file.fileName().isEmpty() || !file.open(QIODevice::ReadOnly | QIODevice::Text))
        return;
    QTextStream stream(&file);
    // Has to be set before the first line is read, or that line would be decoded differently.
    stream.setCodec(CodificacionDe(file));
    for (QString line; stream.readLineInto(&line);) {
        // Lines without an equals sign are skipped. "city = Rome" gives the name "city" and the
        // value "Rome".
        if (const QStringList parts = line.split(QLatin1Char('=')); parts.size() > 1)
            addParam(parts.at(0).trimmed(), parts.at(1).trimmed());
    }
}
