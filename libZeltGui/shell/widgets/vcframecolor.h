/*
 * Declares a colour sample that keeps its colours in the palette and its text and font in members.
 */
#pragma once
#include <QFrame>

// A sample of a colour, with a text if wanted.
class VCFrameColor : public QFrame
{
    Q_OBJECT
public:
    explicit VCFrameColor(QWidget *pParent = nullptr) : QFrame(pParent) {}

    void setColorFondo(QColor const &color);
    QColor getColorFondo() const;
    void setColorTexto(QColor const &color);
    QColor getColorTexto() const;
    // Hides QWidget::setFont(), which isn't virtual: the font is stored for paintEvent(), and
    // font() doesn't change.
    void setFont(QFont const &font) { fuente = font; }
    void setTexto(QString const &szTexto, Qt::Orientation eOrientacion);

    // A width of 100 gives 80; fractions are cut off.
    int heightForWidth(int nAncho) const override { return int(nAncho * 0.8); }

protected:
    void paintEvent(QPaintEvent *pEvento) override;

private:
    void PonColor(QPalette::ColorRole eRol, QColor const &color);

    QString texto;
    Qt::Orientation orientacion = Qt::Horizontal;
    QFont fuente;
};
