#pragma once
#include "catalogue/forms/control.h"

// The choices of which a new form is made: how its blocks of fields stand, which controls show a field, where the buttons go.
namespace PlantillasFormulario {

enum EBloques {
    eVacia, eUnBloque, eDosLadoALado, eDosApilados, eDosSobreUno, eUnoSobreDos, eDosJuntoAUno, eUnoJuntoADos, NumeroPlantillasBloques
};
enum EDistribucion { eEtiquetaEncima, eEtiquetaDerecha, eEtiquetaIzquierda, NumeroDistribuciones };
enum EPosicionBotones { eAbajo, eDerecha, eIzquierda, eArriba, NumeroPosiciones };
// Those before are one control, or a label and one control.
enum EControles { eNombreMaestro = 21, eIdYNombreMaestro, eIdEstatica, eNombreEstatica, eIconoEstatica, NumeroPlantillasControles };

int GetNumBloquesPlantillaBloques(int nPlantilla);
int GetNumBloqueEstirar(int nPlantilla);                 // the one that spans the others, from 1; 0 for none
QList<EMITipoControl> GetTiposPlantillaControles(int nPlantilla);    // none from eNombreMaestro on
// For a field, or for the static table whose name or icon the path ends in. -1: no control shows it.
int GetDefaultPlantillaCampo(VCMapObjeto const *pCampo, QByteArray const &baSenda);
inline bool EsColumnaDeBotones(int nPosicion) { return nPosicion == eDerecha || nPosicion == eIzquierda; }

QString GetDescripcionPlantillaBloques(int nPlantilla);
QString GetDescripcionPlantillaControles(int nPlantilla);
QString GetDescripcionDistribucion(int nDistribucion);
QString GetDescripcionPosicionBotones(int nPosicion);

// Paths of large pictures. With a block, counted from 1, that one stands out.
QString GetMimeSourceIcosPlantillaBloques(int nPlantilla, int nBloque = 0);
QString GetMimeSourceDistribucion(int nDistribucion);
QString GetMimeSourcePosicionBotones(int nPosicion);
}
