#pragma once
#include "editviews/base/listado.h"

class VCMapObjeto;

// Returns the definition of a table as HTML: its main properties, then a section for each kind of sub-object.
QString printTabla(VCMapObjeto const *pTabla, QString const &szTitulo);
VCListado GetListadoTabla(VCMapObjeto const *pTabla);
