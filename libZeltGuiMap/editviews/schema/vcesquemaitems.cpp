/*
 * Shows a diagram's texts, pictures and SVG images, and lets the user edit the texts in place.
 * Lee() copies the look of the stored item to the graphic and ends with LeeLugar(), while
 * itemChange() passes changes of the graphic on to OnItemChange(). A text edit runs from
 * EmpiezaEdicion() to TerminaEdicion(), which tries to store the text as the item's name and
 * otherwise goes back to the stored one.
 */
#include "vcesquemaitems.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/graphics/dibujo.h"
#include "catalogue/graphics/esquemaitem.h"
#include "editviews/base/edicion.h"
#include <QApplication>
#include <QFocusEvent>
#include <QStyle>
#include <QSvgRenderer>
#include <QTextCursor>

VCEsquemaTextItem::VCEsquemaTextItem(VCMapObjeto *pItem, bool bEditable) : VCEsquemaElemento(this, pItem, bEditable)
{
    Init(ItemIsFocusable);
}

void VCEsquemaTextItem::Lee()
{
    // A change to the stored item during an edit must not overwrite what the user has typed.
    if (!EnEdicion())
        setPlainText(GetItem()->GetNombre());
    setFont(GetFuenteEsquemaItem(GetItem()).getFont());
    setDefaultTextColor(GetColorFuenteEsquemaItem(GetItem()).getColor(QPalette::Active));
    LeeLugar();
}

void VCEsquemaTextItem::EmpiezaEdicion()
{
    if (!PuedeEscribir())
        return;
    setTextInteractionFlags(Qt::TextEditorInteraction);
    setFocus(Qt::OtherFocusReason);
}

void VCEsquemaTextItem::TerminaEdicion()
{
    if (!EnEdicion())
        return;
    const QString szTexto = toPlainText();
    // Edit mode ends before anything else happens: a nested call then returns at once, and Lee()
    // can put the stored name back. The new cursor drops the selection.
    setTextInteractionFlags(Qt::NoTextInteraction);
    setTextCursor(QTextCursor(document()));
    emit lostFocus(this);
    if (!PuedeEscribir() || !CambiaNombre(nullptr, GetItem(), szTexto))
        Reinit();
}

void VCEsquemaTextItem::mouseDoubleClickEvent(QGraphicsSceneMouseEvent *pEvento)
{
    // Comes first, so that the base class handles the double click in a text that is already
    // editable.
    EmpiezaEdicion();
    QGraphicsTextItem::mouseDoubleClickEvent(pEvento);
}

void VCEsquemaTextItem::focusOutEvent(QFocusEvent *pEvento)
{
    QGraphicsTextItem::focusOutEvent(pEvento);
    TerminaEdicion();
}

QVariant VCEsquemaTextItem::itemChange(GraphicsItemChange eCambio, QVariant const &valor)
{
    if (eCambio == ItemSelectedHasChanged)
        emit selectedChange(this);
    OnItemChange(eCambio);
    return valor;
}

// --- Pictures ------------------------------------------------------------------------------------------------------------

VCEsquemaDibujoItem::VCEsquemaDibujoItem(VCMapObjeto *pItem, bool bEditable) : VCEsquemaElemento(this, pItem, bEditable)
{
    setTransformationMode(Qt::SmoothTransformation);
    Init();
}

VCMapObjeto *VCEsquemaDibujoItem::GetDibujo() const
{
    return GetItem() ? GetEstibador()->GetObjeto(EMITipoMapObjeto::Dibujo, GetDibujoEsquemaItem(GetItem())) : nullptr;
}

// Shows a warning sign for an empty picture: otherwise the user couldn't see and delete it.
void VCEsquemaDibujoItem::Lee()
{
    // Without an image object, the pixmap shown so far stays.
    if (VCImagen const *pImagen = GetImagenDibujo(GetDibujo())) {
        setPixmap(pImagen->isNull() ? QApplication::style()->standardIcon(QStyle::SP_MessageBoxWarning).pixmap(32)
                                    : QPixmap::fromImage(pImagen->GetImage()));
    }
    LeeLugar();
}

QVariant VCEsquemaDibujoItem::itemChange(GraphicsItemChange eCambio, QVariant const &valor)
{
    OnItemChange(eCambio);
    return valor;
}

VCEsquemaSvgItem::VCEsquemaSvgItem(VCMapObjeto *pItem, bool bEditable) : VCEsquemaElemento(this, pItem, bEditable)
{
    // QGraphicsSvgItem would otherwise cache its drawing as a pixmap.
    setCacheMode(NoCache);
    Init(ItemIsFocusable);
}

VCMapObjeto *VCEsquemaSvgItem::GetSvg() const
{
    return GetItem() ? GetEstibador()->GetObjeto(EMITipoMapObjeto::Svg, GetSvgEsquemaItem(GetItem())) : nullptr;
}

void VCEsquemaSvgItem::Lee()
{
    // A red box with both diagonals. Z returns to (1, 1), so L31 31 draws the first of them.
    static const QByteArray baRoto = R"(<svg width="32" height="32"><path d="M1 1H31V31H1ZL31 31M31 1L1 31" fill="none" stroke="#d64541"/></svg>)";
    // The crossed box stands for data that can't be loaded. If the SVG object itself is missing,
    // the image loaded last stays.
    if (GetSvg() && !renderer()->load(GetImagenSvgEsquemaItem(GetItem())))
        renderer()->load(baRoto);
    setElementId(QString());                             // updates the item's size
    LeeLugar();
}

QVariant VCEsquemaSvgItem::itemChange(GraphicsItemChange eCambio, QVariant const &valor)
{
    OnItemChange(eCambio);
    return valor;
}
