#pragma once
#include "catalogue/accesores.h"

// What an entry of a menu or toolbar contains.
enum class EMIEstiloLanzadorAction : qint8 { Accion, Menu, MenuEnStock, Separador };
extern const VCTextosEnum _apszMOLanzadorActionEstilos;
// Standard menus of the client.
enum class EMIMenuStockLanzadorAction : qint8 {
    Ficha, Lista, Navegante, Ventana, Ver, Personalizar, Estilo, Idioma, BarraDeHerramientas, VistasAlternativas,
    Cestas, ListaExtendida
};
extern const VCTextosEnum _apszMOLanzadorActionMenusStock;

#define ZELT_KIND LanzadorAction
#define ZELT_DEF "catalogue/frames/lanzadoraction.def"
#include "catalogue/filas.h"

QString GetDescripcionEstiloLanzadorAction(VCMapObjeto const *);
QString GetDescripcionMenuEnStockLanzadorAction(VCMapObjeto const *);
bool EsSeparadorLanzadorAction(VCMapObjeto const *);
void GetMenusEnStockLanzadorAction(VCEnumList &);

// Return true if an entry of the menu or toolbar contains the given action, menu or standard menu.
bool TienesMapObjetoEnAlgunLanzadorAction(VCMapObjeto const *pMenu, VCMapObjeto const *pObjeto);
bool TienesMenuStockEnAlgunLanzadorAction(VCMapObjeto const *pMenu, EMIMenuStockLanzadorAction);
