// Drawing with the mouse.
#include "vcimageeditorcanvas.h"
#include "shell/vccursor.h"
#include "vcimageeditordeshacer.h"
#include <QMouseEvent>
#include <QPainter>
#include <QRubberBand>
#include <QScrollArea>

using Trazo = VCImageEditorOperacion::EOperacionImagen;

// Indexed by EHerramienta, so the rows must keep the order of that enum. The picker and the
// magnifier have eNinguna, because mousePressEvent() handles them before it starts a stroke.
static constexpr struct {
    int nCursor;
    Trazo eTrazo;
} aHerramientasCanvas[VCImageEditorCanvas::NumeroHerramientas] = {
    {VCCursor::eLapiz, Trazo::eLapiz},  {Qt::CrossCursor, Trazo::ePincel},     {VCCursor::eVaso, Trazo::eRellenar},
    {Qt::CrossCursor, Trazo::eGoma},    {Qt::ArrowCursor, Trazo::eNinguna},    {Qt::CrossCursor, Trazo::eRectangulo},
    {Qt::CrossCursor, Trazo::eNinguna},
};

static bool EsHerramienta(int n) { return n >= 0 && n < VCImageEditorCanvas::NumeroHerramientas; }

// Returns the smallest rectangle that contains both points.
static QRect RectEntre(QPoint const &a, QPoint const &b) { return QRect(a, a) | QRect(b, b); }

// Relies on RGB32, ARGB32 and ARGB32_Premultiplied being consecutive in QImage::Format.
static bool EsDe32Bits(QImage const &imagen)
{
    return imagen.format() >= QImage::Format_RGB32 && imagen.format() <= QImage::Format_ARGB32_Premultiplied;
}

void VCImageEditorCanvas::changeToTool(int nTool)
{
    // Choosing the picker twice must not store the picker as the previous tool, or releasing the
    // mouse would select it again.
    if (nTool == eCuentagotas && m_nHerramienta != eCuentagotas)
        m_nHerramientaAnterior = m_nHerramienta;
    m_nHerramienta = nTool;
    if (m_bSoloLectura)
        unsetCursor();
    else
        setCursor(*VCCursor(EsHerramienta(nTool) ? aHerramientasCanvas[nTool].nCursor : Qt::ArrowCursor).m_pCursor);
    emit toolChanged(nTool);
}

// Uses buttons(), the buttons held down, because button() is empty in move events. If both are
// down, the right one wins.
QColor VCImageEditorCanvas::ColorBoton(QMouseEvent const *pEvento) const
{
    return pEvento->buttons() & Qt::RightButton ? m_color2 : m_color1;
}

// --- The mouse -----------------------------------------------------------------------------------------------------------

void VCImageEditorCanvas::mousePressEvent(QMouseEvent *pEvento)
{
    // Ignores a second button during a stroke: with the left one held, pressing the right one
    // gives buttons() two flags and button() one. If a stroke is still pending but the new button
    // is the sole one down, a new stroke starts and closes the old one.
    const bool bOtroBoton = m_pDeshacer->GetPendiente() != Trazo::eNinguna && pEvento->buttons() != pEvento->button();
    if (m_bSoloLectura || bOtroBoton || !EsHerramienta(m_nHerramienta))
        return;
    if (m_nHerramienta == eCuentagotas)
        return TomaColor(pEvento);
    if (m_nHerramienta == eLupa)
        return UsaLupa(pEvento);
    // Checks both colours, since the eraser paints with m_color2 whichever button is down. A
    // colour missing from the palette would be painted as entry 0.
    if (!AdmiteColor(m_color1) || !AdmiteColor(m_color2))
        return;
    EmpiezaTrazo(aHerramientasCanvas[m_nHerramienta].eTrazo);
    // Set before SigueTrazo(), so that the first segment has equal ends and a plain click leaves a
    // point.
    m_ultimo = pEvento->pos();
    if (m_nHerramienta == eRellenar)
        SetImageArea(GetPosSinZoom(m_ultimo), ColorBoton(pEvento));
    else
        SigueTrazo(pEvento);
}

void VCImageEditorCanvas::mouseMoveEvent(QMouseEvent *pEvento)
{
    SigueTrazo(pEvento);
}

void VCImageEditorCanvas::mouseReleaseEvent(QMouseEvent *pEvento)
{
    m_pBanda->hide();
    // The rectangle is painted on release; until then there is just the rubber band, whose
    // geometry survives hide(). button() is used because buttons() no longer contains the released
    // one.
    if (m_pDeshacer->GetPendiente() == Trazo::eRectangulo && pEvento->button() & (Qt::LeftButton | Qt::RightButton))
        SetImageRect(GetRectSinZoom(m_pBanda->geometry()), pEvento->button() == Qt::LeftButton ? m_color1 : m_color2);
    // Follows the painting, so that the squares saved for the rectangle become part of the step.
    m_pDeshacer->EndAddOperacionDeshacer();
    if (m_nHerramienta == eCuentagotas && !m_bSoloLectura)
        changeToTool(m_nHerramientaAnterior);
}

// --- Strokes -------------------------------------------------------------------------------------------------------------

void VCImageEditorCanvas::EmpiezaTrazo(Trazo eOperacion)
{
    m_pDeshacer->BeginAddOperacionDeshacer(eOperacion);
    // Converting here, before the first square is saved, gives the saved squares the format in
    // which the stroke is painted.
    if (!TienePaleta() && !EsDe32Bits(GetImagen()->GetImage()))
        GetImagen()->GetImageForPainter();
}

// Goes by the pending operation, not by the selected tool, and does nothing without one. A fill is
// complete after the press, so moving doesn't continue it.
void VCImageEditorCanvas::SigueTrazo(QMouseEvent const *pEvento)
{
    const Trazo eTrazo = m_pDeshacer->GetPendiente();
    if (eTrazo == Trazo::eRectangulo) {
        // m_ultimo stays at the first corner here, whereas the other strokes move it on with each
        // segment.
        m_pBanda->setGeometry(RectEntre(m_ultimo, pEvento->pos()));
        m_pBanda->show();
    } else if (eTrazo != Trazo::eNinguna && eTrazo != Trazo::eRellenar) {
        const QPoint desde = GetPosSinZoom(m_ultimo), hasta = GetPosSinZoom(pEvento->pos());
        // The pencil ignores the chosen shape and uses a default pen, one pixel wide.
        QPen pen = eTrazo == Trazo::eLapiz ? QPen() : m_pen;
        pen.setColor(eTrazo == Trazo::eGoma ? m_color2 : ColorBoton(pEvento));
        Pinta(RectEntre(desde, hasta), pen, [&](QPainter &painter) {
            // Small movements often stay inside one picture pixel: at zoom 8, x = 17 and x = 22
            // both give 2.
            desde == hasta ? painter.drawPoint(hasta) : painter.drawLine(desde, hasta);
        });
        m_ultimo = pEvento->pos();
    }
}

void VCImageEditorCanvas::SetImageRect(QRect const &rect, QColor const &color)
{
    QPen pen = m_pen;
    pen.setColor(color);
    Pinta(rect, pen, [&rect](QPainter &painter) {
        // drawRect() covers one pixel more than the given size, so a 10 x 6 rectangle is drawn as
        // 9 x 5. One of 1 x 1 would shrink to nothing and is drawn as a point.
        rect.size() == QSize(1, 1) ? painter.drawPoint(rect.topLeft()) : painter.drawRect(rect.adjusted(0, 0, -1, -1));
    });
}

// Returns the value that QImage::setPixel() needs for a colour.
static uint GetValorDePixel(QImage const &imagen, QColor const &color)
{
    // With a palette the value is an index; a colour that isn't found gives 0 instead of -1.
    if (imagen.depth() <= 8)
        return uint(qMax(0, imagen.colorTable().indexOf(color.rgba())));
    // setPixel() stores the value as it is, so it must be premultiplied already: 0x80FF0000
    // becomes 0x80800000.
    if (imagen.format() == QImage::Format_ARGB32_Premultiplied)
        return qPremultiply(color.rgba());
    return imagen.hasAlphaChannel() ? color.rgba() : color.rgb();
}

// Replaces the pixels that pinta() draws by the pen's colour. rect contains the points through which the pen passes.
// pinta() only draws a stencil: QPainter can't write palette indexes, and it rounds translucent colours.
void VCImageEditorCanvas::Pinta(QRect const &rect, QPen pen, std::function<void(QPainter &)> const &pinta)
{
    QImage &imagen = GetImagen()->GetImage();
    // A thick pen reaches beyond its path. The margin is the full width, more than the half
    // needed: width 5 at x = 10 gives columns 5 to 15.
    const int nBorde = pen.width() > 1 ? pen.width() : 0;
    const QRect tocado = rect.adjusted(-nBorde, -nBorde, nBorde, nBorde) & imagen.rect();
    if (tocado.isEmpty())
        return;
    // Taken before the pen turns black for the stencil.
    const uint nValor = GetValorDePixel(imagen, pen.color());
    QImage plantilla(tocado.size(), QImage::Format_Alpha8);
    // A new QImage has undefined contents.
    plantilla.fill(0);
    QPainter painter(&plantilla);
    pen.setColor(Qt::black);
    painter.setPen(pen);
    // Lets pinta() use picture coordinates although the stencil covers just the touched part.
    painter.translate(-tocado.topLeft());
    pinta(painter);
    painter.end();

    // Has to save the old pixels before the loop overwrites them.
    m_pDeshacer->CalculaRectanguloDeshacer(tocado);
    for (int y = 0; y < tocado.height(); y++) {
        uchar const *pFila = plantilla.constScanLine(y);
        for (int x = 0; x < tocado.width(); x++) {
            if (pFila[x])
                imagen.setPixel(tocado.x() + x, tocado.y() + y, nValor);
        }
    }
    update({tocado.topLeft() * m_nZoom, tocado.size() * m_nZoom});
}

// --- Filling -------------------------------------------------------------------------------------------------------------

// Flood fill: calls rellena for each run of pixels that are "igual" and connected with semilla by their sides. After
// that, igual must be false for these pixels.
template <typename Igual, typename Rellena>
static void Inunda(QSize const &size, QPoint const &semilla, Igual igual, Rellena rellena)
{
    // Holds one starting point for each run still to be visited. An explicit stack avoids deep
    // recursion on large areas.
    std::vector<QPoint> pendientes {semilla};
    while (!pendientes.empty()) {
        const int y = pendientes.back().y();
        int nDesde = pendientes.back().x(), nHasta = nDesde;
        pendientes.pop_back();
        // Another run may have filled this point since it was added.
        if (!igual(nDesde, y))
            continue;
        while (nDesde > 0 && igual(nDesde - 1, y))
            nDesde--;
        while (nHasta + 1 < size.width() && igual(nHasta + 1, y))
            nHasta++;
        rellena(nDesde, nHasta, y);
        for (const int nVecina : {y - 1, y + 1}) {
            bool bEnTramo = false;
            for (int x = nDesde; x <= nHasta && nVecina >= 0 && nVecina < size.height(); x++) {
                // Adds just the first pixel of each matching stretch, where the previous pixel
                // didn't match and this one does. For match, match, no, match the points are x = 0
                // and x = 3; the widening above finds the rest, also beyond the current run.
                if (!std::exchange(bEnTramo, igual(x, nVecina)) && bEnTramo)
                    pendientes.emplace_back(x, nVecina);
            }
        }
    }
}

void VCImageEditorCanvas::SetImageArea(QPoint const &pos, QColor const &color)
{
    QImage &imagen = GetImagen()->GetImage();
    const uint nValor = GetValorDePixel(imagen, color);
    // If the point has the new colour already, igual would stay true after filling and the loop
    // wouldn't end. With a palette, colours are compared instead of indexes, so two equal entries
    // count as the same.
    if (!imagen.valid(pos) || imagen.pixel(pos) == (EsDe32Bits(imagen) ? nValor : imagen.color(int(nValor))))
        return;
    const QRgb nViejo = imagen.pixel(pos);
    const auto guarda = [this](int nDesde, int nHasta, int y) {
        m_pDeshacer->CalculaRectanguloDeshacer({QPoint(nDesde, y), QPoint(nHasta, y)});
    };
    if (EsDe32Bits(imagen)) {                            // writes the pixels directly, as photos are large
        // The top byte of an RGB32 pixel is undefined, whereas pixel() returns it as 0xff. Setting
        // it makes the raw value comparable with nViejo.
        const QRgb nOpaco = imagen.hasAlphaChannel() ? 0 : 0xff000000;
        const auto fila = [pBytes = imagen.bits(), nBytes = qsizetype(imagen.bytesPerLine())](int y) {
            return reinterpret_cast<QRgb *>(pBytes + y * nBytes);
        };
        Inunda(imagen.size(), pos, [=](int x, int y) { return (fila(y)[x] | nOpaco) == nViejo; }, [&](int nDesde, int nHasta, int y) {
            // Saves the run before it is overwritten.
            guarda(nDesde, nHasta, y);
            std::fill(fila(y) + nDesde, fila(y) + nHasta + 1, nValor);
        });
    } else {
        Inunda(imagen.size(), pos, [&](int x, int y) { return imagen.pixel(x, y) == nViejo; }, [&](int nDesde, int nHasta, int y) {
            guarda(nDesde, nHasta, y);
            for (int x = nDesde; x <= nHasta; x++)
                imagen.setPixel(x, y, nValor);
        });
    }
    update();
}

// --- Picker and magnifier ------------------------------------------------------------------------------------------------

void VCImageEditorCanvas::TomaColor(QMouseEvent const *pEvento)
{
    QImage const &imagen = GetImagen()->GetImage();
    const QPoint pos = GetPosSinZoom(pEvento->pos());
    if (!imagen.valid(pos) || !(pEvento->button() & (Qt::LeftButton | Qt::RightButton)))
        return;
    // Going through rgba() reduces the colour to 8 bits per channel, the precision of the palette
    // and of the drawing.
    const QColor color = QColor::fromRgba(imagen.pixelColor(pos).rgba());
    if (!AdmiteColor(color))
        return;
    // The colour is assigned before the signal goes out, so receivers already find it in the
    // canvas.
    if (pEvento->button() == Qt::LeftButton)
        emit colorDraw1Changed(m_color1 = color);
    else
        emit colorDraw2Changed(m_color2 = color);
}

void VCImageEditorCanvas::UsaLupa(QMouseEvent const *pEvento)
{
    // Calculated with the old zoom, to find the same picture point again afterwards.
    const QPoint pos = GetPosSinZoom(pEvento->pos());
    if (pEvento->button() == Qt::LeftButton && (m_nZoomMaximo < 0 || m_nZoom < m_nZoomMaximo))
        setZoomFactor(m_nZoom + 1);
    else if (pEvento->button() == Qt::RightButton)
        setZoomFactor(m_nZoom - 1);
    // Margins of half the area bring the clicked point to the centre as far as the scroll range
    // allows. A click at 200 with zoom 2 is pixel 100, which lies at 300 with zoom 3.
    m_pArea->ensureVisible(pos.x() * m_nZoom, pos.y() * m_nZoom, m_pArea->width() / 2, m_pArea->height() / 2);
    emit zoomChanged(m_nZoom);
}
