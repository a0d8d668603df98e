#include "controlessvg.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/graphics/svg.h"
#include "catalogue/forms/svgcontrol.h"

QList<QByteArray> GetImagenesSvgcontrol(VCMapObjeto const *pSvgcontrol, int nCuantas)
{
    QList<QByteArray> imagenes;
    for (int n = 1; n <= nCuantas; n++) {
        VCMapObjeto const *pSvg = n <= GetNumeroImagenesSvgcontrol(pSvgcontrol) ? GetMapObjetoSvgSvgcontrol(pSvgcontrol, n) : nullptr;
        imagenes.append(pSvg ? GetImagenSvg(pSvg) : QByteArray());
    }
    return imagenes;
}

void VSvgButton::SetSvgcontrol(VCMapObjeto const *pSvgcontrol)
{
    const QList<QByteArray> imagenes = GetImagenesSvgcontrol(pSvgcontrol, 3);
    SetSvg(imagenes[0], imagenes[1], imagenes[2]);
}

void VSvgToggleSwitch::SetSvgcontrol(VCMapObjeto const *pSvgcontrol)
{
    const QList<QByteArray> imagenes = GetImagenesSvgcontrol(pSvgcontrol, 2);
    SetSvg(imagenes[0], imagenes[1]);
}

void VSvgSlideSwitch::SetSvgcontrol(VCMapObjeto const *pSvgcontrol)
{
    const QList<QByteArray> imagenes = GetImagenesSvgcontrol(pSvgcontrol, 4);
    SetSvg(imagenes[0], imagenes[1], imagenes[2], imagenes[3]);
}

template <typename Widget> static bool PonObjeto(Widget *pWidget, QString const &szIdRef)
{
    VCMapObjeto const *pSvgcontrol = GetEstibador()->GetObjeto(EMITipoMapObjeto::Svgcontrol, szIdRef);
    if (pSvgcontrol)
        pWidget->SetSvgcontrol(pSvgcontrol);
    return pSvgcontrol;
}

bool VSvgButton::setSvgControlObject(QString szIdRefSCO) { return PonObjeto(this, szIdRefSCO); }
bool VSvgToggleSwitch::setSvgControlObject(QString szIdRefSCO) { return PonObjeto(this, szIdRefSCO); }
bool VSvgSlideSwitch::setSvgControlObject(QString szIdRefSCO) { return PonObjeto(this, szIdRefSCO); }
