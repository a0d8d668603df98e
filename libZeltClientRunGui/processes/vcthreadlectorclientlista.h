#pragma once
#include "records/caches/vcthreadlectorclient.h"
#include <atomic>

class VCProcesadorListaClient;

// Reads a list's records into the cache before the views ask for them, and adds up its totals.
class VCThreadLectorClientLista : public VCThreadLectorClient
{
    Q_OBJECT
public:
    explicit VCThreadLectorClientLista(VCProcesadorListaClient *pLista);    // not owned
    ~VCThreadLectorClientLista() override;

    void Reset();                                         // from the beginning; while it doesn't run
    void PideFila(unsigned int n);                        // any thread: it goes before the rest
    bool FaltanFichas() const { return m_bFaltanFichas; } // any thread: a record couldn't be read, so its sums are no totals

signals:
    void fichasLeidas(int nPrimera, int nUltima);         // rows
    void pieChanged();

protected:
    void LeePorDelante() override;
    bool QuedaPorLeer() const override;

private:
    void LeePedidas();
    bool AseguraLeida(unsigned int n);

    static constexpr unsigned int nAntesDelServidor = 300;

    VCProcesadorListaClient *m_pLista;
    bool m_bCompleta = false;
    std::atomic<bool> m_bFaltanFichas {false};
    unsigned int m_nLeidas = 0;                           // the first place that hasn't been read ahead

    mutable QMutex m_mutexPedidas;                        // guards the places that a view waits for, the last one excluded
    unsigned int m_nPedidasDesde = 0, m_nPedidasHasta = 0;
};
