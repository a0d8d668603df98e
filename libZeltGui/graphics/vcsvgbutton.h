#pragma once
#include <QPicture>
#include <QPushButton>

// A push button that looks as its SVG images say; text and icon are not shown.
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
    QPicture m_normal, m_pulsado, m_bajoRaton;           // drawn into a square of side 1
    QSize m_size;                                        // of the normal image
};
