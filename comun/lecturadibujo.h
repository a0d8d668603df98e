#pragma once
#include <QBuffer>
#include <QImage>
#include <QImageReader>
#include <cmath>

// Pictures from records, files and peers. A few bytes may ask for gigabytes: what has more points than any screen or sheet
// shows is read smaller.
inline QImage LeeDibujo(QImageReader &lector)
{
    constexpr double dMaximoPuntos = 50e6;
    const QSize tamano = lector.size();
    const double dPuntos = double(tamano.width()) * tamano.height();
    if (tamano.isValid() && dPuntos > dMaximoPuntos)
        lector.setScaledSize((QSizeF(tamano) * std::sqrt(dMaximoPuntos / dPuntos)).toSize().expandedTo(QSize(1, 1)));
    return lector.read();
}

inline QImage LeeDibujo(QByteArray const &datos, char const *pszFormato = nullptr)
{
    QBuffer buffer;
    buffer.setData(datos);
    buffer.open(QIODevice::ReadOnly);
    QImageReader lector(&buffer, pszFormato);
    return LeeDibujo(lector);
}
