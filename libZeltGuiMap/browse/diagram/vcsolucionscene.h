#pragma once
#include <QGraphicsScene>
#include <QSet>
#include <functional>

class VCMapCaja;
class VCSitio;
class VCSolucionProyectoNode;

// Boxes as nodes in rows by inheritance, those that inherit above. Inheritance counts only between boxes that are shown, and
// stored boxes may form circles. Boxes read from a site's directory are the scene's; loaded ones stay the registry's, and
// whoever deletes one tells the scene first.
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
        int nHueco;                                      // between the nodes of a row
        int nPaso;                                       // between rows
    };

    explicit VCSolucionScene(QObject *pParent = nullptr);
    ~VCSolucionScene() override;

    // Each in place of what was shown.
    void InitFromEstibadorEnDisco(int nModoCarga);
    void InitFromEstibadorEnMemoria(int nModoCarga) { InitFromSitioEnMemoria(nullptr, nModoCarga); }
    void InitFromSitioEnDisco(VCSitio *pSitio, int nModoCarga);
    void InitFromSitioEnMemoria(VCSitio *pSitio, int nModoCarga);
    void InitFromServerSharedOnly(QString const &szServidor);
    void Limpiar();

    void SetModo(int nModo);
    void SetFiltrarHerenciaRedundante(bool bFiltrar);
    void ResetAllEnlaces();
    void EliminarHerenciaRedundante();                   // also that of boxes which aren't shown; marks nothing

    Cajas const &GetCajas() const { return m_lstCajas; }                 // its own, not those of shared solutions
    QList<VCSitio *> const &GetSitiosShared() const { return m_lstSitiosShared; }
    VCMapCaja *GetCaja(QString const &szId) const;
    Node *GetItemProyecto(VCMapCaja const *pCaja) const;
    VCMapCaja *GetCajaElegida() const;                   // null also when that is of a shared solution
    bool TienesElSitio(VCSitio *pSitio) const;
    bool HeredasDeLaCaja_Recursivo(VCMapCaja const *pCaja, VCMapCaja const *pBase) const;
    bool EsHerenciaRedundante(VCMapCaja const *pCaja, int nPosicion) const;      // it gets that box through another as well
    int GetIndiceSize() const { return m_nSizeIcono == 0 || m_nSizeIcono == 1 ? m_nSizeIcono : 2; }
    Medidas GetMedidas() const;

    int m_nSizeIcono = 2;
    bool m_bConLocks = false;
    QSize m_sizeVista;                                   // how wide a row of shared solutions may get
    // Takes the lock of a box that is to inherit, or tells the user why not. Empty: the registry is asked.
    std::function<bool(VCMapCaja *)> m_bloquea;

signals:
    void signalProyectoActivado(VCMapCaja const *pCaja);
    void signalHerenciaCreada(VCMapCaja *pCaja);         // the one that now inherits

public slots:
    void Reinit();
    void AddCaja(VCMapCaja *pCaja);
    void ReinitOnCajaDeleted(VCMapCaja const *pCajaDeleted);
    void ReinitOnCajaModified(VCMapCaja const *pCajaModified);           // the nodes stay where they are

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
    bool m_bEnDisco = false;                             // m_lstCajas are owned
    Cajas m_lstCajas;
    bool m_bFiltrarHerenciaRedundante = true;
    int m_nModo = eEdicion;
    Node *m_pNodeArrastre = nullptr;                     // follows the mouse from a press to its release
    QList<VCSitio *> m_lstSitiosShared;
    Cajas m_lstCajasShared;                              // owned
};
