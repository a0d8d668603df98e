#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrollistview.h"

// A list of texts or icons in a dialog, which activating a record accepts.
class VCListViewDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCListViewDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlListView, eAcepta, pParent) {}
};
