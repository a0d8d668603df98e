/*
 * Declares a proxy style whose state is one flag, fixed at construction, and two values kept
 * between polish() and unpolish() of the application. The measuring and drawing overrides depend
 * on each other: what one adds to a size, another uses up when it draws.
 */
#pragma once
#include <QFont>
#include <QProxyStyle>

// Wraps every widget style that the program installs. Makes disabled icons paler, and gives Fusion our own
// colours, font and icons. Other styles keep theirs.
class VCProxyStyle : public QProxyStyle
{
public:
    // Without a base style the Fusion look stays off, but icons, labels and input dialogs are
    // still treated.
    VCProxyStyle() = default;
    explicit VCProxyStyle(QStyle *pEstiloBase);

    QPixmap generatedIconPixmap(QIcon::Mode modo, QPixmap const &pixmap, QStyleOption const *pOpcion) const override;
    void drawComplexControl(ComplexControl control, QStyleOptionComplex const *pOpcion, QPainter *pPainter, QWidget const *pWidget) const override;
    void drawControl(ControlElement elemento, QStyleOption const *pOpcion, QPainter *pPainter, QWidget const *pWidget) const override;
    void drawPrimitive(PrimitiveElement elemento, QStyleOption const *pOpcion, QPainter *pPainter, QWidget const *pWidget) const override;
    // Has to agree with drawComplexControl() on which spin boxes lose their arrows.
    QRect subControlRect(ComplexControl control, QStyleOptionComplex const *pOpcion, SubControl sub, QWidget const *pWidget) const override;
    // Adds to a header section the width that drawControl() takes from its label.
    QSize sizeFromContents(ContentsType tipo, QStyleOption const *pOpcion, QSize const &size, QWidget const *pWidget) const override;
    int pixelMetric(PixelMetric medida, QStyleOption const *pOpcion, QWidget const *pWidget) const override;
    int styleHint(StyleHint hint, QStyleOption const *pOpcion, QWidget const *pWidget, QStyleHintReturn *pRetorno) const override;

    using QProxyStyle::polish;
    using QProxyStyle::unpolish;
    void polish(QPalette &paleta) override;
    void polish(QApplication *pApp) override;
    void polish(QWidget *pWidget) override;
    void unpolish(QApplication *pApp) override;
    void unpolish(QWidget *pWidget) override;
    // Receives the events of the spin boxes on which polish(QWidget *) installed it.
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

private:
    // True if the base style is named "fusion".
    bool m_bAspectoPropio = false;
    // Written by polish(QApplication *) and read by unpolish(QApplication *), both with
    // m_bAspectoPropio alone.
    QFont m_fontAnterior;
    QString m_szTemaAnterior;
};
