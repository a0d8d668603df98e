/*
 * Gives each thread its own map of shared connections, whose destructor deletes the sockets.
 */
#include "vcmapsocketsenvolventes.h"
#include "protocol/sockets/vckrtlblockingsocket.h"

QMutex g_mutexSocketsEnvolventes;
QThreadStorage<VCMapSocketsEnvolventes *> g_qtsSocketsEnvolventes;

VCMapSocketsEnvolventes::~VCMapSocketsEnvolventes()
{
    qDeleteAll(*this);
}
