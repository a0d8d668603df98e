#pragma once
#include "vcsvgpixmapcache.h"
#include <QWidget>

// A dial of SVG images whose needle turns with the value.
class VCSvgDialGauge : public QWidget
{
    Q_OBJECT
public:
    explicit VCSvgDialGauge(QWidget *pParent = nullptr);

    void SetSvg(QByteArray const &fondo, QByteArray const &sombra, QByteArray const &aguja, QByteArray const &encima);
    void setValor(int nValor);                           // limited to the range
    void setMinimo(int nMinimo);
    void setMaximo(int nMaximo);
    int getValor() const { return m_nValor; }
    void setOrigen(double x, double y);                  // the needle's pivot, as fractions of its image
    void setAnguloInicio(double dAngulo) { m_dAnguloInicio = dAngulo; }  // degrees, clockwise
    void setAnguloFin(double dAngulo) { m_dAnguloFin = dAngulo; }
    void setShowOverlay(bool bVer);

    QSize sizeHint() const override { return QSize(400, 400); }
    QSize minimumSizeHint() const override { return QSize(100, 100); }

protected:
    void paintEvent(QPaintEvent *pEvento) override;

private:
    VCSvgPixmapCache m_fondo, m_sombra, m_encima;
    QSvgRenderer m_aguja;                                // not cached, as its angle changes
    int m_nMinimo = 0;
    int m_nMaximo = 100;
    int m_nValor = 0;
    double m_dAnguloInicio = 0;
    double m_dAnguloFin = 100;
    QPointF m_origen {0.5, 0.5};
    bool m_bVerEncima = true;
};
