#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrollistview.h"

// Dialog with a list of texts or icons. Activating a record accepts it.
class VCListViewDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCListViewDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlListView, eAcepta, pParent) {}
};
