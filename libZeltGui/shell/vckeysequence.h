#pragma once
#include <QKeySequence>

class QAction;

// The shortcuts that several windows share.
class VCKeySequence : public QKeySequence
{
public:
    enum EKeyPreDef {
        eKeyPantallaCompleta, eKeyPropiedades, eKeySubir, eKeyBajar, eKeySiguienteVentana, eKeyAnteriorVentana, eKeysPreDef
    };

    VCKeySequence(EKeyPreDef eKey);
};

// With bToolTip the action's tip shows the keys: "Cortar (Ctrl+X)".
void SetShortcutToAction(QAction *pAction, QKeySequence const &teclas, Qt::ShortcutContext contexto, bool bToolTip);
