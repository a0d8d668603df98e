#pragma once
#include <QRect>
#include <QTextLayout>
#include <limits>
#include <vector>

class QPaintDevice;
class QPainter;

// A text laid out as a report prints it: measured, split over pages and painted, its lines are the same ones.
class VCTextoInforme
{
public:
    // Alignment: Qt::Alignment with Qt::TextWordWrap or Qt::TextSingleLine. Lines below the height aren't seen.
    VCTextoInforme(QString const &szTexto, QFont const &font, QPaintDevice *pDevice, int nAlineamiento, int nAncho, int nAlto = std::numeric_limits<int>::max());

    int GetNumeroLineas() const { return int(m_topes.size()) - 1; }
    int GetAlto(int nPrimera, int nUltima) const;         // of those lines
    int GetUltimaQueCabe(int nPrimera, int nAlto) const;  // the last of the lines from nPrimera on that fit; before it: none
    void Dibuja(QPainter *pPainter, QRect const &rect, int nPrimera, int nUltima) const;     // -1: to the end

private:
    void Compone(bool bVarias, int nAncho);
    void QuitaNumerosPartidos(bool bVarias, int nAncho, QPaintDevice *pDevice);

    QTextLayout m_texto;
    int m_nAlineamiento;
    bool m_bCifras;                                       // they are narrowed rather than cut
    std::vector<qreal> m_topes;                           // of each line, and where a next one would begin
};
