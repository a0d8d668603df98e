#include "vcgraphicsview.h"
#include <QAction>
#include <QApplication>
#include <QGraphicsScene>
#include <QGraphicsSceneMouseEvent>
#include <QGraphicsView>
#include <QKeyEvent>
#include <QPainter>
#include <QShortcut>
#include <QTimer>

constexpr qreal SombraDePanel = 10, AumentoDePanel = 2.5;

VCGraphicsView::VCGraphicsView(QIcon const &, QGraphicsItem *pParent, Qt::WindowFlags flags)
    : QGraphicsProxyWidget(pParent, flags)
    , m_pAnimacion(new QTimeLine(250, this))
{
    m_pAnimacion->setUpdateInterval(16);
    connect(m_pAnimacion, &QTimeLine::valueChanged, this, &VCGraphicsView::updateStep);
    connect(m_pAnimacion, &QTimeLine::stateChanged, this, &VCGraphicsView::stateChanged);
}

void VCGraphicsView::SetEfectoAutoLupa(bool bActivo)
{
    if (std::exchange(m_bAutoLupa, bActivo) != bActivo && m_bPopup)
        zoomOut();
}

void VCGraphicsView::GuardaInitPosSize()
{
    m_posInicial = pos();
    m_sizeInicial = size();
}

void VCGraphicsView::GoToPosSizeInicial()
{
    if (m_sizeInicial.isValid())
        setGeometry(QRectF(m_posInicial, m_sizeInicial));
}

// --- Frame -------------------------------------------------------------------------------------------------------------

QRectF VCGraphicsView::boundingRect() const { return QGraphicsProxyWidget::boundingRect().adjusted(0, 0, SombraDePanel, SombraDePanel); }

void VCGraphicsView::paintWindowFrame(QPainter *pPintor, QStyleOptionGraphicsItem const *pOpcion, QWidget *pWidget)
{
    const QRectF marco = windowFrameRect();
    QPainterPath sombra;
    sombra.addRect(marco.right(), marco.top() + SombraDePanel, SombraDePanel, marco.height() - SombraDePanel);
    sombra.addRect(marco.left() + SombraDePanel, marco.bottom(), marco.width(), SombraDePanel);
    pPintor->fillPath(sombra, QColor(0, 0, 0, 64));
    QGraphicsProxyWidget::paintWindowFrame(pPintor, pOpcion, pWidget);
}

// --- Zoom --------------------------------------------------------------------------------------------------------------

// Starts the animation at the current size.
void VCGraphicsView::Anima(QTimeLine::Direction eSentido)
{
    m_bAmpliada = eSentido == QTimeLine::Forward;
    m_pAnimacion->setDirection(eSentido);
    if (m_pAnimacion->state() == QTimeLine::NotRunning && m_pAnimacion->currentTime() != (m_bAmpliada ? m_pAnimacion->duration() : 0))
        m_pAnimacion->resume();
}

// Returns the point that stays in place on one axis. This is the centre, unless the panel
// would then grow out of the visible area.
static qreal PuntoFijoDePanel(qreal dDesde, qreal dHasta, qreal dVistoDesde, qreal dVistoHasta)
{
    const auto tocando = [](qreal dBorde, qreal dLimite) { return (AumentoDePanel * dBorde - dLimite) / (AumentoDePanel - 1); };
    const qreal dPunto = qMin(qMax((dDesde + dHasta) / 2, tocando(dHasta, dVistoHasta)), tocando(dDesde, dVistoDesde));
    return qBound(dDesde, dPunto, dHasta);
}

QPointF VCGraphicsView::GetPuntoFijo() const
{
    const QRectF rect = boundingRect();
    QGraphicsView const *pVista = scene() ? scene()->views().value(0) : nullptr;
    if (!pVista)
        return rect.center();
    const QRectF visto = pVista->mapToScene(pVista->viewport()->rect()).boundingRect().translated(-pos());
    return {PuntoFijoDePanel(rect.left(), rect.right(), visto.left(), visto.right()),
            PuntoFijoDePanel(rect.top(), rect.bottom(), visto.top(), visto.bottom())};
}

void VCGraphicsView::zoomIn()
{
    if (!m_pAnimacion->currentTime())
        m_puntoFijo = GetPuntoFijo();
    Anima(QTimeLine::Forward);
}

void VCGraphicsView::zoomOut()
{
    Anima(QTimeLine::Backward);
    GoToPosSizeInicial();
}

void VCGraphicsView::updateStep(qreal dPaso)
{
    const qreal dEscala = 1 + (AumentoDePanel - 1) * dPaso, x = m_puntoFijo.x(), y = m_puntoFijo.y();
    setTransform(QTransform().translate(x, y).scale(dEscala, dEscala).translate(-x, -y));
}

// Caches the picture only at the normal size.
void VCGraphicsView::stateChanged(QTimeLine::State eEstado)
{
    if (eEstado == QTimeLine::Running && m_bAmpliada)
        setCacheMode(NoCache);
    else if (eEstado == QTimeLine::NotRunning && !m_bAmpliada)
        setCacheMode(DeviceCoordinateCache);
}

// --- Mouse and keys ----------------------------------------------------------------------------------------------------

// Uses WindowActivate instead of a focus event, because it also arrives while the scene doesn't have the focus.
bool VCGraphicsView::event(QEvent *pEvento)
{
    if (pEvento->type() == QEvent::WindowActivate)
        emit activado();
    return QGraphicsProxyWidget::event(pEvento);
}

void VCGraphicsView::focusInEvent(QFocusEvent *pEvento)
{
    QGraphicsProxyWidget::focusInEvent(pEvento);
    emit activado();
}

// For Qt the view with all panels has the focus, so it doesn't find the shortcuts of widgets
// inside a panel. This function triggers them.
static bool EjecutaAtajoDePanel(QWidget *pFoco, QKeyEvent const &tecla)
{
    QKeyEvent consulta(QEvent::ShortcutOverride, tecla.key(), tecla.modifiers(), tecla.text());
    consulta.ignore();
    QCoreApplication::sendEvent(pFoco, &consulta);
    if (consulta.isAccepted())                            // an editor needs the key itself
        return false;
    const QKeySequence teclas(tecla.key() | int(tecla.modifiers() & ~Qt::KeypadModifier));
    for (QWidget *pWidget = pFoco; pWidget; pWidget = pWidget->parentWidget()) {
        const auto alcanza = [=](Qt::ShortcutContext eContexto) {
            return eContexto == Qt::WidgetWithChildrenShortcut || (eContexto == Qt::WidgetShortcut && pWidget == pFoco);
        };
        for (QAction *pAction : pWidget->actions()) {
            if (pAction->isEnabled() && pAction->isVisible() && alcanza(pAction->shortcutContext()) && pAction->shortcuts().contains(teclas)) {
                pAction->trigger();
                return true;
            }
        }
        for (QShortcut *pAtajo : pWidget->findChildren<QShortcut *>(QString(), Qt::FindDirectChildrenOnly)) {
            if (pAtajo->isEnabled() && alcanza(pAtajo->context()) && pAtajo->key() == teclas) {
                QShortcutEvent suceso(teclas, pAtajo->id());
                return QCoreApplication::sendEvent(pAtajo, &suceso);
            }
        }
    }
    return false;
}

void VCGraphicsView::keyPressEvent(QKeyEvent *pEvento)
{
    QWidget *pFoco = widget() ? widget()->focusWidget() : nullptr;
    if (!pFoco || !EjecutaAtajoDePanel(pFoco, *pEvento))
        QGraphicsProxyWidget::keyPressEvent(pEvento);
}

void VCGraphicsView::hoverEnterEvent(QGraphicsSceneHoverEvent *pEvento)
{
    QGraphicsProxyWidget::hoverEnterEvent(pEvento);
    if (!m_bAutoLupa)
        return;
    scene()->setActiveWindow(this);
    zoomIn();
}

void VCGraphicsView::hoverLeaveEvent(QGraphicsSceneHoverEvent *pEvento)
{
    QGraphicsProxyWidget::hoverLeaveEvent(pEvento);
    if (m_bAutoLupa && !m_bPopup && m_bAmpliada)
        ReduceTrasPopup();
}

// The scene gets no event when a popup outside of it closes. So this checks repeatedly until it has closed.
void VCGraphicsView::ReduceTrasPopup()
{
    constexpr int nEspera = 100;                          // milliseconds
    if (!QApplication::activePopupWidget()) {
        zoomOut();
        return;
    }
    QTimer::singleShot(nEspera, this, [this] {
        if (QApplication::activePopupWidget() || !isUnderMouse())
            ReduceTrasPopup();
    });
}

bool VCGraphicsView::windowFrameEvent(QEvent *pEvento)
{
    if (!m_bClickLupa || pEvento->type() != QEvent::GraphicsSceneMousePress
        || windowFrameSectionAt(static_cast<QGraphicsSceneMouseEvent *>(pEvento)->pos()) != Qt::TitleBarArea)
        return QGraphicsProxyWidget::windowFrameEvent(pEvento);
    if (m_bAmpliada)
        zoomOut();
    else
        zoomIn();
    return pEvento->isAccepted();
}

// Child items are the popups of the widget.
QVariant VCGraphicsView::itemChange(GraphicsItemChange eCambio, QVariant const &valor)
{
    QGraphicsItem *pHijo = eCambio == ItemChildAddedChange || eCambio == ItemChildRemovedChange ? valor.value<QGraphicsItem *>() : nullptr;
    if (pHijo && scene() && pHijo->scene() == scene()) {
        if (eCambio == ItemChildAddedChange)
            pHijo->installSceneEventFilter(this);
        else
            pHijo->removeSceneEventFilter(this);
    }
    if (eCambio == ItemSceneHasChanged && scene()) {
        for (QGraphicsItem *pAnterior : childItems())
            pAnterior->installSceneEventFilter(this);
    }
    return QGraphicsProxyWidget::itemChange(eCambio, valor);
}

bool VCGraphicsView::sceneEventFilter(QGraphicsItem *pItem, QEvent *pEvento)
{
    if (pItem->isWindow() && (pEvento->type() == QEvent::GrabMouse || pEvento->type() == QEvent::UngrabMouse)) {
        m_bPopup = pItem->isVisible();
        if (!m_bPopup && m_bAmpliada && !isUnderMouse())
            zoomOut();
    }
    return QGraphicsProxyWidget::sceneEventFilter(pItem, pEvento);
}
