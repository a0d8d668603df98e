#pragma once
#include "catalogue/accesores.h"

#define ZELT_KIND ProtocoloTCP
#define ZELT_DEF "catalogue/integration/protocolotcp.def"
#include "catalogue/filas.h"
