/*
 * Draws the arrows of a diagram: the links between tables and the processes. An arrow works out
 * its line and tip from its two nodes in updatePosition(), which goes through Tiende() or, for a
 * link from a table to itself, straight to PonLinea(). Painting and hit testing then work from
 * that stored geometry, and an empty tip marks the arrow as hidden. An arrow enters itself in its
 * nodes' m_flechas and leaves these lists in its destructor, so both nodes must still be usable at
 * that moment.
 */
#include "vcesquemaflecha.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/graphics/esquemaitem.h"
#include "vcesquematablanode.h"
#include <QPainter>

VCEsquemaFlecha::VCEsquemaFlecha(VCEsquemaTablaNode *pOrigen, VCEsquemaTablaNode *pDestino) : m_pOrigen(pOrigen), m_pDestino(pDestino)
{
    // Puts arrows between the layers of the texts (1e6) and the tables (1e8).
    setZValue(1e7);
    pOrigen->m_flechas.append(this);
    // A link from a table to itself is entered once; the second removeOne() in the destructor then
    // finds nothing.
    if (pDestino != pOrigen)
        pDestino->m_flechas.append(this);
}

VCEsquemaFlecha::~VCEsquemaFlecha()
{
    m_pOrigen->m_flechas.removeOne(this);
    m_pDestino->m_flechas.removeOne(this);
}

// Returns the point where the line enters the box, or the end of the line if it crosses no edge.
static QPointF EntradaEnCaja(QLineF const &linea, QRectF const &caja)
{
    // The polygon of a rectangle repeats its first corner at the end: five points, four edges.
    const QPolygonF borde(caja);
    QPointF punto;
    for (int i = 1; i < borde.size(); i++) {
        if (QLineF(borde[i - 1], borde[i]).intersects(linea, &punto) == QLineF::BoundedIntersection)
            return punto;
    }
    return linea.p2();
}

void VCEsquemaFlecha::Tiende(double dAparte, double dMargen, double dLargoPunta)
{
    QLineF eje(m_pOrigen->pos(), m_pDestino->pos());
    // A line without length hides the arrow. Leaving here also keeps the division by eje.length()
    // below away from zero.
    if (eje.isNull() || m_pOrigen->collidesWithItem(m_pDestino))
        return PonLinea({eje.p1(), eje.p1()}, 0);
    // (dy, -dx) is the direction turned to the left, as y points down. From (0, 0) to (100, 0)
    // with dAparte 9, the offset is (0, -100) * 0.09 = (0, -9): the line moves up by 9.
    eje.translate(QPointF(eje.dy(), -eje.dx()) * (dAparte / eje.length()));
    const QRectF caja = m_pDestino->sceneBoundingRect().adjusted(-dMargen, -dMargen, dMargen, dMargen);
    PonLinea({EntradaEnCaja(eje, caja), eje.p1()}, dLargoPunta);
}

void VCEsquemaFlecha::PonLinea(QLineF const &linea, double dLargoPunta)
{
    // The line runs from the tip back to the start, so corners 30 degrees to either side of its
    // angle lie behind the tip. With dLargoPunta 10, each is about 8.7 back and 5 to the side.
    const auto esquina = [&](double dGrados) { return linea.p1() + QLineF::fromPolar(dLargoPunta, linea.angle() + dGrados).p2(); };
    setLine(linea);
    m_punta = linea.isNull() ? QPolygonF() : QPolygonF({linea.p1(), esquina(30), esquina(-30)});
}

QRectF VCEsquemaFlecha::boundingRect() const
{
    // Must hold what is drawn beside the line: the arrowhead and the hook of a link to its own
    // table, both up to 5 away. A pen of width 4 gives (4 + 20) / 2 = 12. Larger shapes need a
    // larger margin.
    const double dMargen = (pen().width() + 20) / 2.0;
    return QRectF(line().p1(), line().p2()).normalized().adjusted(-dMargen, -dMargen, dMargen, dMargen);
}

QPainterPath VCEsquemaFlecha::shape() const
{
    QPainterPath forma = QGraphicsLineItem::shape();
    forma.addPolygon(m_punta);
    return forma;
}

void VCEsquemaFlecha::paint(QPainter *pPainter, QStyleOptionGraphicsItem const *, QWidget *)
{
    if (EstaTapada())
        return;
    QPen trazo = pen();
    trazo.setStyle(isSelected() ? Qt::DashLine : Qt::SolidLine);
    pPainter->setPen(trazo);
    pPainter->drawLine(line());
    // Back to the solid pen: the arrowhead is never dashed, and VCEsquemaEnlace::paint() draws its
    // hook with the pen left here.
    pPainter->setPen(pen());
    pPainter->setBrush(pen().brush());
    pPainter->drawPolygon(m_punta);
}

// --- Links ---------------------------------------------------------------------------------------------------------------

static QColor GetColorPuntero(VCMapObjeto const *pOrigen, VCMapObjeto const *pDestino)
{
    if (pOrigen && pDestino) {
        const bool bAlPadre = GetMapTablaDatosPadre(pOrigen) == pDestino;
        if (GetTipoTabla(pOrigen) == EMITipoTabla::SubMaestro && bAlPadre)
            return {0, 192, 192};
        const bool bASuExtension = GetTipoTabla(pDestino) == EMITipoTabla::MaestroExtension && GetMapTablaDatosPadre(pDestino) == pOrigen;
        // A table and its extension get the same colour in both directions. If the origin is
        // itself an extension, only its pointer to its parent counts.
        if (GetTipoTabla(pOrigen) == EMITipoTabla::MaestroExtension ? bAlPadre : bASuExtension)
            return {192, 0, 192};
    }
    return VCEsquemaEnlace::GetColor(VCEsquemaEnlace::eSingular);
}

QColor VCEsquemaEnlace::GetColor(int nTipo)
{
    return nTipo == ePlural ? QColor(160, 64, 32) : QColor(32, 64, 160);
}

VCEsquemaEnlace::VCEsquemaEnlace(int nTipo, VCEsquemaTablaNode *pOrigen, VCEsquemaTablaNode *pDestino)
    : VCEsquemaFlecha(pOrigen, pDestino), m_nTipo(nTipo)
{
    // The colour is chosen once, here. The arrow has no place until updatePosition() is called.
    const QColor color = nTipo == ePlural ? GetColor(ePlural) : GetColorPuntero(pOrigen->GetTabla(), pDestino->GetTabla());
    setPen(QPen(color, 2, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
}

void VCEsquemaEnlace::updatePosition()
{
    constexpr int nPunta = 6;
    // Plural links run 9 to the left and singular ones on the centre line, so that both can be
    // seen between the same two tables.
    if (GetOrigen() != GetDestino())
        return Tiende(m_nTipo == ePlural ? 9 : 0, 1, nPunta);
    // The tip lies 2 to the right of the box. The singular link's hook ends at -7 + 5 = -2, clear
    // of the plural link at 7.
    const QPointF punta = GetOrigen()->pos() + QPointF(GetOrigen()->boundingRect().right() + 2, m_nTipo == ePlural ? 7 : -7);
    PonLinea({punta, punta + QPointF(28, 0)}, nPunta);
}

void VCEsquemaEnlace::paint(QPainter *pPainter, QStyleOptionGraphicsItem const *pOpcion, QWidget *pWidget)
{
    VCEsquemaFlecha::paint(pPainter, pOpcion, pWidget);
    if (GetOrigen() == GetDestino())                     // link to its own table: a hook
        pPainter->drawPolyline(QPolygonF({{0, 0}, {0, 5}, {-7, 5}}).translated(line().p2()));
}

// --- Processes -----------------------------------------------------------------------------------------------------------

VCEsquemaProcesoItem::VCEsquemaProcesoItem(VCMapObjeto *pItem, VCEsquemaTablaNode *pOrigen, VCEsquemaTablaNode *pDestino)
    : VCEsquemaFlecha(pOrigen, pDestino), VCEsquemaElemento(this, pItem, false)
{
    Init();
}

VCMapObjeto *VCEsquemaProcesoItem::GetProceso() const
{
    return GetItem() ? GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, GetProcesoEsquemaItem(GetItem())) : nullptr;
}

void VCEsquemaProcesoItem::Lee()
{
    const QBrush trama(GetColorLineaEsquemaItem(GetItem()).getColor(QPalette::Active), Qt::Dense4Pattern);
    setPen(QPen(trama, 4, Qt::SolidLine, Qt::RoundCap, Qt::RoundJoin));
    setToolTip(GetProceso() ? GetProceso()->GetNombre() : QString());
    // Takes the place of LeeLugar(): where a process is drawn follows from its nodes.
    updatePosition();
}

void VCEsquemaProcesoItem::updatePosition()
{
    Tiende(-11, 2, 10);
}
