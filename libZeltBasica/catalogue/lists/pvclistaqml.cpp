/*
 * Describes the PVCListaQML kind, a list shown through QML, and tells other code whether its
 * content and image formulas are filled in. _MapinfoPVCListaQML connects the property rows with
 * handlers that rely wholly on filasPVCListaQML for visibility and choices. The rows have changed
 * twice, so Do_MigracionPVCListaQML() picks one of two old layouts by the object's version.
 */
#include "pvclistaqml.h"
#include "catalogue/lists/lista.h"
#include "catalogue/migracion.h"
#include "catalogue/reglas.h"

// Unlike the other lists, this kind accepts UserRole and AuxModel children and has no Drop. The
// order is the one in which they are offered.
static constexpr EMITipoMapObjeto aeHijosPVCListaQML[] = {
    EMITipoMapObjeto::UserRole, EMITipoMapObjeto::AuxModel, EMITipoMapObjeto::EventoConnect,
    EMITipoMapObjeto::EventoSlot, EMITipoMapObjeto::Variable
};

static constexpr VCFilasLista filasPVCListaQML {
    .nFormularios = FilaPVCListaQML::FormularioAlta,
    .nTipoMenu = FilaPVCListaQML::TipoDeMenuDeContexto, .nToolbar = FilaPVCListaQML::Toolbar
};

static bool IsVisiblePropiedadPVCListaQML(int n, VCMapObjeto *pPVCListaQML)
{
    return filasPVCListaQML.IsVisible(n, pPVCListaQML);
}

static void PostSetPropiedadPVCListaQML(int n, VCMapObjeto *pPVCListaQML)
{
    if (n == filasPVCListaQML.nTipoMenu)
        CheckMenupopupPVCListaQML(pPVCListaQML);
}

static void GetTablaPropiedadPVCListaQML(int n, VCMapObjeto *pPVCListaQML, VCIdentificadorRef &tabla)
{
    // Both rows work on the fields of the list's own table; for the rest, tabla is left untouched.
    if (n == FilaPVCListaQML::Contenido || n == FilaPVCListaQML::UrlImagen)
        tabla = GetIDTablaAsociada(pPVCListaQML);
}

static void GetItemsPropiedadPVCListaQML(int n, VCMapObjeto *pPVCListaQML, VCEnumList &lista)
{
    filasPVCListaQML.GetItems(n, pPVCListaQML, lista);
}

// Version 0 had no row 0, so each value lies one place before its current row: row 4 is old value
// 3. The count is 3 + 3 + 5 = 11.
static constexpr VCLayoutAntiguo<11> layoutPVCListaQML0(aFilasPVCListaQML, {{1, 3}, {4, 6, EMITipoDeDato::Referencia}, {7, 11}});
// With row 0 present, places and row numbers agree, and the count rises to 12.
static constexpr VCLayoutAntiguo<12> layoutPVCListaQML1(aFilasPVCListaQML, {{0, 3}, {4, 6, EMITipoDeDato::Referencia}, {7, 11}});
// Ordered by version number. When nVersion in the descriptor is raised, the layout that is being
// left must be appended here, and the existing ones must be checked against the new row numbers.
static constexpr VCLayout aLayoutsPVCListaQML[] = {layoutPVCListaQML0, layoutPVCListaQML1};

static bool Do_MigracionPVCListaQML(VCMapObjeto const *pPVCListaQML, unsigned short nVersion, QList<void *> &antiguos,
                                    QList<void *> &nuevos)
{
    if (!MigraFilas(aLayoutsPVCListaQML, pPVCListaQML, nVersion, antiguos, nuevos))
        return false;
    // The start 4 on both sides matches layoutPVCListaQML1, where the first form is at place 4. In
    // layoutPVCListaQML0 that place belongs to row 5.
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
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::Disparable
        | VCMapinfo::Aparcable,
    .nEstiloMask = 0x1F00D,
    .aeHijos = aeHijosPVCListaQML,
    .nHijos = int(std::size(aeHijosPVCListaQML)),
    .aPropiedades = aFilasPVCListaQML,
    .nPropiedades = int(std::size(aFilasPVCListaQML)),
    .anPosiciones = anPosicionesPVCListaQML.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadPVCListaQML,
    .PostSetPropiedad = PostSetPropiedadPVCListaQML,
    .GetTablaPropiedad = GetTablaPropiedadPVCListaQML,
    .GetItemsPropiedad = GetItemsPropiedadPVCListaQML,
    .GetOrigen = GetOrigenLista,
    .GetDestino = GetDestinoLista,
    .GetInfoVersion_Migracion = GetInfoVersion<aLayoutsPVCListaQML>,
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

// Public entry to the common rule, also used by PostSetPropiedadPVCListaQML(); it changes nothing
// while the type is Personalizado.
void CheckMenupopupPVCListaQML(VCMapObjeto *pPVCListaQML)
{
    filasPVCListaQML.CheckMenupopup(pPVCListaQML);
}
