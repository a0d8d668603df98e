#include "vcquickwidget.h"
#include <QGuiApplication>
#include <QQuickWindow>

VCQuickWidget::VCQuickWidget(QWidget *pParent)
    : QQuickWidget(pParent)
{
    // The page takes the focus only while its window has the keyboard, which a menu that has just closed may still hold.
    connect(qGuiApp, &QGuiApplication::focusWindowChanged, this, [this] {
        QFocusEvent foco(QEvent::FocusIn, Qt::ActiveWindowFocusReason);
        if (hasFocus() && !quickWindow()->activeFocusItem())
            focusInEvent(&foco);
    });
}

// Without OpenGL the pictures of a page are freed when the next one is painted, and by nobody after the last.
VCQuickWidget::~VCQuickWidget()
{
    if (QQuickWindow::sceneGraphBackend() != QLatin1String("software"))
        return;
    setSource(QUrl());
    grabFramebuffer();
}
