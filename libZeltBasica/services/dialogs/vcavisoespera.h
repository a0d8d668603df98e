#pragma once
#include <QBasicTimer>
#include <QDeadlineTimer>
#include <QDialog>
#include <QElapsedTimer>
#include <QEventLoop>
#include <QPointer>
#include <deque>
#include <functional>
#include <memory>
#include <qpa/qwindowsysteminterface_p.h>
#include <utility>

class QPlatformInputContext;

// The client calls its server synchronously on the GUI thread. This class shows the notice of a long wait, and all that the
// user types and clicks passes through it: Qt alone would drop keys that were typed before their dialog opened. Two rules:
// 1. Input waits until the program is ready, and is then delivered in its order: a key to the window in front, a click to the
//    widget that was clicked, if it can still be reached. If the program works on a button or shortcut for more than 1.5 seconds,
//    and an impatient user only presses the same one again, the repeated presses don't count.
// 2. Input is dropped while a progress dialog is shown. A message box gets no letters, and no keys that were typed before it
//    opened. What the user then goes on typing is dropped, too, until he clicks or pauses for a second.
class VCAvisoEspera : public QObject, private QWindowSystemEventHandler
{
public:
    VCAvisoEspera();
    static VCAvisoEspera *Get();                          // exists until the application object is destroyed

    // Empieza() and Termina() enclose a wait. When the event loop runs again, the user's action is
    // over, and a cancellation no longer counts.
    void Empieza();
    void Termina(int nMilisegundos)
    {
        m_nEsperas--;
        m_nEsperado += nMilisegundos;
    }
    bool Espera() const { return m_nEsperas > 0; }
    bool Sigue(int nMilisegundos);
    bool EstaCancelada() const { return m_bCancelada; }
    bool PonCancelada(bool bCancelada)
    {
        m_nEsperado = 0;                                  // delays the notice: a late click on it would cancel this work, too
        return std::exchange(m_bCancelada, bCancelada);
    }
    void DejaPasar(QEventLoop::ProcessEventsFlags flags);
    void Ejecuta(QEventLoop &bucle);
    void Despues(QObject const *pContexto, std::function<void()> const &haz);
    int GetPreguntas() const { return m_nPreguntas; }

protected:
    bool sendEvent(QWindowSystemInterfacePrivate::WindowSystemEvent *pEvento) override;
    bool eventFilter(QObject *pReceptor, QEvent *pEvento) override;
    void timerEvent(QTimerEvent *) override { Continua(); }

private:
    using Sistema = QWindowSystemInterfacePrivate;
    struct Entrada
    {
        Entrada() = default;
        explicit Entrada(Sistema::WindowSystemEvent const &evento);
        QWidget *BuscaPulsado() const;

        std::shared_ptr<Sistema::InputEvent> pEvento;
        bool bPulsa = false;                              // true: something is pressed; false: released, or only Shift, Ctrl or Alt
        QPoint punto;                                     // place of a click on the screen
        QPointer<QWidget> pPulsado;                       // widget under a click; null for keys
        QDeadlineTimer plazo {1000};                      // milliseconds that a click waits for keys that no window can get
    };

    void Atiende();
    QDialog *Muestra();
    void Esconde();
    void Continua();
    void Entrega(Entrada const &entrada);
    bool EsOtraVez(Entrada const &entrada) const;
    bool SeDescarta(Sistema::KeyEvent const &tecla, bool bDeAntes);
    bool ConMetodo(std::function<bool(QPlatformInputContext &)> const &haz);

    std::deque<Entrada> m_entradas;                       // input that waits
    std::deque<std::pair<QPointer<QObject const>, std::function<void()>>> m_despues;   // called after the wait, before any input
    Entrada m_orden;                                      // the input that the program is working on
    QElapsedTimer m_trabaja;                              // time since it got m_orden
    QBasicTimer m_turno;                                  // active until the program is ready for the next input
    int m_nOcupado = -1;                                  // event loops up to this level run in the middle of some work
    ulong m_nTecleado = 0;                                // time stamp of the input after which a pause begins
    bool m_bSinLeer = false;                              // true: keys are dropped until the user clicks or pauses
    bool m_bCompone = false;                              // true: the input method may ask whether a field accepts accents
    int m_nPreguntas = 0;                                 // number of modal windows opened so far
    int m_nEsperas = 0;
    int m_nEsperado = 0;                                  // milliseconds of waiting in the user's present action
    bool m_bCancelada = false;
    int m_nAtiende = -1;                                  // level of the event loop in which Atiende() handles events, or -1
    QElapsedTimer m_atendido;
    QPointer<QDialog> m_pAviso;
    QPointer<QDialog> m_pVisto;                           // the notice or progress dialog that the user has seen
};
