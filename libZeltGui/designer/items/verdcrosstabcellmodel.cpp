/*
 * Serves cell formats as an editable table, driven by a list with a pair of read and write
 * functions for each column. data() and setData() check role and row, take the pair for the column
 * and run it on the cell of that row. Reading turns a member into the value that an editor shows,
 * and writing turns it back. The name of a row is the exception: it comes from cellName() and
 * can't be written. A further column needs an entry at the same position in Column and in
 * properties[].
 */
#include "verdcrosstabcellmodel.h"
#include "designer/pickers/verdenumdata.h"
#include "designer/verdbinding.h"

namespace CrossTabColumns {
namespace {

using Cell = VERadizoCrossTabItemCell;
using In = Cell const &;
using Out = Cell &;
using Value = QVariant const &;

// These are plain function pointers, so the lambdas assigned to them can't capture anything. What
// differs between columns goes into template arguments instead.
struct Property {
    QVariant (*read)(In);
    void (*write)(Out, Value);
};

// For members that QVariant can hold without conversion. decltype gives a reference for c.*field,
// and decay_t strips it, so that value() gets the bare type of the member.
template<auto field>
constexpr Property plain = {
    [](In c) -> QVariant { return c.*field; },
    [](Out c, Value v) { c.*field = v.value<std::decay_t<decltype(c.*field)>>(); }};

// The horizontal and the vertical part share one member. Writing clears just the bits of the mask
// before it adds the new flag: AlignRight | AlignTop set to the horizontal centre becomes
// AlignHCenter | AlignTop.
template<Qt::AlignmentFlag mask, Qt::Alignment (*flagOf)(int)>
constexpr Property alignment = {
    [](In c) -> QVariant { return VERDEnumData::alignToIndex(c.alignment & mask); },
    [](Out c, Value v) { c.alignment = (c.alignment & ~mask) | flagOf(v.toInt()); }};

template<bool (QFont::*isSet)() const, void (QFont::*set)(bool)>
constexpr Property fontFlag = {
    [](In c) -> QVariant { return (c.font.*isSet)(); },
    [](Out c, Value v) { (c.font.*set)(v.toBool()); }};

// Reading gives the number of the pen style and writing takes an index, so indexToPenStyle() must
// keep to the order of Qt::PenStyle.
template<Cell::BorderPos pos>
constexpr Property style = {
    [](In c) -> QVariant { return int(c.borders[pos].pen.style()); },
    [](Out c, Value v) { c.borders[pos].pen.setStyle(VERDEnumData::indexToPenStyle(v.toInt())); }};

// The width is a member of the border itself; the pen's own width isn't touched.
template<Cell::BorderPos pos>
constexpr Property width = {
    [](In c) -> QVariant { return c.borders[pos].lineWidth; },
    [](Out c, Value v) { c.borders[pos].lineWidth = v.toDouble(); }};

template<Cell::BorderPos pos>
constexpr Property color = {
    [](In c) -> QVariant { return c.borders[pos].pen.color().name(); },
    [](Out c, Value v) { c.borders[pos].pen.setColor(QColor(v.toString())); }};

template<Cell::BorderPos pos>
constexpr Property enabled = {
    [](In c) -> QVariant { return c.borders[pos].enabled; },
    [](Out c, Value v) { c.borders[pos].enabled = v.toBool(); }};

// The dialog's combo box has no times. Its index 4 means Boolean.
constexpr Property dataType = {
    [](In c) -> QVariant { return c.dataType < VERadizoData::Time ? c.dataType : c.dataType == VERadizoData::Boolean ? 4 : -1; },
    [](Out c, Value v) { c.dataType = v.toInt() == 4 ? VERadizoData::Boolean : VERDEnumData::indexToDataType(v.toInt()); }};

// Reading gives an invalid QVariant and writing does nothing. It fills the columns without a
// property, and at() returns it for a column out of range, so callers needn't test for a missing
// entry.
constexpr Property none = {[](In) { return QVariant(); }, [](Out, Value) { }};

// In the order of VERDCrossTabCellModel::Column.
const Property properties[] = {
    none,
    alignment<Qt::AlignHorizontal_Mask, VERDEnumData::indexToAlignH>,
    alignment<Qt::AlignVertical_Mask, VERDEnumData::indexToAlignV>,
    {[](In c) -> QVariant { return c.font.family(); }, [](Out c, Value v) { c.font.setFamily(v.toString()); }},
    {[](In c) -> QVariant { return c.font.pointSize(); }, [](Out c, Value v) { c.font.setPointSize(v.toInt()); }},
    fontFlag<&QFont::bold, &QFont::setBold>,
    fontFlag<&QFont::italic, &QFont::setItalic>,
    fontFlag<&QFont::underline, &QFont::setUnderline>,
    {[](In c) -> QVariant { return c.foreColor.name(); }, [](Out c, Value v) { c.foreColor = QColor(v.toString()); }},
    {[](In c) -> QVariant { return c.brush.color().name(); }, [](Out c, Value v) { c.brush.setColor(QColor(v.toString())); }},
    {[](In c) -> QVariant { return int(c.brush.style()); },
     [](Out c, Value v) { c.brush.setStyle(VERDEnumData::indexToBrushStyle(v.toInt())); }},
    plain<&Cell::bgMode>,
    plain<&Cell::formatString>,
    none,
    plain<&Cell::fieldWidth>,
    {[](In c) -> QVariant { return QString(QLatin1Char(c.format)); },
     [](Out c, Value v) { c.format = VERDBinding::formatCharacter(v.toString(), c.format); }},
    plain<&Cell::precision>,
    plain<&Cell::blankIfZero>,
    plain<&Cell::localized>,
    plain<&Cell::formatting>,
    {[](In c) -> QVariant { return QString(c.fillChar); },
     [](Out c, Value v) { c.fillChar = VERDBinding::fillCharacter(v.toString(), c.fillChar); }},
    dataType,
    plain<&Cell::text>,
    style<Cell::Top>,    width<Cell::Top>,    color<Cell::Top>,    enabled<Cell::Top>,
    style<Cell::Right>,  width<Cell::Right>,  color<Cell::Right>,  enabled<Cell::Right>,
    style<Cell::Bottom>, width<Cell::Bottom>, color<Cell::Bottom>, enabled<Cell::Bottom>,
    style<Cell::Left>,   width<Cell::Left>,   color<Cell::Left>,   enabled<Cell::Left>,
    plain<&Cell::rotation>,
};
// Finds a missing or surplus entry, but not two swapped ones. TopBorder is 23, and four properties
// for each side lead to 27, 31, 35 and, for Rotation, 39, which makes 40 columns. BottomBorder +
// BorderColor is 33, the entry color<Cell::Bottom>.
static_assert(std::size(properties) == VERDCrossTabCellModel::ColumnCount);

Property const &at(int column)
{
    return column >= 0 && column < int(std::size(properties)) ? properties[column] : none;
}

}
}

VERDCrossTabCellModel::VERDCrossTabCellModel(QObject *parent) : QAbstractItemModel(parent)
{
    // The row number is the cell type, so row 4 holds the format of data cells. setCell() later
    // replaces the whole cell, including this type.
    for (size_t row = 0; row < m_cells.size(); ++row)
        m_cells[row].cellType = VERadizoCrossTabItemCell::CellType(row);
}

QString VERDCrossTabCellModel::cellName(int cellType)
{
    // The order must match CellType, as the rows do. The list is built on each call, so tr() uses
    // the current language. A number outside the list gives an empty string.
    const QStringList names = {tr("Corner header"),         tr("Column header"),       tr("Side summary header"),
                               tr("Row header"),            tr("Data"),                tr("Side summary data"),
                               tr("Bottom summary header"), tr("Bottom summary data"), tr("Cross summary data")};
    return names.value(cellType);
}

// An invalid index has row -1 and is refused. The column isn't tested here, since at() accepts any
// number.
bool VERDCrossTabCellModel::serves(QModelIndex const &index, int role) const
{
    return (role == Qt::DisplayRole || role == Qt::EditRole) && index.row() >= 0 && index.row() < rowCount();
}

QVariant VERDCrossTabCellModel::data(QModelIndex const &index, int role) const
{
    if (!serves(index, role))
        return {};
    // m_cells isn't range-checked here, so the test by serves() must come first.
    return index.column() == Name ? cellName(index.row()) : CrossTabColumns::at(index.column()).read(m_cells[index.row()]);
}

bool VERDCrossTabCellModel::setData(QModelIndex const &index, QVariant const &value, int role)
{
    if (!serves(index, role))
        return false;
    CrossTabColumns::at(index.column()).write(m_cells[index.row()], value);
    // Tells that role and row were accepted. It is also true for Name and Unused, where nothing
    // was written.
    return true;
}
