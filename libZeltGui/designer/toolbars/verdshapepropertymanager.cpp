/*
 * Keeps a current pen, brush and line width, shows them in the toolbar and passes the user's
 * changes on to shapes. Data flows two ways: applyChangesToManager() loads a shape through the
 * ...Changed() functions, while the slots store an edit and call applyChanges(), with
 * applyChangesToItem() writing to a shape. Programmatic updates must not run the slots, or showing
 * an item would also change it. The width is held twice, in millimetres for the item and in pixels
 * in the pen.
 */
#include "verdshapepropertymanager.h"
#include "designer/pickers/verdfillpatterncombo.h"
#include "designer/pickers/verdlinestylecombo.h"
#include "designer/surface/verdruler.h"
#include "designer/verddocument.h"
#include "designer/verdmainwindow.h"
#include "editornumero.h"
#include "report/items/veradizoshapeitem.h"
#include "verdswatch.h"
#include <QColorDialog>
#include <QToolBar>

// The two colour actions exist from here on, with or without a toolbar. The other controls are
// created only by buildToolBar().
VERDShapePropertyManager::VERDShapePropertyManager(VERDMainWindow *mainWindow)
    : VERDPropertyManager(mainWindow), m_lineColorAction(new QAction(tr("Line &color..."), this)),
      m_fillColorAction(new QAction(tr("Fill &color..."), this))
{
    showSwatch(m_lineColorAction, Qt::black);
    showSwatch(m_fillColorAction, Qt::black);
    connect(m_lineColorAction, &QAction::triggered, this, &VERDShapePropertyManager::lineColor);
    connect(m_fillColorAction, &QAction::triggered, this, &VERDShapePropertyManager::fillColor);
}

void VERDShapePropertyManager::buildToolBar(QToolBar *toolBar)
{
    m_toolBar = toolBar;
    if (toolBar) {
        m_widthSpin = new VEditorReal(toolBar);
        m_widthSpin->setRange(0, 10);
        m_widthSpin->setSingleStep(0.05);
        m_widthSpin->setSuffix(QStringLiteral(" mm"));
        m_styleCombo = new VERDLineStyleCombo(toolBar);
        // The index of an entry is the value of its Qt::PenStyle, and in the pattern combo that of
        // its Qt::BrushStyle. The conversions in both directions rely on this.
        m_styleCombo->setCurrentIndex(Qt::SolidLine);
        m_patternCombo = new VERDFillPatternCombo(toolBar);
        m_patternCombo->setCurrentIndex(Qt::NoBrush);
        RuedaSoloConFoco(m_styleCombo);
        RuedaSoloConFoco(m_patternCombo);
        // valueChanged() is also emitted when code sets the value, hence the signal blocker in
        // lineWidthChanged(). The combos use activated(), which only the user triggers.
        connect(m_widthSpin, qOverload<double>(&QDoubleSpinBox::valueChanged), this, &VERDShapePropertyManager::lineWidth);
        connect(m_styleCombo, qOverload<int>(&QComboBox::activated), this, &VERDShapePropertyManager::lineStyle);
        connect(m_patternCombo, qOverload<int>(&QComboBox::activated), this, &VERDShapePropertyManager::fillPattern);

        toolBar->addWidget(m_styleCombo);
        toolBar->addWidget(m_widthSpin);
        toolBar->addAction(m_lineColorAction);
        toolBar->addSeparator();
        toolBar->addWidget(m_patternCombo);
        toolBar->addAction(m_fillColorAction);
    }
    // Stays disabled until applyChangesToManager() loads a shape.
    setEnabled(false);
}

void VERDShapePropertyManager::setEnabled(bool enabled)
{
    m_lineColorAction->setEnabled(enabled);
    m_fillColorAction->setEnabled(enabled);
    if (m_toolBar) {
        m_styleCombo->setEnabled(enabled);
        m_widthSpin->setEnabled(enabled);
        m_patternCombo->setEnabled(enabled);
    }
}

void VERDShapePropertyManager::reset()
{
    // The whole pen and brush are replaced first, since this would discard a colour or width set
    // earlier. An empty QBrush is black with no pattern, so the fill colour is set to white
    // afterwards.
    penChanged(QPen());
    brushChanged(QBrush());
    fillColorChanged(Qt::white);
    lineColorChanged(Qt::black);
    lineWidthChanged(0.1);
}

void VERDShapePropertyManager::penChanged(QPen const &pen)
{
    m_pen = pen;
    if (m_styleCombo)
        m_styleCombo->setCurrentIndex(pen.style() <= Qt::CustomDashLine ? pen.style() : Qt::NoPen);
}

void VERDShapePropertyManager::brushChanged(QBrush const &brush)
{
    m_brush = brush;
    // Gradients and textures come after DiagCrossPattern and have no entry. They appear as no
    // pattern, while m_brush keeps them.
    if (m_patternCombo)
        m_patternCombo->setCurrentIndex(brush.style() <= Qt::DiagCrossPattern ? brush.style() : Qt::NoBrush);
}

void VERDShapePropertyManager::lineColorChanged(QColor const &color)
{
    showSwatch(m_lineColorAction, color);
    m_pen.setColor(color);
}

void VERDShapePropertyManager::fillColorChanged(QColor const &color)
{
    showSwatch(m_fillColorAction, color);
    m_brush.setColor(color);
}

void VERDShapePropertyManager::lineWidthChanged(double millimetres)
{
    m_lineWidth = millimetres;
    // A negative width counts as zero for the pen only; m_lineWidth keeps the value as given.
    m_pen.setWidthF(VERDScale().mmToPixel(std::max(millimetres, 0.0)));
    if (m_widthSpin) {
        // Without the blocker, a width of 12 mm would be cut to the limit of 10 by the spin box,
        // come back through lineWidth() and be applied as an edit.
        const QSignalBlocker notAnEdit(m_widthSpin);
        m_widthSpin->setValue(millimetres);
    }
}

void VERDShapePropertyManager::lineStyle(int idx)
{
    m_pen.setStyle(idx >= Qt::NoPen && idx <= Qt::CustomDashLine ? Qt::PenStyle(idx) : Qt::SolidLine);
    applyChanges(LineStyle);
}

void VERDShapePropertyManager::fillPattern(int idx)
{
    m_brush.setStyle(idx >= Qt::NoBrush && idx <= Qt::DiagCrossPattern ? Qt::BrushStyle(idx) : Qt::NoBrush);
    applyChanges(FillPattern);
}

void VERDShapePropertyManager::lineWidth(double w)
{
    m_lineWidth = w;
    m_pen.setWidthF(VERDScale().mmToPixel(w));
    applyChanges(LineWidth);
}

void VERDShapePropertyManager::lineColor()
{
    // The colour is invalid if the user cancels, and then nothing changes.
    if (const QColor color = QColorDialog::getColor(currentLineColor(), m_mainWindow); color.isValid()) {
        lineColorChanged(color);
        applyChanges(LineColor);
    }
}

void VERDShapePropertyManager::fillColor()
{
    if (const QColor color = QColorDialog::getColor(currentFillColor(), m_mainWindow); color.isValid()) {
        fillColorChanged(color);
        applyChanges(FillColor);
    }
}

void VERDShapePropertyManager::applyChangesToItem(VERadizoItem *item, int property)
{
    auto *shape = dynamic_cast<VERadizoShapeItem *>(item);
    // Relies on the order of the enum: properties before LineWidth aren't for shapes. All is
    // tested separately, so its position doesn't matter here.
    if (!shape || (property != All && property < LineWidth))
        return;
    if (property == LineColor || property == LineStyle)
        shape->setPen(m_pen);
    if (property == All || property == FillColor || property == FillPattern)
        shape->setBrush(m_brush);
    // The item takes millimetres, not the pixel width stored in m_pen.
    if (property == All || property == LineWidth)
        shape->shapeData()->lineWidth = m_lineWidth;
    shape->update();
    if (m_document)
        m_document->setDocumentModified();
}

void VERDShapePropertyManager::applyChangesToManager(VERadizoItem *item)
{
    const auto *shape = dynamic_cast<VERadizoShapeItem *>(item);
    if (!shape)
        return;
    VERadizoShapeData const &d = *shape->shapeData();
    // The pen must come before its colour and width: it replaces m_pen, and lineWidthChanged()
    // then calculates the pixel width from the item's millimetres.
    penChanged(d.pen);
    brushChanged(d.brush);
    lineColorChanged(d.pen.color());
    lineWidthChanged(d.lineWidth);
    fillColorChanged(d.brush.color());
    setEnabled(true);
}
