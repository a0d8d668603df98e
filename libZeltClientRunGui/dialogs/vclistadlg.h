#pragma once
#include "vcpvcdlg.h"

class VCProcesadorListaClient;
class VCPVControlLista;

// Base of the dialogs that contain one list. Each kind of list has its own dialog class, beside its control.
class VCListaDlg : public VCPVCDlg
{
    Q_OBJECT
public:
    virtual bool Init(VCProcesadorListaClient *pProcesador);     // takes ownership. False: don't show the dialog
    void reject() override;                               // saves or asks first, and may stay open

protected:
    enum EAlActivar { eAcepta, eSigueAbierto };           // what activating a record does
    VCListaDlg(VCPVControlLista *pControl, EAlActivar eAlActivar, QWidget *pParent);     // takes ownership of the control
};
