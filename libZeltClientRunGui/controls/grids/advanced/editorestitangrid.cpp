/*
 * Chooses the cell editor for each column of a Titan grid. InitEditorColumna() looks at what the
 * column shows, which can be a data view, a field of the grid's own table, a static item or a
 * field of a master, and passes it to the function for that case. Those either set one of
 * GridKit's built-in editors, with the limits of the field, or install a delegate. The result is a
 * separate matter from the editor: a column can get one and still return false.
 */
#include "editorestitangrid.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/grids/titancol.h"
#include "controls/models/limitesdecampo.h"
#include "formula/vcformula.h"
#include "gridkit/gridcolumnbase.h"
#include "model/values/vcfont.h"
#include "shell/editors/vdateedit.h"
#include "vcpvcontroltitangrid.h"
#include "vctitangriddelegate.h"
#include "vctitangridmodel.h"
#include <QLineEdit>
#include <QPlainTextEdit>

using GridKit::GridColumnBase;
using EditorTitan = EMIEditorTitalCol;

constexpr int TotalesSinSumas = GridKit::Minimum | GridKit::Maximum | GridKit::Count;

int ConvertirEditorKorlanToGridKit(EditorTitan eEditor)
{
    // GridKit's types follow the same order, one lower. A value of 5 becomes 4, for example, and
    // results above DelegateEditor are cut to it, because those editors are delegates. Values
    // outside the range from Auto to Slider give the automatic editor. New enumerators must keep
    // both orders in step.
    return eEditor < EditorTitan::Auto || eEditor > EditorTitan::Slider
        ? GridKit::AutoEditor : qMin<int>(int(eEditor) - 1, GridKit::DelegateEditor);
}

static QWidget *CreaEditorDeFecha(int nTipo, QWidget *pParent)
{
    // Only DateEditor gets a pure date field. Every other type that arrives here can also hold a
    // time.
    VDateTimeEdit *pEditor = nTipo == GridKit::DateEditor ? new VDateEdit(QDate(), pParent) : new VDateTimeEdit(pParent);
    pEditor->setCalendarPopup(true);
    return pEditor;
}

void PonEditoresDeFecha() { GridKit::setDateEditorMaker(CreaEditorDeFecha); }

static bool PonDelegado(GridColumnBase *pColumna, QAbstractItemDelegate *pDelegado, int nTotales = GridKit::AllSummaries)
{
    // The type must be set before the repository is fetched, because the cast below expects the
    // adapter that belongs to delegate editors.
    pColumna->setEditorType(GridKit::DelegateEditor);
    static_cast<GridKit::GridDelegateAdapterEditorRepository *>(pColumna->editorRepository())->setDelegate(pDelegado);
    pColumna->dataBinding()->setSupportedSummaryTypes(nTotales);
    // The constant result lets callers set the delegate and report success in one return
    // statement.
    return true;
}

static VCEscalaTitanCol EscalaDeCampo(GridColumnBase const *pColumna, QFont const &fuente, VCMapObjeto const *pCampo)
{
    return {pColumna->textAlignment(), fuente, GetMinimoCampo(pCampo), GetMaximoCampo(pCampo)};
}

static int TipoEditorDeCampo(VCMapObjeto const *pCampo)
{
    using T = EMITipoCampo;
    switch (GetTipoCampo(pCampo)) {
    case T::Booleano: return GridKit::CheckBoxEditor;
    case T::Fecha:
    case T::FormulaFecha: return GridKit::DateEditor;
    case T::Tiempo:
    case T::FormulaTiempo: return GridKit::DateTimeEditor;
    case T::Hora: return GridKit::TimeEditor;
    // An object field is told apart by its object type in the second switch.
    case T::Objeto: break;
    // Numeric fields end up here as AutoEditor, but InitDefaultEditorColumnaParaCampo() handles
    // them before it asks for a type.
    default: return EsCampoAlfabetico(GetTipoCampo(pCampo)) ? GridKit::StringEditor : GridKit::AutoEditor;
    }
    switch (GetTipoCampoObjeto(pCampo)) {
    case EMITipoCampoObjeto::Dibujo: return GridKit::PictureEditor;
    case EMITipoCampoObjeto::Texto:
    case EMITipoCampoObjeto::TextoEnriquecido: return GridKit::MemoEditor;
    default: return GridKit::AutoEditor;
    }
}

static void PonEditorDeCampo(GridColumnBase *pColumna, int nTipo, VCMapObjeto const *pCampo)
{
    pColumna->setEditorType(nTipo);
    // The function runs later, each time GridKit prepares an editor, and holds just the pointer to
    // the field. The map object must therefore live as long as the column uses it.
    pColumna->editorRepository()->setEditorPreparer([pCampo](QWidget *pEditor) {
        // Limits are set on single-line and multi-line text editors. Any other widget is left as
        // it is.
        if (auto *pLinea = qobject_cast<QLineEdit *>(pEditor))
            PonLimitesDeCampo(pLinea, pCampo);
        else if (auto *pCaja = qobject_cast<QPlainTextEdit *>(pEditor))
            PonLimitesDeCampo(pCaja, pCampo);
    });
}

void InitDefaultEditorColumnaParaCampo(GridColumnBase *pColumna, QFont const &fuente, VCMapObjeto const *pCampo)
{
    if (GetTipoCampo(pCampo) == EMITipoCampo::Numerico || GetTipoCampo(pCampo) == EMITipoCampo::FormulaNumerica) {
        VCEscalaTitanCol escala = EscalaDeCampo(pColumna, fuente, pCampo);
        GetRangosMinimoMaximoCampo(pCampo, escala.dMinimo, escala.dMaximo);  // a field without limits: all values that it can store
        PonDelegado(pColumna, new VCTitanGridDelegateDoubleSpinBox(escala, GetDecimalesCampo(pCampo)));
        return;
    }
    PonEditorDeCampo(pColumna, TipoEditorDeCampo(pCampo), pCampo);
    // Text can't be added up, so such columns offer minimum, maximum and count but no sum.
    if (EsCampoAlfabetico(GetTipoCampo(pCampo)))
        pColumna->dataBinding()->setSupportedSummaryTypes(TotalesSinSumas);
}

// Sets the editor of a column that shows a field of the grid's own table.
static bool InitEditorColumna_Campo(GridColumnBase *pColumna, VCMapObjeto const *pMapColumna, VCMapObjeto const *pCampo)
{
    const EditorTitan eEditor = GetEditorTitanCol(pMapColumna);
    VCEscalaTitanCol escala = EscalaDeCampo(pColumna, GetFuenteCuerpoTitanCol(pMapColumna).getFont(), pCampo);
    switch (eEditor) {
    case EditorTitan::Ninguno:
    case EditorTitan::Auto:
        // Ninguno and Auto set the same editor and differ only in the result, which is false for
        // Ninguno.
        InitDefaultEditorColumnaParaCampo(pColumna, escala.fuente, pCampo);
        return eEditor == EditorTitan::Auto;
    case EditorTitan::Manometro:
        // Two zeros mean that the column defines no range, and the limits of the field stay. With
        // 0 and 100 the gauge runs from 0 to 100, whatever the field allows.
        if (GetMinimoTitanCol(pMapColumna) != 0 || GetMaximoTitanCol(pMapColumna) != 0)
            escala = {escala.alineacion, escala.fuente, GetMinimoTitanCol(pMapColumna), GetMaximoTitanCol(pMapColumna)};
        return PonDelegado(pColumna, new VCTitanGridDelegateManometro(escala, GetValorNominalTitanCol(pMapColumna),
                                                                      GetValorCriticoTitanCol(pMapColumna)));
    // A clock shows a time, for which a sum makes no sense, so the summaries are restricted as for
    // text.
    case EditorTitan::Reloj: return PonDelegado(pColumna, new VCTitanGridDelegateReloj(escala), TotalesSinSumas);
    case EditorTitan::BarraDeProgreso: return PonDelegado(pColumna, new VCTitanGridDelegateBarraProgreso(escala));
    case EditorTitan::Slider: return PonDelegado(pColumna, new VCTitanGridDelegateSlider(escala));
    default:
        // The chosen editor is used as it is unless a text editor was picked for a field that
        // holds a value. In that case a Boolean gets a yes/no delegate, and other values get the
        // default editor of their type.
        if (!EsCampoDeValor(pCampo) || (eEditor != EditorTitan::String && eEditor != EditorTitan::Memo))
            PonEditorDeCampo(pColumna, ConvertirEditorKorlanToGridKit(eEditor), pCampo);
        else if (GetTipoCampo(pCampo) == EMITipoCampo::Booleano)
            PonDelegado(pColumna, new VCTitanGridDelegateSiNo(pCampo));
        else
            InitDefaultEditorColumnaParaCampo(pColumna, escala.fuente, pCampo);        // a text editor could misread the value
        return true;
    }
}

// Sets the editor of a column that shows the name or the icon of a static item.
static bool InitEditorColumna_Estatica(GridColumnBase *pColumna, VCMapObjeto const *pMapColumna, bool bIcono, VCPVControlTitanGrid *pControl)
{
    const EditorTitan eEditor = GetEditorTitanCol(pMapColumna);
    if (bIcono) {
        // An icon column accepts any setting: a combo box with pictures if that was chosen, and
        // the plain picture editor otherwise.
        pColumna->setEditorType(eEditor == EditorTitan::ComboBoxPicture ? GridKit::PictureComboBoxEditor : GridKit::PictureEditor);
        return true;
    }
    if (eEditor == EditorTitan::Auto || eEditor == EditorTitan::String)
        return PonDelegado(pColumna, new VCTitanGridDelegateEditMaestro(pMapColumna, pControl));
    // The delegate is created only if the combo box was chosen. Any other setting installs nothing
    // and returns false.
    return eEditor == EditorTitan::ComboBox && PonDelegado(pColumna, new VCTitanGridDelegateComboBoxMaestroEstatica(pMapColumna, pControl));
}

bool InitEditorColumna(GridColumnBase *pColumna, VCPVControlTitanGrid *pControl)
{
    VCTitanGridModel const *pModelo = pControl->GetModelo();
    VCMapObjeto const *pMapColumna = pModelo->GetColumna(pColumna->index());
    VCCampoLista const &campo = pModelo->GetCampoColumna(pColumna->index());
    const EditorTitan eEditor = GetEditorTitanCol(pMapColumna);
    // Tested before the field, because a data view needs no valid field in its column.
    if (eEditor == EditorTitan::VistaDeDatos)
        return PonDelegado(pColumna, new VCTitanGridDelegateVistaDatos(pMapColumna, pControl));
    if (!campo.EsValido())
        return false;
    // A formula that is just a field means the grid's own table. The cases below deal with values
    // that come from elsewhere.
    if (GetContenidoCuerpoTitanCol(pMapColumna).GetClase() == VCFormula::eCampo)
        return InitEditorColumna_Campo(pColumna, pMapColumna, campo.GetCampo());
    if (campo.GetEstatica())
        return InitEditorColumna_Estatica(pColumna, pMapColumna, campo.EsDibujo(), pControl);

    const bool bDeMaestro = pModelo->GetCampoEditado(pColumna->index());     // true: a field of a direct master
    // Master fields that aren't text, and values that can't be traced to a direct master, get the
    // default editor for their type. The result is true only for the former.
    if (!bDeMaestro || !EsCampoAlfabetico(GetTipoCampo(campo.GetCampo()))) {
        InitDefaultEditorColumnaParaCampo(pColumna, GetFuenteCuerpoTitanCol(pMapColumna).getFont(), campo.GetCampo());
        return bDeMaestro;
    }
    // A text field of a direct master takes an edit line or a combo box that works on the master.
    // Other settings install no editor and return false.
    if (eEditor == EditorTitan::Auto)
        return PonDelegado(pColumna, new VCTitanGridDelegateEditMaestro(pMapColumna, pControl));
    return eEditor == EditorTitan::ComboBox && PonDelegado(pColumna, new VCTitanGridDelegateComboBoxMaestro(pMapColumna, pControl));
}
