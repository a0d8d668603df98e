/*
 * Presents a list of records to Qt views as a table, with columns prepared once from the grid's
 * formulas and cells computed when a view asks. Painting does not wait for the server: data()
 * takes a record from the cache or requests it, shows dots, and the reader's signals repaint the
 * row through a short timer. Changes to the list are wrapped so that Qt's begin and end notices
 * enclose them and the list's own listeners hear of them afterwards. The row being edited lives in
 * a separate record, which is written or dropped before the list is replaced.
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
#include "catalogue/dictionary/tablaestatica.h"
#include "editorescelda.h"
#include "formula/vcformula.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vccolor.h"
#include "model/values/vcdato.h"
#include "model/values/vcfont.h"
#include "model/values/vcimagen.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "processes/records/vcregistro.h"
#include "processes/records/vctabladir.h"
#include "processes/vcthreadlectorclientlista.h"
#include "protocol/llamadaremota.h"
#include "session/vcclientficha.h"
#include "shell/vcgestorrecursos.h"
#include "shell/windows/vcmainwindow.h"
#include "vcpvcontrolrejilla.h"
#include <QAbstractItemView>
#include <QIcon>
#include <QScopedValueRollback>
#include <QSignalBlocker>

// Stands both for a value still being read and for the cut end of a long text.
static QString Puntos() { return VCRejillaModel::tr("..."); }

// --- Columns -----------------------------------------------------------------------------------------------------------

VCRejillaModel::VCContenido::VCContenido(VCFormula const &formula, VCMapObjeto const *pTabla)
    : pFormula(&formula)
{
    const int nClase = formula.GetClase();
    // Plain fields and field paths are resolved once here, so painting can fetch their value
    // directly. Any other formula leaves campo unresolved and is computed for the record at hand.
    bCampo = nClase == VCFormula::eCampo || nClase == VCFormula::eRutaCampo;
    // The leading character of the compact text is not part of the path and is skipped before the
    // lookup in pTabla.
    if (bCampo)
        campo = VCCampoLista(pTabla, formula.GetTextoCompacto().mid(1));
}

// Keeps the addresses of the formulas, not copies, so the grid's map objects must outlive the
// columns. PostInit builds these again for each new list.
VCRejillaModel::VCColumna::VCColumna(VCMapObjeto *pColumna, VCMapObjeto const *pTabla)
    : pColumna(pColumna)
    , contenido(GetContenidoCuerpoColumna(pColumna), pTabla)
    , icono(GetCampoIconoCuerpoColumna(pColumna), pTabla)
{
    QList<VCMapObjeto *> campos;
    GetCampoDescompuestoFormula(*contenido.pFormula, pTabla, campos);
    // Turns a field's identifier into its position in the list's table, which is the form editors
    // use to read and write the record.
    const auto numero = [pTabla](VCIdentificadorPrimario const &id) { return pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Campo, id); };
    // value(0) gives null for an empty list, so a formula without fields leaves the column with no
    // field to edit and position -1.
    pCampoEdicion = campos.value(0);
    nCampoEdicion = pCampoEdicion ? numero(pCampoEdicion->GetIdentificador()) : -1;
    constexpr int CampoModificable = 51;
    // Permission alone is not enough: the column's editor type must also have an editor to open.
    bEditable = EsEditableCuerpoColumna(pColumna) && GetEditorCelda(CalculaTipoEditorCuerpoColumna(pColumna));
    // The field written may differ from the one shown. Without a configured one, the editor writes
    // back to the field it reads.
    nCampoModificable = pColumna->IsEnablePropiedad(CampoModificable) ? numero(GetIDCampoModificableColumna(pColumna)) : nCampoEdicion;
}

VCRejillaModel::VCColumna const *VCRejillaModel::Columna(int nColumna) const
{
    // The one range check for column lookups: it also answers null without a list, so callers test
    // the pointer alone. The address points into m_columnas and dies with the next Init.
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

VCCampoLista const *VCRejillaModel::GetCampoContenido(int nColumna) const
{
    VCColumna const *p = Columna(nColumna);
    // A path that leads to no field gives null too, just like a computed formula.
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
    // Goes by the column's default editor type, whereas GetTipoEditor answers with the one in
    // force. Types without a case of their own count as text.
    switch (CalculaTipoEditorDefaultCuerpoColumna(pColumna)) {
    case E::EdicionNumerica: return VCPVControlRejilla::TypeNumber;
    case E::EdicionFechaHora: return VCPVControlRejilla::TypeDateTime;
    case E::EdicionFecha: return VCPVControlRejilla::TypeDate;
    case E::EdicionHora: return VCPVControlRejilla::TypeTime;
    case E::ImageEdit: return VCPVControlRejilla::TypeImage;
    default: return VCPVControlRejilla::TypeString;
    }
}

int VCRejillaModel::GetFirstEditableCol(int nFila, QList<int> const &saltadas) const
{
    // Relies on flags(), so a column with an editing condition is passed over while its record is
    // still being read in the background.
    for (int i = 0; i < columnCount(); i++) {
        if (!saltadas.contains(i) && (flags(index(nFila, i)) & Qt::ItemIsEditable))
            return i;
    }
    return -1;
}

// --- Set-up ------------------------------------------------------------------------------------------------------------

VCRejillaModel::VCRejillaModel(QObject *pParent)
    : VCModel(pParent)
{
    constexpr int nEspera = 40;                           // milliseconds: a painting of a whole screen takes half of that
    // PintaPronto starts the timer but never restarts it while it runs. A steady stream of rows
    // therefore can't put off the painting: it comes one interval after the first row.
    m_repintado.setSingleShot(true);
    m_repintado.setInterval(nEspera);
    connect(&m_repintado, &QTimer::timeout, this, [this] { PintaFilas(m_nRepintaDesde, m_nRepintaHasta); });
}

VCRejillaModel::~VCRejillaModel()
{
    // Suelta may still write the edited record and announce it. Nobody should be called back by a
    // model that is half destroyed.
    const QSignalBlocker calla(this);
    Suelta();
}

bool VCRejillaModel::Init(VCMapObjeto const *pRejilla, VCMainSucursalRun *pSucursal, VCTabladir *pTabladir, VCPVControlRejilla *pControl)
{
    // Owns the list of records until the processor takes it over, so the early return below frees
    // it.
    std::unique_ptr<VCTabladir> propia(pTabladir);
    const VCIdentificadorRef tabla = GetIDTablaAsociada(pRejilla);
    if (!GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla)) {
        // Leaves the model empty but consistent: the former list and its columns go, and views are
        // told.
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
    // Must come before the list is replaced, because the edited record is written through the old
    // one.
    Suelta();
    beginResetModel();
    // The columns point into the old grid, so they go before the list that gives access to it.
    m_columnas.clear();
    m_pControl = pControl;
    m_pLista.reset(pLista);
    if (m_pLista)
        PostInit();
    endResetModel();
    return true;
}

void VCRejillaModel::PostInit()
{
    VCMapObjeto const *pRejilla = GetRejilla();
    VCMapObjeto const *pTabla = m_pLista->GetMapTabla();
    if (!pRejilla || !pTabla)
        return;
    for (int i = 0; i < NumeroColumnasRejilla(pRejilla); i++) {
        VCMapObjeto *pColumna = GetColumnaRejilla(pRejilla, i);
        // A column is added for every one of the grid, footer or not, so that an index in
        // m_columnas is the grid's column number.
        m_columnas.emplace_back(pColumna, pTabla);
        using P = EMITipoContenidoPieColumna;
        const P ePie = EsPieActivoRejilla(pRejilla) ? GetTipoContenidoPieColumna(pColumna) : P::SinContenido;
        // These two kinds accumulate the footer's own formula; SumaAcumulada adds up what the body
        // of the column shows. Other kinds need no accumulator.
        const bool bPropia = ePie == P::FormulaAcumulable || ePie == P::FormulaAcumulable3erPlano;
        VCFormula const &formula = bPropia ? GetContenidoPieColumna(pColumna) : GetContenidoCuerpoColumna(pColumna);
        // Registered under the column number, which is the key pieData() later uses to ask for the
        // total.
        if ((bPropia || ePie == P::SumaAcumulada) && !formula.IsEmpty())
            m_pLista->AddAcumulador(i, &formula, ePie == P::FormulaAcumulable3erPlano);
    }
    // The order matters: the reader must exist before its signals can be connected, and it starts
    // last so that it can't report rows before anyone listens.
    m_pLista->PrecargaPrimeraPagina();
    m_pLista->InitThreadLectorFichas();
    VCThreadLectorClientLista const *pLector = m_pLista->GetThreadLectorFichas();
    connect(pLector, &VCThreadLectorClientLista::fichasLeidas, this, &VCRejillaModel::onFichasLeidas);
    connect(pLector, &VCThreadLectorClient::celdillaLeida, this, &VCRejillaModel::PintaPronto);
    connect(m_pLista.get(), &VCProcesador::fichaChanged, this, [this](unsigned int nDir) {
        // A record that isn't in the list gives row -1, which PintaFilas ignores.
        const int nFila = Localiza(nDir);
        PintaFilas(nFila, nFila);
    });
    m_pLista->StartThreadLectorFichas();
}

void VCRejillaModel::Suelta()
{
    // A held editor would keep submit() from writing the row, so the hold is lifted first.
    m_bRetenida = false;
    // If the record can't be written, the edit is abandoned, so callers may go on to replace the
    // list either way.
    if (!submit())
        DeleteFichaEdicion();
}

VCMapObjeto const *VCRejillaModel::GetRejilla() const { return m_pLista ? m_pLista->m_pMOMain : nullptr; }

// --- Rows --------------------------------------------------------------------------------------------------------------

VCTabladir const &VCRejillaModel::Tabladir() const { return m_pLista->GetTabladir(); }

int VCRejillaModel::Localiza(unsigned int nDir) const
{
    return int(m_pLista->GetPropietario()->m_pTabladir->LocalizarDir(nDir));     // absent: all bits set, so -1
}

int VCRejillaModel::rowCount(QModelIndex const &parent) const
{
    // The new row adds one: with 10 records and a new one being edited there are 11 rows, and the
    // new one is row 10. A valid parent has no children, as the table is flat.
    return m_pLista && !parent.isValid() ? int(Tabladir().GetCuenta()) + EsEdicionAlta() : 0;
}

int VCRejillaModel::columnCount(QModelIndex const &parent) const
{
    return m_pLista && !parent.isValid() ? int(m_columnas.size()) : 0;
}

unsigned int VCRejillaModel::GetDir(QModelIndex const &index) const
{
    // The new row lies just past the list: with 10 records, row 10 fails the comparison and gives
    // 0.
    return m_pLista && index.isValid() && unsigned(index.row()) < Tabladir().GetCuenta() ? Tabladir().GetDir(unsigned(index.row())) : 0;
}

VCClientFicha *VCRejillaModel::GetFichaAt(QModelIndex const &index) const
{
    // The edited row answers with its own record, so what the user has typed but not yet written
    // is seen by formulas and cells alike.
    if (index.isValid() && index.row() == FilaEdicion())
        return m_pFichaEdicion.get();
    const unsigned int nDir = GetDir(index);
    // LeerFicha fills the list's single working record, which is why the pointer holds just until
    // another row is read.
    return nDir && m_pLista->LeerFicha(nDir) ? m_pLista->GetClientFicha() : nullptr;
}

VCClientFicha *VCRejillaModel::FichaParaPintar(QModelIndex const &index, bool &bPendiente) const
{
    bPendiente = false;
    const unsigned int nDir = GetDir(index);
    // Falls back to reading at once when the background is switched off. The edited row and the
    // new one have nothing to wait for.
    if (!m_bLecturaEnFondo || !nDir || index.row() == FilaEdicion())
        return GetFichaAt(index);
    VCClientFicha *pFicha = m_pLista->GetClientFicha();
    // A cached record is loaded into the list's shared working record, so this pointer too is
    // overwritten by the next read.
    if (pFicha->LeerFromCache(nDir))
        return pFicha;
    // When the request isn't taken, the row is not noted as pending and its cells stay blank
    // instead of showing dots.
    bPendiente = m_pLista->PideFila(unsigned(index.row()));
    if (bPendiente)
        m_pendientes.insert(index.row());
    return nullptr;
}

void VCRejillaModel::PintaFilas(int nPrimera, int nUltima)
{
    // Rows may have gone since the range was noted. With 3 rows left, a range of 5 to 8 becomes 5
    // to 2 and is dropped; 1 to 8 becomes 1 to 2.
    nUltima = qMin(nUltima, rowCount() - 1);
    if (nPrimera >= 0 && nPrimera <= nUltima && columnCount())
        emit dataChanged(index(nPrimera, 0), index(nUltima, columnCount() - 1));
}

// Around a change of the list: handlers of "list changed" run after the notices to the views, not between them.
class VCCambioCallado
{
public:
    // Must be created before the model's begin notice and outlive its end notice: construction
    // announces the change to the list's listeners and destruction reports it done. Works on the
    // owner of the list, whose signals are the ones listened to.
    VCCambioCallado(VCProcesadorLista &lista, int nCambio) : m_pLista(lista.GetPropietario()), m_nCambio(nCambio)
    {
        emit m_pLista->tabladirAboutToChange(nCambio);
    }
    ~VCCambioCallado() { emit m_pLista->tabladirChanged(m_nCambio); }
    Q_DISABLE_COPY(VCCambioCallado)

    template <typename Cambio> void operator()(Cambio cambio) const
    {
        // Mutes the list just for the change itself. Its own signals would otherwise reach
        // listeners while the model is between begin and end, when row numbers can't be relied on.
        const QSignalBlocker calla(m_pLista);
        cambio(*m_pLista);
    }

private:
    VCProcesadorLista *m_pLista;
    int m_nCambio;
};

// Most of what is read ahead nobody looks at.
void VCRejillaModel::onFichasLeidas(int nPrimera, int nUltima)
{
    // Takes the pending rows within the range, both ends included. With 3, 8 and 12 pending and
    // rows 5 to 10 read, just row 8 is repainted and forgotten.
    const auto desde = m_pendientes.lower_bound(nPrimera), hasta = m_pendientes.upper_bound(nUltima);
    for (auto it = desde; it != hasta; ++it)
        PintaPronto(*it);
    m_pendientes.erase(desde, hasta);
}

void VCRejillaModel::PintaPronto(int nFila)
{
    const bool bEspera = m_repintado.isActive();
    // Widens one range instead of keeping a list: rows 4, 9 and 2 arriving during the wait are
    // painted as 2 to 9, including those between. When no wait is running, the range starts
    // afresh.
    m_nRepintaDesde = bEspera ? qMin(m_nRepintaDesde, nFila) : nFila;
    m_nRepintaHasta = bEspera ? qMax(m_nRepintaHasta, nFila) : nFila;
    if (!bEspera)
        m_repintado.start();
}

// A new list: no row stays edited.
template <typename Cambio> void VCRejillaModel::Cambia(int nCambio, Cambio cambio)
{
    // Ends the edit before any notice of the change, while the row and its list still match. A
    // list must have been set.
    Suelta();
    const VCCambioCallado callado(*m_pLista, nCambio);
    beginResetModel();
    callado(cambio);
    endResetModel();
}

void VCRejillaModel::Reset()
{
    beginResetModel();
    endResetModel();
}

void VCRejillaModel::SetTabladir(VCTabladir *pTabladir)
{
    // The change is made on the owner that Cambia hands in, which need not be the processor this
    // model holds.
    Cambia(VCProcesadorLista::eSet, [&](VCProcesadorLista &lista) { lista.SetTabladir(pTabladir); });
}

void VCRejillaModel::AddTabladir(VCTabladir *pTabladir)
{
    Cambia(VCProcesadorLista::eAnadir, [&](VCProcesadorLista &lista) { lista.Anadir(*pTabladir, false); });
}

void VCRejillaModel::RemoveTabladir(VCTabladir *pTabladir)
{
    Cambia(VCProcesadorLista::eQuitar, [&](VCProcesadorLista &lista) { lista.Quitar(*pTabladir); });
}

void VCRejillaModel::cruzarTabladir(VCTabladir *pTabladir)
{
    Cambia(VCProcesadorLista::eCruzar, [&](VCProcesadorLista &lista) { lista.Cruzar(*pTabladir); });
}

int VCRejillaModel::AddDir(unsigned int nDir)
{
    // Without a list, with a null record or with a duplicate nothing is changed and no notice goes
    // out.
    if (!m_pLista || !nDir || Localiza(nDir) >= 0)
        return -1;
    VCTabladir const &lista = Tabladir();
    // Qt wants the row before it exists, so the position is worked out in advance. It must agree
    // with where AddDir will put the record: its sorted place, or else the end, above a new row
    // being edited.
    const int nFila = int(lista.EsOrdenada() ? lista.BuscarPosInsertSort(nDir) : lista.GetCuenta());
    const VCCambioCallado callado(*m_pLista, VCProcesadorLista::eAdd);
    beginInsertRows(QModelIndex(), nFila, nFila);
    callado([&](VCProcesadorLista &lista) {
        lista.AddDir(nDir);
        // Keeps the same record current: if row 5 is current, inserting at 3 or at 5 makes it 6,
        // while inserting at 8 leaves it at 5. A value of -1, for none, stays as it is.
        if (lista.m_nDirActual >= nFila)
            lista.m_nDirActual++;
    });
    endInsertRows();
    return nFila;
}

int VCRejillaModel::IncorporaFilaNueva(unsigned int nDir)
{
    const VCCambioCallado callado(*m_pLista, VCProcesadorLista::eAdd);
    VCTabladir const &lista = Tabladir();
    const int nUltima = int(lista.GetCuenta());
    const int nFila = lista.EsOrdenada() ? int(lista.BuscarPosInsertSort(nDir)) : nUltima;
    // The row is already on screen, so it is moved rather than inserted. With 10 records it stands
    // at row 10; if its sorted place is 4, it moves there and there are 11 rows before and after.
    // In last place nothing moves, and a move to the same spot would be refused by Qt.
    const bool bMueve = nFila != nUltima && beginMoveRows(QModelIndex(), nUltima, nUltima, QModelIndex(), nFila);
    // Dropping the edited record removes the extra row and AddDir puts one back. Both happen
    // without a stop between them, so the row count is right when the move ends.
    m_pFichaEdicion.reset();
    callado([&](VCProcesadorLista &propietario) { propietario.AddDir(nDir); });
    if (bMueve)
        endMoveRows();
    // A move carries the row along without asking for its cells again, and these now come from the
    // list.
    PintaFilas(nFila, nFila);
    return nFila;
}

bool VCRejillaModel::RemoveAt(unsigned int nFila)
{
    // The new row is outside the list's count and so can't be removed here.
    if (!m_pLista || nFila >= Tabladir().GetCuenta())
        return false;
    // The edit ends first, while its row still exists.
    if (int(nFila) == FilaEdicion())
        Suelta();
    const VCCambioCallado callado(*m_pLista, VCProcesadorLista::eRemove);
    beginRemoveRows(QModelIndex(), int(nFila), int(nFila));
    callado([&](VCProcesadorLista &lista) {
        lista.RemoveDirAt(nFila, 1);
        // Current row 5 becomes 4 when row 3 goes; a current row above the removed one keeps its
        // number.
        if (lista.m_nDirActual > int(nFila))
            lista.m_nDirActual--;
    });
    endRemoveRows();
    return true;
}

void VCRejillaModel::sort(int nColumna, Qt::SortOrder eOrden)
{
    VCColumna const *pColumna = Columna(nColumna);
    // An edited record that can't be written stops the sorting, since its row would move away
    // under the editor.
    if (!pColumna || !submit())
        return;
    // The current and the selected records stay so, wherever they go.
    const VCCambioCallado callado(*m_pLista, VCProcesadorLista::eOrdenar);
    emit layoutAboutToBeChanged();
    VCProcesadorLista *pPropietario = m_pLista->GetPropietario();
    const QModelIndexList antes = persistentIndexList();
    std::vector<unsigned int> dirs;
    // Row numbers mean nothing after sorting, so the record behind each persistent index is noted
    // now and looked up again afterwards.
    for (QModelIndex const &index : antes)
        dirs.push_back(GetDir(index));
    const unsigned int nActual = GetDir(index(pPropietario->m_nDirActual, 0));
    callado([&](VCProcesadorLista &propietario) {
        // The list is sorted upwards and then turned round for descending order. If sorting fails,
        // nothing is inverted, so the former order stays.
        if (m_pLista->Ordenar(*pColumna->contenido.pFormula, true, GetMainWindow()) && eOrden == Qt::DescendingOrder)
            propietario.InvertirOrden();
    });
    QModelIndexList despues;
    for (int i = 0; i < antes.size(); i++)
        despues.append(index(Localiza(dirs[size_t(i)]), antes.at(i).column()));
    // Views keep their selection and current cell as persistent indexes, so this is what makes
    // them follow their records.
    changePersistentIndexList(antes, despues);
    pPropietario->m_nDirActual = nActual ? Localiza(nActual) : -1;
    emit layoutChanged();
}

// --- Cells -------------------------------------------------------------------------------------------------------------

VCDato VCRejillaModel::Calcula(VCClientFicha *pFicha, VCFormula const &formula) const
{
    // Computes with the record handed in instead of the list's current one, which lets the edited
    // row use its unwritten values.
    return m_pLista->CalcularFormulaConFichaExterna(pFicha, formula);
}

VCMapObjeto const *VCRejillaModel::CalculaCondicionEstilo(VCMapObjeto const *pColumna, VCClientFicha *pFicha) const
{
    VCMapObjeto::Sublista const *pEstilos = pFicha ? pColumna->GetSublista(EMITipoMapObjeto::CondicionEstilo) : nullptr;
    if (!pEstilos)
        return nullptr;
    // The first style that applies wins, so their order matters. One without a formula always
    // applies and hides those after it. Without a record, no style is tried.
    for (VCMapObjeto const *pEstilo : *pEstilos) {
        if (!TieneFormulaCondicionEstilo(pEstilo) || !Calcula(pFicha, GetFormulaCondicionEstilo(pEstilo)).GetValor().IsZero())
            return pEstilo;
    }
    return nullptr;
}

QVariant VCRejillaModel::data(QModelIndex const &index, int nRole) const
{
    // Views ask while they paint: a box for each record that a lost server owes would never end.
    const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);
    VCColumna const *pColumna = index.isValid() ? Columna(index.column()) : nullptr;
    if (!pColumna)
        return QVariant();
    VCMapObjeto const *pObjeto = pColumna->pColumna;
    if (nRole == Qt::TextAlignmentRole)
        return int(GetAlineamientoTextoCuerpo(pObjeto));
    // Rows that aren't being edited give no edit value, whatever their cells show.
    if (nRole == Qt::EditRole)
        return index.row() == FilaEdicion() ? GetDataEdicion(*pColumna) : QVariant();
    const bool bEstilo = nRole == Qt::FontRole || nRole == Qt::BackgroundRole || nRole == Qt::ForegroundRole;
    const bool bTexto = nRole == Qt::DisplayRole || nRole == Qt::ToolTipRole;
    // Roles that have no answer leave here, before a record is read or requested for them.
    if (!bEstilo && !bTexto && nRole != RolTextoSinFormato && (nRole != Qt::DecorationRole || pColumna->icono.pFormula->IsEmpty()))
        return QVariant();

    // Most columns look the same for all records: these need not be read for that.
    bool bPendiente = false;
    // RolTextoSinFormato reads the record at once even when the background is on, because dots
    // would be of no use to whoever wants the real text. The other roles accept a pending record.
    VCClientFicha *pFicha = bEstilo && !pObjeto->GetSublista(EMITipoMapObjeto::CondicionEstilo) ? nullptr
        : nRole == RolTextoSinFormato ? GetFichaAt(index) : FichaParaPintar(index, bPendiente);
    if (bEstilo) {
        VCMapObjeto const *pEstilo = CalculaCondicionEstilo(pObjeto, pFicha);
        if (nRole == Qt::FontRole)
            return (pEstilo ? GetFuenteCondicionEstilo(pEstilo) : GetFuenteCuerpoColumna(pObjeto)).getFont();
        // Without a style no colour is given, so the view's own background shows through.
        if (nRole == Qt::BackgroundRole)
            return pEstilo ? GetColorFondoCondicionEstilo(pEstilo).getColor(QPalette::Active) : QVariant();
        return (pEstilo ? GetColorTextoCondicionEstilo(pEstilo) : GetColorCuerpoColumna(pObjeto)).getColor(QPalette::Active);
    }
    // Dots go to the display role alone; a tooltip or an icon of a pending row is left out.
    if (!pFicha)
        return bPendiente && nRole == Qt::DisplayRole ? Puntos() : QVariant();
    if (nRole == RolTextoSinFormato)
        return Calcula(pFicha, *pColumna->contenido.pFormula).GetTexto();
    if (nRole == Qt::DecorationRole)
        return GetData(index, pFicha, pColumna->icono, true);
    const QVariant valor = GetData(index, pFicha, pColumna->contenido, false);
    // A tooltip takes texts and nothing else, so a column of pictures has none.
    return nRole == Qt::DisplayRole || valor.type() == QVariant::String ? valor : QVariant();
}

QVariant VCRejillaModel::GetData(QModelIndex const &index, VCClientFicha *pFicha, VCContenido const &contenido, bool bIcono) const
{
    VCMapObjeto const *pColumna = GetColumna(index.column());
    if (!contenido.bCampo) {
        const VCDato dato = Calcula(pFicha, *contenido.pFormula);
        // A computed number has no field behind it, hence the null: the number of decimals then
        // comes from the column or from the default.
        return dato.GetTipo() == VCDato::eNumero ? FormateaDatoParaColumna(pFicha, pColumna, nullptr, dato.GetValor()) : dato.GetTexto();
    }
    if (!contenido.campo.EsValido())
        return QString();
    // A row of -1 tells the calls below that there is no cell to repaint later, so the value has
    // to be read at once.
    const int nFila = m_bLecturaEnFondo ? index.row() : -1;
    bool bPendiente;
    // Follows the path from the row's record to the one that holds the field. Null means either
    // that a record on the way is still being read, shown as dots, or that the path ends nowhere,
    // shown blank.
    VCClientFicha *pDuena = contenido.campo.Llega(*m_pLista, pFicha, nFila, index.column(), bPendiente);
    if (!pDuena)
        return bPendiente ? Puntos() : QString();
    // What the user does to the edited record's texts and pictures is there alone.
    return GetDataCampo(pDuena, pColumna, contenido.campo, bIcono, pDuena == m_pFichaEdicion.get() ? -1 : nFila, index.column());
}

static QVariant Imagen(QImage const &imagen, bool bIcono)
{
    if (imagen.isNull())
        return QVariant();
    // The decoration role gets an icon, the display role the picture itself for the delegate to
    // draw.
    return bIcono ? QVariant(QIcon(QPixmap::fromImage(imagen))) : QVariant(imagen);
}

static QIcon IconoDibujo()
{
    // Shown in place of a picture until its data has been read.
    QString szIcono;
    VCMapObjeto::GetMapInfoMimeSourceIcos(EMITipoMapObjeto::Dibujo, szIcono, 0);
    return QIcon(szIcono);
}

QVariant VCRejillaModel::GetDataCampo(VCClientFicha *pFicha, VCMapObjeto const *pColumna, VCCampoLista const &campo, bool bIcono, int nFila,
                                      int nColumna) const
{
    VCMapObjeto const *pCampo = campo.GetCampo();
    // Fields that refer to a static table come before the switch, because their stored value is an
    // item's key: what is shown is the item's picture or name.
    if (VCMapObjeto const *pEstatica = campo.GetEstatica()) {
        if (!campo.EsDibujo())
            return GetNombreItemTablaEstatica(pEstatica, campo.GetItem(*pFicha));
        VCImagen const *pImagen = GetImagenItemTablaEstatica(pEstatica, campo.GetItem(*pFicha));
        return pImagen ? Imagen(pImagen->GetImage(), bIcono) : QVariant();
    }
    QString szTexto;
    switch (GetTipoCampo(pCampo)) {
    case EMITipoCampo::Numerico:
    case EMITipoCampo::FormulaNumerica: {
        VCDecimal nValor;
        pFicha->GetCampo(campo.GetNumeroCampo(), nValor);
        return FormateaDatoParaColumna(pFicha, pColumna, pCampo, nValor);
    }
    case EMITipoCampo::Objeto: {
        // Binary contents are shown as the field's text, without loading the object itself.
        if (GetTipoCampoObjeto(pCampo) == EMITipoCampoObjeto::Binario) {
            pFicha->GetCampo(campo.GetNumeroCampo(), szTexto);
            return szTexto;
        }
        // Texts and pictures are loaded apart from the record. Until that is done the cell shows
        // the drawing icon or dots, and the row and column say which cell to repaint.
        if (!campo.CargaObjeto(*pFicha, *m_pLista, nFila, nColumna))
            return campo.EsDibujo() ? QVariant(IconoDibujo()) : Puntos();
        VCCampoObjeto const *pObjeto = pFicha->m_pRegistro->GetCampoObjeto(pCampo->GetIdentificador());
        // A loaded but empty object gives a blank cell, not dots, since nothing more is coming.
        if (!pObjeto || pObjeto->IsEmpty())
            return QString();
        if (campo.EsDibujo())
            return Imagen(pObjeto->GetImage(), bIcono);
        pObjeto->GetTexto(szTexto);
        FormateaDatoParaColumna(pCampo, szTexto);
        return szTexto;
    }
    default:
        // Remaining types, such as dates and plain texts, are written as the user's locale has
        // them.
        pFicha->GetCampo_DefaultLocaleFormat(campo.GetNumeroCampo(), szTexto);
        return szTexto;
    }
}

// Long texts would be laid out at each painting.
void VCRejillaModel::FormateaDatoParaColumna(VCMapObjeto const *pCampo, QString &szTexto) const
{
    constexpr int nCorte = 3000, nMaximoEnriquecido = 5000;
    const bool bEnriquecido = GetTipoCampoObjeto(pCampo) == EMITipoCampoObjeto::TextoEnriquecido;
    // Both kinds are cut to 3000 characters, but rich text is left whole up to 5000: one of 4000
    // stays as it is, one of 6000 becomes 3000 plus the dots.
    if (szTexto.size() > (bEnriquecido ? nMaximoEnriquecido : nCorte))
        szTexto = szTexto.left(nCorte) + Puntos();
}

static QString TextoNumero(VCDecimal nValor, EMITipoFormatoNumerico eFormato, int nDecimales)
{
    switch (eFormato) {
    case EMITipoFormatoNumerico::Ninguno: return nValor.toString(nDecimales, false);
    case EMITipoFormatoNumerico::Local: return QLocale().toString(nValor.toDouble(), 'f', nDecimales);
    // The symbol is replaced by a space and trimmed away, leaving the locale's currency layout:
    // 1234.5 gives 1,234.50 in US English. nDecimales plays no part here.
    case EMITipoFormatoNumerico::Moneda: return QLocale().toCurrencyString(nValor.toDouble(), QStringLiteral(" ")).trimmed();
    }
    return QString();                                     // a value that nobody knows
}

QString VCRejillaModel::FormateaDatoParaColumna(VCClientFicha *pFicha, VCMapObjeto const *pColumna, VCMapObjeto const *pCampo, VCDecimal nValor) const
{
    constexpr int nDecimalesFormula = 6;
    // The column's own formula for decimals comes first, then the field's setting, then 6 for
    // computed contents.
    const int nDecimales = TieneFormulaDecimalesColumna(pColumna) ? Calcula(pFicha, GetDecimalesColumna(pColumna)).GetValor().toInt32()
        : pCampo                                                  ? GetDecimalesCampo(pCampo)
                                                                  : nDecimalesFormula;
    const QString szNumero = TextoNumero(nValor, GetFormatoNumericoCuerpoColumna(pColumna), nDecimales);
    // Keeps a prefix or suffix from standing alone around no number.
    if (szNumero.isEmpty())
        return szNumero;
    const QString szPrefijo = TieneFormulaPrefijoColumna(pColumna) ? Calcula(pFicha, GetPrefijoColumna(pColumna)).GetTexto() : QString();
    const QString szSufijo = TieneFormulaSufijoColumna(pColumna) ? Calcula(pFicha, GetSufijoColumna(pColumna)).GetTexto() : QString();
    return szPrefijo + szNumero + szSufijo;
}

// While a row is edited, cells that can't be are shown so.
Qt::ItemFlags VCRejillaModel::flags(QModelIndex const &index) const
{
    VCColumna const *pColumna = index.isValid() ? Columna(index.column()) : nullptr;
    // Without a column, or in a grid that isn't editable, the base class decides.
    if (!pColumna || !EsEditableRejilla(GetRejilla()))
        return VCModel::flags(index);
    constexpr Qt::ItemFlags editable = Qt::ItemIsSelectable | Qt::ItemIsEditable | Qt::ItemIsEnabled;
    const Qt::ItemFlags fija = m_pFichaEdicion ? Qt::ItemIsSelectable : Qt::ItemIsSelectable | Qt::ItemIsEnabled;
    if (!pColumna->bEditable)
        return fija;
    // Columns without a condition are settled here, so their flags never cause a record to be
    // read.
    if (!TieneCondicionEdicionCuerpoColumna(pColumna->pColumna))
        return editable;
    bool bPendiente;
    VCClientFicha *pFicha = FichaParaPintar(index, bPendiente);
    // While the record is pending the cell counts as fixed. FichaParaPintar has noted the row, so
    // it is repainted on arrival and a view can ask again.
    return pFicha && !Calcula(pFicha, GetCondicionEdicionCuerpoColumna(pColumna->pColumna)).GetValor().IsZero() ? editable : fija;
}

// --- Headers and footer ------------------------------------------------------------------------------------------------

QVariant VCRejillaModel::GetDataCabeceraVertical(int nSeccion, int nRole) const
{
    // The selection mark needs both multiple selection and the toggling header. Otherwise the
    // header shows the record's number, and nothing for the new row, which has none yet.
    if (!EsMultiseleccionRejilla(GetRejilla()) || !IsToggleCabeceraVertical(GetRejilla())) {
        const bool bTexto = nRole == Qt::DisplayRole && nSeccion >= 0 && unsigned(nSeccion) < Tabladir().GetCuenta();
        return bTexto ? tr("%1").arg(Tabladir().GetDir(unsigned(nSeccion))) : QVariant();
    }
    if (nRole == Qt::SizeHintRole)
        return QSize(24, 0);
    auto const *pVista = m_pControl ? qobject_cast<QAbstractItemView const *>(m_pControl->GetWidgetMain()) : nullptr;
    // The mark appears when the whole row is selected, not just some of its cells, and needs a
    // control whose main widget is an item view.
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
        // A header without a formula falls back to the column's name. The formula is computed by
        // the list, not for any particular row.
        return formula.IsEmpty() ? pColumna->GetNombre() : m_pLista->CalcularFormula(formula).GetTexto();
    }
    case Qt::FontRole: return GetFuenteCabeceraColumna(pColumna).getFont();
    case Qt::TextAlignmentRole: return int(GetAlineamientoTextoCabecera(pColumna));
    case Qt::ForegroundRole: return GetColorTextoCabeceraColumna(pColumna).getColor(QPalette::Active);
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
    // Footer texts take the header's colour.
    if (nRole == Qt::ForegroundRole)
        return GetColorTextoCabeceraColumna(pColumna).getColor(QPalette::Active);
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
        // This total is worked out in the background, so dots stand for it until it is complete;
        // after that it is read like the other accumulated ones.
        if (!formula.IsEmpty() && !m_pLista->EstaAcumulado(nColumna))
            return Puntos();
        [[fallthrough]];
    // Finds the accumulator that PostInit registered under this column number.
    default: nValor = m_pLista->GetAcumulado(nColumna);
    }
    const QString szTotal = TextoNumero(nValor, GetFormatoNumericoPieColumna(pColumna), GetNumeroDecimalesPieColumna(pColumna));
    // A number that can't be formatted gives no value at all, rather than an empty text.
    return szTotal.isEmpty() ? QVariant() : szTotal;
}
