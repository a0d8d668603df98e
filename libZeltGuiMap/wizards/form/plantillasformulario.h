#pragma once
#include "catalogue/forms/control.h"

// The choices for a new form: the arrangement of its blocks of fields, the controls for
// each field, and the place of the buttons.
namespace PlantillasFormulario {

enum EBloques {
    eVacia, eUnBloque, eDosLadoALado, eDosApilados, eDosSobreUno, eUnoSobreDos, eDosJuntoAUno, eUnoJuntoADos, NumeroPlantillasBloques
};
enum EDistribucion { eEtiquetaEncima, eEtiquetaDerecha, eEtiquetaIzquierda, NumeroDistribuciones };
enum EPosicionBotones { eAbajo, eDerecha, eIzquierda, eArriba, NumeroPosiciones };
// Smaller numbers stand for a label, a control, or both.
enum EControles { eNombreMaestro = 21, eIdYNombreMaestro, eIdEstatica, eNombreEstatica, eIconoEstatica, NumeroPlantillasControles };

int GetNumBloquesPlantillaBloques(int nPlantilla);
int GetNumBloqueEstirar(int nPlantilla);                 // block that spans the others, from 1; 0: none
QList<EMITipoControl> GetTiposPlantillaControles(int nPlantilla);    // empty from eNombreMaestro on
// Returns the template for a field, or for a static table if the path ends with its name
// or icon. -1: no control can show it.
int GetDefaultPlantillaCampo(VCMapObjeto const *pCampo, QByteArray const &baSenda);
inline bool EsColumnaDeBotones(int nPosicion) { return nPosicion == eDerecha || nPosicion == eIzquierda; }

QString GetDescripcionPlantillaBloques(int nPlantilla);
QString GetDescripcionPlantillaControles(int nPlantilla);
QString GetDescripcionDistribucion(int nDistribucion);
QString GetDescripcionPosicionBotones(int nPosicion);

// Return paths of large pictures. nBloque: the block to highlight, from 1; 0: none.
QString GetMimeSourceIcosPlantillaBloques(int nPlantilla, int nBloque = 0);
QString GetMimeSourceDistribucion(int nDistribucion);
QString GetMimeSourcePosicionBotones(int nPosicion);
}
