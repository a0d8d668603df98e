#pragma once
#include "inicioarrastre.h"
#include <QPointer>

// A view that reports the beginning of a drag by a signal of its own. The receiver creates the drag.
template <class Vista> class VCVistaArrastrable : public Vista
{
public:
    using Vista::Vista;

protected:
    virtual void AnunciaArrastre() = 0;

    void mousePressEvent(QMouseEvent *pEvent) override
    {
        if (pEvent->button() == Qt::LeftButton)
            dragStartPos = pEvent->pos();
        Vista::mousePressEvent(pEvent);
    }
    void mouseMoveEvent(QMouseEvent *pEvent) override
    {
        if (!EsInicioArrastre(pEvent, dragStartPos))
            return Vista::mouseMoveEvent(pEvent);
        const QPointer<QWidget> vivo(this);                  // the drop may close the window
        AnunciaArrastre();
        // The button is still pressed, so nothing was dragged: a release event ends the pressed state. After a
        // drag it would select the row under the mouse.
        if (vivo && QGuiApplication::mouseButtons().testFlag(Qt::LeftButton))
            this->mouseReleaseEvent(pEvent);
    }

private:
    QPoint dragStartPos;
};
