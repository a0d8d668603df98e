#pragma once
#include "model/emitipomapobjeto.h"
#include "vcprocesador.h"

// Runs processes on one record.
class VCProcesadorFicha : public VCProcesador
{
    Q_OBJECT
public:
    VCProcesadorFicha();
    VCProcesadorFicha(VCProcesadorFicha const &otro);     // the derived class must set the record
    ~VCProcesadorFicha() override;

    VCFicha *GetFicha() const override { return m_pFicha; }
    bool EsTuTablaOrigen(VCIdentificadorRef const &tabla) override;
    bool EjecutarInstruccion(VCMapObjeto const *pInstr) override;
    void NotificacionRefresco(VCTabladir const *pCambios) override;
    std::function<void()> GuardaDatos() override;

    virtual void SetFichaDeTrabajo(VCFicha *pFicha) = 0;  // doesn't take ownership
    // The caller owns the new processors.
    virtual VCProcesadorFicha *DuplicarProcesadorConMismaFicha() = 0;
    virtual VCProcesador *CrearSubProcesadorFichaMaestroLee(VCIdentificadorPrimario const &idCampo) = 0;       // null without a master
    virtual VCProcesador *CrearSubProcesadorFichaMaestroLockLee(unsigned int nTransaccion, VCIdentificadorPrimario const &idCampo) = 0;
    virtual bool ModificarFichaNoAsegurada() = 0;
    virtual VCProcesador *CargarHistorico(VCIdentificadorPrimario const &, bool) { return nullptr; }

    VCMapObjeto const *GetMapTabla() const;
    int LocalizaObjetoTabla(EMITipoMapObjeto eTipo, VCIdentificadorPrimario const &id) const;                  // -1 when it has none

    VCFicha *m_pFicha = nullptr;
    bool m_bFichaAjena = false;                           // m_pFicha isn't owned
};
