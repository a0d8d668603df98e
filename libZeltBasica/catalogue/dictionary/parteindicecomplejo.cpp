#include "parteindicecomplejo.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/reglas.h"

using EModo = EMIModoParteIndice;

static bool IsVisiblePropiedadParteIndiceComplejo(int nPropiedad, VCMapObjeto *pParte)
{
    const EModo eModo = GetModoParteIndiceComplejo(pParte);
    switch (nPropiedad) {
    case 1: return eModo != EModo::Formula;
    case 2: return eModo == EModo::Formula;
    case 3:
    case 5: return eModo != EModo::CampoCompleto;
    case 6:
    case 7: return GetConversionParteIndiceComplejo(pParte) == EMIConversionParteIndice::Numero;
    default: return true;
    }
}

static void GetTablaPropiedadParteIndiceComplejo(int nPropiedad, VCMapObjeto *pParte, VCIdentificadorRef &tabla)
{
    if (EnMascara(nPropiedad, Mascara(1, 2)))
        tabla = GetIDTablaAsociada(pParte);
}

static void GetItemsPropiedadParteIndiceComplejo(int nPropiedad, VCMapObjeto *pParte, VCEnumList &lista)
{
    if (nPropiedad == 5)
        AddItemsConversionParte(GetModoParteIndiceComplejo(pParte), LeeConversionParteIndiceComplejo(pParte), lista);
}

static void AutoCalculaPropiedadParteIndiceComplejo(int nPropiedad, VCMapObjeto *pParte)
{
    if (nPropiedad == 4)
        PonCalculada<EMITipoDeDato::Natural16>(pParte, nPropiedad, GetLongitudRealParteIndiceComplejo(pParte));
}

static VCMapObjeto *GetObjetoPropiedadParteIndiceComplejo(int nPropiedad, VCMapObjeto const *pParte)
{
    return nPropiedad == 1 ? GetMapCampoParteIndiceComplejo(pParte) : GetObjetoPropiedad(nPropiedad, pParte);
}

const VCMapinfo _MapinfoParteIndiceComplejo = {
    .eTipo = EMITipoMapObjeto::ParteIndiceComplejo,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Parte índice complejo"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Partes índice complejo"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "PARTEINDCOM"),
    .szClave = "mo_generico",
    .nMagic = 0x13BF,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasParteIndiceComplejo,
    .nPropiedades = int(std::size(aFilasParteIndiceComplejo)),
    .anPosiciones = anPosicionesParteIndiceComplejo.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadParteIndiceComplejo,
    .GetTablaPropiedad = GetTablaPropiedadParteIndiceComplejo,
    .GetItemsPropiedad = GetItemsPropiedadParteIndiceComplejo,
    .AutoCalculaPropiedad = AutoCalculaPropiedadParteIndiceComplejo,
    .GetObjetoPropiedad = GetObjetoPropiedadParteIndiceComplejo,
};

EMIConversionParteIndice GetConversionParteIndiceComplejo(VCMapObjeto const *pParte)
{
    return GetModoParteIndiceComplejo(pParte) == EModo::CampoCompleto ? EMIConversionParteIndice::Ninguna
                                                                     : LeeConversionParteIndiceComplejo(pParte);
}

int GetLongitudRealParteIndiceComplejo(VCMapObjeto const *pParte)
{
    VCMapObjeto const *pCampo
        = GetModoParteIndiceComplejo(pParte) == EModo::CampoCompleto ? GetMapCampoParteIndiceComplejo(pParte) : nullptr;
    return pCampo ? GetLongitudCampo(pCampo) : LeeLongitudParteIndiceComplejo(pParte);
}

VCMapObjeto *GetMapCampoParteIndiceComplejo(VCMapObjeto const *pParte)
{
    return GetCampoFinalFormula(LeeCampoParteIndiceComplejo(pParte), GetTablaAsociada(pParte));
}

void SetCampoParteIndiceComplejo(VCMapObjeto *pParte, VCFormula const &ruta)
{
    pParte->SetDataPropiedad(1, ruta);
    pParte->SetIdentificadorOnly(VCIdentificadorPrimario(ruta.GetFormula()), true);
}
