// Layout files. There is no white space between the elements. Below GridStorage all attributes are numbers:
//
//   GridStorage type="layout" version="1.2"
//     Bands      Band id bid width visual + common          (only a banded view)
//     Columns    Column id + common + key                   (only when the model names its columns)
//                  TabularData visual width sortOrder group + sortPlace       (only of a sorted column)
//                  BandedData bid rindex rspan              (only a banded view)
//     Misc       Options groupsHeader footerSummary groupSummary
//
//   common: iconApperance textAlignment textElideMode visible
#include "ficheros.h"
#include "grid.h"
#include "gridmodelcontroller.h"
#include "gridviewbase.h"
#include <QXmlStreamReader>
#include <QXmlStreamWriter>
#include <map>

namespace GridKit {
namespace {

// Returns a checksum of the column's name, which finds the column even if others were
// added or removed before it. -1: no name.
int keyOf(GridViewBase const &view, int column)
{
    // The checksum has 16 bits, so a named column gives 0 to 65535 and cannot be mistaken for the
    // -1 of a column without a name.
    const QByteArray name = view.model()->headerData(column, Qt::Horizontal, ColumnNameRole).toString().toUtf8();
    return name.isEmpty() ? -1 : qChecksum(name.constData(), uint(name.size()));
}

// Writes the view's layout in one pass. The elements come in the order in which LayoutReader asks
// for them, since the reader does not search: moving or adding an element here needs the same
// change there.
class LayoutWriter
{
public:
    explicit LayoutWriter(QIODevice *device) : m_xml(device) {}

    bool write(GridViewBase const &view, bool banded)
    {
        m_xml.writeStartDocument();
        // Has to come before the first element, so that the namespace is declared on GridStorage
        // and holds for all that it contains.
        m_xml.writeNamespace(m_namespace, QStringLiteral("GridKit"));
        begin("GridStorage");
        m_xml.writeAttribute(QStringLiteral("type"), QStringLiteral("layout"));
        m_xml.writeAttribute(QStringLiteral("version"), QStringLiteral("1.2"));
        if (banded)
            writeBands(view);
        begin("Columns");
        // writeColumn looks up each column's place in these rules, so they are fetched before the
        // loop.
        m_sorting = view.modelController()->sortRules();
        for (GridColumnBase const *column : view.columnsByPlace())
            writeColumn(*column, keyOf(view, column->index()), banded);
        end();
        begin("Misc");
        GridTableViewOptions const &options = view.options();
        begin("Options", {{"groupsHeader", options.groupsHeader()}, {"footerSummary", options.footerSummaryVisible()},
                          {"groupSummary", options.groupSummaryPlace()}});
        // Options, Misc and GridStorage are still open here; writeEndDocument closes them all.
        m_xml.writeEndDocument();
        return !m_xml.hasError();
    }

private:
    using Attributes = std::initializer_list<std::pair<char const *, int>>;

    // Adds to the start tag that is still open, so it works only after begin() and before the next
    // child or end(). Truth values are written as 0 or 1.
    void add(Attributes attributes)
    {
        for (auto const &[name, value] : attributes)
            m_xml.writeAttribute(QLatin1String(name), QString::number(value));
    }
    // Leaves the element open: its children follow, and end() closes it.
    void begin(char const *name, Attributes attributes = {})
    {
        m_xml.writeStartElement(m_namespace, QLatin1String(name));
        add(attributes);
    }
    void end() { m_xml.writeEndElement(); }
    void addCommon(GridTitle const &title)
    {
        add({{"iconApperance", title.iconApperance()}, {"textAlignment", int(title.textAlignment())},
             {"textElideMode", title.textElideMode()}, {"visible", title.isVisible()}});
    }
    void writeBands(GridViewBase const &view)
    {
        begin("Bands");
        for (GridTableBand const *band : view.bandsByPlace()) {
            begin("Band", {{"id", band->index()}, {"bid", band->bandIndex()}, {"width", band->width()}, {"visual", band->visualIndex()}});
            addCommon(*band);
            end();
        }
        end();
    }
    void writeColumn(GridColumnBase const &column, int key, bool banded)
    {
        begin("Column", {{"id", column.index()}});
        addCommon(column);
        // 0 is a valid checksum, hence the comparison with 0 instead of a plain truth test.
        if (key >= 0)
            add({{"key", key}});
        begin("TabularData", {{"visual", column.visualIndex()}, {"width", column.width()}, {"sortOrder", column.sortOrder()},
                              {"group", column.groupIndex()}});
        // The place is the position in the list of rules. If the view sorts by column 4 and then
        // by column 2, column 4 gets sortPlace 0 and column 2 gets 1; a column without a rule gets
        // no such attribute.
        for (int place = 0; place < m_sorting.count(); place++) {
            if (m_sorting[size_t(place)].column == column.index())
                add({{"sortPlace", place}});
        }
        end();
        if (banded) {
            begin("BandedData", {{"bid", column.bandIndex()}, {"rindex", column.rowIndex()}, {"rspan", column.rowSpan()}});
            end();
        }
        end();
    }

    const QString m_namespace = QStringLiteral("urn:zelt:gridkit:layout");
    QXmlStreamWriter m_xml;
    GridSortRules m_sorting;
};

// Reads a layout file; fails at the first unexpected element. A missing attribute leaves its value unchanged.
class LayoutReader
{
public:
    LayoutReader(QIODevice *device, GridViewBase &view, bool banded) : m_xml(device), m_view(view), m_banded(banded) {}

    // Most values go to the view as soon as they are read, so after a false result the view may
    // hold part of the file. The sorting alone is collected first and set after the last column.
    bool read()
    {
        if (m_xml.readNext() != QXmlStreamReader::StartDocument || !begins("GridStorage") || text("type") != QLatin1String("layout"))
            return false;
        // Both versions take the same path; what an older file lacks is covered by the defaults
        // given to number().
        if (text("version") != QLatin1String("1.1") && text("version") != QLatin1String("1.2"))
            return false;
        // The operands run from left to right and each one moves the reader on, so their order is
        // the order of the file. The two ends() belong to Misc and GridStorage, as readOptions()
        // has already consumed the end of Options.
        return (!m_banded || readList("Bands", "Band", &LayoutReader::readBand)) && readList("Columns", "Column", &LayoutReader::readColumn)
            && sorts() && begins("Misc") && readOptions() && ends() && ends() && m_xml.readNext() == QXmlStreamReader::EndDocument;
    }

private:
    // Consumes one token even when it returns false. White space between elements would arrive as
    // a token of its own and fail here. The name is compared without its namespace prefix.
    bool begins(char const *name) { return m_xml.readNext() == QXmlStreamReader::StartElement && m_xml.name() == QLatin1String(name); }
    bool ends() { return m_xml.readNext() == QXmlStreamReader::EndElement; }
    QString text(char const *name) const { return m_xml.attributes().value(QLatin1String(name)).toString(); }
    // Reads from the element that was opened last, so all attributes of an element must be fetched
    // before begins() or ends() moves on. Text that is not a number gives 0, not the other value.
    int number(char const *name, int otherwise) const
    {
        return m_xml.attributes().hasAttribute(QLatin1String(name)) ? text(name).toInt() : otherwise;
    }

    // Reads a list of any length, including an empty one; readItem starts with the item's start
    // tag as the current token and must consume its end tag.
    bool readList(char const *list, char const *item, bool (LayoutReader::*readItem)())
    {
        if (!begins(list))
            return false;
        while (begins(item)) {
            if (!(this->*readItem)())
                return false;
        }
        // The begins() that ended the loop has already consumed the token after the last item. It
        // must be the end tag of the list; calling ends() here would skip one token too many.
        return m_xml.isEndElement();
    }
    void readCommon(GridTitle &title)
    {
        title.setIconApperance(number("iconApperance", title.iconApperance()));
        // The mask drops bits that are no alignment, such as text flags in a damaged number.
        title.setTextAlignment(Qt::Alignment(number("textAlignment", int(title.textAlignment())))
                               & (Qt::AlignHorizontal_Mask | Qt::AlignVertical_Mask));
        // Keeps the number inside the enumeration: with ElideLeft at 0 and ElideNone at 3, a 7 in
        // the file becomes 3.
        title.setTextElideMode(Qt::TextElideMode(qBound<int>(Qt::ElideLeft, number("textElideMode", title.textElideMode()), Qt::ElideNone)));
        title.setVisible(number("visible", title.isVisible()));
    }
    bool readBand()
    {
        GridTableBand *band = m_view.getBand(number("id", -1));
        // Bands have no key to search by, so an unknown one ends the reading.
        if (!band)
            return false;
        band->setBandIndex(number("bid", band->bandIndex()));
        band->setWidth(number("width", band->width()));
        band->setVisualIndex(number("visual", band->visualIndex()));
        readCommon(*band);
        return ends();
    }
    // Returns the column with that key, wherever it is now; null if there is none.
    GridColumnBase *namedColumn(int id, int key) const
    {
        // The old place is tried first, which is quick and also settles the case of two names with
        // the same checksum. If a column saved with id 3 now stands at 4, the test fails for 3 and
        // the loop finds it at 4. Call this only with a key of 0 or more, because -1 would match
        // any column without a name.
        if (keyOf(m_view, id) == key)
            return m_view.getColumn(id);
        for (int i = 0; i < m_view.columnCount(); i++) {
            if (keyOf(m_view, i) == key)
                return m_view.getColumn(i);
        }
        return nullptr;
    }
    bool readColumn()
    {
        const int id = number("id", -1), key = number("key", -1);
        GridColumnBase *column = key < 0 ? m_view.getColumn(id) : namedColumn(id, key);
        // The model no longer has this named column. Its whole element is skipped, children and
        // end tag included, so that readList() can go on with the next one; without a key an
        // unknown column is an error.
        if (!column && key >= 0) {
            m_xml.skipCurrentElement();
            return true;
        }
        if (!column)
            return false;
        // These attributes belong to Column and are gone once TabularData has begun.
        readCommon(*column);
        if (!begins("TabularData"))
            return false;
        column->setVisualIndex(number("visual", column->visualIndex()));
        column->setWidth(number("width", column->width()));
        // Uses the column's present index, which may differ from the id in the file. Equal places
        // keep the order of insertion in a multimap, so columns that all have 0 stay in file
        // order.
        m_sorting.insert({number("sortPlace", 0), {column->index(), number("sortOrder", column->sortOrder())}});
        // -1 stands for not grouped. In a view of six columns -1 to 5 are accepted; any other
        // number leaves the grouping as it is.
        if (const int group = number("group", column->groupIndex()); group >= -1 && group < m_view.columnCount())
            column->setGroupIndex(group);
        // The first ends() closes TabularData, the last one Column.
        return ends() && (!m_banded || readBandedData(*column)) && ends();
    }
    // Older files have no sortPlace: the order of their columns decides which one sorts first.
    bool sorts()
    {
        GridSortRules rules = m_view.modelController()->sortRules();
        // The rules of the columns in the file are cleared before they are set again by place, so
        // the order they had in the view does not matter. Columns that the file does not mention
        // keep their rules. The work is done on a copy, and the controller gets the result in one
        // call.
        for (auto const &[place, rule] : m_sorting)
            rules.setOrder(rule.column, Unsorted);
        for (auto const &[place, rule] : m_sorting)
            rules.setOrder(rule.column, rule.order);
        m_view.modelController()->setSortRules(rules);
        // Cannot fail; the result only lets it stand in the chain of read().
        return true;
    }
    bool readBandedData(GridColumnBase &column)
    {
        if (!begins("BandedData"))
            return false;
        column.setBandIndex(number("bid", column.bandIndex()));
        column.setRowIndex(number("rindex", column.rowIndex()));
        column.setRowSpan(number("rspan", column.rowSpan()));
        return ends();
    }
    bool readOptions()
    {
        if (!begins("Options"))
            return false;
        GridTableViewOptions &options = m_view.options();
        options.setGroupsHeader(number("groupsHeader", options.groupsHeader()));
        options.setFooterSummaryVisible(number("footerSummary", options.footerSummaryVisible()));
        options.setGroupSummaryPlace(number("groupSummary", options.groupSummaryPlace()));
        return ends();
    }

    QXmlStreamReader m_xml;
    GridViewBase &m_view;
    // Must agree with the view that wrote the file: a banded reader insists on Bands and
    // BandedData, and the other one fails as soon as it meets them.
    const bool m_banded;
    std::multimap<int, GridSortRule> m_sorting;           // by sortPlace
};

}

// The device must already be open for writing.
bool Grid::saveLayoutToDevice(QIODevice *device) { return LayoutWriter(device).write(*m_view, m_viewType == BandedTableView); }

bool Grid::saveLayoutToFile(QString const &path, QString *error)
{
    return EscribeFichero(path, [this](QIODevice &device) { return saveLayoutToDevice(&device); }, error);
}

bool Grid::loadLayoutFromDevice(QIODevice *device)
{
    // The many setters of the reader run between beginUpdate() and endUpdate(). The result is kept
    // in a variable so that endUpdate() is also reached after a failed reading.
    m_view->beginUpdate();
    const bool whole = LayoutReader(device, *m_view, m_viewType == BandedTableView).read();
    m_view->endUpdate();
    return whole;
}

bool Grid::loadLayoutFromFile(QString const &path)
{
    QFile file(path);
    // If the file cannot be opened, the view is not touched. The file is closed when it goes out
    // of scope.
    return file.open(QIODevice::ReadOnly) && loadLayoutFromDevice(&file);
}

}
