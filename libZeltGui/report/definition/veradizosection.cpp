/*
 * Keeps what sections of the engine and of the designer have in common. Items may live in the list
 * `items` or in the graphics scene, and itemsBottomToTop() merges both into one order by z value.
 * Snapping works on whole pixels, with a step of 1 on an axis whose grid is switched off.
 */
#include "veradizosection.h"
#include "report/items/veradizoitem.h"
#include "veradizogroup.h"
#include "veradizoscale.h"

VERadizoSection::VERadizoSection(QObject *parent) : QGraphicsScene(parent)
{
}

VERadizoSection::~VERadizoSection()
{
    qDeleteAll(groups);
    // Items that are in the scene as well leave it when deleted, so ~QGraphicsScene() then deletes
    // just the rest.
    qDeleteAll(items);
}

void VERadizoSection::addItemForEngine(VERadizoItem *item)
{
    item->itemData()->section = this;
    items.append(item);
}

QString VERadizoSection::caption() const
{
    // Fills both places in one call, so that a "%2" inside the detail's id isn't replaced too.
    const auto ofGroup = [this](QString const &text) { return text.arg(group->detail()->id, group->groupId()); };
    switch (type) {
    case PageHeader:
        return tr("Page header");
    case PageFooter:
        return tr("Page footer");
    case GroupHeader:
        return group ? ofGroup(tr("Group header [%1.%2]")) : tr("Group header");
    case GroupFooter:
        return group ? ofGroup(tr("Group footer [%1.%2]")) : tr("Group footer");
    case Detail:
        return tr("Detail [%1]").arg(id);
    case ReportHeader:
        return tr("Report header");
    case ReportFooter:
        return tr("Report footer");
    case Custom:
        return tr("Custom section");
    }
    return {};
}

QList<VERadizoItem *> VERadizoSection::itemsBottomToTop() const
{
    QList<VERadizoItem *> all;
    for (VERadizoItem *item : items) {
        // An item that is also in this scene is added by the second loop; without this test it
        // would be listed twice.
        if (item->scene() != this)
            all.append(item);
    }
    for (QGraphicsItem *inScene : QGraphicsScene::items(Qt::AscendingOrder)) {
        if (auto *item = dynamic_cast<VERadizoItem *>(inScene))
            all.append(item);
    }
    // Stable, so that items with the same z value keep the order of the loops above.
    std::stable_sort(all.begin(), all.end(), [](VERadizoItem *a, VERadizoItem *b) { return a->zValue() < b->zValue(); });
    return all;
}

// Rounds to a multiple of `step`; exactly half a step is rounded toward zero.
int VERadizoSection::snapValue(int value, int step)
{
    if (step <= 1)
        return value;
    const int rest = value % step;
    // With step 6, 9 has the rest 3 and becomes 6, 10 has the rest 4 and becomes 12, and -10
    // becomes -12.
    if (2 * qAbs(rest) <= step)
        return value - rest;
    return value - rest + (rest > 0 ? step : -step);
}

double VERadizoSection::snapToX(double x) const
{
    return snapValue(int(x), snapToGridX ? gridX : 1);
}

double VERadizoSection::snapToY(double y) const
{
    return snapValue(int(y), snapToGridY ? gridY : 1);
}

// Caches the last font: each font of a new size has to load its glyphs again, and neighbouring items mostly share a font.
QFont const &VERadizoSection::screenFont(QFont const &font)
{
    if (m_lastFont != font) {
        m_lastFont = font;
        m_lastScreenFont = font;
        // A font that is sized in pixels has the point size -1 and keeps its size.
        if (font.pointSizeF() > 0)
            m_lastScreenFont.setPointSizeF(font.pointSizeF() * VERadizoScale::screenFontFactor());
    }
    return m_lastScreenFont;
}
