#include "procesadorclient.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vcdato.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/records/clavesbusqueda.h"
#include "processes/records/vcregistro.h"
#include "processes/records/vctabladir.h"
#include "session/vcclientficha.h"
#include "session/vcgestorsucursalesrun.h"
#include "session/vcmainsucursalrunapp.h"
#include "session/vcmainsucursalrundata.h"
#include "shell/windows/vcmainwindow.h"
#include "vcprocesadorfichaclient.h"
#include "vcprocesadorlistaclient.h"
#include "vcprocesadorsinorigenclient.h"
#include <QCoreApplication>

VCMainSucursalRun *ProcesadorClient_GetSucursal(VCProcesador *pProcesador)
{
    auto const *pConSucursal = dynamic_cast<VCConSucursal const *>(pProcesador);
    return pConSucursal ? pConSucursal->GetSucursal() : nullptr;
}

void ProcesadorClient_GetEnganche(VCMainSucursalRun const *pSucursal, QString &szServidor, QString &szSesion)
{
    szServidor = pSucursal->m_szServidor;
    szSesion = pSucursal->m_szClave;
}

// --- Transactions: the number lies in the main processor, so that all below work in the same one ------------------------

bool ProcesadorClient_IniciarTransaccion(VCProcesador &procesador, VCMainSucursalRun *pSucursal, QString const &szNombre)
{
    unsigned int &nTransaccion = procesador.GetProcesadorPrincipal()->m_nTransaccion;
    return nTransaccion || pSucursal->IniciarTransaccion(szNombre, &nTransaccion);
}

bool ProcesadorClient_FinalizarTransaccion(VCProcesador &procesador, VCMainSucursalRun *pSucursal)
{
    VCProcesador *pPrincipal = procesador.GetProcesadorPrincipal();
    const unsigned int nTransaccion = std::exchange(pPrincipal->m_nTransaccion, 0);
    if (!nTransaccion)
        return true;
    if (!pSucursal->FinalizarTransaccion(nTransaccion))
        return false;
    pPrincipal->m_bTransaccionFinalizada = true;
    return true;
}

bool ProcesadorClient_AbortarTransaccion(VCProcesador &procesador, VCMainSucursalRun *pSucursal)
{
    const unsigned int nTransaccion = std::exchange(procesador.GetProcesadorPrincipal()->m_nTransaccion, 0);
    return !nTransaccion || pSucursal->AbortarTransaccion(nTransaccion);
}

// --- Records and processors --------------------------------------------------------------------------------------------

VCFicha *ProcesadorClient_CrearNuevaFichaMemoria(VCProcesador &procesador, VCMainSucursalRun *pSucursal, QString const &szNombre, VCIdentificadorRef const &tabla)
{
    auto pFicha = std::make_unique<VCClientFicha>(pSucursal, tabla);
    if (!pFicha->m_pRegistro)
        return nullptr;
    pFicha->InitContenidos();
    return procesador.GetProcesadorPrincipal()->PonFichaMemoria(szNombre, pFicha.release());
}

VCFicha *ProcesadorClient_CrearCopiaFichaMemoria(VCProcesador &procesador, QString const &szNombre, VCFicha const *pFicha)
{
    auto *pCopia = new VCClientFicha(*static_cast<VCClientFicha const *>(pFicha));
    pCopia->CopyFrom(pFicha);                             // before a record of that name goes: it may be this one
    return procesador.GetProcesadorPrincipal()->PonFichaMemoria(szNombre, pCopia);
}

VCProcesador *ProcesadorClient_CrearProcesadorFicha(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla)
{
    return new VCProcesadorFichaClient(pSucursal, tabla);
}

VCProcesador *ProcesadorClient_CrearProcesadorFicha(VCFicha const *pFicha)
{
    return new VCProcesadorFichaClient(static_cast<VCClientFicha const *>(pFicha));
}

VCProcesador *ProcesadorClient_CrearProcesadorLista(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla)
{
    return new VCProcesadorListaClient(pSucursal, tabla);
}

VCProcesador *ProcesadorClient_CrearProcesadorSinOrigen(VCMainSucursalRun *pSucursal, VCMapObjeto const *pObjeto)
{
    return new VCProcesadorSinOrigenClient(pSucursal, pObjeto);
}

static bool BuscaLista(VCMainSucursalRunData *pDatos, VCMapObjeto const *pIndice, QList<VCDato> const &valores, VCTabladir &tabladir)
{
    const VCIdentificadorPrimario &idTabla = pIndice->GetObjetoPadre()->GetIdentificador(), &idIndice = pIndice->GetIdentificador();
    const EMITipoIndice eTipo = GetTipoIndice(pIndice);
    if (eTipo != EMITipoIndice::Palabras && eTipo != EMITipoIndice::TrozosDePalabras) {
        QByteArray clave;
        const unsigned int nLongitud = CalcularBufferClave(pIndice->GetObjetoPadre(), idIndice, valores, clave, eBusParcial);
        return nLongitud != unsigned(-1) && pDatos->BusTdParte(idTabla, idIndice, clave.constData(), int(nLongitud), tabladir);
    }
    QStringList palabras;
    for (VCDato const &dato : valores)
        palabras.append(dato.GetTexto());
    const QString szTexto = palabras.join(QLatin1Char(' '));
    return eTipo == EMITipoIndice::Palabras ? pDatos->BusTdPalabras(idTabla, idIndice, szTexto, true, tabladir)
                                            : pDatos->BusTdTrozosPalabras(idTabla, idIndice, szTexto, tabladir);
}

VCProcesador *ProcesadorClient_CargarLista(VCMainSucursalRun *pSucursal, VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &idIndice,
                                           QList<VCDato> const &valores)
{
    QString szCaja;
    VCIdentificadorPrimario idTabla;
    tabla.Partir(szCaja, idTabla);
    VCMainSucursalRunData *pDatos = pSucursal->GetSucursalDatos(szCaja);
    VCMapObjeto const *pTabla = pDatos ? pDatos->GetMapTabla(idTabla) : nullptr;
    VCMapObjeto const *pIndice = pTabla ? pTabla->GetObjeto(EMITipoMapObjeto::Indice, idIndice) : nullptr;
    auto pTabladir = std::make_unique<VCTabladir>();
    if (!pIndice || !BuscaLista(pDatos, pIndice, valores, *pTabladir))
        return nullptr;
    auto *pLista = new VCProcesadorListaClient(pDatos, idTabla);
    pLista->SetTabladir(pTabladir.release());
    return pLista;
}

bool ProcesadorClient_SinPlano(VCMapObjeto const *pProceso)
{
    SendMensajeError(QCoreApplication::translate("VCProcesadorClient", "%1 sólo puede ejecutarse en primer plano").arg(pProceso->GetNombre()),
                     VCGestorMensajes::Aviso);
    return false;
}

// --- Progress bar of the main window -----------------------------------------------------------------------------------

void ProcesadorClient_InitProgressBar(VCProcesador &procesador, VCMapObjeto const *pObjeto)
{
    VCMainWindow *pVentana = GetMainWindow();
    if (!pVentana)
        return;
    QString szIcono;
    pObjeto->GetMapInfoMimeSourceIcos(szIcono, 16);
    pVentana->InitProgressBar(pObjeto->GetNombre(), szIcono);
    QObject::connect(&procesador, &VCProcesador::titleChanged, pVentana, &VCMainWindow::setTitleProgressBar, Qt::UniqueConnection);
    QObject::connect(&procesador, &VCProcesador::progressChanged, pVentana, &VCMainWindow::setValueProgressBar, Qt::UniqueConnection);
}

void ProcesadorClient_EndProgressBar()
{
    if (VCMainWindow *pVentana = GetMainWindow())
        pVentana->EndProgressBar();
}

// --- Global data -------------------------------------------------------------------------------------------------------

void ProcesadorClient_SetDatoGlobal(VCProcesador *pProcesador, VCIdentificadorRef const &variable, VCDato const &dato)
{
    if (VCMainSucursalRun *pSucursal = ProcesadorClient_GetSucursal(pProcesador))
        pSucursal->SetVariableGlobal(variable, dato);
}

bool ProcesadorClient_SetDatoGlobal(VCProcesador *pProcesador, VCIdentificadorRef const &variable, int nElemento, VCDato const &dato)
{
    VCMainSucursalRun *pSucursal = ProcesadorClient_GetSucursal(pProcesador);
    return pSucursal && pSucursal->SetVariableGlobal(variable, nElemento, dato);
}

// --- Global baskets ----------------------------------------------------------------------------------------------------

// Calls function(application branch, basket) when the basket's box runs; else answers the value given.
template <typename Valor, typename Funcion>
static Valor EnCesta(VCIdentificadorRef const &cesta, Valor ninguno, Funcion funcion)
{
    VCMainSucursalRun *pRaiz = GetGestorSucursalesRun()->m_pRaiz;
    VCIdentificadorPrimario idCesta;
    VCMainSucursalRun *pSucursal = pRaiz ? pRaiz->GetSucursalCesta(cesta, idCesta) : nullptr;
    return pSucursal ? funcion(*static_cast<VCMainSucursalRunApp *>(pSucursal), idCesta) : ninguno;
}

template <typename Funcion>
static void CambiaCesta(VCIdentificadorRef const &cesta, Funcion funcion)
{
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
        VCTabladir *pCopia = sucursal.CreaCopiaTabladirCesta(id);
        if (!pCopia)
            return nullptr;
        auto *pLista = static_cast<VCProcesadorLista *>(procesador.CrearSubProcesadorLista(sucursal.GetIDTablaCesta(id)));
        pLista->SetTabladir(pCopia);
        return pLista;
    });
}
