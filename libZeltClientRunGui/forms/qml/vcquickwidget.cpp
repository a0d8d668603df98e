#include "vcquickwidget.h"
#include <QGuiApplication>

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
