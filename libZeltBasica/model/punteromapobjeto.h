#pragma once
#include "model/vcmapobjeto.h"

// In variants and queued signals.
Q_DECLARE_METATYPE(VCMapObjeto const *)
