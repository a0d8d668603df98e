#pragma once
#include <QFont>
#include <QGraphicsItem>
#include <QPointer>

class VCMapCaja;
class VCSolucionHerenciaArrow;
class VCSolucionScene;

// A box (caja) in the diagram: its icon above its name, centred on the item's position.
// The VCSolucionScene sets the icon's size.
class VCSolucionProyectoNode : public QGraphicsItem
{
public:
    enum { Type = UserType + 15 };

    VCSolucionProyectoNode(VCMapCaja *pCaja, bool bShared);

    QString GetTexto() const;
    int GetPixelsIcono() const;
    QRectF outlineRect() const;

    QRectF boundingRect() const override { return outlineRect().adjusted(-1, -1, 1, 1); }
    QPainterPath shape() const override;
    void paint(QPainter *pPainter, QStyleOptionGraphicsItem const *pOpcion, QWidget *pWidget) override;
    int type() const override { return Type; }

    // Arrows to boxes that this one inherits from. The scene owns the arrows: these
    // functions neither add them to it nor delete them.
    VCSolucionHerenciaArrow *AddHerenciaArrow(VCSolucionProyectoNode *pTo);
    VCSolucionHerenciaArrow *GetHerenciaArrow(VCSolucionProyectoNode const *pTo) const;
    void RemoveHerenciaArrow(VCSolucionProyectoNode *pTo);
    void RemoveAllHerenciaArrows();
    void updatePositionsArrows();

    const QPointer<VCMapCaja> m_pCaja;
    const bool m_bShared;                                // true: in the frame of a shared solution

protected:
    QVariant itemChange(GraphicsItemChange eCambio, QVariant const &valor) override;

private:
    VCSolucionScene const *GetEscena() const;
    QPixmap GetIcono(int nLado) const;
    qreal PintaIcono(QPainter *pPainter, QRectF const &rect) const;

    QFont m_fontNormal;
    QFont m_fontNegrita;
    QFont m_fontPequena {QStringLiteral("Verdana"), 7};
    QList<VCSolucionHerenciaArrow *> m_lstArrowsSalida;
    QList<VCSolucionHerenciaArrow *> m_lstArrowsEntrada;
};
