#pragma once
#include "procesadordatos.h"
#include "processes/vcprocesadorlista.h"

// Runs processes on a list of records of a running data box. There is only one current
// record: reading the next one replaces it.
class VCProcesadorListaDatos : public VCProcesadorDatos<VCProcesadorLista>
{
    Q_OBJECT
public:
    explicit VCProcesadorListaDatos(VCFichaDatos *pFicha);                  // takes ownership
    VCProcesadorListaDatos(VCProcesadorListaDatos const &otro);             // with an empty list
    ~VCProcesadorListaDatos() override;

    // Create a processor for the client or for the server, depending on the record. CreaDeHistorico(): with the records of
    // a plural link; null if they can't be found.
    static VCProcesadorListaDatos *CreaCon(VCFichaDatos *pFicha, std::unique_ptr<VCTabladir> pTabladir);
    static VCProcesadorListaDatos *CreaDeHistorico(VCFichaDatos &ficha, VCIdentificadorPrimario const &idHistorico, bool bModo);

    VCEntornoDatos *GetEntorno() const final;
    VCFicha *GetFicha() const override;
    VCFichaDatos *GetFichaDatos() const { return m_pFicha.get(); }
    VCValorFormula CalcularValor(VCFormula const &formula) override;
    VCDato CalcularFormulaConFichaExterna(VCFichaDatos *pFicha, VCFormula const &formula);
    VCProcesador *DuplicarProcesador() override;
    bool EresTu(unsigned int nInstancia, VCIdentificadorPrimario const &idTabla) override;

    void AllFichasModificarCampo(VCIdentificadorPrimario const &idCampo, VCDato &dato) override;
    void AllFichasModificarCampoSi(VCFormula const &condicion, VCIdentificadorPrimario const &idCampo, VCDato &dato) override;
    VCProcesador *CrearProcesadorFichaMismaTabla() override;
    VCProcesador *CrearSubProcesadorFichaMismaTabla() override { return Hijo(CrearProcesadorFichaMismaTabla()); }
    VCProcesadorLista *CrearSubProcesadorListaMismaTabla() override { return Hijo(CreaIgual()); }

    bool LeerFicha(unsigned int nDir) override;
    bool IsEmptyCampo(int nCampo) override;
    void GetCampo(int nCampo, VCDato &dato) override;
    void GetCampo(int nCampo, QVariant &valor) override;
    void GetCampo(QString const &szCampo, VCDato &dato) override;
    void GetCampoBuffer(int nCampo, QByteArray &bytes) override;
    void GetCampoBuffer(QString const &szCampo, QByteArray &bytes) override;
    VCProcesadorLista *CargarHistoricoTodos(VCIdentificadorPrimario const &idHistorico, bool bModo, bool bProgreso) override;
    VCProcesadorLista *CargarMaestrosPrivada(VCIdentificadorPrimario const &idCampo, VCKeyArray const &claves) override;
    VCProcesadorLista *CargarHistoricoFichaActual(VCIdentificadorPrimario const &idHistorico, bool bModo) override;
    VCProcesadorLista *CargarHistoricoFichaActualTabladirOnly(VCIdentificadorPrimario const &idHistorico, bool bModo) override;

protected:
    virtual VCProcesadorListaDatos *CreaIgual() const = 0;                  // calls the copy constructor of the derived class

private:
    void ModificaTodas(VCFormula const *pCondicion, VCIdentificadorPrimario const &idCampo, VCDato const &dato);

    std::unique_ptr<VCFichaDatos> m_pFicha;               // the current record
};
