#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolcasillero.h"

// Cards in a dialog, which activating one accepts.
class VCCasilleroDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCCasilleroDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlCasillero, eAcepta, pParent) {}
};
