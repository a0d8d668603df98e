/*
 * Builds Qt page layouts that cover the whole sheet, from the page options or from a bare size,
 * and turns the page of a device. Both pageLayout() functions pass their paper to wholeSheet().
 */
#include "veradizoprinter.h"
#include "veradizopageoption.h"

static QPageLayout wholeSheet(QPageSize const &paper, QPageLayout::Orientation orientation)
{
    QPageLayout layout(paper, orientation, QMarginsF(), QPageLayout::Millimeter);
    // In this mode the paint rectangle is the full page, whatever the margins are.
    layout.setMode(QPageLayout::FullPageMode);
    return layout;
}

// Finds the paper by its size, not by its id: the engine's B papers are larger than Qt's of the same name.
QPageLayout VERadizoPrinter::pageLayout(VERadizoPageOption const &option)
{
    const bool landscape = option.pageOrientation() != Portrait;
    // The options hold the size as printed, but QPageLayout turns the paper itself. A4 landscape,
    // 297 x 210, is passed as 210 x 297.
    const QSizeF size = landscape ? option.pageSizeMM().transposed() : option.pageSizeMM();
    // The table has whole millimetres, so a named paper needs some tolerance: Letter is 216 x 279
    // there, but 215.9 x 279.4 in Qt. A custom size must not snap to a similar standard paper.
    const QPageSize::SizeMatchPolicy match = option.paperSize() == Custom ? QPageSize::ExactMatch : QPageSize::FuzzyMatch;
    return wholeSheet(QPageSize(size, QPageSize::Millimeter, QString(), match), landscape ? QPageLayout::Landscape : QPageLayout::Portrait);
}

QPageLayout VERadizoPrinter::pageLayout(QSizeF const &sizeMM)
{
    // Each side is at least 1 mm, because an empty size would make the page size invalid.
    return wholeSheet(QPageSize(sizeMM.expandedTo({1, 1}), QPageSize::Millimeter, QString(), QPageSize::ExactMatch), QPageLayout::Portrait);
}

void VERadizoPrinter::flipOrientation(QPagedPaintDevice *device)
{
    const bool portrait = device->pageLayout().orientation() == QPageLayout::Portrait;
    device->setPageOrientation(portrait ? QPageLayout::Landscape : QPageLayout::Portrait);
}
