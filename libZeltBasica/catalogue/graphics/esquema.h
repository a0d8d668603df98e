#pragma once
#include "catalogue/accesores.h"
#include <QSizeF>

class QIcon;

// A diagram of tables, processes, texts and pictures.
#define ZELT_KIND Esquema
#define ZELT_DEF "catalogue/graphics/esquema.def"
#include "catalogue/filas.h"

void GetIconoEsquema(VCMapObjeto const *, QIcon &);                    // unchanged if the picture is missing
VCImagen const *GetImagenFondoEsquema(VCMapObjeto const *);            // null if the picture is missing
QSizeF GetSizeEsquema(VCMapObjeto const *);
void SetSizeEsquema(VCMapObjeto *, QSizeF);

// The first item that shows the table; null if there is none.
VCMapObjeto *GetNodoTablaEnEsquema(VCMapObjeto const *pEsquema, VCIdentificadorRef const &tabla);
VCMapObjeto *GetNodoTablaEnEsquema(VCMapObjeto const *pEsquema, VCMapObjeto const *pTabla);
bool TieneNodoTablaEnEsquema(VCMapObjeto const *pEsquema, VCIdentificadorRef const &tabla);
bool TieneNodoTablaEnEsquema(VCMapObjeto const *pEsquema, VCMapObjeto const *pTabla);
// Append the diagrams in all loaded boxes that show the table. bSinPrivados: without private ones.
void GetAllEsquemasConNodoTabla(VCIdentificadorRef const &tabla, bool bSinPrivados, QList<VCMapObjeto const *> &esquemas);
void GetAllEsquemasConNodoTabla(VCMapObjeto const *pTabla, bool bSinPrivados, QList<VCMapObjeto const *> &esquemas);

// --- Paths between two tables (sendasesquema.cpp). A path consists of the pointer fields and plural links that lead from one
//     table to the other. Paths that begin with a pointer field come first. ---
using VCSenda = QList<VCMapObjeto const *>;

// Finds the paths through the tables in a diagram, which needn't contain the first and the last table.
// Appends them to sendas and returns its size.
int GetSendaEntreTablas(VCMapObjeto const *pEsquema, VCMapObjeto const *pOrigen, VCMapObjeto const *pDestino, QList<VCSenda> &sendas);
// Finds the paths that continue senda from pTabla through the available tables.
void BuscaSenda(VCMapObjeto const *pTabla, VCMapObjeto const *pDestino, QList<VCMapObjeto const *> &disponibles,
                QList<VCSenda> &sendas, VCSenda &senda);
