/*
 * Gives the grid its cells from a list of records, and puts edits into the record being edited.
 * Init() settles for each column what it shows and which field of the row it changes, and
 * SetVista() ties the model to the grid's controller. Painting uses what is at hand, but before
 * the grid sorts, filters or sums, onAboutToBeChanged() reads the needed values into m_cache,
 * GetValor() serves them from there, and onChanged() drops them. Handlers of the control and the
 * progress dialog can run other code meanwhile, so methods check afterwards whether the model
 * still exists.
 */
#include "vctitangridmodel.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/forms/condicionestilo.h"
#include "catalogue/grids/titancol.h"
#include "catalogue/grids/titangrid.h"
#include "controls/vcpvcontrol.h"
#include "editviews/titangrid/aspectotitangrid.h"
#include "fechas.h"
#include "formula/vcformula.h"
#include "gridkit/grid.h"
#include "gridkit/gridmodelcontroller.h"
#include "gridkit/gridviewbase.h"
#include "model/values/vccolor.h"
#include "model/values/vcdato.h"
#include "model/values/vcfont.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "protocol/llamadaremota.h"
#include "records/vcclientficha.h"
#include "services/dialogs/vcprogressmodaldialog.h"
#include "session/vcmotivofallo.h"
#include "shell/vcwaitcursor.h"
#include <QScopedValueRollback>
#include <QTextDocumentFragment>
#include <QTimer>

VCTitanGridModel::VCTitanGridModel(QObject *pParent)
    : VCModeloDeCeldas(pParent)
{
    // m_cache is indexed by row number, so these signals make it useless. CreaCache() starts again
    // when it sees the flag, and GetValor() stops using the cache.
    const auto cambiada = [this] { m_bListaCambiada = true; };
    connect(this, &QAbstractItemModel::modelReset, this, cambiada);
    connect(this, &QAbstractItemModel::rowsInserted, this, cambiada);
    connect(this, &QAbstractItemModel::rowsRemoved, this, cambiada);
    // Passes pbOK on, so that the control's handlers can refuse to accept the edit.
    connect(this, &VCModeloDeCeldas::signalPreAceptadaEdicionFicha, this, [this](bool *pbOK) {
        m_pControl->emitSignalEdicionAceptada(m_pControl->GetWidgetMain(), pbOK);
    });
    connect(this, &VCModeloDeCeldas::signalFichaModificada, this, &VCTitanGridModel::Reagrupa);
}

VCTitanGridModel::~VCTitanGridModel() = default;

static bool EsEditableTitanCol(VCMapObjeto const *pColumna, VCCampoLista const &campo, bool bPropio)
{
    // A field of the row itself (bPropio) can have any type. A field of a master is editable only
    // if it is text, or an item of a static table that isn't a drawing, because the user picks the
    // master by it.
    const bool bNombre = campo.GetEstatica() ? !campo.EsDibujo() : EsCampoAlfabetico(GetTipoCampo(campo.GetCampo()));
    return GetEditorTitanCol(pColumna) != EMIEditorTitalCol::Ninguno && (bPropio || bNombre);
}

void VCTitanGridModel::Init(VCProcesadorListaClient *pProcesador, VCPVControl *pControl)
{
    TomaLista(pProcesador, [&] {
        m_pControl = pControl;
        m_columnas.clear();
        VCMapObjeto const *pGrid = pProcesador->m_pMOMain, *pTabla = pProcesador->GetClientFicha()->GetMapTabla();
        for (int i = 0; i < NumeroColumnasTitanGrid(pGrid); i++) {
            VCMapObjeto const *pColumna = GetColumnaTitanGrid(pGrid, i);
            const VCContenido contenido(GetContenidoCuerpoTitanCol(pColumna), pTabla);
            VCCampoLista const &campo = contenido.campo;
            // Drops the first character of the formula's text and splits the rest at the dots: A
            // gives one part, a field of the row, and A.B gives two, field B of the master that A
            // points to.
            const QStringList ruta = contenido.pFormula->GetTextoCompacto().mid(1).split(QLatin1Char('.'));
            // The field to change is the first part in both cases: A itself, or the pointer A for
            // A.B. A longer path such as A.B.C gets -1, since its last pointer isn't in this row's
            // record.
            const int nCampo = campo.EsValido() && ruta.size() <= 2
                ? pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(ruta.first())) : -1;
            m_columnas.push_back({pColumna, contenido, nCampo, nCampo >= 0 && EsEditableTitanCol(pColumna, campo, ruta.size() == 1)});
        }
    });
}

void VCTitanGridModel::SetVista(GridKit::GridViewBase *pVista)
{
    m_pVista = pVista;
    // The two signals form a pair around each change: the first fills m_cache, the second clears
    // it and lets the background reading go on.
    connect(pVista->modelController(), &GridKit::GridModelController::aboutToBeChanged, this, &VCTitanGridModel::onAboutToBeChanged);
    connect(pVista->modelController(), &GridKit::GridModelController::changed, this, &VCTitanGridModel::onChanged);
}

// The model is a flat table, so a valid parent has no columns.
int VCTitanGridModel::columnCount(QModelIndex const &parent) const { return parent.isValid() ? 0 : int(m_columnas.size()); }

VCMapObjeto const *VCTitanGridModel::GetColumna(int nColumna) const
{
    return nColumna >= 0 && nColumna < columnCount() ? m_columnas[size_t(nColumna)].pObjeto : nullptr;
}

VCMapObjeto const *VCTitanGridModel::GetCampoEditado(int nColumna) const
{
    // Doesn't check nColumna, unlike GetColumna(), so the caller must pass an existing column. The
    // result can be a field even if the column isn't editable.
    const int nCampo = m_columnas[size_t(nColumna)].nCampoEditado;
    return nCampo < 0 ? nullptr : m_pLista->GetClientFicha()->GetMapTabla()->GetSublista(EMITipoMapObjeto::Campo)->at(nCampo);
}

QVariant VCTitanGridModel::headerData(int nSeccion, Qt::Orientation orientacion, int nRole) const
{
    VCMapObjeto const *pColumna = orientacion == Qt::Horizontal ? GetColumna(nSeccion) : nullptr;
    if (pColumna && nRole == GridKit::ColumnNameRole)
        return pColumna->GetIdentificador().GetTexto();
    return pColumna && nRole == Qt::DisplayRole ? pColumna->GetNombre() : QVariant();
}

void VCTitanGridModel::FichaModificada(unsigned int nDir)
{
    const int nFila = Localiza(nDir);
    PintaFilas(nFila, nFila);
    Reagrupa(nFila);
}

// Uses a timer, because the focus may just be leaving this row.
void VCTitanGridModel::Reagrupa(int nFila)
{
    // The persistent index follows the record if rows are inserted or removed before the timer
    // fires, so ficha.row() may differ from nFila. If the record has gone, nothing happens.
    QTimer::singleShot(0, this, [this, ficha = QPersistentModelIndex(index(nFila, 0))] {
        if (ficha.isValid() && m_pVista)
            m_pVista->modelController()->regroupRow(ficha.row());
    });
}

// --- Cells -------------------------------------------------------------------------------------------------------------

QVariant VCTitanGridModel::data(QModelIndex const &index, int nRole) const
{
    if (!index.isValid() || !GetColumna(index.column()))
        return QVariant();
    switch (nRole) {
    case Qt::DisplayRole: return GetValor(index);
    case Qt::EditRole: return GetValorEdicion(index);
    // DecorationRole carries no icon here, but the background colour that GetEstilo() takes from a
    // style condition.
    case Qt::DecorationRole:
    case Qt::FontRole:
    case Qt::ForegroundRole: return GetEstilo(index, nRole);
    case RolTextoSinFormato: return GetTextoSinFormato(index, *m_columnas[size_t(index.column())].contenido.pFormula);
    default: return QVariant();
    }
}

QVariant VCTitanGridModel::GetCelda(QModelIndex const &index) const
{
    bool bPendiente;
    VCClientFicha *pFicha = FichaParaPintar(index, bPendiente);
    // No record can mean two things: it is still on its way, which shows as Puntos(), or there is
    // none, which leaves the cell empty.
    if (!pFicha)
        return bPendiente ? Puntos() : QVariant();
    VCContenido const &contenido = m_columnas[size_t(index.column())].contenido;
    // A plain field keeps its type, but any other formula gives text, so the grid compares such a
    // column as text.
    return contenido.bCampo ? GetDataCampo(index, pFicha, contenido.campo, false) : Calcula(pFicha, *contenido.pFormula).GetTexto();
}

// A record that was deleted by another user counts as read, but has no values.
std::optional<QVariant> VCTitanGridModel::LeeCelda(QModelIndex const &index) const
{
    // Makes the reads below wait for the server until this method ends, even where painting would
    // leave them to the background.
    const QScopedValueRollback<bool> deVerdad(const_cast<bool &>(m_bLecturaEnFondo), false);
    // Must exist before the reads, because it is asked afterwards whether they failed because of
    // the network.
    const VCMotivoFallo motivo;
    AdelantaMaestros(index.row());
    QVariant valor = GetCelda(index);
    // nullopt means that reading failed, an invalid QVariant that the cell is empty. After a
    // network failure even a valid value is dropped, as it may be incomplete.
    if (motivo.EsDeRed() || (!valor.isValid() && !m_pLista->EstaLeida(unsigned(index.row()))))
        return std::nullopt;
    return valor;
}

// Painting never waits for the server. Values that the grid needs for its order and sums are read at once.
QVariant VCTitanGridModel::GetValor(QModelIndex const &index) const
{
    if (!m_pVista || !m_pVista->modelController()->isReadingValues()) {
        // Painting comes here, and also calls made before SetVista().
        const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);
        return GetCelda(index);
    }
    // The cache has one entry per row, in row order, so the row number is the index. That holds
    // only as long as no row has been added or removed.
    if (const auto columna = m_cache.find(index.column()); !m_bListaCambiada && columna != m_cache.end())
        return columna->second[size_t(index.row())];
    const std::optional<QVariant> valor = LeeCelda(index);
    // Without this value the order or the sums would be wrong, so the whole operation is given up.
    if (!valor)
        m_pVista->modelController()->cancel();
    return valor.value_or(QVariant());
}

// For a field of a master, returns the value of the pointer field.
QVariant VCTitanGridModel::GetValorEdicion(QModelIndex const &index) const
{
    // An editor must start with the real value, not with the placeholder of a record that is still
    // on its way.
    const QScopedValueRollback<bool> deVerdad(const_cast<bool &>(m_bLecturaEnFondo), false);
    VCMapObjeto const *pEditado = GetCampoEditado(index.column());
    VCCampoLista const &campo = GetCampoColumna(index.column());
    // For a column A.B the edited field is A but the shown one is B, so the value of A is taken
    // from the record. Items of static tables also need the stored value instead of the shown one.
    // For other columns GetValor() already gives what is edited.
    VCClientFicha *pFicha = pEditado && (pEditado != campo.GetCampo() || campo.GetEstatica()) ? GetFichaAt(index) : nullptr;
    return pFicha ? GetDataEdicion(*pFicha, m_columnas[size_t(index.column())].nCampoEditado) : GetValor(index);
}

template <typename Valor> static Valor LeeCampoTitan(VCClientFicha &ficha, int nCampo)
{
    // Initialized, so that the result is 0, false or empty if GetCampo() doesn't set it.
    Valor valor {};
    ficha.GetCampo(nCampo, valor);
    return valor;
}

// Returns typed values, because the grid sorts and sums them: as numbers 9 comes before 10, as
// text "10" would come before "9".
QVariant VCTitanGridModel::FormateaCampo(QModelIndex const &, VCClientFicha &, VCClientFicha &duena, VCCampoLista const &campo) const
{
    using T = EMITipoCampo;
    const int nCampo = campo.GetNumeroCampo();
    if (campo.EsObjeto()) {
        const QString szTexto = TextoDeObjeto(duena, campo);
        const bool bHtml = GetTipoCampoObjeto(campo.GetCampo()) == EMITipoCampoObjeto::TextoEnriquecido;
        // Rich text loses its tags, so that they are neither shown nor compared.
        return bHtml ? QTextDocumentFragment::fromHtml(szTexto).toPlainText() : szTexto;
    }
    switch (GetTipoCampo(campo.GetCampo())) {
    case T::Booleano: return LeeCampoTitan<bool>(duena, nCampo);
    case T::Numerico:
    case T::FormulaNumerica: return LeeCampoTitan<VCDecimal>(duena, nCampo).toDouble();
    case T::Fecha:
    case T::FormulaFecha: return LeeCampoTitan<QDate>(duena, nCampo);
    case T::Tiempo:
    case T::FormulaTiempo: return MomentoONada(LeeCampoTitan<QDateTime>(duena, nCampo));
    case T::Hora: return LeeCampoTitan<QTime>(duena, nCampo);
    default: return LeeCampoTitan<QString>(duena, nCampo);
    }
}

QVariant VCTitanGridModel::GetEstilo(QModelIndex const &index, int nRole) const
{
    VCMapObjeto const *pColumna = GetColumna(index.column()), *pEstilo = nullptr;
    // The record is fetched only if the column has style conditions; the others get by with the
    // column's own font and colour.
    if (bool bPendiente; pColumna->GetSublista(EMITipoMapObjeto::CondicionEstilo))
        pEstilo = CalculaCondicionEstilo(pColumna, FichaParaPintar(index, bPendiente));
    if (nRole == Qt::FontRole)
        return (pEstilo ? GetFuenteCondicionEstilo(pEstilo) : GetFuenteCuerpoTitanCol(pColumna)).getFont();
    if (nRole == Qt::ForegroundRole)
        return GetColorTextoTitan(pEstilo ? GetColorTextoCondicionEstilo(pEstilo) : GetColorTextoCuerpoTitanCol(pColumna));
    // There is no background for the column itself: without a matching condition the value is
    // invalid.
    return pEstilo ? GetColorFondoCondicionEstilo(pEstilo).getColor(QPalette::Active) : QVariant();
}

QString VCTitanGridModel::TextoCopiado(QModelIndex const &index) const
{
    // Uses the grid column's own conversion, so the copied text follows the format of that column.
    // The view must have been set.
    return m_pVista->getColumnByModelColumn(index.column())->editorRepository()->valueToText(data(index));
}

// --- Editing -----------------------------------------------------------------------------------------------------------

Qt::ItemFlags VCTitanGridModel::flags(QModelIndex const &index) const
{
    // GetColumna() is checked before m_columnas is indexed. setFlag() also clears the flag, so the
    // base class can't make a column editable.
    const bool bEditable = index.isValid() && GetColumna(index.column()) && m_columnas[size_t(index.column())].bEditable;
    return VCModeloDeCeldas::flags(index).setFlag(Qt::ItemIsEditable, bEditable);
}

bool VCTitanGridModel::ControlEstadoEdicion(QModelIndex const &index)
{
    if (index.row() == FilaEdicion())
        return true;
    // The order matters: while handlers run no other edit may start, and the edit of another row
    // must be submitted before this one begins.
    if (m_bAvisando || !submit() || !setEdicionAt(index))
        return false;
    const QPointer<VCTitanGridModel> este(this);
    // The address identifies the record even if the handlers move it to another row.
    const unsigned int nDir = GetDir(index);
    bool bOK = true;
    m_bAvisando = true;
    m_pControl->emitSignalEdicionIniciada(m_pControl->GetWidgetMain(), &bOK);
    // A handler may have deleted the model, so no member may be touched before this check.
    if (!este)
        return false;
    m_bAvisando = false;
    if (!bOK)
        DeleteFichaEdicion();
    // The handlers may have ended the edit or begun another. True is returned only if this same
    // record is being edited, in whichever row it is now.
    return GetFichaEdicion() && FilaEdicion() == Localiza(nDir);
}

bool VCTitanGridModel::setData(QModelIndex const &index, QVariant const &valor, int nRole)
{
    // ControlEstadoEdicion() comes last because it starts an edit and calls handlers, which must
    // not happen for a wrong role or a read-only cell.
    if (nRole != Qt::EditRole || !(flags(index) & Qt::ItemIsEditable) || !ControlEstadoEdicion(index))
        return false;
    // In a column A.B this sets the pointer A of the row. The master's record isn't changed.
    SetDataEdicion(m_columnas[size_t(index.column())].nCampoEditado, valor);
    return true;
}

// Calls the handlers even if nothing has been changed yet.
void VCTitanGridModel::revert()
{
    // The flag stops a handler that cancels the edit from getting here again. Before Init() there
    // is no control to notify.
    if (m_bAvisando || !m_pControl)
        return;
    const QPointer<VCTitanGridModel> este(this);
    bool bOK = true;
    m_bAvisando = true;
    m_pControl->emitSignalEdicionCancelada(m_pControl->GetWidgetMain(), &bOK);
    if (!este)
        return;
    m_bAvisando = false;
    // A handler can set bOK to false to keep the edit open.
    if (bOK)
        VCModeloDeCeldas::revert();
}

// --- Before and after the grid processes all rows ----------------------------------------------------------------------

QString VCTitanGridModel::GetErrorLectura() const
{
    return tr("No se han podido leer las fichas de %1").arg(m_pLista->GetClientFicha()->GetMapTabla()->GetNombre());
}

bool VCTitanGridModel::LeeMostradas(QString &szError) const
{
    for (int nFila = 0; nFila < GetCuenta(); nFila++) {
        // Skips rows that have no line in the grid's order. This is asked again for each cell,
        // since the order may change during reading.
        for (int nColumna = 0; nColumna < columnCount() && m_pVista->order().lineOfRow(nFila) >= 0; nColumna++) {
            if (m_pVista->getColumn(nColumna)->isVisible() && !LeeCelda(index(nFila, nColumna))) {
                szError = GetErrorLectura();
                return false;
            }
        }
    }
    return true;
}

void VCTitanGridModel::onAboutToBeChanged()
{
    using C = GridKit::GridModelController;
    constexpr int nEsperaDialogo = 2000;                  // milliseconds
    // CreaCache() may let the control be deleted, and the controller with it.
    const QPointer<C> pControlador = m_pVista->modelController();
    // If the grid needs no column values, there is nothing to prepare.
    if (!m_pLista || pControlador->neededColumns().empty())
        return;
    const int nCambios = pControlador->changes();
    QStringList tareas;
    if (nCambios & C::SortingChanged)
        tareas << tr("ordenar");
    if (nCambios & C::FilterChanged)
        tareas << tr("filtrar");
    // The changes are bits and can come together: sorting and filtering give "ordenar, filtrar".
    // If neither is set, there is still work to name, and "acumular" stands for it.
    if ((nCambios & C::SummaryChanged) || tareas.isEmpty())
        tareas << tr("acumular");
    const QString szTareas = tareas.join(QLatin1String(", "));

    std::optional<VCWaitCursor> espera;
    // A visible grid gets a dialog that can be cancelled, which Qt shows only if the work seems to
    // take longer than 2 seconds. Otherwise a wait cursor lasts until the end of this method.
    if (m_pVista->grid()->isVisible()) {
        m_pProgreso = new VCProgressModalDialog(QString(), tr("Cancelar"), GetCuenta(), m_pVista->grid());
        m_pProgreso->setMinimumDuration(nEsperaDialogo);
    } else {
        espera.emplace();
    }
    // After false the model itself may be gone, so only the local QPointer is used.
    if (!CreaCache(tr("Preparando %1").arg(szTareas))) {
        if (pControlador)
            pControlador->cancel();
    } else if (m_pProgreso) {
        // The values are complete, and the grid's own work that follows can't be cancelled. The
        // dialog stays until onChanged() deletes it.
        m_pProgreso->setCancelButton(nullptr);
        m_pProgreso->setLabelText(tr("Realizando %1...").arg(szTareas));
    }
}

// The progress dialog processes events: the list may change, and the control may be deleted.
bool VCTitanGridModel::CreaCache(QString const &szTitulo)
{
    constexpr int nFilasPorAviso = 64;
    const QPointer<VCTitanGridModel> este(this);
    const std::vector<int> columnas = m_pVista->modelController()->neededColumns();
    const QString szTabla = m_pLista->GetClientFicha()->GetMapTabla()->GetNombre();
    // Filled locally, so that a cancelled or failed run leaves no half-filled m_cache.
    std::map<int, std::vector<QVariant>> cache;
    // The background reading pauses while the records are read here; onChanged() starts it again.
    m_pLista->StopThreadLectorFichas();
    // Reset before the loop, so that a change during the loop is noticed.
    m_bListaCambiada = false;
    for (int nFila = 0; nFila < GetCuenta(); nFila++) {
        // Once every 64 rows: with 200 rows at 0, 64, 128 and 192. setValue() is the call that
        // processes events, so the checks follow it directly.
        if (m_pProgreso && nFila % nFilasPorAviso == 0) {
            m_pProgreso->setLabelText(QStringLiteral("%1 %2 %3...").arg(szTitulo, QString::number(GetCuenta()), szTabla));
            m_pProgreso->setMaximum(GetCuenta());
            m_pProgreso->setValue(nFila);
            if (!este || m_pProgreso->wasCanceled())
                return false;
            // The rows already read may have other numbers now, so everything is read again from
            // row 0. A change after the last check leaves the flag set, and GetValor() then
            // ignores the cache.
            if (m_bListaCambiada)
                return CreaCache(szTitulo);
        }
        for (const int nColumna : columnas) {
            const std::optional<QVariant> valor = LeeCelda(index(nFila, nColumna));
            if (!valor) {                                 // order or sums would be wrong without the value
                GetGestorMensajes()->Send(GetErrorLectura(), VCGestorMensajes::Aviso, 0);
                return false;
            }
            // One value is added per row, so the position in the vector equals nFila. Only the
            // part that the grid compares is kept.
            cache[nColumna].push_back(GridKit::comparedPart(*valor));
        }
    }
    m_cache = std::move(cache);
    return true;
}

void VCTitanGridModel::onChanged()
{
    delete m_pProgreso;
    // The values are good for one operation only, as later edits wouldn't reach the cache.
    m_cache.clear();
    if (m_pLista)
        m_pLista->StartThreadLectorFichas();
}
