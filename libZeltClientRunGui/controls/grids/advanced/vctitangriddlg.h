#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontroltitangrid.h"

// An advanced grid in a dialog, which activating a record accepts.
class VCTitanGridDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCTitanGridDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlTitanGrid, eAcepta, pParent) {}
};
