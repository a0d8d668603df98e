#pragma once
#include <QDockWidget>
#include <QItemDelegate>
#include <QPointer>
#include <QTimer>

class QStandardItem;
class QStandardItemModel;
class VERadizoItem;
class VERDDesignSection;
class VERDDocument;
class VERDMainWindow;

// Dock with the geometry of the current section and the selected item, in millimetres. A change
// takes effect when the user leaves the cell.
class VERDPropertyEditor : public QDockWidget
{
    Q_OBJECT
public:
    enum Row : int { SectionType, SectionHeight, ObjectName, X, Y, X2, Y2, Width, Height, ZValue, RowCount };

    explicit VERDPropertyEditor(VERDMainWindow *parent, Qt::WindowFlags flags = {});

    void setDocument(VERDDocument *document);
    VERDDocument *document() const;
    void setSection(VERDDesignSection *section);
    void setItem(VERadizoItem *item);
    VERadizoItem *item() const { return m_item; }
    bool finishTyping();                                // call this before saving; false: invalid input
    void refreshSoon();                                 // shows the item again after the current event

    // If these functions are called from outside, the values are applied as if the user had typed them.
    void setSectionType(QString const &text) { setValue(SectionType, text); }
    void setSectionHeight(double mm);
    void setItemName(QString const &name) { setValue(ObjectName, name); }
    void setItemPosition(QPointF const &mm) { setPair(X, mm.x(), mm.y()); }
    void setItemPosition2(QPointF const &mm) { setPair(X2, mm.x(), mm.y()); }
    void setItemSize(QSizeF const &mm) { setPair(Width, mm.width(), mm.height()); }
    void setItemZValue(int z) { setValue(ZValue, z); }

    QString displayNumber(double number) const;
    bool isNumericRow(int row) const { return row == SectionHeight || (row >= X && row <= Height); }
    void setSectionPropsEnabled(bool enabled) { enableRows(SectionType, SectionHeight, enabled); }
    void setItemPropsEnabled(bool enabled) { enableRows(ObjectName, ZValue, enabled); }

protected slots:
    void itemChanged(QStandardItem *cell);

private:
    void setupModel();
    void setValue(int row, QVariant const &value);
    void setPair(int firstRow, double first, double second);
    void enableRows(int first, int last, bool enabled);
    void editItem(int row, double value);

    QStandardItemModel *m_model;
    QPointer<VERDDesignSection> m_section;
    QPointer<VERDDocument> m_document;
    VERadizoItem *m_item = nullptr;                     // the document sets it to null before the item is removed
    QTimer m_refresh;
    bool m_updating = false;                            // true: the editor itself fills or applies the cells
};

class VERDPropertyEditorItemDelegate : public QItemDelegate
{
    Q_OBJECT
public:
    explicit VERDPropertyEditorItemDelegate(VERDPropertyEditor *editor) : QItemDelegate(editor) { }

    bool isMetricProperty(int row) const { return row != VERDPropertyEditor::ZValue; }

    void paint(QPainter *painter, QStyleOptionViewItem const &option, QModelIndex const &index) const override;
    QWidget *createEditor(QWidget *parent, QStyleOptionViewItem const &option, QModelIndex const &index) const override;
    void setEditorData(QWidget *editor, QModelIndex const &index) const override;
    void setModelData(QWidget *editor, QAbstractItemModel *model, QModelIndex const &index) const override;

signals:
    void typed() const;

protected:
    void drawDisplay(QPainter *painter, QStyleOptionViewItem const &option, QRect const &rect, QString const &text) const override;
};
