/*
 * Builds an editor from an inner widget and up to two buttons, and turns its keys and focus
 * changes into calls and events. The browse button, the inner widget and the menu button enter the
 * layout in that order, so its direction alone decides their sides. A subclass calls SetWidget()
 * first: the F4 and Shift+F4 shortcuts need the inner widget. A click or F4 ends in the virtual
 * onPressBrowser(). After SetCaptureAndSendTabs(), eventFilter() passes on what the inner widget
 * and the browse button receive.
 */
#include "vabstractbrowser.h"
#include <QAbstractSpinBox>
#include <QBoxLayout>
#include <QCoreApplication>
#include <QGuiApplication>
#include <QKeyEvent>
#include <QMenu>
#include <QScreen>
#include <QShortcut>
#include <QStyle>
#include <QToolButton>
#include <QWindow>

VAbstractBrowser::VAbstractBrowser(QWidget *pParent) : QWidget(pParent)
{
    m_pBoton = new QToolButton(this);
    m_pBoton->setPopupMode(QToolButton::InstantPopup);
    m_pBoton->setToolButtonStyle(Qt::ToolButtonIconOnly);
    m_pBoton->setSizePolicy(QSizePolicy::Fixed, QSizePolicy::Ignored);
    m_pLayout = new QHBoxLayout(this);
    m_pLayout->setDirection(QBoxLayout::RightToLeft);
    m_pLayout->setSpacing(0);
    m_pLayout->setContentsMargins(0, 0, 0, 0);
    m_pLayout->addWidget(m_pBoton);
    setFocusPolicy(Qt::StrongFocus);
    connect(m_pBoton, &QToolButton::clicked, this, &VAbstractBrowser::OnClickBoton);
}

void VAbstractBrowser::SetWidget(QWidget *pWidget, bool bFocoEnBoton)
{
    m_pWidget = pWidget;
    setSizePolicy(pWidget->sizePolicy());
    setFocusPolicy(pWidget->focusPolicy());

    m_pWidgetFoco = bFocoEnBoton ? m_pBoton : pWidget;
    QWidget *pSinFoco = bFocoEnBoton ? pWidget : m_pBoton;
    // This is the inner widget's policy, copied to the browser above, so the button can take it
    // over before the inner widget gets NoFocus.
    m_pWidgetFoco->setFocusPolicy(focusPolicy());
    pSinFoco->setFocusPolicy(Qt::NoFocus);
    setFocusProxy(m_pWidgetFoco);

    m_pLayout->addWidget(pWidget);
    m_pTecla = new QShortcut(QKeySequence(Qt::Key_F4), m_pWidgetFoco);
    // Acts only while this very widget has the focus, so several browsers in one window can share
    // F4 without ambiguity.
    m_pTecla->setContext(Qt::WidgetShortcut);
    connect(m_pTecla, &QShortcut::activated, this, &VAbstractBrowser::OnClickBoton);
    // Makes SetCaptureAndSendTabs() work before SetWidget() too.
    if (m_bCaptura)
        pWidget->installEventFilter(this);
}

void VAbstractBrowser::SetAnchoBoton(QToolButton *pBoton, QIcon const &icono)
{
    // The real picture may be smaller than iconSize(). A 16 pixel picture with a style margin of 6
    // gives a width of 22.
    const QSize tam = icono.actualSize(pBoton->iconSize());
    pBoton->setIcon(icono);
    pBoton->setFixedWidth(style()->pixelMetric(QStyle::PM_ButtonMargin) + tam.width());
}

void VAbstractBrowser::SetIcono(QIcon const &icono)
{
    SetAnchoBoton(m_pBoton, icono);
    // The vertical policy is Ignored, so the layout wouldn't reserve the icon's height by itself.
    m_pBoton->setMinimumHeight(icono.actualSize(m_pBoton->iconSize()).height());
}

void VAbstractBrowser::ShowButton(bool bVer)
{
    if (!bVer && m_pWidget && m_pWidgetFoco == m_pBoton) {       // a hidden button can't hold the focus
        m_pWidgetFoco = m_pWidget;
        m_pWidget->setFocusProxy(nullptr);
        m_pWidget->setFocusPolicy(focusPolicy());
        setFocusProxy(m_pWidget);
    }
    m_pBoton->setVisible(bVer);
    // A disabled shortcut lets F4 through to the focused widget while the button is hidden.
    if (m_pTecla)
        m_pTecla->setEnabled(bVer);
}

void VAbstractBrowser::SetAlignBoton(Qt::Alignment alineacion)
{
    // The comparison is exact: a combined value such as AlignRight | AlignVCenter changes nothing.
    if (alineacion == Qt::AlignRight)
        m_pLayout->setDirection(QBoxLayout::RightToLeft);
    else if (alineacion == Qt::AlignLeft)
        m_pLayout->setDirection(QBoxLayout::LeftToRight);
}

Qt::Alignment VAbstractBrowser::GetAlignBoton() const
{
    return m_pLayout->direction() == QBoxLayout::RightToLeft ? Qt::AlignRight : Qt::AlignLeft;
}

// The two buttons are always on opposite sides.
void VAbstractBrowser::SetAlignBotonMenu(Qt::Alignment alineacion)
{
    if (alineacion == Qt::AlignRight)
        SetAlignBoton(Qt::AlignLeft);
    else if (alineacion == Qt::AlignLeft)
        SetAlignBoton(Qt::AlignRight);
}

Qt::Alignment VAbstractBrowser::GetAlignBotonMenu() const
{
    return GetAlignBoton() == Qt::AlignRight ? Qt::AlignLeft : Qt::AlignRight;
}

void VAbstractBrowser::SetMenu(QMenu *pMenu)
{
    // removeAction() ignores actions that were never added. If the old menu was destroyed, m_pMenu
    // is already null.
    if (m_pMenu && m_pMenu != pMenu)
        for (QAction *pAccion : m_pMenu->actions())
            removeAction(pAccion);
    m_pMenu = pMenu;
    if (!pMenu) {
        delete m_pBotonMenu;
        m_pBotonMenu = nullptr;
        return;
    }
    const QKeySequence tecla(Qt::SHIFT + Qt::Key_F4);
    if (!m_pBotonMenu) {
        m_pBotonMenu = new QToolButton(this);
        m_pBotonMenu->setToolButtonStyle(Qt::ToolButtonIconOnly);
        m_pBotonMenu->setSizePolicy(QSizePolicy::Fixed, QSizePolicy::Ignored);
        m_pBotonMenu->setFocusPolicy(Qt::NoFocus);
        m_pBotonMenu->setPopupMode(QToolButton::InstantPopup);
        m_pBotonMenu->setArrowType(Qt::NoArrow);
        m_pLayout->addWidget(m_pBotonMenu);
    }
    if (!m_pTeclaMenu && m_pWidget) {           // one for all menus: two with the same key would be ambiguous
        m_pTeclaMenu = new QShortcut(tecla, m_pWidget);
        m_pTeclaMenu->setContext(Qt::WidgetWithChildrenShortcut);
        connect(m_pTeclaMenu, &QShortcut::activated, this, [this] {
            // The shortcut outlives the button, which SetMenu(nullptr) deletes.
            if (m_pBotonMenu)
                m_pBotonMenu->click();
        });
    }
    SetAnchoBoton(m_pBotonMenu, pMenu->icon().isNull() ? QIcon(":/Resources/iconoMenu.png") : pMenu->icon());
    m_pBotonMenu->setMenu(pMenu);
    // A menu titled Options gives "Options(Shift+F4)". One arg() call for both values keeps a "%2"
    // in the title from being replaced.
    m_pBotonMenu->setToolTip(tr("%1(%2)").arg(pMenu->title(), tecla.toString(QKeySequence::PortableText)));
}

void VAbstractBrowser::ShowBotonMenu(bool bVer)
{
    if (m_pBotonMenu)
        m_pBotonMenu->setVisible(bVer);
}

void VAbstractBrowser::setBotonMenuReadOnly(bool bSoloLectura)
{
    // isEnabledTo() ignores a disabled browser or container and gives the button's own state.
    const bool bEstaba = m_pBotonMenu && m_pBotonMenu->isEnabledTo(this);
    if (m_pBotonMenu)
        m_pBotonMenu->setEnabled(!bSoloLectura);
    // Goes on only when the state changes: enabled and now read-only, or disabled and now
    // editable. Repeated calls leave the actions alone.
    if (bEstaba != bSoloLectura || !m_pMenu)
        return;
    // The menu's actions are added to the browser, so that their shortcuts work while it has the focus.
    for (QAction *pAccion : m_pMenu->actions())
        bSoloLectura ? removeAction(pAccion) : addAction(pAccion);
}

void VAbstractBrowser::SetTeclaAceleradora(QKeySequence const &tecla)
{
    if (m_pTecla)
        m_pTecla->setKey(tecla);
}

void VAbstractBrowser::GetTeclaAceleradora(QKeySequence &tecla) const
{
    // Before SetWidget() there is no shortcut, and the caller's value stays as it was.
    if (m_pTecla)
        tecla = m_pTecla->key();
}

void VAbstractBrowser::PosicionaWidgetRespectoOtro(QWidget *pWidget, QWidget *pOtro)
{
    if (!pWidget || !pOtro)
        return;
    // The last pixel row still belongs to the widget, so screenAt() finds its screen: with top 100
    // and height 20, y is 119.
    QPoint punto = pOtro->mapToGlobal(QPoint(0, pOtro->height() - 1));
    QScreen *pPantalla = QGuiApplication::screenAt(punto);     // a window may span two screens
    if (!pPantalla)
        pPantalla = pOtro->screen();
    const QRect zona = pPantalla->availableGeometry();
    const QSize tam = pWidget->frameGeometry().size();
    // QRect::right() is one less than left + width, hence the sum. In a zone from 0 to 1920, a
    // popup 300 wide at 1700 moves to 1620.
    if (punto.x() + tam.width() > zona.left() + zona.width())
        punto.setX(zona.left() + zona.width() - tam.width());
    // Comes after the shift to the left, so a popup wider than the screen still shows its left
    // edge.
    punto.setX(qMax(punto.x(), zona.left()));
    // With the widget's top at 1000 and a popup 200 high, the popup goes to 800. If that is above
    // the zone, its top edge wins.
    if (punto.y() + tam.height() > zona.top() + zona.height())
        punto.setY(qMax(pOtro->mapToGlobal(QPoint()).y() - tam.height(), zona.top()));
    pWidget->move(punto);
}

void VAbstractBrowser::OnClickBoton()
{
    // F4 can arrive while the button is disabled, so the state is tested here for both ways in.
    if (m_pBoton->isVisible() && m_pBoton->isEnabled())
        onPressBrowser();
}

bool VAbstractBrowser::isButtonVisible()
{
    return m_pBoton->isVisible();
}

bool VAbstractBrowser::isMenuButtonVisible()
{
    return m_pBotonMenu && m_pBotonMenu->isVisible();
}

void VAbstractBrowser::SetCaptureAndSendTabs()
{
    m_bCaptura = true;
    if (m_pWidget)
        m_pWidget->installEventFilter(this);
    m_pBoton->installEventFilter(this);
}

QSize VAbstractBrowser::sizeHint() const
{
    // The buttons don't count: they take their room from the inner widget.
    return m_pWidget ? m_pWidget->sizeHint() : QWidget::sizeHint();
}

bool VAbstractBrowser::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    if (!m_bCaptura || (pObjeto != m_pWidget && pObjeto != m_pBoton))
        return QWidget::eventFilter(pObjeto, pEvento);
    switch (pEvento->type()) {
    case QEvent::FocusIn:
    case QEvent::FocusOut: {
        const bool bGanado = pEvento->type() == QEvent::FocusIn;
        // Handlers run by interpretText() or by the notice may delete the object, and the browser
        // with it. After the notice only this local pointer is used.
        const QPointer<QObject> pVivo(pObjeto);
        // The container may close the editor at this event, so the typed text must become its value before.
        if (auto *pSpin = bGanado ? nullptr : qobject_cast<QAbstractSpinBox *>(pObjeto))
            pSpin->interpretText();
        QEvent aviso(bGanado ? EventoFocoGanado : EventoFocoPerdido);
        if (pVivo)
            QCoreApplication::sendEvent(this, &aviso);
        // True stops Qt from delivering the event to a deleted object.
        return !pVivo;                        // the widget itself needs its focus events too
    }
    case QEvent::KeyPress: {
        auto *pTecla = static_cast<QKeyEvent *>(pEvento);
        // Shift+Up goes to the browser like Up, but Ctrl+Up stays with the editor.
        const bool bVertical = pTecla->key() == Qt::Key_Up || pTecla->key() == Qt::Key_Down;
        if (pTecla->key() != Qt::Key_Tab && pTecla->key() != Qt::Key_Backtab
            && !(bVertical && !(pTecla->modifiers() & Qt::ControlModifier)))
            return false;
        QCoreApplication::sendEvent(this, pTecla);
        // Keeps the inner widget from acting on the key as well, for example by stepping a value
        // with Up.
        return true;
    }
    default:
        return false;
    }
}
