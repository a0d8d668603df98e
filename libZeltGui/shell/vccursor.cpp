/*
 * Makes a QCursor from a number and lets the VCCursor object own it: Qt's own shapes below eLapiz,
 * bitmaps from the resources from there on.
 */
#include "vccursor.h"
#include <QBitmap>
#include <QCursor>

static char const *const _apszCursorNombre[] = {"lapiz", "vaso", "getcolor"};
static const QPoint anCursorHot[] = {{11, 20}, {8, 22}, {8, 23}};

static QCursor *CreaCursor(int nCursor)
{
    if (nCursor < VCCursor::eLapiz)
        return new QCursor(Qt::CursorShape(nCursor));
    // eVaso is 23, so index 1: "vaso" with its hot spot at (8, 22). A number past the tables gets
    // the arrow.
    const int nPropio = nCursor - VCCursor::eLapiz;
    if (nPropio >= int(std::size(_apszCursorNombre)))
        return new QCursor(Qt::ArrowCursor);
    const QLatin1String szNombre(_apszCursorNombre[nPropio]);
    // arg() replaces the lowest marker present, so a lone %2 works like %1.
    return new QCursor(QBitmap(QStringLiteral(":/Resources/cur_%1.png").arg(szNombre)),
                       QBitmap(QStringLiteral(":/Resources/mask_%2.png").arg(szNombre)), anCursorHot[nPropio].x(), anCursorHot[nPropio].y());
}

VCCursor::VCCursor(int nCursor) : m_pCursor(CreaCursor(nCursor))
{
}

// Defined here because unique_ptr needs the complete QCursor to delete it, and the header just
// declares that class.
VCCursor::~VCCursor() = default;
