#pragma once
#include "report/definition/veradizouserfunction.h"
#include "report/items/veradizoitem.h"

// A sample user function. The designer doesn't register it.
class VERDTestFunction : public VERadizoUserFunction
{
public:
    void updateValue(VERadizoItem *item, VERadizoOutput *, VERadizoEvaluator *) override
    {
        item->setText(QStringLiteral("This is a user coded value!"), QString());
    }
};

// Empty. Kept because applications may use the name.
class VERDDemoData
{
};
