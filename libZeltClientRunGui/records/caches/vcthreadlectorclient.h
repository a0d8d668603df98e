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

// Reads in the background what views lack in the caches while they paint. A request names a key and the cell that waits for
// it; requests are served many keys at a time, and the cells signalled. The processor that owns the thread starts and stops
// it; views of the same thread append requests.
class VCThreadLectorClient : public QThread
{
    Q_OBJECT
public:
    explicit VCThreadLectorClient(QObject *pParent);
    ~VCThreadLectorClient() override;

    // The owner's thread. Starting one that runs does nothing; stopping returns when it has ended, for a reader at work
    // must not see its list change. A server that keeps it waiting is left at once.
    void Arranca();
    void stop();

    // The holder says of which branch and table; its contents play no part. False: there is nothing to wait for, as the
    // server has said a moment ago.
    bool AddColaThreadLectorFichasMaestras(VCClientFicha const *pFicha, QByteArray const &claveCodigo, int nFila, int nColumna);
    bool AddColaThreadLectorObjetos(VCClientFicha const *pFicha, QString const &szReferencia, int nFila, int nColumna);
    bool AddColaThreadLectorFichasVarias(VCClientFicha const *pFicha, VCIdentificadorPrimario const &idIndice, QByteArray const &clave,
                                         int nFila, int nColumna);

signals:
    void celdillaLeida(int nFila, int nColumna);
    void celdillasLeidas(int nFila1, int nColumna1, int nFila2, int nColumna2);      // around the cells of one key

protected:
    void run() final;
    virtual void LeePorDelante() {}                       // before the requests; calls ProcesarColas(false) now and then
    virtual bool QuedaPorLeer() const { return false; }   // asked with the lock held

    void ProcesarColas(bool bSeguir);                     // false: one batch of each queue
    bool Sigue() const { return !isInterruptionRequested(); }

private:
    enum ECola { eMaestros, eObjetos, eVarios };
    struct Celda
    {
        int nFila, nColumna;
    };
    // The waiting keys of one queue, holder and index, in the order in which they came.
    struct Grupo
    {
        ECola eCola;
        int nFicha;
        VCIdentificadorPrimario idIndice;
        std::deque<std::pair<quint64, QByteArray>> orden;
        QHash<QByteArray, std::vector<Celda>> celdas;
        QHash<QByteArray, QDeadlineTimer> ausentes;       // keys that the server doesn't have, until they are asked for again
    };

    int BuscaIndexFicha(VCClientFicha const *pFicha);
    bool Anade(ECola eCola, VCClientFicha const *pFicha, VCIdentificadorPrimario const &idIndice, QByteArray const &clave, Celda celda);
    Grupo *SiguienteGrupo(ECola eCola);
    bool HayPeticiones(ECola eCola) { return SiguienteGrupo(eCola); }
    bool ProcesaLote(ECola eCola);
    bool LeeLote(ECola eCola, VCClientFicha &ficha, VCIdentificadorPrimario const &idIndice, std::vector<QByteArray> const &claves,
                 QSet<QByteArray> &ausentes);

    QRecursiveMutex m_mutex;                              // guards everything below
    bool m_bEjecutando = false;                           // until the thread has decided to end
    std::vector<std::unique_ptr<VCClientFicha>> m_fichas; // never shrinks: the thread uses them without the lock
    std::vector<std::unique_ptr<Grupo>> m_grupos;         // the same
    quint64 m_nPeticiones = 0;
};
