#pragma once

class QWidget;
class VCMapObjeto;
class VCVentanaEntorno;

// The editor of a schema, whose wizard makes tables in the schema's own box.
QWidget *NuevoEditorDeEsquema(VCMapObjeto *pEsquema, VCVentanaEntorno &ventana);
