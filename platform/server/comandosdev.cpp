/*
 * Lists the commands of a second group, where only number 12 has a handler here.
 */
#include "comandosgrupos.h"
#include "services/vcengancheinfo.h"
#include "sesion.h"

// The fourth value counts parameters from 0: command 5 logs its second parameter, command 2 its
// first, and command 14 none.
const VCFilaComando _aComandosDev[] = {
    {0, "s", nullptr, -1, eNoSeRegistra},
    {1, "", nullptr},
    {2, "", nullptr, 0},
    {4, "", nullptr, 0},
    {5, "", nullptr, 1},
    {6, "", nullptr, 1},
    {7, "", nullptr, 1},
    {8, "", nullptr, 1},
    {9, "B", nullptr, 1},
    {10, "B", nullptr, 1},
    {11, "", nullptr, 0},
    {12, "", SaleUsuario},
    {13, "", nullptr, 0},
    {14, "b", nullptr},
    {15, "", nullptr, 0},
    {16, "f", nullptr, 0},
    {17, "", nullptr, 1},
    {18, "a", nullptr, 0},
    {19, "", nullptr, 0},
    {20, "", nullptr, 1},
    {21, "s", nullptr, -1, eNoSeRegistra},
};
const int _nComandosDev = int(std::size(_aComandosDev));
