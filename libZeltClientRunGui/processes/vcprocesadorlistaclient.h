#pragma once
#include "model/values/vcdecimal.h"
#include "procesadorclient.h"
#include "processes/data/vcprocesadorlistadatos.h"
#include <QMutex>
#include <atomic>
#include <vector>

class VCCacheRegistrosTabla;
class VCClientCalculador;
class VCClientFicha;
class VCMainSucursalRunData;
class VCThreadLectorClientLista;

// Runs processes on a list of records, on the client. Lists and grids also read their records from it. They all share
// one current record: reading the next one replaces it. A reader thread fills the caches before views need the records,
// and adds up the totals of the views' footers.
class VCProcesadorListaClient : public VCProcesadorClient<VCProcesadorListaDatos>
{
    Q_OBJECT
public:
    VCProcesadorListaClient(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla);
    VCProcesadorListaClient(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla);
    explicit VCProcesadorListaClient(VCClientFicha *pFicha);                // takes ownership
    VCProcesadorListaClient(VCProcesadorListaClient const &otro);            // with an empty list
    ~VCProcesadorListaClient() override;

    VCClientFicha *GetClientFicha() const;
    VCMainSucursalRun *GetSucursal() const override;
    void AvisaFallo(unsigned short nError) override;
    void CalcularFormulaListaPlano3(VCFormula const &formula, EModoCalculo eModo, VCDato &resultado) override;

    // --- Reading ahead (vcprocesadorlistaclient_lector.cpp) ---
    void StartThreadLectorFichas() override;
    void StopThreadLectorFichas() override;
    void ResetThreadLectorFichas() override;
    unsigned int OptimizaLecturas(unsigned int nPosicion, VCFicha *pFicha = nullptr) override;      // any thread; 0xFFFFFFFF: the first page
    void PrecargaPrimeraPagina() { OptimizaLecturas(0xFFFFFFFF); }
    void InitThreadLectorFichas();                        // creates the thread; call this once, first
    VCThreadLectorClientLista *GetThreadLectorFichas() const { return m_pLector.get(); }
    // Request data for a cell of a view. False: nothing to wait for. The key is empty, or
    // the server didn't have it a short time ago.
    bool AddColaThreadLectorFichasMaestras(VCClientFicha const *pFicha, QByteArray const &claveCodigo, int nFila, int nColumna);
    bool AddColaThreadLectorObjetos(VCClientFicha const *pFicha, QString const &szReferencia, int nFila, int nColumna);
    bool AddColaThreadLectorFichasVarias(VCClientFicha const *pFicha, VCIdentificadorPrimario const &idIndice, QByteArray const &clave,
                                         int nFila, int nColumna);

    // Requests the record at a place that a view shows. The thread reads it before others, and then emits
    // fichasLeidas(). False: there is nothing to read.
    bool PideFila(unsigned int nPosicion);
    bool EstaLeida(unsigned int nPosicion) const;          // true also if there is no such record
    // Number of records that the thread reads ahead. If it computes totals itself, it reads all
    // records. Set this before the thread starts.
    unsigned int m_nLeerPorDelante = 0x20000;

    // --- Totals, by number. Add them before the thread starts, which computes them. Any thread can read them ---
    void AddAcumulador(int n, VCFormula const *pFormula, bool bEnServidor = false);      // doesn't take ownership
    bool HayAcumuladores() const { return !m_acumuladores.empty(); }
    bool HayAcumuladoresLocales() const;                  // true: the client computes some totals, and must read all records
    VCDecimal GetAcumulado(int n) const;
    bool EstanAcumulados() const { return m_bAcumulados; }                  // true: the reader thread has finished them
    bool EstaAcumulado(int n) const;                      // true: this total is ready; those from the server may be much earlier
    void InitAcumulador();
    void ResetAcumulados();
    void SetAcumulados() { m_bAcumulados = true; }
    void AcumularAt(unsigned int nPosicion);
    void AcumularPlano3();                                // asks the server for the totals that are still missing

protected:
    VCProcesadorListaDatos *CreaIgual() const override { return new VCProcesadorListaClient(*this); }

private:
    struct Acumulador
    {
        VCFormula const *pFormula = nullptr;              // null for an unused number
        bool bEnServidor = false;
        bool bRecibido = false;                           // guarded by m_mutexAcumulados, like nTotal
        VCDecimal nTotal;
    };
    void OptimizaMaestros(VCClientFicha &recorrida, unsigned int nDesde, unsigned int nHasta) const;
    bool EstaEnMemoria() const;
    VCCacheRegistrosTabla const *GetCache() const;        // null for a table in memory: nothing to read ahead

    std::unique_ptr<VCThreadLectorClientLista> m_pLector;
    std::unique_ptr<VCClientFicha> m_pFichaAcumulador;    // for the reader thread, like the next one
    std::unique_ptr<VCClientCalculador> m_pCalculadorAcumulador;
    mutable QMutex m_mutexAcumulados;
    std::vector<Acumulador> m_acumuladores;
    std::atomic<bool> m_bAcumulados {false};
};
