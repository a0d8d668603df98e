/*
 * Declares the property rows of Cola and the conversion of its priority for QThread.
 */
#pragma once
#include "catalogue/accesores.h"
#include <QThread>

extern const VCTextosEnum _apszMOColaPrioridades;

#define ZELT_KIND Cola
#define ZELT_DEF "catalogue/processes/cola.def"
#include "catalogue/filas.h"

QThread::Priority GetPrioridadQtCola(VCMapObjeto const *);
