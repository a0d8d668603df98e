#pragma once
#include "imagenawidget.h"
#include <QLabel>

class VLabel : public QLabel
{
    Q_OBJECT
public:
    using QLabel::QLabel;

public slots:
    QObject *image();                                     // a copy, the label's; null without a picture
    void setImage(VCImagen *pImage) { setPixmap(PixmapDe(pImage)); }
};
