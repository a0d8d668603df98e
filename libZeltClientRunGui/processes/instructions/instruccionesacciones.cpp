// Instructions for actions, docks and toolbars of the main window, the control that shows the process's data, the on-screen
// keyboard, the user's password and the settings of a serial device.
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/frames/action.h"
#include "forms/vcpvcontrolformulario.h"
#include "model/values/vcdato.h"
#include "processes/instructions/tablainstrucciones.h"
#include "processes/vcprocesador.h"
#include "properties/values/vcdlgconfigserialport.h"
#include "shell/login/vccambiarpassworddlg.h"
#include "shell/vcmainwindowmap.h"
#include <QApplication>
#include <QCryptographicHash>
#include <QDockWidget>
#include <QInputMethod>
#include <QScopedValueRollback>
#include <QToolBar>

static VCMainWindowMap *Ventana() { return qobject_cast<VCMainWindowMap *>(GetMainWindow()); }
static VCPVControl *Anfitrion(VCProcesador &proceso) { return qobject_cast<VCPVControl *>(proceso.GetProcesadorPrincipal()->m_pWidgetEventos); }

// --- The view around the process ---------------------------------------------------------------------------------------

static void Acepta(VCProcesador &proceso, VCMapObjeto const *)
{
    if (const QPointer<VCPVControl> pControl = Anfitrion(proceso)) {
        pControl->ResetModel();
        proceso.GetProcesadorPrincipal()->m_bFinalizar = true;
        pControl->accept();
    }
}

static void Cancela(VCProcesador &proceso, VCMapObjeto const *)
{
    if (VCPVControl *pControl = Anfitrion(proceso)) {
        proceso.GetProcesadorPrincipal()->m_bFinalizar = true;
        pControl->cancel();
    }
}

static VCPVControlFormulario *Formulario(VCProcesador &proceso) { return qobject_cast<VCPVControlFormulario *>(Anfitrion(proceso)); }

static void GuardaFicha(VCProcesador &proceso, VCMapObjeto const *)
{
    if (const QPointer<VCPVControlFormulario> pFormulario = Formulario(proceso)) {
        pFormulario->ResetModel();
        pFormulario->doAltaModificacion();
    }
}

static void ActivaSubcontrol(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    if (VCPVControlFormulario *pFormulario = Formulario(proceso))
        pFormulario->ActivateSubFormulario(GetIdInstruccion(pInstr, 1), GetIdInstruccion(pInstr, 2));
}

static void HabilitaSubcontrol(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    if (VCPVControlFormulario *pFormulario = Formulario(proceso))
        pFormulario->SetEnabledSubFormulario(GetIdInstruccion(pInstr, 1), GetIdInstruccion(pInstr, 2), CalculaCondicion(proceso, pInstr, 3));
}

template <bool (VCPVControlFormulario::*pFuncion)(VCIdentificadorPrimario const &, VCIdentificadorPrimario const &) const>
static void PreguntaSubcontrol(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCPVControlFormulario const *pFormulario = Formulario(proceso);
    GuardaRetorno(proceso, pInstr, 3, pFormulario && (pFormulario->*pFuncion)(GetIdInstruccion(pInstr, 1), GetIdInstruccion(pInstr, 2)));
}

// The handler can return no, or end itself, without effect on the process that calls it.
static void EjecutaManejador(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCProcesador *pPrincipal = proceso.GetProcesadorPrincipal();
    bool bOK;
    {
        const QScopedValueRollback<bool> retorno(pPrincipal->m_bRetorno, true);
        pPrincipal->EjecutarEventoSlot(GetIdInstruccion(pInstr, 1), pPrincipal->m_pWidgetEventos, false);
        bOK = pPrincipal->m_bRetorno;
    }
    pPrincipal->m_bFinalizar = pPrincipal->EstaSinFondo();
    GuardaRetorno(proceso, pInstr, 2, bOK);
    if (pPrincipal->m_pMODebugStopInstruccion)            // a debugger's step out of the handler ends here
        pPrincipal->debugSetStopNext(true);
}

// --- Actions -----------------------------------------------------------------------------------------------------------

static VCMapObjeto *GetAccion(VCMapObjeto const *pInstr)
{
    return GetEstibador()->GetObjeto(EMITipoMapObjeto::Action, GetReferenciaInstruccion(pInstr, 1));
}

static void EjecutaAccion(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    VCMapObjeto const *pAction = GetAccion(pInstr);
    if (!pAction)
        return;
    const EMIComandoAction eComando = GetComandoAction(pAction);
    if (eComando == EMIComandoAction::VentanaCerrar || eComando == EMIComandoAction::VentanaCerrarTodas) {
        for (QWidget *p = proceso.GetProcesadorPrincipal()->m_pParentWidget; p; p = p->parentWidget()) {
            if (p->isModal()) {
                p->close();
                return;
            }
        }
    }
    QAction const *pEntrada = Ventana() ? Ventana()->GetAction(pAction->GetFullID()) : nullptr;
    if (pEntrada && pEntrada->isEnabled()) {
        const auto cursor = proceso.CursorNormal();
        Ventana()->RunAction(pAction);
    }
}

template <VCMapObjeto::EEstadoRun eEstado, bool bPoner> static void CambiaAccion(VCProcesador &, VCMapObjeto const *pInstr)
{
    if (VCMapObjeto *pAction = GetAccion(pInstr))
        pAction->SetEstadoRun(eEstado, bPoner);
}

template <bool (QAction::*pFuncion)() const> static void PreguntaAccion(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    QAction const *pEntrada = Ventana() ? Ventana()->GetAction(GetReferenciaInstruccion(pInstr, 1)) : nullptr;
    GuardaRetorno(proceso, pInstr, 2, pEntrada && (pEntrada->*pFuncion)());
}

// --- Docks and toolbars ------------------------------------------------------------------------------------------------

static QDockWidget *GetDock(VCMapObjeto const *pInstr)
{
    return Ventana() ? Ventana()->m_mapDocks.value(GetIdInstruccion(pInstr, 1)) : nullptr;
}

static QWidget *GetDockOToolbar(VCMapObjeto const *pInstr)
{
    if (QWidget *pDock = GetDock(pInstr))
        return pDock;
    return Ventana() ? Ventana()->m_mapToolbars.value(GetIdInstruccion(pInstr, 1)) : nullptr;
}

static void EsVisibleDock(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    QWidget const *pDock = GetDockOToolbar(pInstr);
    GuardaRetorno(proceso, pInstr, 2, pDock && pDock->isVisible());
}

template <bool bVer> static void MuestraDock(VCProcesador &, VCMapObjeto const *pInstr)
{
    if (QWidget *pDock = GetDockOToolbar(pInstr))
        pDock->setVisible(bVer);
}

static void EstaFlotandoDock(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    QWidget const *pDock = GetDockOToolbar(pInstr);
    GuardaRetorno(proceso, pInstr, 2, pDock && pDock->isWindow());
}

static void SetDockFlotante(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    if (QDockWidget *pDock = GetDock(pInstr))
        pDock->setFloating(CalculaCondicion(proceso, pInstr, 2));
}

static void SetDockFeatures(VCProcesador &, VCMapObjeto const *pInstr)
{
    if (QDockWidget *pDock = GetDock(pInstr))
        pDock->setFeatures(QDockWidget::DockWidgetFeatures(GetEleccionInstruccion(pInstr, 2)));
}

// --- Keyboard ----------------------------------------------------------------------------------------------------------

template <bool bActivar> static void ActivaTeclado(VCProcesador &, VCMapObjeto const *) { qApp->setAutoSipEnabled(bActivar); }
template <bool bVer> static void MuestraTeclado(VCProcesador &, VCMapObjeto const *) { QGuiApplication::inputMethod()->setVisible(bVer); }

using C = EMIComandoInstruccion;
// The digest of the new password has the format that applications compare: Keccak-512 of its Latin-1
// bytes, which isn't the later standard SHA-3.
static void CambiaContrasena(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szPatron = CalculaTextoOpcional(proceso, pInstr, 1);        // empty: any password
    QString szServidor, szClave, szNueva;
    bool bCumple = false, bCambiada = false;
    if (proceso.GetEngancheRun(szServidor, szClave)) {
        const VCProcesador::VCCursorNormal cursor(&proceso);
        bCambiada = DoCambiarContrasenaUsuario(QString(), szServidor, szClave, true, GetMainWindow(), szPatron, &bCumple, &szNueva);
    }
    GuardaRetorno(proceso, pInstr, 2, bCumple && !szPatron.isEmpty());   // false without a pattern
    if (bCambiada)
        GuardaRetorno(proceso, pInstr, 3, QString::fromLatin1(QCryptographicHash::hash(szNueva.toLatin1(), QCryptographicHash::Keccak_512).toHex().toUpper()));
    GuardaRetorno(proceso, pInstr, 4, bCambiada);
}

static void ConfiguraDispositivoSerie(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    bool bAceptado = false;
    if (VCMapObjeto const *pDispositivo = GetEstibador()->GetObjeto(EMITipoMapObjeto::DispositivoSerie, GetReferenciaInstruccion(pInstr, 1))) {
        const auto cursor = proceso.CursorNormal();
        bAceptado = VCDlgConfigSerialPort(pDispositivo, proceso.GetProcesadorPrincipal()->m_pParentWidget).exec() == QDialog::Accepted;
    }
    GuardaRetorno(proceso, pInstr, 2, bAceptado);
}

static const VCFilaInstruccion<VCProcesador> aFilas[] = {
    {C::SerialPortConfigurar, ConfiguraDispositivoSerie},
    {C::CambioContrasena, CambiaContrasena},
    {C::InterfazAceptar, Acepta},
    {C::InterfazCancelar, Cancela},
    {C::InterfazGuardarFicha, GuardaFicha},
    {C::InterfazActivarSubcontrol, ActivaSubcontrol},
    {C::InterfazHabilitarSubcontrol, HabilitaSubcontrol},
    {C::InterfazEstaActivoSubcontrol, PreguntaSubcontrol<&VCPVControlFormulario::IsActivatedSubFormulario>},
    {C::InterfazEstaHabilitadoSubcontrol, PreguntaSubcontrol<&VCPVControlFormulario::IsEnabledSubFormulario>},
    {C::InterfazEjecutarManejadorEvento, EjecutaManejador},
    {C::InterfazEjecutarAccion, EjecutaAccion},
    {C::InterfazHabilitarAccion, CambiaAccion<VCMapObjeto::Habilitado, true>},
    {C::InterfazDeshabilitarAccion, CambiaAccion<VCMapObjeto::Habilitado, false>},
    {C::InterfazMostrarAccion, CambiaAccion<VCMapObjeto::Visible, true>},
    {C::InterfazOcultarAccion, CambiaAccion<VCMapObjeto::Visible, false>},
    {C::InterfazEstaHabilitadaAccion, PreguntaAccion<&QAction::isEnabled>},
    {C::InterfazEstaVisibleAccion, PreguntaAccion<&QAction::isVisible>},
    {C::InterfazEsVisibleDock, EsVisibleDock},
    {C::InterfazMostrarDock, MuestraDock<true>},
    {C::InterfazOcultarDock, MuestraDock<false>},
    {C::InterfazEstaFlotandoDock, EstaFlotandoDock},
    {C::InterfazSetDockFlotante, SetDockFlotante},
    {C::InterfazSetDockFeatures, SetDockFeatures},
    {C::InterfazActivarTeclado, ActivaTeclado<true>},
    {C::InterfazDesactivarTeclado, ActivaTeclado<false>},
    {C::InterfazMostrarTeclado, MuestraTeclado<true>},
    {C::InterfazOcultarTeclado, MuestraTeclado<false>},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesAcciones;
const VCFamiliaInstrucciones<VCProcesador> InstruccionesAcciones(aFilas);
