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

// A record of a table, as locks know it.
using VCFichaID = QPair<quint32, quint32>;               // the table's number in the store, the record's

// One client transaction. Writes go into place at once; what they replaced is kept until it ends.
struct VCTransaccion {
    enum EFin { Abierta, Finalizada, DeshechaPorBloqueo, Deshecha };

    quint32 nNumero = 0;
    quint32 nFamilia = 0;                                // of sessions: any of them may use the number
    bool bPropia = false;                                // of a single command, ended by it
    bool bDeRun = false;                                 // a run has begun it, and would have to begin again
    QMutex uso;                                          // one command at a time
    bool bDeshaciendo = false;                           // under uso: an undo has begun, and nothing else may end it
    bool bConDiario = false;                             // under uso: the undo log may hold changes of it
    bool bSigueSiOcupada = false;                        // under uso: a busy record refuses the command that works in it, and nothing else …
    bool bDosVeces = false;                              // … whose run would then do something twice
    int nCliente = -1;                                   // under uso: the connection whose client waits for that command
    bool bEnComando = false;                             // under uso: one works in it, and settles the steps once it has handed in its own
    std::atomic<quint32> nOperaciones {0};               // changed under uso
    struct Lugar {
        quint32 nDiario;                                 // the end of the undo log
        int nPasos;
    };
    QMap<quint32, Lugar> lugares;                        // under uso: by the operations it had when somebody asked
    VCIntento::Pasos pasos;                              // under uso: what processes have done in it beside the records …
    bool bDejaPasos = false;                             // … which stays, for somebody has ordered the undo
    std::atomic<bool> bRevocada {false};                 // its owner waits to undo it: a process that works in it stops

    // It ends under uso and the lock of VCTransacciones: whoever reads these two holds one of them.
    EFin eFin = Abierta;
    bool bPerdida = false;                               // undone with work in it, or without the client noticing

    // Under the lock of VCTransacciones:
    QSet<VCFichaID> fichas;                              // locked until the end
    QSet<VCFichaID> inciertas;                           // of them, those that are added, deleted or get another code only by its commit
    std::shared_ptr<VCTransaccion> pEspera;              // whose record or key this one waits for

    unsigned short GetCodigo() const;                    // what a command on it answers
    void Anade(VCIntento::Pasos nuevos);                 // under uso, as the next one: of a run that has just ended in it
    void DeshazPasos(int nDesde = 0);
    void AcabaPasos();                                   // as it has ended
};
using VCTransaccionPtr = std::shared_ptr<VCTransaccion>;

// Who holds which record, and how every transaction ended.
class VCTransacciones
{
public:
    explicit VCTransacciones(VCAlmacen &almacen);
    ~VCTransacciones();                                  // records of those that are open are undone at the next start, files now

    VCTransaccionPtr Inicia(quint32 nFamilia, bool bPropia = false);
    void Promueve(VCTransaccionPtr const &pTransaccion);             // that of a single command becomes a real one
    // eBien and the open transaction, or what a command on this number answers.
    unsigned short Busca(quint32 nNumero, quint32 nFamilia, VCTransaccionPtr &pTransaccion);
    // Open or ended, for commits and undos that come again; null when this family never had it.
    VCTransaccionPtr GetPorNumero(quint32 nNumero, quint32 nFamilia);

    // Waits for a record that another transaction holds: ten seconds at most if there is something to lose, else two. Not in a circle.
    bool Bloquea(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha);
    bool IntentaBloquear(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha);      // without waiting
    bool EsperaA(VCTransaccionPtr const &pTransaccion, quint32 nOtra);                    // to end
    void Anota(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha);             // as its own, and uncertain for the others
    bool HayInciertasDeOtras(VCTransaccion const &transaccion);
    quint32 GetQuienDecide(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha);           // another one that is still open, or 0
    bool Tiene(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha);
    void Suelta(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha);            // one that it has just locked in vain
    void Termina(VCTransaccionPtr const &pTransaccion, VCTransaccion::EFin eFin, bool bPerdida = false);
    QList<VCTransaccionPtr> GetAbiertas(quint32 nFamilia);                                // 0: of all

    // Asked when somebody waits: a transaction whose program has died is undone and gives way.
    std::function<bool(VCTransaccionPtr const &)> m_cede;
    std::function<bool(VCTransaccion const &)> m_abandona;           // the same: nobody needs the record any more

private:
    VCTransaccionPtr Toma(VCTransaccionPtr const &pTransaccion, VCFichaID const &ficha);
    bool HayCirculo(VCTransaccionPtr const &pTransaccion, VCTransaccionPtr const &pHasta) const;
    bool Espera(VCTransaccionPtr const &pTransaccion, std::function<VCTransaccionPtr()> const &quien);

    VCAlmacen &m_almacen;
    QMutex m_mutex;                                      // everything below; never held during SQL
    QWaitCondition m_terminada;
    QHash<quint32, VCTransaccionPtr> m_transacciones;    // open and ended
    QHash<VCFichaID, VCTransaccionPtr> m_bloqueos;
    int m_nInciertas = 0;                                // of all transactions
    quint32 m_nSiguiente = 0;
    quint32 m_nReservadas = 0;                           // numbers given out once are never given again, whatever happens
    quint32 m_nAnteriores = 0;                           // those up to here come from before this start
};
