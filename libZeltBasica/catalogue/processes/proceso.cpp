/*
 * Describes the kind Proceso and answers questions about the language, script path and data of
 * processes. _MapinfoProceso joins the child kinds, the property rows and the static handlers,
 * which are reached through its function pointers. The handlers derive their answers from the
 * properties of the object: the language decides whether a script file is shown and whether
 * instructions may be added, and the associated table decides whether there is an origin. The
 * script functions also serve event handlers, which have their own language property.
 */
#include "proceso.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/processes/eventoslot.h"
#include "catalogue/reglas.h"
#include "model/values/vcenumlist.h"

static constexpr EMITipoMapObjeto aeHijosProceso[] = {
    EMITipoMapObjeto::Instruccion, EMITipoMapObjeto::Variable
};

// A property is shown only while the others give it a meaning. This function doesn't reset the
// value of a hidden property, which is why GetTipoOrigenProceso() tests the table itself.
static bool IsVisiblePropiedadProceso(int nPropiedad, VCMapObjeto *pProceso)
{
    switch (nPropiedad) {
    case FilaProceso::Origen: return !GetIDTablaAsociada(pProceso).IsEmpty();
    case FilaProceso::TablaDestino: return GetTipoDestinoProceso(pProceso) != EMIOrigenDeDatos::Ninguno;
    case FilaProceso::FicheroScript: return GetLenguajeProceso(pProceso) == VCFormula::eJavaScript;
    default: return true;
    }
}

static void GetItemsPropiedadProceso(int nPropiedad, VCMapObjeto *pProceso, VCEnumList &lista)
{
    // The languages are a fixed list. For any other property, GetItemsReferencia() adds objects if
    // it is a reference and otherwise leaves the list as it is.
    if (nPropiedad == FilaProceso::Lenguaje)
        AddItemsLenguaje(lista);
    else
        GetItemsReferencia(nPropiedad, pProceso, lista);
}

// With Ninguno, tabla keeps the value that the caller gave it, so the result must be checked
// before tabla is used.
static EMIOrigenDeDatos GetOrigenProceso(VCMapObjeto *pProceso, VCIdentificadorRef &tabla)
{
    const EMIOrigenDeDatos eOrigen = GetTipoOrigenProceso(pProceso);
    if (eOrigen != EMIOrigenDeDatos::Ninguno)
        tabla = GetIDTablaAsociada(pProceso);
    return eOrigen;
}

static EMIOrigenDeDatos GetDestinoProceso(VCMapObjeto *pProceso, VCIdentificadorRef &tabla)
{
    const EMIOrigenDeDatos eDestino = GetTipoDestinoProceso(pProceso);
    // The destination has a table property of its own, so it can differ from the associated table
    // that the origin uses.
    if (eDestino != EMIOrigenDeDatos::Ninguno)
        tabla = GetTablaDestinoProceso(pProceso);
    return eDestino;
}

static bool IsEnableAltaTipoSubObjetoProceso(VCMapObjeto const *pProceso, EMITipoMapObjeto eTipo)
{
    // A JavaScript process runs from its script file, so it takes no new instructions. Variables
    // can be added in either language.
    return eTipo != EMITipoMapObjeto::Instruccion || GetLenguajeProceso(pProceso) == VCFormula::eKorlan;
}

// Version 0 had neither a language nor a script.
static EMITipoDeDato const *GetInfoVersion_MigracionProceso(VCMapObjeto const *, unsigned short, int &nFilas)
{
    // Lists the types in the order in which version 0 stored them, so it must not follow later
    // changes to the properties. It is static because the caller gets a pointer to it; nFilas
    // becomes 3.
    static constexpr EMITipoDeDato aeVersion0[] = {EMITipoDeDato::Entero8, EMITipoDeDato::Entero8, EMITipoDeDato::Referencia};
    nFilas = int(std::size(aeVersion0));
    return aeVersion0;
}

// With nVersion at 1, version 0 is the only older layout, so GetInfoVersion_MigracionProceso() can
// ignore the version it is asked for. A further version would need its own list there. The
// designators must stay in the order of the members of VCMapinfo.
const VCMapinfo _MapinfoProceso = {
    .eTipo = EMITipoMapObjeto::Proceso,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Proceso"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Procesos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "PROCESO"),
    .szClave = "mo_proceso",
    .nMagic = 0x0FFA,
    .nVersion = 1,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeDatos | VCMapinfo::ParaCajaDeObjetos
        | VCMapinfo::TablaVacia | VCMapinfo::Disparable,
    .nEstiloMask = 0x41,
    .aeHijos = aeHijosProceso,
    .nHijos = int(std::size(aeHijosProceso)),
    .aPropiedades = aFilasProceso,
    .nPropiedades = int(std::size(aFilasProceso)),
    .anPosiciones = anPosicionesProceso.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadProceso,
    .GetItemsPropiedad = GetItemsPropiedadProceso,
    .GetOrigen = GetOrigenProceso,
    .GetDestino = GetDestinoProceso,
    .IsEnableAltaTipoSubObjeto = IsEnableAltaTipoSubObjetoProceso,
    .GetInfoVersion_Migracion = GetInfoVersion_MigracionProceso,
    .Do_Migracion = MigracionSinMover,
};

EMIOrigenDeDatos GetTipoOrigenProceso(VCMapObjeto const *pProceso)
{
    // A stored origin counts only while there is an associated table. If the table is removed, the
    // process has no origin, whatever LeeTipoOrigenProceso() still returns.
    return GetIDTablaAsociada(pProceso).IsEmpty() ? EMIOrigenDeDatos::Ninguno : LeeTipoOrigenProceso(pProceso);
}

int GetLenguajeScript(VCMapObjeto const *pObjeto)
{
    switch (pObjeto->GetTipo()) {
    case EMITipoMapObjeto::Proceso: return GetLenguajeProceso(pObjeto);
    case EMITipoMapObjeto::EventoSlot: return GetLenguajeEventoSlot(pObjeto);
    default: return VCFormula::eKorlan;
    }
}

// Returns the path of a process's script file. An event handler contains its script, so it
// gets a made-up path for messages.
void GetPathFileScript(VCMapObjeto const *pObjeto, QString &szPath)
{
    // Cleared first, so that the path is empty for other kinds and for an event handler without a
    // main object above it.
    szPath.clear();
    VCMapObjeto const *pPrincipal = pObjeto->GetObjetoPrincipal();
    if (pObjeto->GetTipo() == EMITipoMapObjeto::Proceso) {
        szPath = LeeFicheroScriptProceso(pObjeto);
    } else if (pObjeto->GetTipo() == EMITipoMapObjeto::EventoSlot && pPrincipal != pObjeto) {
        const QLatin1String szTipo(_apMapinfoObjetos[int(pPrincipal->GetTipo())]->szDefaultID);      // not translated
        VCMapCaja const *pCaja = pObjeto->GetCaja();
        // For the handler ABRIR of the QML list CLIENTES in the box VENTAS, this gives
        // "VENTAS/LISTAQML/CLIENTES/ABRIR.js". Without a box, the first part is empty and the path
        // begins with a slash.
        szPath = QStringList {pCaja ? pCaja->m_szID : QString(), szTipo, pPrincipal->GetIdentificador().GetTexto(),
                              pObjeto->GetIdentificador().GetTexto()}.join(QLatin1Char('/')) + QLatin1String(".js");
    }
}

QString GetTituloProceso(VCMapObjeto const *pProceso)
{
    const QString szNombre = pProceso->GetNombre();
    return szNombre.isEmpty() ? pProceso->GetIdentificador().GetTexto() : szNombre;
}

void AddItemsLenguaje(VCEnumList &lista)
{
    // The value of an item is the language code itself, so the order here affects only the list
    // that is shown.
    for (int nLenguaje : {VCFormula::eKorlan, VCFormula::eJavaScript})
        lista.addItem(VCFormula::GetDescripcionLenguaje(nLenguaje), nLenguaje);
}
