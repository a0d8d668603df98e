/*
 * Describes the tree menu kind by its table alone: it names no child kinds and no callbacks, and
 * unlike the plain menu it carries the flag ImpedirAltaManual.
 */
#include "menuarbol.h"

const VCMapinfo _MapinfoMenuArbol = {
    .eTipo = EMITipoMapObjeto::MenuArbol,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Menú arbolado"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Menús arbolados"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "MENUARBOL"),
    .szClave = "mo_menuarbol",
    .nMagic = 0x0FD7,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::ImpedirAltaManual,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasMenuArbol,
    .nPropiedades = int(std::size(aFilasMenuArbol)),
    .anPosiciones = anPosicionesMenuArbol.data(),
};
