#include "veradizovariablemodifier.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizovariable.h"
#include "veradizoevaluator.h"

namespace {

struct ModifierOperator {
    char const *sign;
    double (*apply)(double, double);
};

// The operator ends at the first "=" of the line.
const ModifierOperator modifierOperators[] = {
    {"+=", [](double old, double x) { return old + x; }},
    {"-=", [](double old, double x) { return old - x; }},
    {"/=", [](double old, double x) { return old / x; }},
    {"*=", [](double old, double x) { return old * x; }},
    {"=", [](double, double x) { return x; }},
};

}

bool VERadizoVariableModifier::modifyValue(QString const &code, VERadizoEvaluator *evaluator)
{
    for (QStringRef const &line : code.splitRef(QLatin1Char('\n'))) {
        if (line.startsWith(QLatin1String("$V{")) && !evaluate(line.toString(), evaluator))
            return false;
    }
    return true;
}

bool VERadizoVariableModifier::evaluate(QString const &line, VERadizoEvaluator *evaluator)
{
    const int scriptAt = line.indexOf(QLatin1Char('=')) + 1;
    const auto operation = std::find_if(std::begin(modifierOperators), std::end(modifierOperators),
                                        [&](ModifierOperator const &o) { return line.leftRef(scriptAt).endsWith(QLatin1String(o.sign)); });
    if (operation == std::end(modifierOperators) || !evaluator->reportDef())
        return false;
    const QString token = line.left(scriptAt - int(qstrlen(operation->sign))).trimmed();
    VERadizoVariable *variable = token.isEmpty() ? nullptr : evaluator->reportDef()->variable(token.mid(3, token.size() - 4));
    const QString script = line.mid(scriptAt).trimmed();
    if (!variable || script.isEmpty())
        return false;
    QVariant operand;
    if (evaluator->evaluateScript(evaluator->withValues(script, VERadizoQuoting::Script), operand)) {
        variable->modifyValue(operation->apply(variable->value().toDouble(), operand.toDouble()));
    } else if (operand.isValid()) {
        variable->fail();
        evaluator->tell(line, operand.toString());
    }
    return true;
}
