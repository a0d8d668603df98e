#pragma once
#include <QElapsedTimer>
#include <QPointer>

class VCProcesador;
class VCProgressModalDialog;

// Lets the user stop a run that he is waiting for: after some seconds a dialog offers this. The dialog is hidden while the
// run shows another window. Works on the GUI thread only. Nested runs use the object of the outermost one.
class VCParada
{
public:
    explicit VCParada(VCProcesador &procesador);
    ~VCParada();
    Q_DISABLE_COPY(VCParada)

    // Called in loops of a run where events may be processed. Throws an exception if the user stops the run.
    static void Mira()
    {
        if (s_pActual)
            s_pActual->Atiende();
    }
    static void MiraEnScript();                           // like Mira(), but during a script; any thread
    // Event loop level of a timer's handler. There the dialog appears later, because the user may be typing.
    static inline thread_local int s_nBucleDeReloj = -1;

private:
    void Atiende();
    void Muestra();

    static thread_local VCParada *s_pActual;              // only the interface's thread has one
    VCProcesador &m_procesador;
    VCParada *const m_pExterior;
    const int m_nBucle;                                   // event loop level of the run
    const int m_nPaciencia;                               // milliseconds before the dialog
    QElapsedTimer m_desde;                                // since the user began to wait
    QElapsedTimer m_mirada;                               // since the last check
    QPointer<VCProgressModalDialog> m_pDialogo;
};
