#pragma once
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/parteindice.h"
#include "catalogue/data/trigger.h"

// Create tables' fields, indexes and triggers. Each function returns the new object. If an identifier
// is already in use, a number is added to it.
VCMapObjeto *CrearCampo(VCMapObjeto *pTabla, EMITipoCampo);
VCMapObjeto *CrearCampo(VCMapObjeto *pTabla, EMITipoCampo, QString const &szNombre);
VCMapObjeto *CrearCampoObjeto(VCMapObjeto *pTabla, EMITipoCampoObjeto, QString const &szNombre);
VCMapObjeto *CrearCampoPunteroEstatica(VCMapObjeto *pTabla, VCMapObjeto const *pEstatica);
// nPosicion < 0: adds the field at the end. If the master is a sub-master, also creates
// the field that points to its parent.
VCMapObjeto *CrearCampoPuntero(VCMapObjeto *pTabla, VCMapObjeto const *pMaestro, int nPosicion);
VCMapObjeto *CrearCampoCodigo(VCMapObjeto *pTabla, EMIModoGenerarClaves);
VCMapObjeto *CrearCampoNombre(VCMapObjeto *pTabla);

VCMapObjeto *CrearIndice(VCMapObjeto *pTabla, EMITipoIndice);
VCMapObjeto *CrearIndiceCodigo(VCMapObjeto *pTabla);
VCMapObjeto *CrearIndiceNombre(VCMapObjeto *pTabla);
VCMapObjeto *CrearIndicePalabras(VCMapObjeto *pTabla);
VCMapObjeto *CrearIndiceTrozos(VCMapObjeto *pTabla);
VCMapObjeto *CrearParteIndice(VCMapObjeto *pIndice, EMIModoParteIndice, EMIConversionParteIndice);
VCMapObjeto *CrearParteIndiceCampoCompleto(VCMapObjeto *pIndice, VCMapObjeto *pCampo);     // adds its parent fields before it

VCMapObjeto *CrearTriggerTabla(VCMapObjeto *pTabla, EMITipoTrigger);
// Creates a field that points to the master and an index for it. Returns the field.
VCMapObjeto *CrearEnlace(VCMapObjeto *pMaestro, VCMapObjeto *pTabla, bool bEnlacesPlurales);
