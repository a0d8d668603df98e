#pragma once
#include "editviews/base/vcundocommandproyecto.h"
#include <functional>

class VCProyectoCarpeta;
class VCVentanaEntorno;

// Create and delete the main objects of a box that may be changed. Each call makes one undo
// step for the project and notifies the views.

// crea creates the objects, in the box's current folder. If it creates nothing, there is no undo step.
QList<VCMapObjeto *> CreaObjetos(VCVentanaEntorno &ventana, VCMapCaja *pCaja, std::function<QList<VCMapObjeto *>()> const &crea,
                                 VCUndoCommandProyecto::EOperacion eOperacion = VCUndoCommandProyecto::eCrear);
// Creates an object in the current box, selects it in the trees and opens it. crea may return null.
void CreaYAbre(VCVentanaEntorno &ventana, std::function<VCMapObjeto *(VCMapCaja *)> const &crea);

// Makes the trees read the box again, as after an undo.
void AvisaCarpetasNuevas(VCMapCaja *pCaja);

// Deletes objects, and folders with all their contents. None of them may be inside another.
void BorraObjetos(VCVentanaEntorno &ventana, VCMapCaja *pCaja, QList<VCMapObjeto *> const &objetos,
                  QList<VCProyectoCarpeta *> const &carpetas, VCUndoCommandProyecto::EOperacion eOperacion);
