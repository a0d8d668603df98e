#include "boxes/registry/vcmapestibador.h"
#include "catalogue/processes/eventoslot.h"
#include "catalogue/genericos.h"
#include "catalogue/processes/proceso.h"
#include "model/vcmapobjeto.h"
#include "script/evaluacionscript.h"
#include "script/marcoscript.h"
#include "script/puentescript.h"
#include "script/records/vckorlanregisterlistobjectforscript.h"
#include "script/vckorlanrootobjectforscript.h"
#include "script/records/vregister.h"
#include "vcintento.h"
#include "vcparadadebug.h"
#include "vcprocesadorficha.h"
#include "vcprocesadorlista.h"
#include "vcscriptdepurado.h"
#include "vctransaccionexception.h"
#include <QScopeGuard>
#include <QScriptEngine>
#include <QWidget>
#include <optional>

namespace {

// Returns the script with its included files. A process names a file or a folder; an event handler contains its script.
QString GetScript(VCMapObjeto const *pObjeto, QString const &szFichero)
{
    if (pObjeto->GetTipo() == EMITipoMapObjeto::EventoSlot) {
        const QString szTexto = GetFileScriptEventoSlot(pObjeto);
        const QByteArray baResuelto = GetEstibador()->ResolverIncludesFileScript(szTexto.toUtf8());
        return baResuelto.isEmpty() ? szTexto : QString::fromUtf8(baResuelto);
    }
    QByteArray baCarpeta;
    const QByteArray baTexto = GetEstibador()->GetFileScriptConIncludesResueltos(szFichero, baCarpeta);
    return QString::fromUtf8(baTexto.isEmpty() ? baCarpeta : baTexto);
}

// Makes the record or the list of a processor a global object of the script.
struct DatosScript
{
    void Pon(QScriptEngine &motor, VCProcesador *pProcesador, char const *szFicha, char const *szLista)
    {
        if (VCProcesadorFicha *pDeFicha = qobject_cast<VCProcesadorFicha *>(pProcesador)) {
            pFicha = std::make_unique<VRegister>(pDeFicha, nullptr);
            PonGlobalScript(motor, szFicha, pFicha.get());
        } else if (VCProcesadorLista *pDeLista = qobject_cast<VCProcesadorLista *>(pProcesador)) {
            pLista = std::make_unique<VCKorlanRegisterListObjectForScript>(pDeLista, nullptr);
            PonGlobalScript(motor, szLista, pLista.get());
        }
    }
    std::unique_ptr<VRegister> pFicha;
    std::unique_ptr<VCKorlanRegisterListObjectForScript> pLista;
};

}

void VCProcesador::EjecutarJavaScript(VCMapObjeto const *pObjeto, QObject *pSender, QWidget *pParent)
{
    QString szFichero;
    GetPathFileScript(pObjeto, szFichero);
    if (szFichero.isEmpty())
        return;
    // Declared before the engine, so that these objects are deleted after it.
    DatosScript entrada, salida;
    std::unique_ptr<VCKorlanRootObjectForScript> pRaiz;
    QScriptEngine motor;
    InstalaClasesProceso(motor, GetAppForJavaScript(), HayInterfaz());
    PonGlobalScript(motor, "theSender", pSender);
    PonGlobalScript(motor, "theParentWidget", pParent);
    pRaiz.reset(CrearRootForJavaScript());
    PonGlobalScript(motor, "theRoot", pRaiz.get());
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
    VCProcesador *pPrincipal = GetProcesadorPrincipal();
    const unsigned int nTransaccion = pPrincipal->m_nTransaccion;
    const std::function<bool()> vuelve = MarcaTransaccion();
    const int nLugar = VCIntento::GetLugar();

    const auto cursor = CursorNormal();
    std::optional<VCScriptDepurado> depurado;
    if (m_bDebugMode && HayInterfaz() && !VCParadaDebug::GetActual())        // no debugger for scripts that start during a stop
        depurado.emplace(motor, pObjeto->TieneEstilo(VCMapObjeto::PuntoInterrupcion));
    const VCEvaluacionScript evaluacion(motor);
    const QScriptValue resultado = EjecutaScript(motor, GetScript(pObjeto, szFichero), szFichero);
    evaluacion.Relanza();
    const bool bError = motor.hasUncaughtException();
    pPrincipal->m_datoRetorno = bError ? VCDato() : DatoDeScript(resultado);
    if (!bError)
        return;
    // The script may have written only a part of its changes. Rolls back these changes or, if
    // this isn't possible, the whole transaction.
    pPrincipal->m_bRetorno = m_bRetorno = false;
    bool bSigue = true;
    if (vuelve && pPrincipal->m_nTransaccion == nTransaccion) {
        bSigue = vuelve();
        VCIntento::Deshaz(nLugar);
    } else {
        if (pPrincipal->m_nTransaccion) {
            PierdeTransaccion();
            VCIntento::Pierde(pPrincipal->m_nTransaccion);
        }
        pPrincipal->m_bFinalizar = true;
    }
    // The user may have saved some of these changes in a dialog of the script, so the
    // message says that they were rolled back.
    const QString szDeshecho = VCIntento::HaEscritoAlgo() ? QLatin1String("\n\n") + tr("Se han deshecho sus cambios no confirmados.") : QString();
    AvisaErrorDeScript(ErrorDeScript(motor) + szDeshecho);
    if (!bSigue)
        throw VCTransaccionException(eTransaccionDeshecha);
}
