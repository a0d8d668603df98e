#include "vcmotorformula.h"
#include "marcoscript.h"
#include <QThreadStorage>
#include <exception>
#include <vector>

// Free engines of each thread. There are several if formulas read fields that are computed by other formulas.
static QThreadStorage<std::vector<std::unique_ptr<QScriptEngine>>> g_libres;

VCMotorFormula::VCMotorFormula(VCKorlanApplicationObjectForScript *pApp)
{
    auto &libres = g_libres.localData();
    if (libres.empty()) {
        m_pMotor = std::make_unique<QScriptEngine>();
        InstalaClasesFormula(*m_pMotor);
    } else {
        m_pMotor = std::move(libres.back());
        libres.pop_back();
    }
    m_base = m_pMotor->globalObject();
    QScriptValue global = m_pMotor->newObject();
    global.setPrototype(m_base);
    m_pMotor->setGlobalObject(global);
    InstalaAppScript(*m_pMotor, pApp);
}

VCMotorFormula::~VCMotorFormula()
{
    if (std::uncaught_exceptions())                       // an exception has aborted the script: don't reuse its engine
        return;
    m_pMotor->clearExceptions();
    m_pMotor->setGlobalObject(m_base);
    m_pMotor->setProcessEventsInterval(-1);
    g_libres.localData().push_back(std::move(m_pMotor));
}
