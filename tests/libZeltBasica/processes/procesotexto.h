#pragma once
#include "../platform/sample/piezas/procesotexto.h"
