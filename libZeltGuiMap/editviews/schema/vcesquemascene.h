#pragma once
#include "editviews/base/objetovivo.h"
#include <QGraphicsScene>

class VCEsquemaDibujoItem;
class VCEsquemaProcesoItem;
class VCEsquemaSvgItem;
class VCEsquemaTablaNode;
class VCEsquemaTextItem;

// Shows a schema's items and the links between its tables, and follows their changes. It writes only while it is editable
// and the box may be changed, and never for having been looked at.
class VCEsquemaScene : public QGraphicsScene
{
    Q_OBJECT
public:
    enum EModo { eModoNormal, eModoMano, eModoEnlacePlural, eModoEnlaceSingular };

    explicit VCEsquemaScene(QObject *pParent = nullptr);
    ~VCEsquemaScene() override;                          // brings a changed schema out of negative coordinates

    void Init(VCMapObjeto *pEsquema);
    void createSceneFromMapObjeto();                     // without the items whose object is missing
    void setMapObjetoFromScene();                        // the schema's items made anew, of what is shown alone
    void Limpiar();
    void Reset();

    VCEsquemaTablaNode *NewItemTabla(VCMapObjeto *pItem);
    VCEsquemaTextItem *NewItemTexto(VCMapObjeto *pItem);
    VCEsquemaDibujoItem *NewItemDibujo(VCMapObjeto *pItem);
    VCEsquemaSvgItem *NewItemSvg(VCMapObjeto *pItem);
    VCEsquemaProcesoItem *NewItemProceso(VCMapObjeto *pItem, VCEsquemaTablaNode *pOrigen, VCEsquemaTablaNode *pDestino);

    QList<VCEsquemaTablaNode *> GetNodosTabla() const;
    VCEsquemaTablaNode *GetNodoTabla(VCMapObjeto const *pTabla) const;
    bool HayNodoTabla(VCMapObjeto const *pTabla) const { return GetNodoTabla(pTabla); }
    VCEsquemaProcesoItem *GetItemProceso(VCMapObjeto const *pProceso) const;
    bool HayItemProceso(VCMapObjeto const *pProceso) const { return GetItemProceso(pProceso); }
    // Where its arrow begins and ends; false unless it leads from a list to a list of tables that are shown.
    bool GetNodosProceso(VCMapObjeto const *pProceso, VCEsquemaTablaNode *&pOrigen, VCEsquemaTablaNode *&pDestino) const;
    QGraphicsItem *GetGrafico(VCMapObjeto const *pItem) const { return m_graficos.value(pItem); }
    void SelectAllNodosTabla(bool bElegir);

    // Tables lie above arrows, these above texts and these above pictures; each can be raised among its own.
    void AjustarZMinMax(QGraphicsItem *pGrafico);
    double GetNextZMax(int nTipo);
    void ZMoveToFront(QGraphicsItem *pGrafico);
    void ZMoveToBack(QGraphicsItem *pGrafico);

    void AjustaRectFromItems();
    void AjustaRectOrigenCero();

    // --- Links and the mouse (vcesquemascene_enlaces.cpp) ---
    void ResetAllEnlaces();
    void SetModo(int nModo);
    bool AnotaArrastre();                                // for an item that has moved: whether the mouse drags it

    bool m_bEditable = true;                             // set it before Init

signals:
    void tablaActivada(VCMapObjeto *pMOTabla);
    void arrastreIniciado();                             // before the first item's place is stored
    void arrastreTerminado();

public slots:
    void onMapObjetoModified();
    void onMapObjetoItemModified();

protected:
    void mousePressEvent(QGraphicsSceneMouseEvent *pEvento) override;
    void mouseMoveEvent(QGraphicsSceneMouseEvent *pEvento) override;
    void mouseReleaseEvent(QGraphicsSceneMouseEvent *pEvento) override;
    void mouseDoubleClickEvent(QGraphicsSceneMouseEvent *pEvento) override;

private:
    struct Capa
    {
        double dBase;
        double dMin = 0;                                 // both counted from the base
        double dMax = 0;
    };

    bool PuedeEscribir() const;
    template <typename Grafico> Grafico *Anade(Grafico *pGrafico);
    QGraphicsItem *NewItem(VCMapObjeto *pItem);
    void LeeEsquema();
    Capa *GetCapa(int nTipo);
    void PonZ(QGraphicsItem *pGrafico, double dZ);

    void AddEnlaces(VCEsquemaTablaNode *pNodo, QHash<VCMapObjeto const *, VCEsquemaTablaNode *> const &nodos);
    VCEsquemaTablaNode *GetNodoEn(QPointF const &punto) const;
    void SueltaEnlace(QPointF const &punto);
    void CreaEnlace(VCMapObjeto *pMaestro, VCMapObjeto *pTabla);
    void TerminaArrastre();

    VCObjetoVivo m_pEsquema;
    QHash<QObject const *, QGraphicsItem *> m_graficos;  // by the item that each shows
    Capa m_dibujos {0};
    Capa m_textos {1e6};
    Capa m_tablas {1e8};
    int m_nModo = eModoNormal;
    QGraphicsLineItem *m_pGoma = nullptr;                // these two while a link is being drawn
    VCEsquemaTablaNode *m_pNodoInicio = nullptr;
    bool m_bArrastrando = false;
    bool m_bCambiado = false;                            // since it was built or saved
};
