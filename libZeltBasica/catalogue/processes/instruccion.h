#pragma once
#include "catalogue/accesores.h"
#include "catalogue/processes/instruinfo.h"

#define ZELT_KIND Instruccion
#define ZELT_DEF "catalogue/processes/instruccion.def"
#include "catalogue/filas.h"

// --- Instructions ------------------------------------------------------------------------------------------------------

inline EMIComandoInstruccion GetComandoInstruccion(VCMapObjeto const *pInstr)
{
    return LeePropiedad<EMITipoDeDato::Entero16, EMIComandoInstruccion>(pInstr, anPosicionesInstruccion[0]);
}
inline bool SetComandoInstruccion(VCMapObjeto *pInstr, EMIComandoInstruccion eComando)
{
    return EscribePropiedad<EMITipoDeDato::Entero16>(pInstr, 0, eComando);
}
inline QString const &GetParamInstruccion(VCMapObjeto const *pInstr, int n)            // n: 1 to 6
{
    return n >= 1 && n <= MaxParametrosInstruccion
        ? LeePropiedad<EMITipoDeDato::SegunObjeto, QString const &>(pInstr, anPosicionesInstruccion[n]) : ValorVacio<QString>();
}
inline bool IsEmptyParamInstruccion(VCMapObjeto const *pInstr, int n) { return GetParamInstruccion(pInstr, n).isEmpty(); }
bool SetParamInstruccion(VCMapObjeto *, int n, QString const &);
void SetDesactivadaInstruccion(VCMapObjeto *, bool);                   // also its nested instructions
VCMapObjeto *GetInstruccionPadreInstruccion(VCMapObjeto const *);      // null at the top level
VCMapObjeto *GetProcesoInstruccion(VCMapObjeto *);                     // the process, trigger or event handler that contains it
QString GetDescripcionInstruccion(VCMapObjeto const *);                // text in the process editor

// GetOrigenInstruccion() returns the data that the instruction works on, GetDestinoInstruccion() the data for its nested
// instructions. GetDestinoInstruccion() returns Ninguno if there are none, or if they work on the same data.
EMIOrigenDeDatos GetOrigenInstruccion(VCMapObjeto *, VCIdentificadorRef &tabla);
EMIOrigenDeDatos GetDestinoInstruccion(VCMapObjeto *, VCIdentificadorRef &tabla);
bool GetPermiteComandoInstruccion(VCMapObjeto *, EMIComandoInstruccion);   // true: allowed at the instruction's place

// --- Commands ----------------------------------------------------------------------------------------------------------

QString GetDescripcionComandoInstruccion(EMIComandoInstruccion);
void GetMimeSourceIcosComandoInstruccion(EMIComandoInstruccion, QString &);
inline int GetNumeroParametrosComandoInstruccion(EMIComandoInstruccion eComando) { return GetInstruinfo(eComando).nParametros; }
inline int GetNumeroMinimoParametrosComandoInstruccion(EMIComandoInstruccion eComando) { return GetInstruinfo(eComando).nMinimo; }
QString GetDescripcionParamInstruccion(EMIComandoInstruccion, int n);
EMITipoDeDato GetTipoDeDatoParamInstruccion(EMIComandoInstruccion, int n);     // Ninguno: no such parameter
inline bool EsInstruccionGUI(EMIComandoInstruccion eComando) { return GetInstruinfo(eComando).nFlags & VCInstruinfo::GUI; }
bool AceptaOrigenComandoInstruccion(EMIComandoInstruccion, EMIOrigenDeDatos);

inline QString GetDescripcionComandoInstruccion(VCMapObjeto const *pInstr)
{
    return GetDescripcionComandoInstruccion(GetComandoInstruccion(pInstr));
}
inline void GetMimeSourceIcosComandoInstruccion(VCMapObjeto const *pInstr, QString &szPath)
{
    GetMimeSourceIcosComandoInstruccion(GetComandoInstruccion(pInstr), szPath);
}
inline int GetNumeroParametrosComandoInstruccion(VCMapObjeto const *pInstr)
{
    return GetNumeroParametrosComandoInstruccion(GetComandoInstruccion(pInstr));
}
inline int GetNumeroMinimoParametrosComandoInstruccion(VCMapObjeto const *pInstr)
{
    return GetNumeroMinimoParametrosComandoInstruccion(GetComandoInstruccion(pInstr));
}

// --- Groups of commands ------------------------------------------------------------------------------------------------

inline EINGruposInstrucciones GetGrupoInstrucciones(EMIComandoInstruccion eComando) { return GetInstruinfo(eComando).eGrupo; }
QString GetDescripcionGrupoInstrucciones(EINGruposInstrucciones);
void GetSubgruposDelGrupoInstruccion(EINGruposInstrucciones, QList<int> &);
