#pragma once
#include <QPixmap>
#include <QWidget>

// Instrument drawn in two layers: a background kept as a picture until a setting or the size changes, and what moves.
class VCDosCapasWidget : public QWidget
{
    Q_OBJECT
public:
    explicit VCDosCapasWidget(QWidget *pParent = nullptr);

    void createPixmapBackground();
    void drawBackground(QPainter &painter);                             // without the foreground

protected:
    virtual void paintForeground(QPainter &painter) = 0;
    virtual void paintBackground(QPainter &painter) = 0;
    void paintEvent(QPaintEvent *pEvent) override;

    void MarcaFondo();                                                  // a new background at the next paint

private:
    QPixmap m_fondo;
    bool m_bFondoAntiguo = false;
};
