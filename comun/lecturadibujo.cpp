/*
 * Both entry points end in one shared reading step, which looks at the size a picture declares
 * before decoding it and chooses how to reduce it. Data in memory first pass through gzip
 * expansion. A file takes that same path only if it starts with the gzip mark; otherwise the
 * reader opens it by its path.
 */
#include "lecturadibujo.h"
#include <QBuffer>
#include <QFileInfo>
#include <QImageReader>
#include <QPixelFormat>
#include <cmath>
#include <libdeflate.h>
#include <memory>

static constexpr char Gzip[] = "\x1F\x8B";

QByteArray ExpandeSvg(QByteArray const &datos)
{
    constexpr int nMaximo = 64 << 20;
    if (!datos.startsWith(Gzip))
        return datos;
    const std::unique_ptr<libdeflate_decompressor, void (*)(libdeflate_decompressor *)> pExpansor(libdeflate_alloc_decompressor(), libdeflate_free_decompressor);
    // The output buffer can't grow while expanding, so the whole limit is reserved, and longer
    // data make the call fail.
    QByteArray texto(nMaximo, Qt::Uninitialized);
    size_t nLargo = 0;
    if (libdeflate_gzip_decompress(pExpansor.get(), datos.constData(), size_t(datos.size()), texto.data(), size_t(texto.size()), &nLargo) != LIBDEFLATE_SUCCESS)
        return QByteArray();
    return texto.left(int(nLargo));
}

static QImage Lee(QImageReader &lector)
{
    constexpr double dMaximoPuntos = 50e6, dPuntosReducido = 25e6, dMaximoBytes = 300e6;
    lector.setAutoTransform(true);
    const QSize tamano = lector.size();
    const double dPuntos = double(tamano.width()) * tamano.height();
    if (!tamano.isValid() || dPuntos <= dMaximoPuntos)
        return lector.read();
    // 10000 x 8000 is 80 million points: the factor is about 0.559, giving 5590 x 4472.
    const QSize reducido = (QSizeF(tamano) * std::sqrt(dPuntosReducido / dPuntos)).toSize().expandedTo(QSize(1, 1));
    const QByteArray baFormato = lector.format();
    // These formats scale while reading; others are first decoded in full, hence the limit in
    // bytes below.
    if (baFormato == "jpeg" || baFormato.startsWith("svg")) {
        lector.setScaledSize(reducido);
        return lector.read();
    }
    const QImage::Format eFormato = lector.imageFormat();
    const int nBits = eFormato == QImage::Format_Invalid ? 32 : QImage::toPixelFormat(eFormato).bitsPerPixel();
    if (dPuntos * nBits / 8 > dMaximoBytes)
        return QImage();
    // size() is measured before turning but read() returns the turned picture, so a quarter turn
    // swaps the sides.
    const bool bDeLado = lector.transformation() & QImageIOHandler::TransformationRotate90;
    return lector.read().scaled(bDeLado ? reducido.transposed() : reducido);
}

QImage LeeDibujo(QByteArray const &datos, char const *pszFormato)
{
    QBuffer buffer;
    buffer.setData(ExpandeSvg(datos));
    buffer.open(QIODevice::ReadOnly);
    QImageReader lector(&buffer, pszFormato);
    return Lee(lector);
}

QImage LeeFicheroDibujo(QString const &szSenda, char const *pszFormato)
{
    const QFileInfo info(szSenda);
    if (szSenda.isEmpty() || (info.exists() && !info.isFile()))
        return QImage();
    QFile fichero(szSenda);
    if (fichero.open(QIODevice::ReadOnly) && fichero.peek(2) == Gzip)
        return LeeDibujo(fichero.readAll(), pszFormato);
    QImageReader lector(szSenda, pszFormato);                // also finds a file whose suffix is missing in szSenda
    return Lee(lector);
}
