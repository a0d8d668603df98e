#pragma once

class QString;
class VCMapCaja;
class VCMapObjeto;

// Create the menu, toolbar and main window that a new application needs. The box must be that
// of an application, and locked for editing.
VCMapObjeto *mapwizard_createMenuEstandar(VCMapCaja *, QString const &szNombre);
VCMapObjeto *mapwizard_createToolBarEstandar(VCMapCaja *, QString const &szNombre);
VCMapObjeto *mapwizard_createMarcoEstandar(VCMapCaja *, QString const &szNombre);     // also creates its menu and toolbar
