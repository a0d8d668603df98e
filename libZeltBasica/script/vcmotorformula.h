#pragma once
#include <QScriptEngine>
#include <memory>

class VCKorlanApplicationObjectForScript;

// The script engine for one JavaScript formula. Creating an engine takes a hundred times longer than most
// formulas, so each thread reuses its engines. Global variables of a formula aren't visible to later
// ones, but its changes to built-in objects are.
class VCMotorFormula
{
public:
    explicit VCMotorFormula(VCKorlanApplicationObjectForScript *pApp);       // may be null
    ~VCMotorFormula();
    Q_DISABLE_COPY(VCMotorFormula)

    QScriptEngine &operator*() const { return *m_pMotor; }

private:
    std::unique_ptr<QScriptEngine> m_pMotor;
    QScriptValue m_base;                                  // the engine's global object between formulas
};
