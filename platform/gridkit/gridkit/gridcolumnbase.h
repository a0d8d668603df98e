#pragma once
#include "gridtypes.h"
#include <QIcon>
#include <functional>
#include <memory>

class QAbstractItemDelegate;

namespace GridKit {

class GridViewBase;

// Access to the values of a column.
class GridModelDataBinding
{
public:
    GridModelDataBinding(GridViewBase *view, int column) : m_view(view), m_column(column) {}

    int column() const { return m_column; }
    int displayRole() const { return Qt::DisplayRole; }
    QVariant getValue(int row, int role) const;
    int supportedSummaryTypes() const { return m_supportedSummaryTypes; }    // types that the column's menu offers
    void setSupportedSummaryTypes(int types) { m_supportedSummaryTypes = types; }

private:
    friend class GridViewBase;                            // changes m_column when columns are added or removed
    GridViewBase *m_view;
    int m_column;
    int m_supportedSummaryTypes = AllSummaries;
};

// Creates the editors of the types DateEditor and DateTimeEditor for all grids and their filters, if an application has
// some that read typed dates better than Qt's. Their user property must be the value.
using DateEditorMaker = QWidget *(*)(int type, QWidget *parent);
void setDateEditorMaker(DateEditorMaker maker);

// How the cells of a column are edited and written as texts.
class GridEditorRepository
{
public:
    virtual ~GridEditorRepository() = default;

    int editorActivationPolicy() const { return m_policy; }
    void setEditorActivationPolicy(int activations) { m_policy = activations; }
    bool autoSelect() const { return m_autoSelect; }      // an editor opens with its text selected
    void setAutoSelect(bool select) { m_autoSelect = select; }
    void setEditorPreparer(std::function<void(QWidget *)> prepare) { m_prepare = std::move(prepare); }
    void prepareEditor(QWidget *editor) const             // called for the grid's own editors when they contain their value
    {
        if (m_prepare)
            m_prepare(editor);
    }
    virtual QAbstractItemDelegate *delegate() const { return nullptr; }
    virtual QString valueToText(QVariant const &value) const;

private:
    int m_policy = DefaultActivation;
    bool m_autoSelect = true;
    std::function<void(QWidget *)> m_prepare;
};

// Repository of the type DelegateEditor. Its delegate edits the cells, and paints them over their background.
class GridDelegateAdapterEditorRepository : public GridEditorRepository
{
public:
    GridDelegateAdapterEditorRepository();
    ~GridDelegateAdapterEditorRepository() override;

    void setDelegate(QAbstractItemDelegate *delegate);    // takes ownership
    QAbstractItemDelegate *delegate() const override { return m_delegate.get(); }
    QString valueToText(QVariant const &value) const override;               // the text that the delegate shows

private:
    std::unique_ptr<QAbstractItemDelegate> m_delegate;
};

// Base of columns and bands. The view owns them.
class GridTitle
{
public:
    int width() const { return m_width; }
    void setWidth(int width);                             // kept between 8 and 4,000 pixels
    int visualIndex() const { return m_visualIndex; }
    bool isVisible() const { return m_visible; }
    void setVisible(bool visible) { set(m_visible, visible); }
    Qt::Alignment textAlignment() const { return m_textAlignment; }
    void setTextAlignment(Qt::Alignment alignment) { set(m_textAlignment, alignment); }
    Qt::TextElideMode textElideMode() const { return m_textElideMode; }
    void setTextElideMode(Qt::TextElideMode mode) { set(m_textElideMode, mode); }
    QIcon icon() const { return m_icon; }
    void setIcon(QIcon const &icon) { set(m_icon, icon); }
    int iconApperance() const { return m_iconApperance; }
    void setIconApperance(int apperance) { set(m_iconApperance, apperance); }
    int bandIndex() const { return m_bandIndex; }         // index of the band above; -1: none

protected:
    GridTitle(GridViewBase *view, int visualIndex) : m_view(view), m_visualIndex(visualIndex) {}
    ~GridTitle() = default;

    template <typename T> void set(T &member, T const &value)
    {
        member = value;
        changed();
    }
    void changed();

    GridViewBase *m_view;
    int m_bandIndex = -1;

private:
    friend class GridViewBase;                            // keeps m_visualIndex unique and without gaps
    int m_visualIndex;
    int m_width = 100;
    int m_iconApperance = IconHidden;
    bool m_visible = true;
    Qt::Alignment m_textAlignment = Qt::AlignLeft | Qt::AlignVCenter;
    Qt::TextElideMode m_textElideMode = Qt::ElideRight;
    QIcon m_icon;
};

// A title above columns or above other bands. It is as wide as these together, but at least as wide as width().
class GridTableBand : public GridTitle
{
public:
    GridTableBand(GridViewBase *view, int index, QString const &caption);

    int index() const { return m_index; }
    QString caption() const { return m_caption; }
    void setVisualIndex(int place);
    void setBandIndex(int parent);                        // ignored if there is no such band, or it lies below this one

private:
    int m_index;
    QString m_caption;
};

class GridColumnBase : public GridTitle
{
public:
    GridColumnBase(GridViewBase *view, int column, int visualIndex);

    int index() const { return m_binding.column(); }
    QString caption() const;
    GridModelDataBinding *dataBinding() { return &m_binding; }
    GridModelDataBinding const *dataBinding() const { return &m_binding; }

    void setVisualIndex(int place);                       // moves the other columns; ignored if out of range
    int fixedKind() const { return m_fixedKind; }
    void setFixedKind(int kind) { set(m_fixedKind, kind); }
    void setBandIndex(int band);                          // ignored if there is no such band
    int rowIndex() const { return m_rowIndex; }           // line inside a record where the column begins
    void setRowIndex(int line);
    int rowSpan() const { return m_rowSpan; }
    void setRowSpan(int lines);

    // Changes of these values may need a pass over all records: see GridModelController.
    int sortOrder() const;
    void setSortOrder(int order);                         // changes the column's rule, or adds one behind the others
    int groupIndex() const;                               // place among the grouped columns; -1: not grouped
    void setGroupIndex(int place);
    int footerSummary() const;
    void setFooterSummary(int type);
    int defaultGroupSummary() const;
    void setDefaultGroupSummary(int type);

    int editorType() const { return m_editorType; }
    void setEditorType(int type);                         // another type: creates a new repository
    GridEditorRepository *editorRepository() const { return m_repository.get(); }
    bool holdsPictures() const { return m_editorType == PictureEditor || m_editorType == PictureComboBoxEditor; }

private:
    GridModelDataBinding m_binding;
    std::unique_ptr<GridEditorRepository> m_repository;
    int m_editorType = AutoEditor;
    int m_fixedKind = NotFixed;
    int m_rowIndex = 0;
    int m_rowSpan = 1;
};
using GridTableColumnBase = GridColumnBase;
using GridTableColumn = GridColumnBase;
using GridBandedTableColumn = GridColumnBase;

}
