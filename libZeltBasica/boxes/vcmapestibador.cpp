/*
 * Provides the one registry of the process, created at the first GetEstibador() call; its lookup
 * gives null, and a deleted object is announced through a signal.
 */
#include "vcmapestibador.h"

VCMapEstibador *GetEstibador()
{
    static VCMapEstibador estibador;
    return &estibador;
}

VCMapObjeto *VCMapEstibador::GetObjeto(EMITipoMapObjeto, VCIdentificadorRef const &) const
{
    return nullptr;                                          // no box is registered yet
}

void VCMapEstibador::OnObjetoDeleted(VCMapObjeto *pObjeto)
{
    emit signalObjetoDeleted(pObjeto);
}

bool VCMapEstibador::OnChangeIDMapObjeto(VCMapObjeto *, VCIdentificadorPrimario const &)
{
    return false;
}
