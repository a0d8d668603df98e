/*
 * Creates, numbers and deletes the sections and groups of a report definition. New sections come
 * from addSection() and go through deleteSection(), which hold the mutex while a section is
 * created or destroyed; filing a section in a member or list, and taking it out again, is up to
 * their callers. Layout indexes are calculated from the position of a detail and of the group in
 * it, so a detail must have its index before its group sections get theirs.
 */
#include "report/items/veradizofielditem.h"
#include "veradizodef.h"
#include "veradizogroup.h"
#include "veradizosection.h"
#include <QMutex>

// Each QGraphicsScene adds itself to a list of QApplication without a lock, but reports run in several threads.
static QRecursiveMutex sceneListMutex;

// Layout indexes are the order of sections on the design page. Those of details leave room
// for the headers and footers of their groups.
static constexpr int layoutRoomOfDetail = 100;
// The first detail has index 150. Its group headers count up from 101 and its footers down from
// 199, so the first group encloses the second. The next detail's headers start at 201. There is
// room for 49 groups: the header of a 50th would get 150, the index of the detail itself.
static constexpr int layoutReachOfGroups = 49;

VERadizoSection *VERadizoDef::createReportSection()
{
    return new VERadizoSection(this);
}

VERadizoSection *VERadizoDef::addSection(VERadizoSection *old)
{
    // Null is fine. The caller must already have dropped its own pointers to the old section,
    // since they aren't cleared here.
    deleteSection(old);
    // The mutex is recursive, so an override of createReportSection() may itself add or delete
    // sections without blocking.
    const QMutexLocker lock(&sceneListMutex);
    return createReportSection();
}

void VERadizoDef::deleteSection(VERadizoSection *section)
{
    if (!section)
        return;
    // The section owns these items, so their pointers have to leave both lists before it is
    // deleted.
    if (!m_fieldItems.isEmpty() || !m_dynamicItems.isEmpty()) {
        const QList<VERadizoItem *> items = section->itemsBottomToTop();
        const QSet<VERadizoItem *> going(items.begin(), items.end());
        const auto goes = [&going](VERadizoItem *item) { return going.contains(item); };
        m_fieldItems.erase(std::remove_if(m_fieldItems.begin(), m_fieldItems.end(), goes), m_fieldItems.end());
        m_dynamicItems.erase(std::remove_if(m_dynamicItems.begin(), m_dynamicItems.end(), goes), m_dynamicItems.end());
    }
    const QMutexLocker lock(&sceneListMutex);
    delete section;
}

void VERadizoDef::removeSection(VERadizoSection *&section)
{
    m_groupSections.removeOne(section);
    // Clears the caller's pointer, a member of the definition or of a group, before the section is
    // destroyed. A null section passes through without effect.
    deleteSection(std::exchange(section, nullptr));
}

QList<VERadizoSection *> VERadizoDef::sections() const
{
    // Bands that don't exist are null and are dropped. Group sections must stay behind the
    // details, because reset() deletes from the end of this list.
    QList<VERadizoSection *> all = {m_pageHeader, m_pageFooter, m_reportHeader, m_reportFooter};
    all.removeAll(nullptr);
    return all + m_details + m_groupSections;
}

VERadizoSection *VERadizoDef::addBand(VERadizoSection *&band, int type, char const *id, int layoutIndex)
{
    // Deletes the existing band first, so there are never two of a kind.
    removeSection(band);
    band = addSection();
    band->type = VERadizoSection::Type(type);
    band->id = QLatin1String(id);
    band->layoutIndex = layoutIndex;
    return band;
}

VERadizoSection *VERadizoDef::addPageHeader()
{
    return addBand(m_pageHeader, VERadizoSection::PageHeader, "PH", 1);
}

VERadizoSection *VERadizoDef::addPageFooter()
{
    return addBand(m_pageFooter, VERadizoSection::PageFooter, "PF", 999999);
}

VERadizoSection *VERadizoDef::addReportHeader()
{
    return addBand(m_reportHeader, VERadizoSection::ReportHeader, "RH", 5);
}

VERadizoSection *VERadizoDef::addReportFooter()
{
    return addBand(m_reportFooter, VERadizoSection::ReportFooter, "RF", 999995);
}

VERadizoSection *VERadizoDef::addDetail()
{
    VERadizoSection *detail = addSection();
    detail->type = VERadizoSection::Detail;
    m_details.append(detail);
    // The new detail gets its index and, as its id is empty, a name such as "Detail3" at the third
    // position.
    reindexDetails();
    return detail;
}

void VERadizoDef::removeDetail(VERadizoSection *detail)
{
    if (!m_details.removeOne(detail))
        return;
    // Has to happen while the detail exists: it takes the headers and footers out of
    // m_groupSections and deletes them with their groups.
    removeAllGroups(detail);
    deleteSection(detail);
}

void VERadizoDef::reindexDetails()
{
    for (int i = 0; i < m_details.size(); i++)
        numberDetail(i);
}

void VERadizoDef::numberDetail(int position)
{
    VERadizoSection *detail = m_details.at(position);
    // Must be set before the loop below, as the indexes of headers and footers are offsets from
    // it.
    detail->layoutIndex = (position + 1) * layoutRoomOfDetail + layoutRoomOfDetail / 2;
    // An id that is already set stays when the position changes.
    if (detail->id.isEmpty())
        detail->id = QStringLiteral("Detail%1").arg(position + 1);
    for (int i = 0; i < detail->groups.size(); i++) {
        VERadizoGroup *group = detail->groups.at(i);
        if (group->header())
            group->header()->layoutIndex = groupHeaderIndex(group, i);
        if (group->footer())
            group->footer()->layoutIndex = groupFooterIndex(group, i);
    }
}

VERadizoGroup *VERadizoDef::addGroup(VERadizoSection *detail)
{
    auto *group = new VERadizoGroup;
    group->m_detail = detail;
    group->setNestedLevel(short(detail->groups.size()));
    detail->groups.append(group);
    return group;
}

void VERadizoDef::removeGroup(VERadizoSection *detail, VERadizoGroup *group)
{
    // A group that doesn't belong to this detail is left alone, not deleted.
    if (!detail->groups.removeOne(group))
        return;
    // The pointers to header and footer are members of the group, so both sections go before it
    // does.
    removeGroupHeader(group);
    removeGroupFooter(group);
    delete group;
}

void VERadizoDef::removeAllGroups(VERadizoSection *detail)
{
    // removeGroup() shortens the list each time, so the first group is taken until none is left.
    while (!detail->groups.isEmpty())
        removeGroup(detail, detail->groups.first());
}

void VERadizoDef::sortGroups(VERadizoSection *detail)
{
    QMap<short, VERadizoGroup *> byLevel;
    for (VERadizoGroup *group : qAsConst(detail->groups))
        byLevel.insert(group->nestedLevel(), group);
    // The map keeps one group per level. With equal levels it has lost one, and using it would
    // drop that group from the detail.
    if (byLevel.size() < detail->groups.size())
        return;
    detail->groups = byLevel.values();
    // Indexes follow the position in the list: in the first detail, a header that moves from
    // position 0 to 2 goes from 101 to 103.
    reindexDetails();
}

VERadizoSection *VERadizoDef::addGroupSection(VERadizoGroup *group, int type, int layoutIndex)
{
    VERadizoSection *section = addSection();
    section->type = VERadizoSection::Type(type);
    section->group = group;
    section->layoutIndex = layoutIndex;
    // Makes the section part of sections(), and so of what reset() deletes.
    m_groupSections.append(section);
    return section;
}

VERadizoSection *VERadizoDef::addGroupHeader(VERadizoGroup *group)
{
    removeGroupHeader(group);
    // The group must be in the list of its detail, as after addGroup(); otherwise indexOf() gives
    // -1 and the index lies outside the detail's range.
    const int index = groupHeaderIndex(group, group->detail()->groups.indexOf(group));
    group->m_header = addGroupSection(group, VERadizoSection::GroupHeader, index);
    return group->m_header;
}

VERadizoSection *VERadizoDef::addGroupFooter(VERadizoGroup *group)
{
    removeGroupFooter(group);
    const int index = groupFooterIndex(group, group->detail()->groups.indexOf(group));
    group->m_footer = addGroupSection(group, VERadizoSection::GroupFooter, index);
    return group->m_footer;
}

void VERadizoDef::removeGroupHeader(VERadizoGroup *group)
{
    removeSection(group->m_header);
}

void VERadizoDef::removeGroupFooter(VERadizoGroup *group)
{
    removeSection(group->m_footer);
}

int VERadizoDef::groupHeaderIndex(VERadizoGroup *group, int position)
{
    return group ? group->detail()->layoutIndex - layoutReachOfGroups + position : -1;
}

int VERadizoDef::groupFooterIndex(VERadizoGroup *group, int position)
{
    // Mirrors the header index: a group further inside has a later header but an earlier footer,
    // 198 for the second group of the first detail.
    return group ? group->detail()->layoutIndex + layoutReachOfGroups - position : -1;
}
