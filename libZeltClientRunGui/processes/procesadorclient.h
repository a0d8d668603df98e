#pragma once
#include "instructions/tablaclient.h"
#include "lanzador.h"
#include "planos.h"
#include "processes/data/procesadordatos.h"
#include "scripts/enlacescripts.h"

class VCMainSucursalRun;

// Functions that the client adds to all its processors: on a record, on a list or without data.
// The caller owns the new processors and lists.

VCProcesador *ProcesadorClient_CargarLista(VCMainSucursalRun *, VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &idIndice,
                                           QList<VCDato> const &valores);     // null also if the search fails
void ProcesadorClient_InitProgressBar(VCProcesador &, VCMapObjeto const *pObjeto);
void ProcesadorClient_EndProgressBar();
// Returns a function that calls repone, if it isn't null. The caches then ask the server for changes before they are read
// again: others may have saved the records meanwhile.
std::function<void()> ProcesadorClient_GuardaDatos(std::function<void()> const &repone);

// Global baskets belong to the application branch of their box. If there is no such branch, these functions do nothing.
void ProcesadorClient_ClearCestaGlobal(VCIdentificadorRef const &cesta);
void ProcesadorClient_SetTabladirCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir const *);
void ProcesadorClient_AddTabladirCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir &);
void ProcesadorClient_AddDirCestaGlobal(VCIdentificadorRef const &cesta, unsigned int nDir);
void ProcesadorClient_QuitarTabladirDeCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir &);
void ProcesadorClient_QuitarDirDeCestaGlobal(VCIdentificadorRef const &cesta, unsigned int nDir);
void ProcesadorClient_CruzarTabladirConCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir &);
unsigned int ProcesadorClient_LocalizarDirEnCestaGlobal(VCIdentificadorRef const &cesta, unsigned int nDir);     // NoEsta if absent
void ProcesadorClient_EnviaMensajeCestaGlobal(VCIdentificadorRef const &cesta, QString const &szTexto);
VCTabladir *ProcesadorClient_CrearCopiaCestaGlobal(VCIdentificadorRef const &cesta);
VCProcesador *ProcesadorClient_CrearSubProcesadorCestaGlobal(VCProcesador &, VCIdentificadorRef const &cesta);

// Base of the client's processors, which work on a branch (sucursal).
class VCConSucursal
{
public:
    virtual VCMainSucursalRun *GetSucursal() const = 0;

protected:
    ~VCConSucursal() = default;
};
VCMainSucursalRun *ProcesadorClient_GetSucursal(VCProcesador const *);       // null: not a processor of the client
VCMapObjeto const *ProcesadorClient_GetMapTabla(VCProcesador const *);       // null if it has no record or list

// Implements the virtual functions of a processor that need the client.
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
