/*
 * Reads, writes and searches the records of one data instance on behalf of a run, and reaches the
 * variables of that instance. VCEjecucion::GetDatosDe creates an object when the run first needs
 * the instance and hands out the same one afterwards, so the variables in memory and the records
 * read ahead are shared by everything the run does with that instance, its triggers included.
 * Where a call belongs to a transaction, it names it by the number the run got for it.
 */
#pragma once
#include "processes/data/vcaccesodatos.h"
#include "records/vcfichas.h"
#include "vccatalogo.h"
#include <optional>

class VCDato;
class VCRunVariables;

// Gives the processes on the server access to a data instance in the database. Tables in memory only exist in clients.
// Variables in memory exist as long as the run.
class VCDatosServidor final : public VCAccesoDatos
{
public:
    // Keeps a reference to the run, so it must not outlive it; VCEjecucion ensures this by owning
    // the object in m_datos.
    VCDatosServidor(VCEjecucion &ejecucion, VCInstanciaServidor const &instancia, VCMapCaja *pCaja);
    // Has to be defined where VCRunVariables is complete, because unique_ptr can't delete a type
    // that is only declared.
    ~VCDatosServidor();

    VCTablaPtr GetTabla(Id const &idTabla) const;
    // nElemento: nullopt for a variable that isn't an array.
    std::optional<VCDato> LeeVariable(Id const &id, std::optional<int> nElemento);
    // The result counts for elements of arrays: VCEjecucion::SetVariableGlobal returns it to its
    // caller for these and drops it for plain variables.
    bool GuardaVariable(Id const &id, std::optional<int> nElemento, VCDato const &dato);
    int MideVariable(Id const &id);

    VCEntornoDatos *GetEntorno() override;
    VCMapCaja *GetCajaDatos() const override { return m_pCaja; }
    // The code is signed in the catalogue and unsigned in this interface. It isn't 0 for objects
    // from GetDatosDe, which creates none for that code.
    unsigned int GetNumeroInstancia() const override { return unsigned(m_instancia.nCodigo); }
    VCAccesoDatos *GetSucursalHistorica(QString const &szCaja) override;

    VCResultado LeerRegistro(VCRegistro *pRegistro) override;
    VCResultado LockLeerRegistro(unsigned int nTransaccion, VCRegistro *pRegistro) override;
    VCResultado LoadCampoObjeto(VCRegistro *pRegistro, Id const &idCampo) override;
    // In VCEjecucion::EnTransaccion the number 0 stands for an operation outside a transaction,
    // which gets a short one of its own; an unknown number yields eTransaccionDeshecha.
    VCResultado AgregarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro) override;
    VCResultado ModificarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro) override;
    VCResultado ModificarRegistroNoAsegurado(VCRegistro *pRegistro) override;
    VCResultado BorrarRegistro(unsigned int nTransaccion, VCRegistro *pRegistro) override;
    VCResultado BorrarRegistroSinDesactualizar(unsigned int nTransaccion, VCRegistro *pRegistro) override;
    bool ExisteEnIndicesClaveUnica(VCRegistro *pRegistro, QList<VCMapObjeto *> &indices) override;

    unsigned int BusKey(Id const &idTabla, Id const &idIndice, char const *pClave) override;
    unsigned int BusKeyCual(int nSelector, Id const &idTabla, Id const &idIndice, char const *pClave, QByteArray *pHallada) override;
    VCResultado BusLee(Id const &idTabla, Id const &idIndice, char const *pClave, VCRegistro *pRegistro) override;
    VCResultado BusLeeCual(int nSelector, Id const &idTabla, Id const &idIndice, char const *pClave, VCRegistro *pRegistro) override;
    VCResultado BusLockLee(unsigned int nTransaccion, Id const &idTabla, Id const &idIndice, char const *pClave, VCRegistro *pRegistro) override;

    VCResultado BusTdLimites(Id const &idTabla, Id const &idIndice, char const *pDesde, char const *pHasta, VCTabladir &tabladir) override;
    VCResultado BusTdPalabras(Id const &idTabla, Id const &idIndice, QString const &szPalabras, bool bTodas, VCTabladir &tabladir) override;
    VCResultado BusTdTrozosPalabras(Id const &idTabla, Id const &idIndice, QString const &szTrozos, VCTabladir &tabladir) override;
    VCResultado BusKeyMultiLeerRegistros(VCRegistro *pRegistro, Id const &idIndice, VCKeyArray const &claves, VCTabladir &tabladir,
                                  VCKeyArray &noHalladas) override;
    VCResultado BusTdLimitesIC(Id const &idIndice, char const *pDesde, char const *pHasta, VCTabladir &tabladir) override;
    VCResultado BusTdPalabrasIC(Id const &idIndice, QString const &szPalabras, bool bTodas, VCTabladir &tabladir) override;
    VCResultado BusTdTrozosPalabrasIC(Id const &idIndice, QString const &szTrozos, VCTabladir &tabladir) override;

    // A copy, because GetDatosDe passes a local variable: a reference would dangle as soon as that
    // function returns.
    const VCInstanciaServidor m_instancia;

private:
    using Indice = std::shared_ptr<VCIndiceGuardado const>;
    using Escritura = unsigned short (VCFichas::*)(VCFichas::Autor const &, VCTablaPtr const &, VCRegistro &, VCFichas::Respuesta const &);

    VCTablaPtr GetTabla(VCRegistro const *pRegistro) const;
    Indice GetIndice(VCTablaPtr const &pTabla, Id const &idIndice) const;
    Indice GetIndiceEntero(Id const &idTabla, Id const &idIndice) const;
    Indice GetComplejo(Id const &idIndice) const;
    void Anota(VCTablaServidor const &tabla, quint32 nFicha) const;
    bool Lee(VCTablaPtr const &pTabla, quint32 nFicha, QByteArray &buffer);
    // Takes the VCFichas method as a pointer, so that operations with the same parameters can
    // share one path from the record to the store.
    VCResultado Escribe(Escritura escribe, unsigned int nTransaccion, VCRegistro *pRegistro);
    VCResultado Borra(unsigned int nTransaccion, VCRegistro *pRegistro, bool bActualiza);
    VCResultado Resulta(VCRegistro *pRegistro, VCResultado const &resultado) const;
    VCRunVariables &GetEnMemoria();

    // The records of a table that were read last, and some that follow them.
    struct Adelantadas
    {
        VCTablaPtr pTabla;
        quint32 nSecuencia = 0;              // sequence number when they were read: valid until the next write
        quint32 nPrimera = 0;
        QVector<QByteArray> buffers;         // null: no such record
    };

    VCEjecucion &m_ejecucion;
    VCFichas &m_fichas;
    VCMapCaja *const m_pCaja;                // owned by the registry of boxes
    std::unique_ptr<VCRunVariables> m_pEnMemoria;
    QHash<quint32, Adelantadas> m_adelantadas;           // by table number
};
