#include "processes/vctransaccioninfocompleta.h"
#include "protocol/cargaskrtl.h"
#include "records/vckeyarray.h"
#include "records/vckeydirarray.h"
#include "records/vcmultitabladir.h"
#include "records/vcregfileinfo.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include <QtEndian>

// Sending and receiving records and related classes.
ZELT_CARGA_KRTL(VCRegFileInfo)
ZELT_CARGA_KRTL(VCTransaccionInfo)
ZELT_CARGA_KRTL(VCTransaccionInfoCompleta)
ZELT_CARGA_KRTL(VCKeyArray)
ZELT_CARGA_KRTL(VCKeydirArray)

void VCKrtlBlockingSocket::AddToEnvio(VCRegistro const &registro) { AddToEnvio(ImagenKrtl(registro)); }

// Fast path for records without object fields, which are by far the most frequent. Their format:
// record number, length of the buffer, buffer, 0.
int VCKrtlBlockingSocket::ReadResponse(VCRegistro &registro)
{
    QByteArray datos;
    const int nLeidos = ReadResponse(datos);
    const int nBuffer = datos.size() - 9;
    if (nBuffer >= 0 && qFromBigEndian<qint32>(datos.constData() + 4) == nBuffer && datos.at(datos.size() - 1) == 0)
        registro.CargaBytes(qFromBigEndian<quint32>(datos.constData()), datos.constData() + 8, nBuffer);
    else
        LeeImagenKrtl(datos, registro);
    return nLeidos;
}

void VCKrtlBlockingSocket::AddToEnvio(VCTabladir const &tabladir) { AddToEnvio(ImagenKrtl(tabladir)); }
void VCKrtlBlockingSocket::AddToEnvio(VCMultiTabladir const &tabladirs) { AddToEnvio(ImagenKrtl(tabladirs)); }

// Clears the list first: damaged data would leave the old content, which would look like the reply.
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
