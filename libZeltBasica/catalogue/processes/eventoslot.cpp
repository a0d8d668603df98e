/*
 * Describes the EventoSlot kind of map object, a handler with a script, its language and
 * instructions as children. Its functions hide the script row, offer the languages and describe
 * the old version 0 to the migration.
 */
#include "eventoslot.h"
#include "catalogue/processes/proceso.h"

static constexpr EMITipoMapObjeto aeHijosEventoSlot[] = {
    EMITipoMapObjeto::Instruccion
};

// Hides the script, because the property grid would edit it in one line and remove its line breaks.
static bool IsVisiblePropiedadEventoSlot(int nPropiedad, VCMapObjeto *)
{
    return nPropiedad != FilaEventoSlot::Script;
}

// Only the language has a list to choose from; for other rows the list stays as it was passed.
static void GetItemsPropiedadEventoSlot(int nPropiedad, VCMapObjeto *, VCEnumList &lista)
{
    if (nPropiedad == FilaEventoSlot::Lenguaje)
        AddItemsLenguaje(lista);
}

// With 0 rows there are no types to read, so the null pointer is fine, and the record needs no
// Do_Migracion to carry values over.
static EMITipoDeDato const *GetInfoVersion_MigracionEventoSlot(VCMapObjeto const *, unsigned short, int &nFilas)
{
    nFilas = 0;                                                         // version 0 had only instructions
    return nullptr;
}

const VCMapinfo _MapinfoEventoSlot = {
    .eTipo = EMITipoMapObjeto::EventoSlot,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Manejador de evento"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Manejadores de eventos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "MEVENTO"),
    .szClave = "mo_eventoslot",
    .nMagic = 0x0EAF,
    .nVersion = 1,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::SubObjetoVIP,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosEventoSlot,
    .nHijos = int(std::size(aeHijosEventoSlot)),
    .aPropiedades = aFilasEventoSlot,
    .nPropiedades = int(std::size(aFilasEventoSlot)),
    .anPosiciones = anPosicionesEventoSlot.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadEventoSlot,
    .GetItemsPropiedad = GetItemsPropiedadEventoSlot,
    .GetInfoVersion_Migracion = GetInfoVersion_MigracionEventoSlot,
};
