#pragma once
#include <QFont>
#include <QGraphicsItem>
#include <QPointer>

class VCMapCaja;
class VCSolucionHerenciaArrow;
class VCSolucionScene;

// A box in the diagram: its icon over its name, centred on the item's position. It takes its sizes from its VCSolucionScene.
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

    // To the box that this one inherits from. Arrows are the scene's: these add none to it and delete none.
    VCSolucionHerenciaArrow *AddHerenciaArrow(VCSolucionProyectoNode *pTo);
    VCSolucionHerenciaArrow *GetHerenciaArrow(VCSolucionProyectoNode const *pTo) const;
    void RemoveHerenciaArrow(VCSolucionProyectoNode *pTo);
    void RemoveAllHerenciaArrows();
    void updatePositionsArrows();

    const QPointer<VCMapCaja> m_pCaja;
    const bool m_bShared;                                // of a shared solution drawn beside the diagram's own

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
