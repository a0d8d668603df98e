/*
 * Describes the main window kind of map object to the catalogue: its names, the kinds of children
 * it takes, its property rows and the function that lists the values of a row. The table
 * _MapinfoMarco ties these together, and GetItemsPropiedadMarco is reached through it. The
 * remaining functions turn stored properties of one window into a text or an icon.
 */
#include "marco.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/reglas.h"
#include "model/values/vcenumlist.h"

// Indexed by EMIModoArranqueMarco, so the order must stay Tab, MDI, SDI.
static constexpr char const *aszModosArranque[] = {
    QT_TRANSLATE_NOOP("MapMarcoModosArranque", "Tab"), QT_TRANSLATE_NOOP("MapMarcoModosArranque", "MDI"),
    QT_TRANSLATE_NOOP("MapMarcoModosArranque", "SDI")
};
const VCTextosEnum _apszMOMarcoModosArranque("MapMarcoModosArranque", aszModosArranque);

static constexpr EMITipoMapObjeto aeHijosMarco[] = {
    EMITipoMapObjeto::Dock, EMITipoMapObjeto::EventoConnect, EMITipoMapObjeto::EventoSlot,
    EMITipoMapObjeto::Variable
};

static void GetItemsPropiedadMarco(int n, VCMapObjeto *pMarco, VCEnumList &lista)
{
    // Only the main form row has a list of its own; the other rows go to the shared function.
    // Without a box nothing is added to the list.
    if (n != FilaMarco::FormularioPrincipal) {
        GetItemsReferencia(n, pMarco, lista);
    } else if (VCMapCaja const *pCaja = pMarco->GetCaja()) {       // lists the forms that work without a record
        pCaja->GetAllObjetosSegunOrigen(EMITipoMapObjeto::Formulario, EMIOrigenDeDatos::Ninguno, VCIdentificadorRef(),
                                        lista, true);
    }
}

const VCMapinfo _MapinfoMarco = {
    .eTipo = EMITipoMapObjeto::Marco,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Marco"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Marcos"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "MARCO"),
    .szClave = "mo_marco",
    .nMagic = 0x0FB0,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x1,
    .aeHijos = aeHijosMarco,
    .nHijos = int(std::size(aeHijosMarco)),
    .aPropiedades = aFilasMarco,
    .nPropiedades = int(std::size(aFilasMarco)),
    .anPosiciones = anPosicionesMarco.data(),
    .GetItemsPropiedad = GetItemsPropiedadMarco,
};

QString GetDescripcionModoArranqueMarco(VCMapObjeto const *pMarco)
{
    return _apszMOMarcoModosArranque.Texto(int(GetModoArranqueMarco(pMarco)));
}

// The overload with one argument reads the stored reference to the picture, and this one passes it
// on to fill the icon.
void GetIconoMarco(VCMapObjeto const *pMarco, QIcon &icono)
{
    GetIconoDibujo(GetIconoMarco(pMarco), icono);
}
