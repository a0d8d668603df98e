/*
 * Numbers debugger stops for the whole process and keeps a separate abandoned flag for each
 * thread.
 */
#include "vcparadadebug.h"

static unsigned int nUltimaParadaDebug = 0, nParadaDebugActual = 0;
static thread_local bool bParadaDebugAbandonada = false;

VCParadaDebug::VCParadaDebug() : m_nAnterior(nParadaDebugActual)
{
    // A nested object keeps the outer number, say 1; the next outermost stop gets 2.
    if (!m_nAnterior)
        nParadaDebugActual = ++nUltimaParadaDebug;
}

VCParadaDebug::~VCParadaDebug()
{
    nParadaDebugActual = m_nAnterior;
}

unsigned int VCParadaDebug::GetActual()
{
    return nParadaDebugActual;
}

void VCParadaDebug::SetAbandonada(bool bAbandonada)
{
    bParadaDebugAbandonada = bAbandonada;
}

bool VCParadaDebug::EstaAbandonada()
{
    return bParadaDebugAbandonada;
}
