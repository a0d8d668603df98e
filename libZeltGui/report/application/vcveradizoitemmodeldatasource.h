#pragma once
#include "report/data/veradizodatasourcefactory.h"
#include "report/data/veradizoitemmodeldatasource.h"
#include <QMap>

class VERadizo;
class VERadizoAbstractDirector;

// For a model that creates its columns on demand: passes each column name to setHeaderData() before looking it up.
class VCVERadizoItemModelDataSource : public VERadizoItemModelDataSource
{
    Q_OBJECT
public:
    using VERadizoItemModelDataSource::VERadizoItemModelDataSource;

    int columnIndexByName(QString const &name) const override;
    bool hasColumn(QString const &name) const override; // asks the model: columnIndexByName() accepts any name
    using VERadizoItemModelDataSource::hasColumn;
};

// Creates a VCVERadizoItemModelDataSource for each source of type "model". Custom sources are left out.
class VCVERadizoCustomDSProvider : public VERadizoCustomDSProvider
{
    Q_OBJECT
public:
    using VERadizoCustomDSProvider::VERadizoCustomDSProvider;

    VERadizoDataSource *createCustomDataSource(QString const &, VERadizoDataSource::DataSourceType type, QObject *parent) override;
};

// Returns the name of a report, and for each source of type "model", by its id, the ids of its model and of its parent
// source. Both results are empty if the definition can't be read.
void VERadizoGetDataSourceItemModelId(VERadizo *report, QMap<QString, QPair<QString, QString>> &sources, QString &reportName);
VERadizoDataSource *VERadizoGetCurrentDataSource(VERadizoAbstractDirector const *director);    // or null
