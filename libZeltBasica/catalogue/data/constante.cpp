/*
 * Describes constants as main objects, with their names, icon key and styles; the descriptor sets
 * no property rows, child kinds or callbacks.
 */
#include "constante.h"

const VCMapinfo _MapinfoConstante = {
    .eTipo = EMITipoMapObjeto::Constante,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Constante"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Constantes"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "CONSTANTE"),
    .szClave = "mo_constante",
    .nMagic = 0x0FBA,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x1,
};
