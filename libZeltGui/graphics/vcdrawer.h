#pragma once
#include "dibujo.h"
#include <QtCore/qnamespace.h>

class QBrush;
class QColor;
class QImage;
class QPainter;
class QPen;
class QPixmap;
class QRect;
class QRectF;
class QSize;
class QString;

// Paints pictures, figures, texts and barcodes into rectangles, in the same way in the designer, in forms and on paper. If
// pClip is given, it is intersected with the painter's clip for this drawing only.
class VCDrawer
{
public:
    virtual ~VCDrawer() = default;

    // size is in logical pixels. The result has the device pixels that the screen needs for it.
    static void ScaleImageHdpi(QImage const &origen, QImage &destino, QSize const &size, Qt::AspectRatioMode modo,
                               bool bNoAmpliar);
    static void ScalePixmapHdpi(QPixmap const &origen, QPixmap &destino, QSize const &size, Qt::AspectRatioMode modo,
                                bool bNoAmpliar);
    static void ScalePixmapKorlan(QPixmap &pixmap, Qt::AspectRatioMode modo, bool bNoAmpliar);  // to half its size

    static void DrawText(QPainter *pPainter, QString const &szTexto, QRect const &rect, int nFlags,
                         QRectF const *pClip = nullptr);
    static void DrawTextDocument(QPainter *pPainter, QString const &szHtml, QRect const &rect,
                                 QRectF const *pClip = nullptr);

    static void DrawPixmap(QPainter *pPainter, QRect const &rect, EMIAspectoDibujoGeneric aspecto,
                           QPixmap const &pixmap, QRectF const *pClip = nullptr);
    static void DrawPixmapHdpi(QPainter *pPainter, QRect const &rect, EMIAspectoDibujoGeneric aspecto,
                               QPixmap const &pixmap, QRectF const *pClip = nullptr);
    // Like DrawPixmap(), but a picture that is scaled in proportion is aligned to the top left, as reports need it.
    static void DrawImage(QPainter *pPainter, QRect const &rect, EMIAspectoDibujoGeneric aspecto, QImage const &image,
                          QRectF const *pClip = nullptr);

    // Leaves the figure's pen and brush in the painter if pClip is null.
    static void DrawFigura(QPainter *pPainter, ETipoDeFigura figura, QRect const &rect, QColor const &colorLinea,
                           QColor const &colorFondo, int nLineaSize, QRectF const *pClip = nullptr);
    static void SetColores(QPainter *pPainter, QPen const &pen, QBrush const &fondo, Qt::BGMode modo,
                           QPen *pPenAnterior = nullptr, QBrush *pFondoAnterior = nullptr,
                           Qt::BGMode *pModoAnterior = nullptr);

    static void DrawBarCode(QPainter *pPainter, EMITipoBarCode tipo, int nZoom, QString const &szDato,
                            QRect const &rect, QRectF const *pClip = nullptr);
};
