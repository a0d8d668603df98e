/*
 * Holds what the kinds of processors have in common: registration with the manager, the chain of
 * parents, local variables, the calculator and the output processor. A processor with a main
 * object builds its own variables, while one that is given a parent shares those of the head of
 * the chain. The calculator only gets a plain pointer to them, so each change of the variables is
 * followed by EnlazaCalculador(). The remaining methods are simple defaults that pass their work
 * on.
 */
#include "vcprocesador.h"
#include "catalogue/genericos.h"
#include "catalogue/processes/proceso.h"
#include "boxes/registry/vcmapestibador.h"
#include "formula/vccalculador.h"
#include "formula/vcvalorformula.h"
#include "records/vcficha.h"
#include "script/marcoscript.h"
#include "vcgestorprocesadores.h"
#include "vcrunvariables.h"
#include <QScriptEngine>
#include <QWidget>

VCProcesador::VCProcesador(EMIOrigenDeDatos eOrigen)
    : m_eOrigen(eOrigen)
    , m_nCodigo(GetGestorProcesadores()->GetNextCodigo())
{
    GetGestorProcesadores()->EntraProcesador(this);
}

// The delegated constructor gives the copy its own code and registration. Its variables are built
// anew from the main object, without the values of the other one; SetDatosVariablesFrom() can copy
// these. Parent and calculator aren't taken over.
VCProcesador::VCProcesador(VCProcesador const &otro)
    : VCProcesador(otro.m_eOrigen)
{
    m_bEnServidor = otro.m_bEnServidor;
    m_pParentWidget = otro.m_pParentWidget;
    m_szTitulo = otro.m_szTitulo;
    if (otro.m_pMOMain)
        InitObjetoMain(otro.m_pMOMain);
}

VCProcesador::~VCProcesador()
{
    GetGestorProcesadores()->SaleProcesador(this);
    // Goes before the variables, which it refers to by plain pointer and which are released only
    // after this body.
    m_pCalculador.reset();
    m_pProcesadorPadre = nullptr;
    RemoveAllCestasLocales();
    RemoveAllFichasMemoria();
    RemoveAllObjetosMemoria();
    m_mapBasesDatosExternas.clear();
    qDeleteAll(m_mapScriptEngines);
}

// --- Chain and local variables -----------------------------------------------------------------------------------------

VCProcesador const *VCProcesador::GetProcesadorPrincipal() const
{
    VCProcesador const *pProcesador = this;
    while (pProcesador->m_pProcesadorPadre)
        pProcesador = pProcesador->m_pProcesadorPadre;
    return pProcesador;
}

VCProcesador *VCProcesador::GetProcesadorPrincipal()
{
    return const_cast<VCProcesador *>(std::as_const(*this).GetProcesadorPrincipal());
}

void VCProcesador::SetProcesadorPadre(VCProcesador *pPadre)
{
    m_pProcesadorPadre = pPadre;
    // Taken over once: if the head of the chain builds new variables later, this processor keeps
    // the old ones until it is linked again. With a null parent it is its own head and nothing
    // changes.
    m_pRunVariables = GetProcesadorPrincipal()->m_pRunVariables;
    EnlazaCalculador();
}

void VCProcesador::QuitaProcesadorPadre()
{
    if (m_pProcesadorPadre) {
        // Cleared first, because DestruyeVariablesLocales() does nothing while there is a parent.
        m_pProcesadorPadre = nullptr;
        DestruyeVariablesLocales();
    }
}

void VCProcesador::InitObjetoMain(VCMapObjeto const *pObjeto)
{
    m_pMOMain = pObjeto;
    if (m_pCalculador)
        m_pCalculador->m_pMOOrigen = pObjeto ? pObjeto : m_pCalculador->m_pMapTabla;
    if (pObjeto)
        ConstruyeVariablesLocales();
    else
        DestruyeVariablesLocales();
}

void VCProcesador::ConstruyeVariablesLocales()
{
    if (m_pMOMain) {
        m_pRunVariables = std::make_shared<VCRunVariables>(m_pMOMain);
        EnlazaCalculador();
    }
}

void VCProcesador::DestruyeVariablesLocales()
{
    // Variables shared with a parent stay, even if InitObjetoMain() is called with null.
    if (!m_pProcesadorPadre) {
        m_pRunVariables.reset();
        EnlazaCalculador();
    }
}

void VCProcesador::EnlazaCalculador()
{
    if (m_pCalculador)
        m_pCalculador->SetRunVariables(m_pRunVariables.get(), false);
}

void VCProcesador::SetCalculador(VCCalculador *pCalculador)
{
    // Takes ownership and deletes the former calculator; the new one still has to be given origin
    // and variables.
    m_pCalculador.reset(pCalculador);
    if (pCalculador && m_pMOMain)
        pCalculador->m_pMOOrigen = m_pMOMain;
    EnlazaCalculador();
}

void VCProcesador::SetDatosVariablesFrom(VCProcesador const *pOtro)
{
    // Processors of one chain can share the same object, and then there is nothing to copy.
    if (m_pRunVariables && pOtro->m_pRunVariables && m_pRunVariables != pOtro->m_pRunVariables)
        m_pRunVariables->CopiaValores(*pOtro->m_pRunVariables);
}

// --- Output ------------------------------------------------------------------------------------------------------------

VCProcesador *VCProcesador::CrearProcesadorSalidaProceso(VCMapObjeto const *pProceso)
{
    // The previous output processor is deleted even if no new one follows. The returned pointer
    // remains owned by this object and is null if the table is unknown or the destination is
    // neither a record nor a list.
    m_pProcesadorSalida.reset();
    VCIdentificadorRef const &tabla = GetTablaDestinoProceso(pProceso);
    if (GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla)) {
        switch (GetTipoDestinoProceso(pProceso)) {
        case EMIOrigenDeDatos::Ficha: m_pProcesadorSalida.reset(CrearProcesadorFicha(tabla)); break;
        case EMIOrigenDeDatos::Lista: m_pProcesadorSalida.reset(CrearProcesadorLista(tabla)); break;
        default: break;
        }
    }
    return m_pProcesadorSalida.get();
}

VCProcesador *VCProcesador::CrearProcesadorSalidaBusqueda(VCMapObjeto const *pBusqueda)
{
    m_pProcesadorSalida.reset();
    VCIdentificadorRef tabla;
    pBusqueda->GetDestino(tabla);
    if (GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla))
        m_pProcesadorSalida.reset(CrearProcesadorLista(tabla));
    return m_pProcesadorSalida.get();
}

// --- Sessions and defaults ---------------------------------------------------------------------------------------------

bool VCProcesador::GetEngancheSDX(QString &szServidor, QString &szSesion) const
{
    for (VCProcesador const *p = this; p; p = p->m_pProcesadorPadre) {
        // The nearest processor with both values wins; one that has only a server or only a
        // session is passed over.
        if (!p->m_szServidorSDX.isEmpty() && !p->m_szSesionSDX.isEmpty()) {
            szServidor = p->m_szServidorSDX;
            szSesion = p->m_szSesionSDX;
            return true;
        }
    }
    return GetEngancheRun(szServidor, szSesion);
}

bool VCProcesador::EjecutarProcesoPlano2(VCMapObjeto const *pProceso, VCIdentificadorRef const &)
{
    // By default the additional argument is ignored and the process runs the ordinary way, as in
    // the next two methods.
    return EjecutarProceso(pProceso, nullptr, nullptr);
}

bool VCProcesador::EjecutarProcesoPlano3(VCMapObjeto const *pProceso, bool)
{
    return EjecutarProceso(pProceso, nullptr, nullptr);
}

bool VCProcesador::EjecutarProcesoPlano4(VCMapObjeto const *pProceso, bool)
{
    return EjecutarProceso(pProceso, nullptr, nullptr);
}

VCValorFormula VCProcesador::CalcularValor(VCFormula const &formula)
{
    return VCValorFormula(CalcularFormula(formula));
}

VCKorlanApplicationObjectForScript *VCProcesador::GetAppForJavaScript()
{
    return GetAppGlobalForJavaScript();
}

QScriptValue VCProcesador::EjecutaScript(QScriptEngine &engine, QString const &szScript, QString const &szFichero) const
{
    // Lines are counted from 1, so positions in script errors match the lines of szScript.
    return engine.evaluate(szScript, szFichero, 1);
}
