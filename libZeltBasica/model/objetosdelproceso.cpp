// The process-wide objects. Their destructors use one another, so their order matters: they are created from top to bottom
// and destroyed in reverse. Define a new one below those that it uses.
#include "boxes/registry/vcmapestibador.h"
#include "model/vcgestormensajes.h"
#include "processes/vcgestorprocesadores.h"
#include "protocol/mail/vcgestorkurioclient.h"
#include "services/libraries/vcgestordllrun.h"
#include "services/serial/vcgestordispositivosserie.h"
#include "services/sessions/vcgestorenganchesclient.h"

static VCGestorMensajes g_gestorMensajes;
static VCGestorEnganchesClient g_gestorEnganches;
static VCGestorKurioClient g_TheGestorKurioClient;
static VCMapEstibador g_estibador;
static VCGestorDllRun g_gestorDllRun;
static VCGestorDispositivosSerie g_TheGestorDispositivosSerie;
static VCGestorProcesadores g_TheGestorProcesadores;

VCGestorMensajes *GetGestorMensajes()
{
    return &g_gestorMensajes;
}

VCMapEstibador *GetEstibador()
{
    return &g_estibador;
}

VCGestorEnganchesClient *GetGestorEnganchesClient()
{
    return &g_gestorEnganches;
}

VCGestorDllRun *GetGestorRunDll()
{
    return &g_gestorDllRun;
}

VCGestorDispositivosSerie *GetGestorDispositivosSerie()
{
    return &g_TheGestorDispositivosSerie;
}

VCGestorProcesadores *GetGestorProcesadores()
{
    return &g_TheGestorProcesadores;
}

VCGestorKurioClient *GetGestorKurioClient()
{
    return &g_TheGestorKurioClient;
}
