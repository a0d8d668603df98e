/*
 * Draws a ruler with marks 6 pixels apart and a number at every sixteenth, and lays a rubber band
 * over a marked stretch. The same code serves both directions: positions run along the ruler, and
 * the marks grow from the bottom or right edge towards the opposite one.
 */
#include "vcwidgetregla.h"
#include <QPainter>
#include <QRubberBand>

namespace {
constexpr int nAnchoRegla = 25;
constexpr qreal dPasoMarca = 6.0;                // pixels
// The longest marks depend on the 16 written in DibujaRegla(), so both values must change
// together, or numbers would stand at shorter marks.
constexpr int nMarcasPorNumero = 16;
}

VCWidgetRegla::VCWidgetRegla(Qt::Orientation orientacion, QWidget *pParent) : QWidget(pParent), m_orientacion(orientacion)
{
    if (orientacion == Qt::Horizontal)
        setSizePolicy(QSizePolicy::Preferred, QSizePolicy::Fixed);
    else
        setSizePolicy(QSizePolicy::Fixed, QSizePolicy::Preferred);
}

QSize VCWidgetRegla::sizeHint() const
{
    const QSize size = QWidget::sizeHint();
    return m_orientacion == Qt::Horizontal ? QSize(size.width(), nAnchoRegla) : QSize(nAnchoRegla, size.height());
}

// Only the extent along the ruler is taken from rect; the band fills the whole thickness. The
// first call creates the band, and later calls move it.
void VCWidgetRegla::MarcaRect(QRect const &rect)
{
    if (!m_pBanda)
        m_pBanda = new QRubberBand(QRubberBand::Rectangle, this);
    m_pBanda->setGeometry(m_orientacion == Qt::Horizontal ? QRect(rect.left(), 0, rect.width(), height())
                                                          : QRect(0, rect.top(), width(), rect.height()));
    m_pBanda->show();
}

void VCWidgetRegla::paintEvent(QPaintEvent *)
{
    QPainter painter(this);
    DibujaRegla(painter);
}

void VCWidgetRegla::DibujaRegla(QPainter &painter) const
{
    const bool bHorizontal = m_orientacion == Qt::Horizontal;
    const int nLargo = bHorizontal ? width() : height();
    const qreal dFondo = (bHorizontal ? height() : width()) - 4;
    const int nBorde = (bHorizontal ? height() : width()) - 2;
    const QFontMetrics metrica = painter.fontMetrics();
    const QRect rectCero = metrica.boundingRect(QLatin1Char('0'));
    const int nLineaTexto = rectCero.height() + 2;
    QVector<QLineF> aMarcas;
    for (int i = 0; i * dPasoMarca < nLargo; i++) {
        const qreal dPos = i * dPasoMarca;
        // At a thickness of 25, dFondo is 21 and nBorde is 23: mark 16 runs from 23 to 2, and mark
        // 8 from 23 to 8.3.
        const qreal dMarca = dFondo * (i % 16 == 0 ? 1.0 : i % 8 == 0 ? 0.7 : i % 4 == 0 ? 0.5 : 0.3);
        aMarcas.append(bHorizontal ? QLineF(dPos, nBorde, dPos, nBorde - dMarca) : QLineF(nBorde, dPos, nBorde - dMarca, dPos));
        if (i % nMarcasPorNumero)
            continue;
        const QString szNumero = QString::number(i / nMarcasPorNumero);
        if (bHorizontal) {
            painter.drawText(int(dPos + rectCero.width() / 2.0), nLineaTexto, szNumero);
        } else {
            painter.save();
            // Turned by -90 degrees the text runs upwards, so it starts its own length further
            // down and ends about 2 pixels below the mark.
            painter.translate(nLineaTexto, int(dPos + 2.0 + metrica.horizontalAdvance(szNumero)));
            painter.rotate(-90);
            painter.drawText(0, 0, szNumero);
            painter.restore();
        }
    }
    painter.drawLines(aMarcas);
}
