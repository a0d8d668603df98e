/*
 * Describes the Cola kind of map object and converts its priority property to a thread priority of
 * Qt.
 */
#include "cola.h"

static constexpr char const *aszPrioridades[] = {
    QT_TRANSLATE_NOOP("MapColaPrioridades", "Normal"), QT_TRANSLATE_NOOP("MapColaPrioridades", "Baja"),
    QT_TRANSLATE_NOOP("MapColaPrioridades", "Muy baja"), QT_TRANSLATE_NOOP("MapColaPrioridades", "Ninguna")
};
const VCTextosEnum _apszMOColaPrioridades("MapColaPrioridades", aszPrioridades);

const VCMapinfo _MapinfoCola = {
    .eTipo = EMITipoMapObjeto::Cola,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Cola"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Colas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "COLA"),
    .szClave = "mo_cola",
    .nMagic = 0x0C6C,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasCola,
    .nPropiedades = int(std::size(aFilasCola)),
    .anPosiciones = anPosicionesCola.data(),
};

QThread::Priority GetPrioridadQtCola(VCMapObjeto const *pCola)
{
    // Qt numbers its priorities upwards from IdlePriority = 0 to NormalPriority = 3, the texts
    // here run downwards. So 0 (Normal) gives 3, 1 gives LowPriority and 3 (Ninguna) gives
    // IdlePriority. Other values inherit the priority of the creating thread.
    const int nPrioridad = LeePrioridadCola(pCola);
    return nPrioridad >= 0 && nPrioridad <= 3 ? QThread::Priority(3 - nPrioridad) : QThread::InheritPriority;
}
