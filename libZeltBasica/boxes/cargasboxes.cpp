/*
 * Sends and receives boxes and related classes through VCKrtlBlockingSocket. A whole box travels
 * as a compressed image, and RecibeCaja() reads it back for both types of box. The short forms go
 * through a VCFlujo into a byte array, without compression here. Each sending function has a
 * receiving one that expects the same layout, so the two must change together.
 */
#include "boxes/files/vccarpetacompartida.h"
#include "boxes/files/vcdosdir.h"
#include "boxes/files/vcdosfileinfo.h"
#include "boxes/files/vcdosfileinfomini.h"
#include "boxes/vcinstanciaapp.h"
#include "boxes/vcinstanciadatos.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "protocol/cargaskrtl.h"
#include "protocol/sockets/vcsocketexception.h"

// Functions that send and receive the classes of this folder.
ZELT_CARGA_KRTL(VCDosDir)
ZELT_CARGA_KRTL(VCDosFileInfo)
ZELT_CARGA_KRTL(VCDosFileInfoMini)
ZELT_CARGA_KRTL(VCCarpetaCompartida)
ZELT_CARGA_KRTL(VCMapCaja)
ZELT_CARGA_KRTL(VCInstanciaDatos)
ZELT_CARGA_KRTL(VCInstanciaApp)

// Whole boxes are sent compressed. Throws if the received data can't be read: the caller
// must not mistake it for an empty project.
static int RecibeCaja(VCKrtlBlockingSocket &socket, VCMapCaja &caja, VCProgressModalDialog *pDialogo)
{
    QByteArray comprimida;
    QByteArray imagen;
    const int nLeidos = socket.ReadResponse(comprimida, pDialogo);
    // The order matters: LeeImagenKrtl() reads the image that ExpandeKrtl() has just filled, and
    // is skipped if that fails.
    if (!ExpandeKrtl(comprimida, imagen) || !LeeImagenKrtl(imagen, caja))
        throw VCSocketException(QAbstractSocket::OperationError, "El proyecto recibido está dañado o es de otra versión");
    // This is the result for the compressed data, not the size of the expanded box.
    return nLeidos;
}

// RecibeCaja() undoes these two steps in reverse order. The outer call picks the overload for byte
// arrays.
void VCKrtlBlockingSocket::AddToEnvio(VCMapCajaDatos const &caja) { AddToEnvio(ComprimeKrtl(ImagenKrtl(caja))); }
void VCKrtlBlockingSocket::AddToEnvio(VCMapCajaAplicacion const &caja) { AddToEnvio(ComprimeKrtl(ImagenKrtl(caja))); }
int VCKrtlBlockingSocket::ReadResponse(VCMapCajaDatos &caja, VCProgressModalDialog *pDialogo)
{
    return RecibeCaja(*this, caja, pDialogo);
}
int VCKrtlBlockingSocket::ReadResponse(VCMapCajaAplicacion &caja, VCProgressModalDialog *pDialogo)
{
    return RecibeCaja(*this, caja, pDialogo);
}

// --- short forms of a box, for listings and for scheduled tasks

template <typename Escribe> static void EnviaVista(VCKrtlBlockingSocket &socket, Escribe escribe)
{
    // Collects the whole view first, so that it is added to the shipment as one byte array, which
    // the receiver gets back with a single ReadResponse().
    QByteArray datos;
    VCFlujo flujo(&datos, QIODevice::WriteOnly);
    escribe(flujo);
    socket.AddToEnvio(datos);
}

void VCKrtlBlockingSocket::AddToEnvioInfoDir(VCMapCaja const &caja)
{
    EnviaVista(*this, [&caja](QDataStream &flujo) { caja.SaveBinaryInfoDir(flujo); });
}

void VCKrtlBlockingSocket::AddToEnvioInfoDir_AndMapObjetosParaTareas(VCMapCaja const &caja)
{
    EnviaVista(*this, [&caja](QDataStream &flujo) { caja.SaveBinaryInfoDir_AndMapObjetosParaTareas(flujo); });
}

int VCKrtlBlockingSocket::ReadResponseInfoDir(VCMapCaja &caja)
{
    QByteArray datos;
    const int nLeidos = ReadResponse(datos);
    // Reads from the start of the array that EnviaVista() filled on the other side.
    VCFlujo flujo(datos);
    caja.LoadBinaryInfoDir(flujo);
    return nLeidos;
}

int VCKrtlBlockingSocket::ReadResponseInfoDir_AndMapObjetosParaTareas(VCMapCaja &caja)
{
    QByteArray datos;
    const int nLeidos = ReadResponse(datos);
    VCFlujo flujo(datos);
    caja.LoadBinaryInfoDir_AndMapObjetosParaTareas(flujo);
    // Must follow the load, because it works on the box that the load has filled.
    // ReadResponseInfoDir() doesn't take this step.
    caja.AjustaTipoCajaFromID();
    return nLeidos;
}

void VCKrtlBlockingSocket::AddToEnvio(QList<VCCarpetaCompartida *> const &carpetas) { EnviaPunteros(*this, carpetas); }
int VCKrtlBlockingSocket::ReadResponse(QList<VCCarpetaCompartida *> &carpetas) { return RecibePunteros(*this, carpetas); }
