#pragma once
#include <QOpenGLContext>
#include <QQuickWindow>

// Before a QML widget is made: on a machine without OpenGL, pages are drawn without it.
inline void PreparaDibujoQml()
{
    static const bool bTarjeta = QOpenGLContext().create();
    if (!bTarjeta && QQuickWindow::sceneGraphBackend().isEmpty())
        QQuickWindow::setSceneGraphBackend(QSGRendererInterface::Software);
}
