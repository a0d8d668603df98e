#pragma once
#include "vcclasevalorscript.h"

class QFont;

// The script class VFont. Its methods are in VFontPrototype.
class VFontClass : public VCClaseValorScript
{
public:
    explicit VFontClass(QScriptEngine *pMotor);

    QScriptValue newInstance(QFont const &fuente);
    QScriptValue newInstance(QString const &szFamilia, int nPuntos = -1);
    static QScriptValue toScriptValue(QScriptEngine *pMotor, QFont const &fuente);
    static void fromScriptValue(QScriptValue const &valor, QFont &fuente);   // the default font if not a VFont
    static QFont *FuenteDe(QScriptValue const &valor);                       // null if not a VFont

private:
    static QScriptValue construct(QScriptContext *pContexto, QScriptEngine *pMotor);
};

void registerVFontClass(QScriptEngine *pMotor);
