/*
 * Lets the user write a formula in one of two languages, each with its own editor, of which one is
 * visible at a time. m_nLenguaje decides which editor supplies the text, receives the editing
 * actions and gets the focus. The caller sets the context with SetOrigen() and the text with
 * SetFormula(), runs the dialog and reads the result with GetFormula(); these last two convert
 * between the stored and the editable form. Accepting first evaluates the formula, with the error
 * output of the message manager connected to the dialog just for that time. Escape and closing the
 * window ask before changes are lost.
 */
#include "vceditorformulasdlg.h"
#include "boxes/vcmapcaja.h"
#include "browse/filebank/vcbankdirselectfiledialog.h"
#include "browse/pickers/vccampostreemodel.h"
#include "browse/pickers/vcobjetosformulamodel.h"
#include "browse/pickers/vcvariablessistemamodel.h"
#include "catalogue/forms/fichaextension.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/vclatido.h"
#include "properties/script/vceditorcodigo.h"
#include "shell/itemviews/vctreeview.h"
#include "shell/vcgestorrecursos.h"
#include "shell/windows/vcaction.h"
#include "textoformula.h"
#include "textorico.h"
#include "vceditformulanativa.h"
#include "vcformulahighlighter.h"
#include "vcfuncionesdllmodel.h"
#include "vcfuncionesmodel.h"
#include <QApplication>
#include <QBoxLayout>
#include <QComboBox>
#include <QDeadlineTimer>
#include <QKeyEvent>
#include <QMessageBox>
#include <QPushButton>
#include <QScopeGuard>
#include <QStandardItemModel>
#include <QStatusBar>
#include <QToolBar>
#include <QToolTip>

static constexpr int MilisegundosMensajeFormula = 5000;
static constexpr int MilisegundosVerificar = 3000;

namespace {
// Discards the user's input to the dialog while a script is checked: a long script handles events, but the
// user must not type, click or close the dialog meanwhile. Windows that open in front of it, such as the
// message box for an error, get their input.
struct VCSordinaDelUsuario : QObject
{
    // A filter on the application sees the events of its widgets before they do. Qt removes it
    // when this object is destroyed, so the user's input works again however Calcula() is left.
    VCSordinaDelUsuario() { qApp->installEventFilter(this); }
    bool eventFilter(QObject *, QEvent *pEvento) override
    {
        // Returning true discards the event. Shortcut and Close are named apart because they
        // aren't QInputEvents. Other events, such as painting and timers, pass, so the window
        // keeps being drawn while a script runs.
        return QApplication::activeModalWidget() == m_pDelante
            && (dynamic_cast<QInputEvent *>(pEvento) || pEvento->type() == QEvent::Shortcut || pEvento->type() == QEvent::Close);
    }
    // Initialized before the constructor's body installs the filter. A message box opened later
    // becomes the active modal widget, the comparison then fails, and the box gets its input.
    QWidget const *const m_pDelante = QApplication::activeModalWidget();
};
}

VCEditorFormulasDlg::VCEditorFormulasDlg(QWidget *pParent)
    : VCDialog(tr("Editor de fórmulas"), pParent, QStringLiteral("EditorFormulasDlg"), Qt::Dialog | Qt::WindowTitleHint),
      m_pToolBar(new QToolBar(this)), m_pComboLenguajes(new QComboBox), m_pEditFormula(new VCEditFormulaNativa(this)),
      m_pHighlighter(new VCFormulaHighlighter(m_pEditFormula->document())),
      m_pEditScript(new VCEditorCodigo(QStringLiteral("js"), this, true)), m_pStatusBar(new QStatusBar)
{
    // The models come first, as the toolbar's lists and the editor are given pointers to them.
    CreateModels();
    CreateToolbarMain();
    CreateEditFormulaNativa();
    m_pStatusBar->setSizeGripEnabled(false);

    AseguraMainLayout();
    m_pMainLayout->addWidget(m_pToolBar);
    m_pMainLayout->addWidget(m_pEditFormula);
    m_pMainLayout->addWidget(m_pEditScript);
    AddBotonesAceptarCancelar();
    m_pLayoutBotones->insertWidget(0, m_pStatusBar, 99);
    resize(qMax(720, m_pToolBar->sizeHint().width()), 340);
    LoadSettings();
    LoadSettingsListas();
    // The combo box takes its first entry before its signal is connected, so no slot has run for
    // it. This call makes sure that only one editor is visible.
    onComboBoxLenguajesCurrentIndexChanged(m_nLenguaje);
}

// The child widgets are destroyed after this body, when the slots of this class can no longer be
// used. Hence both editors are disconnected here.
VCEditorFormulasDlg::~VCEditorFormulasDlg()
{
    SaveSettingsListas();
    m_pEditFormula->disconnect(this);                        // editors still emit signals while they are destroyed
    m_pEditScript->disconnect(this);
}

void VCEditorFormulasDlg::CreateToolbarMain()
{
    // The index in the combo box is used directly as the language, so each entry must stand at the
    // place that equals its constant.
    for (int nLenguaje : {VCFormula::eKorlan, VCFormula::eJavaScript})
        m_pComboLenguajes->addItem(VCFormula::GetDescripcionLenguaje(nLenguaje));
    connect(m_pComboLenguajes, qOverload<int>(&QComboBox::currentIndexChanged),
            this, &VCEditorFormulasDlg::onComboBoxLenguajesCurrentIndexChanged);
    m_pActionImportJS =
        new VCAction(GetGestorRecursos()->GetIcono(VCGestorRecursos::tj_include), tr("Importar otro JavaScript"), this);
    connect(m_pActionImportJS, &QAction::triggered, this, &VCEditorFormulasDlg::onImportJS);
    auto *pVerificar = new VCAction(GetGestorRecursos()->GetIcono(VCGestorRecursos::tf_verificar), tr("&Verificar"), this);
    pVerificar->SetShortcut(QKeySequence(tr("F9")), Qt::WindowShortcut, true);
    // The lambda drops the bool that triggered() carries. Connected directly, it would be taken
    // for bErrorEnStatusBar, and its false would send errors to message boxes.
    connect(pVerificar, &QAction::triggered, this, [this] { onVerificaFormula(); });

    m_pToolBar->setIconSize(QSize(16, 16));
    m_pToolBar->addWidget(m_pComboLenguajes);
    CreateLista(eOperadores, m_aOperadores[VCFormula::eKorlan]);
    CreateLista(eFunciones, m_pFuncionesEnCarpetas);
    CreateLista(eFuncionesDll, m_pFuncionesDll);
    CreateLista(eFuncionesProceso, m_pFuncionesProceso);
    m_pToolBar->addAction(m_pActionImportJS);
    CreateLista(eCampos, m_pCampos);
    CreateLista(eConstantes, m_pConstantes);
    CreateLista(eVariablesGlobales, m_pVariablesGlobales);
    CreateLista(eVariablesLocales, m_pVariablesLocales);
    CreateLista(eVariablesSistema, m_pVariablesSistema);
    m_pToolBar->addSeparator();
    CreateActionsEdicion();
    m_pToolBar->addSeparator();
    m_pToolBar->addAction(pVerificar);
}

void VCEditorFormulasDlg::CreateActionsEdicion()
{
    // The rows must stand in the order of the constants eCortar, eCopiar and so on, because
    // ActualizaActionsEdicion() finds the actions in m_aActionsEdicion by them.
    const struct
    {
        VCGestorRecursos::EIdIcono eIcono;
        QKeySequence::StandardKey eTecla;
        char const *pszSlot;                                 // name of a slot that both editors have
        QString szTexto, szAyuda;
    } aFilas[NumeroEdiciones] = {
        {VCGestorRecursos::tg_cortar, QKeySequence::Cut, "cut", tr("Cor&tar"), tr("Mueve al portapapeles el elemento seleccionado")},
        {VCGestorRecursos::tg_copiar, QKeySequence::Copy, "copy", tr("&Copiar"), tr("Copia al portapapeles el elemento seleccionado")},
        {VCGestorRecursos::tg_pegar, QKeySequence::Paste, "paste", tr("&Pegar"), tr("Inserta el contenido del portapapeles")},
        {VCGestorRecursos::tg_deshacer, QKeySequence::Undo, "undo", tr("&Deshacer cambios"), tr("Deshacer escritura")},
        {VCGestorRecursos::tg_rehacer, QKeySequence::Redo, "redo", tr("&Rehacer cambios"), tr("Rehacer escritura")},
    };
    for (size_t n = 0; n < NumeroEdiciones; n++) {
        auto *pAction = new VCAction(GetGestorRecursos()->GetIcono(aFilas[n].eIcono), aFilas[n].szTexto, this);
        pAction->SetShortcut(aFilas[n].eTecla, Qt::WindowShortcut, true);
        pAction->setStatusTip(aFilas[n].szAyuda);
        // GetEditor() is asked when the action is triggered, not when it is connected, so the
        // command goes to the editor visible at that moment. The slot is called by name because
        // the two editors are reached here as plain QWidgets.
        connect(pAction, &QAction::triggered, this,
                [this, pszSlot = aFilas[n].pszSlot] { QMetaObject::invokeMethod(GetEditor(), pszSlot); });
        m_pToolBar->addAction(pAction);
        m_aActionsEdicion[n] = pAction;
    }
    connect(m_pEditFormula, &QTextEdit::textChanged, this, &VCEditorFormulasDlg::ActualizaActionsEdicion);
    connect(m_pEditFormula, &QTextEdit::selectionChanged, this, &VCEditorFormulasDlg::ActualizaActionsEdicion);
    // Queued, so that the undo state is read only after the editor has finished the change that
    // emitted the signal.
    connect(m_pEditScript, &QsciScintilla::textChanged, this, &VCEditorFormulasDlg::ActualizaActionsEdicion, Qt::QueuedConnection);
    connect(m_pEditScript, &QsciScintilla::selectionChanged, this, &VCEditorFormulasDlg::ActualizaActionsEdicion);
}

void VCEditorFormulasDlg::ActualizaActionsEdicion()
{
    QTextDocument const *pDocumento = m_pEditFormula->document();
    // Each state is taken from the editor of the current language, so this must also run after a
    // change of language. Paste isn't touched here.
    const bool bSeleccion = EsJavaScript() ? m_pEditScript->hasSelectedText() : m_pEditFormula->textCursor().hasSelection();
    m_aActionsEdicion[eCortar]->setEnabled(bSeleccion);
    m_aActionsEdicion[eCopiar]->setEnabled(bSeleccion);
    m_aActionsEdicion[eDeshacer]->setEnabled(EsJavaScript() ? m_pEditScript->isUndoAvailable() : pDocumento->isUndoAvailable());
    m_aActionsEdicion[eRehacer]->setEnabled(EsJavaScript() ? m_pEditScript->isRedoAvailable() : pDocumento->isRedoAvailable());
}

void VCEditorFormulasDlg::CreateEditFormulaNativa()
{
    m_pEditFormula->setFrameShape(QFrame::NoFrame);
    m_pEditFormula->setAcceptRichText(false);
    m_pEditFormula->setTabChangesFocus(true);
    m_pEditFormula->SetModelCampos(m_pCampos);
    m_pEditFormula->SetModelConstantes(m_pConstantes);
    m_pEditFormula->SetModelVariablesGlobales(m_pVariablesGlobales);
    m_pEditFormula->SetModelVariablesLocales(m_pVariablesLocales);
    m_pEditFormula->SetModelVariablesSistema(m_pVariablesSistema);
    // The words are offered from the flat list of functions, not from the one in folders that the
    // toolbar shows: the editor looks a chosen word up by its row alone, without a parent.
    m_pEditFormula->SetModelFunciones(m_pFuncionesLineal);
    m_pEditFormula->SetModelFuncionesDll(m_pFuncionesDll);
    m_pEditFormula->SetModelFuncionesProceso(m_pFuncionesProceso);
    m_pEditFormula->SetModelFuncionesCampo(m_pFuncionesCampo);
    connect(m_pEditFormula, &VCEditFormulaNativa::completado, this, &VCEditorFormulasDlg::onCompletarFormula);
}

// --- Origin, language and text -----------------------------------------------------------------------------------------

void VCEditorFormulasDlg::SetOrigen(VCMapObjeto const *pOrigen, VCMapObjeto const *pTabla)
{
    // pOrigen must not be null, as its box is asked for below; other functions test m_pMOOrigen
    // because they may run before any origin is set.
    m_pMOOrigen = pOrigen;
    m_pMapTabla = pTabla;
    m_pHighlighter->m_pMOOrigen = pOrigen;
    // The origin is a plain member of the highlighter, so text that is already there has to be
    // highlighted again explicitly.
    m_pHighlighter->rehighlight();
    // Done before setMapTabla(), since the extensions are appended to plain lists of the model,
    // which by itself tells no view about them.
    if (m_bFichasExtension)
        AddFichasExtension();
    m_pCampos->setMapTabla(pTabla);
    GetVista(eCampos)->expandToDepth(0);
    m_pConstantes->SetOrigen(pOrigen);
    m_pVariablesGlobales->SetOrigen(pOrigen, EMITipoVariableEditor::Globales);
    m_pVariablesLocales->SetOrigen(pOrigen, EMITipoVariableEditor::Locales);
    m_pFuncionesDll->Init(pOrigen->GetCaja());
    m_pFuncionesProceso->SetOrigen(pOrigen);
    ActualizaListas();
}

void VCEditorFormulasDlg::AddFichasExtension()
{
    VCMapObjeto::Subcaja const *pExtensiones = m_pMOOrigen->GetObjetoPrincipal()->GetSubcaja(EMITipoMapObjeto::FichaExtension);
    if (!pExtensiones)
        return;
    for (VCMapObjeto const *pExtension : *pExtensiones) {
        // Identifiers and tables are parallel lists. An extension whose table isn't found is left
        // out of both, so that equal places keep belonging together.
        if (VCMapObjeto *pTabla = GetTablaFichaExtension(pExtension)) {
            m_pCampos->m_aIdsExtensiones.append(pExtension->GetIdentificador());
            m_pCampos->m_aTablasExtensiones.append(pTabla);
        }
    }
}

bool VCEditorFormulasDlg::EsJavaScript() const
{
    return m_nLenguaje == VCFormula::eJavaScript;
}

QWidget *VCEditorFormulasDlg::GetEditor() const
{
    return EsJavaScript() ? static_cast<QWidget *>(m_pEditScript) : m_pEditFormula;
}

void VCEditorFormulasDlg::onComboBoxLenguajesCurrentIndexChanged(int nIndex)
{
    // The text isn't carried over: each editor keeps its own, and GetFormulaEditable() reads only
    // that of the current language. Switching back shows the earlier text again.
    m_nLenguaje = nIndex;
    m_pEditFormula->setVisible(!EsJavaScript());
    m_pEditScript->setVisible(EsJavaScript());
    m_pActionImportJS->setVisible(EsJavaScript());
    ActualizaListas();
    ActualizaActionsEdicion();
    GetEditor()->setFocus();
}

void VCEditorFormulasDlg::SetFormulaEditable(int nLenguaje, QString const &szTexto, int nPosicionCursor)
{
    // Any language other than JavaScript ends up in the native editor. If the index changes, the
    // slot runs within this call, so EsJavaScript() already gives the new answer on the next line.
    m_pComboLenguajes->setCurrentIndex(nLenguaje == VCFormula::eJavaScript ? VCFormula::eJavaScript : VCFormula::eKorlan);
    if (EsJavaScript()) {
        m_pEditScript->setText(szTexto);
        // Setting the text counts as a change in this editor, and ConfirmaCierre() would then ask
        // about a formula that the user hasn't touched. For the other editor, setPlainText()
        // resets the flag itself.
        m_pEditScript->setModified(false);
    } else {
        m_pEditFormula->setPlainText(szTexto);
        QTextCursor cursor = m_pEditFormula->textCursor();
        // characterCount() includes the end of the last paragraph, so "abc" gives 4 and the last
        // valid place is 3. A place of 10 becomes 3, and a negative one becomes 0.
        cursor.setPosition(qBound(0, nPosicionCursor, m_pEditFormula->document()->characterCount() - 1));
        m_pEditFormula->setTextCursor(cursor);
    }
    ActualizaActionsEdicion();
}

int VCEditorFormulasDlg::GetFormulaEditable(QString &szTexto) const
{
    szTexto = EsJavaScript() ? m_pEditScript->text() : m_pEditFormula->toPlainText();
    return m_nLenguaje;
}

void VCEditorFormulasDlg::SetFormula(VCFormula const &formula)
{
    SetFormulaEditable(formula.AnalizaTipoLenguaje(), TextoFormula::Editable(formula), 0);
}

void VCEditorFormulasDlg::GetFormula(VCFormula &formula) const
{
    QString szTexto;
    const int nLenguaje = GetFormulaEditable(szTexto);
    formula = TextoFormula::Almacenable(nLenguaje, szTexto);
}

void VCEditorFormulasDlg::onImportJS()
{
    // Either object will do, as it only supplies the box whose files are offered. Without a box
    // there is nothing to choose from.
    VCMapObjeto const *pObjeto = m_pMOOrigen ? m_pMOOrigen : m_pMapTabla;
    if (!pObjeto || !pObjeto->GetCaja())
        return;
    VCBankDirSelectFileDialog dlg(pObjeto->GetCaja(), true, this);
    if (dlg.exec() == QDialog::Accepted)
        m_pEditScript->InsertaInclude(dlg);
}

// --- Checking ----------------------------------------------------------------------------------------------------------

QString VCEditorFormulasDlg::Calcula() const
{
    VCCalculador::Init();
    VCCalculador calculador = m_pMapTabla ? VCCalculador(m_pMOOrigen, m_pMapTabla) : VCCalculador(m_pMOOrigen);
    calculador.m_bSoloVerificar = true;
    VCFormula formula, resuelta;
    // Takes the text as it is now in the editor, converted to its stored form, so changes not yet
    // accepted are checked too.
    GetFormula(formula);
    VCMapCaja const *pCaja = m_pMOOrigen ? m_pMOOrigen->GetCaja() : nullptr;
    const VCSordinaDelUsuario sordina;
    // The deadline is fixed when the lambda is built, so the 3000 ms count for the whole check and
    // don't start again at each call. A call after that throws a QString, in which 3000 / 1000
    // gives "3" seconds.
    const VCLatido latido([this, plazo = QDeadlineTimer(MilisegundosVerificar)] {
        if (plazo.hasExpired())
            throw tr("El script no termina: se ha interrumpido a los %1 segundos").arg(MilisegundosVerificar / 1000);
    });
    // The formula with resolved macros is used only if there is a box and the resolving returns
    // true; otherwise the formula goes to the calculator as written.
    return calculador.Calcular(pCaja && pCaja->ResolverMacrosJavaScript_Formula(formula, resuelta) ? resuelta : formula).GetTexto();
}

bool VCEditorFormulasDlg::onVerificaFormula(bool bErrorEnStatusBar)
{
    // Only OnErrorMsgBox() can turn this to false, when the user chooses to go on editing. The
    // return value therefore tells whether the formula may be accepted, not whether it has errors;
    // with the status bar it is true even after an error.
    m_bAceptar = true;
    const QString szSinErrores = tr("No se encontraron errores");
    if (bErrorEnStatusBar)
        m_pStatusBar->showMessage(szSinErrores, MilisegundosMensajeFormula);      // an error replaces this message
    // The same string must be used to connect and to disconnect, so it is kept in a variable.
    char const *pszSlot = bErrorEnStatusBar ? SLOT(OnErrorMsg(QString, int)) : SLOT(OnErrorMsgBox(QString, int));
    GetGestorMensajes()->ConnectOutput(VCGestorMensajes::SalidaError, this, pszSlot, Qt::AutoConnection);
    // Disconnects on every way out, also if the calculation throws. Otherwise errors from
    // elsewhere would go on arriving in this dialog, and a second check would connect the slot
    // again.
    const auto desconecta = qScopeGuard([&] { GetGestorMensajes()->DisconnectOutput(VCGestorMensajes::SalidaError, this, pszSlot); });
    const QString szResultado = Calcula();
    // The message of success is still there only if no error has replaced it. It must stay longer
    // than a check may take, or it could expire by itself: it lasts 5000 ms, and a script is
    // interrupted after 3000.
    if (bErrorEnStatusBar && m_pStatusBar->currentMessage() == szSinErrores && !szResultado.isEmpty()) {
        QToolTip::showText(QCursor::pos(), TalCual(tr("Resultado = %1").arg(szResultado)), this);
    }
    return m_bAceptar;
}

void VCEditorFormulasDlg::OnErrorMsg(QString const &szMsg, int)
{
    // The status bar has a single line, so line breaks and repeated spaces are reduced to one
    // space.
    m_pStatusBar->showMessage(szMsg.simplified(), MilisegundosMensajeFormula);
}

void VCEditorFormulasDlg::OnErrorMsgBox(QString const &szMsg, int nTipoMsg)
{
    // The icons of QMessageBox begin with NoIcon at 0, so a type is moved up by one: type 0
    // becomes Information, which is 1. Types below 0 or above Critico get no icon.
    const auto eIcono = nTipoMsg >= 0 && nTipoMsg <= VCGestorMensajes::Critico ? QMessageBox::Icon(nTipoMsg + 1) : QMessageBox::NoIcon;
    QMessageBox aviso(eIcono, tr("Errores encontrados en fórmula"), szMsg, QMessageBox::Ok, this);
    // With automatic detection, a message that quotes tags from a formula could be shown as rich
    // text.
    aviso.setTextFormat(Qt::PlainText);
    // As the only button with RejectRole it also answers to Escape. The Ok button leaves
    // m_bAceptar alone, so a formula with errors can still be accepted. One refusal is enough,
    // even if later errors are answered with Ok.
    QAbstractButton const *pContinuar = aviso.addButton(tr("Continuar editando"), QMessageBox::RejectRole);
    aviso.exec();
    if (aviso.clickedButton() == pContinuar)
        m_bAceptar = false;
}

void VCEditorFormulasDlg::accept()
{
    // Errors appear in message boxes here, since the status bar would vanish with the dialog. The
    // dialog stays open only if the user chose to go on editing.
    if (onVerificaFormula(false))
        QDialog::accept();
    else
        GetEditor()->setFocus();
}

// True: the dialog may close. Asks the user if there are changes: Escape also closes the lists of names, and pressing it
// once too often must not discard the formula.
bool VCEditorFormulasDlg::ConfirmaCierre()
{
    // Both editors count, also the hidden one: its text isn't part of the result and would be lost
    // without notice.
    return (!m_pEditFormula->document()->isModified() && !m_pEditScript->isModified())
        || QMessageBox::warning(this, windowTitle(), tr("Se perderán los cambios de la fórmula."), QMessageBox::Discard | QMessageBox::Cancel,
                                QMessageBox::Cancel) == QMessageBox::Discard;
}

void VCEditorFormulasDlg::keyPressEvent(QKeyEvent *pEvent)
{
    // Return alone belongs to the editors, where it begins a new line, so accepting from the
    // keyboard takes Ctrl. Escape is confirmed here because QDialog answers it with reject(),
    // which doesn't pass through closeEvent(). If the user cancels, the key is swallowed.
    if ((pEvent->key() == Qt::Key_Return || pEvent->key() == Qt::Key_Enter) && (pEvent->modifiers() & Qt::ControlModifier))
        accept();
    else if (pEvent->key() != Qt::Key_Escape || ConfirmaCierre())
        VCDialog::keyPressEvent(pEvent);
}

// Sets the focus each time the dialog is shown: the caller may refuse the formula and call exec() again.
void VCEditorFormulasDlg::showEvent(QShowEvent *pEvent)
{
    GetEditor()->setFocus();
    VCDialog::showEvent(pEvent);
}

void VCEditorFormulasDlg::closeEvent(QCloseEvent *pEvent)
{
    // Reached when the window itself is asked to close. A refused event has to be ignored
    // explicitly, as a close event is accepted by default and the dialog would go away.
    if (ConfirmaCierre())
        VCDialog::closeEvent(pEvent);
    else
        pEvent->ignore();
}
