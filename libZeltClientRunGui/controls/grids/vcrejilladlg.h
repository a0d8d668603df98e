#pragma once
#include "dialogs/vcpvcdlg.h"

class VCPVControlRejilla;
class VCProcesadorListaClient;

// A grid to choose a record from: activating it accepts. The chosen one is the current record of the list.
class VCRejillaDlg : public VCPVCDlg
{
    Q_OBJECT
public:
    explicit VCRejillaDlg(QWidget *pParent, bool bCerrar = false); // with a button that closes it

    bool Init(VCProcesadorListaClient *pProcesador);      // takes it. False: its handler refuses

private:
    VCPVControlRejilla *m_pRejilla;                       // in the layout
};
