/*
 * Describes the MultiVista kind, a chain of objects joined by processes. Objects sit in the odd
 * rows 1 to 9 and processes in the even rows 2 to 8, so process k links object k to object k + 1.
 * Each link depends on the one before: the handlers show a row only when its predecessor is
 * filled, offer only items that fit that predecessor, and clear links that no longer fit.
 * Accessors at the end turn a position in the chain into a row.
 */
#include "multivista.h"
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/lists/lista.h"
#include "catalogue/reglas.h"
#include "model/values/vcenumlist.h"

// Looked up by the numeric value of the mode, so the order must follow its enumeration.
static constexpr char const *aszModosMultiVista[] = {
    QT_TRANSLATE_NOOP("MapMultiVistaModos", "MultiObjeto"), QT_TRANSLATE_NOOP("MapMultiVistaModos", "Arbol"),
    QT_TRANSLATE_NOOP("MapMultiVistaModos", "Wizard")
};
const VCTextosEnum _apszMOMultiVistaModos("MapMultiVistaModos", aszModosMultiVista);

static constexpr EMITipoMapObjeto aeHijosMultiVista[] = {
    EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable
};

static constexpr VCFilasLista filasMultiVista {.nToolbar = FilaMultiVista::Toolbar};

// Properties 1 to 9 are the objects and, between them, the processes that connect them.
static bool EsFilaObjeto(int n) { return n >= 1 && n <= 9 && n % 2 == 1; }
// The test for even rows ends at 8, because the object in row 9 is the last link and has no
// process after it.
static bool EsFilaProceso(int n) { return n >= 2 && n <= 8 && n % 2 == 0; }

// Inverse of the row formula 2 * n + 1: row 5 gives object 2.
static VCIdentificadorTotal const &ObjetoDeFila(VCMapObjeto const *p, int n)
{
    return GetIdObjetoMultiVista(p, (n - 1) / 2);
}

// Inverse of 2 * n + 2: row 4 gives process 1, which links the objects in rows 3 and 5.
static VCIdentificadorRef const &ProcesoDeFila(VCMapObjeto const *p, int n)
{
    return GetIdProcesoMultiVista(p, (n - 2) / 2);
}

// Rows 1 and 2 start the chain, so they fall through to the shared rules. From row 3 on, each row
// needs a value in the row just before it.
static bool IsVisiblePropiedadMultiVista(int n, VCMapObjeto *pMultiVista)
{
    if (EsFilaObjeto(n) && n > FilaMultiVista::Objeto1)
        return !ProcesoDeFila(pMultiVista, n - 1).IsEmpty();
    if (EsFilaProceso(n) && n > FilaMultiVista::ProcesoSincronizador1)
        return !ObjetoDeFila(pMultiVista, n - 1).IsEmpty();
    return filasMultiVista.IsVisible(n, pMultiVista);
}

static void PostSetPropiedadMultiVista(int n, VCMapObjeto *pMultiVista)
{
    // Emptying an object also clears the process after it, which would have nothing to start from.
    // Objeto5 is left out because no process follows it.
    if (EsFilaObjeto(n) && n < FilaMultiVista::Objeto5) {
        if (ObjetoDeFila(pMultiVista, n).IsEmpty())
            SetIdProcesoMultiVista(pMultiVista, (n - 1) / 2, VCIdentificadorRef());
    } else if (EsFilaProceso(n)) {
        // A changed process may deliver another table than the next object works on. Without a
        // process or a next object there is nothing to compare.
        VCMapObjeto const *pProceso
            = GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, ProcesoDeFila(pMultiVista, n));
        VCMapObjeto const *pSiguiente = ObjetoDeFila(pMultiVista, n + 1).GetMapObjeto();
        VCIdentificadorRef destino, origen;
        if (!pProceso || !pSiguiente)
            return;
        pProceso->GetDestino(destino);
        pSiguiente->GetOrigen(origen);
        // For process row 4, n / 2 is 2, the object in row 5. Clearing it calls this handler for
        // row 5, which in turn clears the process in row 6.
        if (destino != origen)                                     // the object can't show the result of the process
            SetIdObjetoMultiVista(pMultiVista, n / 2, VCIdentificadorTotal());
    }
}

static void GetItemsPropiedadMultiVista(int n, VCMapObjeto *pMultiVista, VCEnumList &lista)
{
    VCIdentificadorRef tabla;
    // The first object shows the list itself, so it must accept a list of the associated table. It
    // passes false for bNinguno, while the later objects pass true.
    if (n == FilaMultiVista::Objeto1) {
        tabla = GetIDTablaAsociada(pMultiVista);
        if (!tabla.IsEmpty())
            GetAllObjetosParaMultiVista(pMultiVista, EMIOrigenDeDatos::Lista, tabla, lista, false);
    } else if (EsFilaObjeto(n)) {
        VCMapObjeto const *pProceso
            = GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, ProcesoDeFila(pMultiVista, n - 1));
        // GetDestino returns the kind of data and fills tabla as well, so it must run before tabla
        // is used. Without a process the kind is Ninguno and nothing is offered.
        const EMIOrigenDeDatos eDestino = pProceso ? pProceso->GetDestino(tabla) : EMIOrigenDeDatos::Ninguno;
        if (eDestino != EMIOrigenDeDatos::Ninguno)
            GetAllObjetosParaMultiVista(pMultiVista, eDestino, tabla, lista, true);
    } else if (EsFilaProceso(n)) {
        VCMapObjeto const *pAnterior = ObjetoDeFila(pMultiVista, n - 1).GetMapObjeto();
        VCMapCaja const *pCaja = pMultiVista->GetCaja();
        if (pAnterior && pCaja) {
            // Only the table is needed from the previous object: the process takes one record of
            // it, hence the fixed origin Ficha.
            pAnterior->GetDestino(tabla);
            pCaja->GetAllObjetosSegunOrigen(EMITipoMapObjeto::Proceso, EMIOrigenDeDatos::Ficha, tabla, lista, true);
        }
    } else {
        filasMultiVista.GetItems(n, pMultiVista, lista);
    }
}

const VCMapinfo _MapinfoMultiVista = {
    .eTipo = EMITipoMapObjeto::MultiVista,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "MultiVista"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "MultiVistas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "MULTIVISTA"),
    .szClave = "mo_multivista",
    .nMagic = 0x0C6F,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::Disparable
        | VCMapinfo::Aparcable,
    .nEstiloMask = 0x1F901,
    .aeHijos = aeHijosMultiVista,
    .nHijos = int(std::size(aeHijosMultiVista)),
    .aPropiedades = aFilasMultiVista,
    .nPropiedades = int(std::size(aFilasMultiVista)),
    .anPosiciones = anPosicionesMultiVista.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadMultiVista,
    .PostSetPropiedad = PostSetPropiedadMultiVista,
    .GetItemsPropiedad = GetItemsPropiedadMultiVista,
    .GetOrigen = GetOrigenLista,
    .GetDestino = GetDestinoLista,
};

QString GetDescripcionModoMultiVista(VCMapObjeto const *pMultiVista)
{
    return _apszMOMultiVistaModos.Texto(int(GetModoMultiVista(pMultiVista)));
}

// Out of range gives the shared empty value. Without the check, 2 * n + 1 could reach the rows of
// other properties.
VCIdentificadorTotal const &GetIdObjetoMultiVista(VCMapObjeto const *pMultiVista, int n)
{
    return n >= 0 && n < NumeroObjetosMultiVista ? ValorFila<VCIdentificadorTotal>(pMultiVista, 2 * n + 1)
                                                 : ValorVacio<VCIdentificadorTotal>();
}

bool SetIdObjetoMultiVista(VCMapObjeto *pMultiVista, int n, VCIdentificadorTotal const &id)
{
    return n >= 0 && n < NumeroObjetosMultiVista && pMultiVista->SetDataPropiedad(2 * n + 1, id);
}

// There is one process fewer than objects, so the limit is NumeroObjetosMultiVista - 1.
VCIdentificadorRef const &GetIdProcesoMultiVista(VCMapObjeto const *pMultiVista, int n)
{
    return n >= 0 && n < NumeroObjetosMultiVista - 1 ? ValorFila<VCIdentificadorRef>(pMultiVista, 2 * n + 2)
                                                     : ValorVacio<VCIdentificadorRef>();
}

// Returns false for an index out of range; otherwise the result is that of SetDataPropiedad.
bool SetIdProcesoMultiVista(VCMapObjeto *pMultiVista, int n, VCIdentificadorRef const &id)
{
    return n >= 0 && n < NumeroObjetosMultiVista - 1 && pMultiVista->SetDataPropiedad(2 * n + 2, id);
}

// Empty objects are kept, so the index in ids is the position in the chain.
void GetIdObjetosMultiVista(VCMapObjeto const *pMultiVista, QList<VCIdentificadorTotal> &ids)
{
    ids.clear();
    for (int i = 0; i < NumeroObjetosMultiVista; i++)
        ids.append(GetIdObjetoMultiVista(pMultiVista, i));
}

// Empty processes are kept too: entry i links entries i and i + 1 of GetIdObjetosMultiVista.
void GetIdProcesosMultiVista(VCMapObjeto const *pMultiVista, QList<VCIdentificadorRef> &ids)
{
    ids.clear();
    for (int i = 0; i < NumeroObjetosMultiVista - 1; i++)
        ids.append(GetIdProcesoMultiVista(pMultiVista, i));
}

void GetAllObjetosParaMultiVista(VCMapObjeto const *pMultiVista, EMIOrigenDeDatos eOrigen, VCIdentificadorRef &tabla,
                                 VCEnumList &lista, bool bNinguno)
{
    AddItemsOtrosAparcables(pMultiVista, eOrigen, tabla, lista, bNinguno);
}
