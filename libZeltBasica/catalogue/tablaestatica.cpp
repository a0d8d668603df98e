#include "tablaestatica.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::TablaEstaticaItem
};

const VCMapinfo _MapinfoTablaEstatica = {
    .eTipo = EMITipoMapObjeto::TablaEstatica,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Tabla estática"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Tablas estáticas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "TABLEST"),
    .szClave = "mo_tablaestatica",
    .nMagic = 0x13CE,
    .nVersion = 0,
    .nEstilo = 0x0009,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
};
