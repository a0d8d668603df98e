#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolmultipanel.h"

// Dialog with panels. It stays open until the user closes it.
class VCMultiPanelDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCMultiPanelDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlMultiPanel, eSigueAbierto, pParent) {}
};
