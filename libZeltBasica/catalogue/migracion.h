#pragma once
#include "catalogue/mapinfo.h"
#include "model/vcmapobjeto.h"
#include <initializer_list>

// A run of today's rows as an older layout of the kind held them: in this order, with another type of datum if they had one.
struct VCTramoLayout
{
    int nPrimera;
    int nUltima;
    EMITipoDeDato eDato = EMITipoDeDato::Ninguno;
};

// An older layout of a kind's rows, written as runs of today's: where a value goes in the next layout follows from them.
// Rows new in today's table are added behind; when one is inserted or retyped the older layouts are rewritten with it.
// Whoever changes the rows raises the .nVersion of the kind and adds the layout that its last version had.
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
            throw "the runs don't give the number of rows";        // stops the compilation
    }
};

// Any of them, in a table by version.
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

// For the handlers of a kind whose older layouts stand in a table.
template <auto const &aLayouts>
EMITipoDeDato const *GetInfoVersion(VCMapObjeto const *, unsigned short nVersion, int &nFilas)
{
    return GetInfoVersion(aLayouts, int(std::size(aLayouts)), nVersion, nFilas);
}
// Carries every row whose type of datum stays the same into the next layout; false when there is no such version.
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

// The three forms of a list were plain references to forms before other kinds could take their place.
void MigraFormulariosLista(QList<void *> const &antiguos, int nAntiguo, QList<void *> const &nuevos, int nNuevo);
