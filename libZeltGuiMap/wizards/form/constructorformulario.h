#pragma once
#include "catalogue/genericos.h"
#include "plantillasformulario.h"

class VCMapCaja;

// Makes forms, and controls for fields. It makes no undo step and tells no view: the caller does.
namespace ConstructorFormulario {

struct tagInfoBloqueCampoControl
{
    VCMapObjeto const *pCampo;                           // or the static table whose name or icon is meant
    QByteArray idCampo;                                  // a path from the form's table: "#NAME", "#CLIENTES.NAME"
    int nPlantilla;                                      // of controls
};

struct tagInfoBloque
{
    int nDistribucion = PlantillasFormulario::eEtiquetaEncima;
    bool bEstirar = false;                               // each field reaches the block's right edge
    QList<tagInfoBloqueCampoControl> aCampos;
};

struct tagInfoBotones
{
    EMIComandosControl nComando;                         // -1 for none
    QString sTexto;
};

struct Pedido
{
    VCIdentificadorPrimario id;                          // numbered if it is taken
    VCStringsMapIdiomas nombres;
    VCIdentificadorRef tabla;                            // may be empty
    int nPlantilla = PlantillasFormulario::eVacia;
    bool bLayouts = true;
    QList<tagInfoBloque> aBloques;                       // one for each of the template's
    QList<tagInfoBotones> aBotones;
    int nPosicionBotones = PlantillasFormulario::eAbajo;
    EMIAlineacionHorizontalGeneric eAlineacionH = EMIAlineacionHorizontalGeneric::Izquierda;     // of a row of buttons
    EMIAlineacionVerticalGeneric eAlineacionV = EMIAlineacionVerticalGeneric::Arriba;            // of a column of them
};

VCMapObjeto *mapwizard_CreateFormulario(VCMapCaja *pCaja, Pedido const &pedido);

// The field's usual controls in a row that begins at (0, 0); none for a field that has none, or that the table hasn't.
// juntos: the fields that are added together, whose labels are as wide.
QList<VCMapObjeto *> CreaControlesDeCampo(VCMapObjeto *pFormulario, QByteArray const &baFormula, QByteArrayList const &juntos);
}
