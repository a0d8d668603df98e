#pragma once
#include "vcesquemaelemento.h"
#include <QFont>
#include <QPixmap>

class VCEsquemaEnlace;
class VCEsquemaFlecha;

// A table of a schema: a rounded box, centred on its position, with a picture and the table's name.
class VCEsquemaTablaNode : public QGraphicsItem, public VCEsquemaElemento
{
public:
    enum { Type = eItemEsquemaTabla };

    VCEsquemaTablaNode(VCMapObjeto *pItem, bool bEditable);
    ~VCEsquemaTablaNode() override;                      // its arrows go with it

    VCMapObjeto *GetTabla() const;
    QString GetTexto() const;
    QFont const &GetFont() const { return m_font; }
    void SetFont(QFont const &font);                     // not stored in the item
    void ChangeColorTexto(QColor color);
    void ChangeColorFondo(QColor color);

    VCEsquemaEnlace *AddEnlace(int nTipo, VCEsquemaTablaNode *pDestino);     // not yet in a scene
    VCEsquemaEnlace *GetEnlace(int nTipo, VCEsquemaTablaNode *pDestino) const;
    void RemoveAllEnlaces();
    QList<VCEsquemaFlecha *> const &GetFlechas() const { return m_flechas; }
    void updatePositionsFlechas();

    QRectF outlineRect() const { return m_caja; }
    int roundness(double dLado) const;

    int type() const override { return Type; }
    QRectF boundingRect() const override;
    QPainterPath shape() const override;
    void paint(QPainter *pPainter, QStyleOptionGraphicsItem const *pOpcion, QWidget *) override;

    bool m_bTablaInicio = false;                         // marked as where paths begin

protected:
    void Lee() override;
    void mousePressEvent(QGraphicsSceneMouseEvent *pEvento) override;
    QVariant itemChange(GraphicsItemChange eCambio, QVariant const &valor) override;

private:
    friend class VCEsquemaFlecha;
    void Mide();
    QPen GetPen(bool bElegido) const;

    QString m_szTexto;
    QPixmap m_dibujo;                                    // null: the icon of a table
    QFont m_font;
    QColor m_colorTexto;
    QColor m_colorFondo;
    QColor m_colorLinea;
    double m_dGrosor = 1;
    QRectF m_caja;
    QList<VCEsquemaFlecha *> m_flechas;                  // links and processes that begin or end here; they enter themselves
};
