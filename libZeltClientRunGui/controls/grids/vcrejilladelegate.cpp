/*
 * Paints the cells of the grid, creates their editors and passes the events of the open editor to
 * the control before Qt's item delegate acts on them. createEditor() remembers the column in
 * m_pColumna, and the code that reports events later relies on it to say where they come from. An
 * event goes through eventFilter() to Informa(), which asks the handlers; if they refuse it, or
 * the editor is gone afterwards, the event stops there.
 */
#include "vcrejilladelegate.h"
#include "campotecleado.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/grids/columna.h"
#include "catalogue/processes/eventoconnect.h"
#include "editviews/grid/vcmaprejillatableview.h"
#include "forms/widgets/vcedicionbuscadora.h"
#include "graphics/vcdrawer.h"
#include "model/values/vcdato.h"
#include "model/vcmapobjeto.h"
#include "shell/browsers/vabstractbrowser.h"
#include "vcpvcontrolrejilla.h"
#include "vcrejillamodel.h"
#include <QKeyEvent>

// The base gets the model from the control, so the control must have created its model before it
// creates this delegate.
VCRejillaDelegate::VCRejillaDelegate(VCPVControlRejilla *pControl)
    : VCDelegadoDeCeldas(pControl->GetModelo(), pControl)
    , m_pControl(pControl)
{
}

// --- Painting ----------------------------------------------------------------------------------------------------------

void VCRejillaDelegate::paint(QPainter *pPainter, QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    VCCampoLista const *pCampo = m_pControl->GetModelo()->GetCampoContenido(index.column());
    const bool bEnriquecido = pCampo && GetTipoCampo(pCampo->GetCampo()) == EMITipoCampo::Objeto
        && GetTipoCampoObjeto(pCampo->GetCampo()) == EMITipoCampoObjeto::TextoEnriquecido;
    // Reads the value only for rich text and pictures. For other columns it stays invalid, so both
    // special branches are skipped and QItemDelegate reads the data itself.
    const QVariant valor = bEnriquecido || (pCampo && pCampo->EsDibujo()) ? index.data() : QVariant();
    // The type of the value decides, not the column: a picture column whose value isn't an image
    // is painted in the default way below.
    if (valor.type() == QVariant::Image) {
        const EMIAspectoDibujoGeneric eAspecto = GetAspectoDibujoCuerpoColumna(m_pControl->GetModelo()->GetColumna(index.column()));
        if (eAspecto == EMIAspectoDibujoGeneric::OriginalCentrado) {     // default: shows the whole picture
            PaintImage(valor.value<QImage>(), pPainter, opcion);
        } else {
            const QRectF celda(opcion.rect);
            VCDrawer::DrawPixmapHdpi(pPainter, opcion.rect, eAspecto, QPixmap::fromImage(valor.value<QImage>()), &celda);
            // QItemDelegate::paint() isn't called in this branch, so the focus frame has to be
            // drawn here.
            drawFocus(pPainter, opcion, opcion.rect);
        }
    } else if (bEnriquecido) {
        drawBackground(pPainter, opcion, index);
        PaintTextoEnriquecido(valor.toString(), pPainter, opcion);
    } else {
        QItemDelegate::paint(pPainter, opcion, index);
    }
}

// --- Editors -----------------------------------------------------------------------------------------------------------

static bool TieneMenuDeEdicion(VCMapObjeto const *pColumna)
{
    return GetTipoMenuEdicionCuerpoColumna(pColumna) != EMITipoMenuEdicionCuerpoColumna::Ninguno
        && !GetMenuEdicionCuerpoColumna(pColumna).IsEmpty();
}

VCEditorCelda const *VCRejillaDelegate::GetEditor(int nColumna) const
{
    return GetEditorCelda(m_pControl->GetModelo()->GetTipoEditor(nColumna));
}

VCCeldaEditada VCRejillaDelegate::GetCelda(QModelIndex const &index) const
{
    VCRejillaModel const *pModelo = m_pControl->GetModelo();
    VCCeldaEditada celda {pModelo->GetCampoEdicion(index.column()), pModelo->GetFichaEdicion(), pModelo->GetColumna(index.column())};
    // Without a record in the row, calcula stays empty. The lambda keeps plain pointers, so the
    // cell must not be used after the record or the model has gone.
    if (VCClientFicha *pFila = pModelo->GetFichaAt(index))
        celda.calcula = [pModelo, pFila](VCFormula const &formula) { return pModelo->Calcula(pFila, formula); };
    celda.bMenu = TieneMenuDeEdicion(celda.pColumna);
    return celda;
}

static void PonMenu(VAbstractBrowser *pNavegador, QMenu *pMenu, EMITipoMenuEdicionCuerpoColumna eTipo)
{
    pNavegador->SetMenu(pMenu);
    // A hidden button still leaves the menu set in the editor.
    pNavegador->ShowBotonMenu(eTipo != EMITipoMenuEdicionCuerpoColumna::BotonOculto);
    pNavegador->SetAlignBotonMenu(eTipo == EMITipoMenuEdicionCuerpoColumna::BotonIzquierda ? Qt::AlignLeft : Qt::AlignRight);
}

QWidget *VCRejillaDelegate::createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    QWidget *pEditor = VCDelegadoDeCeldas::createEditor(pParent, opcion, index);
    if (!pEditor)
        return nullptr;
    // One column is remembered, not one for each editor: it is that of the editor created last.
    m_pColumna = m_pControl->GetModelo()->GetColumna(index.column());
    auto *pNavegador = qobject_cast<VAbstractBrowser *>(pEditor);
    if (QMenu *pMenu = pNavegador && TieneMenuDeEdicion(m_pColumna) ? m_pControl->GetMenuColumna(m_pColumna) : nullptr)
        PonMenu(pNavegador, pMenu, GetTipoMenuEdicionCuerpoColumna(m_pColumna));
    // The control installs its filter on the view again in onCloseEditor().
    m_pControl->GetVista()->removeEventFilter(m_pControl);               // events in the editor aren't events of the view
    pEditor->setObjectName(m_pColumna->GetIdentificador().GetTexto());
    pEditor->setFont(index.data(Qt::FontRole).value<QFont>());
    // Comes last, when the editor is complete: the control now starts the edit of the row in the
    // model. If that is refused, the control closes the editor through a timer, so the pointer
    // returned here is still valid.
    emit const_cast<VCRejillaDelegate *>(this)->signalCreadoEditorAt(index);
    return pEditor;
}

void VCRejillaDelegate::ValorCambiado(QWidget *pEditor)
{
    // The answer isn't used: a handler can't refuse a value that has already changed.
    bool bOK = true;
    if (m_pColumna)
        m_pControl->emitSignalEditorColumna(pEditor, m_pColumna->GetIdentificador(), EMISignalEventoConnect::ValueChanged, &bOK);
}

// --- Events of the open editor -----------------------------------------------------------------------------------------

bool VCRejillaDelegate::Informa(QWidget *pEditor, QEvent *pEvento)
{
    // A handler may destroy the editor, for example by ending the edit, so it is checked before
    // each later use.
    const QPointer<QWidget> editor(pEditor);
    const bool bPierdeFoco = pEvento->type() == QEvent::FocusOut;
    if (bPierdeFoco)
        Termina(pEditor);                      // so that handlers get the final value
    bool bOK = true;
    pEditor->removeEventFilter(this);                     // events that a handler causes aren't reported
    m_pControl->emitSignalEditorColumna(pEditor, m_pColumna->GetIdentificador(), pEvento, &bOK);
    if (editor)
        editor->installEventFilter(this);
    // The control answers by ignoring the closing of the editor for the moment, unless it was last
    // closed with SubmitModelCache.
    if (!bOK && bPierdeFoco)
        emit signalEventoCancelado();
    // False also if the editor no longer exists, so that the caller doesn't pass the event on to
    // QItemDelegate.
    return bOK && editor;
}

bool VCRejillaDelegate::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    auto *pEditor = qobject_cast<QWidget *>(pObjeto);
    if (!pEditor || !m_pColumna)
        return QItemDelegate::eventFilter(pObjeto, pEvento);
    const bool bPierdeFoco = pEvento->type() == QEvent::FocusOut || pEvento->type() == VAbstractBrowser::EventoFocoPerdido;
    // A focus that is in a dialog or another program will return, so it isn't lost. But it counts as lost if the dialog is a
    // message about this row (not eLibre).
    if (bPierdeFoco && VuelveElFoco(pEditor) && m_pControl->GetModelo()->m_eEstado == VCRejillaModel::eLibre)
        return false;
    VCEdicionBuscadora *pBuscadora = GetEdicionBuscadora(pEditor);
    if (bPierdeFoco && pBuscadora && pBuscadora->AcabaDeVaciarse())
        return false;                                     // the focus is on a button whose command was stopped

    // Composite editors report the focus of the widgets inside with events of their own.
    if (pEvento->type() == VAbstractBrowser::EventoFocoGanado || pEvento->type() == VAbstractBrowser::EventoFocoPerdido) {
        // Translated into an ordinary focus event, because QItemDelegate commits and closes on
        // FocusOut but doesn't know the browser's own event types.
        QFocusEvent foco(pEvento->type() == VAbstractBrowser::EventoFocoGanado ? QEvent::FocusIn : QEvent::FocusOut, Qt::OtherFocusReason);
        return !Informa(pEditor, &foco) || QItemDelegate::eventFilter(pObjeto, &foco);
    }
    if (pEvento->type() == QEvent::KeyPress) {
        auto *pTecla = static_cast<QKeyEvent *>(pEvento);
        if (pTecla->key() == Qt::Key_Tab || pTecla->key() == Qt::Key_Backtab) {
            // Handlers are told of the lost focus before the editor closes. If they accept,
            // QItemDelegate gets the original key and moves to the next or previous cell; if they
            // refuse, the key is swallowed and the user stays.
            QFocusEvent foco(QEvent::FocusOut, pTecla->key() == Qt::Key_Tab ? Qt::TabFocusReason : Qt::BacktabFocusReason);
            return !Informa(pEditor, &foco) || QItemDelegate::eventFilter(pObjeto, pEvento);
        }
        // If the editor shows a list, the keys are for the list.
        const bool bLista = pBuscadora && pBuscadora->EsVisibleVistaDatos();
        // QItemDelegate must not see this key, or it would close the editor and discard the value
        // when the user only wants to leave the list.
        if (bLista && pTecla->key() == Qt::Key_Escape)
            return pBuscadora->onEscapePressAndEsVisibleVistaDatos();
        if (bLista && (pTecla->key() == Qt::Key_Return || pTecla->key() == Qt::Key_Enter)) {
            pBuscadora->onEditingFinished();
            return pBuscadora->onEnterReturnPressAndEsVisibleVistaDatos();
        }
        // With Ctrl the arrow keys are for the editor.
        if ((pTecla->key() == Qt::Key_Up || pTecla->key() == Qt::Key_Down) && !bLista && !(pTecla->modifiers() & Qt::ControlModifier)) {
            // Qt offers a key that isn't accepted to the parent widget, even if a filter returned
            // true. So when the text is finished, Up or Down reaches the view, which changes the
            // row; when it can't be read, the key is accepted and goes no further.
            pEvento->setAccepted(!TerminaDeTeclear(pEditor));            // text that can't be read keeps the focus
            return true;
        }
    }
    // Simple editors report their real focus events here, along with the remaining keys. Events
    // without a signal of their own leave the answer at true and go on to QItemDelegate.
    return !Informa(pEditor, pEvento) || QItemDelegate::eventFilter(pObjeto, pEvento);
}
