#pragma once
#include <QWidget>

// Returns a style that gives a help page the font and colours of pWidget. Put it before the
// page's HTML, which contains only the text.
inline QString GetEstiloAyuda(QWidget const *pWidget)
{
    QPalette const &paleta = pWidget->palette();
    return QStringLiteral("<style>body { font: %1px/1.5 '%2', sans-serif; color: %3; background: %4; margin: 20px 28px }"
                          "h1 { font-size: 1.6em; font-weight: 600; margin: 0 0 .4em }"
                          "ul, ol { padding-left: 1.2em } li { margin: .4em 0 }</style>")
        .arg(QString::number(pWidget->fontInfo().pixelSize() + 1), pWidget->font().family(), paleta.text().color().name(),
             paleta.base().color().name());
}
