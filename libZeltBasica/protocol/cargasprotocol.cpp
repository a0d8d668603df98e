#include "protocol/cargaskrtl.h"
#include "protocol/vcusuariosdir.h"
#include "protocol/vuser.h"

// How the classes of this folder travel.
ZELT_CARGA_KRTL(VUser)
ZELT_CARGA_KRTL(VCUsuariosDir)
