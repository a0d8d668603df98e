/*
 * Runs two trials with the values now in the data source dialog: connecting to an external
 * database, and executing the SQL of the current row. Both submit the mapper first, so that edits
 * still in the input fields count. The connection test drops its connection before it reports the
 * result. The SQL test opens a temporary data source and, if that works, keeps it in m_testSource
 * for as long as the result table reads from it.
 */
#include "verddatasourcedialog.h"
#include "designer/verddocument.h"
#include "designer/verdmainwindow.h"
#include "report/data/veradizosqldatasource.h"
#include "report/definition/veradizodef.h"
#include "report/evaluation/veradizoevaluator.h"
#include "shell/vcwaitcursor.h"
#include "verdconnectiondialog.h"
#include <QClipboard>
#include <QDataWidgetMapper>
#include <QMessageBox>
#include <QSqlQuery>
#include <QSqlQueryModel>

void VERDDataSourceDialog::testExternalConnection()
{
    mapper->submit();
    VERDConnection trial;
    trial.name = QStringLiteral("external_test");
    trial.host = cHost->text();
    trial.db = VERadizoSQLDataSource::databaseName(cDatabase->text());
    trial.user = cUsername->text();
    trial.pwd = cPassword->text();
    trial.port = cPort->value();
    QString error;
    const bool opened = VERDConnectionDialog::connectDatabase(trial, text(currentRow(), DriverColumn), error);
    // Done whether or not the connection opened, and before a message box waits for the user. The
    // next test uses the same fixed name again.
    VERDConnectionDialog::disconnectDatabase(trial.name);
    if (opened)
        QMessageBox::information(this, tr("Connection OK"), tr("Connection succeded!"));
    else
        QMessageBox::warning(this, tr("Connection error"), error);
}

static bool openForTrial(VERadizoSQLDataSource *source, VERadizoDef *def)
{
    const VCWaitCursor waiting;
    source->setForwardOnly(false);                      // the table view also moves backwards
    // Gives a private connection another name: the one of the last test is still open, and the
    // data source itself needs the default name.
    if (source->connectionType() == VERadizoDataSource::External)
        source->setConnectionID(QStringLiteral("trial%1").arg(quintptr(source)));
    // The definition's error object is shared, so an old message must go before the trial: what
    // runSqlTest() finds there after a failure then belongs to this query.
    def->error()->setError(QString());
    source->setErrorHandler(def->error());
    VERadizoEvaluator evaluator(def);
    source->evaluate(&evaluator);
    return source->open();
}

void VERDDataSourceDialog::runSqlTest()
{
    if (queryEditor->document()->isEmpty() || rowCount() == 0)
        return;
    mapper->submit();
    VERadizoDef *def = m_document->reportDef();
    def->addParameters(m_document->mainWindow()->reportParameters(), false);
    auto source = std::make_unique<VERadizoSQLDataSource>();
    setSqlDataSourceData(source.get(), currentRow());
    if (!openForTrial(source.get(), def)) {
        // Takes the error out and leaves an empty one in the definition. The model and source of
        // the previous test stay as they are.
        const VERadizoError error = std::exchange(*def->error(), {});
        QMessageBox box(QMessageBox::Warning, tr("Error"), tr("SQL Error %1").arg(error.number()), QMessageBox::Ok);
        box.setInformativeText(error.errorMsg());
        box.exec();
        QGuiApplication::clipboard()->setText(error.errorMsg());
        return;
    }
    // The model gets the new query before the assignment to m_testSource releases the source of
    // the previous test. In the other order the model would still hold a query of a source that is
    // gone.
    m_testModel->setQuery(*source->queryObject());
    m_testSource = std::move(source);
    tabWidget->setTabEnabled(tabWidget->indexOf(tabTester), true);
    tabWidget->setCurrentWidget(tabTester);
    sqlTestView->resizeColumnsToContents();
}
