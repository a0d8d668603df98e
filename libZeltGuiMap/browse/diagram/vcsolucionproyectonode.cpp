/*
 * Shows a box as a movable node with its icon, its name and, where it applies, the name of the
 * user who has locked it. All measures derive from outlineRect(), which depends on the text, the
 * fonts and the icon size of the scene. Each node also lists the arrows that leave it and those
 * that reach it, so that a move can carry them along. The lists hold plain pointers, which must be
 * cleared when the scene deletes the arrows.
 */
#include "vcsolucionproyectonode.h"
#include "boxes/vcmapcaja.h"
#include "browse/pickers/filasselector.h"
#include "graphics/vcdrawer.h"
#include "vcsolucionherenciaarrow.h"
#include "vcsolucionscene.h"
#include <QGuiApplication>
#include <QPainter>
#include <QStyleOptionGraphicsItem>

VCSolucionProyectoNode::VCSolucionProyectoNode(VCMapCaja *pCaja, bool bShared) : m_pCaja(pCaja), m_bShared(bShared)
{
    m_fontNormal.setPointSize(10);
    m_fontNegrita.setPointSize(10);
    m_fontNegrita.setWeight(QFont::Bold);
    // Without ItemSendsGeometryChanges, itemChange() wouldn't hear of moves and the arrows would
    // stay behind.
    setFlags(ItemIsMovable | ItemIsSelectable | ItemSendsGeometryChanges);
    // Keeps nodes above the arrows, which have the default value of 0.
    setZValue(1000);
}

VCSolucionScene const *VCSolucionProyectoNode::GetEscena() const
{
    // Null while the node is in no scene, so callers must test it or know that there is one.
    return qobject_cast<VCSolucionScene *>(scene());
}

QString VCSolucionProyectoNode::GetTexto() const
{
    return m_pCaja ? FilasSelector::NombreYVersion(m_pCaja) : QString();
}

int VCSolucionProyectoNode::GetPixelsIcono() const
{
    return GetEscena() ? GetEscena()->GetMedidas().nIcono : 0;
}

QRectF VCSolucionProyectoNode::outlineRect() const
{
    const qreal dEscala = qApp->devicePixelRatio();
    const int nMargenX = int(10 * dEscala), nMargenY = int(3 * dEscala);
    // Measured in bold even when the node isn't selected, so that selecting it doesn't change its
    // size.
    QRectF rect = QFontMetricsF(m_fontNegrita).boundingRect(GetTexto());
    // The digits reserve room beside the icon for a user's name in the small font.
    rect.setWidth(std::max(rect.width(), GetPixelsIcono() + QFontMetricsF(m_fontPequena).horizontalAdvance(QStringLiteral("1234567"))));
    rect.setHeight(rect.height() + GetPixelsIcono() + 3 * dEscala);
    // At a ratio of 1, with an icon of 32 and a text of 80 by 16 that sets the width, the height
    // is 16 + 32 + 3 = 51 and the margins make it 100 by 57.
    rect.adjust(-nMargenX, -nMargenY, nMargenX, nMargenY);
    // Puts the centre at the item's origin. The arrows depend on this, since they aim from pos()
    // to pos().
    return rect.translated(-rect.center());
}

QPainterPath VCSolucionProyectoNode::shape() const
{
    QPainterPath forma;
    forma.addRect(outlineRect());
    return forma;
}

// --- Painting ------------------------------------------------------------------------------------------------------------

QPixmap VCSolucionProyectoNode::GetIcono(int nLado) const
{
    // The size in device pixels is tried first, for a sharp image, and then the logical one: at a
    // ratio of 2, 64 and then 32.
    VCImagen const *pPropio = m_pCaja->GetMainIco(GetPixelsIcono());
    if (!pPropio)
        pPropio = m_pCaja->GetMainIco(nLado);
    if (pPropio) {
        QPixmap icono;
        VCDrawer::ScalePixmapHdpi(QPixmap::fromImage(pPropio->GetImage()), icono, QSize(nLado, nLado), Qt::KeepAspectRatio, true);
        return icono;
    }
    QString szIcono;
    // Only paint() leads here, after it has checked the box and the scene, so neither is tested
    // again.
    if (GetEscena()->m_bConLocks && !m_bShared)
        m_pCaja->GetNameMimeSourceCajaTipoConLocks(szIcono, GetEscena()->GetIndiceSize());
    else
        m_pCaja->GetNameMimeSourceCajaTipo(szIcono, GetEscena()->GetIndiceSize());
    return FilasSelector::Icono(szIcono).pixmap(nLado);
}

// Draws the icon and, if another user has locked the box, that user's name beside it.
// Returns the y coordinate for the text.
qreal VCSolucionProyectoNode::PintaIcono(QPainter *pPainter, QRectF const &rect) const
{
    const qreal dEscala = qApp->devicePixelRatio(), dArriba = rect.y() + 3 * dEscala;
    const QPixmap icono = GetIcono(int(GetPixelsIcono() / dEscala));
    const QSize size = icono.size() / icono.devicePixelRatio();
    const QString szUsuario = m_bShared || m_pCaja->m_bBloqueada ? QString() : m_pCaja->GetUsuarioBloqueo();
    const QFontMetricsF pequena(m_fontPequena);
    int nSangria = int((rect.width() - size.width()) / 2);
    if (!szUsuario.isEmpty()) {
        // Moves the icon left to make room for the name, but not past the edge. In a width of 100
        // an icon of 32 would start at 34; with an M of 8 it starts at 34 - (8 + 8) = 18.
        nSangria = std::max(0, int(nSangria - (size.width() / 4 + pequena.horizontalAdvance(QLatin1Char('M')))));
        pPainter->setFont(m_fontPequena);
        pPainter->setPen(Qt::black);
        // Places the name so that its line ends level with the bottom of the icon.
        const QPointF esquina(rect.x() + nSangria + size.width() + 1, dArriba + size.height() - pequena.height());
        pPainter->drawText(QRectF(esquina, rect.bottomRight()), Qt::AlignLeft, szUsuario);
    }
    pPainter->drawPixmap(int(rect.x()) + nSangria, int(dArriba), icono);
    return dArriba + size.height() + 3 * dEscala;
}

void VCSolucionProyectoNode::paint(QPainter *pPainter, QStyleOptionGraphicsItem const *pOpcion, QWidget *)
{
    // The box may have been deleted while its node is still in the scene, as m_pCaja is a
    // QPointer. The helpers below use both pointers unchecked.
    if (!m_pCaja || !GetEscena())
        return;
    pPainter->save();
    QRectF rect = outlineRect();
    // From here on the rectangle is just the part below the icon, so the selection colour doesn't
    // cover the icon.
    rect.setTop(PintaIcono(pPainter, rect));
    rect.adjust(3, 0, -2, -3);
    const bool bElegido = pOpcion->state & QStyle::State_Selected;
    if (bElegido)
        pPainter->fillRect(rect, Qt::black);
    pPainter->setPen(bElegido ? Qt::white : Qt::black);
    pPainter->setFont(bElegido ? m_fontNegrita : m_fontNormal);
    pPainter->drawText(rect, Qt::AlignCenter, GetTexto());
    pPainter->restore();
}

// --- Arrows --------------------------------------------------------------------------------------------------------------

QVariant VCSolucionProyectoNode::itemChange(GraphicsItemChange eCambio, QVariant const &valor)
{
    // At this notification pos() already returns the new position, which the arrows read.
    if (eCambio == ItemPositionHasChanged)
        updatePositionsArrows();
    return valor;
}

void VCSolucionProyectoNode::updatePositionsArrows()
{
    for (VCSolucionHerenciaArrow *pArrow : m_lstArrowsSalida + m_lstArrowsEntrada)
        pArrow->updatePosition();
}

VCSolucionHerenciaArrow *VCSolucionProyectoNode::AddHerenciaArrow(VCSolucionProyectoNode *pTo)
{
    auto *pArrow = new VCSolucionHerenciaArrow(this, pTo);
    m_lstArrowsSalida.append(pArrow);
    // Both ends record the arrow, so that moving either one updates it. The caller still has to
    // add it to the scene and call updatePosition().
    pTo->m_lstArrowsEntrada.append(pArrow);
    return pArrow;
}

VCSolucionHerenciaArrow *VCSolucionProyectoNode::GetHerenciaArrow(VCSolucionProyectoNode const *pTo) const
{
    for (VCSolucionHerenciaArrow *pArrow : m_lstArrowsSalida) {
        if (pArrow->m_pNodeTo == pTo)
            return pArrow;
    }
    return nullptr;
}

void VCSolucionProyectoNode::RemoveHerenciaArrow(VCSolucionProyectoNode *pTo)
{
    // If there is no such arrow this is null, and the lists stay unchanged. The arrow itself lives
    // on, so a caller that wants to delete it must fetch it beforehand.
    VCSolucionHerenciaArrow *pArrow = GetHerenciaArrow(pTo);
    m_lstArrowsSalida.removeAll(pArrow);
    pTo->m_lstArrowsEntrada.removeAll(pArrow);
}

void VCSolucionProyectoNode::RemoveAllHerenciaArrows()
{
    // The nodes at the other ends keep their entries, so this is meant to be called on all nodes
    // together, as ResetAllEnlaces() does.
    m_lstArrowsSalida.clear();
    m_lstArrowsEntrada.clear();
}
