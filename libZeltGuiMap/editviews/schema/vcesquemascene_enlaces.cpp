// Links between tables, and drawing new ones with the mouse.
#include "vcesquemascene.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/dictionary/tabla.h"
#include "editviews/base/edicion.h"
#include "shell/windows/vcmainwindow.h"
#include "shell/windows/vcview.h"
#include "vcesquemaflecha.h"
#include "vcesquematablanode.h"
#include <QGraphicsSceneMouseEvent>
#include <QMessageBox>

// Adds the links that begin at pNodo: singular ones from the pointer fields of its table, plural
// ones from its historics. A link needs a node at its far end, so a destination table that isn't
// in nodos is skipped. The old links must be gone before the call, or GetEnlace() would find them
// and their tooltips would grow with repeated lines.
void VCEsquemaScene::AddEnlaces(VCEsquemaTablaNode *pNodo, QHash<VCMapObjeto const *, VCEsquemaTablaNode *> const &nodos)
{
    VCMapObjeto const *pTabla = pNodo->GetTabla();
    if (!pTabla)
        return;
    // Two nodes share one arrow per type and direction: if two fields point to the same table, the
    // second adds only its line to the tooltip of the first.
    const auto anade = [&](int nTipo, VCMapObjeto const *pRelacion, VCIdentificadorRef const &idDestino) {
        VCMapObjeto const *pDestino = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, idDestino);
        VCEsquemaTablaNode *pNodoDestino = pDestino ? nodos.value(pDestino) : nullptr;
        if (!pNodoDestino)
            return;
        const QString szTexto = tr("%1 de un %2").arg(pRelacion->GetNombre(), GetNombreSingularTabla(pTabla).GetCurrentString(true));
        if (VCEsquemaEnlace *pEnlace = pNodo->GetEnlace(nTipo, pNodoDestino))
            return pEnlace->setToolTip(pEnlace->toolTip() + QLatin1Char('\n') + szTexto);
        VCEsquemaEnlace *pEnlace = pNodo->AddEnlace(nTipo, pNodoDestino);
        pEnlace->setToolTip(szTexto);
        pEnlace->updatePosition();
        addItem(pEnlace);
    };
    for (int i = 0; i < NumeroCampos(pTabla); i++) {
        VCMapObjeto const *pCampo = GetCampo(pTabla, i);
        const EMITipoCampoPuntero ePuntero = GetTipoCampoPuntero(pCampo);
        if (ePuntero != EMITipoCampoPuntero::Ninguno && ePuntero != EMITipoCampoPuntero::Estatica)
            anade(VCEsquemaEnlace::eSingular, pCampo, GetIDTablaEnlazada(pCampo));
    }
    // GetSubcaja() may give null, so a table can come without any plural links.
    if (VCMapObjeto::Subcaja const *pPlurales = pTabla->GetSubcaja(EMITipoMapObjeto::Historico)) {
        for (VCMapObjeto const *pPlural : *pPlurales)
            anade(VCEsquemaEnlace::ePlural, pPlural, GetIDTablaHistorico(pPlural));
    }
}

// Works in two passes, because RemoveAllEnlaces() also deletes the links that end at a node. In a
// single pass a later node would delete the links that an earlier one had just drawn to it.
void VCEsquemaScene::ResetAllEnlaces()
{
    const QList<VCEsquemaTablaNode *> nodos = GetNodosTabla();
    QHash<VCMapObjeto const *, VCEsquemaTablaNode *> porTabla;
    for (auto it = nodos.crbegin(); it != nodos.crend(); ++it) {             // two nodes of one table: links lead to the upper one
        (*it)->RemoveAllEnlaces();
        // insert() replaces an earlier value, so the walk from back to front leaves the first node
        // of the list. Nodes without a table share the null key, which AddEnlaces() doesn't look
        // up.
        porTabla.insert((*it)->GetTabla(), *it);
    }
    for (VCEsquemaTablaNode *pNodo : nodos)
        AddEnlaces(pNodo, porTabla);
}

// --- Mouse ---------------------------------------------------------------------------------------------------------------

void VCEsquemaScene::SetModo(int nModo)
{
    m_nModo = nModo;
    if (nModo != eModoNormal)
        clearSelection();
    // The comparison counts on the two link modes having the highest values.
    for (VCEsquemaTablaNode *pNodo : GetNodosTabla())
        pNodo->setCursor(nModo >= eModoEnlacePlural ? Qt::PointingHandCursor : Qt::ArrowCursor);
}

// Looks only at the topmost item under the point, so a text or an arrow that covers a table gives
// null. The rubber line is skipped because it ends right under the mouse and lies above the rest.
VCEsquemaTablaNode *VCEsquemaScene::GetNodoEn(QPointF const &punto) const
{
    for (QGraphicsItem *pGrafico : items(punto)) {
        if (pGrafico != m_pGoma)
            return qgraphicsitem_cast<VCEsquemaTablaNode *>(pGrafico);
    }
    return nullptr;
}

// A drag begins at the first call that finds an item holding the mouse; moves made by code have no
// such item and don't start one. The exchange lets the signal go out once per drag.
bool VCEsquemaScene::AnotaArrastre()
{
    if (mouseGrabberItem() && !std::exchange(m_bArrastrando, true))
        emit arrastreIniciado();
    return m_bArrastrando;
}

// Emits only after a drag that was noted, so a plain click ends without a signal.
void VCEsquemaScene::TerminaArrastre()
{
    if (std::exchange(m_bArrastrando, false))
        emit arrastreTerminado();
}

// Ignores double clicks in the other modes: an item that handles one grabs the mouse, and
// would never get the release event.
void VCEsquemaScene::mouseDoubleClickEvent(QGraphicsSceneMouseEvent *pEvento)
{
    if (m_nModo != eModoNormal)
        return;
    if (VCEsquemaTablaNode const *pNodo = pEvento->button() == Qt::LeftButton ? GetNodoEn(pEvento->scenePos()) : nullptr) {
        pEvento->accept();
        emit tablaActivada(pNodo->GetTabla());           // opens another window: no release event follows
    } else {
        QGraphicsScene::mouseDoubleClickEvent(pEvento);
    }
}

void VCEsquemaScene::mousePressEvent(QGraphicsSceneMouseEvent *pEvento)
{
    if (m_nModo == eModoNormal)
        return QGraphicsScene::mousePressEvent(pEvento);
    // In eModoMano the press is left to the view, which scrolls. A press while a line is being
    // drawn is ignored, as a second line would take the place of m_pGoma and leave the first in
    // the scene.
    if (m_nModo == eModoMano || pEvento->button() != Qt::LeftButton || m_pGoma)
        return;
    m_pNodoInicio = GetNodoEn(pEvento->scenePos());
    if (!m_pNodoInicio)
        return;
    const int nTipo = m_nModo == eModoEnlacePlural ? VCEsquemaEnlace::ePlural : VCEsquemaEnlace::eSingular;
    const QBrush trama(VCEsquemaEnlace::GetColor(nTipo), Qt::Dense4Pattern);
    m_pGoma = addLine({pEvento->scenePos(), pEvento->scenePos()}, QPen(trama, 7, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
    m_pGoma->setZValue(1e7);
}

void VCEsquemaScene::mouseMoveEvent(QGraphicsSceneMouseEvent *pEvento)
{
    if (m_pGoma)
        m_pGoma->setLine({m_pGoma->line().p1(), pEvento->scenePos()});
    QGraphicsScene::mouseMoveEvent(pEvento);
    // Comes after the base class has moved the items, so that the scene's rectangle takes in their
    // new places.
    if (m_bArrastrando)
        AjustaRectFromItems();
}

void VCEsquemaScene::mouseReleaseEvent(QGraphicsSceneMouseEvent *pEvento)
{
    if (m_pGoma)
        return SueltaEnlace(pEvento->scenePos());
    if (m_nModo == eModoNormal)
        QGraphicsScene::mouseReleaseEvent(pEvento);
    // With several buttons down, the item keeps the mouse until the last is released, and the drag
    // goes on until then.
    if (!mouseGrabberItem())
        TerminaArrastre();
}

// --- A new link ----------------------------------------------------------------------------------------------------------

static void AvisaEnlaceCancelado(QString const &szMotivo)
{
    QMessageBox::information(GetMainWindow(), VCEsquemaScene::tr("Enlace cancelado"), szMotivo);
}

void VCEsquemaScene::SueltaEnlace(QPointF const &punto)
{
    // The line still exists while GetNodoEn() runs and while its start is read. Both members are
    // cleared before a message box opens, so events handled meanwhile find no line.
    VCEsquemaTablaNode const *pInicio = std::exchange(m_pNodoInicio, nullptr), *pFin = GetNodoEn(punto);
    const QPointF recorrido = punto - m_pGoma->line().p1();
    delete std::exchange(m_pGoma, nullptr);
    if (!pFin)
        return AvisaEnlaceCancelado(tr("Ha de soltar sobre un nodo tabla"));
    // The question below runs an event loop in which the scene may change. After it only the two
    // tables are used, and both are tested.
    const VCObjetoVivo pDesde = pInicio->GetTabla(), pHasta = pFin->GetTabla();
    if (pFin == pInicio) {
        // A movement of up to 4 units in both directions counts as a click: (3, -4) ends silently,
        // (5, 0) asks.
        if (qAbs(recorrido.x()) <= 4 && qAbs(recorrido.y()) <= 4)
            return;
        const QString szPregunta = tr("¿Confirma el auto-enlace de %1?").arg(pFin->GetTexto());
        if (QMessageBox::question(GetMainWindow(), tr("Enlace entre tablas"), szPregunta) != QMessageBox::Yes)
            return;
    }
    // Drawn from A to B, a plural link makes A the master and gives B the new fields; a singular
    // one makes B the master and gives them to A.
    if (pDesde && pHasta)
        m_nModo == eModoEnlacePlural ? CreaEnlace(pDesde, pHasta) : CreaEnlace(pHasta, pDesde);
}

// Sends one notice before all insertions, so that they make one undo step of the table.
void VCEsquemaScene::CreaEnlace(VCMapObjeto *pMaestro, VCMapObjeto *pTabla)
{
    // All tests come before the first notice, so a cancelled link leaves no undo step. Only pTabla
    // has to be modifiable, as the fields and the index go there.
    if (!m_bEditable || !PuedeModificarse(pTabla))
        return AvisaEnlaceCancelado(tr("El proyecto de la tabla %1 no está bloqueado").arg(pTabla->GetNombre()));
    if (!EsTablaMaestra(pMaestro))
        return AvisaEnlaceCancelado(tr("%1 no es una tabla maestra").arg(pMaestro->GetNombre()));
    if (!pTabla->IsObjetoVisible(EMITipoMapObjeto::Tabla, pMaestro->GetFullID()))
        return AvisaEnlaceCancelado(tr("El proyecto de %1 no hereda el de %2").arg(pTabla->GetNombre(), pMaestro->GetNombre()));
    EMITipoMapObjeto eTipo = EMITipoMapObjeto::Campo;
    QList<VCMapObjeto const *> anteriores;
    // The fields from before are remembered by pointer, so that the new ones can be told apart
    // afterwards.
    pTabla->GetObjetos(eTipo, anteriores);
    VCView::NotificaUpdate(nullptr, VCView::eHintAntesInsertar, pTabla, &eTipo);
    CrearEnlace(pMaestro, pTabla, true);
    for (int i = 0; i < NumeroCampos(pTabla); i++) {     // new fields are inserted before the derived ones
        if (!anteriores.contains(GetCampo(pTabla, i)))
            VCView::NotificaUpdate(nullptr, VCView::eHintInsertado, GetCampo(pTabla, i));
    }
    // Counts on the new index being the last one.
    VCView::NotificaUpdate(nullptr, VCView::eHintInsertado, GetIndice(pTabla, NumeroIndices(pTabla) - 1));
    // The historics come first because AddEnlaces() reads the plural links from them.
    RenuevaHistoricos();
    ResetAllEnlaces();
}
