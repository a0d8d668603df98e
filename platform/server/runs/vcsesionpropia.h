#pragma once
#include "vcsesiones.h"

class VCServidor;
struct VCInstanciaServidor;

// A session that the server opens itself, for work without a client's session. While it exists, its family counts as
// active, and the boxes of its instance get no new versions.
class VCSesionPropia
{
public:
    VCSesionPropia(VCServidor &servidor, quint32 nUsuario, quint32 nFamilia, qint32 nInstancia);     // nFamilia 0: a new one
    ~VCSesionPropia();
    Q_DISABLE_COPY(VCSesionPropia)

    // Opens the instance like a client, in a new family. Null if it can't be opened, for example because its box doesn't
    // load. The thread must not have locked m_cerrojoVersiones.
    static std::shared_ptr<VCSesionPropia> Abre(VCServidor &servidor, quint32 nUsuario, VCInstanciaServidor const &instancia);

    const QByteArray m_clave;
    const VCSesionPtr m_pSesion;

private:
    VCServidor &m_servidor;
};
