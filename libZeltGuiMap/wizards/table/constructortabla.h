#pragma once
#include "catalogue/dictionary/tabla.h"
#include <optional>

class VCMapCaja;

// What a new table is to be. Only what its kind has is read.
struct VCPlanTabla
{
    enum EIndiceNombre { eAlfabetico, ePalabras, eTrozos, NumeroIndicesNombre };
    enum ECampoOpcional { eSinCampo, eCampo, eCampoEIndice };

    EMITipoTabla eTipo = EMITipoTabla::Maestro;
    VCIdentificadorPrimario id;                          // numbered when it is taken
    VCStringsMapIdiomas plural;
    VCStringsMapIdiomas singular;
    VCIdentificadorRef padre;                            // of a sub-master or an extension

    VCStringsMapIdiomas campoCodigo;
    VCStringsMapIdiomas indiceCodigo;
    bool bNumeracionAutomatica = false;
    int nLongitudClave = 3;                              // bytes

    VCStringsMapIdiomas campoNombre;
    // The names of those to be made. An extension has complex indexes over its parent's NAME, named by the builder.
    std::optional<VCStringsMapIdiomas> aIndicesNombre[NumeroIndicesNombre];

    ECampoOpcional eFecha = eSinCampo;
    bool bObservaciones = false;
    bool bFoto = false;
    ECampoOpcional eTelefono = eSinCampo;
    QList<VCIdentificadorRef> maestros;                  // it gets a pointer and an index for each
};

// Whether the language has Latin letters, which are all that indexes of words know. Without a language the name tells.
bool EscribeEnLatin(QString const &szNombre = QString());

// In a box that may be changed; the complex indexes are appended. No plural link is made and nobody is told.
VCMapObjeto *ConstruyeTabla(VCMapCaja *pCaja, VCPlanTabla const &plan, QList<VCMapObjeto *> &indicesComplejos);
