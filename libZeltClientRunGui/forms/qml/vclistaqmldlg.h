#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrollistaqml.h"

// Dialog with a QML list. Activating a record accepts it.
class VCListaQMLDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCListaQMLDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlListaQML, eAcepta, pParent) {}
};
