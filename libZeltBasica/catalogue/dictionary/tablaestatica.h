#pragma once
#include "catalogue/accesores.h"

class QString;

// Seen as a table it has two columns, the name and the icon of its items.
VCIdentificadorPrimario const &GetIdentificadorCampoNombreTablaEstatica();
VCIdentificadorPrimario const &GetIdentificadorCampoIconoTablaEstatica();
QString GetNombreCampoNombreTablaEstatica();
QString GetNombreCampoIconoTablaEstatica();
QString GetNombreItemTablaEstatica(VCMapObjeto const *, VCIdentificadorPrimario const &item);
VCImagen const *GetImagenItemTablaEstatica(VCMapObjeto const *, VCIdentificadorPrimario const &item);   // null when missing
int GetLongitudCodigoTablaEstatica(VCMapObjeto const *);               // of the longest identifier of its items
