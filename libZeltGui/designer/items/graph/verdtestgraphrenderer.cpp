/*
 * Draws a sample graph of coloured bars with a frame and a text over them. paintItem() logs the
 * call and passes it to paintGraph(), which has paintBars() draw first. Colours and number of bars
 * come from the item's parameters, and the first colour can come from a data source.
 */
#include "verdtestgraphrenderer.h"
#include "report/definition/veradizodef.h"
#include "report/definition/veradizolog.h"
#include "report/definition/veradizosection.h"
#include "report/definition/veradizovariable.h"
#include "report/items/veradizographitem.h"
#include <QPainter>

bool VERDTestGraphRenderer::isValidLocation(int sectionType) const
{
    return sectionType != VERadizoSection::PageFooter;
}

void VERDTestGraphRenderer::paintItem(QPainter *painter, VERadizoOutput *output, QRectF const &rect, QString const &text)
{
    qCDebug(veradizoLog, "VERDTestGraphRenderer::paintItem(%p,%p,rect(%f,%f,%f,%f),'%s')", static_cast<void *>(painter),
            static_cast<void *>(output), rect.x(), rect.y(), rect.width(), rect.height(), qPrintable(text));
    paintGraph(painter, rect, text);
}

void VERDTestGraphRenderer::paintGraph(QPainter *painter, QRectF const &rect, QString const &text)
{
    qCDebug(veradizoLog, "VERDTestGraphRenderer::paintMyself...");
    VERadizoVariable const *variable = item()->reportDef()->variable(QStringLiteral("myVar1"));
    // The bars come first, since the frame and the text must lie on top of them.
    paintBars(painter, rect);
    painter->setPen(Qt::black);
    painter->setBrush(Qt::NoBrush);
    painter->drawRect(rect);
    painter->setFont(QFont(QStringLiteral("Arial"), 8));
    painter->drawText(rect, Qt::AlignCenter | Qt::TextWordWrap,
                      text + QStringLiteral("MyVar1: %1").arg(variable ? variable->value().toInt() : 0));
}

void VERDTestGraphRenderer::paintBars(QPainter *painter, QRectF const &rect) const
{
    // Reads the parameter as hexadecimal: "ff0000" gives red. A missing or unreadable one gives 0,
    // for which the usual colour is taken; black as "000000" therefore counts as not given.
    const auto hexadecimal = [this](char const *name) { return item()->parameter(name).toString().toInt(nullptr, 16); };
    const auto colour = [](int rgb, QRgb usual) { return QColor(rgb ? QRgb(rgb) : usual); };
    VERadizoDataSource const *source = item()->reportDef()->dataSource(QStringLiteral("D2"));
    const std::pair<QColor, double> looks[] = {
        {colour(source && source->isOpened() ? source->value(0).toInt() : hexadecimal("color1"), 0x2B65EC), 0.8},
        {colour(hexadecimal("color2"), 0x8D38C9), 0.4},
        {colour(hexadecimal("color3"), 0x659EC7), 0.6},
    };
    const int given = item()->parameter("numCols").toInt();
    // 0 or no number means 6 bars. A rectangle 60 wide then has bars of 10. If the width rounds to
    // 0, no bar is drawn.
    const int count = given ? given : 6;
    const int width = qRound(rect.width() / count);
    for (int bar = 0; bar < count && width > 0; bar++) {
        // Bars 0 to 5 use the looks 0, 2, 1, 0, 1, 2, so their heights are 0.8, 0.6, 0.4, 0.8, 0.4
        // and 0.6 of the rectangle.
        auto const &[color, factor] = looks[bar % 3 == 0 ? 0 : 1 + bar % 2];
        const int height = qRound(rect.height() * factor);
        // The bars stand on the lower edge: at a height of 100, a bar of 40 starts 60 below the
        // top.
        painter->fillRect(int(rect.x() + bar * width), int(rect.y() + qRound(rect.height()) - height), width, height, color);
    }
}
