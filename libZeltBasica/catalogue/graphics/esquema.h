#pragma once
#include "catalogue/accesores.h"
#include <QSizeF>

class QIcon;

// A diagram of tables, processes, texts and pictures.
#define ZELT_KIND Esquema
#define ZELT_DEF "catalogue/graphics/esquema.def"
#include "catalogue/filas.h"

void GetIconoEsquema(VCMapObjeto const *, QIcon &);                    // untouched when the picture is missing
VCImagen const *GetImagenFondoEsquema(VCMapObjeto const *);            // null when it is
QSizeF GetSizeEsquema(VCMapObjeto const *);
void SetSizeEsquema(VCMapObjeto *, QSizeF);

// The first item that shows the table; null when there is none.
VCMapObjeto *GetNodoTablaEnEsquema(VCMapObjeto const *pEsquema, VCIdentificadorRef const &tabla);
VCMapObjeto *GetNodoTablaEnEsquema(VCMapObjeto const *pEsquema, VCMapObjeto const *pTabla);
bool TieneNodoTablaEnEsquema(VCMapObjeto const *pEsquema, VCIdentificadorRef const &tabla);
bool TieneNodoTablaEnEsquema(VCMapObjeto const *pEsquema, VCMapObjeto const *pTabla);
// Of all loaded boxes; appends.
void GetAllEsquemasConNodoTabla(VCIdentificadorRef const &tabla, bool bSinPrivados, QList<VCMapObjeto const *> &esquemas);
void GetAllEsquemasConNodoTabla(VCMapObjeto const *pTabla, bool bSinPrivados, QList<VCMapObjeto const *> &esquemas);

// --- Paths between two tables (sendasesquema.cpp): the links, pointer fields and plural links, that lead from one to the
//     other. Those through master fields come first. ---
using VCSenda = QList<VCMapObjeto const *>;

// Through tables that the schema shows, whether it shows these two or not. Appends; how many there are then.
int GetSendaEntreTablas(VCMapObjeto const *pEsquema, VCMapObjeto const *pOrigen, VCMapObjeto const *pDestino, QList<VCSenda> &sendas);
// Goes on from a table to which the path has led, through the tables that are left.
void BuscaSenda(VCMapObjeto const *pTabla, VCMapObjeto const *pDestino, QList<VCMapObjeto const *> &disponibles,
                QList<VCSenda> &sendas, VCSenda &senda);
