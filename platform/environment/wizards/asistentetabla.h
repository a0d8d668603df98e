#pragma once

class QWidget;
class VCMapObjeto;
class VCVentanaEntorno;

// Creates the editor of a schema. Its wizard creates tables in the schema's own box.
QWidget *NuevoEditorDeEsquema(VCMapObjeto *pEsquema, VCVentanaEntorno &ventana);
