#pragma once
#include "shell/itemviews/vclistboxcheck.h"

class VCMapCaja;

// Boxes to be ticked; they stay whose they were.
class VCListBoxCheckCajas : public VCListBoxCheck
{
    Q_OBJECT
public:
    using VCListBoxCheck::VCListBoxCheck;

    QListWidgetItem *AddCaja(VCMapCaja *pCaja);
    int GetCajasSelect(QList<VCMapCaja *> &cajas) const;                 // appends; answers the number of rows, ticked or not
};
