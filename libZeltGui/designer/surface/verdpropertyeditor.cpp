/*
 * Fills a two-column table with the geometry of a section and an item, and applies edited cells to
 * them. setSection() and setItem() write the cells; an edit comes back through the model's
 * itemChanged() signal, which changes the section's height directly or passes item values to
 * editItem(), where the document or the scene handles them. Both directions share m_updating, so
 * that filling a cell isn't taken for an edit and applying an edit doesn't refill the table
 * halfway. The delegate supplies the spin boxes, shows numbers in the user's locale and reports
 * typing before the value reaches the model.
 */
#include "verdpropertyeditor.h"
#include "designer/verddocument.h"
#include "designer/verdmainwindow.h"
#include "editornumero.h"
#include "report/files/veradizoutils.h"
#include "report/items/veradizolineitem.h"
#include "verddesignsection.h"
#include "verdsectionscene.h"
#include <QHeaderView>
#include <QScopedValueRollback>
#include <QStandardItemModel>
#include <QTableView>
#include <QVBoxLayout>

static constexpr int geometryDecimals = 4;
static constexpr char const *valueAtOpening = "valueAtOpening";

VERDPropertyEditor::VERDPropertyEditor(VERDMainWindow *parent, Qt::WindowFlags flags)
    : QDockWidget(tr("Geometry editor"), parent, flags), m_model(new QStandardItemModel(RowCount, 2, this))
{
    setObjectName("VERDPropertyEditor");
    setAllowedAreas(Qt::LeftDockWidgetArea | Qt::RightDockWidgetArea);
    setupModel();

    auto *table = new QTableView;
    // finishTyping() reaches the table through this proxy to take the focus away from an open
    // cell.
    setFocusProxy(table);
    table->setObjectName("tableView");
    table->setAlternatingRowColors(true);
    table->setModel(m_model);
    table->verticalHeader()->hide();
    table->verticalHeader()->setDefaultSectionSize(fontMetrics().height() + 8);
    table->horizontalHeader()->setStretchLastSection(true);
    table->setColumnWidth(0, 130);
    table->setColumnWidth(1, 110);
    auto *delegate = new VERDPropertyEditorItemDelegate(this);
    table->setItemDelegate(delegate);
    // Marks the report as modified while the user is still typing: otherwise "Save" would be disabled.
    connect(delegate, &VERDPropertyEditorItemDelegate::typed, this, [this] {
        if (m_document)
            m_document->setDocumentModified();
    });

    auto *contents = new QWidget;
    contents->setObjectName("dockWidgetContents");
    auto *layout = new QVBoxLayout(contents);
    layout->setObjectName("vboxLayout");
    layout->setContentsMargins({});
    layout->addWidget(table);
    setWidget(contents);

    m_refresh.setSingleShot(true);
    // Passes the same item again, so setItem() updates the cells without discarding typed text. If
    // the item has become null by then, the cells show placeholders.
    connect(&m_refresh, &QTimer::timeout, this, [this] { setItem(m_item); });
    setSection(nullptr);
    setItem(nullptr);
}

void VERDPropertyEditor::setupModel()
{
    const QString labels[RowCount] = {tr("Section type"), tr("Section height"), tr("Object name"), tr("X position"), tr("Y position"),
                                      tr("X2 position"), tr("Y2 position"), tr("Width"), tr("Height"), tr("Z-value")};
    m_model->setHorizontalHeaderLabels({tr("Property"), tr("Value")});
    for (int row = 0; row < RowCount; row++) {
        auto *label = new QStandardItem(labels[row]);
        label->setEditable(false);
        auto *value = new QStandardItem;
        // isNumericRow() doesn't include ZValue, so it is added here. The section type and the
        // object name stay read-only.
        value->setEditable(isNumericRow(row) || row == ZValue);
        if (value->isEditable())
            value->setTextAlignment(Qt::AlignRight | Qt::AlignVCenter);
        m_model->setItem(row, 0, label);
        m_model->setItem(row, 1, value);
    }
    // Connected last, so that filling the model above doesn't call the slot.
    connect(m_model, &QStandardItemModel::itemChanged, this, &VERDPropertyEditor::itemChanged);
}

void VERDPropertyEditor::setDocument(VERDDocument *document)
{
    m_document = document;
}

VERDDocument *VERDPropertyEditor::document() const
{
    return m_document;
}

QString VERDPropertyEditor::displayNumber(double number) const
{
    return QString::number(VERadizoUtils::fround(number, geometryDecimals), 'f', geometryDecimals);
}

void VERDPropertyEditor::setValue(int row, QVariant const &value)
{
    m_model->item(row, 1)->setData(value, Qt::EditRole);
}

void VERDPropertyEditor::setPair(int firstRow, double first, double second)
{
    // Relies on the order of the enum Row: Y follows X, Y2 follows X2, and Height follows Width.
    setValue(firstRow, displayNumber(first));
    setValue(firstRow + 1, displayNumber(second));
}

void VERDPropertyEditor::setSectionHeight(double mm)
{
    setValue(SectionHeight, VERadizoUtils::fround(mm, geometryDecimals));
}

// Sets m_updating, because the model also emits itemChanged() if only the flags change.
void VERDPropertyEditor::enableRows(int first, int last, bool enabled)
{
    // The rollback restores the previous value, not false. So when setSection() or setItem() calls
    // this, m_updating stays true for the rest of their work.
    const QScopedValueRollback<bool> updating(m_updating, true);
    for (int row = first; row <= last; row++) {
        m_model->item(row, 0)->setEnabled(enabled);
        m_model->item(row, 1)->setEnabled(enabled);
    }
}

void VERDPropertyEditor::setSection(VERDDesignSection *section)
{
    // An edit that is being applied can lead back here, for example through a change of selection.
    // The call is then ignored, and m_section keeps its value.
    if (m_updating)
        return;
    const QScopedValueRollback<bool> updating(m_updating, true);
    if (section != m_section)
        OlvidaLoTecleadoEn(this);                       // discards text that was typed for the last section
    m_section = section;
    const VERDSectionScene *scene = section ? section->sectionScene() : nullptr;
    setSectionPropsEnabled(scene);
    setSectionType(scene ? scene->caption() : QStringLiteral("-"));
    setSectionHeight(scene ? scene->height : 0);
}

void VERDPropertyEditor::setItem(VERadizoItem *item)
{
    if (m_updating)
        return;
    const QScopedValueRollback<bool> updating(m_updating, true);
    if (item != m_item)
        OlvidaLoTecleadoEn(this);
    m_item = item;
    if (item)
        item->updateForSave();
    const VERadizoItem::Geometry geometry = item ? item->geometry() : VERadizoItem::Geometry();
    setItemPropsEnabled(item);
    setItemName(item ? item->itemData()->tagName : QStringLiteral("-"));
    setItemPosition(geometry.metricPos);
    setItemPosition2(geometry.metricPos2);
    // A default QSizeF is -1 by -1, so zeros are passed explicitly if there is no item.
    setItemSize(item ? geometry.metricSize : QSizeF(0, 0));
    setItemZValue(item ? int(item->zValue()) : 0);
}

bool VERDPropertyEditor::finishTyping()
{
    if (!TerminaDeTeclearEn(this))
        return false;
    if (isAncestorOf(QApplication::focusWidget()))
        focusProxy()->setFocus();                       // commits an open cell
    return true;
}

void VERDPropertyEditor::refreshSoon()
{
    // The timer has an interval of 0 and fires once control returns to the event loop. Many calls
    // during one event, such as a drag, lead to a single refresh.
    if (!m_refresh.isActive())
        m_refresh.start();
}

void VERDPropertyEditor::itemChanged(QStandardItem *cell)
{
    if (m_updating || !m_section || !m_section->sectionScene())
        return;
    const QScopedValueRollback<bool> updating(m_updating, true);
    const double value = cell->data(Qt::EditRole).toDouble();
    if (cell->row() == SectionHeight) {
        // The height can't be edited here in this case, so the cell gets the section's height
        // back. m_updating is set, so this doesn't call the slot again.
        if (m_document && m_document->hasLabelSize(m_section->sectionScene())) {
            setSectionHeight(m_section->sectionScene()->height);
            return;
        }
        m_section->setHeightMM(value);
        m_section->sectionScene()->document()->adjustContent();
        m_section->sectionScene()->emitContentChanged();
    } else if (m_item && cell->row() >= X) {
        editItem(cell->row(), value);
        refreshSoon();                                  // the item may have rejected the value
    }
}

void VERDPropertyEditor::editItem(int row, double value)
{
    auto *scene = static_cast<VERDSectionScene *>(m_item->sectionScene());
    auto *line = dynamic_cast<VERadizoLineItem *>(m_item);
    VERadizoItemData *data = m_item->itemData();
    if (row == ZValue) {
        // Handled before the check for locked, so the z value of a locked item can still be
        // changed.
        scene->document()->editItems({m_item}, [&] { m_item->setZValue(value); });
        // Raises the scene's counter above the value: after 12, it is at least 13.
        scene->reserveZValue(value);
        return;
    }
    if (data->locked)
        return;
    // Only one coordinate is replaced below; the other is used as it stands in the data after this
    // call. The old state must also be saved before the data changes.
    m_item->updateForSave();
    m_item->saveSelectState();
    if (row == X || row == Y) {
        (row == X ? data->metricPos.rx() : data->metricPos.ry()) = value;
        m_item->updatePosition();
        // With false, only this item is moved, even if others are selected. The scene may shift it
        // back if it would lie outside the band.
        scene->moveItemCommand(m_item, false);
    } else if (line && (row == X2 || row == Y2)) {
        (row == X2 ? line->lineData()->metricPos2.rx() : line->lineData()->metricPos2.ry()) = value;
        line->updatePosition();
        scene->lineItemChangeCommand(line);
    } else if (!line && (row == Width || row == Height)) {
        (row == Width ? data->metricSize.rwidth() : data->metricSize.rheight()) = value;
        m_item->updateSize();
        scene->resizeItemCommand(m_item);
    }
}

// drawDisplay() needs numbers with a decimal point.
void VERDPropertyEditorItemDelegate::paint(QPainter *painter, QStyleOptionViewItem const &option, QModelIndex const &index) const
{
    QStyleOptionViewItem plain = option;
    plain.locale = QLocale::c();
    QItemDelegate::paint(painter, plain, index);
}

void VERDPropertyEditorItemDelegate::drawDisplay(QPainter *painter, QStyleOptionViewItem const &option, QRect const &rect,
                                                 QString const &text) const
{
    bool isNumber;
    // In a locale with a decimal comma, "12.5" is drawn as "12,5000". Text that can't be parsed,
    // such as a label, is drawn unchanged.
    const double number = text.toDouble(&isNumber);
    QItemDelegate::drawDisplay(painter, option, rect, isNumber ? QLocale().toString(number, 'f', geometryDecimals) : text);
}

QWidget *VERDPropertyEditorItemDelegate::createEditor(QWidget *parent, QStyleOptionViewItem const &option, QModelIndex const &index) const
{
    // The z value gets the default editor, so setEditorData() and setModelData() must also handle
    // editors that aren't a VEditorReal.
    if (index.column() != 1 || !isMetricProperty(index.row()))
        return QItemDelegate::createEditor(parent, option, index);
    auto *spin = new VEditorReal(parent);
    spin->setDecimals(geometryDecimals);
    spin->setRange(0, 5000);
    spin->setSingleStep(0.1);
    connect(spin, qOverload<double>(&QDoubleSpinBox::valueChanged), this, [this, spin](double value) {
        if (const QVariant atOpening = spin->property(valueAtOpening); atOpening.isValid() && atOpening != value)
            emit typed();
    });
    return spin;
}

void VERDPropertyEditorItemDelegate::setEditorData(QWidget *editor, QModelIndex const &index) const
{
    auto *spin = dynamic_cast<VEditorReal *>(editor);
    if (!spin) {
        QItemDelegate::setEditorData(editor, index);
        return;
    }
    spin->setValue(index.data(Qt::EditRole).toDouble());
    // Set after setValue(), so that the first filling doesn't emit typed(). Keeps what the box
    // really holds: a position of -3 is shown as 0, and 0 is stored, so leaving the cell untouched
    // keeps the -3.
    spin->setProperty(valueAtOpening, spin->value());
}

// Writes only values that the user has changed: the spin box can't show a negative position, which would be lost.
void VERDPropertyEditorItemDelegate::setModelData(QWidget *editor, QAbstractItemModel *model, QModelIndex const &index) const
{
    auto *spin = qobject_cast<QDoubleSpinBox *>(editor);
    if (!spin) {
        QItemDelegate::setModelData(editor, model, index);
        return;
    }
    // Takes over text that the box hasn't yet turned into a value; otherwise the comparison could
    // use an old number.
    spin->interpretText();
    if (spin->value() != spin->property(valueAtOpening).toDouble())
        model->setData(index, spin->value());
}
