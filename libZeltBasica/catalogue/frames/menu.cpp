/*
 * Describes the menu kind of map object, whose only children are action launchers, and gives the
 * text and picture of a menu. The table _MapinfoMenu needs no function of its own for the lists of
 * values, since GetItemsReferencia serves directly.
 */
#include "menu.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/reglas.h"

// Position in this array is the value of EMIEstiloMenu: 0 shows icon and text, 1 the icon, 2 the
// text.
static constexpr char const *aszEstilosMenu[] = {
    QT_TRANSLATE_NOOP("MapMenuEstilos", "Icono y texto"), QT_TRANSLATE_NOOP("MapMenuEstilos", "Icono"),
    QT_TRANSLATE_NOOP("MapMenuEstilos", "Texto")
};
const VCTextosEnum _apszMOMenuEstilos("MapMenuEstilos", aszEstilosMenu);

static constexpr EMITipoMapObjeto aeHijosMenu[] = {EMITipoMapObjeto::LanzadorAction};

const VCMapinfo _MapinfoMenu = {
    .eTipo = EMITipoMapObjeto::Menu,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Menú"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Menús"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "MENU"),
    .szClave = "mo_menu",
    .nMagic = 0x0FD7,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosMenu,
    .nHijos = int(std::size(aeHijosMenu)),
    .aPropiedades = aFilasMenu,
    .nPropiedades = int(std::size(aFilasMenu)),
    .anPosiciones = anPosicionesMenu.data(),
    .GetItemsPropiedad = GetItemsReferencia,
};

QString GetDescripcionEstiloMenu(VCMapObjeto const *pMenu)
{
    // A stored value outside 0 to 2 gives an empty text.
    return _apszMOMenuEstilos.Texto(int(GetEstiloMenu(pMenu)));
}

void GetIconoMenu(VCMapObjeto const *pMenu, QIcon &icono) { GetIconoDibujo(GetIconoMenu(pMenu), icono); }
VCImagen const *GetImagenIconoMenu(VCMapObjeto const *pMenu) { return GetImagenDibujo(GetIconoMenu(pMenu)); }
