/*
 * Supplies what views of all kinds share: start-up, the search through the controls around,
 * transactions, the masters of a new record and the timer. Most questions are answered by climbing
 * the chain of m_pPVCPadre, from this control outwards, until one control has an answer; those
 * about the active view go inwards instead, through GetPVCActivo(). State is kept per control, so
 * a control inside finds an open transaction or a master of an outer one without a copy of its
 * own. A derived Init() must store its processor before EmpiezaInit(), and call TerminaInit() once
 * its widgets exist.
 */
#include "vcpvcontrol.h"
#include "catalogue/reglas.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "forms/vcpvcontrolformulario.h"
#include "records/vcficha.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/data/objetosdatos.h"
#include "processes/procesadorclient.h"
#include "processes/vcprocesadorlista.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "processes/vctransaccionexception.h"
#include "script/info/vcinfoobjectforscript.h"
#include "scripts/vckorlanrootpvcobjectforscript.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrun.h"
#include "session/vcmotivofallo.h"
#include "shell/windows/vcmainwindow.h"
#include "shell/windows/vcview.h"
#include "vcpvcontrollista.h"
#include "widgetsproceso.h"
#include <QActionGroup>
#include <QDialog>
#include <QPushButton>
#include <QTimer>

VCPVControl::VCPVControl(Tipo eTipo, QWidget *pParent)
    : QFrame(pParent)
    , m_eTipo(eTipo)
{
}

// Disconnects from the watched widgets. Otherwise they would report their deletion to a
// control whose members don't exist any more.
VCPVControl::~VCPVControl()
{
    for (QWidget const *pVigilado : m_widgetsVigilados.keys())
        disconnect(pVigilado, &QObject::destroyed, this, nullptr);
}

bool VCPVControl::EmpiezaInit()
{
    // The processor isn't tested for null here. The event widget is set before runPreInitPVC(),
    // which can already call handlers.
    VCProcesador *pProcesador = GetProcesadorInterno();
    pProcesador->m_pWidgetEventos = this;
    if (auto *pLista = qobject_cast<VCProcesadorLista *>(pProcesador))
        connect(pLista, &VCProcesadorLista::tabladirChanged, this, &VCPVControl::emitSignalListaCambiada);
    if (VCMapObjeto const *pObjeto = GetObjetoMain())
        setObjectName(pObjeto->GetIdentificador().GetTexto());
    return runPreInitPVC();
}

// The order matters: events are connected before the init event is emitted, and the timer starts
// last, so that no tick comes before the init event.
void VCPVControl::TerminaInit(int nTimer)
{
    VCMapObjeto const *pObjeto = GetObjetoMain();
    setAcceptDrops(pObjeto && pObjeto->GetNumeroObjetos(EMITipoMapObjeto::Drop));
    ConnectActions();
    InitEventoConnect();
    emitSignalInitPVC();
    InitTimer(nTimer);
}

// --- Windows and controls around ---------------------------------------------------------------------------------------

VCMapObjeto const *VCPVControl::GetObjetoMain()
{
    VCProcesador const *pProcesador = GetProcesadorInterno();
    return pProcesador ? pProcesador->m_pMOMain : nullptr;
}

QObject *VCPVControl::objectInfo() { return VCInfoObjectForScript::De(GetObjetoMain()); }

QObject *VCPVControl::root()
{
    // Created at the first call that finds a processor. A call before that returns null and stores
    // nothing, so a later one can still create the object. As a child of this control it is
    // deleted with it.
    if (!m_pRootScript && GetProcesadorInterno()) {
        auto *pRaiz = new VCKorlanRootPVCObjectForScript(GetProcesadorInterno(), this);
        pRaiz->createInputInterno();
        m_pRootScript = pRaiz;
    }
    return m_pRootScript;
}

VCPVControl *VCPVControl::GetPVControlPrincipal()
{
    VCPVControl *pControl = this;
    while (pControl->m_pPVCPadre)
        pControl = pControl->m_pPVCPadre;
    return pControl;
}

bool VCPVControl::EstaEnCuadroDialogo() const
{
    // Qt::Popup is 0x9 and contains the bit of Qt::Window, 0x1. The whole value must be compared:
    // for an ordinary window the mask gives 0x1, which a test for non-zero would accept.
    for (QWidget const *p = parentWidget(); p; p = p->parentWidget())
        if (qobject_cast<QDialog const *>(p) || (p->windowFlags() & Qt::Popup) == Qt::Popup)
            return true;
    return false;
}

bool VCPVControl::EstaDentroDe(VCMapObjeto const *pObjeto) const
{
    // Compares the controls around, from the nearest outwards, but not this one: a control isn't
    // inside its own object.
    return m_pPVCPadre && (m_pPVCPadre->GetObjetoMain() == pObjeto || m_pPVCPadre->EstaDentroDe(pObjeto));
}

QWidget *VCPVControl::GetParentFrame() const
{
    for (QWidget *p = parentWidget(); p; p = p->parentWidget())
        if (qobject_cast<QDialog *>(p) || dynamic_cast<VCView *>(p))
            return p;
    return nullptr;
}

QWidget *VCPVControl::GetParentDeFormularios()
{
    // The flag of an outer control also holds for all controls inside it.
    for (VCPVControl const *p = this; p; p = p->m_pPVCPadre)
        if (p->m_bDialogosSobreVentana)
            return GetMainWindow();
    return this;
}

// Clicks the default button of the form with the focus if this form has unsaved changes or no record: filters,
// for example, have their own button. Otherwise, or if there is none, clicks that of this control, and at last
// that of the form with the focus in any case.
void VCPVControl::PulsaBotonPorDefecto()
{
    // Climbs to the nearest form around a widget, then takes that form's main form, so that
    // buttons and focus are compared at the same level. Null if the widget is in no form.
    const auto formularioDe = [](QWidget *p) {
        while (p && !qobject_cast<VCPVControlFormulario *>(p))
            p = p->parentWidget();
        return p ? static_cast<VCPVControlFormulario *>(p)->GetFormularioPrincipal() : nullptr;
    };
    // If the checks below lead to the deletion of this control, este becomes null, the list of
    // buttons stays empty and nothing is clicked.
    const QPointer<VCPVControl> este(this);
    VCPVControlFormulario *pDentro = formularioDe(focusWidget());
    const bool bDentro = pDentro && pDentro != this && (!pDentro->GetFicha() || pDentro->HayCambiosSinGuardar());
    const QList<QPushButton *> botones = este ? findChildren<QPushButton *>() : QList<QPushButton *>();
    // Three passes in order of priority. With the focus in a form F that has unsaved changes they
    // are F, this, F; if F has a record and no changes, they are this, this, F. The search for
    // buttons also finds those of forms inside, so each button is matched to its own form. The
    // method returns with the first click, since handlers may delete the buttons.
    for (VCPVControl const *pCual : {bDentro ? pDentro : this, this, pDentro ? pDentro : this})
        for (QPushButton *pBoton : botones)
            if (pBoton->isDefault() && pBoton->isVisible() && pBoton->isEnabled() && formularioDe(pBoton) == pCual)
                return pBoton->click();
}

// --- Active view -------------------------------------------------------------------------------------------------------

VCPVControlLista *VCPVControl::GetListaActiva()
{
    // Goes inwards until a control names itself as the active one. A null on the way ends the
    // search with null.
    VCPVControl *pActivo = GetPVCActivo();
    return pActivo && pActivo != this ? pActivo->GetListaActiva() : qobject_cast<VCPVControlLista *>(pActivo);
}

VCProcesador *VCPVControl::GetProcesadorActivo()
{
    VCPVControl *pActivo = GetPVCActivo();
    // Unlike GetListaActiva(), this falls back to the control's own processor if there is no
    // active view.
    return pActivo && pActivo != this ? pActivo->GetProcesadorActivo() : GetProcesadorInterno();
}

// --- Transaction -------------------------------------------------------------------------------------------------------

VCTransaccion const &VCPVControl::GetTransaccion() const
{
    for (VCPVControl const *p = this; p; p = p->m_pPVCPadre)
        if (p->m_transaccion.EstaAbierta())
            return p->m_transaccion;
    return m_transaccion;
}

unsigned int VCPVControl::GetTransaccionDeProcesos() const
{
    // An open transaction comes first. Lost ones are only looked for if there is a notice of a
    // loss; then the nearest number other than 0 counts. Example: none open, 0 here and 57 in the
    // control around gives 57.
    unsigned int nTransaccion = GetTransaccionEnCurso();
    for (VCPVControl const *p = this; p && !nTransaccion && !GetAvisoTransaccionPerdida().isEmpty(); p = p->m_pPVCPadre)
        nTransaccion = p->m_transaccion.GetPerdida();
    return nTransaccion;
}

bool VCPVControl::IniciarTransaccion(QString const &szTitulo)
{
    // Joins the open transaction of a control around, if there is one, so that Inicia() adds a
    // level to it instead of opening a second one. The title is only stored on joining or opening:
    // further levels keep the first one.
    if (!m_transaccion.EstaAbierta()) {
        m_transaccion = GetTransaccion();
        m_szTituloTransaccion = szTitulo;
    }
    return m_transaccion.Inicia(ProcesadorClient_GetSucursal(GetProcesadorInterno()), szTitulo);
}

bool VCPVControl::FinalizarTransaccion()
{
    return m_transaccion.Finaliza();
}

bool VCPVControl::AbortarTransaccion(bool bConFicheros)
{
    return m_transaccion.Aborta(bConFicheros);
}

void VCPVControl::MuestraEfectos(quint32 nEfectos)
{
    VCGestorSucursalesRun *pGestor = GetGestorSucursalesRun();
    // Example: if GetEfectos() was 7 before the write and still is, nothing is refreshed. The
    // comparison comes before RunControlRefrescoSucursalesDatos(), which therefore isn't called
    // without need.
    if (GetTransaccionEnCurso() && pGestor->GetEfectos() != nEfectos && pGestor->RunControlRefrescoSucursalesDatos())
        emit ProcesadorClient_GetSucursal(GetProcesadorInterno())->refrescoCache();
}

void VCPVControl::TransaccionDeshecha(unsigned short nError)
{
    QString szTitulo = m_szTituloTransaccion;
    // Doesn't stop at the first match: the outermost control that owns its transaction gives the
    // title, since its work is what the user loses.
    for (VCPVControl const *p = this; p; p = p->m_pPVCPadre) {
        if (p->m_transaccion.EsPropia())
            szTitulo = p->m_szTituloTransaccion;
    }
    VCTransaccion transaccion = GetTransaccion();
    // Without an open transaction there is nothing to undo, and the user gets no message.
    if (!transaccion.EstaAbierta())
        return;
    transaccion.Deshecha();
    // Asked after Deshecha(), so that it reflects the state after the rollback. A notice replaces
    // the general text. Only FichasOcupadas adds a reason; other errors, also the default 0, add
    // none.
    const QString szFicha = GetAvisoTransaccionPerdida();
    const QString szMotivo = nError == VCTransaccionException::FichasOcupadas ? QLatin1String("\n\n") + VCMotivoFallo::GetTexto(nError) : QString();
    SendMensajeError((szFicha.isEmpty() ? tr("La transacción %1 ha sido deshecha").arg(szTitulo) : szFicha) + szMotivo, VCGestorMensajes::Aviso);
}

VCProcesadorDestroyer VCPVControl::EjecutaConFicha(VCProcesador &origen, unsigned int nDir, VCMapObjeto const *pProceso)
{
    // Number 0 or a null process creates no processor, and the method returns null, as it does if
    // the record can't be read.
    const VCProcesadorDestroyer pFicha(nDir && pProceso ? origen.CrearProcesadorFicha(origen.GetFicha()) : nullptr);
    if (!pFicha || !pFicha->GetFicha()->Leer(nDir))
        return nullptr;
    pFicha->InitObjetoMain(pProceso);
    EnTransaccion(pFicha.get(), [&] { pFicha->EjecutarProceso(pProceso, this, nullptr); });
    // EnTransaccion() may have led to the deletion of this control. From here on only the local
    // pFicha may be used, no members.
    return VCProcesadorDestroyer(SueltaSalida(*pFicha));
}

// --- Masters of a new record -------------------------------------------------------------------------------------------

// Returns the record that the control shows: for a list, the one with this number. Null if there is none.
static VCFicha *FichaMostrada(VCProcesador *pProcesador, unsigned int nDir)
{
    // A list must first read the record with this number; after a failed read GetFicha() must not
    // be used. Other processors ignore nDir, so a new record, whose number is still 0, is returned
    // too.
    auto *pLista = qobject_cast<VCProcesadorLista *>(pProcesador);
    if (pLista && (!nDir || !pLista->LeerFicha(nDir)))
        return nullptr;
    return pProcesador ? pProcesador->GetFicha() : nullptr;
}

// Returns whether ficha's table points to the table of this list, so that new records belong to its current record.
static bool SigueA(VCFicha const &ficha, VCPVControl &control)
{
    auto *pLista = qobject_cast<VCPVControlLista *>(&control);
    VCMapObjeto const *pTabla = pLista ? pLista->GetMapTabla() : nullptr;
    return pTabla && TieneAlgunCampoPunteroMaestroA(ficha.m_pRegistro->GetMapTabla(), pTabla->GetFullID());
}

// Dereferences the master without a test: call it only if GetMaestroDeHijo() isn't null for this
// child, as GetMaestros() does.
unsigned int VCPVControl::GetDirDeMaestro(VCPVControl const *pHijo) { return GetDirMostrado(GetMaestroDeHijo(pHijo)->GetProcesadorInterno()); }

// Returns the controls around pHijo that show masters, the nearest first, each with the record number of the master.
static QList<QPair<VCPVControl *, unsigned int>> GetMaestros(VCPVControl const *pHijo)
{
    QList<QPair<VCPVControl *, unsigned int>> maestros;
    // Each control is asked about its direct child on the path, not about the control where the
    // search began. Example: a list in a multi-view in a form with record 12. If the multi-view
    // returns null, the result is just the form with 12.
    for (; pHijo->m_pPVCPadre; pHijo = pHijo->m_pPVCPadre) {
        if (VCPVControl *pControl = pHijo->m_pPVCPadre->GetMaestroDeHijo(pHijo))
            maestros.append({pControl, pHijo->m_pPVCPadre->GetDirDeMaestro(pHijo)});
    }
    return maestros;
}

VCFicha *VCPVControl::GetMaestroMostrado() const
{
    // With no masters, value(0) gives a null control and number 0. A record without m_pRegistro
    // counts as none, because GetCampoA() dereferences it.
    const auto [pControl, nDir] = GetMaestros(this).value(0);
    VCFicha *pMaestro = pControl ? FichaMostrada(pControl->GetProcesadorInterno(), nDir) : nullptr;
    return pMaestro && pMaestro->m_pRegistro ? pMaestro : nullptr;
}

bool VCPVControl::EsDelMaestro(VCFicha &ficha) const
{
    VCFicha *pMaestro = GetMaestroMostrado();
    return pMaestro && EsDe(ficha, *pMaestro);
}

void VCPVControl::PonMaestroMostrado(VCFicha &ficha) const
{
    VCFicha *pMaestro = GetMaestroMostrado();
    const int nCampo = pMaestro ? GetCampoA(ficha, *pMaestro) : -1;
    if (nCampo >= 0)
        ficha.RenuevaMaestro(nCampo, pMaestro);
}

int VCPVControl::GetCampoA(VCFicha &ficha, VCFicha &maestro)
{
    VCMapObjeto const *pTabla = ficha.m_pRegistro->GetMapTabla();
    const VCIdentificadorRef maestra = maestro.m_pRegistro->GetMapTabla()->GetFullID();
    // Searches from the last field to the first and ends at -1, also for a table without fields.
    // The table alone isn't enough: if fields 2 and 5 point to the same table,
    // EsFichaMaestroDelCampo() decides, and 5 is tried first.
    int nCampo = NumeroCampos(pTabla) - 1;
    while (nCampo >= 0 && !(GetIDTablaEnlazada(GetCampo(pTabla, nCampo)) == maestra && ficha.EsFichaMaestroDelCampo(nCampo, &maestro)))
        nCampo--;
    return nCampo;
}

void VCPVControl::RecalculaDesdeMaestro()
{
    // Stops below the nearest control that has a master. That control must get its own direct
    // child, which can be a container around this control.
    VCPVControl *pHijo = this;
    while (pHijo->m_pPVCPadre && !pHijo->m_pPVCPadre->GetMaestroDeHijo(pHijo))
        pHijo = pHijo->m_pPVCPadre;
    if (pHijo->m_pPVCPadre)
        pHijo->m_pPVCPadre->RecalculaPVCHijo(pHijo);
}

QList<unsigned int> VCPVControl::GetDirsDeMaestros() const
{
    QList<unsigned int> dirs;
    for (auto const &maestro : GetMaestros(this))
        dirs.append(maestro.second);
    return dirs;
}

bool VCPVControl::InducirMaestrosTo(VCFicha *pFicha, bool bDesdeEste)
{
    auto maestros = GetMaestros(this);
    if (bDesdeEste)
        maestros.prepend({this, GetDirMostrado(GetProcesadorInterno())});
    // bCercana stays true until a control shows a record. Only that nearest record may have to be
    // saved, and only before it is reached can a missing selection stop the command.
    bool bOK = true, bCercana = true;
    for (auto const &[pControl, nDir] : qAsConst(maestros)) {
        VCFicha *pMaestro = FichaMostrada(pControl->GetProcesadorInterno(), nDir);
        if (!pMaestro && pControl != this && bCercana && SigueA(*pFicha, *pControl)) {
            // The cast is valid because SigueA() is only true for lists.
            GetGestorMensajes()->Send(tr("Seleccione antes una ficha de %1").arg(static_cast<VCPVControlLista *>(pControl)->GetMapTabla()->GetNombre()),
                                      VCGestorMensajes::Informacion, 0);
            return false;
        }
        if (!pMaestro || !pMaestro->m_pRegistro)
            continue;
        // The exchange comes first in the condition, so the flag is cleared whatever the other
        // tests give. A new master, with number 0, is saved before InducirMaestro() links to it.
        // If that fails, the loop goes on with the other masters, but the result is false.
        if (std::exchange(bCercana, false) && !pMaestro->GetDir()
            && TieneAlgunCampoPunteroMaestroA(pFicha->m_pRegistro->GetMapTabla(), pMaestro->m_pRegistro->GetMapTabla()->GetFullID()))
            bOK = pControl->GuardaFichaNueva();
        pFicha->InducirMaestro(pMaestro);
    }
    return bOK;
}

// --- Timer -------------------------------------------------------------------------------------------------------------

void VCPVControl::InitTimer(int nMsecs)
{
    if (nMsecs <= 0)
        return;
    m_pTimer = new QTimer(this);
    m_nTimer = nMsecs;
    connect(m_pTimer, &QTimer::timeout, this, &VCPVControl::emitSignalTimerEvent);
    m_pTimer->start(nMsecs);
}

bool VCPVControl::isTimerActive() const
{
    return m_pTimer && m_pTimer->isActive();
}

void VCPVControl::startTimer(int nMsecs)
{
    // Removes the old timer first, so that there are never two ticking. With 0 or less,
    // InitTimer() creates none: the call then only stops the timer.
    stopTimer();
    InitTimer(nMsecs);
}

void VCPVControl::stopTimer()
{
    if (m_pTimer) {
        m_pTimer->stop();
        m_pTimer->deleteLater();                          // the timer's own handler may have called this
    }
    // Cleared at once, although the timer itself is deleted later: isTimerActive() is false from
    // now on, and startTimer() can create another.
    m_pTimer = nullptr;
}

QObject *VCPVControl::relativeControl(QString const &szIDCompuesto)
{
    return ProcesadorClient_GetWidget(GetProcesadorInterno(), szIDCompuesto);
}

void VCPVControl::focusInEvent(QFocusEvent *pEvento)
{
    QFrame::focusInEvent(pEvento);
    QWidget *pMain = GetWidgetMain();
    // Passes the focus on to the widget that takes the input. A control that is its own main
    // widget must keep it, or it would ask for the focus again while receiving it.
    if (pMain && pMain != this)
        pMain->setFocus(Qt::OtherFocusReason);
}
