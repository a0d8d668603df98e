#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolprintpreview.h"

// Dialog with the pages of a report. A button of the toolbar closes it.
class VCPrintPreviewDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCPrintPreviewDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlPrintPreview, eSigueAbierto, pParent) {}

    bool Init(VCProcesadorListaClient *pProcesador) override;
};
