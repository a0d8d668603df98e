/*
 * Builds the graphics of a diagram from its stored items and keeps them up to date. Init() sets
 * the diagram and builds it through Reset(), which can be called again at any time to start
 * afresh. Graphics made by the NewItem methods pass through Anade(), which enters them in
 * m_graficos under their stored item; a change signal from that item finds its graphic there and
 * makes it read again. Changes to the diagram itself go to LeeEsquema(). The rest finds graphics,
 * stacks them in layers, and fits the stored size to them, writing only if PuedeEscribir() allows
 * it.
 */
#include "vcesquemascene.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/graphics/esquema.h"
#include "catalogue/graphics/esquemaitem.h"
#include "editviews/base/edicion.h"
#include "vcesquemaflecha.h"
#include "vcesquemaitems.h"
#include "vcesquematablanode.h"
#include <QCursor>
#include <cmath>

VCEsquemaScene::VCEsquemaScene(QObject *pParent) : QGraphicsScene(pParent)
{
    setItemIndexMethod(NoIndex);                         // few items, which move all the time
}

VCEsquemaScene::~VCEsquemaScene()
{
    blockSignals(true);                                  // the receivers are being destroyed, too
    // Must come before Limpiar(), as it measures and moves the graphics.
    if (m_bCambiado)
        AjustaRectOrigenCero();
    Limpiar();
}

bool VCEsquemaScene::PuedeEscribir() const
{
    return m_bEditable && PuedeModificarse(m_pEsquema);
}

// --- Building ------------------------------------------------------------------------------------------------------------

void VCEsquemaScene::Init(VCMapObjeto *pEsquema)
{
    m_pEsquema = pEsquema;
    Reset();
    // Connected after the first build, so that building doesn't call onMapObjetoModified().
    connect(pEsquema, &VCMapObjeto::modifiedStateChanged, this, &VCEsquemaScene::onMapObjetoModified);
}

void VCEsquemaScene::Reset()
{
    Limpiar();
    if (!m_pEsquema)
        return;
    createSceneFromMapObjeto();
    // Back to an origin of (0, 0): LeeEsquema() keeps the current top left corner, which may come
    // from an earlier build.
    setSceneRect(QRectF({}, GetSizeEsquema(m_pEsquema)));
    LeeEsquema();
    // Comes last, so that nothing done while building counts as a change.
    m_bCambiado = false;
}

void VCEsquemaScene::Limpiar()
{
    TerminaArrastre();
    for (QGraphicsItem *pGrafico : qAsConst(m_graficos)) {
        // The stored items outlive their graphics here, so their signals must stop reaching this
        // scene.
        if (VCMapObjeto const *pItem = VCEsquemaElemento::De(pGrafico)->GetItem())
            pItem->disconnect(this);
        if (auto *pTexto = qgraphicsitem_cast<VCEsquemaTextItem *>(pGrafico))
            pTexto->setTextInteractionFlags(Qt::NoTextInteraction);          // else losing the focus would store the text
    }
    m_graficos.clear();
    m_pGoma = nullptr;
    m_pNodoInicio = nullptr;
    // Deleting a node also deletes its arrows. The list holds nodes alone, so no arrow is deleted
    // twice; clear() removes what is left.
    qDeleteAll(GetNodosTabla());
    clear();
}

template <typename Grafico> Grafico *VCEsquemaScene::Anade(Grafico *pGrafico)
{
    // The scene owns the graphic from here on. The graphic's stored item must exist, as it is the
    // key in m_graficos and the sender of the signal.
    addItem(pGrafico);
    m_graficos.insert(pGrafico->GetItem(), pGrafico);
    connect(pGrafico->GetItem(), &VCMapObjeto::modifiedStateChanged, this, &VCEsquemaScene::onMapObjetoItemModified);
    return pGrafico;
}

VCEsquemaTablaNode *VCEsquemaScene::NewItemTabla(VCMapObjeto *pItem)
{
    auto *pNodo = Anade(new VCEsquemaTablaNode(pItem, m_bEditable));
    // Covers both link modes, which must therefore stay the last values of EModo.
    if (m_nModo >= eModoEnlacePlural)
        pNodo->setCursor(Qt::PointingHandCursor);
    return pNodo;
}

VCEsquemaTextItem *VCEsquemaScene::NewItemTexto(VCMapObjeto *pItem) { return Anade(new VCEsquemaTextItem(pItem, m_bEditable)); }
VCEsquemaDibujoItem *VCEsquemaScene::NewItemDibujo(VCMapObjeto *pItem) { return Anade(new VCEsquemaDibujoItem(pItem, m_bEditable)); }
VCEsquemaSvgItem *VCEsquemaScene::NewItemSvg(VCMapObjeto *pItem) { return Anade(new VCEsquemaSvgItem(pItem, m_bEditable)); }

VCEsquemaProcesoItem *VCEsquemaScene::NewItemProceso(VCMapObjeto *pItem, VCEsquemaTablaNode *pOrigen, VCEsquemaTablaNode *pDestino)
{
    return Anade(new VCEsquemaProcesoItem(pItem, pOrigen, pDestino));
}

// Returns null if the object that the item shows is missing, and for processes: their arrows need the nodes first.
QGraphicsItem *VCEsquemaScene::NewItem(VCMapObjeto *pItem)
{
    using T = EMITipoMapObjeto;
    const auto existe = [](T eTipo, VCIdentificadorRef const &id) { return GetEstibador()->GetObjeto(eTipo, id) != nullptr; };
    switch (GetTipoEsquemaItem(pItem)) {
    case EMITipoEsquemaItem::Texto: return NewItemTexto(pItem);
    case EMITipoEsquemaItem::Dibujo: return existe(T::Dibujo, GetDibujoEsquemaItem(pItem)) ? NewItemDibujo(pItem) : nullptr;
    case EMITipoEsquemaItem::Tabla: return existe(T::Tabla, GetTablaEsquemaItem(pItem)) ? NewItemTabla(pItem) : nullptr;
    case EMITipoEsquemaItem::ImagenSvg: return existe(T::Svg, GetSvgEsquemaItem(pItem)) ? NewItemSvg(pItem) : nullptr;
    default: return nullptr;
    }
}

void VCEsquemaScene::createSceneFromMapObjeto()
{
    VCMapObjeto::Sublista const *pItems = m_pEsquema->GetSublista(EMITipoMapObjeto::EsquemaItem);
    if (!pItems)
        return;
    // Two passes, because a process can be stored before the tables that its arrow joins. The
    // first one makes everything but processes.
    for (VCMapObjeto *pItem : *pItems) {
        if (QGraphicsItem *pGrafico = NewItem(pItem))
            AjustarZMinMax(pGrafico);
    }
    for (VCMapObjeto *pItem : *pItems) {
        VCEsquemaTablaNode *pOrigen, *pDestino;
        // A process is left out if one of its tables isn't shown. The two pointers can be used
        // only after GetNodosProceso() has returned true.
        if (GetTipoEsquemaItem(pItem) == EMITipoEsquemaItem::Proceso
            && GetNodosProceso(GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, GetProcesoEsquemaItem(pItem)), pOrigen, pDestino))
            NewItemProceso(pItem, pOrigen, pDestino);
    }
    // Needs the nodes, so it follows both passes.
    ResetAllEnlaces();
}

// Copies the properties of a shown item to a new one. Returns the object after which the new item is named, or null.
static VCMapObjeto const *CopiaLoMostrado(QGraphicsItem *pGrafico, VCMapObjeto const *pDe, VCMapObjeto *pA)
{
    SetTipoEsquemaItem(pA, GetTipoEsquemaItem(pDe));
    // Takes the position on screen, not the stored one.
    SetPointEsquemaItem(pA, pGrafico->pos());
    if (auto *pNodo = qgraphicsitem_cast<VCEsquemaTablaNode *>(pGrafico)) {
        SetTablaEsquemaItem(pA, GetTablaEsquemaItem(pDe));
        SetFuenteEsquemaItem(pA, pNodo->GetFont());
        SetColorFuenteEsquemaItem(pA, GetColorFuenteEsquemaItem(pDe));
        SetColorFondoEsquemaItem(pA, GetColorFondoEsquemaItem(pDe));
        return pNodo->GetTabla();
    }
    if (auto *pTexto = qgraphicsitem_cast<VCEsquemaTextItem *>(pGrafico)) {
        pA->SetNombre(pTexto->toPlainText());
        SetFuenteEsquemaItem(pA, pTexto->font());
        SetColorFuenteEsquemaItem(pA, pTexto->defaultTextColor());
        // A text has no object behind it: its name is the text itself, set above.
        return nullptr;
    }
    if (auto *pDibujo = qgraphicsitem_cast<VCEsquemaDibujoItem *>(pGrafico)) {
        SetDibujoEsquemaItem(pA, GetDibujoEsquemaItem(pDe));
        return pDibujo->GetDibujo();
    }
    if (auto *pSvg = qgraphicsitem_cast<VCEsquemaSvgItem *>(pGrafico)) {
        SetSvgEsquemaItem(pA, GetSvgEsquemaItem(pDe));
        return pSvg->GetSvg();
    }
    // Only processes are left here, since m_graficos holds just the five classes that pass through
    // Anade(). A new class needs its own case above, or the cast below is wrong.
    SetProcesoEsquemaItem(pA, GetProcesoEsquemaItem(pDe));
    return static_cast<VCEsquemaProcesoItem *>(pGrafico)->GetProceso();
}

void VCEsquemaScene::setMapObjetoFromScene()
{
    if (!PuedeEscribir())
        return;
    // A copy, because the loops below add items to the diagram and delete others from it.
    const VCMapObjeto::Sublista viejos = *m_pEsquema->CrearSublista(EMITipoMapObjeto::EsquemaItem);
    QList<QPair<VCMapObjeto *, VCMapObjeto const *>> nuevos;
    for (VCMapObjeto const *pViejo : viejos) {
        // A stored item without a graphic gets no successor, yet is deleted below with the others.
        if (QGraphicsItem *pGrafico = GetGrafico(pViejo)) {
            VCMapObjeto *pNuevo = m_pEsquema->NewObjeto(EMITipoMapObjeto::EsquemaItem);
            nuevos.append({pNuevo, CopiaLoMostrado(pGrafico, pViejo, pNuevo)});
        }
    }
    for (VCMapObjeto *pViejo : viejos)
        m_pEsquema->DeleteObjeto(pViejo);
    // By now the old items are gone, so their identifiers can't clash with those of the new ones.
    for (auto const &[pNuevo, pMostrado] : qAsConst(nuevos)) {
        if (pMostrado)
            pNuevo->SetIdentificadorOnly(pMostrado->GetIdentificador(), true);
    }
    // The graphics still belong to the deleted items, so they are built again from the new ones.
    Reset();
}

// --- Changes in the diagram and its items --------------------------------------------------------------------------------

// The scene includes items outside the stored size, so that the user can still reach them.
void VCEsquemaScene::LeeEsquema()
{
    VCImagen const *pFondo = GetImagenFondoEsquema(m_pEsquema);
    setBackgroundBrush(pFondo && !pFondo->isNull() ? QBrush(pFondo->GetImage())
                                                   : QBrush(GetColorFondoEsquema(m_pEsquema).getColor(QPalette::Active)));
    // Widens the view without storing anything. With a stored size of 800 x 600 and an item that
    // reaches x = -50, the scene runs from -50 to 800 and is 850 wide.
    setSceneRect(QRectF(sceneRect().topLeft(), GetSizeEsquema(m_pEsquema)) | itemsBoundingRect());
}

void VCEsquemaScene::onMapObjetoModified()
{
    // After a save the diagram is no longer modified, which clears the mark.
    m_bCambiado = m_pEsquema->IsModified();
    LeeEsquema();
}

void VCEsquemaScene::onMapObjetoItemModified()
{
    // A save also emits the items' signals. The diagram's own signal comes last, and
    // onMapObjetoModified() then corrects this.
    m_bCambiado = true;
    // sender() is null unless a signal made the call; then, as for an item without a graphic,
    // nothing is read.
    if (QGraphicsItem *pGrafico = m_graficos.value(sender()))
        VCEsquemaElemento::De(pGrafico)->Reinit();
}

// --- Finding -------------------------------------------------------------------------------------------------------------

template <typename Grafico> static QList<Grafico *> GraficosDeClase(QGraphicsScene const &escena)
{
    QList<Grafico *> graficos;
    // items() gives the topmost graphic first, so if a table is shown twice, GetNodoTabla()
    // returns the upper node.
    for (QGraphicsItem *pGrafico : escena.items()) {
        if (auto *pDeClase = qgraphicsitem_cast<Grafico *>(pGrafico))
            graficos.append(pDeClase);
    }
    return graficos;
}

QList<VCEsquemaTablaNode *> VCEsquemaScene::GetNodosTabla() const
{
    return GraficosDeClase<VCEsquemaTablaNode>(*this);
}

VCEsquemaTablaNode *VCEsquemaScene::GetNodoTabla(VCMapObjeto const *pTabla) const
{
    for (VCEsquemaTablaNode *pNodo : GetNodosTabla()) {
        // Without the test for null, a missing table would match a node whose own table is gone.
        if (pTabla && pNodo->GetTabla() == pTabla)
            return pNodo;
    }
    return nullptr;
}

VCEsquemaProcesoItem *VCEsquemaScene::GetItemProceso(VCMapObjeto const *pProceso) const
{
    for (VCEsquemaProcesoItem *pFlecha : GraficosDeClase<VCEsquemaProcesoItem>(*this)) {
        if (pProceso && pFlecha->GetProceso() == pProceso)
            return pFlecha;
    }
    return nullptr;
}

bool VCEsquemaScene::GetNodosProceso(VCMapObjeto const *pProceso, VCEsquemaTablaNode *&pOrigen, VCEsquemaTablaNode *&pDestino) const
{
    VCIdentificadorRef origen, destino;
    // Leaving here doesn't touch the output pointers. A false result further down can leave one of
    // them set and the other null, so callers must look at the result first.
    if (!pProceso || pProceso->GetOrigen(origen) != EMIOrigenDeDatos::Lista || pProceso->GetDestino(destino) != EMIOrigenDeDatos::Lista)
        return false;
    pOrigen = GetNodoTabla(GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, origen));
    pDestino = GetNodoTabla(GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, destino));
    return pOrigen && pDestino;
}

void VCEsquemaScene::SelectAllNodosTabla(bool bElegir)
{
    for (VCEsquemaTablaNode *pNodo : GetNodosTabla())
        pNodo->setSelected(bElegir);
}

// --- Stacking ------------------------------------------------------------------------------------------------------------

VCEsquemaScene::Capa *VCEsquemaScene::GetCapa(int nTipo)
{
    // Pictures and SVG images share a layer. Arrows have none, and callers take null to mean that
    // the graphic can't be restacked.
    switch (nTipo) {
    case eItemEsquemaTabla: return &m_tablas;
    case eItemEsquemaTexto: return &m_textos;
    case eItemEsquemaDibujo:
    case eItemEsquemaSvg: return &m_dibujos;
    default: return nullptr;
    }
}

void VCEsquemaScene::AjustarZMinMax(QGraphicsItem *pGrafico)
{
    if (Capa *pCapa = GetCapa(pGrafico->type())) {
        // Cutting off the fraction towards zero is enough: for a table at 1e8 + 5.7, dMax becomes
        // 5, and the next one in front gets 1e8 + 6. The range only widens.
        const double dZ = std::trunc(pGrafico->zValue() - pCapa->dBase);
        pCapa->dMin = qMin(pCapa->dMin, dZ);
        pCapa->dMax = qMax(pCapa->dMax, dZ);
    }
}

double VCEsquemaScene::GetNextZMax(int nTipo)
{
    Capa *pCapa = GetCapa(nTipo);
    // Uses up a number with each call, even if the caller doesn't apply it. The first table in
    // front gets 1e8 + 1.
    return pCapa ? pCapa->dBase + ++pCapa->dMax : 0;
}

void VCEsquemaScene::PonZ(QGraphicsItem *pGrafico, double dZ)
{
    pGrafico->setZValue(dZ);
    VCMapObjeto *pItem = VCEsquemaElemento::De(pGrafico)->GetItem();
    // Without permission to write, the graphic still moves on screen, but its stored item keeps
    // the old value.
    if (pItem && PuedeEscribir())
        SetZEsquemaItem(pItem, dZ);
}

void VCEsquemaScene::ZMoveToFront(QGraphicsItem *pGrafico)
{
    if (GetCapa(pGrafico->type()))
        PonZ(pGrafico, GetNextZMax(pGrafico->type()));
}

void VCEsquemaScene::ZMoveToBack(QGraphicsItem *pGrafico)
{
    // The mirror image of ZMoveToFront(): dMin counts down, so the first text sent to the back
    // gets 1e6 - 1.
    if (Capa *pCapa = GetCapa(pGrafico->type()))
        PonZ(pGrafico, pCapa->dBase + --pCapa->dMin);
}

// --- Size ----------------------------------------------------------------------------------------------------------------

void VCEsquemaScene::AjustaRectFromItems()
{
    const QRectF ocupado = itemsBoundingRect();
    // The size never shrinks: if everything fits into the stored size, nothing is written.
    if (!PuedeEscribir() || ocupado.isNull() || QRectF(sceneRect().topLeft(), GetSizeEsquema(m_pEsquema)).contains(ocupado))
        return;
    // With a scene of 800 x 600 from (0, 0) and an item that reaches x = 900, the stored size
    // becomes 900 x 600.
    const QRectF rect = sceneRect() | ocupado;
    setSceneRect(rect);
    SetSizeEsquema(m_pEsquema, rect.size());
    update();
}

void VCEsquemaScene::AjustaRectOrigenCero()
{
    if (!PuedeEscribir())
        return;
    const QRectF ocupado = itemsBoundingRect();
    // Whole steps, and only to the right and down: a left edge at -50.5 gives 50, one at 30 gives
    // -30 and so 0.
    const QPointF paso(qMax(0.0, std::trunc(-ocupado.left())), qMax(0.0, std::trunc(-ocupado.top())));
    for (QGraphicsItem *pGrafico : qAsConst(m_graficos)) {
        // Arrows have no layer and are skipped, as their place follows from their nodes.
        if (GetCapa(pGrafico->type()))
            pGrafico->setPos(pGrafico->pos() + paso);
    }
    // The shift can push items past the right or bottom edge, so the size is fitted afterwards.
    AjustaRectFromItems();
}
