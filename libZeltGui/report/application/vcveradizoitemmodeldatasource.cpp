/*
 * Connects the report engine with item models that make their columns on demand, and lists the
 * models that a report definition refers to. createCustomDataSource() puts the adapted source in
 * place of the standard one, so that lookups by name reach the model first.
 */
#include "vcveradizoitemmodeldatasource.h"
#include "report/definition/veradizodef.h"
#include "report/files/veradizoxmldefreader.h"
#include "report/run/veradizo.h"
#include "report/run/veradizoabstractdirector.h"

// Uses the whole name: a formula may contain a colon.
int VCVERadizoItemModelDataSource::columnIndexByName(QString const &name) const
{
    if (!itemModel())
        return -1;
    // Section -1 is no real column; the call just hands over the name. After the search it would
    // come too late for a column still to be created.
    itemModel()->setHeaderData(-1, Qt::Horizontal, name, Qt::EditRole);
    const int column = VERadizoDataSource::columnIndexByName(name);
    // A name that is still not found gives the number in it, 3 for "col3", or else 0 instead of
    // -1.
    return column >= 0 ? column : columnNumberInName(name);
}

bool VCVERadizoItemModelDataSource::hasColumn(QString const &name) const
{
    const QVariant told = itemModel() ? itemModel()->headerData(columnIndexByName(name), Qt::Horizontal, HasColumnRole) : QVariant();
    return told.userType() == QMetaType::Bool ? told.toBool() : VERadizoItemModelDataSource::hasColumn(name);
}

VERadizoDataSource *VCVERadizoCustomDSProvider::createCustomDataSource(QString const &, VERadizoDataSource::DataSourceType type,
                                                                       QObject *parent)
{
    return type == VERadizoDataSource::ItemModel ? new VCVERadizoItemModelDataSource(parent) : VERadizoDataSource::create(type, parent);
}

void VERadizoGetDataSourceItemModelId(VERadizo *report, QMap<QString, QPair<QString, QString>> &sources, QString &reportName)
{
    sources.clear();
    reportName.clear();
    VERadizoSource *origin = report->reportSource();
    if (!origin)
        return;
    VERadizoDef def;
    VERadizoXMLDefReader reader(&def);
    VERadizoDef *before = origin->reportDef();
    origin->setReportDef(&def);
    const bool loaded = origin->load(reader);
    // Restored before the result is checked: def is local, and a pointer to it must not remain in
    // the report's source.
    origin->setReportDef(before);
    if (!loaded)
        return;
    reportName = def.option()->reportName();
    for (VERadizoDataSource *source : def.dataSources()) {
        // "$D{orders.dwDir}" becomes "orders". specText() returns a copy, so the source keeps its
        // text.
        if (const auto *ofModel = qobject_cast<VERadizoItemModelDataSource *>(source))
            sources.insert(source->id(), {ofModel->modelID(), source->specText().remove(QLatin1String("$D{")).remove(QLatin1String(".dwDir}"))});
    }
}

VERadizoDataSource *VERadizoGetCurrentDataSource(VERadizoAbstractDirector const *director)
{
    return director ? director->currentDataSource() : nullptr;
}
