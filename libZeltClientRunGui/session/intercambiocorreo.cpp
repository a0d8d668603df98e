/*
 * Keeps the poll's stream aligned: sends a zero count, and reads as many messages as the received
 * count says.
 */
#include "intercambiocorreo.h"
#include "protocol/vckrtlblockingsocket.h"

void EnviaCorreo(VCKrtlBlockingSocket &socket)
{
    socket.AddToEnvio(0u);
}

void RecibeCorreo(VCKrtlBlockingSocket &socket)
{
    unsigned int nCuantos = 0;
    socket.ReadResponse(nCuantos);
    for (QByteArray mensaje; nCuantos > 0; nCuantos--)
        socket.ReadResponse(mensaje);
}
