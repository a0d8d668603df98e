#pragma once
#include "catalogue/accesores.h"
#include "catalogue/processes/instruinfo.h"

#define ZELT_KIND Instruccion
#define ZELT_DEF "catalogue/processes/instruccion.def"
#include "catalogue/filas.h"

// --- Of an instruction -------------------------------------------------------------------------------------------------

inline EMIComandoInstruccion GetComandoInstruccion(VCMapObjeto const *pInstr)
{
    return LeePropiedad<EMITipoDeDato::Entero16, EMIComandoInstruccion>(pInstr, anPosicionesInstruccion[0]);
}
inline bool SetComandoInstruccion(VCMapObjeto *pInstr, EMIComandoInstruccion eComando)
{
    return EscribePropiedad<EMITipoDeDato::Entero16>(pInstr, 0, eComando);
}
inline QString const &GetParamInstruccion(VCMapObjeto const *pInstr, int n)            // 1 to 6
{
    return n >= 1 && n <= MaxParametrosInstruccion
        ? LeePropiedad<EMITipoDeDato::SegunObjeto, QString const &>(pInstr, anPosicionesInstruccion[n]) : ValorVacio<QString>();
}
inline bool IsEmptyParamInstruccion(VCMapObjeto const *pInstr, int n) { return GetParamInstruccion(pInstr, n).isEmpty(); }
bool SetParamInstruccion(VCMapObjeto *, int n, QString const &);
void SetDesactivadaInstruccion(VCMapObjeto *, bool);                   // with all that it holds
VCMapObjeto *GetInstruccionPadreInstruccion(VCMapObjeto const *);      // null at the top level
VCMapObjeto *GetProcesoInstruccion(VCMapObjeto *);                     // the process or event handler that holds it
QString GetDescripcionInstruccion(VCMapObjeto const *);                // its line in the process editor

// The data in force at the instruction; and those its nested instructions run over, none when they are the same.
EMIOrigenDeDatos GetOrigenInstruccion(VCMapObjeto *, VCIdentificadorRef &tabla);
EMIOrigenDeDatos GetDestinoInstruccion(VCMapObjeto *, VCIdentificadorRef &tabla);
bool GetPermiteComandoInstruccion(VCMapObjeto *, EMIComandoInstruccion);   // whether it may stand in its place

// --- Of a command ------------------------------------------------------------------------------------------------------

QString GetDescripcionComandoInstruccion(EMIComandoInstruccion);
void GetMimeSourceIcosComandoInstruccion(EMIComandoInstruccion, QString &);
inline int GetNumeroParametrosComandoInstruccion(EMIComandoInstruccion eComando) { return GetInstruinfo(eComando).nParametros; }
inline int GetNumeroMinimoParametrosComandoInstruccion(EMIComandoInstruccion eComando) { return GetInstruinfo(eComando).nMinimo; }
QString GetDescripcionParamInstruccion(EMIComandoInstruccion, int n);
EMITipoDeDato GetTipoDeDatoParamInstruccion(EMIComandoInstruccion, int n);     // Ninguno without such a parameter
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

// --- Groups, as the picker of commands shows them ----------------------------------------------------------------------

inline EINGruposInstrucciones GetGrupoInstrucciones(EMIComandoInstruccion eComando) { return GetInstruinfo(eComando).eGrupo; }
QString GetDescripcionGrupoInstrucciones(EINGruposInstrucciones);
void GetSubgruposDelGrupoInstruccion(EINGruposInstrucciones, QList<int> &);
