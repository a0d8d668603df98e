/*
 * Paints picture and rich text cells, and moves values between the edited record and the editors
 * in its cells. Each editor gets a callback that leads to onEditorValueChanged(), which emits
 * commitData() so that the view calls setModelData(). A property of the editor holds the value
 * last shown or stored, and setModelData() skips values equal to it. Two flags keep filling and
 * storing from setting each other off.
 */
#include "vcdelegadodeceldas.h"
#include "forms/widgets/vboundfieldedit.h"
#include "graphics/vcdrawer.h"
#include "records/vcmainsucursalrundata.h"
#include "shell/browsers/vabstractbrowser.h"
#include "shell/vcgestorrecursos.h"
#include "textorico.h"
#include "vcmodelodeceldas.h"
#include <QAbstractTextDocumentLayout>
#include <QApplication>
#include <QPainter>
#include <QScopedValueRollback>

static constexpr char ValorDeEditor[] = "valorInicial";   // property of editors: the value that is already stored

// --- Painting ----------------------------------------------------------------------------------------------------------

void VCDelegadoDeCeldas::PaintImage(QImage const &imagen, QPainter *pPainter, QStyleOptionViewItem const &opcion) const
{
    QImage ajustada;
    VCDrawer::ScaleImageHdpi(imagen, ajustada, opcion.rect.size(), Qt::KeepAspectRatio, true);
    if (!ajustada.isNull() && opcion.rect.isValid()) {
        // The scaled image is measured in device pixels, the cell in logical ones. At a ratio of
        // 2, an image of 200 x 100 pixels takes up 100 x 50 in the cell, and is aligned by that
        // size.
        const double dEscala = pPainter->device()->devicePixelRatioF();
        ajustada.setDevicePixelRatio(dEscala);
        const QSize size = (QSizeF(ajustada.size()) / dEscala).toSize();
        const QRect lugar = QStyle::alignedRect(opcion.direction, opcion.displayAlignment, size, opcion.rect);
        if (opcion.state & QStyle::State_Selected)
            pPainter->drawPixmap(lugar.topLeft(), selectedPixmap(QPixmap::fromImage(ajustada), opcion.palette, opcion.state & QStyle::State_Enabled));
        else
            pPainter->drawImage(lugar.topLeft(), ajustada);
    }
    drawFocus(pPainter, opcion, opcion.rect);
}

void VCDelegadoDeCeldas::PaintTextoEnriquecido(QString const &szHtml, QPainter *pPainter, QStyleOptionViewItem const &opcion) const
{
    pPainter->save();
    // The document draws from its own origin, so the clip below starts at 0,0 and not at the
    // cell's corner.
    pPainter->translate(opcion.rect.topLeft());
    VCDocumentoRico documento;
    documento.setHtml(szHtml);
    documento.setTextWidth(opcion.rect.width());
    QAbstractTextDocumentLayout::PaintContext contexto;
    contexto.clip = QRectF(QPointF(), opcion.rect.size());
    if (opcion.state & QStyle::State_Selected)
        contexto.palette.setColor(QPalette::Text, opcion.palette.color(QPalette::HighlightedText));
    // Intersecting keeps the clip that the view has already set; replacing it could paint outside
    // the visible area.
    pPainter->setClipRect(contexto.clip, Qt::IntersectClip);
    documento.documentLayout()->draw(pPainter, contexto);
    // Must come before drawFocus(), whose rectangle is in the coordinates of the view.
    pPainter->restore();
    drawFocus(pPainter, opcion, opcion.rect);
}

// --- Editors -----------------------------------------------------------------------------------------------------------

QWidget *VCDelegadoDeCeldas::createEditor(QWidget *pParent, QStyleOptionViewItem const &, QModelIndex const &index) const
{
    VCEditorCelda const *pTipo = GetEditor(index.column());
    if (!pTipo)
        return nullptr;
    auto *pEste = const_cast<VCDelegadoDeCeldas *>(this);
    // The callback is needed before the editor exists, so both share a pointer that is filled in
    // afterwards. Signals sent while pCrea runs find it null and are ignored.
    const auto ppEditor = std::make_shared<QWidget *>(nullptr);
    QWidget *pEditor = pTipo->pCrea(GetCelda(index), pParent, [pEste, ppEditor] {
        if (*ppEditor)
            pEste->onEditorValueChanged(*ppEditor);
    });
    *ppEditor = pEditor;
    if (auto *pNavegador = qobject_cast<VAbstractBrowser *>(pEditor))
        pNavegador->SetCaptureAndSendTabs();
    pEditor->setAutoFillBackground(true);
    return pEditor;
}

void VCDelegadoDeCeldas::Termina(QWidget *pEditor)
{
    if (VCEdicionBuscadora *pBuscadora = GetEdicionBuscadora(pEditor))
        pBuscadora->onEditingFinished();
}

bool VCDelegadoDeCeldas::VuelveElFoco(QWidget const *pEditor)
{
    // Also looks for a modal dialog with the focus: activeModalWidget() lacks one that was
    // answered before it became active.
    QWidget const *pFoco = QApplication::focusWidget();
    // A modal dialog that contains the editor itself doesn't count, as the focus hasn't left for
    // another dialog then.
    QWidget const *pModal = pFoco && pFoco->window()->isModal() ? pFoco->window() : QApplication::activeModalWidget();
    return EstaEnOtroPrograma() || (pModal && !pModal->isAncestorOf(pEditor));
}

// Keeps the value as the editor shows it, for example rounded or cut. So this difference
// doesn't count as a change by the user.
void VCDelegadoDeCeldas::setEditorData(QWidget *pEditor, QModelIndex const &index) const
{
    VCEditorCelda const *pTipo = GetEditor(index.column());
    // Storing a value changes the model, which can make the view fill the editor again and disturb
    // the user's typing.
    if (!pTipo || m_bEntregando)
        return;
    const QScopedValueRollback<bool> llenando(m_bLlenando, true);
    const VCMainSucursalRunData::SoloMuestra muestra;
    const VCCeldaEditada celda = GetCelda(index);
    pTipo->pMuestra(celda, pEditor, index.data(Qt::EditRole));
    // The property is missing only before the first filling. Later ones leave the selection alone.
    if (!pEditor->property(ValorDeEditor).isValid())
        selectAllText(pEditor);                           // typing replaces the text
    pEditor->setProperty(ValorDeEditor, pTipo->pRecoge(celda, pEditor));
}

void VCDelegadoDeCeldas::setModelData(QWidget *pEditor, QAbstractItemModel *, QModelIndex const &index) const
{
    VCEditorCelda const *pTipo = GetEditor(index.column());
    if (!pTipo)
        return;
    // While the user is still typing, each change is stored without completing the search. Other
    // commits, as when the editor closes, complete it first.
    if (!m_bEntregando)
        Termina(pEditor);
    VBoundFieldEdit const *pEnlazada = GetEdicionEnlazada(pEditor);
    if (pEnlazada && !pEnlazada->IsValid())
        return;                                           // keeps the old value until the typed name is corrected
    const VCCeldaEditada celda = GetCelda(index);
    const QVariant valor = pTipo->pRecoge(celda, pEditor);
    // The row check keeps a late commit from writing into another record when the edited row has
    // changed meanwhile.
    if (!valor.isValid() || EsMismoContenido(valor, pEditor->property(ValorDeEditor)) || index.row() != m_pModelo->GetIndexEdicion().row())
        return;
    // Set before storing, so that the same value isn't stored twice: if typing has stored 12, the
    // commit on closing finds 12 here and stops.
    pEditor->setProperty(ValorDeEditor, valor);
    // pEntrega may put the value into the record itself, and then the model only has to be told.
    // Otherwise the value goes through setData().
    if (pTipo->pEntrega && pTipo->pEntrega(celda, pEditor))
        m_pModelo->onDataChangedFichaEdicion();
    else
        m_pModelo->setData(index, valor);
}

void VCDelegadoDeCeldas::onEditorValueChanged(QWidget *pEditor)
{
    if (m_bLlenando || m_bEntregando)
        return;
    {
        // The view handles the signal during the emit, so the flag covers all of setModelData().
        // It is cleared before ValorCambiado(), which may thus cause the editor to be filled
        // again.
        const QScopedValueRollback<bool> entregando(m_bEntregando, true);
        emit commitData(pEditor);
    }
    ValorCambiado(pEditor);
}
