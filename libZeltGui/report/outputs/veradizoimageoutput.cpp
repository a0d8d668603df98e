/*
 * Paints each page of a run on a QImage of its own and keeps the images in memory. begin() and
 * newPage() append an image and point the painter at it. end() finishes the painting and, for an
 * endless report, joins the picture to m_result. closeDocument() then saves that one picture, or a
 * file for each page. m_unsaved marks a document in progress, so successive runs can share it.
 */
#include "veradizoimageoutput.h"
#include <QFileInfo>
#include <QImageWriter>
#include <QPainter>

VERadizoImageOutput::VERadizoImageOutput(QObject *parent) : VERadizoOutput(parent)
{
    VERadizoOutput::setOutput(Image);
}

VERadizoImageOutput::~VERadizoImageOutput()
{
    VERadizoOutput::deletePainter();                    // before the image that it draws on
}

QPaintDevice *VERadizoImageOutput::device() const
{
    if (m_measuringDevice.isNull() || m_measuringDevice.logicalDpiY() != resolution())
        m_measuringDevice = VERadizoScale(resolution()).measuringDevice();
    return &m_measuringDevice;
}

QString VERadizoImageOutput::pageFileName(QString const &fileName, int page, QString const &suffix)
{
    // Only the last suffix is dropped: page 2 of "a/b.c.png" becomes "a/b.c_p2.png".
    const QFileInfo file(fileName);
    return QStringLiteral("%1_p%2.%3").arg(file.path() + QLatin1Char('/') + file.completeBaseName(), QString::number(page), suffix);
}

void VERadizoImageOutput::begin()
{
    // True here means that an earlier run belongs to the same document, so its picture stays and
    // this run is added below it.
    if (!std::exchange(m_unsaved, true))
        m_result = QImage();
    setPainter(new QPainter);
    newPage();
}

void VERadizoImageOutput::newPage()
{
    if (painter()->isActive())
        painter()->end();
    QSize size = scale()->mmToSize(sheetSizeMM()).toSize();
    // The length isn't known yet, so the image gets the greatest height allowed, and addToResult()
    // cuts it.
    if (isEndless())
        size.setHeight(m_maximumHeight);
    m_pages.append(scale()->image(size, m_format));
    if (m_pages.last().isNull() || !painter()->begin(&m_pages.last())) {
        fail(cannotWriteMessage(fileName(), tr("There is no picture of that size and format")));
        return;
    }
    painter()->fillRect(m_pages.last().rect(), Qt::white);
    rotatePainter(painter());
    customizePainter(painter());
}

void VERadizoImageOutput::end()
{
    deletePainter();
    if (isEndless() && errorMsg().isEmpty())
        addToResult();
    endReport();
}

// Adds an endless report to the picture, below the earlier reports and copies of the run.
void VERadizoImageOutput::addToResult()
{
    QImage const &page = m_pages.last();
    // Only the content must fit; a bottom margin that goes beyond the image is cut off below.
    if (scale()->mmToPixel(finalPosMM().y()) > page.height()) {
        fail(cannotWriteMessage(fileName(), tr("The report is longer than %1 pixels").arg(page.height())));
        return;
    }
    const int height = qMin(page.height(), scale()->mmToPixel(finalPosMM().y() + option()->bottomMarginMM()));
    if (m_result.isNull()) {
        m_result = page.copy(0, 0, page.width(), height);
        return;
    }
    const int top = m_result.height();
    // Copying a larger rectangle extends the picture. With 500 rows so far and a height of 300 it
    // gets 800, and the page, drawn from row 500, is clipped at the end.
    m_result = m_result.copy(0, 0, m_result.width(), top + height);
    QPainter(&m_result).drawImage(0, top, page);
}

void VERadizoImageOutput::closeDocument(bool keep)
{
    deletePainter();
    if (!std::exchange(m_unsaved, false) || !keep || fileName().isEmpty())
        return;
    if (isEndless()) {
        save(m_result, fileName());
        return;
    }
    const QString suffix = QFileInfo(fileName()).suffix();
    // The loop ends at the first page that can't be saved.
    for (int page = 0; page < m_pages.size() && save(m_pages.at(page), pageFileName(fileName(), page + 1, suffix)); page++) { }
}

bool VERadizoImageOutput::save(QImage const &image, QString const &fileName)
{
    const QByteArray format = QFileInfo(fileName).suffix().toLower().toLatin1();
    if (!QImageWriter::supportedImageFormats().contains(format))
        return fail(cannotWriteMessage(fileName, tr("Unsupported image format")));
    return writeFile(fileName, [&](QIODevice &file) { return image.save(&file, format.constData()); });
}
