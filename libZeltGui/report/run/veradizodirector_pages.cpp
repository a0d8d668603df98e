/*
 * Places sections on pages and moves the report from one page to the next. renderSection() tries a
 * section at m_paintPos; if it doesn't fit, the page is broken and the section is tried once more.
 * pageBreak() ends the page with its footer, begins the next one with its header and can then
 * repeat group headers. With data trimming it may move the data source and the totals back
 * meanwhile, and a step back has to be matched by a step forward.
 */
#include "report/definition/veradizodef.h"
#include "report/definition/veradizogroup.h"
#include "report/definition/veradizosection.h"
#include "report/items/veradizofielditem.h"
#include "report/items/veradizoshapeitem.h"
#include "veradizo.h"
#include "veradizodirector.h"
#include "veradizooutput.h"
#include "veradizosectiondirector.h"
#include <QScopedValueRollback>

namespace {

constexpr double endlessSpaceMM = 999999;
constexpr double anchorGapMM = 0.5;
constexpr double roundingSlackMM = 1e-6;                // tolerance for heights that add up exactly to the page

// Looks for a dollar sign that doesn't open a variable: "$V{a}" gives false, "$V{a} $b" gives
// true. Variables don't count, as pageBreak() corrects them without moving the data source.
bool mayNameData(QString const &expression)
{
    return expression.count(QLatin1Char('$')) != expression.count(QLatin1String("$V{")) || expression.startsWith(QLatin1Char('@'));
}

// False only if the item certainly shows the same for every record.
bool itemMayReadData(VERadizoItem const *item)
{
    using I = VERadizoItem;
    VERadizoItemData const &d = *item->itemData();
    QStringList expressions = {item->text(), d.printWhen, d.dynPosX, d.dynPosY, d.dynWidth, d.dynHeight};
    if (auto *label = dynamic_cast<VERadizoLabelItem const *>(item))
        expressions << label->labelData()->formatCode;
    else if (auto *shape = dynamic_cast<VERadizoShapeItem const *>(item))
        expressions << shape->shapeData()->dynFillColor << shape->shapeData()->dynLineColor << shape->shapeData()->dynLineWidth;
    else if (d.objectType != I::Image)
        return true;
    const bool ownText = d.sourceType == I::Static || (d.sourceType >= I::Variable && d.sourceType <= I::Template);
    return !ownText || !d.funcID.isEmpty() || std::any_of(expressions.cbegin(), expressions.cend(), mayNameData);
}

}

// With a page of 297 mm, a bottom margin of 10 mm and a footer of 15 mm, the body ends at 272 mm,
// where pageEnd() puts the footer. On endless output the result is no position, so callers have to
// ask isEndless() first.
double VERadizoDirector::bottomYPosMM() const
{
    if (output()->isEndless())
        return -1;
    const VERadizoSection *footer = m_def->pageFooter();
    return option()->pageHeightMM() - option()->bottomMarginMM() - (footer ? footer->height : 0);
}

double VERadizoDirector::spaceToBottomMM(double fromY) const
{
    return output()->isEndless() ? endlessSpaceMM : bottomYPosMM() - (fromY < 0 ? m_paintPos.y() : fromY);
}

bool VERadizoDirector::hasRoomFor(double height) const
{
    return height <= spaceToBottomMM() + roundingSlackMM;
}

double VERadizoDirector::sectionWidthMM(VERadizoSection *) const
{
    return option()->purePageSize().width();
}

int VERadizoDirector::nextPageNum()
{
    m_pageNum++;
    return ++m_globalPageNum;
}

int VERadizoDirector::pageStatus(int page) const
{
    return output()->isPageInRange(page) ? PageInRange : PageOutOfRange;
}

void VERadizoDirector::pageBegin()
{
    for (VERadizoVariable *variable : m_def->orderedVariables()) {
        if (variable->scope() == VERadizoVariable::Page)
            variable->resetForPage();
    }
    if (m_globalPageNum >= VERadizoOutput::lastPage && output()->pageRangeTo() == VERadizoOutput::lastPage && !hasError())
        setError(tr("The report has more than %1 pages.").arg(VERadizoOutput::lastPage));
    if (hasError()) {
        finish();
        return;
    }
    m_processState = PageBegun;
    m_pageOpen = true;
    m_pageStatus = pageStatus(nextPageNum());
    if (m_pageStatus == PageInRange) {
        if (!m_outputBegun)
            beginOutput();
        // The first page in range needs no newPage(), as the output has just begun. With a range
        // of 3 to 5, pages 1 and 2 don't get here, page 3 begins the output, and pages 4 and 5
        // call newPage().
        if (std::exchange(m_outputPageStarted, true))
            output()->newPage();
        takeOutputError();
    }
    emit pageProgress(m_globalPageNum);
    letEventsRun();

    // Sections that aren't repeated directly may be printed again on a new page.
    m_lastRenderedSection = nullptr;
    setGroupHeaderPrintLocks(false);
    m_paintPos = QPointF(option()->leftMarginMM(), option()->topMarginMM());
    if (!hasError() && !renderSection(m_def->pageHeader()))
        sectionTooLarge(tr("Page header is too large."));
    m_bodyTop = m_paintPos.y();
}

void VERadizoDirector::pageEnd()
{
    m_report->setLastPagePositionMM(m_paintPos);
    m_pageOpen = false;
    if (output()->isEndless() || hasError())
        return;
    m_processState = PageEnding;
    VERadizoSection *footer = m_def->pageFooter();
    if (!footer || !footer->shown)
        return;
    m_paintPos = QPointF(option()->leftMarginMM(), bottomYPosMM());
    const QScopedValueRollback<bool> outsideDetail(m_renderingDetail, false);
    if (!VERadizoSectionDirector(this, footer).simpleRenderSection())
        sectionTooLarge(tr("Page footer is too large."));
    if (m_pageNum == output()->pageRangeTo() && m_pageNum != VERadizoOutput::lastPage && m_passState != CountingPass) {
        finish();
        m_processState = Stopped;
    }
}

// With data trimming, the page footer and the next header show the totals of the records printed so far, and with
// `stepBack` the last record. But if a new group begins the page, its header shows the first record of that group.
void VERadizoDirector::pageBreak(bool stepBack, bool repeatHeaders)
{
    // Sections printed during a break can't start another one. m_pageBreakStop suppresses a single
    // break, and is used up only by one that would otherwise run.
    if (output()->isEndless() || m_pageBreakRunning || std::exchange(m_pageBreakStop, false))
        return;
    const QScopedValueRollback<bool> running(m_pageBreakRunning, true);
    beforePageBreak();
    takeFooterStep();
    const bool trims = option()->isDataTrimming();
    // previousRecord() comes last, so that the source moves only if the footer or header may show
    // its data. The flag must be true only after a real step, since it decides whether
    // nextRecord() has to undo it.
    bool steppedBack = trims && stepBack && (readsData(m_def->pageFooter()) || readsData(m_def->pageHeader())) && previousRecord();
    if (trims && (stepBack || m_recordPending))
        variableCorrections(true, PageBreakCorrection);
    registerLastPrintedSection();
    pageEnd();
    // The footer has shown the last record, but the header is to show the first one of the new
    // group, so the step is undone before the page begins. The flag turns false, and the step
    // isn't undone again below.
    if (steppedBack && !m_waitingGroups.isEmpty() && m_waitingGroups.top()->isGroupChanged())
        steppedBack = !nextRecord();
    pageBegin();
    if (steppedBack)
        nextRecord();
    if (repeatHeaders && !hasError()) {
        if (m_breaksBeforeRecord)
            repeatHeadersBeforeRecord();
        else
            renderRepeatedGroupHeaders();
    }
    // Comes after the repeated headers, so they still show the corrected totals. If groupIn() has
    // opened a correction of its own, this call and the one above do nothing, and the record isn't
    // taken out twice.
    variableCorrections(false, PageBreakCorrection);
    // Repeated headers belong to the top: a page that has nothing else still counts as blank, and
    // beginOnNewPage() doesn't break it again.
    m_bodyTop = m_paintPos.y();
    afterPageBreak();
}

bool VERadizoDirector::pageIsBlank() const
{
    return m_paintPos.y() <= m_bodyTop;
}

// Breaks the page for a section that must begin a page, unless the current page is still blank.
void VERadizoDirector::beginOnNewPage(bool stepBack, bool repeatHeaders)
{
    if (!pageIsBlank())
        pageBreak(stepBack, repeatHeaders);
}

void VERadizoDirector::afterPageBreak()
{
    if (!currentDetail())
        return;
    for (VERadizoItem *item : qAsConst(currentDetail()->items)) {
        if (item->objectType() == VERadizoItem::Field)
            static_cast<VERadizoFieldItem *>(item)->clearLastValue();
    }
}

void VERadizoDirector::registerLastPrintedSection()
{
    if (m_passState != CountingPass || m_sectionInfo.isEmpty())
        return;
    SectionInfo &last = m_sectionInfo.last();
    last.lastOnPage = true;
    if (m_firstLoneHeader < 0 && last.sectionType == VERadizoSection::GroupHeader && last.section->notAlone)
        m_firstLoneHeader = last.index;
}

// Usually the heights of the sections decide. For sections that grow, a counting pass has
// found the headers that would stand alone.
bool VERadizoDirector::wouldStandAlone(VERadizoGroup const *group) const
{
    if (pageIsBlank() || !hasRoomFor(group->header()->height))
        return false;
    if (m_loneHeaders.contains(m_sectionCounter))
        return true;
    const VERadizoSection *detail = group->detail();
    double needed = 0;
    // Adds up the headers from this group inwards that must not stand alone, then the detail. With
    // 30 mm left, a header of 10 mm, a spacing of 2 mm and a detail of 20 mm need 32 mm, so the
    // header would stand alone. A header that may stand alone ends the search, as it needs no room
    // for what follows it.
    for (int level = detail->groups.indexOf(const_cast<VERadizoGroup *>(group)); level < detail->groups.size(); level++) {
        const VERadizoSection *header = detail->groups.at(level)->header();
        if (header && !header->notAlone)
            return !hasRoomFor(needed + header->height);
        needed += header ? header->height + option()->sectionSpacing() : 0;
    }
    return detail->shown && !hasRoomFor(needed + detail->height);
}

// True if the section may show data of the current record. Otherwise there is no need to step back to the last record,
// which would run the queries of child sources again.
bool VERadizoDirector::readsData(VERadizoSection const *section)
{
    if (!section)
        return false;
    auto known = m_readsData.find(section);
    if (known == m_readsData.end()) {
        known = m_readsData.insert(section, mayNameData(section->printWhen) || mayNameData(section->descriptor)
                                       || std::any_of(section->items.begin(), section->items.end(), itemMayReadData));
    }
    return *known || output()->isDocumentTemplateBased();
}

// Moves the source once at most for a group footer: only the state Due leads to a step, and it
// turns into Taken or, without a previous record, None.
void VERadizoDirector::takeFooterStep()
{
    if (m_footerStep == FooterStep::Due)
        m_footerStep = previousRecord() ? FooterStep::Taken : FooterStep::None;
}

void VERadizoDirector::anchorBottomPaintPosY(VERadizoSection *section)
{
    const double space = spaceToBottomMM();
    if (section->shown && !section->autoHeight && !output()->isEndless() && space > section->height)
        translatePaintPosY(space - section->height - anchorGapMM);
}

bool VERadizoDirector::renderSection(VERadizoSection *section, VERadizoGroup *group)
{
    if (!section || section->printLock)
        return true;
    emit sectionProgress(section->id);
    if (section->type == VERadizoSection::ReportFooter && section->startsOnNewPage)
        beginOnNewPage(false, true);
    // A group footer is printed when the next record is already current, so the source must go
    // back to the last record of the group. At the end of the data no further record has become
    // current, and the step is left out.
    const bool trims = section->type == VERadizoSection::GroupFooter && option()->reportType() == VERadizo::Report
        && !flag(DataEnded) && option()->isDataTrimming();
    if (trims) {
        // If the footer itself shows no data of the record, the step is just noted, and
        // pageBreak() takes it if the footer causes a break.
        m_footerStep = FooterStep::Due;
        if (readsData(section))
            takeFooterStep();
    }
    if (section->anchorToPageFooter)
        anchorBottomPaintPosY(section);

    const bool rendered = placeSection(section, group, false) || placeOnNextPage(section, group);
    // The locks keep a repeated header from being printed twice on a page. Once another kind of
    // section has been printed, the next header may follow.
    if (rendered && section->type != VERadizoSection::GroupHeader)
        setGroupHeaderPrintLocks(false);
    if (trims && std::exchange(m_footerStep, FooterStep::None) == FooterStep::Taken)
        nextRecord();
    return rendered;
}

bool VERadizoDirector::placeSection(VERadizoSection *section, VERadizoGroup *group, bool secondAttempt)
{
    const QScopedValueRollback<bool> inDetail(m_renderingDetail, section->type == VERadizoSection::Detail);
    VERadizoSectionDirector sectionDirector(this, section, group);
    sectionDirector.setSecondAttempt(secondAttempt);
    return sectionDirector.renderSection();
}

bool VERadizoDirector::placeOnNextPage(VERadizoSection *section, VERadizoGroup *group)
{
    takeOutputError();
    if (hasError())
        return false;
    if (section->type <= VERadizoSection::PageFooter || section->height > option()->purePageSize().height()) {
        sectionSizeError(section);
        return false;
    }
    const bool afterDetail = m_lastRenderedSection && m_lastRenderedSection->type == VERadizoSection::Detail;
    // Steps back before a group header, or before a detail that follows another detail, as nothing
    // of the current record is on the old page then. For a detail right after its group header,
    // that header has already shown the record, so the source stays.
    pageBreak(section->type == VERadizoSection::GroupHeader || (section->type == VERadizoSection::Detail && afterDetail), true);
    if (hasError())
        return true;                                    // not false: the caller would report a wrong section size
    if (section->anchorToPageFooter && section->breakRole == VERadizoSection::SectionOnly)     // other break roles need room below it
        anchorBottomPaintPosY(section);
    // If the break has repeated this section as a header and locked it, it is already printed.
    // There is no third attempt.
    return section->printLock || placeSection(section, group, true);
}
