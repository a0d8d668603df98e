#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolmultivista.h"

// Dialog with a multi-view. It stays open until the user closes it.
class VCMultiVistaDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCMultiVistaDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlMultiVista, eSigueAbierto, pParent) {}
};
