/*
 * Prints one section at the paint position of the director and moves that position on.
 * renderSection() decides whether the section is wanted and has room, then prints it either with
 * its fixed height through renderItems() or, if its height is automatic, zone by zone. For zones,
 * measureZones() evaluates the items and fills m_zones and m_totalHeight, which it expects to be
 * empty, and renderZones() prints from them, breaking pages and texts where needed. Pages out of
 * range take the same path with dummyPaint(), so that the layout stays the same. Errors are kept
 * by the director, and the loops over zones end when it has one.
 */
#include "veradizosectiondirector.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizogroup.h"
#include "report/definition/veradizolog.h"
#include "report/definition/veradizosection.h"
#include "report/definition/veradizovariable.h"
#include "report/evaluation/veradizoevaluator.h"
#include "report/items/veradizotextitem.h"
#include "veradizo.h"
#include "veradizodirector.h"
#include "veradizooutput.h"
#include <QPainter>
#include <QScopeGuard>
#include <QScopedValueRollback>

namespace {

// Until the returned guard is destroyed, the evaluator treats each evaluation as a repeated one. There must be no page
// break meanwhile: its headers and footers are evaluated for the first time.
auto asSecondAttempt(VERadizoEvaluator *evaluator, bool on, bool modifiesAgain = false)
{
    evaluator->setSecondAttempt(on, modifiesAgain);
    // Callers must keep the guard in a variable, as a dropped one ends the mode at once. It sets
    // false and not the earlier state, so guards can't be nested.
    return qScopeGuard([evaluator] { evaluator->setSecondAttempt(false); });
}

bool isAnyItemBroken(QList<VERadizoItem *> const &items)
{
    return std::any_of(items.begin(), items.end(), [](VERadizoItem *item) { return item->isBroken(); });
}

void forgetBreaks(QList<VERadizoItem *> const &items)
{
    for (VERadizoItem *item : items) {
        // The broken state stays in the item, which serves the next record as well. It must be
        // dropped when a zone is finished or can't start here.
        if (item->objectType() == VERadizoItem::Text)
            static_cast<VERadizoTextItem *>(item)->resetBreak();
    }
}

bool growsWithText(VERadizoItem const *item)
{
    return item->itemData()->autoHeight && (item->objectType() == VERadizoItem::Line || item->objectType() == VERadizoItem::Rectangle);
}

}

// The output, evaluator and options are taken from the director here, so it must have them before.
VERadizoSectionDirector::VERadizoSectionDirector(VERadizoDirector *director, VERadizoSection *section, VERadizoGroup *group)
    : m_director(director)
    , m_section(section)
    , m_group(group)
    , m_output(director->output())
    , m_evaluator(director->evaluator())
    , m_option(director->reportDef()->option())
{
}

bool VERadizoSectionDirector::isWanted()
{
    // The guard covers just this evaluation, because renderSection() may break the page soon
    // after.
    const auto attempt = asSecondAttempt(m_evaluator, m_secondAttempt);
    return m_section->shown && m_evaluator->evaluatePrintWhen(m_section->printWhen);
}

bool VERadizoSectionDirector::renderSection()
{
    if (!m_section)
        return true;
    const bool isDetail = m_section->type == VERadizoSection::Detail;
    // In a normal report other sections, such as a group footer, are printed once in a row: a
    // second request is skipped unless another section was rendered in between.
    const bool mayRepeat = isDetail || m_section->type == VERadizoSection::PageHeader || m_option->reportType() != VERadizo::Report;
    if (!mayRepeat && m_section == m_director->lastRenderedSection())
        return true;
    if (!isWanted()) {
        // A hidden detail counts as rendered, too. Otherwise the next group's footer would be taken for a
        // repetition of the last one, and be left out.
        if (isDetail)
            m_director->setLastRenderedSection(m_section);
        return true;
    }
    // Must come before sectionStarts(). The page break prints headers and footers, which would
    // otherwise fall inside this section for the output.
    aloneSectionProtection();
    m_output->sectionStarts(m_section, m_evaluator);
    // Such an output lays out the section itself, so no room is checked and the paint position
    // stays.
    if (m_output->isDocumentTemplateBased()) {
        const bool written = m_output->renderSection(m_section, m_evaluator);
        m_output->sectionEnds(m_section, m_evaluator);
        return written;
    }
    const bool zoned = m_section->autoHeight && m_output->generatingMode() == VERadizoOutput::Normal;
    // False is returned before anything is painted, so the section can start afresh on another
    // page. Markup has no pages and skips the check.
    if (m_output->generatingMode() == VERadizoOutput::Normal && !(zoned ? loadZones() : checkSpace(m_section->height)))
        return false;
    if (zoned)
        renderZones();
    else
        renderItems();
    addSectionInfo(m_totalHeight);
    m_director->setLastRenderedSection(m_section);
    m_output->sectionEnds(m_section, m_evaluator);
    return true;
}

bool VERadizoSectionDirector::simpleRenderSection()
{
    // A section that isn't wanted counts as success, here as in renderSection().
    if (!isWanted())
        return true;
    m_output->sectionStarts(m_section, m_evaluator);
    if (m_output->isDocumentTemplateBased())
        return m_output->renderSection(m_section, m_evaluator);
    // Neither checks the room nor moves the paint position afterwards: the caller has to place the
    // section.
    paintItems();
    m_output->sectionEnds(m_section, m_evaluator);
    addSectionInfo(m_section->height);
    return true;
}

// Breaks the page before a group header that would stand alone. Both passes must do this: the last one would
// otherwise have other pages than were counted.
void VERadizoSectionDirector::aloneSectionProtection()
{
    const bool paged = m_output->generatingMode() == VERadizoOutput::Normal && !m_output->isDocumentTemplateBased();
    if (m_group && m_section->notAlone && m_section->type == VERadizoSection::GroupHeader && paged
        && m_director->currentPassState() != VERadizoDirector::SinglePass && m_director->wouldStandAlone(m_group))
        m_director->pageBreak(false, true);
}

bool VERadizoSectionDirector::checkSpace(double height)
{
    // The addition is only room that must be left, not room that is used. A header of 10 mm that
    // must stay with a detail of 6 mm needs 16 mm, but moves the position by its own height.
    if (m_section->breakRole == VERadizoSection::SectionPlusDetail && m_director->currentDetail())
        height += m_director->currentDetail()->height;
    else if (m_section->breakRole == VERadizoSection::OrphanedTolerance)
        height += m_section->orphanedTolerance;
    const bool fits = m_director->hasRoomFor(height);
    // Set on each check, so a section that fits clears the flag of one that didn't.
    m_director->setFlag(VERadizoDirector::NoSpace, !fits);
    return fits;
}

// Updates the item. True if it is printed for this record.
bool VERadizoSectionDirector::evaluateItem(VERadizoItem *item)
{
    item->itemData()->director = m_director;
    // The value is updated even if the condition then hides the item.
    item->updateValue(m_output, m_evaluator);
    return m_evaluator->evaluatePrintWhen(item);
}

void VERadizoSectionDirector::paintItem(VERadizoItem *item)
{
    // Noted on pages out of range as well, so that it doesn't depend on the selected pages.
    if (m_section->type == VERadizoSection::Detail)
        m_director->setRecordPrinted();
    if (m_director->currentPageStatus() == VERadizoDirector::PageInRange) {
        item->paint(m_output, m_director->paintPosMM());
        m_output->setFlagPrintStarted(true);
    } else {
        // The item still goes through its layout, since a table may move the paint position or
        // break the page.
        item->dummyPaint(m_output, m_director->paintPosMM());
    }
}

// False: the section is blank, and therefore hidden.
bool VERadizoSectionDirector::paintItems()
{
    // With hideIfBlank the background has to wait for the first item that is printed. If there is
    // none, nothing is painted at all.
    bool shows = !m_section->hideIfBlank;
    if (shows)
        paintAlternateRowBackground(m_section->height);
    for (VERadizoItem *item : qAsConst(m_section->items)) {
        if (!evaluateItem(item)) {
            m_output->renderNothing(item, item->itemRect(m_output, m_director->paintPosMM()));
            continue;
        }
        // exchange() returns the old value, so the background is painted once, and before the
        // item, which it would otherwise cover.
        if (!std::exchange(shows, true))
            paintAlternateRowBackground(m_section->height);
        item->itemData()->sectionMetricSize = staticSectionMetricSize();
        // An invalid size: there is no zone here, and one left from an earlier use must not count.
        item->itemData()->zoneMetricSize = QSizeF(-1, -1);
        item->adjustSize(m_output);
        paintItem(item);
    }
    return shows;
}

// A table moves the paint position itself, perhaps to a later page.
void VERadizoSectionDirector::renderItems()
{
    const double startY = m_director->paintPosMM().y();
    const int startPage = m_director->globalPageNum();
    // A blank section takes no room, not even the spacing.
    if (!paintItems())
        return;
    // A section of 20 mm at 50 mm ends at 70 mm. If a table has left the position at 80 mm or on a
    // later page, the height isn't added again, only the spacing.
    const bool moved = m_director->globalPageNum() != startPage || m_director->paintPosMM().y() > startY;
    m_director->translatePaintPosY((moved ? 0 : m_section->height) + m_option->sectionSpacing());
}

void VERadizoSectionDirector::paintAlternateRowBackground(double height)
{
    const auto mode = m_director->currentRow() % 2 == 1 ? VERadizoSection::OddRows : VERadizoSection::EvenRows;
    // The painter is null on pages out of range and for outputs that don't draw pages; then there
    // is nothing to fill.
    QPainter *painter = m_director->currentPageStatus() == VERadizoDirector::PageInRange ? m_output->itemPainter() : nullptr;
    if (m_section->type != VERadizoSection::Detail || m_section->altBackRowMode != mode || !painter)
        return;
    const VERadizoScale *scale = m_output->scale();
    const QRectF band(scale->mmToPoint(m_director->paintPosMM()), scale->mmToSize({m_director->sectionWidthMM(m_section), height}));
    painter->fillRect(band, m_section->useDefaultAlternateRowColor() ? m_director->report()->alternateRowBackgroundColor()
                                                                     : m_section->altBackRowColor);
}

void VERadizoSectionDirector::addSectionInfo(double height)
{
    // Counts each section that gets here, even if nothing is recorded below, so the index is the
    // same in both passes.
    const int index = m_director->sectionCounter()++;
    const bool forContents = m_option->isTableOfContentsGeneration();
    if (!forContents && m_director->currentPassState() != VERadizoDirector::CountingPass)
        return;
    VERadizoDirector::SectionInfo info;
    info.index = index;
    info.height = height;
    // 0 means no group, so a group of nested level 0 gets 1.
    info.groupLevel = m_section->group ? m_section->group->nestedLevel() + 1 : 0;
    info.pageNumber = m_director->pageNum();
    info.globalPageNumber = m_director->globalPageNum();
    info.sectionType = m_section->type;
    info.reportNumber = m_director->reportNumber();
    info.section = m_section;
    if (forContents) {
        info.description = m_evaluator->expanded(m_section->descriptor).text;
    } else {
        // Without a table of contents only the latest section of the counting pass is kept.
        m_director->sectionInfoList().clear();
    }
    m_director->sectionInfoList().append(info);
}

// --- Zones -------------------------------------------------------------------------------------------------------------

QSizeF VERadizoSectionDirector::staticSectionMetricSize() const
{
    return {m_director->sectionWidthMM(m_section), m_section->height};
}

// If zones may break, the size ends at the foot of the page; so does a frame around the section.
QSizeF VERadizoSectionDirector::autoSectionMetricSize() const
{
    // measureZones() adds a spacing after each zone; the one after the last doesn't belong to the
    // section.
    const double height = m_totalHeight - m_option->zoneSpacing();
    return {m_director->sectionWidthMM(m_section), m_option->zonesAreBreakable() ? qMin(height, m_director->spaceToBottomMM()) : height};
}

QSizeF VERadizoSectionDirector::zoneMetricSize(VERadizoZone const &zone) const
{
    const double spacings = m_option->zonesAreBreakable() ? 0 : (m_zones.size() - 1) * m_option->zoneSpacing();
    return {m_director->sectionWidthMM(m_section), zone.height() - spacings};
}

// True if the section can start on this page. If not, undoes what its items have done to variables, as the footer of this
// page must not show it. But if an item has moved to another record, nothing is undone.
bool VERadizoSectionDirector::loadZones()
{
    const QList<VERadizoVariable *> variables = m_director->reportDef()->orderedVariables();
    std::vector<VERadizoVariable> before;
    // Copies the values, not the pointers, because measuring evaluates the items and may change
    // the variables.
    for (VERadizoVariable const *variable : variables)
        before.push_back(*variable);
    VERadizoDataSource const *source = m_director->currentDataSource();
    const int row = source ? source->currentRow() : 0;
    if (measureZones())
        return true;
    const bool takesBack = !source || source->currentRow() == row;
    // The next attempt must know this. If a sum of 100 became 120 and was set back, it has to add
    // the 20 again; if it was left at 120, it must not.
    m_director->setModifiersTakenBack(takesBack);
    for (int n = 0; takesBack && n < variables.size(); n++)
        *variables.at(n) = before[size_t(n)];
    return false;
}

bool VERadizoSectionDirector::measureZones()
{
    // The guard may span the whole method, because measuring and checking the room never break the
    // page here.
    const auto attempt = asSecondAttempt(m_evaluator, m_secondAttempt, m_director->modifiersTakenBack());
    for (VERadizoItem *item : qAsConst(m_section->items)) {
        if (!evaluateItem(item))
            continue;
        item->adjustSize(m_output);
        const double top = item->itemData()->metricPos.y();
        const double bottom = top + item->realMetricSize().height() + m_option->zoneSpacing();
        // The zone is created by its first printed item. One whose items are all hidden doesn't
        // exist and takes no room.
        VERadizoZone &zone = m_zones[item->itemData()->zoneID];
        // The first item sets the bounds, later ones widen them. Items at 5 and 8 mm with heights
        // of 10 and 20 mm and a spacing of 1 mm give a zone from 5 to 29 mm.
        zone.top = zone.items.isEmpty() ? top : qMin(zone.top, top);
        zone.bottom = zone.items.isEmpty() ? bottom : qMax(zone.bottom, bottom);
        zone.items.append(item);
    }
    for (VERadizoZone const &zone : qAsConst(m_zones))
        m_totalHeight += zone.height() + m_option->zoneSpacing();
    // Without a printed item there is nothing to place, and first() below needs an entry.
    if (m_zones.isEmpty())
        return true;
    // Breakable zones need room only for the start of the first one. Otherwise everything must
    // fit, without the last two spacings: a single zone of 12 mm with a spacing of 2 mm makes a
    // total of 14 mm, of which 10 must fit.
    return m_option->zonesAreBreakable() ? checkZoneSpace(m_zones.first()) : checkSpace(m_totalHeight - 2 * m_option->zoneSpacing());
}

// True if the zone can start in the space that is left. If only a part of it fits, breaks
// its texts and shortens the zone to that part.
bool VERadizoSectionDirector::checkZoneSpace(VERadizoZone &zone)
{
    if (checkSpace(zone.height() - m_option->zoneSpacing()))            // space below the last item needn't fit
        return true;
    if (!m_option->zonesAreBreakable())
        return false;
    double used = 0;
    bool fits = true;
    for (VERadizoItem *item : qAsConst(zone.items)) {
        const double y = item->itemData()->metricPos.y() - zone.top;
        double height = item->realMetricSize().height();
        if (!m_director->hasRoomFor(y + height)) {
            // The item gets what is left below its own top: with 40 mm to the foot and an item 10
            // mm down the zone, 30 mm. An item that can't break makes the zone fail.
            height = item->isAbleToBreak() ? item->breakTo(m_director->spaceToBottomMM() - y, m_output) : -1;
            fits = fits && item->isBroken();
        }
        used = qMax(used, y + height);
    }
    // Both are needed. If all items fit but the room asked for by the section's break role
    // doesn't, no text is broken, and the zone must move as a whole.
    if (fits && isAnyItemBroken(zone.items)) {
        // Shortened to the part on this page, so that the position and background follow what is
        // really printed.
        zone.bottom = zone.top + used;
        return true;
    }
    forgetBreaks(zone.items);
    return false;
}

void VERadizoSectionDirector::renderZones()
{
    for (auto zone = m_zones.begin(); zone != m_zones.end() && !m_director->hasError(); ++zone) {
        qCDebug(veradizoLog, "Zone: %f, %f, %i, %f, %i", zone->top, zone->bottom, 1, zone->height(), zone.key());
        // The first zone was checked by loadZones() already; another check could break its texts a
        // second time.
        if (zone != m_zones.begin() && !checkZoneSpace(*zone)) {
            m_director->pageBreak(false, true);
            // A zone that can't start on a fresh page won't fit on a later one either, so this is
            // an error instead of a further page.
            if (!m_director->hasError() && !checkZoneSpace(*zone))
                m_director->sectionSizeError(m_section);
            if (m_director->hasError())
                return;
        }
        renderZoneItems(*zone);
        // Each turn prints one more page of the texts. continueZone() returns false on an error,
        // which ends the loop.
        while (isAnyItemBroken(zone->items) && continueZone(*zone)) { }
        forgetBreaks(zone->items);
    }
}

void VERadizoSectionDirector::renderZoneItems(VERadizoZone const &zone)
{
    // Taken before painting, since an item may move the position or break the page.
    const double foot = m_director->paintPosMM().y() + zone.height();
    const int startPage = m_director->globalPageNum();
    paintAlternateRowBackground(zone.height());
    for (VERadizoItem *item : zone.items) {
        if (item->objectType() == VERadizoItem::CrossTab && !m_option->zonesAreBreakable()) {
            m_director->fatalError(VERadizoDirector::tr("Cross-Tab item is unsupported in zones."));
            return;
        }
        VERadizoItemData &data = *item->itemData();
        data.sectionMetricSize = autoSectionMetricSize();
        data.zoneMetricSize = zoneMetricSize(zone);
        // The paint position is at the top of the zone, but item positions count from the top of
        // the section. The offset makes up for this and is enabled only while the item is painted.
        data.offset = QPointF(0, zone.top);
        item->enableOffsetPosition();
        paintItem(item);
        item->disableOffsetPosition();
    }
    // With the foot at 100 mm, a position of 60 becomes 100 and one of 120 stays. After a page
    // break the foot belongs to an earlier page and is ignored.
    if (m_director->globalPageNum() == startPage)       // a table may have moved the position further down
        m_director->setPaintPosY(qMax(foot, m_director->paintPosMM().y()));
    m_director->translatePaintPosY(m_option->zoneSpacing());
}

// Prints the next page of the broken texts, with the lines and frames that grow with them.
bool VERadizoSectionDirector::continueZone(VERadizoZone const &zone)
{
    // The break comes first, because breakTo() needs the space of the new page.
    m_director->pageBreak(false, true);
    double used = 0;
    for (VERadizoItem *item : zone.items) {
        if (!item->isBroken() || m_director->hasError())
            continue;
        const double height = item->breakTo(m_director->spaceToBottomMM(), m_output);
        // A text that gets no further would stay broken, and renderZones() would add pages without
        // end.
        if (height <= 0)
            m_director->sectionSizeError(m_section);
        // The tallest part has to be known before painting, as the background and the frames take
        // its height.
        used = qMax(used, height);
    }
    if (m_director->hasError())
        return false;
    const VERadizoScale *scale = m_output->scale();
    const QRectF part(scale->mmToPoint(m_director->paintPosMM()), scale->mmToSize({m_director->sectionWidthMM(m_section), used}));
    paintAlternateRowBackground(used);
    for (VERadizoItem *item : zone.items) {
        if (item->isBroken()) {
            // The rest of a text starts at the top of the new page, wherever the item stands in
            // the section. Its position is restored for the next record.
            const QScopedValueRollback<qreal> atTop(item->itemData()->metricPos.ry(), 0);
            paintItem(item);
        } else if (growsWithText(item)) {
            // The frame is drawn around this page's part only. Unbroken items that don't grow were
            // finished on the first page and aren't repeated.
            const QScopedValueRollback<QRectF> aroundPart(item->itemData()->partRect, part);
            paintItem(item);
        }
    }
    m_director->translatePaintPosY(used + m_option->zoneSpacing());
    return true;
}
