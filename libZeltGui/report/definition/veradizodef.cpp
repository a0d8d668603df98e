/*
 * Keeps the tables of a report definition: variables, parameters, data sources and renderers, and
 * decides what is deleted with them. Variables are both in a hash by id and in a list that gives
 * their order, and the two must change together. Data sources enter through enterDataSource(),
 * whose connection to destroyed() leads back to forgetDataSource(), so details and variables don't
 * keep pointers to a deleted source. reset() takes all this down in a fixed order, also for the
 * destructor.
 */
#include "veradizodef.h"
#include "report/items/veradizographrenderer.h"
#include "veradizosection.h"
#include "veradizovariable.h"

// Shared by all definitions. It stands in whenever no factory is set, so dataSourceFactory() never
// returns null.
VERadizoDummyDataSourceFactory VERadizoDef::m_dummyDataSourcefactory;

VERadizoDef::VERadizoDef(QObject *parent) : QObject(parent)
{
}

VERadizoDef::~VERadizoDef()
{
    reset(true);
}

void VERadizoDef::reset(bool renderers, bool parameters, bool userFunctions, bool stringLists, bool keepCustomDataSources)
{
    // With these two lists empty, deleteSection() needn't search them for the items of each
    // section.
    m_fieldItems.clear();
    m_dynamicItems.clear();
    m_variables.clear();
    qDeleteAll(std::exchange(m_orderedVariables, {}));
    // Taken before the members are cleared, because sections() builds its list from them.
    const QList<VERadizoSection *> all = sections();
    m_pageHeader = m_pageFooter = m_reportHeader = m_reportFooter = nullptr;
    m_details.clear();
    m_groupSections.clear();
    for (auto section = all.crbegin(); section != all.crend(); ++section)   // group sections first: a detail deletes its groups
        deleteSection(*section);
    // Comes after the sections and variables, so forgetDataSource() finds no details or variables
    // left to update.
    removeDataSources(keepCustomDataSources);
    if (renderers)
        m_itemRenderers.clear();
    if (parameters)
        m_parameters.clear();
    if (userFunctions)
        m_userFunctions.clear();
    if (stringLists)
        m_stringLists.clear();
}

void VERadizoDef::addVariable(VERadizoVariable *variable)
{
    // The id decides first. An object that is already stored under its id is only assigned to
    // itself here; a renamed one gets past this if its new id is free. Renaming "a" to "b" then
    // removes the entry "a", files "b" and keeps the place in the evaluation order.
    if (VERadizoVariable *stored = m_variables.value(variable->id())) {
        *stored = *variable;
        return;
    }
    if (m_orderedVariables.contains(variable))
        m_variables.remove(m_variables.key(variable));  // renamed: removes the entry with its old id
    else
        m_orderedVariables.append(variable);
    m_variables.insert(variable->id(), variable);
}

void VERadizoDef::removeVariable(VERadizoVariable *variable)
{
    if (!m_variables.contains(variable->id()))
        return;
    // The argument may be another object with the same id. Then both are deleted, so the caller
    // can't use its pointer afterwards. If the id isn't filed at all, nothing is deleted.
    VERadizoVariable *stored = m_orderedVariables.contains(variable) ? variable : m_variables.value(variable->id());
    // Searches by address, since the entry may still have the id from before a renaming.
    m_variables.remove(m_variables.key(stored));
    m_orderedVariables.removeOne(stored);
    if (stored != variable)
        delete stored;
    delete variable;
}

void VERadizoDef::refileVariables()
{
    // Only the hash is rebuilt; the order stays. Of two variables with equal ids the hash would
    // keep just the later one.
    m_variables.clear();
    for (VERadizoVariable *variable : qAsConst(m_orderedVariables))
        m_variables.insert(variable->id(), variable);
}

QStringList VERadizoDef::variableIdList() const
{
    QStringList ids;
    for (VERadizoVariable *variable : m_orderedVariables)
        ids.append(variable->id());
    return ids;
}

void VERadizoDef::addParameters(QHash<QString, QVariant> const &parameters, bool clearFirst)
{
    if (clearFirst)
        m_parameters = parameters;
    else
        m_parameters.insert(parameters);
}

void VERadizoDef::addParameters(QMap<QString, QVariant> const &parameters, bool clearFirst)
{
    if (clearFirst)
        m_parameters.clear();
    for (auto it = parameters.begin(); it != parameters.end(); ++it)
        m_parameters.insert(it.key(), it.value());
}

QStringList VERadizoDef::parameterIdList() const
{
    QStringList ids = m_parameters.keys();
    // A hash has no fixed order, so sorting makes the list the same each time.
    ids.sort();
    return ids;
}

void VERadizoDef::enterDataSource(QString const &id, VERadizoDataSource *source)
{
    m_dataSources.insert(id, source);
    // A source may be entered again or under several ids; the unique connection still reports its
    // end once.
    connect(source, &QObject::destroyed, this, &VERadizoDef::forgetDataSource, Qt::UniqueConnection);
}

// Also called while the source is being destroyed: only its address may be used.
void VERadizoDef::forgetDataSource(QObject *source)
{
    // A new source could later get the same address and would then pass for a borrowed one.
    m_borrowed.remove(source);
    // Goes on after a match, because one source can be filed under several ids. Comparing
    // addresses also spares a newer source that took over the id.
    for (auto it = m_dataSources.begin(); it != m_dataSources.end();)
        it = it.value() == source ? m_dataSources.erase(it) : std::next(it);
    for (VERadizoSection *detail : qAsConst(m_details)) {
        if (detail->dataSource == source)
            detail->dataSource = nullptr;
    }
    for (VERadizoVariable *variable : qAsConst(m_orderedVariables)) {
        if (variable->relatedDataSource() == source)
            variable->setRelatedDataSource(nullptr);
    }
}

void VERadizoDef::addDataSource(VERadizoDataSource *source)
{
    source->moveToEndOfOrder();
    // The id of this moment becomes the key, so it has to be set before the source is added.
    enterDataSource(source->id(), source);
}

void VERadizoDef::addDataSources(QList<VERadizoDataSource *> const &sources)
{
    for (VERadizoDataSource *source : sources)
        addDataSource(source);
}

void VERadizoDef::setDataSources(QHash<QString, VERadizoDataSource *> const &table)
{
    const QHash<QString, VERadizoDataSource *> lent = table;            // a copy: the table may be m_dataSources itself
    m_dataSources.clear();
    for (auto it = lent.begin(); it != lent.end(); ++it) {
        // The other functions use each entry without a null check, so null ones are left out here.
        if (!it.value())
            continue;
        m_borrowed.insert(it.value());
        enterDataSource(it.key(), it.value());
    }
}

void VERadizoDef::removeDataSource(VERadizoDataSource *source)
{
    if (!m_dataSources.remove(source->id()))
        return;
    // Both ways end in forgetDataSource(): directly for a borrowed source, through destroyed() for
    // a deleted one. The type isn't checked, so a custom source that isn't borrowed is deleted
    // too.
    if (isBorrowed(source))
        forgetDataSource(source);
    else
        delete source;
}

void VERadizoDef::removeDataSources(bool keepCustom)
{
    // Iterates over a separate list, because forgetDataSource() erases from m_dataSources during
    // the loop.
    for (VERadizoDataSource *source : orderedDataSources()) {
        const bool foreign = source->dataSourceType() == VERadizoDataSource::Custom || source->isUseApiOnly() || isBorrowed(source);
        if (keepCustom && foreign)
            continue;
        // With keepCustom, the remaining sources are deleted only if m_deleteDataSources is set.
        // Without it the flag has no effect: borrowed sources are forgotten and the others
        // deleted, custom ones included.
        if (isBorrowed(source) || (keepCustom && !m_deleteDataSources))
            forgetDataSource(source);
        else
            delete source;
    }
}

QStringList VERadizoDef::dataSourceIdList() const
{
    QStringList ids;
    for (VERadizoDataSource *source : orderedDataSources()) {
        if (source->isEnabled())
            ids.append(source->id());
    }
    return ids;
}

QStringList VERadizoDef::dataSourceIdList(VERadizoDataSource::OpenRoles role) const
{
    QStringList ids;
    for (VERadizoDataSource *source : orderedDataSources()) {
        // Unlike the list above, this one includes disabled sources.
        if (source->openRole() == role)
            ids.append(source->id());
    }
    return ids;
}

void VERadizoDef::setDataSourceFactory(VERadizoDataSourceFactory *factory)
{
    m_dataSourceFactory = factory ? factory : &m_dummyDataSourcefactory;
}

void VERadizoDef::addGraphItemRenderer(VERadizoGraphRenderer *renderer)
{
    m_itemRenderers.insert(renderer->id(), renderer);
}

void VERadizoDef::addGraphItemRenderers(QList<VERadizoGraphRenderer *> const &renderers)
{
    for (VERadizoGraphRenderer *renderer : renderers)
        addGraphItemRenderer(renderer);
}
