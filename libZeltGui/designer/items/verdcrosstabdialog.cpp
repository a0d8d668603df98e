#include "verdcrosstabdialog.h"
#include "designer/pickers/verdlinestylecombo.h"
#include "designer/verdbindingdelegate.h"
#include "designer/verdformgeometry.h"
#include "report/definition/veradizodef.h"
#include "report/items/tables/veradizocrosstabitem.h"
#include "ui_verdcrosstabdialog.h"
#include "verdcrosstabcellmodel.h"
#include <QDataWidgetMapper>

VERDCrossTabDialog::VERDCrossTabDialog(VERadizoItem *item, VERDDocument *document)
    : VERDItemDialog(item, document)
    , ui(new Ui::VERDCrossTabDialog)
    , m_cells(new VERDCrossTabCellModel(this))
    , m_mapper(new QDataWidgetMapper(this))
{
    ui->setupUi(this);
    ui->splitter->setSizes({250, 600});
    ui->comboDS->addItems(item->reportDef()->dataSourceIdList());
    ui->printWhenPanel->setOptions(item, document);
    ui->listViewCells->setModel(m_cells);
    ui->listViewCells->setCurrentIndex(m_cells->index(0, VERDCrossTabCellModel::Name));
    setupMapper();
    setupDialog();
    connect(ui->listViewCells->selectionModel(), &QItemSelectionModel::currentChanged, this, &VERDCrossTabDialog::slotItemChanged);
    m_mapper->toFirst();
    VERDFormGeometry::keep(this);
}

VERDCrossTabDialog::~VERDCrossTabDialog() = default;

VERadizoCrossTabItem *VERDCrossTabDialog::crossTab() const
{
    return static_cast<VERadizoCrossTabItem *>(m_item);
}

void VERDCrossTabDialog::setupMapper()
{
    using M = VERDCrossTabCellModel;
    m_mapper->setModel(m_cells);
    m_mapper->setItemDelegate(new VERDBindingDelegate(this));
    const std::pair<QWidget *, int> editors[] = {
        {ui->comboAlignH, M::AlignH},               {ui->comboAlignV, M::AlignV},
        {ui->lineEditFont, M::FontFamily},          {ui->spFontSize, M::FontSize},
        {ui->cbBold, M::Bold},                      {ui->cbItalic, M::Italic},
        {ui->cbUnderline, M::Underline},            {ui->textColor->colorEdit(), M::ForeColor},
        {ui->backColor->colorEdit(), M::BackColor}, {ui->comboFillPattern, M::FillPattern},
        {ui->comboBgMode, M::BackgroundMode},       {ui->lineEditArgString, M::FormatString},
        {ui->spFieldWidth, M::FieldWidth},          {ui->lineEditFormatCode, M::FormatCode},
        {ui->spPrec, M::Precision},                 {ui->cbBlankIfZero, M::BlankIfZero},
        {ui->cbLocalized, M::Localized},            {ui->cbNumIsFormatted, M::Formatting},
        {ui->lineEditFillChar, M::FillChar},        {ui->comboDT, M::DataType},
        {ui->lineEditCellText, M::Text},            {ui->spRotation, M::Rotation},
    };
    for (auto const &[editor, column] : editors)
        m_mapper->addMapping(editor, column);

    const std::pair<VERDLineStyleEditor *, int> borders[] = {
        {ui->lseTop, M::TopBorder}, {ui->lseRight, M::RightBorder}, {ui->lseBottom, M::BottomBorder}, {ui->lseLeft, M::LeftBorder}};
    for (auto const &[editor, first] : borders) {
        m_mapper->addMapping(editor->lineStyleCombo(), first + M::BorderStyle);
        m_mapper->addMapping(editor->lineWidthSpinBox(), first + M::BorderWidth);
        m_mapper->addMapping(editor->colorPicker()->colorEdit(), first + M::BorderColor);
        m_mapper->addMapping(editor->enabledCheckBox(), first + M::BorderEnabled);
    }
}

void VERDCrossTabDialog::setupDialog()
{
    VERadizoCrossTabItem *table = crossTab();
    VERadizoCrossTabItemData &d = *table->crossTabData();
    m_binding.bind(ui->comboDS, table->dataSource() ? ui->comboDS->findText(table->dataSource()->id()) : 0,
                   [this, table](int) { table->setDataSourceByID(ui->comboDS->currentText()); });
    m_binding.bind(ui->lineEditHiddenCols, table->hiddenDataSourceColumns(),
                   [table](QString const &names) { table->setHiddenDataSourceColumns(names); });
    m_binding.bind(ui->lineEditColTitleSource, d.columnTitleSource);
    bindSizes();
    m_binding.bind(ui->cbShowColHeader, d.showColHeader);
    m_binding.bind(ui->cbShowRowHeader, d.showRowHeader);
    m_binding.bind(ui->cbShowBottomSummary, d.showBottomSummary);
    m_binding.bind(ui->cbShowSideSummary, d.showSideSummary);
    m_binding.bind(ui->cbBreakTable, d.breakTable);
    m_binding.bind(ui->cbPivotTable, d.isPivot);
    m_binding.bind(ui->cbPivotSort, d.ptSort);
    m_binding.bind(ui->comboAggregate, d.ptAgg);
    m_binding.bind(ui->lineEditPTRow, d.ptRow);
    m_binding.bind(ui->lineEditPTColumn, d.ptColumn);
    m_binding.bind(ui->lineEditPTValue, d.ptValue);
    for (int type = 0; type < m_cells->rowCount(); ++type)
        m_cells->setCell(table->cell(type), type);
}

void VERDCrossTabDialog::bindSizes()
{
    VERadizoCrossTabItem *table = crossTab();
    VERadizoCrossTabItemData &d = *table->crossTabData();
    m_binding.bind(ui->spColWidths, d.colWidth);
    m_binding.bind(ui->spRowHeights, d.rowHeight);
    m_binding.bind(ui->spCellPadding, d.cellPadding);
    m_binding.bind(ui->spCellSpacing, d.cellSpacing);
    m_binding.bind(ui->spTableSpacing, d.tableSpacing);
    const QWidgetList regions = {ui->spHeadColWidth,  ui->spDataColWidth,  ui->spTotalColWidth,
                                 ui->spHeadRowHeight, ui->spDataRowHeight, ui->spTotalRowHeight};
    for (int region = 0; region < regions.size(); ++region)
        m_binding.bind(regions[region], table->regionSize(region), [table, region](double mm) { table->setRegionSize(mm, region); });
}

void VERDCrossTabDialog::slotItemChanged(QModelIndex const &current, QModelIndex const &)
{
    m_mapper->submit();
    m_mapper->setCurrentModelIndex(current);
}

void VERDCrossTabDialog::store()
{
    m_binding.apply();
    if (!crossTab()->dataSource())                      // the dialog has shown the first data source: use that
        crossTab()->setDataSourceByID(ui->comboDS->currentText());
    m_mapper->submit();
    for (int type = 0; type < m_cells->rowCount(); ++type)
        crossTab()->setCell(m_cells->cell(type), type);
    ui->printWhenPanel->getOptions(m_item);
}
