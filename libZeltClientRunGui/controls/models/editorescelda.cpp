/*
 * Creates, fills and reads the widgets that edit a cell, with one group of functions for each kind
 * of editor. The table aEditores ties a kind to its functions, and GetEditorCelda looks up the
 * entry. The caller creates the widget, shows the value in it and, after a change, lets the editor
 * deliver the value itself or reads it and writes it. The outer widget may be a browser around the
 * real editor, so many functions first reach the inner one through Interior. Several of the
 * functions that show a value skip one that is already there, so a refresh doesn't disturb the
 * user.
 */
#include "editorescelda.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/grids/columna.h"
#include "catalogue/genericos.h"
#include "catalogue/dictionary/tablaestaticaitem.h"
#include "editviews/image/vimageedit.h"
#include "forms/widgets/vboundfieldcombobox.h"
#include "forms/widgets/vboundfieldeditbrowser.h"
#include "forms/widgets/vdatacatchereditbrowser.h"
#include "formula/vccalculador.h"
#include "limitesdecampo.h"
#include "properties/formula/vformulaeditbrowser.h"
#include "shell/widgets/vimagewidget.h"
#include "model/values/vcdato.h"
#include "model/values/vcimagen.h"
#include "model/vcmapobjeto.h"
#include "records/vcclientficha.h"
#include "shell/browsers/vceditbrowsertexto.h"
#include "shell/browsers/vdateeditbrowser.h"
#include "shell/browsers/vdatetimeeditbrowser.h"
#include "shell/browsers/vfilepatheditbrowser.h"
#include "shell/browsers/vlineeditbrowser.h"
#include "shell/browsers/vnumberspinboxbrowser.h"
#include "shell/browsers/vtimeeditbrowser.h"
#include <QCoreApplication>
#include <QTextEdit>

using Cambiado = std::function<void()>;

// Creates the editor. With a menu, returns a browser that contains the editor and shows only the menu's button.
template <typename Navegador, typename Editor> static QWidget *Crea(VCCeldaEditada const &celda, QWidget *pParent, Editor *&pEditor)
{
    // pEditor receives the real editor in both cases, for formatting and signals, while the return
    // value is the widget to place in the cell. Without a menu the two are the same object.
    if (!celda.bMenu)
        return pEditor = new Editor(pParent);
    auto *pNavegador = new Navegador(pParent, false);
    pNavegador->ShowButton(false);
    pNavegador->setSizePolicyFullExpanding();
    pEditor = pNavegador->GetEditor();
    return pNavegador;
}

// Undoes the wrapping of Crea: takes the widget out of a browser, or the widget itself if it is
// none. The static_cast isn't checked, so Editor must be the class of the widget that was created
// or one of its bases.
template <typename Editor> static Editor *Interior(QWidget *pWidget)
{
    auto *pNavegador = qobject_cast<VAbstractBrowser *>(pWidget);
    return static_cast<Editor *>(pNavegador ? pNavegador->GetWidget() : pWidget);
}

static Qt::Alignment Alineacion(VCCeldaEditada const &celda)
{
    // The column decides if there is one. Otherwise numeric fields go to the right and everything
    // else, including a cell without a field, to the left.
    if (celda.pColumna)
        return GetAlineamientoTextoCuerpo(celda.pColumna);
    const bool bNumero = celda.pCampo && GetTipoCampo(celda.pCampo) == EMITipoCampo::Numerico;
    return Qt::AlignVCenter | (bNumero ? Qt::AlignRight : Qt::AlignLeft);
}

// --- Texts -------------------------------------------------------------------------------------------------------------

static void PreparaLinea(VCCeldaEditada const &celda, QLineEdit *pLinea, Cambiado const &cambiado)
{
    pLinea->setFrame(false);
    pLinea->setAlignment(Alineacion(celda));
    // textEdited comes only from input by the user, not from setText, so MuestraLinea can fill the
    // line without calling cambiado. With pLinea as context, the connection ends together with the
    // line.
    QObject::connect(pLinea, &QLineEdit::textEdited, pLinea, cambiado);
}

static QWidget *CreaAlfabetica(VCCeldaEditada const &celda, QWidget *pParent, Cambiado const &cambiado)
{
    VLineEdit *pLinea;
    QWidget *pEditor = Crea<VLineEditBrowser>(celda, pParent, pLinea);
    PreparaLinea(celda, pLinea, cambiado);
    // Depending on the field, this installs a reader for typed values or a validator for the
    // length and the characters. Without a field it does nothing.
    PonLimitesDeCampo(pLinea, celda.pCampo);
    return pEditor;
}

// As a template parameter, bCarpetas yields two plain functions that fit the pointer pCrea: the
// table uses false for files and true for directories. The editor is a browser in any case, so it
// doesn't go through Crea.
template <bool bCarpetas> static QWidget *CreaSenda(VCCeldaEditada const &celda, QWidget *pParent, Cambiado const &cambiado)
{
    auto *pEditor = new VFilePathEditBrowser(pParent, false, bCarpetas);
    PreparaLinea(celda, pEditor->GetEditor(), cambiado);
    // The last argument installs the validator even if there is no field, because it also converts
    // the pasted address of a file to a path.
    PonLimitesDeCampo(pEditor->GetEditor(), celda.pCampo, true);
    return pEditor;
}

// Doesn't set the same text again, as this would move the cursor to the end.
static void MuestraLinea(VCCeldaEditada const &, QWidget *pEditor, QVariant const &valor)
{
    auto *pLinea = Interior<VLineEdit>(pEditor);
    if (pLinea->text() != valor.toString())
        pLinea->setText(valor.toString());
}

static QVariant RecogeLinea(VCCeldaEditada const &, QWidget *pEditor) { return Interior<VLineEdit>(pEditor)->GetContenido(); }

static QWidget *CreaFormula(VCCeldaEditada const &celda, QWidget *pParent, Cambiado const &cambiado)
{
    auto *pEditor = new VFormulaEditBrowser(pParent);
    // Without a linked table, m_pMapTabla stays null and the formula editor gets the field itself
    // as m_pMapObjeto. With one, both point to the table. Without a field, both are null.
    pEditor->m_pMapTabla = celda.pCampo ? GetMapTablaEnlazada(celda.pCampo) : nullptr;
    pEditor->m_pMapObjeto = pEditor->m_pMapTabla ? pEditor->m_pMapTabla : celda.pCampo;
    pEditor->GetEditor()->setFrame(false);
    pEditor->GetEditor()->setAlignment(Alineacion(celda));
    QObject::connect(pEditor, &VFormulaEditBrowser::textChanged, pEditor, cambiado);     // also for changes in its dialog
    return pEditor;
}

// Casts the outer widget directly, without Interior, because the formula belongs to the browser
// and not to the line inside it. This works because CreaFormula returns a browser with or without
// a menu.
static QVariant RecogeFormula(VCCeldaEditada const &, QWidget *pEditor) { return static_cast<VFormulaEditBrowser *>(pEditor)->getFormula(); }

static void MuestraFormula(VCCeldaEditada const &celda, QWidget *pEditor, QVariant const &valor)
{
    // Compares with what RecogeFormula would deliver, so a value that the caller has just taken
    // from this editor and shows again leaves it untouched.
    if (RecogeFormula(celda, pEditor) != valor.toString())
        static_cast<VFormulaEditBrowser *>(pEditor)->setFormula(valor.toString());
}

static QWidget *CreaTexto(VCCeldaEditada const &celda, QWidget *pParent, Cambiado const &cambiado)
{
    // The subtype is asked only of fields of type Objeto. All other cells, also those without a
    // field, get a plain text editor.
    const bool bEnriquecido = celda.pCampo && GetTipoCampo(celda.pCampo) == EMITipoCampo::Objeto
        && GetTipoCampoObjeto(celda.pCampo) == EMITipoCampoObjeto::TextoEnriquecido;
    auto *pEditor = new VCEditBrowserTexto(pParent, bEnriquecido);
    pEditor->m_bTeclasControl = true;
    pEditor->GetTextEdit()->setFrameShape(QFrame::NoFrame);
    // Copies the pointer to the field instead of capturing celda, which is only a reference to
    // data of the caller and may be gone when the function is called.
    pEditor->SetLimites([pCampo = celda.pCampo](QTextEdit *pTexto) { PonLimitesDeCampo(pTexto, pCampo); });
    QObject::connect(pEditor, &VCEditBrowserTexto::textChanged, pEditor, cambiado);
    return pEditor;
}

static QVariant RecogeTexto(VCCeldaEditada const &, QWidget *pEditor)
{
    QString szTexto;
    static_cast<VCEditBrowserTexto *>(pEditor)->GetTexto(szTexto);
    return szTexto;
}

static void MuestraTexto(VCCeldaEditada const &celda, QWidget *pEditor, QVariant const &valor)
{
    if (RecogeTexto(celda, pEditor) != valor.toString())
        static_cast<VCEditBrowserTexto *>(pEditor)->SetTexto(valor.toString());
}

// --- Numbers -----------------------------------------------------------------------------------------------------------

static void PonFormatoDeColumna(VCCeldaEditada const &celda, VNumberSpinBox *pNumero)
{
    // Must not be null: CreaNumerica calls this only for cells with a column.
    VCMapObjeto const *pColumna = celda.pColumna;
    // An empty calcula can't be called, as std::function would throw. Without it, the decimals
    // that CreaNumerica has taken from the field remain, and prefix and suffix aren't touched.
    if (celda.calcula && TieneFormulaDecimalesColumna(pColumna))
        pNumero->setDecimals(celda.calcula(GetDecimalesColumna(pColumna)).GetValor().toInt32());
    if (celda.calcula && TieneFormulaPrefijoColumna(pColumna))
        pNumero->setPrefix(celda.calcula(GetPrefijoColumna(pColumna)).GetTexto());
    if (celda.calcula && TieneFormulaSufijoColumna(pColumna))
        pNumero->setSuffix(celda.calcula(GetSufijoColumna(pColumna)).GetTexto());
    pNumero->setNumericFormat(int(GetFormatoNumericoCuerpoColumna(pColumna)));
    // An increment of 0 means that the column sets none, so the spin box keeps its own step.
    if (GetValorIncrementoColumna(pColumna) != 0)
        pNumero->setSingleStep(GetValorIncrementoColumna(pColumna));
    pNumero->setButtonSymbols(QAbstractSpinBox::ButtonSymbols(GetTipoBotonesSpinBoxColumna(pColumna)));
}

static QWidget *CreaNumerica(VCCeldaEditada const &celda, QWidget *pParent, Cambiado const &cambiado)
{
    VNumberSpinBox *pNumero;
    QWidget *pEditor = Crea<VNumberSpinBoxBrowser>(celda, pParent, pNumero);
    double dMinimo = 0, dMaximo = 0;
    if (celda.pCampo)
        GetRangosMinimoMaximoCampo(celda.pCampo, dMinimo, dMaximo);
    // The decimals of the field come first, because a formula of the column may replace them: with
    // 2 in the field and 3 from the formula, the editor has 3. In the opposite order the column
    // would lose.
    pNumero->setDecimals(celda.pCampo ? GetDecimalesCampo(celda.pCampo) : 0);
    if (celda.pColumna)
        PonFormatoDeColumna(celda, pNumero);
    // QDoubleSpinBox rounds the limits to its decimals, which are final at this point. A maximum
    // of 99.99 stays as it is with two decimals, but would become 100 with one.
    pNumero->setRange(dMinimo, dMaximo);
    pNumero->setAlignment(Alineacion(celda));
    pNumero->setFrame(false);
    // Connected last, because valueChanged also reports changes made by code: the calls above
    // could otherwise call cambiado before the user has done anything.
    QObject::connect(pNumero, QOverload<double>::of(&QDoubleSpinBox::valueChanged), pEditor, cambiado);
    return pEditor;
}

static void MuestraNumerica(VCCeldaEditada const &, QWidget *pEditor, QVariant const &valor)
{
    auto *pNumero = Interior<VNumberSpinBox>(pEditor);
    // The comparison is exact. In a QDoubleSpinBox with two decimals, a stored 1.239 is held as
    // 1.24, so it is set again on each call, but the value stays 1.24 and no signal follows. An
    // invalid QVariant counts as 0.
    if (pNumero->value() != valor.toDouble())
        pNumero->setValue(valor.toDouble());
}

static QVariant RecogeNumerica(VCCeldaEditada const &, QWidget *pEditor) { return Interior<VNumberSpinBox>(pEditor)->value(); }

// --- Dates and times ---------------------------------------------------------------------------------------------------

template <typename Navegador, typename Editor, typename Senal>
static QWidget *CreaTiempo(VCCeldaEditada const &celda, QWidget *pParent, Cambiado const &cambiado, Senal senal)
{
    // Set by Crea, and may lie inside the returned widget. Alignment, frame and signal belong to
    // this inner editor, while pEditor is the context of the connection.
    Editor *pTiempo;
    QWidget *pEditor = Crea<Navegador>(celda, pParent, pTiempo);
    pTiempo->setAlignment(Alineacion(celda));
    pTiempo->setFrame(false);
    QObject::connect(pTiempo, senal, pEditor, cambiado);
    return pEditor;
}

static QWidget *CreaFecha(VCCeldaEditada const &celda, QWidget *pParent, Cambiado const &cambiado)
{
    QWidget *pEditor = CreaTiempo<VDateEditBrowser, VDateEdit>(celda, pParent, cambiado, &QDateTimeEdit::dateChanged);
    // pEditor may be the browser, so the date editor must be fetched from it again.
    Interior<VDateEdit>(pEditor)->setCalendarPopup(true);
    return pEditor;
}

static QWidget *CreaFechaHora(VCCeldaEditada const &celda, QWidget *pParent, Cambiado const &cambiado)
{
    QWidget *pEditor = CreaTiempo<VDateTimeEditBrowser, VDateTimeEdit>(celda, pParent, cambiado, &QDateTimeEdit::dateTimeChanged);
    Interior<VDateTimeEdit>(pEditor)->setCalendarPopup(true);
    return pEditor;
}

static QWidget *CreaHora(VCCeldaEditada const &celda, QWidget *pParent, Cambiado const &cambiado)
{
    // The signal is the one for the part that is edited. Here a change of the time counts, in
    // CreaFecha one of the date, and in CreaFechaHora one of either.
    return CreaTiempo<VTimeEditBrowser, VTimeEdit>(celda, pParent, cambiado, &QDateTimeEdit::timeChanged);
}

// The setter and getter are template arguments, so each combination becomes a plain function that
// fits the table. Editor is the class through which they are called and can be a base of the
// created widget, as QDateTimeEdit is for VTimeEdit. An invalid QVariant turns into an invalid
// date or time.
template <typename Editor, typename Valor, void (Editor::*pPon)(Valor const &), Valor (Editor::*pDa)() const>
static void MuestraTiempo(VCCeldaEditada const &, QWidget *pEditor, QVariant const &valor)
{
    auto *pTiempo = Interior<Editor>(pEditor);
    if ((pTiempo->*pDa)() != valor.value<Valor>())
        (pTiempo->*pPon)(valor.value<Valor>());
}

// Needs the same Editor, Valor and getter as the matching MuestraTiempo, so that the value read is
// of the type that was shown.
template <typename Editor, typename Valor, Valor (Editor::*pDa)() const>
static QVariant RecogeTiempo(VCCeldaEditada const &, QWidget *pEditor)
{
    return QVariant::fromValue((Interior<Editor>(pEditor)->*pDa)());
}

// --- Combo boxes -------------------------------------------------------------------------------------------------------

static bool EsPunteroMaestro(VCMapObjeto const *pCampo) { return pCampo && GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Maestro; }

static QWidget *CreaComboMaestro(VCCeldaEditada const &celda, QWidget *pParent, Cambiado const &cambiado)
{
    auto *pCombo = new VBoundFieldComboBox(pParent);
    // With a column, the call returns the pointer field and also fills m_idCampo. Without one, the
    // edited field is itself the pointer and m_idCampo keeps its initial value. If no pointer is
    // found, m_idPuntero isn't set.
    if (VCMapObjeto const *pPuntero = celda.pColumna ? GetCampoPunteroContenidoColumna(celda.pColumna, &pCombo->m_idCampo) : celda.pCampo)
        pCombo->m_idPuntero = pPuntero->GetIdentificador();
    pCombo->setFrame(false);
    QObject::connect(pCombo, QOverload<int>::of(&QComboBox::currentIndexChanged), pCombo, cambiado);
    return pCombo;
}

static QWidget *CreaCombo(VCCeldaEditada const &celda, QWidget *pParent, Cambiado const &cambiado)
{
    VCMapObjeto const *pCampo = celda.pCampo;
    // Masters need a combo box of another class, and MuestraCombo and EntregaCombo cast to it
    // after the same test. The test must therefore give the same result for the whole life of the
    // editor.
    if (EsPunteroMaestro(pCampo))
        return CreaComboMaestro(celda, pParent, cambiado);
    auto *pCombo = new VComboBox(pParent);
    if (pCampo && GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Estatica) {
        VCMapObjeto const *pEstatica = GetEstibador()->GetObjeto(EMITipoMapObjeto::TablaEstatica, GetIDTablaEstaticaEnlazada(pCampo));
        // Null if the table isn't found or has no items. The loop then doesn't run and the combo
        // box stays empty.
        VCMapObjeto::Sublista const *pItems = pEstatica ? pEstatica->GetSublista(EMITipoMapObjeto::TablaEstaticaItem) : nullptr;
        for (int i = 0; pItems && i < pItems->size(); i++) {
            auto *pImagen = const_cast<VCImagen *>(GetImagenDibujoTablaEstaticaItem(pItems->at(i)));         // only read
            // The name is what the user sees. The text of the identifier is the data by which
            // MuestraCombo finds the item and which RecogeCombo returns.
            pCombo->addItem(pImagen, pItems->at(i)->GetNombre(), pItems->at(i)->GetIdentificador().GetTexto());
        }
    } else if (pCampo && GetTipoCampo(pCampo) == EMITipoCampo::Booleano) {
        // The data are the numbers 0 and 1, so MuestraCombo converts the value with toInt: true
        // becomes 1 and selects the second item.
        pCombo->addItem(QCoreApplication::translate("QItemDelegate", "No"), 0);
        pCombo->addItem(QCoreApplication::translate("QItemDelegate", "Si"), 1);
    }
    pCombo->setFrame(false);
    // Connected after the items are added, because in Qt the first item added to an empty combo
    // box becomes the current one and emits this signal.
    QObject::connect(pCombo, QOverload<int>::of(&QComboBox::currentIndexChanged), pCombo, cambiado);
    return pCombo;
}

// A master is chosen from the whole record, and valor is ignored. For the others, findData returns
// -1 if no item has the value, and setCurrentIndex(-1) then leaves nothing selected.
static void MuestraCombo(VCCeldaEditada const &celda, QWidget *pEditor, QVariant const &valor)
{
    auto *pCombo = static_cast<VComboBox *>(pEditor);
    if (EsPunteroMaestro(celda.pCampo))
        static_cast<VBoundFieldComboBox *>(pCombo)->SetFicha(celda.pFicha);
    else if (celda.pCampo && GetTipoCampo(celda.pCampo) == EMITipoCampo::Booleano)
        pCombo->setCurrentIndex(pCombo->findData(valor.toInt()));
    else
        pCombo->setCurrentIndex(pCombo->findData(valor.toString()));
}

static QVariant RecogeCombo(VCCeldaEditada const &celda, QWidget *pEditor)
{
    auto *pCombo = static_cast<VComboBox *>(pEditor);
    // For a master this is only the row in the list, not a value for the field; EntregaCombo does
    // the writing. Otherwise, with nothing selected, the data are invalid and there is nothing to
    // write.
    return EsPunteroMaestro(celda.pCampo) ? QVariant(pCombo->currentIndex()) : pCombo->currentData();
}

static bool EntregaCombo(VCCeldaEditada const &celda, QWidget *pEditor)
{
    // Static tables and booleans are left to the caller, which writes the data from RecogeCombo.
    if (!EsPunteroMaestro(celda.pCampo))
        return false;
    auto *pCombo = static_cast<VBoundFieldComboBox *>(pEditor);
    pCombo->GetFicha(celda.pFicha, pCombo->currentIndex());
    return true;
}

// --- Choice of records of other tables ---------------------------------------------------------------------------------

static QWidget *CreaEnlazada(VCCeldaEditada const &celda, QWidget *pParent, Cambiado const &cambiado)
{
    VBoundFieldEdit *pEnlazada;
    QWidget *pEditor = Crea<VBoundFieldEditBrowser>(celda, pParent, pEnlazada);
    // The column takes precedence, and the field serves only for cells without one.
    pEnlazada->Init(celda.pColumna ? celda.pColumna : celda.pCampo, nullptr);
    pEnlazada->setFrame(false);
    QObject::connect(pEnlazada, &VBoundFieldEdit::valueChanged, pEditor, cambiado);
    return pEditor;
}

static void MuestraEnlazada(VCCeldaEditada const &celda, QWidget *pEditor, QVariant const &)
{
    auto *pEnlazada = Interior<VBoundFieldEdit>(pEditor);
    // SetFicha would replace the unfinished text by that of the record.
    if (pEnlazada->EstaTecleando())
        return;
    // Passes on the whole record, because the choice may depend on other fields, too. If the text
    // stays the same, restores cursor and selection.
    auto *pLinea = pEnlazada->findChild<QLineEdit *>();
    const QString szAntes = pLinea->text();
    // Must be read before SetFicha, which may change all of it. selectionStart is -1 if nothing is
    // selected.
    const int nSeleccion = pLinea->selectionStart(), nLargo = pLinea->selectedText().size(), nCursor = pLinea->cursorPosition();
    pEnlazada->SetFicha(celda.pFicha);
    if (pLinea->text() == szAntes) {
        // The cursor goes first, because setCursorPosition removes a selection. If the two letters
        // after the first one were selected, nSeleccion is 1 and nLargo is 2, and setSelection(1,
        // 2) selects them again.
        pLinea->setCursorPosition(nCursor);
        if (nSeleccion >= 0)
            pLinea->setSelection(nSeleccion, nLargo);
    }
}

static QVariant RecogeEnlazada(VCCeldaEditada const &, QWidget *pEditor)
{
    // Starts invalid, which tells the caller that there is nothing to write, unless
    // GetDatoCampoFicha fills it.
    QVariant valor;
    Interior<VBoundFieldEdit>(pEditor)->GetDatoCampoFicha(valor);
    return valor;
}

static bool EntregaEnlazada(VCCeldaEditada const &celda, QWidget *pEditor)
{
    // For a static table the caller writes the value from RecogeEnlazada. In all other cases, also
    // without a field, the edited record is handed to the editor and the caller writes nothing.
    if (celda.pCampo && GetTipoCampoPuntero(celda.pCampo) == EMITipoCampoPuntero::Estatica)
        return false;
    Interior<VBoundFieldEdit>(pEditor)->GetFichaMaestro(celda.pFicha);
    return true;
}

// Doesn't call Init yet, because the record may still be null before the edit begins.
// MuestraCeldaCazadora does so as soon as there is one.
static QWidget *CreaCeldaCazadora(VCCeldaEditada const &celda, QWidget *pParent, Cambiado const &cambiado)
{
    VDataCatcherEdit *pCazador;
    QWidget *pEditor = Crea<VDataCatcherEditBrowser>(celda, pParent, pCazador);
    pCazador->setFrame(false);
    QObject::connect(pCazador, &VDataCatcherEdit::valueChanged, pEditor, cambiado);
    return pEditor;
}

static void MuestraCeldaCazadora(VCCeldaEditada const &celda, QWidget *pEditor, QVariant const &)
{
    auto *pCazador = Interior<VDataCatcherEdit>(pEditor);
    if (!celda.pFicha || !celda.pColumna || pCazador->EstaTecleando())
        return;
    // Init runs only while the editor has no record, so later refreshes keep what was caught. The
    // initial content, in contrast, is passed on at each refresh if the column has a formula for
    // it.
    if (!pCazador->GetFicha())
        pCazador->Init(celda.pColumna, celda.pFicha);
    if (TieneFormulaContenidoInicialColumna(celda.pColumna))
        pCazador->SetFichaInicial(GetContenidoInicialColumna(celda.pColumna), celda.pFicha);
}

static QVariant RecogeCeldaCazadora(VCCeldaEditada const &celda, QWidget *pEditor)
{
    QVariant valor;
    VCClientFicha *pCazada = Interior<VDataCatcherEdit>(pEditor)->GetFicha();
    // The calculator of the caught record evaluates the formula, so its fields refer to that
    // record and not to the edited one. Without a caught record or a formula, valor stays invalid
    // and nothing is written.
    if (pCazada && TieneFormulaResultTablaApuntadaColumna(celda.pColumna))
        pCazada->m_pCalculador->Calcular(GetFormulaResultTablaApuntadaColumna(celda.pColumna)).GetVariant(valor);
    return valor;
}

// Interior<QWidget> accepts any kind of editor, and the qobject_cast then checks the class. A null
// pEditor gives null.
VCEdicionBuscadora *GetEdicionBuscadora(QWidget *pEditor) { return qobject_cast<VCEdicionBuscadora *>(Interior<QWidget>(pEditor)); }
VBoundFieldEdit *GetEdicionEnlazada(QWidget *pEditor) { return qobject_cast<VBoundFieldEdit *>(GetEdicionBuscadora(pEditor)); }

// --- Pictures ----------------------------------------------------------------------------------------------------------

static QWidget *CreaImagen(VCCeldaEditada const &, QWidget *pParent, Cambiado const &cambiado)
{
    constexpr int EscaladoProporcional = 2;
    auto *pImagen = new VImageEdit(pParent, false, Qt::AlignRight);
    // With this policy, Qt builds the context menu from the widget's own actions.
    pImagen->GetImageWidget()->setContextMenuPolicy(Qt::ActionsContextMenu);
    pImagen->setViewMode(EscaladoProporcional);
    QObject::connect(pImagen, &VImageEdit::imageChanged, pImagen, cambiado);
    return pImagen;
}

static void MuestraImagen(VCCeldaEditada const &, QWidget *pEditor, QVariant const &valor)
{
    // Sets the picture at each call, without comparing it first. A value without a picture gives a
    // null QImage.
    static_cast<VImageEdit *>(pEditor)->SetImage(valor.value<QImage>());
}

static QVariant RecogeImagen(VCCeldaEditada const &, QWidget *pEditor) { return static_cast<VImageEdit *>(pEditor)->GetImage(); }

// -----------------------------------------------------------------------------------------------------------------------

using E = EMITipoEditorColumna;
// Entries with four members leave pEntrega null, so the caller writes what pRecoge returns. The
// functions of an entry belong together: they cast the widget to the class that its pCrea has
// created. Without an entry here, a kind of editor isn't available.
static const VCEditorCelda aEditores[] = {
    {E::EdicionAlfabetica, CreaAlfabetica, MuestraLinea, RecogeLinea},
    {E::TextEditBrowser, CreaTexto, MuestraTexto, RecogeTexto},
    {E::EdicionNumerica, CreaNumerica, MuestraNumerica, RecogeNumerica},
    {E::BoundFieldEdit, CreaEnlazada, MuestraEnlazada, RecogeEnlazada, EntregaEnlazada},
    {E::EdicionFechaHora, CreaFechaHora, MuestraTiempo<VDateTimeEdit, QDateTime, &VDateTimeEdit::setDateTime, &VDateTimeEdit::dateTime>,
     RecogeTiempo<VDateTimeEdit, QDateTime, &VDateTimeEdit::dateTime>},
    {E::EdicionFecha, CreaFecha, MuestraTiempo<VDateTimeEdit, QDate, &VDateTimeEdit::setDate, &VDateTimeEdit::date>,
     RecogeTiempo<VDateTimeEdit, QDate, &VDateTimeEdit::date>},
    {E::EdicionHora, CreaHora, MuestraTiempo<QDateTimeEdit, QTime, &QDateTimeEdit::setTime, &QDateTimeEdit::time>,
     RecogeTiempo<QDateTimeEdit, QTime, &QDateTimeEdit::time>},
    {E::ComboBox, CreaCombo, MuestraCombo, RecogeCombo, EntregaCombo},
    {E::ImageEdit, CreaImagen, MuestraImagen, RecogeImagen},
    {E::EdicionFormula, CreaFormula, MuestraFormula, RecogeFormula},
    {E::EdicionSendaDeFichero, CreaSenda<false>, MuestraLinea, RecogeLinea},
    {E::EdicionSendaDeDirectorio, CreaSenda<true>, MuestraLinea, RecogeLinea},
    {E::DataCatcherEdit, CreaCeldaCazadora, MuestraCeldaCazadora, RecogeCeldaCazadora},
};

// The result points into the static table, so it stays valid and must not be deleted.
VCEditorCelda const *GetEditorCelda(EMITipoEditorColumna eTipo)
{
    for (VCEditorCelda const &editor : aEditores) {
        if (editor.eTipo == eTipo)
            return &editor;
    }
    return nullptr;
}
