/*
 * Supplies the cells, row and column headers and footer totals of a grid from the records of a
 * list. Init takes the list; PostInit then turns the columns of the map object into VCColumna
 * entries, with formulas and field places worked out once, and registers the totals with the list
 * under the column number that pieData uses later. For painting, data() gets the record and
 * GetData chooses between a field and a formula; numbers end in FormateaDatoParaColumna. Edits go
 * to the record being edited, and sort() submits that one before it reorders the list.
 */
#include "vcrejillamodel.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/grids/columna.h"
#include "catalogue/forms/condicionestilo.h"
#include "catalogue/genericos.h"
#include "catalogue/reglas.h"
#include "catalogue/grids/rejilla.h"
#include "catalogue/dictionary/tabla.h"
#include "controls/models/editorescelda.h"
#include "formula/vcformula.h"
#include "model/values/vccolor.h"
#include "model/values/vcdato.h"
#include "model/values/vcfont.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "processes/vcthreadlectorclientlista.h"
#include "records/vctabladir.h"
#include "protocol/llamadaremota.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "shell/vcgestorrecursos.h"
#include "shell/windows/vcmainwindow.h"
#include "tinta.h"
#include "vcpvcontrolrejilla.h"
#include <QAbstractItemView>
#include <QScopedValueRollback>

// --- Columns -----------------------------------------------------------------------------------------------------------

VCRejillaModel::VCColumna::VCColumna(VCMapObjeto *pColumna, VCMapObjeto const *pTabla)
    : pColumna(pColumna)
    , contenido(GetContenidoCuerpoColumna(pColumna), pTabla)
    , icono(GetCampoIconoCuerpoColumna(pColumna), pTabla)
{
    QList<VCMapObjeto *> campos;
    GetCampoDescompuestoFormula(*contenido.pFormula, pTabla, campos);
    const auto numero = [pTabla](VCIdentificadorPrimario const &id) { return pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, id); };
    // value(0) gives null for an empty list, so a content without fields ends up with place -1
    // below.
    pCampoEdicion = campos.value(0);
    nCampoEdicion = pCampoEdicion ? numero(pCampoEdicion->GetIdentificador()) : -1;
    constexpr int CampoModificable = 51;
    // The column must allow editing and there must also be an editor for its type. Without the
    // second test, a cell could be offered for editing with no widget to open.
    bEditable = EsEditableCuerpoColumna(pColumna) && GetEditorCelda(CalculaTipoEditorCuerpoColumna(pColumna));
    // The field written may differ from the one shown. If the content is at place 3 and the column
    // names the field at place 7, the editor opens with the value of 3 and setData writes to 7. If
    // the column names none, both places are the same.
    nCampoModificable = pColumna->IsEnablePropiedad(CampoModificable) ? numero(GetIDCampoModificableColumna(pColumna)) : nCampoEdicion;
}

// Null without a list too, so callers need no test of m_pLista of their own. With 4 columns, 0 to
// 3 are found, and -1 and 4 give null. The pointer is into m_columnas: don't keep it beyond the
// next Init.
VCRejillaModel::VCColumna const *VCRejillaModel::Columna(int nColumna) const
{
    return m_pLista && nColumna >= 0 && size_t(nColumna) < m_columnas.size() ? &m_columnas[size_t(nColumna)] : nullptr;
}

VCMapObjeto *VCRejillaModel::GetColumna(int nColumna) const
{
    VCColumna const *p = Columna(nColumna);
    return p ? p->pColumna : nullptr;
}

VCMapObjeto const *VCRejillaModel::GetCampoEdicion(int nColumna) const
{
    VCColumna const *p = Columna(nColumna);
    return p ? p->pCampoEdicion : nullptr;
}

// Like the result of Columna, the pointer lasts until the next Init.
VCCampoLista const *VCRejillaModel::GetCampoContenido(int nColumna) const
{
    VCColumna const *p = Columna(nColumna);
    return p && p->contenido.campo.EsValido() ? &p->contenido.campo : nullptr;
}

EMITipoEditorColumna VCRejillaModel::GetTipoEditor(int nColumna) const
{
    VCMapObjeto const *pColumna = GetColumna(nColumna);
    return pColumna ? CalculaTipoEditorCuerpoColumna(pColumna) : EMITipoEditorColumna::Ninguno;
}

int VCRejillaModel::dataType(int nColumna) const
{
    VCMapObjeto const *pColumna = GetColumna(nColumna);
    if (!pColumna)
        return VCPVControlRejilla::TypeNone;
    using E = EMITipoEditorColumna;
    // Goes by the default editor type, whereas GetTipoEditor reports the one in use, so the two
    // can disagree about a column.
    switch (CalculaTipoEditorDefaultCuerpoColumna(pColumna)) {
    case E::EdicionNumerica: return VCPVControlRejilla::TypeNumber;
    case E::EdicionFechaHora: return VCPVControlRejilla::TypeDateTime;
    case E::EdicionFecha: return VCPVControlRejilla::TypeDate;
    case E::EdicionHora: return VCPVControlRejilla::TypeTime;
    case E::ImageEdit: return VCPVControlRejilla::TypeImage;
    default: return VCPVControlRejilla::TypeString;
    }
}

// Asks flags() and not bEditable, because a column can have a condition that allows editing in
// some records and not in others.
int VCRejillaModel::GetFirstEditableCol(int nFila, QList<int> const &saltadas) const
{
    for (int i = 0; i < columnCount(); i++) {
        if (!saltadas.contains(i) && (flags(index(nFila, i)) & Qt::ItemIsEditable))
            return i;
    }
    return -1;
}

// --- Set-up ------------------------------------------------------------------------------------------------------------

VCRejillaModel::VCRejillaModel(QObject *pParent)
    : VCModeloDeCeldas(pParent)
{
}

VCRejillaModel::~VCRejillaModel() = default;

bool VCRejillaModel::Init(VCMapObjeto const *pRejilla, VCMainSucursalRun *pSucursal, VCTabladir *pTabladir, VCPVControlRejilla *pControl)
{
    // Deletes the Tabladir if the table isn't found. Otherwise release() below hands it to the
    // list.
    std::unique_ptr<VCTabladir> propia(pTabladir);
    const VCIdentificadorRef tabla = GetIDTablaAsociada(pRejilla);
    if (!GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla)) {
        // Leaves an empty model, so that a former list doesn't stay on show after a failure.
        Init(nullptr, pControl);
        return false;
    }
    auto *pLista = new VCProcesadorListaClient(pSucursal, tabla);
    pLista->SetTabladir(propia.release());
    pLista->InitObjetoMain(pRejilla);
    return Init(pLista, pControl);
}

bool VCRejillaModel::Init(VCProcesadorListaClient *pLista, VCPVControlRejilla *pControl)
{
    // The lambda refers to the parameters of this method, so it is valid just during the call. The
    // old columns go before PostInit adds the new ones, as they hold pointers into the former map
    // object.
    TomaLista(pLista, [&] {
        m_pControl = pControl;
        m_columnas.clear();
        if (m_pLista)
            PostInit();
    });
    return true;
}

void VCRejillaModel::PostInit()
{
    VCMapObjeto const *pRejilla = GetRejilla();
    VCMapObjeto const *pTabla = m_pLista->GetMapTabla();
    // The model then has no columns, and Columna() gives null for every number.
    if (!pRejilla || !pTabla)
        return;
    for (int i = 0; i < NumeroColumnasRejilla(pRejilla); i++) {
        VCMapObjeto *pColumna = GetColumnaRejilla(pRejilla, i);
        m_columnas.emplace_back(pColumna, pTabla);
        using P = EMITipoContenidoPieColumna;
        // With the footer switched off, a column counts as one without content, and the list has
        // nothing to add up for it.
        const P ePie = EsPieActivoRejilla(pRejilla) ? GetTipoContenidoPieColumna(pColumna) : P::SinContenido;
        const bool bPropia = ePie == P::FormulaAcumulable || ePie == P::FormulaAcumulable3erPlano;
        // The two FormulaAcumulable kinds add up the footer's own formula, SumaAcumulada the
        // content of the column. Texts and absolute formulas aren't registered, as pieData
        // calculates them when asked.
        VCFormula const &formula = bPropia ? GetContenidoPieColumna(pColumna) : GetContenidoCuerpoColumna(pColumna);
        if ((bPropia || ePie == P::SumaAcumulada) && !formula.IsEmpty())
            m_pLista->AddAcumulador(i, &formula, ePie == P::FormulaAcumulable3erPlano);
    }
}

VCMapObjeto const *VCRejillaModel::GetRejilla() const { return m_pLista ? m_pLista->m_pMOMain : nullptr; }

int VCRejillaModel::columnCount(QModelIndex const &parent) const
{
    // Cells have no children, so a valid parent has no columns.
    return m_pLista && !parent.isValid() ? int(m_columnas.size()) : 0;
}

void VCRejillaModel::sort(int nColumna, Qt::SortOrder eOrden)
{
    // Qt passes -1 to ask for no sorting. Columna() gives null for it, and the order stays as it
    // is.
    VCColumna const *pColumna = Columna(nColumna);
    // The open edit is stored before rows move, because it is tied to a row number. If submit()
    // refuses, the list isn't sorted.
    if (pColumna && submit())
        Ordena([&] { return m_pLista->Ordenar(*pColumna->contenido.pFormula, true, GetMainWindow()); }, eOrden);
}

// --- Cells -------------------------------------------------------------------------------------------------------------

static QColor Tinta(VCColor const &tinta, VCColor const &fondo)
{
    // Both are taken from the active palette group, as is the background that data() returns, so
    // the contrast is worked out for the colours that are used.
    return TintaLegible(tinta.getColor(QPalette::Active), fondo.getColor(QPalette::Active));
}

QVariant VCRejillaModel::data(QModelIndex const &index, int nRole) const
{
    // Called while views are painted. With messages, a lost server would cause one for each record.
    const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);
    // Both guards last until data() returns, so they also cover reading the record and calculating
    // the formulas below.
    const VCMainSucursalRunData::SoloMuestra muestra;
    VCColumna const *pColumna = index.isValid() ? Columna(index.column()) : nullptr;
    if (!pColumna)
        return QVariant();
    VCMapObjeto const *pObjeto = pColumna->pColumna;
    if (nRole == Qt::TextAlignmentRole)
        return int(GetAlineamientoTextoCuerpo(pObjeto));
    // Just the row being edited has a value for editors. The record is dereferenced without a
    // test: it has to exist for as long as FilaEdicion() gives a valid row.
    if (nRole == Qt::EditRole)
        return index.row() == FilaEdicion() ? GetDataEdicion(*GetFichaEdicion(), pColumna->nCampoEdicion) : QVariant();
    if (nRole == RolTextoSinFormato)
        return GetTextoSinFormato(index, *pColumna->contenido.pFormula);
    const bool bEstilo = nRole == Qt::FontRole || nRole == Qt::BackgroundRole || nRole == Qt::ForegroundRole;
    const bool bTexto = nRole == Qt::DisplayRole || nRole == Qt::ToolTipRole;
    // Leaves before a record is looked for. Views ask for many roles that have no answer here, and
    // for icons also in columns without one.
    if (!bEstilo && !bTexto && (nRole != Qt::DecorationRole || pColumna->icono.pFormula->IsEmpty()))
        return QVariant();

    // Most columns look the same for all records: then font and colour don't need the record.
    bool bPendiente = false;
    const bool bIgualParaTodas = bEstilo && !pObjeto->GetSublista(EMITipoMapObjeto::CondicionEstilo);
    // A null record has two meanings: the style doesn't need it, or it couldn't be had. In the
    // second case bPendiente tells whether it is still to come.
    VCClientFicha *pFicha = bIgualParaTodas ? nullptr : FichaParaPintar(index, bPendiente);
    if (bEstilo) {
        VCMapObjeto const *pEstilo = CalculaCondicionEstilo(pObjeto, pFicha);
        if (nRole == Qt::FontRole)
            return (pEstilo ? GetFuenteCondicionEstilo(pEstilo) : GetFuenteCuerpoColumna(pObjeto)).getFont();
        // Without a condition that applies there is no answer, and the view keeps its own
        // background.
        if (nRole == Qt::BackgroundRole)
            return pEstilo ? GetColorFondoCondicionEstilo(pEstilo).getColor(QPalette::Active) : QVariant();
        if (pEstilo)
            return Tinta(GetColorTextoCondicionEstilo(pEstilo), GetColorFondoCondicionEstilo(pEstilo));
        // The ink must suit the background of the row. Row 0 uses GetColorFondoCuerpoRejilla and
        // row 1 GetColorFondoParCuerpoRejilla: counted from 1, the second row is the even one.
        return Tinta(GetColorCuerpoColumna(pObjeto), (index.row() % 2 ? GetColorFondoParCuerpoRejilla : GetColorFondoCuerpoRejilla)(GetRejilla()));
    }
    // A pending record shows a placeholder as its text, but no icon or tip.
    if (!pFicha)
        return bPendiente && nRole == Qt::DisplayRole ? Puntos() : QVariant();
    if (nRole == Qt::DecorationRole)
        return GetData(index, pFicha, pColumna->icono, true);
    const QVariant valor = GetData(index, pFicha, pColumna->contenido, false);
    return nRole == Qt::DisplayRole ? valor : TextoDeTip(valor, pColumna->contenido.campo.GetCampo());
}

bool VCRejillaModel::setData(QModelIndex const &index, QVariant const &valor, int nRole)
{
    VCColumna const *pColumna = index.isValid() ? Columna(index.column()) : nullptr;
    if (nRole != Qt::EditRole || !pColumna || index.row() != FilaEdicion())
        return false;
    // Without a field to write, the value is dropped and the result is still true. True means that
    // the cell belongs to the row being edited, not that something was stored.
    if (pColumna->nCampoModificable >= 0)
        SetDataEdicion(pColumna->nCampoModificable, valor);
    return true;
}

QVariant VCRejillaModel::GetData(QModelIndex const &index, VCClientFicha *pFicha, VCContenido const &contenido, bool bIcono) const
{
    if (contenido.bCampo)
        return GetDataCampo(index, pFicha, contenido.campo, bIcono);
    // A formula has no field to take decimals from, hence the null passed below. Results that
    // aren't numbers are shown as text, without prefix or suffix.
    const VCDato dato = Calcula(pFicha, *contenido.pFormula);
    if (dato.GetTipo() != VCDato::eNumero)
        return dato.GetTexto();
    return FormateaDatoParaColumna(pFicha, GetColumna(index.column()), nullptr, dato.GetValor());
}

QVariant VCRejillaModel::FormateaCampo(QModelIndex const &index, VCClientFicha &fila, VCClientFicha &duena, VCCampoLista const &campo) const
{
    VCMapObjeto const *pCampo = campo.GetCampo();
    const EMITipoCampo eTipo = GetTipoCampo(pCampo);
    if (eTipo == EMITipoCampo::Numerico || eTipo == EMITipoCampo::FormulaNumerica) {
        VCDecimal nValor;
        // The value comes from duena, the record that has the field, but the column's formulas for
        // decimals, prefix and suffix are calculated with fila.
        duena.GetCampo(campo.GetNumeroCampo(), nValor);
        return FormateaDatoParaColumna(&fila, GetColumna(index.column()), pCampo, nValor);
    }
    QString szTexto;
    if (campo.EsObjeto()) {
        constexpr int nCorte = 3000, nMaximoEnriquecido = 5000;          // longer texts would slow down painting
        const bool bEnriquecido = GetTipoCampoObjeto(pCampo) == EMITipoCampoObjeto::TextoEnriquecido;
        szTexto = TextoDeObjeto(duena, campo);
        // Rich text has a higher limit but is cut to the same length. With 3500 characters, plain
        // text is cut to 3000 and rich text stays whole; with 6000, both are cut to 3000.
        if (szTexto.size() > (bEnriquecido ? nMaximoEnriquecido : nCorte))
            szTexto = szTexto.left(nCorte) + Puntos();
    } else if (eTipo == EMITipoCampo::Objeto) {
        duena.GetCampo(campo.GetNumeroCampo(), szTexto);
    } else {
        duena.GetCampo_DefaultLocaleFormat(campo.GetNumeroCampo(), szTexto);
    }
    return szTexto;
}

static QString TextoNumero(VCDecimal nValor, EMITipoFormatoNumerico eFormato, int nDecimales)
{
    switch (eFormato) {
    case EMITipoFormatoNumerico::Ninguno: return nValor.toString(nDecimales, false);
    // Goes through double, which keeps some 15 significant digits; longer numbers are rounded.
    case EMITipoFormatoNumerico::Local: return QLocale().toString(nValor.toDouble(), 'f', nDecimales);
    // The space stands in for the currency symbol and trimmed() removes it. In a US English locale
    // 1234.5 becomes " 1,234.50" and then "1,234.50". The currency sets the decimals here,
    // nDecimales doesn't.
    case EMITipoFormatoNumerico::Moneda: return QLocale().toCurrencyString(nValor.toDouble(), QStringLiteral(" ")).trimmed();
    }
    return QString();                                     // unknown format
}

QString VCRejillaModel::FormateaDatoParaColumna(VCClientFicha *pFicha, VCMapObjeto const *pColumna, VCMapObjeto const *pCampo, VCDecimal nValor) const
{
    constexpr int nDecimalesFormula = 6;
    // The column's own formula goes first, then the decimals of the field, then six. With the
    // local format, a formula that gives 2.5 shows six decimals unless the column says otherwise.
    const int nDecimales = TieneFormulaDecimalesColumna(pColumna) ? Calcula(pFicha, GetDecimalesColumna(pColumna)).GetValor().toInt32()
        : pCampo                                                  ? GetDecimalesCampo(pCampo)
                                                                  : nDecimalesFormula;
    const QString szNumero = TextoNumero(nValor, GetFormatoNumericoCuerpoColumna(pColumna), nDecimales);
    // Keeps a prefix or suffix from being shown without a number.
    if (szNumero.isEmpty())
        return szNumero;
    const QString szPrefijo = TieneFormulaPrefijoColumna(pColumna) ? Calcula(pFicha, GetPrefijoColumna(pColumna)).GetTexto() : QString();
    const QString szSufijo = TieneFormulaSufijoColumna(pColumna) ? Calcula(pFicha, GetSufijoColumna(pColumna)).GetTexto() : QString();
    return szPrefijo + szNumero + szSufijo;
}

// While a row is being edited, cells that can't be edited are disabled.
Qt::ItemFlags VCRejillaModel::flags(QModelIndex const &index) const
{
    VCColumna const *pColumna = index.isValid() ? Columna(index.column()) : nullptr;
    // Also taken without a list, as Columna() is then null and GetRejilla() isn't reached.
    if (!pColumna || !EsEditableRejilla(GetRejilla()))
        return VCModel::flags(index);
    constexpr Qt::ItemFlags editable = Qt::ItemIsSelectable | Qt::ItemIsEditable | Qt::ItemIsEnabled;
    const Qt::ItemFlags fija = GetFichaEdicion() ? Qt::ItemIsSelectable : Qt::ItemIsSelectable | Qt::ItemIsEnabled;
    if (!pColumna->bEditable)
        return fija;
    // Answered without the record, which spares reading it for columns that have no condition.
    if (!TieneCondicionEdicionCuerpoColumna(pColumna->pColumna))
        return editable;
    bool bPendiente;
    VCClientFicha *pFicha = FichaParaPintar(index, bPendiente);
    // Any result other than zero allows editing. A record that can't be had yet counts as a
    // refusal, so its cell is fixed until flags() is asked again.
    return pFicha && !Calcula(pFicha, GetCondicionEdicionCuerpoColumna(pColumna->pColumna)).GetValor().IsZero() ? editable : fija;
}

// --- Headers and footer ------------------------------------------------------------------------------------------------

QVariant VCRejillaModel::GetDataCabeceraVertical(int nSeccion, int nRole) const
{
    if (!EsMultiseleccionRejilla(GetRejilla()) || !IsToggleCabeceraVertical(GetRejilla())) {
        const bool bTexto = nRole == Qt::DisplayRole && nSeccion >= 0 && nSeccion < GetCuenta();
        // Shows the entry that the Tabladir has for the row, not the position of the row. If its
        // entries are 7 and 12, row 1 shows 12.
        return bTexto ? tr("%1").arg(m_pLista->GetTabladir().GetDir(unsigned(nSeccion))) : QVariant();
    }
    // The header has no text in this mode, so its width has to be given to leave room for the
    // mark.
    if (nRole == Qt::SizeHintRole)
        return QSize(24, 0);
    auto const *pVista = m_pControl ? qobject_cast<QAbstractItemView const *>(m_pControl->GetWidgetMain()) : nullptr;
    // The selection belongs to the view, so without a control there is no mark. isRowSelected
    // needs the whole row: one selected cell isn't enough.
    const bool bMarca = nRole == Qt::DecorationRole && pVista && pVista->selectionModel()->isRowSelected(nSeccion, QModelIndex());
    return bMarca ? GetGestorRecursos()->GetIcono(VCGestorRecursos::tr_selsi) : QVariant();
}

QVariant VCRejillaModel::headerData(int nSeccion, Qt::Orientation orientacion, int nRole) const
{
    if (!m_pLista || !GetRejilla())
        return QVariant();
    if (orientacion == Qt::Vertical)
        return GetDataCabeceraVertical(nSeccion, nRole);
    VCMapObjeto const *pColumna = GetColumna(nSeccion);
    if (!pColumna)
        return QVariant();
    switch (nRole) {
    case Qt::DisplayRole: {
        VCFormula const &formula = GetContenidoCabeceraColumna(pColumna);
        // Calculated for the list and not for a record. Without a formula the name of the column
        // is the title.
        return formula.IsEmpty() ? pColumna->GetNombre() : m_pLista->CalcularFormula(formula).GetTexto();
    }
    case Qt::FontRole: return GetFuenteCabeceraColumna(pColumna).getFont();
    case Qt::TextAlignmentRole: return int(GetAlineamientoTextoCabecera(pColumna));
    case Qt::ForegroundRole: return Tinta(GetColorTextoCabeceraColumna(pColumna), GetColorCaraCabeceraRejilla(GetRejilla()));
    default: return QVariant();
    }
}

QVariant VCRejillaModel::pieData(int nColumna, int nRole) const
{
    VCMapObjeto const *pColumna = GetColumna(nColumna);
    if (!pColumna)
        return QVariant();
    if (nRole == Qt::FontRole)
        return GetFuentePieColumna(pColumna).getFont();
    if (nRole == Qt::TextAlignmentRole)
        return int(GetAlineamientoTextoPie(pColumna));
    // The footer uses the text colour of the header, adapted to its own background.
    if (nRole == Qt::ForegroundRole)
        return Tinta(GetColorTextoCabeceraColumna(pColumna), GetColorFondoPieRejilla(GetRejilla()));
    if (nRole != Qt::DisplayRole)
        return QVariant();

    using P = EMITipoContenidoPieColumna;
    const P ePie = GetTipoContenidoPieColumna(pColumna);
    VCFormula const &formula = GetContenidoPieColumna(pColumna);
    VCDecimal nValor;
    switch (ePie) {
    case P::SinContenido: return QVariant();
    case P::Texto: return formula.IsEmpty() ? QVariant() : m_pLista->CalcularFormula(formula).GetTexto();
    case P::FormulaAbsolutaNumerica:
        if (!formula.IsEmpty())
            nValor = m_pLista->CalcularFormula(formula).GetValor();
        break;
    case P::FormulaAcumulable3erPlano:
        // PostInit doesn't register an empty formula. Without the first test, such a column would
        // wait for a total that nobody is adding up.
        if (!formula.IsEmpty() && !m_pLista->EstaAcumulado(nColumna))
            return Puntos();
        nValor = m_pLista->GetAcumulado(nColumna);
        break;
    default:
        // While the reader still lacks records the sum would be partial, so a placeholder is
        // shown. Without a reader the total is taken as it is.
        if (auto const *pLector = m_pLista->GetThreadLectorFichas(); pLector && pLector->FaltanFichas())
            return Puntos();
        nValor = m_pLista->GetAcumulado(nColumna);
    }
    const QString szTotal = TextoNumero(nValor, GetFormatoNumericoPieColumna(pColumna), GetNumeroDecimalesPieColumna(pColumna));
    return szTotal.isEmpty() ? QVariant() : szTotal;
}
