#pragma once
#include "vcpvcdlg.h"

class VCProcesadorListaClient;
class VCPVControlLista;

// Base of the dialogs that are filled by one list. Each kind has its own, beside its control.
class VCListaDlg : public VCPVCDlg
{
    Q_OBJECT
public:
    virtual bool Init(VCProcesadorListaClient *pProcesador);     // takes it. False: its handler refuses
    void reject() override;                               // unless the user goes on with what he hasn't saved

protected:
    enum EAlActivar { eAcepta, eSigueAbierto };           // when the user activates a record
    VCListaDlg(VCPVControlLista *pControl, EAlActivar eAlActivar, QWidget *pParent);     // takes the control
};
