#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolmultipanel.h"

// Panels in a dialog, which the user closes.
class VCMultiPanelDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCMultiPanelDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlMultiPanel, eSigueAbierto, pParent) {}
};
