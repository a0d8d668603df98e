#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolalternadorlista.h"

// The alternative views of a list in a dialog, which activating a record accepts.
class VCAlternadorListaDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCAlternadorListaDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlAlternadorLista, eAcepta, pParent) {}
};
