/*
 * Describes the commands of the built-in menus with two constant tables. aStockActions has the
 * text and icon of each command, and aMenus says which codes each menu contains. A caller gets the
 * number of items of a menu, turns each position into a code with GetStockActionCode(), and uses
 * the code to ask for text and icon. Invalid menus, positions and codes give 0, -1, an empty text
 * or a general icon.
 */
#include "stockactions.h"
#include "catalogue/frames/lanzadoraction.h"
#include "shell/vcgestorrecursos.h"
#include <QCoreApplication>

using R = VCGestorRecursos;
// Marks the rows without an icon of their own.
static constexpr R::EIdIcono eSinIcono = R::NumeroIconos;

// The position of a row is its code, and aMenus refers to rows by number, so a row inserted in the
// middle also requires new numbers there. The texts are only marked here;
// GetStockActionDescripcion() translates them at each call, in the same context "StockAction".
static const struct {
    const char *pszTexto;
    R::EIdIcono eIcono;
} aStockActions[] = {
    {QT_TRANSLATE_NOOP("StockAction", "Alta de ficha"), R::tg_add},
    {QT_TRANSLATE_NOOP("StockAction", "Modificación de ficha"), R::tg_edit},
    {QT_TRANSLATE_NOOP("StockAction", "Baja de ficha"), R::tg_delete},
    {QT_TRANSLATE_NOOP("StockAction", "Invertir"), R::tl_invertirlista},
    {QT_TRANSLATE_NOOP("StockAction", "Filtrar..."), R::tl_filtrar},
    {QT_TRANSLATE_NOOP("StockAction", "Ordenar..."), R::tl_ordenar},
    {QT_TRANSLATE_NOOP("StockAction", "Partir"), R::tl_partir},
    {QT_TRANSLATE_NOOP("StockAction", "Multipartir..."), R::tl_multipartir},
    {QT_TRANSLATE_NOOP("StockAction", "Quitar de la lista el seleccionado"), R::tl_quitarfichalista},
    {QT_TRANSLATE_NOOP("StockAction", "Campos duplicados..."), R::tl_camposduplicados},
    {QT_TRANSLATE_NOOP("StockAction", "Modificar campo..."), R::tl_modificarcampo},
    {QT_TRANSLATE_NOOP("StockAction", "Modificar campo condicionado..."), R::tl_modificarcampocond},
    {QT_TRANSLATE_NOOP("StockAction", "Generar vista con los seleccionados"), R::tl_multiselgetvista},
    {QT_TRANSLATE_NOOP("StockAction", "Maestros..."), R::tl_navegarmaestros},
    {QT_TRANSLATE_NOOP("StockAction", "Plurales..."), R::tl_navegarhistoricosuno},
    {QT_TRANSLATE_NOOP("StockAction", "Plurales de todos..."), R::tl_navegarhistoricostodos},
    {QT_TRANSLATE_NOOP("StockAction", "TAB"), eSinIcono},
    {QT_TRANSLATE_NOOP("StockAction", "MDI"), eSinIcono},
    {QT_TRANSLATE_NOOP("StockAction", "SDI"), eSinIcono},
    {QT_TRANSLATE_NOOP("StockAction", "Cascada"), R::tw_cascada},
    {QT_TRANSLATE_NOOP("StockAction", "Mosaico"), R::tw_mosaico},
    {QT_TRANSLATE_NOOP("StockAction", "Siguiente"), R::tw_panelsiguiente},
    {QT_TRANSLATE_NOOP("StockAction", "Anterior"), R::tw_panelanterior},
    {QT_TRANSLATE_NOOP("StockAction", "Cerrar"), R::tw_cerrar},
    {QT_TRANSLATE_NOOP("StockAction", "Cerrar todas"), R::tw_cerrartodas},
    {QT_TRANSLATE_NOOP("StockAction", "Pantalla completa"), R::tv_pantalla},
    {QT_TRANSLATE_NOOP("StockAction", "Generar vista con otro visor..."), R::tl_comentar},
};
static_assert(std::size(aStockActions) == NumeroStockActions, "a row for each code");

// Commands of each built-in menu: nCuantos codes from nPrimero on, and nOtro unless it is -1.
static const struct {
    int nPrimero;
    int nCuantos;
    int nOtro;
} aMenus[] = {
    {0, 3, -1}, {3, 10, -1}, {13, 3, -1}, {16, 9, -1}, {25, 1, -1},
    {0, 0, -1}, {0, 0, -1}, {0, 0, -1}, {0, 0, -1}, {0, 0, -1}, {0, 0, -1}, {3, 10, 26}
};

static bool EsMenu(EMIMenuStockLanzadorAction eMenu)
{
    // The enum is based on the signed qint8, so negative values must be excluded too.
    return int(eMenu) >= 0 && int(eMenu) < int(std::size(aMenus));
}

int GetNumeroItemsMenuStock(EMIMenuStockLanzadorAction eMenu)
{
    // The comparison adds 1 if there is a separate last command: the last menu, {3, 10, 26}, has
    // 10 + 1 = 11 items, and the first, {0, 3, -1}, has 3.
    return EsMenu(eMenu) ? aMenus[int(eMenu)].nCuantos + (aMenus[int(eMenu)].nOtro >= 0) : 0;
}

int GetStockActionCode(EMIMenuStockLanzadorAction eMenu, int nItem)
{
    // An invalid menu has 0 items, so this test also protects the access to aMenus below.
    if (nItem < 0 || nItem >= GetNumeroItemsMenuStock(eMenu))
        return -1;
    auto const &menu = aMenus[int(eMenu)];
    // In the menu {3, 10, 26}, items 0 to 9 give codes 3 to 12, and item 10 gives 26.
    return nItem < menu.nCuantos ? menu.nPrimero + nItem : menu.nOtro;
}

QString GetStockActionDescripcion(int nCode)
{
    return nCode >= 0 && nCode < NumeroStockActions ? QCoreApplication::translate("StockAction", aStockActions[nCode].pszTexto) : QString();
}

QIcon GetStockActionIcon(int nCode)
{
    // Other codes, such as the -1 of GetStockActionCode(), get the general icon of action objects.
    if (nCode >= 0 && nCode < NumeroStockActions)
        return GetGestorRecursos()->GetIcono(aStockActions[nCode].eIcono);
    QString szIcono;
    VCMapObjeto::GetMapInfoMimeSourceIcos(EMITipoMapObjeto::Action, szIcono, 0);
    return QIcon(szIcono);
}
