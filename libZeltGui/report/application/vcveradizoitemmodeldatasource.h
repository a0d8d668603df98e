#pragma once
#include "report/data/veradizodatasourcefactory.h"
#include "report/data/veradizoitemmodeldatasource.h"
#include <QMap>

class VERadizo;
class VERadizoAbstractDirector;

// Over a model that makes its columns on demand: each name that the report uses is first given to setHeaderData().
class VCVERadizoItemModelDataSource : public VERadizoItemModelDataSource
{
    Q_OBJECT
public:
    using VERadizoItemModelDataSource::VERadizoItemModelDataSource;

    int columnIndexByName(QString const &name) const override;
    bool hasColumn(QString const &name) const override; // as the model tells: any name has a column
    using VERadizoItemModelDataSource::hasColumn;
};

// Makes the sources of the type "model" of that class. Custom ones are dropped.
class VCVERadizoCustomDSProvider : public VERadizoCustomDSProvider
{
    Q_OBJECT
public:
    using VERadizoCustomDSProvider::VERadizoCustomDSProvider;

    VERadizoDataSource *createCustomDataSource(QString const &, VERadizoDataSource::DataSourceType type, QObject *parent) override;
};

// By the id of each source of the type "model": its model id, and the id of its parent source. Both results are empty when the
// report's definition can't be read.
void VERadizoGetDataSourceItemModelId(VERadizo *report, QMap<QString, QPair<QString, QString>> &sources, QString &reportName);
VERadizoDataSource *VERadizoGetCurrentDataSource(VERadizoAbstractDirector const *director);    // or null
