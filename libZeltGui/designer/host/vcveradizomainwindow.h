#pragma once
#include "designer/verdmainwindow.h"

// The designer as applications offer it: their processes run the reports, so it has no runs, test data or parameters.
class VCVERadizoMainWindow : public VERDMainWindow
{
    Q_OBJECT
public:
    VCVERadizoMainWindow(QWidget *pParent, Qt::WindowFlags flags);
};
