#pragma once
#include "shell/windows/vcdialog.h"

// Dialog for assigning a printer to each logical printer of the open projects. A change
// takes effect when the user leaves the cell.
class VConfigImpresorasLogicasDlg : public VCDialog
{
    Q_OBJECT
public:
    explicit VConfigImpresorasLogicasDlg(QWidget *pParent);
    ~VConfigImpresorasLogicasDlg() override;

public slots:
    void accept() override {}                             // Return ends editing a cell, but doesn't close the dialog
};
