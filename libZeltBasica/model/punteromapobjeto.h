#pragma once
#include "model/vcmapobjeto.h"

// For QVariant and queued signals.
Q_DECLARE_METATYPE(VCMapObjeto const *)
