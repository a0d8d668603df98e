#pragma once
#include <QBasicTimer>
#include <QElapsedTimer>
#include <QEventLoop>
#include <QPointer>
#include <QScopedValueRollback>
#include <QThread>
#include <memory>
#include <utility>

class QDialog;
class QKeyEvent;
class QWindow;

// The user interface during waits for a server: the notice with "Cancelar", and the user's input, all of which passes
// through this object. It exists until the application object is destroyed.
class VCAvisoEspera : public QObject
{
public:
    // While such an object exists, event loops up to the current level get no user input. A dialog that opens
    // meanwhile has a deeper event loop, which does.
    struct Trabajo : QScopedValueRollback<int>
    {
        explicit Trabajo(int nDentro = 0) : QScopedValueRollback<int>(s_nSordos, QThread::currentThread()->loopLevel() + nDentro) {}
        const QScopedValueRollback<int> m_nadie {s_nManeja, -1};
    };
    // Like Trabajo, for the time while a key, click or command is being handled. If a field loses the focus, it still gets
    // the characters that an input method was composing in it.
    struct Manejo : Trabajo
    {
        const QScopedValueRollback<int> m_nivel {s_nManeja, QThread::currentThread()->loopLevel()};
    };

    VCAvisoEspera();
    ~VCAvisoEspera() override;
    static VCAvisoEspera *Get();

    // Empieza() and Termina() enclose a wait. When the event loop runs again, the user's action is
    // over, and a cancellation no longer counts.
    void Empieza();
    void Termina(int nMilisegundos)
    {
        m_nEsperas--;
        m_nEsperado += nMilisegundos;
    }
    bool Sigue(int nMilisegundos);
    void DejaPasar(QEventLoop::ProcessEventsFlags flags);
    void Ejecuta(QEventLoop &bucle);
    bool EstaCancelada() const { return m_bCancelada; }
    bool PonCancelada(bool bCancelada)
    {
        m_nEsperado = 0;                                  // delays the notice: a late click on it would cancel this work, too
        return std::exchange(m_bCancelada, bCancelada);
    }
    bool Espera() const { return m_nEsperas > 0; }
    int GetPreguntas() const { return m_nPreguntas; }

    // While such an object exists, an action of the user is queued. Further input is kept until it runs, because it
    // may be for a window that the action opens.
    struct Turno
    {
        Turno()
        {
            s_nTurnos++;
            Get()->VigilaElFin();
        }
        ~Turno() { s_nTurnos--; }
        Q_DISABLE_COPY(Turno)
    };

protected:
    bool eventFilter(QObject *pReceptor, QEvent *pEvento) override;
    void timerEvent(QTimerEvent *) override;

private:
    struct Entradas;                                      // the user's input that waits

    void VigilaElFin()
    {
        if (!m_ocioso.isActive())
            m_ocioso.start(0, this);
    }
    // True: a screen reader got a key a moment ago, and may keep it.
    bool PreguntaAlLector() const { return m_preguntada.isValid() && !m_preguntada.hasExpired(150); }
    bool Trabaja() const { return QThread::currentThread()->loopLevel() <= s_nSordos || (s_nTurnos && !Espera()) || PreguntaAlLector(); }
    void Atiende();
    QDialog *Muestra();
    void Esconde();
    void OlvidaEntradas();
    void AnotaVisto();
    bool DaLaVuelta(QObject *pReceptor, QEvent *pEvento);
    bool Compone(QKeyEvent const &tecla);
    bool FiltraCompuesto(QObject *pReceptor, QEvent *pEvento, bool bHayEntradas);
    static bool Oye(QWindow *pWindow);
    static QDialog *GetProgreso();

    static inline int s_nTurnos = 0;
    static inline int s_nSordos = -1;
    static inline int s_nManeja = -1;
    const std::unique_ptr<Entradas> m_pEntradas;
    bool m_bCompone = false;                              // true: the field itself says whether it accepts accents
    QElapsedTimer m_preguntada;                           // since the last key that a screen reader sees before its field
    ulong m_nHora = 0;                                    // time stamp of the last key that an input method has sent itself
    QBasicTimer m_ocioso;
    int m_nEsperas = 0;
    int m_nPreguntas = 0;                                 // number of modal windows opened so far
    int m_nEsperado = 0;                                  // milliseconds of waiting since the event loop last ran
    bool m_bCancelada = false;
    int m_nAtiende = -1;                                  // level of the event loop in which Atiende() handles events, or -1
    QElapsedTimer m_atendido;
    QPointer<QDialog> m_pAviso;
    QPointer<QDialog> m_pVisto;                           // the notice or progress dialog that the user has seen
};
