#pragma once
#include "formula/vccalculador.h"
#include "formula/vcvalorformula.h"
#include "processes/vcprocesador.h"
#include "vcentornodatos.h"

enum class EMIComandoInstruccion : qint16;

// Common functions of the processors that use the data of running boxes, on client and
// server. The caller owns the new processors.

// The main processor has the number of the transaction, so that its whole chain uses the same one.
bool ProcesadorDatos_IniciarTransaccion(VCProcesador &, VCEntornoDatos &, QString const &szNombre);
bool ProcesadorDatos_FinalizarTransaccion(VCProcesador &, VCEntornoDatos &);
bool ProcesadorDatos_AbortarTransaccion(VCProcesador &, VCEntornoDatos &, bool bConFicheros);

VCFicha *ProcesadorDatos_CrearNuevaFichaMemoria(VCProcesador &, VCEntornoDatos &, QString const &szNombre, VCIdentificadorRef const &tabla);
VCFicha *ProcesadorDatos_CrearCopiaFichaMemoria(VCProcesador &, QString const &szNombre, VCFicha const *pFicha);
// Null if none of the accessible boxes has the table.
VCProcesador *ProcesadorDatos_CrearProcesadorFicha(VCEntornoDatos &, VCIdentificadorRef const &tabla);
VCProcesador *ProcesadorDatos_CrearProcesadorFicha(VCFicha const *pFicha);               // with an empty record of the same table
VCProcesador *ProcesadorDatos_CrearProcesadorLista(VCEntornoDatos &, VCIdentificadorRef const &tabla);
// Null also if the search fails.
VCProcesador *ProcesadorDatos_CargarLista(VCEntornoDatos &, VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &idIndice,
                                          QList<VCDato> const &valores);
VCProcesador *ProcesadorDatos_CargarListaIndiceComplejo(VCEntornoDatos &, VCIdentificadorRef const &indice, QList<VCDato> const &valores);
bool ProcesadorDatos_EjecutarInstruccion(VCProcesador &, VCMapObjeto const *pInstr);     // instructions that start objects
bool ProcesadorDatos_TieneFuncion(EMIComandoInstruccion);

// Gives a processor access to its environment, which is the client or the server.
class VCConEntorno
{
public:
    virtual VCEntornoDatos *GetEntorno() const = 0;
    // Runs an object on this processor's data. The caller owns the returned processor, which can be null. bOK: true if
    // the user has accepted, or the work was done.
    virtual VCProcesador *EjecutarObjeto(VCMapObjeto const *pObjeto, bool &bOK, QWidget *pParent) = 0;
    // Runs a search on the server. The list that it finds becomes the processor's output.
    virtual bool EjecutarBusquedaPlano3(VCMapObjeto const *pBusqueda, bool bVariables) = 0;

protected:
    ~VCConEntorno() = default;
};

// Implements the virtual functions of a processor that need access to the data.
template <typename Base>
class VCProcesadorDatos : public Base, public VCConEntorno
{
public:
    using Ref = VCIdentificadorRef;

    VCProcesadorDatos() = default;
    VCProcesadorDatos(VCProcesadorDatos const &otro) : Base(otro) {}

    VCValorFormula CalcularValor(VCFormula const &formula) override { return this->m_pCalculador->CalcularValor(formula); }
    VCDato CalcularFormula(VCFormula const &formula) final { return this->CalcularValor(formula).GetDato(); }

    bool IniciarTransaccion(QString const &szNombre) override { return ProcesadorDatos_IniciarTransaccion(*this, *GetEntorno(), szNombre); }
    bool FinalizarTransaccion() override { return ProcesadorDatos_FinalizarTransaccion(*this, *GetEntorno()); }
    bool AbortarTransaccion() override { return ProcesadorDatos_AbortarTransaccion(*this, *GetEntorno(), false); }
    bool PierdeTransaccion() override { return ProcesadorDatos_AbortarTransaccion(*this, *GetEntorno(), true); }
    std::function<bool()> MarcaTransaccion() override
    {
        const unsigned int nTransaccion = this->GetProcesadorPrincipal()->m_nTransaccion;
        return nTransaccion ? GetEntorno()->MarcaTransaccion(nTransaccion) : nullptr;
    }

    void SetDatoGlobal(Ref const &variable, VCDato const &dato) override { GetEntorno()->SetVariableGlobal(variable, dato); }
    bool SetDatoGlobal(Ref const &variable, int n, VCDato const &dato) override { return GetEntorno()->SetVariableGlobal(variable, n, dato); }
    VCFicha *CrearNuevaFichaMemoria(QString const &szNombre, Ref &tabla) override
    {
        return ProcesadorDatos_CrearNuevaFichaMemoria(*this, *GetEntorno(), szNombre, tabla);
    }
    VCFicha *CrearCopiaFichaMemoria(QString const &szNombre, VCFicha const *pFicha) override
    {
        return ProcesadorDatos_CrearCopiaFichaMemoria(*this, szNombre, pFicha);
    }

    VCProcesador *CrearProcesadorFicha(Ref const &tabla) override { return ProcesadorDatos_CrearProcesadorFicha(*GetEntorno(), tabla); }
    VCProcesador *CrearProcesadorFicha(VCFicha const *pFicha) override { return ProcesadorDatos_CrearProcesadorFicha(pFicha); }
    VCProcesador *CrearProcesadorLista(Ref const &tabla) override { return ProcesadorDatos_CrearProcesadorLista(*GetEntorno(), tabla); }
    VCProcesador *CrearProcesadorSinOrigen(VCMapObjeto const *pObjeto) override { return GetEntorno()->CreaProcesadorSinOrigen(pObjeto); }
    VCProcesador *CrearSubProcesadorFicha(Ref const &tabla) override { return Hijo(CrearProcesadorFicha(tabla)); }
    VCProcesador *CrearSubProcesadorFicha(VCFicha const *pFicha) override { return Hijo(CrearProcesadorFicha(pFicha)); }
    VCProcesador *CrearSubProcesadorLista(Ref const &tabla) override { return Hijo(CrearProcesadorLista(tabla)); }
    VCProcesador *CargarLista(Ref const &tabla, VCIdentificadorPrimario const &idIndice, QList<VCDato> const &valores) override
    {
        return ProcesadorDatos_CargarLista(*GetEntorno(), tabla, idIndice, valores);
    }
    VCProcesador *CargarListaIndiceComplejo(Ref const &indice, QList<VCDato> const &valores) override
    {
        return ProcesadorDatos_CargarListaIndiceComplejo(*GetEntorno(), indice, valores);
    }

    bool EjecutarInstruccion(VCMapObjeto const *pInstr) override
    {
        return Base::EjecutarInstruccion(pInstr) || ProcesadorDatos_EjecutarInstruccion(*this, pInstr);
    }

protected:
    template <typename Procesador> Procesador *Hijo(Procesador *pProcesador)
    {
        if (pProcesador)
            pProcesador->SetProcesadorPadre(this);
        return pProcesador;
    }
};
