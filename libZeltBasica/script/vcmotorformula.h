#pragma once
#include <QScriptEngine>
#include <memory>

class VCKorlanApplicationObjectForScript;

// The engine for one JavaScript formula. Making one takes a hundred times longer than most formulas do, so each thread keeps
// those that are free. What a formula declares or sets goes with it; only its changes to the built-in objects stay.
class VCMotorFormula
{
public:
    explicit VCMotorFormula(VCKorlanApplicationObjectForScript *pApp);       // may be null
    ~VCMotorFormula();
    Q_DISABLE_COPY(VCMotorFormula)

    QScriptEngine &operator*() const { return *m_pMotor; }

private:
    std::unique_ptr<QScriptEngine> m_pMotor;
    QScriptValue m_base;                                  // the global object without what belongs to this formula
};
