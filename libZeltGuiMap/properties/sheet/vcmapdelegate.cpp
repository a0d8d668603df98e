/*
 * Creates, fills and reads the editors of property cells, decides when an edit reaches the model,
 * and paints colour cells. VCCeldaPropiedad identifies the property of a cell and
 * GetEditorPropiedad supplies the functions for its editor; for cells without a property,
 * QItemDelegate does the editing. setEditorData records what the editor returns once filled, and
 * Escribe later compares with that record, so an untouched editor writes nothing. A choice in a
 * list, Return or loss of focus emits commitData, on which the view calls setModelData.
 */
#include "vcmapdelegate.h"
#include "campotecleado.h"
#include "editorespropiedad.h"
#include "editviews/base/vcmapmodel.h"
#include "model/values/vccolor.h"
#include "shell/browsers/vlineeditbrowser.h"
#include "shell/itemviews/vccomboletras.h"
#include "shell/itemviews/vccombotree.h"
#include "shell/itemviews/vcmodelindex.h"
#include "valorpropiedad.h"
#include <QApplication>
#include <QKeyEvent>
#include <QPainter>

// Dynamic property of each editor: the value that it returned when it was last filled or written.
static constexpr char pszValorMostrado[] = "valorMostrado";

// Null if the cell can't be edited, or no longer with this class of editor.
static VCEditorPropiedad const *GetFilaDeEditor(QWidget const *pEditor, VCCeldaPropiedad const &celda)
{
    VCEditorPropiedad const *pFila = GetEditorPropiedad(celda);
    // The functions of a row accept only widgets of pClase. If the cell now needs another class,
    // the result is null and the callers leave the open editor alone.
    return pFila && pFila->pClase->cast(pEditor) ? pFila : nullptr;
}

// --- Editors -------------------------------------------------------------------------------------------------------------

QWidget *VCMapDelegate::CreaEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index, QWidget **ppFoco) const
{
    const VCCeldaPropiedad celda(index);
    VCEditorPropiedad const *pFila = GetEditorPropiedad(celda);
    // The result is null for a property without a row of functions; the casts and connections
    // below tolerate that.
    QWidget *pEditor = !celda ? QItemDelegate::createEditor(pParent, opcion, index) : pFila ? pFila->Crea(pParent, celda) : nullptr;
    // Qt declares createEditor const, but emitting commitData and installing the event filter need
    // a non-const delegate.
    auto *pYo = const_cast<VCMapDelegate *>(this);
    const auto confirma = [pYo, pEditor] { pYo->emitCommitData(pEditor); };
    auto *pCampo = qobject_cast<VLineEditBrowser *>(pEditor);
    if (auto *pArbol = qobject_cast<VCComboTree *>(pEditor))
        connect(pArbol, &VCComboTree::modelIndexSelected, this, confirma);
    else if (auto *pCombo = qobject_cast<VCComboLetras *>(pEditor))
        connect(pCombo, qOverload<int>(&QComboBox::activated), this, [pCombo, confirma] {
            if (!pCombo->EstaEnTecla())                      // a typed letter is committed by Return or on leaving the editor
                confirma();
        });
    else if (pCampo && pFila && pFila->bAlTerminar)
        connect(pCampo, &VLineEditBrowser::editingFinished, this, confirma);

    // In a browse field an inner widget has the focus and receives the keys, so the filter must be
    // there. eventFilter goes back from it to the field.
    QWidget *pFoco = pCampo ? pCampo->GetWidgetFoco() : pEditor;
    if (pFoco)
        pFoco->installEventFilter(pYo);
    if (ppFoco)
        *ppFoco = pFoco;
    return pEditor;
}

QWidget *VCMapDelegate::createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    QWidget *pEditor = index.isValid() ? CreaEditor(pParent, opcion, index, nullptr) : nullptr;
    if (!pEditor)
        return nullptr;
    // The editor lies over the painted cell, whose text would otherwise show through.
    pEditor->setAutoFillBackground(true);
    if (auto *pCampo = qobject_cast<VLineEditBrowser *>(pEditor))
        pCampo->setSizePolicyFullExpanding();
    const VCModelIndexSource origen(index);
    if (auto const *pModel = qobject_cast<VCMapModel const *>(origen.model()))
        pModel->EditorCreado(pEditor, origen);
    return pEditor;
}

void VCMapDelegate::setEditorData(QWidget *pEditor, QModelIndex const &index) const
{
    const VCCeldaPropiedad celda(index);
    if (!celda)
        return QItemDelegate::setEditorData(pEditor, index);
    VCEditorPropiedad const *pFila = GetFilaDeEditor(pEditor, celda);
    if (!pFila)
        return;
    QVariant valor = index.data(Qt::EditRole);
    // The functions of the row work with eDato, while the model holds a text. Escribe makes the
    // opposite conversion.
    if (celda.eDeclarado == EMITipoDeDato::SegunObjeto)
        valor = StringVariableToVariant(valor.toString(), celda.eDato);
    // Shows the stored value even if it isn't among the choices.
    if (auto *pCombo = qobject_cast<QComboBox *>(pEditor))
        pCombo->setPlaceholderText(index.data().toString());
    pFila->Llena(pEditor, celda, valor);
    // Must follow Llena. It keeps the value as the editor returns it, not as the model gave it, so
    // a difference in form between the two doesn't count as an edit. An invalid value removes the
    // dynamic property.
    pEditor->setProperty(pszValorMostrado, pFila->Lee(pEditor));
}

void VCMapDelegate::setModelData(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index) const
{
    Escribe(pEditor, pModel, index, true);
}

void VCMapDelegate::GuardaLoMostrado(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index) const
{
    // Skips the comparison with the recorded value, so a value that the user never touched can be
    // written. Escribe still omits it if the model already has it.
    Escribe(pEditor, pModel, index, false);
}

void VCMapDelegate::Escribe(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index, bool bSoloCambios) const
{
    const VCCeldaPropiedad celda(index);
    if (!celda)
        return QItemDelegate::setModelData(pEditor, pModel, index);
    VCEditorPropiedad const *pFila = GetFilaDeEditor(pEditor, celda);
    if (!pFila)
        return;
    QVariant valor = pFila->Lee(pEditor);
    const QVariant mostrado = pEditor->property(pszValorMostrado);
    // If the editor was filled with 7 and still returns 7, nothing is written. Nothing chosen also
    // leaves the model alone. If nothing was chosen at filling time, mostrado is invalid and the
    // first choice counts as a change.
    if (bSoloCambios && (!valor.isValid() || (mostrado.isValid() && SonDatosIguales(mostrado, valor, celda.eDato))))
        return;
    // Recorded before writing and before the conversion to text: the next commit compares values
    // of type eDato, and finds no change if the editor still returns the same.
    pEditor->setProperty(pszValorMostrado, valor);
    if (celda.eDeclarado == EMITipoDeDato::SegunObjeto)
        valor = VariantToStringVariable(valor, celda.eDato);
    // Compares in the type of the model, after the conversion. For SegunObjeto, true has become
    // "1", and a stored "1" then needs no setData.
    if (!SonDatosIguales(index.data(Qt::EditRole), valor, celda.eDeclarado))
        pModel->setData(index, valor, Qt::EditRole);
}

// --- Keys and focus ------------------------------------------------------------------------------------------------------

void VCMapDelegate::emitCommitData(QWidget *pEditor)
{
    // With a null argument the widget that sent the signal is used, so this also works as a slot
    // without an editor argument.
    if (QWidget *pWidget = pEditor ? pEditor : qobject_cast<QWidget *>(sender()))
        emit commitData(pWidget);
}

bool VCMapDelegate::EsTeclaDeFilas(QKeyEvent const *pTecla)
{
    if (pTecla->modifiers() & (Qt::ControlModifier | Qt::AltModifier))       // Alt+Down opens a list
        return false;
    switch (pTecla->key()) {
    case Qt::Key_Up:
    case Qt::Key_Down:
    case Qt::Key_PageUp:
    case Qt::Key_PageDown: return true;
    default: return false;
    }
}

bool VCMapDelegate::eventFilter(QObject *pObjeto, QEvent *pEvento)
{
    // The view knows the browse field, not its inner widget, so commits and the base filter must
    // receive the field.
    auto *pEditor = qobject_cast<QWidget *>(qobject_cast<VLineEditBrowser *>(pObjeto->parent()) ? pObjeto->parent() : pObjeto);
    if (!pEditor)
        return false;
    if (pEvento->type() == QEvent::KeyPress || pEvento->type() == QEvent::KeyRelease) {
        auto const *pTecla = static_cast<QKeyEvent *>(pEvento);
        if (m_bPasarFlechas && EsTeclaDeFilas(pTecla)) {
            // Returning true keeps the key from the editor, and ignoring the event lets Qt pass it
            // on to the parent widget. Both are needed to move between rows.
            pEvento->ignore();
            return true;
        }
        if (pTecla->key() == Qt::Key_Return || pTecla->key() == Qt::Key_Enter) {
            // Press and release both come here; for a property the second commit finds the
            // recorded value and writes nothing. Returning false bypasses the base filter, which
            // would close the editor on Return.
            emit commitData(pEditor);
            return false;
        }
    } else if (pEvento->type() == QEvent::Wheel) {
        pEvento->ignore();                                   // scrolls the sheet: the wheel must not change values
        return true;
    } else if (pEvento->type() == QEvent::FocusOut) {
        QWidget const *pModal = QApplication::activeModalWidget();
        // The base filter would commit and close the editor on this event. If the sheet itself is
        // inside the modal dialog, the dialog is an ancestor of the editor and the loss of focus
        // is handled as usual.
        if (SaleAOtroPrograma(pEvento) || (pModal && !pModal->isAncestorOf(pEditor)))     // stays open behind its own dialog
            return false;
    }
    return QItemDelegate::eventFilter(pEditor, pEvento);
}

// --- Painting ------------------------------------------------------------------------------------------------------------

void VCMapDelegate::paint(QPainter *pPintor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    switch (VCCeldaPropiedad(index).eDeclarado) {
    case EMITipoDeDato::Color: return PintaEditBrowserColor(pPintor, opcion, index);
    case EMITipoDeDato::Imagen: return drawBackground(pPintor, opcion, index);
    default: return QItemDelegate::paint(pPintor, opcion, index);
    }
}

void VCMapDelegate::PintaEditBrowserColor(QPainter *pPintor, QStyleOptionViewItem const &opcion, QModelIndex const &index) const
{
    // The display value has to be the VCColor itself, which is why VistaDeValor doesn't turn
    // colours into text.
    const auto color = index.data().value<VCColor>();
    QStyleOptionViewItem texto = opcion;
    texto.font.setWeight(QFont::Bold);
    // The view uses the same painter for other cells, so the pen and brush set here must not
    // remain.
    pPintor->save();
    drawBackground(pPintor, opcion, index);
    pPintor->setPen(QPen(Qt::black, 0));
    pPintor->setBrush(color.getColor(QPalette::Active));
    // Leaves at least 3 pixels above and below, up to 16 in height: a row of 20 gives 14, and a
    // row of 30 gives 16.
    const int nAlto = qMin(opcion.rect.height() - 6, 16);
    pPintor->drawRect(opcion.rect.x() + 2, opcion.rect.center().y() - nAlto / 2, 16, nAlto);
    // The sample ends 18 pixels from the left edge, so starting at 21 leaves a small gap.
    drawDisplay(pPintor, texto, opcion.rect.adjusted(21, 0, 0, 0), color.GetDescripcion());
    pPintor->restore();
}
