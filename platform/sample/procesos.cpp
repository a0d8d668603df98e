#include "cajastaller.h"
#include "piezas.h"
#include "catalogue/processes/instruccion.h"
#include "catalogue/processes/proceso.h"
#include "catalogue/data/variable.h"

using C = EMIComandoInstruccion;

static VCMapObjeto *Instruccion(VCMapObjeto *pEn, C eComando, std::initializer_list<char const *> parametros = {})
{
    VCMapObjeto *pInstruccion = pEn->NewObjeto(EMITipoMapObjeto::Instruccion);
    SetComandoInstruccion(pInstruccion, eComando);
    int n = 1;
    for (char const *pszParametro : parametros)
        SetParamInstruccion(pInstruccion, n++, QString::fromUtf8(pszParametro));
    return pInstruccion;
}

static VCMapObjeto *Proceso(VCMapCaja *pCaja, char const *pszID, char const *pszNombre, EMIOrigenDeDatos eOrigen)
{
    VCMapObjeto *pProceso = DeTabla(pCaja, EMITipoMapObjeto::Proceso, "ORDENES", pszID, pszNombre);
    pProceso->SetDataPropiedad(0, static_cast<signed char>(eOrigen));
    return pProceso;
}

static void Numerica(VCMapObjeto *pProceso, char const *pszID, int nDecimales)
{
    VCMapObjeto *pVariable = Nuevo(pProceso, EMITipoMapObjeto::Variable, pszID);
    SetTipoVariable(pVariable, EMITipoVariable::Numerico);
    pVariable->SetDataPropiedad(4, static_cast<unsigned char>(nDecimales));
}

// Adds up the order's lines into its total.
static void Totaliza(VCMapObjeto *pEn)
{
    Instruccion(pEn, C::SetVariableLocal, {"SUMA", "0"});
    VCMapObjeto *pRecorre = Instruccion(Instruccion(pEn, C::CargarHistorico, {"LINEAS"}), C::RecorrerListaSoloLectura);
    Instruccion(pRecorre, C::SetVariableLocal, {"SUMA", "SUMA + #IMPORTE"});
    Instruccion(pEn, C::ModificarCampo, {"TOTAL", "SUMA"});
}

void CreaProcesos(VCMapCaja *pCaja)
{
    // The form of an order, made before, shows the lines that this gives.
    VCMapObjeto *pLineas = De(pCaja, EMITipoMapObjeto::Proceso, "LINEAS_DE_ORDEN");
    Instruccion(Instruccion(pLineas, C::CargarHistorico, {"LINEAS"}), C::AddListaSalida);
    VCMapObjeto *pVehiculos = De(pCaja, EMITipoMapObjeto::Proceso, "VEHICULOS_DE_CLIENTE");
    Instruccion(Instruccion(pVehiculos, C::CargarHistorico, {"VEHICULOS"}), C::AddListaSalida);

    VCMapObjeto *pTotalizar = De(pCaja, EMITipoMapObjeto::Proceso, "TOTALIZAR");
    Numerica(pTotalizar, "SUMA", 2);
    Totaliza(pTotalizar);

    VCMapObjeto *pCerrar = Proceso(pCaja, "CERRAR_ORDENES", "Cerrar órdenes", EMIOrigenDeDatos::Lista);
    Numerica(pCerrar, "SUMA", 2);
    Numerica(pCerrar, "N", 0);
    Instruccion(pCerrar, C::SetVariableLocal, {"N", "0"});
    VCMapObjeto *pRecorre = Instruccion(pCerrar, C::RecorrerListaLecturaEscritura);
    VCMapObjeto *pSi = Instruccion(pRecorre, C::If, {"#ESTADOS = \"A\" | #ESTADOS = \"C\""});
    Totaliza(pSi);
    Instruccion(pSi, C::ModificarCampo, {"ESTADOS", "\"T\""});
    Instruccion(pSi, C::SetVariableLocal, {"N", "N + 1"});
    Instruccion(pCerrar, C::Mensaje, {"if(languageCode() = \"en\", \"Orders closed: \", \"Órdenes cerradas: \") + N"});
}
