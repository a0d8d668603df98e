/*
 * Draws a card according to the type of its field, which it asks of the model. Pictures and rich
 * text are painted here between the background and the focus frame of QItemDelegate; other fields
 * are left to the base class entirely. Pictures are fitted to the cell, and sizeHint() shrinks
 * their size in the same proportion, so that rows don't become too high.
 */
#include "vccasillerodelegate.h"
#include "catalogue/dictionary/campo.h"
#include "textorico.h"
#include "vccasilleromodel.h"
#include <QPainter>
#include <QStyle>

// Null if the index belongs to another kind of model; paint() then draws nothing.
static VCMapObjeto const *CampoDeCasilla(QModelIndex const &index)
{
    auto const *pModelo = qobject_cast<VCCasilleroModel const *>(index.model());
    return pModelo ? pModelo->GetMapCampo() : nullptr;
}

static bool EsCampoObjetoDeTipo(VCMapObjeto const *pCampo, EMITipoCampoObjeto eTipo)
{
    return pCampo && GetTipoCampo(pCampo) == EMITipoCampo::Objeto && GetTipoCampoObjeto(pCampo) == eTipo;
}

// Scales the picture down if it doesn't fit, but never up.
static void PintaDibujoDeCasilla(QPainter &pintor, QStyleOptionViewItem const &opcion, QVariant const &dibujo)
{
    // The model sends an icon as placeholder while a picture is being read, and an image
    // afterwards.
    if (dibujo.type() == QVariant::Icon) {
        const bool bElegida = opcion.state & QStyle::State_Selected, bActiva = opcion.state & QStyle::State_Enabled;
        const QIcon::Mode eModo = bElegida ? QIcon::Selected : bActiva ? QIcon::Normal : QIcon::Disabled;
        dibujo.value<QIcon>().paint(&pintor, opcion.rect, Qt::AlignCenter, eModo, opcion.state & QStyle::State_Open ? QIcon::On : QIcon::Off);
        return;
    }
    const QImage imagen = dibujo.value<QImage>();
    // In a cell of 100x100, an image of 400x200 is scaled to 100x50. One of 40x20 would grow to
    // 100x50, but boundedTo() keeps it at 40x20.
    const QSize size = imagen.size().boundedTo(imagen.size().scaled(opcion.rect.size(), Qt::KeepAspectRatio));
    pintor.setRenderHint(QPainter::SmoothPixmapTransform);
    pintor.drawImage(QStyle::alignedRect(opcion.direction, Qt::AlignCenter, size, opcion.rect), imagen);
}

static void PintaHtmlDeCasilla(QPainter &pintor, QRect const &rect, QString const &szHtml)
{
    VCDocumentoRico documento;
    documento.setHtml(szHtml);
    documento.setTextWidth(rect.width());
    // The document draws from the origin, so the origin is moved to the cell and the clip starts
    // at 0,0.
    pintor.translate(rect.topLeft());
    documento.drawContents(&pintor, QRect(QPoint(), rect.size()));
}

void VCCasilleroDelegate::paint(QPainter *pPintor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    VCMapObjeto const *pCampo = CampoDeCasilla(index);
    // Binary content has nothing to show, so not even the background is painted.
    if (!pCampo || EsCampoObjetoDeTipo(pCampo, EMITipoCampoObjeto::Binario))
        return;
    const bool bDibujo = EsCampoObjetoDeTipo(pCampo, EMITipoCampoObjeto::Dibujo);
    if (!bDibujo && !EsCampoObjetoDeTipo(pCampo, EMITipoCampoObjeto::TextoEnriquecido)) {
        QItemDelegate::paint(pPintor, opcion, index);
        return;
    }
    drawBackground(pPintor, opcion, index);
    pPintor->save();
    if (bDibujo)
        PintaDibujoDeCasilla(*pPintor, opcion, index.data(Qt::DecorationRole));
    else
        PintaHtmlDeCasilla(*pPintor, opcion.rect, index.data().toString());
    // Undoes the translation and the render hint. drawFocus() needs the original coordinates,
    // because opcion.rect refers to them.
    pPintor->restore();
    drawFocus(pPintor, opcion, opcion.rect);
}

// For a picture that is wider than its column, returns the size to which it is scaled down.
QSize VCCasilleroDelegate::sizeHint(QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    const QSize size = QItemDelegate::sizeHint(opcion, index);
    const bool bAncho = EsCampoObjetoDeTipo(CampoDeCasilla(index), EMITipoCampoObjeto::Dibujo) && size.width() > opcion.rect.width();
    // In a column 100 wide, 400x200 becomes 100x50. While the column has no width yet, the size is
    // left as it is.
    return bAncho && opcion.rect.width() > 0 ? size.scaled(opcion.rect.width(), size.height(), Qt::KeepAspectRatio) : size;
}
