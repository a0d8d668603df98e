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

// The interface's side of all waits, by which all input comes. It lives from the first one to the end of the application object.
class VCAvisoEspera : public QObject
{
public:
    // While there is one, no event loop up to this level hears the user. A dialog that opens meanwhile has a deeper one.
    struct Trabajo : QScopedValueRollback<int>
    {
        explicit Trabajo(int nDentro = 0) : QScopedValueRollback<int>(s_nSordos, QThread::currentThread()->loopLevel() + nDentro) {}
        const QScopedValueRollback<int> m_nadie {s_nManeja, -1};
    };
    // The same around a key, a click or a command: what was being composed in the field that it leaves comes then, and is for that.
    struct Manejo : Trabajo
    {
        const QScopedValueRollback<int> m_nivel {s_nManeja, QThread::currentThread()->loopLevel()};
    };

    VCAvisoEspera();
    ~VCAvisoEspera() override;
    static VCAvisoEspera *Get();

    // Back in the event loop, what the user began is over.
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
        m_nEsperado = 0;                                  // or a click that comes late, or a cancelled progress, would cancel that, too
        return std::exchange(m_bCancelada, bCancelada);
    }
    bool Espera() const { return m_nEsperas > 0; }
    int GetPreguntas() const { return m_nPreguntas; }

    // While there is one, something that the user has begun runs in a moment: what he does next may be for what that opens.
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
    struct Entradas;                                      // what the user does meanwhile

    void VigilaElFin()
    {
        if (!m_ocioso.isActive())
            m_ocioso.start(0, this);
    }
    bool PreguntaAlLector() const { return m_preguntada.isValid() && !m_preguntada.hasExpired(150); }      // it may keep the key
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
    bool m_bCompone = false;                              // the field answers for itself whether it takes accents
    QElapsedTimer m_preguntada;                           // a key that Qt hands on once a screen reader has seen it
    ulong m_nHora = 0;                                    // of the last key that an input method has handed over itself
    QBasicTimer m_ocioso;
    int m_nEsperas = 0;
    int m_nPreguntas = 0;                                 // modal windows that have opened
    int m_nEsperado = 0;                                  // milliseconds, since the event loop last ran
    bool m_bCancelada = false;
    int m_nAtiende = -1;                                  // the level of the event loops, while windows live during a wait
    QElapsedTimer m_atendido;
    QPointer<QDialog> m_pAviso;
    QPointer<QDialog> m_pVisto;                           // that, or a progress: the user has had it before him
};
