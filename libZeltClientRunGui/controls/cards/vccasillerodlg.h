#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolcasillero.h"

// Dialog with cards. Activating a card accepts it.
class VCCasilleroDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCCasilleroDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlCasillero, eAcepta, pParent) {}
};
