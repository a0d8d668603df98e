#pragma once
#include "inicioarrastre.h"
#include <QPointer>

// A view that announces the start of a drag by a signal of its own; the receiver builds the drag itself.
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
        // Nothing was dragged: a release ends the pressed state. After a drag it would select the row that the pointer had strayed to.
        if (vivo && QGuiApplication::mouseButtons().testFlag(Qt::LeftButton))
            this->mouseReleaseEvent(pEvent);
    }

private:
    QPoint dragStartPos;
};
