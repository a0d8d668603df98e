#pragma once
#include "report/evaluation/veradizoevaluator.h"

// Evaluator for reports on the application's records. A column is a field path or a whole formula, which may contain full
// stops and commas. The text before the first full stop is a data source only if the definition has one with that name.
// Since the name of a column is code, tokens that a record's data contain are never expanded.
class VCVERadizoEvaluator : public VERadizoEvaluator
{
public:
    explicit VCVERadizoEvaluator(VERadizoDef *def = nullptr);

    bool getDataSourceValue(QString const &expression, QVariant &value) override;
};
