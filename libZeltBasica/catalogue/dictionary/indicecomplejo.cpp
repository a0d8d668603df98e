#include "indicecomplejo.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/parteindicecomplejo.h"
#include "catalogue/reglas.h"

static constexpr EMITipoMapObjeto aeHijosIndiceComplejo[] = {
    EMITipoMapObjeto::ParteIndiceComplejo
};

static bool IsVisiblePropiedadIndiceComplejo(int nPropiedad, VCMapObjeto *pIndice)
{
    switch (nPropiedad) {
    case FilaIndiceComplejo::ListaNegra: return GetTipoIndiceComplejo(pIndice) == EMITipoIndice::Palabras;
    case FilaIndiceComplejo::NumeroDeClaves: return GetTipoIndiceComplejo(pIndice) == EMITipoIndice::MultiplesClaves;
    case FilaIndiceComplejo::ResolucionDir: return GetTablaPrimariaIndiceComplejo(pIndice) != GetTablaBusquedasIndiceComplejo(pIndice);
    default: return true;
    }
}

static void GetTablaPropiedadIndiceComplejo(int nPropiedad, VCMapObjeto *pIndice, VCIdentificadorRef &tabla)
{
    if (EnMascara(nPropiedad, Mascara(FilaIndiceComplejo::CondicionParaIndexar, FilaIndiceComplejo::ResolucionDir)))
        tabla = GetTablaPrimariaIndiceComplejo(pIndice);
}

static void AutoCalculaPropiedadIndiceComplejo(int nPropiedad, VCMapObjeto *pIndice)
{
    if (nPropiedad == FilaIndiceComplejo::NumeroDePartes)
        PonCalculada<EMITipoDeDato::Natural16>(pIndice, nPropiedad, NumeroPartesIndiceComplejo(pIndice));
    else if (nPropiedad == FilaIndiceComplejo::LongitudDeLaClave)
        PonCalculada<EMITipoDeDato::Natural16>(pIndice, nPropiedad, GetLongitudClaveIndiceComplejo(pIndice));
}

// Version 0 had the first five rows.
static EMITipoDeDato const *GetInfoVersion_MigracionIndiceComplejo(VCMapObjeto const *, unsigned short, int &nFilas)
{
    static constexpr EMITipoDeDato aeVersion0[] = { EMITipoDeDato::Referencia, EMITipoDeDato::Entero8, EMITipoDeDato::Formula,
        EMITipoDeDato::ListaTextos, EMITipoDeDato::Natural8 };
    nFilas = int(std::size(aeVersion0));
    return aeVersion0;
}

const VCMapinfo _MapinfoIndiceComplejo = {
    .eTipo = EMITipoMapObjeto::IndiceComplejo,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Índice complejo"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Índices complejos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "INDICECO"),
    .szClave = "mo_indicecomplejo",
    .nMagic = 0x13BA,
    .nVersion = 1,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeDatos,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosIndiceComplejo,
    .nHijos = int(std::size(aeHijosIndiceComplejo)),
    .aPropiedades = aFilasIndiceComplejo,
    .nPropiedades = int(std::size(aFilasIndiceComplejo)),
    .anPosiciones = anPosicionesIndiceComplejo.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadIndiceComplejo,
    .GetTablaPropiedad = GetTablaPropiedadIndiceComplejo,
    .GetItemsPropiedad = GetItemsReferencia,
    .AutoCalculaPropiedad = AutoCalculaPropiedadIndiceComplejo,
    .GetInfoVersion_Migracion = GetInfoVersion_MigracionIndiceComplejo,
    .Do_Migracion = MigracionSinMover,
};

VCIdentificadorRef const &GetTablaPrimariaIndiceComplejo(VCMapObjeto const *pIndice)
{
    return GetIDTablaAsociada(pIndice);
}

VCMapObjeto *GetCampoResolucionDirIndiceComplejo(VCMapObjeto const *pIndice)
{
    VCMapObjeto *pCampo = GetCampoFinalFormula(LeeResolucionDirIndiceComplejo(pIndice), GetTablaAsociada(pIndice));
    return pCampo && GetTipoCampoPuntero(pCampo) != EMITipoCampoPuntero::Ninguno
        && GetIDTablaEnlazada(pCampo) == GetTablaBusquedasIndiceComplejo(pIndice) ? pCampo : nullptr;
}

int NumeroPartesIndiceComplejo(VCMapObjeto const *pIndice)
{
    return pIndice->GetNumeroObjetos(EMITipoMapObjeto::ParteIndiceComplejo);
}

VCMapObjeto *GetParteIndiceComplejo(VCMapObjeto const *pIndice, int nParte)
{
    return GetHijo(pIndice, EMITipoMapObjeto::ParteIndiceComplejo, nParte);
}

int PartesRealesParaBuscarIndiceComplejo(VCMapObjeto const *pIndice)
{
    return PartesParaBuscar(
        GetTipoIndiceComplejo(pIndice), NumeroPartesIndiceComplejo(pIndice), GetNumeroClavesIndiceComplejo(pIndice));
}

int GetLongitudClaveIndiceComplejo(VCMapObjeto const *pIndice)
{
    return LongitudClave(GetTipoIndiceComplejo(pIndice), GetNumeroClavesIndiceComplejo(pIndice),
        NumeroPartesIndiceComplejo(pIndice),
        [pIndice](int i) { return GetLongitudRealParteIndiceComplejo(GetParteIndiceComplejo(pIndice, i)); });
}
