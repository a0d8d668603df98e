/*
 * Teaches the Krtl socket to transfer sessions, sites and HTTP messages. A request or response is
 * turned into one image and compressed before it is sent, and reading reverses this, so both ends
 * must use the matching pair of overloads.
 */
#include "protocol/cargaskrtl.h"
#include "services/sessions/vcengancheinfo.h"
#include "services/http/vchttprequest.h"
#include "services/http/vchttpresponse.h"
#include "services/sessions/vcsitio.h"
#include "services/sessions/vcsubred.h"

// Send and receive objects of this folder's classes with the Krtl protocol.
ZELT_CARGA_KRTL(VCSitio)
ZELT_CARGA_KRTL(VCEngancheInfo)
ZELT_CARGA_KRTL(VCSubred)

void VCKrtlBlockingSocket::AddToEnvio(VCHttpRequest const &request) { AddToEnvio(ComprimeKrtl(ImagenKrtl(request))); }
void VCKrtlBlockingSocket::AddToEnvio(VCHttpResponse const &response) { AddToEnvio(ComprimeKrtl(ImagenKrtl(response))); }
int VCKrtlBlockingSocket::ReadResponse(VCHttpRequest &request) { return RecibeImagenComprimida(*this, request); }
// Fills the caller's object and passes on the return value of RecibeImagenComprimida().
int VCKrtlBlockingSocket::ReadResponse(VCHttpResponse &response) { return RecibeImagenComprimida(*this, response); }

// Lists of pointers have their own pair of functions, without ComprimeKrtl() here.
void VCKrtlBlockingSocket::AddToEnvio(QList<VCSitio *> const &sitios) { EnviaPunteros(*this, sitios); }
int VCKrtlBlockingSocket::ReadResponse(QList<VCSitio *> &sitios) { return RecibePunteros(*this, sitios); }
