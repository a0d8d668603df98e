// Places the nodes: groups of related boxes side by side, a row for each level, shared solutions in frames below.
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "services/sessions/vcsitio.h"
#include "vcsolucionproyectonode.h"
#include "vcsolucionscene.h"

namespace {

constexpr int nMargenEsquema = 8;

// Maps a box to its neighbours: the boxes that it should be near.
using VecinasEsquema = QHash<VCMapCaja const *, VCSolucionScene::Cajas>;

// Sorts the boxes in each row by the average place of their neighbours. Each swap changes these averages, so the loop runs
// until nothing moves. The number of passes is limited, because this may never happen if inheritance forms a circle.
void OrdenaPorVecinas(VCSolucionScene::Cajas &grupo, VecinasEsquema const &vecinas, int nHueco, int nRecargo)
{
    const auto clave = [&](VCMapCaja const *pCaja) {
        const VCSolucionScene::Cajas suyas = vecinas.value(pCaja);
        double dSuma = 0;
        for (VCMapCaja *pVecina : suyas)
            dSuma += grupo.indexOf(pVecina) * nHueco;
        return suyas.isEmpty() ? 0 : dSuma / suyas.size() + suyas.size() * nRecargo;
    };
    bool bCambia = true;
    for (int nPasadas = grupo.size() * grupo.size(); bCambia && nPasadas > 0; nPasadas--) {
        bCambia = false;
        for (int n = 1; n < grupo.size(); n++) {
            if (grupo.at(n - 1)->m_nNivelEsquema == grupo.at(n)->m_nNivelEsquema && clave(grupo.at(n - 1)) > clave(grupo.at(n))) {
                grupo.swapItemsAt(n - 1, n);
                bCambia = true;
            }
        }
    }
}

QRectF CalculaRectItems(VCSolucionScene::Nodes const &nodes)
{
    QRectF rect;
    for (QGraphicsItem const *pNode : nodes)
        rect |= pNode->sceneBoundingRect();
    return rect;
}

// Centres each row on x = 0.
void CentraCadaFila(VCSolucionScene::Nodes const &nodes)
{
    for (auto fila = nodes.begin(); fila != nodes.end();) {
        const auto fin = std::find_if(fila, nodes.end(), [y = (*fila)->y()](QGraphicsItem const *pNode) { return pNode->y() != y; });
        const qreal dCentro = ((*fila)->x() + (*(fin - 1))->x()) / 2;
        for (; fila != fin; ++fila)
            (*fila)->moveBy(-dCentro, 0);
    }
}
}

QRectF VCSolucionScene::ConstruyeEscena(Cajas const &lstCajas, QPointF &pos, bool bShared, Nodes &lstNodes)
{
    QList<Cajas> grupos;
    PartirCajasEnGrupos(lstCajas, grupos);
    QRectF rect;
    for (Cajas &grupo : grupos) {
        OrdenarCajas(grupo);
        Nodes nodes;
        rect |= ConstruyeSubEscena(grupo, pos, bShared, nodes);
        lstNodes += nodes;
    }
    return rect;
}

// --- Groups and their order ----------------------------------------------------------------------------------------------

bool VCSolucionScene::HeredaSinRodeo(VCMapCaja const *pCaja, VCMapCaja const *pBase) const
{
    const int nPosicion = pCaja->GetIndexCajaHeredada(pBase->m_szID);
    return nPosicion >= 0 && !EsHerenciaRedundante(pCaja, nPosicion);
}

void VCSolucionScene::PartirCajasEnGrupos(Cajas const &lstCajas, QList<Cajas> &lstGrupos) const
{
    lstGrupos.clear();
    for (Cajas resto = lstCajas; !resto.isEmpty();) {
        Cajas grupo {resto.takeFirst()};
        const auto seUne = [&](VCMapCaja const *pCaja) {
            return std::any_of(grupo.cbegin(), grupo.cend(), [&](VCMapCaja const *pMiembro) {
                return HeredaSinRodeo(pMiembro, pCaja) || HeredaSinRodeo(pCaja, pMiembro);
            });
        };
        for (int nAntes = 0; nAntes < grupo.size();) {
            nAntes = grupo.size();
            for (int n = 0; n < resto.size();) {
                if (seUne(resto.at(n)))
                    grupo.append(resto.takeAt(n));
                else
                    n++;
            }
        }
        lstGrupos.append(grupo);
    }
}

// Places each box above all boxes that it inherits from. Inheritance within a circle doesn't count.
void VCSolucionScene::PonNiveles(Cajas const &lstGrupo) const
{
    QList<std::pair<VCMapCaja *, VCMapCaja const *>> herencias;
    for (VCMapCaja *pCaja : lstGrupo) {
        pCaja->m_nNivelEsquema = 0;
        for (QString const &szId : qAsConst(pCaja->m_aIDCajasHeredadas)) {
            VCMapCaja const *pBase = GetCaja(szId);
            if (pBase && !HeredasDeLaCaja_Recursivo(pBase, pCaja))
                herencias.append({pCaja, pBase});
        }
    }
    for (bool bCambia = true; std::exchange(bCambia, false);) {
        for (auto const &[pCaja, pBase] : qAsConst(herencias)) {
            if (pCaja->m_nNivelEsquema <= pBase->m_nNivelEsquema) {
                pCaja->m_nNivelEsquema = pBase->m_nNivelEsquema + 1;
                bCambia = true;
            }
        }
    }
}

// Sorts the boxes by level. Then sorts each row several times, alternately by the boxes that inherit from its boxes
// and by the inherited boxes in the row below.
void VCSolucionScene::OrdenarCajas(Cajas &lstGrupo) const
{
    PonNiveles(lstGrupo);
    std::stable_sort(lstGrupo.begin(), lstGrupo.end(), [](VCMapCaja const *p, VCMapCaja const *pOtra) {
        return p->m_nNivelEsquema > pOtra->m_nNivelEsquema;
    });
    VecinasEsquema herederas, bases;
    for (VCMapCaja *pCaja : qAsConst(lstGrupo)) {
        for (VCMapCaja *pBase : qAsConst(lstGrupo)) {
            if (HeredaSinRodeo(pCaja, pBase))
                herederas[pBase].append(pCaja);
            if (pCaja->m_nNivelEsquema == pBase->m_nNivelEsquema + 1 && pCaja->HeredasDeLaCaja(pBase->m_szID))
                bases[pCaja].append(pBase);
        }
    }
    const int nHueco = GetMedidas().nHueco;
    const auto OrdenarCajasHerenciaInversa = [&] { OrdenaPorVecinas(lstGrupo, herederas, nHueco, 0); };
    const auto OrdenarCajasHerenciaDirecta = [&](bool bPrimera) { OrdenaPorVecinas(lstGrupo, bases, nHueco, bPrimera ? 8 : 0); };
    OrdenarCajasHerenciaInversa();
    for (int n = 0; n < lstGrupo.first()->m_nNivelEsquema; n++) {
        OrdenarCajasHerenciaDirecta(n == 0);
        OrdenarCajasHerenciaInversa();
    }
}

// --- Nodes ---------------------------------------------------------------------------------------------------------------

VCSolucionProyectoNode *VCSolucionScene::NewItemProyecto(VCMapCaja *pCaja, bool bShared)
{
    auto *pNode = new Node(pCaja, bShared);
    addItem(pNode);
    return pNode;
}

QRectF VCSolucionScene::ConstruyeSubEscena(Cajas const &lstGrupo, QPointF &pos, bool bShared, Nodes &lstNodes)
{
    const Medidas medidas = GetMedidas();
    QPointF punto;
    for (int n = 0; n < lstGrupo.size(); n++) {
        Node *pNode = NewItemProyecto(lstGrupo.at(n), bShared);
        lstNodes.append(pNode);
        const QSizeF size = pNode->boundingRect().size();
        if (n > 0 && lstGrupo.at(n)->m_nNivelEsquema != lstGrupo.at(n - 1)->m_nNivelEsquema)
            punto = QPointF(0, punto.y() + size.height() + medidas.nPaso);
        const qreal dExceso = size.width() - (medidas.nIcono + 32);      // a long name reduces the gap
        const int nHueco = dExceso > 0 ? std::max(8, int(medidas.nHueco - dExceso)) : medidas.nHueco;
        const QPointF mitad(size.width() / 2 + nHueco / 2, 0);
        pNode->setPos(punto + mitad);
        punto += 2 * mitad;
        if (bShared)
            pNode->setToolTip(lstGrupo.at(n)->m_szComentarios);
    }
    CentraCadaFila(lstNodes);
    const QPointF paso = pos - CalculaRectItems(lstNodes).topLeft();
    for (Node *pNode : qAsConst(lstNodes))
        pNode->moveBy(paso.x(), paso.y());
    const QRectF rect = CalculaRectItems(lstNodes);
    pos.setX(rect.right() + (bShared ? 0 : medidas.nHueco / 2));
    return rect;
}

// x, y: where to place the frame if there is room beside the previous one; x is 0 for the first
// frame. Both are then set for the next frame.
void VCSolucionScene::ConstruyeSolucionShared(VCSitio *pSitio, double &x, double &y)
{
    m_lstSitiosShared.append(pSitio);
    Cajas cajas;
    if (!pSitio->m_bVisible || !GetEstibador()->LoadDirSitio(pSitio, cajas) || cajas.isEmpty())
        return;
    m_lstCajasShared += cajas;

    const QRectF ocupado = sceneRect();
    QFont negrita;
    negrita.setWeight(QFont::Bold);
    QGraphicsSimpleTextItem *pTitulo = addSimpleText(pSitio->m_szNombre, negrita);
    const QSizeF titulo = pTitulo->boundingRect().size();
    QPointF pos(nMargenEsquema, ocupado.bottom() + titulo.height() + nMargenEsquema + 2);
    Nodes nodes;
    QRectF marco = ConstruyeEscena(cajas, pos, true, nodes);
    marco.setWidth(std::max(marco.width(), titulo.width()));
    marco.adjust(-nMargenEsquema, -nMargenEsquema - titulo.height(), nMargenEsquema, nMargenEsquema);
    if (x != 0 && x + marco.width() <= std::max<qreal>(m_sizeVista.width(), ocupado.right())) {
        for (Node *pNode : qAsConst(nodes))
            pNode->moveBy(x - marco.x(), y - marco.y());
        marco.moveTo(x, y);
    }
    addRect(marco);
    addRect(QRectF(marco.topLeft(), QSizeF(marco.width(), titulo.height())), QPen(Qt::black), Qt::black)->setZValue(1);
    pTitulo->setBrush(Qt::white);
    pTitulo->setZValue(2);
    pTitulo->setPos(marco.center().x() - titulo.width() / 2, marco.y());
    AjustaRect();
    x = marco.right() + nMargenEsquema;
    y = marco.y();
}
