#pragma once
#include <QElapsedTimer>
#include <functional>

class QObject;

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

    // Runs it now, or after the wait that is going on: for what a queued signal does to a view that may still be at work.
    static void Despues(QObject *pContexto, std::function<void()> const &haz);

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
