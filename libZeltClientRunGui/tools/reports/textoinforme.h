#pragma once
#include <QRect>
#include <QTextLayout>
#include <limits>
#include <vector>

class QPaintDevice;
class QPainter;

// A text with the lines in which a report prints it. Measuring, splitting and painting use the same lines.
class VCTextoInforme
{
public:
    // nAlineamiento: Qt::Alignment with Qt::TextWordWrap or Qt::TextSingleLine. Lines below nAlto won't be visible.
    VCTextoInforme(QString const &szTexto, QFont const &font, QPaintDevice *pDevice, int nAlineamiento, int nAncho, int nAlto = std::numeric_limits<int>::max());

    int GetNumeroLineas() const { return int(m_topes.size()) - 1; }
    int GetAlto(int nPrimera, int nUltima) const;         // height of these lines
    int GetUltimaQueCabe(int nPrimera, int nAlto) const;  // last line from nPrimera on that fits; nPrimera - 1: none
    void Dibuja(QPainter *pPainter, QRect const &rect, int nPrimera, int nUltima) const;     // nUltima -1: to the end

private:
    void Compone(bool bVarias, int nAncho);
    void QuitaNumerosPartidos(bool bVarias, int nAncho, QPaintDevice *pDevice);

    QTextLayout m_texto;
    int m_nAlineamiento;
    bool m_bCifras;                                       // true: digits, which are narrowed instead of cut
    std::vector<qreal> m_topes;                           // top of each line, and of one after the last
};
