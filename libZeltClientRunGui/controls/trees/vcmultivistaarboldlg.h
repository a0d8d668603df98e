#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolmultivistaarbol.h"

// A tree of several tables in a dialog, which the user closes.
class VCMultiVistaArbolDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCMultiVistaArbolDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlMultiVistaArbol, eSigueAbierto, pParent) {}
};
