/*
 * Describes the additional record that a form can carry and answers questions about it for the
 * rest of the program. The mode decides where the record comes from: a pointer field in the form's
 * table, or a process that returns a record. GetTablaFichaExtension follows that choice to a
 * table, and the calculated Tabla row is filled from it. Three further properties, one for each
 * operation of the form, hold the same set of bits; FlagsOperacion picks the right one and the two
 * public tests read single bits from it.
 */
#include "fichaextension.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/forms/formulario.h"
#include "catalogue/forms/formularioqml.h"
#include "catalogue/processes/proceso.h"
#include "catalogue/reglas.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcenumlist.h"
#include <QCoreApplication>

// The order must follow EMIFichaExtensionModes, because the stored mode is the index: 0 is the
// pointer field, 1 the process.
static constexpr char const *aszModosFichaExtension[] = {
    QT_TRANSLATE_NOOP("MapFichaExtensionModos", "Campo puntero"),
    QT_TRANSLATE_NOOP("MapFichaExtensionModos", "Proceso")
};
const VCTextosEnum _apszMOFichaExtensionModos("MapFichaExtensionModos", aszModosFichaExtension);

// Texts for the bits of three properties. These define what the form may do with the additional record when
// it adds, deletes or modifies its own record.
static constexpr char const *aszFlags[] = {
    QT_TRANSLATE_NOOP("MapFichaExtensionOpFlags", "Previo a la operación principal"),
    QT_TRANSLATE_NOOP("MapFichaExtensionOpFlags", "Alta ficha extensión permitida"),
    QT_TRANSLATE_NOOP("MapFichaExtensionOpFlags", "Baja ficha extensión permitida"),
    QT_TRANSLATE_NOOP("MapFichaExtensionOpFlags", "Modificación ficha extensión permitida")
};

// The mode shows exactly one of the two source rows, the field or the process; all other rows are
// shown in both modes.
static bool IsVisiblePropiedadFichaExtension(int nPropiedad, VCMapObjeto *pExtension)
{
    return (nPropiedad != FilaFichaExtension::CampoPuntero || GetModoFichaExtension(pExtension) == EMIFichaExtensionModes::CampoPuntero)
        && (nPropiedad != FilaFichaExtension::Proceso || GetModoFichaExtension(pExtension) == EMIFichaExtensionModes::Proceso);
}

// The pointer field is stored as an identifier within a table, so the editor has to know that it
// belongs to the form's table. Other rows leave the argument untouched.
static void GetTablaPropiedadFichaExtension(int nPropiedad, VCMapObjeto *pObjeto, VCIdentificadorRef &tabla)
{
    if (nPropiedad == FilaFichaExtension::CampoPuntero)
        tabla = GetIDTablaAsociada(pObjeto);
}

static void GetItemsPropiedadFichaExtension(int nPropiedad, VCMapObjeto *pExtension, VCEnumList &lista)
{
    if (nPropiedad == FilaFichaExtension::CampoPuntero) {
        // Offers only fields that link to a single master record. Fields that aren't pointers and
        // pointers to static tables are left out.
        AddItemsHijos(GetTablaAsociada(pExtension), EMITipoMapObjeto::Campo, lista, false, [](VCMapObjeto const *pCampo) {
            const EMITipoCampoPuntero eEnlace = GetTipoCampoPuntero(pCampo);
            return eEnlace != EMITipoCampoPuntero::Ninguno && eEnlace != EMITipoCampoPuntero::Estatica;
        });
    } else if (nPropiedad == FilaFichaExtension::Proceso) {
        // A process qualifies only if its result is one record; one that returns a list or nothing
        // can't supply the additional record.
        AddItemsObjetosCaja(pExtension, EMITipoMapObjeto::Proceso, lista,
            [](VCMapObjeto const *pProceso) { return GetTipoDestinoProceso(pProceso) == EMIOrigenDeDatos::Ficha; });
    } else if (nPropiedad >= FilaFichaExtension::AltaFichaPrincipal) {
        // Reached for AltaFichaPrincipal and every row after it, so a new row that doesn't hold
        // these bits must be placed before it. The values are 1, 2, 4 and 8 in the order of
        // aszFlags; a stored 3 means that the record is handled before the main operation and may
        // be added.
        for (int i = 0; i < int(std::size(aszFlags)); i++)
            lista.addItem(QCoreApplication::translate("MapFichaExtensionOpFlags", aszFlags[i]), 1 << i);
    }
}

// Tabla is derived from the mode and its field or process, never chosen by hand. If the source
// can't be resolved an empty identifier is stored, so that no earlier table remains.
static void AutoCalculaPropiedadFichaExtension(int nPropiedad, VCMapObjeto *pExtension)
{
    VCMapObjeto const *pTabla = GetTablaFichaExtension(pExtension);
    if (nPropiedad == FilaFichaExtension::Tabla)
        PonCalculada<EMITipoDeDato::Referencia>(pExtension, nPropiedad, pTabla ? pTabla->GetFullID() : VCIdentificadorRef());
}

const VCMapinfo _MapinfoFichaExtension = {
    .eTipo = EMITipoMapObjeto::FichaExtension,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Extensión de ficha"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Extensiones de fichas"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "FIEXT"),
    .szClave = "mo_fichaextension",
    .nMagic = 0xF1EA,
    .nVersion = 0,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasFichaExtension,
    .nPropiedades = int(std::size(aFilasFichaExtension)),
    .anPosiciones = anPosicionesFichaExtension.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadFichaExtension,
    .GetTablaPropiedad = GetTablaPropiedadFichaExtension,
    .GetItemsPropiedad = GetItemsPropiedadFichaExtension,
    .AutoCalculaPropiedad = AutoCalculaPropiedadFichaExtension,
    .GetObjetoPropiedad = GetObjetoPropiedadIdentificador,
};

// Finds the table of the additional record from the source that the mode selects. Each step can
// fail, for example when the field has been removed from the form's table, and the result is then
// null.
VCMapObjeto *GetTablaFichaExtension(VCMapObjeto const *pExtension)
{
    if (GetModoFichaExtension(pExtension) == EMIFichaExtensionModes::CampoPuntero) {
        VCMapObjeto const *pTabla = GetTablaAsociada(pExtension);
        // The field is looked up in the form's table, and the result is the table it points to,
        // not the one that contains it.
        VCMapObjeto const *pCampo = pTabla ? GetCampoByIDPrimario(pTabla, GetCampoPunteroFichaExtension(pExtension)) : nullptr;
        return pCampo ? GetMapTablaEnlazada(pCampo) : nullptr;
    }
    // In process mode the table is the one of the process's result, whatever table the process
    // starts from.
    VCMapObjeto const *pProceso = GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, GetIdProcesoFichaExtension(pExtension));
    return pProceso ? GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetTablaDestinoProceso(pProceso)) : nullptr;
}

// Maps the operation of the form (0 add, 1 delete, 2 modify) to the property with its bits. Any
// other number gives 0, so every test on it is false.
static int FlagsOperacion(VCMapObjeto const *pExtension, int nOperacion)
{
    switch (nOperacion) {
    case 0: return LeeFlagsAltaFichaExtension(pExtension);
    case 1: return LeeFlagsBajaFichaExtension(pExtension);
    case 2: return LeeFlagsModificacionFichaExtension(pExtension);
    default: return 0;
    }
}

// Bit 1 says that the additional record is handled before the form's own record.
bool EsPreFichaExtensionOnOperacion(VCMapObjeto const *pExtension, int nOperacion)
{
    return FlagsOperacion(pExtension, nOperacion) & 1;
}

// The permission bits follow the "before" bit, hence the shift from 2: adding is 2, deleting 4,
// modifying 8. With stored flags 6, permissions 0 and 1 are granted and 2 is refused. The range
// check comes first because a negative shift is undefined.
bool hayPermisoOperacionFichaExtension(VCMapObjeto const *pExtension, int nOperacion, int nPermiso)
{
    return nPermiso >= 0 && nPermiso <= 2 && FlagsOperacion(pExtension, nOperacion) & 2 << nPermiso;
}

// Gives a form on an extension table an additional record for its master, linked through the ID
// field. For a form without a table, or with another type of table, nothing is created and the
// result is null.
VCMapObjeto *CreateFichaExtensionParaFormularioDeTablaExtension(VCMapObjeto *pFormulario)
{
    VCMapObjeto const *pTabla = GetTablaAsociada(pFormulario);
    if (!pTabla || GetTipoTabla(pTabla) != EMITipoTabla::MaestroExtension)
        return nullptr;
    const VCIdentificadorPrimario idCodigo("ID");                       // in an extension table this field points to the master
    VCMapObjeto *pExtension = pFormulario->NewObjeto(EMITipoMapObjeto::FichaExtension);
    pExtension->SetIdentificadorOnly(idCodigo, true);
    pExtension->SetDataPropiedad(FilaFichaExtension::CampoPuntero, idCodigo);
    return pExtension;
}

// The two types of form keep this setting in different property rows, so the type must be checked
// before reading. Any other type of object gives false.
bool GetSiempreCuadroDeDialogo(VCMapObjeto const *pFormulario)
{
    switch (pFormulario->GetTipo()) {
    case EMITipoMapObjeto::Formulario: return GetSiempreCuadroDeDialogoFormulario(pFormulario);
    case EMITipoMapObjeto::FormularioQML: return GetSiempreCuadroDeDialogoFormularioQML(pFormulario);
    default: return false;
    }
}
