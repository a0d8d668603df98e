// Defines the property rows and the accessors of a kind from its .def file. The header of each kind includes this file, so it
// has no include guard:
//
//     #define ZELT_KIND Menu
//     #define ZELT_DEF "catalogue/frames/menu.def"
//     #include "catalogue/filas.h"
//
// defines aFilasMenu, anPosicionesMenu, constants for the row numbers, such as FilaMenu::Icono, and the accessors that the
// rows name. A .def file has a line for each property:
//
//     FILA     (row, its constant, name, type of datum, kind it refers to, editor, default, getter, setter)
//     ENUMERADA(row, its constant, name, type of datum, enumeration, its texts, default, getter, setter)
//
// Leave the getter or setter empty if it isn't needed or is written by hand. Order and types of the rows are the file format.
#include "catalogue/accesores.h"

#define ZELT_UNE2(a, b) a##b
#define ZELT_UNE(a, b) ZELT_UNE2(a, b)
#define ZELT_FILAS ZELT_UNE(aFilas, ZELT_KIND)
#define ZELT_POSICIONES ZELT_UNE(anPosiciones, ZELT_KIND)

#define FILA(n, fila, nombre, dato, refiere, editor, defecto, lee, escribe) \
    {nombre, EMITipoDeDato::dato, EMITipoMapObjeto::refiere, EMITipoEditor::editor, qint32(defecto), nullptr},
#define ENUMERADA(n, fila, nombre, dato, enumeracion, textos, defecto, lee, escribe) \
    {nombre, EMITipoDeDato::dato, EMITipoMapObjeto::Ninguno, EMITipoEditor::Enumeracion, qint32(defecto), &textos},
inline constexpr VCMapinfoPropiedad ZELT_FILAS[] = {
#include ZELT_DEF
};
#undef FILA
#undef ENUMERADA

inline constexpr auto ZELT_POSICIONES = PosicionesPropiedades(ZELT_FILAS);

#define FILA(n, fila, ...) static constexpr int fila = n;
#define ENUMERADA FILA
struct ZELT_UNE(Fila, ZELT_KIND) {
#include ZELT_DEF
};
#undef FILA
#undef ENUMERADA

#define FILA(n, ...) n,
#define ENUMERADA(n, ...) n,
inline constexpr int ZELT_UNE(anOrden, ZELT_KIND)[] = {
#include ZELT_DEF
};
static_assert(FilasEnOrden(ZELT_UNE(anOrden, ZELT_KIND)), "rows are numbered 0, 1, 2 ...");
#undef FILA
#undef ENUMERADA

#define FILA(n, fila, nombre, dato, refiere, editor, defecto, lee, escribe) \
    ZELT_LEE(n, dato, VCTipoDeDato<EMITipoDeDato::dato>::Lectura, lee) \
    ZELT_ESCRIBE(n, dato, VCTipoDeDato<EMITipoDeDato::dato>::Escritura, escribe)
#define ENUMERADA(n, fila, nombre, dato, enumeracion, textos, defecto, lee, escribe) \
    ZELT_LEE(n, dato, enumeracion, lee) \
    ZELT_ESCRIBE(n, dato, enumeracion, escribe)
#define ZELT_LEE(n, dato, Valor, ...) \
    __VA_OPT__(inline Valor __VA_ARGS__(VCMapObjeto const *pObjeto) \
    { return LeePropiedad<EMITipoDeDato::dato, Valor>(pObjeto, ZELT_POSICIONES[n]); })
#define ZELT_ESCRIBE(n, dato, Valor, ...) \
    __VA_OPT__(inline bool __VA_ARGS__(VCMapObjeto *pObjeto, Valor valor) \
    { return EscribePropiedad<EMITipoDeDato::dato>(pObjeto, n, valor); })
#include ZELT_DEF
#undef FILA
#undef ENUMERADA
#undef ZELT_LEE
#undef ZELT_ESCRIBE
#undef ZELT_FILAS
#undef ZELT_POSICIONES
#undef ZELT_UNE
#undef ZELT_UNE2
#undef ZELT_KIND
#undef ZELT_DEF
