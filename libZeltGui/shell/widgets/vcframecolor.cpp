/*
 * Paints a filled rectangle with a grey border and a text, which runs horizontally, turned upwards
 * or down in a column. The two colours live in the widget's palette under its background and
 * foreground roles, while text, orientation and font are members that paintEvent() reads.
 */
#include "vcframecolor.h"
#include <QPainter>

void VCFrameColor::PonColor(QPalette::ColorRole eRol, QColor const &color)
{
    QPalette paleta = palette();
    paleta.setBrush(eRol, color);
    setPalette(paleta);
}

void VCFrameColor::setColorFondo(QColor const &color)
{
    PonColor(backgroundRole(), color);
}

QColor VCFrameColor::getColorFondo() const
{
    return palette().color(backgroundRole());
}

void VCFrameColor::setColorTexto(QColor const &color)
{
    PonColor(foregroundRole(), color);
}

QColor VCFrameColor::getColorTexto() const
{
    return palette().color(foregroundRole());
}

void VCFrameColor::setTexto(QString const &szTexto, Qt::Orientation eOrientacion)
{
    texto = szTexto;
    orientacion = eOrientacion;
}

// True: a vertical text is written from top to bottom with upright characters, as Chinese is.
static bool VaEnColumna(QString const &szTexto)
{
    // One Han character is enough; an empty text gives false.
    return std::any_of(szTexto.begin(), szTexto.end(), [](QChar c) { return c.script() == QChar::Script_Han; });
}

void VCFrameColor::paintEvent(QPaintEvent *)
{
    QPainter pintor(this);
    pintor.fillRect(rect(), palette().brush(backgroundRole()));
    pintor.setFont(fuente);
    pintor.setPen(getColorTexto());
    const QFontMetrics medidas = pintor.fontMetrics();
    const int nCero = medidas.horizontalAdvance(QLatin1Char('0'));
    const int nAlto = medidas.boundingRect(QLatin1Char('0')).height();
    const int nSitio = orientacion == Qt::Horizontal ? width() : height();
    QString szTexto = texto;
    // Cuts by the width of a zero: 100 pixels with zeros of 8 leave 100 / 8 - 2 = 10 characters
    // before the dots. In a very small space qMax() leaves the dots alone.
    if (medidas.horizontalAdvance(szTexto) > nSitio)
        szTexto = szTexto.left(qMax(0, nSitio / nCero - 2)) + QLatin1String("...");
    pintor.save();
    if (orientacion == Qt::Horizontal) {
        pintor.drawText(nCero / 2, nAlto, szTexto);
    } else if (VaEnColumna(szTexto)) {
        // The average character width is the side of each cell. The division is valid because
        // VaEnColumna() has found at least one character.
        const int nLado = medidas.horizontalAdvance(szTexto) / szTexto.size();
        QRect sitio(0, nCero / 2, width() - 1, nLado);
        for (const QChar c : szTexto) {
            pintor.drawText(sitio, Qt::AlignCenter | Qt::TextDontClip, c);
            sitio.translate(0, nLado);
        }
    } else {
        // After the turn the text runs upwards from this point, which lies on its baseline near
        // the lower left corner.
        pintor.translate(nCero / 2 + nAlto, height() - nCero / 2);
        pintor.rotate(-90);
        pintor.drawText(0, 0, szTexto);
    }
    // Ends the rotation, or the border would be turned too.
    pintor.restore();
    pintor.setPen(Qt::gray);
    pintor.drawRect(0, 0, width() - 2, height() - 2);
}
