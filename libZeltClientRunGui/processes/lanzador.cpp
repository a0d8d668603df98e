/*
 * Runs or shows an object of the application on the data of a processor. EjecutarObjeto() first
 * asks EsObjetoMostrado(): objects to show go to MuestraObjeto(), the others to the function that
 * aObjetosEjecutables holds for their type, and a type without a row ends in a message. The result
 * is a processor for the caller or null, while bOK tells whether it worked. EjecutarObjeto()
 * clears bOK beforehand, because not every function in the table sets it. AdmiteDatos() is a
 * separate check of whether an action fits the open data.
 */
#include "lanzador.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/frames/action.h"
#include "catalogue/genericos.h"
#include "catalogue/reports/informe.h"
#include "catalogue/views/lupa.h"
#include "controls/tiposdevista.h"
#include "controls/vcpvcontrol.h"
#include "formula/vcformula.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/data/objetosdatos.h"
#include "processes/data/tubos.h"
#include "services/memoria.h"
#include "session/cestas.h"
#include "shell/vcwaitcursor.h"
#include "shell/windows/vcmainwindow.h"
#include "tools/baskets/vccestadlg.h"
#include "tools/locator/vclocalizadordlg.h"
#include "tools/reports/vcimpresorinformes.h"
#include "vcmetralleta.h"
#include "vcprocesadorfichaclient.h"
#include "vcprocesadorlistaclient.h"
#include <QCoreApplication>
#include <QScopeGuard>
#include <memory>

// Prints a copy of pContexto, unless pContexto is this report itself and a process keeps it in memory.
static VCProcesador *EjecutarObjetoInforme(VCMapObjeto const *pInforme, VCProcesador *pContexto, bool &, QWidget *pParent)
{
    // Only lists can be printed. For a record the result is null, and bOK keeps the false that
    // EjecutarObjeto() has set.
    if (!qobject_cast<VCProcesadorListaClient *>(pContexto))
        return nullptr;
    VCProcesador *pImpreso = pContexto;
    if (pContexto->m_pMOMain != pInforme || !pContexto->m_bObjetoMemoria) {
        pImpreso = pContexto->DuplicarProcesador();
        // The report becomes the main object of the copy only, so pContexto keeps its own.
        pImpreso->InitObjetoMain(pInforme);
    }
    VCImpresorInformes impresor(static_cast<VCProcesadorListaClient *>(pImpreso));
    // If this returns false, nothing is printed, but the caller still gets its copy of pContexto
    // below.
    if (impresor.InitPrinterFromInforme(pParent, nullptr)) {
        const VCWaitCursor espera;
        impresor.Run();
    }
    return pContexto->DuplicarProcesador();
}

// Returns a list of the records that pass a filter (lupa). If the filter has a form, the user fills it in first.
static VCProcesador *EjecutarObjetoLupa(VCMapObjeto const *pLupa, VCProcesador *pContexto, bool &bOK, QWidget *pParent)
{
    auto *pLista = qobject_cast<VCProcesadorListaClient *>(pContexto);
    if (!pLista)
        return nullptr;
    // Null if the filter has no form. Then pPregunta isn't used and the list is filtered without a
    // question.
    VCMapObjeto const *pFormulario = GetEstibador()->GetObjeto(EMITipoMapObjeto::Formulario, GetFormularioLupa(pLupa));
    const std::unique_ptr<VCProcesadorFichaClient> pPregunta(static_cast<VCProcesadorFichaClient *>(pLista->CrearProcesadorFichaMismaTabla()));
    if (pFormulario) {
        pPregunta->InitObjetoMain(pFormulario);
        if (!PreguntaConFormulario(pFormulario, *pPregunta, pParent))
            return nullptr;
    }
    // Filters a copy, so that the list in pContexto keeps its records. The unique_ptr deletes the
    // copy if the filter fails.
    std::unique_ptr<VCProcesadorListaClient> pFiltrada(static_cast<VCProcesadorListaClient *>(pLista->DuplicarProcesador()));
    if (pFormulario) {                                    // the filter uses the form's variables
        pFiltrada->InitObjetoMain(pFormulario);
        pFiltrada->SetDatosVariablesFrom(pPregunta.get());
    }
    if (!pFiltrada->Filtrar(GetFormulaFiltroLupa(pLupa), false, nullptr))
        return nullptr;
    // The form was the main object only for the filter. The result gets back the main object and
    // the variables of pLista, so that it differs from it in its records and not in what it shows.
    if (pFormulario) {
        pFiltrada->InitObjetoMain(pLista->m_pMOMain);
        pFiltrada->SetDatosVariablesFrom(pLista);
    }
    bOK = true;
    return pFiltrada.release();
}

// Adapts PreguntaConFormulario() to the callback that the pipes expect. pParent is captured by
// value because the lambda outlives this call. The cast needs the pipe to pass a record processor
// of the client.
static VCPreguntaTubo PreguntaDeTubo(QWidget *pParent)
{
    return [pParent](VCMapObjeto const *pFormulario, VCProcesadorFichaDatos &ficha) {
        return PreguntaConFormulario(pFormulario, static_cast<VCProcesadorFichaClient &>(ficha), pParent);
    };
}

static VCProcesador *EjecutarObjetoTuboFicha(VCMapObjeto const *pTubo, VCProcesador *pContexto, bool &bOK, QWidget *pParent)
{
    return EjecutarTuboFicha(pTubo, *pContexto, bOK, PreguntaDeTubo(pParent));
}

static VCProcesador *EjecutarObjetoTuboLista(VCMapObjeto const *pTubo, VCProcesador *pContexto, bool &bOK, QWidget *pParent)
{
    return EjecutarTuboLista(pTubo, *pContexto, bOK, PreguntaDeTubo(pParent));
}

VCProcesador *EjecutarObjetoLocalizador(VCMapObjeto const *pLocalizador, VCProcesador *pContexto, bool &bOK, QWidget *pParent)
{
    bOK = false;
    if (!isGuiThread())
        return nullptr;
    // exec() runs an event loop in which the parent can be destroyed, and the dialog with it. The
    // QPointer then becomes null, and the deletion on return does nothing.
    const QPointer<VCLocalizadorDlg> pDialogo(new VCLocalizadorDlg(pParent ? pParent : GetMainWindow()));
    const auto borra = qScopeGuard([&pDialogo] { delete pDialogo; });
    // The last operand checks that the dialog still exists after exec(), since the next line reads
    // the chosen record from it.
    bOK = pDialogo->Init(pContexto, pLocalizador) && pDialogo->exec() == QDialog::Accepted && pDialogo;
    return bOK ? pDialogo->CrearProcesadorFichaSalida() : nullptr;
}

VCProcesador *EjecutarObjetoCesta(QList<VCMapObjeto const *> const &cestas, bool &bOK, QWidget *pParent)
{
    bOK = false;
    if (!isGuiThread())
        return nullptr;
    VCCestaDlg dialogo(pParent);
    // Baskets without a branch, or that the dialog doesn't take, are left out. Of three baskets
    // with one missing branch, the other two can still be shown; with none left, or an empty list,
    // no dialog opens.
    bool bAlguna = false;
    for (VCMapObjeto const *pCesta : cestas) {
        VCMainSucursalRunApp *pSucursal = GetSucursalDeCesta(pCesta);
        if (pSucursal && dialogo.AddCesta(pCesta, pSucursal))
            bAlguna = true;
    }
    if (!bAlguna)
        return nullptr;
    dialogo.NoMoreCestas();
    bOK = dialogo.exec() == QDialog::Accepted;
    return bOK ? dialogo.CrearProcesadorListaSelect() : nullptr;
}

VCProcesador *EjecutarObjetoCesta(VCMapObjeto const *pCesta, bool &bOK, QWidget *pParent)
{
    return EjecutarObjetoCesta(QList<VCMapObjeto const *> {pCesta}, bOK, pParent);
}

// Shows a copy of pContexto, because a view deletes its processor. An object that a process keeps in memory is shown
// itself, so that the user's changes to it remain.
static bool MuestraObjeto(VCProcesador *pContexto, QWidget *pParent)
{
    if (pContexto->m_bObjetoMemoria)
        return LanzarObjetoPVC(pContexto, pParent);
    VCProcesador *pCopia = pContexto->DuplicarProcesador();
    // The transaction number is kept in the main processor, so the copy must be given it to work
    // in the same transaction.
    pCopia->m_nTransaccion = pContexto->GetProcesadorPrincipal()->m_nTransaccion;
    return LanzarObjetoPVC(pCopia, pParent);
}

void AvisaNoOfrecido(VCMapObjeto const *pObjeto)
{
    QString szTipo;
    pObjeto->GetMapInfoNombreSingular(szTipo);
    // The arg() with two strings replaces both places in one pass, so a \"%2\" inside a name isn't
    // replaced by mistake.
    SendMensajeError(QCoreApplication::translate("VCProcesadorClient", "Este programa no ofrece objetos del tipo \"%1\": %2").arg(szTipo, pObjeto->GetNombre()),
                     VCGestorMensajes::Aviso);
}

void AvisaOtrosDatos(VCMapObjeto const *pAction, EMIOrigenDeDatos eOrigen, VCIdentificadorRef const &tabla)
{
    VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla);
    const QString szTexto = eOrigen == EMIOrigenDeDatos::Ficha ? VCPVControl::tr("\"%1\" trabaja con una ficha abierta de: %2")
                                                               : VCPVControl::tr("\"%1\" trabaja con una lista de: %2");
    GetGestorMensajes()->Send(szTexto.arg(pAction->GetNombre(), pTabla ? pTabla->GetNombre() : QString()), VCGestorMensajes::Informacion, 0);
}

// Checks only the first object of the action; later ones aren't looked at.
bool AdmiteDatos(VCMapObjeto const *pAction, VCProcesador *pOrigen)
{
    VCMapObjeto const *pPrimero = GetIdObjetoAction(pAction, 0).GetMapObjeto();
    VCIdentificadorRef tabla;
    const EMIOrigenDeDatos eOrigen = pPrimero ? pPrimero->GetOrigen(tabla) : EMIOrigenDeDatos::Ninguno;
    // An object that needs no data passes even if pOrigen is null. Otherwise both the kind of data
    // and the table must match: an action for a list of a table is refused on a single record of
    // that same table.
    if (eOrigen == EMIOrigenDeDatos::Ninguno || (pOrigen && eOrigen == pOrigen->m_eOrigen && pOrigen->EsTuTablaOrigen(tabla)))
        return true;
    AvisaOtrosDatos(pAction, eOrigen, tabla);
    return false;
}

// Functions for the kinds of objects that are run instead of shown.
static const struct
{
    EMITipoMapObjeto eTipo;
    // All rows share this signature. The lambdas adapt functions with other parameters: a basket
    // ignores pContexto, while a process dereferences it, so it can't be null there.
    VCProcesador *(*pEjecuta)(VCMapObjeto const *pObjeto, VCProcesador *pContexto, bool &bOK, QWidget *pParent);
} aObjetosEjecutables[] = {
    {EMITipoMapObjeto::Busqueda, EjecutarObjetoBusqueda},
    {EMITipoMapObjeto::Cesta, [](auto *p, auto *, bool &bOK, auto *pParent) { return EjecutarObjetoCesta(p, bOK, pParent); }},
    {EMITipoMapObjeto::Informe, EjecutarObjetoInforme},
    {EMITipoMapObjeto::Localizador, EjecutarObjetoLocalizador},
    {EMITipoMapObjeto::Lupa, EjecutarObjetoLupa},
    {EMITipoMapObjeto::Proceso, [](auto *p, auto *pEn, bool &bOK, auto *pParent) { return EjecutarObjetoProceso(p, *pEn, bOK, pParent); }},
    {EMITipoMapObjeto::TuboFicha, EjecutarObjetoTuboFicha},
    {EMITipoMapObjeto::TuboLista, EjecutarObjetoTuboLista},
};

bool EsObjetoMostrado(VCMapObjeto const *pObjeto)
{
    // The same report can take either way: with a preview it is shown like a view, with another
    // output it is printed through the table.
    if (pObjeto->GetTipo() == EMITipoMapObjeto::Informe)
        return GetSalidaInforme(pObjeto) == EMISalidaInforme::PresentacionPreliminar;
    return EsTipoDeVista(pObjeto->GetTipo());
}

VCProcesador *EjecutarObjeto(VCMapObjeto const *pObjeto, VCProcesador *pContexto, bool &bOK, QWidget *pParent)
{
    bOK = false;
    if (EsObjetoMostrado(pObjeto)) {
        // The result is null for shown objects even if the user accepts, so callers must look at
        // bOK.
        bOK = isGuiThread() && MuestraObjeto(pContexto, pParent);
        return nullptr;
    }
    for (auto const &fila : aObjetosEjecutables) {
        if (fila.eTipo == pObjeto->GetTipo())
            return fila.pEjecuta(pObjeto, pContexto, bOK, pParent);
    }
    AvisaNoOfrecido(pObjeto);
    return nullptr;
}

void VCMetralletaLanzaDialogos::LanzarPVC(VCProcesador *pProcesador)
{
    LanzarObjetoPVC(pProcesador, m_pParent);
}
