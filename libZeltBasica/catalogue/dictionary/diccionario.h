#pragma once
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/data/trigger.h"

// Building tables. Each function returns the new object; an identifier already in use gets a number.
VCMapObjeto *CrearCampo(VCMapObjeto *pTabla, EMITipoCampo);
VCMapObjeto *CrearCampo(VCMapObjeto *pTabla, EMITipoCampo, QString const &szNombre);
VCMapObjeto *CrearCampoObjeto(VCMapObjeto *pTabla, EMITipoCampoObjeto, QString const &szNombre);
VCMapObjeto *CrearCampoPunteroEstatica(VCMapObjeto *pTabla, VCMapObjeto const *pEstatica);
// At the end for a negative position. A sub-master is pointed to together with the master it belongs to.
VCMapObjeto *CrearCampoPuntero(VCMapObjeto *pTabla, VCMapObjeto const *pMaestro, int nPosicion);
VCMapObjeto *CrearCampoCodigo(VCMapObjeto *pTabla, EMIModoGenerarClaves);
VCMapObjeto *CrearCampoNombre(VCMapObjeto *pTabla);

VCMapObjeto *CrearIndice(VCMapObjeto *pTabla, EMITipoIndice);
VCMapObjeto *CrearIndiceCodigo(VCMapObjeto *pTabla);
VCMapObjeto *CrearIndiceNombre(VCMapObjeto *pTabla);
VCMapObjeto *CrearIndicePalabras(VCMapObjeto *pTabla);
VCMapObjeto *CrearIndiceTrozos(VCMapObjeto *pTabla);
VCMapObjeto *CrearParteIndice(VCMapObjeto *pIndice, EMIModoParteIndice, EMIConversionParteIndice);
VCMapObjeto *CrearParteIndiceCampoCompleto(VCMapObjeto *pIndice, VCMapObjeto *pCampo);     // and its parent fields before it

VCMapObjeto *CrearTriggerTabla(VCMapObjeto *pTabla, EMITipoTrigger);
// A field that points to the master and an index on it; returns the field.
VCMapObjeto *CrearEnlace(VCMapObjeto *pMaestro, VCMapObjeto *pTabla, bool bEnlacesPlurales);
