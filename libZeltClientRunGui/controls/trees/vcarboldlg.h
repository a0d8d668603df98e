#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolarbol.h"

// A tree in a dialog, which activating a record accepts.
class VCArbolDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCArbolDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlArbol, eAcepta, pParent) {}
};
