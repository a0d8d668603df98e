/*
 * Maps alignments to list positions and back through one table, and limits brush indexes to valid
 * styles. Horizontal and vertical rows share the indexes from 0, so a lookup by index also needs a
 * mask, while a lookup by flag doesn't.
 */
#include "verdenumdata.h"
#include <QCoreApplication>

namespace {
struct ListedAlignment {
    Qt::AlignmentFlag flag;
    int index;
    // Only marked for translation here; alignToText() translates it when called, with the same
    // context "QObject".
    char const *text;
};

const ListedAlignment listedAlignments[] = {
    {Qt::AlignLeft,    0, QT_TRANSLATE_NOOP("QObject", "Left")},
    {Qt::AlignRight,   1, QT_TRANSLATE_NOOP("QObject", "Right")},
    {Qt::AlignHCenter, 2, QT_TRANSLATE_NOOP("QObject", "H.Center")},
    {Qt::AlignJustify, 3, QT_TRANSLATE_NOOP("QObject", "Justify")},
    {Qt::AlignTop,     0, QT_TRANSLATE_NOOP("QObject", "Top")},
    {Qt::AlignBottom,  1, QT_TRANSLATE_NOOP("QObject", "Bottom")},
    {Qt::AlignVCenter, 2, QT_TRANSLATE_NOOP("QObject", "V.Center")},
};

Qt::Alignment listedAlignmentAt(int index, Qt::AlignmentFlag mask, Qt::AlignmentFlag otherwise)
{
    for (ListedAlignment const &row : listedAlignments) {
        // Index 2 matches two rows: the horizontal mask selects AlignHCenter, the vertical one
        // AlignVCenter.
        if (row.index == index && (row.flag & mask))
            return row.flag;
    }
    return otherwise;
}

ListedAlignment listedAlignmentOf(Qt::Alignment alignment)
{
    for (ListedAlignment const &row : listedAlignments) {
        // Compares the whole value, so a combination such as left and top matches no row.
        if (alignment == row.flag)
            return row;
    }
    return {Qt::AlignLeft, 0, ""};
}
}

Qt::Alignment VERDEnumData::indexToAlignH(int index)
{
    return listedAlignmentAt(index, Qt::AlignHorizontal_Mask, Qt::AlignLeft);
}

Qt::Alignment VERDEnumData::indexToAlignV(int index)
{
    return listedAlignmentAt(index, Qt::AlignVertical_Mask, Qt::AlignTop);
}

int VERDEnumData::alignToIndex(Qt::Alignment alignment)
{
    return listedAlignmentOf(alignment).index;
}

QString VERDEnumData::alignToText(Qt::Alignment alignment)
{
    return QCoreApplication::translate("QObject", listedAlignmentOf(alignment).text);
}

Qt::BrushStyle VERDEnumData::indexToBrushStyle(int index)
{
    // The styles run from 0 to 17 without a gap. TexturePattern is 24, so index 18 gives NoBrush.
    return index >= Qt::NoBrush && index <= Qt::ConicalGradientPattern ? Qt::BrushStyle(index) : Qt::NoBrush;
}
