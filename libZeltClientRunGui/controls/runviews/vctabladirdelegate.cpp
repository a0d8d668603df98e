/*
 * Paints and edits the cells of a table of records, choosing the way to paint and the editor by
 * the type of the field. createEditor() makes the row the edited one in the model and remembers
 * cell and editor, which paint() and the Tab handling use later. eventFilter() sees the events of
 * the editor: when the focus really leaves, the data is committed and the row submitted, while
 * Tab, Backtab and Enter are refused as long as a linked field has no valid record.
 */
#include "vctabladirdelegate.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/genericos.h"
#include "catalogue/grids/columna.h"
#include "forms/widgets/vboundfieldedit.h"
#include "shell/browsers/vabstractbrowser.h"
#include "vctabladirmodel.h"
#include <QApplication>
#include <QKeyEvent>

VCTabladirDelegate::VCTabladirDelegate(VCTabladirModel *pModelo, QObject *pParent)
    : VCDelegadoDeCeldas(pModelo, pParent)
    , m_pTabla(pModelo)
{
}

void VCTabladirDelegate::paint(QPainter *pPainter, QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    VCMapObjeto const *pCampo = m_pTabla->GetMapCampo(index.column());
    // The visible editor covers its own cell, so the old value isn't painted beneath it.
    if (!pCampo || (m_pEditor && m_pEditor->isVisible() && index == m_indexEditado))
        return;
    const bool bObjeto = GetTipoCampo(pCampo) == EMITipoCampo::Objeto;
    const EMITipoCampoObjeto eObjeto = bObjeto ? GetTipoCampoObjeto(pCampo) : EMITipoCampoObjeto::Texto;
    const QVariant imagen = eObjeto == EMITipoCampoObjeto::Dibujo ? index.data(Qt::DecorationRole) : QVariant();
    // A drawing without an image, for instance one that isn't loaded yet, falls through to the
    // last branch and is painted like a plain cell.
    if (imagen.type() == QVariant::Image) {
        drawBackground(pPainter, opcion, index);
        PaintImage(imagen.value<QImage>(), pPainter, setOptions(index, opcion));
    } else if (eObjeto == EMITipoCampoObjeto::TextoEnriquecido) {
        drawBackground(pPainter, opcion, index);
        PaintTextoEnriquecido(index.data().toString(), pPainter, opcion);
    } else if (eObjeto == EMITipoCampoObjeto::Binario) {
        drawBackground(pPainter, opcion, index);
    } else {
        QItemDelegate::paint(pPainter, opcion, index);
    }
}

// --- Editors -----------------------------------------------------------------------------------------------------------

static EMITipoEditorColumna TipoEditorDeCampo(VCMapObjeto const *pCampo)
{
    using E = EMITipoEditorColumna;
    // Tested before the type, so that a pointer gets the editor bound to records and not one for
    // its raw value.
    if (GetTipoCampoPuntero(pCampo) != EMITipoCampoPuntero::Ninguno)
        return E::BoundFieldEdit;
    switch (GetTipoCampo(pCampo)) {
    case EMITipoCampo::Numerico: return E::EdicionNumerica;
    case EMITipoCampo::Fecha: return E::EdicionFecha;
    case EMITipoCampo::Hora: return E::EdicionHora;
    case EMITipoCampo::Tiempo: return E::EdicionFechaHora;
    case EMITipoCampo::Booleano: return E::ComboBox;
    case EMITipoCampo::Objeto:
        if (GetTipoCampoObjeto(pCampo) == EMITipoCampoObjeto::Dibujo)
            return E::ImageEdit;
        return GetTipoCampoObjeto(pCampo) == EMITipoCampoObjeto::Formula ? E::EdicionFormula : E::TextEditBrowser;
    default: return E::EdicionAlfabetica;
    }
}

VCEditorCelda const *VCTabladirDelegate::GetEditor(int nColumna) const
{
    // A null result also makes createEditor() refuse the cell, so columns that aren't editable
    // never get an editor.
    return m_pTabla->EsEditable(nColumna) ? GetEditorCelda(TipoEditorDeCampo(m_pTabla->GetMapCampo(nColumna))) : nullptr;
}

VCCeldaEditada VCTabladirDelegate::GetCelda(QModelIndex const &index) const
{
    return {m_pTabla->GetMapCampo(index.column()), m_pTabla->GetFichaEdicion()};
}

// Returns null while another row, which can't be written, is still being edited.
QWidget *VCTabladirDelegate::createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    const QPersistentModelIndex celda(index);             // setEdicionAt() may add or remove rows
    // The order matters: setEdicionAt() runs only for an editable column, and the two comparisons
    // need its result. The persistent index follows its row while the plain one doesn't: if a row
    // above is removed, celda goes from row 5 to 4, differs from index, and no editor opens at the
    // wrong place.
    if (!GetEditor(index.column()) || !m_pTabla->setEdicionAt(index) || celda != index || m_pTabla->GetIndexEdicion().row() != index.row())
        return nullptr;
    m_indexEditado = celda;
    m_pEditor = VCDelegadoDeCeldas::createEditor(pParent, opcion, index);
    if (VBoundFieldEdit *pEnlazada = GetEdicionEnlazada(m_pEditor))
        pEnlazada->SetModoValidar(int(EMIModoValidarEnlazado::PermitiendoVacio));      // a typing error must not empty the field
    return m_pEditor;
}

bool VCTabladirDelegate::EsDatoValido(QWidget *pEditor)
{
    VBoundFieldEdit const *pEnlazada = GetEdicionEnlazada(pEditor);
    return !pEnlazada || pEnlazada->IsValid();
}

// --- Keys and focus ----------------------------------------------------------------------------------------------------

bool VCTabladirDelegate::EsUltimaCeldaDeAlta() const
{
    // Looks for an editable cell to the right. With columns 0 to 5, of which 4 and 5 can't be
    // edited, column 3 counts as the last one.
    for (int i = m_indexEditado.column() + 1; i < m_pTabla->columnCount(); i++) {
        if (m_pTabla->EsEditable(i))
            return false;
    }
    return m_pTabla->EsEdicionAlta();
}

// Writes the row and adds another one. If it can't be written, the user stays in it. If nothing was typed, no row is added.
void VCTabladirDelegate::SigueConOtraFicha(QWidget *pEditor)
{
    const int nAntes = m_pTabla->GetCuenta();
    // The value must reach the model before the editor closes. NoHint leaves the writing of the
    // row to submit() below, because its result decides what follows.
    emit commitData(pEditor);
    emit closeEditor(pEditor, NoHint);
    // submit() can also succeed with nothing to write, so the count is compared: only a rise, such
    // as from 10 to 11, shows that a record was stored.
    if (m_pTabla->submit() && m_pTabla->GetCuenta() > nAntes)
        emit otraFicha();
}

// Returns false if the focus has only moved to a part of the editor, to its popup, to a dialog
// that it has opened, or to another program.
bool VCTabladirDelegate::SaleElFoco(QWidget *pEditor)
{
    // An editor may consist of several widgets. Climbing from the focused one finds the editor if
    // the focus is still inside it.
    for (QWidget const *p = QApplication::focusWidget(); p; p = p->parentWidget()) {
        if (p == pEditor)
            return false;
    }
    return !QApplication::activePopupWidget() && !VuelveElFoco(pEditor);
}

bool VCTabladirDelegate::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    auto *pEditor = qobject_cast<QWidget *>(pObjeto);
    if (pEditor && (pEvento->type() == QEvent::FocusOut || pEvento->type() == VAbstractBrowser::EventoFocoPerdido)) {
        if (SaleElFoco(pEditor)) {
            emit commitData(pEditor);
            // SubmitModelCache makes the view call submit() on the model, so the whole row is
            // written and not only this cell.
            emit closeEditor(pEditor, SubmitModelCache);
        }
        // The event isn't consumed, because the editor must still handle its own loss of focus.
        return false;
    }
    const int nTecla = pEvento->type() == QEvent::KeyPress ? static_cast<QKeyEvent *>(pEvento)->key() : 0;
    if (nTecla == Qt::Key_Tab || nTecla == Qt::Key_Backtab || nTecla == Qt::Key_Return || nTecla == Qt::Key_Enter) {
        Termina(pEditor);
        // Returning true swallows the key, so the user stays in the cell and can correct the text.
        if (!EsDatoValido(pEditor)) {
            QApplication::beep();
            return true;
        }
    }
    // Enter, Backtab and a Tab in any other cell take the usual course of Qt, which commits the
    // value and closes the editor.
    if (nTecla != Qt::Key_Tab || !EsUltimaCeldaDeAlta())
        return QItemDelegate::eventFilter(pObjeto, pEvento);
    SigueConOtraFicha(pEditor);
    return true;
}
