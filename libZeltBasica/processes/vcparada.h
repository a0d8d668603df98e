#pragma once
#include <QElapsedTimer>
#include <QPointer>

class VCProcesador;
class VCProgressModalDialog;

// Lets the user end a run that he waits for: once it has taken some seconds a dialog offers it. It makes way for whatever the run
// shows itself. On the interface's thread; runs inside one another share the first one's.
class VCParada
{
public:
    explicit VCParada(VCProcesador &procesador);
    ~VCParada();
    Q_DISABLE_COPY(VCParada)

    // From the loops of a run, where events may be dealt with. Ends the run when the user wants it.
    static void Mira()
    {
        if (s_pActual)
            s_pActual->Atiende();
    }
    static void MiraEnScript();                           // the same between the calls of a script, on any thread
    static inline thread_local int s_nBucleDeReloj = -1;  // where a timer's handler runs: the dialog would interrupt whoever types

private:
    void Atiende();
    void Muestra();

    static thread_local VCParada *s_pActual;              // only the interface's thread has one
    VCProcesador &m_procesador;
    VCParada *const m_pExterior;
    const int m_nBucle;                                   // the event loop that it runs in
    const int m_nPaciencia;                               // milliseconds before the dialog
    QElapsedTimer m_desde;                                // the user began to wait
    QElapsedTimer m_mirada;                               // the last one
    QPointer<VCProgressModalDialog> m_pDialogo;
};
