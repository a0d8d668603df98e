/*
 * Describes the kind of object for an event connection, at version 2; it sets no child kinds and
 * no property rows.
 */
#include "eventoconnect.h"

const VCMapinfo _MapinfoEventoConnect = {
    .eTipo = EMITipoMapObjeto::EventoConnect,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Conexión de evento"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Conexiones de eventos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "EVENTOCONNECT"),
    .szClave = "mo_eventoconnect",
    .nMagic = 0x0FAE,
    .nVersion = 2,
    .nEstilo = 0x0012,
    .nEstiloMask = 0x1,
};
