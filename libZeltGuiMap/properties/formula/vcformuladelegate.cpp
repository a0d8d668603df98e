/*
 * Edits formula cells of an item view in place. The editor is filled from the stored text in
 * Qt::UserRole, and a commit writes that text back together with a one-line form for display. The
 * second delegate adds a combo box of identifiers in column 0 and filters the keys and focus
 * events of its editors. A commit starts with the signal commitData, which the view answers with
 * setModelData().
 */
#include "vcformuladelegate.h"
#include "campotecleado.h"
#include "formula/vcformula.h"
#include "model/values/vcidentificadorprimario.h"
#include "properties/sheet/vcmapdelegate.h"
#include "textoformula.h"
#include "vformulaeditbrowser.h"
#include <QApplication>
#include <QComboBox>
#include <QKeyEvent>

VCFormulaDelegate::VCFormulaDelegate(VCMapObjeto const *pMapObjeto, VCMapObjeto const *pMapTabla, QObject *pParent)
    : QItemDelegate(pParent), m_pMapObjeto(pMapObjeto), m_pMapTabla(pMapTabla)
{
}

QString VCFormulaDelegate::GetTextoCelda(VCFormula const &formula)
{
    return TextoFormula::ConNombresDeCaja(formula.GetFormula()).remove(QLatin1Char('\n')).remove(QLatin1Char('\r'));
}

QWidget *VCFormulaDelegate::createEditor(QWidget *pParent, QStyleOptionViewItem const &, QModelIndex const &) const
{
    auto *pEditor = new VFormulaEditBrowser(pParent);
    pEditor->m_pMapObjeto = m_pMapObjeto;
    pEditor->m_pMapTabla = m_pMapTabla;
    pEditor->setSizePolicyFullExpanding();
    pEditor->setFrame(false);
    connect(pEditor, &VLineEditBrowser::editingFinished, this, &VCFormulaDelegate::commitDataEditor);
    return pEditor;
}

void VCFormulaDelegate::setEditorData(QWidget *pEditor, QModelIndex const &index) const
{
    auto *pFormula = static_cast<VFormulaEditBrowser *>(pEditor);
    const QString szFormula = index.data(Qt::UserRole).toString();
    if (pFormula->getFormula() != szFormula)                 // equal after the editor's own commit: the cursor must not move
        pFormula->setFormula(szFormula);
}

void VCFormulaDelegate::setModelData(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index) const
{
    VCFormula formula;
    static_cast<VFormulaEditBrowser *>(pEditor)->getFormula(formula);
    // The stored text goes first. After setData() the view can call setEditorData() for the open
    // editor, which compares with Qt::UserRole. With the display text first, it would load the old
    // formula and move the cursor.
    pModel->setData(index, formula.GetFormula(), Qt::UserRole);
    pModel->setData(index, GetTextoCelda(formula), Qt::DisplayRole);
}

void VCFormulaDelegate::updateEditorGeometry(QWidget *pEditor, QStyleOptionViewItem const &opcion, QModelIndex const &) const
{
    pEditor->setGeometry(opcion.rect);
}

void VCFormulaDelegate::commitDataEditor()
{
    // sender() is the field that has finished editing. It is null if the slot is called directly,
    // and then nothing is committed.
    auto *pEditor = qobject_cast<VFormulaEditBrowser *>(sender());
    if (pEditor && !EstaEnOtroPrograma())
        emit commitData(pEditor);
}

// --- With identifiers --------------------------------------------------------------------------------------------------

VCFormulaIdentificadorListDelegate::VCFormulaIdentificadorListDelegate(VCMapObjeto const *pMapObjeto, VCMapObjeto const *pMapTabla,
                                                                       QList<QVariant> const &candidatos, QObject *pParent)
    : VCFormulaDelegate(pMapObjeto, pMapTabla, pParent), m_aCandidatos(candidatos)
{
}

QWidget *VCFormulaIdentificadorListDelegate::createEditor(QWidget *pParent, QStyleOptionViewItem const &opcion,
                                                          QModelIndex const &index) const
{
    if (index.column() != 0) {
        auto *pEditor = static_cast<VFormulaEditBrowser *>(VCFormulaDelegate::createEditor(pParent, opcion, index));
        // Keys arrive at the widget inside the field, while the view filters only the field
        // itself. The const_cast is needed because createEditor() is const.
        pEditor->GetWidgetFoco()->installEventFilter(const_cast<VCFormulaIdentificadorListDelegate *>(this));
        return pEditor;
    }
    QSet<QString> ocupados;
    for (int n = 0; n < index.model()->rowCount(index.parent()); n++) {
        // The edited row doesn't count, or its own identifier would be missing from the choice.
        // With A and B in two rows and the candidates A, B and C, the second row offers B and C.
        if (n != index.row())
            ocupados.insert(index.siblingAtRow(n).data().toString());
    }
    auto *pCombo = new QComboBox(pParent);
    if (m_bConVacio)
        pCombo->addItem(QString());
    for (QVariant const &candidato : m_aCandidatos) {
        const QString szID = candidato.value<VCIdentificadorPrimario>().GetTexto();
        if (!ocupados.contains(szID))
            pCombo->addItem(szID, candidato);
    }
    return pCombo;
}

void VCFormulaIdentificadorListDelegate::setEditorData(QWidget *pEditor, QModelIndex const &index) const
{
    if (auto *pCombo = qobject_cast<QComboBox *>(pEditor))
        pCombo->setCurrentIndex(pCombo->findText(index.data().toString()));
    else
        VCFormulaDelegate::setEditorData(pEditor, index);
}

// A stored identifier that isn't a candidate is missing in the combo box. It is kept until the user chooses another one.
void VCFormulaIdentificadorListDelegate::setModelData(QWidget *pEditor, QAbstractItemModel *pModel, QModelIndex const &index) const
{
    auto const *pCombo = qobject_cast<QComboBox *>(pEditor);
    if (!pCombo)
        VCFormulaDelegate::setModelData(pEditor, pModel, index);
    else if (pCombo->currentIndex() >= 0)
        pModel->setData(index, pCombo->currentText());
}

bool VCFormulaIdentificadorListDelegate::eventFilter(QObject *pObjeto, QEvent *pEvent)
{
    // The object is either the widget inside the field or the editor itself, such as the combo
    // box. The view knows only the editor, so the signals must carry that one.
    auto *pEditor = qobject_cast<QWidget *>(qobject_cast<VLineEditBrowser *>(pObjeto->parent()) ? pObjeto->parent() : pObjeto);
    if (pEvent->type() == QEvent::KeyPress) {
        auto const *pTecla = static_cast<QKeyEvent *>(pEvent);
        if (VCMapDelegate::EsTeclaDeFilas(pTecla)) {
            // Returning true keeps the key from the editor. Because the event is ignored, Qt
            // passes it on to the parent widgets, up to the view.
            pEvent->ignore();
            return true;
        }
        if (pTecla->key() == Qt::Key_Return || pTecla->key() == Qt::Key_Enter) {
            // The base filter would also emit closeEditor with SubmitModelCache, which
            // VCTablaFormulasDlg turns into accept().
            emit commitData(pEditor);
            return true;
        }
    }
    // On FocusOut the base filter commits and closes the editor. A modal dialog opened from the
    // field isn't an ancestor of the editor, so the editor stays. If the modal widget is the
    // dialog around the table, it is an ancestor and the editor closes.
    QWidget const *pModal = QApplication::activeModalWidget();
    if (pEvent->type() == QEvent::FocusOut
        && (SaleAOtroPrograma(pEvent) || (pModal && !pModal->isAncestorOf(pEditor))))        // stays open behind its own dialog
        return false;
    return VCFormulaDelegate::eventFilter(pEditor, pEvent);
}
