#pragma once
#include "instructions/tablaclient.h"
#include "lanzador.h"
#include "planos.h"
#include "processes/data/procesadordatos.h"
#include "scripts/enlacescripts.h"

class VCMainSucursalRun;

// What the client adds to its processors, whether they work on a record, on a list or on nothing. The new processors and lists
// are the caller's.

VCProcesador *ProcesadorClient_CargarLista(VCMainSucursalRun *, VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &idIndice,
                                           QList<VCDato> const &valores);     // null also when the search fails
void ProcesadorClient_InitProgressBar(VCProcesador &, VCMapObjeto const *pObjeto);
void ProcesadorClient_EndProgressBar();
// Also lets the next attempt ask for changes before it reads: whoever held its records has saved them.
std::function<void()> ProcesadorClient_GuardaDatos(std::function<void()> const &repone);

// Global baskets live in the application branch of their box. Without one nothing happens.
void ProcesadorClient_ClearCestaGlobal(VCIdentificadorRef const &cesta);
void ProcesadorClient_SetTabladirCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir const *);
void ProcesadorClient_AddTabladirCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir &);
void ProcesadorClient_AddDirCestaGlobal(VCIdentificadorRef const &cesta, unsigned int nDir);
void ProcesadorClient_QuitarTabladirDeCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir &);
void ProcesadorClient_QuitarDirDeCestaGlobal(VCIdentificadorRef const &cesta, unsigned int nDir);
void ProcesadorClient_CruzarTabladirConCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir &);
unsigned int ProcesadorClient_LocalizarDirEnCestaGlobal(VCIdentificadorRef const &cesta, unsigned int nDir);     // all bits set when absent
void ProcesadorClient_EnviaMensajeCestaGlobal(VCIdentificadorRef const &cesta, QString const &szTexto);
VCTabladir *ProcesadorClient_CrearCopiaCestaGlobal(VCIdentificadorRef const &cesta);
VCProcesador *ProcesadorClient_CrearSubProcesadorCestaGlobal(VCProcesador &, VCIdentificadorRef const &cesta);

// The branch on which a processor works.
class VCConSucursal
{
public:
    virtual VCMainSucursalRun *GetSucursal() const = 0;

protected:
    ~VCConSucursal() = default;
};
VCMainSucursalRun *ProcesadorClient_GetSucursal(VCProcesador const *);       // null for a processor that isn't the client's
VCMapObjeto const *ProcesadorClient_GetMapTabla(VCProcesador const *);       // null without an origin

// Gives a processor over data what it asks of the client.
template <typename Base>
class VCProcesadorClient : public Base, public VCConSucursal
{
public:
    using Base::Base;
    VCProcesadorClient(VCProcesadorClient const &otro) : Base(otro) {}

    bool GetEngancheRun(QString &szServidor, QString &szSesion) const override;

    void ClearCestaGlobal(VCIdentificadorRef const &cesta) override { ProcesadorClient_ClearCestaGlobal(cesta); }
    void SetTabladirCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir const *p) override { ProcesadorClient_SetTabladirCestaGlobal(cesta, p); }
    VCProcesador *CrearSubProcesadorCestaGlobal(VCIdentificadorRef const &cesta) override { return ProcesadorClient_CrearSubProcesadorCestaGlobal(*this, cesta); }
    VCTabladir *CrearCopiaCestaGlobal(VCIdentificadorRef const &cesta) override { return ProcesadorClient_CrearCopiaCestaGlobal(cesta); }
    void AddTabladirCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir &t) override { ProcesadorClient_AddTabladirCestaGlobal(cesta, t); }
    void AddDirCestaGlobal(VCIdentificadorRef const &cesta, unsigned int n) override { ProcesadorClient_AddDirCestaGlobal(cesta, n); }
    void QuitarTabladirDeCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir &t) override { ProcesadorClient_QuitarTabladirDeCestaGlobal(cesta, t); }
    void QuitarDirDeCestaGlobal(VCIdentificadorRef const &cesta, unsigned int n) override { ProcesadorClient_QuitarDirDeCestaGlobal(cesta, n); }
    void CruzarTabladirConCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir &t) override { ProcesadorClient_CruzarTabladirConCestaGlobal(cesta, t); }
    unsigned int LocalizarDirEnCestaGlobal(VCIdentificadorRef const &cesta, unsigned int n) override { return ProcesadorClient_LocalizarDirEnCestaGlobal(cesta, n); }
    void EnviaMensajeCestaGlobal(VCIdentificadorRef const &cesta, QString const &sz) override { ProcesadorClient_EnviaMensajeCestaGlobal(cesta, sz); }

    void InitProgressBar(VCMapObjeto const *pObjeto) override { ProcesadorClient_InitProgressBar(*this, pObjeto); }
    void EndProgressBar() override { ProcesadorClient_EndProgressBar(); }
    std::function<void()> GuardaDatos() override { return ProcesadorClient_GuardaDatos(Base::GuardaDatos()); }

    bool EjecutarProcesoPlano2(VCMapObjeto const *pProceso, VCIdentificadorRef const &cola) override
    {
        return ProcesadorClient_EjecutarProcesoPlano2(this, pProceso, cola);
    }
    bool EjecutarProcesoPlano3(VCMapObjeto const *p, bool bVariables) override { return ProcesadorClient_EjecutarProcesoPlano3(this, p, bVariables); }
    bool EjecutarProcesoPlano4(VCMapObjeto const *p, bool bVariables) override { return ProcesadorClient_EjecutarProcesoPlano4(this, p, bVariables); }
    bool EjecutarBusquedaPlano3(VCMapObjeto const *p, bool bVariables) override { return ProcesadorClient_BusquedaPlano3(this, p, bVariables); }
    VCProcesador *EjecutarObjeto(VCMapObjeto const *p, bool &bOK, QWidget *pParent) override { return ::EjecutarObjeto(p, this, bOK, pParent); }

    bool EjecutarInstruccion(VCMapObjeto const *pInstr) override
    {
        return Base::EjecutarInstruccion(pInstr) || ProcesadorClient_EjecutarInstruccion(*this, pInstr);
    }
    VCKorlanRootObjectForScript *CrearRootForJavaScript() override { return ProcesadorClient_CrearRootForJavaScript(this); }
    void ConectarObjetosFromPlanoToJavaScript(QScriptEngine &motor) override { ProcesadorClient_ConectarObjetosFromPlanoToJavaScript(this, motor); }
};

void ProcesadorClient_GetEnganche(VCMainSucursalRun const *, QString &szServidor, QString &szSesion);

template <typename Base>
bool VCProcesadorClient<Base>::GetEngancheRun(QString &szServidor, QString &szSesion) const
{
    ProcesadorClient_GetEnganche(GetSucursal(), szServidor, szSesion);
    return true;
}
