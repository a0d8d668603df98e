/*
 * Runs a process apart from its caller, with a processor of its own built from the caller's data.
 * Crea() builds the processor on the calling thread, MueveA() hands it to the worker thread, and
 * Ejecuta() runs it there once and then destroys it. Meanwhile other threads read title, progress
 * and state from a snapshot under m_mutex, which outlives the processor. They can also set an
 * atomic flag, which makes the run end by an exception.
 */
#include "vcprocesodefondo.h"
#include "catalogue/genericos.h"
#include "catalogue/processes/proceso.h"
#include "model/vcgestormensajes.h"
#include "model/vcmapobjeto.h"
#include "processes/vcespera.h"
#include "processes/vclatido.h"
#include "processes/vcprocesadorfichaclient.h"
#include "processes/vcprocesadorlistaclient.h"
#include "processes/vcprocesadorsinorigenclient.h"
#include "protocol/tasks/vtareadinamica.h"
#include "records/vcclientficha.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include <QCoreApplication>
#include <QThread>

namespace {
constexpr int MilisegundosEspera = 2000;                  // pause before a waiting run tries again
// Carries no data: its type alone lets Ejecuta() tell an interruption, which ends quietly, from an
// error, which is reported.
struct VCProcesoInterrumpido {};
}

// Chooses the processor by the origin of the process: none, a record or a list. A null result
// means that the caller can't supply what the process needs.
static std::unique_ptr<VCProcesador> CreaProcesadorDeFondo(VCProcesador const *pLlamante, VCMapObjeto const *pProceso)
{
    VCMainSucursalRun *pSucursal = ProcesadorClient_GetSucursal(pLlamante);
    VCIdentificadorRef tabla;
    const EMIOrigenDeDatos eOrigen = pProceso->GetOrigen(tabla);
    if (!pSucursal)
        return nullptr;
    // Comes before the checks of the table, so that a process without origin can be started from a
    // caller that has no table or another one.
    if (eOrigen == EMIOrigenDeDatos::Ninguno)
        return std::make_unique<VCProcesadorSinOrigenClient>(pSucursal, pProceso);
    VCMapObjeto const *pTabla = ProcesadorClient_GetMapTabla(pLlamante);
    // The process must expect the same kind of data and the same table as the caller has. This
    // check also guards the cast to a list processor below.
    if (eOrigen != pLlamante->m_eOrigen || !pTabla || !(pTabla->GetFullID() == tabla))
        return nullptr;
    if (eOrigen == EMIOrigenDeDatos::Ficha) {
        auto pFicha = std::make_unique<VCProcesadorFichaClient>(pSucursal, tabla);
        pFicha->InitObjetoMain(pProceso);
        // Reads the record again by its number, so the run has its own object and doesn't see what
        // the caller hasn't saved yet.
        return pFicha->GetFicha()->Leer(pLlamante->GetFicha()->GetDir()) ? std::move(pFicha) : nullptr;
    }
    VCProcesadorLista const *pDuena = static_cast<VCProcesadorLista const *>(pLlamante)->GetPropietario();
    auto pLista = std::make_unique<VCProcesadorListaClient>(pSucursal, tabla);
    pLista->InitObjetoMain(pProceso);
    pLista->SetTabladir(new VCTabladir(pDuena->GetTabladir()));
    // The cast to unsigned turns -1 into a huge number, so one comparison rejects both ends. With
    // 5 records, 0 to 4 are kept, while -1 and 5 give -1, no current record.
    pLista->m_nDirActual = unsigned(pDuena->m_nDirActual) < pDuena->GetTabladir().GetCuenta() ? pDuena->m_nDirActual : -1;
    return pLista;
}

std::unique_ptr<VCProcesoDeFondo> VCProcesoDeFondo::Crea(VCProcesador const *pLlamante, VCMapObjeto const *pProceso, bool bVariables)
{
    std::unique_ptr<VCProcesador> pProcesador = CreaProcesadorDeFondo(pLlamante, pProceso);
    if (!pProcesador)
        return nullptr;
    if (bVariables)
        pProcesador->SetDatosVariablesFrom(pLlamante);
    // std::make_unique can't reach the private constructor.
    return std::unique_ptr<VCProcesoDeFondo>(new VCProcesoDeFondo(std::move(pProcesador)));
}

// Other threads mustn't access a running processor. So its title and progress are copied to m_info, on its own thread.
VCProcesoDeFondo::VCProcesoDeFondo(std::unique_ptr<VCProcesador> pProcesador)
    : m_pProcesador(std::move(pProcesador))
{
    // Kept in the lambda below too, because a process that clears its title gets its own name
    // back.
    const QString szNombre = GetTituloProceso(m_pProcesador->m_pMOMain);
    m_info.m_nCodigo = m_pProcesador->m_nCodigo;
    m_info.m_szTitulo = szNombre;
    // A connection without a context object calls the lambda directly on the thread that emits,
    // here the one that runs the process. That is why it locks. It ends with the processor, which
    // this object owns, so the captured pointer stays valid.
    QObject::connect(m_pProcesador.get(), &VCProcesador::titleChanged, [this, szNombre](QString const &szTitulo) {
        const QMutexLocker cierre(&m_mutex);
        m_info.m_szTitulo = szTitulo.isEmpty() ? szNombre : szTitulo;
    });
    QObject::connect(m_pProcesador.get(), &VCProcesador::progressChanged, [this](int nPorcentaje) {
        const QMutexLocker cierre(&m_mutex);
        m_info.m_nPorcentaje = nPorcentaje;
    });
}

// Defined here because the header only declares VCProcesador, and std::unique_ptr needs the
// complete type to delete it.
VCProcesoDeFondo::~VCProcesoDeFondo() = default;

void VCProcesoDeFondo::MueveA(QThread *pHilo)
{
    // Qt lets an object be pushed to another thread only from the thread it belongs to. The call
    // covers the object and its children, so the record is moved separately.
    m_pProcesador->moveToThread(pHilo);
    if (VCFicha *pFicha = m_pProcesador->GetFicha())
        pFicha->moveToThread(pHilo);
}

void VCProcesoDeFondo::SetEjecutando(bool bEjecutando)
{
    const QMutexLocker cierre(&m_mutex);
    m_info.m_bEjecutando = bEjecutando;
}

VCThreadProcesoClientInfo VCProcesoDeFondo::GetInfo() const
{
    const QMutexLocker cierre(&m_mutex);
    // The copy is complete before the lock is released.
    return m_info;
}

// Interrupts the run with an exception. m_bFinalizar would commit the work that is done so far, and
// wouldn't end scripts and called processes.
void VCProcesoDeFondo::Ejecuta()
{
    const auto siInterrumpido = [this] {
        if (m_bInterrumpido)
            throw VCProcesoInterrumpido();
    };
    SetEjecutando(true);
    try {
        const VCLatido latido(siInterrumpido);
        // Interrumpe() may have been called while the process was still queued; then it ends here
        // without having begun.
        siInterrumpido();
        // The handler may be called at each new attempt, but the user is told only the first time.
        bool bDicho = false;
        const VCEspera espera([&](VCResultado const &fin) {
            if (!std::exchange(bDicho, true)) {
                GetGestorMensajes()->Send(VCGestorMensajes::SalidaError, VTareaDinamica::GetAvisoDeEspera(fin), m_pProcesador->m_pMOMain->GetNombre(),
                                          VCGestorMensajes::Informacion, 0);
            }
            VCLatido::Espera(MilisegundosEspera);
        });
        // latido and espera must outlive this call and end before the processor is destroyed,
        // since their handlers use this object. The try block sees to both.
        m_pProcesador->EjecutarProceso(m_pProcesador->m_pMOMain, nullptr, nullptr);
    } catch (VCProcesoInterrumpido const &) {
    } catch (...) {                                       // otherwise the exception would end the program
        SendMensajeError(QCoreApplication::translate("VCGestorMultitareaClient", "El proceso %1 ha terminado por un error")
                             .arg(GetTituloProceso(m_pProcesador->m_pMOMain)), VCGestorMensajes::Aviso);
    }
    m_pProcesador.reset();                                // on this thread, which has created its script engines
    SetEjecutando(false);
}
