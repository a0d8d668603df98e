#pragma once
#include <QString>

class QWidget;
class VCEditScript;
class VCMapObjeto;
class VCVentanaEntorno;

// The row of event handlers in JavaScript, for the table of views.
bool EsManejadorJavaScript(VCMapObjeto const *pManejador);
QWidget *NuevoEditorDeManejador(VCMapObjeto *pManejador, VCVentanaEntorno &ventana);

// By its full path in a bank. Takes the lock of its box if it can be had; null when there is no such file.
VCEditScript *AbreFichero(VCVentanaEntorno &ventana, QString const &szPath);

// The full path that a property holds; empty when it names no file of a bank.
QString GetSendaScript(VCMapObjeto const *pObjeto, int nFila);
// The file that an object runs or shows; null for one that has none.
QWidget *AbreScriptDe(VCVentanaEntorno &ventana, VCMapObjeto const *pObjeto);
