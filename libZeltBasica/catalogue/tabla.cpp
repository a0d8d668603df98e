#include "tabla.h"

static constexpr char const *aszTipos[] = {
    QT_TRANSLATE_NOOP("MapTablaTipos", "Maestro"), QT_TRANSLATE_NOOP("MapTablaTipos", "Histórico"),
    QT_TRANSLATE_NOOP("MapTablaTipos", "Sub-Maestro"),
    QT_TRANSLATE_NOOP("MapTablaTipos", "Maestro con clave arbolada"),
    QT_TRANSLATE_NOOP("MapTablaTipos", "Maestro de extensión")
};
const VCTextosEnum _apszMOTablaTipos("MapTablaTipos", aszTipos);

static constexpr char const *aszResidencias[] = {
    QT_TRANSLATE_NOOP("MapTablaResidencias", "Disco"), QT_TRANSLATE_NOOP("MapTablaResidencias", "Memoria")
};
const VCTextosEnum _apszMOTablaResidencias("MapTablaResidencias", aszResidencias);

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::Campo, EMITipoMapObjeto::Indice, EMITipoMapObjeto::Historico,
    EMITipoMapObjeto::Actualizacion, EMITipoMapObjeto::Trigger, EMITipoMapObjeto::Variable,
    EMITipoMapObjeto::TraspasoCampo
};

const VCMapinfo _MapinfoTabla = {
    .eTipo = EMITipoMapObjeto::Tabla,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Tabla"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Tablas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "TABLA"),
    .szClave = "mo_tabla",
    .nMagic = 0x13EC,
    .nVersion = 0,
    .nEstilo = 0x0089,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasTabla,
    .nPropiedades = int(std::size(aFilasTabla)),
    .anPosiciones = anPosicionesTabla.data(),
};
