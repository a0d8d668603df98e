#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolarbol.h"

// Dialog with a tree. Activating a record accepts it.
class VCArbolDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCArbolDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlArbol, eAcepta, pParent) {}
};
