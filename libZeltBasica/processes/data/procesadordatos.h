#pragma once
#include "formula/vccalculador.h"
#include "formula/vcvalorformula.h"
#include "processes/vcprocesador.h"
#include "vcentornodatos.h"

enum class EMIComandoInstruccion : qint16;

// What the processors over running data boxes do alike, in the client and on the server, whether they work on a record, on a
// list or on nothing. The new processors are the caller's.

// The number of a transaction lies in the main processor, so that all below work in the same one.
bool ProcesadorDatos_IniciarTransaccion(VCProcesador &, VCEntornoDatos &, QString const &szNombre);
bool ProcesadorDatos_FinalizarTransaccion(VCProcesador &, VCEntornoDatos &);
bool ProcesadorDatos_AbortarTransaccion(VCProcesador &, VCEntornoDatos &, bool bConFicheros);

VCFicha *ProcesadorDatos_CrearNuevaFichaMemoria(VCProcesador &, VCEntornoDatos &, QString const &szNombre, VCIdentificadorRef const &tabla);
VCFicha *ProcesadorDatos_CrearCopiaFichaMemoria(VCProcesador &, QString const &szNombre, VCFicha const *pFicha);
// By a table: null when none of the boxes that can be reached has it.
VCProcesador *ProcesadorDatos_CrearProcesadorFicha(VCEntornoDatos &, VCIdentificadorRef const &tabla);
VCProcesador *ProcesadorDatos_CrearProcesadorFicha(VCFicha const *pFicha);               // an empty record of its table
VCProcesador *ProcesadorDatos_CrearProcesadorLista(VCEntornoDatos &, VCIdentificadorRef const &tabla);
// Null also when the search fails.
VCProcesador *ProcesadorDatos_CargarLista(VCEntornoDatos &, VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &idIndice,
                                          QList<VCDato> const &valores);
VCProcesador *ProcesadorDatos_CargarListaIndiceComplejo(VCEntornoDatos &, VCIdentificadorRef const &indice, QList<VCDato> const &valores);
bool ProcesadorDatos_EjecutarInstruccion(VCProcesador &, VCMapObjeto const *pInstr);     // those that start objects
bool ProcesadorDatos_TieneFuncion(EMIComandoInstruccion);

// What a processor knows of the side on which it runs.
class VCConEntorno
{
public:
    virtual VCEntornoDatos *GetEntorno() const = 0;
    // Runs an object over this processor's data. What comes out is the caller's, or null. bOK: accepted, or done.
    virtual VCProcesador *EjecutarObjeto(VCMapObjeto const *pObjeto, bool &bOK, QWidget *pParent) = 0;
    // A search where the data are; its list is left as the processor's output.
    virtual bool EjecutarBusquedaPlano3(VCMapObjeto const *pBusqueda, bool bVariables) = 0;

protected:
    ~VCConEntorno() = default;
};

// Gives a core processor what it asks of the data.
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
