/*
 * Copies the error number from a record's registro, or takes 0 if either pointer is null.
 */
#include "vctransaccionexception.h"
#include "records/vcficha.h"
#include "records/vcregistro.h"

VCTransaccionException::VCTransaccionException(VCFicha const *pFicha)
    : m_nError(pFicha && pFicha->m_pRegistro ? pFicha->m_pRegistro->m_nError : 0)
{
}
