#include "catalogue/processes/instruccion.h"
#include "catalogue/processes/proceso.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "protocol/llamadaremota.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "services/memoria.h"
#include "services/vcmessagebox.h"
#include "processes/instructions/tablainstrucciones.h"
#include "vcgestorprocesadores.h"
#include "vclatido.h"
#include "vcprocesador.h"
#include "vcrunvariables.h"
#include "vctransaccionexception.h"
#include <QApplication>
#include <QElapsedTimer>
#include <QScopeGuard>
#include <QScopedValueRollback>
#include <QThread>
#include <QWidget>
#include <functional>

namespace {

// Runs inside one another on a thread; each takes some kilobytes of its stack.
constexpr int EjecucionesMaximas = 300;
thread_local int nEjecucionesHilo = 0;
thread_local bool bAvisadoSinFondo = false;

constexpr int EsperaFichasOcupadas = 15;                  // milliseconds
constexpr unsigned int InstruccionesSinRespuesta = 101;   // while a remote caller waits
constexpr int EsperaEventos = 5;                          // milliseconds until events from outside the program are looked for

}

// --- What a run keeps apart --------------------------------------------------------------------------------------------

// A run on a processor that is already running, for an event handler. The outer run goes on with what it had.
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
        p.m_nNivelTransaccion += m_nNivelTransaccion;
        p.m_bCursorEspera = m_bCursorEspera;
        p.m_szTitulo = m_szTitulo;
        emit p.titleChanged(m_szTitulo);
    }
    Q_DISABLE_COPY(Ejecucion)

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
    unsigned int m_nNivelTransaccion;
    bool m_bCursorEspera;
};

// --- Running a process -------------------------------------------------------------------------------------------------

// For a run that has been counted. Whoever called it ends too: one that calls itself twice would otherwise go on for 2^300 runs.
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
    if (!m_pProcesadorPadre)
        return EjecutaPrincipal(pProceso, pParent, pSender);
    m_pParentWidget = pParent;
    m_bRetorno = true;
    m_datoRetorno = VCDato(QString());
    Recorre(pProceso, pSender);
    return m_bRetorno;
}

bool VCProcesador::EjecutaPrincipal(VCMapObjeto const *pProceso, QWidget *pParent, QObject *pSender)
{
    const Ejecucion ejecucion(*this);
    const bool bTransaccionPrevia = HayTransaccionPrevia();
    const std::shared_ptr<VCRunVariables> pVariables = m_pRunVariables;
    const std::function<void()> reponeVariables = pVariables ? pVariables->GuardaValores() : [] {};
    m_pParentWidget = pParent;
    int nIntentos = 3;
    for (;;) {
        m_bRetorno = true;
        m_datoRetorno = VCDato(QString());
        m_nNivelTransaccion = 0;
        m_bTransaccionFinalizada = false;
        if (!Intenta(pProceso, pSender, bTransaccionPrevia, nIntentos))
            break;
        reponeVariables();
    }
    return m_bRetorno && !m_bSinFondo;
}

// True when the process is to be run again. nIntentos: how many attempts are left, this one included.
bool VCProcesador::Intenta(VCMapObjeto const *pProceso, QObject *pSender, bool bTransaccionPrevia, int &nIntentos)
{
    const bool bInterfaz = HayInterfaz();
    const bool bCursorAjeno = bInterfaz && QGuiApplication::overrideCursor();
    if (bCursorAjeno)
        m_bCursorEspera = true;
    else
        CursorWaitON();
    const auto cursor = qScopeGuard([this, bCursorAjeno] {
        if (bCursorAjeno)
            m_bCursorEspera = false;
        else
            CursorWaitOFF();
    });
    const bool bProgreso = bInterfaz && pProceso->ManejaProgressBar();
    if (bProgreso)
        InitProgressBar(pProceso);
    const auto alFinal = qScopeGuard([=] {
        if (m_bDebugMode && bInterfaz)
            GetGestorProcesadores()->Debug_FinEjecutarProceso(this);
        if (m_nEjecuciones == 1) {
            RemoveAllCestasLocales();
            RemoveAllFichasMemoria();
        }
        if (bProgreso)
            EndProgressBar();
    });
    bool bAcabado = false;
    const auto deshace = qScopeGuard([&] {
        if (bAcabado || bTransaccionPrevia || !m_nTransaccion)
            return;
        try {
            AbortarTransaccion();
        } catch (...) {                                    // the first exception is on its way
        }
        m_nTransaccion = 0;
    });

    m_bFinalizar = false;
    m_pProcesadorSalida.reset();
    if (pProceso->GetTipo() == EMITipoMapObjeto::Proceso)
        CrearProcesadorSalidaProceso(pProceso);
    m_szTitulo = pProceso->GetNombre();
    emit titleChanged(m_szTitulo);

    unsigned short nError;
    try {
        Recorre(pProceso, pSender);
        if (m_nTransaccion && !bTransaccionPrevia && !(m_bSinFondo ? AbortarTransaccion() : FinalizarTransaccion()))
            m_bRetorno = false;
        bAcabado = true;
        return false;
    } catch (VCTransaccionException const &e) {
        if (bTransaccionPrevia)
            throw;
        nError = e.m_nError;
    }
    m_bRetorno = false;
    if (!m_nTransaccion)
        return false;
    if (VCTransaccionException::EsFalloDeRed(nError)) {
        const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);       // the failure has been told
        AbortarTransaccion();
    }
    m_nTransaccion = 0;
    const bool bOcupadas = nError == VCTransaccionException::FichasOcupadas;
    if (bOcupadas && nIntentos >= 2) {
        nIntentos--;
        QThread::msleep(EsperaFichasOcupadas);
        return true;
    }
    nIntentos = 1;
    return !m_bEnServidor && PreguntaReintentar(bOcupadas);
}

bool VCProcesador::PreguntaReintentar(bool bFichasOcupadas)
{
    const QString szTitulo = tr("Transacción deshecha");
    QString szTexto = tr("La transacción %1 ha sido deshecha").arg(m_szTitulo);
    if (bFichasOcupadas)
        szTexto += QLatin1String("\n\n") + tr("Motivo: %1").arg(tr("fichas ocupadas por otra transacción"));
    if (!HayInterfaz()) {
        GetGestorMensajes()->Send(VCGestorMensajes::SalidaError, szTexto, szTitulo, VCGestorMensajes::Aviso, 0);
        return false;
    }
    const auto cursor = CursorNormal();
    return QMessageBox::question(m_pParentWidget, szTitulo, szTexto + QLatin1String("\n\n") + tr("¿Reintentar?"),
                                 QMessageBox::Yes | QMessageBox::No) == QMessageBox::Yes;
}

// Later, from the event loop: there may be little stack left for a message.
void VCProcesador::AvisaSinFondo(VCMapObjeto const *pProceso)
{
    const QString szNombre = pProceso->GetTipo() == EMITipoMapObjeto::Trigger
        ? pProceso->GetIdentificador().GetTexto() + QLatin1Char(' ') + pProceso->GetObjetoPadre()->GetNombre() : pProceso->GetNombre();
    const QString szTexto = tr("El proceso %1 se llama a sí mismo sin fin").arg(szNombre);
    const auto avisa = [szTexto] { GetGestorMensajes()->Send(VCGestorMensajes::SalidaError, szTexto, VCGestorMensajes::Aviso, 0); };
    if (QCoreApplication::instance() && !VCLatido::Hay())                    // else whoever runs it listens on this thread
        QMetaObject::invokeMethod(QCoreApplication::instance(), avisa, Qt::QueuedConnection);
    else
        avisa();
}

void VCProcesador::Recorre(VCMapObjeto const *pProceso, QObject *pSender)
{
    switch (GetLenguajeScript(pProceso)) {
    case 0: EjecutarSubProceso(pProceso); break;
    case 1: EjecutarJavaScript(pProceso, pSender, m_pParentWidget); break;
    default: break;
    }
}

// --- The walk ----------------------------------------------------------------------------------------------------------

void VCProcesador::EjecutarSubProceso(VCMapObjeto const *pObjeto)
{
    VCLatido::Late();                                     // every loop comes by here
    VCContenedorMapObjetos::Sublista const *pInstrucciones = pObjeto->GetSublista(EMITipoMapObjeto::Instruccion);
    if (!pInstrucciones)
        return;
    VCProcesador *const pPrincipal = GetProcesadorPrincipal();
    const QScopedValueRollback<VCMapObjeto const *> actual(m_pMOInstruccionActual);
    bool bElse = false;                                   // right behind an If or Else if that did not hold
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
                if (!bHecha && !EjecutarInstruccion(pInstr)) {
                    GetGestorMensajes()->Send(tr("El comando de instrucción no se ejecuta en este contexto: %1").arg(GetDescripcionInstruccion(pInstr)),
                                              VCGestorMensajes::Informacion, 0);
                }
            }
            }
        }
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

// What other objects of the program have posted is dealt with at once; the window system is asked now and then, for
// that takes longer than an instruction.
void VCProcesador::ProcesaEventos()
{
    extern Q_CORE_EXPORT uint qGlobalPostedEventsCount();
    static thread_local QElapsedTimer reloj;
    static thread_local uint nAplazados = 0;             // that wait for the program's own loop, as deletions do
    if (m_bEnServidor || GetProcesadorPrincipal()->m_bEnEventoSlot || GetGestorProcesadores()->EstaEnEventoSlot())
        return;
    if (qGlobalPostedEventsCount() > nAplazados || !reloj.isValid() || reloj.elapsed() >= EsperaEventos) {
        QCoreApplication::processEvents(QEventLoop::ExcludeUserInputEvents);
        nAplazados = qGlobalPostedEventsCount();
        reloj.start();
    }
}

VCDato VCProcesador::CalculaParametroInstruccion(VCMapObjeto const *pInstr, int n)
{
    VCFormula const *pFormula = n >= 1 && n <= MaxParametrosInstruccion ? VCPlanInstruccion::De(pInstr).GetFormula(n) : nullptr;
    return pFormula ? CalcularFormula(*pFormula) : VCDato(GetParamInstruccion(pInstr, n));
}

// --- Transaction, keep-alive, progress ---------------------------------------------------------------------------------

unsigned int VCProcesador::ControlTransaccion()
{
    VCProcesador *pPrincipal = GetProcesadorPrincipal();
    pPrincipal->m_nNivelTransaccion++;
    if (!pPrincipal->m_nTransaccion)
        IniciarTransaccion(pPrincipal->m_szTitulo);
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
    if (pPrincipal->m_bEnEventoSlot)                      // the walk does it otherwise
        QCoreApplication::processEvents(QEventLoop::ExcludeUserInputEvents);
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
    if (GetLenguajeScript(pEvento) == 1)
        EjecutarJavaScript(pEvento, pSender, pParent);
    else if (GetLenguajeScript(pEvento) == 0)
        EjecutarSubProceso(pEvento);
    return true;
}
