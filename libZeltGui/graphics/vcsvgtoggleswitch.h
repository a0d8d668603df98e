#pragma once
#include <QAbstractButton>
#include <QSvgRenderer>

// A button with two states and an SVG image for each.
class VCSvgToggleSwitch : public QAbstractButton
{
    Q_OBJECT
public:
    explicit VCSvgToggleSwitch(QWidget *pParent = nullptr);

    void SetSvg(QByteArray const &apagado, QByteArray const &encendido);
    QSize sizeHint() const override;

protected:
    void paintEvent(QPaintEvent *pEvento) override;

private:
    QSvgRenderer m_apagado, m_encendido;
};
