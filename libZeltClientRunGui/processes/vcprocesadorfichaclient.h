#pragma once
#include "procesadorclient.h"
#include "processes/data/vcprocesadorfichadatos.h"
#include "records/caches/vcthreadlectorclient.h"

class VCClientFicha;
class VCMainSucursalRunData;

// Runs processes on one record of a data branch, on the client.
class VCProcesadorFichaClient : public VCProcesadorClient<VCProcesadorFichaDatos>
{
    Q_OBJECT
public:
    VCProcesadorFichaClient(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla);
    VCProcesadorFichaClient(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla);
    explicit VCProcesadorFichaClient(VCClientFicha const *pFicha);          // with an empty record of the same table
    VCProcesadorFichaClient(VCProcesadorFichaClient const &otro);            // also with an empty record
    explicit VCProcesadorFichaClient(std::unique_ptr<VCFichaDatos> pFicha);  // must be a VCClientFicha
    ~VCProcesadorFichaClient() override;

    VCMainSucursalRun *GetSucursal() const override;
    VCClientFicha *GetClientFicha() const;

    void StartThreadLectorFichas() override;
    void StopThreadLectorFichas() override;

    // Creates the thread that reads missing data for views in the background. Call this once, before adding requests.
    void InitThreadLectorFichas();
    VCThreadLectorClient *GetThreadLectorFichas() const { return m_pLector.get(); }
    void AddColaThreadLectorFichasMaestras(VCClientFicha const *pFicha, QByteArray const &claveCodigo, int nFila, int nColumna);
    void AddColaThreadLectorObjetos(VCClientFicha const *pFicha, QString const &szReferencia, int nFila, int nColumna);
    void AddColaThreadLectorFichasVarias(VCClientFicha const *pFicha, VCIdentificadorPrimario const &idIndice, QByteArray const &clave,
                                         int nFila, int nColumna);

    bool m_bParaEliminar = false;                            // a list has opened the form in order to delete the record

protected:
    VCProcesadorFichaDatos *CreaIgual() const override { return new VCProcesadorFichaClient(*this); }

private:
    std::unique_ptr<VCThreadLectorClient> m_pLector;
};
