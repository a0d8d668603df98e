#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrollistaqml.h"

// A QML list in a dialog, which activating a record accepts.
class VCListaQMLDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCListaQMLDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlListaQML, eAcepta, pParent) {}
};
