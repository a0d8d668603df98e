#pragma once
#include "catalogue/accesores.h"

enum class EMIPosicionDock : qint8 { Arriba, Abajo, Izquierda, Derecha };
extern const VCTextosEnum _apszMODockPosiciones;
enum class EMIModoAparcamientoDock : qint8 { Incluir, Anadir };
extern const VCTextosEnum _apszMODockModosAparcamiento;
enum class EMITiposWidgetDock : qint8 { Dock, Toolbar };
extern const VCTextosEnum _apszMODockTiposWidget;

#define ZELT_KIND Dock
#define ZELT_DEF "catalogue/frames/dock.def"
#include "catalogue/filas.h"

QString GetDescripcionPosicionDock(VCMapObjeto const *);
QString GetDescripcionModoAparcamientoDock(VCMapObjeto const *);
QString GetDescripcionTipoWidgetDock(VCMapObjeto const *);
