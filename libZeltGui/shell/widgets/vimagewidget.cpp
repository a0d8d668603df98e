/*
 * Shows the caller's image inside a frame, with a focus rectangle on top when the widget has the
 * focus. The image is read through its pointer at each paint, so it must stay alive until the
 * pointer is changed or the widget is gone.
 */
#include "vimagewidget.h"
#include "graphics/vcdrawer.h"
#include <QImage>
#include <QPainter>
#include <QStyleOptionFocusRect>

VImageWidget::VImageWidget(QWidget *pParent) : QFrame(pParent)
{
    setAutoFillBackground(true);
    setFrameShadow(QFrame::Sunken);
}

QSize VImageWidget::sizeHint() const
{
    return imagen && !imagen->isNull() ? imagen->size() : QFrame::sizeHint();
}

void VImageWidget::paintEvent(QPaintEvent *pEvento)
{
    QFrame::paintEvent(pEvento);
    QPainter pintor(this);
    // modo is cast, not translated, so the numbers of EViewMode have to agree with those of
    // EMIAspectoDibujoGeneric.
    if (imagen && !imagen->isNull())
        VCDrawer::DrawPixmapHdpi(&pintor, contentsRect(), EMIAspectoDibujoGeneric(modo), QPixmap::fromImage(*imagen));
    if (dibujaFoco && hasFocus()) {
        QStyleOptionFocusRect opcion;
        opcion.initFrom(this);
        opcion.backgroundColor = palette().color(QPalette::Active, QPalette::Highlight);
        style()->drawPrimitive(QStyle::PE_FrameFocusRect, &opcion, &pintor, this);
    }
}
