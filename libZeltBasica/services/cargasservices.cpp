#include "protocol/cargaskrtl.h"
#include "services/vcengancheinfo.h"
#include "services/vcsitio.h"

// How the classes of this folder travel.
ZELT_CARGA_KRTL(VCSitio)
ZELT_CARGA_KRTL(VCEngancheInfo)

void VCKrtlBlockingSocket::AddToEnvio(QList<VCSitio *> const &sitios) { EnviaPunteros(*this, sitios); }
int VCKrtlBlockingSocket::ReadResponse(QList<VCSitio *> &sitios) { return RecibePunteros(*this, sitios); }
