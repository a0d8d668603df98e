/*
 * Declares the modes of an update component with their texts, and its property accessors.
 */
#pragma once
#include "catalogue/accesores.h"

enum class EMIModoActualizacion : qint8 { Acumular, ValorAbsoluto };
extern const VCTextosEnum _apszMOActualizacionModos;

#define ZELT_KIND ComponenteActualizacion
#define ZELT_DEF "catalogue/data/componenteactualizacion.def"
#include "catalogue/filas.h"
