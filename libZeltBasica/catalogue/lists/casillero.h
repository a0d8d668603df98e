/*
 * Declares what a Casillero offers to the rest of the program: its open commands and scroll bar
 * directions with their texts, and the property rows that filas.h takes from casillero.def.
 */
#pragma once
#include "catalogue/accesores.h"

// What happens when the user opens an item.
enum class EMIComandoCasillero : qint8 {
    // The numbers are places in _apszMOCasilleroComandos, so a new command needs its text at the
    // same place.
    Ninguno, EditarSobreElCasillero, EjecutarProceso, AbrirFormularioDeModificacion
};
extern const VCTextosEnum _apszMOCasilleroComandos;
enum class EMIBarraScrollCasillero : qint8 { Vertical, Horizontal };
extern const VCTextosEnum _apszMOCasilleroBarrasScroll;

#define ZELT_KIND Casillero
#define ZELT_DEF "catalogue/lists/casillero.def"
#include "catalogue/filas.h"

QString GetDescripcionComandoCasillero(EMIComandoCasillero);
QString GetDescripcionBarraScrollCasillero(EMIBarraScrollCasillero);
bool TieneFormulaColumnasCasillero(VCMapObjeto const *);
void CheckMenupopupCasillero(VCMapObjeto *);
