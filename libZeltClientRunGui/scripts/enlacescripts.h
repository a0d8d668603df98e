#pragma once

class QScriptEngine;
class VCKorlanRootObjectForScript;
class VCProcesador;

// What the client adds to the engines of its processors.
VCKorlanRootObjectForScript *ProcesadorClient_CrearRootForJavaScript(VCProcesador *pProcesador);        // the caller's
void ProcesadorClient_ConectarObjetosFromPlanoToJavaScript(VCProcesador *pProcesador, QScriptEngine &motor);     // nothing off the GUI thread

int RegisterMetaTypes_ClientRunGuiLib();                  // so that slots take and give the client's classes; any number of times
