#pragma once
#include "catalogue/accesores.h"

class QString;
class VCEnumList;

enum class EMITipoIndice : qint8 { ClaveUnica, Palabras, MultiplesClaves, AceptaRepetidas, TrozosDePalabras };
extern const VCTextosEnum _apszMOIndiceTipos;

#define ZELT_KIND Indice
#define ZELT_DEF "catalogue/dictionary/indice.def"
#include "catalogue/filas.h"

QString GetDescripcionTipoIndice(VCMapObjeto const *);
QString TipoIndice_GetDescripcion(int nTipo);                          // "?" if not in the enumeration
inline bool HayCondicionParaIndexar(VCMapObjeto const *pIndice) { return !GetCondicionParaIndexar(pIndice).IsEmpty(); }
bool EstaEnListaNegra(VCMapObjeto const *, QString const &szPalabra);

int NumeroPartesIndice(VCMapObjeto const *);
VCMapObjeto *GetParteIndice(VCMapObjeto const *, int nParte);          // null if out of range
int PartesRealesParaBuscarIndice(VCMapObjeto const *);
int GetLongitudClaveIndice(VCMapObjeto const *);                       // bytes
int GetParteLongitudClaveIndice(VCMapObjeto const *, int nPartes);     // bytes of the first nPartes parts

// These functions are for simple and complex indexes. longitud(i) returns the length of part i. LongitudPartes() returns
// the length of the first nPartes parts in a key.
int PartesParaBuscar(EMITipoIndice, int nPartes, int nClaves);
template <typename Longitud>
int LongitudPartes(EMITipoIndice eTipo, int nClaves, int nPartes, Longitud longitud)
{
    if (nPartes < 1)
        return 0;
    if (eTipo == EMITipoIndice::Palabras)
        return 10;
    if (eTipo == EMITipoIndice::TrozosDePalabras)
        return 6;
    // The first parts of an index with MultiplesClaves are alternatives: a key contains
    // only one of them, at most the longest.
    const int nAlternativas = eTipo == EMITipoIndice::MultiplesClaves ? qBound(1, nClaves, nPartes) : 1;
    int nLongitud = 0;
    for (int i = 0; i < nPartes; i++)
        nLongitud = i < nAlternativas ? qMax(nLongitud, longitud(i)) : nLongitud + longitud(i);
    return nLongitud;
}
template <typename Longitud>
int LongitudClave(EMITipoIndice eTipo, int nClaves, int nPartes, Longitud longitud)
{
    // Keys of these types can be equal, so they end with the record number.
    const bool bConPosicion = eTipo == EMITipoIndice::MultiplesClaves || eTipo == EMITipoIndice::AceptaRepetidas;
    const bool bFija = eTipo == EMITipoIndice::Palabras || eTipo == EMITipoIndice::TrozosDePalabras;
    return LongitudPartes(eTipo, nClaves, bFija ? 1 : nPartes, longitud) + (bConPosicion ? 4 : 0);
}

// Lists the names of an index's parts, from nDesde on, for a list that has a formula for each part. bUnaClave: if the index
// has alternative first parts, lists only the first of them.
void AddItemsPartesIndice(VCMapObjeto const *pIndice, VCEnumList &, int nDesde = 0, bool bUnaClave = false);

void GetMimeSourceIcosIndice(VCMapObjeto const *, QString &);
