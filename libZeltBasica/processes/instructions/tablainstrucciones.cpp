#include "tablainstrucciones.h"
#include "boxes/files/vcbankfile.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/campo.h"
#include "formula/vcvalorformula.h"
#include "processes/vcprocesador.h"
#include "processes/vcprocesadorficha.h"
#include "processes/vcprocesadorlista.h"
#include "processes/vcrunvariables.h"
#include "records/vcficha.h"
#include "records/vcregistro.h"
#include "textorico.h"
#include <array>

// --- Families of instructions ------------------------------------------------------------------------------------------

extern const VCFamiliaInstrucciones<VCProcesador>
    InstruccionesVariables,
    InstruccionesProceso,
    InstruccionesCargarLista,
    InstruccionesCestas,
    InstruccionesFicheros,
    InstruccionesFicheroTexto,
    InstruccionesApikor,
    InstruccionesSettings,
    InstruccionesSql,
    InstruccionesSdx,
    InstruccionesSistema,
    InstruccionesServicioTcp,
    InstruccionesInterpretes,
    InstruccionesManejadores,
    InstruccionesPuertoSerie,
    InstruccionesConexionTcp,
    InstruccionesCliente;
extern const VCFamiliaInstrucciones<VCProcesadorFicha>
    InstruccionesFicha,
    InstruccionesCampoObjeto;
extern const VCFamiliaInstrucciones<VCProcesadorLista>
    InstruccionesLista;

namespace {

struct Ejecutores
{
    VCPlanInstruccion::ECuando eCuando = VCPlanInstruccion::eSiempre;
    void (*pBasica)(VCProcesador &, VCMapObjeto const *) = nullptr;
    void (*pFicha)(VCProcesadorFicha &, VCMapObjeto const *) = nullptr;
    void (*pLista)(VCProcesadorLista &, VCMapObjeto const *) = nullptr;
};

class Tabla
{
public:
    Tabla()
    {
        using Plan = VCPlanInstruccion;
        Pon(&Ejecutores::pBasica, InstruccionesVariables);
        Pon(&Ejecutores::pBasica, InstruccionesProceso);
        Pon(&Ejecutores::pBasica, InstruccionesCargarLista);
        Pon(&Ejecutores::pBasica, InstruccionesCestas);
        Pon(&Ejecutores::pBasica, InstruccionesFicheros);
        Pon(&Ejecutores::pBasica, InstruccionesFicheroTexto);
        Pon(&Ejecutores::pBasica, InstruccionesApikor);
        Pon(&Ejecutores::pBasica, InstruccionesSettings);
        Pon(&Ejecutores::pBasica, InstruccionesSql);
        Pon(&Ejecutores::pBasica, InstruccionesSdx);
        Pon(&Ejecutores::pBasica, InstruccionesSistema);
        Pon(&Ejecutores::pBasica, InstruccionesServicioTcp);
        Pon(&Ejecutores::pBasica, InstruccionesInterpretes);
        Pon(&Ejecutores::pBasica, InstruccionesManejadores);
        Pon(&Ejecutores::pBasica, InstruccionesPuertoSerie);
        Pon(&Ejecutores::pBasica, InstruccionesConexionTcp, Plan::eConexionTcp);
        Pon(&Ejecutores::pBasica, InstruccionesCliente, Plan::eSoloCliente);

        Pon(&Ejecutores::pFicha, InstruccionesFicha);
        Pon(&Ejecutores::pFicha, InstruccionesCampoObjeto);

        Pon(&Ejecutores::pLista, InstruccionesLista);
    }
    Ejecutores De(EMIComandoInstruccion eComando) const
    {
        return int(eComando) >= 0 && int(eComando) < NumeroComandosInstruccion ? m_filas[size_t(eComando)] : Ejecutores();
    }

private:
    template <typename Procesador>
    void Pon(void (*Ejecutores::*pDonde)(Procesador &, VCMapObjeto const *), VCFamiliaInstrucciones<Procesador> const &familia,
             VCPlanInstruccion::ECuando eCuando = VCPlanInstruccion::eSiempre)
    {
        for (VCFilaInstruccion<Procesador> const &fila : familia) {
            Ejecutores &ejecutores = m_filas[size_t(fila.eComando)];
            Q_ASSERT_X(!(ejecutores.*pDonde), "instructions", "two functions for one command");
            ejecutores.*pDonde = fila.pEjecuta;
            if (eCuando != VCPlanInstruccion::eSiempre)
                ejecutores.eCuando = eCuando;
        }
    }

    std::array<Ejecutores, NumeroComandosInstruccion> m_filas;
};

}

static Ejecutores GetEjecutores(EMIComandoInstruccion eComando)
{
    static const Tabla tabla;
    return tabla.De(eComando);
}

bool TieneFuncionInstruccion(EMIComandoInstruccion eComando)
{
    const Ejecutores ejecutores = GetEjecutores(eComando);
    return ejecutores.pBasica || ejecutores.pFicha || ejecutores.pLista;
}

// --- Plan of an instruction --------------------------------------------------------------------------------------------

VCPlanInstruccion const &VCPlanInstruccion::De(VCMapObjeto const *pInstr)
{
    VCDerivado const *pPlan = pInstr->GetDerivado();
    return *static_cast<VCPlanInstruccion const *>(pPlan ? pPlan : pInstr->PonDerivado(new VCPlanInstruccion(pInstr)));
}

VCPlanInstruccion::VCPlanInstruccion(VCMapObjeto const *pInstr)
    : m_eComando(GetComandoInstruccion(pInstr))
    , m_bDesactivada(GetDesactivadaInstruccion(pInstr))
    , m_parametros(MaxParametrosInstruccion)
{
    const Ejecutores ejecutores = GetEjecutores(m_eComando);
    m_eCuando = ejecutores.eCuando;
    m_pBasica = ejecutores.pBasica;
    m_pFicha = ejecutores.pFicha;
    m_pLista = ejecutores.pLista;
    for (int n = 1; n <= MaxParametrosInstruccion; n++) {
        Parametro &parametro = m_parametros[size_t(n - 1)];
        parametro.bFormula = GetTipoDeDatoParamInstruccion(m_eComando, n) == EMITipoDeDato::Formula;
        if (parametro.bFormula)
            parametro.formula.SetFormula(GetParamInstruccion(pInstr, n));
        else
            parametro.id.SetID(GetParamInstruccion(pInstr, n));
    }
}

// --- Dispatch ----------------------------------------------------------------------------------------------------------

bool VCProcesador::EjecutarInstruccionBasica(VCMapObjeto const *pInstr)
{
    VCPlanInstruccion const &plan = VCPlanInstruccion::De(pInstr);
    if (plan.m_pBasica && plan.m_eCuando == VCPlanInstruccion::eSiempre) {
        plan.m_pBasica(*this, pInstr);
        return true;
    }
    if (!plan.m_pBasica)
        return m_bEnServidor && EjecutarInstruccionBasicaServerOnly(pInstr);
    if (plan.m_eCuando == VCPlanInstruccion::eSoloCliente)
        return !m_bEnServidor && EjecutarInstruccionBasicaClientOnly(pInstr);
    return GetProcesadorPrincipal()->m_pSocketTcp && EjecutarInstruccionIntercomunicador(pInstr);
}

static bool EjecutaSi(VCProcesador &proceso, VCMapObjeto const *pInstr, VCPlanInstruccion::ECuando eCuando)
{
    VCPlanInstruccion const &plan = VCPlanInstruccion::De(pInstr);
    if (!plan.m_pBasica || plan.m_eCuando != eCuando)
        return false;
    plan.m_pBasica(proceso, pInstr);
    return true;
}

// Instructions that need the GUI thread do nothing on other threads, but count as handled.
bool VCProcesador::EjecutarInstruccionBasicaClientOnly(VCMapObjeto const *pInstr)
{
    VCPlanInstruccion const &plan = VCPlanInstruccion::De(pInstr);
    if (plan.m_eCuando == VCPlanInstruccion::eSoloCliente && EsInstruccionGUI(plan.m_eComando) && !HayInterfaz())
        return true;
    return EjecutaSi(*this, pInstr, VCPlanInstruccion::eSoloCliente);
}

bool VCProcesador::EjecutarInstruccionBasicaServerOnly(VCMapObjeto const *pInstr)
{
    return GetComandoInstruccion(pInstr) == EMIComandoInstruccion::Libre;
}

bool VCProcesador::EjecutarInstruccionIntercomunicador(VCMapObjeto const *pInstr)
{
    return EjecutaSi(*this, pInstr, VCPlanInstruccion::eConexionTcp);
}

// --- Parameters --------------------------------------------------------------------------------------------------------

QString CalculaTexto(VCProcesador &proceso, VCMapObjeto const *pInstr, int n)
{
    return proceso.CalculaParametroInstruccion(pInstr, n).GetTexto();
}

// Returns szDefecto for an empty formula. Its result would be the number 0, and "0" is no useful title or path.
QString CalculaTextoOpcional(VCProcesador &proceso, VCMapObjeto const *pInstr, int n, QString const &szDefecto)
{
    return IsEmptyParamInstruccion(pInstr, n) ? szDefecto : CalculaTexto(proceso, pInstr, n);
}

QString CalculaMensaje(VCProcesador &proceso, VCMapObjeto const *pInstr, int n)
{
    const QString szTexto = CalculaTexto(proceso, pInstr, n);
    if (!proceso.HayInterfaz())
        return szTexto;
    VCFormula const *pFormula = VCPlanInstruccion::De(pInstr).GetFormula(n);
    VCFicha const *pFicha = proceso.GetFicha();
    return pFormula && pFicha && EsCampoDeTextoLlano(GetCampoFinalFormula(*pFormula, pFicha->m_pRegistro->GetMapTabla())) ? TalCual(szTexto) : szTexto;
}

int CalculaEntero(VCProcesador &proceso, VCMapObjeto const *pInstr, int n)
{
    return proceso.CalculaParametroInstruccion(pInstr, n).GetValor().toInt32();
}

bool CalculaCondicion(VCProcesador &proceso, VCMapObjeto const *pInstr, int n)
{
    if (VCFormula const *pFormula = VCPlanInstruccion::De(pInstr).GetFormula(n))
        return proceso.CalcularValor(*pFormula).EsCierto();
    return !proceso.CalculaParametroInstruccion(pInstr, n).GetValor().IsZero();
}

int GetEleccionInstruccion(VCMapObjeto const *pInstr, int n)
{
    return GetParamInstruccion(pInstr, n).toInt();
}

VCIdentificadorRef GetReferenciaInstruccion(VCMapObjeto const *pInstr, int n)
{
    VCIdentificadorRef referencia;
    referencia.SetID(GetParamInstruccion(pInstr, n));
    return referencia;
}

VCBankFile const *GetFicheroDeBanco(VCProcesador &proceso, VCMapObjeto const *pInstr, int n)
{
    QString szSenda = CalculaTexto(proceso, pInstr, n);
    if (VCMapCaja const *pCaja = pInstr->GetCaja())
        pCaja->ResolverMacrosJavaScript_Path(szSenda);
    return qobject_cast<VCBankFile *>(GetEstibador()->GetFileScript(szSenda));
}

void GuardaRetorno(VCProcesador &proceso, VCMapObjeto const *pInstr, int n, VCDato const &dato)
{
    VCIdentificadorPrimario const &id = GetIdInstruccion(pInstr, n);
    if (proceso.m_pRunVariables && !id.IsEmpty())
        proceso.m_pRunVariables->SetDato(id, dato);
}
