#include "parteindice.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/reglas.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcenumlist.h"

static constexpr char const *aszModosParteIndice[] = {
    QT_TRANSLATE_NOOP("MapParteIndiceModos", "Campo completo"),
    QT_TRANSLATE_NOOP("MapParteIndiceModos", "Campo porción"), QT_TRANSLATE_NOOP("MapParteIndiceModos", "Fórmula")
};
const VCTextosEnum _apszMOParteIndiceModos("MapParteIndiceModos", aszModosParteIndice);

static constexpr char const *aszConversiones[] = {
    QT_TRANSLATE_NOOP("MapParteIndiceConversiones", "Ninguna"),
    QT_TRANSLATE_NOOP("MapParteIndiceConversiones", "Número"),
    QT_TRANSLATE_NOOP("MapParteIndiceConversiones", "Fecha"),
    QT_TRANSLATE_NOOP("MapParteIndiceConversiones", "Hora"),
    QT_TRANSLATE_NOOP("MapParteIndiceConversiones", "Tiempo"),
    QT_TRANSLATE_NOOP("MapParteIndiceConversiones", "Alfa 256"),
    QT_TRANSLATE_NOOP("MapParteIndiceConversiones", "Alfa 128"),
    QT_TRANSLATE_NOOP("MapParteIndiceConversiones", "Alfa 64"),
    QT_TRANSLATE_NOOP("MapParteIndiceConversiones", "Alfa 40")
};
const VCTextosEnum _apszMOParteIndiceConversiones("MapParteIndiceConversiones", aszConversiones);

using EModo = EMIModoParteIndice;

static VCMapObjeto *TablaDeParte(VCMapObjeto const *pParte)
{
    VCMapObjeto const *pIndice = pParte->GetObjetoPadre();
    return pIndice ? pIndice->GetObjetoPadre() : nullptr;
}

static bool IsVisiblePropiedadParteIndice(int nPropiedad, VCMapObjeto *pParte)
{
    using F = FilaParteIndice;
    const EModo eModo = GetModoParteIndice(pParte);
    switch (nPropiedad) {
    case F::Campo: return eModo != EModo::Formula;
    case F::Formula: return eModo == EModo::Formula;
    case F::Longitud:
    case F::Conversion: return eModo != EModo::CampoCompleto;
    case F::Decimales:
    case F::Signo: return GetConversionParteIndice(pParte) == EMIConversionParteIndice::Numero;
    default: return true;
    }
}

static void PostSetPropiedadParteIndice(int, VCMapObjeto *pParte)
{
    VCMapCaja *pCaja = AfectaMapHistorico(pParte) ? pParte->GetCaja() : nullptr;
    if (pCaja)
        emit pCaja->signalMapHistoricoAfectado();
}

static void GetTablaPropiedadParteIndice(int nPropiedad, VCMapObjeto *pParte, VCIdentificadorRef &tabla)
{
    using F = FilaParteIndice;
    if (VCMapObjeto const *pTabla = EnMascara(nPropiedad, Mascara(F::Campo, F::Formula)) ? TablaDeParte(pParte) : nullptr)
        pTabla->GetFullID(tabla);
}

static void GetItemsPropiedadParteIndice(int nPropiedad, VCMapObjeto *pParte, VCEnumList &lista)
{
    if (nPropiedad == FilaParteIndice::Campo) {
        AddItemsHijos(TablaDeParte(pParte), EMITipoMapObjeto::Campo, lista, false,
                      [](VCMapObjeto const *pCampo) { return EsCampoIndexable(GetTipoCampo(pCampo)); });
    } else if (nPropiedad == FilaParteIndice::Conversion) {
        AddItemsConversionParte(GetModoParteIndice(pParte), LeeConversionParteIndice(pParte), lista);
    }
}

static void AutoCalculaPropiedadParteIndice(int nPropiedad, VCMapObjeto *pParte)
{
    if (nPropiedad == FilaParteIndice::LongitudReal)
        PonCalculada<EMITipoDeDato::Natural16>(pParte, nPropiedad, GetLongitudRealParte(pParte));
}

const VCMapinfo _MapinfoParteIndice = {
    .eTipo = EMITipoMapObjeto::ParteIndice,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Parte índice"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Partes índice"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "1"),
    .szClave = "mo_parteindice",
    .nMagic = 0x13AD,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasParteIndice,
    .nPropiedades = int(std::size(aFilasParteIndice)),
    .anPosiciones = anPosicionesParteIndice.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadParteIndice,
    .PostSetPropiedad = PostSetPropiedadParteIndice,
    .GetTablaPropiedad = GetTablaPropiedadParteIndice,
    .GetItemsPropiedad = GetItemsPropiedadParteIndice,
    .AutoCalculaPropiedad = AutoCalculaPropiedadParteIndice,
    .GetObjetoPropiedad = GetObjetoPropiedadIdentificador,
};

QString GetDescripcionModoParteIndice(VCMapObjeto const *pParte)
{
    return _apszMOParteIndiceModos.Texto(int(GetModoParteIndice(pParte)));
}

EMIConversionParteIndice GetConversionParteIndice(VCMapObjeto const *pParte)
{
    return GetModoParteIndice(pParte) == EModo::CampoCompleto ? EMIConversionParteIndice::Ninguna
                                                              : LeeConversionParteIndice(pParte);
}

int GetLongitudRealParte(VCMapObjeto const *pParte)
{
    VCMapObjeto const *pCampo = GetModoParteIndice(pParte) == EModo::CampoCompleto ? GetMapCampoParte(pParte) : nullptr;
    return pCampo ? GetLongitudCampo(pCampo) : LeeLongitudParteIndice(pParte);
}

VCMapObjeto *GetMapCampoParte(VCMapObjeto const *pParte)
{
    VCMapObjeto const *pTabla = TablaDeParte(pParte);
    return pTabla ? GetCampoByIDPrimario(pTabla, GetCampoParte(pParte)) : nullptr;
}

void SetCampoParte(VCMapObjeto *pParte, VCIdentificadorPrimario const &campo)
{
    pParte->SetDataPropiedad(FilaParteIndice::Campo, campo);
    pParte->SetIdentificadorOnly(campo, true);
}

bool AfectaMapHistorico(VCMapObjeto const *pParte)
{
    return pParte->m_bHistoricoAuto;
}

void AddItemsConversionParte(EMIModoParteIndice eModo, EMIConversionParteIndice eActual, VCEnumList &lista)
{
    using EConversion = EMIConversionParteIndice;
    const quint64 nAlfas = MascaraRango(EConversion::Alfa256, EConversion::Alfa40);
    const quint64 nOfrecidas = eModo == EModo::CampoPorcion ? Mascara(EConversion::Ninguna) | nAlfas
        : eModo == EModo::Formula ? MascaraRango(EConversion::Numero, EConversion::Alfa40) : 0;
    for (int i = 0; i < _apszMOParteIndiceConversiones.nTextos; i++) {
        if (EnMascara(i, nOfrecidas) || i == int(eActual))
            _apszMOParteIndiceConversiones.AddItems(lista, {i});
    }
}
