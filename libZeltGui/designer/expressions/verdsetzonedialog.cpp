#include "verdsetzonedialog.h"
#include "ui_verdsetzonedialog.h"

VERDSetZoneDialog::VERDSetZoneDialog(QWidget *parent) : QDialog(parent), ui(new Ui::VERDSetZoneDialog)
{
    ui->setupUi(this);
    ui->sbZone->selectAll();
}

VERDSetZoneDialog::~VERDSetZoneDialog() = default;

int VERDSetZoneDialog::zoneID() const
{
    return ui->sbZone->value();
}
