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

// Paints pictures, figures, texts and barcodes into rectangles, the same in the designer, in forms and on paper.
// pClip, where given, is intersected with the painter's clip for that drawing alone.
class VCDrawer
{
public:
    virtual ~VCDrawer() = default;

    // The size is logical; the result has the pixels that the screen needs for it.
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
    // As DrawPixmap, but pictures that keep their proportions stand at the top left, where reports have them.
    static void DrawImage(QPainter *pPainter, QRect const &rect, EMIAspectoDibujoGeneric aspecto, QImage const &image,
                          QRectF const *pClip = nullptr);

    // Without a clip the painter keeps the figure's pen and brush.
    static void DrawFigura(QPainter *pPainter, ETipoDeFigura figura, QRect const &rect, QColor const &colorLinea,
                           QColor const &colorFondo, int nLineaSize, QRectF const *pClip = nullptr);
    static void SetColores(QPainter *pPainter, QPen const &pen, QBrush const &fondo, Qt::BGMode modo,
                           QPen *pPenAnterior = nullptr, QBrush *pFondoAnterior = nullptr,
                           Qt::BGMode *pModoAnterior = nullptr);

    static void DrawBarCode(QPainter *pPainter, EMITipoBarCode tipo, int nZoom, QString const &szDato,
                            QRect const &rect, QRectF const *pClip = nullptr);
};
