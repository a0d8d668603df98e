#pragma once
#include "procesadorclient.h"
#include "processes/data/vcprocesadorfichadatos.h"
#include "records/caches/vcthreadlectorclient.h"

class VCClientFicha;
class VCMainSucursalRunData;

// A process of the client over one record of a data branch.
class VCProcesadorFichaClient : public VCProcesadorClient<VCProcesadorFichaDatos>
{
    Q_OBJECT
public:
    VCProcesadorFichaClient(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla);
    VCProcesadorFichaClient(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla);
    explicit VCProcesadorFichaClient(VCClientFicha const *pFicha);          // an empty record of its table
    VCProcesadorFichaClient(VCProcesadorFichaClient const &otro);            // the same
    explicit VCProcesadorFichaClient(std::unique_ptr<VCFichaDatos> pFicha);  // a holder of the client
    ~VCProcesadorFichaClient() override;

    VCMainSucursalRun *GetSucursal() const override;
    VCClientFicha *GetClientFicha() const;

    void StartThreadLectorFichas() override;
    void StopThreadLectorFichas() override;

    // Reads in the background what views of the record lack. Made once, before requests are added.
    void InitThreadLectorFichas();
    VCThreadLectorClient *GetThreadLectorFichas() const { return m_pLector.get(); }
    void AddColaThreadLectorFichasMaestras(VCClientFicha const *pFicha, QByteArray const &claveCodigo, int nFila, int nColumna);
    void AddColaThreadLectorObjetos(VCClientFicha const *pFicha, QString const &szReferencia, int nFila, int nColumna);
    void AddColaThreadLectorFichasVarias(VCClientFicha const *pFicha, VCIdentificadorPrimario const &idIndice, QByteArray const &clave,
                                         int nFila, int nColumna);

    bool m_bParaEliminar = false;                            // a list has opened the form on the record to delete it

protected:
    VCProcesadorFichaDatos *CreaIgual() const override { return new VCProcesadorFichaClient(*this); }

private:
    std::unique_ptr<VCThreadLectorClient> m_pLector;
};
