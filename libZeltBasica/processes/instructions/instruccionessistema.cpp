// Instructions for commands, programs, sounds, memory and screen of the computer on which the process runs.
#include "model/vcgestormensajes.h"
#include "services/memoria.h"
#include "tablainstrucciones.h"
#include "processes/programas.h"
#include "processes/vcintento.h"
#include "processes/vcprocesador.h"
#include <QGuiApplication>
#include <QProcess>
#include <QScreen>
#include <QtMultimedia/QSound>
#include <cstdlib>

// --- Programs ----------------------------------------------------------------------------------------------------------

bool (*g_pPuedeIniciarProgramas)() = nullptr;

// Returns -1 if programs must not be started, or if the system's encoding can't represent the command: it would
// contain "?", which the shell reads as a wildcard.
static int EjecutaEnShell(QString const &szComando)
{
    const QByteArray baComando = szComando.toLocal8Bit();
    if (!PuedeIniciarProgramas() || baComando.contains('\0') || QString::fromLocal8Bit(baComando) != szComando)
        return -1;
    VCIntento::NoSeDeshace(szComando);
    return std::system(baComando.constData());
}

static void EjecutaComandoSistema(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    GuardaRetorno(proceso, pInstr, 2, EjecutaEnShell(CalculaTexto(proceso, pInstr, 1)));
}

static void EjecutaLanzarAplicacion(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const bool bEspera = GetEleccionInstruccion(pInstr, 1) == 0;
    QString szComando = CalculaTexto(proceso, pInstr, 2);
    if (!IsEmptyParamInstruccion(pInstr, 3))
        szComando += QLatin1Char(' ') + CalculaTexto(proceso, pInstr, 3);
    QStringList argumentos = QProcess::splitCommand(szComando);
    const QString szPrograma = argumentos.isEmpty() ? QString() : argumentos.takeFirst();
    int nRetorno = bEspera ? -2 : 0;                      // the result if the program can't be started
    if (PuedeIniciarProgramas()) {
        VCIntento::NoSeDeshace(szComando);
        nRetorno = bEspera ? QProcess::execute(szPrograma, argumentos) : int(QProcess::startDetached(szPrograma, argumentos));
    }
    GuardaRetorno(proceso, pInstr, 4, nRetorno);
}

// --- Sound, memory, screen and clock -----------------------------------------------------------------------------------

// Plays the sound on the main thread, which always has an event loop.
static void EjecutaReproducirSonido(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    const QString szSenda = CalculaTexto(proceso, pInstr, 1);
    if (!szSenda.isEmpty() && QCoreApplication::instance())
        QMetaObject::invokeMethod(QCoreApplication::instance(), [szSenda] { QSound::play(szSenda); });
}

static void EjecutaGetEstadoMemoria(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    tagMEMINFO info;
    if (!GetMemInfo(info))
        return;
    GuardaRetorno(proceso, pInstr, 1, CalculaPorcentajeMemoriaOcupada(info));
    GuardaRetorno(proceso, pInstr, 2, info.nTotal);
    GuardaRetorno(proceso, pInstr, 3, info.nLibre);
}

static void EjecutaGetInfoPantalla(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    QScreen const *pPantalla = QGuiApplication::primaryScreen();       // null on a server
    const QSize size = pPantalla ? pPantalla->size() : QSize(0, 0);
    GuardaRetorno(proceso, pInstr, 1, VCDecimal(pPantalla ? pPantalla->devicePixelRatio() : 0));
    GuardaRetorno(proceso, pInstr, 2, size.width());
    GuardaRetorno(proceso, pInstr, 3, size.height());
}

static void EjecutaMensajeToDebugOutput(VCProcesador &proceso, VCMapObjeto const *pInstr)
{
    if (VCProcesador::m_bDebugMode)
        GetGestorMensajes()->Send(VCGestorMensajes::SalidaDebug, CalculaTexto(proceso, pInstr, 1), VCGestorMensajes::Informacion, 0);
}

// Does nothing: processes must not set the computer's clock.
static void EjecutaSetFechaHora(VCProcesador &, VCMapObjeto const *) {}

static constexpr VCFilaInstruccion<VCProcesador> aInstruccionesSistema[] = {
    {EMIComandoInstruccion::EjecutarComandoSistema, EjecutaComandoSistema},
    {EMIComandoInstruccion::GetEstadoMemoria, EjecutaGetEstadoMemoria},
    {EMIComandoInstruccion::LanzarAplicacion, EjecutaLanzarAplicacion},
    {EMIComandoInstruccion::ReproducirSonido, EjecutaReproducirSonido},
    {EMIComandoInstruccion::SetFechaHora, EjecutaSetFechaHora},
    {EMIComandoInstruccion::MensajeToDebugOutput, EjecutaMensajeToDebugOutput},
    {EMIComandoInstruccion::GetInfoPantalla, EjecutaGetInfoPantalla},
};
extern const VCFamiliaInstrucciones<VCProcesador> InstruccionesSistema(aInstruccionesSistema);
