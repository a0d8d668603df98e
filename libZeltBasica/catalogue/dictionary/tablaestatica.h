#pragma once
#include "catalogue/accesores.h"

class QString;

// Formulas use a static table like a table with two columns: name and icon of its items.
VCIdentificadorPrimario const &GetIdentificadorCampoNombreTablaEstatica();
VCIdentificadorPrimario const &GetIdentificadorCampoIconoTablaEstatica();
QString GetNombreCampoNombreTablaEstatica();
QString GetNombreCampoIconoTablaEstatica();
QString GetNombreItemTablaEstatica(VCMapObjeto const *, VCIdentificadorPrimario const &item);
VCImagen const *GetImagenItemTablaEstatica(VCMapObjeto const *, VCIdentificadorPrimario const &item);   // null if missing
int GetLongitudCodigoTablaEstatica(VCMapObjeto const *);               // length of the longest item identifier
