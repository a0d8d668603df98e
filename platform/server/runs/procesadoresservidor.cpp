// The server's kinds of calculators and processors.
#include "procesadoresservidor.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/views/lupa.h"
#include "processes/data/objetosdatos.h"
#include "processes/data/tubos.h"
#include "processes/data/vccalculadordatos.h"
#include "processes/data/vcfichadatos.h"
#include "processes/data/vcprocesadorfichadatos.h"
#include "processes/data/vcprocesadorlistadatos.h"
#include "processes/data/vcprocesadorsinorigendatos.h"
#include "processes/vcintento.h"
#include "script/puentescript.h"
#include "script/vckorlanrootobjectforscript.h"
#include "services/http/vchttprequest.h"
#include "services/http/vchttpresponse.h"
#include "vcappservidor.h"
#include "vccatalogo.h"
#include "vcconexion.h"
#include "vcejecucion.h"
#include "vcencargo.h"
#include "vcservidor.h"

// Runs the object with contexto as its input and hands the resulting processor to the caller, who
// must delete it. The first three kinds set bOK in the function they call; for the rest it only
// tells whether there is a result. Other types give null and false, and so does a Lupa whose input
// isn't a list.
VCProcesador *EjecutaObjetoEnServidor(VCMapObjeto const *pObjeto, VCProcesador &contexto, bool &bOK)
{
    if (pObjeto->GetTipo() == EMITipoMapObjeto::Proceso)
        return EjecutarObjetoProceso(pObjeto, contexto, bOK, nullptr);
    if (pObjeto->GetTipo() == EMITipoMapObjeto::TuboFicha)
        return EjecutarTuboFicha(pObjeto, contexto, bOK);
    if (pObjeto->GetTipo() == EMITipoMapObjeto::TuboLista)
        return EjecutarTuboLista(pObjeto, contexto, bOK);
    VCProcesadorDestroyer pSalida;
    if (pObjeto->GetTipo() == EMITipoMapObjeto::Busqueda) {
        pSalida.reset(EjecutarBusqueda(pObjeto, contexto));
    } else if (pObjeto->GetTipo() == EMITipoMapObjeto::Lupa && contexto.m_eOrigen == EMIOrigenDeDatos::Lista) {
        // The filter is applied to a duplicate, not to contexto itself. The cast is valid because
        // the condition above has established that the origin is a list.
        pSalida.reset(contexto.DuplicarProcesador());
        static_cast<VCProcesadorLista &>(*pSalida).Filtrar(GetFormulaFiltroLupa(pObjeto), false, nullptr);
    }
    bOK = pSalida != nullptr;
    return pSalida.release();
}

namespace {

// Calculator that takes the user, the administrator flag and both addresses from the run it
// belongs to, rather than from the machine it runs on.
class VCCalculadorServidor final : public VCCalculadorDatos
{
public:
    using VCCalculadorDatos::VCCalculadorDatos;

    VCKorlanApplicationObjectForScript *GetAppForJavaScript() override { return GetEjecucion().GetApp(); }
    QString GetIPServidor() const override { return GetIP(&VCConexion::localAddress); }
    QString GetIPCliente() const override { return GetIP(&VCConexion::peerAddress); }

protected:
    void InitVariablesSistema() override
    {
        SetVariableSistema(eUserName, GetEjecucion().GetNombreUsuario());
        SetVariableSistema(eIsAdministrator, unsigned(GetEjecucion().EsAdministrador()));
    }

private:
    // The unchecked cast relies on how these objects are made: VCEjecucion passes itself as the
    // environment, either directly or through the record from CreaFicha().
    VCEjecucion &GetEjecucion() const { return *static_cast<VCEjecucion *>(GetEntorno()); }
    // The argument selects which end of the connection is asked. A run without a connection
    // reports the loopback address for both ends.
    QString GetIP(QHostAddress (VCConexion::*pExtremo)() const) const
    {
        VCConexion const *pConexion = GetEjecucion().m_pConexion;
        const QHostAddress direccion = pConexion ? (pConexion->*pExtremo)() : QHostAddress(QHostAddress::LocalHost);
        // An IPv4 address that arrives mapped into IPv6 is converted back, so scripts see the
        // usual dotted form. If the conversion fails, the address is written as it came.
        bool bIPv4 = false;
        const quint32 nIPv4 = direccion.toIPv4Address(&bIPv4);
        return (bIPv4 ? QHostAddress(nIPv4) : direccion).toString();
    }
};

// Root object for scripts on the server. New processors come from the one that runs the script,
// and objects go through the same function as those run by instructions. pEntrada is dereferenced,
// so it can't be null.
class VCRaizServidor final : public VCKorlanRootObjectForScript
{
public:
    using VCKorlanRootObjectForScript::VCKorlanRootObjectForScript;

    VCProcesador *CrearProcesadorSinOrigen() override { return GetProcesador()->CrearProcesadorSinOrigen(nullptr); }
    VCProcesador *CrearProcesadorFicha(VCIdentificadorRef const &tabla) override { return GetProcesador()->CrearProcesadorFicha(tabla); }
    VCProcesador *CrearProcesadorLista(VCIdentificadorRef const &tabla) override { return GetProcesador()->CrearProcesadorLista(tabla); }
    VCProcesador *EjecutarObjeto(VCMapObjeto const *pObjeto, VCProcesador *pEntrada, bool &bOk) override
    {
        return EjecutaObjetoEnServidor(pObjeto, *pEntrada, bOk);
    }
};

// Adds the process to the queue of the program for which this one runs. False: the run has no access to the box.
bool EncolaDesdeProceso(VCEjecucion &ejecucion, VCProcesador &procesador, VCMapObjeto const *pProceso, bool bVariables)
{
    QString szCaja;
    VCIdentificadorPrimario id;
    pProceso->GetFullID().Partir(szCaja, id);
    // Must come before the lookup of the instance below, whose result is used without a null
    // check.
    if (!ejecucion.Alcanza(szCaja))
        return false;
    // The job takes over the family, number and user of this run's session, but the instance of
    // the box that contains the process, which can be another box than the caller's.
    VCSesion const &sesion = *ejecucion.m_pSesion;
    const qint32 nInstancia = ejecucion.m_pCatalogo->GetInstanciaDeCaja(szCaja)->nCodigo;
    ejecucion.m_servidor.m_colas.Encola({sesion.nFamilia, sesion.nNumero, sesion.nUsuario, nInstancia, 0, ejecucion.LaQuiereLaAplicacion()},
                                        VCEncargo::De(procesador, pProceso, bVariables), ejecucion.m_conCadaEncargo);
    // Reached only when the job is already in the queue; a box out of reach returns before this.
    ejecucion.DejaFirme();
    VCIntento::Suma(pProceso->GetNombre());
    return true;
}

// Adds the server's behaviour to a processor with a record, a list or no origin, so that the
// overrides are written once for the three bases.
template <typename Base>
class VCProcesadorServidor : public Base
{
public:
    using Ref = VCIdentificadorRef;

    // Takes only pointers, so it can't be chosen instead of the copy constructor when a processor
    // is duplicated.
    template <typename... Origen> explicit VCProcesadorServidor(Origen *...origen) : Base(origen...) { this->m_bEnServidor = true; }
    VCProcesadorServidor(VCProcesadorServidor const &otro) : Base(otro) { this->m_bEnServidor = true; }

    bool GetEngancheRun(QString &szServidor, QString &szSesion) const override
    {
        // Gives the loopback address with the port on which this server listens, and the run's own
        // key as the session.
        VCServidor const &servidor = GetEjecucion().m_servidor;
        szServidor = QStringLiteral("krtl://127.0.0.1:%1").arg(servidor.serverPort());
        szSesion = QString::fromLatin1(GetEjecucion().m_clave);
        return true;
    }
    // A lent transaction is ended by its owner: returns true and does nothing.
    bool FinalizarTransaccion() override
    {
        // The number comes from the main processor, so a subprocessor gets the same answer. For a
        // lent transaction the base method isn't called at all.
        return GetEjecucion().EsPrestada(this->GetProcesadorPrincipal()->m_nTransaccion) || Base::FinalizarTransaccion();
    }

    void DejaPasos(VCIntento &intento) override { GetEjecucion().DejaPasos(intento); }

    // Global baskets only exist in clients.
    void ClearCestaGlobal(Ref const &) override {}
    void SetTabladirCestaGlobal(Ref const &, VCTabladir const *) override {}
    VCProcesador *CrearSubProcesadorCestaGlobal(Ref const &) override { return nullptr; }
    VCTabladir *CrearCopiaCestaGlobal(Ref const &) override { return nullptr; }
    void AddTabladirCestaGlobal(Ref const &, VCTabladir &) override {}
    void AddDirCestaGlobal(Ref const &, unsigned int) override {}
    void QuitarTabladirDeCestaGlobal(Ref const &, VCTabladir &) override {}
    void QuitarDirDeCestaGlobal(Ref const &, unsigned int) override {}
    void CruzarTabladirConCestaGlobal(Ref const &, VCTabladir &) override {}
    // The largest unsigned value, 4294967295, stands for no position, as 0 could be a real one.
    unsigned int LocalizarDirEnCestaGlobal(Ref const &, unsigned int) override { return ~0u; }

    // Both variants only queue the process, so true means that it was accepted, not that it has
    // run. This one ignores the reference and always passes the variables.
    bool EjecutarProcesoPlano2(VCMapObjeto const *pProceso, Ref const &) override { return EjecutarProcesoPlano4(pProceso, true); }
    bool EjecutarProcesoPlano4(VCMapObjeto const *pProceso, bool bVariables) override
    {
        return EncolaDesdeProceso(GetEjecucion(), *this, pProceso, bVariables);
    }
    bool EjecutarBusquedaPlano3(VCMapObjeto const *pBusqueda, bool) override
    {
        // Unlike a process, a search runs at once. Its result replaces the previous output of the
        // main processor, even when it is null and the method returns false.
        this->GetProcesadorPrincipal()->m_pProcesadorSalida.reset(EjecutarBusqueda(pBusqueda, *this));
        return this->GetProcesadorPrincipal()->m_pProcesadorSalida != nullptr;
    }
    VCProcesador *EjecutarObjeto(VCMapObjeto const *p, bool &bOK, QWidget *) override { return EjecutaObjetoEnServidor(p, *this, bOK); }

    VCKorlanApplicationObjectForScript *GetAppForJavaScript() override { return GetEjecucion().GetApp(); }
    VCKorlanRootObjectForScript *CrearRootForJavaScript() override { return new VCRaizServidor(this, nullptr); }
    void ConectarObjetosFromPlanoToJavaScript(QScriptEngine &) override {}

protected:
    // Keeps duplicates of the server's kind. A duplicate of the HTTP processor below becomes a
    // plain one, without its request and response.
    Base *CreaIgual() const override { return new VCProcesadorServidor(*this); }

private:
    VCEjecucion &GetEjecucion() const { return *static_cast<VCEjecucion *>(this->GetEntorno()); }
};

// Processor for a run that answers an HTTP request. It keeps references, so the request and the
// response must outlive it.
class VCProcesadorHttpServidor final : public VCProcesadorServidor<VCProcesadorSinOrigenDatos>
{
public:
    // The cast gives the null pointer a type; the base constructor deduces pointer types and
    // couldn't accept a bare nullptr.
    VCProcesadorHttpServidor(VCEjecucion &ejecucion, VCHttpRequest &request, VCHttpResponse &response)
        : VCProcesadorServidor(&ejecucion, static_cast<VCMapObjeto const *>(nullptr)), m_request(request), m_response(response) {}

    void ConectarObjetosFromPlanoToJavaScript(QScriptEngine &motor) override
    {
        // Scripts get the objects themselves under these names, so what they change in theResponse
        // is changed in the caller's response.
        PonGlobalScript(motor, "theRequest", &m_request);
        PonGlobalScript(motor, "theResponse", &m_response);
    }

private:
    VCHttpRequest &m_request;
    VCHttpResponse &m_response;
};

}

// The caller becomes the owner of the new processor.
VCProcesador *CreaProcesadorHttp(VCEjecucion &ejecucion, VCHttpRequest &request, VCHttpResponse &response)
{
    return new VCProcesadorHttpServidor(ejecucion, request, response);
}

VCFichaDatos *VCEjecucion::CreaFicha(VCAccesoDatos *pDatos, VCIdentificadorPrimario const &idTabla)
{
    // Passing the run as the environment is what lets the calculators and processors of this
    // record find it again by their casts.
    return new VCFichaDatos(this, pDatos, idTabla);
}

// One variant reaches the run through the record, the other receives it directly because there is
// no record.
VCCalculadorDatos *VCEjecucion::CreaCalculador(VCFichaDatos *pFicha) { return new VCCalculadorServidor(pFicha); }
VCCalculadorDatos *VCEjecucion::CreaCalculador(VCMapObjeto const *pObjeto) { return new VCCalculadorServidor(this, pObjeto); }

VCProcesadorFichaDatos *VCEjecucion::CreaProcesadorFicha(VCFichaDatos *pFicha)
{
    return new VCProcesadorServidor<VCProcesadorFichaDatos>(pFicha);
}

VCProcesadorListaDatos *VCEjecucion::CreaProcesadorLista(VCFichaDatos *pFicha)
{
    return new VCProcesadorServidor<VCProcesadorListaDatos>(pFicha);
}

VCProcesador *VCEjecucion::CreaProcesadorSinOrigen(VCMapObjeto const *pObjeto)
{
    // Without a record to carry the environment, the run is passed explicitly.
    return new VCProcesadorServidor<VCProcesadorSinOrigenDatos>(this, pObjeto);
}
