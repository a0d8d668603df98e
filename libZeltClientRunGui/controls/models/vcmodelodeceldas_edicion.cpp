// Editing of a row.
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "controls/vcpvcontrol.h"
#include "model/values/vccampoobjeto.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "processes/vctransaccionexception.h"
#include "protocol/codigos.h"
#include "records/maestroselegidos.h"
#include "records/vcclientficha.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmotivofallo.h"
#include "vcmodelodeceldas.h"
#include <QAbstractItemView>
#include <QScopeGuard>
#include <QScopedValueRollback>

// A record gets its number when it is stored, so number 0 marks a new one. rowCount() adds this
// result to the count of the list, which is what makes the new row exist for views.
bool VCModeloDeCeldas::EsEdicionAlta() const { return m_pFichaEdicion && !m_pFichaEdicion->GetDir(); }

// Searches for the record number, because the list may have changed.
int VCModeloDeCeldas::FilaEdicion() const
{
    if (!m_pFichaEdicion)
        return -1;
    // With 10 stored records in rows 0 to 9, the new one is row 10.
    return EsEdicionAlta() ? GetCuenta() : Localiza(m_pFichaEdicion->GetDir());
}

QModelIndex VCModeloDeCeldas::GetIndexEdicion() const
{
    // In a new row no cell may have been opened yet; -1 then becomes column 0.
    return m_pFichaEdicion ? index(FilaEdicion(), qMax(m_nColumnaEdicion, 0)) : QModelIndex();
}

void VCModeloDeCeldas::onDataChangedFichaEdicion()
{
    m_bRechazada = false;
    PintaFilas(FilaEdicion(), FilaEdicion());
}

unsigned int VCModeloDeCeldas::GetTransaccionEnCurso() const
{
    return m_pControl ? m_pControl->GetTransaccionEnCurso() : 0;
}

// --- Start of the edit -------------------------------------------------------------------------------------------------

bool VCModeloDeCeldas::AddNuevaFicha()
{
    // The current edit has to end first. If its row is refused, it stays the edited one and no new
    // row is added.
    return submit() && InitEdicionAlta();
}

bool VCModeloDeCeldas::InitEdicionAlta()
{
    if (!m_pLista || !PuedeEscribir())
        return false;
    auto pFicha = std::make_unique<VCClientFicha>(*m_pLista->GetClientFicha());
    pFicha->InitContenidos();
    if (m_pControl && !m_pControl->InducirMaestrosTo(pFicha.get(), false))
        return false;
    pFicha->m_bLimpiarPunterosHijos = true;
    // Taken after the control has filled in the masters, so that these values don't count as typed
    // by the user. HaCambiadoEdicion() compares with this buffer, and submit() drops a new row
    // that is still equal to it.
    m_bufferAlta = pFicha->m_pRegistro->GetBuffer();
    m_bRechazada = false;
    const int nFila = GetCuenta();
    // rowCount() grows as soon as m_pFichaEdicion holds a record without a number, so the
    // assignment has to be between the begin and end calls.
    beginInsertRows(QModelIndex(), nFila, nFila);
    m_pFichaEdicion = std::move(pFicha);
    m_nColumnaEdicion = -1;
    endInsertRows();
    emit signalIniciadaEdicionFicha();
    return true;
}

bool VCModeloDeCeldas::InitEdicionModificacion(QModelIndex const &index)
{
    const unsigned int nDir = GetDir(index);
    if (!nDir || (GetTransaccionEnCurso() && !PuedeEscribir()))
        return false;
    // The record stays local until it has been read, so a failure leaves the model without an
    // edited row. Outside a transaction it is just read; inside one it is read with a lock.
    auto pFicha = std::make_unique<VCClientFicha>(*m_pLista->GetClientFicha());
    const unsigned int nTransaccion = GetTransaccionEnCurso();
    if (!nTransaccion && !pFicha->Leer(nDir))
        return false;
    if (nTransaccion) {
        VCMotivoFallo motivo;
        try {
            pFicha->LockLeer(nDir, nTransaccion);
        } catch (VCTransaccionException const &error) {
            motivo.Avisa(tr("Error al modificar ficha de: %1").arg(pFicha->GetMapTabla()->GetNombre()));
            // If another user has the record locked, the transaction goes on. Any other error is
            // treated as the loss of the whole transaction, and the control is told. m_pControl
            // can't be null here, because the transaction number came from it.
            if (error.m_nError != eFichaBloqueada)
                m_pControl->TransaccionDeshecha();
            return false;
        }
    }
    if (m_pControl)
        m_pControl->PonMaestroMostrado(*pFicha);          // formulas use the master's values that the user sees
    pFicha->m_bLimpiarPunterosHijos = true;
    m_pFichaEdicion = std::move(pFicha);
    // Kept for SigueComoSeLeyo(), which takes a different number at the time of writing as a sign
    // that the lock is gone.
    m_nTransaccionEdicion = nTransaccion;
    m_nColumnaEdicion = m_nColumnaAbierta = index.column();
    m_bRechazada = false;
    emit signalIniciadaEdicionFicha();
    return true;
}

bool VCModeloDeCeldas::setEdicionAt(QModelIndex const &index)
{
    // Moving to another cell of the edited row keeps the same copy of the record and its changes.
    // m_nColumnaEdicion keeps the first cell opened, while m_nColumnaAbierta follows the latest.
    if (m_pFichaEdicion && index.row() == FilaEdicion()) {
        if (m_nColumnaEdicion < 0)
            m_nColumnaEdicion = index.column();
        m_nColumnaAbierta = index.column();
        if (m_pControl)
            m_pControl->PonMaestroMostrado(*m_pFichaEdicion);        // the user may have changed the master after the row was refused
        return true;
    }
    return !submit() || InitEdicionModificacion(index);   // a row that can't be written remains the edited one
}

// --- Values ------------------------------------------------------------------------------------------------------------

QVariant VCModeloDeCeldas::GetDataEdicion(VCClientFicha &ficha, int nCampo)
{
    QVariant valor;
    VCMapObjeto const *pCampo = ficha.GetMapTabla()->GetSublista(EMITipoMapObjeto::Campo)->value(nCampo);
    if (!pCampo)
        return valor;
    if (GetTipoCampo(pCampo) != EMITipoCampo::Objeto || GetTipoCampoObjeto(pCampo) != EMITipoCampoObjeto::Dibujo) {
        ficha.GetCampo(nCampo, valor);
        return valor;
    }
    VCIdentificadorPrimario const &idCampo = pCampo->GetIdentificador();
    // Pictures are stored outside the record and loaded when first needed. One that is already
    // there isn't loaded again, since it may be the picture that the user has just put in.
    if (!ficha.m_pRegistro->GetCampoObjeto(idCampo))
        ficha.LoadCampoObjeto(idCampo);
    VCCampoObjeto const *pObjeto = ficha.m_pRegistro->GetCampoObjeto(idCampo);
    return pObjeto && !pObjeto->IsEmpty() ? pObjeto->GetImage() : valor;
}

void VCModeloDeCeldas::SetDataEdicion(int nCampo, QVariant const &valor)
{
    // Unpacks the picture, so that SetCampo() receives the QImage itself.
    if (valor.type() == QVariant::Image)
        m_pFichaEdicion->SetCampo(nCampo, valor.value<QImage>());
    else
        m_pFichaEdicion->SetCampo(nCampo, valor);
    onDataChangedFichaEdicion();
}

// Used where the user's values clash with those of another user. In both cases the row stays
// edited and m_bRechazada ends up false, so leaving the row tries to write it again.
static QString TextoConflicto()
{
    return VCModeloDeCeldas::tr("Al dejar la fila se guardará lo que usted ha escrito. Con Escape queda lo del otro usuario.");
}

// --- End of the edit ---------------------------------------------------------------------------------------------------

bool VCModeloDeCeldas::HaCambiadoEdicion() const
{
    // Texts and pictures stored outside the record aren't in its buffer, so they are checked
    // separately. Returning the pointer gives false if there is no record and true if one of those
    // objects has changed. After that, a new record is compared with its initial content and an
    // existing one with the content it had when read.
    VCRegistro const *pRegistro = m_pFichaEdicion ? m_pFichaEdicion->m_pRegistro : nullptr;
    if (!pRegistro || pRegistro->IsModifiedAlgunCampoObjeto())
        return pRegistro;
    return EsEdicionAlta() ? pRegistro->GetBuffer() != m_bufferAlta : !pRegistro->EsIgualAlViejo(pRegistro->GetBuffer());
}

// Called before the list changes. Commands of the user have already ended the edit. If the application changes the list by
// itself, a row that can't be written is discarded; the user has been told why.
void VCModeloDeCeldas::DejaFilas()
{
    // submit() refuses in any state but eLibre, so a pending reopening has to be given up before
    // the row can be written. eEscribiendo is left alone, because a write is still running.
    if (m_eEstado == eReabriendo)
        m_eEstado = eLibre;
    if (m_pControl)
        m_pControl->TerminaEdicion(VCPVControl::eFilas);
    else
        submit();
    // Whatever the attempt above achieved, no edited record may remain when the list changes.
    if (m_pFichaEdicion)
        DeleteFichaEdicion();
}

void VCModeloDeCeldas::DeleteFichaEdicion()
{
    // Looked up before the record is destroyed, because FilaEdicion() is -1 afterwards. An
    // existing row has to be painted again, now with its stored values.
    const int nFila = FilaEdicion();
    if (EsEdicionAlta())
        QuitaFilaNueva();
    m_pFichaEdicion.reset();
    PintaFilas(nFila, nFila);
}

void VCModeloDeCeldas::QuitaFilaNueva()
{
    // When the row is removed, another cell becomes the current one. No editor must open there.
    auto *pVista = m_pControl ? qobject_cast<QAbstractItemView *>(m_pControl->GetWidgetMain()) : nullptr;
    const QAbstractItemView::EditTriggers modos = pVista ? pVista->editTriggers() : QAbstractItemView::NoEditTriggers;
    if (pVista)
        pVista->setEditTriggers(QAbstractItemView::NoEditTriggers);
    // Runs when the function ends, after endRemoveRows(), so no trigger is active while the view
    // reacts to the removal.
    const auto repone = qScopeGuard([&] {
        if (pVista)
            pVista->setEditTriggers(modos);
    });
    const int nFila = FilaEdicion();
    // The row disappears from rowCount() at the reset, which therefore has to be between the begin
    // and end calls. The list isn't touched, since the new record was never in it.
    beginRemoveRows(QModelIndex(), nFila, nFila);
    m_pFichaEdicion.reset();
    endRemoveRows();
}

// Turns the new row into a stored one without changing the number of rows. With 10 records there
// are 11 rows before, because of the edit, and 11 after, because of the list. So views are told of
// a move, not of an insertion: if the sort position is 3, row 10 moves to row 3. In a list without
// order the record goes to the end, where its row already is, and it is just painted again.
int VCModeloDeCeldas::IncorporaFilaNueva(unsigned int nDir)
{
    VCTabladir const &lista = m_pLista->GetTabladir();
    const int nUltima = GetCuenta(), nFila = lista.EsOrdenada() ? int(lista.BuscarPosInsertSort(nDir)) : nUltima;
    bool bMueve = false;
    const auto antes = [&] {
        // The destination is above the source, so nFila is both the row before which it is
        // inserted and its final row.
        bMueve = nFila != nUltima && beginMoveRows(QModelIndex(), nUltima, nUltima, QModelIndex(), nFila);
        m_pFichaEdicion.reset();
    };
    const auto despues = [&] {
        if (bMueve)
            endMoveRows();
        PintaFilas(nFila, nFila);
    };
    CambiaEntre(VCProcesadorLista::eAdd, antes, [nDir](VCProcesadorLista &propietario) { propietario.AddDir(nDir); }, despues);
    return nFila;
}

// If the form around has lost its transaction, the master may not exist any more. The row would then
// belong to the next record that gets its number.
bool VCModeloDeCeldas::PuedeEscribir() const
{
    // Without a control there is no form around, and nothing stands in the way.
    return !m_pControl || m_pControl->AseguraBloqueo();
}

// If the form around has lost its transaction, the row isn't locked any more: checks whether others have changed it.
bool VCModeloDeCeldas::SigueComoSeLeyo()
{
    const unsigned int nTransaccion = GetTransaccionEnCurso();
    // The current number is stored even when it differs, so each change of transaction is checked
    // once. If the record was read in transaction 7 and the current one is 9, the changes of
    // others are looked for and 9 is kept; the next submit() finds 9 and goes on to write. A new
    // record has no stored version that others could have changed.
    if (EsEdicionAlta() || std::exchange(m_nTransaccionEdicion, nTransaccion) == nTransaccion)
        return true;
    GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
    QString szCambios;
    m_pFichaEdicion->MezclaCambiosDeOtros(&szCambios);
    if (szCambios.isEmpty())
        return true;
    // Paints the merged values and clears m_bRechazada, which submit() had set before calling
    // this.
    onDataChangedFichaEdicion();
    GetGestorMensajes()->Send(VCMotivoFallo::GetTexto(eCampoModificado) + szCambios + QLatin1String("\n\n") + TextoConflicto(), VCGestorMensajes::Aviso, 0);
    return false;
}

bool VCModeloDeCeldas::submit()
{
    // True means that no row is being edited any more, so the caller may go on to another one.
    if (!m_pFichaEdicion)
        return true;
    if (m_eEstado != eLibre)
        return false;
    m_eEstado = eEscribiendo;                             // a message moves the focus, which would call this function again
    // Restores only the state set here: if it has changed to another one in the meantime, that one
    // is kept.
    const auto termina = qScopeGuard([this] {
        if (m_eEstado == eEscribiendo)
            m_eEstado = eLibre;
    });
    bool bOK = true;
    emit signalPreAceptadaEdicionFicha(&bOK);
    m_bRechazada = true;                                  // until the edited record changes
    // A handler can refuse through bOK, or end the edit itself. In the second case there is
    // nothing left to write, and the result is true.
    if (!bOK || !m_pFichaEdicion)
        return !m_pFichaEdicion;
    const auto rechaza = [this] {
        emit signalFalloEdicionFicha();
        return false;
    };
    // Only a changed record needs these checks. PuedeEscribir() comes first, because the other two
    // work with the transaction that is current after it. A refusal keeps the row and the user's
    // values.
    if (HaCambiadoEdicion()
        && (!PuedeEscribir() || !SigueComoSeLeyo() || !EstanSusMaestros({m_pFichaEdicion.get()}, GetTransaccionEnCurso())))
        return rechaza();
    // Ends the edit without the accepted or cancelled signals. Values filled in by the control
    // don't save the row, because they are part of m_bufferAlta.
    if (EsEdicionAlta() && (m_pFichaEdicion->m_pRegistro->IsEmpty() || !HaCambiadoEdicion())) {
        QuitaFilaNueva();                                 // the user has typed nothing: stores no record
        return true;
    }
    const quint32 nEfectos = GetGestorSucursalesRun()->GetEfectos();
    if (EsEdicionAlta() ? EscribeAlta() : EscribeModificacion()) {
        if (m_pControl)
            m_pControl->MuestraEfectos(nEfectos);
        return true;
    }
    return rechaza();
}

// Writes a copy, so that the edited record stays unchanged if the commit is refused.
bool VCModeloDeCeldas::EscribeAlta()
{
    VCClientFicha ficha(*m_pFichaEdicion);
    ficha.CopyFrom(m_pFichaEdicion.get());
    VCTransaccion transaccion = m_pControl ? m_pControl->GetTransaccion() : VCTransaccion();
    // Has to be asked before Inicia(), after which the transaction is open in any case.
    const bool bAjena = transaccion.EstaAbierta();
    VCMotivoFallo motivo;
    bool bEscrita = false;
    try {
        // Each step runs only if the one before it worked, so bEscrita is true only after the
        // commit. An exception also leaves it false.
        bEscrita = transaccion.Inicia(m_pLista->GetSucursal(), tr("Alta ficha %1").arg(ficha.GetMapTabla()->GetNombre()))
            && ficha.Agregar(transaccion.GetNumero()) && transaccion.Finaliza();
    } catch (VCTransaccionException const &error) {
        // In a transaction of the form, the error concerns more than this row, so the control
        // deals with it. In one of its own, the failure is reported below. In both cases
        // m_pFichaEdicion is untouched and the user can go on editing.
        if (bAjena) {                                     // TransaccionDeshecha() also shows the reason
            motivo.DejaDeOir();
            m_pControl->TransaccionDeshecha(error.m_nError);
            return false;
        }
    }
    if (!bEscrita) {
        transaccion.Aborta();
        motivo.DejaDeOir();
        motivo.Avisa(tr("Error al dar alta de ficha de: %1").arg(ficha.GetMapTabla()->GetNombre()), motivo.Detalla({&ficha}));
        return false;
    }
    motivo.DejaDeOir();
    if (m_pControl)
        m_pControl->AnotaFila(ficha.GetMapTabla(), ficha.GetDir());
    // The number comes from the copy, because m_pFichaEdicion has none and so still counts as the
    // row below the list. This call also destroys m_pFichaEdicion, so handlers of the signals that
    // follow find the edit finished.
    m_pLista->GetPropietario()->m_nDirActual = IncorporaFilaNueva(ficha.GetDir());
    emit signalAceptadaEdicionFicha();
    emit signalFichaDadaAlta();
    return true;
}

// Informs the user. True: the edit has ended all the same, because another user has deleted the record.
bool VCModeloDeCeldas::FallaModificacion(VCMotivoFallo &motivo)
{
    // The texts are built first, because AbandonaEdicion() may destroy the record before the
    // message is shown.
    const QString szTabla = m_pFichaEdicion->GetMapTabla()->GetNombre(), szError = tr("Error al modificar ficha de: %1").arg(szTabla);
    motivo.DejaDeOir();
    if (motivo.GetError() == eFichaBloqueada) {
        GetGestorMensajes()->Send(tr("La ficha de %1 está ocupada").arg(szTabla), tr("Ficha ocupada"), VCGestorMensajes::Aviso, 0);
    } else {
        QString szDetalle = motivo.Detalla({m_pFichaEdicion.get()});
        PintaFilas(FilaEdicion(), FilaEdicion());
        // If another user has changed the same record, the row doesn't count as refused, so
        // leaving it writes the user's values. If the record has been deleted, the edit is
        // cancelled and submit() returns true. After other errors the row stays edited and refused
        // until it is changed.
        m_bRechazada = motivo.GetError() != eCampoModificado;
        if (!m_bRechazada)
            szDetalle += QLatin1String("\n\n") + TextoConflicto();
        else if (motivo.GetError() == eFichaNoExiste)
            AbandonaEdicion();
        motivo.Avisa(szError, szDetalle);
    }
    return !m_pFichaEdicion;
}

bool VCModeloDeCeldas::EscribeModificacion()
{
    const unsigned int nTransaccion = GetTransaccionEnCurso();
    // Rebuilds the record as it was before the user's changes, to find out whether it belonged to
    // the master shown then.
    VCClientFicha antes(*m_pFichaEdicion);
    antes.m_pRegistro->SetBuffer(m_pFichaEdicion->m_pRegistro->GetBufferViejo());
    const bool bDelMaestro = m_pControl && m_pControl->EsDelMaestro(antes);
    VCMotivoFallo motivo;
    bool bEscrita = false;
    try {
        bEscrita = nTransaccion ? m_pFichaEdicion->Modificar(nTransaccion) : m_pFichaEdicion->ModificarNoAsegurada();
    } catch (VCTransaccionException const &error) {
        // Within a transaction the control reports its loss. Without one, the exception just
        // leaves bEscrita false, and FallaModificacion() informs the user.
        if (nTransaccion) {
            motivo.DejaDeOir();
            m_pControl->TransaccionDeshecha(error.m_nError);
            return false;
        }
    }
    if (!bEscrita)
        return FallaModificacion(motivo);
    motivo.DejaDeOir();
    if (m_pControl)
        m_pControl->AnotaFila(m_pFichaEdicion->GetMapTabla(), m_pFichaEdicion->GetDir(), false);
    // True if the row belonged to the control's master before the edit and doesn't any more, for
    // instance after its master was changed from 5 to 8. An earlier true is kept until the slot
    // connected in the constructor reloads the list. bDelMaestro is false without a control, so
    // m_pControl isn't used then.
    m_bOtroMaestro |= bDelMaestro && !m_pControl->EsDelMaestro(*m_pFichaEdicion);
    // The row has to be found while the edited record still exists.
    const int nFila = FilaEdicion();
    m_pFichaEdicion.reset();
    // Reads the stored record, which also has the changes of others. Otherwise "..." would be painted first.
    GetFichaAt(index(nFila, 0));
    PintaFilas(nFila, nFila);
    emit signalAceptadaEdicionFicha();
    emit signalFichaModificada(nFila);
    return true;
}

void VCModeloDeCeldas::revert()
{
    // During a write the record is in use by submit(), so a cancel that arrives then, for instance
    // through a change of focus, is ignored.
    if (!m_pFichaEdicion || m_eEstado == eEscribiendo)
        return;
    bool bOK = true;
    emit signalPreCanceladaEdicionFicha(&bOK);
    // A handler may already have ended the edit, and then no second signal must go out.
    if (bOK && m_pFichaEdicion)
        AbandonaEdicion();
}

void VCModeloDeCeldas::AbandonaEdicion()
{
    // The record goes first, so that handlers of the signal find no edited row.
    DeleteFichaEdicion();
    emit signalCanceladaEdicionFicha();
}
