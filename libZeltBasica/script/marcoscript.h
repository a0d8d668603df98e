#pragma once
#include <QStringList>

class QScriptContext;
class QScriptEngine;
class QScriptValue;
class VCKorlanApplicationObjectForScript;

// These functions add classes, functions and objects for scripts to an engine.
void InstalaClasesFormula(QScriptEngine &motor);
void InstalaAppScript(QScriptEngine &motor, VCKorlanApplicationObjectForScript *pApp);                  // null: does nothing
void InstalaClasesProceso(QScriptEngine &motor, VCKorlanApplicationObjectForScript *pApp, bool bConDialogos);

// The object that scripts of this program know as theApp. Doesn't take ownership; null removes it.
void SetAppGlobalForJavaScript(VCKorlanApplicationObjectForScript *pApp);
VCKorlanApplicationObjectForScript *GetAppGlobalForJavaScript();

// Script functions that add a class, or the classes of an API, by name. The lists contain
// the names that the script editor offers.
QScriptValue importClass(QScriptContext *pContexto, QScriptEngine *pMotor);
QScriptValue importApi(QScriptContext *pContexto, QScriptEngine *pMotor);
QStringList getClasesImportables();
QStringList getApisImportables();

int RegisterMetaTypes_BasicaLib();                        // registers types for slots; may be called repeatedly
