/*
 * Lets the user edit texts of the record: single lines, paths, formulas and text boxes. A change
 * signal leads to Cambiado(), pRecoge writes the text into the record, and pMuestra shows the
 * record's text again. The record may keep a different text than the one typed, so for lines and
 * text boxes pRecoge notes the record's version in a property of the editor. pMuestra compares
 * that note with the present text, to decide whether the user's typing may stay.
 */
#include "catalogue/dictionary/campo.h"
#include "controls/models/limitesdecampo.h"
#include "forms/vcpvcontrolformulario.h"
#include "properties/formula/vformulaeditbrowser.h"
#include "shell/editors/vctextedit.h"
#include "shell/browsers/vfilepatheditbrowser.h"
#include "shell/browsers/vlineeditbrowser.h"
#include "shell/editors/vtextedit.h"
#include "tipocontrolformulario.h"
#include <QTextDocument>

using F = VCPVControlFormulario;

// --- Single-line texts -------------------------------------------------------------------------------------------------

template <typename Editor> static void PonLecturaDeVariable(VCControlVivo const &c, Editor *pEditor)
{
    // Just local and global variables get a reading function. It asks for the variable's value
    // when the text is read, not now, so ContenidoDeLinea() gets the present value along with the
    // text.
    const int nContenido = GetFormulaContenidoControl(c.pControl).GetClase();
    if (nContenido == VCFormula::eVariableLocal || nContenido == VCFormula::eVariableGlobal)
        pEditor->SetLectura([c](QString const &szTexto) { return ContenidoDeLinea(c.Valor(), szTexto); });
}

static QWidget *CreaLinea(VCControlVivo const &c)
{
    if (c.formulario.isControlCampoPunteroMaestro(c.pControl))
        return Enlazado::Crea(c);
    QWidget *pWidget;
    VLineEdit *pLinea = c.Viste(CreaEditor<VLineEdit, VLineEditBrowser>(c, pWidget));
    PonLimitesDeCampo(pLinea, c.formulario.GetMapCampoControl(c.pControl));
    PonLecturaDeVariable(c, pLinea);
    pLinea->setReadOnly(c.EsSoloLectura());
    // textEdited() reports typing but not setText(), so MuestraLinea() and LimpiaLinea() don't
    // count as edits here.
    QObject::connect(pLinea, &QLineEdit::textEdited, c.formulario.GetConexiones(), [c, pLinea] { c.Cambiado(F::eRetardable, pLinea); });
    return pWidget;
}

static constexpr char pszRecogido[] = "recogido";       // property: the record's version of the text that is shown

// Returns true if the field keeps the typed text. While the user types, the text may contain a final blank or small letters
// that the record doesn't keep, or be invalid.
template <typename Editor> static bool SigueTecleado(Editor const *pEditor, QString const &szTexto)
{
    // Suppose the user types "abc " and the record keeps "ABC". The property is then "ABC", equal
    // to szTexto, and the typed text stays while the field has the focus. Once the focus is gone,
    // "ABC" is shown, unless the text can't be understood: then it stays for correction. If
    // something else changes the record to "XY", the property no longer matches and "XY" replaces
    // the typing.
    return pEditor->HaTecleado() && (pEditor->hasFocus() || !pEditor->SeEntiende()) && pEditor->property(pszRecogido) == szTexto;
}

static void MuestraLinea(VCControlVivo const &c)
{
    if (Enlazado::Es(c.pWidget)) {
        Enlazado::Muestra(c);
        return;
    }
    auto *pLinea = GetEditor<VLineEdit>(c.pWidget);
    const QString szTexto = c.Texto();
    if (pLinea->text() != szTexto && !SigueTecleado(pLinea, szTexto))
        pLinea->setText(szTexto);
}

static void LimpiaLinea(QWidget *p)
{
    if (Enlazado::Es(p))
        Enlazado::Limpia(p);
    else
        GetEditor<VLineEdit>(p)->clear();
}

static QVariant ContenidoLinea(QWidget *p) { return Enlazado::Es(p) ? Enlazado::Contenido(p) : GetEditor<VLineEdit>(p)->text(); }

static void RecogeLinea(VCControlVivo const &c)
{
    if (Enlazado::Es(c.pWidget)) {
        Enlazado::Recoge(c);
        return;
    }
    auto *pLinea = GetEditor<VLineEdit>(c.pWidget);
    // GetContenido() rather than text(), so that a reading function set by PonLecturaDeVariable()
    // is applied.
    c.Escribe(pLinea->GetContenido());
    // Must follow Escribe(), as c.Texto() now returns what the record made of the text. Noted
    // earlier, it would be the old text, and the next MuestraLinea() would overwrite what the user
    // is typing.
    pLinea->setProperty(pszRecogido, c.Texto());
}

static void SoloLecturaLinea(QWidget *p, bool bSoloLectura)
{
    if (Enlazado::Es(p))
        Enlazado::SoloLectura(p, bSoloLectura);
    else
        PonSoloLectura<VLineEdit, VLineEditBrowser>(p, bSoloLectura);
}

// Uses textChanged(), as the dialog of the field's button changes the text, too.
static void SigueLineaConDialogo(VCControlVivo const &c, VLineEdit *pLinea)
{
    pLinea->installEventFilter(&c.formulario);
    QObject::connect(pLinea, &QLineEdit::textChanged, c.formulario.GetConexiones(), [c, pLinea] { c.Cambiado(F::eRetardable, pLinea); });
}

// Serves two kinds of control: bCarpeta is true for the one that edits a folder and false for the
// one that edits a file.
template <bool bCarpeta> static QWidget *CreaSenda(VCControlVivo const &c)
{
    auto *pBrowser = new VFilePathEditBrowser(&c.formulario, false, bCarpeta);
    PonLimitesDeCampo(pBrowser->GetEditor(), c.formulario.GetMapCampoControl(c.pControl), true);
    SigueLineaConDialogo(c, pBrowser->GetEditor());
    return pBrowser;
}

const VCTipoControlFormulario _formEdicionAlfabetica {CreaLinea, MuestraLinea, LimpiaLinea, ContenidoLinea, RecogeLinea, SoloLecturaLinea, Enlazado::Termina};
const VCTipoControlFormulario _formEdicionSendaDeFichero {CreaSenda<false>, MuestraLinea, LimpiaLinea, ContenidoLinea, RecogeLinea, SoloLecturaLinea};
const VCTipoControlFormulario _formEdicionSendaDeDirectorio {CreaSenda<true>, MuestraLinea, LimpiaLinea, ContenidoLinea, RecogeLinea, SoloLecturaLinea};

// --- Formulas ----------------------------------------------------------------------------------------------------------

static VFormulaEditBrowser *EditorDeFormula(QWidget *p) { return static_cast<VFormulaEditBrowser *>(p); }

static QWidget *CreaEdicionFormula(VCControlVivo const &c)
{
    auto *pBrowser = new VFormulaEditBrowser(&c.formulario);
    VCMapObjeto const *pCampo = c.formulario.GetMapCampoControl(c.pControl);
    // Without a field the browser stays unconnected, and typing in it isn't reported to the form.
    if (!pCampo)
        return pBrowser;
    // If the field is linked to a table, that table is also the object of the formula. Otherwise
    // the object is the field itself and m_pMapTabla is null.
    pBrowser->m_pMapTabla = GetMapTablaEnlazada(pCampo);
    pBrowser->m_pMapObjeto = pBrowser->m_pMapTabla ? pBrowser->m_pMapTabla : pCampo;
    SigueLineaConDialogo(c, pBrowser->GetEditor());
    return pBrowser;
}

static void MuestraEdicionFormula(VCControlVivo const &c)
{
    const QString szFormula = c.Texto();
    if (EditorDeFormula(c.pWidget)->getFormula() != szFormula)
        EditorDeFormula(c.pWidget)->setFormula(szFormula);
}

static void RecogeEdicionFormula(VCControlVivo const &c) { c.Escribe(EditorDeFormula(c.pWidget)->getFormula()); }

// Clearing and noting the content are shared with the single-line texts, since GetEditor() finds
// the line edit inside the browser. Showing and reading differ, because they go through
// setFormula() and getFormula().
const VCTipoControlFormulario _formEdicionFormula {CreaEdicionFormula, MuestraEdicionFormula, LimpiaLinea, ContenidoLinea,
                                                   RecogeEdicionFormula, SoloLecturaLinea};

// --- Text boxes --------------------------------------------------------------------------------------------------------

static VTextEdit *Caja(QWidget *p) { return static_cast<VTextEdit *>(p); }
static QTextDocument *Documento(QWidget *p) { return Caja(p)->GetTextEdit()->document(); }

static QWidget *CreaCaja(VCControlVivo const &c)
{
    auto *pCaja = c.Viste(Caja(VCMapFormularioControles().CreaControl(&c.formulario, c.pControl, false)));
    VCTextEdit *pTexto = pCaja->GetTextEdit();
    // The Tab key moves on to the next control instead of inserting a tab into the text.
    pTexto->setTabChangesFocus(true);
    PonLimitesDeCampo(pTexto, c.formulario.GetMapCampoControl(c.pControl));
    if (!pCaja->AceptaTextoEnriquecido())
        PonLecturaDeVariable(c, pTexto);
    pCaja->SetReadOnly(c.EsSoloLectura());
    pTexto->installEventFilter(&c.formulario);
    QObject::connect(pCaja, &VTextEdit::textChanged, c.formulario.GetConexiones(), [c, pTexto] { c.Cambiado(F::eRetardable, pTexto); });
    return pCaja;
}

static void MuestraCaja(VCControlVivo const &c)
{
    // If another control was edited, a text field of the record is still the same. Setting
    // its text again would disturb the user.
    if (c.bParcial && c.formulario.EsCampoDeLaTablaDelFormulario(c.pControl))
        return;
    // Rich text reads back differently than it was set. So szTexto is compared with the text that was set last.
    const QString szTexto = c.Texto();
    // The pair matches the noted one if the record's text is the same and the document wasn't
    // changed since. Either difference leads on to the comparison of the texts.
    const QVariantList dado {szTexto, Documento(c.pWidget)->revision()};
    VCTextEdit const *pTexto = Caja(c.pWidget)->GetTextEdit();
    const bool bLlano = pTexto->TieneLectura() || !Caja(c.pWidget)->AceptaTextoEnriquecido();
    if (c.pWidget->property("textoDado") == dado || (bLlano && SigueTecleado(pTexto, szTexto)))
        return;
    if (Caja(c.pWidget)->GetText() != szTexto)
        Caja(c.pWidget)->SetText(szTexto);
    // The revision is read again, as SetText() changes it. If it rises from 4 to 7, the pair has
    // to contain 7; with 4, the next call would take the form's own change for an edit.
    c.pWidget->setProperty("textoDado", QVariantList {szTexto, Documento(c.pWidget)->revision()});
}

static void LimpiaCaja(QWidget *p) { Caja(p)->SetText(QString()); }
// A number that changes with the document is enough to notice an edit, and saves building the
// whole text. Qt maintains the revision while undo is enabled, so undo must stay on.
static QVariant ContenidoCaja(QWidget *p) { return Documento(p)->revision(); }
static void RecogeCaja(VCControlVivo const &c)
{
    VCTextEdit *pTexto = Caja(c.pWidget)->GetTextEdit();
    // With a reading function the typed text is converted for the variable. Otherwise the box's
    // own text is written, which may be rich text.
    c.Escribe(pTexto->TieneLectura() ? pTexto->GetContenido() : Caja(c.pWidget)->GetText());
    pTexto->setProperty(pszRecogido, c.Texto());
}
static void SoloLecturaCaja(QWidget *p, bool bSoloLectura) { Caja(p)->SetReadOnly(bSoloLectura); }

const VCTipoControlFormulario _formCajaDeTexto {CreaCaja, MuestraCaja, LimpiaCaja, ContenidoCaja, RecogeCaja, SoloLecturaCaja};
const VCTipoControlFormulario _formCajaDeTextoEnriquecido {CreaCaja, MuestraCaja, LimpiaCaja, ContenidoCaja, RecogeCaja, SoloLecturaCaja};
