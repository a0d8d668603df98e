/*
 * Ties a session to the lifetime of an object: the constructor creates the session and marks it as
 * busy, and the destructor takes back the mark and ends the session.
 */
#include "vcsesionpropia.h"
#include "services/sessions/vcengancheinfo.h"
#include "vccatalogo.h"
#include "vcservidor.h"

VCSesionPropia::VCSesionPropia(VCServidor &servidor, quint32 nUsuario, quint32 nFamilia, qint32 nInstancia)
    : m_clave(servidor.m_sesiones.Crea(VCEngancheInfo::eEjecucion, nUsuario, nFamilia, nInstancia, -1)),
      m_pSesion(servidor.m_sesiones.Busca(m_clave)), m_servidor(servidor)
{
    // The session can vanish between Crea() and Busca(). No destructor follows this throw, so
    // Empieza() must come later.
    if (!m_pSesion)
        throw VCErrorAlmacen(QStringLiteral("The sessions of user %1 have just been ended").arg(nUsuario));
    m_pSesion->enCurso.Empieza(-1, false);
}

VCSesionPropia::~VCSesionPropia()
{
    m_pSesion->enCurso.Acaba(-1, false);
    try {
        m_servidor.TerminaSesion(m_pSesion);
    } catch (VCErrorAlmacen const &error) {  // the session expires later
        m_servidor.Avisa(error.m_szTexto);
    }
}

std::shared_ptr<VCSesionPropia> VCSesionPropia::Abre(VCServidor &servidor, quint32 nUsuario, VCInstanciaServidor const &instancia)
{
    std::shared_ptr<VCSesionPropia> pSesion;
    // The session is created in the callback, so pSesion stays null if Abre() doesn't call it.
    servidor.m_versiones.Abre(*servidor.GetCatalogo(), instancia, 0,
                              [&] { pSesion = std::make_shared<VCSesionPropia>(servidor, nUsuario, 0, instancia.nCodigo); });
    return pSesion;
}
