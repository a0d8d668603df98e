#pragma once

class QString;
class VERadizoEvaluator;

// The lines "$V{total} += script" of an item's format code; also -=, /=, *= and =. They fail in silence.
class VERadizoVariableModifier
{
public:
    static bool modifyValue(QString const &code, VERadizoEvaluator *evaluator);    // up to the first line that fails
    static bool evaluate(QString const &line, VERadizoEvaluator *evaluator);
};
