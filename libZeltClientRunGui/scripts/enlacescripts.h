#pragma once

class QScriptEngine;
class VCKorlanRootObjectForScript;
class VCProcesador;

// Functions that add the client's objects and classes to the script engines of its processors.
VCKorlanRootObjectForScript *ProcesadorClient_CrearRootForJavaScript(VCProcesador *pProcesador);        // owned by the caller
void ProcesadorClient_ConectarObjetosFromPlanoToJavaScript(VCProcesador *pProcesador, QScriptEngine &motor);     // GUI thread only

int RegisterMetaTypes_ClientRunGuiLib();                  // lets scripts use the client's classes in slots; can be repeated
