/*
 * Supplies the texts and icon names for the ways of arranging controls. Both tables are indexed by
 * the value of EMITipoLayout.
 */
#include "tipolayout.h"
#include "catalogue/reglas.h"
#include <QCoreApplication>

static constexpr char const *aszTipos[] = {
    QT_TRANSLATE_NOOP("MapTiposLayout", "Ninguno"), QT_TRANSLATE_NOOP("MapTiposLayout", "Horizontal"),
    QT_TRANSLATE_NOOP("MapTiposLayout", "Vertical"), QT_TRANSLATE_NOOP("MapTiposLayout", "Grid")
};
const VCTextosEnum _apszMOTiposLayout("MapTiposLayout", aszTipos);

// Must have the same order and length as the enumeration: Grid is 3 and takes the fourth name,
// tc_layoutgrid.
static constexpr char const *_apszIcoMOTiposLayout[]
    = {"", "tc_layouthorizontal", "tc_layoutvertical", "tc_layoutgrid"};

QString GetDescripcionTipoLayout(EMITipoLayout eTipo)
{
    return _apszMOTiposLayout.Texto(int(eTipo));
}

void GetMimeSourceIcosTipoLayout(EMITipoLayout eTipo, QString &szSenda)
{
    PonIconoRecurso(_apszIcoMOTiposLayout, int(eTipo), szSenda);
}
