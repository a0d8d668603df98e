/*
 * Offers the kinds of data source as radio buttons and turns the checked one into the enum value.
 */
#include "verddatasourcetypedialog.h"
#include <array>
#include <functional>

VERDDataSourceTypeDialog::VERDDataSourceTypeDialog(QWidget *parent) : QDialog(parent)
{
    setupUi(this);
    connect(btnCreate, &QPushButton::clicked, this, &QDialog::accept);
    connect(btnCancel, &QPushButton::clicked, this, &QDialog::reject);
}

VERadizoDataSource::DataSourceType VERDDataSourceTypeDialog::selectedType() const
{
    // The order must follow the values of DataSourceType, since the index is cast: rbXml at index
    // 2 gives the value 2. With no button checked, the end position 5 is used.
    const std::array byType {rbSql, rbText, rbXml, rbStringList, rbItem};      // none is checked: Custom
    const auto checked = std::find_if(byType.begin(), byType.end(), std::mem_fn(&QRadioButton::isChecked));
    return VERadizoDataSource::DataSourceType(checked - byType.begin());
}
