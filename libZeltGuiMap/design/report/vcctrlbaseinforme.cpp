/*
 * Paints the controls of a report in the designer and carries their geometry between map objects
 * and pixels. The widget reads type, colours, font and content from the map object at paint time,
 * so a change there needs just a repaint. VCCtrlBaseInforme works in both directions: its setters
 * write pixel values to the map object, and MapControlToWidget brings the stored rectangle back to
 * the widget.
 */
#include "vcctrlbaseinforme.h"
#include "catalogue/reglas.h"
#include "catalogue/reports/controlinforme.h"
#include "graphics/vcdrawer.h"
#include "model/values/vccolor.h"
#include "model/values/vcfont.h"
#include "model/values/vcimagen.h"
#include <QIcon>
#include <QPainter>

// Sample data for each EMITipoBarCode.
static constexpr char const *_aszBarCodeEjemplos[] = {
    "9788425314537", "84160652", "042284694728", "EJEMPLO DE CODE 39", "Ejemplo de Ext Code 39", "26325347", "31117013206375",
    "AEJEMPLO DE CODE 128 CON START A", "12-123413"};

QString VCCtrlInformeWidget::GetTextoControl() const
{
    // Rich text keeps its formula in another property than the remaining types, so the type
    // decides which getter is called.
    const bool bEnriquecido = GetTipoControlInforme(m_pControl) == EMITipoControlInforme::TextoEnriquecido;
    QString szTexto;
    VCFormula::CambiaIdCajaPorNombreCaja((bEnriquecido ? GetCampoObjetoTextoControlInforme : GetContenidoControlInforme)(m_pControl).GetFormula(),
                                         szTexto);
    // A control without a formula shows its name instead, so it doesn't look empty on the section.
    return szTexto.isEmpty() ? m_pControl->GetNombre() : szTexto;
}

void VCCtrlInformeWidget::paintEvent(QPaintEvent *)
{
    using K = EMITipoControlInforme;
    VCMapObjeto const *p = m_pControl;
    // The code below, GetTextoControl and PintaIconoEIdentificador use the object without testing
    // it again, so this check must stay first.
    if (!p)
        return;
    QPainter painter(this);
    const QColor tinta = GetColorForegroundControlInforme(p).getColor(QPalette::Active);
    const QColor fondo = GetColorBackgroundControlInforme(p).getColor(QPalette::Active);
    // Shared by the text and bar code cases. Figures don't need it, because DrawFigura takes both
    // colours as arguments.
    const auto ponColores = [&] {
        VCDrawer::SetColores(&painter, tinta, fondo, GetFondoOpacoControlInforme(p) ? Qt::OpaqueMode : Qt::TransparentMode);
    };
    switch (GetTipoControlInforme(p)) {
    case K::Texto:
        painter.setFont(GetFuenteControlInforme(p).getFont());
        ponColores();
        return VCDrawer::DrawText(&painter, GetTextoControl(), rect(), GetAlineamientoQtControlInforme(p));
    case K::TextoEnriquecido:
        ponColores();
        return VCDrawer::DrawTextDocument(&painter, GetTextoControl(), rect());
    case K::Figura:
        return VCDrawer::DrawFigura(&painter, GetTipoDeFiguraControlInforme(p), rect(), tinta, fondo, GetLineaSizeControlInforme(p));
    case K::CodigoDeBarras: {
        const EMITipoBarCode eTipo = GetTipoBarCodeControlInforme(p);
        // The cast turns a negative type into a huge number, so one test covers both ends of the
        // table: with nine samples, 0 to 8 pass, while 9 and -1 go on to the icon and identifier.
        if (size_t(eTipo) >= std::size(_aszBarCodeEjemplos))
            break;
        ponColores();
        return VCDrawer::DrawBarCode(&painter, eTipo, GetZoomControlInforme(p), _aszBarCodeEjemplos[int(eTipo)], rect());
    }
    case K::DibujoEstatico:
        // Without an image to draw, the control shows its icon and identifier, so it can still be
        // found on the section.
        if (VCImagen const *pImagen = GetImagenDibujoControlInforme(p); pImagen && !pImagen->GetImage().isNull())
            return VCDrawer::DrawImage(&painter, rect(), GetAspectoDibujoControlInforme(p), pImagen->GetImage());
        break;
    default:
        break;
    }
    PintaIconoEIdentificador(painter);
}

void VCCtrlInformeWidget::PintaIconoEIdentificador(QPainter &painter) const
{
    constexpr int nLadoIcono = 16;
    QString szIcono;
    GetMimeSourceIcosTipoControlInforme(GetTipoControlInforme(m_pControl), szIcono);
    const QString szID = m_pControl->GetIdentificador().GetTexto();
    // The centred rectangle is measured first, so that icon and text can be placed around its left
    // edge. If that edge is at 40, the icon covers 32 to 47 and the text starts at 53, which
    // leaves a gap of 5 pixels.
    const QRect texto = painter.boundingRect(rect(), Qt::AlignCenter, szID);
    painter.drawText(texto.translated(nLadoIcono / 2 + 5, 0), Qt::AlignCenter, szID);
    QIcon(szIcono).paint(&painter, QRect(texto.left() - nLadoIcono / 2, 0, nLadoIcono, height()));
}

// --- Geometry ----------------------------------------------------------------------------------------------------------

void VCCtrlBaseInforme::MapControlToWidget()
{
    m_pWidget->setGeometry(GetRectPixelsControlInforme(m_pMapObjeto, PixelsPorPulgadaDiseno));
    // Setting an unchanged geometry doesn't repaint, but the text or colours may have changed, so
    // the update is requested explicitly.
    m_pWidget->update();
}

// The four setters change the map object and leave the widget alone; it follows when
// MapControlToWidget runs. At 96 pixels per inch, 48 pixels stand for half an inch.
void VCCtrlBaseInforme::SetX(int x) { SetXPixelsControlInforme(m_pMapObjeto, x, PixelsPorPulgadaDiseno); }
void VCCtrlBaseInforme::SetY(int y) { SetYPixelsControlInforme(m_pMapObjeto, y, PixelsPorPulgadaDiseno); }
void VCCtrlBaseInforme::SetAncho(int nAncho) { SetAnchoPixelsControlInforme(m_pMapObjeto, nAncho, PixelsPorPulgadaDiseno); }
void VCCtrlBaseInforme::SetAlto(int nAlto) { SetAltoPixelsControlInforme(m_pMapObjeto, nAlto, PixelsPorPulgadaDiseno); }

QSize VCCtrlBaseInforme::GetSizeContenido(VCFormula const &contenido) const
{
    const QFontMetrics medidas(GetFuenteControlInforme(m_pMapObjeto).getFont());
    // Estimates the width from the length of the result, not of the formula: 10 characters with a
    // zero 7 pixels wide give 70.
    if (!contenido.IsEmpty())
        return QSize(medidas.horizontalAdvance(QLatin1Char('0')) * contenido.GetLenResultado(GetTablaAsociada(m_pMapObjeto)), medidas.height());
    const QString szNombre = m_pMapObjeto->GetNombres().GetLongestString();
    return szNombre.isEmpty() ? QSize(-1, -1) : medidas.size(Qt::TextSingleLine, szNombre);
}

QSize VCCtrlBaseInforme::GetSizeHint() const
{
    using K = EMITipoControlInforme;
    VCImagen const *pImagen = GetImagenDibujoControlInforme(m_pMapObjeto);
    // Starts invalid, and stays so for a subreport or a missing image; the last line then falls
    // back to the hint of the base class.
    QSize size;
    switch (GetTipoControlInforme(m_pMapObjeto)) {
    case K::Texto: size = GetSizeContenido(GetContenidoControlInforme(m_pMapObjeto)); break;
    case K::TextoEnriquecido: return GetSizeContenido(GetCampoObjetoTextoControlInforme(m_pMapObjeto)) + QSize(4, 4);
    case K::DibujoEstatico:
    case K::CampoObjetoDibujo: size = pImagen && !pImagen->GetImage().isNull() ? pImagen->GetImage().size() : QSize(); break;
    case K::Figura: return QSize(192, 192);
    case K::CodigoDeBarras: return QSize(192, 96);
    case K::SecuenciaDeEscape: return QSize(19, 9);
    case K::SubInforme: break;
    }
    return size.isValid() ? size : VCCtrlBase::GetSizeHint();
}
