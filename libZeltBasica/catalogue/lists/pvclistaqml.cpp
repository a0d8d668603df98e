#include "pvclistaqml.h"
#include "catalogue/lists/lista.h"
#include "catalogue/migracion.h"
#include "catalogue/reglas.h"

static constexpr EMITipoMapObjeto aeHijos[] = {
    EMITipoMapObjeto::UserRole, EMITipoMapObjeto::AuxModel, EMITipoMapObjeto::EventoConnect,
    EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable
};

static constexpr VCFilasLista filas {.nFormularios = 4, .nTipoMenu = 7, .nToolbar = 9};

static bool IsVisiblePropiedadPVCListaQML(int n, VCMapObjeto *pPVCListaQML)
{
    return filas.IsVisible(n, pPVCListaQML);
}

static void PostSetPropiedadPVCListaQML(int n, VCMapObjeto *pPVCListaQML)
{
    if (n == filas.nTipoMenu)
        CheckMenupopupPVCListaQML(pPVCListaQML);
}

static void GetTablaPropiedadPVCListaQML(int n, VCMapObjeto *pPVCListaQML, VCIdentificadorRef &tabla)
{
    if (n == 2 || n == 3)
        tabla = GetIDTablaAsociada(pPVCListaQML);
}

static void GetItemsPropiedadPVCListaQML(int n, VCMapObjeto *pPVCListaQML, VCEnumList &lista)
{
    filas.GetItems(n, pPVCListaQML, lista);
}

static constexpr VCLayoutAntiguo<11> layout0(aFilasPVCListaQML, {{1, 3}, {4, 6, EMITipoDeDato::Referencia}, {7, 11}});
static constexpr VCLayoutAntiguo<12> layout1(aFilasPVCListaQML, {{0, 3}, {4, 6, EMITipoDeDato::Referencia}, {7, 11}});
static constexpr VCLayout aLayouts[] = {layout0, layout1};

static EMITipoDeDato const *GetInfoVersion_MigracionPVCListaQML(VCMapObjeto const *, unsigned short nVersion,
                                                                int &nFilas)
{
    return GetInfoVersion(aLayouts, nVersion, nFilas);
}

static bool Do_MigracionPVCListaQML(VCMapObjeto const *pPVCListaQML, unsigned short nVersion, QList<void *> &antiguos,
                                    QList<void *> &nuevos)
{
    if (!MigraFilas(aLayouts, pPVCListaQML, nVersion, antiguos, nuevos))
        return false;
    if (nVersion == 1)
        MigraFormulariosLista(antiguos, 4, nuevos, 4);
    return true;
}

const VCMapinfo _MapinfoPVCListaQML = {
    .eTipo = EMITipoMapObjeto::PVCListaQML,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Lista QML"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Listas QML"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "LISTAQML"),
    .szClave = "mo_pvclistaqml",
    .nMagic = 0x0FE6,
    .nVersion = 2,
    .nEstilo = 0x0C15,
    .nEstiloMask = 0x1F00D,
    .aeHijos = aeHijos,
    .nHijos = int(std::size(aeHijos)),
    .aPropiedades = aFilasPVCListaQML,
    .nPropiedades = int(std::size(aFilasPVCListaQML)),
    .anPosiciones = anPosicionesPVCListaQML.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadPVCListaQML,
    .PostSetPropiedad = PostSetPropiedadPVCListaQML,
    .GetTablaPropiedad = GetTablaPropiedadPVCListaQML,
    .GetItemsPropiedad = GetItemsPropiedadPVCListaQML,
    .GetOrigen = GetOrigenLista,
    .GetDestino = GetDestinoLista,
    .GetInfoVersion_Migracion = GetInfoVersion_MigracionPVCListaQML,
    .Do_Migracion = Do_MigracionPVCListaQML,
};

QString GetDescripcionResizeModeListaQML(VCMapObjeto const *pPVCListaQML)
{
    return GetDescripcionResizeModeQML(GetResizeModeListaQML(pPVCListaQML));
}

bool TieneFormulaContenidoPVCListaQML(VCMapObjeto const *pPVCListaQML)
{
    return !GetFormulaContenidoPVCListaQML(pPVCListaQML).IsEmpty();
}

bool TieneFormulaUrlImagenPVCListaQML(VCMapObjeto const *pPVCListaQML)
{
    return !GetFormulaUrlImagenPVCListaQML(pPVCListaQML).IsEmpty();
}

void CheckMenupopupPVCListaQML(VCMapObjeto *pPVCListaQML)
{
    filas.CheckMenupopup(pPVCListaQML);
}
