/*
 * Shows one stored page in a widget whose fixed size follows from the page size and the zoom rate.
 * setContent() only stores the bytes, and the next paint decodes them, so a page that is never
 * shown costs no decoding. The decoded picture is kept and scaled while painting, so a new rate
 * doesn't load it again.
 */
#include "veradizopreviewpage.h"
#include "report/definition/veradizoscale.h"
#include <QBuffer>
#include <QMouseEvent>
#include <QPainter>

static constexpr int previewPageSlack = 5;              // white pixels right of the picture and below it

VERadizoPreviewPage::VERadizoPreviewPage(QWidget *parent) : QWidget(parent)
{
    // Qt needn't erase the widget first, as drawBackground() fills all of it.
    setAttribute(Qt::WA_OpaquePaintEvent);
}

void VERadizoPreviewPage::setContent(QByteArray const &picture)
{
    m_content = picture;
    m_picture.reset();
}

void VERadizoPreviewPage::setPageSizeMM(QSizeF const &size)
{
    m_pageSize = size;
    // The widget's size depends on the page size as well, so the same rate is applied again.
    setScaleRate(m_scaleRate);
}

void VERadizoPreviewPage::setScaleRate(double rate)
{
    m_scaleRate = qBound(smallestRate, rate, largestRate);
    setFixedSize(sizeOnScreen(m_pageSize, m_scaleRate));
}

QSize VERadizoPreviewPage::sizeOnScreen(QSizeF const &sizeMM, double rate)
{
    // A negative size, such as (-1, -1) for a missing page, counts as 0 x 0, which leaves a widget
    // of 5 x 5 pixels.
    const QSize picture = VERadizoScale().mmToSize(sizeMM * rate).toSize().expandedTo({0, 0});
    return (picture + QSize(previewPageSlack, previewPageSlack)).boundedTo({QWIDGETSIZE_MAX, QWIDGETSIZE_MAX});
}

void VERadizoPreviewPage::loadPicture(QPicture &picture, QByteArray const &bytes)
{
    // Cleared first, so that empty bytes give an empty picture and not the previous one.
    picture = QPicture();
    QBuffer buffer;
    buffer.setData(bytes);
    if (!bytes.isEmpty() && buffer.open(QIODevice::ReadOnly))
        picture.load(&buffer);
}

void VERadizoPreviewPage::savePicture(QPicture &picture, QByteArray &bytes)
{
    QBuffer buffer(&bytes);
    // Without Truncate, the end of a longer earlier picture would remain behind the new bytes.
    buffer.open(QIODevice::WriteOnly | QIODevice::Truncate);
    picture.save(&buffer);
}

void VERadizoPreviewPage::drawBackground(QPainter *painter)
{
    painter->fillRect(rect(), Qt::white);
    painter->setPen(Qt::gray);
    // An outline reaches one pixel beyond its rectangle, so the right and bottom edges would
    // otherwise be cut off.
    painter->drawRect(rect().adjusted(0, 0, -1, -1));
    painter->setPen(Qt::black);
}

// Ignores updates of pages that are out of sight: Qt would process all of them, and compare each with all the others.
bool VERadizoPreviewPage::event(QEvent *event)
{
    return (event->type() == QEvent::UpdateLater && visibleRegion().isEmpty()) || QWidget::event(event);
}

void VERadizoPreviewPage::paintEvent(QPaintEvent *)
{
    if (!m_picture)
        loadPicture(m_picture.emplace(), m_content);
    QPainter painter(this);
    drawBackground(&painter);
    painter.setRenderHints(QPainter::Antialiasing | QPainter::TextAntialiasing | QPainter::SmoothPixmapTransform);
    painter.scale(m_scaleRate, m_scaleRate);
    painter.drawPicture(0, 0, *m_picture);
}

void VERadizoPreviewPage::mouseDoubleClickEvent(QMouseEvent *event)
{
    emit pageDoubleClicked(event->localPos().toPoint());
}

void VERadizoPreviewPage::keyPressEvent(QKeyEvent *event)
{
    // QWidget's handler would ignore the event and so pass it to the parent. R stays accepted and
    // goes no further.
    if (event->key() != Qt::Key_R)
        QWidget::keyPressEvent(event);
}
