/*
 * Implements what data and application branches share: searching the tree, reaching global
 * variables and baskets, and running the server's transactions. A reference is split into a box
 * name and an object id, and the box is searched from the root, so it doesn't matter which branch
 * of the tree receives the call. Transaction requests go through VCLlamadaRun. After a transaction
 * ends or loses writes, VCGestorSucursalesRun updates the caches and refrescoCache() tells the
 * views. For a partial rollback, MarcaTransaccion() makes a mark, PonMarcas() must fix its
 * position before the next write, and the function that MarcaTransaccion() returned rolls back to
 * it.
 */
#include "vcmainsucursalrun.h"
#include "boxes/vcinstancia.h"
#include "model/values/vcdato.h"
#include "model/vcgestormensajes.h"
#include "model/values/vcidentificadorref.h"
#include "operacionesrun.h"
#include "processes/vcintento.h"
#include "processes/vcparadadebug.h"
#include "protocol/sockets/vcesperaservidor.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "services/sessions/vcgestorenganchesclient.h"
#include "vcgestorsucursalesrun.h"
#include "vcmainsucursalrunapp.h"
#include "records/vcmainsucursalrundata.h"
#include "vcmotivofallo.h"
#include "vcrunvariablesglobalesclient.h"
#include <QCoreApplication>
#include <QScopeGuard>
#include <QThread>

VCMainSucursalRun::VCMainSucursalRun(VCMainSucursalRun *pRaiz)
    : m_pRaiz(pRaiz)
{
}

VCMainSucursalRun::~VCMainSucursalRun()
{
    // Without a session key there is no session to end on the server.
    if (!m_szClave.isEmpty())
        GetGestorEnganchesClient()->RemotoRunDesconectar(m_szServidor, m_szClave, false);
}

// --- The tree ----------------------------------------------------------------------------------------------------------

VCMainSucursalRunData *VCMainSucursalRun::CreaSucursalDatosHija(unsigned int nInstancia)
{
    // The child gets the root, not this branch, as its m_pRaiz. So GetRaiz() needs one step at any
    // depth.
    auto *pHija = new VCMainSucursalRunData(GetRaiz());
    // Only the map by instance number is filled here. A search by box name doesn't find the child
    // through this branch until it is also in m_hijasPorCaja.
    m_hijas.insert(nInstancia, pHija);
    return pHija;
}

VCMainSucursalRunApp *VCMainSucursalRun::CreaSucursalAppHija(unsigned int nInstancia)
{
    auto *pHija = new VCMainSucursalRunApp(GetRaiz());
    m_hijas.insert(nInstancia, pHija);
    return pHija;
}

VCMainSucursalRun *VCMainSucursalRun::GetSucursalHija(unsigned int nInstancia)
{
    // The search reads the instance of this branch first, so GetInstancia() must already return
    // one when a search gets here.
    if (quint32(GetInstancia()->m_nCodigo) == nInstancia)
        return this;
    if (VCMainSucursalRun *pHija = m_hijas.value(nInstancia))
        return pHija;
    // No direct child has this number, so each subtree is searched in turn, depth first and in
    // ascending order of instance numbers.
    for (VCMainSucursalRun *pHija : qAsConst(m_hijas)) {
        if (VCMainSucursalRun *pHallada = pHija ? pHija->GetSucursalHija(nInstancia) : nullptr)
            return pHallada;
    }
    return nullptr;
}

VCMainSucursalRun *VCMainSucursalRun::GetSucursalHija(QString const &szCaja)
{
    // Works like the search by number, but descends through m_hijasPorCaja, so it finds only
    // branches that were entered there by box name.
    if (GetInstancia()->m_szCaja == szCaja)
        return this;
    if (VCMainSucursalRun *pHija = m_hijasPorCaja.value(szCaja))
        return pHija;
    for (VCMainSucursalRun *pHija : qAsConst(m_hijasPorCaja)) {
        if (VCMainSucursalRun *pHallada = pHija ? pHija->GetSucursalHija(szCaja) : nullptr)
            return pHallada;
    }
    return nullptr;
}

VCMainSucursalRunData *VCMainSucursalRun::GetSucursalDatos(QString const &szCaja)
{
    VCMainSucursalRun *pSucursal = GetRaiz()->GetSucursalHija(szCaja);
    // m_bDatos is what makes the static_cast valid. An application branch with this box name gives
    // null, just like a box that isn't open.
    return pSucursal && pSucursal->m_bDatos ? static_cast<VCMainSucursalRunData *>(pSucursal) : nullptr;
}

VCAccesoDatos *VCMainSucursalRun::GetDatos(QString const &szCaja)
{
    return GetSucursalDatos(szCaja);
}

void VCMainSucursalRun::SetUsuario(QString const &szNombre, VUser const &usuario)
{
    m_szUsuario = szNombre;
    m_usuario = usuario;
    // A branch that several others inherit from is reached more than once. That only assigns the
    // same values again.
    for (VCMainSucursalRun *pHija : qAsConst(m_hijas))
        pHija->SetUsuario(szNombre, usuario);
}

QString VCMainSucursalRun::GetNombreFuncion(int nFuncion)
{
    // The table holds the untranslated name. It is translated at each call, so it follows the
    // translator that is installed at that moment.
    return QCoreApplication::translate("VCMainSucursalRun", GetOperacionRun(EOperacionRun(nFuncion)).fila.pszNombre);
}

// --- Global variables and baskets --------------------------------------------------------------------------------------

VCMainSucursalRunData *VCMainSucursalRun::GetDuena(VCIdentificadorRef const &id, VCIdentificadorPrimario &idObjeto)
{
    // Common entry of all functions for global variables. Besides finding the box, it checks that
    // the data branch already has its variables, so callers may use m_pVariablesGlobales of a
    // non-null result without another test.
    QString szCaja;
    id.Partir(szCaja, idObjeto);
    VCMainSucursalRunData *pDuena = GetSucursalDatos(szCaja);
    return pDuena && pDuena->m_pVariablesGlobales ? pDuena : nullptr;
}

std::optional<VCDato> VCMainSucursalRun::GetVariableGlobal(VCIdentificadorRef const &id)
{
    VCIdentificadorPrimario idVariable;
    VCMainSucursalRunData *pDuena = GetDuena(id, idVariable);
    return pDuena ? pDuena->m_pVariablesGlobales->LeeDato(idVariable) : std::nullopt;
}

std::optional<VCDato> VCMainSucursalRun::GetVariableGlobal(VCIdentificadorRef const &id, int nElemento)
{
    VCIdentificadorPrimario idVariable;
    VCMainSucursalRunData *pDuena = GetDuena(id, idVariable);
    return pDuena ? pDuena->m_pVariablesGlobales->LeeDato(idVariable, nElemento) : std::nullopt;
}

void VCMainSucursalRun::SetVariableGlobal(VCIdentificadorRef const &id, VCDato const &dato)
{
    VCIdentificadorPrimario idVariable;
    // If the box isn't open, the value is dropped silently. The overload for array elements
    // returns false in that case.
    if (VCMainSucursalRunData *pDuena = GetDuena(id, idVariable)) {
        pDuena->m_pVariablesGlobales->SetDato(idVariable, dato);
        // The signal comes from the branch that owns the variable, not from the one that was
        // called, and the id no longer contains the box. Listeners must therefore connect to the
        // owner.
        emit pDuena->refrescoVariableGlobal(idVariable);
    }
}

bool VCMainSucursalRun::SetVariableGlobal(VCIdentificadorRef const &id, int nElemento, VCDato const &dato)
{
    VCIdentificadorPrimario idVariable;
    VCMainSucursalRunData *pDuena = GetDuena(id, idVariable);
    if (!pDuena)
        return false;
    const bool bPuesto = pDuena->m_pVariablesGlobales->SetDato(idVariable, nElemento, dato);
    // Emitted after the assignment, so that a slot reads the new state, and also if SetDato()
    // returned false.
    emit pDuena->refrescoVariableGlobal(idVariable);
    return bPuesto;
}

int VCMainSucursalRun::GetVariableGlobal_ArraySize(VCIdentificadorRef const &id)
{
    VCIdentificadorPrimario idVariable;
    VCMainSucursalRunData *pDuena = GetDuena(id, idVariable);
    return pDuena ? pDuena->m_pVariablesGlobales->GetSizeArray(idVariable) : 0;
}

void VCMainSucursalRun::GetAllRunVariables(QList<VCRunVariables *> &variables)
{
    // Starts at this branch, not at the root. The test with contains() keeps the variables of a
    // shared branch from being listed twice, and also respects what the caller has already put
    // into the list.
    VCRunVariables *pPropias = m_bDatos ? static_cast<VCMainSucursalRunData *>(this)->m_pVariablesGlobales : nullptr;
    if (pPropias && !variables.contains(pPropias))
        variables.append(pPropias);
    for (VCMainSucursalRun *pHija : qAsConst(m_hijas))
        pHija->GetAllRunVariables(variables);
}

VCMainSucursalRun *VCMainSucursalRun::GetSucursalCesta(VCIdentificadorRef const &cesta, VCIdentificadorPrimario &idCesta)
{
    QString szCaja;
    cesta.Partir(szCaja, idCesta);
    VCMainSucursalRun *pSucursal = GetRaiz()->GetSucursalHija(szCaja);
    // The opposite test to GetSucursalDatos(): baskets belong to application branches, so a data
    // box gives null.
    return pSucursal && !pSucursal->m_bDatos ? pSucursal : nullptr;
}

// --- Transactions and session ------------------------------------------------------------------------------------------

VCResultado VCMainSucursalRun::IniciarTransaccion(QString const &szNombre, unsigned int *pnTransaccion)
{
    GetGestorSucursalesRun()->RepiteAbortos();           // unfinished rollbacks still lock records
    VCLlamadaRun llamada(*this, eOpIniciarTransaccion);
    if (VCIntento::Escucha())                            // for a run, which waits longer for locked records
        llamada.Param(true);
    // The first function writes the argument, the second reads the reply. pnTransaccion must not
    // be null, and its value counts only if the result is true.
    return llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { s.AddToEnvio(szNombre); },
                           [&](VCKrtlBlockingSocket &s) { s.ReadResponse(*pnTransaccion); });
}

void VCMainSucursalRun::RefrescaTrasTransaccion(unsigned int nTransaccion, bool bCambios)
{
    VCGestorSucursalesRun *pGestor = GetGestorSucursalesRun();
    // The calls stand to the left of || on purpose. With bCambios first, a true value would skip
    // them: the servers wouldn't be asked for changes, and the number would stay in the list of
    // transactions with tables in memory.
    bCambios = pGestor->RunControlRefrescoSucursalesDatos() || bCambios;
    bCambios = pGestor->CheckTrnConTablasMemoria(nTransaccion) || bCambios;
    if (bCambios)
        emit refrescoCache();
}

// Finds out whether a commit without a reply was done, by rolling it back. If the server doesn't know the transaction, it
// was committed. Otherwise it is rolled back now. Tries this for some time, because the server may be starting again.
VCMainSucursalRun::EDesenlace VCMainSucursalRun::AclaraTransaccion(unsigned int nTransaccion)
{
    EDesenlace eDesenlace = eDesconocido;
    VCLlamadaRun::Aclara([&] {
        VCLlamadaRun llamada(*this, eOpFinalizarEnDuda);
        llamada.Transaccion(nTransaccion);
        // Any reply settles the question, even a refusal. Only a network failure leaves
        // eDesconocido, and then the function returns false to show that the outcome is still
        // open.
        if (llamada.Ejecuta() || !llamada.EsFalloDeRed())
            eDesenlace = llamada.GetError() == eTransaccionDesconocida ? eConfirmada : eDeshecha;
        return eDesenlace != eDesconocido;
    });
    return eDesenlace;
}

VCResultado VCMainSucursalRun::FinalizarTransaccion(unsigned int nTransaccion)
{
    if (VCParadaDebug::EstaAbandonada()) {               // the transaction may contain only a part of a process's work
        AbortarTransaccion(nTransaccion);
        return eTransaccionDeshecha;
    }
    VCLlamadaRun llamada(*this, eOpFinalizarTransaccion);
    llamada.Transaccion(nTransaccion);
    VCResultado resultado = llamada.Ejecuta();
    if (!resultado) {
        // A commit that was refused or never sent wasn't done. An unnecessary rollback does no harm.
        const bool bSinRespuesta = llamada.EsFalloDeRed() && llamada.GetError() != eSinConexion;
        const EDesenlace eDesenlace = bSinRespuesta ? AclaraTransaccion(nTransaccion) : eDeshecha;
        // A commit that turns out to be done becomes a success for the caller, although its reply
        // was lost. An unknown outcome becomes eEnDuda, and a rollback keeps the original error.
        if (eDesenlace != eDeshecha)
            resultado = eDesenlace == eConfirmada ? eBien : eEnDuda;
        // Not needed if AclaraTransaccion() got an answer: then the transaction is either
        // committed or already rolled back.
        if (!bSinRespuesta || eDesenlace == eDesconocido)
            GetGestorSucursalesRun()->AplazaAborto(this, nTransaccion, true);            // tried at once by the refresh below
        if (!resultado && !VCIntento::Escucha()) {       // a run reports this itself
            if (eDesenlace == eDesconocido && !VCMotivoFallo::Anota(eEnDuda))
                SendMensajeError(VCMotivoFallo::GetTexto(eEnDuda), VCGestorMensajes::Aviso);
            else if (eDesenlace == eDeshecha && llamada.EsFalloDeRed() && !VCMotivoFallo::Anota(llamada.GetError()))
                SendMensajeErrorSocket(m_szServidor, GetNombreFuncion(eOpFinalizarTransaccion));
        }
    }
    // eEnDuda is false, so it is handled like a rollback here. Dropping cached records only costs
    // reading them again, while keeping them could show values that the server doesn't have.
    const bool bCaidas = GetGestorSucursalesRun()->OlvidaEscritas(nTransaccion, !resultado);
    RefrescaTrasTransaccion(nTransaccion, bCaidas);
    return resultado;
}

bool VCMainSucursalRun::AbortarTransaccion(unsigned int nTransaccion, bool bConFicheros)
{
    VCLlamadaRun llamada(*this, eOpAbortarTransaccion);
    llamada.Deshecha(nTransaccion, bConFicheros);
    const bool bHecha = llamada.Ejecuta();
    if (!bHecha && llamada.EsFalloDeRed())               // otherwise the transaction's locks would remain until this program ends
        GetGestorSucursalesRun()->AplazaAborto(this, nTransaccion, bConFicheros);
    // Done even if the request failed: the rollback is then only postponed, and the caches must
    // not go on showing its writes. The return value tells only whether the server has confirmed
    // it.
    const bool bCaidas = GetGestorSucursalesRun()->OlvidaEscritas(nTransaccion, true);
    RefrescaTrasTransaccion(nTransaccion, bCaidas);
    return bHecha;
}

static VCResultado CuentaOperaciones(VCMainSucursalRun const &sucursal, unsigned int nTransaccion, unsigned int &nOperaciones)
{
    // Returns the full result instead of a bool, because callers must tell a lost connection from
    // a transaction that has ended.
    VCLlamadaRun llamada(sucursal, eOpGetNumeroDataOperaciones);
    llamada.Transaccion(nTransaccion);
    return llamada.Ejecuta({}, [&](VCKrtlBlockingSocket &s) { s.ReadResponse(nOperaciones); });
}

unsigned int VCMainSucursalRun::GetNumeroDataOperacionesTransaccion(unsigned int nTransaccion)
{
    unsigned int nOperaciones = 0;
    // A failed request also gives 0, so 0 doesn't prove that the transaction is empty or still
    // open. SigueAbierta() tells these cases apart.
    if (!CuentaOperaciones(*this, nTransaccion, nOperaciones))
        nOperaciones = 0;
    RefrescaTrasTransaccion(nTransaccion, false);
    return nOperaciones;
}

VCResultado VCMainSucursalRun::SigueAbierta(unsigned int nTransaccion)
{
    unsigned int nOperaciones = 0;
    const VCResultado resultado = CuentaOperaciones(*this, nTransaccion, nOperaciones);
    // The count itself isn't used; the request only serves to see how the server answers. The
    // caches are updated only if it says that the transaction was rolled back, not after a network
    // failure.
    if (resultado.GetClase() == VCResultado::Deshecho)
        TransaccionDeshecha(nTransaccion);
    return resultado;
}

// A server that can't roll back a part of a transaction rolls back all of it. The number
// of operations that remain shows this.
bool VCMainSucursalRun::AbortarDesde(unsigned int nTransaccion, unsigned int nOperaciones)
{
    VCLlamadaRun llamada(*this, eOpAbortarTransaccion);
    llamada.Transaccion(nTransaccion);
    llamada.Param(qint64(nOperaciones), 16);
    // The notes about written records hold no position within the transaction. So all of them are
    // dropped from the caches, including those from the operations that remain.
    GetGestorSucursalesRun()->OlvidaEscritas(nTransaccion, true);
    if (!nOperaciones)
        GetGestorSucursalesRun()->OlvidaEscritas(nTransaccion, false);       // the transaction contains no changes any more
    unsigned int nQuedan = 0;
    // Example: with nOperaciones 5 and 8 operations done, a partial rollback leaves 5 and the
    // result is true. If the server has rolled back everything, the count fails or isn't 5, and
    // the full rollback below makes sure that nothing remains half done.
    if (llamada.Ejecuta() && CuentaOperaciones(*this, nTransaccion, nQuedan) && nQuedan == nOperaciones)
        return true;
    AbortarTransaccion(nTransaccion);
    return false;
}

namespace {
// A point in a transaction to which a run may roll back.
struct Marca
{
    // The mark enters the list of the thread that creates it, and the destructor searches the list
    // of the thread it runs on. So a mark must be destroyed on the thread that made it.
    explicit Marca(unsigned int nTransaccion) : nTransaccion(nTransaccion) { delHilo.append(this); }
    ~Marca() { delHilo.removeOne(this); }
    Q_DISABLE_COPY(Marca)

    const unsigned int nTransaccion;
    const int nBucle = QThread::currentThread()->loopLevel();                // higher in a dialog; see HayMarcas()
    bool bEscrita = false;                               // something was written after this point
    std::optional<unsigned int> nOperaciones;            // number of operations up to this point, as counted by the server
    static thread_local QList<Marca *> delHilo;
};
thread_local QList<Marca *> Marca::delHilo;
}

std::function<bool()> VCMainSucursalRun::MarcaTransaccion(unsigned int nTransaccion)
{
    // std::function needs a copyable capture and Marca can't be copied, hence the shared_ptr. The
    // mark exists until the last copy of the function is gone, so the caller must keep it while it
    // writes. The branch must outlive it too. When called, true means that the transaction can go
    // on from the mark, false that it was rolled back completely.
    return [this, pMarca = std::make_shared<Marca>(nTransaccion)] {
        const bool bCancelada = VCEsperaServidor::PonCancelada(false);       // also rolls back after the user has cancelled
        // Restores the cancellation on every way out, after the requests below have run without
        // it.
        const auto otraVez = qScopeGuard([=] { bCancelada && VCEsperaServidor::PonCancelada(true); });
        if (!pMarca->bEscrita)                           // nothing to roll back, but a refused lock may have ended the transaction
            return SigueAbierta(pMarca->nTransaccion).GetClase() != VCResultado::Deshecho;
        // Something was written, but the server gave no position for this mark. Then only a
        // rollback of the whole transaction is possible.
        if (!pMarca->nOperaciones)
            AbortarTransaccion(pMarca->nTransaccion);
        else if (AbortarDesde(pMarca->nTransaccion, *pMarca->nOperaciones)) {
            // AbortarTransaccion() refreshes by itself, but AbortarDesde() doesn't when it
            // succeeds. It also doesn't report whether cached records were removed, so the signal
            // is sent in any case.
            GetGestorSucursalesRun()->RunControlRefrescoSucursalesDatos();
            emit refrescoCache();
            return true;
        }
        return false;
    };
}

bool VCMainSucursalRun::PonMarcas(unsigned int nTransaccion) const
{
    // One count serves all marks that are still without a position, because nothing was written
    // between them.
    std::optional<unsigned int> nOperaciones;
    for (Marca *pMarca : QList<Marca *>(Marca::delHilo)) {
        // Marks with writes after them keep their first position. Example: mark A gets 0 before
        // the first write. After three operations mark B is made, and the next call skips A and
        // gives B the count 3. Rolling back to B then keeps those three, rolling back to A none.
        if (pMarca->nTransaccion != nTransaccion || pMarca->bEscrita)
            continue;
        unsigned int nAhora = 0;
        const VCResultado resultado = nOperaciones ? VCResultado() : CuentaOperaciones(*this, nTransaccion, nAhora);
        // Leaves before bEscrita is set, so the next call asks for the position again.
        if (resultado.EsFalloDeRed())
            return false;
        if (resultado && !nOperaciones)
            nOperaciones = nAhora;
        // If the server replied but refused the count, the mark stays without a number and still
        // becomes written. Rolling back to it then ends the whole transaction.
        pMarca->nOperaciones = nOperaciones;
        pMarca->bEscrita = true;
    }
    return true;
}

bool VCMainSucursalRun::HayMarcas(unsigned int nTransaccion) const
{
    return std::any_of(Marca::delHilo.cbegin(), Marca::delHilo.cend(), [=](Marca const *p) {
        // A mark made at loop level 1 doesn't count in a dialog that runs at level 2. PonMarcas()
        // makes no such distinction: a write in the dialog also fixes the positions of outer
        // marks.
        return p->nTransaccion == nTransaccion && p->nBucle == QThread::currentThread()->loopLevel();
    });
}

void VCMainSucursalRun::TransaccionDeshecha(unsigned int nTransaccion)
{
    // Sends no rollback for this transaction, since the server has already done it. Only the
    // client's notes and caches are brought up to date.
    const bool bCaidas = GetGestorSucursalesRun()->OlvidaEscritas(nTransaccion, true);
    RefrescaTrasTransaccion(nTransaccion, bCaidas);
}

bool VCMainSucursalRun::IsEngancheActivo()
{
    // False also if the request fails, so it doesn't prove that the session has ended.
    return VCLlamadaRun(*this, eOpIsEngancheActivo).Ejecuta();
}

void VCMainSucursalRun::AvisaContacto(EContacto eContacto) const
{
    // The state is kept once for the whole tree, in the root. This function is const for its
    // callers, but emitting the signal needs a non-const root.
    auto *pRaiz = m_pRaiz ? m_pRaiz : const_cast<VCMainSucursalRun *>(this);
    // The plain comparison avoids a write in the usual case where nothing changes. exchange() then
    // lets just one thread report a change: if two threads go from eCalla to eContesta together,
    // the first gets eCalla back and emits, the second gets eContesta and stays quiet. eDejado is
    // stored without a signal, so a later reply still emits true.
    if (pRaiz->m_eContacto != eContacto && pRaiz->m_eContacto.exchange(eContacto) != eContacto && eContacto != eDejado)
        emit pRaiz->contactoCambiado(eContacto == eContesta);
}
