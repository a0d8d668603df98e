/*
 * Presents a list of records as a table with one column per field, and lets rows be edited,
 * sorted, deleted and split off. Init() takes the list and has PostInit() build m_columnas, which
 * painting, editing and sorting consult to find the field of a column. data() fetches a record
 * only for the roles that need one, and GetTexto() decides whether a cell shows a name or the
 * field itself. Sorting and deleting submit the edited row first and give up if it can't be
 * written.
 */
#include "vctabladirmodel.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "processes/vcthreadlectorclientlista.h"
#include "processes/vctransaccionexception.h"
#include "protocol/llamadaremota.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "records/vctransaccion.h"
#include "session/vcmotivofallo.h"
#include "shell/windows/vcmainwindow.h"
#include <QFont>
#include <QPalette>
#include <QScopedValueRollback>

VCTabladirModel::VCTabladirModel(QObject *pParent)
    : VCModeloDeCeldas(pParent)
{
    // Each of these signals can come with a new number of records, which is part of the first
    // title.
    connect(this, &QAbstractItemModel::rowsInserted, this, &VCTabladirModel::PintaCuenta);
    connect(this, &QAbstractItemModel::rowsRemoved, this, &VCTabladirModel::PintaCuenta);
    connect(this, &VCModeloDeCeldas::signalFichaDadaAlta, this, &VCTabladirModel::PintaCuenta);
}

VCTabladirModel::~VCTabladirModel() = default;

void VCTabladirModel::Init(VCMainSucursalRunData *pSucursal, VCIdentificadorPrimario const &idTabla, VCTabladir *pTabladir)
{
    auto *pLista = new VCProcesadorListaClient(pSucursal, idTabla);
    pLista->SetTabladir(pTabladir);
    Init(pLista);
}

void VCTabladirModel::Init(VCProcesadorListaClient *pProcesador)
{
    TomaLista(pProcesador, [this] { PostInit(); });
    // The first title looks different while the records are being read, so it is repainted when
    // the thread ends. UniqueConnection prevents a double connection if the same list is set
    // again.
    if (pProcesador)
        connect(pProcesador->GetThreadLectorFichas(), &QThread::finished, this, &VCTabladirModel::PintaCuenta, Qt::UniqueConnection);
}

// --- Columns -----------------------------------------------------------------------------------------------------------

void VCTabladirModel::PostInit()
{
    // Cleared before the early return, so that a model without a list or without fields keeps no
    // columns of the previous table.
    m_columnas.clear();
    VCMapObjeto const *pTabla = m_pLista ? m_pLista->GetMapTabla() : nullptr;
    VCMapObjeto::Sublista const *pCampos = pTabla ? pTabla->GetSublista(EMITipoMapObjeto::Campo) : nullptr;
    if (!pCampos)
        return;
    // Each column keeps its field, the path to the field's own value and the path to a name for
    // it. The last one may be invalid, which GetTexto() checks.
    for (VCMapObjeto const *pCampo : *pCampos)
        m_columnas.push_back({pCampo, {pTabla, pCampo->GetIdentificador().GetTexto()}, {pTabla, VCCampoLista::RutaDelNombre(pCampo)}});
    const auto esExtension = [](VCMapObjeto const *pCampo) {
        return GetTipoCampo(pCampo) == EMITipoCampo::PunteroVirtual && GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::MaestroExtension;
    };
    // Extension pointers are dropped only at the end, because the column number is also used as
    // the field number in the record. With the fields A, extension, B, extension, three columns
    // remain and B is still number 2; removing the middle one would make B read the wrong field.
    while (!m_columnas.empty() && esExtension(m_columnas.back().pCampo))
        m_columnas.pop_back();
}

VCMapObjeto const *VCTabladirModel::GetMapCampo(int nColumna) const
{
    // A column out of range, including the -1 of an invalid index, gives null, which the callers
    // take as no field.
    return nColumna >= 0 && nColumna < columnCount() ? m_columnas[size_t(nColumna)].pCampo : nullptr;
}

bool VCTabladirModel::EsEditable(int nColumna) const
{
    VCMapObjeto const *pCampo = GetMapCampo(nColumna);
    // Relies on the order of EMITipoCampo: the types before Objeto are editable, and from there on
    // only fields whose path leads to an object.
    return pCampo && (GetTipoCampo(pCampo) < EMITipoCampo::Objeto || m_columnas[size_t(nColumna)].campo.EsObjeto());
}

// The first title also shows the number of records: after "#", or after "." while the records are being read.
QVariant VCTabladirModel::headerData(int nSeccion, Qt::Orientation orientacion, int nRole) const
{
    if (nRole != Qt::DisplayRole || !m_pLista)
        return QVariant();
    // Rows are titled with their record number, not their position. The row for a new record, at
    // position GetCuenta(), has no number yet and stays blank.
    if (orientacion == Qt::Vertical)
        return nSeccion >= 0 && nSeccion < GetCuenta() ? QString::number(m_pLista->GetTabladir().GetDir(unsigned(nSeccion))) : QVariant();
    VCMapObjeto const *pCampo = GetMapCampo(nSeccion);
    if (!pCampo)
        return QVariant();
    if (nSeccion)
        return pCampo->GetNombre();
    const bool bLeyendo = m_pLista->GetThreadLectorFichas()->isRunning();
    return pCampo->GetNombre() + (bLeyendo ? QStringLiteral(" .%1") : QStringLiteral(" #%1")).arg(GetCuenta());
}

void VCTabladirModel::PintaCuenta()
{
    // Without columns there is no section 0 to announce.
    if (columnCount())
        emit headerDataChanged(Qt::Horizontal, 0, 0);
}

void VCTabladirModel::sort(int nColumna, Qt::SortOrder eOrden)
{
    VCMapObjeto const *pCampo = GetMapCampo(nColumna);
    // The edited row is written before the rows change places. If that fails, the order stays as
    // it is.
    if (!pCampo || !submit())
        return;
    // A pointer to a master is sorted by the name that its cells show, not by the stored code. If
    // there is no path to a name, the identifier of the field is used.
    QString szCampo = GetTipoCampoPuntero(pCampo) == EMITipoCampoPuntero::Maestro ? VCCampoLista::RutaDelNombre(pCampo) : QString();
    if (szCampo.isEmpty())
        szCampo = pCampo->GetIdentificador().GetTexto();
    Ordena([&] { return m_pLista->Ordenar(szCampo, true, GetMainWindow()); }, eOrden);
}

// --- Cells -------------------------------------------------------------------------------------------------------------

QVariant VCTabladirModel::data(QModelIndex const &index, int nRole) const
{
    const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);      // called while views are painted
    const VCMainSucursalRunData::SoloMuestra muestra;
    VCMapObjeto const *pCampo = index.isValid() ? GetMapCampo(index.column()) : nullptr;
    if (!pCampo)
        return QVariant();
    // The Qt roles above ToolTipRole that are handled here, such as font, alignment and colours,
    // depend on the column and the row position. They are answered before any record is fetched.
    if (nRole > Qt::ToolTipRole)
        return GetAspecto(index, nRole);
    VCCampoLista const &campo = m_columnas[size_t(index.column())].campo;
    // Also avoids fetching a record: only drawings have a decoration, and only object fields have
    // a tip.
    if ((nRole == Qt::DecorationRole && !campo.EsDibujo()) || (nRole == Qt::ToolTipRole && GetTipoCampo(pCampo) != EMITipoCampo::Objeto))
        return QVariant();
    bool bPendiente = false;
    // Editing asks for the record itself, while painting accepts that it may still be pending. The
    // cell then shows Puntos() instead of a text, and the other roles get nothing.
    VCClientFicha *pFicha = nRole == Qt::EditRole ? GetFichaAt(index) : FichaParaPintar(index, bPendiente);
    if (!pFicha)
        return bPendiente && nRole == Qt::DisplayRole ? Puntos() : QVariant();
    QVariant valor;
    switch (nRole) {
    case Qt::DisplayRole: return GetTexto(index, *pFicha);
    case Qt::EditRole: return GetDataEdicion(*pFicha, index.column());
    case Qt::DecorationRole:
        valor = GetDataCampo(index, pFicha, campo, false);
        // A text in place of the image is no decoration, so the view gets an empty value.
        return valor.type() == QVariant::String ? QVariant() : valor;
    default:
        pFicha->m_pRegistro->GetCampo(index.column(), valor);
        return TextoDeTip(valor, pCampo);
    }
}

// Pointers show the name of their master. If there is no master or it has no name, they show the code.
QVariant VCTabladirModel::GetTexto(QModelIndex const &index, VCClientFicha &ficha) const
{
    VCColumna const &columna = m_columnas[size_t(index.column())];
    // The image is delivered through DecorationRole; a text here would be painted with it.
    if (columna.campo.EsDibujo())
        return QString();
    const bool bMaestro = GetTipoCampoPuntero(columna.pCampo) == EMITipoCampoPuntero::Maestro;
    // An empty pointer shows a blank cell. Without this test it would go on to the fallback and
    // show its empty code.
    if (bMaestro && ficha.IsEmpty(index.column()))
        return QString();
    if (columna.nombre.EsValido()) {
        const QVariant nombre = GetDataCampo(index, &ficha, columna.nombre, false);
        // Only pointers to a master fall back to the code. In other columns an empty name is
        // returned as it is.
        if (!bMaestro || !nombre.toString().isEmpty())
            return nombre;
    }
    return GetDataCampo(index, &ficha, columna.campo, false);
}

QVariant VCTabladirModel::FormateaCampo(QModelIndex const &, VCClientFicha &fila, VCClientFicha &duena, VCCampoLista const &campo) const
{
    VCMapObjeto const *pCampo = campo.GetCampo();
    const EMITipoCampo eTipo = GetTipoCampo(pCampo);
    // Only numbers of the row's own record are formatted here, with the decimals of the field:
    // 12345.5 with two decimals becomes 12.345,50 in a Spanish locale. Numbers reached through a
    // pointer take the text that their record gives.
    if (&duena == &fila && (eTipo == EMITipoCampo::Numerico || eTipo == EMITipoCampo::FormulaNumerica)) {
        VCDecimal nValor;
        duena.GetCampo(campo.GetNumeroCampo(), nValor);
        return QLocale().toString(nValor.toDouble(), 'f', GetDecimalesCampo(pCampo));
    }
    QString szTexto;
    if (!campo.EsObjeto()) {
        duena.GetCampo(campo.GetNumeroCampo(), szTexto);
        return szTexto;
    }
    szTexto = TextoDeObjeto(duena, campo);
    // Long texts are cut for display: a plain one of 3200 characters keeps its first 3000,
    // followed by Puntos(), while a rich text of that length is shown whole.
    const int nMaximo = GetTipoCampoObjeto(pCampo) == EMITipoCampoObjeto::TextoEnriquecido ? 5000 : 3000;
    return szTexto.size() > nMaximo ? szTexto.left(nMaximo) + Puntos() : szTexto;
}

QVariant VCTabladirModel::GetAspecto(QModelIndex const &index, int nRole) const
{
    using T = EMITipoCampo;
    VCColumna const &columna = m_columnas[size_t(index.column())];
    // Records fill the rows from 0 to GetCuenta() - 1, so with 10 of them row 10 is the one for a
    // new record, shown in bold.
    if (nRole == Qt::FontRole && index.row() == GetCuenta()) {
        QFont negrita;
        negrita.setBold(true);
        return negrita;
    }
    // A pointer to a master normally shows a name, so it keeps the default alignment of text
    // whatever the type of its code.
    if (nRole == Qt::TextAlignmentRole && GetTipoCampoPuntero(columna.pCampo) != EMITipoCampoPuntero::Maestro) {
        const T eTipo = GetTipoCampo(columna.pCampo);
        if (eTipo == T::Numerico || eTipo == T::Booleano || eTipo == T::FormulaNumerica || eTipo == T::Fecha || eTipo == T::FormulaFecha)
            return int(Qt::AlignRight | Qt::AlignVCenter);
        return columna.campo.EsDibujo() ? int(Qt::AlignCenter) : QVariant();
    }
    const bool bColor = nRole == Qt::BackgroundRole || nRole == Qt::ForegroundRole;
    // The palette is looked up only for the two colour roles. A table without one leaves the
    // colours to the view.
    if (QPalette const *pPaleta = bColor ? GetPaletaTabla(m_pLista->GetMapTabla()) : nullptr)
        return pPaleta->color(nRole == Qt::BackgroundRole ? QPalette::Base : QPalette::Text);
    return QVariant();
}

// Doesn't read the record, because views call this for each selected cell. If the record was
// deleted, the edit is refused when it begins.
Qt::ItemFlags VCTabladirModel::flags(QModelIndex const &index) const
{
    if (!index.isValid())
        return Qt::NoItemFlags;
    return VCModel::flags(index).setFlag(Qt::ItemIsEditable, EsEditable(index.column()));
}

// --- Changes -----------------------------------------------------------------------------------------------------------

bool VCTabladirModel::setData(QModelIndex const &index, QVariant const &valor, int nRole)
{
    // setEdicionAt() may have to write another row first. If the edit doesn't end up in this row,
    // the value is refused, so that it can't land in a different record.
    if (nRole != Qt::EditRole || !index.isValid() || !setEdicionAt(index) || index.row() != FilaEdicion())
        return false;
    SetDataEdicion(index.column(), valor);
    return true;
}

bool VCTabladirModel::EliminaFicha(QModelIndex const &index)
{
    if (!index.isValid())
        return false;
    // A new record that is still being entered isn't stored, so there is nothing to delete:
    // revert() discards it without a transaction.
    if (!EsEdicionAlta())
        return EliminaFichaAt(unsigned(index.row()));
    revert();
    return true;
}

bool VCTabladirModel::EliminaFichaAt(unsigned int nRow)
{
    // The record number is taken before submit(), because writing the edited row may move the
    // others. 0 means that the row holds no stored record.
    const unsigned int nDir = GetDir(index(int(nRow), 0));
    if (!nDir || !submit())
        return false;
    // Works on a copy, so that locking and reading don't replace the record that the list is
    // using.
    VCClientFicha ficha(*m_pLista->GetClientFicha());
    const QString szTabla = ficha.GetMapTabla()->GetNombre();
    VCTransaccion transaccion;
    VCMotivoFallo motivo;
    bool bEliminada = false;
    try {
        // Each step runs only if the one before has succeeded, and the last one ends the
        // transaction. bEliminada is therefore true only after the deletion has been completed.
        bEliminada = transaccion.Inicia(m_pLista->GetSucursal(), tr("Baja ficha %1: %2").arg(szTabla).arg(nDir))
            && ficha.LockLeer(nDir, transaccion.GetNumero()) && ficha.Eliminar(transaccion.GetNumero()) && transaccion.Finaliza();
    } catch (VCTransaccionException const &) {
    }
    // An exception leaves bEliminada false, so it ends here just like a step that returned false.
    // The transaction is aborted before the user is told.
    if (!bEliminada) {
        transaccion.Aborta();
        motivo.Avisa(tr("Error al eliminar ficha de: %1").arg(szTabla));
        return false;
    }
    motivo.DejaDeOir();
    // The row is searched again by record number, as nRow may be out of date after submit(). This
    // takes it out of the list, which the deletion itself hasn't done.
    return RemoveAt(unsigned(Localiza(nDir)));
}

// Splits the list and returns the part taken out as a new list, which the caller must own. Without
// a list it returns null.
VCProcesadorListaClient *VCTabladirModel::onPartir(unsigned int nRow)
{
    if (!m_pLista)
        return nullptr;
    auto *pResto = new VCProcesadorListaClient(*m_pLista);
    // The copy gets its own records here in place of those of the original. qMin() limits the
    // place to the end: row 12 in a list of 10 splits at 10.
    Cambia(VCProcesadorLista::ePartir, [&](VCProcesadorLista &lista) { pResto->SetTabladir(lista.Partir(qMin(nRow, unsigned(GetCuenta())))); });
    return pResto;
}
