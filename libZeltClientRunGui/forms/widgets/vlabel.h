#pragma once
#include "imagenawidget.h"
#include <QLabel>

class VLabel : public QLabel
{
    Q_OBJECT
    Q_PROPERTY(QString text READ text WRITE setText)
public:
    using QLabel::QLabel;

    void SetTextoLlano(QString const &szTexto);           // a record's, whose tags are none

public slots:
    void setText(QString const &szTexto);                 // one that an application composes may have tags
    QObject *image();                                     // a copy, the label's; null without a picture
    void setImage(VCImagen *pImage) { setPixmap(PixmapDe(pImage)); }
};
