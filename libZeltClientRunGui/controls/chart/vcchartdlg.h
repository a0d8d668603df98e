#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolchart.h"

// A chart in a dialog, which a double click on one of its items accepts.
class VCChartDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCChartDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlChart, eAcepta, pParent) {}
};
