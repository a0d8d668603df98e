#include "protocol/cargaskrtl.h"
#include "protocol/sockets/vcsocketexception.h"
#include "script/admin/vsysinfo.h"
#include "script/admin/vusergroup.h"

// Serialization of this folder's classes for the protocol.
ZELT_CARGA_KRTL(VUserGroup)

void VCKrtlBlockingSocket::AddToEnvio(VSysInfo const &info) { AddToEnvio(ImagenKrtl(info)); }

// The data is part of the login, so the sender isn't authenticated yet. Its length is
// limited; real data is never that long.
int VCKrtlBlockingSocket::ReadResponse(VSysInfo &info)
{
    unsigned int nTam = 0;
    ReadResponse(nTam);
    if (nTam > 256)
        throw VCSocketException(QAbstractSocket::OperationError, "Información de sistema demasiado larga");
    QByteArray datos(int(nTam), 0);
    ReadResponse(datos.data(), datos.size(), 60);
    LeeImagenKrtl(datos, info);
    return int(nTam) + 4;
}
