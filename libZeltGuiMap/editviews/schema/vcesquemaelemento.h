#pragma once
#include "editviews/base/objetovivo.h"
#include <QGraphicsItem>

// Values of QGraphicsItem::type() in a diagram.
enum ETipoItemEsquema {
    eItemEsquemaDibujo = QGraphicsItem::UserType + 2, eItemEsquemaTexto, eItemEsquemaEnlace, eItemEsquemaProceso, eItemEsquemaSvg,
    eItemEsquemaTabla = QGraphicsItem::UserType + 15
};

// Second base of the graphics items that show a stored item of a diagram: all except the links between tables. Reads
// appearance and position from the stored item, and writes the position back.
class VCEsquemaElemento
{
public:
    virtual ~VCEsquemaElemento() = default;

    static VCEsquemaElemento *De(QGraphicsItem *pGrafico) { return dynamic_cast<VCEsquemaElemento *>(pGrafico); }
    VCMapObjeto *GetItem() const { return m_pItem; }     // null once it has been deleted
    void Reinit();

protected:
    VCEsquemaElemento(QGraphicsItem *pGrafico, VCMapObjeto *pItem, bool bEditable);

    void Init(QGraphicsItem::GraphicsItemFlags flags = {});          // call at the end of a derived constructor
    virtual void Lee() = 0;
    void LeeLugar();
    void OnItemChange(QGraphicsItem::GraphicsItemChange eCambio);
    bool PuedeEscribir() const;

private:
    QGraphicsItem *m_pGrafico;                           // this object as graphics item
    VCObjetoVivo m_pItem;
    bool m_bEditable;
    bool m_bSincronizando = false;                       // reading or writing the stored item: prevents a loop
};
