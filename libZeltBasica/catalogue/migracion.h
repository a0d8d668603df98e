#pragma once
#include "catalogue/mapinfo.h"
#include "model/vcmapobjeto.h"
#include <initializer_list>

// A range of the kind's current rows that an older layout contained in the same order. eDato:
// their type at that time, if it was another one.
struct VCTramoLayout
{
    int nPrimera;
    int nUltima;
    EMITipoDeDato eDato = EMITipoDeDato::Ninguno;
};

// An older layout of a kind's properties, described by ranges of the current rows. The row numbers determine where a value
// is stored in the next layout. If you change the rows of a kind, increase its .nVersion and add the layout of the previous
// version. Add new rows at the end; if you insert a row or change its type, adapt the older layouts, too.
template <int N>
struct VCLayoutAntiguo
{
    EMITipoDeDato aeDatos[N] {};
    int anFilas[N] {};

    template <std::size_t M>
    constexpr VCLayoutAntiguo(VCMapinfoPropiedad const (&aFilas)[M], std::initializer_list<VCTramoLayout> tramos)
    {
        int n = 0;
        for (VCTramoLayout const &tramo : tramos) {
            for (int nFila = tramo.nPrimera; nFila <= tramo.nUltima; nFila++, n++) {
                aeDatos[n] = tramo.eDato == EMITipoDeDato::Ninguno ? aFilas[nFila].eDato : tramo.eDato;
                anFilas[n] = nFila;
            }
        }
        if (n != N)
            throw "the runs don't give the number of rows";        // makes the compilation fail
    }
};

// A VCLayoutAntiguo with any number of rows, for the table that has a kind's older layouts by version.
struct VCLayout
{
    EMITipoDeDato const *aeDatos;
    int const *anFilas;
    int nFilas;

    template <int N>
    constexpr VCLayout(VCLayoutAntiguo<N> const &layout)
        : aeDatos(layout.aeDatos), anFilas(layout.anFilas), nFilas(N) {}
};

EMITipoDeDato const *GetInfoVersion(VCLayout const *aLayouts, int nLayouts, int nVersion, int &nFilas);
bool MigraFilas(VCLayout const *aLayouts, int nLayouts, VCMapObjeto const *, int nVersion, QList<void *> &antiguos,
                QList<void *> &nuevos);

// GetInfoVersion_Migracion handler for kinds that have a table of older layouts.
template <auto const &aLayouts>
EMITipoDeDato const *GetInfoVersion(VCMapObjeto const *, unsigned short nVersion, int &nFilas)
{
    return GetInfoVersion(aLayouts, int(std::size(aLayouts)), nVersion, nFilas);
}
// Copies the values whose type of datum doesn't change to the next layout. False: there is no such version.
template <std::size_t N>
bool MigraFilas(VCLayout const (&aLayouts)[N], VCMapObjeto const *pObjeto, int nVersion, QList<void *> &antiguos,
                QList<void *> &nuevos)
{
    return MigraFilas(aLayouts, int(N), pObjeto, nVersion, antiguos, nuevos);
}

template <typename Valor>
Valor &ValorMigracion(QList<void *> const &valores, int n)
{
    return *static_cast<Valor *>(valores[n]);
}

// Converts the three forms of a list from references to forms (VCIdentificadorRef) to references to any kind of object.
void MigraFormulariosLista(QList<void *> const &antiguos, int nAntiguo, QList<void *> const &nuevos, int nNuevo);
