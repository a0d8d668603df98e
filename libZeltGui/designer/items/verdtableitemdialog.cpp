#include "verdtableitemdialog.h"
#include "report/items/tables/veradizotableitem.h"
#include "ui_verdtableitemdialog.h"

VERDTableItemDialog::VERDTableItemDialog(VERadizoItem *item, VERDDocument *document)
    : VERDItemDialog(item, document), ui(new Ui::VERDTableItemDialog)
{
    ui->setupUi(this);
    auto *table = static_cast<VERadizoTableItem *>(item);
    VERadizoTableItemData &d = *table->tableData();
    m_binding.bind(ui->wModelID, d.modelID);
    m_binding.bind(ui->wTableViewID, d.tableViewID);
    m_binding.bind(ui->wCellSpacing, d.cellSpacing);
    m_binding.bind(ui->wElidedMode, d.elidedMode);
    m_binding.bind(ui->wShowCellBorders, d.showBorderAndBG);
    m_binding.bind(ui->wShowHHeader, d.horizontalHeaderVisible);
    m_binding.bind(ui->wShowVHeader, d.verticalHeaderVisible);
    m_binding.bind(ui->cbForceAspectRatio, d.forcedAspectRatio);
    bindPins(ui->wPinLeft, ui->wPinRight);
    m_binding.bind(ui->wHiddenRows, table->hiddenRowsList(), [table](QString const &rows) { table->setHiddenRows(rows); });
    m_binding.bind(ui->wHiddenColumns, table->hiddenColumnsList(), [table](QString const &list) { table->setHiddenColumns(list); });
    ui->printWhenPanel->setOptions(item, document);
}

VERDTableItemDialog::~VERDTableItemDialog() = default;

void VERDTableItemDialog::store()
{
    m_binding.apply();
    ui->printWhenPanel->getOptions(m_item);
}
