#pragma once
#include <QGraphicsScene>
#include <QSet>
#include <functional>

class VCMapCaja;
class VCSitio;
class VCSolucionProyectoNode;

// Diagram of boxes (cajas) and their inheritance. Boxes stand in rows, above those they inherit from. Only inheritance
// between the boxes shown counts. Stored boxes may inherit from each other in a circle.
// The scene owns the boxes that it reads from a site's directory. The registry owns loaded boxes: call
// ReinitOnCajaDeleted() before you delete one.
class VCSolucionScene : public QGraphicsScene
{
    Q_OBJECT
public:
    enum EModo { eEdicion, eVer, eCrearHerencia, eSoloShared };
    enum EModoCarga { eTodos, eDatos, eAplicacion };
    using Cajas = QList<VCMapCaja *>;
    using Node = VCSolucionProyectoNode;
    using Nodes = QList<Node *>;
    struct Medidas
    {
        int nIcono;
        int nHueco;                                      // gap between the nodes of a row
        int nPaso;                                       // gap between rows
    };

    explicit VCSolucionScene(QObject *pParent = nullptr);
    ~VCSolucionScene() override;

    // Each of these replaces what the scene shows.
    void InitFromEstibadorEnDisco(int nModoCarga);
    void InitFromEstibadorEnMemoria(int nModoCarga) { InitFromSitioEnMemoria(nullptr, nModoCarga); }
    void InitFromSitioEnDisco(VCSitio *pSitio, int nModoCarga);
    void InitFromSitioEnMemoria(VCSitio *pSitio, int nModoCarga);
    void InitFromServerSharedOnly(QString const &szServidor);
    void Limpiar();

    void SetModo(int nModo);
    void SetFiltrarHerenciaRedundante(bool bFiltrar);
    void ResetAllEnlaces();
    // Removes inheritance that is redundant or from a box that isn't shown. Doesn't mark the boxes as modified.
    void EliminarHerenciaRedundante();

    Cajas const &GetCajas() const { return m_lstCajas; }                 // without those of shared solutions
    QList<VCSitio *> const &GetSitiosShared() const { return m_lstSitiosShared; }
    VCMapCaja *GetCaja(QString const &szId) const;
    Node *GetItemProyecto(VCMapCaja const *pCaja) const;
    VCMapCaja *GetCajaElegida() const;                   // null also if it belongs to a shared solution
    bool TienesElSitio(VCSitio *pSitio) const;
    bool HeredasDeLaCaja_Recursivo(VCMapCaja const *pCaja, VCMapCaja const *pBase) const;
    // True: the box at nPosicion in pCaja's list of inherited boxes is also inherited through another box.
    bool EsHerenciaRedundante(VCMapCaja const *pCaja, int nPosicion) const;
    int GetIndiceSize() const { return m_nSizeIcono == 0 || m_nSizeIcono == 1 ? m_nSizeIcono : 2; }
    Medidas GetMedidas() const;

    int m_nSizeIcono = 2;
    bool m_bConLocks = false;
    QSize m_sizeVista;                                   // the width limits the rows of shared solutions
    // Locks a box that is to inherit from another. False: not locked; has shown the user
    // why. If unset, the registry locks the box.
    std::function<bool(VCMapCaja *)> m_bloquea;

signals:
    void signalProyectoActivado(VCMapCaja const *pCaja);
    void signalHerenciaCreada(VCMapCaja *pCaja);         // pCaja now inherits from another box

public slots:
    void Reinit();
    void AddCaja(VCMapCaja *pCaja);
    void ReinitOnCajaDeleted(VCMapCaja const *pCajaDeleted);
    void ReinitOnCajaModified(VCMapCaja const *pCajaModified);           // updates only the arrows

protected:
    void keyPressEvent(QKeyEvent *pEvento) override;
    void mousePressEvent(QGraphicsSceneMouseEvent *pEvento) override;
    void mouseMoveEvent(QGraphicsSceneMouseEvent *pEvento) override;
    void mouseReleaseEvent(QGraphicsSceneMouseEvent *pEvento) override;
    void mouseDoubleClickEvent(QGraphicsSceneMouseEvent *pEvento) override;

private:
    void InitEnDisco(QList<VCSitio *> const &sitios, int nModoCarga);
    void QuitaItems();
    void RemoveAllCajas();
    void RemoveCajasShared();
    void ConstruyeEscena();
    void ConstruyeSolucionesShared(QList<VCSitio *> const &sitios);
    void ConstruyeAllSolucionesShared();
    void ConstruyeSolucionesSharedDelServer(QString const &szServidor);
    void AjustaItemsSegunModo();
    void AjustaRect();
    Nodes GetNodes() const;
    bool EsPropia(VCMapCaja const *pCaja) const { return m_lstCajas.contains(const_cast<VCMapCaja *>(pCaja)); }
    bool Alcanza(VCMapCaja const *pCaja, VCMapCaja const *pBase, QSet<VCMapCaja const *> &vistas) const;

    // --- Layout (vcsolucionscene_disposicion.cpp) ---
    QRectF ConstruyeEscena(Cajas const &lstCajas, QPointF &pos, bool bShared, Nodes &lstNodes);
    bool HeredaSinRodeo(VCMapCaja const *pCaja, VCMapCaja const *pBase) const;
    void PartirCajasEnGrupos(Cajas const &lstCajas, QList<Cajas> &lstGrupos) const;
    void PonNiveles(Cajas const &lstGrupo) const;
    void OrdenarCajas(Cajas &lstGrupo) const;
    QRectF ConstruyeSubEscena(Cajas const &lstGrupo, QPointF &pos, bool bShared, Nodes &lstNodes);
    Node *NewItemProyecto(VCMapCaja *pCaja, bool bShared);
    void ConstruyeSolucionShared(VCSitio *pSitio, double &x, double &y);

    // --- Keys and mouse (vcsolucionscene_entrada.cpp) ---
    Node *GetNodeElegido() const;
    Node *GetNodeEn(QPointF const &punto) const;
    Node *GetItemVecino(Node const *pDesde, QPoint const &direccion) const;
    Node *GetItemExtremo(QPoint const &direccion) const;
    Node *GetItemAtLeft(Node const *pDesde) const { return pDesde ? GetItemVecino(pDesde, {-1, 0}) : GetItemMoreRight(); }
    Node *GetItemAtRight(Node const *pDesde) const { return pDesde ? GetItemVecino(pDesde, {1, 0}) : GetItemMoreLeft(); }
    Node *GetItemAtUp(Node const *pDesde) const { return pDesde ? GetItemVecino(pDesde, {0, -1}) : GetItemMoreDown(); }
    Node *GetItemAtDown(Node const *pDesde) const { return pDesde ? GetItemVecino(pDesde, {0, 1}) : GetItemMoreUp(); }
    Node *GetItemMoreLeft() const { return GetItemExtremo({-1, 0}); }
    Node *GetItemMoreRight() const { return GetItemExtremo({1, 0}); }
    Node *GetItemMoreUp() const { return GetItemExtremo({0, -1}); }
    Node *GetItemMoreDown() const { return GetItemExtremo({0, 1}); }
    Node *GetItemDeTecla(int nTecla) const;
    bool PuedeHeredar(VCMapCaja const *pCaja, VCMapCaja const *pBase) const;
    bool Bloquea(VCMapCaja *pCaja) const;
    void CreaHerencia(VCMapCaja *pCaja, VCMapCaja const *pArrastrada);

    VCSitio *m_pSitio = nullptr;
    QString m_szServidor;
    bool m_bEnDisco = false;                             // true: the scene owns m_lstCajas
    Cajas m_lstCajas;
    bool m_bFiltrarHerenciaRedundante = true;
    int m_nModo = eEdicion;
    Node *m_pNodeArrastre = nullptr;                     // copy of a node that the user drags
    QList<VCSitio *> m_lstSitiosShared;
    Cajas m_lstCajasShared;                              // owned
};
