#include "vsvgwidget.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/graphics/svg.h"

bool VSvgWidget::loadResource(QString szIdRefSvg)
{
    VCMapObjeto const *pSvg = GetEstibador()->GetObjeto(EMITipoMapObjeto::Svg, szIdRefSvg);
    if (pSvg)
        load(GetImagenSvg(pSvg));
    return pSvg;
}
