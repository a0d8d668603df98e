#pragma once
#include "vcsesiones.h"

class VCServidor;
struct VCInstanciaServidor;

// A session of the server's own, for work that no client's session stands behind. While it lives its family counts as at work,
// and the versions of its instance's boxes stay.
class VCSesionPropia
{
public:
    VCSesionPropia(VCServidor &servidor, quint32 nUsuario, quint32 nFamilia, qint32 nInstancia);     // family 0: a new one
    ~VCSesionPropia();
    Q_DISABLE_COPY(VCSesionPropia)

    // Opens the instance as a client would, in a new family; null when its box doesn't load. Not within the versions' lock.
    static std::shared_ptr<VCSesionPropia> Abre(VCServidor &servidor, quint32 nUsuario, VCInstanciaServidor const &instancia);

    const QByteArray m_clave;
    const VCSesionPtr m_pSesion;

private:
    VCServidor &m_servidor;
};
