/*
 * Runs the passes of a report and the frame of each one. reportProcess() first lets countPages()
 * lay the report out into a null output if the page count or an endless height is needed, then
 * runPass() prints it. A pass resets its state, opens the sources, reads the first record into
 * groups and totals, and prints by report type, once or for each batch record. Errors are kept in
 * the definition, so setReportDef() must come before anything that calls hasError(). fatalError()
 * also sets the Finished flag, which stops the loops.
 */
#include "veradizodirector.h"
#include "report/data/veradizodatasourcerelation.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizosection.h"
#include "report/evaluation/veradizoevaluator.h"
#include "report/items/veradizofielditem.h"
#include "report/items/veradizotextitem.h"
#include "veradizo.h"
#include "veradizooutput.h"
#include <QScopeGuard>

static constexpr int mostRecounts = 10;

VERadizoDirector::VERadizoDirector(VERadizo *report) : QObject(report), m_report(report), m_evaluator(report->evaluator())
{
    if (!m_evaluator) {
        m_ownEvaluator = std::make_unique<VERadizoEvaluator>();
        m_evaluator = m_ownEvaluator.get();
    }
    m_evaluator->setDirector(this);
    m_evaluator->resetScripts();
}

VERadizoDirector::~VERadizoDirector()
{
    // The evaluator may belong to the report and outlive this object, so it must not keep the
    // pointer.
    m_evaluator->setDirector(nullptr);
}

void VERadizoDirector::setReportDef(VERadizoDef *def)
{
    m_def = def;
    m_evaluator->setReportDef(def);
}

VERadizoOutput *VERadizoDirector::output() const
{
    // Asked anew each time, because countPages() swaps the report's output for a while. Don't keep
    // the result across such a swap.
    return m_report->output();
}

VERadizoPageOption const *VERadizoDirector::option() const
{
    return m_def->option();
}

bool VERadizoDirector::hasError() const
{
    return m_def->error()->error();
}

void VERadizoDirector::setError(QString const &message)
{
    m_def->error()->setError(message, -1);
}

void VERadizoDirector::fatalError(QString const &message)
{
    setError(message);
    finish();
    m_processState = Stopped;
}

// An option of the report decides whether the run ends, or goes on with a warning.
void VERadizoDirector::expressionFailed(QString const &where, QString const &error)
{
    const QString message = where + QLatin1String(": ") + error;
    if (option()->variableErrorAlert())
        fatalError(message);
    else
        m_report->addWarning(message);
}

void VERadizoDirector::warn(QString const &message)
{
    m_report->addWarning(message);
}

void VERadizoDirector::sectionSizeError(VERadizoSection const *section)
{
    fatalError(tr("Invalid section size: %1").arg(section->tagName));
}

void VERadizoDirector::cancel()
{
    fatalError(tr("Report process cancelled."));
}

void VERadizoDirector::letEventsRun() const
{
    // Events may call cancel(), so check hasError() after this before going on.
    if (m_processEvents)
        QCoreApplication::processEvents();
}

// True if the pages must be counted first: for texts that show their number, and for group headers that
// may not stand alone at the foot of a page.
static bool needsCounting(VERadizoDef const *def)
{
    // A plain, case-sensitive search: a text that merely contains the word also causes a counting
    // pass, which costs time but changes no content.
    const auto names = [](QString const &text) { return text.contains(QLatin1String("pagecount")); };
    for (VERadizoSection const *section : def->sections()) {
        const QList<VERadizoItem *> items = section->itemsBottomToTop();
        const bool staysWithNext = section->type == VERadizoSection::GroupHeader && section->notAlone;
        if (staysWithNext || names(section->printWhen) || std::any_of(items.begin(), items.end(), [&names](VERadizoItem const *item) {
                const auto *text = dynamic_cast<VERadizoTextItem const *>(item);
                return names(item->text()) || names(item->itemData()->printWhen) || (text && names(text->textData()->html));
            }))
            return true;
    }
    return false;
}

bool VERadizoDirector::reportProcess()
{
    // Runs on every return, also after a failed count, so the next copy or report starts without a
    // leftover pass state.
    const auto backToOnePass = qScopeGuard([this] { m_passState = SinglePass; });
    // An endless page must be measured first: it would otherwise be cut at the height of the paper.
    const bool measures = output()->isEndless() && output()->drawsPages() && output()->outputType() != VERadizoOutput::Image;
    const auto type = option()->reportType();
    // Counting for page numbers applies to the Report type alone. Labels are laid out first only
    // when an endless page must be measured, and text documents never are.
    const bool counts = type == VERadizo::Report && (option()->isDoublePassMode() || needsCounting(m_def));
    if ((counts || (measures && type != VERadizo::TextDocument)) && !countPages())
        return false;
    return runPass();
}

// Lays out the report without printing it, to count its pages. Repeats this when a group header must move to the
// next page, since all that follows moves too.
bool VERadizoDirector::countPages()
{
    VERadizoOutput *real = output();
    VERadizoNullOutput counter(real);
    counter.setEndless(real->isEndless());
    m_report->setOutput(&counter, false);
    // Declared after the counter, so it runs before the counter is destroyed and the report never
    // keeps a pointer to it.
    const auto putBack = qScopeGuard([&] { m_report->setOutput(real, false); });
    const int pagesBefore = m_globalPageNum;
    m_passState = CountingPass;
    m_loneHeaders.clear();
    for (int recounts = 0;; recounts++) {
        m_firstLoneHeader = -1;
        if (!runPass())
            return false;
        // Each pass must number from the same start: if earlier reports ended at page 7, every
        // recount and the final pass begin from 7 again.
        m_globalPageNum = pagesBefore;
        if (pagesBefore == 0)
            m_evaluator->resetScripts();                // only for the first report: the others need what it has defined
        // Ends when no header stands alone, when the header found was already moved and moving
        // didn't help, or after 10 recounts, which makes 11 passes at most.
        if (m_firstLoneHeader < 0 || m_loneHeaders.contains(m_firstLoneHeader) || recounts == mostRecounts)
            break;
        m_loneHeaders.insert(m_firstLoneHeader);
    }
    // Set before the final pass, because resetPass() clears the page count in any other state.
    m_passState = FinalPass;
    m_pageCount = m_pageNum;
    const double height = counter.finalPosMM().y();
    // Outside double pass mode the height changes only if the content needs more: with paper of
    // 297 mm, 400 is passed on, but 200 leaves the page as it is.
    if (real->isEndless() && (option()->isDoublePassMode() || height > option()->pageHeightMM()))
        real->adjustEndlessHeight(height);
    return true;
}

bool VERadizoDirector::runPass()
{
    resetPass();
    // Set up before the sources are opened, so whatever was opened is closed again if a later step
    // fails.
    const auto release = qScopeGuard([this] {
        m_activeGroups.clear();
        m_waitingGroups.clear();
        closeDataSources();
        m_relation.reset();
    });
    if (!openDataSources(VERadizoDataSource::Sub) || !openDataSources() || !detailsHaveTheirSources())
        return false;
    if (VERadizoDataSource *source = currentDataSource())
        emit dataRowCount(progressRowCount(source));
    letEventsRun();
    startData();

    // begin() starts a page, which would stay blank if no page of the report is in the range. So pageBegin() calls it for
    // the first page in range. But a run has at least one page.
    output()->setReportNum(m_reportNumber);
    // Copies count from 0: with 2 copies the last has number 1, and 1 + 1 >= 2.
    const bool lastOfRun = m_reportNumber >= m_reportCount && m_currentForceCopy + 1 >= m_forceCopies;
    if (!output()->drawsPages() || (lastOfRun && !m_outputEverBegun))
        beginOutput();
    const bool done = !hasError() && (m_batchDataSource ? runForEachBatchRecord() : reportSubProcess(true, true));
    if (m_outputBegun)
        output()->end();
    // Comes after end(), so that an error while the output is finishing also fails the pass.
    takeOutputError();
    if (m_passState != CountingPass || option()->isTableOfContentsReset())      // else it would contain each section twice
        writeTableOfContents();
    return done && !hasError();
}

void VERadizoDirector::resetPass()
{
    m_sectionCounter = 0;
    m_sectionInfo.clear();
    m_readsData.clear();
    m_slicedItems.clear();
    m_pageStatus = PageInRange;
    m_processState = Running;
    m_outputBegun = m_outputPageStarted = m_pageOpen = false;
    m_batchDataSource = nullptr;
    m_currentRow = 0;
    m_paintPos = QPointF();
    m_pageNum = 0;
    if (m_passState != FinalPass)
        m_pageCount = 0;
    // Looked up again by id, so each pass starts from the definition and not from pointers left by
    // the previous one.
    for (VERadizoSection *detail : m_def->details())
        detail->dataSource = m_def->dataSource(detail->dataSourceId);
    for (VERadizoFieldItem *field : m_def->fieldItems())
        field->clearLastValue();
    resetReport();
}

// The part of the reset that is repeated for each batch record. Page number, paint position and
// section list stay, so that records can share a page.
void VERadizoDirector::resetReport()
{
    m_detailIndex = 0;
    m_lastRenderedSection = nullptr;
    m_flags.fill(false);
    for (Flags which : {ReportHeaderPending, ReportFooterPending, FirstRecord})
        setFlag(which, true);
}

// Resets the variables before the first record is added to them. Without rows, groups and totals
// are left untouched and no record is pending.
void VERadizoDirector::startData()
{
    resetVariables(AllVariables);
    initGroupStacks();
    if (VERadizoDataSource *source = currentDataSource(); source && source->isOpened() && source->openRole() == VERadizoDataSource::Child)
        rewind(source);
    m_recordPending = hasRows(currentDataSource());
    if (!m_recordPending)
        return;
    updateGroups(currentDetail());
    updateVariables();
    currentDetail()->groupsClosed = false;
}

void VERadizoDirector::beginOutput()
{
    m_outputBegun = true;
    // A counting pass begins only the null output, so it mustn't count as a start of the real one.
    m_outputEverBegun = m_outputEverBegun || m_passState != CountingPass;
    output()->begin();
    takeOutputError();
}

void VERadizoDirector::takeOutputError()
{
    // An error that is already set is kept, since it came first.
    if (!output()->errorMsg().isEmpty() && !hasError())
        fatalError(output()->errorMsg());
}

bool VERadizoDirector::runForEachBatchRecord()
{
    const bool ownPages = option()->subReportOnNewPage();
    // The first record always opens a page. Without pages of their own, three records run as
    // (true, false), (false, false), (false, false), and the page still open is ended after the
    // loop. With them, each runs as (true, true).
    bool done = reportSubProcess(true, ownPages);
    // The batch source already stands on its first record, which was printed above, so next()
    // moves to the second.
    while (done && !hasError() && m_batchDataSource->next()) {
        resetReport();
        refreshForBatchRecord();
        startData();
        done = reportSubProcess(ownPages, ownPages);
    }
    if (m_pageOpen)
        pageEnd();
    return done;
}

bool VERadizoDirector::reportSubProcess(bool withPageBegin, bool withPageEnd)
{
    switch (option()->reportType()) {
    case VERadizo::Report:
        return normalReportProcess(withPageBegin, withPageEnd);
    case VERadizo::TextDocument:
        return documentReportProcess();
    case VERadizo::Label:
        return labelProcess();
    }
    return true;
}

bool VERadizoDirector::normalReportProcess(bool withPageBegin, bool withPageEnd)
{
    // startData() has already added the first record to the totals. It is taken out while the page
    // begins and the report header prints, then added again for the details.
    variableCorrections(true, ReportHeaderCorrection);
    if (withPageBegin)
        pageBegin();
    renderReportHeader();
    variableCorrections(false, ReportHeaderCorrection);
    while (renderDetailsAndGroups()) { }
    renderReportFooter();
    // Taken before pageEnd(), so it marks the end of the body. countPages() reads it to size an
    // endless page.
    output()->setFinalPosMM(m_paintPos);
    if (withPageEnd)
        pageEnd();
    return !hasError();
}

void VERadizoDirector::renderReportHeader()
{
    if (hasError() || !flag(ReportHeaderPending))
        return;
    if (renderSection(m_def->reportHeader()))
        setFlag(ReportHeaderPending, false);
    else
        sectionTooLarge(tr("Report header is too large."));
}

void VERadizoDirector::renderReportFooter()
{
    // A fatal error sets Finished too, so the error is tested first; otherwise a broken run would
    // still print its footer.
    if (hasError() || !flag(ReportFooterPending) || !isFinished())
        return;
    if (renderSection(m_def->reportFooter()))
        setFlag(ReportFooterPending, false);
    else
        sectionTooLarge(tr("Report footer is too large."));
}

// If the output has failed, the section may have failed because of that: reports the output's error instead.
void VERadizoDirector::sectionTooLarge(QString const &message)
{
    fatalError(output()->errorMsg().isEmpty() ? message : output()->errorMsg());
}
