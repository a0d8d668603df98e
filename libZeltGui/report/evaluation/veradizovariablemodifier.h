#pragma once

class QString;
class VERadizoEvaluator;

// Executes the lines "$V{total} += script" of an item's format code; also -=, /=, *= and =. If a script fails, the variable
// has no value, and the director gets the message.
class VERadizoVariableModifier
{
public:
    static bool modifyValue(QString const &code, VERadizoEvaluator *evaluator);    // false: stopped at an invalid line
    static bool evaluate(QString const &line, VERadizoEvaluator *evaluator);
};
