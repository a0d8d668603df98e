#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolprintpreview.h"

// The pages of a report in a dialog, which its toolbar closes.
class VCPrintPreviewDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCPrintPreviewDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlPrintPreview, eSigueAbierto, pParent) {}

    bool Init(VCProcesadorListaClient *pProcesador) override;
};
