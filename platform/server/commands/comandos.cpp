/*
 * Finds the row of a command by group and number, through indices that are built once from the
 * groups' tables. It also tells whether a session key belongs to the program that sent a request.
 */
#include "comandosgrupos.h"
#include "vcservidor.h"
#include <array>

bool VCPeticion::EsDeSuFamilia(QString const &szClave) const
{
    const VCSesionPtr pOtra = servidor.m_sesiones.Busca(szClave.toLatin1());
    return pOtra && pOtra->nFamilia == pSesion->nFamilia;
}

VCFilaComando const *BuscaComando(int nGrupo, int nComando)
{
    using Indice = std::array<VCFilaComando const *, 256>;
    static const std::array<Indice, 4> indices = [] {
        // The braces set all entries to null, the answer for unknown commands.
        std::array<Indice, 4> todos {};
        const auto llena = [](Indice &indice, VCFilaComando const *pFilas, int nFilas) {
            // Numbers must lie between 0 and 255. If two tables of a group share a number, the one
            // entered later wins.
            for (int i = 0; i < nFilas; i++)
                indice[size_t(pFilas[i].nComando)] = pFilas + i;
        };
        llena(todos[0], _aComandosRun, _nComandosRun);
        llena(todos[0], _aComandosFichas, _nComandosFichas);
        llena(todos[0], _aComandosBusquedas, _nComandosBusquedas);
        llena(todos[0], _aComandosProcesos, _nComandosProcesos);
        llena(todos[1], _aComandosDev, _nComandosDev);
        llena(todos[2], _aComandosAdmin, _nComandosAdmin);
        llena(todos[2], _aComandosTareas, _nComandosTareas);
        llena(todos[3], _aComandosDisco, _nComandosDisco);
        return todos;
    }();
    return nGrupo >= 0 && nGrupo < 4 && nComando >= 0 && nComando < 256 ? indices[size_t(nGrupo)][size_t(nComando)] : nullptr;
}
