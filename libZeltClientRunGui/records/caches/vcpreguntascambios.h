#pragma once
#include <QMutex>
#include <QThread>
#include <QWaitCondition>
#include <atomic>
#include <deque>
#include <map>

class VCMainSucursalRun;
class VCMainSucursalRunData;

// Asks the server what has changed, and drops that from the caches, on a thread of its own: the server tells each change in two
// answers only, so a question reaches its end even when those who wait for it are told to stop. The thread begins with a question and
// ends when there has been none for a while.
class VCPreguntasCambios : public QThread
{
public:
    ~VCPreguntasCambios() override;

    // Returns when a question that began after this call has been answered. False: it failed, or nobody wants to wait any more.
    bool Pregunta(VCMainSucursalRunData *pSucursal, int nMilisegundos);          // -1: as long as it takes
    void Olvida(VCMainSucursalRun const *pSucursal);      // returns when nothing is asked for it any more
    bool TomaCaidos() { return m_bCaidos.exchange(false); }          // whether records have been dropped since it was last asked

private:
    struct Preguntas
    {
        quint32 nPedidas = 0;
        quint32 nHechas = 0;                              // those up to this one have had their question …
        quint32 nContestadas = 0;                         // … and these an answer
    };

    void run() override;
    void Arranca();

    QMutex m_mutex;                                       // guards everything below
    QWaitCondition m_pedida, m_hecha;
    bool m_bEjecutando = false;                           // until the thread has decided to end
    std::deque<VCMainSucursalRunData *> m_cola;
    VCMainSucursalRunData *m_pActual = nullptr;           // being asked for
    std::map<VCMainSucursalRun const *, Preguntas> m_preguntas;
    std::atomic<bool> m_bCaidos {false};
};
