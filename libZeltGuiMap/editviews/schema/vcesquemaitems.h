/*
 * Declares the graphics for a diagram's texts, pictures and SVG images. Each joins a Qt graphics
 * class, which draws it, with VCEsquemaElemento, which ties it to the stored item: Lee() fills the
 * graphic, and itemChange() reports what happens to it.
 */
#pragma once
#include "vcesquemaelemento.h"
#include <QGraphicsSvgItem>

// Items of a diagram that aren't tables: texts, pictures and SVG images.

class VCEsquemaTextItem : public QGraphicsTextItem, public VCEsquemaElemento
{
    Q_OBJECT
public:
    // Must equal what type() returns: qgraphicsitem_cast compares the two.
    enum { Type = eItemEsquemaTexto };

    VCEsquemaTextItem(VCMapObjeto *pItem, bool bEditable);

    void EmpiezaEdicion();                               // ends when the text loses the focus
    void TerminaEdicion();
    int type() const override { return Type; }

signals:
    // Emitted when an edit ends, before the new text is stored.
    void lostFocus(VCEsquemaTextItem *pItem);
    void selectedChange(QGraphicsItem *pItem);

protected:
    void Lee() override;
    void mouseDoubleClickEvent(QGraphicsSceneMouseEvent *pEvento) override;
    void focusOutEvent(QFocusEvent *pEvento) override;
    QVariant itemChange(GraphicsItemChange eCambio, QVariant const &valor) override;

private:
    // The interaction flags are the only record of an edit in progress.
    bool EnEdicion() const { return textInteractionFlags() != Qt::NoTextInteraction; }
};

class VCEsquemaDibujoItem : public QGraphicsPixmapItem, public VCEsquemaElemento
{
public:
    enum { Type = eItemEsquemaDibujo };

    VCEsquemaDibujoItem(VCMapObjeto *pItem, bool bEditable);

    // Null if the stored item or its picture no longer exists.
    VCMapObjeto *GetDibujo() const;
    int type() const override { return Type; }

protected:
    void Lee() override;
    QVariant itemChange(GraphicsItemChange eCambio, QVariant const &valor) override;
};

class VCEsquemaSvgItem : public QGraphicsSvgItem, public VCEsquemaElemento
{
public:
    enum { Type = eItemEsquemaSvg };

    VCEsquemaSvgItem(VCMapObjeto *pItem, bool bEditable);

    VCMapObjeto *GetSvg() const;
    int type() const override { return Type; }

protected:
    void Lee() override;
    QVariant itemChange(GraphicsItemChange eCambio, QVariant const &valor) override;
};
