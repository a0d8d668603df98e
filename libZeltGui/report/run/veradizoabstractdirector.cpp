#include "veradizoabstractdirector.h"
#include "report/data/veradizodatasource.h"
#include "report/definition/veradizosection.h"

bool VERadizoAbstractDirector::walks(VERadizoDataSource const *source) const
{
    if (!source)
        return false;
    const VERadizoSection *detail = currentDetail();
    if (source->openRole() == VERadizoDataSource::Sub || (detail && detail->secondaryDataSourceId == source->id()))
        return true;
    const VERadizoDataSource *current = currentDataSource();
    constexpr int mostAncestors = 100;                  // a file may name parents in a circle
    for (int n = 0; source && n < mostAncestors; n++, source = source->parentDataSource()) {
        if (source == current)
            return true;
    }
    return false;
}

VERadizoDataSource *VERadizoAbstractDirector::toKeepWhileScanning(VERadizoDataSource *source) const
{
    return walks(source) && !isRenderingDetail() ? source : nullptr;
}
