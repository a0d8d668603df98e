#pragma once
#include "catalogue/dictionary/tabla.h"
#include <optional>

class VCMapCaja;

// The properties of a new table. Those that its type doesn't have are ignored.
struct VCPlanTabla
{
    enum EIndiceNombre { eAlfabetico, ePalabras, eTrozos, NumeroIndicesNombre };
    enum ECampoOpcional { eSinCampo, eCampo, eCampoEIndice };

    EMITipoTabla eTipo = EMITipoTabla::Maestro;
    VCIdentificadorPrimario id;                          // gets a number if it is taken
    VCStringsMapIdiomas plural;
    VCStringsMapIdiomas singular;
    VCIdentificadorRef padre;                            // parent table of a sub-master or an extension

    VCStringsMapIdiomas campoCodigo;
    VCStringsMapIdiomas indiceCodigo;
    bool bNumeracionAutomatica = false;
    int nLongitudClave = 3;                              // bytes

    VCStringsMapIdiomas campoNombre;
    // Names of the indexes to create. For an extension these are complex indexes on the parent's field
    // NAME, and ConstruyeTabla() chooses their names.
    std::optional<VCStringsMapIdiomas> aIndicesNombre[NumeroIndicesNombre];

    ECampoOpcional eFecha = eSinCampo;
    bool bObservaciones = false;
    bool bFoto = false;
    ECampoOpcional eTelefono = eSinCampo;
    QList<VCIdentificadorRef> maestros;                  // the table gets a pointer and an index for each
};

// True: the user's language and the text have only Latin letters. Indexes of words know no others.
bool EscribeEnLatin(QString const &szNombre = QString());

// Creates the table in a box that must be locked. Appends its complex indexes. Creates no
// plural links and sends no notices.
VCMapObjeto *ConstruyeTabla(VCMapCaja *pCaja, VCPlanTabla const &plan, QList<VCMapObjeto *> &indicesComplejos);
