/*
 * Finds the functions for a kind of control by using its number as an index into a table of
 * pointers. The rows must stay in the order of EMITipoControl.
 */
#include "tipocontrolformulario.h"

// Row n is for control kind n. Kinds without a widget have an empty row.
static const VCTipoControlFormulario nada;
static const VCTipoControlFormulario *const apTipos[] = {
    &_formDibujo, &_formCajaDeGrupo, &_formTextoEstatico, &_formNombreDeCampo, &_formEdicionAlfabetica,
    &_formBoton, &_formBotonDeRadio, &_formBotonDeCheck, &_formEdicionNumerica, &_formCalendario,
    &_formBarraDeProgreso, &_formDeslizador, &_formDial, &_formSeparadorDeFormularios, &_formComboBox,
    &_formListBox, &_formVistaDeDatos, &_formCajaDeFormularios, &_formCajaDeTexto, &_formPelicula,
    &_formVisorHtml, &_formObjetoDibujo, &nada /*Layout*/, &nada /*Espaciador*/, &_formEdicionFechaHora,
    &_formEdicionFecha, &_formEdicionHora, &_formCajaDeTextoEnriquecido, &_formPilaDeFormularios, &_formReloj,
    &_formManometro, &_formTermometro, &_formRueda, &_formImagenSvg, &_formBotonSvg,
    &_formInterruptorSvg, &_formSwitchSvg, &_formRelojIndicadorSvg, &_formMenuArbolado, &_formEdicionFormula,
    &_formEdicionSendaDeFichero, &_formEdicionSendaDeDirectorio, &_formSplitter, &_formDataCatcherEdit, &_formTreeWidget,
    &_formAreaDeScroll,
};
// Catches a missing or surplus row, but not two rows in the wrong order, which would give controls
// the widgets of another kind.
static_assert(std::size(apTipos) == NumeroTiposControl, "a row for each kind of control");

VCTipoControlFormulario const &GetTipoControlFormulario(EMITipoControl eTipo)
{
    // A number outside the table gets the empty row, so callers receive a valid reference and need
    // to check just the function pointers.
    const int n = int(eTipo);
    return n >= 0 && n < NumeroTiposControl ? *apTipos[n] : nada;
}
