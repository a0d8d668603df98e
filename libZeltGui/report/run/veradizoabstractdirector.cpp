/*
 * Answers which data sources the printing of a detail moves or depends on. The questions rest on
 * lists(), which compares a detail's source with another along their chains of parents.
 * goesThrough() can be overridden, and mayFeed() follows the override, while walks() and
 * comesAgain() use lists() directly.
 */
#include "veradizoabstractdirector.h"
#include "report/data/veradizodatasource.h"
#include "report/definition/veradizosection.h"

// A source follows itself. A null source or ancestor gives false.
static bool follows(VERadizoDataSource const *source, VERadizoDataSource const *ancestor)
{
    constexpr int mostAncestors = 100;                  // a limit: parents in a file may form a circle
    for (int n = 0; source && n < mostAncestors; n++, source = source->parentDataSource()) {
        if (source == ancestor)
            return true;
    }
    return false;
}

static bool lists(VERadizoSection const *detail, VERadizoDataSource const *source)
{
    // Related in either direction: the source may be below the detail's own source or above it.
    return source->openRole() == VERadizoDataSource::Sub || detail->secondaryDataSourceId == source->id()
        || follows(source, detail->dataSource) || follows(detail->dataSource, source);
}

bool VERadizoAbstractDirector::walks(VERadizoDataSource const *source) const
{
    const VERadizoSection *detail = currentDetail();
    return source && detail && lists(detail, source);
}

bool VERadizoAbstractDirector::goesThrough(VERadizoSection const *detail, VERadizoDataSource const *source) const
{
    return detail && lists(detail, source);
}

bool VERadizoAbstractDirector::mayFeed(VERadizoSection const *detail, VERadizoDataSource const *source, QList<VERadizoSection *> const &details) const
{
    return goesThrough(detail, source)
        || std::none_of(details.begin(), details.end(), [=](VERadizoSection const *other) { return goesThrough(other, source); });
}

bool VERadizoAbstractDirector::comesAgain(VERadizoDataSource const *source, QList<VERadizoSection *> const &details) const
{
    // If the current detail isn't in the list, indexOf() gives -1 and the search starts at the
    // first detail.
    return std::any_of(details.begin() + details.indexOf(currentDetail()) + 1, details.end(),
                       [=](VERadizoSection const *detail) { return source->openRole() == VERadizoDataSource::Child || lists(detail, source); });
}

VERadizoDataSource *VERadizoAbstractDirector::toKeepWhileScanning(VERadizoDataSource *source) const
{
    return walks(source) && !isRenderingDetail() ? source : nullptr;
}
