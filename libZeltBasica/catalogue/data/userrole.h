/*
 * Names the kind and the definition of a user role for catalogue/filas.h, which needs both macros
 * first.
 */
#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND UserRole
#define ZELT_DEF "catalogue/data/userrole.def"
#include "catalogue/filas.h"
