#pragma once
#include "catalogue/accesores.h"

// The process of one end of a connection. The identifier tells which: SERVER or CLIENT.
enum class EMITipoIntercomunicador : qint8 { Servidor, Cliente };
extern const VCTextosEnum _apszMOIntercomunicadorTipos;

#define ZELT_KIND Intercomunicador
#define ZELT_DEF "catalogue/integration/intercomunicador.def"
#include "catalogue/filas.h"

VCMapObjeto *GetIntercomunicadorProtocoloTCP(VCMapObjeto const *pProtocolo, EMITipoIntercomunicador);
void GetIdVariablesIntercomunicador(VCMapObjeto const *, QList<VCIdentificadorPrimario> &);   // up to the first gap
