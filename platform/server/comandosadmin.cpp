/*
 * Lists the commands of the administration group by number, payload letters and handler. Only
 * logging in and leaving have a handler here; the other rows still let a lookup find the command
 * and its payload letters.
 */
#include "comandosgrupos.h"
#include "services/vcengancheinfo.h"
#include "sesion.h"

static unsigned short Conectar(VCPeticion &peticion)
{
    return EntraConClave(peticion, VCEngancheInfo::eAdministracion);
}

const VCFilaComando _aComandosAdmin[] = {
    {0, "s", Conectar, -1, eNoSeRegistra},
    {3, "", nullptr},
    {4, "b", nullptr},
    {5, "", nullptr},
    {6, "", nullptr},
    {7, "b", nullptr},
    {12, "", nullptr},
    {13, "b", nullptr},
    {14, "", nullptr},
    {15, "", nullptr},
    {16, "b", nullptr},
    {39, "", SaleUsuario},
    {48, "", nullptr, -1, eNoSeRegistra},
    {49, "", nullptr},
    {51, "l", nullptr},
    {52, "", nullptr},
    {53, "", nullptr},
    {54, "", nullptr},
    {55, "", nullptr, -1, eNoSeRegistra},
    {56, "", nullptr},
    {58, "b", nullptr},
    {59, "", nullptr},
    {60, "", nullptr},
    {61, "b", nullptr},
    {63, "", nullptr},
};
// The size follows the table, so a new row needs no other change.
const int _nComandosAdmin = int(std::size(_aComandosAdmin));
