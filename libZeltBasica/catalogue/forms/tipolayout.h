#pragma once
#include "catalogue/mapinfo.h"

// How the controls in a form, or inside another control, are arranged.
enum class EMITipoLayout : qint8 { Ninguno, Horizontal, Vertical, Grid };
extern const VCTextosEnum _apszMOTiposLayout;

QString GetDescripcionTipoLayout(EMITipoLayout);
void GetMimeSourceIcosTipoLayout(EMITipoLayout, QString &);        // empty if not in the enumeration
