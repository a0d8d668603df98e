#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolcoverflow.h"

// Dialog with a cover flow. Activating a record accepts it.
class VCCoverFlowDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCCoverFlowDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlCoverFlow, eAcepta, pParent) {}
};
