#pragma once
#include "catalogue/accesores.h"

// An entry of a menu or toolbar.
enum class EMIEstiloLanzadorAction : qint8 { Accion, Menu, MenuEnStock, Separador };
extern const VCTextosEnum _apszMOLanzadorActionEstilos;
// The client's ready-made menus.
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

// Whether an entry of the menu or toolbar leads to the action or menu, or to the ready-made one.
bool TienesMapObjetoEnAlgunLanzadorAction(VCMapObjeto const *pMenu, VCMapObjeto const *pObjeto);
bool TienesMenuStockEnAlgunLanzadorAction(VCMapObjeto const *pMenu, EMIMenuStockLanzadorAction);
