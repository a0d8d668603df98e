// Editing in the grid. The model has the edited row and writes it; the control decides when editors open and close. Editors
// are opened again through timers, because the view is still closing the old one.
#include "campotecleado.h"
#include "catalogue/grids/columna.h"
#include "catalogue/processes/eventoconnect.h"
#include "catalogue/grids/rejilla.h"
#include "editviews/grid/vcmaprejillatableview.h"
#include "forms/widgets/vcedicionbuscadora.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcclientficha.h"
#include "vcpvcontrolrejilla.h"
#include "vcrejilladelegate.h"
#include "vcrejillamodel.h"
#include <QApplication>
#include <QFocusEvent>
#include <QPushButton>
#include <QScopedValueRollback>
#include <QScopeGuard>
#include <QTimer>

using Signal = EMISignalEventoConnect;
using Vista = QAbstractItemView;

void VCPVControlRejilla::ConectaEdicion()
{
    // signalCloseEditor is emitted before the view closes an editor. closeEditor arrives here after the view has
    // closed it, because the view was connected first.
    connect(m_pVista, &VCMapRejillaTableView::signalCloseEditor, this, &VCPVControlRejilla::onCloseControl);
    connect(m_pDelegado, &QAbstractItemDelegate::closeEditor, this, &VCPVControlRejilla::onCloseEditor);
    connect(m_pDelegado, &VCRejillaDelegate::signalCreadoEditorAt, this, &VCPVControlRejilla::onCreadoControl);
    connect(m_pDelegado, &VCRejillaDelegate::signalEventoCancelado, this, &VCPVControlRejilla::onEventoFocusOutControlCancelado);

    VCRejillaModel const *pModelo = m_pModelo.get();
    connect(pModelo, &VCRejillaModel::signalIniciadaEdicionFicha, this, &VCPVControlRejilla::onIniciadaEdicionFicha);
    // The row couldn't be written: opens the editor again that the user has left. If he is already in a field beside the
    // list, he can continue there, unless other users have changed the record: he must see that in the row.
    connect(pModelo, &VCRejillaModel::signalFalloEdicionFicha, this, [this] {
        VCMapObjeto const *pColumna = m_pModelo->GetColumna(m_pModelo->GetColumnaAbierta());
        QWidget const *pFoco = window()->focusWidget();   // after a message box the window isn't active yet
        if (pColumna && (!m_pModelo->FueRechazada() || !pFoco || isAncestorOf(pFoco) || qobject_cast<QPushButton const *>(pFoco)))
            EditaColumna(pColumna->GetIdentificador());
    });
    connect(pModelo, &VCRejillaModel::signalFichaDadaAlta, this, [this] { emit currentChanged(m_pModelo->index(GetFilas() - 1, 0), QModelIndex()); });

    // If a handler refuses, the edit of the row continues: opens the editor again, unless
    // the handler has chosen another column.
    const auto pregunta = [this](auto emite) {
        if (!m_bEventos)
            return true;
        bool bOK = true;
        m_idColumnaEditar = VCIdentificadorPrimario();
        emite(&bOK);
        if (!bOK && m_idColumnaEditar.IsEmpty())
            Reabre();
        return bOK;
    };
    connect(pModelo, &VCRejillaModel::signalPreAceptadaEdicionFicha, this, [this, pregunta](bool *pbOK) {
        *pbOK = pregunta([this](bool *pb) { emit signalPVC(Signal::PreEdicionAceptada, m_pVista, pb); });
    });
    connect(pModelo, &VCRejillaModel::signalPreCanceladaEdicionFicha, this, [this, pregunta](bool *pbOK) {
        *pbOK = pregunta([this](bool *pb) { emit signalPVC(Signal::PreEdicionCancelada, m_pVista, pb); });
    });
    connect(pModelo, &VCRejillaModel::signalAceptadaEdicionFicha, this, [this, pregunta] {
        pregunta([this](bool *pb) { emitSignalEdicionAceptada(m_pVista, pb); });
    });
    connect(pModelo, &VCRejillaModel::signalCanceladaEdicionFicha, this, [this, pregunta] {
        if (pregunta([this](bool *pb) { emitSignalEdicionCancelada(m_pVista, pb); }))
            SetEditando(false);
    });
}

void VCPVControlRejilla::SetEditando(bool bEditando)
{
    const Vista::EditTriggers modos = Vista::DoubleClicked | Vista::SelectedClicked | Vista::EditKeyPressed;
    m_pVista->setEditTriggers(bEditando ? modos | Vista::CurrentChanged : modos);
}

QWidget *VCPVControlRejilla::GetCurrentControlEdicion() const
{
    QWidget *pEditor = m_pVista->indexWidget(m_pModelo->GetIndexEdicion());
    return pEditor ? pEditor : m_pVista->indexWidget(m_pVista->currentIndex());
}

// --- Opening editors ---------------------------------------------------------------------------------------------------

void VCPVControlRejilla::onCreadoControl(QModelIndex const &index)
{
    m_ultimoCierre = QAbstractItemDelegate::NoHint;
    if (m_pModelo->setEdicionAt(index))
        return;
    QApplication::beep();                                 // the record can't be read, or another user has locked it
    QTimer::singleShot(0, this, &VCPVControlRejilla::onRechazadoInicioEdicionFicha);
}

void VCPVControlRejilla::onIniciadaEdicionFicha()
{
    if (!m_bEventos)
        return;
    bool bOK = true;
    emitSignalEdicionIniciada(m_pVista, &bOK);
    if (bOK) {
        SetEditando(true);
        return;
    }
    m_bEventos = false;                                   // until onRechazadoInicioEdicionFicha() has run
    QApplication::beep();
    QTimer::singleShot(0, this, &VCPVControlRejilla::onRechazadoInicioEdicionFicha);
}

void VCPVControlRejilla::CierraEditor(std::function<void()> const &entretanto)
{
    const QScopedValueRollback<bool> callados(m_bEventos, false);
    disconnect(m_pVista->selectionModel(), &QItemSelectionModel::currentChanged, this, &VCPVControlRejilla::onSelectChanged);
    const QPersistentModelIndex actual = m_pVista->currentIndex();
    const bool bFoco = m_pVista->isAncestorOf(m_pVista->GetFoco());        // false: it is already in the next widget
    m_pVista->reset();
    SetEditando(false);
    entretanto();
    m_pVista->setCurrentIndex(actual);
    if (bFoco)
        m_pVista->setFocus(Qt::OtherFocusReason);
    connect(m_pVista->selectionModel(), &QItemSelectionModel::currentChanged, this, &VCPVControlRejilla::onSelectChanged);
}

void VCPVControlRejilla::onRechazadoInicioEdicionFicha()
{
    CierraEditor([this] { m_pModelo->revert(); });
    m_bEventos = true;
}

void VCPVControlRejilla::Reabre()
{
    const QModelIndex index = m_pModelo->GetIndexEdicion();
    if (VCMapObjeto const *pColumna = index.isValid() ? m_pModelo->GetColumna(index.column()) : nullptr)
        EditaColumna(pColumna->GetIdentificador());
}

void VCPVControlRejilla::EditaColumna(VCIdentificadorPrimario const &idColumna)
{
    m_idColumnaEditar = idColumna;
    m_pModelo->m_eEstado = VCRejillaModel::eReabriendo;
    QTimer::singleShot(0, this, &VCPVControlRejilla::EditCol);
}

void VCPVControlRejilla::EditCol()
{
    const auto suelta = qScopeGuard([this] { m_pModelo->m_eEstado = VCRejillaModel::eLibre; });
    const QModelIndex edicion = m_pModelo->GetIndexEdicion();
    const int nFila = edicion.isValid() ? edicion.row() : m_pVista->currentIndex().row();
    for (int i = 0; i < columnCount(); i++) {
        if (m_pModelo->GetColumna(i)->GetIdentificador() == m_idColumnaEditar)
            EditaCelda(nFila, i);
    }
}

// Sets the focus first: a handler of the field that loses it may show a message, and the row may be refused meanwhile.
// While a row is being edited, setCurrentIndex() already opens the editor. Doesn't open it twice.
void VCPVControlRejilla::EditaCelda(int nFila, int nColumna)
{
    if (!m_pVista->isAncestorOf(m_pVista->GetFoco()))
        m_pVista->setFocus();
    const QModelIndex index = m_pModelo->index(nFila, nColumna);
    if (!index.isValid())
        return;
    m_pVista->setCurrentIndex(index);
    if (!m_pVista->indexWidget(index) && (m_pModelo->flags(index) & Qt::ItemIsEditable))
        m_pVista->edit(index);
}

int VCPVControlRejilla::PrimeraEditable(int nFila) const
{
    QList<int> ocultas;
    GetColumnasInvisibles(ocultas);
    return m_pModelo->GetFirstEditableCol(nFila, ocultas);
}

void VCPVControlRejilla::editItem(int nRow, int nCol)
{
    if (nRow >= 0 && nRow < GetFilas())
        EditaCelda(nRow, nCol == -1 ? PrimeraEditable(nRow) : nCol);
}

void VCPVControlRejilla::editItem(int nRow, QString szIdCol)
{
    for (int i = 0; i < columnCount(); i++) {
        if (m_pModelo->GetColumna(i)->GetIdentificador() == VCIdentificadorPrimario(szIdCol))
            editItem(nRow, i);
    }
}

void VCPVControlRejilla::OnEnLineaAlta()
{
    if (m_pModelo->EsEdicionAlta() && TerminaEdicion(eMira) == eNada)
        return;                                           // there is already an empty new row
    const bool bAbierta = m_pModelo->GetFichaEdicion() || GetCurrentControlEdicion();
    if (TerminaEdicion(eFilas) == eSigue)
        return;
    if (bAbierta)
        m_pVista->reset();                                // otherwise the old editor would close later and end the new row
    SetEditando(false);
    if (!m_pModelo->AddNuevaFicha())
        return;
    emit tabladirChanged();
    const int nFila = GetFilas();
    SetEditando(false);                                   // AddNuevaFicha() has set it to true
    const QModelIndex index = m_pModelo->index(nFila, qMax(PrimeraEditable(nFila), 0));
    m_pVista->setCurrentIndex(index);
    m_pVista->scrollTo(index);
    SetEditando(true);
    OnEnLineaModificacion();
}

void VCPVControlRejilla::OnEnLineaModificacion()
{
    const QModelIndex actual = m_pVista->currentIndex();
    if (!actual.isValid())
        return;
    const bool bSirve = (m_pModelo->flags(actual) & Qt::ItemIsEditable) && !m_pVista->isColumnHidden(actual.column());
    EditaCelda(actual.row(), bSirve ? actual.column() : PrimeraEditable(actual.row()));
}

// --- Closing editors ---------------------------------------------------------------------------------------------------

VCPVControl::ETrasFin VCPVControlRejilla::TerminaEdicion(EFin eFin)
{
    const QPointer<QWidget> pEditor(GetCurrentControlEdicion());
    if ((!pEditor && !m_pModelo->GetFichaEdicion()) || m_pModelo->m_eEstado == VCRejillaModel::eEscribiendo)
        // Nothing is being edited, or a handler calls this while the row is being written.
        return eNada;
    if (eFin == eDescarta) {
        CierraEditor([this] { m_pModelo->DeleteFichaEdicion(); });
        return eDescartado;
    }
    if (!TerminaDeTeclearEn(this))
        return FilaSinGuardar(eFin);
    const QPointer<VCPVControl> este(this);
    if (pEditor)
        emit m_pDelegado->commitData(pEditor);
    if (!este || eFin == eMira)
        return !este || m_pModelo->HaCambiadoEdicion() ? eSigue : eNada;
    VCEdicionBuscadora *pBuscadora = pEditor ? GetEdicionBuscadora(pEditor) : nullptr;
    if (pBuscadora && pBuscadora->AcabaDeVaciarse()) {    // no such record: the user must see the empty field first
        pBuscadora->Olvida();
        return FilaSinGuardar(eFin);
    }
    if (!m_pModelo->submit() || !este)
        return este ? FilaSinGuardar(eFin) : eSigue;
    if (pEditor)
        CierraEditor([] {});
    return eGuardado;
}

bool VCPVControlRejilla::TecleaFila() const
{
    return (GetCurrentControlEdicion() && SeTecleaEn(m_pVista->viewport())) || m_pModelo->HaCambiadoEdicion();
}

void VCPVControlRejilla::onCloseControl(QWidget *pEditor, QAbstractItemDelegate::EndEditHint hint)
{
    if (!pEditor)
        return;
    m_ultimoCierre = hint;
    if (hint != QAbstractItemDelegate::EditNextItem || !m_pModelo->EsEdicionAlta())
        return;
    const QModelIndex actual = m_pVista->currentIndex();
    for (int i = actual.column() + 1; i < columnCount(); i++) {
        if (!m_pVista->isColumnHidden(i) && (m_pModelo->flags(m_pModelo->index(actual.row(), i)) & Qt::ItemIsEditable))
            return;
    }
    VCEdicionBuscadora *pBuscadora = GetEdicionBuscadora(pEditor);
    if (pBuscadora && pBuscadora->AcabaDeVaciarse()) {    // the code was unknown: the user can type another one
        pBuscadora->Olvida();
        m_pVista->m_bIgnorarCloseEditor = true;
        return;
    }
    // The user leaves the last cell of a new row: writes the row and adds another one, to which the view then moves.
    if (m_pModelo->AddNuevaFicha())
        emit tabladirChanged();
}

void VCPVControlRejilla::onCloseEditor(QWidget *, QAbstractItemDelegate::EndEditHint hint)
{
    m_pVista->removeEventFilter(this);
    m_pVista->installEventFilter(this);                   // the delegate has removed it
    if (hint == QAbstractItemDelegate::RevertModelCache)
        SetEditando(false);
    if (hint != QAbstractItemDelegate::NoHint)
        return;
    QWidget const *pFoco = m_pVista->GetFoco();
    if (pFoco == m_pVista) {
        if (m_pVista->currentIndex().row() != m_pModelo->GetIndexEdicion().row())
            m_pModelo->submit();
        SetEditando(true);
    } else if (!pFoco || !isAncestorOf(pFoco)) {
        onFocoFuera();
    }
}

// Called when the focus has left the grid: writes the row. Handlers can ask for the focus back. A row that was refused
// isn't tried again, because the user may be about to click "Cancelar".
void VCPVControlRejilla::onFocoFuera()
{
    const QPointer<VCPVControl> este(this);
    if (GetAvisoTransaccionPerdida().isEmpty() && !m_pModelo->FueRechazada())
        m_pModelo->submit();
    if (!este)
        return;
    m_pVista->removeEventFilter(this);
    const auto repone = qScopeGuard([&] {
        if (este)
            m_pVista->installEventFilter(this);
    });
    QFocusEvent evento(QEvent::FocusOut, Qt::OtherFocusReason);
    bool bOK = true;
    emit signalPVC(Signal::PierdeFoco, m_pVista, &evento, &bOK);
    if (este && !bOK)
        m_pVista->setFocus(Qt::OtherFocusReason);
}

// Keeps the editor open now, because the event that took the focus may also close it.
// Later events can close the editor again.
void VCPVControlRejilla::onEventoFocusOutControlCancelado()
{
    if (m_ultimoCierre == QAbstractItemDelegate::SubmitModelCache)
        return;
    m_pVista->m_bIgnorarCloseEditor = true;
    QTimer::singleShot(0, m_pVista, [this] { m_pVista->m_bIgnorarCloseEditor = false; });
}

// --- Masters of the edited record. The editor is the parent of their dialogs, or it would close -------------------------

void VCPVControlRejilla::onMaestroAlta(VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &formulario)
{
    QWidget *pEditor = GetCurrentControlEdicion();
    if (pEditor && AltaDeMaestro(m_pModelo->GetFichaEdicion(), idCampo, formulario, pEditor))
        m_pModelo->onDataChangedFichaEdicion();
}

void VCPVControlRejilla::onMaestroEdicion(VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &formulario)
{
    QWidget *pEditor = GetCurrentControlEdicion();
    if (pEditor && EdicionDeMaestro(m_pModelo->GetFichaEdicion(), idCampo, formulario, pEditor))
        m_pModelo->onDataChangedFichaEdicion();
}

void VCPVControlRejilla::onMaestroLocalizar(VCIdentificadorPrimario const &idCampo, VCIdentificadorTotal const &localizador)
{
    QWidget *pEditor = GetCurrentControlEdicion();
    VCClientFicha *pFicha = m_pModelo->GetFichaEdicion();
    if (!pEditor || !pFicha)
        return;
    VCProcesadorFichaClient proceso(pFicha);              // uses the edited record itself, not a copy
    proceso.SetFichaDeTrabajo(pFicha);
    if (LocalizaMaestro(pFicha, idCampo, localizador, &proceso, pEditor))
        m_pModelo->onDataChangedFichaEdicion();
}

// --- Events of the editors ---------------------------------------------------------------------------------------------

void VCPVControlRejilla::emitSignalEditorColumna(QWidget *pEditor, VCIdentificadorPrimario const &idColumna, QEvent *pEvento, bool *pbOK)
{
    Signal eSignal;
    if (m_bEventos && SignalDeEvento(pEvento, eSignal))
        emit signalPVC(eSignal, pEditor, idColumna, pEvento, pbOK);
}

void VCPVControlRejilla::emitSignalEditorColumna(QWidget *pEditor, VCIdentificadorPrimario const &idColumna, Signal eSignal, bool *pbOK)
{
    if (m_bEventos)
        emit signalPVC(eSignal, pEditor, idColumna, nullptr, pbOK);
}
