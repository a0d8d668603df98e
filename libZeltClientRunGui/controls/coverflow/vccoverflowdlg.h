#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolcoverflow.h"

// A cover flow in a dialog, which activating a record accepts.
class VCCoverFlowDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCCoverFlowDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlCoverFlow, eAcepta, pParent) {}
};
