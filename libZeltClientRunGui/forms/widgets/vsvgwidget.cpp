#include "vsvgwidget.h"
#include "boxes/vcmapestibador.h"
#include "catalogue/svg.h"

bool VSvgWidget::loadResource(QString szIdRefSvg)
{
    VCMapObjeto const *pSvg = GetEstibador()->GetObjeto(EMITipoMapObjeto::Svg, szIdRefSvg);
    if (pSvg)
        load(GetImagenSvg(pSvg));
    return pSvg;
}
