#include "vceditorpopup.h"
#include "vabstractbrowser.h"
#include <QAbstractEventDispatcher>
#include <QApplication>
#include <QDeadlineTimer>
#include <QKeyEvent>
#include <QPushButton>
#include <QScopedValueRollback>
#include <QShortcut>
#include <QSizeGrip>
#include <QVBoxLayout>
#include <QWindow>
#include <qpa/qwindowsysteminterface.h>

// Qt's internal function for mouse events from the system. Used to repeat a click.
Q_GUI_EXPORT void qt_handleMouseEvent(QWindow *pWindow, QPointF const &local, QPointF const &global, Qt::MouseButtons pulsados,
                                      Qt::MouseButton boton, QEvent::Type eTipo, Qt::KeyboardModifiers modificadores, int nTiempo);

VCEditorPopup::VCEditorPopup(QWidget *pParent) : QWidget(pParent, Qt::Popup) {}

void VCEditorPopup::setEditor(QWidget *pEditor)
{
    if (!m_pLayout) {
        m_pLayout = new QVBoxLayout(this);
        m_pLayout->setContentsMargins(0, 0, 0, 0);
        m_pLayout->setSpacing(0);
    }
    m_pEditor = pEditor;
    m_pLayout->addWidget(pEditor);
}

void VCEditorPopup::SetVerBotones(bool bVer)
{
    m_bVerBotones = bVer;
    if (bVer && !m_pBotonAceptar) {
        m_pBotonAceptar = new QPushButton(tr("Aceptar"), this);
        m_pBotonAceptar->setDefault(true);
        m_pBotonCancelar = new QPushButton(tr("Cancelar"), this);
        m_pBotonCancelar->setAutoDefault(true);                  // Return on it cancels
        connect(m_pBotonAceptar, &QPushButton::clicked, this, &VCEditorPopup::onClickAceptar);
        connect(m_pBotonCancelar, &QPushButton::clicked, this, &VCEditorPopup::onClickCancelar);
        auto *pFila = new QHBoxLayout;
        pFila->setContentsMargins(0, 0, 0, 0);
        pFila->setSpacing(0);
        pFila->addWidget(m_pBotonAceptar);
        pFila->addWidget(m_pBotonCancelar);
        m_pLayout->addLayout(pFila);
    }
    if (m_pBotonAceptar) {
        m_pBotonAceptar->setVisible(bVer);
        m_pBotonCancelar->setVisible(bVer);
    }
}

void VCEditorPopup::SetSizeGripEnabled(bool bActivo)
{
    if (bActivo == (m_pSizeGrip != nullptr))
        return;
    if (!bActivo) {
        delete m_pSizeGrip;
        m_pSizeGrip = nullptr;
        qDeleteAll(m_teclasTam);
        m_teclasTam.clear();
        return;
    }
    m_pSizeGrip = new QSizeGrip(this);
    m_pSizeGrip->resize(m_pSizeGrip->sizeHint());
    ColocaSizeGrip();
    const QPair<int, void (VCEditorPopup::*)()> aTeclas[] = {
        {Qt::Key_Right, &VCEditorPopup::onIncrementaAncho},
        {Qt::Key_Down, &VCEditorPopup::onIncrementaAlto},
        {Qt::Key_Left, &VCEditorPopup::onDecrementaAncho},
        {Qt::Key_Up, &VCEditorPopup::onDecrementaAlto},
    };
    for (auto const &tecla : aTeclas) {
        auto *pTecla = new QShortcut(QKeySequence(Qt::CTRL + tecla.first), this);
        connect(pTecla, &QShortcut::activated, this, tecla.second);
        m_teclasTam.append(pTecla);
    }
}

void VCEditorPopup::SetWidgetMantenerFoco(QWidget *pWidget)
{
    m_pMantenerFoco = pWidget;
    if (!pWidget)
        return;
    m_bMantenerFoco = true;
    setFocusPolicy(Qt::NoFocus);
    setFocusProxy(pWidget);
    setAttribute(Qt::WA_InputMethodEnabled);
    connect(qApp, &QGuiApplication::applicationStateChanged, this, [this](Qt::ApplicationState eEstado) {
        if (eEstado == Qt::ApplicationInactive)
            hide();                           // another program has the keyboard
    });
}

// Gives the keyboard focus back to the field's window at once. Otherwise keys that are typed while the field waits
// for its server would go to the popup, and be lost if it is deleted. Qt must also process the popup's short focus
// now: if it did so after a key has closed the popup, the focus would jump back from the next field to this one.
// Meanwhile no timer may replay waiting keys or clicks.
void VCEditorPopup::setVisible(bool bVisible)
{
    QWidget::setVisible(bVisible);
    if (!bVisible || !m_pMantenerFoco)
        return;
    const QPointer<VCEditorPopup> vivo(this);
    const QDeadlineTimer plazo(50);
    while (vivo && isVisible() && QGuiApplication::focusWindow() != windowHandle() && !plazo.hasExpired())
        QCoreApplication::processEvents(QEventLoop::ExcludeUserInputEvents | QEventLoop::X11ExcludeTimers);
    QAbstractEventDispatcher::instance()->wakeUp();          // otherwise skipped keys would wait for other events
    if (vivo && isVisible()) {
        windowHandle()->setKeyboardGrabEnabled(false);       // else the next closing window would grab the keyboard again
        QWindowSystemInterface::handleWindowActivated<QWindowSystemInterface::SynchronousDelivery>(m_pMantenerFoco->window()->windowHandle());
    }
    QCursor::pos();                                          // sends all this to X11 now, not after the field's request to its server
}

// Keys that were typed while the popup was closing go to the widget that has the focus in the field's window.
bool VCEditorPopup::event(QEvent *pEvento)
{
    const bool bTecla = pEvento->type() == QEvent::KeyPress || pEvento->type() == QEvent::KeyRelease;
    QWidget *pFoco = bTecla && m_pMantenerFoco && !isVisible() ? m_pMantenerFoco->window()->focusWidget() : nullptr;
    return pFoco ? QCoreApplication::sendEvent(pFoco, pEvento) : QWidget::event(pEvento);
}

void VCEditorPopup::showEvent(QShowEvent *pEvento)
{
    QWidget::showEvent(pEvento);
    QWidget *pAncla = m_pMantenerFoco ? m_pMantenerFoco.data() : parentWidget();
    if (m_pMantenerFoco) {
        m_pMantenerFoco->installEventFilter(this);
        installEventFilter(this);
        windowHandle()->installEventFilter(this);
        if (QWindow *pVentana = m_pMantenerFoco->window()->windowHandle())
            pVentana->installEventFilter(this);
    }
    if (!pAncla || !m_pEditor || windowType() != Qt::Popup)
        return;
    if (!m_pMantenerFoco || pAncla->width() > m_pEditor->width())
        m_pEditor->setMinimumWidth(pAncla->width());
    m_pLayout->activate();
    resize(size().expandedTo(m_pLayout->totalMinimumSize()));    // its position depends on its size
    VAbstractBrowser::PosicionaWidgetRespectoOtro(this, pAncla);
    if (!m_pMantenerFoco)
        m_pEditor->setFocus(Qt::OtherFocusReason);
}

void VCEditorPopup::hideEvent(QHideEvent *pEvento)
{
    if (m_pMantenerFoco)
        m_pMantenerFoco->removeEventFilter(this);
    removeEventFilter(this);
    QWidget::hideEvent(pEvento);
}

void VCEditorPopup::onClickAceptar()
{
    hide();
    onAceptar();
    emit accepted();
}

void VCEditorPopup::onClickCancelar()
{
    hide();
    onCancelar();
}

void VCEditorPopup::keyPressEvent(QKeyEvent *pEvento)
{
    QWidget::keyPressEvent(pEvento);
    if (pEvento->key() == Qt::Key_Return || pEvento->key() == Qt::Key_Enter) {
        pEvento->accept();
        onClickAceptar();
    }
}

void VCEditorPopup::mousePressEvent(QMouseEvent *pEvento)
{
    // The click that closes the popup must not reach the browse button below, which would open it again.
    QWidget *pPadre = parentWidget();
    const bool bEnPadre = pPadre && pPadre->rect().contains(pPadre->mapFromGlobal(pEvento->globalPos()));
    setAttribute(Qt::WA_NoMouseReplay, !m_pMantenerFoco && bEnPadre);
    QWidget::mousePressEvent(pEvento);
}

void VCEditorPopup::closeEvent(QCloseEvent *pEvento)
{
    QWidget::closeEvent(pEvento);
    if (m_bVerBotones)
        return;
    if (QWidget *pFoco = focusWidget())
        pFoco->clearFocus();                  // ends an edit in progress
    onAceptar();
}

void VCEditorPopup::ColocaSizeGrip()
{
    if (!m_pSizeGrip)
        return;
    const int nX = isRightToLeft() ? 0 : width() - m_pSizeGrip->width();
    m_pSizeGrip->move(nX, height() - m_pSizeGrip->height());
    m_pSizeGrip->raise();
}

void VCEditorPopup::resizeEvent(QResizeEvent *pEvento)
{
    QWidget::resizeEvent(pEvento);
    ColocaSizeGrip();
    setAttribute(Qt::WA_Resized);             // later changes of the layout don't shrink it back
}

// Sends a click outside the popup and its field to the widget under the mouse, even if the popup has closed meanwhile. Does
// so at once: Qt would wait until after the next keys, which may be meant for that widget. True: the click was outside.
bool VCEditorPopup::PasaClic(QMouseEvent const &clic)
{
    const bool bPulsa = clic.type() != QEvent::MouseButtonRelease;
    const bool bEnCampo = m_pMantenerFoco->rect().contains(m_pMantenerFoco->mapFromGlobal(clic.globalPos()));
    const bool bAlLado = bPulsa ? !isVisible() || (!bEnCampo && !geometry().contains(clic.globalPos())) : m_bClicAlLado;
    m_bClicAlLado = bPulsa && bAlLado;
    if (!bAlLado || clic.flags() & Qt::MouseEventCreatedDoubleClick)                   // the double click follows as another event
        return bAlLado;
    if (bPulsa && isVisible())
        close();
    QWidget const *pDebajo = QApplication::widgetAt(clic.globalPos());
    QWindow *pWindow = (pDebajo ? pDebajo : m_pMantenerFoco.data())->window()->windowHandle();
    const int nTiempo = int(clic.timestamp()) - 1;        // with the same time Qt would see a double click
    qt_handleMouseEvent(pWindow, pWindow->mapFromGlobal(clic.globalPos()), clic.globalPos(), clic.buttons(), clic.button(), clic.type(),
                        clic.modifiers(), nTiempo);
    return true;
}

bool VCEditorPopup::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    const QEvent::Type eTipo = pEvento->type();
    if (eTipo == QEvent::FocusAboutToChange && isVisible())
        return true;                          // otherwise composing text in the field would end
    const bool bClic = eTipo == QEvent::MouseButtonPress || eTipo == QEvent::MouseButtonRelease || eTipo == QEvent::MouseButtonDblClick;
    if (bClic && pObjeto == windowHandle() && m_pMantenerFoco)
        return PasaClic(*static_cast<QMouseEvent *>(pEvento));
    if (bClic && pObjeto->isWindowType()) {               // a click on the field's window, made before the popup opened
        if (eTipo != QEvent::MouseButtonRelease && isVisible())
            close();
        return false;
    }
    if (pObjeto == m_pMantenerFoco && pEvento->type() == QEvent::FocusOut && m_bMantenerFoco && isVisible())
        return true;                          // the field still looks focused
    if (pObjeto != this || !m_pMantenerFoco)
        return QWidget::eventFilter(pObjeto, pEvento);
    switch (pEvento->type()) {
    case QEvent::KeyPress:
    case QEvent::KeyRelease: {
        {
            const QScopedValueRollback<bool> guarda(m_bMantenerFoco, false);
            QCoreApplication::sendEvent(m_pMantenerFoco, pEvento);
        }
        if (pEvento->isAccepted())
            return true;
        switch (static_cast<QKeyEvent *>(pEvento)->key()) {
        case Qt::Key_Escape:
        case Qt::Key_Tab:
        case Qt::Key_Backtab:
        case Qt::Key_Return:
        case Qt::Key_Enter:
            hide();
            break;
        default:
            break;
        }
        return true;
    }
    case QEvent::ShortcutOverride:
    case QEvent::InputMethod:
        QCoreApplication::sendEvent(m_pMantenerFoco, pEvento);
        return false;
    default:
        return QWidget::eventFilter(pObjeto, pEvento);
    }
}
