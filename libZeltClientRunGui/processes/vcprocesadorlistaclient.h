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

// A process of the client over a list of records, and what lists and grids on the screen read from: all share one current
// record, valid until the next one is read. A reader thread fills the caches ahead of them and adds up the totals of their
// footers.
class VCProcesadorListaClient : public VCProcesadorClient<VCProcesadorListaDatos>
{
    Q_OBJECT
public:
    VCProcesadorListaClient(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla);
    VCProcesadorListaClient(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla);
    explicit VCProcesadorListaClient(VCClientFicha *pFicha);                // takes it over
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
    void InitThreadLectorFichas();                        // made once, before it is used
    VCThreadLectorClientLista *GetThreadLectorFichas() const { return m_pLector.get(); }
    // False: there is nothing to wait for.
    bool AddColaThreadLectorFichasMaestras(VCClientFicha const *pFicha, QByteArray const &claveCodigo, int nFila, int nColumna);
    bool AddColaThreadLectorObjetos(VCClientFicha const *pFicha, QString const &szReferencia, int nFila, int nColumna);
    bool AddColaThreadLectorFichasVarias(VCClientFicha const *pFicha, VCIdentificadorPrimario const &idIndice, QByteArray const &clave,
                                         int nFila, int nColumna);

    // A view shows that place and has no record for it: read before the rest, then signalled. False when there is none.
    bool PideFila(unsigned int nPosicion);
    bool EstaLeida(unsigned int nPosicion) const;          // also when there is no such record
    unsigned int m_nLeerPorDelante = 0x20000;             // of a list without totals, unasked; set before the thread starts

    // --- Totals, by number. They are defined before the thread starts; it adds them up, any thread reads them ---
    void AddAcumulador(int n, VCFormula const *pFormula, bool bEnServidor = false);      // the formula stays its owner's
    bool HayAcumuladores() const { return !m_acumuladores.empty(); }
    bool HayAcumuladoresLocales() const;                  // for these every record must be read
    VCDecimal GetAcumulado(int n) const;
    bool EstanAcumulados() const { return m_bAcumulados; }                  // all of them, over the whole list
    bool EstaAcumulado(int n) const;                      // the server's may be ready long before the others
    void InitAcumulador();
    void ResetAcumulados();
    void SetAcumulados() { m_bAcumulados = true; }
    void AcumularAt(unsigned int nPosicion);
    void AcumularPlano3();                                // asks for those of the server that it hasn't got

protected:
    VCProcesadorListaDatos *CreaIgual() const override { return new VCProcesadorListaClient(*this); }

private:
    struct Acumulador
    {
        VCFormula const *pFormula = nullptr;              // null for an unused number
        bool bEnServidor = false;
        bool bRecibido = false;                           // under the lock, as the next one
        VCDecimal nTotal;
    };
    void OptimizaMaestros(VCClientFicha &recorrida, unsigned int nDesde, unsigned int nHasta) const;
    bool EstaEnMemoria() const;
    VCCacheRegistrosTabla const *GetCache() const;        // null in memory: there is nothing to read ahead

    std::unique_ptr<VCThreadLectorClientLista> m_pLector;
    std::unique_ptr<VCClientFicha> m_pFichaAcumulador;    // the reader thread's, as the next one
    std::unique_ptr<VCClientCalculador> m_pCalculadorAcumulador;
    mutable QMutex m_mutexAcumulados;
    std::vector<Acumulador> m_acumuladores;
    std::atomic<bool> m_bAcumulados {false};
};
