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

// The environment of records, formulas and processes: the accessible data boxes, their global variables and their
// transactions. A branch of the client implements it over the network, the server with its store.
class VCEntornoDatos
{
public:
    virtual VCAccesoDatos *GetDatos(QString const &szCaja) = 0;      // null if no such data box is running
    VCAccesoDatos *GetDatos(VCIdentificadorRef const &objeto, VCIdentificadorPrimario &idObjeto);    // data of the object's box

    // These return copies, because other threads can change the variables. std::nullopt or
    // false: there is no such variable.
    virtual std::optional<VCDato> GetVariableGlobal(VCIdentificadorRef const &id) = 0;
    virtual std::optional<VCDato> GetVariableGlobal(VCIdentificadorRef const &id, int nElemento) = 0;
    virtual void SetVariableGlobal(VCIdentificadorRef const &id, VCDato const &dato) = 0;
    virtual bool SetVariableGlobal(VCIdentificadorRef const &id, int nElemento, VCDato const &dato) = 0;

    virtual VCResultado IniciarTransaccion(QString const &szNombre, unsigned int *pnTransaccion) = 0;
    virtual VCResultado FinalizarTransaccion(unsigned int nTransaccion) = 0;
    virtual bool AbortarTransaccion(unsigned int nTransaccion, bool bConFicheros) = 0;   // bConFicheros: also undoes changes of files
    virtual std::function<bool()> MarcaTransaccion(unsigned int nTransaccion) = 0;       // see VCProcesador::MarcaTransaccion()

    // Client and server create objects of their own classes. The caller owns them. A processor takes ownership of pFicha.
    virtual VCFichaDatos *CreaFicha(VCAccesoDatos *pDatos, VCIdentificadorPrimario const &idTabla) = 0;
    VCFichaDatos *CreaFicha(VCIdentificadorRef const &tabla);        // m_pRegistro is null if the table isn't accessible
    virtual VCCalculadorDatos *CreaCalculador(VCFichaDatos *pFicha) = 0;
    virtual VCCalculadorDatos *CreaCalculador(VCMapObjeto const *pObjeto) = 0;
    virtual VCProcesadorFichaDatos *CreaProcesadorFicha(VCFichaDatos *pFicha) = 0;
    virtual VCProcesadorListaDatos *CreaProcesadorLista(VCFichaDatos *pFicha) = 0;
    virtual VCProcesador *CreaProcesadorSinOrigen(VCMapObjeto const *pObjeto) = 0;

protected:
    ~VCEntornoDatos() = default;
};
