/*
 * Describes the AlternadorLista kind through a VCMapinfo table and the handlers it points to.
 * Property rows 0 to 9 hold the objects of the list, and the other rows go to the shared
 * filasAlternadorLista. The handlers keep the objects packed from row 0: a row shows up once the
 * one before it is filled, and emptying a row pulls the later ones up. They read and write the
 * rows through the index-checked accessors at the end.
 */
#include "alternadorlista.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/lists/lista.h"
#include "catalogue/reglas.h"
#include "model/values/vcenumlist.h"

static constexpr EMITipoMapObjeto aeHijosAlternadorLista[] = {
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable
};

static constexpr VCFilasLista filasAlternadorLista {.nToolbar = FilaAlternadorLista::Toolbar};

// From Objeto2 on, an object row is visible only while the row before it holds an object, so the
// user fills the rows in order.
static bool IsVisiblePropiedadAlternadorLista(int n, VCMapObjeto *pAlternador)
{
    if (n >= FilaAlternadorLista::Objeto2 && n < NumeroObjetosAlternadorLista)
        return !GetIdObjetoAlternadorLista(pAlternador, n - 1).IsEmpty();
    return filasAlternadorLista.IsVisible(n, pAlternador);
}

// Avoids gaps: if an object is cleared, the next one is moved to its place. Clearing the
// next one's property calls this handler again.
static void PostSetPropiedadAlternadorLista(int n, VCMapObjeto *pAlternador)
{
    // The last object row has no successor to pull up, so it is left out here. A row that still
    // holds an object needs no move, which also ends the call caused by filling row n below.
    if (n < 0 || n >= NumeroObjetosAlternadorLista - 1 || !GetIdObjetoAlternadorLista(pAlternador, n).IsEmpty())
        return;
    // With A, B, C in rows 0 to 2, clearing row 0 moves B there and empties row 1. The nested call
    // then moves C to row 1 and empties row 2, and the next one stops because row 3 is empty.
    const VCIdentificadorTotal siguiente = GetIdObjetoAlternadorLista(pAlternador, n + 1);
    if (!siguiente.IsEmpty()) {
        SetIdObjetoAlternadorLista(pAlternador, n, siguiente);
        SetIdObjetoAlternadorLista(pAlternador, n + 1, VCIdentificadorTotal());
    }
}

static void GetItemsPropiedadAlternadorLista(int n, VCMapObjeto *pAlternador, VCEnumList &lista)
{
    if (n >= 0 && n < NumeroObjetosAlternadorLista) {
        // A local copy, because the function below takes the table by non-const reference. Without
        // a table, nothing is added to the list.
        VCIdentificadorRef tabla = GetIDTablaAsociada(pAlternador);
        if (!tabla.IsEmpty())
            GetAllObjetosParaAlternadorLista(pAlternador, EMIOrigenDeDatos::Lista, tabla, lista, true);
    } else {
        filasAlternadorLista.GetItems(n, pAlternador, lista);
    }
}

const VCMapinfo _MapinfoAlternadorLista = {
    .eTipo = EMITipoMapObjeto::AlternadorLista,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Alternador de lista"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Alternadores de lista"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "ALTERNADORLISTA"),
    .szClave = "mo_alternadorlista",
    .nMagic = 0x0A6A,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::Disparable
        | VCMapinfo::Aparcable,
    .nEstiloMask = 0x1F001,
    .aeHijos = aeHijosAlternadorLista,
    .nHijos = int(std::size(aeHijosAlternadorLista)),
    .aPropiedades = aFilasAlternadorLista,
    .nPropiedades = int(std::size(aFilasAlternadorLista)),
    .anPosiciones = anPosicionesAlternadorLista.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadAlternadorLista,
    .PostSetPropiedad = PostSetPropiedadAlternadorLista,
    .GetItemsPropiedad = GetItemsPropiedadAlternadorLista,
    .GetOrigen = GetOrigenLista,
    .GetDestino = GetDestinoLista,
};

// An index outside 0 to 9 gives the shared empty value instead of reading another property's row.
VCIdentificadorTotal const &GetIdObjetoAlternadorLista(VCMapObjeto const *pAlternador, int n)
{
    return n >= 0 && n < NumeroObjetosAlternadorLista ? ValorFila<VCIdentificadorTotal>(pAlternador, n)
                                                      : ValorVacio<VCIdentificadorTotal>();
}

// Returns false for an index out of range, without touching the object.
bool SetIdObjetoAlternadorLista(VCMapObjeto *pAlternador, int n, VCIdentificadorTotal const &id)
{
    return n >= 0 && n < NumeroObjetosAlternadorLista && pAlternador->SetDataPropiedad(n, id);
}

void GetIdObjetosAlternadorLista(VCMapObjeto const *pAlternador, QList<VCIdentificadorTotal> &ids)
{
    ids.clear();
    for (int i = 0; i < NumeroObjetosAlternadorLista; i++) {
        if (!GetIdObjetoAlternadorLista(pAlternador, i).IsEmpty())
            ids.append(GetIdObjetoAlternadorLista(pAlternador, i));
    }
}

void GetAllObjetosParaAlternadorLista(VCMapObjeto const *pAlternador, EMIOrigenDeDatos eOrigen,
                                      VCIdentificadorRef &tabla, VCEnumList &lista, bool bNinguno)
{
    AddItemsOtrosAparcables(pAlternador, eOrigen, tabla, lista, bNinguno);
}
