#pragma once
#include "model/values/vcdecimal.h"
#include "procesadorclient.h"
#include "processes/vcprocesadorlista.h"
#include <QMutex>
#include <atomic>
#include <vector>

class VCClientCalculador;
class VCClientFicha;
class VCMainSucursalRunData;
class VCThreadLectorClientLista;

// A process of the client over a list of records, and what lists and grids on the screen read from: all share one current
// record, valid until the next one is read. A reader thread fills the caches ahead of them and adds up the totals of their
// footers.
class VCProcesadorListaClient : public VCProcesadorClient<VCProcesadorLista>
{
    Q_OBJECT
public:
    VCProcesadorListaClient(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla);
    VCProcesadorListaClient(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla);
    explicit VCProcesadorListaClient(VCClientFicha *pFicha);                // takes it over
    VCProcesadorListaClient(VCProcesadorListaClient const &otro);            // with an empty list
    ~VCProcesadorListaClient() override;

    // Over the records that a plural link of a record leads to; null when it leads nowhere.
    static VCProcesadorListaClient *CreaDeHistorico(VCClientFicha &ficha, VCIdentificadorPrimario const &idHistorico, bool bModo);

    VCFicha *GetFicha() const override;
    VCClientFicha *GetClientFicha() const { return m_pFicha.get(); }
    VCMainSucursalRun *GetSucursal() const override;
    VCValorFormula CalcularValor(VCFormula const &formula) override;
    VCDato CalcularFormulaConFichaExterna(VCClientFicha *pFicha, VCFormula const &formula);
    VCProcesador *DuplicarProcesador() override;
    bool EresTu(unsigned int nInstancia, VCIdentificadorPrimario const &idTabla) override;

    void AllFichasModificarCampo(VCIdentificadorPrimario const &idCampo, VCDato &dato) override;
    void AllFichasModificarCampoSi(VCFormula const &condicion, VCIdentificadorPrimario const &idCampo, VCDato &dato) override;
    VCProcesador *CrearProcesadorFichaMismaTabla() override;
    VCProcesador *CrearSubProcesadorFichaMismaTabla() override { return Hijo(CrearProcesadorFichaMismaTabla()); }
    VCProcesadorLista *CrearSubProcesadorListaMismaTabla() override { return Hijo(new VCProcesadorListaClient(*this)); }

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

    // --- Reading ahead (vcprocesadorlistaclient_lector.cpp) ---
    void StartThreadLectorFichas() override;
    void StopThreadLectorFichas() override;
    void ResetThreadLectorFichas() override;
    unsigned int OptimizaLecturas(unsigned int nPosicion) override;         // any thread; 0xFFFFFFFF: the first page
    void PrecargaPrimeraPagina() { OptimizaLecturas(0xFFFFFFFF); }
    void InitThreadLectorFichas();                        // made once, before it is used
    VCThreadLectorClientLista *GetThreadLectorFichas() const { return m_pLector.get(); }
    // False: there is nothing to wait for.
    bool AddColaThreadLectorFichasMaestras(VCClientFicha const *pFicha, QByteArray const &claveCodigo, int nFila, int nColumna);
    bool AddColaThreadLectorObjetos(VCClientFicha const *pFicha, QString const &szReferencia, int nFila, int nColumna);
    bool AddColaThreadLectorFichasVarias(VCClientFicha const *pFicha, VCIdentificadorPrimario const &idIndice, QByteArray const &clave,
                                         int nFila, int nColumna);

    // A view shows that place and has no record for it: read before the rest, then signalled. False when there is none.
    bool PideFila(unsigned int nPosicion);
    bool EstaLeida(unsigned int nPosicion) const;         // also when the server has no such record

    // --- Totals, by number. They are defined before the thread starts; it adds them up, any thread reads them ---
    void AddAcumulador(int n, VCFormula const *pFormula);                   // the formula stays its owner's
    bool HayAcumuladores() const { return !m_formulas.empty(); }
    VCDecimal GetAcumulado(int n) const;
    bool EstanAcumulados() const { return m_bAcumulados; }                  // over the whole list
    void ResetAcumulados();
    void SetAcumulados() { m_bAcumulados = true; }
    void AcumularAt(unsigned int nPosicion);

private:
    void ModificaTodas(VCFormula const *pCondicion, VCIdentificadorPrimario const &idCampo, VCDato const &dato);

    std::unique_ptr<VCClientFicha> m_pFicha;              // the current record
    std::unique_ptr<VCThreadLectorClientLista> m_pLector;

    std::vector<VCFormula const *> m_formulas;            // null for an unused number
    std::unique_ptr<VCClientFicha> m_pFichaAcumulador;    // the reader thread's, as the next one
    std::unique_ptr<VCClientCalculador> m_pCalculadorAcumulador;
    mutable QMutex m_mutexAcumulados;                     // guards the totals
    std::vector<VCDecimal> m_acumulados;
    std::atomic<bool> m_bAcumulados {false};
};
