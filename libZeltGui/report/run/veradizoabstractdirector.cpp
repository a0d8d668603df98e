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
    // Only open ones: a file may name parents in a circle, and those never open.
    for (; source && source->isOpened(); source = source->parentDataSource()) {
        if (source == current)
            return true;
    }
    return false;
}

VERadizoDataSource *VERadizoAbstractDirector::toKeepWhileScanning(VERadizoDataSource *source) const
{
    return walks(source) && !isRenderingDetail() ? source : nullptr;
}
