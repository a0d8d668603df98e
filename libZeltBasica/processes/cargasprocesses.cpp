#include "model/vckeyarray.h"
#include "model/vckeydirarray.h"
#include "processes/vcmultitabladir.h"
#include "processes/vcregfileinfo.h"
#include "processes/vcregistro.h"
#include "processes/vctabladir.h"
#include "processes/vctransaccioninfocompleta.h"
#include "protocol/cargaskrtl.h"

// How records and what belongs to them travel.
ZELT_CARGA_KRTL(VCRegistro)
ZELT_CARGA_KRTL(VCRegFileInfo)
ZELT_CARGA_KRTL(VCTransaccionInfo)
ZELT_CARGA_KRTL(VCTransaccionInfoCompleta)
ZELT_CARGA_KRTL(VCKeyArray)
ZELT_CARGA_KRTL(VCKeydirArray)

void VCKrtlBlockingSocket::AddToEnvio(VCTabladir const &tabladir) { AddToEnvio(ImagenKrtl(tabladir)); }
void VCKrtlBlockingSocket::AddToEnvio(VCMultiTabladir const &tabladirs) { AddToEnvio(ImagenKrtl(tabladirs)); }

// These keep what they have when an image is damaged; here it would pass for the answer.
int VCKrtlBlockingSocket::ReadResponse(VCTabladir &tabladir)
{
    tabladir.LiberarAllBloques();
    return RecibeImagen(*this, tabladir);
}

int VCKrtlBlockingSocket::ReadResponse(VCMultiTabladir &tabladirs)
{
    tabladirs.Limpiar();
    return RecibeImagen(*this, tabladirs);
}
