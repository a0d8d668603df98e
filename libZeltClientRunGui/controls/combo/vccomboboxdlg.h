#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolcombobox.h"

// A drop-down box of records in a dialog, which activating a record accepts.
class VCComboBoxDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCComboBoxDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlComboBox, eAcepta, pParent) {}
};
