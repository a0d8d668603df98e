/*
 * Carries a run of application code on the server, for a client's request or without a client, and
 * gives it data, variables, transactions and progress messages. The constructor makes the run the
 * current one of its thread; Empieza then starts the heartbeat, through which Late stops the run
 * or reports its progress. Transactions that the run begins stay locked by it until they end,
 * while lent ones belong to somebody else. Before the run stores something that can't be undone, a
 * mark is written, and DejaFirme tells the client that the run now counts as firm.
 */
#include "vcejecucion.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/tabla.h"
#include "commands/comandos.h"
#include "pedidos.h"
#include "processes/vctransaccionexception.h"
#include "protocol/users/vuser.h"
#include "vcappservidor.h"
#include "vccatalogo.h"
#include "vcconexion.h"
#include "vcdatosservidor.h"
#include "vcficheroscerrados.h"
#include "vcservidor.h"
#include <QDir>
#include <QScopeGuard>
#include <QSettings>
#include <sched.h>

static constexpr int nMensajesContados = 20;
static constexpr int nMilisegundosSinAviso = 10000;      // clients wait ten minutes for the next message
// The innermost run of this thread. Static methods such as AnotaMensaje find their run here, and
// m_pExterior links it to the one around it.
static thread_local VCEjecucion *pEjecucionDelHilo = nullptr;

VCEjecucion::VCEjecucion(VCPeticion &peticion)
    : VCEjecucion(peticion.servidor, peticion.pSesion, peticion.clave, &peticion.conexion)
{
}

// pConexion may be null: the run then reports nothing, and no client's departure can stop it.
VCEjecucion::VCEjecucion(VCServidor &servidor, VCSesionPtr const &pSesion, QByteArray const &clave, VCConexion *pConexion)
    : m_servidor(servidor), m_pCatalogo(servidor.GetCatalogo()), m_pSesion(pSesion), m_clave(clave), m_pConexion(pConexion),
      m_pExterior(std::exchange(pEjecucionDelHilo, this)), m_testigo(VCIntento::s_pTestigo)
{
}

VCEjecucion::~VCEjecucion()
{
    pEjecucionDelHilo = m_pExterior;
    // What is still in m_propias was neither finalized nor aborted by the program, so open
    // transactions are rolled back.
    for (VCTransaccionPtr const &pTransaccion : qAsConst(m_propias)) {
        // An exception that left the destructor would end the server process.
        try {
            if (pTransaccion->eFin == VCTransaccion::Abierta)
                m_servidor.m_fichas.Deshace(pTransaccion, VCTransaccion::Deshecha);
        } catch (VCErrorAlmacen const &error) {          // the rollback is completed later
            m_servidor.Avisa(error.m_szTexto);
        }
        // Matches the lock in IniciarTransaccion, and is due even if the transaction had already
        // ended by other means.
        pTransaccion->uso.unlock();
    }
}

VCMapObjeto const *VCEjecucion::GetObjeto(EMITipoMapObjeto eTipo, QString const &szID) const
{
    VCMapCaja const *pCaja = GetEstibador()->GetCaja(m_pCatalogo->m_instancias.value(m_pSesion->nInstancia).szCaja);
    return pCaja ? pCaja->GetObjeto(eTipo, VCIdentificadorPrimario(szID)) : nullptr;
}

QString VCEjecucion::GetNombreUsuario() const
{
    VCUsuariosEntry const *pUsuario = m_pCatalogo->GetUsuario(m_pSesion->nUsuario);
    return pUsuario ? pUsuario->m_szNombre : QString();
}

bool VCEjecucion::EsAdministrador() const
{
    return m_pCatalogo->EsAdministrador(m_pSesion->nUsuario);
}

// Triggers run for writes by everybody, so the application always wants them on the server.
bool VCEjecucion::LaQuiereLaAplicacion()
{
    const bool bEnTrigger = m_nSinCeder > 0;
    // Without m_pPedido there is no requested program whose origin could be in doubt.
    if (!m_pPedido || bEnTrigger)
        return true;
    // The answer is kept for the rest of the run, so the boxes are searched once.
    if (!m_bLaEnvian)
        m_bLaEnvian = LoEnvianSusCajas(*this, m_pPedido);
    return *m_bLaEnvian;
}

bool VCEjecucion::PuedeIniciarProgramas()
{
    // Code on a thread without a run isn't restricted here.
    VCEjecucion *pEjecucion = pEjecucionDelHilo;
    if (!pEjecucion || pEjecucion->LaQuiereLaAplicacion())
        return true;
    const VCFicherosCerrados::Salvo salvo;
    const QSettings ajustes(pEjecucion->m_servidor.m_almacen.GetSenda(QStringLiteral("server.ini")), QSettings::IniFormat);
    // A missing entry reads as false, so programs that only a client sends need an explicit
    // permission.
    if (ajustes.value(QStringLiteral("processes/programs")).toBool())
        return true;
    // m_pPedido can't be null here, because LaQuiereLaAplicacion returns true without it.
    pEjecucion->m_servidor.Avisa(QStringLiteral("%1 may not start programs: no object of the application sends it here, only a client has."
                                                " See processes/programs in server.ini").arg(pEjecucion->m_pPedido->GetIdentificador().GetTexto()));
    return false;
}

VCAppServidor *VCEjecucion::GetApp()
{
    if (!m_pApp)
        m_pApp = std::make_unique<VCAppServidor>(*this);
    return m_pApp.get();
}

// Sets the language of this thread: that of the client, or the application's first one if there is no client, as in tasks.
// If the application has no texts in the client's language, its texts are in its first one.
void VCEjecucion::PonIdioma()
{
    VCMapCaja const *pCaja = GetEstibador()->GetCaja(m_pCatalogo->m_instancias.value(m_pSesion->nInstancia).szCaja);
    const QList<QLocale> idiomas = pCaja ? pCaja->m_aIdiomas : QList<QLocale>();
    const QLocale primero = idiomas.value(0, QLocale());
    const QLocale idioma = m_pSesion->szIdioma.isEmpty() ? primero : QLocale(m_pSesion->szIdioma);
    // Compares languages and ignores countries: a client with de_AT gets the texts of an
    // application that has de_DE.
    const bool bFalta = !idiomas.isEmpty() && std::none_of(idiomas.cbegin(), idiomas.cend(), [&idioma](QLocale const &otro) {
        return otro.language() == idioma.language();
    });
    // The two locales can differ: if the client has fr and the application en and de, the first
    // stays fr and the second is en.
    m_idioma.emplace(idioma, bFalta ? primero : idioma);
}

// --- progress

// Gives this thread a current folder of its own. In some containers the system refuses this, and all runs share one.
static void SeparaCarpeta(bool bDeCliente)
{
    static const QString szPropia = QDir::currentPath();             // the server's folder: no run has changed it yet
    // Done once per thread, since the separation lasts as long as the thread does.
    static thread_local const bool bSeparada = ::unshare(CLONE_FS) == 0;
    // A thread may still be in the folder that an earlier run chose, so runs without a client go
    // back to the server's. Without a separate folder this would move the other threads too, so it
    // is left out.
    if (bSeparada && !bDeCliente && !QDir::setCurrent(szPropia))     // the server's user has no access to it
        QDir::setCurrent(QStringLiteral("/"));
}

void VCEjecucion::Empieza()
{
    // Several methods call this as a precaution; the first call does the work.
    if (m_latido)
        return;
    SeparaCarpeta(m_pConexion);
    // From here on a heartbeat can end the run by throwing VCEjecucionDetenida.
    m_latido.emplace([this] { Late(); });
    // A failure isn't fatal yet: IniciarTransaccion tries again and refuses to begin a transaction
    // if it fails there too.
    m_servidor.m_fichas.AcabaRotas(m_pSesion->nFamilia);
    PonIdioma();
    m_desdeAviso.start();
    if (m_pConexion)
        m_pConexion->EmpiezaLargo();
}

VCAccesoDatos &VCEjecucion::PreparaTrigger(VCTransaccionPtr const &pTransaccion, qint32 nInstancia)
{
    Empieza();
    // Lends the writer's transaction to the run, so that what the trigger writes under this number
    // is kept or undone together with the write that set it off.
    Presta(pTransaccion);
    return *GetDatosDe(nInstancia);
}

void VCEjecucion::ExigeSeguir() const
{
    const auto revocada = [](VCTransaccionPtr const &pTransaccion) { return pTransaccion->bRevocada.load(); };
    // A closed connection isn't enough to give up the run: the whole family of sessions must also
    // have been silent for nSegundosCallada, which leaves the client time to connect again.
    const bool bAbandonada = m_pConexion && m_pConexion->SeHaIdo()
        && m_servidor.m_sesiones.GetSinOir(m_pSesion->nFamilia) >= VCSesiones::nSegundosCallada;
    if (bAbandonada || m_servidor.EstaParando() || !m_pSesion->bViva || std::any_of(m_prestadas.begin(), m_prestadas.end(), revocada))
        throw VCEjecucionDetenida();
}

// Unless a SinCeder exists, unlocks m_cerrojoVersiones for a moment, so that new versions of other boxes can be deployed.
// The run's own boxes stay as they are, because its session uses them.
void VCEjecucion::Late()
{
    ExigeSeguir();
    Avanza(false);
    if (m_nSinCeder > 0)
        return;
    // This thread must hold the lock for reading exactly here. Waiting writers can take it between
    // the two calls.
    m_servidor.m_cerrojoVersiones.unlock();
    m_servidor.m_cerrojoVersiones.lockForRead();
    // Checks again, because the server may have begun to stop, or the session may have ended,
    // while this thread waited for the lock.
    ExigeSeguir();
}

void VCEjecucion::Avanza(bool bYa)
{
    // Sends when forced, when the percentage has changed or when the client has heard nothing for
    // ten seconds. Going from 40 to 41 is sent at once; staying at 40 is repeated after the
    // interval.
    if (!m_pConexion || !(bYa || m_nPorcentaje != m_nAvisado || m_desdeAviso.hasExpired(nMilisegundosSinAviso)))
        return;
    m_pConexion->Avanza(m_nPorcentaje, m_szAvance);
    m_nAvisado = m_nPorcentaje;
    m_desdeAviso.start();
}

void VCEjecucion::SetPorcentaje(int nPorcentaje)
{
    // Just stores the number; the next heartbeat sends it, so a loop may call this often without
    // flooding the client.
    m_nPorcentaje = nPorcentaje;
    if (m_alAvanzar)
        m_alAvanzar(nPorcentaje);
}

VCFichas::Avance VCEjecucion::GetAvance(QString const &szObjeto)
{
    Empieza();
    // The function keeps the last phase between calls and uses this run, which must outlive it.
    // The initial '\0' makes the first real phase count as new, so its text is sent immediately.
    return [this, szObjeto, cAnterior = '\0'](char cFase, int nPorcentaje) mutable {
        m_nPorcentaje = nPorcentaje;
        if (std::exchange(cAnterior, cFase) != cFase) {
            m_szAvance = QLatin1Char(cFase) + (QLatin1Char(' ') + szObjeto);
            Avanza(true);
        }
        // Late() must not wait for m_cerrojoVersiones, because this thread may have a VCEscritura.
        const SinCeder sinCeder(*this);
        // Still stops an abandoned run and reports the percentage, but returns before it touches
        // the lock.
        VCLatido::Late();
    };
}

unsigned short VCEjecucion::RegeneraIndices(VCTablaServidor const &tabla)
{
    // Every index gets a write of its own, and others get a turn in between. If the second of
    // three has duplicate keys, the first stays rebuilt, the second isn't confirmed and the third
    // isn't reached.
    for (int i = 0; i < tabla.indices.size(); i++, VCAlmacen::CedeTurno()) {
        // Made before the write begins, because GetAvance may start the run and with it the
        // cleanup of broken transactions.
        const VCFichas::Avance avance = GetAvance(GetIndice(tabla.pTabla, i)->GetIdentificador().GetTexto());
        VCEscritura escritura(m_servidor.m_almacen);
        if (m_servidor.m_fichas.RehazClaves(tabla, i, avance) > 0)
            return eClaveRepetida;
        escritura.Confirma();
    }
    return eBien;
}

void VCEjecucion::RegeneraDatos(VCTablaServidor const &tabla)
{
    m_servidor.m_fichas.ReparaContenidos(tabla, GetAvance(QString()));
    m_servidor.m_fichas.ReparaFichas(tabla, GetAvance(QString()));
}

bool VCEjecucion::HayEnEsteHilo() { return pEjecucionDelHilo; }

void VCEjecucion::AnotaMensaje(QString const &szTexto)
{
    VCEjecucion *pEjecucion = pEjecucionDelHilo;
    if (!pEjecucion)
        return;
    // Kept even inside a trigger, because Explica uses the last message as the reason for an
    // error.
    pEjecucion->m_szMensaje = szTexto;
    if (pEjecucion->m_nSinCeder > 0)
        return;
    // Moves a repeated message to the end: A, B, A leaves B, A.
    pEjecucion->m_mensajes.removeOne(szTexto);           // a loop may repeat a message
    pEjecucion->m_mensajes.append(szTexto);
    // Messages arrive one at a time, so removing one is enough: the 21st pushes out the oldest.
    if (pEjecucion->m_mensajes.size() > nMensajesContados)
        pEjecucion->m_mensajes.removeFirst();
}

// Also replaces the text of the last progress message, which may have been about an index.
void VCEjecucion::CuentaMensajes(bool bFirme)
{
    if (m_pConexion && (bFirme || !m_mensajes.isEmpty() || !m_szAvance.isEmpty()))
        m_pConexion->Anuncia(bFirme ? nPorcentajeFirme : m_nPorcentaje, m_mensajes.join(QLatin1String("\n\n")));
}

unsigned short VCEjecucion::Explica(unsigned short nError, bool bFirme)
{
    // Errors that the application's own code can bring about; for these its last message is the
    // explanation. For others an old message would mislead, so the text stays empty.
    const bool bSuyo = nError == eNegadaPorTrigger || nError == eProcesoNoEjecutable || nError == eErrorOperacion || VCResultado(nError).HaDeshecho();
    if (m_pConexion && (bFirme || (bSuyo && !m_szMensaje.isEmpty())))
        m_pConexion->Anuncia(bFirme ? nPorcentajeFirme : m_nPorcentaje, bSuyo ? m_szMensaje : QString());
    return nError;
}

// --- data

bool VCEjecucion::Hereda(qint32 nInstancia, qint32 nHeredada) const
{
    // The list is both the result and the queue of instances still to visit. The test for
    // duplicates ends the loop even if instances inherit from each other: if 1 inherits 2, and 2
    // inherits 1 and 3, it becomes 1, 2, 3. An instance counts as inheriting itself.
    QList<qint32> alcanzadas {nInstancia};
    for (int i = 0; i < alcanzadas.size(); i++) {
        const VCInstanciaServidor instancia = m_pCatalogo->m_instancias.value(alcanzadas.at(i));
        for (quint32 nOtra : instancia.herencias) {
            if (!alcanzadas.contains(qint32(nOtra)))
                alcanzadas.append(qint32(nOtra));
        }
    }
    return alcanzadas.contains(nHeredada);
}

QList<qint32> const &VCEjecucion::GetInstancias()
{
    // Filled on first use and then fixed: sessions that join the family later don't widen the
    // access of the run.
    if (m_instancias.isEmpty()) {
        m_instancias.append(m_pSesion->nInstancia);
        for (VCSesionPtr const &pSesion : m_servidor.m_sesiones.GetFamilia(m_pSesion->nFamilia)) {
            if (pSesion->nInstancia != 0 && !m_instancias.contains(pSesion->nInstancia))
                m_instancias.append(pSesion->nInstancia);
        }
    }
    return m_instancias;
}

VCDatosServidor *VCEjecucion::GetDatosDe(qint32 nInstancia)
{
    if (const auto it = m_datos.find(nInstancia); it != m_datos.end())
        return it->second.get();
    // Asks the server for the catalogue again instead of using m_pCatalogo, which was fetched when
    // the run began.
    const VCInstanciaServidor instancia = m_servidor.GetCatalogo()->m_instancias.value(nInstancia);
    VCMapCaja *pCaja = instancia.nCodigo != 0 && !instancia.bAplicacion ? GetEstibador()->GetCaja(instancia.szCaja) : nullptr;
    // Doesn't check access, which is up to GetDatos. A null result isn't stored, so a later call
    // looks again.
    return pCaja ? (m_datos[nInstancia] = std::make_unique<VCDatosServidor>(*this, instancia, pCaja)).get() : nullptr;
}

VCDatosServidor *VCEjecucion::GetDatosDeCualquiera(QString const &szCaja)
{
    VCInstanciaServidor const *pInstancia = m_pCatalogo->GetInstanciaDeCaja(szCaja);
    return pInstancia ? GetDatosDe(pInstancia->nCodigo) : nullptr;
}

bool VCEjecucion::Alcanza(QString const &szCaja)
{
    VCInstanciaServidor const *pInstancia = m_pCatalogo->GetInstanciaDeCaja(szCaja);
    // Instances already opened count as starting points too, such as the one that PreparaTrigger
    // opens, which may lie outside the family's sessions.
    QList<qint32> raices = GetInstancias();
    for (auto const &datos : m_datos)
        raices.append(datos.first);
    return pInstancia && std::any_of(raices.cbegin(), raices.cend(), [&](qint32 nRaiz) { return Hereda(nRaiz, pInstancia->nCodigo); });
}

// Checks whether the run has access: scripts may get the name of the box from a client.
VCAccesoDatos *VCEjecucion::GetDatos(QString const &szCaja)
{
    // Boxes that the run has already opened need no second check.
    for (auto const &datos : m_datos) {
        if (datos.second->m_instancia.szCaja == szCaja)
            return datos.second.get();
    }
    return Alcanza(szCaja) ? GetDatosDeCualquiera(szCaja) : nullptr;
}

// --- global variables

VCDatosServidor *VCEjecucion::GetDuena(VCIdentificadorRef const &variable, VCIdentificadorPrimario &id)
{
    // The cast relies on the run handing out VCDatosServidor objects, as GetDatos by box name
    // does. It also fills in id.
    return static_cast<VCDatosServidor *>(GetDatos(variable, id));
}

std::optional<VCDato> VCEjecucion::GetVariableGlobal(VCIdentificadorRef const &variable)
{
    VCIdentificadorPrimario id;
    VCDatosServidor *pDuena = GetDuena(variable, id);
    return pDuena ? pDuena->LeeVariable(id, std::nullopt) : std::nullopt;
}

std::optional<VCDato> VCEjecucion::GetVariableGlobal(VCIdentificadorRef const &variable, int nElemento)
{
    VCIdentificadorPrimario id;
    VCDatosServidor *pDuena = GetDuena(variable, id);
    // Negative elements are refused here, before they reach the storage of the array.
    return pDuena && nElemento >= 0 ? pDuena->LeeVariable(id, nElemento) : std::nullopt;
}

void VCEjecucion::SetVariableGlobal(VCIdentificadorRef const &variable, VCDato const &dato)
{
    VCIdentificadorPrimario id;
    if (VCDatosServidor *pDuena = GetDuena(variable, id))
        pDuena->GuardaVariable(id, std::nullopt, dato);
}

bool VCEjecucion::SetVariableGlobal(VCIdentificadorRef const &variable, int nElemento, VCDato const &dato)
{
    VCIdentificadorPrimario id;
    VCDatosServidor *pDuena = GetDuena(variable, id);
    return pDuena && nElemento >= 0 && pDuena->GuardaVariable(id, nElemento, dato);
}

// --- transactions

void VCEjecucion::MarcaLoFirme(std::function<void()> const &marca, std::function<void()> const &desmarca)
{
    // Finaliza receives the mark as m_conCadaFin, so that it can be stored together with the
    // transaction.
    m_conCadaFin = m_conCadaEncargo = marca;
    m_desmarca = desmarca;
    VCIntento::s_pTestigo = this;
}

// This thread may already have a VCEscritura, for example while a formula of an index that is being rebuilt has the effect.
void VCEjecucion::Anota(std::function<void()> const &marca)
{
    // The mark then belongs to the write in progress and is confirmed, or lost, with it.
    if (VCAlmacen::EstaEscribiendo())
        return marca();
    VCEscritura escritura(m_servidor.m_almacen);
    marca();
    escritura.Confirma();
}

void VCEjecucion::AntesDeLoFirme()
{
    if (m_bFirme)
        return;
    if (m_pPorAhora.expired())                           // false: already stored
        Anota(m_conCadaFin);
    // Inside a write the mark isn't confirmed yet, so it would be too early to tell the client
    // that the run is firm.
    if (!VCAlmacen::EstaEscribiendo())
        DejaFirme();
}

// Sets the mark for as long as somebody holds the returned pointer, and removes it afterwards
// unless the run has become firm. Holders share one mark. Returns null if the run is already firm
// and no mark is held.
std::shared_ptr<void> VCEjecucion::MarcaPorAhora()
{
    std::shared_ptr<void> pMarca = m_pPorAhora.lock();
    if (pMarca || m_bFirme)
        return pMarca;
    Anota(m_conCadaFin);
    // The pointer just has to be non-null: the deleter removes the mark and doesn't delete the
    // run, which must outlive the holders.
    pMarca = std::shared_ptr<void>(this, [this](void *) {
        // A deleter of shared_ptr must not throw.
        try {
            if (!m_bFirme)
                Anota(m_desmarca);
        } catch (VCErrorAlmacen const &error) {
            // The mark stays: after a crash the run would count as partly done.
            m_servidor.Avisa(error.m_szTexto);
        }
    });
    // A weak reference, since otherwise the run itself would keep the mark alive.
    m_pPorAhora = pMarca;
    return pMarca;
}

void VCEjecucion::DejaFirme()
{
    m_bFirme = true;
    if (m_pConexion)
        m_pConexion->Anuncia(nPorcentajeFirme);
}

void VCEjecucion::DejaPasos(VCIntento &intento)
{
    // Returns in the first round: the loop merely picks the first lent transaction. Without one,
    // the attempt deals with its steps itself.
    for (VCTransaccionPtr const &pTransaccion : qAsConst(m_prestadas))
        return pTransaccion->Anade(intento.TomaPasos());
    intento.DejaPasos();
}

void VCEjecucion::Presta(VCTransaccionPtr const &pTransaccion)
{
    // An own transaction must not count as lent too, or it would still be found among the lent
    // ones after FinalizarTransaccion has removed it.
    if (!m_propias.contains(pTransaccion->nNumero))
        m_prestadas.insert(pTransaccion->nNumero, pTransaccion);
}

VCResultado VCEjecucion::IniciarTransaccion(QString const &, unsigned int *pnTransaccion)
{
    if (!m_servidor.m_fichas.AcabaRotas(m_pSesion->nFamilia))
        throw VCTransaccionException(eErrorEscritura);
    const VCTransaccionPtr pTransaccion = m_servidor.m_fichas.m_transacciones.Inicia(m_pSesion->nFamilia);
    pTransaccion->bDeRun = true;
    // Held until the transaction is finalized or aborted, or the run ends.
    pTransaccion->uso.lock();
    m_propias.insert(pTransaccion->nNumero, pTransaccion);
    *pnTransaccion = pTransaccion->nNumero;
    return eBien;
}

VCResultado VCEjecucion::FinalizarTransaccion(unsigned int nTransaccion)
{
    // Looks among the run's own transactions alone, so a trigger can't finalize the one it was
    // lent.
    const VCTransaccionPtr pTransaccion = m_propias.value(nTransaccion);
    if (!pTransaccion)
        return eTransaccionDesconocida;
    if (pTransaccion->eFin == VCTransaccion::Abierta) {
        m_nFinTransaccion = m_servidor.m_fichas.Finaliza(pTransaccion, m_conCadaFin);
        // A transaction that changed nothing leaves the run repeatable, so it doesn't make it
        // firm.
        if (m_nFinTransaccion == eBien && (pTransaccion->bConDiario || !m_pPorAhora.expired())) {            // or has moved files
            m_bConfirmada = true;
            DejaFirme();
        }
    } else {
        // It has ended by other means before this call; that is an error just if its work was
        // lost.
        m_nFinTransaccion = pTransaccion->bPerdida ? eTransaccionNoFinalizada : eBien;
    }
    m_propias.remove(nTransaccion);
    pTransaccion->uso.unlock();
    return VCResultado(m_nFinTransaccion);
}

bool VCEjecucion::AbortarTransaccion(unsigned int nTransaccion, bool bConFicheros)
{
    const VCTransaccionPtr pTransaccion = m_propias.value(nTransaccion, m_prestadas.value(nTransaccion));
    const auto suelta = qScopeGuard([&] {                // also if a full disk interrupts the rollback
        // Lent transactions aren't in m_propias, so their lock is left to whoever lent them. An
        // unknown number removes nothing either, which keeps the null pointer from being used.
        if (m_propias.remove(nTransaccion))
            pTransaccion->uso.unlock();
    });
    if (pTransaccion && pTransaccion->eFin == VCTransaccion::Abierta) {
        pTransaccion->bDejaPasos = !bConFicheros;
        m_servidor.m_fichas.Deshace(pTransaccion, VCTransaccion::Deshecha, true);
    }
    return true;
}

std::function<bool()> VCEjecucion::MarcaTransaccion(unsigned int nTransaccion)
{
    const VCTransaccionPtr pTransaccion = m_propias.value(nTransaccion, m_prestadas.value(nTransaccion));
    if (!pTransaccion)
        return nullptr;
    // Notes the current position and returns a function that undoes what came later. If the count
    // was 3 and two more operations made it 5, calling it brings it back to 3. It returns false
    // once the transaction has ended, as there is nothing left to go back to.
    return [this, pTransaccion, nLugar = m_servidor.m_fichas.GetSecuencia(), nOperaciones = pTransaccion->nOperaciones.load()] {
        if (pTransaccion->eFin != VCTransaccion::Abierta)
            return false;
        m_servidor.m_fichas.DeshaceHasta(*pTransaccion, nLugar);
        pTransaccion->nOperaciones = nOperaciones;
        return true;
    };
}

unsigned short VCEjecucion::EnTransaccion(unsigned int nTransaccion, std::function<unsigned short(VCTransaccionPtr const &)> const &haz)
{
    VCFichas &fichas = m_servidor.m_fichas;
    if (nTransaccion == 0) {
        const VCTransaccionPtr pSuelta = fichas.m_transacciones.Inicia(m_pSesion->nFamilia, true);
        const QMutexLocker uso(&pSuelta->uso);
        // Declared after the lock, so it runs before the unlock: the transaction is finished while
        // still in use by this thread. It is also withdrawn from the lent ones, where a trigger
        // may have put it.
        const auto acaba = qScopeGuard([&] {
            m_prestadas.remove(pSuelta->nNumero);
            if (pSuelta->bPropia)
                (void) fichas.Finaliza(pSuelta);         // its writes are already committed or refused
        });
        return haz(pSuelta);
    }
    const VCTransaccionPtr pTransaccion = m_propias.value(nTransaccion, m_prestadas.value(nTransaccion));
    if (!pTransaccion)
        return eTransaccionDeshecha;
    // In a transaction that has already ended nothing more is done, and the caller gets the code
    // of that end.
    const unsigned short nError = pTransaccion->eFin == VCTransaccion::Abierta ? haz(pTransaccion) : pTransaccion->GetCodigo();
    // Looks again, because the operation itself may have ended the transaction.
    if (pTransaccion->eFin != VCTransaccion::Abierta)
        m_nFinTransaccion = pTransaccion->GetCodigo();
    else if (nError == eFichaBloqueada && pTransaccion->bSigueSiOcupada)
        throw VCTransaccionException(nError);            // ends the run, which must not continue without the record
    return nError;
}
