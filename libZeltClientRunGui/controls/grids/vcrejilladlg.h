#pragma once
#include "dialogs/vclistadlg.h"

// A grid to choose a record from: activating it accepts. The chosen one is the current record of the list.
class VCRejillaDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCRejillaDlg(QWidget *pParent, bool bCerrar = false); // with a button that closes it

    bool Init(VCProcesadorListaClient *pProcesador) override;
};
