#pragma once
#include "editviews/base/objetovivo.h"
#include <QGraphicsScene>

class VCEsquemaDibujoItem;
class VCEsquemaProcesoItem;
class VCEsquemaSvgItem;
class VCEsquemaTablaNode;
class VCEsquemaTextItem;

// Shows the items of a diagram (esquema) and the links between its tables, and updates them when they change. Writes only
// if m_bEditable is true and the box may be changed. Only showing a diagram doesn't change it.
class VCEsquemaScene : public QGraphicsScene
{
    Q_OBJECT
public:
    enum EModo { eModoNormal, eModoMano, eModoEnlacePlural, eModoEnlaceSingular };

    explicit VCEsquemaScene(QObject *pParent = nullptr);
    ~VCEsquemaScene() override;                          // moves items of a changed diagram out of negative coordinates

    void Init(VCMapObjeto *pEsquema);
    void createSceneFromMapObjeto();                     // omits items whose object is missing
    void setMapObjetoFromScene();                        // replaces the stored items by new ones for what is shown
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
    // Finds the nodes where the process's arrow begins and ends. False unless the process turns a list into
    // a list, and the diagram shows both tables.
    bool GetNodosProceso(VCMapObjeto const *pProceso, VCEsquemaTablaNode *&pOrigen, VCEsquemaTablaNode *&pDestino) const;
    QGraphicsItem *GetGrafico(VCMapObjeto const *pItem) const { return m_graficos.value(pItem); }
    void SelectAllNodosTabla(bool bElegir);

    // Tables are drawn above arrows, arrows above texts, texts above pictures. Within one of these layers, except for
    // arrows, an item can be moved to the front or back.
    void AjustarZMinMax(QGraphicsItem *pGrafico);
    double GetNextZMax(int nTipo);
    void ZMoveToFront(QGraphicsItem *pGrafico);
    void ZMoveToBack(QGraphicsItem *pGrafico);

    void AjustaRectFromItems();
    void AjustaRectOrigenCero();

    // --- Links and the mouse (vcesquemascene_enlaces.cpp) ---
    void ResetAllEnlaces();
    void SetModo(int nModo);
    bool AnotaArrastre();                                // call when an item has moved; true: the user is dragging

    bool m_bEditable = true;                             // set it before Init

signals:
    void tablaActivada(VCMapObjeto *pMOTabla);
    void arrastreIniciado();                             // emitted before the first new position is stored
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
        double dMin = 0;                                 // dMin and dMax are relative to dBase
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
    QHash<QObject const *, QGraphicsItem *> m_graficos;  // key: the stored item
    Capa m_dibujos {0};
    Capa m_textos {1e6};
    Capa m_tablas {1e8};
    int m_nModo = eModoNormal;
    QGraphicsLineItem *m_pGoma = nullptr;                // these two: only while the user draws a link
    VCEsquemaTablaNode *m_pNodoInicio = nullptr;
    bool m_bArrastrando = false;
    bool m_bCambiado = false;                            // changed since it was built or saved
};
