#pragma once
#include <QElapsedTimer>
#include <functional>

// Keeps whoever runs processes on a thread in touch with them: while this lives, its function is called on that thread some
// twenty times a second from inside loops, waits and scripts, however deep they lie. What the function throws ends them all,
// and undoes the transactions that they have opened.
class VCLatido
{
public:
    static constexpr int nMilisegundos = 50;

    explicit VCLatido(std::function<void()> alLatir);
    ~VCLatido();
    Q_DISABLE_COPY(VCLatido)

    // For what may take long. Without a heartbeat on this thread the first does nothing, and the second only sleeps.
    static void Late();
    static void Espera(int nEspera);                      // milliseconds
    static bool Hay();

private:
    const std::function<void()> m_alLatir;
    VCLatido *const m_pExterior;                          // silent while this one lives
    QElapsedTimer m_reloj;
};
