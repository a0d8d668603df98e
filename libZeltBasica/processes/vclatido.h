#pragma once
#include <QElapsedTimer>
#include <functional>

// Heartbeat (latido) of runs. While this object exists, loops, waits and scripts on its thread call the
// function about 20 times a second. An exception from the function ends all runs on the thread and rolls
// back the transactions that they have opened.
class VCLatido
{
public:
    static constexpr int nMilisegundos = 50;

    explicit VCLatido(std::function<void()> alLatir);
    ~VCLatido();
    Q_DISABLE_COPY(VCLatido)

    // Late() is called in long loops, Espera() waits. Without a heartbeat on the thread
    // Late() does nothing, and Espera() only sleeps.
    static void Late();
    static void Espera(int nEspera);                      // milliseconds
    static bool Hay();

private:
    const std::function<void()> m_alLatir;
    VCLatido *const m_pExterior;                          // not called while this one exists
    QElapsedTimer m_reloj;
};
