#include "dock.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/migracion.h"
#include "catalogue/reglas.h"
#include "model/values/vcenumlist.h"

static constexpr char const *aszPosiciones[] = {
    QT_TRANSLATE_NOOP("MapDockPosiciones", "Arriba"), QT_TRANSLATE_NOOP("MapDockPosiciones", "Abajo"),
    QT_TRANSLATE_NOOP("MapDockPosiciones", "Izquierda"), QT_TRANSLATE_NOOP("MapDockPosiciones", "Derecha")
};
const VCTextosEnum _apszMODockPosiciones("MapDockPosiciones", aszPosiciones);

static constexpr char const *aszModosAparcamiento[] = {
    QT_TRANSLATE_NOOP("MapDockModosAparcamiento", "Incluir"), QT_TRANSLATE_NOOP("MapDockModosAparcamiento", "Añadir")
};
const VCTextosEnum _apszMODockModosAparcamiento("MapDockModosAparcamiento", aszModosAparcamiento);

static constexpr char const *aszTiposWidget[] = {
    QT_TRANSLATE_NOOP("MapDockTiposWidget", "Dock"), QT_TRANSLATE_NOOP("MapDockTiposWidget", "Toolbar")
};
const VCTextosEnum _apszMODockTiposWidget("MapDockTiposWidget", aszTiposWidget);

// Like aszPosiciones, but for describing a dock: a translation can use other words than in the list of choices.
static constexpr char const *aszPosicion[] = {
    QT_TRANSLATE_NOOP("mapDockPosicion", "Arriba"), QT_TRANSLATE_NOOP("mapDockPosicion", "Abajo"),
    QT_TRANSLATE_NOOP("mapDockPosicion", "Izquierda"), QT_TRANSLATE_NOOP("mapDockPosicion", "Derecha")
};
static constexpr VCTextosEnum textosPosicion("mapDockPosicion", aszPosicion);

static bool IsVisiblePropiedadDock(int n, VCMapObjeto *pDock)
{
    return n != FilaDock::TipoVentana || GetIdObjetoDock(pDock).GetTipo() == EMITipoMapObjeto::Formulario;
}

static void GetItemsPropiedadDock(int n, VCMapObjeto *pDock, VCEnumList &lista)
{
    VCMapCaja const *pCaja = pDock->GetCaja();
    if (n != FilaDock::Objeto || !pCaja)
        return;
    QList<VCMapObjeto const *> objetos;
    pCaja->GetAllObjetosSegunOrigen(EMITipoMapObjeto::Formulario, EMIOrigenDeDatos::Ninguno, VCIdentificadorRef(),
                                    objetos);
    pCaja->GetAllObjetos(EMITipoMapObjeto::Toolbar, objetos);
    pCaja->GetAllObjetos(EMITipoMapObjeto::Cesta, objetos);
    AddItemsIdTotal(objetos, lista);
}

static constexpr VCLayoutAntiguo<4> layoutDock0(aFilasDock, {{0, 3}});
static constexpr VCLayout aLayoutsDock[] = {layoutDock0};

static bool Do_MigracionDock(VCMapObjeto const *pDock, unsigned short nVersion, QList<void *> &antiguos,
                             QList<void *> &nuevos)
{
    return MigraFilas(aLayoutsDock, pDock, nVersion, antiguos, nuevos);
}

const VCMapinfo _MapinfoDock = {
    .eTipo = EMITipoMapObjeto::Dock,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Dock"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Docks"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "DOCK"),
    .szClave = "mo_dock",
    .nMagic = 0x0FB1,
    .nVersion = 1,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasDock,
    .nPropiedades = int(std::size(aFilasDock)),
    .anPosiciones = anPosicionesDock.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadDock,
    .GetItemsPropiedad = GetItemsPropiedadDock,
    .GetInfoVersion_Migracion = GetInfoVersion<aLayoutsDock>,
    .Do_Migracion = Do_MigracionDock,
};

QString GetDescripcionPosicionDock(VCMapObjeto const *pDock)
{
    return textosPosicion.Texto(int(GetPosicionDock(pDock)));
}

QString GetDescripcionModoAparcamientoDock(VCMapObjeto const *pDock)
{
    return _apszMODockModosAparcamiento.Texto(int(GetModoAparcamientoDock(pDock)));
}

QString GetDescripcionTipoWidgetDock(VCMapObjeto const *pDock)
{
    return _apszMODockTiposWidget.Texto(int(GetTipoWidgetDock(pDock)));
}
