#pragma once
#include "comandos.h"

// The rows of each command group, one file each.
extern const VCFilaComando _aComandosRun[];
extern const VCFilaComando _aComandosDev[];
extern const VCFilaComando _aComandosAdmin[];
extern const VCFilaComando _aComandosDisco[];
extern const VCFilaComando _aComandosFichas[];                       // run commands on records
extern const int _nComandosRun;
extern const int _nComandosFichas;
extern const int _nComandosDev;
extern const int _nComandosAdmin;
extern const int _nComandosDisco;
