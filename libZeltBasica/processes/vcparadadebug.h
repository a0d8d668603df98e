#pragma once
#include <QtGlobal>

// Exists while a debugger holds a process or script. Events are still processed, but windows that were open before must
// neither close nor save: the process uses them, and has done only a part of its work. Created on the GUI thread.
class VCParadaDebug
{
public:
    VCParadaDebug();
    ~VCParadaDebug();
    Q_DISABLE_COPY(VCParadaDebug)

    static unsigned int GetActual();                      // number of the outermost stop; 0: none

    // Set when the program ends during a stop: from then on the GUI thread runs no instruction and commits nothing.
    static void SetAbandonada(bool bAbandonada);
    static bool EstaAbandonada();                         // any thread; always false outside the GUI thread

private:
    const unsigned int m_nAnterior;
};
