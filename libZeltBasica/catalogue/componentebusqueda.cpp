#include "componentebusqueda.h"

const VCMapinfo _MapinfoComponenteBusqueda = {
    .eTipo = EMITipoMapObjeto::ComponenteBusqueda,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Componente busqueda"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Componentes busqueda"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "COMPBUS"),
    .szClave = "mo_componentebusqueda",
    .nMagic = 0x13DD,
    .nVersion = 1,
    .nEstilo = 0x009A,
    .nEstiloMask = 0x1,
};
