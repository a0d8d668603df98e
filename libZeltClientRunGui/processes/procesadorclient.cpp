/*
 * Does the work behind the overrides of VCProcesadorClient, which forward their calls here with
 * the processor as a plain VCProcesador. It finds the branch and table of a processor, links its
 * signals to the progress bar of the main window, and wraps the function that restores data. The
 * functions for global baskets go through EnCesta(), which finds the branch that holds the basket,
 * or through CambiaCesta() on top of it.
 */
#include "procesadorclient.h"
#include "model/vcmapobjeto.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include "shell/windows/vcmainwindow.h"
#include "vcprocesadorlistaclient.h"

VCMainSucursalRun *ProcesadorClient_GetSucursal(VCProcesador const *pProcesador)
{
    // VCProcesador and VCConSucursal aren't related, and only the client's processors inherit from
    // both. That is why a dynamic_cast is needed; it gives null for other processors and for a
    // null pointer.
    auto const *pConSucursal = dynamic_cast<VCConSucursal const *>(pProcesador);
    return pConSucursal ? pConSucursal->GetSucursal() : nullptr;
}

VCMapObjeto const *ProcesadorClient_GetMapTabla(VCProcesador const *pProcesador)
{
    VCFicha const *pFicha = pProcesador->GetFicha();
    // The table is read from the record, so a processor without one gives null.
    return pFicha && pFicha->m_pRegistro ? pFicha->m_pRegistro->GetMapTabla() : nullptr;
}

VCProcesador *ProcesadorClient_CargarLista(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &idIndice,
                                           QList<VCDato> const &valores)
{
    // The branch is dereferenced without a test, so pSucursal can't be null.
    return ProcesadorDatos_CargarLista(*pSucursal, tabla, idIndice, valores);
}

void ProcesadorClient_GetEnganche(VCMainSucursalRun const *pSucursal, QString &szServidor, QString &szSesion)
{
    szServidor = pSucursal->m_szServidor;
    szSesion = pSucursal->m_szClave;
}

// --- Progress bar of the main window -----------------------------------------------------------------------------------

void ProcesadorClient_InitProgressBar(VCProcesador &procesador, VCMapObjeto const *pObjeto)
{
    VCMainWindow *pVentana = GetMainWindow();
    // Without a main window there is no bar, and the signals stay unconnected.
    if (!pVentana)
        return;
    QString szIcono;
    if (pObjeto)
        pObjeto->GetMapInfoMimeSourceIcos(szIcono, 16);
    pVentana->InitProgressBar(pObjeto ? pObjeto->GetNombre() : QString(), szIcono);
    // A processor can start the bar more than once. Without UniqueConnection each start would add
    // another connection, and the window would get every signal several times. EndProgressBar()
    // doesn't disconnect them.
    QObject::connect(&procesador, &VCProcesador::titleChanged, pVentana, &VCMainWindow::setTitleProgressBar, Qt::UniqueConnection);
    QObject::connect(&procesador, &VCProcesador::progressChanged, pVentana, &VCMainWindow::setValueProgressBar, Qt::UniqueConnection);
}

void ProcesadorClient_EndProgressBar()
{
    if (VCMainWindow *pVentana = GetMainWindow())
        pVentana->EndProgressBar();
}

std::function<void()> ProcesadorClient_GuardaDatos(std::function<void()> const &repone)
{
    // Copies repone into the lambda, because the reference may no longer be valid when the caller
    // runs the result.
    return [repone] {
        // Calling an empty std::function would throw std::bad_function_call.
        if (repone)
            repone();
        // Runs after the data has been restored, and also if there was nothing to restore.
        GetGestorSucursalesRun()->AnotaEfectos();
    };
}

// --- Global baskets ----------------------------------------------------------------------------------------------------

// Calls funcion(application branch, basket) if the basket's box is running; otherwise returns ninguno.
template <typename Valor, typename Funcion>
static Valor EnCesta(VCIdentificadorRef const &cesta, Valor ninguno, Funcion funcion)
{
    // The root can be null; then no branch is searched and the caller gets ninguno.
    VCMainSucursalRun *pRaiz = GetGestorSucursalesRun()->m_pRaiz;
    VCIdentificadorPrimario idCesta;
    VCMainSucursalRun *pSucursal = pRaiz ? pRaiz->GetSucursalCesta(cesta, idCesta) : nullptr;
    // Valor is deduced from ninguno, so callers that return a pointer pass a null of the exact
    // type; a bare nullptr would deduce std::nullptr_t. The cast relies on GetSucursalCesta()
    // finding only application branches.
    return pSucursal ? funcion(*static_cast<VCMainSucursalRunApp *>(pSucursal), idCesta) : ninguno;
}

template <typename Funcion>
static void CambiaCesta(VCIdentificadorRef const &cesta, Funcion funcion)
{
    // EnCesta() needs a value to return, so the lambda adds a true to functions that return
    // nothing. The value is dropped: callers don't learn that a basket wasn't found.
    EnCesta(cesta, false, [&](VCMainSucursalRunApp &sucursal, VCIdentificadorPrimario const &id) {
        funcion(sucursal, id);
        return true;
    });
}

void ProcesadorClient_ClearCestaGlobal(VCIdentificadorRef const &cesta)
{
    CambiaCesta(cesta, [](auto &sucursal, auto const &id) { sucursal.ClearTabladirCesta(id); });
}

void ProcesadorClient_SetTabladirCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir const *pTabladir)
{
    // Capturing by reference is enough here and below, because EnCesta() calls the function before
    // it returns.
    CambiaCesta(cesta, [&](auto &sucursal, auto const &id) { sucursal.SetTabladirCesta(id, pTabladir); });
}

void ProcesadorClient_AddTabladirCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir &tabladir)
{
    CambiaCesta(cesta, [&](auto &sucursal, auto const &id) { sucursal.AddTabladirToCesta(id, tabladir); });
}

void ProcesadorClient_AddDirCestaGlobal(VCIdentificadorRef const &cesta, unsigned int nDir)
{
    CambiaCesta(cesta, [&](auto &sucursal, auto const &id) { sucursal.AddDirToCesta(id, nDir); });
}

void ProcesadorClient_QuitarTabladirDeCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir &tabladir)
{
    CambiaCesta(cesta, [&](auto &sucursal, auto const &id) { sucursal.QuitarTabladirDeCesta(id, tabladir); });
}

void ProcesadorClient_QuitarDirDeCestaGlobal(VCIdentificadorRef const &cesta, unsigned int nDir)
{
    CambiaCesta(cesta, [&](auto &sucursal, auto const &id) { sucursal.QuitarDirDeCesta(id, nDir); });
}

void ProcesadorClient_CruzarTabladirConCestaGlobal(VCIdentificadorRef const &cesta, VCTabladir &tabladir)
{
    CambiaCesta(cesta, [&](auto &sucursal, auto const &id) { sucursal.CruzarTabladirConCesta(id, tabladir); });
}

unsigned int ProcesadorClient_LocalizarDirEnCestaGlobal(VCIdentificadorRef const &cesta, unsigned int nDir)
{
    // A basket without a running branch gives NoEsta, the same answer as for a record that isn't
    // in the basket.
    return EnCesta(cesta, VCTabladir::NoEsta, [&](auto &sucursal, auto const &id) { return sucursal.LocalizarDirEnCesta(id, nDir); });
}

void ProcesadorClient_EnviaMensajeCestaGlobal(VCIdentificadorRef const &cesta, QString const &szTexto)
{
    CambiaCesta(cesta, [&](auto &sucursal, auto const &id) { sucursal.EnviarMensajeToCesta(id, szTexto); });
}

VCTabladir *ProcesadorClient_CrearCopiaCestaGlobal(VCIdentificadorRef const &cesta)
{
    return EnCesta(cesta, static_cast<VCTabladir *>(nullptr), [](auto &sucursal, auto const &id) { return sucursal.CreaCopiaTabladirCesta(id); });
}

VCProcesador *ProcesadorClient_CrearSubProcesadorCestaGlobal(VCProcesador &procesador, VCIdentificadorRef const &cesta)
{
    return EnCesta(cesta, static_cast<VCProcesador *>(nullptr), [&](auto &sucursal, auto const &id) -> VCProcesador * {
        // The unique_ptr deletes the copy if no processor can be created for it.
        std::unique_ptr<VCTabladir> pCopia(sucursal.CreaCopiaTabladirCesta(id));
        // The new processor must be a list on the basket's own table, which can differ from the
        // table of procesador. If there is no copy, none is created.
        auto *pLista = pCopia ? static_cast<VCProcesadorLista *>(procesador.CrearSubProcesadorLista(sucursal.GetIDTablaCesta(id))) : nullptr;
        // release() hands the copy over to the list. Later changes to the basket don't reach it.
        if (pLista)
            pLista->SetTabladir(pCopia.release());
        return pLista;
    });
}
