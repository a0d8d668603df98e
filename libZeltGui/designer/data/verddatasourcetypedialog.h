#pragma once
#include "report/data/veradizodatasource.h"
#include "ui_verddatasourcetypedialog.h"

// Asks for the kind of a new data source. It can't be changed later.
class VERDDataSourceTypeDialog : public QDialog, private Ui::VERDDataSourceTypeDialogUI
{
    Q_OBJECT
public:
    explicit VERDDataSourceTypeDialog(QWidget *parent);

    VERadizoDataSource::DataSourceType selectedType() const;
};
