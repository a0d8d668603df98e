#include "vlabel.h"

QObject *VLabel::image()
{
    const QPixmap dibujo = pixmap(Qt::ReturnByValue);
    if (dibujo.isNull())
        return nullptr;
    auto *pImagen = new VCImagen(dibujo.toImage());
    pImagen->setParent(this);
    return pImagen;
}
