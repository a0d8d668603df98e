/*
 * Builds the diagram of boxes and their inheritance, and keeps it in step with changes to them. An
 * Init function clears the scene, gathers the boxes that pass the load mode and calls Reinit(),
 * which creates nodes first, then arrows, then sets what the user may do with the nodes. Arrows
 * are always rebuilt as a whole from the lists of inherited IDs. Boxes read from disk and those of
 * shared solutions belong to the scene, while boxes taken from memory are only referred to.
 */
#include "vcsolucionscene.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "services/sessions/vcsitio.h"
#include "vcsolucionherenciaarrow.h"
#include "vcsolucionproyectonode.h"
#include <QCursor>
#include <QGuiApplication>

static bool PasaModoCarga(VCMapCaja const *pCaja, int nModoCarga)
{
    // Only two combinations are refused: a CajaDatos box under eAplicacion, and any other box
    // under eDatos. Every other mode lets all boxes through.
    return nModoCarga != (pCaja->m_eTipoCaja == VCMapCaja::CajaDatos ? VCSolucionScene::eAplicacion : VCSolucionScene::eDatos);
}

VCSolucionScene::VCSolucionScene(QObject *pParent) : QGraphicsScene(pParent)
{
    setItemIndexMethod(NoIndex);                         // nodes resize with the names of their boxes, which an index wouldn't notice
}

VCSolucionScene::~VCSolucionScene()
{
    // Clearing the selection would otherwise call handlers of selectionChanged() on a scene that
    // is being destroyed.
    blockSignals(true);
    QuitaItems();
    RemoveAllCajas();
}

VCSolucionScene::Medidas VCSolucionScene::GetMedidas() const
{
    // Indexed by GetIndiceSize(), which must therefore be 0 to 2. Index 1 at a ratio of 1.5 gives
    // 48, 37 and 54, as fractions are cut off.
    static constexpr Medidas aMedidas[] = {{16, 22, 30}, {32, 25, 36}, {64, 67, 70}};
    Medidas const &base = aMedidas[GetIndiceSize()];
    const qreal dEscala = qApp->devicePixelRatio();
    return {int(base.nIcono * dEscala), int(base.nHueco * dEscala), int(base.nPaso * dEscala)};
}

// --- Choosing the boxes --------------------------------------------------------------------------------------------------

void VCSolucionScene::QuitaItems()
{
    // clear() deletes every item in the scene, so no pointer to a node may be kept past it.
    m_pNodeArrastre = nullptr;
    clearSelection();                                    // first: handlers of selectionChanged() need valid nodes
    clear();
}

void VCSolucionScene::RemoveCajasShared()
{
    m_lstSitiosShared.clear();
    // The member is emptied before the boxes are deleted, so GetCaja() can't find one that is half
    // destroyed.
    qDeleteAll(std::exchange(m_lstCajasShared, {}));
}

void VCSolucionScene::RemoveAllCajas()
{
    // Boxes from memory have another owner and are only dropped from the list.
    if (m_bEnDisco)
        qDeleteAll(m_lstCajas);
    m_lstCajas.clear();
    RemoveCajasShared();
}

void VCSolucionScene::Limpiar()
{
    QuitaItems();
    RemoveAllCajas();
    m_pSitio = nullptr;
    m_szServidor.clear();
    // Reset after RemoveAllCajas(), which needs the old value to know whether to delete the boxes.
    m_bEnDisco = false;
    m_nModo = eEdicion;
}

void VCSolucionScene::InitEnDisco(QList<VCSitio *> const &sitios, int nModoCarga)
{
    Limpiar();
    // Must follow Limpiar(), which frees the previous boxes by the old flag and then sets it to
    // false.
    m_bEnDisco = true;
    Cajas leidas;
    for (VCSitio *pSitio : sitios)
        GetEstibador()->LoadDirSitio(pSitio, leidas);
    for (VCMapCaja *pCaja : qAsConst(leidas)) {
        if (PasaModoCarga(pCaja, nModoCarga))
            m_lstCajas.append(pCaja);
        else
            delete pCaja;
    }
    Reinit();
}

void VCSolucionScene::InitFromEstibadorEnDisco(int nModoCarga)
{
    InitEnDisco(GetEstibador()->GetSitios(), nModoCarga);
}

void VCSolucionScene::InitFromSitioEnDisco(VCSitio *pSitio, int nModoCarga)
{
    InitEnDisco({pSitio}, nModoCarga);
    // Set last, because the Limpiar() inside InitEnDisco() would set it back to null.
    m_pSitio = pSitio;
}

void VCSolucionScene::InitFromSitioEnMemoria(VCSitio *pSitio, int nModoCarga)
{
    Limpiar();
    m_bConLocks = true;
    m_pSitio = pSitio;
    for (VCMapCaja *pCaja : GetEstibador()->GetAllCajas()) {
        // A null pSitio takes the boxes of all sites.
        if ((!pSitio || pCaja->m_pSitio == pSitio) && PasaModoCarga(pCaja, nModoCarga))
            m_lstCajas.append(pCaja);
    }
    Reinit();
}

void VCSolucionScene::InitFromServerSharedOnly(QString const &szServidor)
{
    Limpiar();
    m_bConLocks = false;
    // Limpiar() goes back to eEdicion, so the mode is set after it and before Reinit(), which
    // builds by it.
    m_nModo = eSoloShared;
    m_szServidor = szServidor;
    Reinit();
}

void VCSolucionScene::AddCaja(VCMapCaja *pCaja)
{
    // A scene loaded from disk deletes the boxes in its list, so it must not take in one that
    // belongs to somebody else.
    if (m_bEnDisco)
        return;
    m_lstCajas.append(pCaja);
    Reinit();
}

void VCSolucionScene::ReinitOnCajaDeleted(VCMapCaja const *pCajaDeleted)
{
    // The pointer is only compared, never followed. Once it is off the list, boxes that inherit
    // from it get no arrow to it, because GetCaja() no longer finds it.
    if (!m_bEnDisco && m_lstCajas.removeOne(const_cast<VCMapCaja *>(pCajaDeleted)))
        Reinit();
}

void VCSolucionScene::ReinitOnCajaModified(VCMapCaja const *pCajaModified)
{
    if (EsPropia(pCajaModified))
        ResetAllEnlaces();
}

// --- Building ------------------------------------------------------------------------------------------------------------

void VCSolucionScene::Reinit()
{
    // Nodes go before the shared boxes that they show. Arrows need the nodes at both ends, so they
    // wait until the shared solutions are in place, and the mode is applied last to reach every
    // new node.
    QuitaItems();
    RemoveCajasShared();
    ConstruyeEscena();
    if (m_nModo == eCrearHerencia)
        ConstruyeAllSolucionesShared();
    ResetAllEnlaces();
    AjustaItemsSegunModo();
}

void VCSolucionScene::AjustaRect()
{
    setSceneRect(itemsBoundingRect().adjusted(-8, -8, 8, 8));
}

void VCSolucionScene::ConstruyeEscena()
{
    QPointF pos(8, 8);
    Nodes nodes;
    ConstruyeEscena(m_lstCajas, pos, false, nodes);
    AjustaRect();
    if (m_nModo == eSoloShared)
        ConstruyeSolucionesSharedDelServer(m_szServidor);
}

void VCSolucionScene::ConstruyeSolucionesShared(QList<VCSitio *> const &sitios)
{
    double x = 0, y = 0;
    for (VCSitio *pSitio : sitios) {
        if (pSitio->EsCompartida())
            ConstruyeSolucionShared(pSitio, x, y);
    }
}

void VCSolucionScene::ConstruyeAllSolucionesShared()
{
    QList<VCSitio *> otros;
    for (VCSitio *pSitio : GetEstibador()->GetSitios()) {
        // A scene with a site of its own takes all the others. Without one, it takes those that
        // aren't marked as loaded. ConstruyeSolucionesShared() then keeps only the shared ones.
        if (m_pSitio ? pSitio != m_pSitio : !pSitio->m_bCargado)
            otros.append(pSitio);
    }
    ConstruyeSolucionesShared(otros);
}

void VCSolucionScene::ConstruyeSolucionesSharedDelServer(QString const &szServidor)
{
    QList<VCSitio *> sitios;
    GetEstibador()->GetSitiosDelServidor(szServidor, sitios);
    ConstruyeSolucionesShared(sitios);
}

void VCSolucionScene::SetModo(int nModo)
{
    // The previous mode counts too, since leaving eCrearHerencia has to remove the shared
    // solutions just as entering it adds them.
    const int nAnterior = std::exchange(m_nModo, nModo);
    if (nModo != eEdicion)
        clearSelection();
    if (nAnterior == eCrearHerencia || nModo == eCrearHerencia)          // shared solutions appear or disappear
        Reinit();
    else
        AjustaItemsSegunModo();
}

void VCSolucionScene::AjustaItemsSegunModo()
{
    for (Node *pNode : GetNodes()) {
        pNode->setCursor(m_nModo == eCrearHerencia ? Qt::PointingHandCursor : Qt::ArrowCursor);
        pNode->setFlag(Node::ItemIsMovable, m_nModo == eEdicion);
        pNode->setFlag(Node::ItemIsSelectable, m_nModo == eEdicion || m_nModo == eCrearHerencia);
    }
}

// --- Arrows --------------------------------------------------------------------------------------------------------------

void VCSolucionScene::SetFiltrarHerenciaRedundante(bool bFiltrar)
{
    // exchange() returns the old value, so setting the same value again doesn't rebuild the
    // arrows.
    if (std::exchange(m_bFiltrarHerenciaRedundante, bFiltrar) != bFiltrar)
        ResetAllEnlaces();
}

void VCSolucionScene::ResetAllEnlaces()
{
    for (QGraphicsItem *pItem : items()) {
        // Type is inherited from QGraphicsLineItem, so a plain line item added to this scene would
        // be deleted here as well. Until the loop below clears the lists, the nodes hold dangling
        // pointers and must not be moved.
        if (pItem->type() == VCSolucionHerenciaArrow::Type)
            delete pItem;
    }
    Nodes nodes = GetNodes();
    nodes.removeOne(m_pNodeArrastre);
    // This needs a loop of its own: AddHerenciaArrow() also writes to the target node, so clearing
    // while adding would lose arrows to nodes that come later.
    for (Node *pNode : qAsConst(nodes))
        pNode->RemoveAllHerenciaArrows();
    for (Node *pNode : qAsConst(nodes)) {
        QStringList const &aszHeredadas = pNode->m_pCaja->m_aIDCajasHeredadas;
        for (int n = 0; n < aszHeredadas.size(); n++) {
            Node *pBase = GetItemProyecto(GetCaja(aszHeredadas.at(n)));
            // An ID without a box or a node in the scene gives a null pBase and simply gets no
            // arrow.
            if (!pBase || (m_bFiltrarHerenciaRedundante && EsHerenciaRedundante(pNode->m_pCaja, n)))
                continue;
            VCSolucionHerenciaArrow *pArrow = pNode->AddHerenciaArrow(pBase);
            addItem(pArrow);
            pArrow->updatePosition();
        }
    }
    update();
}

void VCSolucionScene::EliminarHerenciaRedundante()
{
    for (VCMapCaja *pCaja : qAsConst(m_lstCajas)) {
        // Removal moves the next ID to position n, so n only advances when nothing is removed:
        // without B, the list A, B, C has C at position 1, which is tested next. This changes the
        // boxes themselves, and each test sees the removals made before it.
        for (int n = 0; n < pCaja->m_aIDCajasHeredadas.size();) {
            if (!GetCaja(pCaja->m_aIDCajasHeredadas.at(n)) || EsHerenciaRedundante(pCaja, n))
                pCaja->RemoveCajaHeredada(n);
            else
                n++;
        }
    }
    ResetAllEnlaces();
}

// --- Lookups -------------------------------------------------------------------------------------------------------------

VCSolucionScene::Nodes VCSolucionScene::GetNodes() const
{
    Nodes nodes;
    for (QGraphicsItem *pItem : items()) {
        if (auto *pNode = qgraphicsitem_cast<Node *>(pItem))
            nodes.append(pNode);
    }
    return nodes;
}

VCMapCaja *VCSolucionScene::GetCaja(QString const &szId) const
{
    // The scene's own boxes come first, so they win if a shared one has the same ID.
    for (Cajas const *pCajas : {&m_lstCajas, &m_lstCajasShared}) {
        for (VCMapCaja *pCaja : *pCajas) {
            if (pCaja->m_szID == szId)
                return pCaja;
        }
    }
    return nullptr;
}

VCSolucionProyectoNode *VCSolucionScene::GetItemProyecto(VCMapCaja const *pCaja) const
{
    for (Node *pNode : GetNodes()) {
        // Without the test for null, a null pCaja would match a node whose box has been deleted.
        if (pCaja && pNode->m_pCaja == pCaja && pNode != m_pNodeArrastre)
            return pNode;
    }
    return nullptr;
}

bool VCSolucionScene::TienesElSitio(VCSitio *pSitio) const
{
    return m_pSitio == pSitio || m_lstSitiosShared.contains(pSitio)
        || std::any_of(m_lstCajas.begin(), m_lstCajas.end(), [pSitio](VCMapCaja const *pCaja) { return pCaja->m_pSitio == pSitio; });
}

bool VCSolucionScene::Alcanza(VCMapCaja const *pCaja, VCMapCaja const *pBase, QSet<VCMapCaja const *> &vistas) const
{
    // Visited boxes are skipped, which ends the search in circles and follows each box once at
    // most.
    if (vistas.contains(pCaja))
        return false;
    vistas.insert(pCaja);
    return std::any_of(pCaja->m_aIDCajasHeredadas.begin(), pCaja->m_aIDCajasHeredadas.end(), [&](QString const &szId) {
        VCMapCaja const *pHeredada = GetCaja(szId);
        // The comparison comes before the recursion, so pBase is found even if it is already in
        // vistas, and also when it is pCaja itself, reached through a circle.
        return pHeredada && (pHeredada == pBase || Alcanza(pHeredada, pBase, vistas));
    });
}

bool VCSolucionScene::HeredasDeLaCaja_Recursivo(VCMapCaja const *pCaja, VCMapCaja const *pBase) const
{
    QSet<VCMapCaja const *> vistas;
    return Alcanza(pCaja, pBase, vistas);
}

// Inheritance may form circles. Paths that lead back through pCaja don't count. If two boxes that pCaja inherits from also
// inherit from each other, neither is redundant.
bool VCSolucionScene::EsHerenciaRedundante(VCMapCaja const *pCaja, int nPosicion) const
{
    VCMapCaja const *pBase = GetCaja(pCaja->m_aIDCajasHeredadas.value(nPosicion));
    for (int n = 0; pBase && n < pCaja->m_aIDCajasHeredadas.size(); n++) {
        VCMapCaja const *pOtra = n == nPosicion ? nullptr : GetCaja(pCaja->m_aIDCajasHeredadas.at(n));
        // Starting with pCaja in the set blocks the paths through it. The set is new for each
        // candidate, as a search leaves its visited boxes behind.
        QSet<VCMapCaja const *> vistas {pCaja};
        // If A inherits from B and C, and B from C, then C is redundant in A: B reaches C, but C
        // doesn't reach B. B isn't redundant, as C gives no path to it.
        if (pOtra && Alcanza(pOtra, pBase, vistas) && !HeredasDeLaCaja_Recursivo(pBase, pOtra))
            return true;
    }
    return false;
}
