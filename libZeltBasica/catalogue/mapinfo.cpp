/*
 * Collects the address of each kind's descriptor, in the order of ZELT_TIPOS_MAPOBJETO.
 */
#include "mapinfo.h"

VCMapinfo const *const _apMapinfoObjetos[NumeroTiposMapObjeto] = {
#define ZELT_TIPO(nombre) &_Mapinfo##nombre,
    ZELT_TIPOS_MAPOBJETO(ZELT_TIPO)
#undef ZELT_TIPO
};
