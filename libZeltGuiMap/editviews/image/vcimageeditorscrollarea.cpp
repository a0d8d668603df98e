/*
 * Puts the canvas into the scroll area and connects its signals to those of the same name here, so
 * that users of the scroll area needn't know the canvas.
 */
#include "vcimageeditorscrollarea.h"

VCImageEditorScrollArea::VCImageEditorScrollArea(QWidget *pParent) : QScrollArea(pParent), m_pCanvas(new VCImageEditorCanvas(this))
{
    using C = VCImageEditorCanvas;
    using S = VCImageEditorScrollArea;
    setBackgroundRole(QPalette::Dark);
    setFrameShape(QFrame::NoFrame);
    setAlignment(Qt::AlignCenter);
    // From here on the scroll area owns the canvas.
    setWidget(m_pCanvas);
    connect(m_pCanvas, &C::toolChanged, this, &S::toolChanged);
    connect(m_pCanvas, &C::colorDraw1Changed, this, &S::colorDraw1Changed);
    connect(m_pCanvas, &C::colorDraw2Changed, this, &S::colorDraw2Changed);
    connect(m_pCanvas, &C::zoomChanged, this, &S::zoomChanged);
    connect(m_pCanvas, &C::showGridEnabled, this, &S::showGridEnabled);
}
