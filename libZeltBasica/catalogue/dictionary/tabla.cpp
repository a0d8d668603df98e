#include "tabla.h"
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/formatotabla.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/reglas.h"
#include "catalogue/dictionary/tablaestatica.h"
#include "catalogue/data/trigger.h"
#include "model/values/vcenumlist.h"

static constexpr char const *aszTiposTabla[] = {
    QT_TRANSLATE_NOOP("MapTablaTipos", "Maestro"), QT_TRANSLATE_NOOP("MapTablaTipos", "Histórico"),
    QT_TRANSLATE_NOOP("MapTablaTipos", "Sub-Maestro"),
    QT_TRANSLATE_NOOP("MapTablaTipos", "Maestro con clave arbolada"),
    QT_TRANSLATE_NOOP("MapTablaTipos", "Maestro de extensión")
};
const VCTextosEnum _apszMOTablaTipos("MapTablaTipos", aszTiposTabla);

static constexpr char const *aszResidencias[] = {
    QT_TRANSLATE_NOOP("MapTablaResidencias", "Disco"), QT_TRANSLATE_NOOP("MapTablaResidencias", "Memoria")
};
const VCTextosEnum _apszMOTablaResidencias("MapTablaResidencias", aszResidencias);

static constexpr EMITipoMapObjeto aeHijosTabla[] = {
    EMITipoMapObjeto::Campo, EMITipoMapObjeto::Indice, EMITipoMapObjeto::Historico,
    EMITipoMapObjeto::Actualizacion, EMITipoMapObjeto::Trigger, EMITipoMapObjeto::Variable,
    EMITipoMapObjeto::TraspasoCampo
};

static bool IsVisiblePropiedadTabla(int nPropiedad, VCMapObjeto *pTabla)
{
    return nPropiedad != FilaTabla::TablaDeDatosPadre
        || EnMascara(int(GetTipoTabla(pTabla)), Mascara(EMITipoTabla::SubMaestro, EMITipoTabla::MaestroExtension));
}

static void GetItemsPropiedadTabla(int nPropiedad, VCMapObjeto *pTabla, VCEnumList &lista)
{
    if (nPropiedad == FilaTabla::TablaDeDatosPadre) {
        AddItemsObjetosCaja(pTabla, EMITipoMapObjeto::Tabla, lista,
                            [pTabla](VCMapObjeto const *pOtra) { return pOtra != pTabla && EsTablaMaestra(pOtra); });
    }
}

static void AutoCalculaPropiedadTabla(int nPropiedad, VCMapObjeto *pTabla)
{
    switch (nPropiedad) {
    case FilaTabla::LongitudDelRegistro: PonCalculada<EMITipoDeDato::Natural32>(pTabla, nPropiedad, GetLongitudRegistro(pTabla)); break;
    case FilaTabla::NumeroDeCampos: PonCalculada<EMITipoDeDato::Natural16>(pTabla, nPropiedad, NumeroCampos(pTabla)); break;
    case FilaTabla::NumeroDeIndices: PonCalculada<EMITipoDeDato::Natural16>(pTabla, nPropiedad, NumeroIndices(pTabla)); break;
    }
}

const VCMapinfo _MapinfoTabla = {
    .eTipo = EMITipoMapObjeto::Tabla,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Tabla"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Tablas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "TABLA"),
    .szClave = "mo_tabla",
    .nMagic = 0x13EC,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeDatos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosTabla,
    .nHijos = int(std::size(aeHijosTabla)),
    .aPropiedades = aFilasTabla,
    .nPropiedades = int(std::size(aFilasTabla)),
    .anPosiciones = anPosicionesTabla.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadTabla,
    .GetItemsPropiedad = GetItemsPropiedadTabla,
    .AutoCalculaPropiedad = AutoCalculaPropiedadTabla,
};

static const VCIdentificadorPrimario idCodigo("ID");
static const VCIdentificadorPrimario idNombre("NAME");

QString GetDescripcionTipoTabla(VCMapObjeto const *pTabla)
{
    return _apszMOTablaTipos.Texto(int(GetTipoTabla(pTabla)));
}

QString GetDescripcionResidenciaTabla(VCMapObjeto const *pTabla)
{
    return _apszMOTablaResidencias.Texto(int(GetResidenciaTabla(pTabla)));
}

bool EsTablaMaestra(VCMapObjeto const *pTabla)
{
    return GetTipoTabla(pTabla) != EMITipoTabla::Historico;
}

VCMapObjeto *GetMapTablaDatosPadre(VCMapObjeto const *pTabla)
{
    VCIdentificadorRef const &idPadre = GetIDTablaDatosPadre(pTabla);
    return idPadre.IsEmpty() ? nullptr : GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, idPadre);
}

// --- Children ----------------------------------------------------------------------------------------------------------

int NumeroCampos(VCMapObjeto const *pTabla) { return pTabla->GetNumeroObjetos(EMITipoMapObjeto::Campo); }
int NumeroIndices(VCMapObjeto const *pTabla) { return pTabla->GetNumeroObjetos(EMITipoMapObjeto::Indice); }
int NumeroHistoricos(VCMapObjeto const *pTabla) { return pTabla->GetNumeroObjetos(EMITipoMapObjeto::Historico); }
int NumeroActualizaciones(VCMapObjeto const *pTabla) { return pTabla->GetNumeroObjetos(EMITipoMapObjeto::Actualizacion); }

VCMapObjeto *GetCampo(VCMapObjeto const *pTabla, int nCampo) { return GetHijo(pTabla, EMITipoMapObjeto::Campo, nCampo); }
VCMapObjeto *GetIndice(VCMapObjeto const *pTabla, int nIndice) { return GetHijo(pTabla, EMITipoMapObjeto::Indice, nIndice); }
VCMapObjeto *GetActualizacion(VCMapObjeto const *pTabla, int n) { return GetHijo(pTabla, EMITipoMapObjeto::Actualizacion, n); }

// --- Record layout -----------------------------------------------------------------------------------------------------

unsigned int GetLongitudRegistro(VCMapObjeto const *pTabla) { return VCFormatoTabla::De(pTabla).m_nLongitud; }
int GetPosBufCampo(VCMapObjeto const *pTabla, int nCampo) { return int(VCFormatoTabla::De(pTabla).GetCampo(nCampo).nPosicion); }
EMITipoCampo GetTipoCampo(VCMapObjeto const *pTabla, int nCampo) { return VCFormatoTabla::De(pTabla).GetCampo(nCampo).eTipo; }
int GetLongitudCampo(VCMapObjeto const *pTabla, int nCampo) { return VCFormatoTabla::De(pTabla).GetCampo(nCampo).nLongitud; }
int GetDecimalesCampo(VCMapObjeto const *pTabla, int nCampo) { return VCFormatoTabla::De(pTabla).GetCampo(nCampo).nDecimales; }
bool GetSignoCampo(VCMapObjeto const *pTabla, int nCampo) { return VCFormatoTabla::De(pTabla).GetCampo(nCampo).bSigno; }

EMITipoCampoPuntero GetTipoCampoPuntero(VCMapObjeto const *pTabla, int nCampo)
{
    return VCFormatoTabla::De(pTabla).GetCampo(nCampo).eTipoPuntero;
}

EMITipoIndice GetTipoIndice(VCMapObjeto const *pTabla, int nIndice)
{
    VCMapObjeto const *pIndice = GetIndice(pTabla, nIndice);
    return pIndice ? GetTipoIndice(pIndice) : EMITipoIndice::ClaveUnica;
}

// --- Finding fields and indexes ----------------------------------------------------------------------------------------

VCMapObjeto *GetCampoByIDPrimario(VCMapObjeto const *pTabla, VCIdentificadorPrimario const &id)
{
    return pTabla->GetObjeto(EMITipoMapObjeto::Campo, id);
}

VCMapObjeto *GetCampoByIDCompuesto(VCMapObjeto const *pTabla, QString const &szRuta, int &nColumna)
{
    return RecorreRutaCampo(pTabla, szRuta, nColumna, nullptr);
}

VCMapObjeto *RecorreRutaCampo(VCMapObjeto const *pTabla, QString const &szRuta, int &nColumna, QList<VCMapObjeto *> *pCampos)
{
    nColumna = 0;
    for (int nDesde = 0; pTabla;) {
        const int nPunto = szRuta.indexOf(QLatin1Char('.'), nDesde);
        VCMapObjeto *pCampo = GetCampoByIDPrimario(pTabla,
            VCIdentificadorPrimario(nPunto < 0 && nDesde == 0 ? szRuta : szRuta.mid(nDesde, nPunto < 0 ? -1 : nPunto - nDesde)));
        if (!pCampo)
            return nullptr;
        if (pCampos)
            pCampos->append(pCampo);
        if (nPunto < 0)
            return pCampo;
        nDesde = nPunto + 1;
        const EMITipoCampoPuntero eEnlace = GetTipoCampoPuntero(pCampo);
        if (eEnlace == EMITipoCampoPuntero::Estatica) {
            const VCIdentificadorPrimario columna(szRuta.mid(nDesde));
            nColumna = columna == GetIdentificadorCampoNombreTablaEstatica() ? 1
                : columna == GetIdentificadorCampoIconoTablaEstatica()       ? 2 : 0;
            return nColumna ? pCampo : nullptr;
        }
        pTabla = eEnlace == EMITipoCampoPuntero::Ninguno ? nullptr : GetMapTablaEnlazada(pCampo);
    }
    return nullptr;
}

int GetNumeroCampoCodigo(VCMapObjeto const *pTabla) { return VCFormatoTabla::De(pTabla).GetNumeroCampo(idCodigo); }
int GetNumeroCampoNombre(VCMapObjeto const *pTabla) { return VCFormatoTabla::De(pTabla).GetNumeroCampo(idNombre); }
VCMapObjeto *GetCampoCodigo(VCMapObjeto const *pTabla) { return GetCampoByIDPrimario(pTabla, idCodigo); }
VCMapObjeto *GetCampoNombre(VCMapObjeto const *pTabla) { return GetCampoByIDPrimario(pTabla, idNombre); }
int GetNumeroIndiceCodigo(VCMapObjeto const *pTabla) { return pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Indice, idCodigo); }
VCMapObjeto *GetIndiceCodigo(VCMapObjeto const *pTabla) { return pTabla->GetObjeto(EMITipoMapObjeto::Indice, idCodigo); }
VCMapObjeto *GetIndiceNombre(VCMapObjeto const *pTabla) { return pTabla->GetObjeto(EMITipoMapObjeto::Indice, idNombre); }

VCMapObjeto *GetIndiceDelCampo(VCMapObjeto const *pTabla, VCIdentificadorPrimario const &campo)
{
    for (int i = 0; VCMapObjeto *pIndice = GetIndice(pTabla, i); i++) {
        VCMapObjeto const *pParte = GetParteIndice(pIndice, 0);
        if (pParte && GetModoParteIndice(pParte) != EMIModoParteIndice::Formula && GetCampoParte(pParte) == campo
            && EnMascara(int(GetTipoIndice(pIndice)),
                Mascara(EMITipoIndice::ClaveUnica, EMITipoIndice::MultiplesClaves, EMITipoIndice::AceptaRepetidas)))
            return pIndice;
    }
    return nullptr;
}

void GetCamposObjetoPorTipo(VCMapObjeto const *pTabla, EMITipoCampoObjeto eTipo, VCEnumList &lista)
{
    AddItemsHijos(pTabla, EMITipoMapObjeto::Campo, lista, false, [eTipo](VCMapObjeto const *pCampo) {
        return GetTipoCampo(pCampo) == EMITipoCampo::Objeto && GetTipoCampoObjeto(pCampo) == eTipo;
    });
}

bool TieneAlgunCampoPunteroMaestroA(VCMapObjeto const *pTabla, VCIdentificadorRef const &maestro)
{
    for (int i = 0; VCMapObjeto const *pCampo = GetCampo(pTabla, i); i++) {
        if (GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Maestro && GetIDTablaEnlazada(pCampo) == maestro)
            return true;
    }
    return false;
}

// --- Triggers and palette ----------------------------------------------------------------------------------------------

VCMapObjeto *GetTriggerTabla(VCMapObjeto const *pTabla, EMITipoTrigger eTipo)
{
    return pTabla->GetObjeto(EMITipoMapObjeto::Trigger, GetIdentificadorTrigger(eTipo));
}

void GetTriggersSinUsarTabla(VCMapObjeto *pTabla, VCEnumList &lista)
{
    for (int i = 0; i < NumeroTiposTrigger; i++) {
        if (!GetTriggerTabla(pTabla, EMITipoTrigger(i)))
            _apszMOTriggerTipos.AddItems(lista, {i});
    }
}

QPalette const *GetPaletaTabla(VCMapObjeto const *pTabla)
{
    VCMapCaja const *pCaja = pTabla->GetCaja();
    return pCaja ? pCaja->m_gestorPaletas.getPaleta(pTabla->GetIdentificador().GetTexto()) : nullptr;
}
