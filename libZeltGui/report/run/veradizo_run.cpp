/*
 * Runs a report or a batch from start to end. runReport() asks for open parameters, then runAll()
 * creates a director for this run and opens the output's run. Each report passes through
 * runOneReport(), which reads the definition, hands its options to the output and lets the
 * director process it once per copy. Definition, source, director and output are shared by the
 * whole batch, so each report must leave them ready for the next. A false result stops the batch
 * and travels back up to runReport().
 */
#include "editornumero.h"
#include "pideconeditor.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizolog.h"
#include "report/files/veradizoutils.h"
#include "report/files/veradizoxmldefreader.h"
#include "shell/vcwaitcursor.h"
#include "veradizo.h"
#include "veradizodirector.h"
#include "veradizooutput.h"
#include <QElapsedTimer>
#include <QInputDialog>
#include <QScopeGuard>
#include <QScopedValueRollback>

// Makes the report's locale the default until the result is destroyed. Other threads also use it meanwhile.
static auto useLocaleOfReport(QString const &language)
{
    const QLocale before;
    // With the default "en_US", the language "en" changes nothing, while "de" does. An empty
    // language or "00" keeps the default.
    const bool changes = !language.isEmpty() && language != QLatin1String("00") && !before.name().startsWith(language);
    if (changes)
        QLocale::setDefault(QLocale(language));
    // Captures by value, because the guard outlives this function's variables.
    return qScopeGuard([=] {
        if (changes)
            QLocale::setDefault(before);
    });
}

bool VERadizo::runReport()
{
    if (m_running || !m_output)
        return false;
    {
        const QScopedValueRollback<bool> running(m_running, true);
        m_def->error()->setError(QString(), -1);
        m_warnings.clear();
        // Comes before reportStarts(), so a run refused here emits neither that signal nor
        // reportEnds().
        if (!getParameters())
            return false;
        emit reportStarts();
        const auto locale = useLocaleOfReport(m_def->option()->currentLanguage());
        // Set first, so that it is also false during the run and after an exception.
        m_reportDone = false;
        m_reportDone = runAll();
    }
    // m_running is already false again, so a slot of reportEnds() may start another run. The
    // result is copied first because that run would overwrite m_reportDone.
    const bool done = m_reportDone;
    emit reportEnds();
    return done;
}

// Deletes the director, and ends the output's run, also after an exception in a model or
// renderer. The output then creates no document.
bool VERadizo::runAll()
{
    bool done = false;
    {
        createDirector();
        createReportSource();
        // Keeps hold of the output that began the run, so that endRun() reaches the same one even
        // if m_output is changed meanwhile. It becomes null if the output is deleted.
        const QPointer<VERadizoOutput> output = m_output;
        output->beginRun();
        const auto end = qScopeGuard([&] {
            // The page numbers must be read before the director is deleted.
            m_pageCount = qMax(m_director->pageCount(), m_director->pageNum());
            m_director.reset();
            if (output)
                output->endRun(done);
        });
        // Report objects take precedence: with 3 of them and 5 entries the count is 3. A single
        // report outside a batch counts as 1.
        m_director->setReportCount(!m_batchReports.isEmpty() ? m_batchReports.size() : qMax(1, m_batchEntries.size()));
        m_director->setReportNumber(1);
        if (!m_batchReports.isEmpty())
            done = runBatchOfReports();
        else
            done = m_batchEntries.isEmpty() ? runOneReport(false, false, false) : runBatchOfEntries();
    }
    // Comes after the block, so errors that the output meets in endRun() are noticed too. An error
    // already recorded is not replaced.
    if (m_output && !m_output->errorMsg().isEmpty() && !hasError())
        return fail(m_output->errorMsg());
    return done;
}

void VERadizo::createDirector()
{
    using D = VERadizoDirector;
    m_director = std::make_unique<D>(this);
    D *director = m_director.get();
    director->setProcessEvents(m_processEvents);
    director->setForceCopies(m_forceCopies);
    director->setReportDef(m_def.get());
    // Receivers get a whole sentence here, not the bare identifier.
    connect(director, &D::dataSourceOpen, this, [this](QString const &id) { emit dataSourceOpen(tr("Opening data source: %1").arg(id)); });
    connect(director, &D::dataSourceOpened, this,
            [this](QString const &id, int rows) { emit dataSourceOpened(tr("Data source opened: %1").arg(id), rows); });
    connect(director, qOverload<QString const &, int>(&D::dataRowProgress), this, qOverload<QString const &, int>(&VERadizo::dataRowProgress));
    connect(director, qOverload<int>(&D::dataRowProgress), this, [this](int row) {
        qCDebug(veradizoLog, "emitDataRowProgress: %i", row);
        emit dataRowProgress(row);
    });
    connect(director, &D::dataRowCount, this, [this](int rows) {
        qCDebug(veradizoLog, "emitDataRowCount: %i", rows);
        emit dataRowCount(rows);
    });
    connect(director, &D::pageProgress, this, [this](int page) {
        emit pageProgress(page);
        // Works on a copy, as replace() changes the string itself. Page 3 gives "Report is running
        // (page 3)..." with the default text, and a text without "%1" is passed on as it is.
        emit pageProgress(QString(m_pageProgressText).replace(QLatin1String("%1"), QString::number(page)));
    });
    connect(director, &D::sectionProgress, this, &VERadizo::sectionProgress);
}

void VERadizo::cancel()
{
    // The director exists only during a run; at other times there is nothing to cancel.
    if (m_director)
        m_director->cancel();
}

bool VERadizo::runBatchOfReports()
{
    // A copy, so that slots called during the run can change the batch without disturbing this
    // loop.
    const QList<VERadizo *> reports = m_batchReports;
    for (int i = 0; i < reports.size(); i++) {
        // Makes sure that the report has a source to copy, even if none was ever set.
        reports[i]->createReportSource();
        m_source->copyFrom(reports[i]->reportSource());
        const VERadizoDef *given = reports[i]->reportDef();
        // Only these four are taken from the report. User functions and renderers remain those of
        // this object, which does the running.
        m_def->setParameters(given->parameters());
        m_def->setItemModels(given->itemModels());
        m_def->setStringLists(given->stringLists());
        m_def->setDataSources(given->dataSources());
        m_director->setReportNumber(i + 1);
        m_director->resetImagesAll();
        if (!runOneReport(true, i == 0, i == reports.size() - 1))
            return false;
    }
    return true;
}

bool VERadizo::runBatchOfEntries()
{
    const QStringList entries = m_batchEntries;
    for (int i = 0; i < entries.size(); i++) {
        if (entries[i].endsWith(QLatin1String(".xml")) || entries[i].endsWith(QLatin1String(".vrz")))
            setReportFile(entries[i]);
        else
            setReportDefXml(entries[i]);
        // value() gives an empty hash for an entry without parameters, as after setReportBatch().
        m_def->addParameters(m_batchParameters.value(i), false);
        m_director->setReportNumber(i + 1);
        if (!runOneReport(true, i == 0, i == entries.size() - 1))
            return false;
    }
    return true;
}

bool VERadizo::runOneReport(bool batchMode, bool first, bool last)
{
    // Tested for each report, because the output may have been deleted since the last one.
    if (!m_output)
        return fail(tr("No report output defined."));
    // Restores the caller's options afterwards: a file may omit some, and the next one would get those of this report.
    const QScopedValueRollback<VERadizoPageOption> callersOptions(*m_def->option());
    // Declared after callersOptions and therefore run before it: the definition is emptied first,
    // and then the caller's options are put back.
    const auto forget = qScopeGuard([this] { m_def->reset(false); });
    if (!loadDefinition())
        return false;
    m_output->setPageOption(*m_def->option());
    m_output->setBatchMode(batchMode);
    m_output->setFlagFirst(first);
    m_output->setFlagLast(last);
    m_output->setPageRanges(m_pageRanges);
    const bool ready = m_output->setup();
    QElapsedTimer timer;
    timer.start();
    m_runTimeElapsed = 0;
    // If setup() fails, no copy is run, but cleanup() still follows. The time excludes setup() and
    // starts from 0 for each report of a batch.
    const bool done = ready && runCopies();
    m_output->cleanup();
    m_runTimeElapsed = int(timer.elapsed());
    return done;
}

bool VERadizo::loadDefinition()
{
    m_source->setReportDef(m_def.get());
    m_def->reset(false);
    VERadizoXMLDefReader reader(m_def.get());
    const bool loaded = m_source->load(reader);
    // Set after loading, so it wins over custom data from the definition, and before the signal,
    // so that slots see it.
    if (!m_customData.isEmpty())
        m_def->option()->setCustomData(m_customData);
    emit reportDefChange(m_def.get());
    if (!loaded)
        return false;
    const auto once = Qt::ConnectionType(Qt::DirectConnection | Qt::UniqueConnection);      // some sources outlive a run
    for (VERadizoDataSource *source : m_def->dataSources()) {
        // Qt recognises duplicate connections only between member functions, so a lambda would not
        // work with this flag.
        connect(source, &VERadizoDataSource::updateRequestFKey, this, &VERadizo::dataSourceUpdateRequestFKey, once);
        connect(source, &VERadizoDataSource::updateRequest, this, &VERadizo::dataSourceUpdateRequest, once);
    }
    // Runs before the options are passed to the output, so changes made to them here take effect.
    customizeReportDef(m_def.get());
    return true;
}

bool VERadizo::runCopies()
{
    std::optional<VCWaitCursor> cursor;
    if (m_showWaitCursor && VERadizoUtils::isGuiThread())
        cursor.emplace();
    // For 3 copies the director processes the whole report three times, numbered 0 to 2, into the
    // same output.
    for (int copy = 0; copy < m_forceCopies; copy++) {
        m_director->setCurrentForceCopy(copy);
        if (!m_director->reportProcess())
            return false;
    }
    return true;
}

bool VERadizo::getParameters()
{
    for (QString const &name : m_def->parameterIdList()) {
        // Only the exact text "{GET}" asks. The answer replaces it, so the next run doesn't ask
        // again while the parameters are kept.
        if (m_def->parameter(name).toString() != QLatin1String("{GET}"))
            continue;
        if (!VERadizoUtils::isGuiThread())
            return fail(tr("Parameter %1 cannot be asked for in the background.").arg(name));
        bool ok = false;
        // The suggested value of a parameter "year" comes from the parameter "year_DEFAULT".
        getParameter(name, m_def->parameter(name + QLatin1String("_DEFAULT")), m_parentWidget, tr("Get parameter"), name, &ok);
        if (!ok)
            return fail(tr("Parameter %1 input is cancelled by the user.").arg(name));
    }
    return true;
}

QVariant VERadizo::getParameter(QString const &name, QVariant const &defaultValue, QWidget *parent, QString const &title,
                                QString const &label, bool *ok)
{
    constexpr int largest = std::numeric_limits<int>::max();
    const QString prompt = label + QLatin1Char(':');
    QVariant answer;
    // Serves both editors: the default is converted to whatever type the editor's value() returns.
    // After a cancel the answer is the default, so only `ok` shows the difference.
    const auto askNumber = [&](auto &editor) {
        editor.setRange(-largest, largest);
        editor.setValue(defaultValue.value<decltype(editor.value())>());
        const bool given = PideConEditor(parent, title, prompt, &editor);
        if (ok)
            *ok = given;
        answer = given ? editor.value() : defaultValue;
    };
    // The type of the default value selects the editor; types other than int and double are asked
    // for as text.
    if (defaultValue.userType() == QMetaType::Int) {
        VEditorEntero editor;
        askNumber(editor);
    } else if (defaultValue.userType() == QMetaType::Double) {
        VEditorReal editor;
        editor.setDecimals(6);
        askNumber(editor);
    } else {
        answer = QInputDialog::getText(parent, title, prompt, QLineEdit::Normal, defaultValue.toString(), ok);
    }
    if (ok && *ok)
        m_def->addParameter(name, answer);
    return answer;
}
