/*
 * Describes the Campo kind and holds the texts of its enumerated properties. Each array of
 * literals is wrapped in a VCTextosEnum together with its translation context, and the constant
 * record at the end joins the names and style of the kind to its property table. The kind sets no
 * child kinds.
 */
#include "campo.h"

// The position of a text is its number, counted from 0: "Alfa 256" is 0, "Numérico" 6 and "Puntero
// virtual" 18. A text inserted in the middle would shift the ones after it, so numbers already
// stored would show another type.
static constexpr char const *aszTipos[] = {
    QT_TRANSLATE_NOOP("MapCampoTipos", "Alfa 256"), QT_TRANSLATE_NOOP("MapCampoTipos", "Alfa 128"),
    QT_TRANSLATE_NOOP("MapCampoTipos", "Alfa 64"), QT_TRANSLATE_NOOP("MapCampoTipos", "Alfa 40"),
    QT_TRANSLATE_NOOP("MapCampoTipos", "Alfa Latin1"), QT_TRANSLATE_NOOP("MapCampoTipos", "Alfa UTF-16"),
    QT_TRANSLATE_NOOP("MapCampoTipos", "Numérico"), QT_TRANSLATE_NOOP("MapCampoTipos", "Fecha"),
    QT_TRANSLATE_NOOP("MapCampoTipos", "Hora"), QT_TRANSLATE_NOOP("MapCampoTipos", "Tiempo"),
    QT_TRANSLATE_NOOP("MapCampoTipos", "Booleano"), QT_TRANSLATE_NOOP("MapCampoTipos", "Objeto"),
    QT_TRANSLATE_NOOP("MapCampoTipos", "Fórmula numérica"), QT_TRANSLATE_NOOP("MapCampoTipos", "Fórmula alfabética"),
    QT_TRANSLATE_NOOP("MapCampoTipos", "Fórmula fecha"), QT_TRANSLATE_NOOP("MapCampoTipos", "Fórmula tiempo"),
    QT_TRANSLATE_NOOP("MapCampoTipos", "Fórmula plural"), QT_TRANSLATE_NOOP("MapCampoTipos", "Fórmula dinámica"),
    QT_TRANSLATE_NOOP("MapCampoTipos", "Puntero virtual")
};
// The context given here must equal the one in the entries of the array, because Qt looks up a
// translation by context and source text together.
const VCTextosEnum _apszMOCampoTipos("MapCampoTipos", aszTipos);

// These are the kinds of content for a field of type "Objeto", from "Dibujo" at 0 to "Fórmula" at
// 4.
static constexpr char const *aszTiposObjeto[] = {
    QT_TRANSLATE_NOOP("MapCampoTiposObjeto", "Dibujo"), QT_TRANSLATE_NOOP("MapCampoTiposObjeto", "Texto"),
    QT_TRANSLATE_NOOP("MapCampoTiposObjeto", "Texto enriquecido"),
    QT_TRANSLATE_NOOP("MapCampoTiposObjeto", "Binario"), QT_TRANSLATE_NOOP("MapCampoTiposObjeto", "Fórmula")
};
const VCTextosEnum _apszMOCampoTiposObjeto("MapCampoTiposObjeto", aszTiposObjeto);

// "Ninguno" is 0, so a zero value shows as no link. "Hermano contiguo" is 7 and has its direction
// in a separate list below.
static constexpr char const *aszTiposPuntero[] = {
    QT_TRANSLATE_NOOP("MapCampoTiposPuntero", "Ninguno"), QT_TRANSLATE_NOOP("MapCampoTiposPuntero", "Maestro"),
    QT_TRANSLATE_NOOP("MapCampoTiposPuntero", "Estática"),
    QT_TRANSLATE_NOOP("MapCampoTiposPuntero", "Indirecto real"),
    QT_TRANSLATE_NOOP("MapCampoTiposPuntero", "Indirecto virtual"),
    QT_TRANSLATE_NOOP("MapCampoTiposPuntero", "Singular de plural por posición"),
    QT_TRANSLATE_NOOP("MapCampoTiposPuntero", "Singular de plural por índice"),
    QT_TRANSLATE_NOOP("MapCampoTiposPuntero", "Hermano contiguo"),
    QT_TRANSLATE_NOOP("MapCampoTiposPuntero", "Maestro extensión")
};
const VCTextosEnum _apszMOCampoTiposPuntero("MapCampoTiposPuntero", aszTiposPuntero);

// "No" comes first, at 0; the two ways to generate a key are 1 and 2.
static constexpr char const *aszModosGenerarClave[] = {
    QT_TRANSLATE_NOOP("MapCampoModosGenerarClave", "No"),
    QT_TRANSLATE_NOOP("MapCampoModosGenerarClave", "Siguiente al último"),
    QT_TRANSLATE_NOOP("MapCampoModosGenerarClave", "Contador en variable")
};
const VCTextosEnum _apszMOCampoModosGenerarClave("MapCampoModosGenerarClave", aszModosGenerarClave);

// The five comparisons take 0 to 4; "Primero" and "Ultimo" follow as 5 and 6.
static constexpr char const *aszModosBuscar[] = {
    QT_TRANSLATE_NOOP("MapCampoModosBuscar", "Igual"), QT_TRANSLATE_NOOP("MapCampoModosBuscar", "Igual o mayor"),
    QT_TRANSLATE_NOOP("MapCampoModosBuscar", "Igual o menor"), QT_TRANSLATE_NOOP("MapCampoModosBuscar", "Mayor"),
    QT_TRANSLATE_NOOP("MapCampoModosBuscar", "Menor"), QT_TRANSLATE_NOOP("MapCampoModosBuscar", "Primero"),
    QT_TRANSLATE_NOOP("MapCampoModosBuscar", "Ultimo")
};
const VCTextosEnum _apszMOCampoModosBuscar("MapCampoModosBuscar", aszModosBuscar);

// "Anterior" is 0 and "Siguiente" is 1.
static constexpr char const *aszDirecciones[] = {
    QT_TRANSLATE_NOOP("MapCampoDireccionesHermano", "Anterior"),
    QT_TRANSLATE_NOOP("MapCampoDireccionesHermano", "Siguiente")
};
const VCTextosEnum _apszMOCampoDireccionesHermano("MapCampoDireccionesHermano", aszDirecciones);

const VCMapinfo _MapinfoCampo = {
    .eTipo = EMITipoMapObjeto::Campo,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Campo"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Campos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "CAMPO"),
    .szClave = "mo_campo",
    .nMagic = 0x139C,
    .nVersion = 0,
    .nEstilo = 0x008A,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasCampo,
    .nPropiedades = int(std::size(aFilasCampo)),
    .anPosiciones = anPosicionesCampo.data(),
};
