#pragma once
#include "catalogue/accesores.h"

class QString;
class VCEnumList;

enum class EMITipoIndice : qint8 { ClaveUnica, Palabras, MultiplesClaves, AceptaRepetidas, TrozosDePalabras };
extern const VCTextosEnum _apszMOIndiceTipos;

#define ZELT_KIND Indice
#define ZELT_DEF "catalogue/indice.def"
#include "catalogue/filas.h"

QString GetDescripcionTipoIndice(VCMapObjeto const *);
QString TipoIndice_GetDescripcion(int nTipo);                          // "?" outside the enumeration
inline bool HayCondicionParaIndexar(VCMapObjeto const *pIndice) { return !GetCondicionParaIndexar(pIndice).IsEmpty(); }
bool EstaEnListaNegra(VCMapObjeto const *, QString const &szPalabra);

int NumeroPartesIndice(VCMapObjeto const *);
VCMapObjeto *GetParteIndice(VCMapObjeto const *, int nParte);          // null out of range
int PartesRealesParaBuscarIndice(VCMapObjeto const *);
int GetLongitudClaveIndice(VCMapObjeto const *);                       // bytes
int GetParteLongitudClaveIndice(VCMapObjeto const *, int nPartes);     // of the first parts

// What simple and complex indexes share, whose rows and parts stand at other places.
int PartesParaBuscar(EMITipoIndice, int nPartes, int nClaves);
int LongitudClave(EMITipoIndice, int nPartes, int nClaves, int (*longitud)(VCMapObjeto const *), QList<VCMapObjeto *> const *pPartes);
int LongitudClaveAnadida(EMITipoIndice);

// The places of a list that has a formula for each part of an index: a text for each, from a part on. With bUnaClave
// only the first of the alternative keys of an index of several.
void AddItemsPartesIndice(VCMapObjeto const *pIndice, VCEnumList &, int nDesde = 0, bool bUnaClave = false);

void GetMimeSourceIcosIndice(VCMapObjeto const *, QString &);
