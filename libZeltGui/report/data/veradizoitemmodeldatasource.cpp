/*
 * Presents the rows of an item model as a data source. Nothing is copied: m_recno is a row of the
 * model, and values and headers are read from it on request. Opening and updating share
 * requestRows(), which lets the application refill the model before the remaining rows are
 * fetched. evaluate() has to run before that, because the signal carries the text it stored. The
 * model is held by a QPointer, which becomes null when the model is deleted, so the methods test
 * it each time.
 */
#include "veradizoitemmodeldatasource.h"
#include "report/definition/veradizodata.h"
#include "report/definition/veradizodef.h"
#include "report/evaluation/veradizoevaluator.h"
#include "report/files/veradizoxmlreader.h"
#include "report/files/veradizoxmlwriter.h"

VERadizoItemModelDataSource::VERadizoItemModelDataSource(QObject *parent) : VERadizoDataSource(parent)
{
    setDataSourceType(ItemModel);
    for (int role : {Qt::FontRole, Qt::TextAlignmentRole, Qt::BackgroundRole, Qt::ForegroundRole})
        addAppearanceRole(role);
}

void VERadizoItemModelDataSource::fetchAll(QAbstractItemModel *model)
{
    // Ends as well when a fetch adds no rows, or a model that keeps announcing more would loop
    // forever. A model of 600 rows that fetches 256 at a time grows to 256, 512 and 600.
    for (int before = -1; model && model->canFetchMore({}) && model->rowCount() > before;) {
        before = model->rowCount();
        model->fetchMore({});
    }
}

bool VERadizoItemModelDataSource::read(VERadizoXMLReader *reader)
{
    reader->readAttrib("modelID", m_modelID);
    if (reader->isAttrib("parentID"))
        setParentId(reader->attribToString("parentID"));
    if (reader->isAttrib("useFormatRoles"))
        setUseAppearanceRoles(reader->attribToBool("useFormatRoles"));
    // An unregistered id is still kept in m_modelID, so that checkModel() can name it in its
    // message.
    if (!reader->reportDef()->itemModels().contains(m_modelID))
        return false;
    m_model = reader->reportDef()->itemModels().value(m_modelID);
    return true;
}

bool VERadizoItemModelDataSource::write(VERadizoXMLWriter *writer)
{
    writer->writeAttribute("modelID", m_modelID);
    writer->writeIfSet("useFormatRoles", useAppearanceRoles());
    return true;
}

void VERadizoItemModelDataSource::evaluate(VERadizoEvaluator *evaluator)
{
    // Works on a copy, so the specification keeps its expressions and can be evaluated again for
    // another record.
    QString specification = specText();
    evaluator->evaluate(specification, VERadizoItem::DataSource);
    m_evaluatedSpecification = specification;
}

bool VERadizoItemModelDataSource::checkModel()
{
    return m_model || fail(tr("Item model not found. Data source ID: %1 Model ID: %2").arg(id(), m_modelID));
}

void VERadizoItemModelDataSource::requestRows()
{
    VERadizoDataSource::update();
    // Slots connected directly run before emit returns. Fetching must come afterwards, or rows
    // that a slot has just put into the model could be missed.
    emit updateRequest(id(), m_evaluatedSpecification);
    fetchAll(m_model);
}

bool VERadizoItemModelDataSource::open()
{
    if (!checkModel())
        return false;
    // The position and the opened state are set before the signals go out. A model without rows
    // opens too, and isValid() is then false.
    m_recno = 0;
    setOpened(true);
    requestRows();
    return true;
}

bool VERadizoItemModelDataSource::update()
{
    requestRows();
    // The old position may not fit the refilled model, so reading starts over at row 0.
    first();
    return true;
}

bool VERadizoItemModelDataSource::close()
{
    setOpened(false);
    flagEnd() = false;
    return checkModel();
}

bool VERadizoItemModelDataSource::first()
{
    if (!checkModel())
        return false;
    flagEnd() = false;
    m_recno = 0;
    return true;
}

bool VERadizoItemModelDataSource::last()
{
    if (!checkModel())
        return false;
    flagBegin() = false;
    // In an empty model this gives -1, so isValid() is false although the call succeeds.
    m_recno = m_model->rowCount() - 1;
    return true;
}

bool VERadizoItemModelDataSource::seek(int row)
{
    // On failure the current row stays as it was.
    if (!m_model || row >= m_model->rowCount())
        return false;
    m_recno = row;
    return true;
}

QVariant VERadizoItemModelDataSource::header(int column, int role) const
{
    return m_model ? m_model->headerData(column, Qt::Horizontal, role) : QVariant();
}

QVariant VERadizoItemModelDataSource::value(QString const &column, bool *ok, int role) const
{
    return value(columnIndexByName(column), ok, role);
}

QVariant VERadizoItemModelDataSource::value(int column, bool *ok, int role) const
{
    // `ok` tells only whether the cell exists. Header roles are answered even without a current
    // row, so column titles can be read from an empty model.
    const QModelIndex cell = m_model ? m_model->index(m_recno, column) : QModelIndex();
    if (ok)
        *ok = cell.isValid();
    switch (role) {
    case HeaderToolTip:
        return header(column, Qt::ToolTipRole);
    case HeaderDisplay:
        return header(column, Qt::DisplayRole);
    case HeaderUser:
        return header(column, Qt::UserRole);
    case HeaderDecoration:
        return header(column, Qt::DecorationRole);
    case HeaderEdit: {
        const QVariant name = header(column, Qt::EditRole);
        // Without a name in the header, the current cell's user role is the substitute, so this
        // result can depend on the row.
        return name.isNull() ? cell.data(Qt::UserRole) : name;
    }
    default:
        // A negative role is not one of Qt's, so the cell is asked for its edit value instead.
        return cell.data(role < 0 ? Qt::EditRole : role);
    }
}

QString VERadizoItemModelDataSource::columnTitle(int column) const
{
    return VERadizoData::plainText(header(column, Qt::DisplayRole));
}

int VERadizoItemModelDataSource::decimals(int column) const
{
    if (header(column, TextIsNumberRole) == QVariant(true))
        return TextIsNumber;
    const QVariant told = header(column, DecimalsRole);
    // Only a real int counts: 2 gives 2, while the text "2" or a double gives -1.
    return told.userType() == QMetaType::Int ? told.toInt() : -1;
}

QString VERadizoItemModelDataSource::rowTitle(int row) const
{
    return m_model ? VERadizoData::plainText(m_model->headerData(row, Qt::Vertical)) : QString();
}

int VERadizoItemModelDataSource::columnIndexByName(QString const &name) const
{
    if (!m_model)
        return -1;
    // Drops everything from the first colon, so "price:x" becomes "price". Without a colon
    // indexOf() returns -1, for which left() returns the whole name. A column of that name takes
    // precedence over a number in the name.
    const QString bare = name.left(name.indexOf(QLatin1Char(':')));
    const int column = VERadizoDataSource::columnIndexByName(bare);
    return column >= 0 ? column : columnNumberInName(bare);
}
