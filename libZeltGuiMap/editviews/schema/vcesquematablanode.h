#pragma once
#include "vcesquemaelemento.h"
#include <QFont>
#include <QPixmap>

class VCEsquemaEnlace;
class VCEsquemaFlecha;

// A table of a diagram: a rounded box, centred on its position, with a picture and the table's name.
class VCEsquemaTablaNode : public QGraphicsItem, public VCEsquemaElemento
{
public:
    enum { Type = eItemEsquemaTabla };

    VCEsquemaTablaNode(VCMapObjeto *pItem, bool bEditable);
    ~VCEsquemaTablaNode() override;                      // also deletes its arrows

    VCMapObjeto *GetTabla() const;
    QString GetTexto() const;
    QFont const &GetFont() const { return m_font; }
    void SetFont(QFont const &font);                     // doesn't store the font in the item
    void ChangeColorTexto(QColor color);
    void ChangeColorFondo(QColor color);

    VCEsquemaEnlace *AddEnlace(int nTipo, VCEsquemaTablaNode *pDestino);     // the link isn't in a scene yet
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

    bool m_bTablaInicio = false;                         // marked as the start of paths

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
    QList<VCEsquemaFlecha *> m_flechas;                  // arrows that begin or end here; their constructors add them
};
