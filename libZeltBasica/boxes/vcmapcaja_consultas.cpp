/*
 * Answers questions about a box together with the boxes that it inherits from, and makes the small
 * changes to its lists of inherited boxes, fonts and languages. Most searches go through
 * RecorreHerencia: RecogeObjetos lets each box that it reaches append its own objects to one list.
 * The forms for a VCEnumList run the same search into a temporary list and then turn every object
 * into a choice. Results are appended, so what the caller already had in the list stays in front.
 * One index stands for the same inherited box in the parallel lists of identifiers, names,
 * versions and pointers, and a pointer can be null or absent. The additions call
 * AseguraModificable before they change the box and SetModified afterwards.
 */
#include "model/values/vcenumlist.h"
#include "model/values/vcidentificadortotal.h"
#include "model/vcmapobjeto.h"
#include "vcmapcaja.h"
#include <QSet>
#include <algorithm>

// --- Inheritance ----------------------------------------------------------------------------------------------------------

// Calls visita for this box and then for those that it inherits from, depth first, each
// once. Stops if visita returns false.
template <typename Visita>
void VCMapCaja::RecorreHerencia(Visita visita) const
{
    // The set makes the walk end even if boxes inherit from each other in a circle.
    QSet<VCMapCaja const *> vistas;
    // A stack instead of recursion: boxes are taken from the end and their inherited boxes are put
    // there.
    QList<VCMapCaja const *> pendientes {this};
    while (!pendientes.isEmpty()) {
        VCMapCaja const *pCaja = pendientes.takeLast();
        // The test is made on leaving the stack, not on entering it, so a box can wait there twice
        // and still keep its depth-first place. If this box inherits from A and B, and A from B,
        // the stack goes from [B, A] to [B, B]; the order is this, A, B, and the second B is
        // skipped.
        if (vistas.contains(pCaja))
            continue;
        vistas.insert(pCaja);
        if (!visita(*pCaja))
            return;
        // Pushed from last to first, so that the first inherited box is taken next. The shorter of
        // the two lengths limits the walk to positions that have both an identifier and a pointer.
        for (int i = qMin(pCaja->m_aCajasHeredadas.size(), pCaja->m_aIDCajasHeredadas.size()) - 1; i >= 0; i--)
            if (pCaja->m_aCajasHeredadas.at(i))
                pendientes.append(pCaja->m_aCajasHeredadas.at(i));
    }
}

// Collects the inherited boxes by recursion, each before its own ancestors. This box is not added,
// unless a circle of inheritance leads back to it.
void VCMapCaja::GetAllCajasHeredadas(QList<VCMapCaja const *> &cajas) const
{
    for (VCMapCaja const *pCaja : m_aCajasHeredadas) {
        // The list is also the record of what has been visited: a box that is already in it is
        // neither added again nor searched. A box must therefore be appended before the recursive
        // call, or a circle would never end.
        if (pCaja && !cajas.contains(pCaja)) {
            cajas.append(pCaja);
            pCaja->GetAllCajasHeredadas(cajas);
        }
    }
}

// Asks HeredasDeLaCaja of this box and then of each box reached through inheritance, until one
// says yes.
bool VCMapCaja::HeredasDeLaCaja_Recursivo(QString const &szID) const
{
    bool bHereda = false;
    // The assignment inside the negation does two things: it keeps the answer for the caller and,
    // on a match, returns false to stop the walk.
    RecorreHerencia([&](VCMapCaja const &caja) { return !(bHereda = caja.HeredasDeLaCaja(szID)); });
    return bHereda;
}

bool VCMapCaja::HayHerenciaDeDatos() const
{
    QList<VCMapCaja const *> cajas;
    GetAllCajasHeredadas(cajas);
    // Only the inherited boxes are tested; the kind of this box does not count by itself.
    return std::any_of(cajas.begin(), cajas.end(), [](VCMapCaja const *pCaja) { return pCaja->m_eTipoCaja == CajaDatos; });
}

// Copies the current name and version of each inherited box that has a pointer. Where the pointer
// is null or absent, the stored texts stay as they are, and are then the only description of that
// box.
void VCMapCaja::RefreshNombreAndVersionCajasHeredadas()
{
    for (int i = 0; i < qMin(m_aCajasHeredadas.size(), m_aIDCajasHeredadas.size()); i++) {
        if (VCMapCaja const *pCaja = m_aCajasHeredadas.at(i)) {
            m_aNombresCajasHeredadas[i] = pCaja->m_szNombre;
            m_aVersionesCajasHeredadas[i] = pCaja->m_szVersion;
        }
    }
}

// Appends one entry to all four lists. The box must not be null, and no check is made for one that
// is already inherited.
void VCMapCaja::AddCajaHeredada(VCMapCaja *pCaja)
{
    AseguraModificable();
    // Fills the places without a pointer, so that the new one gets the same index as its
    // identifier. With 3 identifiers and 1 pointer, two nulls are added and the new box has index
    // 3 in both lists; without them its pointer would stand at index 1, beside another box's
    // identifier.
    while (m_aCajasHeredadas.size() < m_aIDCajasHeredadas.size())
        m_aCajasHeredadas.append(nullptr);
    m_aIDCajasHeredadas.append(pCaja->m_szID);
    m_aNombresCajasHeredadas.append(pCaja->m_szNombre);
    m_aVersionesCajasHeredadas.append(pCaja->m_szVersion);
    m_aCajasHeredadas.append(pCaja);
    SetModified();
}

void VCMapCaja::RemoveCajaHeredada(int nPosicion)
{
    // The range is tested for each list by itself, because the list of pointers can be shorter.
    // With 3 identifiers and 1 pointer, position 2 removes an identifier and leaves the pointers
    // alone.
    const auto quita = [nPosicion](auto &lista) {
        if (nPosicion >= 0 && nPosicion < lista.size())
            lista.removeAt(nPosicion);
    };
    quita(m_aIDCajasHeredadas);
    quita(m_aNombresCajasHeredadas);
    quita(m_aVersionesCajasHeredadas);
    quita(m_aCajasHeredadas);
}

// --- Objects --------------------------------------------------------------------------------------------------------------

template <typename Aporta>
void VCMapCaja::RecogeObjetos(ListaObjetos &objetos, Aporta aporta) const
{
    // The visitor returns true each time, so the walk covers the whole inheritance. Objects of
    // this box come first, then those of the inherited boxes in the order of the walk.
    RecorreHerencia([&](VCMapCaja const &caja) {
        aporta(caja, objetos);
        return true;
    });
}

// Adds the objects found by recoge as choices. The value of a choice is the object's reference (VCIdentificadorRef), or its
// kind and reference (VCIdentificadorTotal).
template <typename Identificador, typename Recoge>
static void AddItems(VCEnumList &lista, bool bNinguno, QVariant const &ninguno, Recoge recoge)
{
    // The choice for "none" comes before all objects. Its value is given by the caller, as its
    // type depends on the search.
    if (bNinguno)
        lista.addItemNinguno(ninguno);
    // A list of its own, so that only the objects of this search become choices.
    VCMapCaja::ListaObjetos objetos;
    recoge(objetos);
    for (VCMapObjeto const *pObjeto : qAsConst(objetos)) {
        QString szTexto;
        pObjeto->GetFullDescriptor(szTexto);
        if constexpr (std::is_same_v<Identificador, VCIdentificadorTotal>)
            lista.addItem(szTexto, QVariant::fromValue(VCIdentificadorTotal(pObjeto->GetTipo(), pObjeto->GetFullID())));
        else
            lista.addItem(szTexto, QVariant::fromValue(pObjeto->GetFullID()));
    }
}

// For choices whose value is a plain reference; "none" is then an empty reference of the same
// type.
template <typename Recoge>
static void AddItemsRef(VCEnumList &lista, bool bNinguno, Recoge recoge)
{
    AddItems<VCIdentificadorRef>(lista, bNinguno, QVariant::fromValue(VCIdentificadorRef()), recoge);
}

static void AddIdsTotales(QList<VCIdentificadorTotal> &ids, VCMapCaja::ListaObjetos const &objetos)
{
    for (VCMapObjeto const *pObjeto : objetos)
        ids.append(VCIdentificadorTotal(pObjeto->GetTipo(), pObjeto->GetFullID()));
}

// Removes the objects without the PuntoInsercion style from position nDesde on, and keeps the
// order of the rest. Earlier entries are not examined: with nDesde 4 and 7 objects, only the last
// 3 can go.
static void QuitaSinPuntoInsercion(VCMapCaja::ListaObjetos &objetos, int nDesde)
{
    objetos.erase(std::remove_if(objetos.begin() + nDesde, objetos.end(),
                                 [](VCMapObjeto const *p) { return !p->TieneEstilo(VCMapObjeto::PuntoInsercion); }), objetos.end());
}

void VCMapCaja::GetAllObjetos(EMITipoMapObjeto eTipo, ListaObjetos &objetos) const
{
    RecogeObjetos(objetos, [=](VCMapCaja const &caja, ListaObjetos &lista) { caja.GetObjetos(eTipo, lista); });
}

void VCMapCaja::GetAllObjetos(EMITipoMapObjeto eTipo, VCIdentificadorRef const &tabla, ListaObjetos &objetos) const
{
    RecogeObjetos(objetos, [&](VCMapCaja const &caja, ListaObjetos &lista) { caja.GetObjetos(eTipo, tabla, lista); });
}

// The lambda calls the overload that fills a ListaObjetos; the type of its argument selects it, so
// this is no recursion.
void VCMapCaja::GetAllObjetos(EMITipoMapObjeto eTipo, VCEnumList &lista, bool bNinguno) const
{
    AddItemsRef(lista, bNinguno, [&](ListaObjetos &objetos) { GetAllObjetos(eTipo, objetos); });
}

void VCMapCaja::GetAllObjetos(EMITipoMapObjeto eTipo, VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const
{
    AddItemsRef(lista, bNinguno, [&](ListaObjetos &objetos) { GetAllObjetos(eTipo, tabla, objetos); });
}

// The references come in the order of the object search and are added behind those already in ids.
void VCMapCaja::GetAllIDObjetos(EMITipoMapObjeto eTipo, QList<VCIdentificadorRef> &ids) const
{
    ListaObjetos objetos;
    GetAllObjetos(eTipo, objetos);
    for (VCMapObjeto const *pObjeto : qAsConst(objetos))
        ids.append(pObjeto->GetFullID());
}

void VCMapCaja::GetAllIDObjetos(EMITipoMapObjeto eTipo, VCIdentificadorRef const &tabla, QList<VCIdentificadorRef> &ids) const
{
    ListaObjetos objetos;
    GetAllObjetos(eTipo, tabla, objetos);
    for (VCMapObjeto const *pObjeto : qAsConst(objetos))
        ids.append(pObjeto->GetFullID());
}

void VCMapCaja::GetAllObjetosIdTotal(EMITipoMapObjeto eTipo, VCEnumList &lista, bool bNinguno) const
{
    AddItems<VCIdentificadorTotal>(lista, bNinguno, QVariant::fromValue(VCIdentificadorRef()),
                                   [&](ListaObjetos &objetos) { GetAllObjetos(eTipo, objetos); });
}

void VCMapCaja::GetAllObjetosIdTotal(EMITipoMapObjeto eTipo, VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const
{
    AddItems<VCIdentificadorTotal>(lista, bNinguno, QVariant::fromValue(VCIdentificadorRef()),
                                   [&](ListaObjetos &objetos) { GetAllObjetos(eTipo, tabla, objetos); });
}

void VCMapCaja::GetAllObjetosPuntoInsercion(EMITipoMapObjeto eTipo, ListaObjetos &objetos) const
{
    // The length before the search marks where the new objects begin. The filter must not touch
    // what the caller had put in the list, whatever its style.
    const int nAntes = objetos.size();
    GetAllObjetos(eTipo, objetos);
    QuitaSinPuntoInsercion(objetos, nAntes);
}

void VCMapCaja::GetAllObjetosPuntoInsercion(EMITipoMapObjeto eTipo, VCIdentificadorRef const &tabla, ListaObjetos &objetos) const
{
    const int nAntes = objetos.size();
    GetAllObjetos(eTipo, tabla, objetos);
    QuitaSinPuntoInsercion(objetos, nAntes);
}

void VCMapCaja::GetAllObjetosPuntoInsercion(EMITipoMapObjeto eTipo, VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const
{
    AddItemsRef(lista, bNinguno, [&](ListaObjetos &objetos) { GetAllObjetosPuntoInsercion(eTipo, tabla, objetos); });
}

void VCMapCaja::GetAllObjetosPuntoInsercionIdTotal(EMITipoMapObjeto eTipo, VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const
{
    AddItems<VCIdentificadorTotal>(lista, bNinguno, QVariant::fromValue(VCIdentificadorRef()),
                                   [&](ListaObjetos &objetos) { GetAllObjetosPuntoInsercion(eTipo, tabla, objetos); });
}

// --- By origin and destination of the data ----------------------------------------------------------------------------------

void VCMapCaja::GetAllObjetosSegunOrigen(EMITipoMapObjeto eTipo, EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, ListaObjetos &objetos) const
{
    RecogeObjetos(objetos, [&](VCMapCaja const &caja, ListaObjetos &lista) { caja.GetObjetosSegunOrigen(eTipo, eOrigen, tabla, lista); });
}

// Without a kind: each box is asked once for its objects of any kind, so the result follows the
// order of the boxes.
void VCMapCaja::GetAllObjetosSegunOrigen(EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, ListaObjetos &objetos) const
{
    RecogeObjetos(objetos, [&](VCMapCaja const &caja, ListaObjetos &lista) { caja.GetObjetosSegunOrigen(eOrigen, tabla, lista); });
}

void VCMapCaja::GetAllObjetosSegunOrigen(EMITipoMapObjeto eTipo, EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const
{
    AddItemsRef(lista, bNinguno, [&](ListaObjetos &objetos) { GetAllObjetosSegunOrigen(eTipo, eOrigen, tabla, objetos); });
}

void VCMapCaja::GetAllObjetosSegunOrigen(EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const
{
    AddItemsRef(lista, bNinguno, [&](ListaObjetos &objetos) { GetAllObjetosSegunOrigen(eOrigen, tabla, objetos); });
}

// The parameter is called eOrigen as in the searches by origin, but it is handed to
// GetObjetosSegunDestino and so selects by destination.
void VCMapCaja::GetAllObjetosSegunDestino(EMITipoMapObjeto eTipo, EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, ListaObjetos &objetos) const
{
    RecogeObjetos(objetos, [&](VCMapCaja const &caja, ListaObjetos &lista) { caja.GetObjetosSegunDestino(eTipo, eOrigen, tabla, lista); });
}

void VCMapCaja::GetAllObjetosSegunDestino(EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, ListaObjetos &objetos) const
{
    RecogeObjetos(objetos, [&](VCMapCaja const &caja, ListaObjetos &lista) { caja.GetObjetosSegunDestino(eOrigen, tabla, lista); });
}

void VCMapCaja::GetAllObjetosSegunDestino(EMITipoMapObjeto eTipo, EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const
{
    AddItemsRef(lista, bNinguno, [&](ListaObjetos &objetos) { GetAllObjetosSegunDestino(eTipo, eOrigen, tabla, objetos); });
}

void VCMapCaja::GetAllObjetosSegunDestino(EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const
{
    AddItemsRef(lista, bNinguno, [&](ListaObjetos &objetos) { GetAllObjetosSegunDestino(eOrigen, tabla, objetos); });
}

// --- Sets of kinds: one search for each kind, so that the results are grouped by kind ------------------------------------------

static bool EsDisparable(EMITipoMapObjeto eTipo) { return VCMapObjeto::EsDisparable(eTipo); }
static bool EsAparcable(EMITipoMapObjeto eTipo) { return VCMapObjeto::EsAparcable(eTipo); }
// The same set as EsDisparable, less Cesta.
static bool EsManejadorCreable(EMITipoMapObjeto eTipo) { return EsDisparable(eTipo) && eTipo != EMITipoMapObjeto::Cesta; }

// Calls recoge for each kind that passes the filter, in the order of the enumeration's values. It
// relies on the kinds being numbered from 0 to NumeroTiposMapObjeto - 1.
template <typename Recoge>
static void CadaTipo(bool (*filtro)(EMITipoMapObjeto), Recoge recoge)
{
    for (int i = 0; i < NumeroTiposMapObjeto; i++)
        if (filtro(EMITipoMapObjeto(i)))
            recoge(EMITipoMapObjeto(i));
}

// Defines three members for a set of kinds: the objects, the choices and the total identifiers.
// The last two build on the first, so the filter is applied in one place. Each kind walks the
// whole inheritance again: all boxes give their objects of one kind before the next kind begins.
#define ZELT_CONJUNTO(conjunto, filtro) \
    void VCMapCaja::GetAllObjetos##conjunto(ListaObjetos &objetos) const \
    { \
        CadaTipo(filtro, [&](EMITipoMapObjeto eTipo) { GetAllObjetos(eTipo, objetos); }); \
    } \
    void VCMapCaja::GetAllObjetos##conjunto(VCEnumList &lista, bool bNinguno) const \
    { \
        AddItems<VCIdentificadorTotal>(lista, bNinguno, QVariant::fromValue(VCIdentificadorTotal()), \
                                       [&](ListaObjetos &objetos) { GetAllObjetos##conjunto(objetos); }); \
    } \
    void VCMapCaja::GetAllIDObjetos##conjunto(QList<VCIdentificadorTotal> &ids) const \
    { \
        ListaObjetos objetos; \
        GetAllObjetos##conjunto(objetos); \
        AddIdsTotales(ids, objetos); \
    }
// This line, for example, defines both forms of GetAllObjetosDisparables, and
// GetAllIDObjetosDisparables. A new set needs its filter above and the matching declarations in
// the class.
ZELT_CONJUNTO(Disparables, EsDisparable)
ZELT_CONJUNTO(ManejadorCreable, EsManejadorCreable)
ZELT_CONJUNTO(Aparcables, EsAparcable)
#undef ZELT_CONJUNTO

#define ZELT_CONJUNTO_ORIGEN(conjunto, filtro) \
    void VCMapCaja::GetAllObjetos##conjunto##SegunOrigen(EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, ListaObjetos &objetos) const \
    { \
        CadaTipo(filtro, [&](EMITipoMapObjeto eTipo) { GetAllObjetosSegunOrigen(eTipo, eOrigen, tabla, objetos); }); \
    } \
    void VCMapCaja::GetAllObjetos##conjunto##SegunOrigen(EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla, VCEnumList &lista, bool bNinguno) const \
    { \
        AddItems<VCIdentificadorTotal>(lista, bNinguno, QVariant::fromValue(VCIdentificadorTotal()), \
                                       [&](ListaObjetos &objetos) { GetAllObjetos##conjunto##SegunOrigen(eOrigen, tabla, objetos); }); \
    }
ZELT_CONJUNTO_ORIGEN(Disparables, EsDisparable)
ZELT_CONJUNTO_ORIGEN(Aparcables, EsAparcable)
#undef ZELT_CONJUNTO_ORIGEN

void VCMapCaja::GetObjetosParaInsertarEn(EMITipoMapObjeto eTipo, VCIdentificadorRef const &punto, ListaObjetos &objetos)
{
    // Looks only in this box, not in those that it inherits from. If there is no Subcaja for the
    // kind, the list is left unchanged.
    if (Subcaja const *pSubcaja = GetSubcaja(eTipo))
        for (VCMapObjeto const *pObjeto : *pSubcaja)
            if (pObjeto->GetSubObjetoInsertarEn(punto))
                objetos.append(pObjeto);
}

// --- Palettes, fonts and languages ----------------------------------------------------------------------------------------------

void VCMapCaja::CargaGestorAllPaletasUid(VCGestorPaletas &gestor) const
{
    // The key is the box's identifier, a colon and the palette's name, so palettes of the same
    // name in two boxes don't replace each other: "Base" in boxes X1 and X2 gives "X1:Base" and
    // "X2:Base".
    RecorreHerencia([&](VCMapCaja const &caja) {
        QMap<QString, QPalette> const &paletas = caja.m_gestorPaletas.m_mapPaletas;
        for (auto it = paletas.begin(); it != paletas.end(); ++it)
            gestor.m_mapPaletas.insert(caja.m_szID + QLatin1Char(':') + it.key(), it.value());
        return true;
    });
}

void VCMapCaja::CargaAllDefinesFontUid(QMap<QString, QFont> &fuentes) const
{
    // Keys are built as for the palettes. An entry that already has the same key in fuentes is
    // replaced.
    RecorreHerencia([&](VCMapCaja const &caja) {
        for (auto it = caja.m_mapDefinesFont.begin(); it != caja.m_mapDefinesFont.end(); ++it)
            fuentes.insert(caja.m_szID + QLatin1Char(':') + it.key(), it.value());
        return true;
    });
}

// Searches this box only. The result points into the map, so it must not be kept once the entry
// may have been removed.
QFont const *VCMapCaja::findDefineFont(QString szNombre) const
{
    const auto it = m_mapDefinesFont.constFind(szNombre);
    return it == m_mapDefinesFont.constEnd() ? nullptr : &*it;
}

bool VCMapCaja::addDefineFont(QString szNombre, QFont const &font)
{
    // A font that is already defined is not replaced. The test comes first, so that a refused call
    // neither asks for the box to be modifiable nor marks it as modified.
    if (szNombre.isEmpty() || m_mapDefinesFont.contains(szNombre))
        return false;
    AseguraModificable();
    m_mapDefinesFont.insert(szNombre, font);
    SetModified();
    return true;
}

bool VCMapCaja::AddIdioma(QLocale const &locale)
{
    // A language is held once. A repeated one returns false and leaves the box unmarked.
    if (m_aIdiomas.contains(locale))
        return false;
    AseguraModificable();
    m_aIdiomas.append(locale);
    SetModified();
    return true;
}

void VCMapCaja::AddIdiomasDefault()
{
    QList<QLocale> idiomas;
    GetIdiomasDefault(idiomas);
    // AddIdioma skips the languages that the box already has, so a second call changes nothing
    // while the defaults are the same.
    for (QLocale const &locale : qAsConst(idiomas))
        AddIdioma(locale);
}

// The "C" locale has no language: Spanish is used instead, as in the program's own texts.
void VCMapCaja::GetIdiomasDefault(QList<QLocale> &idiomas)
{
    idiomas.append(QLocale().language() == QLocale::C ? QLocale(QLocale::Spanish) : QLocale());
}
