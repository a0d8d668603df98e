#pragma once
#include "editviews/base/vcundocommandproyecto.h"
#include <functional>

class VCProyectoCarpeta;
class VCVentanaEntorno;

// What makes and deletes the main objects of a box that may be changed: each is one step of the project, with its notices.

// crea makes them, in the box's current folder. With none made there is no step.
QList<VCMapObjeto *> CreaObjetos(VCVentanaEntorno &ventana, VCMapCaja *pCaja, std::function<QList<VCMapObjeto *>()> const &crea,
                                 VCUndoCommandProyecto::EOperacion eOperacion = VCUndoCommandProyecto::eCrear);
// One in the current box, which is then shown and opened; crea may answer null.
void CreaYAbre(VCVentanaEntorno &ventana, std::function<VCMapObjeto *(VCMapCaja *)> const &crea);

// As after an undo of the project: the trees read the box anew.
void AvisaCarpetasNuevas(VCMapCaja *pCaja);

// The folders go with all that is in them. None of all these may lie inside another.
void BorraObjetos(VCVentanaEntorno &ventana, VCMapCaja *pCaja, QList<VCMapObjeto *> const &objetos,
                  QList<VCProyectoCarpeta *> const &carpetas, VCUndoCommandProyecto::EOperacion eOperacion);
