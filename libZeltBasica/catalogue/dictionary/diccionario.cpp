/*
 * Creates the fields, indexes, index parts and triggers of a table with their usual properties.
 * Functions for special kinds build on the general ones: they create the object, then set its
 * identifier, names, link and length. Pointer fields to sub-masters also get a field for the
 * parent, and index parts follow the same hierarchy, parents first. CrearEnlace() joins these
 * steps: field, index, parts and, if wanted, the plural links.
 */
#include "diccionario.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/dictionary/tablaestatica.h"
#include <QSet>

// The names are a separate argument because a pointer to a master gets the singular name of the
// table, while other objects get the model's names unchanged.
static void PonNombres(VCMapObjeto *pObjeto, VCMapObjeto const *pModelo, VCStringsMapIdiomas const &nombres)
{
    pObjeto->SetIdentificadorOnly(pModelo->GetIdentificador(), true);
    pObjeto->SetNombres(nombres);
}

// nFila is the property that receives the reference: the callers pass 1 for a static table and 2
// for a master.
static void PonEnlace(VCMapObjeto *pCampo, EMITipoCampoPuntero eEnlace, int nFila, VCMapObjeto const *pEnlazada)
{
    // SetDataPropiedadOnly(): the kind's rules would adapt the incomplete field after the first call.
    pCampo->SetDataPropiedadOnly(FilaCampo::TipoDeEnlace, static_cast<signed char>(eEnlace));
    pCampo->SetDataPropiedadOnly(nFila, pEnlazada->GetFullID());
}

// --- Fields ------------------------------------------------------------------------------------------------------------

VCMapObjeto *CrearCampo(VCMapObjeto *pTabla, EMITipoCampo eTipo)
{
    // The length is the default for the type. Callers that need another one set it afterwards.
    VCMapObjeto *pCampo = pTabla->NewObjeto(EMITipoMapObjeto::Campo);
    SetTipoCampo(pCampo, eTipo);
    SetLongitudCampo(pCampo, GetDefaultLongitudCampo(eTipo));
    return pCampo;
}

VCMapObjeto *CrearCampo(VCMapObjeto *pTabla, EMITipoCampo eTipo, QString const &szNombre)
{
    VCMapObjeto *pCampo = CrearCampo(pTabla, eTipo);
    pCampo->SetIdentificadorOnly(VCIdentificadorPrimario(szNombre), true);
    pCampo->SetNombre(szNombre);
    return pCampo;
}

// The type of object is set after the field has become an Objeto field in CrearCampo().
VCMapObjeto *CrearCampoObjeto(VCMapObjeto *pTabla, EMITipoCampoObjeto eTipo, QString const &szNombre)
{
    VCMapObjeto *pCampo = CrearCampo(pTabla, EMITipoCampo::Objeto, szNombre);
    pCampo->SetDataPropiedad(FilaCampo::TipoDeObjeto, static_cast<signed char>(eTipo));
    return pCampo;
}

VCMapObjeto *CrearCampoPunteroEstatica(VCMapObjeto *pTabla, VCMapObjeto const *pEstatica)
{
    VCMapObjeto *pCampo = pTabla->NewObjeto(EMITipoMapObjeto::Campo);
    PonNombres(pCampo, pEstatica, pEstatica->GetNombres());
    PonEnlace(pCampo, EMITipoCampoPuntero::Estatica, 1, pEstatica);
    // The length is at least 1, even if the static table reports 0, because a length of 0 stands
    // for a field without bytes in the record.
    SetLongitudCampo(pCampo, qMax(1, GetLongitudCodigoTablaEstatica(pEstatica)));
    return pCampo;
}

static VCMapObjeto *CreaPuntero(
    VCMapObjeto *pTabla, VCMapObjeto const *pMaestro, int nPosicion, QSet<VCMapObjeto const *> &vistas)
{
    // Remembers the masters already handled, so that sub-masters that are each other's parents
    // don't cause endless recursion.
    vistas.insert(pMaestro);
    VCMapObjeto *pCampo = pTabla->InsertNewObjeto(EMITipoMapObjeto::Campo, nPosicion);
    PonNombres(pCampo, pMaestro, GetNombreSingularTabla(pMaestro));
    PonEnlace(pCampo, EMITipoCampoPuntero::Maestro, 2, pMaestro);
    AjustaInfoCampoPuntero(pCampo);
    VCMapObjeto const *pPadre = GetTipoTabla(pMaestro) == EMITipoTabla::SubMaestro ? GetMapTablaDatosPadre(pMaestro) : nullptr;
    // The parent's field is inserted at the same position and moves this one back. With position
    // 3, the child is created at 3, then the parent takes 3 and the child becomes 4. A chain of
    // sub-masters thus ends up with the topmost parent first.
    if (pPadre && !vistas.contains(pPadre))
        pCampo->SetDataPropiedad(FilaCampo::CampoPadre, CreaPuntero(pTabla, pPadre, nPosicion, vistas)->GetIdentificador());
    return pCampo;
}

VCMapObjeto *CrearCampoPuntero(VCMapObjeto *pTabla, VCMapObjeto const *pMaestro, int nPosicion)
{
    QSet<VCMapObjeto const *> vistas;
    return CreaPuntero(pTabla, pMaestro, nPosicion < 0 ? NumeroCampos(pTabla) : nPosicion, vistas);
}

// The code of an extension is a pointer to its parent table, because both records share one code.
// Other tables get a numeric field. In both cases the identifier becomes ID, which replaces the
// one taken from the parent.
VCMapObjeto *CrearCampoCodigo(VCMapObjeto *pTabla, EMIModoGenerarClaves eModo)
{
    VCMapObjeto const *pPadre = GetMapTablaDatosPadre(pTabla);
    const EMITipoTabla eTipo = GetTipoTabla(pTabla);
    VCMapObjeto *pCampo = pPadre && eTipo == EMITipoTabla::MaestroExtension ? CrearCampoPuntero(pTabla, pPadre, 0)
                                                                          : CrearCampo(pTabla, EMITipoCampo::Numerico);
    pCampo->SetIdentificadorOnly(VCIdentificadorPrimario("ID"), true);
    // An extension gets no mode for generating codes, since its code comes from the parent's
    // record.
    if (eTipo != EMITipoTabla::MaestroExtension)
        pCampo->SetDataPropiedad(FilaCampo::GenerarClave, static_cast<signed char>(eModo));
    // In a sub-master, the pointer to the parent goes to position 0, before the code, and the code
    // field refers to it as its parent field.
    if (pPadre && eTipo == EMITipoTabla::SubMaestro)
        pCampo->SetDataPropiedad(FilaCampo::CampoPadre, CrearCampoPuntero(pTabla, pPadre, 0)->GetIdentificador());
    return pCampo;
}

VCMapObjeto *CrearCampoNombre(VCMapObjeto *pTabla)
{
    VCMapObjeto *pCampo = CrearCampo(pTabla, EMITipoCampo::Alfa128);
    pCampo->SetIdentificadorOnly(VCIdentificadorPrimario("NAME"), true);
    return pCampo;
}

// --- Indexes -----------------------------------------------------------------------------------------------------------

VCMapObjeto *CrearIndice(VCMapObjeto *pTabla, EMITipoIndice eTipo)
{
    VCMapObjeto *pIndice = pTabla->NewObjeto(EMITipoMapObjeto::Indice);
    SetTipoIndice(pIndice, eTipo);
    return pIndice;
}

static VCMapObjeto *CreaIndice(VCMapObjeto *pTabla, EMITipoIndice eTipo, char const *szID)
{
    VCMapObjeto *pIndice = CrearIndice(pTabla, eTipo);
    pIndice->SetIdentificadorOnly(VCIdentificadorPrimario(szID), true);
    return pIndice;
}

// The length is stored in 16 bits, so nLongitud must not exceed 65535.
static VCMapObjeto *CreaParte(VCMapObjeto *pIndice, EMIModoParteIndice eModo, EMIConversionParteIndice eConversion,
    VCMapObjeto const *pCampo, int nLongitud)
{
    VCMapObjeto *pParte = CrearParteIndice(pIndice, eModo, eConversion);
    SetCampoParte(pParte, pCampo->GetIdentificador());
    pParte->SetDataPropiedad(FilaParteIndice::Longitud, static_cast<unsigned short>(nLongitud));
    return pParte;
}

// The parents of the code field become parts too, so codes of a sub-master are ordered within
// their parent. Without a code field, the index is returned without parts.
VCMapObjeto *CrearIndiceCodigo(VCMapObjeto *pTabla)
{
    VCMapObjeto *pIndice = CreaIndice(pTabla, EMITipoIndice::ClaveUnica, "ID");
    if (VCMapObjeto *pCodigo = GetCampoCodigo(pTabla))
        CrearParteIndiceCampoCompleto(pIndice, pCodigo);
    return pIndice;
}

VCMapObjeto *CrearIndiceNombre(VCMapObjeto *pTabla)
{
    VCMapObjeto *pIndice = CreaIndice(pTabla, EMITipoIndice::AceptaRepetidas, "NAME");
    VCMapObjeto const *pNombre = GetCampoNombre(pTabla);
    if (!pNombre)
        return pIndice;
    // Uses the beginning of the name: 16 characters in an alphabet without case or accents, 12 for Alfa40, 8 for UTF-16.
    static constexpr int anLongitudes[] = {12, 12, 12, 8, 12, 16};
    const EMITipoCampo eTipo = GetTipoCampo(pNombre);
    // These types are converted to Alfa64, which makes the search ignore case and accents. The
    // others are used as they are stored.
    const bool bConvierte = eTipo == EMITipoCampo::Alfa256 || eTipo == EMITipoCampo::Alfa128 || eTipo == EMITipoCampo::AlfaLatin1;
    CreaParte(pIndice, EMIModoParteIndice::CampoPorcion,
        bConvierte ? EMIConversionParteIndice::Alfa64 : EMIConversionParteIndice::Ninguna, pNombre,
        EsCampoAlfabetico(eTipo) ? anLongitudes[int(eTipo)] : GetLongitudCampo(pNombre));
    return pIndice;
}

// Word indexes use the whole name, not just its beginning as CrearIndiceNombre() does. Without a
// name field, the index has no parts.
static VCMapObjeto *CreaIndiceDeNombre(VCMapObjeto *pTabla, EMITipoIndice eTipo, char const *szID)
{
    VCMapObjeto *pIndice = CreaIndice(pTabla, eTipo, szID);
    if (VCMapObjeto const *pNombre = GetCampoNombre(pTabla))
        CreaParte(
            pIndice, EMIModoParteIndice::CampoCompleto, EMIConversionParteIndice::Ninguna, pNombre, GetLongitudCampo(pNombre));
    return pIndice;
}

VCMapObjeto *CrearIndicePalabras(VCMapObjeto *pTabla)
{
    return CreaIndiceDeNombre(pTabla, EMITipoIndice::Palabras, "WORDS");
}

VCMapObjeto *CrearIndiceTrozos(VCMapObjeto *pTabla)
{
    return CreaIndiceDeNombre(pTabla, EMITipoIndice::TrozosDePalabras, "PARTS");
}

// The part has no field or length yet. CreaParte() adds them.
VCMapObjeto *CrearParteIndice(VCMapObjeto *pIndice, EMIModoParteIndice eModo, EMIConversionParteIndice eConversion)
{
    VCMapObjeto *pParte = pIndice->NewObjeto(EMITipoMapObjeto::ParteIndice);
    pParte->SetDataPropiedad(FilaParteIndice::Modo, static_cast<signed char>(eModo));
    pParte->SetDataPropiedad(FilaParteIndice::Conversion, static_cast<signed char>(eConversion));
    return pParte;
}

VCMapObjeto *CrearParteIndiceCampoCompleto(VCMapObjeto *pIndice, VCMapObjeto *pCampo)
{
    VCMapObjeto const *pTabla = pIndice->GetObjetoPadre();
    QList<VCIdentificadorPrimario> campos;
    // The parents must come first and in this order: CrearHistoricosAlIndice() creates a link for
    // a part only if the parts before it are exactly the parents of its field. Parents that the
    // table doesn't have are skipped.
    GetIDCamposAscendientes(pCampo, campos);
    for (VCIdentificadorPrimario const &id : qAsConst(campos)) {
        if (VCMapObjeto const *pPadre = pTabla ? GetCampoByIDPrimario(pTabla, id) : nullptr)
            CreaParte(
                pIndice, EMIModoParteIndice::CampoCompleto, EMIConversionParteIndice::Ninguna, pPadre, GetLongitudCampo(pPadre));
    }
    return CreaParte(
        pIndice, EMIModoParteIndice::CampoCompleto, EMIConversionParteIndice::Ninguna, pCampo, GetLongitudCampo(pCampo));
}

// --- Triggers and links ------------------------------------------------------------------------------------------------

VCMapObjeto *CrearTriggerTabla(VCMapObjeto *pTabla, EMITipoTrigger eTipo)
{
    VCMapObjeto *pTrigger = pTabla->NewObjeto(EMITipoMapObjeto::Trigger);
    PonTipoTrigger(pTrigger, eTipo);
    return pTrigger;
}

VCMapObjeto *CrearEnlace(VCMapObjeto *pMaestro, VCMapObjeto *pTabla, bool bEnlacesPlurales)
{
    VCMapObjeto *pCampo = CrearCampoPuntero(pTabla, pMaestro, -1);
    // The index accepts repeated keys because many records can point to the same master record.
    VCMapObjeto *pIndice = CrearIndice(pTabla, EMITipoIndice::AceptaRepetidas);
    PonNombres(pIndice, pMaestro, pMaestro->GetNombres());
    CrearParteIndiceCampoCompleto(pIndice, pCampo);
    // Must come after the parts have been added, since the plural links are derived from them.
    if (bEnlacesPlurales)
        CrearHistoricosAlIndice(pIndice);
    return pCampo;
}
