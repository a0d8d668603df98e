#pragma once
#include <QKeySequence>

// The shortcuts that several windows share.
class VCKeySequence : public QKeySequence
{
public:
    enum EKeyPreDef {
        eKeyPantallaCompleta, eKeyPropiedades, eKeySubir, eKeyBajar, eKeySiguienteVentana, eKeyAnteriorVentana, eKeysPreDef
    };

    VCKeySequence(EKeyPreDef eKey);
};
