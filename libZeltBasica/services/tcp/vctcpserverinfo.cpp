/*
 * Copies the values out of the server once; its later changes don't reach this object.
 */
#include "vctcpserverinfo.h"
#include "processes/vcprocesador.h"
#include "protocol/sockets/vctcpserver.h"

VCTcpServerInfo::VCTcpServerInfo(VCTcpServer const *pServer)
    : m_nPuerto(pServer->m_nPuerto), m_pProtocolo(pServer->m_pProcesador->m_pMOMain), m_bAceptando(pServer->m_bAceptando),
      m_nConexiones(pServer->m_nConexiones)
{
}
