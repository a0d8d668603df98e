/*
 * Keeps a grip in the bottom right corner of its parent and turns drags and arrow keys into new
 * sizes for that parent. An event filter on the parent supplies the keys and the resize events,
 * and Coloca() puts the grip back in the corner after a change. The parent must not be null, since
 * the constructor already uses it.
 */
#include "vcsizegrip.h"
#include <QApplication>
#include <QMouseEvent>
#include <QPainter>
#include <QStyleOptionSizeGrip>

VCSizeGrip::VCSizeGrip(QWidget *pParent) : QWidget(pParent), m_nSize(style()->pixelMetric(QStyle::PM_SizeGripSize, nullptr, this))
{
    Coloca();
    setCursor(Qt::SizeFDiagCursor);
    pParent->installEventFilter(this);
}

void VCSizeGrip::Coloca()
{
    // With a parent of 200 x 100 and a grip of 16, the grip goes to (183, 83).
    move(parentWidget()->width() - 1 - m_nSize, parentWidget()->height() - 1 - m_nSize);
}

QSize VCSizeGrip::sizeHint() const
{
    QStyleOption opcion;
    opcion.initFrom(this);
    return style()->sizeFromContents(QStyle::CT_SizeGrip, &opcion, QSize(m_nSize, m_nSize), this);
}

bool VCSizeGrip::eventFilter(QObject *, QEvent *pEvento)
{
    if (pEvento->type() == QEvent::Resize) {
        Coloca();
    } else if (pEvento->type() == QEvent::KeyPress) {
        auto const *pTecla = static_cast<QKeyEvent *>(pEvento);
        const int nPaso = pTecla->modifiers() & Qt::ControlModifier ? 5 : 1;
        QWidget *pPadre = parentWidget();
        switch (pTecla->key()) {
        case Qt::Key_Left: pPadre->resize(pPadre->width() - nPaso, pPadre->height()); break;
        case Qt::Key_Right: pPadre->resize(pPadre->width() + nPaso, pPadre->height()); break;
        case Qt::Key_Up: pPadre->resize(pPadre->width(), pPadre->height() - nPaso); break;
        case Qt::Key_Down: pPadre->resize(pPadre->width(), pPadre->height() + nPaso); break;
        }
    }
    // The parent still handles every event itself; the filter only listens.
    return false;
}

void VCSizeGrip::mousePressEvent(QMouseEvent *pEvento)
{
    m_posPantalla = pEvento->globalPos();
    m_rectPadre = parentWidget()->geometry();
}

void VCSizeGrip::mouseReleaseEvent(QMouseEvent *pEvento)
{
    m_posPantalla = pEvento->globalPos();
}

void VCSizeGrip::mouseMoveEvent(QMouseEvent *pEvento)
{
    if (pEvento->buttons() != Qt::LeftButton)
        return;
    // In the parent's coordinates the mouse position is also the wanted size: at (300, 200) the
    // parent is asked to become 300 x 200.
    const QPoint pos = mapToParent(pEvento->pos());
    parentWidget()->resize(pos.x(), pos.y());
    Coloca();
}

void VCSizeGrip::paintEvent(QPaintEvent *)
{
    QPainter painter(this);
    QStyleOptionSizeGrip opcion;
    opcion.initFrom(this);
    opcion.corner = Qt::BottomRightCorner;
    style()->drawControl(QStyle::CE_SizeGrip, &opcion, &painter, this);
}
