#pragma once
#include "model/values/vcdato.h"
#include "protocol/vcresultado.h"
#include <functional>
#include <optional>

class VCAccesoDatos;
class VCCalculadorDatos;
class VCFichaDatos;
class VCIdentificadorPrimario;
class VCIdentificadorRef;
class VCMapObjeto;
class VCProcesador;
class VCProcesadorFichaDatos;
class VCProcesadorListaDatos;

// Where records, formulas and processes work: the data boxes that can be reached from there, their global variables and
// the transactions over them. A branch of the client fills it over the network, the server over its store.
class VCEntornoDatos
{
public:
    virtual VCAccesoDatos *GetDatos(QString const &szCaja) = 0;      // null when no such data box runs
    VCAccesoDatos *GetDatos(VCIdentificadorRef const &objeto, VCIdentificadorPrimario &idObjeto);    // of the box that holds it

    // Copies, for other threads may change the variables. Nothing, and false, for one that doesn't exist.
    virtual std::optional<VCDato> GetVariableGlobal(VCIdentificadorRef const &id) = 0;
    virtual std::optional<VCDato> GetVariableGlobal(VCIdentificadorRef const &id, int nElemento) = 0;
    virtual void SetVariableGlobal(VCIdentificadorRef const &id, VCDato const &dato) = 0;
    virtual bool SetVariableGlobal(VCIdentificadorRef const &id, int nElemento, VCDato const &dato) = 0;

    virtual VCResultado IniciarTransaccion(QString const &szNombre, unsigned int *pnTransaccion) = 0;
    virtual VCResultado FinalizarTransaccion(unsigned int nTransaccion) = 0;
    virtual bool AbortarTransaccion(unsigned int nTransaccion, bool bConFicheros) = 0;   // as that of VCProcesador
    virtual std::function<bool()> MarcaTransaccion(unsigned int nTransaccion) = 0;       // the same

    // Each side has holders, calculators and processors of its own kind. All are the caller's; a processor takes its holder over.
    virtual VCFichaDatos *CreaFicha(VCAccesoDatos *pDatos, VCIdentificadorPrimario const &idTabla) = 0;
    VCFichaDatos *CreaFicha(VCIdentificadorRef const &tabla);        // without a record when nobody runs that table
    virtual VCCalculadorDatos *CreaCalculador(VCFichaDatos *pFicha) = 0;
    virtual VCCalculadorDatos *CreaCalculador(VCMapObjeto const *pObjeto) = 0;
    virtual VCProcesadorFichaDatos *CreaProcesadorFicha(VCFichaDatos *pFicha) = 0;
    virtual VCProcesadorListaDatos *CreaProcesadorLista(VCFichaDatos *pFicha) = 0;
    virtual VCProcesador *CreaProcesadorSinOrigen(VCMapObjeto const *pObjeto) = 0;

protected:
    ~VCEntornoDatos() = default;
};
