/*
 * Ties a processor without a record to its environment and main object, and gives each copy its
 * own calculator for that same object.
 */
#include "vcprocesadorsinorigendatos.h"
#include "vccalculadordatos.h"

VCProcesadorSinOrigenDatos::VCProcesadorSinOrigenDatos(VCEntornoDatos *pEntorno, VCMapObjeto const *pObjeto)
    : m_pEntorno(pEntorno)
{
    SetCalculador(pEntorno->CreaCalculador(pObjeto));
    InitObjetoMain(pObjeto);
}

VCProcesadorSinOrigenDatos::VCProcesadorSinOrigenDatos(VCProcesadorSinOrigenDatos const &otro)
    : VCProcesadorDatos(otro)
    , m_pEntorno(otro.m_pEntorno)
{
    SetCalculador(m_pEntorno->CreaCalculador(otro.m_pMOMain));
}
