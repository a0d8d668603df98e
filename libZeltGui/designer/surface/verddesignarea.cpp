/*
 * Shows the scene of one section, and reports clicks and focus to the document so that it knows
 * the current section. Level and scale of the zoom are kept as a pair that setZoom() changes
 * together with the view's transformation. The main window's tool decides on drag mode and cursor,
 * which are brought up to date as the mouse moves without a button pressed.
 */
#include "verddesignarea.h"
#include "designer/verddocument.h"
#include "designer/verdmainwindow.h"
#include "verddesignsection.h"
#include "verdsectionscene.h"
#include <QMouseEvent>

static constexpr int highestZoomLevel = 10;
static constexpr double scalePerZoomLevel = 0.3f;

VERDDesignArea::VERDDesignArea(VERDMainWindow *mainWindow, VERDDocument *document, VERDDesignSection *parent)
    : QGraphicsView(parent), m_mainWindow(mainWindow), m_document(document), m_band(parent)
{
    setRenderHint(QPainter::TextAntialiasing);
    setAlignment(Qt::AlignLeft | Qt::AlignTop);
    setTransformationAnchor(NoAnchor);
    setViewportUpdateMode(SmartViewportUpdate);
    setHorizontalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    setVerticalScrollBarPolicy(Qt::ScrollBarAlwaysOff);
    setMinimumSize(1, 1);
    setFocusPolicy(Qt::StrongFocus);
    setFrameShape(NoFrame);
    connect(this, &VERDDesignArea::sectionClickFocus, document, &VERDDocument::slotSectionClickFocus);
}

void VERDDesignArea::setReportSection(VERDSectionScene *scene)
{
    if (std::exchange(m_scene, scene) != scene)
        setScene(scene);
}

double VERDDesignArea::shrinkAtLowestLevel() const
{
    // Returns how far the scale must drop below 1 for the longer side of the scene to take up 95%
    // of the viewport. For a scene of 1000 x 300 in a viewport 500 wide this is 1 - 0.95 * 500 /
    // 1000 = 0.525. Needs a scene; both callers check that.
    const QRectF rect = m_scene->sceneRect();
    const int room = rect.width() > rect.height() ? viewport()->width() : viewport()->height();
    return 1 - double(0.95f) * room / qMax(rect.width(), rect.height());
}

double VERDDesignArea::calculateScaleFor(int level) const
{
    if (!m_scene)
        return 1;
    // Level 3 gives 1 + 3 * 0.3 = 1.9. With the shrink of 0.525 from above, level -5 gives 1 - 5 *
    // 0.0525 = 0.7375.
    return 1 + level * (level >= 0 ? scalePerZoomLevel : shrinkAtLowestLevel() / highestZoomLevel);
}

int VERDDesignArea::calculateZoomLevelFor(double scale) const
{
    if (!m_scene)
        return 0;
    const double level = scale < 1 ? (scale - 1) * highestZoomLevel / shrinkAtLowestLevel() : (scale - 1) / scalePerZoomLevel;
    // Limits the level, then cuts off the fraction: scale 2 gives 3.33 and so level 3, scale 5
    // gives 13.3 and so level 10.
    return int(qBound<double>(-highestZoomLevel, level, highestZoomLevel));
}

void VERDDesignArea::setZoom(int level, double scale)
{
    m_zoomLevel = level;
    m_zoomScale = scale;
    // The signals follow once all three values are set, so slots already see the new state.
    setTransform(QTransform::fromScale(scale, scale));
    emit zoomLevelChanged(level);
    emit zoomScaleChanged(scale);
}

void VERDDesignArea::setZoomLevel(int level)
{
    level = qBound(-highestZoomLevel, level, highestZoomLevel);
    if (level != m_zoomLevel)
        setZoom(level, calculateScaleFor(level));
}

void VERDDesignArea::zoomIn()
{
    setZoomLevel(m_zoomLevel + 1);
}

void VERDDesignArea::zoomOut()
{
    if (m_zoomLevel > 0)
        setZoomLevel(m_zoomLevel - 1);
}

void VERDDesignArea::zoomFull()
{
    setZoomLevel(highestZoomLevel);
}

void VERDDesignArea::zoomOne()
{
    setZoomLevel(0);
}

void VERDDesignArea::zoomFit()
{
    if (!m_scene)
        return;
    fitInView(m_scene->itemsBoundingRect(), Qt::KeepAspectRatio);
    // Keeps the exact scale that fitInView() has found, where setZoomLevel() would use that of a
    // whole level: a scale of 2 stays 2 at level 3, not 1.9. With KeepAspectRatio, m11() holds for
    // both directions.
    setZoom(calculateZoomLevelFor(transform().m11()), transform().m11());
}

void VERDDesignArea::applyToolState()
{
    const bool inserting = m_mainWindow->currentToolState() == VERDMainWindow::Inserting;
    setDragMode(inserting ? NoDrag : RubberBandDrag);
    const Qt::CursorShape shape = inserting ? Qt::CrossCursor : Qt::ArrowCursor;
    if (viewport()->cursor().shape() != shape)
        viewport()->setCursor(shape);
}

void VERDDesignArea::mouseMoveEvent(QMouseEvent *event)
{
    emit mouseMoved(event->pos());
    if (event->buttons() == Qt::NoButton)               // while dragging, the cursor is that of the handle
        applyToolState();
    // While inserting, moves without a button aren't passed on, so items get no hover events that
    // could change the cursor.
    if (event->buttons() != Qt::NoButton || m_mainWindow->currentToolState() == VERDMainWindow::Selecting)
        QGraphicsView::mouseMoveEvent(event);
}

// Emits the signal even if the section already has the focus: it clears the selection in
// other sections, which may not be visible.
void VERDDesignArea::mousePressEvent(QMouseEvent *event)
{
    // Comes before the base class handles the press, so the other selections are cleared before
    // this click selects something.
    if (event->button() == Qt::LeftButton)
        emit sectionClickFocus();
    QGraphicsView::mousePressEvent(event);
}

void VERDDesignArea::focusInEvent(QFocusEvent *event)
{
    QGraphicsView::focusInEvent(event);
    // Makes this section current before the signal is sent. Focus that doesn't come from the mouse
    // sends no signal.
    m_document->setCurrentDesignSection(m_band);
    m_document->setCurrentScene(m_scene);
    if (event->reason() == Qt::MouseFocusReason)
        emit sectionClickFocus();
}

// Ignores the mouse wheel on purpose: neither the section nor the report scrolls.
void VERDDesignArea::wheelEvent(QWheelEvent *event)
{
    // An event that isn't accepted would go on to the parent widget.
    event->accept();
}
