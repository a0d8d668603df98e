/*
 * Breaks a text into lines for a given width and paints a range of them. The constructor does the
 * whole layout through Compone, which records the tops of the lines in m_topes, and may change the
 * text and lay it out again if it doesn't fit. GetUltimaQueCabe and GetAlto then tell which lines
 * fit into a height, and Dibuja paints them.
 */
#include "textoinforme.h"
#include "cifras.h"
#include <QPainter>
#include <QtMath>

VCTextoInforme::VCTextoInforme(QString const &szTexto, QFont const &font, QPaintDevice *pDevice, int nAlineamiento, int nAncho, int nAlto)
    : m_texto(szTexto, FuenteDeCifras(font, szTexto), pDevice)
    , m_nAlineamiento(nAlineamiento)
    , m_bCifras(SonCifras(szTexto, nAlineamiento & Qt::TextWordWrap))
{
    const bool bVarias = nAlineamiento & Qt::TextWordWrap;
    m_texto.setCacheEnabled(true);                        // otherwise painting would lay out each line again
    if (szTexto.contains(QLatin1Char('\n')) || szTexto.contains(QLatin1Char('\r')) || szTexto.contains(QLatin1Char('\t'))) {
        QString szLineas = szTexto;
        // \r\n is replaced first, so that no carriage return stays before the break. QTextLayout
        // needs a line separator to begin a new line; in a single line the break becomes a space.
        szLineas.replace(QLatin1String("\r\n"), QLatin1String("\n")).replace(QLatin1Char('\t'), QLatin1String("    "));
        m_texto.setText(szLineas.replace(QLatin1Char('\n'), bVarias ? QChar(QChar::LineSeparator) : QChar(QLatin1Char(' '))));
    }
    Compone(bVarias, nAncho);
    // Without spaces, an amount on several lines has been broken inside itself.
    const bool bPartida = m_bCifras && bVarias && GetNumeroLineas() > 1 && !szTexto.contains(QLatin1Char(' '));
    if (bVarias && !bPartida) {
        if (GetAlto(0, GetNumeroLineas() - 1) > nAlto)
            QuitaNumerosPartidos(true, nAncho, pDevice);
        return;
    }
    if (bPartida) {                                       // the second line of an amount might not be visible
        m_nAlineamiento &= ~Qt::TextWordWrap;
        Compone(false, nAncho);
    }
    constexpr int MenorAncho = 4;                         // digits are narrowed to a quarter of their width at most
    // With nAncho 100, an amount 400 wide is still narrowed by Dibuja, but from 401 on SinCifras
    // changes the text.
    if (m_bCifras && m_texto.lineAt(0).naturalTextWidth() > MenorAncho * nAncho) {
        m_texto.setText(SinCifras(m_texto.text()));
        m_bCifras = !TienePalabras(szTexto);
        Compone(false, nAncho);
    }
    // Right-aligned texts are left out because Dibuja narrows them instead of cutting them.
    if (!m_bCifras && !(m_nAlineamiento & Qt::AlignRight) && m_texto.lineAt(0).naturalTextWidth() > nAncho)
        QuitaNumerosPartidos(false, nAncho, pDevice);
}

void VCTextoInforme::QuitaNumerosPartidos(bool bVarias, int nAncho, QPaintDevice *pDevice)
{
    const QFontMetricsF metrica(m_texto.font(), pDevice);
    // Measures with the font and device of the layout, so that the widths agree. The new text
    // needs new lines, hence Compone.
    m_texto.setText(SinNumerosPartidos(m_texto.text(), bVarias, [&](QString const &sz) { return metrica.horizontalAdvance(sz) <= nAncho; }));
    Compone(bVarias, nAncho);
}

void VCTextoInforme::Compone(bool bVarias, int nAncho)
{
    // A single line is laid out at the left, because Dibuja aligns it by its natural width.
    QTextOption opcion(bVarias ? Qt::Alignment(m_nAlineamiento & Qt::AlignHorizontal_Mask) : Qt::AlignLeft);
    opcion.setWrapMode(bVarias ? QTextOption::WrapAtWordBoundaryOrAnywhere : QTextOption::NoWrap);
    m_texto.setTextOption(opcion);
    m_topes.clear();
    m_texto.beginLayout();
    qreal dY = 0;
    for (QTextLine linea = m_texto.createLine(); linea.isValid(); linea = m_texto.createLine()) {
        linea.setLineWidth(bVarias ? nAncho : 0x1000000);
        linea.setPosition({0, dY});
        m_topes.push_back(dY);
        dY = qCeil(dY + linea.height() + linea.leading());
    }
    m_texto.endLayout();
    m_topes.push_back(dY);
}

int VCTextoInforme::GetAlto(int nPrimera, int nUltima) const
{
    return nUltima < nPrimera ? 0 : qCeil(m_topes[size_t(nUltima)] + m_texto.lineAt(nUltima).height() - m_topes[size_t(nPrimera)]);
}

int VCTextoInforme::GetUltimaQueCabe(int nPrimera, int nAlto) const
{
    // If not even the first line fits, the result is nPrimera - 1, an empty range.
    int nUltima = nPrimera - 1;
    while (nUltima + 1 < GetNumeroLineas() && GetAlto(nPrimera, nUltima + 1) <= nAlto)
        nUltima++;
    return nUltima;
}

void VCTextoInforme::Dibuja(QPainter *pPainter, QRect const &rect, int nPrimera, int nUltima) const
{
    if (nUltima < 0 || nUltima >= GetNumeroLineas())
        nUltima = GetNumeroLineas() - 1;
    if (nUltima < nPrimera)
        return;
    const int nAlto = GetAlto(nPrimera, nUltima);
    qreal dY = rect.top();
    if (m_nAlineamiento & Qt::AlignBottom)
        dY += rect.height() - nAlto;
    else if (m_nAlineamiento & Qt::AlignVCenter)
        dY += (rect.height() - nAlto) / 2;
    const bool bVarias = m_nAlineamiento & Qt::TextWordWrap;
    const qreal dAncho = bVarias ? 0 : m_texto.lineAt(nPrimera).naturalTextWidth();
    // bEstrecha implies bRecorta, so the restore() at the end also undoes the scaling.
    const bool bEstrecha = dAncho > rect.width() && (m_bCifras || m_nAlineamiento & Qt::AlignRight);
    const bool bRecorta = nAlto > rect.height() || dAncho > rect.width();    // clipping every text would double the file
    if (bRecorta) {
        pPainter->save();
        pPainter->setClipRect(rect, Qt::IntersectClip);
    }
    qreal dX = rect.left();
    // Amounts and right-aligned texts are narrowed, not cut: without its first digits an amount would be another one.
    if (bEstrecha) {
        // Moves the origin to the left edge first, as scaling would shift it otherwise. A text 160
        // wide in 100 is scaled by 0.625.
        pPainter->translate(dX, 0);
        pPainter->scale(rect.width() / dAncho, 1);
        dX = 0;
    } else if (!bVarias && (m_nAlineamiento & Qt::AlignRight)) {
        dX += rect.width() - dAncho;
    } else if (!bVarias && (m_nAlineamiento & Qt::AlignHCenter)) {
        dX += qMax<qreal>(0, rect.width() - dAncho) / 2;  // a text that is too wide is only cut at its end
    }
    // Lines keep their position in the whole text. Without subtracting the top of nPrimera, a
    // continued part would start too low.
    const QPointF origen(dX, dY - m_topes[size_t(nPrimera)]);
    for (int n = nPrimera; n <= nUltima; n++)
        m_texto.lineAt(n).draw(pPainter, origen);
    if (bRecorta)
        pPainter->restore();
}
