/*
 * Lets the user enter where in a database a report is stored. The constructor proposes the
 * defaults of the main window, and accept() copies the fields into the source object of the
 * caller. setReportSource() must therefore be called before the dialog can be accepted.
 */
#include "verdopenfromdbdialog.h"
#include "designer/verdformgeometry.h"
#include "designer/verdmainwindow.h"
#include "report/files/veradizosource.h"

VERDOpenFromDBDialog::VERDOpenFromDBDialog(VERDMainWindow *mainWindow) : QDialog(mainWindow)
{
    setupUi(this);
    QStringList names = mainWindow->dbConnections().keys();
    names.sort();
    comboConn->addItems(names);
    comboConn->setCurrentText(mainWindow->defaultConnectionID());
    tableName->setText(mainWindow->defaultDBTable());
    reportColumn->setText(mainWindow->defaultDBColumn());
    keyColumn->setText(mainWindow->defaultDBKeyColumn());
    keyValue->setText(mainWindow->defaultDBKeyValue());
    VERDFormGeometry::keep(this);
}

void VERDOpenFromDBDialog::accept()
{
    m_source->setSourceType(VERadizoSource::Database);
    m_source->setConnectionID(comboConn->currentText());
    m_source->table = tableName->text();
    m_source->reportColumn = reportColumn->text();
    m_source->keyColumn = keyColumn->text();
    m_source->keyValue = keyValue->text();
    // There is no file, so the key serves as a name: the key value 42 gives "DB:42".
    m_source->setFileName("DB:" + keyValue->text());
    QDialog::accept();
}
