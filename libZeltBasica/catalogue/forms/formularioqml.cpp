/*
 * Describes the FormularioQML object type, a form whose interface is written in QML. It has the
 * same style flags as Formulario and reuses its origin and destination handlers, so both work on a
 * record of the associated table.
 */
#include "formularioqml.h"
#include "catalogue/forms/formulario.h"

// Unlike Formulario, this type has no Control or FichaExtension children; it takes AuxModel
// objects instead.
static constexpr EMITipoMapObjeto aeHijosFormularioQML[] = {
    EMITipoMapObjeto::AuxModel, EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot,
    EMITipoMapObjeto::Variable, EMITipoMapObjeto::InsertarEn
};

// Without an IsVisiblePropiedad handler, no row is hidden by code for this type.
const VCMapinfo _MapinfoFormularioQML = {
    .eTipo = EMITipoMapObjeto::FormularioQML,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Formulario QML"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Formularios QML"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "FORM-QML"),
    .szClave = "mo_fichaqml",
    .nMagic = 0x0C63,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::AsociadoTabla | VCMapinfo::ParaCajaDeObjetos | VCMapinfo::TablaVacia
        | VCMapinfo::Disparable | VCMapinfo::Aparcable,
    .nEstiloMask = 0x1F091,
    .aeHijos = aeHijosFormularioQML,
    .nHijos = int(std::size(aeHijosFormularioQML)),
    .aPropiedades = aFilasFormularioQML,
    .nPropiedades = int(std::size(aFilasFormularioQML)),
    .anPosiciones = anPosicionesFormularioQML.data(),
    .GetOrigen = GetOrigenFormulario,
    .GetDestino = GetDestinoFormulario,
};

QString GetDescripcionResizeModeFormularioQML(VCMapObjeto const *pFormulario)
{
    return GetDescripcionResizeModeQML(GetResizeModeFormularioQML(pFormulario));
}
