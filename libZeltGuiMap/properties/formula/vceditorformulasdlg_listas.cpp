/*
 * Fills the formula editor's toolbar with drop-down lists and turns a chosen row into text in the
 * editor. A static table describes the lists, and creation, settings, visibility and insertion all
 * read it by ELista index. CreateModels() comes first, then CreateLista() once per list, and after
 * that ActualizaListas() and the two settings functions, which reach the views through the stored
 * actions. Activating a row calls the slot named in the table, while a completion arrives through
 * onCompletarFormula(), which picks the slot by model. Both routes end in
 * InsertTextEditorAtCurrentPos(), which writes to the editor of the current language.
 */
#include "vceditorformulasdlg.h"
#include "browse/pickers/vccampostreemodel.h"
#include "browse/pickers/vcobjetosformulamodel.h"
#include "browse/pickers/vcvariablessistemamodel.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "model/vcmapobjeto.h"
#include "properties/script/vceditorcodigo.h"
#include "shell/browsers/vceditorpopup.h"
#include "shell/itemviews/vctreeitem.h"
#include "shell/itemviews/vctreeview.h"
#include "shell/vcgestorrecursos.h"
#include "shell/vcsettings.h"
#include "shell/windows/vcaction.h"
#include "textoformula.h"
#include "vceditformulanativa.h"
#include "vcfuncionesdllmodel.h"
#include "vcfuncionesmodel.h"
#include <QHeaderView>
#include <QSortFilterProxyModel>
#include <QStandardItemModel>
#include <QToolBar>

// Fixed description of one drop-down list. What varies between lists is mostly kept here, so that
// CreateLista() and the loops over NumeroListas can treat them alike.
struct VCEditorFormulasDlg::FilaLista
{
    // Bits that can be combined. Arbol shows the expanders of the top-level rows, SinCabecera
    // hides the header and makes the popup narrower, and SinJavaScript withdraws the list while
    // the formula is in JavaScript.
    enum { Arbol = 1, SinCabecera = 2, SinJavaScript = 4 };

    char const *pszTexto;
    char const *pszTecla;
    VCGestorRecursos::EIdIcono eIcono;
    int nRasgos;
    // Key for the header state and the popup geometry. Null means that neither is saved nor
    // restored, as with the operators.
    char const *pszSettings;
    // Slot that receives the activated row. It must accept indexes of the model shown in this
    // list's view, because some slots cast internalPointer() or query one specific model.
    void (VCEditorFormulasDlg::*inserta)(QModelIndex const &);
};

// The rows must follow the order of ELista, because they are read by position: a swapped pair
// would give a list the wrong title, key and slot. QT_TRANSLATE_NOOP only marks the text for
// translation; CreateLista() translates it with tr() when the dialog exists.
const VCEditorFormulasDlg::FilaLista VCEditorFormulasDlg::aFilasLista[NumeroListas] = {
    {QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Operadores"), "F3", VCGestorRecursos::tf_operadores,
     FilaLista::SinCabecera, nullptr, &VCEditorFormulasDlg::onInsertaOperador},
    {QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Funciones estándar"), "F4", VCGestorRecursos::tf_fncestandar,
     FilaLista::Arbol | FilaLista::SinCabecera | FilaLista::SinJavaScript, "Funciones", &VCEditorFormulasDlg::onInsertaFuncionNativa},
    {QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Funciones de dll"), "F11", VCGestorRecursos::tf_dlls,
     FilaLista::Arbol | FilaLista::SinJavaScript, "FunDll", &VCEditorFormulasDlg::onInsertaFuncionDll},
    {QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Funciones de proceso"), "F10", VCGestorRecursos::tf_funciones,
     FilaLista::SinJavaScript, "FuncionesProceso", &VCEditorFormulasDlg::onInsertaFuncionProceso},
    {QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Campos"), "F5", VCGestorRecursos::tf_campos,
     0, "Campos", &VCEditorFormulasDlg::onInsertaCampo},
    {QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Constantes"), "F2", VCGestorRecursos::tf_constante,
     0, "Constantes", &VCEditorFormulasDlg::onInsertaConstante},
    {QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Variables globales"), "F6", VCGestorRecursos::tf_varglobal,
     0, "VariablesGlobales", &VCEditorFormulasDlg::onInsertaVariableGlobal},
    {QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Variables locales"), "F7", VCGestorRecursos::tf_varlocal,
     0, "VariablesLocales", &VCEditorFormulasDlg::onInsertaVariableLocal},
    {QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Variables sistema"), "F8", VCGestorRecursos::tf_varsistema,
     0, "VariablesSistema", &VCEditorFormulasDlg::onInsertaVariableSistema},
};

// Operator and description for JavaScript. The descriptions are marked here and translated in
// CreateModels().
static constexpr std::pair<char const *, char const *> aOperadoresJavaScript[] = {
    {"+", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Suma")},
    {"-", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Resta")},
    {"*", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Multiplicación")},
    {"/", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "División")},
    {"%", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Resto o módulo")},
    {"++", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Incremento")},
    {"--", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Decremento")},
    {"=", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Asignación")},
    {"+=", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Asignación y suma")},
    {"-=", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Asignación y resta")},
    {"*=", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Asignación y multiplicación")},
    {"/=", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Asignación y división")},
    {"%=", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Asignación y módulo")},
    {"==", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Igual a")},
    {"!=", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "No es igual a")},
    {">", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Mayor que")},
    {"<", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Menor que")},
    {">=", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Mayor o igual que")},
    {"<=", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Menor o igual que")},
    {"&&", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "Y lógico")},
    {"||", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "O lógico")},
    {"!", QT_TRANSLATE_NOOP("VCEditorFormulasDlg", "NO lógico")},
};

// Creates the models with the dialog as parent, so they live as long as it does and a view can
// change model without destroying the previous one.
void VCEditorFormulasDlg::CreateModels()
{
    m_pCampos = new VCCamposTreeModel(this);
    m_pConstantes = new VCMapConstantesModel(true, this);
    m_pVariablesGlobales = new VCMapVariablesModel(true, this);
    m_pVariablesLocales = new VCMapVariablesModel(true, this);
    m_pVariablesSistema = new VCVariablesSistemaModel(this);
    m_pFuncionesDll = new VCFuncionesDllModel(this);
    m_pFuncionesProceso = new VCFuncionesProcesoModel(this);
    // There are two models of the built-in functions: this linear one, which onCompletarFormula()
    // recognises by its pointer, and another in folders, shown through a sorting proxy.
    m_pFuncionesLineal = new VCFuncionesModel(true, this);
    m_pFuncionesLineal->SetVistaLineal(true);

    // Indexes from this proxy belong to the proxy and not to the VCFuncionesModel behind it. Code
    // that receives them must use data(), as onInsertaFuncionNativa() does, and not
    // internalPointer().
    auto *pOrdenadas = new QSortFilterProxyModel(this);
    pOrdenadas->setSourceModel(new VCFuncionesModel(false, this));
    pOrdenadas->sort(0);
    m_pFuncionesEnCarpetas = pOrdenadas;

    m_pFuncionesCampo = new QStandardItemModel(this);
    // The limit is inclusive, so eGetName has to remain the highest function number for the list
    // to be complete.
    for (int n = 0; n <= VCCalculador::eGetName; n++)
        m_pFuncionesCampo->appendRow(new QStandardItem(VCCalculador::GetSintaxFuncCampo(n)));
    // After sorting, a row number no longer matches the function number, which is why completion
    // inserts the row's text.
    m_pFuncionesCampo->sort(0);

    m_aOperadores = {new QStandardItemModel(this), new QStandardItemModel(this)};
    // The first empty description ends the list, so the operator numbers must be consecutive from
    // 0.
    for (int n = 0; !VCCalculador::GetDescripcionOperador(n).isEmpty(); n++) {
        // Column 0 holds the text to insert and column 1 its description; onInsertaOperador()
        // depends on this order.
        m_aOperadores[VCFormula::eKorlan]->appendRow({new QStandardItem(QString(VCCalculador::GetUnicodeOperador(n))),
                                                      new QStandardItem(VCCalculador::GetDescripcionOperador(n))});
    }
    for (auto const &[pszOperador, pszDescripcion] : aOperadoresJavaScript)
        m_aOperadores[VCFormula::eJavaScript]->appendRow({new QStandardItem(pszOperador), new QStandardItem(tr(pszDescripcion))});
}

// Builds the view, its toolbar action and the popup that joins them. The buttons appear in the
// order of the calls, since each one appends its action to the toolbar.
void VCEditorFormulasDlg::CreateLista(ELista eLista, QAbstractItemModel *pModel)
{
    FilaLista const &fila = aFilasLista[eLista];
    auto *pVista = new VCTreeView;
    pVista->setModel(pModel);
    pVista->setEditTriggers(QAbstractItemView::NoEditTriggers);
    pVista->setRootIsDecorated(fila.nRasgos & FilaLista::Arbol);
    pVista->setHeaderHidden(fila.nRasgos & FilaLista::SinCabecera);
    // Needs the model to be set already, because a header without a model has no sections to
    // resize. Operators are short symbols, so their column is narrow.
    pVista->setColumnWidth(0, eLista == eOperadores ? 44 : 230);

    auto *pAction = new VCAction(GetGestorRecursos()->GetIcono(fila.eIcono), tr(fila.pszTexto), this);
    pAction->SetShortcut(QKeySequence(tr(fila.pszTecla)), Qt::WindowShortcut, true);
    m_pToolBar->addAction(pAction);
    pAction->SetWidgetPopup(pVista, m_pToolBar);
    // From here on GetVista() works for this list; before this the entry is null.
    m_aActionsLista[eLista] = pAction;

    VCEditorPopup *pPopup = pAction->GetEditorPopup();
    // Initial size, which LoadSettingsListas() may replace with the saved geometry.
    pPopup->resize(fila.nRasgos & FilaLista::SinCabecera ? 280 : 460, 320);
    connect(pAction, &QAction::triggered, pPopup, &QWidget::show);
    // Qt calls slots in the order of connection, so the popup is hidden before the text is
    // inserted.
    connect(pVista, &QAbstractItemView::activated, pPopup, &QWidget::hide);
    connect(pVista, &QAbstractItemView::activated, this, fila.inserta);
}

VCTreeView *VCEditorFormulasDlg::GetVista(ELista eLista) const
{
    // The cast is valid because CreateLista() hands a VCTreeView to SetWidgetPopup(). The list
    // must have been created, as there is no check for a null action.
    return static_cast<VCTreeView *>(m_aActionsLista[eLista]->GetEditorPopup()->GetEditor());
}

// Adapts the lists to m_nLenguaje and to the present content of the models. It has to be called
// again when either changes, since nothing here listens to the models.
void VCEditorFormulasDlg::ActualizaListas()
{
    GetVista(eOperadores)->setModel(m_aOperadores[size_t(m_nLenguaje)]);
    for (size_t n = 0; n < NumeroListas; n++) {
        // For example, the dll list has Arbol | SinJavaScript, that is 1 | 4 = 5. In JavaScript 5
        // & 4 is not zero, so it is hidden; in the built-in language the first condition already
        // makes it visible.
        const bool bVisible = !EsJavaScript() || !(aFilasLista[n].nRasgos & FilaLista::SinJavaScript);
        m_aActionsLista[n]->setVisible(bVisible);
        // A list without top-level rows stays visible but disabled. Hidden lists are disabled too.
        m_aActionsLista[n]->setEnabled(bVisible && GetVista(ELista(n))->model()->rowCount() > 0);
    }
}

// Call it after the lists are created, because it goes through their views and popups.
void VCEditorFormulasDlg::LoadSettingsListas()
{
    const VCSettings cabeceras(QStringLiteral("EditorFormulasDlg/Headers"));
    const VCSettings popups(QStringLiteral("EditorFormulasDlg/Popups"));
    for (size_t n = 0; n < NumeroListas; n++) {
        if (char const *pszClave = aFilasLista[n].pszSettings) {
            // When nothing has been saved the byte array is empty, and restoreState() rejects it
            // and leaves the header as it was.
            GetVista(ELista(n))->header()->restoreState(cabeceras.value(pszClave).toByteArray());
            RestauraGeometria(m_aActionsLista[n]->GetEditorPopup(), popups.value(pszClave).toByteArray());
        }
    }
}

// Uses the same groups and keys as LoadSettingsListas(). Header and popup share a key such as
// "Campos" without clashing because each has its own group.
void VCEditorFormulasDlg::SaveSettingsListas() const
{
    VCSettings cabeceras(QStringLiteral("EditorFormulasDlg/Headers"));
    VCSettings popups(QStringLiteral("EditorFormulasDlg/Popups"));
    for (size_t n = 0; n < NumeroListas; n++) {
        if (char const *pszClave = aFilasLista[n].pszSettings) {
            cabeceras.setValue(pszClave, GetVista(ELista(n))->header()->saveState());
            popups.setValue(pszClave, m_aActionsLista[n]->GetEditorPopup()->saveGeometry());
        }
    }
}

// --- Inserting ---------------------------------------------------------------------------------------------------------

void VCEditorFormulasDlg::InsertTextEditorAtCurrentPos(QString const &szTexto)
{
    if (EsJavaScript())
        m_pEditScript->InsertaEnCursor(szTexto);
    else
        m_pEditFormula->insertPlainText(szTexto);
}

void VCEditorFormulasDlg::onInsertaCampo(QModelIndex const &index)
{
    // The cast relies on the index coming straight from m_pCampos, with no proxy between. An
    // invalid index gives -1, which is rejected below like the nodes that don't stand for a field
    // or a static name.
    const int nNodo = index.isValid() ? static_cast<VCTreeItem *>(index.internalPointer())->tag : -1;
    if (nNodo != VCCamposTreeModel::eNodoCampo && nNodo != VCCamposTreeModel::eNodoNombreEstatica)
        return;
    const QString szSenda = QString::fromLatin1(m_pCampos->getIdCampo(index, !EsJavaScript()));
    // Static names have no field object here, so DeCampoJavaScript() receives null for them and
    // has the path alone to work with.
    VCMapObjeto const *pCampo = nNodo == VCCamposTreeModel::eNodoCampo ? m_pCampos->getMapObjeto(index) : nullptr;
    InsertTextEditorAtCurrentPos(EsJavaScript() ? TextoFormula::DeCampoJavaScript(pCampo, szSenda) : szSenda);
}

void VCEditorFormulasDlg::onInsertaConstante(QModelIndex const &index)
{
    // A row without an object inserts nothing; the two variable slots below follow the same rule.
    if (VCMapObjeto const *pConstante = m_pConstantes->GetMapObjeto(index))
        InsertTextEditorAtCurrentPos(TextoFormula::DeConstante(m_nLenguaje, pConstante));
}

void VCEditorFormulasDlg::onInsertaVariableGlobal(QModelIndex const &index)
{
    if (VCMapObjeto const *pVariable = m_pVariablesGlobales->GetMapObjeto(index))
        InsertTextEditorAtCurrentPos(TextoFormula::DeVariableGlobal(m_nLenguaje, pVariable));
}

void VCEditorFormulasDlg::onInsertaVariableLocal(QModelIndex const &index)
{
    if (VCMapObjeto const *pVariable = m_pVariablesLocales->GetMapObjeto(index))
        InsertTextEditorAtCurrentPos(TextoFormula::DeVariableLocal(m_nLenguaje, pVariable));
}

void VCEditorFormulasDlg::onInsertaVariableSistema(QModelIndex const &index)
{
    if (index.isValid())
        InsertTextEditorAtCurrentPos(TextoFormula::DeVariableSistema(m_nLenguaje, index.row()));
}

void VCEditorFormulasDlg::onInsertaFuncionNativa(QModelIndex const &index)
{
    // The edit role carries the function number, not its name. This works for the linear model and
    // for the sorted folders alike, because the proxy forwards data().
    const QVariant funcion = index.data(Qt::EditRole);       // invalid for folders
    if (funcion.isValid() && !EsJavaScript())
        InsertTextEditorAtCurrentPos(VCCalculador::GetSintaxFunc(funcion.toInt()));
}

void VCEditorFormulasDlg::onInsertaFuncionDll(QModelIndex const &index)
{
    // Top-level rows are libraries; just their children are functions. An invalid index has no
    // valid parent either, so it is also ignored.
    if (index.parent().isValid() && !EsJavaScript())
        InsertTextEditorAtCurrentPos(TextoFormula::DeFuncionDll(m_pFuncionesDll->GetMapObjeto(index)));
}

void VCEditorFormulasDlg::onInsertaFuncionProceso(QModelIndex const &index)
{
    if (index.isValid() && !EsJavaScript())
        InsertTextEditorAtCurrentPos(TextoFormula::DeFuncionProceso(m_pFuncionesProceso->GetMapObjeto(index)));
}

void VCEditorFormulasDlg::onInsertaOperador(QModelIndex const &index)
{
    // The user may activate either column: on "Suma" in column 1, the sibling in column 0 gives
    // "+".
    InsertTextEditorAtCurrentPos(index.siblingAtColumn(0).data().toString());
}

// Inserts a row chosen in a completion. The special cases are tested first, because the general
// loop would send a library or a top-level node of the fields to a slot that may ignore it.
void VCEditorFormulasDlg::onCompletarFormula(QAbstractItemModel *pModel, QModelIndex const &index)
{
    // A library or an extension is only the first part of a name. Inserts that part, so
    // that the user can complete the next one.
    const bool bPrimerNivel = !index.parent().isValid();
    if (pModel == m_pFuncionesCampo) {
        InsertTextEditorAtCurrentPos(index.data().toString());
    } else if (pModel == m_pFuncionesLineal) {
        onInsertaFuncionNativa(index);
    } else if (pModel == m_pFuncionesDll && bPrimerNivel) {
        // For a library shown as "abc" this inserts "dll:abc". Its functions, one level down, fall
        // through to the loop.
        InsertTextEditorAtCurrentPos(QLatin1String("dll:") + index.data().toString());
    } else if (pModel == m_pCampos && bPrimerNivel) {
        // Index equality also compares the column, so the table's node is recognised only in the
        // column that GetIndexTabla() returns.
        InsertTextEditorAtCurrentPos(index == m_pCampos->GetIndexTabla() ? QStringLiteral("#")
                                                                         : QString::fromLatin1(m_pCampos->getIdCampo(index, true)));
    } else {
        // The loop doesn't stop at a match, so two lists sharing a model would both insert. For
        // operators, the view holds just the model of the current language. A model that no view
        // shows inserts nothing.
        for (size_t n = 0; n < NumeroListas; n++) {
            const auto inserta = aFilasLista[n].inserta;
            if (GetVista(ELista(n))->model() == pModel)
                (this->*inserta)(index);
        }
    }
}
