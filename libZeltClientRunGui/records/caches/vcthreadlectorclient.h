#pragma once
#include "model/values/vcidentificadorprimario.h"
#include <QDeadlineTimer>
#include <QHash>
#include <QMutex>
#include <QSet>
#include <QThread>
#include <deque>
#include <memory>
#include <vector>

class VCClientFicha;

// Reads data in the background that views need for painting and that aren't in the caches. A request consists of a key and
// the cell that waits for it. The thread reads many keys at a time, and then emits signals for their cells. The processor
// that owns this object starts and stops the thread. Views add requests on the processor's thread.
class VCThreadLectorClient : public QThread
{
    Q_OBJECT
public:
    explicit VCThreadLectorClient(QObject *pParent);
    ~VCThreadLectorClient() override;

    // Call these on the owner's thread. Arranca() does nothing if the thread is running. stop() returns when the thread has
    // ended, because a list mustn't change while it is being read. It also ends a wait for a server.
    void Arranca();
    void stop();

    // Add a request. pFicha only gives the branch and the table. False: nothing to wait for. The key is empty, or
    // the server didn't have it a short time ago.
    bool AddColaThreadLectorFichasMaestras(VCClientFicha const *pFicha, QByteArray const &claveCodigo, int nFila, int nColumna);
    bool AddColaThreadLectorObjetos(VCClientFicha const *pFicha, QString const &szReferencia, int nFila, int nColumna);
    bool AddColaThreadLectorFichasVarias(VCClientFicha const *pFicha, VCIdentificadorPrimario const &idIndice, QByteArray const &clave,
                                         int nFila, int nColumna);

signals:
    void celdillaLeida(int nFila, int nColumna);
    void celdillasLeidas(int nFila1, int nColumna1, int nFila2, int nColumna2);      // range with all cells of one key

protected:
    void run() final;
    virtual void LeePorDelante() {}                       // runs before the requests; calls ProcesarColas(false) now and then
    virtual bool QuedaPorLeer() const { return false; }   // called while m_mutex is locked

    void ProcesarColas(bool bSeguir);                     // false: only one batch of each queue
    bool Sigue() const { return !isInterruptionRequested(); }

private:
    enum ECola { eMaestros, eObjetos, eVarios };
    struct Celda
    {
        int nFila, nColumna;
    };
    // Keys that are still to be read for one queue, table and index, in the order of the requests.
    struct Grupo
    {
        ECola eCola;
        int nFicha;
        VCIdentificadorPrimario idIndice;
        std::deque<std::pair<quint64, QByteArray>> orden;
        QHash<QByteArray, std::vector<Celda>> celdas;
        QHash<QByteArray, QDeadlineTimer> ausentes;       // missing on the server; not requested again before this time
    };

    int BuscaIndexFicha(VCClientFicha const *pFicha);
    bool Anade(ECola eCola, VCClientFicha const *pFicha, VCIdentificadorPrimario const &idIndice, QByteArray const &clave, Celda celda);
    Grupo *SiguienteGrupo(ECola eCola);
    bool HayPeticiones(ECola eCola) { return SiguienteGrupo(eCola); }
    bool ProcesaLote(ECola eCola);
    bool LeeLote(ECola eCola, VCClientFicha &ficha, VCIdentificadorPrimario const &idIndice, std::vector<QByteArray> const &claves,
                 QSet<QByteArray> &ausentes);

    QRecursiveMutex m_mutex;                              // guards everything below
    bool m_bEjecutando = false;                           // true until the thread has decided to end
    std::vector<std::unique_ptr<VCClientFicha>> m_fichas; // never shrinks: the thread uses them without the lock
    std::vector<std::unique_ptr<Grupo>> m_grupos;         // never shrinks either
    quint64 m_nPeticiones = 0;
};
