#pragma once
#include "protocol/vcresultado.h"
#include <QEventLoop>
#include <QScopedValueRollback>
#include <QString>
#include <QStringList>
#include <functional>
#include <memory>
#include <vector>

// An attempt to run a process, with the effects that it has had outside of records, such as moved files (steps). Attempts
// are nested, as processes call each other on a thread; the caller takes over the steps of an inner attempt. Outside of a
// run most of the static functions do nothing.
class VCIntento
{
public:
    using Repone = std::function<void()>;

    // pnTransaccion: points to the number of the run's open transaction (0: none). guarda returns a function that restores
    // the run's record or list to its state at the time of the call.
    explicit VCIntento(unsigned int const *pnTransaccion = nullptr, std::function<Repone()> guarda = nullptr);
    ~VCIntento();
    Q_DISABLE_COPY(VCIntento)

    // --- Effects outside of records (steps) ---
    // A step belongs to the open transaction, or else to the one that the run opens next. It is undone if this transaction
    // is rolled back, and permanent once it is committed. After the first commit of a run, steps between two transactions
    // are permanent at once.
    struct Paso
    {
        QString szQue;                                    // name for the user, if the step can't be undone
        std::function<void()> deshace;                    // undoes the step, unless others have changed the result
        std::shared_ptr<void> pMarca;                     // from Testigo::MarcaPorAhora()
    };
    using Pasos = std::vector<Paso>;
    static void AlDeshacer(QString const &szQue, std::function<void()> deshace, std::shared_ptr<void> pMarca = nullptr);
    static bool SeDeshace();                              // true: a step added now can still be undone
    static bool Guarda(qint64 nBytes);                    // counts received data that the run keeps; false: too much to keep
    static int GetLugar() { return GetActual() ? int(s_pActual->m_pasos.size()) : 0; }
    static void Deshaz(int nLugar = 0);                   // undoes the run's steps from nLugar on, the last one first
    static void Deshaz(Pasos const &pasos);
    // Call this when a transaction was rolled back. Undoes all steps of the run that keeps its transaction number at this
    // address. nPerdida: the number of the transaction; the steps of callers that have it open are undone, too.
    static void Pierde(unsigned int const &nTransaccion, unsigned int nPerdida = 0);

    // For effects that can't be undone. If the run fails afterwards, it is only repeated if the user agrees, who sees the
    // names of these effects. haz returns true if the effect has happened.
    static void NoSeDeshace(QString const &szQue);
    static bool NoSeDeshace(QString const &szQue, std::function<bool()> const &haz);
    static void Suma(QString const &szQue);               // like NoSeDeshace(), for effects that the server's store has noted itself
    static bool HayFirme() { return GetActual() && s_pActual->HaDejadoFirme(); }         // true: not all can be undone

    // Gets notified about effects of runs that can be started again after a crash of the program, so that they
    // aren't repeated as if nothing had been done.
    class Testigo
    {
    public:
        virtual void AntesDeLoFirme() = 0;                // called before an effect that can't be undone
        virtual std::shared_ptr<void> MarcaPorAhora() = 0;           // called before a step; the mark exists as long as the step

    protected:
        ~Testigo() = default;
    };
    static inline thread_local Testigo *s_pTestigo = nullptr;
    static std::shared_ptr<void> MarcaPorAhora() { return s_pActual && s_pTestigo ? s_pTestigo->MarcaPorAhora() : nullptr; }

    // Called after the transaction was committed, or with 0 after a write outside of transactions. Makes the steps of the
    // run and of its callers permanent, but stops at a caller that has another transaction open. If one of these runs is
    // repeated later, its record or list is restored to its present state. bFichas (a form has saved): this also holds for
    // the remaining callers. szQue: name for the user; empty if the commit is in doubt.
    static void Confirma(QString const &szQue, unsigned int nTransaccion, bool bFichas = false);

    // --- Failures. szMotivo: the text of a trigger that refused. True: the run reports the failure itself ---
    static bool Anota(VCResultado const &fallo, QString const &szMotivo = QString());
    static bool Escucha();                                // true: failures on this thread belong to the run now
    // True: the run can roll back its own part of this transaction. A locked record then
    // needn't roll back the whole transaction.
    static bool PuedeVolver(unsigned int nTransaccion) { return nTransaccion && Escucha() && s_pActual->m_nVuelve == nTransaccion; }
    // The result must exist while event handlers run. Exceptions of these handlers don't reach the run outside, so a run
    // that they start can roll back its own part of the transaction.
    static auto Tope() { return QScopedValueRollback<VCIntento const *>(s_pTope, s_pActual); }
    // Throws a VCTransaccionException if a request of the run got no reply, because the
    // run would continue without the values.
    static void Exige()
    {
        if (s_pActual && !s_pActual->m_fallo)
            s_pActual->Falla();
    }

    [[noreturn]] static void Corta(QString const &szMotivo);         // ends the run; repeating doesn't help
    [[noreturn]] static void Detiene();                   // stops the run and its callers, because the user wants it

    // Handles events during a run. What their handlers do isn't part of the run, and the timers of views wait.
    // bConRelojes: timers don't wait, because a script may need one; if a handler then has an effect that can't be
    // undone, this counts as an effect of the run.
    static void AtiendeEventos(QEventLoop::ProcessEventsFlags flags = QEventLoop::ExcludeUserInputEvents, bool bConRelojes = false);
    static void AtiendeLosDeScript() { AtiendeEventos(QEventLoop::ExcludeUserInputEvents, true); }
    static bool EnPausa();                                // true: called while such events are handled, not in a dialog

    // Exists while a formula is evaluated whose result is stored or added up. A computed
    // field without a value then ends the run, too.
    class Valor
    {
    public:
        Valor();
        ~Valor();
        Q_DISABLE_COPY(Valor)
        static bool SeExige() { return s_pActual && s_pActual->m_bExigeValor && Escucha(); }

    private:
        VCIntento *const m_pIntento;
        const bool m_bAntes;
    };

    // Exists during a write. If the write is refused, the run counts this and reports it at its end, not at once.
    class Escritura
    {
    public:
        Escritura();
        ~Escritura();
        Q_DISABLE_COPY(Escritura)

    private:
        VCIntento *const m_pIntento;
        const bool m_bAntes;
    };
    static void Rechaza(VCResultado const &rechazo, QString const &szTabla);
    // Counts a refusal whose text names the table and the reason, for example by a trigger on the server. False: no
    // run counts it, so the caller must report it.
    static bool RechazaDentro(QString const &szRechazo);
    // The server has aborted a process that the run had sent there. The run continues, but returns false at its end.
    static void RespondeNo(VCResultado const &fallo)
    {
        if (GetActual())
            s_pActual->m_noHecho = fallo;
    }
    VCResultado GetNoHecho() const { return m_noHecho; }
    QString GetRechazo() const { return m_nRechazos ? m_szRechazo : QString(); }     // text of the first refusal
    static void HaEscrito();                              // the run has written a record
    static bool HaEscritoAlgo() { return s_pActual && s_pActual->m_bEscrito; }

    // --- For the run itself ---
    void Repite();                                        // prepares a repetition: restores the data and forgets all failures
    void ReponeDatos() const;                             // restores the run's record or list
    bool VuelvePorSi() const { return !EsDeOtro() || (m_pExterior == s_pTope && m_pExterior->m_nVuelve); }
    void VuelveEn(unsigned int nTransaccion) { m_nVuelve = nTransaccion; }
    Pasos TomaPasos();                                    // removes the steps; they are permanent unless the caller keeps them
    void DejaPasos();                                     // makes the steps permanent; adds their names to GetFirme()
    void Deshecho() { m_nRechazos = 0; }                  // its transaction was rolled back: forgets the refusals
    QString TomaRechazos();                               // message about all refusals; empty in a run that another one has called
    QStringList const &GetFirme() const { return m_firme; }
    QString const &GetMotivo() const { return m_szMotivo; }          // reason of the last failure, for the user
    bool EsDeOtro() const;                                // true: another run has called this one

private:
    static VCIntento *GetActual();                        // null also in a dialog that the run has opened
    [[noreturn]] void Falla();
    bool HaDejadoFirme() const { return !m_firme.isEmpty() || (EsDeOtro() && m_pExterior->HaDejadoFirme()); }
    bool TieneOtra(unsigned int nTransaccion) const { return m_pnTransaccion && *m_pnTransaccion && *m_pnTransaccion != nTransaccion; }

    static thread_local VCIntento *s_pActual;
    static inline thread_local VCIntento const *s_pTope = nullptr;
    static thread_local int s_nBuclePausa;                // level of the event loop from which AtiendeEventos() was called; -1: none
    unsigned int m_nVuelve = Escucha() ? s_pActual->m_nVuelve : 0;           // before m_pExterior, which changes s_pActual
    VCIntento *const m_pExterior;
    // Level of the run's event loop. In a dialog it is higher: what the user does there doesn't belong to the run.
    const int m_nBucle;
    const bool m_bEnSilencio;
    VCResultado m_fallo, m_noHecho;
    bool m_bEscrito = false;
    bool m_bCuentaRechazos = false;
    bool m_bExigeValor = false;
    unsigned int const *const m_pnTransaccion;
    const std::function<Repone()> m_guarda;
    Repone m_repone;
    Pasos m_pasos;                                        // since the last commit
    bool m_bConfirmado = false;                           // the run or a process that it has called has committed
    qint64 m_nGuardados = 0;                              // bytes of received data
    QStringList m_firme;
    int m_nRechazos = 0;
    QString m_szRechazo;                                  // text of the first refusal
    QString m_szMotivo;                                   // reason of the last failure
};
