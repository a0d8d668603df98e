#pragma once
#include <QGraphicsProxyWidget>
#include <QTimeLine>

// Shows a widget as a window with a shadow in a graphics scene. It is enlarged while the mouse is
// over it, or after a click on its title bar.
class VCGraphicsView : public QGraphicsProxyWidget
{
    Q_OBJECT
public:
    enum { Type = UserType + 40 };
    explicit VCGraphicsView(QIcon const &icono, QGraphicsItem *pParent = nullptr, Qt::WindowFlags flags = {});

    void SetEfectoAutoLupa(bool bActivo);
    void SetEfectoClickLupa(bool bActivo) { m_bClickLupa = bActivo; }
    void GuardaInitPosSize();                             // position and size to restore after zooming out
    void GoToPosSizeInicial();

    int type() const override { return Type; }
    QRectF boundingRect() const override;
    void paintWindowFrame(QPainter *pPintor, QStyleOptionGraphicsItem const *pOpcion, QWidget *pWidget) override;

public slots:
    void zoomIn();
    void zoomOut();

signals:
    void activado();

protected:
    QVariant itemChange(GraphicsItemChange eCambio, QVariant const &valor) override;
    bool windowFrameEvent(QEvent *pEvento) override;
    bool sceneEventFilter(QGraphicsItem *pItem, QEvent *pEvento) override;
    bool event(QEvent *pEvento) override;
    void focusInEvent(QFocusEvent *pEvento) override;
    void keyPressEvent(QKeyEvent *pEvento) override;
    void hoverEnterEvent(QGraphicsSceneHoverEvent *pEvento) override;
    void hoverLeaveEvent(QGraphicsSceneHoverEvent *pEvento) override;

private:
    QPointF GetPuntoFijo() const;
    void Anima(QTimeLine::Direction eSentido);
    void ReduceTrasPopup();
    void updateStep(qreal dPaso);
    void stateChanged(QTimeLine::State eEstado);

    QTimeLine *m_pAnimacion;                              // owned by this item
    bool m_bClickLupa = false;
    bool m_bAutoLupa = true;
    bool m_bAmpliada = false;
    bool m_bPopup = false;                                // true: a popup of the widget is open
    QPointF m_puntoFijo;                                  // point that stays in place while the panel grows
    QPointF m_posInicial;
    QSizeF m_sizeInicial;                                 // invalid before GuardaInitPosSize()
};
