/*
 * Describes the Formulario object type and offers helpers for reading its pictures, alignment and
 * controls. The descriptor hands the catalogue the callbacks that decide which rows are visible,
 * which table a row's expressions use and which children may be added. A form's input and output
 * are the same: a record of its associated table, or nothing when it has no table.
 */
#include "formulario.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/reglas.h"

// The types of object a form can contain. Control is listed although
// IsEnableAltaTipoSubObjetoFormulario refuses to add it, since forms do hold controls.
static constexpr EMITipoMapObjeto aeHijosFormulario[] = {
    EMITipoMapObjeto::Control, EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot,
    EMITipoMapObjeto::Variable, EMITipoMapObjeto::InsertarEn, EMITipoMapObjeto::FichaExtension
};

static bool IsVisiblePropiedadFormulario(int n, VCMapObjeto *pFormulario)
{
    // Alignment, spacing and margins mean nothing without a layout. The test is a range, so the
    // rows from AlineamientoHorizontal to MargenInferior must stay together and in order.
    if (n >= FilaFormulario::AlineamientoHorizontal && n <= FilaFormulario::MargenInferior)
        return GetTipoLayoutFormulario(pFormulario) != EMITipoLayout::Ninguno;
    // These two properties are still stored but are hidden for every form.
    return n != FilaFormulario::EspecialParaBusquedas && n != FilaFormulario::Centrar;
}

// The active condition and the optional title are written with fields of the form's table, so they
// need it as context.
static void GetTablaPropiedadFormulario(int n, VCMapObjeto *pFormulario, VCIdentificadorRef &tabla)
{
    if (n == FilaFormulario::CondicionDeActivo || n == FilaFormulario::TituloOpcional)
        tabla = GetIDTablaAsociada(pFormulario);
}

// Controls can only be added in the form designer.
static bool IsEnableAltaTipoSubObjetoFormulario(VCMapObjeto const *, EMITipoMapObjeto eHijo)
{
    return eHijo != EMITipoMapObjeto::Control;
}

const VCMapinfo _MapinfoFormulario = {
    .eTipo = EMITipoMapObjeto::Formulario,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Formulario"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Formularios"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "FORMULARIO"),
    .szClave = "mo_formulario",
    .nMagic = 0x0C12,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::TablaVacia
        | VCMapinfo::Disparable | VCMapinfo::Aparcable,
    .nEstiloMask = 0x1F091,
    .aeHijos = aeHijosFormulario,
    .nHijos = int(std::size(aeHijosFormulario)),
    .aPropiedades = aFilasFormulario,
    .nPropiedades = int(std::size(aFilasFormulario)),
    .anPosiciones = anPosicionesFormulario.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadFormulario,
    .GetTablaPropiedad = GetTablaPropiedadFormulario,
    .GetItemsPropiedad = GetItemsReferencia,
    .GetOrigen = GetOrigenFormulario,
    .GetDestino = GetDestinoFormulario,
    .IsEnableAltaTipoSubObjeto = IsEnableAltaTipoSubObjetoFormulario,
};

// This overload turns the picture into an icon; the one with a single argument only reads the
// picture's identifier.
void GetIconoFormulario(VCMapObjeto const *pFormulario, QIcon &icono)
{
    GetIconoDibujo(GetIconoFormulario(pFormulario), icono);
}

VCImagen const *GetImagenFondoFormulario(VCMapObjeto const *pFormulario)
{
    return GetImagenDibujo(ValorFila<VCIdentificadorRef>(pFormulario, FilaFormulario::DibujoDeFondo));
}

Qt::Alignment GetAlineamientoQtFormulario(VCMapObjeto const *pFormulario)
{
    return AlineacionGenericToQt(GetAlineamientoHorizontalFormulario(pFormulario),
                                 GetAlineamientoVerticalFormulario(pFormulario));
}

int NumeroControles(VCMapObjeto const *pFormulario)
{
    return pFormulario->GetNumeroObjetos(EMITipoMapObjeto::Control);
}

// The index counts only children of type Control, from 0 to NumeroControles - 1, not the other
// children of the form.
VCMapObjeto *GetControl(VCMapObjeto const *pFormulario, int n)
{
    return GetHijo(pFormulario, EMITipoMapObjeto::Control, n);
}

// Only the identifier is tested. A form whose table is named but can't be found still reports a
// record as its origin, and tabla is set in both cases.
EMIOrigenDeDatos GetOrigenFormulario(VCMapObjeto *pFormulario, VCIdentificadorRef &tabla)
{
    tabla = GetIDTablaAsociada(pFormulario);
    return tabla.IsEmpty() ? EMIOrigenDeDatos::Ninguno : EMIOrigenDeDatos::Ficha;
}

// A form passes on the record it has worked on, so an object that follows it receives the same
// table.
EMIOrigenDeDatos GetDestinoFormulario(VCMapObjeto *pFormulario, VCIdentificadorRef &tabla)
{
    return GetOrigenFormulario(pFormulario, tabla);
}
