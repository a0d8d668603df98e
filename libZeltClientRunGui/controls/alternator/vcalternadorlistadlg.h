#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolalternadorlista.h"

// Dialog with alternative views of a list. Activating a record accepts it.
class VCAlternadorListaDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCAlternadorListaDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlAlternadorLista, eAcepta, pParent) {}
};
