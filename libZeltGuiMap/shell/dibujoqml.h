#pragma once
#include <QOpenGLContext>
#include <QQuickWindow>

// Call this before creating a QML widget. Selects drawing by software if there is no OpenGL.
inline void PreparaDibujoQml()
{
    static const bool bTarjeta = QOpenGLContext().create();
    if (!bTarjeta && QQuickWindow::sceneGraphBackend().isEmpty())
        QQuickWindow::setSceneGraphBackend(QSGRendererInterface::Software);
}
