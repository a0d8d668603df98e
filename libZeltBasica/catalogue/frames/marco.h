/*
 * Declares the main window kind; both ZELT macros must be set before catalogue/filas.h is
 * included, so keep that order.
 */
#pragma once
#include "catalogue/accesores.h"

class QIcon;

enum class EMIModoArranqueMarco : qint8 { Tab, MDI, SDI };
extern const VCTextosEnum _apszMOMarcoModosArranque;

#define ZELT_KIND Marco
#define ZELT_DEF "catalogue/frames/marco.def"
#include "catalogue/filas.h"

QString GetDescripcionModoArranqueMarco(VCMapObjeto const *);
void GetIconoMarco(VCMapObjeto const *, QIcon &);                  // unchanged if the picture is missing
