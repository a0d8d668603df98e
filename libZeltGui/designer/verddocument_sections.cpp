/*
 * Builds the scrollable design surface and keeps its bands, one for each section, in step with the
 * report definition. updateSectionsByReportDef() does the full refresh: it collects the sections,
 * updates or creates their bands, orders them by layout index and then applies grid and tool
 * state. m_bands keeps the order of creation, while the layout holds the visible order.
 * m_currentBand and m_currentScene point into these bands, so removeSection() resets them before
 * it deletes a band.
 */
#include "report/definition/veradizogroup.h"
#include "report/definition/veradizolog.h"
#include "surface/verddesignarea.h"
#include "surface/verddesignsection.h"
#include "surface/verdpropertyeditor.h"
#include "surface/verdruler.h"
#include "surface/verdsectionscene.h"
#include "verddef.h"
#include "verddocument.h"
#include "verdmainwindow.h"
#include <QApplication>
#include <QMdiArea>
#include <QScrollBar>
#include <QUndoStack>
#include <QVBoxLayout>

void VERDDocument::buildContent()
{
    QPalette around;
    // The free area around the content is painted with the Dark role, so it gets the background of
    // the MDI area. The content itself goes back to the Window role.
    around.setBrush(QPalette::Dark, m_mainWindow->mdiArea()->background());
    setPalette(around);
    setBackgroundRole(QPalette::Dark);
    setFrameShape(NoFrame);
    m_ruler = new VERDRuler(Qt::Horizontal, this);
    m_ruler->setRulerMargin(VERDRuler::thickness);      // aligns its 0 with the left edge of the design areas
    // The ruler is a child of the document and not of the viewport, so it does not scroll
    // vertically. Without this it would cover the container of the scroll bar.
    m_ruler->stackUnder(verticalScrollBar()->parentWidget());
    setViewportMargins(0, VERDRuler::thickness - 2, 0, 0);

    auto *content = new QWidget;
    content->setBackgroundRole(QPalette::Window);
    m_layout = new QVBoxLayout(content);
    m_layout->setContentsMargins({});
    m_layout->setSpacing(0);
    // The layout now dictates the size of the content, which follows its bands and can't be
    // resized in another way.
    m_layout->setSizeConstraint(QLayout::SetFixedSize);
    setWidget(content);
    connect(horizontalScrollBar(), &QScrollBar::valueChanged, this, &VERDDocument::slotHorizontalScroll);
}

void VERDDocument::slotHorizontalScroll(int value)
{
    // The sign is reversed because the content moves against the scroll bar: at value 50 the 0 of
    // the ruler lies 50 pixels further left.
    m_ruler->setScaleOffset(-value, true);
}

void VERDDocument::resizeEvent(QResizeEvent *event)
{
    QScrollArea::resizeEvent(event);
    resizeRuler();
}

void VERDDocument::resizeRuler()
{
    // Covers the wider of the two: a document of 800 pixels with a content of 1200 gets a ruler of
    // 1200, long enough for scrolling.
    m_ruler->resize(qMax(width(), widget()->width()), VERDRuler::thickness);
}

// Needed after each change to the size or number of bands. The content comes first, as the ruler
// takes its width from it.
void VERDDocument::adjustContent()
{
    widget()->adjustSize();
    resizeRuler();
}

double VERDDocument::purePageWidth() const
{
    return m_def->option()->purePageSize().width();
}

VERDDesignSection *VERDDocument::designSection(VERadizoSection const *section) const
{
    for (VERDDesignSection *band : m_bands) {
        // A scene is itself the section, by inheritance, so comparing the pointers is enough.
        if (band->sectionScene() == section)
            return band;
    }
    return nullptr;
}

VERDDesignSection *VERDDocument::designSectionByLayoutIndex(int layoutIndex) const
{
    for (VERDDesignSection *band : m_bands) {
        if (band->sectionScene()->layoutIndex == layoutIndex)
            return band;
    }
    return nullptr;
}

void VERDDocument::updateSectionsByReportDef()
{
    m_def->reindexDetails();                            // after a removal, two sections could have the same index
    QList<VERadizoSection *> sections {m_def->pageHeader(), m_def->reportHeader()};
    for (VERadizoSection *detail : m_def->details()) {
        for (VERadizoGroup *group : qAsConst(detail->groups))
            sections << group->header() << group->footer();
        sections << detail;
    }
    sections << m_def->reportFooter() << m_def->pageFooter();

    QList<int> layoutIndexes;
    for (VERadizoSection *section : qAsConst(sections))
        layoutIndexes.append(updateSection(section));
    updateSectionsLayoutOrder(layoutIndexes);
    adjustContent();
    updateGrid();
    setToolMode();
}

void VERDDocument::updateSectionsLayoutOrder(QList<int> &layoutIndexes)
{
    // Deletes only the layout's entries. The bands remain children of the content and are added
    // again below.
    while (QLayoutItem *place = m_layout->takeAt(0))
        delete place;
    // Example: 0, 3, -1, 1 becomes -1, 0, 1, 3, and an index without a band adds nothing. If two
    // sections shared an index, the search would find the same band twice and the other would be
    // missing from the layout.
    std::sort(layoutIndexes.begin(), layoutIndexes.end());
    for (int index : qAsConst(layoutIndexes)) {
        if (VERDDesignSection *band = designSectionByLayoutIndex(index))
            m_layout->addWidget(band, 0, Qt::AlignLeft);
    }
}

int VERDDocument::updateSection(VERadizoSection *section)
{
    // The list of sections may contain null for a part that the report doesn't have. The caller
    // then gets -1 in its place.
    if (!section)
        return -1;
    if (VERDDesignSection *band = designSection(section))
        updateSection(band);
    else
        addSection(section);
    return section->layoutIndex;
}

bool VERDDocument::hasLabelSize(VERadizoSection const *section) const
{
    const VERadizoPageOption *page = m_def->option();
    return page->reportType() == VERadizoTypes::Label && section->type == VERadizoSection::Detail && !page->labelSize().isEmpty();
}

QSizeF VERDDocument::sectionSizeMM(VERadizoSection const *section) const
{
    // In a report of labels, the detail has the size of one label. Other sections are as wide as
    // the page without its margins and keep their own height.
    return hasLabelSize(section) ? m_def->option()->labelSize() : QSizeF(purePageWidth(), section->height);
}

void VERDDocument::setSectionHeight(VERadizoSection *section, double mm)
{
    if (VERDDesignSection *band = designSection(section))
        band->setHeightMM(mm);
    adjustContent();
}

void VERDDocument::showSizeOf(VERDDesignSection *band)
{
    const QSizeF size = sectionSizeMM(band->sectionScene());
    // The size of a label comes from the page options, so the user can't change it at the band.
    band->setResizable(!hasLabelSize(band->sectionScene()));
    band->showHeightMM(size.height());
    band->setWidthMM(size.width());
}

void VERDDocument::updateSection(VERDDesignSection *band)
{
    VERDSectionScene *scene = band->sectionScene();
    showSizeOf(band);
    band->setTitle(scene->caption());
    // Every refresh of a band drops the selection in its section.
    scene->clearSelection();
    showInPropertyEditor(m_currentBand);
}

void VERDDocument::addSection(VERadizoSection *section)
{
    if (!section)
        return;
    auto *band = new VERDDesignSection(m_mainWindow, this, widget());
    // The cast requires that the sections of this report were created as VERDSectionScene.
    band->setSectionScene(static_cast<VERDSectionScene *>(section));
    // A section added later takes over the zoom of the existing ones. This must precede append(),
    // or the first band would be compared with itself.
    if (!m_bands.isEmpty())
        band->designArea()->zoomLike(m_bands.first()->designArea());
    m_bands.append(band);
    updateSection(band);
    band->show();
    connect(band, &VERDDesignSection::sectionResized, this, &VERDDocument::slotSectionResized);
    qCDebug(veradizoLog, "Section added. (%s)", qUtf8Printable(section->caption()));
}

void VERDDocument::removeSection(VERadizoSection *section)
{
    VERDDesignSection *band = designSection(section);
    if (!band)
        return;
    // Must happen while the items still exist, since their addresses are compared with the
    // remembered pointers.
    for (VERadizoItem *item : section->itemsBottomToTop())
        forgetItem(item);
    section->clearSelection();
    // Commands on the stack may refer to this section or its items. The whole history goes, so
    // earlier edits in other sections can't be undone either.
    m_undoStack->clear();
    m_bands.removeOne(band);
    if (m_currentBand == band)
        m_currentBand = nullptr;
    if (m_currentScene == section)
        m_currentScene = nullptr;
    delete band;
    showInPropertyEditor(m_currentBand);
}

void VERDDocument::removeGroupSections(VERadizoSection *detail)
{
    if (!detail)
        return;
    // Removes only the bands. The groups stay in the list of the detail.
    for (VERadizoGroup *group : qAsConst(detail->groups)) {
        removeSection(group->header());
        removeSection(group->footer());
    }
}

// In a report of labels, stores the height of a label in the detail. Only this function does it: opening a
// report and zooming must not change the report.
void VERDDocument::updatePageSettings()
{
    for (VERDDesignSection *band : qAsConst(m_bands)) {
        // With a label height of 40 mm, the detail gets 40. For other sections the function
        // returns their own height, so the assignment changes nothing.
        band->sectionScene()->height = sectionSizeMM(band->sectionScene()).height();
        updateSection(band);
    }
    adjustContent();
    m_mainWindow->resetManagers(this);
    m_mainWindow->updateLanguageMenu();
}

void VERDDocument::setCurrentDesignSection(VERDDesignSection *band)
{
    m_currentBand = band;
    showInPropertyEditor(band);
}

// Also updates a hidden editor, so that it is correct when it is shown again.
void VERDDocument::showInPropertyEditor(VERDDesignSection *band)
{
    // The documents share the property editor of the main window, so an inactive document must not
    // write to it.
    if (m_mainWindow->activeDocument() != this)
        return;
    m_mainWindow->propertyEditor()->setDocument(this);
    m_mainWindow->propertyEditor()->setSection(band);
}

void VERDDocument::initPropertyEditor()
{
    showInPropertyEditor(m_currentBand);
    m_mainWindow->propertyEditor()->setItem(nullptr);
}

void VERDDocument::slotSectionResized(QSize const &)
{
    // sender() is set only during a signal, so a direct call does nothing.
    if (auto *band = qobject_cast<VERDDesignSection *>(sender()))
        showInPropertyEditor(band);
}

void VERDDocument::updateManagers()
{
    if (m_currentScene)
        m_currentScene->slotSelectionChanged();
}

void VERDDocument::slotSectionClickFocus()
{
    // Ctrl extends the selection over several sections. The test is for Ctrl alone: with
    // Ctrl+Shift the other sections are cleared.
    if (QApplication::keyboardModifiers() == Qt::ControlModifier)
        return;
    for (VERDDesignSection *band : qAsConst(m_bands)) {
        if (band->designArea() != sender())
            band->sectionScene()->clearSelection();
    }
}

void VERDDocument::slotSectionFirstItemSelected(VERadizoItem *item)
{
    int selected = 0;
    for (VERDDesignSection *band : qAsConst(m_bands))
        selected += band->sectionScene()->selectedItems().size();
    // Keeps the reference for alignment. Example: the first click makes the total 1 and stores the
    // item; a Ctrl click on a second one makes it 2 and keeps the first. Null clears the
    // reference.
    if (!item || selected == 1)
        m_firstSelectedItem = item;
}

void VERDDocument::zoom(ZoomMode mode)
{
    using A = VERDDesignArea;
    // The entries must follow the order of ZoomMode, which is the index. A mode beyond the table
    // leaves the zoom as it is, but sizes and ruler are still refreshed.
    static void (A::*const operations[])() = {&A::zoomIn, &A::zoomOut, &A::zoomOne, &A::zoomFull, &A::zoomFit};
    for (VERDDesignSection *band : qAsConst(m_bands)) {
        if (size_t(mode) < std::size(operations))
            (band->designArea()->*operations[mode])();
        // After the loop this is the scale of the last band, and the ruler uses it for all.
        m_zoomScale = band->designArea()->zoomScale();
        showSizeOf(band);
        band->updateSceneRect();
    }
    showInPropertyEditor(m_currentBand);
    m_ruler->setZoomScale(m_zoomScale);
    adjustContent();
}

void VERDDocument::setToolMode()
{
    for (VERDDesignSection *band : qAsConst(m_bands))
        band->designArea()->applyToolState();
}

void VERDDocument::updateGrid()
{
    for (VERDDesignSection *band : qAsConst(m_bands)) {
        VERDSectionScene *scene = band->sectionScene();
        scene->showGrid = m_mainWindow->isShowGrid();
        scene->snapToGridX = m_mainWindow->isSnapGrid();
        scene->snapToGridY = m_mainWindow->isSnapGrid();
        // A grid setting of 0 becomes 1, so the scenes get a positive step.
        scene->gridX = qMax(1, m_mainWindow->grid().x());
        scene->gridY = qMax(1, m_mainWindow->grid().y());
        band->designArea()->viewport()->update();
    }
}
