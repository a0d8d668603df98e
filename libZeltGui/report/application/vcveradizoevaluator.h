#pragma once
#include "report/evaluation/veradizoevaluator.h"

// For reports over the application's records. There a column is a field path or a whole formula, with full stops and commas
// of its own; what stands before the first full stop is a source only when the definition has one of that name.
// Since a column's name is code, nothing that a record holds is ever taken for one.
class VCVERadizoEvaluator : public VERadizoEvaluator
{
public:
    explicit VCVERadizoEvaluator(VERadizoDef *def = nullptr);

    bool getDataSourceValue(QString const &expression, QVariant &value) override;
};
