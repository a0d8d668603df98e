#pragma once
#include <QtGlobal>

// Lives while a debugger holds a process or a script in the middle of its work. Events go on meanwhile, but whatever was
// open before must neither close nor save: the process still uses it, and has done only half. Made on the GUI thread.
class VCParadaDebug
{
public:
    VCParadaDebug();
    ~VCParadaDebug();
    Q_DISABLE_COPY(VCParadaDebug)

    static unsigned int GetActual();                      // a number of its own for each outermost stop; 0 without one

    // The program is ending under a stop: from then on the GUI thread runs no instruction and commits nothing.
    static void SetAbandonada(bool bAbandonada);
    static bool EstaAbandonada();                         // any thread; false on all the others

private:
    const unsigned int m_nAnterior;
};
