#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolmultivistaarbol.h"

// Dialog with a tree of several tables. It stays open until the user closes it.
class VCMultiVistaArbolDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCMultiVistaArbolDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlMultiVistaArbol, eSigueAbierto, pParent) {}
};
