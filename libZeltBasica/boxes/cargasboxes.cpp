#include "boxes/vccarpetacompartida.h"
#include "boxes/vcdosdir.h"
#include "boxes/vcdosfileinfo.h"
#include "boxes/vcdosfileinfomini.h"
#include "protocol/cargaskrtl.h"

// How the classes of this folder travel.
ZELT_CARGA_KRTL(VCDosDir)
ZELT_CARGA_KRTL(VCDosFileInfo)
ZELT_CARGA_KRTL(VCDosFileInfoMini)
ZELT_CARGA_KRTL(VCCarpetaCompartida)

void VCKrtlBlockingSocket::AddToEnvio(QList<VCCarpetaCompartida *> const &carpetas) { EnviaPunteros(*this, carpetas); }
int VCKrtlBlockingSocket::ReadResponse(QList<VCCarpetaCompartida *> &carpetas) { return RecibePunteros(*this, carpetas); }
