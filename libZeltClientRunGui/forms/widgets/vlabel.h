#pragma once
#include "imagenawidget.h"
#include <QLabel>

class VLabel : public QLabel
{
    Q_OBJECT
    Q_PROPERTY(QString text READ text WRITE setText)
public:
    using QLabel::QLabel;

    void SetTextoLlano(QString const &szTexto);           // a record's, whose tags are none unless a script has chosen a format

public slots:
    void setText(QString const &szTexto);                 // one that an application composes may have tags
    QObject *image();                                     // a copy, the label's; null without a picture
    void setImage(VCImagen *pImage) { setPixmap(PixmapDe(pImage)); }

private:
    void Pon(QString const &szTexto, bool bLlano);

    Qt::TextFormat m_eFormato = Qt::AutoText;             // without regard to m_bLlano
    bool m_bLlano = false;                                // the present text must be plain
};
