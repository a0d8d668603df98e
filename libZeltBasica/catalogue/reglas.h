#pragma once
#include "catalogue/mapinfo.h"
#include <functional>

// What the rules of many kinds share.
class QString;
class VCEnumList;
class VCIdentificadorRef;
class VCMapObjeto;
enum class EMIOrigenDeDatos : qint8;

// Values of an enumeration as a set of bits, for tables that say when a row is visible.
template <typename... T>
constexpr quint64 Mascara(T... valores)
{
    return ((quint64(1) << int(valores)) | ... | quint64(0));
}
template <typename T>
constexpr quint64 MascaraRango(T desde, T hasta)
{
    return ((quint64(2) << int(hasta)) - 1) & ~((quint64(1) << int(desde)) - 1);
}
constexpr quint64 MascaraTodos = ~quint64(0);
constexpr bool EnMascara(int nValor, quint64 nMascara)                 // a stored value may be out of range
{
    return nMascara == MascaraTodos || (nValor >= 0 && nValor < 64 && nMascara >> nValor & 1);
}

// --- Objects that rows name ---

VCMapObjeto *GetObjetoPropiedad(int nPropiedad, VCMapObjeto const *);  // by reference
// The same; also by own identifier: a variable or event handler in the main object, anything else in the row's table.
VCMapObjeto *GetObjetoPropiedadIdentificador(int nPropiedad, VCMapObjeto const *);

VCMapObjeto *GetHijo(VCMapObjeto const *pPadre, EMITipoMapObjeto, int n);    // in physical order; null out of range
int GetNumeroHijo(VCMapObjeto const *);                                // its place among its equals, -1 without a parent

// --- Tables ---

VCIdentificadorRef const &GetIDTablaAsociada(VCMapObjeto const *);     // that its main object works on; may be empty
VCMapObjeto *GetTablaAsociada(VCMapObjeto const *);                    // null when there is none or it isn't loaded
VCMapObjeto *GetTablaDelSubObjeto(VCMapObjeto *);                      // its parent, null when it has none

// Handler: formulas are written over the table of the main object.
void GetTablaPropiedadFormulas(int nPropiedad, VCMapObjeto *, VCIdentificadorRef &tabla);

// Handlers for kinds that work on a list, or a record, of their table.
EMIOrigenDeDatos GetOrigenLista(VCMapObjeto *, VCIdentificadorRef &);
EMIOrigenDeDatos GetDestinoLista(VCMapObjeto *, VCIdentificadorRef &);
EMIOrigenDeDatos GetOrigenFicha(VCMapObjeto *, VCIdentificadorRef &);
EMIOrigenDeDatos GetDestinoFicha(VCMapObjeto *, VCIdentificadorRef &);

// --- Icons ---

void PonIconoRecurso(char const *const *aszIconos, int nIconos, int n, QString &szPath);   // empty path out of range
template <std::size_t N>
void PonIconoRecurso(char const *const (&aszIconos)[N], int n, QString &szPath)
{
    PonIconoRecurso(aszIconos, int(N), n, szPath);
}

// --- Choices ---

using VCFiltroObjeto = std::function<bool(VCMapObjeto const *)>;

// The objects of a kind in the object's box and those it inherits from, sorted, led by "none".
void AddItemsObjetosCaja(VCMapObjeto const *, EMITipoMapObjeto, VCEnumList &, VCFiltroObjeto const &acepta = {}, bool bNinguno = true);
VCFiltroObjeto DeLaTabla(VCIdentificadorRef const &);                  // those that work on it
void AddItemsIdTotal(QList<VCMapObjeto const *> const &, VCEnumList &); // by reference with their kind
// Its children of a kind in their order, by own identifier; led by "none" when the row may stay empty.
void AddItemsHijos(VCMapObjeto const *pPadre, EMITipoMapObjeto, VCEnumList &, bool bNinguno, VCFiltroObjeto const &acepta = {});
// Handler: fills rows that refer to a kind with AddItemsObjetosCaja.
void GetItemsReferencia(int nPropiedad, VCMapObjeto *, VCEnumList &);

// --- Older layouts ---

// Migration step for kinds whose newer rows only follow the older ones.
bool MigracionSinMover(VCMapObjeto const *, unsigned short nDesde, QList<void *> &antiguos, QList<void *> &nuevos);
