/*
 * Describes the index object of the catalogue to the generic map code and answers questions about
 * an index's type, parts and key lengths. The _MapinfoIndice record holds the property table and
 * three callbacks, which decide whether a property is shown, which table it refers to and what its
 * calculated value is. Those callbacks and the functions further down read the type, number of
 * keys and parts from the index object on each call, so nothing is cached here. Key arithmetic
 * goes through helpers that take plain numbers, with part lengths supplied by a lambda.
 */
#include "indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/dictionary/indicecomplejo.h"
#include "catalogue/reglas.h"
#include "model/values/vcenumlist.h"

// The position of a text is the numeric value of its EMITipoIndice, so the order must follow that
// enum. aszIconos in GetMimeSourceIcosIndice is indexed in the same way, so a new type needs an
// entry in both.
static constexpr char const *aszTiposIndice[] = {
    QT_TRANSLATE_NOOP("MapIndiceTipos", "Clave única"), QT_TRANSLATE_NOOP("MapIndiceTipos", "Palabras"),
    QT_TRANSLATE_NOOP("MapIndiceTipos", "Múltiples claves"), QT_TRANSLATE_NOOP("MapIndiceTipos", "Acepta repetidas"),
    QT_TRANSLATE_NOOP("MapIndiceTipos", "Trozos de palabras")
};
const VCTextosEnum _apszMOIndiceTipos("MapIndiceTipos", aszTiposIndice);

static constexpr EMITipoMapObjeto aeHijosIndice[] = {
    EMITipoMapObjeto::ParteIndice
};

static bool IsVisiblePropiedadIndice(int nPropiedad, VCMapObjeto *pIndice)
{
    // The word list applies to Palabras but not to TrozosDePalabras. Properties other than these
    // two are visible for every type.
    return (nPropiedad != FilaIndice::ListaNegra || GetTipoIndice(pIndice) == EMITipoIndice::Palabras)
        && (nPropiedad != FilaIndice::NumeroDeClaves || GetTipoIndice(pIndice) == EMITipoIndice::MultiplesClaves);
}

static void GetTablaPropiedadIndice(int nPropiedad, VCMapObjeto *pIndice, VCIdentificadorRef &tabla)
{
    // For any other property, or an index without a parent, tabla keeps the value the caller gave
    // it.
    if (VCMapObjeto const *pTabla = nPropiedad == FilaIndice::CondicionParaIndexar ? pIndice->GetObjetoPadre() : nullptr)
        pTabla->GetFullID(tabla);
}

static void AutoCalculaPropiedadIndice(int nPropiedad, VCMapObjeto *pIndice)
{
    if (nPropiedad == FilaIndice::NumeroDePartes)
        PonCalculada<EMITipoDeDato::Natural16>(pIndice, nPropiedad, NumeroPartesIndice(pIndice));
    else if (nPropiedad == FilaIndice::LongitudDeLaClave)
        PonCalculada<EMITipoDeDato::Natural16>(pIndice, nPropiedad, GetLongitudClaveIndice(pIndice));
}

const VCMapinfo _MapinfoIndice = {
    .eTipo = EMITipoMapObjeto::Indice,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Índice"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Índices"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "INDICE"),
    .szClave = "mo_indice",
    .nMagic = 0x13A6,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosIndice,
    .nHijos = int(std::size(aeHijosIndice)),
    .aPropiedades = aFilasIndice,
    .nPropiedades = int(std::size(aFilasIndice)),
    .anPosiciones = anPosicionesIndice.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadIndice,
    .GetTablaPropiedad = GetTablaPropiedadIndice,
    .AutoCalculaPropiedad = AutoCalculaPropiedadIndice,
};

QString GetDescripcionTipoIndice(VCMapObjeto const *pIndice)
{
    return _apszMOIndiceTipos.Texto(int(GetTipoIndice(pIndice)));
}

QString TipoIndice_GetDescripcion(int nTipo)
{
    const QString szTexto = _apszMOIndiceTipos.Texto(nTipo);
    // A number without a text gives "?", so the caller gets something to display.
    return szTexto.isEmpty() ? QStringLiteral("?") : szTexto;
}

bool EstaEnListaNegra(VCMapObjeto const *pIndice, QString const &szPalabra)
{
    return LeeListaNegraIndice(pIndice).contains(szPalabra, Qt::CaseInsensitive);
}

// --- Parts and keys ----------------------------------------------------------------------------------------------------

int PartesParaBuscar(EMITipoIndice eTipo, int nPartes, int nClaves)
{
    // With MultiplesClaves the first nClaves parts are alternatives that fill one position of the
    // key. Four parts with three keys give 4 - 3 + 1 = 2 parts to search by. The bounds keep
    // nClaves between 1 and nPartes, and an index without parts gives 0 - 1 + 1 = 0.
    switch (eTipo) {
    case EMITipoIndice::Palabras:
    case EMITipoIndice::TrozosDePalabras: return 1;
    case EMITipoIndice::MultiplesClaves: return nPartes - qBound(1, nClaves, qMax(1, nPartes)) + 1;
    default: return nPartes;
    }
}

int NumeroPartesIndice(VCMapObjeto const *pIndice)
{
    return pIndice->GetNumeroObjetos(EMITipoMapObjeto::ParteIndice);
}

VCMapObjeto *GetParteIndice(VCMapObjeto const *pIndice, int nParte)
{
    return GetHijo(pIndice, EMITipoMapObjeto::ParteIndice, nParte);
}

int PartesRealesParaBuscarIndice(VCMapObjeto const *pIndice)
{
    return PartesParaBuscar(GetTipoIndice(pIndice), NumeroPartesIndice(pIndice), GetNumeroClavesIndice(pIndice));
}

int GetLongitudClaveIndice(VCMapObjeto const *pIndice)
{
    return LongitudClave(GetTipoIndice(pIndice), GetNumeroClavesIndice(pIndice), NumeroPartesIndice(pIndice),
                         [pIndice](int i) { return GetLongitudRealParte(GetParteIndice(pIndice, i)); });
}

int GetParteLongitudClaveIndice(VCMapObjeto const *pIndice, int nPartes)
{
    // nPartes is capped at the number of existing parts, so asking for 5 parts of a 3-part index
    // measures 3.
    return LongitudPartes(GetTipoIndice(pIndice), GetNumeroClavesIndice(pIndice), qMin(nPartes, NumeroPartesIndice(pIndice)),
                          [pIndice](int i) { return GetLongitudRealParte(GetParteIndice(pIndice, i)); });
}

void AddItemsPartesIndice(VCMapObjeto const *pIndice, VCEnumList &lista, int nDesde, bool bUnaClave)
{
    const bool bComplejo = pIndice->GetTipo() == EMITipoMapObjeto::IndiceComplejo;
    const EMITipoMapObjeto eParte = bComplejo ? EMITipoMapObjeto::ParteIndiceComplejo : EMITipoMapObjeto::ParteIndice;
    const EMITipoIndice eTipo = bComplejo ? GetTipoIndiceComplejo(pIndice) : GetTipoIndice(pIndice);
    const int nClaves = bComplejo ? GetNumeroClavesIndiceComplejo(pIndice) : GetNumeroClavesIndice(pIndice);
    // With bUnaClave, only the first alternative of a multiple-key index is listed. For parts A,
    // B, C, D and three keys, the loop from 0 adds A and D. The value 1 leaves no part out.
    const int nAlternativas = bUnaClave && eTipo == EMITipoIndice::MultiplesClaves ? nClaves : 1;
    for (int i = nDesde; VCMapObjeto const *pParte = GetHijo(pIndice, eParte, i); i++) {
        // The item's value is the size of the list so far, not i, so skipped parts leave no gaps.
        // A caller can't use it directly as a part number.
        if (i == 0 || i >= nAlternativas)
            lista.addItem(pParte->GetIdentificador().GetTexto(), lista.m_aValores.size());
    }
}

// --- Icons -------------------------------------------------------------------------------------------------------------

void GetMimeSourceIcosIndice(VCMapObjeto const *pIndice, QString &szIcono)
{
    // Same order as aszTiposIndice, because the index type selects the entry.
    static constexpr char const *aszIconos[] = {"tin_claveunica", "tin_palabras", "tin_multiples", "tin_repetidas", "tin_trozos"};
    PonIconoRecurso(aszIconos, int(GetTipoIndice(pIndice)), szIcono);
}
