/*
 * Gives SVG buttons and switches the images listed in an object found by its reference, through
 * one template shared by all three classes.
 */
#include "controlessvg.h"
#include "boxes/registry/vcmapestibador.h"
#include "design/vcmapformulariocontroles.h"

template <typename Widget> static bool PonObjeto(Widget *pWidget, QString const &szIdRef)
{
    // An unknown reference leaves the widget unchanged and returns false.
    VCMapObjeto const *pSvgcontrol = GetEstibador()->GetObjeto(EMITipoMapObjeto::Svgcontrol, szIdRef);
    if (pSvgcontrol)
        PonSvgcontrol(pWidget, pSvgcontrol);
    return pSvgcontrol;
}

bool VSvgButton::setSvgControlObject(QString szIdRefSCO) { return PonObjeto(this, szIdRefSCO); }
bool VSvgToggleSwitch::setSvgControlObject(QString szIdRefSCO) { return PonObjeto(this, szIdRefSCO); }
bool VSvgSlideSwitch::setSvgControlObject(QString szIdRefSCO) { return PonObjeto(this, szIdRefSCO); }
