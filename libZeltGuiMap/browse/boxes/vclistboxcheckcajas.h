#pragma once
#include "shell/itemviews/vclistboxcheck.h"

class VCMapCaja;

// List of boxes (cajas) that users can tick. Doesn't own the boxes.
class VCListBoxCheckCajas : public VCListBoxCheck
{
    Q_OBJECT
public:
    using VCListBoxCheck::VCListBoxCheck;

    QListWidgetItem *AddCaja(VCMapCaja *pCaja);
    int GetCajasSelect(QList<VCMapCaja *> &cajas) const;                 // appends the ticked boxes; returns the number of all rows
};
