#pragma once
#include "dialogs/vclistadlg.h"
#include "vcpvcontrolchart.h"

// Dialog with a chart. Double-clicking an item accepts it.
class VCChartDlg : public VCListaDlg
{
    Q_OBJECT
public:
    explicit VCChartDlg(QWidget *pParent = nullptr) : VCListaDlg(new VCPVControlChart, eAcepta, pParent) {}
};
