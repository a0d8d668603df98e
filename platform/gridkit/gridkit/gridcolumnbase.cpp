/*
 * Keeps the settings of columns and bands, and writes cell values as texts. Settings of the layout
 * are stored in the title itself, and storing one invalidates the view. Sort order, group place
 * and sums are rules of the model controller, which the methods here read and change by column
 * number. Moves are left to the view, since they concern the other titles as well.
 */
#include "gridcolumnbase.h"
#include "grid.h"
#include "gridmodelcontroller.h"
#include "gridviewbase.h"
#include <QDateTime>
#include <QStyledItemDelegate>

namespace GridKit {

// Limits for values from layout files: a damaged one could make records of millions of pixels.
constexpr int NarrowestTitle = 8, WidestTitle = 4000, MostLines = 20;

QVariant GridModelDataBinding::getValue(int row, int role) const
{
    QAbstractItemModel const *model = m_view->model();
    return model ? model->data(model->index(row, m_column), role) : QVariant();
}

QString GridEditorRepository::valueToText(QVariant const &value) const
{
    const QLocale locale;
    switch (value.userType()) {
    // Fifteen significant digits hide the binary remainder of a double: 0.1 + 0.2 appears as 0.3,
    // not as 0.30000000000000004.
    case QMetaType::Double: return locale.toString(value.toDouble(), 'g', 15);
    case QMetaType::QDate: return locale.toString(value.toDate(), QLocale::ShortFormat);
    case QMetaType::QTime: return locale.toString(value.toTime(), QLocale::ShortFormat);
    case QMetaType::QDateTime: return locale.toString(value.toDateTime(), QLocale::ShortFormat);
    case QMetaType::Bool: return value.toBool() ? Grid::tr("Sí") : Grid::tr("No");
    default: return value.toString();
    }
}

// Defined here because the header only declares QAbstractItemDelegate, and the unique_ptr needs
// the complete type to delete it.
GridDelegateAdapterEditorRepository::GridDelegateAdapterEditorRepository() = default;
GridDelegateAdapterEditorRepository::~GridDelegateAdapterEditorRepository() = default;
// The previous delegate is deleted at once, so no editor of its making should still be open.
void GridDelegateAdapterEditorRepository::setDelegate(QAbstractItemDelegate *delegate) { m_delegate.reset(delegate); }

QString GridDelegateAdapterEditorRepository::valueToText(QVariant const &value) const
{
    // The cast gives null both for a missing delegate and for one that is no QStyledItemDelegate;
    // the general text is used then.
    auto const *styled = qobject_cast<QStyledItemDelegate *>(delegate());
    return styled ? styled->displayText(value, QLocale()) : GridEditorRepository::valueToText(value);
}

// A width of 0 becomes 8, and 9,000 becomes 4,000.
void GridTitle::setWidth(int width) { set(m_width, qBound(NarrowestTitle, width, WidestTitle)); }
void GridTitle::changed() { m_view->invalidate(); }

// --- Bands -------------------------------------------------------------------------------------------------------------

GridTableBand::GridTableBand(GridViewBase *view, int index, QString const &caption)
    : GridTitle(view, index), m_index(index), m_caption(caption)
{
    // This already calls invalidate() on the view, which must therefore be able to take the call
    // while the band is still being constructed.
    setTextAlignment(Qt::AlignCenter);
}

void GridTableBand::setVisualIndex(int place) { m_view->moveBand(this, place); }

void GridTableBand::setBandIndex(int parent)
{
    if (parent != -1 && !m_view->getBand(parent))
        return;
    // Walks up from the new parent. Meeting this band would close a circle: if band 2 lies in band
    // 1, moving band 1 into band 2 visits 2, then 1, and stops. Without circles the walk always
    // ends at -1, and the layout, which starts there, reaches every band.
    for (int above = parent; above != -1; above = m_view->getBand(above)->bandIndex()) {
        if (above == m_index)
            return;
    }
    set(m_bandIndex, parent);
}

// --- Columns -----------------------------------------------------------------------------------------------------------

GridColumnBase::GridColumnBase(GridViewBase *view, int column, int visualIndex)
    : GridTitle(view, visualIndex), m_binding(view, column), m_repository(new GridEditorRepository)
{
}

QString GridColumnBase::caption() const { return m_view->model()->headerData(index(), Qt::Horizontal).toString(); }
void GridColumnBase::setVisualIndex(int place) { m_view->moveColumn(this, place); }
// With a first line of up to 20 and a span of up to 20, a record has at most 40 lines.
void GridColumnBase::setRowIndex(int line) { set(m_rowIndex, qBound(0, line, MostLines)); }
void GridColumnBase::setRowSpan(int lines) { set(m_rowSpan, qBound(1, lines, MostLines)); }

void GridColumnBase::setBandIndex(int band)
{
    // Nothing can lie below a column, so no search for circles is needed as for bands. -1 takes
    // the column out of its band.
    if (band == -1 || m_view->getBand(band))
        set(m_bandIndex, band);
}

int GridColumnBase::sortOrder() const { return m_view->modelController()->sortRules().orderOf(index()); }
int GridColumnBase::groupIndex() const { return m_view->modelController()->rulesOf(index()).groupIndex; }
int GridColumnBase::footerSummary() const { return m_view->modelController()->rulesOf(index()).footerSummary; }
int GridColumnBase::defaultGroupSummary() const { return m_view->modelController()->rulesOf(index()).groupSummary; }

void GridColumnBase::setSortOrder(int order)
{
    // Changes a copy and hands it back whole, so that the controller gets the complete new order
    // in one call.
    GridSortRules rules = m_view->modelController()->sortRules();
    rules.setOrder(index(), order);
    m_view->modelController()->setSortRules(rules);
}

void GridColumnBase::setGroupIndex(int place)
{
    // Every negative place means "not grouped". Setting the present place again ends below without
    // a signal.
    place = qMax(place, -1);
    if (place == groupIndex())
        return;
    // The signal comes before the change, also when grouping is removed. The arguments live on the
    // stack, so receivers must not keep the pointer.
    ColumnGroupArgs args {this};
    emit m_view->startGrouping(&args);
    m_view->modelController()->setRule(index(), &GridColumnRules::groupIndex, place);
}

void GridColumnBase::setFooterSummary(int type) { m_view->modelController()->setRule(index(), &GridColumnRules::footerSummary, type); }
void GridColumnBase::setDefaultGroupSummary(int type) { m_view->modelController()->setRule(index(), &GridColumnRules::groupSummary, type); }

void GridColumnBase::setEditorType(int type)
{
    if (type == m_editorType)
        return;
    // Must come first: the open editor may belong to the delegate that the next line deletes with
    // its repository.
    m_view->closeEditor();
    // Activation policy, text selection and preparer go with the old repository, so set them after
    // the type. A new delegate repository has no delegate until setDelegate() is called.
    m_repository.reset(type == DelegateEditor ? new GridDelegateAdapterEditorRepository : new GridEditorRepository);
    set(m_editorType, type);
}

}
