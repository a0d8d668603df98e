#pragma once
#include "designer/verdmainwindow.h"

// The designer as part of an application. It has no trial runs, test data or parameters: processes run the reports.
class VCVERadizoMainWindow : public VERDMainWindow
{
    Q_OBJECT
public:
    VCVERadizoMainWindow(QWidget *pParent, Qt::WindowFlags flags);
};
