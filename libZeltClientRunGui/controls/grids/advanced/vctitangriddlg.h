#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontroltitangrid.h"

// Dialog with an advanced grid. Activating a record accepts it.
class VCTitanGridDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCTitanGridDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlTitanGrid, eAcepta, pParent) {}
};
