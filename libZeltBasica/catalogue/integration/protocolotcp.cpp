#include "protocolotcp.h"

static constexpr EMITipoMapObjeto aeHijosProtocoloTCP[] = {
    EMITipoMapObjeto::Intercomunicador, EMITipoMapObjeto::Variable
};

const VCMapinfo _MapinfoProtocoloTCP = {
    .eTipo = EMITipoMapObjeto::ProtocoloTCP,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Protocolo TCP/IP"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Protocolos TCP/IP"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "TCP"),
    .szClave = "mo_tcp",
    .nMagic = 0x1798,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosProtocoloTCP,
    .nHijos = int(std::size(aeHijosProtocoloTCP)),
    .aPropiedades = aFilasProtocoloTCP,
    .nPropiedades = int(std::size(aFilasProtocoloTCP)),
    .anPosiciones = anPosicionesProtocoloTCP.data(),
};
