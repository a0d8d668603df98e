#pragma once
#include "catalogue/accesores.h"
