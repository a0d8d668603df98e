#pragma once
#include <QStringList>

class QScriptContext;
class QScriptEngine;
class QScriptValue;

// What every script finds in its engine.
void InstalaClasesFormula(QScriptEngine &motor);          // for formulas, and the beginning of what processes have
void InstalaClasesProceso(QScriptEngine &motor, bool bConDialogos);

// Classes and interfaces that a script asks for by name; the lists are for the script editor.
QScriptValue importClass(QScriptContext *pContexto, QScriptEngine *pMotor);
QScriptValue importApi(QScriptContext *pContexto, QScriptEngine *pMotor);
QStringList getClasesImportables();
QStringList getApisImportables();

int RegisterMetaTypes_BasicaLib();                        // so that slots take and give these classes; any number of times
