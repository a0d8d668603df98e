#include "boxes/registry/vcmapestibador.h"
#include "catalogue/processes/eventoslot.h"
#include "catalogue/genericos.h"
#include "catalogue/processes/proceso.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "script/evaluacionscript.h"
#include "script/marcoscript.h"
#include "script/vckorlanregisterlistobjectforscript.h"
#include "script/vckorlanrootobjectforscript.h"
#include "script/vregister.h"
#include "vcprocesadorficha.h"
#include "vcprocesadorlista.h"
#include <QAction>
#include <QScopeGuard>
#include <QScriptEngineDebugger>
#include <QWidget>

// With the files that it includes. Theirs is the text of an event handler, a process names a file or a folder.
static QString GetScript(VCMapObjeto const *pObjeto, QString const &szFichero)
{
    if (pObjeto->GetTipo() == EMITipoMapObjeto::EventoSlot) {
        const QByteArray baTexto = GetFileScriptEventoSlot(pObjeto).toUtf8(), baResuelto = GetEstibador()->ResolverIncludesFileScript(baTexto);
        return QString::fromUtf8(baResuelto.isEmpty() ? baTexto : baResuelto);
    }
    QByteArray baCarpeta;
    const QByteArray baTexto = GetEstibador()->GetFileScriptConIncludesResueltos(szFichero, baCarpeta);
    return QString::fromUtf8(baTexto.isEmpty() ? baCarpeta : baTexto);
}

namespace {

// The records or the list of a processor as a global of the script.
struct DatosScript
{
    void Pon(QScriptEngine &motor, VCProcesador *pProcesador, char const *szFicha, char const *szLista)
    {
        if (VCProcesadorFicha *pDeFicha = qobject_cast<VCProcesadorFicha *>(pProcesador)) {
            pFicha = std::make_unique<VCPuenteScript<VRegister>>(pDeFicha, nullptr);
            motor.globalObject().setProperty(QLatin1String(szFicha), motor.newQObject(pFicha.get()));
        } else if (VCProcesadorLista *pDeLista = qobject_cast<VCProcesadorLista *>(pProcesador)) {
            pLista = std::make_unique<VCPuenteScript<VCKorlanRegisterListObjectForScript>>(pDeLista, nullptr);
            motor.globalObject().setProperty(QLatin1String(szLista), motor.newQObject(pLista.get()));
        }
    }
    std::unique_ptr<VRegister> pFicha;
    std::unique_ptr<VCKorlanRegisterListObjectForScript> pLista;
};

// The script debugger, for as long as one of the scripts inside one another runs.
class Depurado
{
public:
    Depurado(QScriptEngine &motor, bool bParar)
    {
        if (!m_nAnidados)
            VCProcesador::destroyDebugger();
        VCProcesador::constructDebugger();
        if (m_nAnidados++)
            VCProcesador::actionDebugger(QScriptEngineDebugger::ClearConsoleAction)->trigger();
        VCProcesador::getDebugger()->attachTo(&motor);
        if (bParar)
            VCProcesador::actionDebugger(QScriptEngineDebugger::InterruptAction)->trigger();
    }
    ~Depurado()
    {
        if (!--m_nAnidados)
            VCProcesador::hideDebugger();
    }
    Q_DISABLE_COPY(Depurado)

private:
    static int m_nAnidados;                               // GUI thread
};
int Depurado::m_nAnidados = 0;

}

void VCProcesador::EjecutarJavaScript(VCMapObjeto const *pObjeto, QObject *pSender, QWidget *pParent)
{
    QString szFichero;
    GetPathFileScript(pObjeto, szFichero);
    if (szFichero.isEmpty())
        return;
    // The objects of the script go after its engine, which is declared below them.
    DatosScript entrada, salida;
    std::unique_ptr<VCKorlanRootObjectForScript> pRaiz;
    QScriptEngine motor;
    const auto pon = [&motor](char const *szNombre, QObject *p) {
        if (p)
            motor.globalObject().setProperty(QLatin1String(szNombre), motor.newQObject(p));
    };
    InstalaClasesProceso(motor, HayInterfaz());
    pon("theSender", pSender);
    pon("theParentWidget", pParent);
    pRaiz.reset(CrearRootForJavaScript());
    pon("theRoot", pRaiz.get());
    VCIdentificadorRef tabla;
    if (pObjeto->GetOrigen(tabla) != EMIOrigenDeDatos::Ninguno)
        entrada.Pon(motor, this, "theRegisterIn", "theRegisterListIn");
    if (pRaiz) {
        pRaiz->m_pObjeto = pObjeto;
        pRaiz->m_pEntradaFicha = entrada.pFicha.get();
        pRaiz->m_pEntradaLista = entrada.pLista.get();
    }
    if (m_pProcesadorSalida) {
        m_pProcesadorSalida->SetProcesadorPadre(this);
        salida.Pon(motor, m_pProcesadorSalida.get(), "theRegisterOut", "theRegisterListOut");
    }
    ConectarObjetosFromPlanoToJavaScript(motor);

    const auto cursor = CursorNormal();
    const std::unique_ptr<Depurado> pDepurado(m_bDebugMode && HayInterfaz() ? new Depurado(motor, pObjeto->TieneEstilo(VCMapObjeto::PuntoInterrupcion)) : nullptr);
    const VCEvaluacionScript evaluacion(motor);
    const QScriptValue resultado = EjecutaScript(motor, GetScript(pObjeto, szFichero), szFichero);
    evaluacion.Relanza();
    const bool bError = motor.hasUncaughtException();
    if (bError)
        GetGestorMensajes()->Send(VCGestorMensajes::SalidaError, ErrorDeScript(motor), QStringLiteral("JavaScript"), VCGestorMensajes::Aviso, 0);
    GetProcesadorPrincipal()->m_datoRetorno = bError ? VCDato() : DatoDeScript(resultado);
}
