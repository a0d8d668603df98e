#pragma once
#include "vcesquemaelemento.h"

class VCEsquemaTablaNode;

// An arrow from the centre of one node to the border of another; boxes that overlap hide it. Its line begins at its tip.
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

    // dAparte to the left of the line between the centres, ending dMargen before the box.
    void Tiende(double dAparte, double dMargen, double dLargoPunta);
    void PonLinea(QLineF const &linea, double dLargoPunta);

private:
    VCEsquemaTablaNode *m_pOrigen;                       // it dies with either
    VCEsquemaTablaNode *m_pDestino;
    QPolygonF m_punta;
};

// Stands for all pointer fields, or all plural links, of one table to another. Never stored.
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

// A process from a list of one table to a list of another.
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
