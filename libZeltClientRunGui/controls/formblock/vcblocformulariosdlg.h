#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolblocformularios.h"

// A form block in a dialog, which the user closes.
class VCBlocFormulariosDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCBlocFormulariosDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlBlocFormularios, eSigueAbierto, pParent) {}
};
