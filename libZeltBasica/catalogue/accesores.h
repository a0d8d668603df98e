#pragma once
#include "catalogue/genericos.h"
#include "catalogue/mapinfo.h"
#include "model/tiposdedato.h"
#include "model/vcmapobjeto.h"
#include <type_traits>

// Returns a stored property. Valor is the return type of the accessor: the stored type, a reference to it, or an
// enumeration that is stored as a number. Any number of threads can read at the same time.
template <EMITipoDeDato Dato, typename Valor>
inline Valor LeePropiedad(VCMapObjeto const *pObjeto, int nPosicion)
{
    using Tipo = VCTipoDeDato<Dato>;
    void const *pHueco = pObjeto->Hueco(nPosicion);
    if constexpr (Tipo::Aparte) {
        auto pValor = *static_cast<typename Tipo::Almacen *const *>(pHueco);
        return pValor ? *pValor : ValorVacio<typename Tipo::Almacen>();
    } else if constexpr (std::is_reference_v<Valor>) {
        return *static_cast<typename Tipo::Almacen const *>(pHueco);
    } else {
        return static_cast<Valor>(*static_cast<typename Tipo::Almacen const *>(pHueco));
    }
}

// Sets a property, applies the rules of the kind and marks the object as modified. Returns true if the value was stored.
template <EMITipoDeDato Dato, typename Valor>
inline bool EscribePropiedad(VCMapObjeto *pObjeto, int nPropiedad, Valor const &valor)
{
    return pObjeto->SetDataPropiedad(nPropiedad, static_cast<typename VCTipoDeDato<Dato>::Almacen>(valor));
}

// For AutoCalculaPropiedad handlers: stores a computed property. Only writes a value that has
// changed, because other threads may be reading it.
template <EMITipoDeDato Dato, typename Valor>
inline void PonCalculada(VCMapObjeto *pObjeto, int nPropiedad, Valor const &valor)
{
    using Almacen = typename VCTipoDeDato<Dato>::Almacen;
    auto &almacenado = *static_cast<Almacen *>(pObjeto->Hueco(pObjeto->Mapinfo().anPosiciones[nPropiedad]));
    if (!(almacenado == static_cast<Almacen>(valor)))
        almacenado = static_cast<Almacen>(valor);
}

// Returns property n of an object of any kind, for rules that several kinds share. Valor is the class that stores it.
template <typename Valor>
inline Valor const &ValorFila(VCMapObjeto const *pObjeto, int n)
{
    return *static_cast<Valor const *>(pObjeto->Hueco(pObjeto->Mapinfo().anPosiciones[n]));
}
