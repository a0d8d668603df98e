/*
 * Keeps a form's record together with the transaction that locks it. An Init function hands over
 * the processor that supplies the record; OpenBloqueoDuro locks it through Bloquea, and
 * CloseBloqueoDuro ends the transaction, which commits. A form that moves to another record goes
 * through LeeFicha, which ends the old lock before it reads and locks the new record.
 * AseguraBloqueo checks that a transaction still exists and otherwise lets RehazBloqueoDuro lock
 * again. m_bBloqueoDuro links these steps: it stays true when a transaction is lost, and a true
 * flag without a transaction is how the loss is noticed.
 */
#include "vcpvcontrolficha.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/genericos.h"
#include "model/vcgestormensajes.h"
#include "records/vcregistro.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "processes/vctransaccionexception.h"
#include "protocol/codigos.h"
#include "session/operacionesrun.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "session/vcmotivofallo.h"
#include "session/vcgestorsucursalesrun.h"
#include "shell/vcwaitcursor.h"
#include <QApplication>
#include <QModelIndex>
#include <QTimer>

static void AvisaNoBloqueada(QString const &szTabla, QString const &szMotivo)
{
    GetGestorMensajes()->Send(VCPVControlFicha::tr("No se ha podido bloquear la ficha de %1").arg(szTabla) + QLatin1String("\n\n") + szMotivo,
                              VCPVControlFicha::tr("Bloqueo de ficha"), VCGestorMensajes::Aviso, 0);
}

static QString TextoNoGuardados() { return VCPVControlFicha::tr("No se han podido guardar los cambios: la transacción ha sido deshecha."); }

VCPVControlFicha::VCPVControlFicha(Tipo eTipo, QWidget *pParent)
    : VCPVControl(eTipo, pParent)
{
    setBackgroundRole(QPalette::Window);
    setAutoFillBackground(true);
    setCursor(Qt::ArrowCursor);
    setFrameShape(QFrame::StyledPanel);
    setFocusPolicy(Qt::NoFocus);
    // The flag is cleared from the event loop, so code that runs right after the signal still
    // finds it true. With the form as its context, the timer does nothing if the form has been
    // deleted by then.
    const auto acaba = [this] {
        m_bAcabada = true;
        QTimer::singleShot(0, this, [this] { m_bAcabada = false; });                     // for a form that stays open
    };
    // Connected in the constructor, before others can connect: Qt calls slots in the order of
    // connection, so later ones already find m_bAcabada set.
    connect(this, &VCPVControlFicha::aceptado, this, acaba);
    connect(this, &VCPVControlFicha::cancelado, this, acaba);
}

// The record is normally unlocked before the form is closed. If the commit fails here, the
// message waits until the form is deleted.
VCPVControlFicha::~VCPVControlFicha()
{
    const bool bDir = GetDir();
    // The timer belongs to qApp and captures nothing, as the form no longer exists when the
    // message appears. A new record that was never stored has number 0 and gives no message.
    if (!CloseBloqueoDuro() && bDir)
        QTimer::singleShot(0, qApp, [] { GetGestorMensajes()->Send(TextoNoGuardados(), VCGestorMensajes::Aviso, 0); });
}

// --- Start -------------------------------------------------------------------------------------------------------------

bool VCPVControlFicha::InitSinOrigen(VCMainSucursalRun *pSucursal, VCMapObjeto const *pFormulario)
{
    return InitSinOrigen(new VCProcesadorSinOrigenClient(pSucursal, pFormulario));
}

bool VCPVControlFicha::InitSinOrigen(VCProcesadorSinOrigenClient *pProcesador)
{
    m_pProcesador.reset(pProcesador);
    return InitBasico();
}

bool VCPVControlFicha::InitOrigenFicha(VCProcesadorFichaClient *pProcesador)
{
    m_pProcesador.reset(pProcesador);
    // If a lock is needed it comes first, so the form is built from the values read under the
    // lock. If it fails, no widgets are created, and OpenBloqueoDuro has already told the user.
    return OpenBloqueoDuro() && InitBasico();
}

bool VCPVControlFicha::InitSubFormulario(VCMapObjeto const *pFormulario, VCProcesador *pPadre)
{
    m_pProcesador.reset(CreaProcesadorDeSubFormulario(pFormulario, pPadre));
    m_bFichaPrestada = GetFicha();
    return m_pProcesador && InitBasico();
}

static bool ExtiendeTablaDe(VCIdentificadorRef const &tabla, VCProcesador *pProcesador)
{
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla);
    return pTabla && GetTipoTabla(pTabla) == EMITipoTabla::MaestroExtension && GetMapTablaDatosPadre(pTabla)
        && pProcesador->EsTuTablaOrigen(GetMapTablaDatosPadre(pTabla)->GetFullID());
}

VCProcesador *VCPVControlFicha::CreaProcesadorDeSubFormulario(VCMapObjeto const *pFormulario, VCProcesador *pPadre)
{
    VCIdentificadorRef tabla;
    const EMIOrigenDeDatos eOrigen = pFormulario->GetOrigen(tabla);
    if (pPadre->m_eOrigen == EMIOrigenDeDatos::Lista)
        return nullptr;
    if (pPadre->m_eOrigen == EMIOrigenDeDatos::Ninguno || eOrigen == EMIOrigenDeDatos::Ninguno)
        return new VCProcesadorSinOrigenClient(ProcesadorClient_GetSucursal(pPadre), pFormulario);
    VCClientFicha *pFicha = nullptr;
    if (pPadre->EsTuTablaOrigen(tabla)) {
        pFicha = static_cast<VCClientFicha *>(pPadre->GetFicha());
    } else if (ExtiendeTablaDe(tabla, pPadre)) {
        auto *pFormularioPadre = qobject_cast<VCPVControlFicha *>(m_pPVCPadre);
        pFicha = pFormularioPadre ? pFormularioPadre->GetFichaExtensionParaTablaExtension(tabla) : nullptr;
        m_bSubformularioTablaExtension = true;
    } else {
        const QString szError = GetTipo() == DataViewQmlForm
            ? tr("El subformulario QML %1 no es de la misma tabla que el formulario principal")
            : tr("El subformulario %1 no es de la misma tabla que el formulario principal");
        SendMensajeError(szError.arg(pFormulario->GetIdentificador().GetTexto()), VCGestorMensajes::Aviso);
    }
    if (!pFicha)
        return nullptr;
    // An extension record gets a processor of its own; a shared record gets a copy of the
    // parent's. The cast relies on the returns above, which leave neither a list nor a parent
    // without data.
    auto *pProcesador = m_bSubformularioTablaExtension ? new VCProcesadorFichaClient(pFicha)
                                                       : new VCProcesadorFichaClient(*static_cast<VCProcesadorFichaClient *>(pPadre));
    pProcesador->InitObjetoMain(pFormulario);
    pProcesador->SetFichaDeTrabajo(pFicha);
    return pProcesador;
}

// --- Record ------------------------------------------------------------------------------------------------------------

VCMainSucursalRun *VCPVControlFicha::GetSucursal() const { return ProcesadorClient_GetSucursal(m_pProcesador.get()); }

VCClientFicha *VCPVControlFicha::GetFicha() const
{
    return m_pProcesador ? static_cast<VCClientFicha *>(m_pProcesador->GetFicha()) : nullptr;
}

VCMapObjeto const *VCPVControlFicha::GetMapTabla() const { return GetFicha() ? GetFicha()->GetMapTabla() : nullptr; }
VCFicha *VCPVControlFicha::GetFichaAtPoint(QPoint const &) { return GetFicha(); }
unsigned int VCPVControlFicha::GetDir() const { return GetFicha() ? GetFicha()->GetDir() : 0; }
QString VCPVControlFicha::GetNombreTabla() const { return GetFicha() ? GetMapTabla()->GetNombre() : QString(); }

bool VCPVControlFicha::HaCambiadoFicha() const
{
    VCRegistro const *pRegistro = GetFicha() ? GetFicha()->m_pRegistro : nullptr;
    return pRegistro && (!pRegistro->EsIgualAlViejo(pRegistro->GetBuffer()) || pRegistro->IsModifiedAlgunCampoObjeto());
}

QString VCPVControlFicha::GetNombreSingularTablaFicha() const
{
    return GetFicha() ? GetNombreSingularTabla(GetMapTabla()).GetCurrentString(true) : QString();
}

bool VCPVControlFicha::PuedeDejarFicha()
{
    // A handler may delete the form. The pointer is then null and the result false, so the caller
    // must not touch the form. With record number 0 no handler is asked.
    const QPointer<VCPVControl> este(this);
    bool bSeguir = true;
    if (GetDir())
        emitSignalPreCurrentChanged(GetWidgetMain(), &bSeguir);
    return bSeguir && este;
}

void VCPVControlFicha::LeeFicha(unsigned int nDir)
{
    VCClientFicha *pFicha = GetFicha();
    // Must come before the reading: SueltaFicha needs the number of the old record to decide
    // whether a loss has to be reported.
    SueltaFicha();
    m_bLecturaFallida = nDir && !pFicha->Leer(nDir);
    if (!nDir) {
        pFicha->Init();
        pFicha->InitContenidos();
    }
    // If only the lock fails, the record is read again and shown unlocked. The flag then becomes
    // true only if this second reading fails as well.
    if (!m_bLecturaFallida && !OpenBloqueoDuro() && nDir)
        m_bLecturaFallida = !pFicha->Leer(nDir);          // a failed lock empties the record
}

void VCPVControlFicha::AvisaOtraFicha()
{
    const QPointer<VCPVControl> este(this);
    emitSignalCurrentChanged(GetWidgetMain(), -1);
    if (este)
        emit currentChanged(QModelIndex(), QModelIndex());
}

void VCPVControlFicha::AvisaAceptado()
{
    const QPointer<VCPVControl> este(this);
    // Read before aceptado is emitted, as a slot may delete the form or move it to another record.
    const unsigned int nDir = GetDir();
    emit aceptado();
    if (este)
        emit signalAceptado(nDir);
}

// --- Lock --------------------------------------------------------------------------------------------------------------

bool VCPVControlFicha::TieneEstiloBloqueoDuro() const
{
    return m_pProcesador && m_pProcesador->m_pMOMain && m_pProcesador->m_pMOMain->TieneEstilo(VCMapObjeto::BloqueoDuro);
}

bool VCPVControlFicha::OpenBloqueoDuro()
{
    // A form that is already locked commits first and then locks again. True is also returned if
    // no lock is needed; EstaBloqueada tells the two apart.
    CloseBloqueoDuro();
    if (!GetFicha() || !DebeBloquear())
        return true;
    const QString szDetalle = Bloquea();
    // The flag decides, not the text: after a successful lock szDetalle may hold what others have
    // saved in additional records.
    if (!m_bBloqueoDuro)
        AvisaNoBloqueada(GetNombreTabla(), szDetalle);
    return m_bBloqueoDuro;
}

QString VCPVControlFicha::Bloquea(VCRegistro *pLeida)
{
    const VCWaitCursor espera;
    VCMotivoFallo motivo;
    // Holds the reason for a failure at the step reached so far. An exception skips the assignment
    // from OpenBloqueoDuroFichasExtension, so the text remains that of an occupied record.
    QString szDetalle = tr("Error al iniciar transacción");
    if (IniciarTransaccion(tr("Modificación ficha %1").arg(GetNombreTabla()))) {
        szDetalle = tr("Ficha ocupada");
        m_bTransaccionPropia = GetTransaccion().EsPropia();
        try {
            const unsigned int nTransaccion = GetTransaccionEnCurso();
            // A new record has nothing to lock, but its transaction stays open. With pLeida the
            // stored values go there, and the form's own record keeps what the user has typed.
            const bool bHecho = !GetDir() || (pLeida ? bool(GetFicha()->GetSucursal()->LockLeerRegistro(nTransaccion, pLeida))
                                                     : GetFicha()->LockLeer(GetDir(), nTransaccion));
            if (bHecho)
                szDetalle = OpenBloqueoDuroFichasExtension(nTransaccion);
            // Set last: if an additional record can't be locked, the exception leaves the flag
            // false, as the callers have set it, and the transaction is aborted below.
            m_bBloqueoDuro = bHecho;
        } catch (VCTransaccionException const &) {
        }
        if (!m_bBloqueoDuro)
            AbortarTransaccion();                         // rolls back only a transaction that the form has opened
    }
    const unsigned short nError = motivo.GetError();
    return motivo.EsDeRed() || nError == eFichaYaNoExiste ? VCMotivoFallo::GetTexto(nError) : szDetalle;
}

// The loss of the form's own transaction is reported only if the transaction contained changes.
QString VCPVControlFicha::GetAvisoTransaccionPerdida() const
{
    // For example, if the form's own transaction vanishes on record 7 without changes, this gives
    // no notice, and RehazBloqueoDuro can go on to lock again. The loss of a joined transaction is
    // reported in any case.
    const bool bPerdida = m_bBloqueoDuro && !GetTransaccionEnCurso() && (!m_bTransaccionPropia || (GetDir() && GetTransaccion().HaPerdidoCambios()));
    return bPerdida ? tr("La transacción de esta ficha ha sido deshecha. Ciérrela y vuelva a abrirla.") : VCPVControl::GetAvisoTransaccionPerdida();
}

bool VCPVControlFicha::CloseBloqueoDuro()
{
    // The flag is cleared before the commit, so a second call, or one made during the commit,
    // returns true and commits nothing.
    return !std::exchange(m_bBloqueoDuro, false) || FinalizarTransaccion();
}

bool VCPVControlFicha::AseguraBloqueo()
{
    // First the form that contains this one: the two may share a transaction.
    if (!VCPVControl::AseguraBloqueo())
        return false;
    if (m_bBloqueoDuro && m_bTransaccionPropia && GetTransaccionEnCurso()) {
        VCMotivoFallo motivo;
        const VCResultado sigue = GetSucursal()->SigueAbierta(GetTransaccionEnCurso());
        motivo.DejaDeOir();
        if (sigue.EsFalloDeRed() && !HaCambiadoFicha() && !GetGestorSucursalesRun()->HaCambiadoAlgo(GetTransaccionEnCurso()))
            return true;                                  // nothing to save; a later write reports the failure
        if (sigue.EsFalloDeRed()) {
            GetGestorMensajes()->Send(VCMotivoFallo::GetTexto(sigue.GetCodigo()), VCGestorMensajes::Aviso, 0);
            return false;
        }
        // Notes the rollback on this side too, so that the test below no longer finds a
        // transaction and the record is locked again.
        if (sigue.GetClase() == VCResultado::Deshecho)
            VCTransaccion(GetTransaccion()).Deshecha();
    }
    return !m_bBloqueoDuro || TieneTransaccion() || RehazBloqueoDuro();
}

// Locks the record again, for example after a restart of the server. Keeps what the user has typed. False: the record
// couldn't be locked, or others have changed it and the user must check it before saving. Has informed the user.
bool VCPVControlFicha::RehazBloqueoDuro()
{
    // Changes already saved in the lost transaction can't be brought back by a new lock, so the
    // form stops here.
    const QString szPerdida = GetAvisoTransaccionPerdida();
    if (!szPerdida.isEmpty()) {
        GetGestorMensajes()->Send(szPerdida, VCGestorMensajes::Aviso, 0);
        return false;
    }
    DeshazBloqueoDuro();
    VCRegistro leida(GetMapTabla());
    leida.m_nDir = GetDir();
    const QString szDetalle = Bloquea(&leida);
    if (!std::exchange(m_bBloqueoDuro, true)) {          // remains true: the next write tries again
        AvisaNoBloqueada(GetNombreTabla(), szDetalle);
        return false;
    }
    // Compares with the values as they were read, not with the current buffer, which contains what
    // the user has typed.
    if (szDetalle.isEmpty() && (!GetDir() || leida.GetBuffer() == GetFicha()->m_pRegistro->GetBufferViejo()))
        return true;
    QString szCambios = szDetalle;
    Refrescar();
    GetFicha()->MezclaCambiosDeOtros(&szCambios);
    GetGestorMensajes()->Send(tr("Otro usuario ha modificado esta ficha mientras no estaba bloqueada. Compruébela antes de guardar.") + szCambios,
                              VCGestorMensajes::Aviso, 0);
    // The record is locked by now, but the write must wait for the user. The next call returns
    // true if the transaction is still open.
    return false;
}

bool VCPVControlFicha::SueltaFicha()
{
    VCMotivoFallo motivo;
    const unsigned int nTransaccion = GetTransaccionEnCurso();
    // Asked before the commit, since afterwards the transaction is gone and can't tell whether it
    // contained changes.
    const bool bSinCambios = nTransaccion ? !GetGestorSucursalesRun()->HaCambiadoAlgo(nTransaccion) : !GetTransaccion().HaPerdidoCambios();
    const bool bCerrada = CloseBloqueoDuro();
    motivo.DejaDeOir();
    if (bCerrada || bSinCambios || !GetDir())
        return true;                                      // nothing is lost
    if (!nTransaccion)
        return false;                                     // the user was informed when the transaction was lost
    const bool bEnDuda = motivo.GetError() == eEnDuda;
    GetGestorMensajes()->Send(bEnDuda ? VCMotivoFallo::GetTexto(eEnDuda)
                                      : TextoNoGuardados(),
                              VCGestorMensajes::Aviso, 0);
    return false;
}

void VCPVControlFicha::DeshazBloqueoDuro()
{
    const VCMotivoFallo motivo;                           // no message if the server doesn't answer: it rolls back later
    AbortarTransaccion(false);
    m_bBloqueoDuro = false;
}
