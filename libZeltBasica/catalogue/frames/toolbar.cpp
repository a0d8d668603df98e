/*
 * Describes the toolbar kind of map object and converts its stored style and icon size to the
 * values that Qt widgets take. The text arrays, the enumerations in the header and the switches
 * depend on one another: a new value needs an entry in the array and a case in the switch, or it
 * falls into the default.
 */
#include "toolbar.h"

// Order of EMIEstiloToolbar, from 0 for text below the icon to 3 for text alone.
static constexpr char const *aszEstilosToolbar[] = {
    QT_TRANSLATE_NOOP("MapToolbarEstilos", "Icono y texto debajo"),
    QT_TRANSLATE_NOOP("MapToolbarEstilos", "Icono y texto al lado"), QT_TRANSLATE_NOOP("MapToolbarEstilos", "Icono"),
    QT_TRANSLATE_NOOP("MapToolbarEstilos", "Texto")
};
const VCTextosEnum _apszMOToolbarEstilos("MapToolbarEstilos", aszEstilosToolbar);

static constexpr char const *aszSizeIconos[] = {
    QT_TRANSLATE_NOOP("MapToolbarSizeIconos", "Pequeño"), QT_TRANSLATE_NOOP("MapToolbarSizeIconos", "Mediano"),
    QT_TRANSLATE_NOOP("MapToolbarSizeIconos", "Grande")
};
const VCTextosEnum _apszMOToolbarSizeIconos("MapToolbarSizeIconos", aszSizeIconos);

static constexpr EMITipoMapObjeto aeHijosToolbar[] = {
    EMITipoMapObjeto::LanzadorAction
};

// With text alone there is no icon to measure, so the size row is hidden; the other rows are
// always shown.
static bool IsVisiblePropiedadToolbar(int n, VCMapObjeto *pToolbar)
{
    return n != FilaToolbar::TamanoDelIcono || GetEstiloToolbar(pToolbar) != EMIEstiloToolbar::Texto;
}

const VCMapinfo _MapinfoToolbar = {
    .eTipo = EMITipoMapObjeto::Toolbar,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Toolbar"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Toolbars"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "TOOLBAR"),
    .szClave = "mo_toolbar",
    .nMagic = 0x17B6,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosToolbar,
    .nHijos = int(std::size(aeHijosToolbar)),
    .aPropiedades = aFilasToolbar,
    .nPropiedades = int(std::size(aFilasToolbar)),
    .anPosiciones = anPosicionesToolbar.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadToolbar,
};

QString GetDescripcionEstiloToolbar(VCMapObjeto const *pToolbar)
{
    return _apszMOToolbarEstilos.Texto(int(GetEstiloToolbar(pToolbar)));
}

// A cast would not do, as Qt numbers its styles in another order: Texto is 3 here, while
// Qt::ToolButtonTextOnly is 1. The default covers Icono and also values out of range.
Qt::ToolButtonStyle GetQtStyleToolbar(VCMapObjeto const *pToolbar)
{
    switch (GetEstiloToolbar(pToolbar)) {
    case EMIEstiloToolbar::IconoYTextoDebajo: return Qt::ToolButtonTextUnderIcon;
    case EMIEstiloToolbar::IconoYTextoAlLado: return Qt::ToolButtonTextBesideIcon;
    case EMIEstiloToolbar::Texto: return Qt::ToolButtonTextOnly;
    default: return Qt::ToolButtonIconOnly;
    }
}

QString GetDescripcionSizeIconoToolbar(VCMapObjeto const *pToolbar)
{
    return _apszMOToolbarSizeIconos.Texto(int(GetSizeIconoToolbar(pToolbar)));
}

// Sides are in pixels: Mediano gives 32 and Grande 64, while Pequeno and unknown values give 16.
QSize GetQtSizeIconoToolbar(VCMapObjeto const *pToolbar)
{
    switch (GetSizeIconoToolbar(pToolbar)) {
    case EMISizeIconoToolbar::Mediano: return {32, 32};
    case EMISizeIconoToolbar::Grande: return {64, 64};
    default: return {16, 16};
    }
}
