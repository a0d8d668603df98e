/*
 * Draws pictures, figures, texts and barcodes into a rectangle through static methods that keep no
 * state between calls. A picture is first scaled as its aspect demands and then placed in the
 * rectangle. Pixmaps take a separate path on screens with a pixel ratio of 2 or more, where they
 * are scaled to device pixels. Images look at the resolution of the painter's device instead: from
 * 192 dpi they are drawn as on paper, with their own pixels. An optional clip only narrows the
 * painter's clip and is taken back at the end.
 */
#include "vcdrawer.h"
#include "textorico.h"
#include "vcbarcode.h"
#include <QAbstractTextDocumentLayout>
#include <QApplication>
#include <QPainter>
#include <QStyle>

namespace {

// Narrows the clip for as long as the object lives. With a null pClip it doesn't save the painter
// at all, so a pen or brush set during its life stays in the painter; with a clip, the destructor
// takes these back too.
class ClipDibujo
{
public:
    ClipDibujo(QPainter *pPainter, QRectF const *pClip) : m_pPainter(pClip ? pPainter : nullptr)
    {
        if (m_pPainter) {
            m_pPainter->save();
            m_pPainter->setClipRect(*pClip, Qt::IntersectClip);
        }
    }
    ~ClipDibujo()
    {
        if (m_pPainter)
            m_pPainter->restore();
    }
    Q_DISABLE_COPY(ClipDibujo)

private:
    QPainter *m_pPainter;
};

// Dibujo is QImage or QPixmap.
template <typename Dibujo>
void EscalaHdpi(Dibujo const &origen, Dibujo &destino, QSize const &size, Qt::AspectRatioMode modo, bool bNoAmpliar)
{
    const qreal dRatio = qGuiApp->devicePixelRatio();
    // Device pixels: a size of 100x50 at ratio 2 gives 200x100. With bNoAmpliar each side is
    // limited on its own, so a source of 150x300 lowers this to 150x100, and modo then decides
    // whether the proportions are kept inside it.
    QSize objetivo(qRound(size.width() * dRatio), qRound(size.height() * dRatio));
    if (bNoAmpliar)
        objetivo = objetivo.boundedTo(origen.size());
    // origen and destino may be the same object. Only then can scaling be left out, if the size is
    // already right; a separate destino still has to receive the picture.
    if (&origen != &destino || origen.size() != objetivo)
        destino = origen.scaled(objetivo, modo, Qt::SmoothTransformation);
    // Without the ratio, Qt would draw the result at 200x100 logical pixels instead of 100x50.
    destino.setDevicePixelRatio(dRatio);
}

// Returns the picture scaled to a rectangle of this size, or unchanged if the aspect doesn't scale it.
template <typename Dibujo>
Dibujo Escala(Dibujo const &dibujo, QSize const &size, EMIAspectoDibujoGeneric aspecto)
{
    switch (aspecto) {
    case EMIAspectoDibujoGeneric::Estirar:
        return dibujo.scaled(size, Qt::IgnoreAspectRatio, Qt::SmoothTransformation);
    case EMIAspectoDibujoGeneric::ProporcionarSinAmpliar:
        // Limiting the rectangle to the picture prevents enlarging. A picture of 400x100 in
        // 200x200 is limited to 200x100 and becomes 200x50; one of 50x20 stays as it is.
        return dibujo.scaled(size.boundedTo(dibujo.size()), Qt::KeepAspectRatio, Qt::SmoothTransformation);
    case EMIAspectoDibujoGeneric::Proporcionar:
        return dibujo.scaled(size, Qt::KeepAspectRatio, Qt::SmoothTransformation);
    // The original sizes and the mosaic keep their pixels; the caller places or repeats them.
    default:
        return dibujo;
    }
}

void ColocaPixmap(QPainter *pPainter, QRect const &rect, EMIAspectoDibujoGeneric aspecto, QPixmap const &pixmap)
{
    // Without a horizontal flag the picture starts at the left, and AlignAbsolute keeps it there
    // in right-to-left layouts too. The other aspects are centered.
    const int nAlineacion = aspecto == EMIAspectoDibujoGeneric::Original ? int(Qt::AlignTop | Qt::AlignAbsolute)
                                                                         : int(Qt::AlignCenter);
    if (aspecto == EMIAspectoDibujoGeneric::Mosaico)
        pPainter->fillRect(rect, QBrush(pixmap));
    else
        QApplication::style()->drawItemPixmap(pPainter, rect, nAlineacion, pixmap);
}

// False for an empty rectangle: Qt would draw the whole picture, as it does for an empty source rectangle.
bool HayDibujo(QRect const &rect, EMIAspectoDibujoGeneric aspecto)
{
    // The comparison depends on the order of the enumeration: aspects with a value above Original
    // draw nothing.
    return !rect.isEmpty() && aspecto <= EMIAspectoDibujoGeneric::Original;
}

// Each tile that is drawn needs space in a PDF file, however small it is. So small tiles are joined into a larger one.
QImage JuntaBaldosas(QImage const &image)
{
    constexpr int nLado = 256;
    // Only whole tiles are joined, so that the pattern continues across the seams: tiles of 20x100
    // give 12 columns and 2 rows, a picture of 240x200. A side longer than 256 counts once. The
    // image must not be null, or this would divide by zero; DrawImage() checks that before.
    const int nColumnas = qMax(1, nLado / image.width()), nFilas = qMax(1, nLado / image.height());
    if (nColumnas * nFilas == 1)
        return image;
    QImage juntas(image.width() * nColumnas, image.height() * nFilas, QImage::Format_ARGB32_Premultiplied);
    juntas.fill(Qt::transparent);
    QPainter painter(&juntas);
    for (int i = 0; i < nColumnas * nFilas; i++)
        painter.drawImage(QRect(QPoint(i % nColumnas * image.width(), i / nColumnas * image.height()), image.size()), image);
    return juntas;
}

// A pixel of the picture covers dPunto dots of the paper, so that it is printed as large as on a screen. The painter gets
// the picture with its own pixels: scaled up to the dots of the paper it would need a hundred times the memory, scaled
// down to those of a screen it would be blurred.
void DibujaEnPapel(QPainter *pPainter, QRect const &rect, EMIAspectoDibujoGeneric aspecto, QImage const &original, qreal dPunto)
{
    using A = EMIAspectoDibujoGeneric;
    const QImage image = aspecto == A::Mosaico ? JuntaBaldosas(original) : original;
    // At 600 dpi dPunto is 6.25, so a picture of 100x40 covers 625x250 dots.
    const QSizeF propio = QSizeF(image.size()) * dPunto;
    QRectF destino(rect.topLeft(), propio);
    // Original and Mosaico keep this first rectangle, at the top left with the picture's own size.
    // ProporcionarSinAmpliar limits the room to that size first: 625x250 dots in a rectangle of
    // 500x500 get 500x250, and in proportion 500x200.
    if (aspecto == A::Estirar)
        destino.setSize(rect.size());
    else if (aspecto == A::Proporcionar || aspecto == A::ProporcionarSinAmpliar)
        destino.setSize(propio.scaled(aspecto == A::Proporcionar ? QSizeF(rect.size()) : propio.boundedTo(rect.size()), Qt::KeepAspectRatio));
    else if (aspecto == A::OriginalCentrado)
        destino.moveCenter(QRectF(rect).center());
    pPainter->save();
    // Cuts off what sticks out: the last tiles of a mosaic and pictures in original size that are
    // larger than the rectangle.
    pPainter->setClipRect(rect, Qt::IntersectClip);
    // One more than fit completely, so that the rest at the edge is covered too: 1000 dots with
    // tiles of 300 need 3 + 1 columns.
    const int nColumnas = aspecto == A::Mosaico ? int(rect.width() / propio.width()) + 1 : 1;
    const int nFilas = aspecto == A::Mosaico ? int(rect.height() / propio.height()) + 1 : 1;
    for (int i = 0; i < nColumnas * nFilas; i++)
        pPainter->drawImage(destino.translated(i % nColumnas * propio.width(), i / nColumnas * propio.height()), image);
    pPainter->restore();
}

} // namespace

void VCDrawer::ScaleImageHdpi(QImage const &origen, QImage &destino, QSize const &size, Qt::AspectRatioMode modo,
                              bool bNoAmpliar)
{
    EscalaHdpi(origen, destino, size, modo, bNoAmpliar);
}

void VCDrawer::ScalePixmapHdpi(QPixmap const &origen, QPixmap &destino, QSize const &size, Qt::AspectRatioMode modo,
                               bool bNoAmpliar)
{
    EscalaHdpi(origen, destino, size, modo, bNoAmpliar);
}

void VCDrawer::ScalePixmapKorlan(QPixmap &pixmap, Qt::AspectRatioMode modo, bool bNoAmpliar)
{
    // Treats the pixmap as made for ratio 2. On such a screen 200x100 becomes 100x50 logical
    // pixels, which again needs 200x100 device pixels, so only the ratio is set and no pixel is
    // lost. At ratio 1 it is really reduced to 100x50.
    const QSize mitad(qRound(pixmap.width() * 0.5), qRound(pixmap.height() * 0.5));
    ScalePixmapHdpi(pixmap, pixmap, mitad, modo, bNoAmpliar);
}

void VCDrawer::DrawText(QPainter *pPainter, QString const &szTexto, QRect const &rect, int nFlags, QRectF const *pClip)
{
    pPainter->save();
    // pClip narrows the clip that the painter has, while rect replaces it. restore() brings back
    // the old one in both cases.
    if (pClip)
        pPainter->setClipRect(*pClip, Qt::IntersectClip);
    else
        pPainter->setClipRect(rect);
    pPainter->drawText(rect, nFlags, szTexto);
    pPainter->restore();
}

void VCDrawer::DrawTextDocument(QPainter *pPainter, QString const &szHtml, QRect const &rect, QRectF const *pClip)
{
    VCDocumentoRico documento;
    // Comes before the text and its width, because the layout measures the fonts with the
    // resolution of this device. Otherwise lines would break for the screen and not for the paper.
    documento.documentLayout()->setPaintDevice(pPainter->device());
    documento.setHtml(szHtml);
    documento.setTextWidth(rect.width());
    // Not drawContents(): it would replace the painter's clip.
    const QRectF visible = pClip ? QRectF(rect) & *pClip : QRectF(rect);
    pPainter->save();
    pPainter->setClipRect(visible, Qt::IntersectClip);
    pPainter->translate(rect.topLeft());
    QAbstractTextDocumentLayout::PaintContext contexto;
    const qreal dRoce = pPainter->device()->logicalDpiY() / 32.0;            // leaves out lines that only touch the clip
    // The layout expects the clip in the coordinates of the document, whose origin is the top left
    // of rect. At 96 dpi it is 3 pixels shorter at top and bottom, so a line that reaches only 2
    // pixels into the visible part is left out instead of showing a sliver.
    contexto.clip = visible.translated(-rect.topLeft()).adjusted(0, dRoce, 0, -dRoce);
    documento.documentLayout()->draw(pPainter, contexto);
    pPainter->restore();
}

void VCDrawer::DrawPixmap(QPainter *pPainter, QRect const &rect, EMIAspectoDibujoGeneric aspecto,
                          QPixmap const &pixmap, QRectF const *pClip)
{
    if (!HayDibujo(rect, aspecto) || pixmap.isNull())
        return;
    const ClipDibujo clip(pPainter, pClip);
    ColocaPixmap(pPainter, rect, aspecto, Escala(pixmap, rect.size(), aspecto));
}

void VCDrawer::DrawPixmapHdpi(QPainter *pPainter, QRect const &rect, EMIAspectoDibujoGeneric aspecto,
                              QPixmap const &pixmap, QRectF const *pClip)
{
    // Below 2 the pixmap is scaled to logical pixels like any other.
    if (qGuiApp->devicePixelRatio() < 2.0) {
        DrawPixmap(pPainter, rect, aspecto, pixmap, pClip);
        return;
    }
    if (!HayDibujo(rect, aspecto) || pixmap.isNull())
        return;
    QPixmap preparado = pixmap;
    switch (aspecto) {
    case EMIAspectoDibujoGeneric::Estirar:
        ScalePixmapHdpi(pixmap, preparado, rect.size(), Qt::IgnoreAspectRatio, false);
        break;
    case EMIAspectoDibujoGeneric::ProporcionarSinAmpliar:
        ScalePixmapHdpi(pixmap, preparado, rect.size(), Qt::KeepAspectRatio, true);
        break;
    case EMIAspectoDibujoGeneric::Proporcionar:
        ScalePixmapHdpi(pixmap, preparado, rect.size(), Qt::KeepAspectRatio, false);
        break;
    default:
        // Nothing is scaled here; the ratio alone makes 200x100 pixels cover 100x50 logical ones
        // at ratio 2. This changes the copy, not the caller's pixmap.
        preparado.setDevicePixelRatio(qGuiApp->devicePixelRatio());
        break;
    }
    const ClipDibujo clip(pPainter, pClip);
    ColocaPixmap(pPainter, rect, aspecto, preparado);
}

void VCDrawer::DrawImage(QPainter *pPainter, QRect const &rect, EMIAspectoDibujoGeneric aspecto, QImage const &image,
                         QRectF const *pClip)
{
    if (!HayDibujo(rect, aspecto) || image.isNull())
        return;
    const ClipDibujo clip(pPainter, pClip);
    // Relative to the 96 dpi of a usual screen: 1 there, 6.25 on a printer with 600 dpi.
    const qreal dPunto = pPainter->device()->logicalDpiX() / 96.0;
    if (dPunto >= 2) {
        DibujaEnPapel(pPainter, rect, aspecto, image, dPunto);
        return;
    }
    if (aspecto == EMIAspectoDibujoGeneric::Mosaico) {
        pPainter->fillRect(rect, QBrush(image));
        return;
    }
    const bool bEscalado = aspecto != EMIAspectoDibujoGeneric::Original
        && aspecto != EMIAspectoDibujoGeneric::OriginalCentrado;
    // For scaled aspects this is the whole rectangle, not the size that the picture gets in
    // proportion. So centering doesn't move it, and the picture starts at the top left.
    QRect destino(rect.topLeft(), bEscalado ? rect.size() : image.size());
    if (aspecto != EMIAspectoDibujoGeneric::Original) {
        destino.moveTo(rect.left() - destino.width() / 2 + rect.width() / 2,
                       rect.top() - destino.height() / 2 + rect.height() / 2);
    }
    // Selects the part of the picture that lies inside rect. A centered picture 300 wide in a
    // rectangle 100 wide at x = 0 starts at -100, so its pixels from 100 to 199 are drawn at 0.
    const QRect visible = destino & rect;
    pPainter->drawImage(visible.topLeft(), Escala(image, rect.size(), aspecto),
                        QRect(visible.topLeft() - destino.topLeft(), visible.size()));
}

void VCDrawer::DrawFigura(QPainter *pPainter, ETipoDeFigura figura, QRect const &rect, QColor const &colorLinea,
                          QColor const &colorFondo, int nLineaSize, QRectF const *pClip)
{
    const ClipDibujo clip(pPainter, pClip);
    pPainter->setBrush(QBrush(colorFondo));
    if (nLineaSize != 0)
        pPainter->setPen(QPen(QBrush(colorLinea), nLineaSize, Qt::SolidLine, Qt::SquareCap, Qt::BevelJoin));
    else
        pPainter->setPen(Qt::NoPen);

    // Thick outlines stay inside the rectangle.
    const int nMitad = nLineaSize / 2;
    // Half of the pen lies on each side of the outline. A thickness of 4 moves each side in by 2,
    // so 100x50 becomes 96x46. With a thickness of 1 the half is 0, but Qt draws the right and
    // bottom lines one pixel beyond the size, so these two sides still move by 1.
    const int nFinal = qAbs(nLineaSize) <= 1 ? 1 : nMitad;
    const QRect interior = rect.adjusted(nMitad, nMitad, -nFinal, -nFinal);
    switch (figura) {
    case ETipoDeFigura::LineaHorizontal: {
        // Lines use rect and not interior: they run over its full width or height, halfway across
        // the other direction.
        const int nY = rect.top() + rect.height() / 2;
        pPainter->drawLine(rect.left(), nY, rect.right(), nY);
        break;
    }
    case ETipoDeFigura::LineaVertical: {
        const int nX = rect.left() + rect.width() / 2;
        pPainter->drawLine(nX, rect.top(), nX, rect.bottom());
        break;
    }
    case ETipoDeFigura::Rectangulo:
        pPainter->drawRect(interior);
        break;
    case ETipoDeFigura::RectanguloRedondeado:
        // The radii are percentages of half the sides: a width of 80 gives a horizontal radius of
        // 10.
        pPainter->drawRoundedRect(interior, 25, 25, Qt::RelativeSize);
        break;
    case ETipoDeFigura::Elipse:
        pPainter->drawEllipse(interior);
        break;
    }
}

void VCDrawer::SetColores(QPainter *pPainter, QPen const &pen, QBrush const &fondo, Qt::BGMode modo, QPen *pPenAnterior,
                          QBrush *pFondoAnterior, Qt::BGMode *pModoAnterior)
{
    // The old values are read before the new ones are set, so a second call with them restores the
    // painter. The pointers must not refer to pen or fondo themselves, which would be overwritten
    // before they are used.
    if (pPenAnterior)
        *pPenAnterior = pPainter->pen();
    if (pFondoAnterior)
        *pFondoAnterior = pPainter->background();
    if (pModoAnterior)
        *pModoAnterior = pPainter->backgroundMode();
    pPainter->setPen(pen);
    pPainter->setBackground(fondo);
    pPainter->setBackgroundMode(modo);
}

void VCDrawer::DrawBarCode(QPainter *pPainter, EMITipoBarCode tipo, int nZoom, QString const &szDato, QRect const &rect,
                           QRectF const *pClip)
{
    const std::unique_ptr<VCBarCode> pBarCode = VCBarCode::Crea(tipo);
    if (!pBarCode)
        return;
    pBarCode->SetDato(szDato);
    // The data can only be checked once it is set. An unknown type or unsuitable data draws
    // nothing, and the caller isn't told.
    if (!pBarCode->IsDatoOK())
        return;
    const ClipDibujo clip(pPainter, pClip);
    pBarCode->Zoom(nZoom);
    pBarCode->Draw(pPainter, rect);
}
