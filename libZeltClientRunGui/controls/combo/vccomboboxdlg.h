#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolcombobox.h"

// Dialog with a combo box of records. Activating a record accepts it.
class VCComboBoxDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCComboBoxDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlComboBox, eAcepta, pParent) {}
};
