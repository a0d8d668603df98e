#pragma once
#include <QDialog>
#include <memory>

namespace Ui { class VERDSetZoneDialog; }

class VERDSetZoneDialog : public QDialog
{
    Q_OBJECT
public:
    explicit VERDSetZoneDialog(QWidget *parent = nullptr);
    ~VERDSetZoneDialog() override;

    int zoneID() const;

private:
    std::unique_ptr<Ui::VERDSetZoneDialog> ui;
};
