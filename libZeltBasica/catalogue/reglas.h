#pragma once
#include "catalogue/mapinfo.h"
#include <functional>

// Functions for the handlers of many kinds of map object.
class QString;
class VCEnumList;
class VCIdentificadorRef;
class VCMapObjeto;
enum class EMIOrigenDeDatos : qint8;

// Return a set of enumeration values as bits, for example the values for which a property is visible.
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
constexpr bool EnMascara(int nValor, quint64 nMascara)                 // nValor: a stored value, may be out of range
{
    return nMascara == MascaraTodos || (nValor >= 0 && nValor < 64 && nMascara >> nValor & 1);
}

// --- Objects that properties refer to ---

VCMapObjeto *GetObjetoPropiedad(int nPropiedad, VCMapObjeto const *);  // null: not a reference, or not loaded
// Like GetObjetoPropiedad(), but also finds the object of a property that stores only its identifier: variables and event
// handlers in the main object, others in the table that GetTablaPropiedad() returns for the property.
VCMapObjeto *GetObjetoPropiedadIdentificador(int nPropiedad, VCMapObjeto const *);

VCMapObjeto *GetHijo(VCMapObjeto const *pPadre, EMITipoMapObjeto, int n);    // in physical order; null if n is out of range
int GetNumeroHijo(VCMapObjeto const *);                                // place among the children of the same kind; -1: no parent

// --- Tables ---

VCIdentificadorRef const &GetIDTablaAsociada(VCMapObjeto const *);     // table of the main object; may be empty
VCMapObjeto *GetTablaAsociada(VCMapObjeto const *);                    // null: none, or not loaded
VCMapObjeto *GetTablaDelSubObjeto(VCMapObjeto *);                      // returns the parent; null if there is none

// GetTablaPropiedad handler: formulas use the table of the main object.
void GetTablaPropiedadFormulas(int nPropiedad, VCMapObjeto *, VCIdentificadorRef &tabla);

// GetOrigen and GetDestino handlers for kinds that work on a list, or on a record, of their table.
EMIOrigenDeDatos GetOrigenLista(VCMapObjeto *, VCIdentificadorRef &);
EMIOrigenDeDatos GetDestinoLista(VCMapObjeto *, VCIdentificadorRef &);
EMIOrigenDeDatos GetOrigenFicha(VCMapObjeto *, VCIdentificadorRef &);
EMIOrigenDeDatos GetDestinoFicha(VCMapObjeto *, VCIdentificadorRef &);

// --- Icons ---

void PonIconoRecurso(char const *const *aszIconos, int nIconos, int n, QString &szPath);   // empty path if n is out of range
template <std::size_t N>
void PonIconoRecurso(char const *const (&aszIconos)[N], int n, QString &szPath)
{
    PonIconoRecurso(aszIconos, int(N), n, szPath);
}

// --- Choices ---

using VCFiltroObjeto = std::function<bool(VCMapObjeto const *)>;

// Lists the objects of a kind in the object's box and in the boxes that it inherits from, sorted by their
// text. bNinguno: adds "none" at the beginning.
void AddItemsObjetosCaja(VCMapObjeto const *, EMITipoMapObjeto, VCEnumList &, VCFiltroObjeto const &acepta = {}, bool bNinguno = true);
VCFiltroObjeto DeLaTabla(VCIdentificadorRef const &);                  // accepts objects of this table
void AddItemsIdTotal(QList<VCMapObjeto const *> const &, VCEnumList &); // the values are VCIdentificadorTotal
// Lists a parent's children of a kind in their order. The values are
// VCIdentificadorPrimario. bNinguno: adds "none" at the beginning.
void AddItemsHijos(VCMapObjeto const *pPadre, EMITipoMapObjeto, VCEnumList &, bool bNinguno, VCFiltroObjeto const &acepta = {});
// GetItemsPropiedad handler: for a reference to a kind of object, lists these objects with AddItemsObjetosCaja().
void GetItemsReferencia(int nPropiedad, VCMapObjeto *, VCEnumList &);

// --- Older layouts ---

// Do_Migracion handler for kinds whose new properties were all added at the end.
bool MigracionSinMover(VCMapObjeto const *, unsigned short nDesde, QList<void *> &antiguos, QList<void *> &nuevos);
