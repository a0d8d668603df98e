/*
 * Describes the Svgcontrol object type, a control drawn from up to 16 SVG images, and gives access
 * to those images by number. The chosen type of control fixes how many images are in use, and this
 * count decides which image rows are shown. Image n is stored in property row n, so numbers and
 * rows can be used interchangeably.
 */
#include "svgcontrol.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/reglas.h"
#include "model/values/vcenumlist.h"

// Number of image slots stored, whatever the type; it is also the row of the last image.
static constexpr int NumeroImagenes = 16;

static bool IsVisiblePropiedadSvgcontrol(int n, VCMapObjeto *pSvgcontrol)
{
    using F = FilaSvgcontrol;
    // Shows only the images that the type uses. For a switch with 4, rows 1 to 4 appear and 5 to
    // 16 are hidden.
    if (n >= F::SVG1 && n <= NumeroImagenes)
        return n <= GetNumeroImagenesSvgcontrol(pSvgcontrol);
    // The origin and angle rows serve only the dial, so the rows from OrigenX to AnguloFinal must
    // stay together.
    return n < F::OrigenX || n > F::AnguloFinal || GetTipoControlSvgcontrol(pSvgcontrol) == EMITipoControl::RelojIndicadorSvg;
}

// The list of types is shared with ordinary controls, so it is cut down to the four SVG ones.
static void GetItemsPropiedadSvgcontrol(int n, VCMapObjeto *pSvgcontrol, VCEnumList &lista)
{
    if (n == FilaSvgcontrol::TipoDeControl)
        _apszMOControlTipos.AddItems(lista, {int(EMITipoControl::BotonSvg), int(EMITipoControl::InterruptorSvg),
                                             int(EMITipoControl::SwitchSvg), int(EMITipoControl::RelojIndicadorSvg)});
    else if (n >= FilaSvgcontrol::SVG1 && n <= NumeroImagenes)
        AddItemsObjetosCaja(pSvgcontrol, EMITipoMapObjeto::Svg, lista, {}, false);
}

const VCMapinfo _MapinfoSvgcontrol = {
    .eTipo = EMITipoMapObjeto::Svgcontrol,
    .szSingular = QT_TRANSLATE_NOOP("VCMapObjeto", "Control Svg"),
    .szPlural = QT_TRANSLATE_NOOP("VCMapObjeto", "Controles Svg"),
    .szDefaultID = QT_TRANSLATE_NOOP("VCMapObjeto", "SVGCONTROL"),
    .szClave = "mo_controlsvg",
    .nMagic = 0x0C18,
    .nVersion = 0,
    .nEstilo = VCMapinfo::MainObjeto | VCMapinfo::ParaCajaDeObjetos,
    .nEstiloMask = 0x1,
    .aPropiedades = aFilasSvgcontrol,
    .nPropiedades = int(std::size(aFilasSvgcontrol)),
    .anPosiciones = anPosicionesSvgcontrol.data(),
    .IsVisiblePropiedad = IsVisiblePropiedadSvgcontrol,
    .GetItemsPropiedad = GetItemsPropiedadSvgcontrol,
};

// The result is a reference, so a number outside 1 to 16 returns a shared empty value and not a
// temporary.
VCIdentificadorRef const &GetSvgSvgcontrol(VCMapObjeto const *pSvgcontrol, int n)
{
    return n >= 1 && n <= NumeroImagenes ? ValorFila<VCIdentificadorRef>(pSvgcontrol, n)
        : ValorVacio<VCIdentificadorRef>();
}

// Returns false without storing anything if the number is outside 1 to 16.
bool SetSvgSvgcontrol(VCMapObjeto *pSvgcontrol, int n, VCIdentificadorRef const &id)
{
    return n >= 1 && n <= NumeroImagenes && pSvgcontrol->SetDataPropiedad(n, id);
}

VCMapObjeto *GetMapObjetoSvgSvgcontrol(VCMapObjeto const *pSvgcontrol, int n)
{
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Svg, GetSvgSvgcontrol(pSvgcontrol, n));
}

// Types that aren't SVG controls use no images, so all image rows are hidden for them.
int GetNumeroImagenesSvgcontrol(EMITipoControl eTipo)
{
    switch (eTipo) {
    case EMITipoControl::BotonSvg: return 3;
    case EMITipoControl::InterruptorSvg: return 2;
    case EMITipoControl::SwitchSvg:
    case EMITipoControl::RelojIndicadorSvg: return 4;
    default: return 0;
    }
}

int GetNumeroImagenesSvgcontrol(VCMapObjeto const *pSvgcontrol)
{
    return GetNumeroImagenesSvgcontrol(GetTipoControlSvgcontrol(pSvgcontrol));
}
