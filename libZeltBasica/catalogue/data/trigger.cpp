/*
 * Keeps the type of a trigger and its identifier in step, with a fixed identifier for each of the
 * nine types and at most one trigger of a type in a table. A new trigger takes the first free
 * type. When the type is edited, the check before the change refuses one that is taken, and the
 * step after it rewrites the identifier from the stored row. GetTipoTrigger goes the other way and
 * works out the type from the identifier, so the two must not drift apart.
 */
#include "trigger.h"
#include "catalogue/reglas.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcenumlist.h"
#include <QCoreApplication>

// Same order as EMITipoTrigger from 0 to 8: value 4, ModificacionInterno, gives the fifth text.
// Ninguno is -1 and has no place here.
static constexpr char const *aszTiposTrigger[] = {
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
const VCTextosEnum _apszMOTriggerTipos("MapTriggerTipos", aszTiposTrigger);

static constexpr EMITipoMapObjeto aeHijosTrigger[] = {
    EMITipoMapObjeto::Instruccion
};

// Gives a new trigger the first type that its table doesn't use yet. If only AltaAnterior is
// taken, the loop stops at 1 and the trigger becomes AltaInterno with identifier A2.
static void OnInitTrigger(VCMapObjeto *pTrigger)
{
    VCMapObjeto const *pTabla = pTrigger->GetObjetoPadre();
    // With no table, or with all nine types taken, the loop ends without a change and the trigger
    // keeps the type it had.
    for (int i = 0; pTabla && i < NumeroTiposTrigger; i++) {
        if (!GetTriggerTabla(pTabla, EMITipoTrigger(i))) {
            PonTipoTrigger(pTrigger, EMITipoTrigger(i));
            return;
        }
    }
}

// Runs before the new value is stored and returns false to refuse it.
static bool PreSetPropiedadTrigger(int nPropiedad, VCMapObjeto *pTrigger, void *pValor)
{
    const auto eTipo = EMITipoTrigger(*static_cast<signed char *>(pValor));
    VCMapObjeto const *pTabla = pTrigger->GetObjetoPadre();
    VCMapObjeto const *pOtro = pTabla && nPropiedad == FilaTrigger::Tipo ? GetTriggerTabla(pTabla, eTipo) : nullptr;
    // A type outside 0 to 8, Ninguno included, has an empty identifier and is refused. Setting the
    // type that the trigger already has must pass, hence the comparison with the trigger itself.
    return !GetIdentificadorTrigger(eTipo).IsEmpty() && (!pOtro || pOtro == pTrigger);
}

static void PostSetPropiedadTrigger(int, VCMapObjeto *pTrigger)
{
    // The row already holds the new type here. Without this step the identifier would stay behind,
    // and GetTipoTrigger would go on giving the old type.
    pTrigger->SetIdentificadorOnly(GetIdentificadorTrigger(LeeTipoTrigger(pTrigger)), false);
}

static EMIOrigenDeDatos GetOrigenTrigger(VCMapObjeto *pTrigger, VCIdentificadorRef &tabla)
{
    if (VCMapObjeto const *pTabla = pTrigger->GetObjetoPadre())
        pTabla->GetFullID(tabla);
    // The origin is a single record even if the trigger has no table; tabla is then not set.
    return EMIOrigenDeDatos::Ficha;
}

static void GetItemsPropiedadTrigger(int, VCMapObjeto *pTrigger, VCEnumList &lista)
{
    VCMapObjeto const *pTabla = pTrigger->GetObjetoPadre();
    // Offers the types that are free in the table plus the trigger's own, so that its present
    // value can still be shown and chosen. Without a table all nine are offered.
    for (int i = 0; i < NumeroTiposTrigger; i++) {
        VCMapObjeto const *pOtro = pTabla ? GetTriggerTabla(pTabla, EMITipoTrigger(i)) : nullptr;
        if (!pOtro || pOtro == pTrigger)
            _apszMOTriggerTipos.AddItems(lista, {i});
    }
}

// nMaximo is the number of types, because a type is used once per table: a tenth trigger would
// have neither a type nor an identifier left.
const VCMapinfo _MapinfoTrigger = {
    .eTipo = EMITipoMapObjeto::Trigger,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Trigger"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Triggers"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "TRIGGER"),
    .szClave = "mo_trigger",
    .nMagic = 0x0FFA,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::IdentificadorDisabled | VCMapinfo::SubObjetoVIP,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosTrigger,
    .nHijos = int(std::size(aeHijosTrigger)),
    .aPropiedades = aFilasTrigger,
    .nPropiedades = int(std::size(aFilasTrigger)),
    .nMaximo = NumeroTiposTrigger,
    .anPosiciones = anPosicionesTrigger.data(),
    .OnInit = OnInitTrigger,
    .PreSetPropiedad = PreSetPropiedadTrigger,
    .PostSetPropiedad = PostSetPropiedadTrigger,
    .GetItemsPropiedad = GetItemsPropiedadTrigger,
    .GetOrigen = GetOrigenTrigger,
};

// Returns a reference, which stays valid because the table of identifiers is static and is built
// once, on the first call.
VCIdentificadorPrimario const &GetIdentificadorTrigger(EMITipoTrigger eTipo)
{
    // The position is the value of the type, in three groups of three: BajaAnterior is 6 and gives
    // B1. A new type needs an entry here, in the texts and in NumeroTiposTrigger.
    static const VCIdentificadorPrimario aIds[NumeroTiposTrigger] = {
        VCIdentificadorPrimario("A1"), VCIdentificadorPrimario("A2"), VCIdentificadorPrimario("A3"),
        VCIdentificadorPrimario("M1"), VCIdentificadorPrimario("M2"), VCIdentificadorPrimario("M3"),
        VCIdentificadorPrimario("B1"), VCIdentificadorPrimario("B2"), VCIdentificadorPrimario("B3")
    };
    // The range test lets callers pass Ninguno or an unchecked number; they get the empty
    // identifier, which PreSetPropiedadTrigger takes as a refusal.
    return int(eTipo) >= 0 && int(eTipo) < NumeroTiposTrigger ? aIds[int(eTipo)] : ValorVacio<VCIdentificadorPrimario>();
}

EMITipoTrigger GetTipoTrigger(VCMapObjeto const *pTrigger)
{
    // Searches by identifier and doesn't read the type row, so M3 gives ModificacionPosterior
    // whatever that row holds.
    for (int i = 0; i < NumeroTiposTrigger; i++) {
        if (pTrigger->GetIdentificador() == GetIdentificadorTrigger(EMITipoTrigger(i)))
            return EMITipoTrigger(i);
    }
    // Reached when the identifier is none of the nine.
    return EMITipoTrigger::Ninguno;
}

QString GetDescripcionTipoTrigger(VCMapObjeto const *pTrigger)
{
    const EMITipoTrigger eTipo = GetTipoTrigger(pTrigger);
    // Ninguno can't be used as a position in the texts, so its text is translated apart but in the
    // same context.
    return eTipo == EMITipoTrigger::Ninguno ? QCoreApplication::translate("MapTriggerTipos", "Ninguno")
                                            : _apszMOTriggerTipos.Texto(int(eTipo));
}

void PonTipoTrigger(VCMapObjeto *pTrigger, EMITipoTrigger eTipo)
{
    // The identifier goes first, and the row is written only if that change succeeds or wasn't
    // needed. A refused identifier thus leaves both as they were. If the identifier already
    // matches, the row is still written, which brings it into step.
    if (GetTipoTrigger(pTrigger) == eTipo || pTrigger->SetIdentificadorOnly(GetIdentificadorTrigger(eTipo), false))
        pTrigger->SetDataPropiedadOnly(FilaTrigger::Tipo, static_cast<signed char>(eTipo));
}
