#pragma once
#include "editviews/base/objetovivo.h"
#include <QGraphicsItem>

// What QGraphicsItem::type() answers in a schema.
enum ETipoItemEsquema {
    eItemEsquemaDibujo = QGraphicsItem::UserType + 2, eItemEsquemaTexto, eItemEsquemaEnlace, eItemEsquemaProceso, eItemEsquemaSvg,
    eItemEsquemaTabla = QGraphicsItem::UserType + 15
};

// Second base of all that shows an item of a schema, that is all but the links: it reads its look from the item and writes
// its place there.
class VCEsquemaElemento
{
public:
    virtual ~VCEsquemaElemento() = default;

    static VCEsquemaElemento *De(QGraphicsItem *pGrafico) { return dynamic_cast<VCEsquemaElemento *>(pGrafico); }
    VCMapObjeto *GetItem() const { return m_pItem; }     // null once it has been deleted
    void Reinit();

protected:
    VCEsquemaElemento(QGraphicsItem *pGrafico, VCMapObjeto *pItem, bool bEditable);

    void Init(QGraphicsItem::GraphicsItemFlags flags = {});          // ends the constructor of one that has a place
    virtual void Lee() = 0;
    void LeeLugar();
    void OnItemChange(QGraphicsItem::GraphicsItemChange eCambio);
    bool PuedeEscribir() const;

private:
    QGraphicsItem *m_pGrafico;                           // itself
    VCObjetoVivo m_pItem;
    bool m_bEditable;
    bool m_bSincronizando = false;                       // what it reads isn't written back, nor the other way round
};
