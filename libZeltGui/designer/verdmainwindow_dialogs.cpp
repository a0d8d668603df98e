/*
 * Opens the modal dialogs for the structure and data of the active report, and connects the
 * databases that its data comes from. A double click in the data source tree stores the id of the
 * item, and the dialog opened next starts with that item. Connecting from the menu and from
 * openDB() ends in the same connectDatabase(), which takes a name and compares the wanted state
 * with the actual one before it acts.
 */
#include "data/verdconnectiondialog.h"
#include "data/verddatasourcedialog.h"
#include "data/verddatasourcetree.h"
#include "data/verdopenfromdbdialog.h"
#include "report/definition/veradizogroup.h"
#include "report/definition/veradizolog.h"
#include "report/files/veradizosource.h"
#include "structure/verddetaildialog.h"
#include "structure/verdgroupdialog.h"
#include "structure/verdpagedialog.h"
#include "structure/verdpreferencesdialog.h"
#include "structure/verdvariabledialog.h"
#include "surface/verdsectionscene.h"
#include "verddocument.h"
#include "verdmainwindow.h"
#include <QAction>
#include <QMessageBox>

void VERDMainWindow::detailsDialog()
{
    if (VERDDocument *document = activeDocument())
        detailsDialog(document, nullptr);
}

// The section may be null, as in the call above, which isn't tied to one. The dialog lives on the
// stack and ends with this call.
void VERDMainWindow::detailsDialog(VERDDocument *document, VERDSectionScene *section)
{
    VERDDetailDialog dialog(document, section, this);
    execDialog(dialog);
}

void VERDMainWindow::groupSettings(VERDDocument *document, VERDSectionScene *section)
{
    // A section that belongs to no group has nothing to edit.
    if (!section->group)
        return;
    VERDGroupDialog dialog(document, section->group->detail(), this);
    dialog.setCurrentGroup(section->group);
    execDialog(dialog);
}

void VERDMainWindow::pageSettingsDialog()
{
    if (!activeDocument())
        return;
    VERDPageDialog dialog(activeDocument(), this);
    execDialog(dialog);
}

// Starts with the variable of the last double click in the tree, also when the command comes from
// elsewhere.
void VERDMainWindow::variablesDialog()
{
    if (!activeDocument())
        return;
    VERDVariableDialog dialog(activeDocument(), this);
    dialog.setCurrentVariable(m_currentVariableID);
    execDialog(dialog);
}

void VERDMainWindow::dataSourcesDialog()
{
    if (!activeDocument())
        return;
    VERDDataSourceDialog dialog(activeDocument(), this);
    dialog.setCurrentDataSource(m_currentDataSourceID);
    execDialog(dialog);
}

// Only the first column reacts. The id must be stored before the dialog function is called, since
// that function reads it from the member. Other kinds of item do nothing.
void VERDMainWindow::dataSourceTreeDoubleClick(QTreeWidgetItem *item, int column)
{
    if (column != 0)
        return;
    if (item->type() == VERDDataSourceTree::DataSourceItem) {
        m_currentDataSourceID = VERDDataSourceTree::idOf(item);
        dataSourcesDialog();
    } else if (item->type() == VERDDataSourceTree::VariableItem) {
        m_currentVariableID = VERDDataSourceTree::idOf(item);
        variablesDialog();
    } else if (item->type() == VERDDataSourceTree::ParameterItem) {
        m_currentParameterID = VERDDataSourceTree::idOf(item);
        editParameters();
    }
}

void VERDMainWindow::editSection()
{
    if (VERDDocument *document = activeDocument())
        document->sectionPropDialog(document->currentScene());
}

// Edits a copy, so cancelling leaves m_preferences untouched. save() writes into the same copy,
// and a field that the dialog doesn't handle thus keeps its value. setPreferences() then applies
// the result and stores it.
void VERDMainWindow::optionsDialog()
{
    VERDPreferences edited = m_preferences;
    VERDPreferencesDialog dialog(this);
    dialog.load(edited);
    customizeDialog(&dialog);
    if (dialog.exec() != QDialog::Accepted)
        return;
    dialog.save(edited);
    setPreferences(edited);
}

void VERDMainWindow::connectDB()
{
    VERDConnectionDialog dialog(this, this);
    execDialog(dialog);
    refreshDataSources();                               // the dialog connects at once, even if the user cancels it then
}

// Data sources show no columns until their database is connected.
void VERDMainWindow::refreshDataSources()
{
    if (VERDDocument *document = activeDocument())
        document->updateDataSourceTree(dataSourceTree(), true, false, false, true);
}

void VERDMainWindow::connectDatabase(bool connect)
{
    // sender() is null in a direct call, which then does nothing. Qt has already checked the entry
    // when the slot runs, so a failure must take the mark back.
    auto *entry = qobject_cast<QAction *>(sender());
    if (entry && !connectDatabase(entry->data().toString(), connect))
        entry->setChecked(false);
}

// Returns true if the connection ends up in the wanted state, even if it was so before. An unknown
// name gives false without a message, while a failed connection shows one; openDB() relies on this
// difference.
bool VERDMainWindow::connectDatabase(QString const &connectionName, bool connect)
{
    const auto connection = m_connections.find(connectionName);
    if (connection == m_connections.end()) {
        qCDebug(veradizoLog, "Conn.name %s not found", qUtf8Printable(connectionName));
        return false;
    }
    if (VERDConnectionDialog::isConnected(connectionName) == connect)
        return true;
    if (!connect)
        return VERDConnectionDialog::disconnectDatabase(connectionName);
    qCDebug(veradizoLog, "Connect to database. Connection name = %s", qUtf8Printable(connectionName));
    QString error;
    if (VERDConnectionDialog::connectDatabase(*connection, error)) {
        // Only a new connection makes the columns available, so the tree isn't rebuilt when the
        // connection was already open.
        refreshDataSources();
        return true;
    }
    QMessageBox::warning(this, VERDConnectionDialog::tr("Connection error"), error);
    return false;
}

void VERDMainWindow::openDB()
{
    // This function owns the source, whichever way it was made. It is declared before the dialog,
    // which holds a plain pointer to it and so is destroyed first.
    const std::unique_ptr<VERadizoSource> source(m_reportSourceFactory ? m_reportSourceFactory->createReportSource()
                                                                       : new VERadizoSource);
    VERDOpenFromDBDialog dialog(this);
    dialog.setReportSource(source.get());
    customizeDialog(&dialog);
    if (dialog.exec() != QDialog::Accepted)
        return;
    // Kept before the connection is tried, so a failure doesn't lose the input. writeSettings()
    // stores these values for the next session.
    m_defaultConnectionID = source->connectionID();
    m_defaultDBTable = source->table;
    m_defaultDBColumn = source->reportColumn;
    m_defaultDBKeyColumn = source->keyColumn;
    m_defaultDBKeyValue = source->keyValue;
    // If the designer has no connection with this name, the application may have one. If it has one that
    // can't be opened, the user has seen a message.
    if (!connectDatabase(source->connectionID(), true) && m_connections.contains(source->connectionID()))
        return;
    // The menu is rebuilt so that its check marks show the new connection.
    updateConnectionMenu();
    loadFromDatabase(source.get());
}
