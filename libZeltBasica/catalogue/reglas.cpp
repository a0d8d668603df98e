/*
 * Finds the object, table or choices that belong to a property, working from the data type and the
 * kind that the catalogue describes for it. Full identifiers and references are resolved directly,
 * bare identifiers within the main object or a table. The handlers for origins, destinations and
 * formulas all start from the table of the main object. The functions for choices append to a
 * VCEnumList, and the type of the values they add must suit the property. Lookups can return null,
 * which callers have to expect.
 */
#include "reglas.h"
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/genericos.h"
#include "model/tiposdedato.h"
#include "model/values/vcenumlist.h"
#include "model/vcmapobjdetabla.h"

// --- Objects that properties refer to ----------------------------------------------------------------------------------

VCMapObjeto *GetObjetoPropiedad(int nPropiedad, VCMapObjeto const *pObjeto)
{
    // The pointer is untyped. The casts below are valid only because each case is selected by the
    // declared data type, so a new case must cast to the class that this type is stored as.
    void const *pValor = pObjeto->GetDataPropiedad(nPropiedad);
    const EMITipoMapObjeto eRefiere = VCMapObjeto::GetTipoMapObjetoPropiedad(pObjeto->GetTipo(), nPropiedad);
    switch (VCMapObjeto::GetTipoDeDatoPropiedad(pObjeto->GetTipo(), nPropiedad)) {
    case EMITipoDeDato::IdentificadorTotal:
        return static_cast<VCIdentificadorTotal const *>(pValor)->GetMapObjeto();
    case EMITipoDeDato::Referencia:
        // A reference doesn't contain the kind of its object, so the kind has to come from the
        // property's description. A VCIdentificadorTotal carries its own kind and needs no such
        // check.
        return eRefiere == EMITipoMapObjeto::Ninguno
            ? nullptr : GetEstibador()->GetObjeto(eRefiere, *static_cast<VCIdentificadorRef const *>(pValor));
    default:
        return nullptr;
    }
}

VCMapObjeto *GetObjetoPropiedadIdentificador(int nPropiedad, VCMapObjeto const *pObjeto)
{
    if (VCMapObjeto::GetTipoDeDatoPropiedad(pObjeto->GetTipo(), nPropiedad) != EMITipoDeDato::Identificador)
        return GetObjetoPropiedad(nPropiedad, pObjeto);
    auto const &id = *static_cast<VCIdentificadorPrimario const *>(pObjeto->GetDataPropiedad(nPropiedad));
    const EMITipoMapObjeto eRefiere = VCMapObjeto::GetTipoMapObjetoPropiedad(pObjeto->GetTipo(), nPropiedad);
    // A bare identifier doesn't tell where its object is, so the kind selects the container. These
    // two kinds are found in the main object without any table.
    if (eRefiere == EMITipoMapObjeto::Variable || eRefiere == EMITipoMapObjeto::EventoSlot)
        return pObjeto->GetObjetoPrincipal()->GetObjeto(eRefiere, id);
    VCIdentificadorRef idTabla;
    // The cast is needed because GetTablaPropiedad() is called on a non-const object. Its handlers
    // must leave the object unchanged, since callers pass it here as const.
    const_cast<VCMapObjeto *>(pObjeto)->GetTablaPropiedad(nPropiedad, idTabla);
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, idTabla);
    if (!pTabla)
        return nullptr;
    // For an Historico, the search also gets the object that holds the property; other kinds are
    // found by their identifier in the table.
    return eRefiere == EMITipoMapObjeto::Historico ? BuscaHistorico(pTabla, id, pObjeto) : pTabla->GetObjeto(eRefiere, id);
}

VCMapObjeto *GetHijo(VCMapObjeto const *pPadre, EMITipoMapObjeto eTipo, int n)
{
    VCContenedorMapObjetos::Sublista const *pHijos = pPadre->GetSublista(eTipo);
    // The sublist may be null. With three children, 0 to 2 are valid, and -1 or 3 give null.
    return pHijos && n >= 0 && n < pHijos->size() ? pHijos->at(n) : nullptr;
}

int GetNumeroHijo(VCMapObjeto const *pObjeto)
{
    VCMapObjeto const *pPadre = pObjeto->GetObjetoPadre();
    return pPadre ? pPadre->LocalizaObjeto(pObjeto) : -1;
}

// --- Tables ------------------------------------------------------------------------------------------------------------

VCIdentificadorRef const &GetIDTablaAsociada(VCMapObjeto const *pObjeto)
{
    // Starting from the main object gives a child, such as a variable, the table of the object
    // that it belongs to.
    VCMapObjeto const *pPrincipal = pObjeto->GetObjetoPrincipal();
    // The test must come before the cast, which is valid only for objects associated with a table.
    // The result is a reference, possibly into the main object, so copy it if that object may
    // change or go away.
    return pPrincipal->EsObjetoAsociadoTabla() ? static_cast<VCMapObjDeTabla const *>(pPrincipal)->GetTablaAsociada()
                                               : ValorVacio<VCIdentificadorRef>();
}

VCMapObjeto *GetTablaAsociada(VCMapObjeto const *pObjeto)
{
    VCIdentificadorRef const &idTabla = GetIDTablaAsociada(pObjeto);
    return idTabla.IsEmpty() ? nullptr : GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, idTabla);
}

VCMapObjeto *GetTablaDelSubObjeto(VCMapObjeto *pObjeto)
{
    // Takes the direct parent without testing its kind, so it suits only objects that are
    // immediate children of a table.
    return pObjeto->GetObjetoPadre();
}

void GetTablaPropiedadFormulas(int nPropiedad, VCMapObjeto *pObjeto, VCIdentificadorRef &tabla)
{
    // For other data types, tabla keeps the caller's value.
    if (VCMapObjeto::GetTipoDeDatoPropiedad(pObjeto->GetTipo(), nPropiedad) == EMITipoDeDato::Formula)
        tabla = GetIDTablaAsociada(pObjeto);
}

EMIOrigenDeDatos GetOrigenLista(VCMapObjeto *pObjeto, VCIdentificadorRef &tabla)
{
    // Unlike GetOrigenProceso(), this sets tabla in every case and returns Lista even if the
    // identifier is empty.
    tabla = GetIDTablaAsociada(pObjeto);
    return EMIOrigenDeDatos::Lista;
}

EMIOrigenDeDatos GetDestinoLista(VCMapObjeto *pObjeto, VCIdentificadorRef &tabla)
{
    return GetOrigenLista(pObjeto, tabla);
}

EMIOrigenDeDatos GetOrigenFicha(VCMapObjeto *pObjeto, VCIdentificadorRef &tabla)
{
    tabla = GetIDTablaAsociada(pObjeto);
    return EMIOrigenDeDatos::Ficha;
}

EMIOrigenDeDatos GetDestinoFicha(VCMapObjeto *pObjeto, VCIdentificadorRef &tabla)
{
    return GetOrigenFicha(pObjeto, tabla);
}

void PonIconoRecurso(char const *const *aszIconos, int nIconos, int n, QString &szPath)
{
    // An n out of range empties the path, so that no earlier icon remains. The name "stop" would
    // give ":/Resources/stop.png".
    szPath = n >= 0 && n < nIconos ? QStringLiteral(":/Resources/%1.png").arg(QLatin1String(aszIconos[n])) : QString();
}

// --- Choices -----------------------------------------------------------------------------------------------------------

void AddItemsObjetosCaja(VCMapObjeto const *pObjeto, EMITipoMapObjeto eTipo, VCEnumList &lista, VCFiltroObjeto const &acepta,
                         bool bNinguno)
{
    QList<VCMapObjeto const *> objetos;
    if (VCMapCaja const *pCaja = pObjeto->GetCaja())
        pCaja->GetAllObjetos(eTipo, objetos);
    // The objects are collected and sorted apart, so that "none" and whatever lista already
    // contains stay in front of them.
    VCEnumList elecciones;
    for (VCMapObjeto const *pOtro : qAsConst(objetos)) {
        // An empty filter accepts everything. It has to be tested first, because calling an empty
        // std::function throws an exception.
        if (acepta && !acepta(pOtro))
            continue;
        QString szDescriptor;
        pOtro->GetFullDescriptor(szDescriptor);
        elecciones.addItem(szDescriptor, QVariant::fromValue(pOtro->GetFullID()));
    }
    elecciones.Sort();
    if (bNinguno)
        lista.addItemNinguno(QVariant::fromValue(VCIdentificadorRef()));
    // Texts and values are parallel lists: entry n of one belongs to entry n of the other, so both
    // must be extended together.
    lista.m_aszTextos += elecciones.m_aszTextos;
    lista.m_aValores += elecciones.m_aValores;
}

VCFiltroObjeto DeLaTabla(VCIdentificadorRef const &tabla)
{
    // The identifier is captured by value because the filter may outlive the argument.
    return [tabla](VCMapObjeto const *pObjeto) { return GetIDTablaAsociada(pObjeto) == tabla; };
}

void AddItemsIdTotal(QList<VCMapObjeto const *> const &objetos, VCEnumList &lista)
{
    for (VCMapObjeto const *pObjeto : objetos) {
        QString szDescriptor;
        pObjeto->GetFullDescriptor(szDescriptor);
        // The value includes the kind because the list may mix objects of several kinds, which the
        // full identifier alone wouldn't tell apart.
        lista.addItem(szDescriptor, QVariant::fromValue(VCIdentificadorTotal(pObjeto->GetTipo(), pObjeto->GetFullID())));
    }
}

void AddItemsHijos(VCMapObjeto const *pPadre, EMITipoMapObjeto eTipo, VCEnumList &lista, bool bNinguno,
                   VCFiltroObjeto const &acepta)
{
    // Added before the parent is looked at, so a null parent still leaves "none" to choose.
    if (bNinguno)
        lista.addItemNinguno(QVariant::fromValue(VCIdentificadorPrimario()));
    QList<VCMapObjeto const *> hijos;
    if (pPadre)
        pPadre->GetObjetos(eTipo, hijos);
    for (VCMapObjeto const *pHijo : qAsConst(hijos)) {
        // The value is the identifier within the parent, the form that
        // GetObjetoPropiedadIdentificador() resolves, and not the full one that
        // AddItemsObjetosCaja() uses.
        if (!acepta || acepta(pHijo))
            lista.addItem(pHijo->GetIdentificador().GetTexto(), QVariant::fromValue(pHijo->GetIdentificador()));
    }
}

void GetItemsReferencia(int nPropiedad, VCMapObjeto *pObjeto, VCEnumList &lista)
{
    const EMITipoMapObjeto eRefiere = VCMapObjeto::GetTipoMapObjetoPropiedad(pObjeto->GetTipo(), nPropiedad);
    // The same two conditions let GetObjetoPropiedad() resolve a reference. Other properties add
    // nothing, so a kind can use this handler for all its properties.
    if (VCMapObjeto::GetTipoDeDatoPropiedad(pObjeto->GetTipo(), nPropiedad) == EMITipoDeDato::Referencia
        && eRefiere != EMITipoMapObjeto::Ninguno)
        AddItemsObjetosCaja(pObjeto, eRefiere, lista);
}

// --- Older layouts -----------------------------------------------------------------------------------------------------

bool MigracionSinMover(VCMapObjeto const *pObjeto, unsigned short nDesde, QList<void *> &antiguos, QList<void *> &nuevos)
{
    // Passing null instead of a list of moves keeps each old property at its position. That fits
    // Proceso, whose version 0 had three properties; had a new one been inserted among them, old
    // values would land in the wrong properties.
    return pObjeto->Do_MigracionBasica(nDesde, antiguos, nuevos, nullptr);
}
