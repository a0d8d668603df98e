#pragma once

class QString;
class VCMapCaja;
class VCMapObjeto;

// What the main window of a new application needs, named in the current language. The box is an application's and held
// for editing.
VCMapObjeto *mapwizard_createMenuEstandar(VCMapCaja *, QString const &szNombre);
VCMapObjeto *mapwizard_createToolBarEstandar(VCMapCaja *, QString const &szNombre);
VCMapObjeto *mapwizard_createMarcoEstandar(VCMapCaja *, QString const &szNombre);     // with its menu and toolbar
