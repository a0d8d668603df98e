#pragma once
#include <QPixmap>
#include <QWidget>

// An instrument that is painted in two layers. The background is cached until a setting or the size
// changes; the foreground contains what moves.
class VCDosCapasWidget : public QWidget
{
    Q_OBJECT
public:
    explicit VCDosCapasWidget(QWidget *pParent = nullptr);

    void createPixmapBackground();
    void drawBackground(QPainter &painter);

protected:
    virtual void paintForeground(QPainter &painter) = 0;
    virtual void paintBackground(QPainter &painter) = 0;
    void paintEvent(QPaintEvent *pEvent) override;

    void MarcaFondo();                                                  // the next paint event renews the background

private:
    QPixmap m_fondo;
    bool m_bFondoAntiguo = false;
};
