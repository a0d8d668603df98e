#pragma once
#include <QBuffer>
#include <QImage>
#include <QImageReader>
#include <QPixelFormat>
#include <cmath>

// Pictures from records, files and peers. A few bytes may ask for gigabytes: what has more points than any screen or sheet
// shows is read smaller, or not at all where only the whole can be read.
inline QImage LeeDibujo(QImageReader &lector)
{
    constexpr double dMaximoPuntos = 50e6, dPuntosReducido = 25e6, dMaximoBytes = 300e6;
    const QSize tamano = lector.size();
    const double dPuntos = double(tamano.width()) * tamano.height();
    if (!tamano.isValid() || dPuntos <= dMaximoPuntos)
        return lector.read();
    const QSize reducido = (QSizeF(tamano) * std::sqrt(dPuntosReducido / dPuntos)).toSize().expandedTo(QSize(1, 1));
    const QByteArray baFormato = lector.format();
    if (baFormato == "jpeg" || baFormato.startsWith("svg")) {
        lector.setScaledSize(reducido);
        return lector.read();
    }
    const QImage::Format eFormato = lector.imageFormat();
    const int nBits = eFormato == QImage::Format_Invalid ? 32 : QImage::toPixelFormat(eFormato).bitsPerPixel();
    return dPuntos * nBits / 8 > dMaximoBytes ? QImage() : lector.read().scaled(reducido);
}

inline QImage LeeDibujo(QByteArray const &datos, char const *pszFormato = nullptr)
{
    QBuffer buffer;
    buffer.setData(datos);
    buffer.open(QIODevice::ReadOnly);
    QImageReader lector(&buffer, pszFormato);
    return LeeDibujo(lector);
}
