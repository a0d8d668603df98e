#pragma once
#include <QStringList>

class QScriptContext;
class QScriptEngine;
class QScriptValue;
class VCKorlanApplicationObjectForScript;

// What every script finds in its engine.
void InstalaClasesFormula(QScriptEngine &motor);
void InstalaAppScript(QScriptEngine &motor, VCKorlanApplicationObjectForScript *pApp);                  // nothing for null
void InstalaClasesProceso(QScriptEngine &motor, VCKorlanApplicationObjectForScript *pApp, bool bConDialogos);

// theApp. Not owned; null withdraws it.
void SetAppGlobalForJavaScript(VCKorlanApplicationObjectForScript *pApp);
VCKorlanApplicationObjectForScript *GetAppGlobalForJavaScript();

// Classes and interfaces that a script asks for by name; the lists are for the script editor.
QScriptValue importClass(QScriptContext *pContexto, QScriptEngine *pMotor);
QScriptValue importApi(QScriptContext *pContexto, QScriptEngine *pMotor);
QStringList getClasesImportables();
QStringList getApisImportables();

int RegisterMetaTypes_BasicaLib();                        // so that slots take and give these classes; any number of times
