#pragma once
#include "vcesquemaelemento.h"

class VCEsquemaTablaNode;

// An arrow from the centre of one node to the border of another, hidden if their boxes overlap. line() begins at the tip.
class VCEsquemaFlecha : public QGraphicsLineItem
{
public:
    ~VCEsquemaFlecha() override;

    VCEsquemaTablaNode *GetOrigen() const { return m_pOrigen; }
    VCEsquemaTablaNode *GetDestino() const { return m_pDestino; }
    bool EstaTapada() const { return m_punta.isEmpty(); }
    virtual void updatePosition() = 0;

    QRectF boundingRect() const override;
    QPainterPath shape() const override;
    void paint(QPainter *pPainter, QStyleOptionGraphicsItem const *, QWidget *) override;

protected:
    VCEsquemaFlecha(VCEsquemaTablaNode *pOrigen, VCEsquemaTablaNode *pDestino);

    // Places the arrow parallel to the line between the centres, dAparte to its left
    // (negative: right). It ends dMargen before the box.
    void Tiende(double dAparte, double dMargen, double dLargoPunta);
    void PonLinea(QLineF const &linea, double dLargoPunta);

private:
    VCEsquemaTablaNode *m_pOrigen;                       // deleting either node deletes the arrow
    VCEsquemaTablaNode *m_pDestino;
    QPolygonF m_punta;
};

// Represents all pointer fields, or all plural links, from one table to another. It is never stored.
class VCEsquemaEnlace : public VCEsquemaFlecha
{
public:
    enum { Type = eItemEsquemaEnlace };
    enum ETipoEnlace { eSingular, ePlural };

    VCEsquemaEnlace(int nTipo, VCEsquemaTablaNode *pOrigen, VCEsquemaTablaNode *pDestino);

    static QColor GetColor(int nTipo);
    int GetTipoEnlace() const { return m_nTipo; }
    void updatePosition() override;

    int type() const override { return Type; }
    void paint(QPainter *pPainter, QStyleOptionGraphicsItem const *pOpcion, QWidget *pWidget) override;

private:
    int m_nTipo;
};

// A process that turns a list of one table into a list of another.
class VCEsquemaProcesoItem : public VCEsquemaFlecha, public VCEsquemaElemento
{
public:
    enum { Type = eItemEsquemaProceso };

    VCEsquemaProcesoItem(VCMapObjeto *pItem, VCEsquemaTablaNode *pOrigen, VCEsquemaTablaNode *pDestino);

    VCMapObjeto *GetProceso() const;
    void updatePosition() override;
    int type() const override { return Type; }

protected:
    void Lee() override;
};
