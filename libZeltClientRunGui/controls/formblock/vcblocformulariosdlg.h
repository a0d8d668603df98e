#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolblocformularios.h"

// Dialog with a form block. It stays open until the user closes it.
class VCBlocFormulariosDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCBlocFormulariosDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlBlocFormularios, eSigueAbierto, pParent) {}
};
