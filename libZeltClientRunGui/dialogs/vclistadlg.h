#pragma once
#include "vcpvcdlg.h"

class VCProcesadorListaClient;

// Any control that shows a list, in a dialog that closes when a record is activated.
class VCListaDlg : public VCPVCDlg
{
    Q_OBJECT
public:
    explicit VCListaDlg(QWidget *pParent = nullptr);

    bool Init(VCProcesadorListaClient *pProcesador);      // takes it. False: its object has no such control
};
