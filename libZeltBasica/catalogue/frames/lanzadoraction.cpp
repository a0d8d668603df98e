#include "lanzadoraction.h"
#include "catalogue/reglas.h"
#include "model/values/vcenumlist.h"
#include <algorithm>

static constexpr char const *aszEstilosLanzadorAction[] = {
    QT_TRANSLATE_NOOP("MapLanzadorActionEstilos", "Acción"), QT_TRANSLATE_NOOP("MapLanzadorActionEstilos", "Menú"),
    QT_TRANSLATE_NOOP("MapLanzadorActionEstilos", "Menú en stock"),
    QT_TRANSLATE_NOOP("MapLanzadorActionEstilos", "Separador")
};
const VCTextosEnum _apszMOLanzadorActionEstilos("MapLanzadorActionEstilos", aszEstilosLanzadorAction);

static constexpr char const *aszMenusStock[] = {
    QT_TRANSLATE_NOOP("MapLanzadorActionMenusStock", "Ficha"),
    QT_TRANSLATE_NOOP("MapLanzadorActionMenusStock", "Lista"),
    QT_TRANSLATE_NOOP("MapLanzadorActionMenusStock", "Navegante"),
    QT_TRANSLATE_NOOP("MapLanzadorActionMenusStock", "Ventana"),
    QT_TRANSLATE_NOOP("MapLanzadorActionMenusStock", "Ver"),
    QT_TRANSLATE_NOOP("MapLanzadorActionMenusStock", "Personalizar"),
    QT_TRANSLATE_NOOP("MapLanzadorActionMenusStock", "Estilo"),
    QT_TRANSLATE_NOOP("MapLanzadorActionMenusStock", "Idioma"),
    QT_TRANSLATE_NOOP("MapLanzadorActionMenusStock", "Barra de herramientas"),
    QT_TRANSLATE_NOOP("MapLanzadorActionMenusStock", "Vistas alternativas"),
    QT_TRANSLATE_NOOP("MapLanzadorActionMenusStock", "Cestas"),
    QT_TRANSLATE_NOOP("MapLanzadorActionMenusStock", "Lista extendida")
};
const VCTextosEnum _apszMOLanzadorActionMenusStock("MapLanzadorActionMenusStock", aszMenusStock);

static bool IsVisiblePropiedadLanzadorAction(int n, VCMapObjeto *pLanzador)
{
    return n == FilaLanzadorAction::Modo || n == int(GetEstiloLanzadorAction(pLanzador)) + 1; // property n + 1 belongs to style n
}

static void GetItemsPropiedadLanzadorAction(int n, VCMapObjeto *pLanzador, VCEnumList &lista)
{
    using F = FilaLanzadorAction;
    if (n == F::Accion || n == F::Menu)
        AddItemsObjetosCaja(pLanzador, n == F::Accion ? EMITipoMapObjeto::Action : EMITipoMapObjeto::Menu, lista, {}, false);
}

const VCMapinfo _MapinfoLanzadorAction = {
    .eTipo = EMITipoMapObjeto::LanzadorAction,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Lanzador de acción"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Lanzadores de acción"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "LANZADORACCION"),
    .szClave = "mo_generico",
    .nMagic = 0x1399,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico | VCMapinfo::ImpedirAltaManual,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasLanzadorAction,
    .nPropiedades = int(std::size(aFilasLanzadorAction)),
    .anPosiciones = anPosicionesLanzadorAction.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadLanzadorAction,
    .GetItemsPropiedad = GetItemsPropiedadLanzadorAction,
};

QString GetDescripcionEstiloLanzadorAction(VCMapObjeto const *pLanzador)
{
    return _apszMOLanzadorActionEstilos.Texto(int(GetEstiloLanzadorAction(pLanzador)));
}

QString GetDescripcionMenuEnStockLanzadorAction(VCMapObjeto const *pLanzador)
{
    return _apszMOLanzadorActionMenusStock.Texto(int(GetMenuEnStockLanzadorAction(pLanzador)));
}

bool EsSeparadorLanzadorAction(VCMapObjeto const *pLanzador)
{
    return GetEstiloLanzadorAction(pLanzador) == EMIEstiloLanzadorAction::Separador;
}

void GetMenusEnStockLanzadorAction(VCEnumList &lista)
{
    _apszMOLanzadorActionMenusStock.AddItems(lista);
}

template <typename Es>
static bool AlgunLanzador(VCMapObjeto const *pMenu, Es es)
{
    VCContenedorMapObjetos::Sublista const *pLanzadores = pMenu->GetSublista(EMITipoMapObjeto::LanzadorAction);
    return pLanzadores && std::any_of(pLanzadores->begin(), pLanzadores->end(), es);
}

bool TienesMapObjetoEnAlgunLanzadorAction(VCMapObjeto const *pMenu, VCMapObjeto const *pObjeto)
{
    const VCIdentificadorRef id = pObjeto->GetFullID();
    const bool bAccion = pObjeto->GetTipo() == EMITipoMapObjeto::Action;
    return AlgunLanzador(pMenu, [&](VCMapObjeto const *pLanzador) {
        const EMIEstiloLanzadorAction eEstilo = GetEstiloLanzadorAction(pLanzador);
        return bAccion ? eEstilo == EMIEstiloLanzadorAction::Accion && GetActionLanzadorAction(pLanzador) == id
                       : eEstilo == EMIEstiloLanzadorAction::Menu && GetMenuLanzadorAction(pLanzador) == id;
    });
}

bool TienesMenuStockEnAlgunLanzadorAction(VCMapObjeto const *pMenu, EMIMenuStockLanzadorAction eMenu)
{
    return AlgunLanzador(pMenu, [eMenu](VCMapObjeto const *pLanzador) {
        return GetEstiloLanzadorAction(pLanzador) == EMIEstiloLanzadorAction::MenuEnStock
            && GetMenuEnStockLanzadorAction(pLanzador) == eMenu;
    });
}
