#pragma once
#include "catalogue/accesores.h"

enum class EMIGroupRowStyleTitanGrid : qint8 { Estandar, Office11 };
extern const VCTextosEnum _apszMOTitanGridGroupRowStyle;
extern const VCTextosEnum _apszMOTitanGridGridLineStyle;

#define ZELT_KIND TitanGrid
#define ZELT_DEF "catalogue/grids/titangrid.def"
#include "catalogue/filas.h"

QString GetDescripcionGroupRowStyleTitanGrid(EMIGroupRowStyleTitanGrid);
QString GetDescripcionGroupRowStyleTitanGrid(VCMapObjeto const *);
void CheckMenupopupTitanGrid(VCMapObjeto *);

// Columns and bands are numbered in their physical order. Those outside of a grid have the number -1.
int NumeroColumnasTitanGrid(VCMapObjeto const *);
VCMapObjeto *GetColumnaTitanGrid(VCMapObjeto const *, VCIdentificadorPrimario const &);
VCMapObjeto *GetColumnaTitanGrid(VCMapObjeto const *, int);
int GetNumeroColumnaTitanGrid(VCMapObjeto const *pColumna);
int NumeroBandsTitanGrid(VCMapObjeto const *);
VCMapObjeto *GetBandTitanGrid(VCMapObjeto const *, VCIdentificadorPrimario const &);
VCMapObjeto *GetBandTitanGrid(VCMapObjeto const *, int);
int GetNumeroBandTitanGrid(VCMapObjeto const *pBanda);

// Copies the definition of a plain grid to an advanced grid. Returns the number of columns.
int ConvertMapRegillaToTitanGrid(VCMapObjeto const *pRejilla, VCMapObjeto *pTitanGrid);
