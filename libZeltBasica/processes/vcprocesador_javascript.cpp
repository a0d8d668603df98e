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

// With the files that it includes. A process names a file or a folder; the script of an event handler is its own.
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

// The records or the list of a processor as a global of the script.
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
    // The objects of the script go after its engine, which is declared below them.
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
    if (m_bDebugMode && HayInterfaz() && !VCParadaDebug::GetActual())        // what starts during a stop runs through
        depurado.emplace(motor, pObjeto->TieneEstilo(VCMapObjeto::PuntoInterrupcion));
    const VCEvaluacionScript evaluacion(motor);
    const QScriptValue resultado = EjecutaScript(motor, GetScript(pObjeto, szFichero), szFichero);
    evaluacion.Relanza();
    const bool bError = motor.hasUncaughtException();
    pPrincipal->m_datoRetorno = bError ? VCDato() : DatoDeScript(resultado);
    if (!bError)
        return;
    // It may have written half of what it wanted. What its caller has written is the caller's affair.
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
    // Perhaps also what the user has saved in a dialog of it.
    const QString szDeshecho = VCIntento::HaEscritoAlgo() ? QLatin1String("\n\n") + tr("Se han deshecho sus cambios no confirmados.") : QString();
    AvisaErrorDeScript(ErrorDeScript(motor) + szDeshecho);
    if (!bSigue)
        throw VCTransaccionException(eTransaccionDeshecha);
}
