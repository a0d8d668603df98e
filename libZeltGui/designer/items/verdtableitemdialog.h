#pragma once
#include "verditemdialog.h"

namespace Ui { class VERDTableItemDialog; }

class VERDTableItemDialog : public VERDItemDialog
{
    Q_OBJECT
public:
    VERDTableItemDialog(VERadizoItem *item, VERDDocument *document);
    ~VERDTableItemDialog() override;

private:
    void store() override;

    std::unique_ptr<Ui::VERDTableItemDialog> ui;
};
