/*
 * Lets a splitter grow with a dragged pane, and paints its handles on a part of their length if
 * asked to. In the growing mode each drag reaches OnSplitterMoved(), which compares the real sizes
 * with m_aSizes, resizes the whole splitter by the difference and restores the other panes.
 */
#include "vcsplitter.h"
#include <QEvent>
#include <QPainter>
#include <QStyleOption>

VCSplitter::VCSplitter(ETipoRedimensionado eTipo, QWidget *pParent) : VCSplitter(Qt::Horizontal, eTipo, pParent)
{
}

VCSplitter::VCSplitter(Qt::Orientation orientacion, ETipoRedimensionado eTipo, QWidget *pParent)
    : QSplitter(orientacion, pParent), m_eTipo(eTipo)
{
    if (m_eTipo == eCreciente)
        connect(this, &QSplitter::splitterMoved, this, &VCSplitter::OnSplitterMoved);
}

QSplitterHandle *VCSplitter::createHandle()
{
    return new VCSplitterHandle(orientation(), this);
}

void VCSplitter::OnSplitterMoved(int, int nIndice)
{
    // Handle n lies after pane n - 1. While m_aSizes is empty the check below ends the method.
    const int nPanel = nIndice - 1;
    const QList<int> aActuales = sizes();
    if (nPanel < 0 || nPanel >= m_aSizes.size() || nPanel >= aActuales.size())
        return;
    // With {100, 200} stored, dragging handle 1 by 30 gives {130, 170}. The splitter grows by 30
    // and {130, 200} is set. setSizes() doesn't emit splitterMoved, so this slot isn't called
    // again.
    const int nDelta = aActuales.at(nPanel) - m_aSizes.at(nPanel);
    if (orientation() == Qt::Horizontal)
        resize(width() + nDelta, height());
    else
        resize(width(), height() + nDelta);
    m_aSizes[nPanel] += nDelta;
    setSizes(m_aSizes);
}

VCSplitterHandle::VCSplitterHandle(Qt::Orientation orientacion, QSplitter *pSplitter) : QSplitterHandle(orientacion, pSplitter)
{
}

bool VCSplitterHandle::event(QEvent *pEvento)
{
    if (pEvento->type() == QEvent::HoverEnter || pEvento->type() == QEvent::HoverLeave)
        m_bHover = pEvento->type() == QEvent::HoverEnter;
    return QSplitterHandle::event(pEvento);
}

void VCSplitterHandle::paintEvent(QPaintEvent *pEvento)
{
    if (m_nLongitud == -1) {
        QSplitterHandle::paintEvent(pEvento);
        return;
    }
    QStyleOption opcion;
    opcion.rect = rect();
    // The handle of a horizontal splitter is upright, so its length is its height.
    if (splitter()->orientation() == Qt::Horizontal)
        opcion.rect.setHeight(m_nLongitud);
    else
        opcion.rect.setWidth(m_nLongitud);
    opcion.palette = palette();
    opcion.state.setFlag(QStyle::State_Horizontal, splitter()->orientation() == Qt::Horizontal);
    opcion.state.setFlag(QStyle::State_MouseOver, m_bHover);
    opcion.state.setFlag(QStyle::State_Enabled, isEnabled());
    QPainter painter(this);
    splitter()->style()->drawControl(QStyle::CE_Splitter, &opcion, &painter, splitter());
}
