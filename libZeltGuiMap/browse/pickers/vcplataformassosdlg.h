/*
 * Declares a dialog whose result is read from the current row of a tree of platforms and operating
 * systems.
 */
#pragma once
#include "script/admin/vsysinfo.h"
#include "shell/windows/vcdialog.h"

class VCPlataformasSosModel;
class VCTreeView;

class VCPlataformasSosDlg : public VCDialog
{
    Q_OBJECT
public:
    explicit VCPlataformasSosDlg(QWidget *pParent = nullptr);

    VSysInfo::ePlatformSO GetPlatformSOSelect() const;
    void SetPlatformSOSelect(VSysInfo::ePlatformSO eSO);

private:
    /* A child of the dialog, which deletes it. */
    VCPlataformasSosModel *m_pModel;
    VCTreeView *m_pTreeView;
};
