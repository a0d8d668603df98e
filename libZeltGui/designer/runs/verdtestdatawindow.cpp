/*
 * Edits a file of test data sets and supplies the enabled ones to a report. In the window, the
 * list selects the current set: the mapper ties its ID, type and enabled state to the model, while
 * its data is split into the table and goes back as text when another set becomes current or the
 * file is saved. The table can thus be newer than the model. m_filling mutes change signals while
 * code fills the table, and m_modified decides whether the user is asked before sets are dropped.
 * generateTestData() works from the file alone, without a window's state.
 */
#include "verdtestdatawindow.h"
#include "codificacion.h"
#include "designer/verdbinding.h"
#include "designer/verdbindingdelegate.h"
#include "designer/verdmainwindow.h"
#include "report/definition/veradizodef.h"
#include "shell/vcsettings.h"
#include "verdtestdatareader.h"
#include "verdtestdatawriter.h"
#include <QCloseEvent>
#include <QDataWidgetMapper>
#include <QFileDialog>
#include <QMessageBox>
#include <QScopedValueRollback>
#include <QStandardItemModel>
#include <QTextStream>

// Lines may differ in length, as the model grows to the longest: "a\tb" and "c" give two rows and
// two columns, the last cell without an item.
static QStandardItemModel *modelOfTestRows(QStringList const &lines, QObject *parent)
{
    auto *model = new QStandardItemModel(parent);
    for (QString const &line : lines) {
        QList<QStandardItem *> cells;
        for (QString const &field : line.split('\t'))
            cells.append(new QStandardItem(field));
        model->appendRow(cells);
    }
    return model;
}

bool VERDTestDataWindow::generateTestData(QString const &fileName, VERadizoDef *reportDef)
{
    // Sets are read into a local model first, so a file with an error adds nothing to the
    // definition.
    QStandardItemModel sets;
    VERDTestDataReader reader;
    reader.setModel(&sets);
    if (!reader.read(fileName))
        return false;
    for (int row = 0; row < sets.rowCount(); row++) {
        const VERDTestData set = VERDTestData::at(&sets, row);
        if (!set.enabled)
            continue;
        // Drops blank lines and the empty part after the last line break. "a\n\nb\n" gives the
        // lines "a" and "b": two entries in a list, two rows in a model, or the parameter text
        // "a\nb\n".
        const QStringList lines = set.data.split('\n', Qt::SkipEmptyParts);
        if (set.type == VERDTestData::StringList)
            reportDef->addStringList(set.id, lines);
        else if (set.type == VERDTestData::ItemModel)
            reportDef->addItemModel(set.id, lines.isEmpty() ? nullptr : modelOfTestRows(lines, reportDef));
        else
            reportDef->addParameter(set.id, lines.isEmpty() ? QString() : QString(lines.join('\n') + '\n'));
    }
    return true;
}

VERDTestDataWindow::VERDTestDataWindow(QWidget *parent)
    : QMainWindow(parent), m_model(new QStandardItemModel(0, VERDTestData::ColumnCount, this)), m_mapper(new QDataWidgetMapper(this))
{
    setupUi(this);
    listID->setModel(m_model);
    // Before the mappings, since setting a model clears them.
    m_mapper->setModel(m_model);
    m_mapper->setItemDelegate(new VERDBindingDelegate(this));
    m_mapper->addMapping(id, VERDTestData::IdColumn);
    m_mapper->addMapping(comboType, VERDTestData::TypeColumn);
    m_mapper->addMapping(cbEnabled, VERDTestData::EnabledColumn);
    connectActions();
    // Before load(), which relies on slotItemChanged() to fill the fields and the table for the
    // first set.
    connectChanges();
    readSettings();
    load(defaultTestDataFile());
    // load() does this itself when it succeeds, but returns early on an error; the title and the
    // widgets have to be right then too.
    updateEnable();
    slotDataChanged(false);
}

void VERDTestDataWindow::connectActions()
{
    using W = VERDTestDataWindow;
    // The pointer type picks the addRow() without a parameter. As these slots take no argument,
    // the checked state that triggered() sends is dropped.
    const std::pair<QAction *, void (W::*)()> rows[] = {
        {actNew, &W::newData},            {actOpen, &W::openData},          {actSave, &W::saveData},
        {actSaveAs, &W::saveAsData},      {actAddData, &W::addData},        {actRemoveData, &W::removeData},
        {actAddRow, &W::addRow},          {actInsertRow, &W::insertRow},    {actRemoveRow, &W::removeRow},
        {actAddColumn, &W::addCol},       {actInsertColumn, &W::insertCol}, {actRemoveColumn, &W::removeCol},
        {actLoadContent, &W::loadTableFromTextFile},
    };
    for (auto const &[action, slot] : rows)
        connect(action, &QAction::triggered, this, slot);
    connect(actClose, &QAction::triggered, this, &QWidget::close);
}

void VERDTestDataWindow::connectChanges()
{
    const auto changed = [this] { slotDataChanged(); };
    // These three signals come from the user and not from the mapper, so showing another set
    // doesn't count as a change. The table's signals below are also sent when code fills it, hence
    // m_filling.
    connect(id, &QLineEdit::textEdited, this, changed);
    connect(comboType, qOverload<int>(&QComboBox::activated), this, changed);
    connect(cbEnabled, &QCheckBox::clicked, this, changed);
    connect(tableData, &QTableWidget::cellChanged, this, changed);
    for (auto reshaped : {&QAbstractItemModel::rowsInserted, &QAbstractItemModel::rowsRemoved, &QAbstractItemModel::columnsInserted,
                          &QAbstractItemModel::columnsRemoved})
        connect(tableData->model(), reshaped, this, changed);
    // Needs the list's model to be set already, because setModel() gives the view a new selection
    // model.
    connect(listID->selectionModel(), &QItemSelectionModel::currentChanged, this, &VERDTestDataWindow::slotItemChanged);
}

void VERDTestDataWindow::slotDataChanged(bool changed)
{
    if (m_filling)
        return;
    m_modified = changed;
    updateWindowTitle();
}

void VERDTestDataWindow::updateWindowTitle()
{
    setWindowTitle(tr("Test data editor") + QStringLiteral(" [%1%2]").arg(m_fileName, m_modified ? "*" : ""));
}

void VERDTestDataWindow::updateEnable()
{
    const bool any = m_model->rowCount() > 0;
    for (QWidget *widget : std::initializer_list<QWidget *> {id, comboType, cbEnabled, tableData})
        widget->setEnabled(any);
    for (QAction *action : {actAddRow, actInsertRow, actAddColumn, actInsertColumn, actLoadContent})
        action->setEnabled(any);                        // rows belong to a set
    // slotItemChanged() moves the mapper only to a valid set, so the ID of the last removed one
    // would stay visible.
    if (!any)
        id->clear();
}

void VERDTestDataWindow::readSettings()
{
    const VCSettings settings;
    if (settings.contains("twpos"))                     // otherwise the window manager places the window
        move(settings.value("twpos").toPoint());
    resize(settings.value("twsize", QSize(400, 400)).toSize());
    restoreState(settings.value("testdatawindow_state").toByteArray());
}

void VERDTestDataWindow::writeSettings()
{
    VCSettings settings;
    settings.setValue("testdatawindow_state", saveState());
    settings.setValue("twpos", pos());
    settings.setValue("twsize", size());
}

void VERDTestDataWindow::closeEvent(QCloseEvent *event)
{
    // If the user cancels or the save fails, the event is ignored and the window stays open.
    event->setAccepted(maybeSave());
    if (event->isAccepted())
        writeSettings();
}

// --- The file ----------------------------------------------------------------------------------------------------------

void VERDTestDataWindow::takeOpenCell()
{
    if (tableData->isAncestorOf(focusWidget()))
        tableData->setFocus();                          // commits the cell that is being edited
    m_mapper->submit();
}

bool VERDTestDataWindow::maybeSave()
{
    // First of all, as committing an open cell can set m_modified.
    takeOpenCell();
    if (!m_modified)
        return true;
    const auto answer = QMessageBox::warning(this, tr("Save warning"),
                                             tr("'%1' has been modified.\nDo you want to save your changes?").arg(m_fileName),
                                             QMessageBox::Save | QMessageBox::Discard | QMessageBox::Cancel);
    // Choosing Save gives the result of the save, so a failed or cancelled one stops the caller
    // just as Cancel does.
    return answer == QMessageBox::Save ? saveInPlace() : answer == QMessageBox::Discard;
}

void VERDTestDataWindow::removeAllSets()
{
    m_model->removeRows(0, m_model->rowCount());
    loadTable(QString());
}

void VERDTestDataWindow::newData()
{
    if (!maybeSave())
        return;
    removeAllSets();
    updateEnable();
    slotDataChanged(false);
}

void VERDTestDataWindow::openData()
{
    const QString name = QFileDialog::getOpenFileName(this, tr("Open test data file"), QString(), tr("Test data files (*.xml)"));
    if (!name.isEmpty())
        load(name);
}

bool VERDTestDataWindow::load(QString const &fileName)
{
    if (!maybeSave())
        return false;
    // Read into a separate model, so that a file with errors leaves the sets in the window
    // untouched.
    QStandardItemModel sets;
    VERDTestDataReader reader;
    reader.setModel(&sets);
    if (!reader.read(fileName)) {
        const QStringList lines {tr("An error occured while opening %1.").arg(fileName), reader.errorString(),
                                 tr("Line: %1 Column: %2").arg(reader.lineNumber()).arg(reader.columnNumber())};
        QMessageBox::warning(this, tr("Open error"), lines.join('\n'), QMessageBox::Ok);
        return false;
    }
    // Sorted as text: "testdata10" comes before "testdata2".
    sets.sort(VERDTestData::IdColumn);
    removeAllSets();
    // takeRow() gives up the items, and m_model becomes their owner.
    while (sets.rowCount() > 0)
        m_model->appendRow(sets.takeRow(0));
    // Calls slotItemChanged(), which fills the fields and the table. Without sets the index is
    // invalid, and the table stays empty.
    listID->setCurrentIndex(m_model->index(0, 0));
    updateEnable();
    // Only after success. A missing file counts as one without sets, so its name is taken here and
    // used by the next save.
    m_fileName = fileName;
    slotDataChanged(false);
    return true;
}

bool VERDTestDataWindow::saveInPlace()
{
    return m_fileName.isEmpty() ? saveUnderNewName() : save(m_fileName);
}

bool VERDTestDataWindow::saveUnderNewName()
{
    QString name = QFileDialog::getSaveFileName(this, tr("Save As"), QString(), tr("Test data files (*.xml)"));
    if (!name.isEmpty() && !name.endsWith(".xml", Qt::CaseInsensitive))
        name = VERDMainWindow::withEnding(this, name, ".xml");
    if (name.isEmpty() || !save(name))
        return false;
    // A failed save keeps the old name. save() has already set the title, but with the old name,
    // so it is updated again.
    m_fileName = name;
    updateWindowTitle();
    return true;
}

bool VERDTestDataWindow::save(QString const &fileName)
{
    // The order matters: the open cell goes to the table, the table to the model, and the writer
    // then takes the model. Without these steps the latest changes to the current set would be
    // missing from the file.
    takeOpenCell();
    storeTable(listID->currentIndex());
    VERDTestDataWriter writer;
    writer.setModel(m_model);
    QString error;
    if (!writer.write(fileName, &error)) {
        QMessageBox::warning(this, tr("Save warning"), tr("Cannot write file %1:\n%2").arg(fileName, error), QMessageBox::Ok);
        return false;
    }
    slotDataChanged(false);
    return true;
}

// --- The sets ----------------------------------------------------------------------------------------------------------

void VERDTestDataWindow::addData()
{
    // Also the number in the proposed ID: with three sets the new one is "testdata3". It is
    // selected below, ready to be typed over.
    const int row = m_model->rowCount();
    VERDTestDataReader::appendModel(m_model, {tr("testdata%1").arg(row), VERDTestData::StringList, true, QString()});
    // Before setFocus(), because without sets the ID field is disabled and can't take the focus.
    updateEnable();
    listID->setCurrentIndex(m_model->index(row, 0));
    id->setFocus();
    id->selectAll();
    slotDataChanged();
}

void VERDTestDataWindow::removeData()
{
    const QModelIndex set = listID->currentIndex();
    if (!set.isValid())
        return;
    const QString question = tr("Are you sure to remove test data %1?").arg(set.data().toString());
    if (QMessageBox::warning(this, tr("Remove warning"), question, QMessageBox::Yes | QMessageBox::No) != QMessageBox::Yes)
        return;
    // If the current set goes, the list moves to a neighbour and slotItemChanged() shows that one.
    m_model->removeRow(set.row());
    updateEnable();
    slotDataChanged();
}

void VERDTestDataWindow::slotItemChanged(QModelIndex const &current, QModelIndex const &previous)
{
    m_mapper->submit();                                 // a menu command doesn't change the focus, so nothing is submitted yet
    // Before loadTable(), as the table still shows the previous set and its changes exist nowhere
    // else.
    storeTable(previous);
    if (current.isValid())
        m_mapper->setCurrentModelIndex(current);
    // Without a current set the sibling is invalid and its text empty, so the table is cleared.
    loadTable(current.siblingAtColumn(VERDTestData::DataColumn).data().toString());
}

void VERDTestDataWindow::storeTable(QModelIndex const &set)
{
    if (set.isValid())
        m_model->setData(set.siblingAtColumn(VERDTestData::DataColumn), tableDataToString());
}

// --- The table ---------------------------------------------------------------------------------------------------------

void VERDTestDataWindow::updateLabels()
{
    // Labels follow the position, so they are all set again after each change: a column inserted
    // before col1 becomes col1, and the old one col2.
    QStringList labels;
    for (int column = 0; column < tableData->columnCount(); column++)
        labels.append(tr("col%1").arg(column));
    tableData->setHorizontalHeaderLabels(labels);
}

void VERDTestDataWindow::addRow(bool insert)
{
    // Inserting puts the row before the current one, adding puts it at the end. With three rows
    // and row 1 current, that is 1 or 3. An empty table has no current row, so both give 0.
    const int row = insert && tableData->rowCount() > 0 ? tableData->currentRow() : tableData->rowCount();
    tableData->insertRow(row);
}

void VERDTestDataWindow::removeRow()
{
    // Without a current cell the row is -1, and Qt removes nothing.
    tableData->removeRow(tableData->currentRow());
}

void VERDTestDataWindow::addCol()
{
    columnChange(tableData->columnCount() + 1);
}

void VERDTestDataWindow::insertCol()
{
    tableData->insertColumn(tableData->currentColumn());
    updateLabels();
}

void VERDTestDataWindow::removeCol()
{
    tableData->removeColumn(tableData->currentColumn());
    updateLabels();
}

// Only widens the table, so a short line can't cut off the cells of longer rows above it.
void VERDTestDataWindow::columnChange(int columnno)
{
    if (tableData->columnCount() >= columnno)
        return;
    tableData->setColumnCount(columnno);
    updateLabels();
}

void VERDTestDataWindow::addTableRow(QString const &line)
{
    const QScopedValueRollback filling(m_filling, true);
    const QStringList fields = line.split('\t');
    const int row = tableData->rowCount();
    // Before the cells are set, as they need their column to exist. "a\tb\tc" widens a table of
    // two columns to three; an empty line still takes one.
    columnChange(fields.size());
    tableData->insertRow(row);
    for (int column = 0; column < fields.size(); column++)
        tableData->setItem(row, column, new QTableWidgetItem(fields.at(column)));
}

void VERDTestDataWindow::loadTable(QString const &text)
{
    // addTableRow() sets the flag as well, but its rollback returns to the value it found, so the
    // flag stays true until this method ends.
    const QScopedValueRollback filling(m_filling, true);
    tableData->setRowCount(0);
    // The columns go too, because columnChange() would otherwise keep the width of the previous
    // set.
    tableData->setColumnCount(0);
    QString lines = text;
    // The line break at the end adds no row: "a\nb\n" gives two rows, and an empty text none.
    for (QTextStream stream(&lines); !stream.atEnd();)
        addTableRow(stream.readLine());
}

// Appends the lines of the file to the rows already in the table. An empty name means that the
// user has cancelled.
void VERDTestDataWindow::loadTableFromTextFile()
{
    QFile file(QFileDialog::getOpenFileName(this, tr("Select text file"), QString(), tr("Text files (*.txt)")));
    if (file.fileName().isEmpty() || !file.open(QIODevice::ReadOnly | QIODevice::Text))
        return;
    QTextStream stream(&file);
    // Has to be set before the first line is read.
    stream.setCodec(CodificacionDe(file));
    while (!stream.atEnd())
        addTableRow(stream.readLine());
    // addTableRow() mutes the table's signals, so the change is reported once here.
    slotDataChanged();
}

// The counterpart of loadTable(). Each row is written with all columns, so in a table of three
// columns a row with just "a" becomes "a\t\t\n".
QString VERDTestDataWindow::tableDataToString() const
{
    QString text;
    for (int row = 0; row < tableData->rowCount(); row++) {
        QStringList fields;
        for (int column = 0; column < tableData->columnCount(); column++)
            fields.append(tableData->model()->index(row, column).data().toString());
        text += fields.join('\t') + '\n';
    }
    return VERDBinding::storable(text);
}
