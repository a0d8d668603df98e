#include "vlabel.h"
#include "textorico.h"

void VLabel::SetTextoLlano(QString const &szTexto)
{
    setTextFormat(Qt::PlainText);
    QLabel::setText(szTexto);
}

void VLabel::setText(QString const &szTexto)
{
    setTextFormat(NombraDispositivos(szTexto) ? Qt::PlainText : Qt::AutoText);
    QLabel::setText(szTexto);
}

QObject *VLabel::image()
{
    const QPixmap dibujo = pixmap(Qt::ReturnByValue);
    if (dibujo.isNull())
        return nullptr;
    auto *pImagen = new VCImagen(dibujo.toImage());
    pImagen->setParent(this);
    return pImagen;
}
