#pragma once
#include "catalogue/genericos.h"
#include "plantillasformulario.h"

class VCMapCaja;

// Creates forms, and controls for fields. The caller must make the undo step and notify the views.
namespace ConstructorFormulario {

struct tagInfoBloqueCampoControl
{
    VCMapObjeto const *pCampo;                           // or the static table, to show its name or icon
    QByteArray idCampo;                                  // path from the form's table: "#NAME", "#CLIENTES.NAME"
    int nPlantilla;                                      // template of controls, see PlantillasFormulario
};

struct tagInfoBloque
{
    int nDistribucion = PlantillasFormulario::eEtiquetaEncima;
    bool bEstirar = false;                               // true: each field extends to the block's right edge
    QList<tagInfoBloqueCampoControl> aCampos;
};

struct tagInfoBotones
{
    EMIComandosControl nComando;                         // EMIComandosControl(-1): none
    QString sTexto;
};

struct Pedido
{
    VCIdentificadorPrimario id;                          // gets a number if it is taken
    VCStringsMapIdiomas nombres;
    VCIdentificadorRef tabla;                            // may be empty
    int nPlantilla = PlantillasFormulario::eVacia;
    bool bLayouts = true;
    QList<tagInfoBloque> aBloques;                       // one for each block of the template
    QList<tagInfoBotones> aBotones;
    int nPosicionBotones = PlantillasFormulario::eAbajo;
    EMIAlineacionHorizontalGeneric eAlineacionH = EMIAlineacionHorizontalGeneric::Izquierda;     // for a row of buttons
    EMIAlineacionVerticalGeneric eAlineacionV = EMIAlineacionVerticalGeneric::Arriba;            // for a column of buttons
};

VCMapObjeto *mapwizard_CreateFormulario(VCMapCaja *pCaja, Pedido const &pedido);

// Creates the usual controls for a field, in a row that begins at (0, 0). Returns none if the form's table doesn't have the
// field, or if no control can show it. juntos: the fields that are added together, whose labels get the same width.
QList<VCMapObjeto *> CreaControlesDeCampo(VCMapObjeto *pFormulario, QByteArray const &baFormula, QByteArrayList const &juntos);
}
