#pragma once
#include <QFont>
#include <QProxyStyle>

// Wraps every widget style that the program installs: paler disabled icons, and over Fusion the house's own look
// (colours, font, icons). Any other style that the user chooses keeps its own.
class VCProxyStyle : public QProxyStyle
{
public:
    VCProxyStyle() = default;
    explicit VCProxyStyle(QStyle *pEstiloBase);

    QPixmap generatedIconPixmap(QIcon::Mode modo, QPixmap const &pixmap, QStyleOption const *pOpcion) const override;
    int pixelMetric(PixelMetric medida, QStyleOption const *pOpcion, QWidget const *pWidget) const override;
    int styleHint(StyleHint hint, QStyleOption const *pOpcion, QWidget const *pWidget, QStyleHintReturn *pRetorno) const override;

    using QProxyStyle::polish;
    using QProxyStyle::unpolish;
    void polish(QPalette &paleta) override;
    void polish(QApplication *pApp) override;
    void unpolish(QApplication *pApp) override;

private:
    bool m_bAspectoPropio = false;
    QFont m_fontAnterior;
    QString m_szTemaAnterior;
};
