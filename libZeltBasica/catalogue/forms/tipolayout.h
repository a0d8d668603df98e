#pragma once
#include "catalogue/mapinfo.h"

// How a form, or a control that holds others, places its controls.
enum class EMITipoLayout : qint8 { Ninguno, Horizontal, Vertical, Grid };
extern const VCTextosEnum _apszMOTiposLayout;

QString GetDescripcionTipoLayout(EMITipoLayout);
void GetMimeSourceIcosTipoLayout(EMITipoLayout, QString &);        // empty outside the enumeration
