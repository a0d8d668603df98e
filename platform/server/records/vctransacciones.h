#pragma once
#include "processes/vcintento.h"
#include "protocol/codigos.h"
#include <QHash>
#include <QMap>
#include <QMutex>
#include <QSet>
#include <QWaitCondition>
#include <atomic>
#include <functional>
#include <memory>

class VCAlmacen;

// Identifies a record.
using VCFichaID = QPair<quint32, quint32>;               // table number in the database, record number

// A transaction of a client or of a run on the server. Its writes change the database at once. The undo log keeps the old
// values until it ends, except for a bPropia transaction, which is a single SQL transaction.
struct VCTransaccion {
    enum EFin { Abierta, Finalizada, DeshechaPorBloqueo, Deshecha };

    quint32 nNumero = 0;
    quint32 nFamilia = 0;                                // each session of this family can use it
    bool bPropia = false;                                // for a single command or write, which ends it
    bool bDeRun = false;                                 // started by a run, which must begin again after a rollback
    // Locked by the command that uses the transaction. "Under uso" means: guarded by this mutex.
    QMutex uso;
    bool bDeshaciendo = false;                           // under uso: its rollback has begun; it can't be committed
    bool bConDiario = false;                             // under uso: the undo log may hold changes of it
    // Under uso. True: a locked record only fails the current command, not the transaction.
    bool bSigueSiOcupada = false;
    bool bDosVeces = false;                              // under uso; true: repeating the run would repeat an effect
    int nCliente = -1;                                   // under uso: socket of the client that waits for the command
    // Under uso. True: a command uses the transaction. At its end it adds its own steps,
    // then calls AcabaPasos() if necessary.
    bool bEnComando = false;
    std::atomic<quint32> nOperaciones {0};               // changed under uso
    struct Lugar {
        quint32 nDiario;                                 // sequence number
        int nPasos;
    };
    QMap<quint32, Lugar> lugares;                        // under uso: savepoints, by the value of nOperaciones
    VCIntento::Pasos pasos;                              // under uso: effects of processes outside of records
    bool bDejaPasos = false;                             // under uso: a rollback doesn't undo the steps
    // True: its owner rolls it back, or a part of it, so processes that use it must stop.
    std::atomic<bool> bRevocada {false};

    // Changes only while both uso and the mutex of VCTransacciones are locked. Lock one of them to read it.
    EFin eFin = Abierta;
    // Under uso. True after a rollback: changes were lost, or the client may not know of it. So the commit must fail.
    bool bPerdida = false;

    // Guarded by the mutex of VCTransacciones:
    QSet<VCFichaID> fichas;                              // locked until the transaction ends
    QSet<VCFichaID> inciertas;                           // records that it has added, deleted or given another code
    std::shared_ptr<VCTransaccion> pEspera;              // the transaction that has the record or key which this one needs

    unsigned short GetCodigo() const;                    // returned by commands that try to use it; eBien: it is open
    void Anade(VCIntento::Pasos nuevos);                 // under uso: adds the steps of a run that has ended
    void DeshazPasos(int nDesde = 0);
    void AcabaPasos();                                   // call at its end: undoes the steps, or makes them permanent
};
using VCTransaccionPtr = std::shared_ptr<VCTransaccion>;

// The locks of records, and the state of all transactions.
class VCTransacciones
{
public:
    explicit VCTransacciones(VCAlmacen &almacen);
    ~VCTransacciones();                                  // undoes steps of open transactions; the next start restores records

    VCTransaccionPtr Inicia(quint32 nFamilia, bool bPropia = false);
    void Promueve(VCTransaccionPtr const &pTransaccion);             // turns a bPropia transaction into a normal one
    // Returns eBien if the transaction is open, otherwise the code for commands that try to use it.
    unsigned short Busca(quint32 nNumero, quint32 nFamilia, VCTransaccionPtr &pTransaccion);
    // Also returns ended transactions, for repeated commits and rollbacks. Null: this family has no such transaction.
    VCTransaccionPtr GetPorNumero(quint32 nNumero, quint32 nFamilia);

    // Locks the record. If another transaction has locked it, waits at most two seconds, or ten if a
    // failure would lose work and the other transaction belongs to another program. False: not locked, for
    // example because waiting would be a deadlock.
    bool Bloquea(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha);
    bool IntentaBloquear(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha);      // without waiting
    bool EsperaA(VCTransaccionPtr const &pTransaccion, quint32 nOtra);                    // waits for the end of nOtra, like Bloquea()
    void Anota(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha);             // locks ficha, and adds it to inciertas
    bool HayInciertasDeOtras(VCTransaccion const &transaccion);
    // Returns the number of another transaction that has the record in its inciertas, or 0.
    quint32 GetQuienDecide(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha);
    bool Tiene(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha);
    void Suelta(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha);            // unlocks a record that isn't needed
    void Termina(VCTransaccionPtr const &pTransaccion, VCTransaccion::EFin eFin, bool bPerdida = false);
    QList<VCTransaccionPtr> GetAbiertas(quint32 nFamilia);                                // 0: of all

    // Called for a transaction that another one waits for. Rolls it back if its program
    // seems to have crashed. True: it has ended.
    std::function<bool(VCTransaccionPtr const &)> m_cede;
    std::function<bool(VCTransaccion const &)> m_abandona;           // called for the transaction that waits; true: it gives up

private:
    VCTransaccionPtr Toma(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha);
    bool HayCirculo(VCTransaccionPtr const &pTransaccion, VCTransaccionPtr const &pHasta) const;
    bool Espera(VCTransaccionPtr const &pTransaccion, std::function<VCTransaccionPtr()> const &quien);

    VCAlmacen &m_almacen;
    QMutex m_mutex;                                      // guards everything below; unlocked during SQL
    QWaitCondition m_terminada;
    QHash<quint32, VCTransaccionPtr> m_transacciones;    // open and ended ones, but none with bPropia
    QHash<VCFichaID, VCTransaccionPtr> m_bloqueos;
    int m_nInciertas = 0;                                // number of inciertas of all transactions
    quint32 m_nSiguiente = 0;
    quint32 m_nReservadas = 0;                           // numbers up to here are reserved in the database
    quint32 m_nAnteriores = 0;                           // ended transactions up to this number may only be in the database
};
