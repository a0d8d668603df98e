/*
 * Describes the Action object type, a command that a user can start, and reads and writes its
 * settings. The command decides which other properties matter: a field and an object for work on a
 * master record, a constant for web pages, a process and a queue for background work, or a chain
 * of up to 16 objects to trigger. Visibility, choices and cleanup all follow the command, and
 * PostSetPropiedadAction removes values that no longer fit after a change. In a chain each object
 * receives the result of the one before, so the used slots must be filled without gaps.
 */
#include "action.h"
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/processes/proceso.h"
#include "catalogue/reglas.h"
#include "model/values/vcenumlist.h"
#include <QCoreApplication>
#include <QKeySequence>

// The position of a text is the number of its command, and that number is what an action stores.
// New commands must go at the end; inserting or removing one would give stored actions another
// text.
static constexpr char const *aszComandos[] = {
    QT_TRANSLATE_NOOP("MapActionComandos", "Disparar objetos"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Ficha: Formulario de alta"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Ficha: Formulario de modificación"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Ficha: Formulario de baja"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Ficha: Fundir ficha"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Ficha: Alta de maestro"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Ficha: Edición de maestro"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Ficha: Localizar maestro"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Lista: Filtrar"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Lista: Rebuscar"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Lista: Modificar campo"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Lista: Modificar campo condicionado"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Lista: Multipartir"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Lista: Partir"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Lista: Reordenar"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Lista: Invertir"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Lista: Generar lista con seleccionados"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Lista: Quitar de la lista el seleccionado"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Lista: Campos duplicados"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Lista: Combinar"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Navegante: Navegar a plurales de uno"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Navegante: Navegar a plurales de todos"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Navegante: Navegar a maestros"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Archivo: Multitarea (Procesos, colas y servicios)"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Archivo: Salir"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Editar: Cortar"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Editar: Copiar"), QT_TRANSLATE_NOOP("MapActionComandos", "Editar: Pegar"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Ventana: Cerrar"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Ventana: Cerrar todas"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Ventana: Cascada"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Ventana: Mosaico"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Ventana: Panel anterior"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Ventana: Panel siguiente"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Ver: Pantalla completa"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Ayuda: Ayuda"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Ayuda: Acerca de..."),
    QT_TRANSLATE_NOOP("MapActionComandos", "Disparar señal"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Archivo: Caché de fichas"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Página web"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Ejecutar proceso 2º Plano"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Lista: generar vista con otro visor"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Archivo: Modificar contraseña del usuario"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Archivo: Configurar impresoras lógicas"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Página web con inspector (Obsoleto)"),
    QT_TRANSLATE_NOOP("MapActionComandos", "Mensajes y alertas")
};
// Holds the texts of all 46 commands, numbered 0 to 45. The list below leaves out 4, 9, 19 and 35,
// which are merging a record, searching again, combining and help.
const VCTextosEnum _apszMOActionComandos("MapActionComandos", aszComandos);

// The commands in the order in which they are offered. The four that are missing do nothing yet, but stored
// actions can have them and keep their text.
static constexpr std::initializer_list<int> _anActionComandos = {
    0, 37, 40, 1, 2, 3, 5, 6, 7, 8, 10, 11, 12, 13, 14, 15, 16, 17, 18, 41, 20, 21, 22, 23, 38, 42, 43, 24, 25, 26, 27,
    28, 29, 30, 31, 32, 33, 34, 39, 44, 45, 36
};

static constexpr EMITipoMapObjeto aeHijosAction[] = {
    EMITipoMapObjeto::InsertarEn
};

using C = EMIComandoAction;
// The commands that work on a master record. They need a pointer field of the action's table
// (Campo) and a form or locator for the linked table (Objeto).
static constexpr quint64 nDeMaestro = Mascara(C::FichaAltaDeMaestro, C::FichaEdicionDeMaestro, C::FichaLocalizarMaestro);
// The commands that open a web page; their Objeto is a constant.
static constexpr quint64 nPaginasWeb = Mascara(C::PaginaWeb, C::PaginaWebConInspector);

// Decides from the command which rows apply. PostSetPropiedadAction also uses it to find out
// whether the next object in the chain may keep its value, so a change here also changes what is
// cleared.
static bool IsVisiblePropiedadAction(int n, VCMapObjeto *pAction)
{
    using F = FilaAction;
    const int nComando = int(GetComandoAction(pAction));
    switch (n) {
    // The choice between a record and a list makes sense only when the action has a table.
    case F::Origen: return GetTablaAsociada(pAction);
    case F::Formulario: return nComando == int(C::FichaFormularioDeAlta);
    case F::Campo: return EnMascara(nComando, nDeMaestro);
    // Objeto is the form or locator for a master, the constant for a web page, or the process to
    // run in the background.
    case F::Objeto: return EnMascara(nComando, nDeMaestro | nPaginasWeb | Mascara(C::EjecutarProceso2Plano));
    // Objeto1 has two uses: the first object to trigger, or the queue for a background process.
    case F::Objeto1: return EnMascara(nComando, Mascara(C::DispararObjetos, C::EjecutarProceso2Plano));
    }
    // From here on only Objeto2 to Objeto16 are left to decide; the rows outside that range are
    // always visible.
    if (n < F::Objeto1 || n > F::Objeto16)
        return true;
    if (nComando != int(C::DispararObjetos))
        return false;
    // A slot appears once all the slots before it are filled. For Objeto3 the difference is 2, so
    // indexes 0 and 1 are checked, which are Objeto1 and Objeto2. The user therefore can't leave a
    // gap in the chain.
    for (int i = 0; i < n - F::Objeto1; i++) {
        if (GetIdObjetoAction(pAction, i).IsEmpty())
            return false;
    }
    return true;
}

// Tells whether the object stored in Objeto has the type that the new command needs, so that a
// matching choice survives a change of command.
static bool SirveObjetoComando(VCMapObjeto const *pAction, EMITipoMapObjeto eTipo)
{
    VCMapObjeto const *pObjeto = GetIDObjetoComandoAction(pAction).GetMapObjeto();
    return !pObjeto || pObjeto->GetTipo() == eTipo;                    // also true if the object isn't loaded
}

// If an object is cleared, the next one is cleared as well; its setter then does the same.
static void PostSetPropiedadAction(int n, VCMapObjeto *pAction)
{
    using F = FilaAction;
    // Objeto16 is excluded because it has no next slot, which also ends the cascade.
    if (n >= F::Objeto1 && n < F::Objeto16) {
        // Outside the trigger command the next slot is never visible, so choosing a queue in
        // Objeto1 empties Objeto2, and the cascade empties the rest.
        if (!IsVisiblePropiedadAction(n + 1, pAction))
            pAction->SetDataPropiedad(n + 1, VCIdentificadorTotal());
    } else if (n == F::Comando) {
        const C eNuevo = GetComandoAction(pAction);
        // Objeto1 is kept only if the new command triggers objects and the slot doesn't hold a
        // queue left by a background process. Clearing it also clears the rest of the chain
        // through the branch above.
        if (eNuevo != C::DispararObjetos || GetIdObjetoAction(pAction, 0).GetTipo() == EMITipoMapObjeto::Cola)
            pAction->SetDataPropiedad(F::Objeto1, VCIdentificadorTotal());
        if (eNuevo != C::FichaFormularioDeAlta)
            pAction->SetDataPropiedad(F::Formulario, VCIdentificadorRef());
        const bool bDeMaestro = EnMascara(int(eNuevo), nDeMaestro);
        // The field is kept when changing from one master command to another, since they all use a
        // pointer field in the same way.
        if (!bDeMaestro)
            pAction->SetDataPropiedad(F::Campo, VCIdentificadorPrimario());
        // Adding and editing a master need a form, locating one needs a locator. Changing from
        // adding to editing keeps the form, and changing from editing to locating clears it. For
        // commands that aren't about a master the object is always cleared, even if the new
        // command would accept it.
        if (!bDeMaestro || !SirveObjetoComando(pAction, eNuevo == C::FichaLocalizarMaestro ? EMITipoMapObjeto::Localizador
                                                                                           : EMITipoMapObjeto::Formulario))
            pAction->SetDataPropiedad(F::Objeto, VCIdentificadorTotal());
    }
}

// Only the field of a master command belongs to a table. In all other cases the argument is
// emptied, so the caller doesn't keep a table from an earlier call.
static void GetTablaPropiedadAction(int n, VCMapObjeto *pAction, VCIdentificadorRef &tabla)
{
    tabla = n == FilaAction::Campo && EnMascara(int(GetComandoAction(pAction)), nDeMaestro) ? GetIDTablaAsociada(pAction)
                                                                                  : VCIdentificadorRef();
}

// Shows the plain identifier of each object but stores its type together with the full ID, because
// the Objeto rows can hold objects of several types. Without a filter all objects of the type are
// listed.
static void AddItemsPorIdentificador(VCMapCaja const *pCaja, EMITipoMapObjeto eTipo, VCEnumList &lista,
                                     VCFiltroObjeto const &acepta = {})
{
    QList<VCMapObjeto const *> objetos;
    pCaja->GetAllObjetos(eTipo, objetos);
    for (VCMapObjeto const *pObjeto : qAsConst(objetos)) {
        if (!acepta || acepta(pObjeto))
            lista.addItem(pObjeto->GetIdentificador().GetTexto(), QVariant::fromValue(VCIdentificadorTotal(eTipo, pObjeto->GetFullID())));
    }
}

// Lists the choices for Objeto, whose type depends on the command. Commands that don't use the row
// add nothing.
static void AddItemsObjetoComando(VCMapObjeto const *pAction, VCMapCaja const *pCaja, VCEnumList &lista)
{
    const C eComandoAction = GetComandoAction(pAction);
    if (EnMascara(int(eComandoAction), nDeMaestro)) {
        VCMapObjeto const *pCampo = GetMapCampoComandoAction(pAction);
        // The field determines the table that the forms or locators must match, so there is
        // nothing to offer until it has been chosen.
        if (!pCampo)
            return;
        QList<VCMapObjeto const *> objetos;
        // A locator is matched by what it returns, a form by what it receives. Both must deal with
        // one record of the table that the field points to, not of the action's own table.
        if (eComandoAction == C::FichaLocalizarMaestro)
            pCaja->GetAllObjetosSegunDestino(EMITipoMapObjeto::Localizador, EMIOrigenDeDatos::Ficha, GetIDTablaEnlazada(pCampo), objetos);
        else
            pCaja->GetAllObjetosSegunOrigen(EMITipoMapObjeto::Formulario, EMIOrigenDeDatos::Ficha, GetIDTablaEnlazada(pCampo), objetos);
        AddItemsIdTotal(objetos, lista);
    } else if (EnMascara(int(eComandoAction), nPaginasWeb)) {
        AddItemsPorIdentificador(pCaja, EMITipoMapObjeto::Constante, lista);
    } else if (eComandoAction == C::EjecutarProceso2Plano) {
        VCIdentificadorRef const &tabla = GetIDTablaAsociada(pAction);
        // A process fits if it needs no input or if it belongs to the same table as the action. It
        // isn't checked here whether it wants a record or a list.
        AddItemsPorIdentificador(pCaja, EMITipoMapObjeto::Proceso, lista, [&tabla](VCMapObjeto const *pProceso) {
            return GetTipoOrigenProceso(pProceso) == EMIOrigenDeDatos::Ninguno || GetIDTablaAsociada(pProceso) == tabla;
        });
    }
}

// Lists the choices for object n. The first object works on the data of the action, each
// other one on the result of the object before.
static void AddItemsObjetoDisparado(int n, VCMapObjeto const *pAction, VCMapCaja const *pCaja, VCEnumList &lista)
{
    VCIdentificadorRef tabla;
    if (n == 0) {
        // The first object is matched against the origin of the action: a record, a list, or
        // nothing if there is no table.
        const EMIOrigenDeDatos eOrigen = GetOrigenAction(pAction, tabla);
        pCaja->GetAllObjetosDisparablesSegunOrigen(eOrigen, tabla, lista, false);
    } else if (VCMapObjeto const *pAnterior = GetIdObjetoAction(pAction, n - 1).GetMapObjeto()) {
        // GetDestino returns the kind of result and fills in its table. For n = 2 the result of
        // Objeto2 decides what Objeto3 can be. If the previous slot is empty or its object can't
        // be found, no choices are listed.
        const EMIOrigenDeDatos eDestino = pAnterior->GetDestino(tabla);
        pCaja->GetAllObjetosDisparablesSegunOrigen(eDestino, tabla, lista, true);
    }
}

// Fills the list of choices for one row. The order of the branches matters: those that search the
// box come after the check for a missing box, and the queue case comes before the general range
// that also includes Objeto1.
static void GetItemsPropiedadAction(int n, VCMapObjeto *pAction, VCEnumList &lista)
{
    using F = FilaAction;
    VCMapCaja const *pCaja = pAction->GetCaja();
    const C eComandoAction = GetComandoAction(pAction);
    if (n == F::Origen) {
        // Without a table the list stays empty, in line with the hidden row and with
        // GetOrigenAction.
        if (GetTablaAsociada(pAction))
            _apszMOGenericOrigenesDeDatos.AddItems(lista, {int(EMIOrigenDeDatos::Ficha), int(EMIOrigenDeDatos::Lista)});
    } else if (n == F::TeclaAceleradora) {
        CargaEnumConTeclasAceleradoras(lista);
    } else if (n == F::Comando) {
        // Offers only the commands in _anActionComandos and in that order, not in the order of
        // their numbers.
        _apszMOActionComandos.AddItems(lista, _anActionComandos);
    } else if (n == F::Formulario) {
        VCEnumList formularios;
        // Only forms with a table are listed, because the command adds a record. The entry for the
        // generic form stores an empty reference, the same value that PostSetPropiedadAction
        // writes when it clears the row.
        AddItemsObjetosCaja(pAction, EMITipoMapObjeto::Formulario, formularios,
                            [](VCMapObjeto const *pFormulario) { return !GetIDTablaAsociada(pFormulario).IsEmpty(); }, false);
        lista = formularios;
        lista.addItem(QCoreApplication::translate("VCMapInfoAction", ".Genérico"), QVariant::fromValue(VCIdentificadorRef()));
        lista.Sort();
    } else if (n == F::Campo) {
        // Only fields that point to a master can lead to the record that these commands add, edit
        // or locate.
        if (EnMascara(int(eComandoAction), nDeMaestro))
            AddItemsHijos(GetTablaAsociada(pAction), EMITipoMapObjeto::Campo, lista, false, EsCampoDeMaestro);
    } else if (!pCaja) {
        // An action outside a box has no objects to choose from, and the branches below use the
        // pointer without checking it.
        return;
    } else if (n == F::Objeto) {
        AddItemsObjetoComando(pAction, pCaja, lista);
    } else if (n == F::Objeto1 && eComandoAction == C::EjecutarProceso2Plano) {
        // For a background process Objeto1 is the queue it runs in, so queues are listed and not
        // objects to trigger.
        AddItemsPorIdentificador(pCaja, EMITipoMapObjeto::Cola, lista);
    } else if (n >= F::Objeto1 && n <= F::Objeto16) {
        // Turns the row into an index from 0, as used by GetIdObjetoAction. For any other command
        // the slots get no choices.
        if (eComandoAction == C::DispararObjetos)
            AddItemsObjetoDisparado(n - F::Objeto1, pAction, pCaja, lista);
    } else {
        GetItemsReferencia(n, pAction, lista);
    }
}

// The field is stored without its table, so it has to be looked up in the table of the action; the
// other rows can use the general function.
static VCMapObjeto *GetObjetoPropiedadAction(int n, VCMapObjeto const *pAction)
{
    return n == FilaAction::Campo ? GetMapCampoComandoAction(pAction) : GetObjetoPropiedad(n, pAction);
}

// PostSetPropiedad is what keeps the rows consistent when the command or an object changes. It
// must stay connected, or values in hidden rows would remain stored.
const VCMapinfo _MapinfoAction = {
    .eTipo = EMITipoMapObjeto::Action,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Acción"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Acciones"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "ACCION"),
    .szClave = "mo_action",
    .nMagic = 0x1388,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::TablaVacia,
    .nEstiloMask = 0x11,
    .aeHijos = aeHijosAction,
    .nHijos = int(std::size(aeHijosAction)),
    .aPropiedades = aFilasAction,
    .nPropiedades = int(std::size(aFilasAction)),
    .anPosiciones = anPosicionesAction.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadAction,
    .PostSetPropiedad = PostSetPropiedadAction,
    .GetTablaPropiedad = GetTablaPropiedadAction,
    .GetItemsPropiedad = GetItemsPropiedadAction,
    .GetObjetoPropiedad = GetObjetoPropiedadAction,
};

// Tells what the action works on. The stored origin counts only if the table can be found;
// otherwise the result is Ninguno, although tabla still receives the identifier. This differs from
// forms, which test only whether the identifier is empty.
EMIOrigenDeDatos GetOrigenAction(VCMapObjeto const *pAction, VCIdentificadorRef &tabla)
{
    tabla = GetIDTablaAsociada(pAction);
    return GetTablaAsociada(pAction) ? EMIOrigenDeDatos(LeeOrigenAction(pAction)) : EMIOrigenDeDatos::Ninguno;
}

// Stored as a signed char, the small type in which the row holds the enumeration; GetOrigenAction
// converts it back.
bool SetOrigenAction(VCMapObjeto *pAction, EMIOrigenDeDatos eOrigen)
{
    return pAction->SetDataPropiedad(FilaAction::Origen, static_cast<signed char>(eOrigen));
}

QString GetDescripcionOrigenAction(VCMapObjeto const *pAction)
{
    // Needed only as an argument; the table isn't part of the description.
    VCIdentificadorRef tabla;
    return GetDescripcionOrigenDeDatos(GetOrigenAction(pAction, tabla));
}

QString GetDescripcionComandoAction(EMIComandoAction eComandoAction)
{
    return _apszMOActionComandos.Texto(int(eComandoAction));
}

QString GetDescripcionComandoAction(VCMapObjeto const *pAction)
{
    return GetDescripcionComandoAction(GetComandoAction(pAction));
}

QString GetTextoDeEstadoAction(VCMapObjeto const *pAction) { return LeeTextoDeEstadoAction(pAction).GetCurrentString(true); }
QString GetTextoDeTooltipAction(VCMapObjeto const *pAction) { return LeeTextoDeTooltipAction(pAction).GetCurrentString(true); }
QString GetTextoDeAyudaAction(VCMapObjeto const *pAction) { return LeeTextoDeAyudaAction(pAction).GetCurrentString(true); }
QString GetTextoDeIconoAction(VCMapObjeto const *pAction) { return LeeTextoDeIconoAction(pAction).GetCurrentString(true); }
// The inner call is the overload with one argument, which reads the picture's identifier; this one
// fills the icon from it.
void GetIconoAction(VCMapObjeto const *pAction, QIcon &icono) { GetIconoDibujo(GetIconoAction(pAction), icono); }
VCImagen const *GetImagenIconoAction(VCMapObjeto const *pAction) { return GetImagenDibujo(GetIconoAction(pAction)); }

bool TieneTeclaAceleradoraAction(VCMapObjeto const *pAction)
{
    return GetTeclaAceleradoraAction(pAction) != EMITeclaAceleradoraGeneric::Ninguna;
}

// The key and its modifiers are stored separately and joined into one Qt key code, so the sequence
// has a single step.
QKeySequence GetKeySequenceQtAction(VCMapObjeto const *pAction)
{
    return QKeySequence(CalculaTeclaQt(GetTeclaAceleradoraAction(pAction), GetCombinacionTeclaAceleradoraAction(pAction)));
}

// Finds the field in the action's table. Null if the action has no table or the field isn't there,
// which callers must expect after a table has changed.
VCMapObjeto *GetMapCampoComandoAction(VCMapObjeto const *pAction)
{
    VCMapObjeto const *pTabla = GetTablaAsociada(pAction);
    return pTabla ? pTabla->GetObjeto(EMITipoMapObjeto::Campo, GetIDCampoComandoAction(pAction)) : nullptr;
}

// Counts from 0, so index 0 is Objeto1 and index 2 is Objeto3. This needs the object rows to be
// consecutive. An index out of range gives a reference to a shared empty value, so callers can
// test IsEmpty without checking the index first.
VCIdentificadorTotal const &GetIdObjetoAction(VCMapObjeto const *pAction, int n)
{
    return n >= 0 && n < NumeroObjetosAction ? ValorFila<VCIdentificadorTotal>(pAction, FilaAction::Objeto1 + n)
                                             : ValorVacio<VCIdentificadorTotal>();
}

// Returns false for an index out of range. A successful change also runs PostSetPropiedadAction,
// which can clear the slots that follow.
bool SetIdObjetoAction(VCMapObjeto *pAction, int n, VCIdentificadorTotal const &id)
{
    return n >= 0 && n < NumeroObjetosAction && pAction->SetDataPropiedad(FilaAction::Objeto1 + n, id);
}

// Returns the chain up to the first empty slot and drops whatever the list held before. With
// Objeto1 and Objeto2 filled the result has two entries.
void GetIdObjetosAction(VCMapObjeto const *pAction, QList<VCIdentificadorTotal> &ids)
{
    ids.clear();
    for (int i = 0; i < NumeroObjetosAction && !GetIdObjetoAction(pAction, i).IsEmpty(); i++)
        ids.append(GetIdObjetoAction(pAction, i));
}

void SetIdObjetosAction(VCMapObjeto *pAction, QList<VCIdentificadorTotal> const &ids)
{
    // The slots must be written from first to last. Each change clears the next slot if an earlier
    // one is empty, so in reverse order the values already written would be lost. Beyond the end
    // of the list value(i) gives an empty identifier, which clears the remaining slots, and
    // entries that exceed the number of slots are ignored.
    for (int i = 0; i < NumeroObjetosAction; i++)
        SetIdObjetoAction(pAction, i, ids.value(i));
}
