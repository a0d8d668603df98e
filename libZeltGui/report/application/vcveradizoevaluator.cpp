/*
 * Finds the value of a data expression: it works out source, column, function and role, and lets
 * readReference() fetch the value. Expressions that do not concern an item model go to the base
 * class.
 */
#include "vcveradizoevaluator.h"
#include "report/definition/veradizodef.h"
#include "vcveradizoitemmodeldatasource.h"

VCVERadizoEvaluator::VCVERadizoEvaluator(VERadizoDef *def) : VERadizoEvaluator(def)
{
    m_dataAreInert = true;
}

bool VCVERadizoEvaluator::getDataSourceValue(QString const &expression, QVariant &value)
{
    QString text = expression;
    if (text.startsWith(QLatin1String("$P{")))
        evaluate(text, VERadizoItem::Parameter);
    if (text.contains(QLatin1String("$D{")))
        getItemRoleInfo(text);
    // With a source named "orders", "orders.total" is its column "total". In "price * 1.5" the
    // text before the full stop names no source, so the whole is a column of the current source.
    const int dot = text.indexOf(QLatin1Char('.'));
    const VERadizoDataSource *named = dot > 0 && reportDef() ? reportDef()->dataSource(text.left(dot)) : nullptr;
    const VERadizoDataSource *source = named ? named : VERadizoGetCurrentDataSource(director());
    // The base class gets the original expression, not the text changed above.
    if (!source || source->dataSourceType() != VERadizoDataSource::ItemModel || expression.isEmpty() || expression == QLatin1String("%CONST"))
        return VERadizoEvaluator::getDataSourceValue(expression, value);

    Reference reference;
    reference.sourceId = named ? named->id() : QString();
    reference.column = named ? text.mid(dot + 1) : text;
    if (reference.column.endsWith(QLatin1String("()"))
        && arrayToStringList(availableDataSourceFunctions()).contains(reference.column.chopped(2))) {
        reference.function = reference.column;
        reference.functionKind = DataSourceFunction;
    }
    reference.role = getItemRoleInfo(reference.column);
    if (readReference(reference, value))
        return true;
    // Every name is a column here, so only the record can be missing: an order without lines prints blanks, not "N/A".
    value.clear();
    return m_lookupColumn >= 0 && !source->isValid();
}
