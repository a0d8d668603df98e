#pragma once
#include "procesadordatos.h"
#include "processes/vcprocesadorficha.h"

// Runs processes on one record of a running data box.
class VCProcesadorFichaDatos : public VCProcesadorDatos<VCProcesadorFicha>
{
    Q_OBJECT
public:
    explicit VCProcesadorFichaDatos(VCFichaDatos *pFicha);                  // takes ownership
    VCProcesadorFichaDatos(VCProcesadorFichaDatos const &otro);             // with an empty record of its table

    VCEntornoDatos *GetEntorno() const final;
    VCFichaDatos *GetFichaDatos() const;
    VCProcesador *DuplicarProcesador() override;
    VCProcesadorFicha *DuplicarProcesadorConMismaFicha() override;
    void SetFichaDeTrabajo(VCFicha *pFicha) override;
    VCProcesador *CrearSubProcesadorFichaMaestroLee(VCIdentificadorPrimario const &idCampo) override;
    VCProcesador *CrearSubProcesadorFichaMaestroLockLee(unsigned int nTransaccion, VCIdentificadorPrimario const &idCampo) override;
    bool ModificarFichaNoAsegurada() override;
    VCProcesador *CargarHistorico(VCIdentificadorPrimario const &idHistorico, bool bModo) override;
    bool EresTu(unsigned int nInstancia, VCIdentificadorPrimario const &idTabla) override;

protected:
    virtual VCProcesadorFichaDatos *CreaIgual() const = 0;                  // calls the copy constructor of the derived class

private:
    void PonFicha(VCFichaDatos *pFicha);
    VCProcesador *HijoConCopia(VCFicha const *pMaestro);
};
