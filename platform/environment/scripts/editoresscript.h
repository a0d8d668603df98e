#pragma once
#include <QString>

class QWidget;
class VCEditScript;
class VCMapObjeto;
class VCVentanaEntorno;

// For the table of views (vistas.cpp): event handlers in JavaScript.
bool EsManejadorJavaScript(VCMapObjeto const *pManejador);
QWidget *NuevoEditorDeManejador(VCMapObjeto *pManejador, VCVentanaEntorno &ventana);

// Opens a file by its full path in a box, read-only if the box can't be locked. Null if there is no
// such file or its box's password is missing.
VCEditScript *AbreFichero(VCVentanaEntorno &ventana, QString const &szPath);

// Returns the full path of the file that a property contains; empty if it contains none.
QString GetSendaScript(VCMapObjeto const *pObjeto, int nFila);
// Opens the file that an object runs or shows. Null if it has none, or if AbreFichero() returns null.
QWidget *AbreScriptDe(VCVentanaEntorno &ventana, VCMapObjeto const *pObjeto);
