#pragma once
#include <QElapsedTimer>
#include <QEventLoop>
#include <QObject>
#include <functional>

// A wait for a server, in short steps. After each step the caller asks Sigue() whether to continue. The wait ends if the
// thread's interruption is requested. On the GUI thread it keeps the windows alive: after a while they are repainted, and a
// notice offers "Cancelar". Cancelling also ends all further waits of the same user action. Keys and clicks made meanwhile
// reach their windows afterwards, and timers are delayed, so that no other work begins during this one.
class VCEsperaServidor
{
public:
    static constexpr int nTramo = 100;                    // milliseconds of a step

    VCEsperaServidor();
    ~VCEsperaServidor();
    Q_DISABLE_COPY(VCEsperaServidor)

    bool Sigue();                                         // false: stop waiting; Pausa() also returns that
    static bool Pausa(int nMilisegundos);
    static bool EstaCancelada();                          // true: cancelled by the user, or the thread must end
    // True: cancelled by the user, or the closing program has no server any more. A thread that must end isn't
    // included: it may still have to undo its work.
    static bool CanceloElUsuario();
    // Sets or clears the cancellation, for work that must be done all the same. Returns the previous state.
    static bool PonCancelada(bool bCancelada);
    static int GetPreguntas();                            // modal windows opened so far (GUI thread; else 0)

    // Handles events during a run. What the user types meanwhile reaches the windows only after the run.
    static void DejaPasarEventos(QEventLoop::ProcessEventsFlags flags);
    static void Ejecuta(QEventLoop &bucle);               // for a loop that waits for a reply: no user input

    // Calls haz now, or after the current wait.
    static void Despues(QObject const *pContexto, std::function<void()> const &haz);
    // Calls haz after the current event. What the user types and clicks until then is delivered later, as
    // it may be meant for a window that haz opens.
    static void Encola(QObject const *pContexto, std::function<void()> const &haz);
    // Connects a signal through Encola(). For slots that start, store or close something: with a
    // queued connection they could run during a wait.
    template <typename Emisor, typename Senal, typename Haz>
    static void ConectaDespues(Emisor const *pEmisor, Senal senal, QObject const *pContexto, Haz haz)
    {
        QObject::connect(pEmisor, senal, pContexto, [=](auto... valores) { Encola(pContexto, [=] { haz(valores...); }); });
    }

    // For a program that is closing: after a server has been silent for some seconds, no thread waits for any server.
    struct ConPrisa
    {
        ConPrisa();
        ~ConPrisa();
        Q_DISABLE_COPY(ConPrisa)
    };

private:
    QElapsedTimer m_reloj;
    const bool m_bInterfaz;
};
