#include "protocoloudp.h"

const VCMapinfo _MapinfoProtocoloUDP = {
    .eTipo = EMITipoMapObjeto::ProtocoloUDP,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Protocolo UDP/IP"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Protocolos UDP/IP"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "UDP"),
    .szClave = "mo_generico",
    .nMagic = 0x17A2,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::ImpedirAltaManual,
    .nEstiloMask = 0x1,
};
