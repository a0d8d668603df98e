#include "intercomunicador.h"
#include "catalogue/reglas.h"
#include "model/values/vcenumlist.h"

static constexpr char const *aszTiposIntercomunicador[] = {
    QT_TRANSLATE_NOOP("MapIntercomunicadorTipos", "Servidor"),
    QT_TRANSLATE_NOOP("MapIntercomunicadorTipos", "Cliente")
};
const VCTextosEnum _apszMOIntercomunicadorTipos("MapIntercomunicadorTipos", aszTiposIntercomunicador);

static constexpr EMITipoMapObjeto aeHijosIntercomunicador[] = {
    EMITipoMapObjeto::Instruccion
};

constexpr int NumeroTiposIntercomunicador = 2;

static VCIdentificadorPrimario const &IdentificadorDe(EMITipoIntercomunicador eTipo)
{
    static const VCIdentificadorPrimario aIds[] = {VCIdentificadorPrimario("SERVER"), VCIdentificadorPrimario("CLIENT")};
    return aIds[eTipo == EMITipoIntercomunicador::Cliente];
}

static bool EstaLibre(VCMapObjeto const *pIntercomunicador, EMITipoIntercomunicador eTipo)
{
    VCMapObjeto const *pProtocolo = pIntercomunicador->GetObjetoPadre();
    VCMapObjeto const *pOtro = pProtocolo ? GetIntercomunicadorProtocoloTCP(pProtocolo, eTipo) : nullptr;
    return !pOtro || pOtro == pIntercomunicador;
}

static void OnInitIntercomunicador(VCMapObjeto *pIntercomunicador)
{
    for (int i = 0; i < NumeroTiposIntercomunicador; i++) {
        if (EstaLibre(pIntercomunicador, EMITipoIntercomunicador(i))) {
            pIntercomunicador->SetIdentificadorOnly(IdentificadorDe(EMITipoIntercomunicador(i)), false);
            pIntercomunicador->SetDataPropiedadOnly(FilaIntercomunicador::Tipo, static_cast<signed char>(i));
            return;
        }
    }
}

static VCIdentificadorPrimario const &Parametro(VCMapObjeto const *pIntercomunicador, int n)
{
    return *static_cast<VCIdentificadorPrimario const *>(pIntercomunicador->GetDataPropiedad(n));
}

static bool IsVisiblePropiedadIntercomunicador(int nPropiedad, VCMapObjeto *pIntercomunicador)
{
    return nPropiedad <= FilaIntercomunicador::Parametro1 || !Parametro(pIntercomunicador, nPropiedad - 1).IsEmpty();
}

static bool PreSetPropiedadIntercomunicador(int nPropiedad, VCMapObjeto *pIntercomunicador, void *pValor)
{
    const int nTipo = nPropiedad == FilaIntercomunicador::Tipo ? *static_cast<signed char *>(pValor) : 0;
    return nPropiedad != FilaIntercomunicador::Tipo
        || (nTipo >= 0 && nTipo < NumeroTiposIntercomunicador && EstaLibre(pIntercomunicador, EMITipoIntercomunicador(nTipo)));
}

static void PostSetPropiedadIntercomunicador(int nPropiedad, VCMapObjeto *pIntercomunicador)
{
    if (nPropiedad == FilaIntercomunicador::Tipo)
        pIntercomunicador->SetIdentificadorOnly(IdentificadorDe(LeeTipoIntercomunicador(pIntercomunicador)), false);
}

static void GetItemsPropiedadIntercomunicador(int nPropiedad, VCMapObjeto *pIntercomunicador, VCEnumList &lista)
{
    if (nPropiedad > FilaIntercomunicador::Tipo)
        AddItemsHijos(pIntercomunicador->GetObjetoPadre(), EMITipoMapObjeto::Variable, lista, true);
}

const VCMapinfo _MapinfoIntercomunicador = {
    .eTipo = EMITipoMapObjeto::Intercomunicador,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Intercomunicador"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Intercomunicadores"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "INTERCOM"),
    .szClave = "mo_generico",
    .nMagic = 0x0A81,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::IdentificadorDisabled | VCMapinfo::SubObjetoVIP,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosIntercomunicador,
    .nHijos = int(std::size(aeHijosIntercomunicador)),
    .aPropiedades = aFilasIntercomunicador,
    .nPropiedades = int(std::size(aFilasIntercomunicador)),
    .nMaximo = NumeroTiposIntercomunicador,
    .anPosiciones = anPosicionesIntercomunicador.data(),
    .OnInit = OnInitIntercomunicador,
    .IsVisiblePropiedad = IsVisiblePropiedadIntercomunicador,
    .PreSetPropiedad = PreSetPropiedadIntercomunicador,
    .PostSetPropiedad = PostSetPropiedadIntercomunicador,
    .GetItemsPropiedad = GetItemsPropiedadIntercomunicador,
    .GetObjetoPropiedad = GetObjetoPropiedadIdentificador,
};

VCMapObjeto *GetIntercomunicadorProtocoloTCP(VCMapObjeto const *pProtocolo, EMITipoIntercomunicador eTipo)
{
    return pProtocolo->GetObjeto(EMITipoMapObjeto::Intercomunicador, IdentificadorDe(eTipo));
}

void GetIdVariablesIntercomunicador(VCMapObjeto const *pIntercomunicador, QList<VCIdentificadorPrimario> &variables)
{
    for (int i = 1; i < int(std::size(aFilasIntercomunicador)) && !Parametro(pIntercomunicador, i).IsEmpty(); i++)
        variables.append(Parametro(pIntercomunicador, i));
}
