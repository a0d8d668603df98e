#pragma once
#include "imagenawidget.h"
#include <QLabel>

class VLabel : public QLabel
{
    Q_OBJECT
    Q_PROPERTY(QString text READ text WRITE setText)
public:
    using QLabel::QLabel;

    // Shows the text of a record. Tags in it are shown as they are, unless a script has set a text format.
    void SetTextoLlano(QString const &szTexto);

public slots:
    void setText(QString const &szTexto);                 // the text may contain tags
    QObject *image();                                     // a copy, child of the label; null: no picture
    void setImage(VCImagen *pImage) { setPixmap(PixmapDe(pImage)); }

private:
    void Pon(QString const &szTexto, bool bLlano);

    Qt::TextFormat m_eFormato = Qt::AutoText;             // format for texts that needn't be plain
    bool m_bLlano = false;                                // the present text must be shown as plain text
};
