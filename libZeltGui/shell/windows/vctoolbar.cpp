/*
 * Opens the menus of toolbar buttons when the mouse points at them, and moves from one open menu
 * to the next. addWidget() makes the toolbar the event filter of the buttons and their menus;
 * eventFilter() finds the button pointed at, and Apunta() stores it in m_pBotonActual.
 * PopUpCurrentMenuToolButton() then closes the other menus and opens the stored one, or none if it
 * is null. A separate option adapts the button style to the orientation.
 */
#include "vctoolbar.h"
#include "shell/browsers/vabstractbrowser.h"
#include <QApplication>
#include <QMenu>
#include <QTimer>
#include <QToolButton>

VCToolBar::VCToolBar(QWidget *pParent, unsigned int nOpciones) : QToolBar(pParent), m_nOpciones(nOpciones)
{
    if (m_nOpciones & eSegunOrientacion)
        connect(this, &QToolBar::orientationChanged, this, &VCToolBar::OnOrientationChanged);
}

QAction *VCToolBar::addWidget(QWidget *pWidget)
{
    // The menu must be set before the button is added, or it gets no event filter here.
    auto *pBoton = qobject_cast<QToolButton *>(pWidget);
    if (pBoton && (m_nOpciones & eMenusInstantaneos)) {
        pBoton->setPopupMode(QToolButton::InstantPopup);
        // Without tracking, moves arrive only while a mouse button is pressed, and eventFilter()
        // opens a menu on a move.
        pBoton->setMouseTracking(true);
        pBoton->installEventFilter(this);
        if (pBoton->menu())
            pBoton->menu()->installEventFilter(this);
    }
    return QToolBar::addWidget(pWidget);
}

// Searches all descendants, and the callers use menu() without a check because the result holds
// only buttons that have one.
QList<QToolButton *> VCToolBar::GetBotonesMenu() const
{
    QList<QToolButton *> aBotones;
    const auto aTodos = findChildren<QToolButton *>();
    for (QToolButton *pBoton : aTodos)
        if (pBoton->menu())
            aBotones.append(pBoton);
    return aBotones;
}

void VCToolBar::OnOrientationChanged(Qt::Orientation orientacion)
{
    const auto aBotones = GetBotonesMenu();
    for (QToolButton *pBoton : aBotones)
        pBoton->setToolButtonStyle(orientacion == Qt::Horizontal ? Qt::ToolButtonTextBesideIcon : Qt::ToolButtonIconOnly);
}

void VCToolBar::Apunta(QToolButton *pBoton)
{
    m_pBotonActual = pBoton;
    // Waits until the current event has been handled, as it may belong to a menu that is about to
    // be hidden. If several calls are pending, each uses the latest button.
    QTimer::singleShot(0, this, &VCToolBar::PopUpCurrentMenuToolButton);
}

bool VCToolBar::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    // The first move after an Enter opens the menu. std::exchange() clears the flag, so further
    // moves over the button don't ask again.
    if (auto *pBoton = qobject_cast<QToolButton *>(pObjeto)) {
        // When a key closes a menu, or a dialog closes, the button under the mouse gets an Enter event. The user
        // hasn't pointed at it, so its menu stays closed.
        if (pEvento->type() == QEvent::Enter)
            m_bEntrando = pBoton != m_pBotonActual || QCursor::pos() != m_posCierre;
        else if (pEvento->type() == QEvent::MouseMove && std::exchange(m_bEntrando, false) && pBoton->menu() && !pBoton->menu()->isVisible())
            Apunta(pBoton);
    } else if (qobject_cast<QMenu *>(pObjeto)) {
        if (pEvento->type() == QEvent::Show || pEvento->type() == QEvent::Hide) {
            const auto aBotones = GetBotonesMenu();
            for (QToolButton *pBoton : aBotones)
                pBoton->setDown(pBoton->menu()->isVisible());
            m_posCierre = QCursor::pos();
        } else if (pEvento->type() == QEvent::MouseButtonPress || pEvento->type() == QEvent::MouseButtonDblClick) {
            // The menu is already open when the user clicks its button: the click must not close it.
            if (m_pBotonActual && m_pBotonActual->menu() == pObjeto
                && m_pBotonActual->rect().contains(m_pBotonActual->mapFromGlobal(QCursor::pos())))
                return true;
        } else if (pEvento->type() == QEvent::MouseMove) {
            // An open menu grabs the mouse, so the other buttons get no Enter event.
            const auto aBotones = GetBotonesMenu();
            for (QToolButton *pBoton : aBotones)
                if (pBoton != m_pBotonActual && pBoton->isVisible() && pBoton->rect().contains(pBoton->mapFromGlobal(QCursor::pos())))
                    Apunta(pBoton);
        } else if (pEvento->type() == QEvent::Leave) {
            QWidget *pDebajo = QApplication::widgetAt(QCursor::pos());
            // The menus stay open while the mouse is over the toolbar, one of its children or
            // another menu, such as a submenu. widgetAt() gives null outside the application's
            // windows.
            if (!pDebajo || (pDebajo != this && !isAncestorOf(pDebajo) && !qobject_cast<QMenu *>(pDebajo)))
                Apunta(nullptr);
        }
    }
    return QToolBar::eventFilter(pObjeto, pEvento);
}

void VCToolBar::PopUpCurrentMenuToolButton()
{
    const auto aBotones = GetBotonesMenu();
    for (QToolButton *pBoton : aBotones) {
        if (pBoton != m_pBotonActual && pBoton->menu()->isVisible()) {
            pBoton->menu()->hide();
            pBoton->setDown(false);
        }
    }
    // Also null if the button has been deleted meanwhile, thanks to QPointer.
    if (!m_pBotonActual || !m_pBotonActual->menu())
        return;
    QMenu *pMenu = m_pBotonActual->menu();
    pMenu->adjustSize();                         // its position depends on its size, not set before it is shown
    VAbstractBrowser::PosicionaWidgetRespectoOtro(pMenu, m_pBotonActual);
    QPoint pos = pMenu->pos();
    // Turns a place under the button into one beside it: for a button of 24 x 20, (10, 70) becomes
    // (34, 50).
    if (orientation() == Qt::Vertical)
        pos += QPoint(m_pBotonActual->width(), -m_pBotonActual->height());
    pMenu->popup(pos);
    // popup() returns at once, so the button looks pressed while the menu is open; the Hide event
    // releases it.
    m_pBotonActual->setDown(true);
}
