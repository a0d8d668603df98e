#pragma once
#include "vcsvgpixmapcache.h"
#include <QAbstractButton>
#include <QTimeLine>

// A switch with a knob that is dragged from one end to the other. If the mouse button is released in
// between, the knob slides on to the other end.
class VCSvgSlideSwitch : public QAbstractButton
{
    Q_OBJECT
public:
    explicit VCSvgSlideSwitch(QWidget *pParent = nullptr);

    void SetSvg(QByteArray const &fondo, QByteArray const &fondoBajoRaton, QByteArray const &mandoApagado, QByteArray const &mandoEncendido);
    QRect knobRect() const;
    QSize sizeHint() const override;

protected:
    bool hitButton(QPoint const &pos) const override;
    void mousePressEvent(QMouseEvent *pEvento) override;
    void mouseMoveEvent(QMouseEvent *pEvento) override;
    void mouseReleaseEvent(QMouseEvent *pEvento) override;
    void paintEvent(QPaintEvent *pEvento) override;

private slots:
    void setSwitchPosition(int nPosition);
    void updateSwitchPosition(bool bChecked);

private:
    void Llega(bool bEncendido);

    VCSvgPixmapCache m_fondo, m_fondoBajoRaton, m_mandoEncendido, m_mandoApagado;
    QTimeLine m_animacion;
    QPoint m_posPulsado;
    int m_nArrastre = 0;
    bool m_bArrastrando = false;
    int m_nPosicion = 0;                                 // position of the knob: 0 left, 100 right
};
