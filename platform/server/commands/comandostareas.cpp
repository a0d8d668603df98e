/*
 * Lets administrators add, read, delete and change stored tasks, and shows a program its own
 * queue. The commands on stored tasks pass through SoloAdministrador and leave the work to
 * m_tareas. DaProcesosEnCola() has no such wrapper and checks the family itself.
 */
#include "comandosgrupos.h"
#include "vcconexion.h"
#include "vcservidor.h"

static unsigned short AgregaTarea(VCPeticion &peticion)
{
    VTarea tarea;
    peticion.LeeCarga(0, tarea);
    const unsigned short nError = peticion.servidor.m_tareas.Agrega(tarea, peticion.pSesion->nUsuario);
    // Read after Agrega(), which gets the task itself and not a copy of its number. The number is
    // sent even if there was an error.
    peticion.conexion.AddToEnvio(unsigned(tarea.m_nID));
    return nError;
}

static unsigned short DaTarea(VCPeticion &peticion)
{
    VTarea tarea;
    const unsigned short nError = peticion.servidor.m_tareas.Lee(peticion.Param(0).toInt(), tarea);
    peticion.conexion.AddToEnvio(tarea);
    return nError;
}

static unsigned short BorraTarea(VCPeticion &peticion)
{
    return peticion.servidor.m_tareas.Borra(peticion.Param(0).toInt());
}

static unsigned short ModificaTarea(VCPeticion &peticion)
{
    VTarea tarea;
    peticion.LeeCarga(0, tarea);
    return peticion.servidor.m_tareas.Modifica(tarea, peticion.pSesion->nUsuario);
}

// Returns the state of the program's queue.
static unsigned short DaProcesosEnCola(VCPeticion &peticion)
{
    // The parameter is only checked. The state is then looked up with the family of the session.
    if (!peticion.EsDeSuFamilia(peticion.Param(0)))
        return eNoAutorizado;
    const VCColas::Estado estado = peticion.servidor.m_colas.GetEstado(peticion.pSesion->nFamilia);
    peticion.conexion.AddToEnvio(unsigned(estado.nPorcentaje));
    // Waiting tasks come first, then started ones, each list after its length. Only this order
    // tells the client which is which.
    for (QList<VTareaDinamica> const *pTareas : {&estado.enEspera, &estado.empezadas}) {
        peticion.conexion.AddToEnvio(unsigned(pTareas->size()));
        for (VTareaDinamica const &tarea : *pTareas)
            peticion.conexion.AddToEnvio(tarea);
    }
    return eBien;
}

const VCFilaComando _aComandosTareas[] = {
    {58, "b", SoloAdministrador<AgregaTarea>, -1, eGuardaRespuesta},
    {59, "", SoloAdministrador<DaTarea>, 0},
    {60, "", SoloAdministrador<BorraTarea>, 0},
    {61, "b", SoloAdministrador<ModificaTarea>},
    {63, "", DaProcesosEnCola},
};
const int _nComandosTareas = int(std::size(_aComandosTareas));
