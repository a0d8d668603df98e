#pragma once
#include "formula/vccalculador.h"
#include "formula/vcvalorformula.h"
#include "model/values/vcidentificadorref.h"
#include "instructions/tablaclient.h"
#include "processes/vcprocesador.h"

class VCMainSucursalRun;

// What the client's processors do alike, whether they work on a record, on a list or on nothing. Each names the branch on
// which it works. The new processors, lists and records are the caller's unless said otherwise.

bool ProcesadorClient_IniciarTransaccion(VCProcesador &, VCMainSucursalRun *, QString const &szNombre);
bool ProcesadorClient_FinalizarTransaccion(VCProcesador &, VCMainSucursalRun *);
bool ProcesadorClient_AbortarTransaccion(VCProcesador &, VCMainSucursalRun *);

VCFicha *ProcesadorClient_CrearNuevaFichaMemoria(VCProcesador &, VCMainSucursalRun *, QString const &szNombre, VCIdentificadorRef const &tabla);
VCFicha *ProcesadorClient_CrearCopiaFichaMemoria(VCProcesador &, QString const &szNombre, VCFicha const *pFicha);
VCProcesador *ProcesadorClient_CrearProcesadorFicha(VCMainSucursalRun *, VCIdentificadorRef const &tabla);
VCProcesador *ProcesadorClient_CrearProcesadorFicha(VCFicha const *);
VCProcesador *ProcesadorClient_CrearProcesadorLista(VCMainSucursalRun *, VCIdentificadorRef const &tabla);
VCProcesador *ProcesadorClient_CrearProcesadorSinOrigen(VCMainSucursalRun *, VCMapObjeto const *pObjeto);
VCProcesador *ProcesadorClient_CargarLista(VCMainSucursalRun *, VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &idIndice,
                                           QList<VCDato> const &valores);     // null also when the search fails
bool ProcesadorClient_SinPlano(VCMapObjeto const *pProceso);                 // in the background or on the server: false, and says so
void ProcesadorClient_InitProgressBar(VCProcesador &, VCMapObjeto const *pObjeto);
void ProcesadorClient_EndProgressBar();
VCKorlanRootObjectForScript *ProcesadorClient_CrearRootForJavaScript(VCProcesador *pProcesador);        // the caller's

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
VCMainSucursalRun *ProcesadorClient_GetSucursal(VCProcesador *);             // null for a processor that isn't the client's
void ProcesadorClient_SetDatoGlobal(VCProcesador *, VCIdentificadorRef const &variable, VCDato const &);
bool ProcesadorClient_SetDatoGlobal(VCProcesador *, VCIdentificadorRef const &variable, int nElemento, VCDato const &);

// Gives a core processor (over a record, a list or nothing) what it asks of the client.
template <typename Base>
class VCProcesadorClient : public Base, public VCConSucursal
{
public:
    VCProcesadorClient() = default;
    VCProcesadorClient(VCProcesadorClient const &otro) : Base(otro) {}

    VCValorFormula CalcularValor(VCFormula const &formula) override { return this->m_pCalculador->CalcularValor(formula); }
    VCDato CalcularFormula(VCFormula const &formula) final { return this->CalcularValor(formula).GetDato(); }
    bool GetEngancheRun(QString &szServidor, QString &szSesion) const override;
    bool IniciarTransaccion(QString const &szNombre) override { return ProcesadorClient_IniciarTransaccion(*this, GetSucursal(), szNombre); }
    bool FinalizarTransaccion() override { return ProcesadorClient_FinalizarTransaccion(*this, GetSucursal()); }
    bool AbortarTransaccion() override { return ProcesadorClient_AbortarTransaccion(*this, GetSucursal()); }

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

    VCFicha *CrearNuevaFichaMemoria(QString const &szNombre, VCIdentificadorRef &tabla) override { return ProcesadorClient_CrearNuevaFichaMemoria(*this, GetSucursal(), szNombre, tabla); }
    VCFicha *CrearCopiaFichaMemoria(QString const &szNombre, VCFicha const *pFicha) override { return ProcesadorClient_CrearCopiaFichaMemoria(*this, szNombre, pFicha); }
    void SetDatoGlobal(VCIdentificadorRef const &variable, VCDato const &dato) override { ProcesadorClient_SetDatoGlobal(this, variable, dato); }
    bool SetDatoGlobal(VCIdentificadorRef const &variable, int n, VCDato const &dato) override { return ProcesadorClient_SetDatoGlobal(this, variable, n, dato); }
    void InitProgressBar(VCMapObjeto const *pObjeto) override { ProcesadorClient_InitProgressBar(*this, pObjeto); }
    void EndProgressBar() override { ProcesadorClient_EndProgressBar(); }

    VCProcesador *CrearProcesadorFicha(VCIdentificadorRef const &tabla) override { return ProcesadorClient_CrearProcesadorFicha(GetSucursal(), tabla); }
    VCProcesador *CrearProcesadorFicha(VCFicha const *pFicha) override { return ProcesadorClient_CrearProcesadorFicha(pFicha); }
    VCProcesador *CrearProcesadorLista(VCIdentificadorRef const &tabla) override { return ProcesadorClient_CrearProcesadorLista(GetSucursal(), tabla); }
    VCProcesador *CrearProcesadorSinOrigen(VCMapObjeto const *pObjeto) override { return ProcesadorClient_CrearProcesadorSinOrigen(GetSucursal(), pObjeto); }
    VCProcesador *CrearSubProcesadorFicha(VCIdentificadorRef const &tabla) override { return Hijo(CrearProcesadorFicha(tabla)); }
    VCProcesador *CrearSubProcesadorFicha(VCFicha const *pFicha) override { return Hijo(CrearProcesadorFicha(pFicha)); }
    VCProcesador *CrearSubProcesadorLista(VCIdentificadorRef const &tabla) override { return Hijo(CrearProcesadorLista(tabla)); }
    VCProcesador *CargarLista(VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &idIndice, QList<VCDato> const &valores) override
    {
        return ProcesadorClient_CargarLista(GetSucursal(), tabla, idIndice, valores);
    }
    bool EjecutarProcesoPlano2(VCMapObjeto const *pProceso, VCIdentificadorRef const &) override { return ProcesadorClient_SinPlano(pProceso); }
    bool EjecutarProcesoPlano3(VCMapObjeto const *pProceso, bool) override { return ProcesadorClient_SinPlano(pProceso); }
    bool EjecutarProcesoPlano4(VCMapObjeto const *pProceso, bool) override { return ProcesadorClient_SinPlano(pProceso); }
    VCProcesador *CargarListaIndiceComplejo(VCIdentificadorRef const &, QList<VCDato> const &) override { return nullptr; }

    bool EjecutarInstruccion(VCMapObjeto const *pInstr) override
    {
        return Base::EjecutarInstruccion(pInstr) || ProcesadorClient_EjecutarInstruccion(*this, pInstr);
    }
    VCKorlanRootObjectForScript *CrearRootForJavaScript() override { return ProcesadorClient_CrearRootForJavaScript(this); }
    void ConectarObjetosFromPlanoToJavaScript(QScriptEngine &) override {}

protected:
    template <typename Procesador> Procesador *Hijo(Procesador *pProcesador)
    {
        if (pProcesador)
            pProcesador->SetProcesadorPadre(this);
        return pProcesador;
    }
};

void ProcesadorClient_GetEnganche(VCMainSucursalRun const *, QString &szServidor, QString &szSesion);

template <typename Base>
bool VCProcesadorClient<Base>::GetEngancheRun(QString &szServidor, QString &szSesion) const
{
    ProcesadorClient_GetEnganche(GetSucursal(), szServidor, szSesion);
    return true;
}
