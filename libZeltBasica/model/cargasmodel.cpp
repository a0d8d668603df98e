#include "model/values/vcbuffer.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vcdato.h"
#include "model/values/vcidentificadortotal.h"
#include "model/values/vcimagen.h"
#include "protocol/cargaskrtl.h"

// Sends and receives the classes of this folder over Krtl. Identifiers are shorter than in a QDataStream: their length has
// 16 bits. The kind precedes the identifier.
ZELT_CARGA_KRTL(VCDato)
ZELT_CARGA_KRTL(VCImagen)
ZELT_CARGA_KRTL(VCCampoObjeto)

void VCKrtlBlockingSocket::AddToEnvio(VCBuffer const &buffer) { AddToEnvio(buffer.GetBytes()); }

int VCKrtlBlockingSocket::ReadResponse(VCBuffer &buffer)
{
    QByteArray datos;
    const int nLeidos = ReadResponse(datos);
    buffer = VCBuffer(datos);
    return nLeidos;
}

static void EnviaCorto(VCKrtlBlockingSocket &socket, QByteArray const &id)
{
    socket.AddToEnvio(static_cast<unsigned short>(id.size()));
    socket.AddToEnvio(id.constData(), static_cast<unsigned short>(id.size()));
}

static int RecibeCorto(VCKrtlBlockingSocket &socket, QByteArray &id)
{
    unsigned short nTam = 0;
    const int nLeidos = socket.ReadResponse(nTam);
    id.resize(nTam);
    return nLeidos + socket.ReadResponse(id.data(), nTam, 60);
}

void VCKrtlBlockingSocket::AddToEnvio(VCIdentificadorPrimario const &id) { EnviaCorto(*this, id.GetBytes()); }
void VCKrtlBlockingSocket::AddToEnvio(VCIdentificadorRef const &id) { EnviaCorto(*this, id.GetBytes()); }
void VCKrtlBlockingSocket::AddToEnvio(VCIdentificadorTotal const &id)
{
    AddToEnvio(static_cast<unsigned short>(id.GetTipo()));
    EnviaCorto(*this, id.GetBytes());
}

int VCKrtlBlockingSocket::ReadResponse(VCIdentificadorPrimario &id)
{
    QByteArray texto;
    const int nLeidos = RecibeCorto(*this, texto);
    id.SetID(texto);
    return nLeidos;
}

int VCKrtlBlockingSocket::ReadResponse(VCIdentificadorRef &id)
{
    QByteArray texto;
    const int nLeidos = RecibeCorto(*this, texto);
    id.SetID(texto);
    return nLeidos;
}

int VCKrtlBlockingSocket::ReadResponse(VCIdentificadorTotal &id)
{
    unsigned short nTipo = 0;
    QByteArray texto;
    const int nLeidos = ReadResponse(nTipo) + RecibeCorto(*this, texto);
    id.SetTipo(EMITipoMapObjeto(qint16(nTipo)));
    id.SetID(texto);
    return nLeidos;
}

void VCKrtlBlockingSocket::AddToEnvio(QList<VCDato> const &datos)
{
    AddToEnvio(static_cast<unsigned int>(datos.size()));
    for (VCDato const &dato : datos)
        AddToEnvio(dato);
}

int VCKrtlBlockingSocket::ReadResponse(QList<VCDato> &datos)
{
    unsigned int nCuantos = 0;
    int nLeidos = ReadResponse(nCuantos);
    for (int i = 0; i < int(nCuantos); i++) {
        VCDato dato;
        nLeidos += ReadResponse(dato);
        datos.append(dato);
    }
    return nLeidos;
}
