/*
 * Declares the header modes of a grid and the functions that query its headers and reach its
 * columns by identifier or by place.
 */
#pragma once
#include "catalogue/accesores.h"

// The values index the text table in order, so a new mode needs its text at the same position.
enum class EMIModoVerCabecerasRejilla : qint8 { HorizontalYVertical, Horizontal, Vertical, Ninguna };
extern const VCTextosEnum _apszMORejillaModosVerCabeceras;

#define ZELT_KIND Rejilla
#define ZELT_DEF "catalogue/grids/rejilla.def"
#include "catalogue/filas.h"

bool IsVisibleCabeceraHorizontal(VCMapObjeto const *);             // titles of the columns
bool IsVisibleCabeceraVertical(VCMapObjeto const *);
QString GetDescripcionModoVerCabecerasRejilla(VCMapObjeto const *);
void CheckMenupopupRejilla(VCMapObjeto *);

int NumeroColumnasRejilla(VCMapObjeto const *);
VCMapObjeto *GetColumnaRejilla(VCMapObjeto const *, VCIdentificadorPrimario const &);
VCMapObjeto *GetColumnaRejilla(VCMapObjeto const *, int);          // by place in the physical order
int GetNumeroColumnaRejilla(VCMapObjeto const *pColumna);
