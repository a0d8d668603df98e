/*
 * Keeps what the outputs share: the painter, the page selection, the rotation and the outcome of a
 * run. beginRun() clears the error, fail() records the first one, and endRun() has the document
 * kept only if the run succeeded without an error. Files are written through writeFile(), which
 * turns a failure into such an error.
 */
#include "veradizooutput.h"
#include "ficheros.h"
#include <QPainter>

VERadizoOutput::VERadizoOutput(QObject *parent) : QObject(parent)
{
}

VERadizoOutput::~VERadizoOutput() = default;

void VERadizoOutput::setPainter(QPainter *painter)
{
    // Resetting to the painter already held would delete it and leave a dangling pointer.
    if (painter != m_painter.get())
        m_painter.reset(painter);
}

void VERadizoOutput::deletePainter()
{
    m_painter.reset();
}

void VERadizoOutput::beginRun()
{
    m_inRun = true;
    m_errorMsg.clear();
}

void VERadizoOutput::endRun(bool succeeded)
{
    m_inRun = false;
    closeDocument(succeeded && m_errorMsg.isEmpty());
}

void VERadizoOutput::endReport()
{
    // During a run this does nothing, as endRun() closes the document.
    if (!m_inRun && (!m_batchMode || m_flagLast))
        closeDocument(true);
}

bool VERadizoOutput::fail(QString const &message)
{
    if (m_errorMsg.isEmpty())
        m_errorMsg = message;
    return false;
}

QString VERadizoOutput::cannotWriteMessage(QString const &fileName, QString const &reason)
{
    return tr("Cannot write file %1:\n%2.").arg(fileName, fileName.isEmpty() ? tr("No file name specified") : reason);
}

bool VERadizoOutput::needsFileName()
{
    return !m_fileName.isEmpty() || fail(cannotWriteMessage(m_fileName, QString()));
}

bool VERadizoOutput::writeFile(QString const &fileName, std::function<bool(QIODevice &)> const &write)
{
    QString reason;
    return EscribeFichero(fileName, write, &reason) || fail(cannotWriteMessage(fileName, reason));
}

bool VERadizoOutput::writeFile(QString const &fileName, QByteArray const &content)
{
    // A short write counts as a failure, too.
    return writeFile(fileName, [&content](QIODevice &file) { return file.write(content) == content.size(); });
}

QSizeF VERadizoOutput::sheetSizeMM()
{
    return isTurnedSideways() ? m_option.pageSizeMM().transposed() : m_option.pageSizeMM();
}

bool VERadizoOutput::hasValidRotationAngle() const
{
    // 0 isn't among them, so an upright page keeps its painter as it is.
    return m_rotationAngle == 90 || m_rotationAngle == 180 || m_rotationAngle == 270 || m_rotationAngle == -90;
}

void VERadizoOutput::rotatePainter(QPainter *painter)
{
    if (!hasValidRotationAngle())
        return;
    // Turning around the origin moves the page off the sheet, and the translation brings it back.
    // A page of 210 x 297 turned by 90 degrees covers -297 to 0 across, so it is shifted by its
    // height.
    const QSizeF page = m_scale.mmToSize(m_option.pageSizeMM());
    QTransform transform;
    if (m_rotationAngle == 90)
        transform.translate(page.height(), 0);
    else if (m_rotationAngle == 180)
        transform.translate(page.width(), page.height());
    else
        transform.translate(0, page.width());
    painter->setTransform(transform.rotate(m_rotationAngle));
}

void VERadizoOutput::setPageOption(VERadizoPageOption const &option)
{
    m_option = option;
    // One endless report makes the output endless for the following ones, too.
    m_endless = m_endless || option.isEndless();
}

void VERadizoOutput::adjustFont(QFont &font) const
{
    // Fonts set in pixels have a point size of -1 and stay as they are.
    if (enlargesFonts() && font.pointSizeF() > 0)
        font.setPointSizeF(font.pointSizeF() * VERadizoScale::screenFontFactor());
}

void VERadizoOutput::setPageRange(int from, int to)
{
    m_pageFrom = from;
    m_pageTo = to;
}

void VERadizoOutput::setPageRanges(QString const &selection)
{
    if (selection.isEmpty())
        m_pageRangeList.clear();
    for (QString const &part : selection.split(QLatin1Char(','), Qt::SkipEmptyParts)) {
        if (!part.contains(QLatin1Char('-'))) {
            // Text that isn't a number gives 0, which matches no page.
            m_pageRangeList.append(part.toInt());
            continue;
        }
        const qint64 from = part.section(QLatin1Char('-'), 0, 0).toLongLong();
        const qint64 to = part.section(QLatin1Char('-'), 1, 1).toLongLong();
        if (from > lastPage && from <= to)
            m_pageRangeList.append(0);                  // no page: an empty list would mean all
        // The limit keeps a huge end from filling the list.
        for (qint64 page = from; page <= qMin<qint64>(to, lastPage); page++)
            m_pageRangeList.append(int(page));
    }
}

bool VERadizoOutput::isPageInRange(int page) const
{
    page = page == 0 ? 1 : page;
    return page >= m_pageFrom && page <= m_pageTo && (m_pageRangeList.isEmpty() || m_pageRangeList.contains(page));
}

VERadizoNullOutput::VERadizoNullOutput(VERadizoOutput *source, QObject *parent) : VERadizoOutput(parent), m_source(source)
{
    VERadizoOutput::setOutput(Null);
    setGeneratingMode(source->generatingMode());       // markup outputs have no page breaks
    // isPageInRange() takes page 0 as 1, so not even that lies within 0 to 0.
    setPageRange(0, 0);
    *scale() = *source->scale();
}
