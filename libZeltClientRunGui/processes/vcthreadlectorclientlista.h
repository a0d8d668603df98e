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

    void Reset();                                         // starts again from the beginning; only while it is stopped
    void PideFila(unsigned int n);                        // any thread; reads this row before the others
    bool FaltanFichas() const { return m_bFaltanFichas; } // any thread; true: the totals are incomplete, a record couldn't be read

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

    mutable QMutex m_mutexPedidas;                        // guards the range of rows that views wait for; its end is exclusive
    unsigned int m_nPedidasDesde = 0, m_nPedidasHasta = 0;
};
