#pragma once
#include "protocol/vcresultado.h"
#include <QEventLoop>
#include <QString>
#include <QStringList>
#include <functional>
#include <vector>

// One attempt of a run, and all that it has done beside its transaction. Attempts stand inside one another, as processes call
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

    // --- For whoever does something that no transaction takes back: how to take it back before the run begins again, or also
    // when an error has undone it for good ---
    static void AlRepetir(std::function<void()> deshace) { AlRepetir(std::move(deshace), false); }
    static void AlDeshacer(std::function<void()> deshace) { AlRepetir(std::move(deshace), true); }
    // Or what it is: then the run never begins again unasked, and the question names it. haz answers whether it was done.
    static void NoSeDeshace(QString const &szQue);
    static bool NoSeDeshace(QString const &szQue, std::function<bool()> const &haz);
    static inline thread_local std::function<void()> const *s_pAlNoDeshacer = nullptr;      // called first: for runs that outlast the program
    static void Suma(QString const &szQue);               // without that call: the store remembers it itself
    static bool Guarda(int nBytes);                       // whether it may keep so many more, to take something back with
    // A transaction is committed: what the runs have done until then goes with it, and is taken back no more. One that has another
    // open, as around a function of a formula, goes on with that. 0: a form's, or none.
    static void Confirma(QString const &szQue, unsigned int nTransaccion = 0);
    static unsigned int GetMarca() { return s_pActual ? s_pActual->m_nMarca : 0; }       // another for each run and after each commit

    // --- What fails in the run, with the words of a trigger that refused. True: the run tells it itself ---
    static bool Anota(VCResultado const &fallo, QString const &szMotivo = QString());
    static bool Escucha();                                // it hears of what fails now
    // Throws a VCTransaccionException after a request without an answer: the run would go on with values that it never got.
    static void Exige()
    {
        if (s_pActual && !s_pActual->m_fallo)
            s_pActual->Falla();
    }

    [[noreturn]] static void Corta(QString const &szMotivo);         // ends it: what was worked out is no value, and repeating doesn't help
    [[noreturn]] static void Detiene();                   // the user does: it ends, and with it those that have called it

    // Events that wait are dealt with in the middle of a run. What they start is none of its business. Timers of views wait, too,
    // but for a script that asks for events: it may be waiting for a tick.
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
    // The same of a write by a trigger on the server, which has named table and reason. False: no run counts it.
    static bool RechazaDentro(QString const &szRechazo);
    QString GetRechazo() const { return m_nRechazos ? m_szRechazo : QString(); }     // the first one
    static void HaEscrito();                              // something in its transaction
    static bool HaEscritoAlgo() { return s_pActual && s_pActual->m_bEscrito; }

    // --- For the run itself ---
    void Repite();                                        // takes back what can be, and forgets the rest
    void Deshace() { Deshaz(false); }                     // the same when it doesn't begin again
    void Deshecho() { m_nRechazos = 0; }                  // its transaction is: nothing of it counts any more
    QString TomaRechazos();                               // what is to be told now; empty while its caller goes on
    QStringList const &GetFirme() const { return m_firme; }
    QString const &GetMotivo() const { return m_szMotivo; }          // why the transaction was undone, as a trigger says it
    bool EsDeOtro() const;                                // another run has called it

private:
    struct Paso
    {
        std::function<void()> deshace;
        bool bSiempre;                                    // also when the run doesn't begin again
    };

    [[noreturn]] void Falla();
    static void AlRepetir(std::function<void()> deshace, bool bSiempre);
    void Deshaz(bool bRepite);

    static thread_local VCIntento *s_pActual;
    static thread_local unsigned int s_nMarcas;
    static thread_local int s_nBuclePausa;                // the event loop of a run that deals with events; -1: none does
    VCIntento *const m_pExterior;
    const int m_nBucle;                                   // the event loop that it runs in: what a user does in a dialog is none of its business
    const bool m_bEnSilencio;
    VCResultado m_fallo;
    bool m_bEscrito = false;
    bool m_bCuentaRechazos = false;
    bool m_bExigeValor = false;
    unsigned int const *const m_pnTransaccion;
    const std::function<Repone()> m_guarda;
    Repone m_repone;
    unsigned int m_nMarca = ++s_nMarcas;
    std::vector<Paso> m_pasos;
    int m_nGuardados = 0;                                 // bytes
    QStringList m_firme;
    int m_nRechazos = 0;
    QString m_szRechazo;                                  // of the first one
    QString m_szMotivo;                                   // of what failed last
};
