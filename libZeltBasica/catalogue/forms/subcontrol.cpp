/*
 * Describes the Subcontrol object type, a page inside a control of a form, and resolves the form,
 * table and pictures it uses. A page normally works on the record of the form that contains it,
 * but it can name a FichaExtension of that form and then works on the additional record.
 * GetMapFichaExtensionSubcontrol makes that distinction, and both the table lookup and the list of
 * forms for the page depend on it. Data stored with the two older property layouts is converted by
 * the migration handlers.
 */
#include "subcontrol.h"
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/forms/control.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/forms/fichaextension.h"
#include "catalogue/frames/insertaren.h"
#include "catalogue/migracion.h"
#include "catalogue/reglas.h"
#include "model/values/vcenumlist.h"
#include <QCoreApplication>

// Returns the form that contains the control with this page; null if there is none.
static VCMapObjeto const *FormularioDe(VCMapObjeto const *pSubcontrol)
{
    // Two steps up: the parent of a page is its control, and the parent of the control is taken as
    // the form. A page that isn't attached yet stops at the first step.
    VCMapObjeto const *pControl = pSubcontrol->GetObjetoPadre();
    return pControl ? pControl->GetObjetoPadre() : nullptr;
}

static bool IsVisiblePropiedadSubcontrol(int n, VCMapObjeto *)
{
    // Hides the block from TablasDeExtension to IconoBotonBaja, which must therefore stay
    // contiguous. The values are still stored and read by the functions below.
    return n < FilaSubcontrol::TablasDeExtension || n > FilaSubcontrol::IconoBotonBaja;
}

// If a page shows an additional record (FichaExtension), the condition for showing the
// page uses the fields of that record's table.
static void GetTablaPropiedadSubcontrol(int n, VCMapObjeto *pSubcontrol, VCIdentificadorRef &tabla)
{
    if (n == FilaSubcontrol::CondicionVisible)
        GetIDTablaDelSubcontrol(pSubcontrol, tabla);
}

// Lists the forms for a page, without the form that contains it. They work on the additional record of the page if it has
// one. Otherwise they work on the form's own record, or without a record.
static void GetItemsFormularioSubcontrol(VCMapObjeto const *pSubcontrol, VCEnumList &lista)
{
    VCMapCaja const *pCaja = pSubcontrol->GetCaja();
    VCMapObjeto const *pFormulario = FormularioDe(pSubcontrol);
    // Without a box there is nothing to search, and without a form the page has no record to
    // match, so the list stays empty.
    if (!pCaja || !pFormulario)
        return;
    VCIdentificadorRef tabla;
    EMIOrigenDeDatos eOrigen = EMIOrigenDeDatos::Ficha;
    // The pointer becomes a bool here. A page that names an extension the form no longer has
    // counts as a page without one.
    const bool bExtension = GetMapFichaExtensionSubcontrol(pSubcontrol);
    if (bExtension)
        GetIDTablaDelSubcontrol(pSubcontrol, tabla);
    else
        eOrigen = pFormulario->GetOrigen(tabla);
    VCEnumList formularios;
    pCaja->GetAllObjetosSegunOrigen(EMITipoMapObjeto::Formulario, eOrigen, tabla, formularios, false);
    // A page on the form's own record can also show forms that need no record. If the form itself
    // has no record, the first search has already found those, and a second one would list them
    // twice. A page with an additional record gets only forms for that record.
    if (!bExtension && eOrigen != EMIOrigenDeDatos::Ninguno)
        pCaja->GetAllObjetosSegunOrigen(EMITipoMapObjeto::Formulario, EMIOrigenDeDatos::Ninguno, VCIdentificadorRef(),
                                        formularios, false);
    // A form can't be a page of itself, as it would contain itself without end. Longer cycles
    // through other forms aren't detected here.
    const VCIdentificadorRef propio = pFormulario->GetFullID();
    for (int i = 0; i < formularios.m_aValores.size(); i++) {
        if (formularios.m_aValores[i].value<VCIdentificadorRef>() != propio)
            lista.addItem(formularios.m_aszTextos[i], formularios.m_aValores[i]);
    }
    // The entries come from up to two searches, so they are sorted only once both are in the list.
    lista.Sort();
}

static void GetItemsPropiedadSubcontrol(int n, VCMapObjeto *pSubcontrol, VCEnumList &lista)
{
    using F = FilaSubcontrol;
    switch (n) {
    case F::Formulario:
        GetItemsFormularioSubcontrol(pSubcontrol, lista);
        break;
    case F::Icono:
        AddItemsObjetosCaja(pSubcontrol, EMITipoMapObjeto::Dibujo, lista);
        break;
    case F::FichaExtension:
        // The empty choice means that the page shows the form's own record.
        lista.addItemNinguna(QString());
        // Extensions belong to the form as a whole, so they are taken from the main object and not
        // from the control that is the page's parent.
        AddItemsHijos(pSubcontrol->GetObjetoPrincipal(), EMITipoMapObjeto::FichaExtension, lista, false);
        break;
    case F::TablasDeExtension:
        for (int i = 0; i < GetSize_InsertarEnFlagsTablasExt(); i++)
            lista.addItem(GetDescripcion_InsertarEnFlagsTablasExt(i), GetFlag_InsertarEnFlagsTablasExt(i));
        break;
    case F::IconoBotonAlta: case F::IconoBotonBaja:
        // An empty reference stands for the default icon, so this entry must come in addition to
        // the pictures of the box.
        lista.addItem(QCoreApplication::translate("MapInsertarEn", ".Por defecto"),
                      QVariant::fromValue(VCIdentificadorRef()));
        AddItemsObjetosCaja(pSubcontrol, EMITipoMapObjeto::Dibujo, lista, {}, false);
        break;
    }
}

// The extension is stored as an identifier that is only meaningful within the form, so it needs
// its own lookup; the other rows use the general one.
static VCMapObjeto *GetObjetoPropiedadSubcontrol(int n, VCMapObjeto const *pSubcontrol)
{
    return n == FilaSubcontrol::FichaExtension ? GetMapFichaExtensionSubcontrol(pSubcontrol) : GetObjetoPropiedad(n, pSubcontrol);
}

// The older layouts, of 3 and 4 properties, are described as parts of the current rows. Moving or
// retyping one of the first four rows would change how old data is read.
static constexpr VCLayoutAntiguo<3> layoutSubcontrol0(aFilasSubcontrol, {{0, 2}});
static constexpr VCLayoutAntiguo<4> layoutSubcontrol1(aFilasSubcontrol, {{0, 3}});
// The index is the stored version: entry 0 for version 0, entry 1 for version 1. The current
// version is 2, so a change to the stored rows needs another entry here and a higher nVersion in
// the descriptor.
static constexpr VCLayout aLayoutsSubcontrol[] = {layoutSubcontrol0, layoutSubcontrol1};

static bool Do_MigracionSubcontrol(VCMapObjeto const *pSubcontrol, unsigned short nVersion, QList<void *> &antiguos,
                                   QList<void *> &nuevos)
{
    return MigraFilas(aLayoutsSubcontrol, pSubcontrol, nVersion, antiguos, nuevos);
}

// OrdenFisico is set here and not in the other descriptors of the forms folder. The two migration
// members must use the same array of layouts, or the size announced for old data wouldn't match
// its conversion.
const VCMapinfo _MapinfoSubcontrol = {
    .eTipo = EMITipoMapObjeto::Subcontrol,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Subcontrol"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Subcontroles"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "SUBCONTROL"),
    .szClave = "mo_generico",
    .nMagic = 0x0C18,
    .nVersion = 2,
    .nEstilo = VCMapinfo::SubObjeto | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::OrdenFisico,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasSubcontrol,
    .nPropiedades = int(std::size(aFilasSubcontrol)),
    .anPosiciones = anPosicionesSubcontrol.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadSubcontrol,
    .GetTablaPropiedad = GetTablaPropiedadSubcontrol,
    .GetItemsPropiedad = GetItemsPropiedadSubcontrol,
    .GetInfoVersion_Migracion = GetInfoVersion<aLayoutsSubcontrol>,
    .Do_Migracion = Do_MigracionSubcontrol,
    .GetObjetoPropiedad = GetObjetoPropiedadSubcontrol,
};

// Finds the form shown in the page, not the form that contains the page.
VCMapObjeto *GetMapObjetoFormularioSubcontrol(VCMapObjeto const *pSubcontrol)
{
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, GetFormularioSubcontrol(pSubcontrol));
}

// Searches the main object that owns the page. The page must belong to one, because the result of
// GetObjetoPrincipal is used without a check.
VCMapObjeto *GetMapFichaExtensionSubcontrol(VCMapObjeto const *pSubcontrol)
{
    return pSubcontrol->GetObjetoPrincipal()->GetObjeto(EMITipoMapObjeto::FichaExtension,
                                                        GetIDFichaExtensionSubcontrol(pSubcontrol));
}

void GetIDTablaDelSubcontrol(VCMapObjeto const *pSubcontrol, VCIdentificadorRef &tabla)
{
    // A named extension takes priority. If it exists but its table can't be found, tabla keeps its
    // old value and the form's table isn't used instead, since its fields would belong to another
    // record.
    if (VCMapObjeto const *pExtension = GetMapFichaExtensionSubcontrol(pSubcontrol)) {
        if (VCMapObjeto const *pTabla = GetTablaFichaExtension(pExtension))
            pTabla->GetFullID(tabla);
    } else if (FormularioDe(pSubcontrol)) {
        // Set only when the page is inside a form; a detached page leaves the argument as it was.
        tabla = GetIDTablaAsociada(pSubcontrol);
    }
}

VCMapObjeto *GetMapTablaDelSubcontrol(VCMapObjeto const *pSubcontrol)
{
    // Must start empty, because GetIDTablaDelSubcontrol doesn't touch it when there is no table.
    VCIdentificadorRef tabla;
    GetIDTablaDelSubcontrol(pSubcontrol, tabla);
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla);
}

// The icon size is a setting of the whole control, shared by its pages. A page without a parent
// uses the small size.
EMISizeIconoGeneric GetSizeIconoSubcontrol(VCMapObjeto const *pSubcontrol)
{
    VCMapObjeto const *pControl = pSubcontrol->GetObjetoPadre();
    return pControl ? GetSizeIconoControl(pControl) : EMISizeIconoGeneric::Pequeno;
}

// nFlag is the index of the flag and not its bit value, which is looked up first. A flag value of
// 0 gives false; without that check the comparison 0 == 0 would report it as active.
bool estaActivoFlagsTablasExtensionSubcontrol(VCMapObjeto const *pSubcontrol, int nFlag)
{
    const int nValor = GetFlag_InsertarEnFlagsTablasExt(nFlag);
    return nValor && (GetFlagsTablasExtensionSubcontrol(pSubcontrol) & nValor) == nValor;
}

// Here and in the two functions below, the name with a capital C in SubControl fills a QIcon,
// while the similar name with a small c reads the picture's identifier.
void GetIconoSubControl(VCMapObjeto const *pSubcontrol, QIcon &icono)
{
    GetIconoDibujo(GetIconoSubcontrol(pSubcontrol), icono);
}

void GetIconoAltaSubControl(VCMapObjeto const *pSubcontrol, QIcon &icono)
{
    GetIconoDibujo(GetIconoAltaSubcontrol(pSubcontrol), icono);
}

void GetIconoBajaSubControl(VCMapObjeto const *pSubcontrol, QIcon &icono)
{
    GetIconoDibujo(GetIconoBajaSubcontrol(pSubcontrol), icono);
}

VCImagen const *GetImagenIconoSubcontrol(VCMapObjeto const *pSubcontrol)
{
    return GetImagenDibujo(GetIconoSubcontrol(pSubcontrol));
}

VCImagen const *GetImagenIconoAltaSubcontrol(VCMapObjeto const *pSubcontrol)
{
    return GetImagenDibujo(GetIconoAltaSubcontrol(pSubcontrol));
}

VCImagen const *GetImagenIconoBajaSubcontrol(VCMapObjeto const *pSubcontrol)
{
    return GetImagenDibujo(GetIconoBajaSubcontrol(pSubcontrol));
}
