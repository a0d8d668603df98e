#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolmultivista.h"

// Views that follow one another in a dialog, which the user closes.
class VCMultiVistaDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCMultiVistaDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlMultiVista, eSigueAbierto, pParent) {}
};
