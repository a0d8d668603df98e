#pragma once
#include "catalogue/accesores.h"

class VCEnumList;

enum class EMIModoMultiVista : qint8 { MultiObjeto, Arbol, Wizard };
extern const VCTextosEnum _apszMOMultiVistaModos;

#define ZELT_KIND MultiVista
#define ZELT_DEF "catalogue/views/multivista.def"
#include "catalogue/filas.h"

QString GetDescripcionModoMultiVista(VCMapObjeto const *);

// A multi-view has five objects. Process n gets the data for object n + 1 from the record that is selected in object n.
constexpr int NumeroObjetosMultiVista = 5;
VCIdentificadorTotal const &GetIdObjetoMultiVista(VCMapObjeto const *, int n);
bool SetIdObjetoMultiVista(VCMapObjeto *, int n, VCIdentificadorTotal const &);
VCIdentificadorRef const &GetIdProcesoMultiVista(VCMapObjeto const *, int n);
bool SetIdProcesoMultiVista(VCMapObjeto *, int n, VCIdentificadorRef const &);
void GetIdObjetosMultiVista(VCMapObjeto const *, QList<VCIdentificadorTotal> &); // all, also empty ones
void GetIdProcesosMultiVista(VCMapObjeto const *, QList<VCIdentificadorRef> &);

// Lists the objects that can be part of a multi-view and work on these data, except the multi-view itself.
void GetAllObjetosParaMultiVista(VCMapObjeto const *, EMIOrigenDeDatos, VCIdentificadorRef &, VCEnumList &, bool bNinguno);
