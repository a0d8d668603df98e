#include "historico.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcajadatos.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/processes/instruccion.h"
#include "catalogue/reglas.h"
#include "catalogue/dictionary/tabla.h"
#include "model/filaobjeto.h"
#include "model/values/vcenumlist.h"
#include <QSet>

// The identifier of an index means nothing without its table, so this gives the table for the
// Indice property. For other properties, tabla stays unchanged.
static void GetTablaPropiedadHistorico(int nPropiedad, VCMapObjeto *pHistorico, VCIdentificadorRef &tabla)
{
    if (nPropiedad == FilaHistorico::Indice)
        tabla = GetIDTablaHistorico(pHistorico);
}

const VCMapinfo _MapinfoHistorico = {
    .eTipo = EMITipoMapObjeto::Historico,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Enlace plural"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Enlaces plurales"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "HISTORICO"),
    .szClave = "mo_historico",
    .nMagic = 0x13AB,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::Auto,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasHistorico,
    .nPropiedades = int(std::size(aFilasHistorico)),
    .anPosiciones = anPosicionesHistorico.data(),
    .GetTablaPropiedad = GetTablaPropiedadHistorico,
    .GetObjetoPropiedad = GetObjetoPropiedadIdentificador,
};

QString GetIDLegibleTablaHistorico(VCMapObjeto const *pHistorico)
{
    return GetEstibador()->ObtenerIDLegible(GetIDTablaHistorico(pHistorico));
}

// --- Names (VCMapCajaDatos::m_plurales) --------------------------------------------------------------------------------

static QString GetID(VCIdentificadorRef const &id)       // identifier without the box
{
    return id.GetTexto().section(QLatin1Char('@'), 1);
}

static VCMapCajaDatos *GetSuCaja(VCIdentificadorRef const &id)
{
    return GetEstibador()->GetCajaDatos(id.GetTexto().section(QLatin1Char('@'), 0, 0));
}

// Returns the master BASE@CLIENTES for the name BASE@CLIENTES.ORDENES1; null if it isn't loaded.
static VCMapObjeto *GetMaestroDeNombre(QString const &szNombre)
{
    // Drops the part after the last point, which is the name of the link.
    const QString szMaestro = szNombre.section(QLatin1Char('.'), 0, -2);
    VCIdentificadorRef maestro;
    maestro.Componer(szMaestro.section(QLatin1Char('@'), 0, 0), VCIdentificadorPrimario(szMaestro.section(QLatin1Char('@'), 1)));
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, maestro);
}

// An entry has up to three parts: table, index and origin of the field. A fourth part marks a name
// that the link no longer has.
bool EsNombreAnterior(QVariant const &indice) { return indice.toStringList().size() > 3; }

// Keeps the old name as a former one, so that references to it can still be resolved, and enters
// the new name without the mark. The old name no longer counts as saved, otherwise
// GetNombreGuardado() would give it back to the link.
void CambiaNombreHistorico(VCMapCajaDatos &caja, QString const &szAntes, QString const &szAhora)
{
    const QStringList indice = caja.m_plurales.value(szAntes).toStringList().mid(0, 3);
    caja.m_plurales.insert(szAntes, indice + QStringList {QStringLiteral("~")});
    caja.m_pluralesGuardados.remove(szAntes);
    caja.m_plurales.insert(szAhora, indice);
}

static const VCIdentificadorPrimario idSinNombre("HISTORICO~");      // temporary name of a link

// Compares table and index. The origin of the field and the mark of a former name don't matter, so
// a list with just two parts is enough for the comparison.
static bool EsElMismo(QVariant const &indice, QStringList const &otro)
{
    return indice.toStringList().mid(0, 2) == otro.mid(0, 2);
}

// Chooses the name in three steps: an unused name already stored for this link, then the unused
// name of a deleted index that followed the same field, then id with a number added until nobody
// else has it. It changes neither the link nor the stored names. The caller does that.
VCIdentificadorPrimario GetNombreHistorico(VCMapObjeto const *pMaestro, VCIdentificadorRef const &tabla, QStringList const &indice,
                                           VCIdentificadorPrimario id)
{
    const QString szMaestro = pMaestro->GetFullID().GetTexto() + QLatin1Char('.');
    VCMapCajaDatos const *pSuya = GetSuCaja(tabla);
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla);
    // Recognizes an index that replaces another: same table, same origin of the field, and the
    // index in the entry no longer exists in the table. The new link then inherits the old name.
    const auto siguioElCampo = [&](QStringList const &otro) {
        return otro.value(0) == indice.value(0) && otro.value(2) == indice.value(2) && pTabla
            && !pTabla->GetObjeto(EMITipoMapObjeto::Indice, VCIdentificadorPrimario(otro.value(1)));
    };
    bool bTiene = false;                                 // true: the link has a name, but another link uses it now
    VCIdentificadorPrimario vacante;
    QSet<VCIdentificadorPrimario> ajenos, anteriores;
    // Searches all boxes because links from several of them share the names of one master. Boxes
    // that aren't data boxes have no names.
    for (VCMapCaja const *pCaja : GetEstibador()->GetAllCajas()) {
        auto const *pDatos = qobject_cast<VCMapCajaDatos const *>(pCaja);
        const QVariantMap nombres = pDatos ? pDatos->m_plurales : QVariantMap();
        // The map is sorted, so the names of this master are consecutive. The point at the end of
        // szMaestro keeps CLIENTES apart from CLIENTES2.
        for (auto it = nombres.lowerBound(szMaestro); it != nombres.end() && it.key().startsWith(szMaestro); ++it) {
            const VCIdentificadorPrimario dado(it.key().mid(szMaestro.size()));
            if (EsNombreAnterior(*it)) {
                anteriores.insert(dado);
                continue;
            }
            // False while a link of the master has this name, even if that is the link of another
            // box.
            const bool bLibre = !pMaestro->GetObjeto(EMITipoMapObjeto::Historico, dado);
            ajenos.insert(dado);
            if (pCaja == pSuya && EsElMismo(*it, indice)) {
                if (bLibre)
                    return dado;
                bTiene = true;
            } else if (pCaja == pSuya && bLibre && vacante.IsEmpty() && siguioElCampo(it->toStringList())) {
                vacante = dado;
            }
        }
    }
    // A link with a stored name of its own doesn't take over the name of a deleted index, even if
    // its own name is in use at the moment.
    if (!bTiene && !vacante.IsEmpty())
        return vacante;
    const auto llamanAsiAOtro = [&] {                    // true: in its own box another link to this table has the name
        const QList<VCMapObjeto const *> desplazados = GetHistoricosDesplazados(pMaestro, id);
        return std::any_of(desplazados.begin(), desplazados.end(), [&](VCMapObjeto const *pOtro) {
            return pOtro->GetIdentificador() != idSinNombre && GetIDTablaHistorico(pOtro) == tabla
                && GetIndiceHistorico(pOtro).GetTexto() != indice.value(1);
        });
    };
    // Former names may be used again, unless another link to the same table is still known by this
    // name in its box. Names in current entries are avoided even if no link has them now, because
    // they can belong to links that aren't loaded.
    while (ajenos.contains(id) || pMaestro->GetObjeto(EMITipoMapObjeto::Historico, id) || (anteriores.contains(id) && llamanAsiAOtro()))
        id.AddNumerador();
    return id;
}

// Stores the name of a link in its box. Removes the link's other stored names if another box's link has them now,
// except those with which the box was saved.
static void AnotaNombre(VCMapObjeto const *pHistorico, VCMapCajaDatos *pSuya, QStringList const &indice)
{
    // The link must already have its new identifier, because the entry is stored under its full
    // identifier at the end.
    const QString szMaestro = pHistorico->GetObjetoPadre()->GetFullID().GetTexto() + QLatin1Char('.');
    QVariantMap &nombres = pSuya->m_plurales;
    for (auto it = nombres.lowerBound(szMaestro); it != nombres.end() && it.key().startsWith(szMaestro);) {
        VCMapObjeto const *pOtro = EsElMismo(*it, indice) && !EsNombreAnterior(*it) && !pSuya->m_pluralesGuardados.contains(it.key())
            ? pHistorico->GetObjetoPadre()->GetObjeto(EMITipoMapObjeto::Historico, VCIdentificadorPrimario(it.key().mid(szMaestro.size()))) : nullptr;
        // erase() returns the next entry, so the loop goes on correctly. Names that no link has
        // now are kept.
        it = pOtro && GetSuCaja(GetIDTablaHistorico(pOtro)) != pSuya ? nombres.erase(it) : std::next(it);
    }
    nombres.insert(pHistorico->GetFullID().GetTexto(), indice);
}

// Returns the first unused name of the link among those that the box was saved with; empty if there is none.
static VCIdentificadorPrimario GetNombreGuardado(VCMapObjeto const *pMaestro, VCMapCajaDatos const &caja, QStringList const &indice)
{
    const QString szMaestro = pMaestro->GetFullID().GetTexto() + QLatin1Char('.');
    for (auto it = caja.m_plurales.lowerBound(szMaestro); it != caja.m_plurales.end() && it.key().startsWith(szMaestro); ++it) {
        const VCIdentificadorPrimario id(it.key().mid(szMaestro.size()));
        // The name must have been saved for this very link and must not be in use by any link of
        // the master.
        if (EsElMismo(*it, indice) && caja.m_pluralesGuardados.contains(it.key()) && !pMaestro->GetObjeto(EMITipoMapObjeto::Historico, id))
            return id;
    }
    return VCIdentificadorPrimario();
}

// Assigns the names of a master's links again. Names that a box wasn't saved with may change when other boxes are loaded.
static void OrdenaNombres(VCMapObjeto *pMaestro)
{
    struct Enlace
    {
        VCMapObjeto *pHistorico;
        VCMapCajaDatos *pSuya;
        QStringList indice;
        // The rank in which links choose their names: number of inherited boxes, box, table,
        // position of the index. Links of basic boxes come first, and the result doesn't depend on
        // the order in which the boxes were loaded.
        std::tuple<int, QString, QString, int> puesto;
    };
    std::vector<Enlace> enlaces;
    bool bVarias = false;
    QList<VCMapObjeto const *> historicos;
    pMaestro->GetObjetos(EMITipoMapObjeto::Historico, historicos);
    for (VCMapObjeto const *pHistorico : qAsConst(historicos)) {
        VCMapCajaDatos *pSuya = GetSuCaja(GetIDTablaHistorico(pHistorico));
        if (!pSuya || pSuya->IsModified())
            continue;                                    // a box with unsaved changes keeps its names
        QList<VCMapCaja const *> heredadas;
        pSuya->GetAllCajasHeredadas(heredadas);
        // Read now, because the entry may be removed below before the link gets its name.
        const QStringList indice = pSuya->m_plurales.value(pHistorico->GetFullID().GetTexto()).toStringList();
        VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetIDTablaHistorico(pHistorico));
        const int nIndice = pTabla ? pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Indice, GetIndiceHistorico(pHistorico)) : -1;
        enlaces.push_back({const_cast<VCMapObjeto *>(pHistorico), pSuya, indice, {heredadas.size(), pSuya->m_szID, indice.value(0), nIndice}});
        // If all links come from one box, there is no conflict between boxes, and the names stay
        // as they are.
        bVarias = bVarias || pSuya != enlaces.front().pSuya;
    }
    if (!bVarias)
        return;
    std::sort(enlaces.begin(), enlaces.end(), [](Enlace const &a, Enlace const &b) { return a.puesto < b.puesto; });
    for (Enlace const &enlace : enlaces) {
        // The full identifier must be read before the link gets its temporary name, since it is
        // the key of the entry.
        const QString szNombre = enlace.pHistorico->GetFullID().GetTexto();
        if (!enlace.pSuya->m_pluralesGuardados.contains(szNombre))
            enlace.pSuya->m_plurales.remove(szNombre);
        // All links give up their names before the first one gets a new name. Otherwise a link
        // couldn't take a name that another one is about to leave.
        enlace.pHistorico->SetIdentificadorOnly(idSinNombre, true);
    }
    const auto llama = [](Enlace &enlace, VCIdentificadorPrimario const &id) {
        enlace.pHistorico->SetIdentificadorOnly(id, true);
        // exchange() sets pHistorico to null, which tells the last loop that this link is done.
        AnotaNombre(std::exchange(enlace.pHistorico, nullptr), enlace.pSuya, enlace.indice);
    };
    // Saved names are assigned first, in rank order. The other links choose afterwards, so they
    // can't take a name that was saved for one of these.
    for (Enlace &enlace : enlaces) {
        const VCIdentificadorPrimario id = GetNombreGuardado(pMaestro, *enlace.pSuya, enlace.indice);
        if (!id.IsEmpty())
            llama(enlace, id);
    }
    for (Enlace &enlace : enlaces) {
        // The preferred name is the identifier of the linked table, the first part of the entry.
        if (enlace.pHistorico)
            llama(enlace, GetNombreHistorico(pMaestro, GetIDTablaHistorico(enlace.pHistorico), enlace.indice,
                                             VCIdentificadorPrimario(enlace.indice.value(0))));
    }
}

void OrdenaNombresHistoricos(VCMapCajaDatos const &caja)
{
    // Collects the masters before changing anything, because OrdenaNombres() can change the map
    // that this loop reads. Names whose master isn't loaded give null, which is removed.
    QSet<VCMapObjeto *> maestros;
    for (auto it = caja.m_plurales.begin(); it != caja.m_plurales.end(); ++it)
        maestros.insert(GetMaestroDeNombre(it.key()));
    maestros.remove(nullptr);
    for (VCMapObjeto *pMaestro : qAsConst(maestros))
        OrdenaNombres(pMaestro);
}

// Older programs stored no names. In their boxes most links have the name of their table.
QList<VCMapObjeto const *> GetHistoricosDesplazados(VCMapObjeto const *pMaestro, VCIdentificadorPrimario const &id)
{
    // Returns the links that have this name according to their own box, whatever they are called
    // now. Example: a box stored CLIENTES.ORDENES for its link, but the link is now ORDENES1
    // because another box's link took the name. A search for ORDENES returns it.
    const QString szNombre = pMaestro->GetFullID().GetTexto() + QLatin1Char('.') + id.GetTexto();
    QList<VCMapObjeto const *> historicos;
    pMaestro->GetObjetos(EMITipoMapObjeto::Historico, historicos);
    const auto ajeno = [&](VCMapObjeto const *p) {
        const QString szTabla = GetID(GetIDTablaHistorico(p));
        VCMapCajaDatos const *pSuya = GetSuCaja(GetIDTablaHistorico(p));
        const QVariant indice = pSuya ? pSuya->m_plurales.value(szNombre) : QVariant();
        // An entry decides by table and index, and former names count too. Without an entry, the
        // name must be the identifier of the linked table.
        return indice.isValid() ? !EsElMismo(indice, {szTabla, GetIndiceHistorico(p).GetTexto()}) : szTabla != id.GetTexto();
    };
    historicos.erase(std::remove_if(historicos.begin(), historicos.end(), ajeno), historicos.end());
    return historicos;
}

static bool Alcanza(VCMapCaja const *pCaja, VCMapObjeto const *pHistorico)
{
    const QString szSuya = GetIDTablaHistorico(pHistorico).GetTexto().section(QLatin1Char('@'), 0, 0);
    // Without a box there is no restriction. Otherwise the linked table must be in the box itself
    // or in one that it inherits from, directly or not.
    return !pCaja || pCaja->m_szID == szSuya || pCaja->HeredasDeLaCaja_Recursivo(szSuya);
}

// Returns true if the box, or one that it inherits from, has stored this name for a link to a table of its own. This also
// holds for deleted links, but not if the table was moved to another box.
static bool LlamoAsiAUnoSuyo(VCMapCaja const *pCaja, VCMapObjeto const *pMaestro, VCIdentificadorPrimario const &id)
{
    const QString szNombre = pMaestro->GetFullID().GetTexto() + QLatin1Char('.') + id.GetTexto();
    const QList<VCMapCaja *> cajas = GetEstibador()->GetAllCajas();
    return std::any_of(cajas.begin(), cajas.end(), [&](VCMapCaja const *pOtra) {
        auto const *pDatos = qobject_cast<VCMapCajaDatos const *>(pOtra);
        const QString szTabla = pDatos ? pDatos->m_plurales.value(szNombre).toStringList().value(0) : QString();
        // LlevaNombresHistoricos() puts "~" behind the table when it moves to another box, so
        // these entries don't count. pCaja isn't null here: Alcanza() accepts any link for null,
        // so BuscaHistoricoDesde() returns before it gets to this call.
        return !szTabla.isEmpty() && !szTabla.endsWith(QLatin1Char('~')) && (pOtra == pCaja || pCaja->HeredasDeLaCaja_Recursivo(pOtra->m_szID));
    });
}

// A box can add a link for one of its own tables to a master of another box. Boxes that don't inherit from the first box
// may use this link too. It is returned to them if they reach no other link with this name, unless the name once belonged
// to a link of their own or of a box that they inherit from.
static VCMapObjeto *BuscaHistoricoDesde(VCMapCaja const *pCaja, VCMapObjeto const *pMaestro, VCIdentificadorPrimario const &id)
{
    if (id.IsEmpty())
        return nullptr;
    // The link that has the name now wins if the box reaches it. Otherwise the name is looked up
    // as the other boxes stored it.
    VCMapObjeto *pHistorico = pMaestro->GetObjeto(EMITipoMapObjeto::Historico, id);
    if (pHistorico && Alcanza(pCaja, pHistorico))
        return pHistorico;
    const QList<VCMapObjeto const *> desplazados = GetHistoricosDesplazados(pMaestro, id);
    const auto it = std::find_if(desplazados.begin(), desplazados.end(), [pCaja](VCMapObjeto const *pOtro) { return Alcanza(pCaja, pOtro); });
    if (it != desplazados.end())
        return const_cast<VCMapObjeto *>(*it);
    return pHistorico && !LlamoAsiAUnoSuyo(pCaja, pMaestro, id) ? pHistorico : nullptr;
}

// The name is resolved for the box of pQuien. Without pQuien, links of all boxes can be found.
VCMapObjeto *BuscaHistorico(VCMapObjeto const *pMaestro, VCIdentificadorPrimario const &id, VCMapObjeto const *pQuien)
{
    return BuscaHistoricoDesde(pQuien ? pQuien->GetCaja() : nullptr, pMaestro, id);
}

// Translates a name that pQuien uses into the current name of the link. If the master is null or
// no link is found, id is returned unchanged, unless another link has this name now.
VCIdentificadorPrimario GetIDActualHistorico(VCMapObjeto const *pMaestro, VCIdentificadorPrimario const &id, VCMapObjeto const *pQuien)
{
    VCMapObjeto const *pHistorico = pMaestro ? BuscaHistorico(pMaestro, id, pQuien) : nullptr;
    if (pHistorico)
        return pHistorico->GetIdentificador();
    return pMaestro && pMaestro->GetObjeto(EMITipoMapObjeto::Historico, id) ? VCIdentificadorPrimario() : id;    // empty: now another link's name
}

// Adapts the instructions that load plural links after they were copied from the box origen.
// pCopia must already be in its new place, because its own box decides what a name means there.
// Subobjects are handled recursively.
void TraeNombresHistoricos(VCMapObjeto *pCopia, VCMapCaja const &origen)
{
    if (pCopia->GetTipo() == EMITipoMapObjeto::Instruccion && GetComandoInstruccion(pCopia) == EMIComandoInstruccion::CargarHistorico) {
        VCIdentificadorRef tabla;
        pCopia->GetTablaPropiedad(1, tabla);
        const VCIdentificadorPrimario id(GetParamInstruccion(pCopia, 1));
        VCMapObjeto const *pMaestro = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla);
        VCMapObjeto const *pSuyo = pMaestro ? BuscaHistoricoDesde(&origen, pMaestro, id) : nullptr;
        // The name changes only if it would lead to another link, or to none, in the new box. The
        // replacement is chosen for the copy.
        if (pSuyo && BuscaHistorico(pMaestro, id, pCopia) != pSuyo)
            SetParamInstruccion(pCopia, 1, GetNombreHistoricoPara(pSuyo, pCopia).GetTexto());
    }
    RecorreHijos(pCopia, [&origen](VCMapObjeto *pHija) { TraeNombresHistoricos(pHija, origen); });
}

// Returns true if a box that inherits from caja has a link with this name to another table.
static bool EsNombreDeHeredera(VCMapObjeto const *pMaestro, VCIdentificadorPrimario const &id, VCMapCaja const &caja, VCIdentificadorRef const &tabla)
{
    QList<VCMapObjeto const *> enlaces = GetHistoricosDesplazados(pMaestro, id);
    if (VCMapObjeto const *pHistorico = pMaestro->GetObjeto(EMITipoMapObjeto::Historico, id))
        enlaces.append(pHistorico);
    return std::any_of(enlaces.begin(), enlaces.end(), [&](VCMapObjeto const *pEnlace) {
        VCMapCajaDatos const *pSuya = GetSuCaja(GetIDTablaHistorico(pEnlace));
        // Links to the same table through another index don't count, because the table itself is
        // compared.
        return GetIDTablaHistorico(pEnlace) != tabla && pSuya && pSuya->HeredasDeLaCaja_Recursivo(caja.m_szID);
    });
}

// Returns a name by which pQuien can refer to the link. Saved names are tried first because they
// don't change when other boxes are loaded. If none leads to this link, the current name is
// returned, which pQuien possibly can't use either, so callers may have to check it as
// AddItemsHistoricos() does.
VCIdentificadorPrimario GetNombreHistoricoPara(VCMapObjeto const *pHistorico, VCMapObjeto const *pQuien)
{
    VCMapObjeto const *pMaestro = pHistorico->GetObjetoPadre();
    VCMapCajaDatos const *pSuya = GetSuCaja(GetIDTablaHistorico(pHistorico));
    const QString szMaestro = pMaestro->GetFullID().GetTexto() + QLatin1Char('.');
    const QStringList indice {GetID(GetIDTablaHistorico(pHistorico)), GetIndiceHistorico(pHistorico).GetTexto()};
    const QVariantMap nombres = pSuya ? pSuya->m_plurales : QVariantMap();
    QStringList aszNombres;
    for (auto it = nombres.lowerBound(szMaestro); it != nombres.end() && it.key().startsWith(szMaestro); ++it) {
        if (EsElMismo(*it, indice) && pSuya->m_pluralesGuardados.contains(it.key()))
            aszNombres.append(it.key().mid(szMaestro.size()));
    }
    // Without a saved name, the link is known by the identifier of its table, as in boxes without
    // stored names.
    if (aszNombres.isEmpty())
        aszNombres.append(indice.first());
    for (QString const &szNombre : qAsConst(aszNombres)) {
        if (BuscaHistorico(pMaestro, VCIdentificadorPrimario(szNombre), pQuien) == pHistorico)
            return VCIdentificadorPrimario(szNombre);
    }
    return pHistorico->GetIdentificador();
}

// Offers the links of a master that pQuien can refer to, by the name that works for it. A null
// master adds nothing.
void AddItemsHistoricos(VCMapObjeto const *pMaestro, VCMapObjeto const *pQuien, VCEnumList &lista)
{
    QList<VCMapObjeto const *> historicos;
    if (pMaestro)
        pMaestro->GetObjetos(EMITipoMapObjeto::Historico, historicos);
    for (VCMapObjeto const *pHistorico : qAsConst(historicos)) {
        const VCIdentificadorPrimario id = GetNombreHistoricoPara(pHistorico, pQuien);
        if (BuscaHistorico(pMaestro, id, pQuien) == pHistorico)            // otherwise pQuien can't refer to it
            lista.addItem(id.GetTexto(), QVariant::fromValue(id));
    }
}

// Renames the links to pTabla whose names are used for other tables in boxes that inherit from
// destino. References to these links are updated too. The table must be in a loaded data box.
void CedeNombresHistoricos(VCMapObjeto const *pTabla, VCMapCaja const &destino)
{
    const VCIdentificadorRef idTabla = pTabla->GetFullID();
    QVariantMap &nombres = GetSuCaja(idTabla)->m_plurales;
    // The loop reads a copy because it removes and inserts entries in the original.
    const QVariantMap suyos = nombres;
    for (auto it = suyos.begin(); it != suyos.end(); ++it) {
        VCMapObjeto *pMaestro = GetMaestroDeNombre(it.key());
        const VCIdentificadorPrimario id(it.key().section(QLatin1Char('.'), -1));
        VCMapObjeto *pHistorico = pMaestro ? pMaestro->GetObjeto(EMITipoMapObjeto::Historico, id) : nullptr;
        if (!pHistorico || GetIDTablaHistorico(pHistorico) != idTabla || !EsNombreDeHeredera(pMaestro, id, destino, idTabla))
            continue;
        // The link still has the name id here, so this name counts as used and the result is a
        // different one.
        const VCIdentificadorPrimario otro = GetNombreHistorico(pMaestro, idTabla, it->toStringList(), id);
        // Must come before the link is renamed, because it needs the old full identifier.
        GetEstibador()->OnChangeIDHistorico(pHistorico->GetFullID(), otro);
        pHistorico->SetIdentificadorOnly(otro, true);
        nombres.remove(it.key());
        nombres.insert(pHistorico->GetFullID().GetTexto(), *it);
    }
}

// Transfers the stored names of a table's links when the table gets another identifier or moves to
// another box. If one of the two boxes isn't a loaded data box, nothing changes.
void LlevaNombresHistoricos(VCIdentificadorRef const &antes, VCIdentificadorRef const &ahora)
{
    VCMapCajaDatos *pDe = GetSuCaja(antes), *pA = GetSuCaja(ahora);
    if (!pDe || !pA)
        return;
    for (QVariant &indice : pA->m_plurales) {
        QStringList partes = indice.toStringList();
        if (pA != pDe && partes.value(0) == GetID(ahora)) {          // the entry is for an earlier table with this identifier
            // With "~", the old entry no longer matches the table that arrives. Otherwise the
            // arriving table would get names that belonged to its predecessor.
            partes[0] += QLatin1Char('~');
            indice = partes;
        }
    }
    const QVariantMap nombres = pDe->m_plurales;
    for (auto it = nombres.begin(); it != nombres.end(); ++it) {
        if (it->toStringList().value(0) != GetID(antes))
            continue;
        VCMapObjeto const *pMaestro = pA != pDe ? GetMaestroDeNombre(it.key()) : nullptr;
        // A name that an heir of the new box uses for another table stays behind. Within one box,
        // or if the master isn't loaded, the name is transferred without this test.
        if (!pMaestro || !EsNombreDeHeredera(pMaestro, VCIdentificadorPrimario(it.key().section(QLatin1Char('.'), -1)), *pA, antes))
            pA->m_plurales.insert(it.key(), QStringList {GetID(ahora)} + it->toStringList().mid(1));
        // For example, ORDENES becomes ORDENES~ in the old box, while the index and the origin of
        // the field stay.
        if (pA != pDe)                                               // a later table with the old identifier must not get these names
            pDe->m_plurales.insert(it.key(), QStringList {GetID(antes) + QLatin1Char('~')} + it->toStringList().mid(1));
    }
}

static void SigueMaestro(VCMapCajaDatos *pCaja, QString const &szAntes, QString const &szAhora)
{
    const QVariantMap nombres = pCaja->m_plurales;
    for (auto it = nombres.begin(); it != nombres.end(); ++it) {
        if (it.key().startsWith(szAntes + QLatin1Char('.')))
            pCaja->m_plurales.insert(szAhora + it.key().mid(szAntes.size()), pCaja->m_plurales.take(it.key()));
    }
}

// Updates the stored names for a renamed index. If another index had the new identifier before it was deleted, its entries
// get a "~" behind the identifier. The "~" is removed when the identifier is unused again.
static void SigueIndice(VCMapCajaDatos *pCaja, QString const &szTabla, QString const &szAntes, QString const &szAhora)
{
    for (QVariant &indice : pCaja->m_plurales) {
        QStringList partes = indice.toStringList();
        const QString szIndice = partes.value(1), szID = szIndice.section(QLatin1Char('~'), 0, 0);
        if (partes.value(0) != szTabla || (szID != szAntes && szID != szAhora))
            continue;
        // When A is renamed to B, the entry A becomes B, A~ becomes A, B becomes B~ and B~ becomes
        // B~~. The number of "~" thus tells how many later indexes have had the identifier.
        partes[1] = szIndice == szAntes ? szAhora : szID == szAntes ? szIndice.chopped(1) : szIndice + QLatin1Char('~');
        indice = partes;
    }
}

// Must be called after the object was renamed: antes is its old full identifier, and the new one
// is read from the object. An index affects only the box of its table. A table can also be the
// master in names stored by other boxes, so all of them are searched.
void SiguenNombresHistoricos(VCIdentificadorRef const &antes, VCMapObjeto const *pRenombrado)
{
    const VCIdentificadorRef ahora = pRenombrado->GetFullID();
    if (pRenombrado->GetTipo() == EMITipoMapObjeto::Indice) {
        const auto parte = [](VCIdentificadorRef const &id, int n) { return GetID(id).section(QLatin1Char('.'), n, n); };
        if (VCMapCajaDatos *pSuya = GetSuCaja(ahora))
            SigueIndice(pSuya, parte(ahora, 0), parte(antes, 1), parte(ahora, 1));
        return;
    }
    LlevaNombresHistoricos(antes, ahora);
    for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas()) {
        if (auto *pDatos = qobject_cast<VCMapCajaDatos *>(pCaja))
            SigueMaestro(pDatos, antes.GetTexto(), ahora.GetTexto());
    }
}

// --- Derivation --------------------------------------------------------------------------------------------------------

static bool TieneHistorico(VCMapObjeto const *pMaestro, VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &indice)
{
    // A table and one of its indexes define a link, so a master has no second one for the same
    // pair.
    VCContenedorMapObjetos::Subcaja const *pHistoricos = pMaestro->GetSubcaja(EMITipoMapObjeto::Historico);
    return pHistoricos && std::any_of(pHistoricos->begin(), pHistoricos->end(), [&](VCMapObjeto const *pHistorico) {
        return GetIDTablaHistorico(pHistorico) == tabla && GetIndiceHistorico(pHistorico) == indice;
    });
}

// Creates a link with the preferred name id. szCampo: the origin of the field that the index follows.
static void CreaHistorico(VCMapObjeto *pMaestro, VCIdentificadorPrimario const &id, VCStringsMapIdiomas const &nombres,
                          VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &indice, QString const &szCampo)
{
    // Makes repeated calls harmless: Hereda() and CrearHistoricosAlIndice() can ask for a link
    // that already exists.
    if (TieneHistorico(pMaestro, tabla, indice))
        return;
    const QStringList suyo {GetID(tabla), indice.GetTexto(), szCampo};
    // The name is chosen before the link is created, so the new object can't get in the way of its
    // own name.
    const VCIdentificadorPrimario nombre = GetNombreHistorico(pMaestro, tabla, suyo, id);
    VCMapObjeto *pHistorico = pMaestro->NewObjetoAuto(EMITipoMapObjeto::Historico);
    pHistorico->SetDataPropiedadOnly(FilaHistorico::TablaEnlazada, tabla);
    pHistorico->SetDataPropiedadOnly(FilaHistorico::Indice, indice);
    pHistorico->SetIdentificadorOnly(nombre, true);
    pHistorico->SetNombres(nombres);
    // Comes after the identifier is set, because AnotaNombre() uses the link's full identifier as
    // the key.
    if (VCMapCajaDatos *pSuya = GetSuCaja(tabla))
        AnotaNombre(pHistorico, pSuya, suyo);
}

// Returns the field's origin. For a field that was never saved, returns a text that no saved field has as origin.
static QString GetOrigenSeguido(VCMapObjeto const *pCampo)
{
    const QString szOrigen = pCampo->GetOrigen();
    // New fields share the same origin until they are saved. The identifier is added so that
    // GetNombreHistorico() doesn't mistake two of them for one field.
    return szOrigen == VCMapObjeto::NuevoOrigen() ? szOrigen + pCampo->GetIdentificador().GetTexto() : szOrigen;
}

// Goes through the parts from the first one and creates a link in the master of each pointer
// field, until a part breaks the hierarchy. An index on CLIENTE and FECHA gives one link, for
// CLIENTE. With PAIS and PROVINCIA, where PAIS is the parent of PROVINCIA, both masters get a
// link.
void CrearHistoricosAlIndice(VCMapObjeto const *pIndice)
{
    const EMITipoIndice eTipo = GetTipoIndice(pIndice);
    VCMapObjeto const *pTabla = pIndice->GetObjetoPadre();
    if (!pTabla || (eTipo != EMITipoIndice::ClaveUnica && eTipo != EMITipoIndice::AceptaRepetidas))
        return;
    const VCIdentificadorRef idTabla = pTabla->GetFullID();
    QList<VCIdentificadorPrimario> anteriores;              // fields of the previous parts
    for (int i = 0; VCMapObjeto *pParte = GetParteIndice(pIndice, i); i++) {
        VCMapObjeto const *pCampo
            = GetModoParteIndice(pParte) == EMIModoParteIndice::CampoCompleto ? GetMapCampoParte(pParte) : nullptr;
        QList<VCIdentificadorPrimario> ascendientes;
        // The parents of the field must be exactly the fields of the previous parts, in the same
        // order. For the first part, both lists must be empty, so a sub-master without its parent
        // before it gets no link.
        if (!pCampo || GetTipoCampoPuntero(pCampo) != EMITipoCampoPuntero::Maestro
            || !GetIDCamposAscendientes(pCampo, ascendientes) || ascendientes != anteriores)
            return;
        anteriores.append(pCampo->GetIdentificador());
        // The part is marked even if the master isn't loaded. In that case there is no link, but
        // the next parts are still examined.
        pParte->m_bHistoricoAuto = true;
        if (VCMapObjeto *pMaestro = GetMapTablaEnlazada(pCampo))
            CreaHistorico(pMaestro, pTabla->GetIdentificador(), pTabla->GetNombres(), idTabla, pIndice->GetIdentificador(),
                          GetOrigenSeguido(pCampo));
    }
}

// Adds a field to a master that points to its extension record. The field has no bytes in the record.
static void CreaPunteroExtension(VCMapObjeto *pPadre, VCMapObjeto const *pExtension)
{
    const VCIdentificadorRef idExtension = pExtension->GetFullID();
    // One field per extension is enough, so nothing is created if the master already points to it.
    for (int i = 0; VCMapObjeto const *pCampo = GetCampo(pPadre, i); i++) {
        if (GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::MaestroExtension && GetIDTablaEnlazada(pCampo) == idExtension)
            return;
    }
    VCMapObjeto *pCampo = pPadre->NewObjetoAuto(EMITipoMapObjeto::Campo);
    pCampo->SetDataPropiedadOnly(FilaCampo::TipoDeEnlace, static_cast<signed char>(EMITipoCampoPuntero::MaestroExtension));
    pCampo->SetDataPropiedadOnly(FilaCampo::TablaEnlazada, idExtension);
    // The length 0 and the virtual type keep the field out of the record. The other record is
    // found by its code, which is the same in both tables.
    pCampo->SetDataPropiedadOnly(FilaCampo::Tipo, static_cast<signed char>(EMITipoCampo::PunteroVirtual));
    pCampo->SetDataPropiedadOnly(FilaCampo::Longitud, static_cast<unsigned short>(0));
    pCampo->SetIdentificadorOnly(pExtension->GetIdentificador(), true);
    pCampo->SetNombres(pExtension->GetNombres());
}

void CrearHistoricosEnLosMaestrosDe(VCMapObjeto const *pTabla)
{
    const bool bExtension = GetTipoTabla(pTabla) == EMITipoTabla::MaestroExtension;
    VCMapObjeto const *pIndiceCodigo = GetIndiceCodigo(pTabla);
    if (VCContenedorMapObjetos::Subcaja const *pIndices = pTabla->GetSubcaja(EMITipoMapObjeto::Indice)) {
        for (VCMapObjeto const *pIndice : *pIndices) {
            // The code of an extension points to its parent, so its code index would give a plural
            // link there. But a parent record has at most one extension record, so the parent gets
            // a pointer field instead.
            if (!bExtension || pIndice != pIndiceCodigo)
                CrearHistoricosAlIndice(pIndice);
        }
    }
    VCMapObjeto *pPadre = bExtension && pIndiceCodigo ? GetMapTablaDatosPadre(pTabla) : nullptr;
    if (pPadre)
        CreaPunteroExtension(pPadre, pTabla);
}

static void Hereda(VCMapObjeto *pTabla, QSet<VCMapObjeto const *> &vistas)
{
    VCMapObjeto *pPadre = GetTipoTabla(pTabla) == EMITipoTabla::MaestroExtension ? GetMapTablaDatosPadre(pTabla) : nullptr;
    vistas.insert(pTabla);
    // The set ends the recursion if extensions refer to each other in a circle.
    if (!pPadre || vistas.contains(pPadre))
        return;
    // The parent must first inherit from its own parent, so that links from higher levels arrive
    // here too.
    Hereda(pPadre, vistas);
    if (VCContenedorMapObjetos::Subcaja const *pHistoricos = pPadre->GetSubcaja(EMITipoMapObjeto::Historico)) {
        for (VCMapObjeto const *pHistorico : *pHistoricos) {
            VCMapCajaDatos const *pSuya = GetSuCaja(GetIDTablaHistorico(pHistorico));
            // The origin of the field isn't in the link itself, only in the entry for the parent's
            // name. It is copied so that the inherited link can also keep its name if the index is
            // replaced.
            const QVariant suyo = pSuya ? pSuya->m_plurales.value(pHistorico->GetFullID().GetTexto()) : QVariant();
            CreaHistorico(pTabla, pHistorico->GetIdentificador(), pHistorico->GetNombres(), GetIDTablaHistorico(pHistorico),
                GetIndiceHistorico(pHistorico), suyo.toStringList().value(2));
        }
    }
}

// Copies the links that the parents have at this moment, so the links from indexes must be created
// first. For tables that aren't extensions, nothing happens.
void HeredarHistoricosTablaExtension(VCMapObjeto *pTabla)
{
    QSet<VCMapObjeto const *> vistas;
    Hereda(pTabla, vistas);
}

// Removes what was derived: the links and the automatic pointers to extensions. The stored names
// aren't changed here, so GetNombreHistorico() can find them when the links are created again.
void LimpiarHistoricos(VCMapObjeto *pTabla)
{
    pTabla->DeleteAllObjetos(EMITipoMapObjeto::Historico);
    // Goes backwards because deleting a field changes the numbers of those behind it.
    for (int i = NumeroCampos(pTabla) - 1; i >= 0; i--) {
        VCMapObjeto *pCampo = GetCampo(pTabla, i);
        if (pCampo->EsObjetoAuto() && GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::MaestroExtension)
            pTabla->DeleteObjeto(pCampo);
    }
}
