#include "vcrejilladelegate.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/grids/columna.h"
#include "catalogue/processes/eventoconnect.h"
#include "editorescelda.h"
#include "editviews/vcmaprejillatableview.h"
#include "forms/widgets/vboundfieldedit.h"
#include "graphics/vcdrawer.h"
#include "model/vcmapobjeto.h"
#include "shell/browsers/vabstractbrowser.h"
#include "shell/vcgestorrecursos.h"
#include "vcpvcontrolrejilla.h"
#include "vcrejillamodel.h"
#include <QKeyEvent>
#include <QPainter>
#include <QScopedValueRollback>
#include <QTextDocument>

static constexpr char Valor[] = "valorInicial";           // of an editor: what it held when it was filled

VCRejillaDelegate::VCRejillaDelegate(VCPVControlRejilla *pControl)
    : QItemDelegate(pControl)
    , m_pControl(pControl)
{
}

// --- Painting ----------------------------------------------------------------------------------------------------------

void VCRejillaDelegate::paint(QPainter *pPainter, QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    VCCampoLista const *pCampo = m_pControl->GetModelo()->GetCampoContenido(index.column());
    const bool bEnriquecido = pCampo && GetTipoCampo(pCampo->GetCampo()) == EMITipoCampo::Objeto
        && GetTipoCampoObjeto(pCampo->GetCampo()) == EMITipoCampoObjeto::TextoEnriquecido;
    const QVariant valor = bEnriquecido || (pCampo && pCampo->EsDibujo()) ? index.data() : QVariant();
    if (valor.type() == QVariant::Image)
        PaintImage(valor.value<QImage>(), pPainter, opcion);
    else if (bEnriquecido)
        PaintTextoEnriquecido(valor.toString(), pPainter, opcion);
    else
        QItemDelegate::paint(pPainter, opcion, index);
}

void VCRejillaDelegate::PaintImage(QImage const &imagen, QPainter *pPainter, QStyleOptionViewItem const &opcion) const
{
    QImage ajustada;
    VCDrawer::ScaleImageHdpi(imagen, ajustada, opcion.rect.size(), Qt::KeepAspectRatio, true);
    if (!ajustada.isNull() && opcion.rect.isValid()) {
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

void VCRejillaDelegate::PaintTextoEnriquecido(QString const &szHtml, QPainter *pPainter, QStyleOptionViewItem const &opcion) const
{
    drawBackground(pPainter, opcion, QModelIndex());
    pPainter->save();
    pPainter->translate(opcion.rect.topLeft());
    QTextDocument documento;
    documento.setHtml(szHtml);
    documento.setTextWidth(opcion.rect.width());
    documento.drawContents(pPainter, QRectF(QPointF(), opcion.rect.size()));
    pPainter->restore();
    drawFocus(pPainter, opcion, opcion.rect);
}

// --- Editors -----------------------------------------------------------------------------------------------------------

static VCCeldaEditada Celda(VCRejillaModel *pModelo, QModelIndex const &index)
{
    VCMapObjeto const *pColumna = pModelo->GetColumna(index.column());
    const bool bMenu = GetTipoMenuEdicionCuerpoColumna(pColumna) != EMITipoMenuEdicionCuerpoColumna::Ninguno
        && !GetMenuEdicionCuerpoColumna(pColumna).IsEmpty();
    return {pModelo, index, pColumna, pModelo->GetCampoEdicion(index.column()), bMenu};
}

static void PonMenu(VAbstractBrowser *pNavegador, QMenu *pMenu, EMITipoMenuEdicionCuerpoColumna eTipo)
{
    pNavegador->SetMenu(pMenu);
    pNavegador->ShowBotonMenu(eTipo != EMITipoMenuEdicionCuerpoColumna::BotonOculto);
    pNavegador->SetAlignBotonMenu(eTipo == EMITipoMenuEdicionCuerpoColumna::BotonIzquierda ? Qt::AlignLeft : Qt::AlignRight);
}

QWidget *VCRejillaDelegate::createEditor(QWidget *pParent, QStyleOptionViewItem const &, QModelIndex const &index) const
{
    VCRejillaModel *pModelo = m_pControl->GetModelo();
    VCEditorCelda const *pTipo = GetEditorCelda(pModelo->GetTipoEditor(index.column()));
    if (!pTipo)
        return nullptr;
    const VCCeldaEditada celda = Celda(pModelo, index);
    auto *pEste = const_cast<VCRejillaDelegate *>(this);
    const auto ppEditor = std::make_shared<QWidget *>(nullptr);
    QWidget *pEditor = pTipo->pCrea(celda, pParent, [pEste, ppEditor] {
        if (*ppEditor)
            pEste->onEditorValueChanged(*ppEditor);
    });
    *ppEditor = pEditor;
    if (auto *pNavegador = qobject_cast<VAbstractBrowser *>(pEditor)) {
        pNavegador->SetCaptureAndSendTabs();
        if (QMenu *pMenu = celda.bMenu ? m_pControl->GetMenuColumna(celda.pColumna) : nullptr)
            PonMenu(pNavegador, pMenu, GetTipoMenuEdicionCuerpoColumna(celda.pColumna));
    }
    m_pControl->GetVista()->removeEventFilter(m_pControl);               // what happens in the editor is no event of the view
    m_pColumna = celda.pColumna;
    pEditor->setObjectName(celda.pColumna->GetIdentificador().GetTexto());
    pEditor->setAutoFillBackground(true);
    pEditor->setFont(index.data(Qt::FontRole).value<QFont>());
    emit pEste->signalCreadoEditorAt(index);
    return pEditor;
}

// What is typed may still have to be looked up.
static void Termina(QWidget *pEditor)
{
    if (VBoundFieldEdit *pEnlazada = GetEdicionEnlazada(pEditor))
        pEnlazada->onEditingFinished();
}

// What the editor makes of the value (rounded, cut, the first of a list) is no change of the user's.
void VCRejillaDelegate::setEditorData(QWidget *pEditor, QModelIndex const &index) const
{
    VCRejillaModel *pModelo = m_pControl->GetModelo();
    VCEditorCelda const *pTipo = GetEditorCelda(pModelo->GetTipoEditor(index.column()));
    if (!pTipo || m_bEntregando)
        return;
    const QScopedValueRollback<bool> llenando(m_bLlenando, true);
    const VCCeldaEditada celda = Celda(pModelo, index);
    pTipo->pMuestra(celda, pEditor, index.data(Qt::EditRole));
    if (!pEditor->property(Valor).isValid())
        selectAllText(pEditor);                           // what is typed replaces it
    pEditor->setProperty(Valor, pTipo->pRecoge(celda, pEditor));
}

void VCRejillaDelegate::setModelData(QWidget *pEditor, QAbstractItemModel *, QModelIndex const &index) const
{
    VCRejillaModel *pModelo = m_pControl->GetModelo();
    VCEditorCelda const *pTipo = GetEditorCelda(pModelo->GetTipoEditor(index.column()));
    if (!pTipo)
        return;
    if (!m_bEntregando)
        Termina(pEditor);
    const VCCeldaEditada celda = Celda(pModelo, index);
    const QVariant valor = pTipo->pRecoge(celda, pEditor);
    if (!valor.isValid() || valor == pEditor->property(Valor) || index.row() != pModelo->GetIndexEdicion().row())
        return;
    pEditor->setProperty(Valor, valor);
    if (!pTipo->pEntrega) {
        pModelo->setData(index, valor);
        return;
    }
    pTipo->pEntrega(celda, pEditor);
    pModelo->onDataChangedFichaEdicion();
}

void VCRejillaDelegate::onEditorValueChanged(QWidget *pEditor)
{
    if (m_bLlenando || m_bEntregando || !m_pColumna)
        return;
    {
        const QScopedValueRollback<bool> entregando(m_bEntregando, true);
        emit commitData(pEditor);
    }
    bool bOK = true;
    m_pControl->emitSignalEditorColumna(pEditor, m_pColumna->GetIdentificador(), EMISignalEventoConnect::ValueChanged, &bOK);
}

// --- Events of the open editor -----------------------------------------------------------------------------------------

bool VCRejillaDelegate::Informa(QWidget *pEditor, QEvent *pEvento)
{
    const QPointer<QWidget> editor(pEditor);
    const bool bPierdeFoco = pEvento->type() == QEvent::FocusOut;
    if (bPierdeFoco)
        Termina(pEditor);                      // handlers see the value that it comes to
    bool bOK = true;
    pEditor->removeEventFilter(this);                     // what a handler causes isn't reported again
    m_pControl->emitSignalEditorColumna(pEditor, m_pColumna->GetIdentificador(), pEvento, &bOK);
    if (editor)
        editor->installEventFilter(this);
    if (!bOK && bPierdeFoco)
        emit signalEventoCancelado();
    return bOK && editor;
}

bool VCRejillaDelegate::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    auto *pEditor = qobject_cast<QWidget *>(pObjeto);
    if (!pEditor || !m_pColumna)
        return QItemDelegate::eventFilter(pObjeto, pEvento);

    // A composite editor tells of the focus of what is inside it.
    if (pEvento->type() == VAbstractBrowser::EventoFocoGanado || pEvento->type() == VAbstractBrowser::EventoFocoPerdido) {
        QFocusEvent foco(pEvento->type() == VAbstractBrowser::EventoFocoGanado ? QEvent::FocusIn : QEvent::FocusOut, Qt::OtherFocusReason);
        return !Informa(pEditor, &foco) || QItemDelegate::eventFilter(pObjeto, &foco);
    }
    if (pEvento->type() == QEvent::KeyPress) {
        auto *pTecla = static_cast<QKeyEvent *>(pEvento);
        if (pTecla->key() == Qt::Key_Tab || pTecla->key() == Qt::Key_Backtab) {
            QFocusEvent foco(QEvent::FocusOut, pTecla->key() == Qt::Key_Tab ? Qt::TabFocusReason : Qt::BacktabFocusReason);
            return !Informa(pEditor, &foco) || QItemDelegate::eventFilter(pObjeto, pEvento);
        }
        // An open list comes before the cell.
        VBoundFieldEdit *pEnlazada = GetEdicionEnlazada(pEditor);
        const bool bLista = pEnlazada && pEnlazada->EsVisibleVistaDatos();
        if (bLista && pTecla->key() == Qt::Key_Escape)
            return pEnlazada->onEscapePressAndEsVisibleVistaDatos();
        if (bLista && (pTecla->key() == Qt::Key_Return || pTecla->key() == Qt::Key_Enter)) {
            pEnlazada->onEditingFinished();
            return pEnlazada->onEnterReturnPressAndEsVisibleVistaDatos();
        }
        // With Ctrl they are the editor's.
        if ((pTecla->key() == Qt::Key_Up || pTecla->key() == Qt::Key_Down) && !bLista && !(pTecla->modifiers() & Qt::ControlModifier)) {
            pEvento->ignore();
            return true;
        }
    }
    return !Informa(pEditor, pEvento) || QItemDelegate::eventFilter(pObjeto, pEvento);
}
