#include "parteindicecomplejo.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/reglas.h"

using EModo = EMIModoParteIndice;

static bool IsVisiblePropiedadParteIndiceComplejo(int nPropiedad, VCMapObjeto *pParte)
{
    using F = FilaParteIndiceComplejo;
    const EModo eModo = GetModoParteIndiceComplejo(pParte);
    switch (nPropiedad) {
    case F::Campo: return eModo != EModo::Formula;
    case F::Formula: return eModo == EModo::Formula;
    case F::Longitud:
    case F::Conversion: return eModo != EModo::CampoCompleto;
    case F::Decimales:
    case F::Signo: return GetConversionParteIndiceComplejo(pParte) == EMIConversionParteIndice::Numero;
    default: return true;
    }
}

static void GetTablaPropiedadParteIndiceComplejo(int nPropiedad, VCMapObjeto *pParte, VCIdentificadorRef &tabla)
{
    if (EnMascara(nPropiedad, Mascara(FilaParteIndiceComplejo::Campo, FilaParteIndiceComplejo::Formula)))
        tabla = GetIDTablaAsociada(pParte);
}

static void GetItemsPropiedadParteIndiceComplejo(int nPropiedad, VCMapObjeto *pParte, VCEnumList &lista)
{
    if (nPropiedad == FilaParteIndiceComplejo::Conversion)
        AddItemsConversionParte(GetModoParteIndiceComplejo(pParte), LeeConversionParteIndiceComplejo(pParte), lista);
}

static void AutoCalculaPropiedadParteIndiceComplejo(int nPropiedad, VCMapObjeto *pParte)
{
    if (nPropiedad == FilaParteIndiceComplejo::LongitudReal)
        PonCalculada<EMITipoDeDato::Natural16>(pParte, nPropiedad, GetLongitudRealParteIndiceComplejo(pParte));
}

static VCMapObjeto *GetObjetoPropiedadParteIndiceComplejo(int nPropiedad, VCMapObjeto const *pParte)
{
    return nPropiedad == FilaParteIndiceComplejo::Campo ? GetMapCampoParteIndiceComplejo(pParte) : GetObjetoPropiedad(nPropiedad, pParte);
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
    pParte->SetDataPropiedad(FilaParteIndiceComplejo::Campo, ruta);
    pParte->SetIdentificadorOnly(VCIdentificadorPrimario(ruta.GetFormula()), true);
}
