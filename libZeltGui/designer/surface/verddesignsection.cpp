/*
 * Shows one section of a report as a band that the user can resize, and converts between the
 * section's millimetres and the band's pixels on screen. Heights set by code become a fixed widget
 * height, while dragging the lower bar goes the other way, from pixels to the millimetres kept in
 * the scene. Both directions apply the document's zoom scale and leave out the title and the bar.
 * Changes of size are announced with sectionResized(), and the ruler follows the design area
 * through signals.
 */
#include "verddesignsection.h"
#include "designer/verddocument.h"
#include "designer/verdmainwindow.h"
#include "verddesignarea.h"
#include "verdruler.h"
#include "verdsectionscene.h"
#include <QBoxLayout>
#include <QMouseEvent>
#include <QStyleOption>
#include <QStylePainter>
#include <QtMath>

VERDSectionTitle::VERDSectionTitle(QWidget *parent) : QWidget(parent), m_icon(VERDMainWindow::icon("downmark"))
{
    setFixedHeight(21);
}

void VERDSectionTitle::setText(QString const &text)
{
    m_text = text;
    update();
}

void VERDSectionTitle::setIcon(QIcon const &icon)
{
    m_icon = icon;
    update();
}

void VERDSectionTitle::paintEvent(QPaintEvent *)
{
    QStyleOptionHeader option;
    option.initFrom(this);
    option.state = QStyle::State_Enabled | QStyle::State_Active | QStyle::State_Horizontal;
    option.icon = m_icon;
    option.text = m_text;
    option.iconAlignment = Qt::AlignLeft | Qt::AlignVCenter;
    option.textAlignment = Qt::AlignLeft | Qt::AlignVCenter;
    option.position = QStyleOptionHeader::OnlyOneSection;
    QStylePainter(this).drawControl(QStyle::CE_Header, option);
}

VERDResizerBar::VERDResizerBar(QWidget *parent) : QWidget(parent)
{
    setFixedHeight(7);
    setCursor(Qt::SizeVerCursor);
}

void VERDResizerBar::mousePressEvent(QMouseEvent *event)
{
    m_pressY = event->y();
}

void VERDResizerBar::mouseMoveEvent(QMouseEvent *event)
{
    // The position is relative to the bar, which moves along with the band's lower edge, so
    // m_pressY stays valid during the whole drag. Pressed at 3 and now at 8 gives a distance of 5;
    // once the bar has followed, y is 3 again and nothing is emitted.
    if (event->y() != m_pressY)
        emit barDragged(event->y() - m_pressY);
}

void VERDResizerBar::paintEvent(QPaintEvent *)
{
    QStylePainter painter(this);
    QStyleOption option;
    option.initFrom(this);
    option.state = QStyle::State_Enabled | QStyle::State_MouseOver;
    painter.drawControl(QStyle::CE_Splitter, option);
    painter.setPen(Qt::darkGray);
    painter.drawLine(0, 0, width(), 0);
}

VERDDesignSection::VERDDesignSection(VERDMainWindow *mainWindow, VERDDocument *document, QWidget *parent)
    : QWidget(parent), m_document(document), m_title(new VERDSectionTitle(this)), m_ruler(new VERDRuler(Qt::Vertical, this)),
      m_area(new VERDDesignArea(mainWindow, document, this)), m_resizer(new VERDResizerBar(this))
{
    auto *middle = new QHBoxLayout;
    middle->addWidget(m_ruler);
    middle->addWidget(m_area, 1);
    auto *layout = new QVBoxLayout(this);
    // Margins or spacing would take pixels from the design area, as frameHeight() and setWidthMM()
    // count only the title, the bar and the ruler.
    layout->setContentsMargins({});
    layout->setSpacing(0);
    layout->addWidget(m_title);
    layout->addLayout(middle, 1);
    layout->addWidget(m_resizer);
    connect(m_resizer, &VERDResizerBar::barDragged, this, &VERDDesignSection::resizeBarDragged);
    connect(m_area, &VERDDesignArea::mouseMoved, m_ruler, &VERDRuler::paintMarker);
    connect(m_area, &VERDDesignArea::zoomScaleChanged, m_ruler, &VERDRuler::setZoomScale);
}

void VERDDesignSection::setSectionScene(VERDSectionScene *scene)
{
    m_scene = scene;
    m_area->setReportSection(scene);
}

void VERDDesignSection::setTitle(QString const &text)
{
    m_title->setText(text);
}

void VERDDesignSection::setTitle(QString const &text, QIcon const &icon)
{
    m_title->setText(text);
    m_title->setIcon(icon);
}

int VERDDesignSection::frameHeight() const
{
    // Both widgets have a fixed height, so their minimum is the real height even before the first
    // layout: 21 + 7 = 28.
    return m_title->minimumHeight() + m_resizer->minimumHeight();
}

// A file may contain any length, but the size of a widget is limited.
int VERDDesignSection::zoomedPixels(double mm) const
{
    // The limit is applied before rounding, so a huge length can't overflow the int. A negative
    // length gives 0.
    return qRound(qBound(0.0, VERDScale().mmToPixel(mm) * m_document->zoomScale(), 100000.0));
}

void VERDDesignSection::setResizable(bool resizable)
{
    // A disabled widget gets no mouse events, so no drag starts. Code can still change the height.
    m_resizer->setEnabled(resizable);
}

void VERDDesignSection::setHeightMM(double mm)
{
    if (m_scene)
        m_scene->height = mm;
    showHeightMM(mm);
}

void VERDDesignSection::showHeightMM(double mm)
{
    setFixedHeight(frameHeight() + zoomedPixels(mm));
    emit sectionResized(size());
}

void VERDDesignSection::setWidthMM(double mm)
{
    setFixedWidth(VERDRuler::thickness + zoomedPixels(mm));
    emit sectionResized(size());
}

// Returns the least height that contains all visible items: items below the band would still be printed.
int VERDDesignSection::leastPixels() const
{
    // An item may end up to one scene pixel below the edge and still count as visible. With 200
    // pixels at zoom 2, the limit is 101.
    const double seen = (height() - frameHeight()) / m_document->zoomScale() + 1;
    double least = 0;
    for (VERadizoItem const *item : m_scene ? m_scene->itemsBottomToTop() : QList<VERadizoItem *>()) {
        if (const double bottom = VERDSectionScene::outline(item).bottom(); bottom <= seen)
            least = qMax(least, bottom);
    }
    return qCeil(least * m_document->zoomScale());
}

void VERDDesignSection::resizeBarDragged(int distance)
{
    const int now = height() - frameHeight();
    // With 200 pixels now, 120 needed by the items and a distance of -150, the result is max(50,
    // 120) = 120. The inner qMin() keeps the tolerance in leastPixels() from making the band grow
    // while the user drags upwards.
    const int pixels = qMax(now + distance, qMin(now, leastPixels()));
    setFixedHeight(frameHeight() + pixels);
    m_document->adjustContent();
    if (m_scene)
        m_scene->height = VERDScale().pixelToMM(pixels) / m_document->zoomScale();
    m_document->setDocumentModified();
    emit sectionResized(size());
}

void VERDDesignSection::updateSceneRect()
{
    m_area->ensureVisible(QRectF(), 0, 0);
}

void VERDDesignSection::showEvent(QShowEvent *)
{
    updateSceneRect();
}
