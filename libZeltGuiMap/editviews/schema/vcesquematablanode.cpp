/*
 * Draws a table of a diagram as a box and keeps the arrows that touch it in place. Lee() copies
 * the look from the diagram item into members, and Mide() derives the box from text, picture and
 * border, so it has to run after they change. Outline, bounds and painting then follow from that
 * box. Both a new size and a new position lead to updatePositionsFlechas(). The list of arrows
 * holds those of both directions, so code that wants only outgoing ones must test the origin.
 */
#include "vcesquematablanode.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/graphics/esquemaitem.h"
#include "editviews/base/edicion.h"
#include "shell/vcgestorrecursos.h"
#include "vcesquemaflecha.h"
#include <QGraphicsScene>
#include <QGraphicsSceneMouseEvent>
#include <QPainter>
#include <QStyleOptionGraphicsItem>

static constexpr int nLadoIconoNodo = 16;

VCEsquemaTablaNode::VCEsquemaTablaNode(VCMapObjeto *pItem, bool bEditable) : VCEsquemaElemento(this, pItem, bEditable)
{
    Init();
}

VCEsquemaTablaNode::~VCEsquemaTablaNode()
{
    // Relies on a deleted arrow taking itself out of m_flechas; otherwise the loop would meet the
    // same pointer again.
    while (!m_flechas.isEmpty())
        delete m_flechas.last();
}

// Looks the table up by its reference at each call and keeps no pointer, so callers must be ready
// for null.
VCMapObjeto *VCEsquemaTablaNode::GetTabla() const
{
    return GetItem() ? GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, GetTablaEsquemaItem(GetItem())) : nullptr;
}

QString VCEsquemaTablaNode::GetTexto() const
{
    VCMapObjeto const *pTabla = GetTabla();
    return pTabla ? pTabla->GetNombre() : QString();
}

// --- Look ----------------------------------------------------------------------------------------------------------------

void VCEsquemaTablaNode::Lee()
{
    VCMapObjeto const *pItem = GetItem();
    VCImagen const *pImagen = GetImagenDibujo(GetDibujoEsquemaItem(pItem));
    // boundingRect() depends on m_dGrosor, so the scene must be told before that changes, not just
    // when Mide() sets the box.
    prepareGeometryChange();
    m_szTexto = GetTexto();
    m_dibujo = pImagen ? QPixmap::fromImage(pImagen->GetImage()) : QPixmap();
    m_font = GetFuenteEsquemaItem(pItem).getFont();
    m_colorTexto = GetColorFuenteEsquemaItem(pItem).getColor(QPalette::Active);
    m_colorFondo = GetColorFondoEsquemaItem(pItem).getColor(QPalette::Active);
    m_colorLinea = GetColorLineaEsquemaItem(pItem).getColor(QPalette::Active);
    m_dGrosor = qBound(0.0, GetGrosorLineaEsquemaItem(pItem), 1000.0);
    LeeLugar();
    Mide();
}

void VCEsquemaTablaNode::Mide()
{
    const QSizeF texto = QFontMetricsF(m_font).boundingRect(m_szTexto).size();
    const int nBorde = m_dGrosor > 1 ? int(m_dGrosor) / 2 : 0;
    const int nAnchoIcono = m_dibujo.isNull() ? nLadoIconoNodo : m_dibujo.width();
    prepareGeometryChange();
    // With a text of 100 x 20, no picture and a border of 1, the box is 100 + 2 * (8 + 16) = 148
    // wide and 20 + 2 * 8 = 36 high. A border of 5 adds 2 on each side: 152 x 40.
    m_caja.setSize({texto.width() + 2 * (nAnchoIcono / 2 + 16 + nBorde), qMax<double>(texto.height(), m_dibujo.height()) + 2 * (8 + nBorde)});
    m_caja.moveCenter({});
    // A change of size sends no ItemPositionHasChanged, so the arrows are moved here.
    updatePositionsFlechas();
}

void VCEsquemaTablaNode::SetFont(QFont const &font)
{
    m_font = font;
    Mide();
}

// The colour shows at once but is stored only if PuedeEscribir() allows it; otherwise the next
// Lee() brings back the stored one.
void VCEsquemaTablaNode::ChangeColorTexto(QColor color)
{
    m_colorTexto = color;
    update();
    if (PuedeEscribir())
        SetColorFuenteEsquemaItem(GetItem(), color);
}

void VCEsquemaTablaNode::ChangeColorFondo(QColor color)
{
    m_colorFondo = color;
    update();
    if (PuedeEscribir())
        SetColorFondoEsquemaItem(GetItem(), color);
}

// Gives a percentage of half the side, which keeps the corner radius near 6 units at different
// sizes: a side of 200 gives 6 % of 100, a side of 40 gives 30 % of 20. qMax() prevents a division
// by zero.
int VCEsquemaTablaNode::roundness(double dLado) const
{
    return 1200 / qMax(1, int(dLado));
}

// Half of the pen lies outside the box. A border of 5 gives a margin of 3.5 on the right and
// below, and 4.5 on the left and above because the width is odd.
QRectF VCEsquemaTablaNode::boundingRect() const
{
    const double dMargen = m_dGrosor > 1 ? m_dGrosor / 2 + 1 : 1;
    const int nImpar = int(m_dGrosor) % 2;
    return m_caja.adjusted(-dMargen - nImpar, -dMargen - nImpar, dMargen, dMargen);
}

QPainterPath VCEsquemaTablaNode::shape() const
{
    QPainterPath forma;
    forma.addRoundedRect(m_caja, roundness(m_caja.width()), roundness(m_caja.height()), Qt::RelativeSize);
    return forma;
}

QPen VCEsquemaTablaNode::GetPen(bool bElegido) const
{
    if (bElegido)
        return QPen(m_colorLinea, qMax(2, int(m_dGrosor)), Qt::DotLine);
    // Below 1 the width becomes 0, which Qt still draws as a line of one pixel; the background
    // colour hides it.
    return QPen(m_dGrosor < 1 ? m_colorFondo : m_colorLinea, int(m_dGrosor));
}

void VCEsquemaTablaNode::paint(QPainter *pPainter, QStyleOptionGraphicsItem const *pOpcion, QWidget *)
{
    pPainter->save();
    pPainter->setPen(GetPen(pOpcion->state & QStyle::State_Selected));
    pPainter->setBrush(m_colorFondo);
    pPainter->drawPath(shape());

    QRectF interior = m_caja.adjusted(m_dGrosor > 1 ? m_dGrosor / 2 : 0, 0, 0, 0);
    const QSize size = m_dibujo.isNull() ? QSize(nLadoIconoNodo, nLadoIconoNodo) : m_dibujo.size();
    const QRect icono(QPoint(int(interior.left() + 8), int(interior.center().y() - size.height() / 2.0)), size);
    if (!m_dibujo.isNull())
        pPainter->drawPixmap(icono, m_dibujo);
    else if (GetTabla())
        GetIconoTipo(EMITipoMapObjeto::Tabla).paint(pPainter, icono);
    if (m_bTablaInicio) {
        const QRect marca(int(interior.right()) - nLadoIconoNodo - 4, int(interior.top()) + 4, nLadoIconoNodo, nLadoIconoNodo);
        GetGestorRecursos()->GetIcono(VCGestorRecursos::a_web_home, 0).paint(pPainter, marca);
    }
    // In the box of 148 with a text of 100, the text begins at 26 instead of 32. That leaves 22
    // units on the right, and the mark takes 20.
    interior.setLeft(interior.left() + size.width() + (m_bTablaInicio ? 10 : 16));       // room for the mark
    pPainter->setPen(m_colorTexto);
    pPainter->setFont(m_font);
    pPainter->drawText(interior, Qt::AlignLeft | Qt::AlignVCenter, m_szTexto);
    pPainter->restore();
}

// --- Mouse and moves -----------------------------------------------------------------------------------------------------

void VCEsquemaTablaNode::mousePressEvent(QGraphicsSceneMouseEvent *pEvento)
{
    // A right click on an unselected node selects it alone, so that the context menu acts on it.
    // On a selected node the whole selection stays.
    if (pEvento->button() == Qt::RightButton && !isSelected()) {
        scene()->clearSelection();
        setSelected(true);
    }
    QGraphicsItem::mousePressEvent(pEvento);
}

QVariant VCEsquemaTablaNode::itemChange(GraphicsItemChange eCambio, QVariant const &valor)
{
    // Qt reports this change only to items with the flag ItemSendsGeometryChanges.
    if (eCambio == ItemPositionHasChanged)
        updatePositionsFlechas();
    OnItemChange(eCambio);
    return valor;
}

// --- Arrows --------------------------------------------------------------------------------------------------------------

void VCEsquemaTablaNode::updatePositionsFlechas()
{
    for (VCEsquemaFlecha *pFlecha : qAsConst(m_flechas))
        pFlecha->updatePosition();
}

VCEsquemaEnlace *VCEsquemaTablaNode::AddEnlace(int nTipo, VCEsquemaTablaNode *pDestino)
{
    return new VCEsquemaEnlace(nTipo, this, pDestino);
}

VCEsquemaEnlace *VCEsquemaTablaNode::GetEnlace(int nTipo, VCEsquemaTablaNode *pDestino) const
{
    for (VCEsquemaFlecha *pFlecha : m_flechas) {
        auto *pEnlace = qgraphicsitem_cast<VCEsquemaEnlace *>(pFlecha);
        // Without the test of the origin, a search for a link from the table to itself would also
        // find links that arrive from other tables.
        if (pEnlace && pEnlace->GetTipoEnlace() == nTipo && pEnlace->GetOrigen() == this && pEnlace->GetDestino() == pDestino)
            return pEnlace;
    }
    return nullptr;
}

void VCEsquemaTablaNode::RemoveAllEnlaces()
{
    // Walks over a copy, as each deletion shortens m_flechas. Links that end here go too; arrows
    // of other types stay.
    for (VCEsquemaFlecha *pFlecha : QList<VCEsquemaFlecha *>(m_flechas)) {
        if (pFlecha->type() == eItemEsquemaEnlace)
            delete pFlecha;
    }
}
