#pragma once
#include <QMutex>
#include <QThread>
#include <QWaitCondition>
#include <atomic>
#include <deque>
#include <map>

class VCMainSucursalRun;
class VCMainSucursalRunData;

// Asks the server which records have changed, and removes them from the caches, on its own thread. The server reports each
// change in only two replies. So a request is completed even if the threads that wait for it are stopped. The thread starts
// with a request, and ends when there has been none for some time.
class VCPreguntasCambios : public QThread
{
public:
    ~VCPreguntasCambios() override;

    // Returns when a request that began after this call has ended. nMilisegundos -1: no time limit. False: the request
    // failed, or the wait was cancelled or timed out.
    bool Pregunta(VCMainSucursalRunData *pSucursal, int nMilisegundos);
    void Olvida(VCMainSucursalRun const *pSucursal);      // returns when no request for the branch is running
    bool TomaCaidos() { return m_bCaidos.exchange(false); }          // true: records were removed since the last call

private:
    struct Preguntas
    {
        quint32 nPedidas = 0;
        quint32 nHechas = 0;                              // last call of Pregunta() whose request has ended
        quint32 nContestadas = 0;                         // last call whose request the server has answered
    };

    void run() override;
    void Arranca();

    QMutex m_mutex;                                       // guards everything below
    QWaitCondition m_pedida, m_hecha;
    bool m_bEjecutando = false;                           // true until the thread has decided to end
    std::deque<VCMainSucursalRunData *> m_cola;
    VCMainSucursalRunData *m_pActual = nullptr;           // branch of the running request
    std::map<VCMainSucursalRun const *, Preguntas> m_preguntas;
    std::atomic<bool> m_bCaidos {false};
};
