#include "vcquickwidget.h"
#include <QGuiApplication>
#include <QQuickWindow>

VCQuickWidget::VCQuickWidget(QWidget *pParent)
    : QQuickWidget(pParent)
{
    // The page gets the focus only if its window has the keyboard, which a menu that has just closed may still hold.
    // Repeats the focus event when the window gets the keyboard.
    connect(qGuiApp, &QGuiApplication::focusWindowChanged, this, [this] {
        QFocusEvent foco(QEvent::FocusIn, Qt::ActiveWindowFocusReason);
        if (hasFocus() && !quickWindow()->activeFocusItem())
            focusInEvent(&foco);
    });
}

// The software renderer frees the pictures of a page when it paints the next frame. Paints an empty
// frame, so that the last pictures are freed, too.
VCQuickWidget::~VCQuickWidget()
{
    if (QQuickWindow::sceneGraphBackend() != QLatin1String("software"))
        return;
    setSource(QUrl());
    grabFramebuffer();
}
