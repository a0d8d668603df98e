/*
 * Defines the descriptor of the Trigger type, whose children are instructions, and the texts that
 * describe when a trigger runs. The texts are handed over as a bare array, so a text is identified
 * by its position alone.
 */
#include "trigger.h"

// Three operations by three moments: before, inside and after. Counted from 0, entry 4 is 1 * 3 +
// 1, the inside of a modification. Inserting or moving a text shifts the meaning of those that
// follow.
static constexpr char const *aszTipos[] = {
    QT_TRANSLATE_NOOP("MapTriggerTipos", "Alta: Anterior a un alta de ficha"),
    QT_TRANSLATE_NOOP("MapTriggerTipos", "Alta: Interno a un alta de ficha"),
    QT_TRANSLATE_NOOP("MapTriggerTipos", "Alta: Posterior a un alta de ficha"),
    QT_TRANSLATE_NOOP("MapTriggerTipos", "Modificación: Anterior a una modificación de ficha"),
    QT_TRANSLATE_NOOP("MapTriggerTipos", "Modificación: Interno a una modificación de ficha"),
    QT_TRANSLATE_NOOP("MapTriggerTipos", "Modificación: Posterior a una modificación de ficha"),
    QT_TRANSLATE_NOOP("MapTriggerTipos", "Baja: Anterior a una baja de ficha"),
    QT_TRANSLATE_NOOP("MapTriggerTipos", "Baja: Interno a una baja de ficha"),
    QT_TRANSLATE_NOOP("MapTriggerTipos", "Baja: Posterior a una baja de ficha")
};
const VCTextosEnum _apszMOTriggerTipos("MapTriggerTipos", aszTipos);

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::Instruccion
};

const VCMapinfo _MapinfoTrigger = {
    .eTipo = EMITipoMapObjeto::Trigger,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Trigger"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Triggers"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "TRIGGER"),
    .szClave = "mo_trigger",
    .nMagic = 0x0FFA,
    .nVersion = 0,
    .nEstilo = 0x102A,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasTrigger,
    .nPropiedades = int(std::size(aFilasTrigger)),
    .anPosiciones = anPosicionesTrigger.data(),
};
