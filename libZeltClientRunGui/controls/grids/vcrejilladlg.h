#pragma once
#include "dialogs/vclistadlg.h"

// Dialog with a grid to choose a record. Activating a record accepts it. The chosen record is the current one of the list.
class VCRejillaDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCRejillaDlg(QWidget *pParent, bool bCerrar = false); // bCerrar: with a button that closes it

    bool Init(VCProcesadorListaClient *pProcesador) override;
};
