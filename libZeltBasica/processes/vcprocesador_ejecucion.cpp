#include "catalogue/processes/instruccion.h"
#include "catalogue/processes/proceso.h"
#include "formula/vccalculador.h"
#include "records/vcficha.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "protocol/llamadaremota.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "services/memoria.h"
#include "services/dialogs/vcmessagebox.h"
#include "processes/instructions/tablainstrucciones.h"
#include "records/vcregistro.h"
#include "vcgestorprocesadores.h"
#include "vcespera.h"
#include "vcintento.h"
#include "vclatido.h"
#include "vcparada.h"
#include "vcprocesador.h"
#include "vcrunvariables.h"
#include "vctransaccionexception.h"
#include <QApplication>
#include <QElapsedTimer>
#include <QScopeGuard>
#include <QScopedValueRollback>
#include <QSet>
#include <QThread>
#include <QWidget>
#include <functional>

namespace {

// Maximum number of nested runs on a thread. Each one needs some kilobytes of stack.
constexpr int EjecucionesMaximas = 300;
thread_local int nEjecucionesHilo = 0;
thread_local bool bAvisadoSinFondo = false;

// Instructions for which the outermost run has already shown a message.
thread_local QSet<VCMapObjeto const *> instruccionesDichas;

bool EsPrimeraVez(VCMapObjeto const *pInstr)
{
    const int nAntes = instruccionesDichas.size();
    instruccionesDichas.insert(pInstr);
    return instruccionesDichas.size() > nAntes;
}

constexpr int EsperaFichasOcupadas = 15;                  // milliseconds
constexpr unsigned int InstruccionesSinRespuesta = 101;   // between two progress replies to a waiting caller
constexpr int EsperaEventos = 5;                          // milliseconds between two checks for events of the window system

}

// --- State of nested runs ----------------------------------------------------------------------------------------------

// Exists during a run. If the processor was already running, because an event handler starts this run, the
// outer run gets its own state back at the end.
class VCProcesador::Ejecucion
{
public:
    explicit Ejecucion(VCProcesador &p)
        : m_procesador(p)
        , m_bAnidada(p.m_nEjecuciones++ > 0)
        , m_pSalida(std::move(p.m_pProcesadorSalida))
        , m_pParentWidget(p.m_pParentWidget)
        , m_bRetorno(p.m_bRetorno)
        , m_datoRetorno(p.m_datoRetorno)
        , m_bFinalizar(p.m_bFinalizar)
        , m_szTitulo(p.m_szTitulo)
        , m_bTransaccionFinalizada(p.m_bTransaccionFinalizada)
        , m_bTransaccionPrevia(p.m_bTransaccionPrevia)
        , m_nNivelTransaccion(p.m_nNivelTransaccion)
        , m_bCursorEspera(p.m_bCursorEspera)
    {
        p.m_bCursorEspera = false;
        if (!m_bAnidada)
            p.m_bSinFondo = false;
    }
    ~Ejecucion()
    {
        VCProcesador &p = m_procesador;
        p.m_nEjecuciones--;
        if (!m_bAnidada)
            return;
        p.m_pProcesadorSalida = std::move(m_pSalida);
        p.m_pParentWidget = m_pParentWidget;
        p.m_bRetorno = m_bRetorno;
        p.m_datoRetorno = m_datoRetorno;
        p.m_bFinalizar = m_bFinalizar || p.m_bSinFondo;
        p.m_bTransaccionFinalizada |= m_bTransaccionFinalizada;
        p.m_bTransaccionPrevia = m_bTransaccionPrevia;
        p.m_nNivelTransaccion += m_nNivelTransaccion;
        p.m_bCursorEspera = m_bCursorEspera;
        p.m_szTitulo = m_szTitulo;
        emit p.titleChanged(m_szTitulo);
    }
    Q_DISABLE_COPY(Ejecucion)

    class Escena;

private:
    VCProcesador &m_procesador;
    const bool m_bAnidada;
    std::unique_ptr<VCProcesador> m_pSalida;
    QPointer<QWidget> m_pParentWidget;
    bool m_bRetorno;
    VCDato m_datoRetorno;
    bool m_bFinalizar;
    QString m_szTitulo;
    bool m_bTransaccionFinalizada;
    bool m_bTransaccionPrevia;
    unsigned int m_nNivelTransaccion;
    bool m_bCursorEspera;
};

// Exists during an attempt. Shows the wait cursor and the progress bar, and finally deletes the local baskets and
// records in memory, except in a nested run.
class VCProcesador::Ejecucion::Escena
{
public:
    Escena(VCProcesador &p, VCMapObjeto const *pProceso)
        : m_procesador(p)
        , m_bInterfaz(p.HayInterfaz())
        , m_bCursorAjeno(m_bInterfaz && QGuiApplication::overrideCursor())
        , m_bProgreso(m_bInterfaz && pProceso && pProceso->ManejaProgressBar())
    {
        if (m_bCursorAjeno)
            p.m_bCursorEspera = true;
        else
            p.CursorWaitON();
        if (m_bProgreso)
            p.InitProgressBar(pProceso);
    }
    ~Escena()
    {
        VCProcesador &p = m_procesador;
        if (m_bDebugMode && m_bInterfaz)
            GetGestorProcesadores()->Debug_FinEjecutarProceso(&p);
        if (p.m_nEjecuciones == 1) {
            p.RemoveAllCestasLocales();
            p.RemoveAllFichasMemoria();
        }
        if (m_bProgreso)
            p.EndProgressBar();
        if (m_bCursorAjeno)
            p.m_bCursorEspera = false;
        else
            p.CursorWaitOFF();
    }
    Q_DISABLE_COPY(Escena)

private:
    VCProcesador &m_procesador;
    const bool m_bInterfaz, m_bCursorAjeno, m_bProgreso;
};

// --- Running a process -------------------------------------------------------------------------------------------------

// True: too many nested runs on the thread, including this one. Then the callers end too: a process that calls
// itself twice would otherwise start 2^300 runs.
bool VCProcesador::EsDemasiadoHonda(VCMapObjeto const *pProceso)
{
    if (nEjecucionesHilo < EjecucionesMaximas / 2)
        bAvisadoSinFondo = false;
    if (nEjecucionesHilo <= EjecucionesMaximas)
        return false;
    GetProcesadorPrincipal()->AcabaSinFondo();
    if (!std::exchange(bAvisadoSinFondo, true))
        AvisaSinFondo(pProceso);
    return true;
}

void VCProcesador::AsumeFinalDe(VCProcesador const &llamado)
{
    if (llamado.EstaSinFondo())
        AcabaSinFondo();
    m_bTransaccionFinalizada |= llamado.m_bTransaccionFinalizada;
    m_nNivelTransaccion += llamado.m_nNivelTransaccion;
}

bool VCProcesador::EjecutarProceso(VCMapObjeto const *pProceso, QWidget *pParent, QObject *pSender)
{
    const QScopedValueRollback<int> hondura(nEjecucionesHilo, nEjecucionesHilo + 1);
    if (EsDemasiadoHonda(pProceso))
        return false;
    if (nEjecucionesHilo == 1)
        instruccionesDichas.clear();
    if (!m_pProcesadorPadre)
        return EjecutaPrincipal(pProceso, pParent, [&] { Recorre(pProceso, pSender); });
    m_pParentWidget = pParent;
    m_bRetorno = true;
    m_datoRetorno = VCDato(QString());
    Recorre(pProceso, pSender);
    return m_bRetorno;
}

bool VCProcesador::EjecutaTrabajo(QString const &szTitulo, std::function<void()> const &trabajo)
{
    VCProcesador *pPrincipal = GetProcesadorPrincipal();
    return pPrincipal->EjecutaPrincipal(nullptr, pPrincipal->m_pParentWidget, [&] {
        pPrincipal->m_szTitulo = szTitulo;
        trabajo();
    });
}

// pProceso: null if the work isn't a process.
bool VCProcesador::EjecutaPrincipal(VCMapObjeto const *pProceso, QWidget *pParent, std::function<void()> const &trabajo)
{
    const Ejecucion ejecucion(*this);
    VCIntento intento(&m_nTransaccion, [this] { return GuardaDatos(); });
    const VCParada parada(*this);
    const bool bTransaccionPrevia = HayTransaccionPrevia();
    const std::shared_ptr<VCRunVariables> pVariables = m_pRunVariables;
    const std::function<void()> reponeVariables = pVariables ? pVariables->GuardaValores() : [] {};
    const auto cuentaLoFirme = qScopeGuard([&] { m_bRepetible = !m_bTransaccionFinalizada && intento.GetFirme().isEmpty(); });
    m_pParentWidget = pParent;
    auto alSaltar = qScopeGuard([&] {                     // only after an exception
        m_firme = intento.GetFirme();
        VCIntento::Deshaz();
        intento.ReponeDatos();
    });
    int nIntentos = 3;
    for (;;) {
        m_bRetorno = true;
        m_datoRetorno = VCDato(QString());
        m_nNivelTransaccion = 0;
        m_bTransaccionFinalizada = false;
        if (!Intenta(pProceso, trabajo, bTransaccionPrevia, intento, nIntentos))
            break;
        intento.Repite();
        reponeVariables();
    }
    alSaltar.dismiss();
    if (m_bSinFondo)
        VCIntento::Deshaz();
    // A script's process returns false only if it has failed, and then its changes were already rolled back.
    const bool bFallido = !m_bRetorno && pProceso && GetLenguajeScript(pProceso) == VCFormula::eJavaScript;
    if (bFallido)
        intento.Deshecho();
    // Restores the data after a failure, but not if the commit is in doubt: then the user must check.
    if ((!m_fin || m_bSinFondo || bFallido) && m_fin.GetCodigo() != eEnDuda)
        intento.ReponeDatos();
    if (!intento.EsDeOtro())
        DejaPasos(intento);
    if (m_fin && !intento.GetNoHecho()) {
        m_fin = intento.GetNoHecho();
        m_bRetorno = false;
    }
    const QString szRechazos = intento.TomaRechazos();
    if (!szRechazos.isEmpty()) {
        const auto cursor = CursorNormal();
        GetGestorMensajes()->Send(VCGestorMensajes::SalidaError, szRechazos, m_szTitulo, VCGestorMensajes::Aviso, 0);
    }
    return m_bRetorno && !m_bSinFondo;
}

// Runs the process once. True: it must run again. nIntentos: number of attempts left, including this one.
bool VCProcesador::Intenta(VCMapObjeto const *pProceso, std::function<void()> const &trabajo, bool bTransaccionPrevia, VCIntento &intento, int &nIntentos)
{
    const Ejecucion::Escena escena(*this, pProceso);
    const auto deshace = [this] {
        if (!m_nTransaccion)
            return;
        const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);           // the reason is reported elsewhere
        try {
            PierdeTransaccion();
        } catch (...) {                                    // the first exception is more important
        }
        m_nTransaccion = 0;
        VCIntento::Deshaz();
    };
    const auto alSaltar = qScopeGuard([&] {
        if (!bTransaccionPrevia)
            deshace();
    });

    m_bFinalizar = false;
    m_bTransaccionPrevia = bTransaccionPrevia;
    m_pProcesadorSalida.reset();
    if (pProceso && pProceso->GetTipo() == EMITipoMapObjeto::Proceso)
        CrearProcesadorSalidaProceso(pProceso);
    m_szTitulo = pProceso ? GetTituloProceso(pProceso) : QString();
    emit titleChanged(m_szTitulo);

    // If this run fails in a form's transaction, only the part that it has written is rolled back, where this is possible.
    const std::function<bool()> vuelve = bTransaccionPrevia && !m_bEnServidor && intento.VuelvePorSi() ? MarcaTransaccion() : nullptr;
    if (vuelve)
        intento.VuelveEn(m_nTransaccion);
    bool bDeshecha = true, bDetenida = false;
    const int nPreguntas = VCEsperaServidor::GetPreguntas();
    try {
        trabajo();
        VCIntento::Exige();
        m_fin = eBien;
        if (bTransaccionPrevia || !m_nTransaccion || m_bSinFondo || FinalizarTransaccion())
            return false;
        if (m_fin)
            m_fin = eTransaccionNoFinalizada;
    } catch (VCTransaccionException const &e) {
        m_fin = VCResultado(e.m_nError);
        bDetenida = dynamic_cast<VCDetenidaException const *>(&e);
        if (bDetenida && intento.EsDeOtro())
            throw;
        // A form's transaction continues if a request got no reply and this run hasn't written anything, or if the run's
        // own part was rolled back. Otherwise the owner of the transaction gets the exception.
        const bool bIntacta = m_fin.GetClase() == VCResultado::SinServidor && !intento.EsDeOtro() && !VCIntento::HaEscritoAlgo();
        const bool bVuelta = vuelve && !bIntacta && !m_fin.HaDeshecho() && vuelve();
        if (bTransaccionPrevia && !bIntacta && !bVuelta)
            throw;
        bDeshecha = bVuelta || (m_nTransaccion && !bTransaccionPrevia);
        if (m_fin.HaDeshecho())
            m_nTransaccion = 0;
        else if (!bTransaccionPrevia)
            deshace();
    }
    m_bRetorno = false;
    m_bRepetible = !m_bTransaccionFinalizada && intento.GetFirme().isEmpty();
    intento.Deshecho();
    if (!bDeshecha && m_fin.GetClase() != VCResultado::SinServidor)          // an instruction has rolled back the transaction
        return false;
    if (bDeshecha || bDetenida || intento.GetFirme().isEmpty())
        VCIntento::Deshaz();
    else
        intento.DejaPasos();                              // not undone: a repetition would send again what was sent
    if (VCEsperaServidor::GetPreguntas() != nPreguntas)
        nIntentos = 1;                                    // the run has asked the user: no automatic repetition
    return EmpiezaOtraVez(bDeshecha, intento, nIntentos);
}

// Decides after a failure if the process runs again: automatically where this may help, otherwise if the user wants it.
bool VCProcesador::EmpiezaOtraVez(bool bDeshecha, VCIntento const &intento, int &nIntentos)
{
    // This code means that a record couldn't be locked because the transaction that had added it was rolled back. (If a
    // write gets this code, it only counts as refused, and the run continues.)
    const bool bSeHaIdo = m_fin.GetCodigo() == eFichaYaNoExiste;
    if ((bSeHaIdo || m_fin.GetClase() == VCResultado::Ocupado) && m_bRepetible && nIntentos >= 2) {
        nIntentos--;
        QThread::msleep(EsperaFichasOcupadas);
        return true;
    }
    nIntentos = 1;
    const bool bPerdida = m_fin.GetClase() == VCResultado::Deshecho && intento.GetMotivo().isEmpty();
    if (m_bRepetible && (bPerdida ? VCEspera::EsperaTrasPerdida(m_fin) : VCEspera::Pasara(m_fin) && VCEspera::Espera(m_fin)))
        return true;
    return PreguntaReintentar(bDeshecha, intento);
}

// Reports the failure, and effects of the run that can't be undone. True: the user wants to run it again.
bool VCProcesador::PreguntaReintentar(bool bDeshecha, VCIntento const &intento)
{
    // No message: pages run processes for each row while they are painted, and again when the server responds.
    if (VCLlamadaRemota::EnSilencio() && m_fin.EsFalloDeRed() && intento.GetFirme().isEmpty())
        return false;
    const QString szTitulo = tr("Transacción deshecha");
    QString szMotivo = intento.GetMotivo();
    if (m_fin.GetClase() == VCResultado::Ocupado)
        szMotivo = tr("fichas ocupadas por otra transacción");
    else if (szMotivo.isEmpty() && m_fin.EsFalloDeRed())
        szMotivo = tr("el servidor no responde");
    else if (szMotivo.isEmpty() && m_fin.GetClase() == VCResultado::SinServidor)
        szMotivo = VCKrtlBlockingSocket::GetMensajeError(m_fin.GetCodigo());
    QStringList parrafos {(bDeshecha ? tr("La transacción %1 ha sido deshecha") : tr("El proceso %1 no ha terminado")).arg(m_szTitulo)};
    if (m_fin.GetCodigo() == eEnDuda)
        parrafos = QStringList {tr("%1: el servidor no ha confirmado los cambios. Compruebe si están guardados cuando vuelva a responder.").arg(m_szTitulo)};
    else if (!szMotivo.isEmpty())
        parrafos.append(tr("Motivo: %1").arg(szMotivo));
    QStringList const &firme = intento.GetFirme();
    if (!firme.isEmpty())
        parrafos.append(tr("No se deshace lo que ya estaba hecho:") + QLatin1Char('\n') + firme.join(QLatin1Char('\n')));
    const bool bPregunta = HayInterfaz() && m_fin.GetCodigo() != eEnDuda && m_fin.GetCodigo() != eErrorOperacion;
    const auto cursor = CursorNormal();
    if (!bPregunta) {
        GetGestorMensajes()->Send(VCGestorMensajes::SalidaError, parrafos.join(QLatin1String("\n\n")), szTitulo, VCGestorMensajes::Aviso, 0);
        return false;
    }
    parrafos.append(tr("¿Reintentar?"));
    return QMessageBox::question(m_pParentWidget, szTitulo, parrafos.join(QLatin1String("\n\n")), QMessageBox::Yes | QMessageBox::No) == QMessageBox::Yes;
}

// --- Results of reading and writing ------------------------------------------------------------------------------------

bool VCProcesador::Sigue(VCResultado const &resultado)
{
    if (resultado.GetClase() > VCResultado::Rechazado)
        throw VCTransaccionException(resultado.GetCodigo());
    return resultado;
}

bool VCProcesador::Escribe(VCFicha &ficha, bool (VCFicha::*escribe)(unsigned int), unsigned int nTransaccion)
{
    const VCIntento::Escritura escritura;
    const VCResultado resultado = ficha.Haz(escribe, nTransaccion);
    if (resultado.GetClase() == VCResultado::Rechazado)
        VCIntento::Rechaza(resultado, ficha.m_pRegistro->GetMapTabla()->GetNombre());
    return Sigue(resultado);
}

// Reports the error later, from the event loop, because there may be too little stack left for a message.
void VCProcesador::AvisaSinFondo(VCMapObjeto const *pProceso)
{
    const QString szNombre = pProceso->GetTipo() == EMITipoMapObjeto::Trigger
        ? pProceso->GetIdentificador().GetTexto() + QLatin1Char(' ') + pProceso->GetObjetoPadre()->GetNombre() : GetTituloProceso(pProceso);
    const QString szTexto = tr("El proceso %1 se llama a sí mismo sin fin").arg(szNombre);
    const auto avisa = [szTexto] { GetGestorMensajes()->Send(VCGestorMensajes::SalidaError, szTexto, VCGestorMensajes::Aviso, 0); };
    // Queued, but not with a heartbeat (VCLatido): its owner gets messages on this thread.
    if (QCoreApplication::instance() && !VCLatido::Hay())
        QMetaObject::invokeMethod(QCoreApplication::instance(), avisa, Qt::QueuedConnection);
    else
        avisa();
}

void VCProcesador::Recorre(VCMapObjeto const *pProceso, QObject *pSender)
{
    switch (GetLenguajeScript(pProceso)) {
    case VCFormula::eKorlan: EjecutarSubProceso(pProceso); break;
    case VCFormula::eJavaScript: EjecutarJavaScript(pProceso, pSender, m_pParentWidget); break;
    default: break;
    }
}

// --- Running the instructions ------------------------------------------------------------------------------------------

void VCProcesador::EjecutarSubProceso(VCMapObjeto const *pObjeto)
{
    VCLatido::Late();                                     // every loop calls this function
    VCContenedorMapObjetos::Sublista const *pInstrucciones = pObjeto->GetSublista(EMITipoMapObjeto::Instruccion);
    VCProcesador *const pPrincipal = GetProcesadorPrincipal();
    if (!pInstrucciones) {
        if (pPrincipal->m_pParentWidget)
            ProcesaEventos();
        return;
    }
    const QScopedValueRollback<VCMapObjeto const *> actual(m_pMOInstruccionActual);
    bool bElse = false;                                   // the last instruction was an If or ElseIf whose condition was false
    for (int i = 0; i < pInstrucciones->size(); i++) {    // a debugger may change the list
        VCMapObjeto const *pInstr = pInstrucciones->at(i);
        m_pMOInstruccionActual = pInstr;
        if (pPrincipal->m_bFinalizar)
            return;
        VCPlanInstruccion const *pPlan = &VCPlanInstruccion::De(pInstr);
        if (!pPlan->m_bDesactivada) {
            if (m_bDebugMode && HayInterfaz()) {
                DebugControl(pInstr);
                if (pPrincipal->m_bFinalizar)
                    return;
                pPlan = &VCPlanInstruccion::De(pInstr);
            }
            const bool bSigue = std::exchange(bElse, false);
            switch (pPlan->m_bDesactivada ? EMIComandoInstruccion::Rem : pPlan->m_eComando) {
            case EMIComandoInstruccion::Libre:
            case EMIComandoInstruccion::Rem:
                break;
            case EMIComandoInstruccion::Else:
                if (bSigue)
                    EjecutarSubProceso(pInstr);
                break;
            case EMIComandoInstruccion::ElseIf:
                if (!bSigue)
                    break;
                Q_FALLTHROUGH();
            case EMIComandoInstruccion::If:
                if (CalculaCondicion(*this, pInstr, 1))
                    EjecutarSubProceso(pInstr);
                else
                    bElse = true;
                break;
            default: {
                bool bHecha = pPlan->m_pBasica && pPlan->m_eCuando == VCPlanInstruccion::eSiempre;
                if (bHecha)
                    pPlan->m_pBasica(*this, pInstr);
                else
                    bHecha = EjecutarInstruccionBasica(pInstr);
                EntretenerKrtlSocket();
                if (!bHecha && !EjecutarInstruccion(pInstr) && EsPrimeraVez(pInstr)) {
                    GetGestorMensajes()->Send(tr("El comando de instrucción no se ejecuta en este contexto: %1").arg(GetDescripcionInstruccion(pInstr)),
                                              VCGestorMensajes::Informacion, 0);
                }
            }
            }
        }
        VCIntento::Exige();
        if (pPrincipal->m_bFinalizar)
            return;
        if (m_bDebugMode)
            pPrincipal->m_bDebugEntrarEnOtroProceso = false;
        if (pPrincipal->m_pParentWidget)
            ProcesaEventos();
    }
}

void VCProcesador::EjecutarSubProcesoEn(VCProcesador *pOtro, VCMapObjeto const *pObjeto)
{
    const VCProcesadorDestroyer otro(pOtro);
    if (pOtro) {
        pOtro->SetProcesadorPadre(this);
        pOtro->EjecutarSubProceso(pObjeto);
    }
}

// Processes events that the program has posted itself at once. Events of the window system are only processed every few
// milliseconds, because checking for them takes longer than an instruction.
void VCProcesador::ProcesaEventos()
{
    extern Q_CORE_EXPORT uint qGlobalPostedEventsCount();
    static thread_local QElapsedTimer reloj;
    static thread_local uint nAplazados = 0;             // events that only the main event loop processes, such as deletions
    if (m_bEnServidor || GetProcesadorPrincipal()->m_bEnEventoSlot || GetGestorProcesadores()->EstaEnEventoSlot())
        return;
    if (qGlobalPostedEventsCount() > nAplazados || !reloj.isValid() || reloj.elapsed() >= EsperaEventos) {
        VCIntento::AtiendeEventos();
        nAplazados = qGlobalPostedEventsCount();
        reloj.start();
        VCParada::Mira();
    }
}

VCDato VCProcesador::CalculaParametroInstruccion(VCMapObjeto const *pInstr, int n)
{
    VCFormula const *pFormula = n >= 1 && n <= MaxParametrosInstruccion ? VCPlanInstruccion::De(pInstr).GetFormula(n) : nullptr;
    if (!pFormula)
        return VCDato(GetParamInstruccion(pInstr, n));
    const VCDato dato = CalcularFormula(*pFormula);
    VCIntento::Exige();
    return dato;
}

VCDato VCProcesador::CalculaParametroParaGuardar(VCMapObjeto const *pInstr, int n)
{
    const QScopedValueRollback<bool> calla(m_pCalculador->m_bCallaErrores, VCIntento::Escucha());
    const VCIntento::Valor exigido;
    m_pCalculador->m_szUltimoError.clear();
    const VCDato dato = CalculaParametroInstruccion(pInstr, n);
    if (!m_pCalculador->m_szUltimoError.isEmpty() && VCIntento::Escucha())
        VCIntento::Corta(m_pCalculador->m_szUltimoError);
    return dato;
}

// --- Transaction, keep-alive, progress ---------------------------------------------------------------------------------

unsigned int VCProcesador::ControlTransaccion()
{
    VCProcesador *pPrincipal = GetProcesadorPrincipal();
    pPrincipal->m_nNivelTransaccion++;
    if (!pPrincipal->m_nTransaccion && !IniciarTransaccion(pPrincipal->m_szTitulo))
        throw VCTransaccionException(eSinRespuesta);      // otherwise each write would be committed by itself
    return pPrincipal->m_nTransaccion;
}

void VCProcesador::EntretenerKrtlSocket()
{
    if (!GetKrtlSocketEntretenedor())
        return;
    unsigned int &nContador = GetProcesadorPrincipal()->m_nContadorEntretener;
    if (nContador++ >= InstruccionesSinRespuesta) {
        EntretenerKrtlSocket_JS();
        nContador = 0;
    }
}

void VCProcesador::EntretenerKrtlSocket_JS()
{
    if (VCKrtlBlockingSocket *pSocket = GetKrtlSocketEntretenedor()) {
        constexpr int Progreso = 2;
        pSocket->IniciarEnvio();
        pSocket->AddToEnvio(Progreso, 1);
        pSocket->AddToEnvio(static_cast<unsigned short>(GetProcesadorPrincipal()->m_nPorcentaje));
        pSocket->AddToEnvio(QString());
        pSocket->FinalizarEnvio();
    }
}

void VCProcesador::SetPorcentajeRealizado(int nPorcentaje)
{
    VCProcesador *pPrincipal = GetProcesadorPrincipal();
    nPorcentaje = qBound(0, nPorcentaje, 100);
    if (nPorcentaje == int(pPrincipal->m_nPorcentaje))
        return;
    pPrincipal->m_nPorcentaje = unsigned(nPorcentaje);
    emit pPrincipal->progressChanged(nPorcentaje);
    if (pPrincipal->m_bEnEventoSlot)                      // otherwise EjecutarSubProceso() processes events
        VCIntento::AtiendeEventos();
}

// --- Cursor ------------------------------------------------------------------------------------------------------------

bool VCProcesador::HayInterfaz() const
{
    return !GetProcesadorPrincipal()->m_bEnServidor && isGuiThread() && qobject_cast<QApplication const *>(QCoreApplication::instance());
}

void VCProcesador::CursorWaitON()
{
    VCProcesador *pPrincipal = GetProcesadorPrincipal();
    if (!pPrincipal->m_bCursorEspera && HayInterfaz()) {
        pPrincipal->m_bCursorEspera = true;
        QGuiApplication::setOverrideCursor(Qt::WaitCursor);
    }
}

void VCProcesador::CursorWaitOFF()
{
    VCProcesador *pPrincipal = GetProcesadorPrincipal();
    if (pPrincipal->m_bCursorEspera && HayInterfaz()) {
        pPrincipal->m_bCursorEspera = false;
        QGuiApplication::restoreOverrideCursor();
    }
}

VCProcesador::VCCursorNormal::VCCursorNormal(VCProcesador *pProcesador)
    : m_pProcesador(pProcesador->GetProcesadorPrincipal()->m_bCursorEspera ? pProcesador : nullptr)
{
    pProcesador->CursorWaitOFF();
}

VCProcesador::VCCursorNormal::~VCCursorNormal()
{
    if (m_pProcesador)
        m_pProcesador->CursorWaitON();
}

// --- Event handlers ----------------------------------------------------------------------------------------------------

bool VCProcesador::EjecutarEventoSlot(VCIdentificadorPrimario const &id, QObject *pSender, bool bComoProceso)
{
    return EjecutarEventoSlot(id, GetProcesadorPrincipal()->m_pWidgetEventos, pSender, bComoProceso);
}

bool VCProcesador::EjecutarEventoSlot(VCIdentificadorPrimario const &id, QWidget *pParent, QObject *pSender, bool bComoProceso)
{
    VCMapObjeto const *pEvento = m_pMOMain ? m_pMOMain->GetObjeto(EMITipoMapObjeto::EventoSlot, id) : nullptr;
    if (!pEvento)
        return true;
    VCProcesador *pPrincipal = GetProcesadorPrincipal();
    if (!pPrincipal->m_nEjecuciones)
        pPrincipal->m_bFinalizar = false;                 // left by a handler that ended itself
    const QScopedValueRollback<bool> enEvento(pPrincipal->m_bEnEventoSlot, true);
    GetGestorProcesadores()->m_nEventosSlot++;
    const auto fin = qScopeGuard([] { GetGestorProcesadores()->m_nEventosSlot--; });
    if (bComoProceso)
        return EjecutarProceso(pEvento, pParent, pSender);
    const QScopedValueRollback<int> hondura(nEjecucionesHilo, nEjecucionesHilo + 1);
    if (EsDemasiadoHonda(pEvento))
        return false;
    if (GetLenguajeScript(pEvento) == VCFormula::eJavaScript)
        EjecutarJavaScript(pEvento, pSender, pParent);
    else if (GetLenguajeScript(pEvento) == VCFormula::eKorlan)
        EjecutarSubProceso(pEvento);
    return true;
}
