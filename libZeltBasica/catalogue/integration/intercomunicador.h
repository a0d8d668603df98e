#pragma once
#include "catalogue/accesores.h"

// The end of a connection at which the process runs. It determines the object's identifier: SERVER or CLIENT.
enum class EMITipoIntercomunicador : qint8 { Servidor, Cliente };
extern const VCTextosEnum _apszMOIntercomunicadorTipos;

#define ZELT_KIND Intercomunicador
#define ZELT_DEF "catalogue/integration/intercomunicador.def"
#include "catalogue/filas.h"

VCMapObjeto *GetIntercomunicadorProtocoloTCP(VCMapObjeto const *pProtocolo, EMITipoIntercomunicador);
void GetIdVariablesIntercomunicador(VCMapObjeto const *, QList<VCIdentificadorPrimario> &);   // up to the first empty one
