// Selects nodes with the keyboard. Creates inheritance with the mouse: the user drags a
// box onto the one that is to inherit from it.
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "model/vcgestormensajes.h"
#include "shell/windows/vcmainwindow.h"
#include "vcsolucionproyectonode.h"
#include "vcsolucionscene.h"
#include <QGraphicsSceneMouseEvent>
#include <QKeyEvent>
#include <QMessageBox>

// Only tells the user; callers must give up the operation themselves. Returning void lets
// CreaHerencia() report and leave in one statement.
static void NiegaHerencia(QString const &szMotivo)
{
    GetGestorMensajes()->Send(VCGestorMensajes::SalidaVentana, szMotivo, VCGestorMensajes::Informacion, 0);
}

// Returns the loaded box for one of which perhaps only the header was read. Loads the box if necessary.
static VCMapCaja *CargaParaHeredar(VCMapCaja const *pCaja)
{
    // Looks up by ID because the node's box may be the scene's own copy of a shared box. The scene
    // deletes such copies, so inheritance has to refer to the registry's object.
    if (VCMapCaja *pCargada = GetEstibador()->GetCaja(pCaja->m_szID))
        return pCargada;
    const QString szID = pCaja->m_szID;
    // Whatever isn't CajaDatos is loaded as an application box. CreaHerencia() checks the result
    // for null.
    if (pCaja->m_eTipoCaja == VCMapCaja::CajaDatos)
        return GetEstibador()->LoadCajaDatos(pCaja->m_pSitio, szID, QString(), nullptr);
    return GetEstibador()->LoadCajaAplicacion(pCaja->m_pSitio, szID, QString(), nullptr);
}

// --- Keys ----------------------------------------------------------------------------------------------------------------

VCSolucionProyectoNode *VCSolucionScene::GetNodeElegido() const
{
    // value(0) gives null for an empty selection, and the cast passes null on.
    return qgraphicsitem_cast<Node *>(selectedItems().value(0));         // only nodes can be selected
}

VCMapCaja *VCSolucionScene::GetCajaElegida() const
{
    Node const *pNode = GetNodeElegido();
    return pNode && EsPropia(pNode->m_pCaja) ? pNode->m_pCaja.data() : nullptr;
}

VCSolucionProyectoNode *VCSolucionScene::GetItemExtremo(QPoint const &direccion) const
{
    // Compares positions projected on the direction. For {-1, 0}, nodes at x = 10 and x = 200 give
    // -10 and -200, so the one at 10 is the leftmost. An empty scene gives null.
    const Nodes nodes = GetNodes();
    const auto extremo = std::max_element(nodes.begin(), nodes.end(), [&](Node const *p, Node const *pOtro) {
        return QPointF::dotProduct(p->pos(), direccion) < QPointF::dotProduct(pOtro->pos(), direccion);
    });
    return extremo == nodes.end() ? nullptr : *extremo;
}

// Returns the nearest node that is more than an icon's size away in this direction, or null.
VCSolucionProyectoNode *VCSolucionScene::GetItemVecino(Node const *pDesde, QPoint const &direccion) const
{
    Node *pVecino = nullptr;
    int nMenor = std::numeric_limits<int>::max();
    for (Node *pNode : GetNodes()) {
        // The projection on the direction must exceed the icon size, which rules out pDesde itself
        // and nodes nearly level with it. Among the rest the shortest Manhattan distance wins:
        // going right with an icon of 32, a step of (100, 40) counts 140 and beats (150, 0), while
        // (20, 150) doesn't qualify. On a tie the first node stays.
        const QPointF paso = pNode->pos() - pDesde->pos();
        if (QPointF::dotProduct(paso, direccion) > GetMedidas().nIcono && paso.toPoint().manhattanLength() < nMenor) {
            nMenor = paso.toPoint().manhattanLength();
            pVecino = pNode;
        }
    }
    return pVecino;
}

VCSolucionProyectoNode *VCSolucionScene::GetItemDeTecla(int nTecla) const
{
    // Without a selection, an arrow key enters the diagram from the opposite side: Left picks the
    // rightmost node. Home and End go by height, not by reading order.
    switch (nTecla) {
    case Qt::Key_Left: return GetItemAtLeft(GetNodeElegido());
    case Qt::Key_Right: return GetItemAtRight(GetNodeElegido());
    case Qt::Key_Up: return GetItemAtUp(GetNodeElegido());
    case Qt::Key_Down: return GetItemAtDown(GetNodeElegido());
    case Qt::Key_Home: return GetItemMoreUp();
    case Qt::Key_End: return GetItemMoreDown();
    default: return nullptr;
    }
}

void VCSolucionScene::keyPressEvent(QKeyEvent *pEvento)
{
    // After Enter, GetItemDeTecla() returns null and the method ends. So no node is touched after
    // the signal, whose handlers may rebuild the scene.
    if ((pEvento->key() == Qt::Key_Return || pEvento->key() == Qt::Key_Enter) && GetCajaElegida())
        emit signalProyectoActivado(GetCajaElegida());
    Node *pDestino = GetItemDeTecla(pEvento->key());
    if (!pDestino)
        return;
    // setSelected() adds to the selection. Without clearing it first, GetNodeElegido() could go on
    // returning the old node and the arrow keys would get stuck.
    clearSelection();
    pDestino->setSelected(true);
    pDestino->ensureVisible();
}

// --- Mouse ---------------------------------------------------------------------------------------------------------------

VCSolucionProyectoNode *VCSolucionScene::GetNodeEn(QPointF const &punto) const
{
    // Considers just the topmost item, so anything else lying over a node at this point gives
    // null.
    return qgraphicsitem_cast<Node *>(itemAt(punto, QTransform()));
}

void VCSolucionScene::mouseDoubleClickEvent(QGraphicsSceneMouseEvent *pEvento)
{
    QGraphicsScene::mouseDoubleClickEvent(pEvento);      // first: handlers of the signal may rebuild the scene
    Node const *pNode = GetNodeEn(pEvento->scenePos());
    if (pEvento->button() == Qt::LeftButton && pNode && EsPropia(pNode->m_pCaja))
        emit signalProyectoActivado(pNode->m_pCaja);
}

void VCSolucionScene::mousePressEvent(QGraphicsSceneMouseEvent *pEvento)
{
    if (pEvento->button() != Qt::LeftButton || m_nModo != eCrearHerencia)
        return QGraphicsScene::mousePressEvent(pEvento);
    delete std::exchange(m_pNodeArrastre, nullptr);      // left over if another window got the mouse release
    Node const *pNode = GetNodeEn(pEvento->scenePos());
    // Boxes read from disk belong to the scene and not to the registry, so no drag starts on them.
    // Nodes of shared solutions can be dragged, since CargaParaHeredar() finds or loads the real
    // box.
    if (!pNode || m_bEnDisco)
        return;
    m_pNodeArrastre = NewItemProyecto(pNode->m_pCaja, false);
    m_pNodeArrastre->setPos(pEvento->scenePos());
    m_pNodeArrastre->setOpacity(0.5);
    // Above the titles of the shared frames, which use z values 1 and 2.
    m_pNodeArrastre->setZValue(1005);
}

void VCSolucionScene::mouseMoveEvent(QGraphicsSceneMouseEvent *pEvento)
{
    if (m_pNodeArrastre)
        m_pNodeArrastre->setPos(pEvento->scenePos());
    else
        QGraphicsScene::mouseMoveEvent(pEvento);
}

void VCSolucionScene::mouseReleaseEvent(QGraphicsSceneMouseEvent *pEvento)
{
    if (!m_pNodeArrastre)
        return QGraphicsScene::mouseReleaseEvent(pEvento);
    VCMapCaja const *pArrastrada = m_pNodeArrastre->m_pCaja;
    // The copy lies under the mouse and on top, so GetNodeEn() would find it instead of the
    // target. Its box is read first because the node is gone afterwards.
    delete std::exchange(m_pNodeArrastre, nullptr);
    Node const *pDestino = GetNodeEn(pEvento->scenePos());
    if (!pDestino)
        QMessageBox::information(GetMainWindow(), tr("Herencia cancelada"), tr("Ha de soltar sobre un proyecto"));
    else if (pDestino->m_pCaja != pArrastrada && EsPropia(pDestino->m_pCaja))
        CreaHerencia(pDestino->m_pCaja, pArrastrada);
}

// --- Inheritance ---------------------------------------------------------------------------------------------------------

bool VCSolucionScene::PuedeHeredar(VCMapCaja const *pCaja, VCMapCaja const *pBase) const
{
    // Both checks are recursive. If A inherits from B and B from C, then A can't take C again, and
    // C can't take A because that would close a circle.
    if (pCaja->HeredasDeLaCaja_Recursivo(pBase->m_szID))
        NiegaHerencia(tr("El proyecto %1 ya hereda de %2").arg(pCaja->m_szNombre, pBase->m_szNombre));
    else if (pBase->HeredasDeLaCaja_Recursivo(pCaja->m_szID))
        NiegaHerencia(tr("El proyecto %2 hereda de %1\nNo se aceptan redundancias cíclicas")
                          .arg(pCaja->m_szNombre, pBase->m_szNombre));
    else
        return true;
    return false;
}

bool VCSolucionScene::Bloquea(VCMapCaja *pCaja) const
{
    if (m_bloquea)
        return m_bloquea(pCaja);
    // bReleida isn't needed here: CreaHerencia() repeats PuedeHeredar() after locking in any case.
    // A box that is already locked isn't locked again.
    bool bReleida = false;
    if (pCaja->EsAccesible() && (pCaja->m_bBloqueada || GetEstibador()->BloquearCaja(pCaja, false, bReleida)))
        return true;
    GetEstibador()->SendMensajeErrorBloqueoCaja(pCaja, tr("Herencia cancelada"));
    return false;
}

void VCSolucionScene::CreaHerencia(VCMapCaja *pCaja, VCMapCaja const *pArrastrada)
{
    // The other direction is allowed: an application box may inherit from a data box. Tested
    // first, so that a refused drag loads nothing.
    if (pCaja->m_eTipoCaja == VCMapCaja::CajaDatos && pArrastrada->m_eTipoCaja == VCMapCaja::CajaAplicacion)
        return NiegaHerencia(tr("Los proyectos de datos no puede heredar de los de aplicación"));
    // A shared copy can have the same ID as pCaja and still be another object, which the mouse
    // handler doesn't notice. That shows only once the registry's box is known, hence pBase ==
    // pCaja below.
    VCMapCaja *pBase = CargaParaHeredar(pArrastrada);
    // Checks again after locking, which reloads the box if another user has saved it.
    if (!pBase || pBase == pCaja || !PuedeHeredar(pCaja, pBase) || !Bloquea(pCaja) || !PuedeHeredar(pCaja, pBase))
        return;
    pCaja->AddCajaHeredada(pBase);
    ResetAllEnlaces();
    emit signalHerenciaCreada(pCaja);
}
