#pragma once
#include <QPicture>
#include <QPushButton>

// A push button that is drawn from SVG images. Its text and icon aren't shown.
class VCSvgButton : public QPushButton
{
    Q_OBJECT
public:
    explicit VCSvgButton(QWidget *pParent = nullptr);

    void SetSvg(QByteArray const &normal, QByteArray const &pulsado, QByteArray const &bajoRaton);
    QSize sizeHint() const override;

protected:
    void paintEvent(QPaintEvent *pEvento) override;

private:
    QPicture m_normal, m_pulsado, m_bajoRaton;           // recorded in a square of 1 × 1
    QSize m_size;                                        // size of the normal image
};
