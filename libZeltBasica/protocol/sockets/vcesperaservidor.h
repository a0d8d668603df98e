#pragma once
#include <QElapsedTimer>
#include <QEventLoop>
#include <QObject>
#include <functional>

// A wait for a server, made in short steps: whoever waits asks between them whether to go on. It ends when its thread is told to
// stop. On the interface's thread it keeps the windows alive: once what the user has begun has waited for long, they are painted
// and a notice offers "Cancelar". A cancel holds for all that this still wants of servers. Keys and clicks made meanwhile
// reach their windows afterwards, and timers wait: no other work begins in the middle of this one.
class VCEsperaServidor
{
public:
    static constexpr int nTramo = 100;                    // milliseconds of a step

    VCEsperaServidor();
    ~VCEsperaServidor();
    Q_DISABLE_COPY(VCEsperaServidor)

    bool Sigue();                                         // false: nobody wants to wait any longer, as the next one
    static bool Pausa(int nMilisegundos);
    static bool EstaCancelada();                          // whether nobody wants the answer any more …
    static bool CanceloElUsuario();                       // … nor any other: a thread that must end may still have work to undo
    static bool PonCancelada(bool bCancelada);            // for what must be put right all the same; answers what it was
    static int GetPreguntas();                            // how many modal windows this thread has opened for its user until now

    // For a run: what was typed while it waited reaches the windows only when it has ended.
    static void DejaPasarEventos(QEventLoop::ProcessEventsFlags flags);
    static void Ejecuta(QEventLoop &bucle);               // the same for one that ends with an answer; it hears no user

    // Runs it now, or after the wait that is going on.
    static void Despues(QObject const *pContexto, std::function<void()> const &haz);
    // Runs it once what is handled now is over. What the user types and clicks until then is for what it opens, or for what lies behind,
    // and reaches the windows later.
    static void Encola(QObject const *pContexto, std::function<void()> const &haz);
    // A queued connection for what begins, stores or closes something: queued signals arrive during a wait, too.
    template <typename Emisor, typename Senal, typename Haz>
    static void ConectaDespues(Emisor const *pEmisor, Senal senal, QObject const *pContexto, Haz haz)
    {
        QObject::connect(pEmisor, senal, pContexto, [=](auto... valores) { Encola(pContexto, [=] { haz(valores...); }); });
    }

    // For a program that is leaving: once a server has said nothing for seconds, none of its threads waits for any.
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
