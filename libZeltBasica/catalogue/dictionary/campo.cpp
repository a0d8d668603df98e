/*
 * Holds the rules for a field of a table: the texts of its enums, which properties are shown,
 * enabled and offered with which values, and what else changes when one is set. The hooks are
 * collected in _MapinfoCampo. PreSetPropiedadCampo() rounds a new length, and
 * PostSetPropiedadCampo() recalculates how the field is stored and has its box adapt other fields.
 * The storage of a link comes from CalculaInfoPuntero(), which the adjusting and the checking
 * function share. Many tests use enum values and property numbers as bits of a mask or as array
 * indexes, so their order matters.
 */
#include "campo.h"
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/formatotabla.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/reglas.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/dictionary/tablaestatica.h"
#include "model/values/vcenumlist.h"
#include <QSet>
#include <cmath>

// The texts stand in the order of EMITipoCampo, because they are looked up by the enum's number; a
// new type needs its text at the same position. The lists below follow their own enums in the same
// way. The context is repeated in each VCTextosEnum, since Qt finds a translation by context and
// source text.
static constexpr char const *aszTiposCampo[] = {
    QT_TRANSLATE_NOOP("MapCampoTipos", "Alfa 256"), QT_TRANSLATE_NOOP("MapCampoTipos", "Alfa 128"),
    QT_TRANSLATE_NOOP("MapCampoTipos", "Alfa 64"), QT_TRANSLATE_NOOP("MapCampoTipos", "Alfa 40"),
    QT_TRANSLATE_NOOP("MapCampoTipos", "Alfa Latin1"), QT_TRANSLATE_NOOP("MapCampoTipos", "Alfa UTF-16"),
    QT_TRANSLATE_NOOP("MapCampoTipos", "Numérico"), QT_TRANSLATE_NOOP("MapCampoTipos", "Fecha"),
    QT_TRANSLATE_NOOP("MapCampoTipos", "Hora"), QT_TRANSLATE_NOOP("MapCampoTipos", "Tiempo"),
    QT_TRANSLATE_NOOP("MapCampoTipos", "Booleano"), QT_TRANSLATE_NOOP("MapCampoTipos", "Objeto"),
    QT_TRANSLATE_NOOP("MapCampoTipos", "Fórmula numérica"), QT_TRANSLATE_NOOP("MapCampoTipos", "Fórmula alfabética"),
    QT_TRANSLATE_NOOP("MapCampoTipos", "Fórmula fecha"), QT_TRANSLATE_NOOP("MapCampoTipos", "Fórmula tiempo"),
    QT_TRANSLATE_NOOP("MapCampoTipos", "Fórmula plural"), QT_TRANSLATE_NOOP("MapCampoTipos", "Fórmula dinámica"),
    QT_TRANSLATE_NOOP("MapCampoTipos", "Puntero virtual")
};
const VCTextosEnum _apszMOCampoTipos("MapCampoTipos", aszTiposCampo);

static constexpr char const *aszTiposObjeto[] = {
    QT_TRANSLATE_NOOP("MapCampoTiposObjeto", "Dibujo"), QT_TRANSLATE_NOOP("MapCampoTiposObjeto", "Texto"),
    QT_TRANSLATE_NOOP("MapCampoTiposObjeto", "Texto enriquecido"),
    QT_TRANSLATE_NOOP("MapCampoTiposObjeto", "Binario"), QT_TRANSLATE_NOOP("MapCampoTiposObjeto", "Fórmula")
};
const VCTextosEnum _apszMOCampoTiposObjeto("MapCampoTiposObjeto", aszTiposObjeto);

static constexpr char const *aszTiposPuntero[] = {
    QT_TRANSLATE_NOOP("MapCampoTiposPuntero", "Ninguno"), QT_TRANSLATE_NOOP("MapCampoTiposPuntero", "Maestro"),
    QT_TRANSLATE_NOOP("MapCampoTiposPuntero", "Estática"),
    QT_TRANSLATE_NOOP("MapCampoTiposPuntero", "Indirecto real"),
    QT_TRANSLATE_NOOP("MapCampoTiposPuntero", "Indirecto virtual"),
    QT_TRANSLATE_NOOP("MapCampoTiposPuntero", "Singular de plural por posición"),
    QT_TRANSLATE_NOOP("MapCampoTiposPuntero", "Singular de plural por índice"),
    QT_TRANSLATE_NOOP("MapCampoTiposPuntero", "Hermano contiguo"),
    QT_TRANSLATE_NOOP("MapCampoTiposPuntero", "Maestro extensión")
};
const VCTextosEnum _apszMOCampoTiposPuntero("MapCampoTiposPuntero", aszTiposPuntero);

static constexpr char const *aszModosGenerarClave[] = {
    QT_TRANSLATE_NOOP("MapCampoModosGenerarClave", "No"),
    QT_TRANSLATE_NOOP("MapCampoModosGenerarClave", "Siguiente al último"),
    QT_TRANSLATE_NOOP("MapCampoModosGenerarClave", "Contador en variable")
};
const VCTextosEnum _apszMOCampoModosGenerarClave("MapCampoModosGenerarClave", aszModosGenerarClave);

static constexpr char const *aszModosBuscar[] = {
    QT_TRANSLATE_NOOP("MapCampoModosBuscar", "Igual"), QT_TRANSLATE_NOOP("MapCampoModosBuscar", "Igual o mayor"),
    QT_TRANSLATE_NOOP("MapCampoModosBuscar", "Igual o menor"), QT_TRANSLATE_NOOP("MapCampoModosBuscar", "Mayor"),
    QT_TRANSLATE_NOOP("MapCampoModosBuscar", "Menor"), QT_TRANSLATE_NOOP("MapCampoModosBuscar", "Primero"),
    QT_TRANSLATE_NOOP("MapCampoModosBuscar", "Ultimo")
};
const VCTextosEnum _apszMOCampoModosBuscar("MapCampoModosBuscar", aszModosBuscar);

static constexpr char const *aszDirecciones[] = {
    QT_TRANSLATE_NOOP("MapCampoDireccionesHermano", "Anterior"),
    QT_TRANSLATE_NOOP("MapCampoDireccionesHermano", "Siguiente")
};
const VCTextosEnum _apszMOCampoDireccionesHermano("MapCampoDireccionesHermano", aszDirecciones);

// In bytes, by EMITipoCampo. Only the 12 stored types have a value; the remaining 7, the formulas
// and PunteroVirtual, are zero-initialized because they take no bytes of their own. The values for
// packed types are whole groups already: 35 bytes of Alfa128 are 5 groups of 7.
const int _anDefaultLongitudCampo[NumeroTiposCampo] = {40, 35, 30, 20, 40, 40, 3, 3, 3, 4, 1, 8};

// --- Rules -------------------------------------------------------------------------------------------------------------

using ECampo = EMITipoCampo;
using EEnlace = EMITipoCampoPuntero;

namespace {
// A property is visible if the field's type of link and type are in the first pair of sets, or in the second one.
struct VCVisibleCampo
{
    // Bit n stands for the enum value n, so an enum used here can't have more than 64 values.
    quint64 nEnlaces, nTipos;
    // Zeros here mean that there is no alternative, as no bit can match.
    quint64 nOtrosEnlaces, nOtrosTipos;
};
}
// The range includes both ends. It relies on the stored types being contiguous in the enum, before
// the formulas and PunteroVirtual.
constexpr quint64 nAlmacenados = MascaraRango(ECampo::Alfa256, ECampo::Objeto);
constexpr quint64 nFormulas = MascaraRango(ECampo::FormulaNumerica, ECampo::FormulaDinamica);
constexpr quint64 nNumerico = Mascara(ECampo::Numerico);
// Indexed by property number, so the rows must stand in the order of FilaCampo. Longitud shows the
// use of two pairs: an unlinked field shows it for the types from Alfa256 to Numerico, and a link
// to a static table shows it for any type. A link to a master matches neither pair, because its
// length is copied from the master's code.
constexpr VCVisibleCampo aVisibles[] = {
    /* TipoDeEnlace */          {MascaraTodos, MascaraTodos, 0, 0},
    /* TablaEstaticaEnlazada */ {Mascara(EEnlace::Estatica), MascaraTodos, 0, 0},
    /* TablaEnlazada */         {MascaraRango(EEnlace::Maestro, EEnlace::MaestroExtension) & ~Mascara(EEnlace::Estatica, EEnlace::Hermano), MascaraTodos, 0, 0},
    /* CampoPadre */            {0, 0, 0, 0},                                             // see TieneCampoPadre()
    /* Reservado1 */            {0, 0, 0, 0},
    /* Reservado2 */            {0, 0, 0, 0},
    /* Reservado3 */            {0, 0, 0, 0},
    /* Tipo */                  {MascaraTodos, MascaraTodos, 0, 0},
    /* TipoDeObjeto */          {MascaraTodos, Mascara(ECampo::Objeto), 0, 0},
    /* Formula */               {MascaraTodos, nFormulas, Mascara(EEnlace::SingularPorPosicion), MascaraTodos},
    /* ContenidoInicial */      {MascaraTodos, nAlmacenados, 0, 0},
    /* Longitud */              {Mascara(EEnlace::Ninguno), MascaraRango(ECampo::Alfa256, ECampo::Numerico), Mascara(EEnlace::Estatica), MascaraTodos},
    /* Decimales */             {MascaraTodos, nNumerico | Mascara(ECampo::FormulaNumerica), 0, 0},       // formula: decimals that lists show
    /* Signo */                 {MascaraTodos, nNumerico, 0, 0},
    /* Minimo */                {MascaraTodos, nNumerico, 0, 0},
    /* Maximo */                {MascaraTodos, nNumerico, 0, 0},
    /* GenerarClave */          {MascaraTodos, MascaraRango(ECampo::Alfa256, ECampo::Numerico), 0, 0},         // only for the code field
    /* IndiceHermano */         {Mascara(EEnlace::Hermano), MascaraTodos, 0, 0},
    /* PartesComunes */         {Mascara(EEnlace::Hermano), MascaraTodos, 0, 0},
    /* Direccion */             {Mascara(EEnlace::Hermano), MascaraTodos, 0, 0},
    /* IndiceIndirecto */       {Mascara(EEnlace::IndirectoReal, EEnlace::IndirectoVirtual), MascaraTodos, 0, 0},
    /* EnlacePlural */          {Mascara(EEnlace::SingularPorPosicion, EEnlace::SingularPorIndice), MascaraTodos, 0, 0},
    /* ModoDeBuscar */          {Mascara(EEnlace::SingularPorIndice), MascaraTodos, 0, 0},
    /* Resolucion */            {Mascara(EEnlace::IndirectoReal, EEnlace::IndirectoVirtual, EEnlace::SingularPorIndice), MascaraTodos, 0, 0},
};
// Compares only the number of rows; their order has to be kept by hand.
static_assert(std::size(aVisibles) == std::size(aFilasCampo), "a rule for each row");

static VCMapObjeto *TablaDe(VCMapObjeto const *pCampo)
{
    return pCampo->GetObjetoPadre();
}

static bool EsDeSubMaestro(VCMapObjeto const *pTabla)
{
    return pTabla && GetTipoTabla(pTabla) == EMITipoTabla::SubMaestro;
}

// Returns true if the field can have a parent field: a record of a sub-master is identified by its code and its parent.
static bool TieneCampoPadre(VCMapObjeto const *pCampo)
{
    // The first case is a link to a sub-master, the second the code field of the sub-master
    // itself. If the linked table isn't loaded, EsDeSubMaestro() gets null and the first case is
    // false.
    return (GetTipoCampoPuntero(pCampo) == EEnlace::Maestro && EsDeSubMaestro(GetMapTablaEnlazada(pCampo)))
        || (EsCampoCodigo(pCampo) && EsDeSubMaestro(TablaDe(pCampo)));
}

static bool IsVisiblePropiedadCampo(int nPropiedad, VCMapObjeto *pCampo)
{
    // The number is used as an index below, so it is checked before anything else.
    if (nPropiedad < 0 || nPropiedad >= int(std::size(aVisibles)))
        return false;
    // This depends on the kind of the tables and not only on the field's own enums, so masks can't
    // express it. The zeros in its row are never consulted.
    if (nPropiedad == FilaCampo::CampoPadre)
        return TieneCampoPadre(pCampo);
    // Only excludes the other fields. A code field goes on to the masks, which still demand a type
    // from Alfa256 to Numerico.
    if (nPropiedad == FilaCampo::GenerarClave && !EsCampoCodigo(pCampo))
        return false;
    // Link and type must match within the same pair. With Longitud, a Booleano linked to a static
    // table fails the first pair, which wants no link, and passes the second.
    VCVisibleCampo const &visible = aVisibles[nPropiedad];
    const int nEnlace = int(GetTipoCampoPuntero(pCampo)), nTipo = int(GetTipoCampo(pCampo));
    return (EnMascara(nEnlace, visible.nEnlaces) && EnMascara(nTipo, visible.nTipos))
        || (EnMascara(nEnlace, visible.nOtrosEnlaces) && EnMascara(nTipo, visible.nOtrosTipos));
}

static bool IsEnablePropiedadCampo(int nPropiedad, VCMapObjeto *pCampo)
{
    // The type of a linked field follows from its target and is set by AjustaInfoCampoPuntero(),
    // so it can be edited only while there is no link.
    return nPropiedad != FilaCampo::Tipo || GetTipoCampoPuntero(pCampo) == EEnlace::Ninguno;
}

static bool PreSetPropiedadCampo(int nPropiedad, VCMapObjeto *pCampo, void *pValor)
{
    // The value is changed in place, before it is stored. It is rounded for the type that the
    // field has now, so a new type must be set before its length. With Alfa128, 10 becomes 7 and
    // 11 becomes 14.
    if (nPropiedad == FilaCampo::Longitud) {
        auto &nLongitud = *static_cast<unsigned short *>(pValor);
        nLongitud = quint16(CalculaLongitudCampoAjustada(uint(GetTipoCampo(pCampo)), nLongitud));
    }
    return true;
}

// Turns off the conversion of keys in the indexes of the field. For fields with Unicode texts: the alphabets of converted
// keys have no Chinese characters, for example, so that all Chinese names would have the same key.
static void QuitaConversionDeSusIndices(VCMapObjeto const *pCampo)
{
    constexpr quint16 nLongitudNombre = 16;
    VCMapObjeto const *pTabla = TablaDe(pCampo);
    // Ends at the first position without an index, and at once if the field has no table.
    for (int i = 0; VCMapObjeto const *pIndice = pTabla ? GetIndice(pTabla, i) : nullptr; i++) {
        for (int n = 0; n < NumeroPartesIndice(pIndice); n++) {
            VCMapObjeto *pParte = GetParteIndice(pIndice, n);
            // Parts that have no conversion already are skipped too, so that they keep their
            // length.
            if (GetMapCampoParte(pParte) != pCampo || GetConversionParteIndice(pParte) == EMIConversionParteIndice::Ninguna)
                continue;
            // Conversion and length are changed together, since the old length was meant for
            // converted keys.
            pParte->SetDataPropiedad(FilaParteIndice::Conversion, static_cast<signed char>(EMIConversionParteIndice::Ninguna));
            pParte->SetDataPropiedad(FilaParteIndice::Longitud, nLongitudNombre);
        }
    }
}

static void PostSetPropiedadCampo(int nPropiedad, VCMapObjeto *pCampo)
{
    using F = FilaCampo;
    // The length was valid for the old type and may not be a whole number of groups for the new
    // one: 40 bytes of Alfa256 become 42 when the type changes to Alfa128. Linked fields are left
    // out because their length depends on the target.
    if (nPropiedad == F::Tipo && GetTipoCampoPuntero(pCampo) == EEnlace::Ninguno)
        AjustaLongitudCampo(pCampo);
    if (nPropiedad == F::Tipo && GetTipoCampo(pCampo) == ECampo::AlfaUTF16)
        QuitaConversionDeSusIndices(pCampo);
    // These properties decide which key the field points to, and so its own type and length. It
    // must come before the step at the end, which lets other fields follow this one.
    if (EnMascara(nPropiedad, Mascara(F::TipoDeEnlace, F::TablaEstaticaEnlazada, F::TablaEnlazada, F::CampoPadre, F::IndiceIndirecto)))
        AjustaInfoCampoPuntero(pCampo);
    // The linked table isn't chosen by hand here but taken from the plural link. If that object
    // isn't found, the table stays as it was.
    if (nPropiedad == F::EnlacePlural) {
        if (VCMapObjeto const *pHistorico = pCampo->GetObjetoPropiedad(F::EnlacePlural))
            pCampo->SetDataPropiedad(FilaCampo::TablaEnlazada, GetIDTablaHistorico(pHistorico));
    }
    // Also adapts the fields that point to this one.
    if (EnMascara(nPropiedad,
                  Mascara(F::TipoDeEnlace, F::TablaEnlazada, F::Tipo, F::Longitud, F::Decimales, F::Signo, F::IndiceIndirecto))) {
        // The cast gives null if the field has no box or one of another kind, and nothing more is
        // done then.
        if (auto pCaja = dynamic_cast<VCMapCajaDatos *>(pCampo->GetCaja()))
            pCaja->ArreglaInfoTablas(false);
    }
}

static void GetTablaPropiedadCampo(int nPropiedad, VCMapObjeto *pCampo, VCIdentificadorRef &tabla)
{
    using F = FilaCampo;
    // An indirect index belongs to the linked table, whereas the identifiers of the properties
    // below are looked up in the field's own table. For other properties, or without a table, the
    // caller's value stays untouched.
    if (nPropiedad == F::IndiceIndirecto)
        tabla = GetIDTablaEnlazada(pCampo);
    else if (EnMascara(nPropiedad, Mascara(F::CampoPadre, F::Formula, F::ContenidoInicial, F::IndiceHermano, F::EnlacePlural, F::Resolucion))
             && TablaDe(pCampo))
        TablaDe(pCampo)->GetFullID(tabla);
}

// Lists the parts that have a formula in the index by which the field finds its record.
static void AddItemsResolucion(VCMapObjeto const *pCampo, VCEnumList &lista)
{
    VCMapObjeto const *pTabla = TablaDe(pCampo);
    VCMapObjeto const *pEnlazada = GetMapTablaEnlazada(pCampo);
    // Without both tables the list stays as it came.
    if (!pTabla || !pEnlazada)
        return;
    if (GetTipoCampoPuntero(pCampo) != EEnlace::SingularPorIndice) {
        // The index is searched in the linked table and not in the field's own, since that is
        // where the record is to be found.
        if (VCMapObjeto const *pIndice = pEnlazada->GetObjeto(EMITipoMapObjeto::Indice, GetIDIndicePunteroIndirectoCampo(pCampo)))
            AddItemsPartesIndice(pIndice, lista, 0, true);
        return;
    }
    // With a singular by index, the plural link names the index, which again belongs to the linked
    // table. Without a plural link or its index nothing is added.
    VCMapObjeto const *pHistorico = pCampo->GetObjetoPropiedad(FilaCampo::EnlacePlural);
    VCMapObjeto const *pIndice
        = pHistorico ? pEnlazada->GetObjeto(EMITipoMapObjeto::Indice, GetIndiceHistorico(pHistorico)) : nullptr;
    // The number of parts in the code index of the field's own table is passed on, or 0 if it has
    // no such index.
    VCMapObjeto const *pCodigo = GetIndiceCodigo(pTabla);
    if (pIndice)
        AddItemsPartesIndice(pIndice, lista, pCodigo ? NumeroPartesIndice(pCodigo) : 0);
}

static void GetItemsPropiedadCampo(int nPropiedad, VCMapObjeto *pCampo, VCEnumList &lista)
{
    using F = FilaCampo;
    VCMapObjeto const *pTabla = TablaDe(pCampo);
    const EEnlace eEnlace = GetTipoCampoPuntero(pCampo);
    switch (nPropiedad) {
    case F::TipoDeEnlace:
        // MaestroExtension is offered only if the field has this link already, so that the current
        // value can be shown but not newly chosen.
        for (int i = 0; i < _apszMOCampoTiposPuntero.nTextos; i++) {
            if (i != int(EEnlace::MaestroExtension) || eEnlace == EEnlace::MaestroExtension)
                _apszMOCampoTiposPuntero.AddItems(lista, {i});
        }
        break;
    case F::TablaEstaticaEnlazada:
        GetItemsReferencia(nPropiedad, pCampo, lista);
        break;
    case F::TablaEnlazada:
        // A link to a master accepts only master tables; the other links accept any table. The
        // link type is captured by value, as it was read before the list is built.
        AddItemsObjetosCaja(pCampo, EMITipoMapObjeto::Tabla, lista, [eEnlace](VCMapObjeto const *pOtra) {
            return eEnlace != EEnlace::Maestro || EsTablaMaestra(pOtra);
        });
        break;
    case F::CampoPadre: {
        // An unlinked code field needs the parent of its own table. Otherwise the field is a link,
        // and the parent of the table to which it points is needed.
        VCMapObjeto const *pHija = EsCampoCodigo(pCampo) && eEnlace == EEnlace::Ninguno ? pTabla : GetMapTablaEnlazada(pCampo);
        const VCIdentificadorRef idPadre = pHija ? GetIDTablaDatosPadre(pHija) : VCIdentificadorRef();
        // Gives -1 without a table, so that no position can be lower and nothing qualifies.
        const int nCampo = pTabla ? pTabla->LocalizaObjeto(pCampo) : -1;
        // A candidate must link to the parent table and stand before this field: for a field at
        // position 3, only positions 0 to 2 count. Two fields therefore can't be offered as each
        // other's parent. If the parent table is unknown, its identifier is empty and the list
        // gets no candidates.
        AddItemsHijos(pTabla, EMITipoMapObjeto::Campo, lista, true, [&](VCMapObjeto const *pOtro) {
            return GetTipoCampoPuntero(pOtro) == EEnlace::Maestro && !idPadre.IsEmpty() && GetIDTablaEnlazada(pOtro) == idPadre
                && pTabla->LocalizaObjeto(pOtro) < nCampo;
        });
        break;
    }
    case F::IndiceHermano: AddItemsHijos(pTabla, EMITipoMapObjeto::Indice, lista, false); break;
    // Unlike IndiceHermano, which takes an index of the own table, this needs one of the linked
    // table.
    case F::IndiceIndirecto: AddItemsHijos(GetMapTablaEnlazada(pCampo), EMITipoMapObjeto::Indice, lista, false); break;
    case F::EnlacePlural: AddItemsHistoricos(pTabla, pCampo, lista); break;
    case F::Resolucion: AddItemsResolucion(pCampo, lista); break;
    }
}

// The static functions above are reached through these pointers. Designated initializers must keep
// the order in which the members are declared. aFilasCampo and the number of its rows belong
// together with aVisibles, which is checked above.
const VCMapinfo _MapinfoCampo = {
    .eTipo = EMITipoMapObjeto::Campo,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Campo"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Campos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "CAMPO"),
    .szClave = "mo_campo",
    .nMagic = 0x139C,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasCampo,
    .nPropiedades = int(std::size(aFilasCampo)),
    .anPosiciones = anPosicionesCampo.data(),
    .IsEnablePropiedad = IsEnablePropiedadCampo,
    .IsVisiblePropiedad = IsVisiblePropiedadCampo,
    .PreSetPropiedad = PreSetPropiedadCampo,
    .PostSetPropiedad = PostSetPropiedadCampo,
    .GetTablaPropiedad = GetTablaPropiedadCampo,
    .GetItemsPropiedad = GetItemsPropiedadCampo,
    .GetObjetoPropiedad = GetObjetoPropiedadIdentificador,
};

QString GetDescripcionTipoCampo(VCMapObjeto const *pCampo) { return _apszMOCampoTipos.Texto(int(GetTipoCampo(pCampo))); }
QString GetDescripcionTipoCampoObjeto(VCMapObjeto const *pCampo)
{
    return _apszMOCampoTiposObjeto.Texto(int(GetTipoCampoObjeto(pCampo)));
}
QString GetDescripcionTipoCampoPuntero(VCMapObjeto const *pCampo)
{
    return _apszMOCampoTiposPuntero.Texto(int(GetTipoCampoPuntero(pCampo)));
}

// --- Kinds of field ----------------------------------------------------------------------------------------------------

bool EsCampoAlfabetico(EMITipoCampo eTipo) { return EnMascara(int(eTipo), MascaraRango(ECampo::Alfa256, ECampo::AlfaUTF16)); }
// These are the types with bytes of their own; formulas and virtual pointers have no stored value
// for a key.
bool EsCampoIndexable(EMITipoCampo eTipo) { return EnMascara(int(eTipo), nAlmacenados); }
// Relies on Fecha, Hora and Tiempo being neighbours in the enum.
bool EsCampoDeTiempo(EMITipoCampo eTipo) { return EnMascara(int(eTipo), MascaraRango(ECampo::Fecha, ECampo::Tiempo)); }
bool EsCampoFormula(EMITipoCampo eTipo) { return EnMascara(int(eTipo), nFormulas); }

bool EsCampoDeTextoLlano(VCMapObjeto const *pCampo)
{
    // Null is treated as an alphabetic formula, which fails both tests below. The second test
    // reads the field only if the type is Objeto, so a null pointer is never used.
    const EMITipoCampo eTipo = pCampo ? GetTipoCampo(pCampo) : EMITipoCampo::FormulaAlfabetica;
    return EsCampoAlfabetico(eTipo) || (eTipo == EMITipoCampo::Objeto && GetTipoCampoObjeto(pCampo) == EMITipoCampoObjeto::Texto);
}

bool EsCampoCodigo(VCMapObjeto const *pCampo)
{
    VCMapObjeto const *pTabla = TablaDe(pCampo);
    // The identifier alone isn't enough: a field named ID in a table that isn't a master is an
    // ordinary field. The field itself must not be null.
    return pCampo->GetIdentificador().GetBytes() == "ID" && pTabla && EsTablaMaestra(pTabla);
}

bool EsCampoDeMaestro(VCMapObjeto const *pCampo)
{
    // Takes all links except Ninguno and Estatica. Hermano counts too, although its table isn't a
    // visible property, because it points to a record of the field's own table.
    return EnMascara(int(GetTipoCampoPuntero(pCampo)), MascaraRango(EEnlace::Maestro, EEnlace::MaestroExtension) & ~Mascara(EEnlace::Estatica));
}

bool EsCampoNombre(VCMapObjeto const *pCampo)
{
    // Looks only at the identifier and, unlike EsCampoCodigo(), accepts any table.
    return pCampo->GetIdentificador().GetBytes() == "NAME";
}

// --- Lengths -----------------------------------------------------------------------------------------------------------

int GetDefaultLongitudCampo(EMITipoCampo eTipo)
{
    // Returns 0 for a value outside the enum, and also for formulas and virtual pointers, whose
    // entry is 0.
    return int(eTipo) >= 0 && int(eTipo) < NumeroTiposCampo ? _anDefaultLongitudCampo[int(eTipo)] : 0;
}

unsigned int CalculaLongitudCampoAjustada(unsigned int nTipo, unsigned int nLongitud)
{
    // Number of bytes in a group of characters. The length is rounded to whole groups, at least one.
    static constexpr unsigned int anGrupo[] = {1, 7, 3, 2, 1, 2};
    // The groups stand in the order of the first six types. Seven bytes hold 8 characters of
    // Alfa128, 3 bytes hold 4 of Alfa64, 2 bytes hold 3 of Alfa40, and UTF-16 takes 2 bytes for
    // each unit.
    if (nTipo < std::size(anGrupo)) {
        const unsigned int nGrupo = anGrupo[nTipo];
        // Adding half a group before cutting off the remainder rounds to the nearest group. For
        // Alfa128, 10 + 3 = 13 gives 7, and 11 + 3 = 14 stays 14. A length of 0 would give 0, so
        // the maximum raises it to one group.
        const unsigned int nMedio = nLongitud + nGrupo / 2;
        return qMax(nGrupo, nMedio - nMedio % nGrupo);
    }
    // A number takes from 1 to 10 bytes, without groups.
    if (nTipo == unsigned(ECampo::Numerico))
        return qBound(1u, nLongitud, 10u);
    // The other types have a fixed length, and the one passed in is ignored. A negative type,
    // converted to unsigned, is a huge number and gives 0.
    return nTipo < unsigned(NumeroTiposCampo) ? _anDefaultLongitudCampo[nTipo] : 0;
}

void AjustaLongitudCampo(VCMapObjeto *pCampo)
{
    const EMITipoCampo eTipo = GetTipoCampo(pCampo);
    // Zero means that there is no length yet, as after a virtual pointer. Rounding it would give
    // the smallest possible field, 1 byte for Alfa256, so the default of 40 is used instead.
    const int nLongitud = GetLongitudCampo(pCampo);
    SetLongitudCampo(
        pCampo, nLongitud ? int(CalculaLongitudCampoAjustada(uint(eTipo), nLongitud)) : GetDefaultLongitudCampo(eTipo));
}

int GetLongitudCampoEnMemoria(VCMapObjeto const *pCampo)
{
    return GetCaracteresCampo(GetTipoCampo(pCampo), GetLongitudCampo(pCampo));
}

int GetCaracteresCampo(EMITipoCampo eTipo, int nLongitud)
{
    // Multiplies before it divides, since 8 / 7 alone would be 1 in integers. The default lengths
    // give 35 * 8 / 7 = 40, 30 * 4 / 3 = 40 and 20 * 3 / 2 = 30 characters. A broken group is cut
    // off: 10 bytes of Alfa128 give 11. The remaining types, also those without texts, return the
    // bytes unchanged.
    switch (eTipo) {
    case ECampo::Alfa128: return nLongitud * 8 / 7;
    case ECampo::Alfa64: return nLongitud * 4 / 3;
    case ECampo::Alfa40: return nLongitud * 3 / 2;
    case ECampo::AlfaUTF16: return nLongitud / 2;
    default: return nLongitud;
    }
}

int GetLongitudVisualIdealCampo(VCMapObjeto const *pCampo)
{
    const EMITipoCampo eTipo = GetTipoCampo(pCampo);
    if (EsCampoAlfabetico(eTipo))
        return GetLongitudCampoEnMemoria(pCampo);
    switch (eTipo) {
    case ECampo::Numerico:
        // Counts the decimal digits of the largest number that fits into the bytes, with one place
        // each for the sign and the decimal point. For 3 bytes, 24 * 0.301 = 7.2 gives 7 + 1 = 8
        // digits, as in 16777215; with sign and decimals the result is 10.
        return int(GetLongitudCampo(pCampo) * 8 * std::log10(2.0)) + 1 + (GetSignoCampo(pCampo) ? 1 : 0)
            + (GetDecimalesCampo(pCampo) ? 1 : 0);
    case ECampo::Fecha: return 10;
    case ECampo::Hora: return 8;
    case ECampo::Tiempo: return 19;
    case ECampo::Booleano: return 5;
    case ECampo::Objeto: return 10;
    default: return 15;
    }
}

void GetRangosMinimoMaximoCampo(VCMapObjeto const *pCampo, double &dMinimo, double &dMaximo)
{
    // Limits set in the field take precedence, but only if the maximum is greater than the
    // minimum; two equal values, such as two zeros, count as not set. If there are no such limits
    // and the field isn't numeric, both results stay as the caller initialized them.
    if (GetMaximoCampo(pCampo) > GetMinimoCampo(pCampo)) {
        dMinimo = GetMinimoCampo(pCampo);
        dMaximo = GetMaximoCampo(pCampo);
    } else if (GetTipoCampo(pCampo) == ECampo::Numerico) {
        // One byte has 256 values. With one decimal the unit is 10, so the range is 0 to 25.5
        // without a sign and -12.7 to 12.7 with it. The signed range is symmetric and leaves out
        // the lowest value, -128. Long fields exceed the precision of a double, so their limits
        // are approximate.
        const double dValores = std::pow(256.0, GetLongitudCampo(pCampo));
        const double dUnidad = std::pow(10.0, GetDecimalesCampo(pCampo));
        const bool bSigno = GetSignoCampo(pCampo);
        dMinimo = bSigno ? (1 - dValores / 2) / dUnidad : 0;
        dMaximo = ((bSigno ? dValores / 2 : dValores) - 1) / dUnidad;
    }
}

// --- Links -------------------------------------------------------------------------------------------------------------

VCIdentificadorRef const &GetIDTablaEnlazada(VCMapObjeto const *pCampo)
{
    // The result is a reference and not a copy, so a caller that changes the field or its table
    // meanwhile must copy it first.
    VCIdentificadorRef const &idEnlazada = LeeTablaEnlazadaCampo(pCampo);
    VCMapObjeto const *pTabla = TablaDe(pCampo);
    // Only a link to a sibling without a stored table goes on, as its target is the table that
    // contains it.
    if (!idEnlazada.IsEmpty() || GetTipoCampoPuntero(pCampo) != EEnlace::Hermano || !pTabla)
        return idEnlazada;
    VCMapCaja const *pCaja = pTabla->GetCaja();
    // The derived data remember the box for which they were made. If the table is in a box with
    // another identifier now, they are dropped, so that the next call doesn't return the table's
    // identifier from the old box.
    if (pCaja && VCFormatoTabla::De(pTabla).m_szCaja != pCaja->m_szID)
        pTabla->OlvidaDerivados();
    return VCFormatoTabla::De(pTabla).m_idTabla;
}

VCMapObjeto *GetMapTablaEnlazada(VCMapObjeto const *pCampo)
{
    // The own table is at hand, so it needs no search by identifier.
    if (GetTipoCampoPuntero(pCampo) == EEnlace::Hermano && LeeTablaEnlazadaCampo(pCampo).IsEmpty())
        return TablaDe(pCampo);
    VCIdentificadorRef const &idEnlazada = GetIDTablaEnlazada(pCampo);
    // An empty identifier isn't searched. The result is also null if the table isn't loaded, so
    // callers must check it.
    return idEnlazada.IsEmpty() ? nullptr : GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, idEnlazada);
}

QString GetIDLegibleTablaEnlazada(VCMapObjeto const *pCampo)
{
    return GetEstibador()->ObtenerIDLegible(GetIDTablaEnlazada(pCampo));
}

QString GetIDLegibleTablaEstaticaEnlazada(VCMapObjeto const *pCampo)
{
    return GetEstibador()->ObtenerIDLegible(GetIDTablaEstaticaEnlazada(pCampo));
}

bool GetIDCamposAscendientes(VCMapObjeto const *pCampo, QList<VCIdentificadorPrimario> &ascendientes)
{
    VCMapObjeto const *pTabla = TablaDe(pCampo);
    // Starts with the field itself, so that a field that is its own parent is found in the first
    // round.
    QSet<VCMapObjeto const *> vistos {pCampo};
    while (!GetIDCampoPadre(pCampo).IsEmpty()) {
        pCampo = pTabla ? GetCampoByIDPrimario(pTabla, GetIDCampoPadre(pCampo)) : nullptr;
        // Fails if a parent is missing or if the chain comes back to a field already seen; without
        // this second test the loop wouldn't end. The list then keeps the ancestors found so far.
        if (!pCampo || vistos.contains(pCampo))
            return false;
        vistos.insert(pCampo);
        // Prepending puts the outermost ancestor first: if C has the parent B and B the parent A,
        // C yields A, B. The field itself isn't included, and the list isn't cleared beforehand.
        ascendientes.prepend(pCampo->GetIdentificador());
    }
    return true;
}

namespace {
// How a field is stored. A pointer field must be stored like the key of its target.
struct VCInfoPuntero
{
    EMITipoCampo eTipo;
    int nLongitud;
    int nDecimales;
    bool bSigno;

    bool operator==(VCInfoPuntero const &otra) const
    {
        // All four values must agree, because this decides whether a field is rewritten and
        // whether it passes the check.
        return eTipo == otra.eTipo && nLongitud == otra.nLongitud && nDecimales == otra.nDecimales && bSigno == otra.bSigno;
    }
};
}

static VCInfoPuntero GetInfoPuntero(VCMapObjeto const *pCampo)
{
    // The order is that of the struct's members.
    return {GetTipoCampo(pCampo), GetLongitudCampo(pCampo), GetDecimalesCampo(pCampo), GetSignoCampo(pCampo)};
}

// Name of the Qt property that contains a field's type and length from before it became a link without bytes of its own.
static constexpr char const *pszAntesDeEnlace = "antesDeEnlace";

static void RecuerdaInfo(VCMapObjeto *pCampo)
{
    const VCInfoPuntero info = GetInfoPuntero(pCampo);
    // GetInfoRecordada() reads the values by position, so both must keep the order type, length,
    // decimals, sign.
    pCampo->setProperty(pszAntesDeEnlace, QVariantList {int(info.eTipo), info.nLongitud, info.nDecimales, info.bSigno});
}

static VCInfoPuntero GetInfoRecordada(VCMapObjeto const *pCampo)
{
    const QVariantList antes = pCampo->property(pszAntesDeEnlace).toList();
    // Nothing was remembered, for example because the property was never set on this object. The
    // field then becomes an Alfa256 of 40 bytes.
    if (antes.isEmpty())
        return {ECampo::Alfa256, GetDefaultLongitudCampo(ECampo::Alfa256), 0, false};
    return {ECampo(antes.at(0).toInt()), antes.at(1).toInt(), antes.at(2).toInt(), antes.at(3).toBool()};
}

// Returns how the field must be stored. If the target isn't loaded, returns how it is stored now,
// because a field with data must not lose its type.
static VCInfoPuntero CalculaInfoPuntero(VCMapObjeto const *pCampo)
{
    // Starts from the present state, so a branch that doesn't find its target returns it
    // unchanged.
    VCInfoPuntero info = GetInfoPuntero(pCampo);
    const EEnlace eEnlace = GetTipoCampoPuntero(pCampo);
    if (eEnlace == EEnlace::Maestro) {
        VCMapObjeto const *pMaestro = GetMapTablaEnlazada(pCampo);
        // Copies all four values of the master's code field, since the link holds the same key.
        if (VCMapObjeto const *pCodigo = pMaestro ? GetCampoCodigo(pMaestro) : nullptr)
            info = GetInfoPuntero(pCodigo);
    } else if (eEnlace == EEnlace::Estatica) {
        VCIdentificadorRef const &idEstatica = GetIDTablaEstaticaEnlazada(pCampo);
        if (VCMapObjeto const *pEstatica
            = idEstatica.IsEmpty() ? nullptr : GetEstibador()->GetObjeto(EMITipoMapObjeto::TablaEstatica, idEstatica)) {
            info.eTipo = ECampo::Alfa256;
            // The length only grows: with 40 bytes and codes of 5 it stays 40, and with codes of
            // 50 it becomes 50. A longer length set by the user is therefore kept.
            info.nLongitud = qMax(info.nLongitud, qMax(1, GetLongitudCodigoTablaEstatica(pEstatica)));
        }
    } else if (eEnlace == EEnlace::IndirectoReal) {
        VCMapObjeto const *pTabla = GetMapTablaEnlazada(pCampo);
        if (VCMapObjeto const *pIndice
            = pTabla ? pTabla->GetObjeto(EMITipoMapObjeto::Indice, GetIDIndicePunteroIndirectoCampo(pCampo)) : nullptr) {
            // The field holds the whole key of the index as bytes. AlfaLatin1 has groups of one
            // byte, so the length of the key isn't rounded.
            info.eTipo = ECampo::AlfaLatin1;
            info.nLongitud = qMax(1, GetLongitudClaveIndice(pIndice));
        }
    } else if (EnMascara(int(eEnlace), MascaraRango(EEnlace::IndirectoVirtual, EEnlace::MaestroExtension))) {
        // These links take no bytes in the record. Decimals and sign remain as they are.
        info.eTipo = ECampo::PunteroVirtual;
        info.nLongitud = 0;
    } else if (eEnlace == EEnlace::Ninguno && info.eTipo == ECampo::PunteroVirtual) {
        // The link was removed, but the field still has the type of a virtual pointer; it gets
        // back what RecuerdaInfo() kept.
        info = GetInfoRecordada(pCampo);
    }
    // Rounds only if something has changed. Otherwise a field that already matches would seem
    // different merely because of its rounding.
    if (!(info == GetInfoPuntero(pCampo)))
        info.nLongitud = int(CalculaLongitudCampoAjustada(uint(info.eTipo), uint(info.nLongitud)));      // as its setter does
    return info;
}

void AjustaInfoCampoPuntero(VCMapObjeto *pCampo)
{
    const VCInfoPuntero info = CalculaInfoPuntero(pCampo);
    // Leaves a field that is right already without marking it as modified.
    if (info == GetInfoPuntero(pCampo))
        return;
    pCampo->AseguraModificable();
    // Must come before the new type is written, as the old one would be lost.
    if (info.eTipo == ECampo::PunteroVirtual)
        RecuerdaInfo(pCampo);
    pCampo->SetDataPropiedadOnly(FilaCampo::Tipo, static_cast<signed char>(info.eTipo));       // first: the length depends on it
    pCampo->SetDataPropiedadOnly(FilaCampo::Longitud, static_cast<unsigned short>(info.nLongitud));
    pCampo->SetDataPropiedadOnly(FilaCampo::Decimales, static_cast<unsigned char>(info.nDecimales));
    pCampo->SetDataPropiedadOnly(FilaCampo::Signo, info.bSigno);
    // Marks the field once, after all four values agree with each other.
    pCampo->SetModified();
}

bool IsOKInfoCampoPuntero(VCMapObjeto const *pCampo)
{
    // A link to a static table passes without a comparison. For the other links, a target that
    // isn't loaded also counts as right, because the calculation then returns the present state.
    return GetTipoCampoPuntero(pCampo) == EEnlace::Estatica || CalculaInfoPuntero(pCampo) == GetInfoPuntero(pCampo);
}

// --- Icons -------------------------------------------------------------------------------------------------------------

void GetMimeSourceIcosTipoCampo(EMITipoCampo eTipo, QString &szIcono)
{
    // In the order of EMITipoCampo. The six kinds of formula share one icon.
    static constexpr char const *aszIconos[NumeroTiposCampo] = {
        "tca_alfa256", "tca_alfa128", "tca_alfa64", "tca_alfa40", "tca_latin1", "tca_utf16", "tca_numerico", "tca_fecha",
        "tca_hora", "tca_tiempo", "tca_booleano", "tca_objeto", "tca_formula", "tca_formula", "tca_formula", "tca_formula",
        "tca_formula", "tca_formula", "tca_puntero"
    };
    PonIconoRecurso(aszIconos, int(eTipo), szIcono);
}

void GetMimeSourceIcosTipoCampoPuntero(EMITipoCampoPuntero eEnlace, QString &szIcono)
{
    static constexpr char const *aszIconos[] = {
        "tcp_maestro", "tcp_estatica", "tcp_indirectoreal", "tcp_indirectovirtual", "tcp_singularposicion",
        "tcp_singularindice", "tcp_hermano", "tcp_extension"
    };
    // The icons begin with Maestro, as Ninguno has none; so Maestro, with the value 1, takes
    // position 0.
    PonIconoRecurso(aszIconos, int(eEnlace) - 1, szIcono);
}

void GetMimeSourceIcosCampo(VCMapObjeto const *pCampo, QString &szIcono)
{
    static constexpr char const *aszObjetos[] = {"tco_dibujo", "tco_texto", "tco_textoenriquecido", "tco_binario", "tco_formula"};
    // The order gives the precedence: a code field that is also a link shows the code icon, and a
    // link hides the icon of its type. Only an unlinked field gets as far as the kind of object or
    // the plain type.
    if (EsCampoCodigo(pCampo))
        szIcono = QStringLiteral(":/Resources/tca_codigo.png");
    else if (GetTipoCampoPuntero(pCampo) != EEnlace::Ninguno)
        GetMimeSourceIcosTipoCampoPuntero(GetTipoCampoPuntero(pCampo), szIcono);
    else if (GetTipoCampo(pCampo) == ECampo::Objeto)
        PonIconoRecurso(aszObjetos, int(GetTipoCampoObjeto(pCampo)), szIcono);
    else
        GetMimeSourceIcosTipoCampo(GetTipoCampo(pCampo), szIcono);
}
