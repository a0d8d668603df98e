#pragma once
#include "protocol/vcresultado.h"
#include <QEventLoop>
#include <QScopedValueRollback>
#include <QString>
#include <QStringList>
#include <functional>
#include <memory>
#include <vector>

// One attempt of a run, and all that it has done beside its records. Attempts stand inside one another, as processes call
// one another on a thread; what an inner one leaves done is its caller's from then on. Outside of a run the static functions
// do nothing.
class VCIntento
{
public:
    using Repone = std::function<void()>;

    // pnTransaccion: where the number of its open one stands. guarda gives what puts the run's record or list back to what it is
    // at that moment.
    explicit VCIntento(unsigned int const *pnTransaccion = nullptr, std::function<Repone()> guarda = nullptr);
    ~VCIntento();
    Q_DISABLE_COPY(VCIntento)

    // --- For whoever does something beside the records. It belongs to the transaction that is open, or else to the one that the run
    // opens next: it goes back when that one is undone, and stands once it is committed. Once the run has committed something, what
    // it does between two transactions stands at once ---
    struct Paso
    {
        QString szQue;                                    // as the question names what stands
        std::function<void()> deshace;                    // unless somebody else has changed it since
        std::shared_ptr<void> pMarca;                     // by Testigo::MarcaPorAhora()
    };
    using Pasos = std::vector<Paso>;
    static void AlDeshacer(QString const &szQue, std::function<void()> deshace, std::shared_ptr<void> pMarca = nullptr);
    static bool SeDeshace();                              // what is done now: it doesn't stand at once
    static bool Guarda(qint64 nBytes);                    // whether it may keep so many more of what came in, to take it back with
    static int GetLugar() { return GetActual() ? int(s_pActual->m_pasos.size()) : 0; }
    static void Deshaz(int nLugar = 0);                   // what the run has done since it was there, the last thing first
    static void Deshaz(Pasos const &pasos);
    // All of it, by the run whose number stands there: that transaction is undone. nPerdida: by callers that have it open, too.
    static void Pierde(unsigned int const &nTransaccion, unsigned int nPerdida = 0);

    // Or it can't go back: then the run never begins again unasked, and the question names it. haz answers whether it was done.
    static void NoSeDeshace(QString const &szQue);
    static bool NoSeDeshace(QString const &szQue, std::function<bool()> const &haz);
    static void Suma(QString const &szQue);               // without telling the witness: the store remembers it itself
    static bool HayFirme() { return GetActual() && s_pActual->HaDejadoFirme(); }         // by the run or by those that have called it

    // Of runs that outlast the program: they must not begin again as if nothing had been done.
    class Testigo
    {
    public:
        virtual void AntesDeLoFirme() = 0;                // before something that can't go back
        virtual std::shared_ptr<void> MarcaPorAhora() = 0;           // before something that a repetition would miss, until it is settled

    protected:
        ~Testigo() = default;
    };
    static inline thread_local Testigo *s_pTestigo = nullptr;
    static std::shared_ptr<void> MarcaPorAhora() { return s_pActual && s_pTestigo ? s_pTestigo->MarcaPorAhora() : nullptr; }

    // That transaction is committed, or 0: something outside of any. Runs that have another one open, as around a function of a
    // formula, go on with that. bFichas: a form has saved, and their records, too, are put back to what they are now. Without a name
    // it is in doubt.
    static void Confirma(QString const &szQue, unsigned int nTransaccion, bool bFichas = false);

    // --- What fails in the run, with the words of a trigger that refused. True: the run tells it itself ---
    static bool Anota(VCResultado const &fallo, QString const &szMotivo = QString());
    static bool Escucha();                                // it hears of what fails now
    // It hears, and has a way back to where it began in that transaction: a busy record is to be refused alone there.
    static bool PuedeVolver(unsigned int nTransaccion) { return nTransaccion && Escucha() && s_pActual->m_nVuelve == nTransaccion; }
    // Around runs whose exceptions reach no other one, as of handlers: then each has its own way back.
    static auto Tope() { return QScopedValueRollback<VCIntento const *>(s_pTope, s_pActual); }
    // Throws a VCTransaccionException after a request without an answer: the run would go on with values that it never got.
    static void Exige()
    {
        if (s_pActual && !s_pActual->m_fallo)
            s_pActual->Falla();
    }

    [[noreturn]] static void Corta(QString const &szMotivo);         // ends it: what was worked out is no value, and repeating doesn't help
    [[noreturn]] static void Detiene();                   // the user does: it ends, and with it those that have called it

    // Events that wait are dealt with in the middle of a run. What they start is none of its business. Timers of views wait, too,
    // but for a script that asks for events: it may be waiting for a tick. What its own handlers do then that can't go back is the run's.
    static void AtiendeEventos(QEventLoop::ProcessEventsFlags flags = QEventLoop::ExcludeUserInputEvents, bool bConRelojes = false);
    static void AtiendeLosDeScript() { AtiendeEventos(QEventLoop::ExcludeUserInputEvents, true); }
    static bool EnPausa();                                // whoever asks was called from there, not from a dialog

    // Around the formula of a value that will be stored or added up: a computed field in it that has none ends the run, too.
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

    // Around a write whose refusal is counted and told at the end of the run, not at once.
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
    // The same of a write by a trigger on the server, which has named table and reason, and of a process there. False: no run counts it.
    static bool RechazaDentro(QString const &szRechazo);
    // The server has broken off a process that the run has left to it: it goes on, but answers no.
    static void RespondeNo(VCResultado const &fallo)
    {
        if (GetActual())
            s_pActual->m_noHecho = fallo;
    }
    VCResultado GetNoHecho() const { return m_noHecho; }
    QString GetRechazo() const { return m_nRechazos ? m_szRechazo : QString(); }     // the first one
    static void HaEscrito();                              // something in its transaction
    static bool HaEscritoAlgo() { return s_pActual && s_pActual->m_bEscrito; }

    // --- For the run itself ---
    void Repite();                                        // its record or list as it was, and all else forgotten
    void ReponeDatos() const;                             // its record or list
    bool VuelvePorSi() const { return !EsDeOtro() || (m_pExterior == s_pTope && m_pExterior->m_nVuelve); }
    void VuelveEn(unsigned int nTransaccion) { m_nVuelve = nTransaccion; }
    Pasos TomaPasos();                                    // they are somebody else's now, or stand
    void DejaPasos();                                     // they stand, though the run has failed, and are named
    void Deshecho() { m_nRechazos = 0; }                  // its transaction is: nothing of it counts any more
    QString TomaRechazos();                               // what is to be told now; empty while its caller goes on
    QStringList const &GetFirme() const { return m_firme; }
    QString const &GetMotivo() const { return m_szMotivo; }          // why the transaction was undone, as a trigger says it
    bool EsDeOtro() const;                                // another run has called it

private:
    static VCIntento *GetActual();                        // null also in a dialog that the run has opened
    [[noreturn]] void Falla();
    bool HaDejadoFirme() const { return !m_firme.isEmpty() || (EsDeOtro() && m_pExterior->HaDejadoFirme()); }
    bool TieneOtra(unsigned int nTransaccion) const { return m_pnTransaccion && *m_pnTransaccion && *m_pnTransaccion != nTransaccion; }

    static thread_local VCIntento *s_pActual;
    static inline thread_local VCIntento const *s_pTope = nullptr;
    static thread_local int s_nBuclePausa;                // the event loop of a run that deals with events; -1: none does
    unsigned int m_nVuelve = Escucha() ? s_pActual->m_nVuelve : 0;           // before the next one: its caller's
    VCIntento *const m_pExterior;
    const int m_nBucle;                                   // the event loop that it runs in: what a user does in a dialog is none of its business
    const bool m_bEnSilencio;
    VCResultado m_fallo, m_noHecho;
    bool m_bEscrito = false;
    bool m_bCuentaRechazos = false;
    bool m_bExigeValor = false;
    unsigned int const *const m_pnTransaccion;
    const std::function<Repone()> m_guarda;
    Repone m_repone;
    Pasos m_pasos;                                        // since the last commit
    bool m_bConfirmado = false;                           // it has committed something, itself or by a process that it has called
    qint64 m_nGuardados = 0;                              // bytes
    QStringList m_firme;
    int m_nRechazos = 0;
    QString m_szRechazo;                                  // of the first one
    QString m_szMotivo;                                   // of what failed last
};
