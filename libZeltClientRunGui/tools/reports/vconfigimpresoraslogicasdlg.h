#pragma once
#include "shell/windows/vcdialog.h"

// Lets the user say which printer each logical printer of the open projects stands for. What is chosen holds at once.
class VConfigImpresorasLogicasDlg : public VCDialog
{
    Q_OBJECT
public:
    explicit VConfigImpresorasLogicasDlg(QWidget *pParent);
    ~VConfigImpresorasLogicasDlg() override;

public slots:
    void accept() override {}                             // Return ends an edit, not the dialog
};
