#include "procesosscript.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/genericos.h"
#include "records/vcficha.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlista.h"
#include "records/vctabladir.h"
#include "processes/vctransaccionexception.h"
#include <QCoreApplication>
#include <QScopeGuard>
#include <QWidget>

static QString Texto(char const *sz) { return QCoreApplication::translate("VCKorlanRootObjectForScript", sz); }

// Creates a processor for the selected record of a list. Returns null and sets szError if
// there is none or it can't be read.
static VCProcesador *CreaSobreSeleccionada(VCProcesadorLista *pLista, QString &szError)
{
    VCTabladir const &tabladir = pLista->GetTabladir();
    const int nActual = pLista->GetPropietario()->m_nDirActual;
    const unsigned int nDir = nActual >= 0 && unsigned(nActual) < tabladir.GetCuenta() ? tabladir.GetDir(unsigned(nActual)) : 0;
    VCProcesadorDestroyer pNuevo(nDir ? pLista->CrearProcesadorFichaMismaTabla() : nullptr);
    if (!nDir)
        szError = Texto(QT_TRANSLATE_NOOP("VCKorlanRootObjectForScript", "No hay ficha seleccionada"));
    else if (!pNuevo->GetFicha()->Leer(nDir))
        szError = Texto(QT_TRANSLATE_NOOP("VCKorlanRootObjectForScript", "No se ha podido leer la ficha seleccionada"));
    return szError.isEmpty() ? pNuevo.release() : nullptr;
}

static VCProcesador *CreaProcesador(VCProcesador *pDesde, VCMapObjeto const *pProceso, QString &szError)
{
    if (!pProceso)
        szError = Texto(QT_TRANSLATE_NOOP("VCKorlanRootObjectForScript", "Proceso inexistente"));
    else if (!pDesde)
        szError = Texto(QT_TRANSLATE_NOOP("VCKorlanRootObjectForScript", "No se ha establecido la tabla"));
    if (!szError.isEmpty())
        return nullptr;
    VCIdentificadorRef tabla;
    const EMIOrigenDeDatos eOrigen = pProceso->GetOrigen(tabla);
    if (eOrigen == EMIOrigenDeDatos::Ninguno)
        return pDesde->CrearProcesadorSinOrigen(pProceso);
    VCProcesadorLista *pLista = qobject_cast<VCProcesadorLista *>(pDesde);
    if (!pDesde->EsTuTablaOrigen(tabla))
        szError = Texto(QT_TRANSLATE_NOOP("VCKorlanRootObjectForScript", "La tabla origen del proceso no es la actual"));
    else if (eOrigen == EMIOrigenDeDatos::Lista && !pLista)
        szError = Texto(QT_TRANSLATE_NOOP("VCKorlanRootObjectForScript", "No se puede lanzar un proceso de lista desde una ficha"));
    else if (eOrigen == EMIOrigenDeDatos::Ficha && pLista)
        return CreaSobreSeleccionada(pLista, szError);
    return szError.isEmpty() ? pDesde->DuplicarProcesador() : nullptr;
}

unsigned int &EscriturasDeScript()
{
    static thread_local unsigned int nEscrituras = 0;
    return nEscrituras;
}

bool EnTransaccionDeScript(VCProcesador *pProcesador, std::function<bool()> const &opera)
{
    const std::function<void()> alDeshacerse = pProcesador->GetProcesadorPrincipal()->m_alDeshacerse;
    if (!alDeshacerse)
        return opera();
    try {
        return opera();
    } catch (VCTransaccionException const &) {
        alDeshacerse();
        return false;
    }
}

bool EjecutaProcesoDesdeScript(VCProcesador *pDesde, QString const &szIDProceso)
{
    return EjecutaProcesoDesdeScript(pDesde, GetEstibador()->GetObjeto(EMITipoMapObjeto::Proceso, szIDProceso), szIDProceso);
}

bool EjecutaProcesoDesdeScript(VCProcesador *pDesde, VCMapObjeto const *pProceso, QString const &szIDProceso)
{
    QString szError;
    const VCProcesadorDestroyer pNuevo(CreaProcesador(pDesde, pProceso, szError));
    if (!szError.isEmpty()) {
        GetGestorMensajes()->Send(Texto(QT_TRANSLATE_NOOP("VCKorlanRootObjectForScript", "%1.\nProceso %2 no ejecutado"))
                                      .arg(szError, pProceso ? pProceso->GetNombre() : szIDProceso), VCGestorMensajes::Informacion, 0);
    }
    if (!pNuevo)
        return false;
    // The process runs in the caller's transaction. When it returns, another transaction may be
    // open, or none: the caller continues with that.
    VCProcesador *pPrincipal = pDesde->GetProcesadorPrincipal();
    pNuevo->InitObjetoMain(pProceso);
    pNuevo->m_nTransaccion = pPrincipal->m_nTransaccion;
    QWidget *pParent = pPrincipal->m_pParentWidget ? pPrincipal->m_pParentWidget : pPrincipal->m_pWidgetEventos;
    return EnTransaccionDeScript(pDesde, [&] {
        const auto vuelve = qScopeGuard([&] {
            pPrincipal->m_nTransaccion = pNuevo->m_nTransaccion;
            pPrincipal->AsumeFinalDe(*pNuevo);
            EscriturasDeScript()++;
        });
        return pNuevo->EjecutarProceso(pProceso, pParent, nullptr);
    });
}
