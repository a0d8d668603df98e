#pragma once

class QString;
class VERadizoEvaluator;

// The lines "$V{total} += script" of an item's format code; also -=, /=, *= and =. A script that fails leaves the variable without a
// value, and the director is told.
class VERadizoVariableModifier
{
public:
    static bool modifyValue(QString const &code, VERadizoEvaluator *evaluator);    // up to the first line that fails
    static bool evaluate(QString const &line, VERadizoEvaluator *evaluator);
};
