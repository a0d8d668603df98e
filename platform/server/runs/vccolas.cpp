/*
 * Keeps each queue twice, as rows in the database and as entries in memory, and runs the entries
 * on one thread per active queue. Encola() commits the row before Pon() shows the entry to a
 * thread. The thread loops in Atiende(): Toma() picks an entry, Intenta() runs it and turns
 * exceptions into error codes, then Aplaza() leaves it for later or Acaba() removes it from memory
 * and database. Empieza() rebuilds the queues from the rows, using the counter arranques to drop
 * entries that may not run again. Where both mutexes are needed, m_mutexAltas is locked before
 * m_mutex.
 */
#include "vccolas.h"
#include "commands/comandos.h"
#include "correo.h"
#include "processes/vcespera.h"
#include "protocol/mail/vckrtlmail.h"
#include "protocol/users/vuser.h"
#include "vccatalogo.h"
#include "vcejecucion.h"
#include "vcencargo.h"
#include "vcservidor.h"
#include "vcsesionpropia.h"
#include <QDir>
#include <QScopeGuard>
#include <QThread>
#include <algorithm>
#include <deque>

// Ended processes that each queue remembers for GetEstado(). They are held in memory, so a restart
// forgets them.
static constexpr int nAcabadasRecordadas = 50;
// Pause before another attempt. It gets longer each time, up to nMilisegundosEsperaMayor.
static constexpr int nMilisegundosEspera = 2000, nMilisegundosEsperaMayor = 60000;
// Interval at which a thread looks again at an entry that must wait. It also limits how late a
// waiting thread notices that the server stops.
static constexpr int nMilisegundosMirada = 200;
// Must be greater than nMaximoArranques, so that the one comparison in Empieza() finds both kinds
// of entries to drop.
static constexpr int nAMedias = 1000;                    // added to arranques when a part of the work is permanent
// A new row has 0. Each start after a crash raises the first entry of a queue to 1, 2 and then 3,
// and the start after that deletes it instead of running it.
static constexpr int nMaximoArranques = 3;               // after so many starts the entry may be what crashes the server

// One queued process. The queue and its thread share it, and GetEstado() copies tarea from other
// threads, so once the entry is queued, tarea is changed with m_mutex locked.
struct VCColas::Trabajo {
    qint64 nNumero = 0;                      // number in the database
    Autor autor {};
    VCEncargo encargo;
    // While the session is open, the box gets no new version, which could change the layout of the input.
    // For tasks it is only opened when they run.
    std::shared_ptr<VCSesionPropia> pSesion;
    VTareaDinamica tarea;                    // state, as clients get it
    std::atomic<bool> bConfirmado {false};   // a part of its work is permanent: can't run again
    bool bAMedias = false;                   // true: szMotivo lists its permanent effects
    int nAplazado = 0;                       // times that it was postponed
    // A default timer has already expired, so a new entry needn't wait.
    QDeadlineTimer espera;                   // time until it runs again
    QString szMotivo;                        // last message of the process, or what bAMedias says
};

// Held by pointer in m_colas because its thread keeps a reference to it, which must stay valid
// while other queues are added or deleted.
struct VCColas::Cola {
    std::deque<TrabajoPtr> trabajos;         // the first one is running or will run next
    QList<VTareaDinamica> acabadas;
    // Atomic because the running process writes it without m_mutex.
    std::atomic<int> nPorcentaje {0};
    bool bAtendida = false;                  // true: has a thread
};

VCColas::VCColas(VCServidor &servidor)
    : m_servidor(servidor)
{
    // A queue occupies its thread until it has no more work, so with a lower limit one family
    // could have to wait for the processes of another.
    m_hilos.setMaxThreadCount(std::numeric_limits<int>::max());
}

// Defined here because the destruction of m_colas needs the complete type Cola.
VCColas::~VCColas() = default;

// --- the server's start and stop

void VCColas::Empieza()
{
    VCAlmacen &almacen = m_servidor.m_almacen;
    QList<TrabajoPtr> trabajos;
    std::vector<std::pair<TrabajoPtr, bool>> perdidos;
    // Covers the deletions, the raised counters and the reading of the rows, so that they take
    // effect together.
    VCEscritura escritura(almacen);
    for (VCConsulta fila(almacen, QStringLiteral("DELETE FROM encargos WHERE arranques >= ? RETURNING proceso, usuario, arranques"),
                         {nMaximoArranques}); fila.next();) {
        // For example, 1001 means that a part of the work was permanent when the server ended, and
        // 3 that the entry was started too often.
        const bool bAMedias = fila.value(2).toInt() >= nAMedias;
        m_servidor.Avisa(QStringLiteral("Process %1 is dropped: the server has %2 while it ran")
                             .arg(fila.value(0).toString(), bAMedias ? QStringLiteral("ended") : QStringLiteral("died too often")));
        const TrabajoPtr pTrabajo = std::make_shared<Trabajo>();
        // Fills in what Avisa() needs. nTarea stays 0, so the message isn't compared with the last
        // one of a task.
        pTrabajo->autor.nUsuario = fila.value(1).toUInt();
        pTrabajo->tarea.m_szTexto = fila.value(0).toString();
        pTrabajo->tarea.m_nError = eTransaccionNoFinalizada;
        perdidos.emplace_back(pTrabajo, bAMedias);
    }
    // Counts the start for the lowest number of each queue, because the entries behind it haven't
    // begun. With 5 and 7 in one queue and 6 in another, 5 and 6 are raised. Para() resets the
    // count after an orderly stop.
    almacen.Haz(QStringLiteral("UPDATE encargos SET arranques = arranques + 1 WHERE numero IN (SELECT min(numero) FROM encargos GROUP BY cola)"), {});
    for (VCConsulta fila(almacen, QStringLiteral("SELECT numero, cola, sesion, usuario, instancia, tarea, proceso, origen, entrada, variables, propio"
                                                 " FROM encargos ORDER BY numero"), {}); fila.next();) {
        const TrabajoPtr pTrabajo = std::make_shared<Trabajo>();
        pTrabajo->nNumero = fila.value(0).toLongLong();
        // Follows the order of the fields in Autor, not that of the columns: the last field,
        // propio, is column 10.
        pTrabajo->autor = {fila.value(1).toUInt(), fila.value(2).toUInt(), fila.value(3).toUInt(), fila.value(4).toInt(),
                           fila.value(5).toInt(), fila.value(10).toBool()};
        pTrabajo->encargo = {fila.value(6).toString(), EMIOrigenDeDatos(fila.value(7).toInt()), fila.value(8).toByteArray(),
                             fila.value(9).toByteArray()};
        trabajos.append(pTrabajo);
    }
    // The messages below follow the commit, so nobody is told of a deletion that didn't happen.
    escritura.Confirma();
    for (auto const &[pTrabajo, bAMedias] : perdidos)
        Avisa(*pTrabajo, pTrabajo->tarea.GetAvisoDeFallo(bAMedias));
    // AbreSesion() uses m_sesiones, which this mutex guards. Pon() starts threads at once, so the
    // first processes may already run while later entries are still being added.
    QMutexLocker turno(&m_mutexAltas);
    for (TrabajoPtr const &pTrabajo : qAsConst(trabajos)) {
        AbreSesion(*pTrabajo);
        Pon(pTrabajo);
    }
}

// The server must already report that it is stopping, because Toma() then ends the threads.
// Otherwise they would first work through their queues. On false the threads still run, and
// neither the queues nor the counters have been touched.
bool VCColas::Para(QDeadlineTimer plazo)
{
    // A deadline without end gives -1, which makes the pool wait without limit.
    if (!m_hilos.waitForDone(int(plazo.remainingTime())))
        return false;
    // No thread refers to a queue any more. This also releases the sessions that the entries hold.
    m_colas.clear();
    VCEscritura escritura(m_servidor.m_almacen, false);
    // Counters from 1000 up must stay, because the next start recognizes by them the entries that
    // can't run again.
    m_servidor.m_almacen.Haz(QStringLiteral("UPDATE encargos SET arranques = 0 WHERE arranques < ?"), {nAMedias});
    escritura.Confirma();
    return true;
}

// --- entries

// Opens the entry's session. The entries of a family share one session for each instance. Tasks open theirs when they run.
void VCColas::AbreSesion(Trabajo &trabajo)
{
    Autor const &autor = trabajo.autor;
    if (autor.nCola == nColaTareas)
        return;
    // The map holds weak pointers, so a session lasts as long as an entry uses it, and a later
    // entry opens a new one. The caller must have locked m_mutexAltas.
    std::weak_ptr<VCSesionPropia> &pCompartida = m_sesiones[{autor.nCola, autor.nInstancia}];
    trabajo.pSesion = pCompartida.lock();
    if (!trabajo.pSesion)
        pCompartida = trabajo.pSesion = std::make_shared<VCSesionPropia>(m_servidor, autor.nUsuario, autor.nCola, autor.nInstancia);
}

// Writes the row, lets conEl add its own changes, commits and only then queues the entry in
// memory. An exception before the commit therefore leaves no entry that a thread could run.
void VCColas::Encola(Autor const &autor, VCEncargo const &encargo, std::function<void()> const &conEl)
{
    const TrabajoPtr pTrabajo = std::make_shared<Trabajo>();
    pTrabajo->autor = autor;
    pTrabajo->encargo = encargo;
    QMutexLocker turno(&m_mutexAltas);
    AbreSesion(*pTrabajo);
    VCEscritura escritura(m_servidor.m_almacen);
    pTrabajo->nNumero = m_servidor.m_almacen.SiguienteNumero("encargo");
    // The statement names no columns, so the values must keep the table's order, which differs
    // from that of the SELECT in Empieza(). The literal 0 is arranques.
    m_servidor.m_almacen.Haz(QStringLiteral("INSERT INTO encargos VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?, 0, ?)"),
                             {pTrabajo->nNumero, autor.nCola, autor.nSesion, autor.nUsuario, autor.nInstancia, encargo.szProceso,
                              int(encargo.eOrigen), encargo.entrada, encargo.variables, autor.nTarea, autor.bDeLaAplicacion});
    // Runs with m_mutexAltas locked, so conEl must not call Encola() or OlvidaAcabadas(), which
    // would wait for it forever.
    if (conEl)
        conEl();
    escritura.Confirma();
    Pon(pTrabajo);
}

void VCColas::Pon(TrabajoPtr const &pTrabajo)
{
    VCIdentificadorRef proceso;
    proceso.Componer(m_servidor.GetCatalogo()->m_instancias.value(pTrabajo->autor.nInstancia).szCaja,
                     VCIdentificadorPrimario(pTrabajo->encargo.szProceso));
    // Still without m_mutex, as no other thread knows the entry yet.
    pTrabajo->tarea.m_szTexto = pTrabajo->encargo.szProceso;
    pTrabajo->tarea.m_proceso = VCIdentificadorTotal(EMITipoMapObjeto::Proceso, proceso);
    QMutexLocker cierre(&m_mutex);
    std::unique_ptr<Cola> &pCola = m_colas[pTrabajo->autor.nCola];
    if (!pCola)
        pCola = std::make_unique<Cola>();
    pCola->trabajos.push_back(pTrabajo);
    // Starts a thread only if the queue has none. Toma() clears bAtendida under the same mutex, so
    // either the old thread still sees the new entry or a new thread is started: no entry is left
    // behind.
    if (!std::exchange(pCola->bAtendida, true))
        m_hilos.start([this, &cola = *pCola] { Atiende(cola); });
}

// The caller must have a VCEscritura.
void VCColas::Borra(Trabajo const &trabajo)
{
    m_servidor.m_almacen.Haz(QStringLiteral("DELETE FROM encargos WHERE numero = ?"), {trabajo.nNumero});
}

// --- a queue's thread

void VCColas::Atiende(Cola &cola)
{
    // Toma() leaves the entry at the front of the queue, so after a postponement the same one
    // comes up again until Acaba() removes it.
    while (const TrabajoPtr pTrabajo = Toma(cola)) {
        if (!pTrabajo->espera.hasExpired()) {
            // Sleeps in short steps rather than for the whole pause, because each new Toma()
            // checks for a stop and, among tasks, for another entry that is due.
            QThread::msleep(nMilisegundosMirada);
            continue;
        }
        const unsigned short nError = Intenta(cola, *pTrabajo);
        // True: the entry stays in the database, for a later attempt or for the next start.
        const bool bSigue = nError != eBien && ((m_servidor.EstaParando() && !pTrabajo->bAMedias) || Aplaza(*pTrabajo, nError));
        if (!bSigue)
            Acaba(cola, *pTrabajo, nError);
    }
    VCAlmacen::CierraHilo();
}

// Postpones the entry. False: running it again wouldn't help or isn't allowed.
bool VCColas::Aplaza(Trabajo &trabajo, unsigned short nError)
{
    const VCResultado fin(nError);
    if (!VCEspera::Pasara(fin) || trabajo.bConfirmado)
        return false;
    // Ejecuta() opens a new session for the next attempt. Entries of families keep theirs.
    if (trabajo.autor.nTarea != 0)
        trabajo.pSesion.reset();                         // so that new versions needn't wait for it
    // The first pause is 2000 * (1 + 0) = 2000 ms, the second 4000 and the thirtieth 60000. From
    // then on the limit holds.
    trabajo.espera.setRemainingTime(qMin(nMilisegundosEspera * (1 + trabajo.nAplazado), nMilisegundosEsperaMayor));
    QMutexLocker cierre(&m_mutex);
    // Without a start time GetEstado() lists the entry as waiting again.
    trabajo.tarea.m_dtInicio = QDateTime();
    // Avisa() writes to the database, which must not happen with m_mutex locked.
    cierre.unlock();
    // Compares the count before it is raised, so that the user hears of the first postponement and
    // not of the following ones.
    if (trabajo.nAplazado++ == 0)
        Avisa(trabajo, VTareaDinamica::GetAvisoDeEspera(fin));
    return true;
}

void VCColas::Avisa(Trabajo const &trabajo, QString const &szTexto)
{
    // Stores the new text and compares it with the one it replaces. Entries that aren't tasks skip
    // this and send each message.
    if (trabajo.autor.nTarea != 0 && std::exchange(m_avisos[trabajo.autor.nTarea], szTexto) == szTexto)
        return;
    VCUsuariosEntry const *pUsuario = m_servidor.GetCatalogo()->GetUsuario(trabajo.autor.nUsuario);
    if (!pUsuario)
        return;
    VCKrtlMail mail;
    mail.m_destinatario.m_szUsuario = pUsuario->m_szNombre;
    mail.m_nTipo = VCKrtlMail::eAtencion;
    mail.m_szAsunto = trabajo.tarea.m_szTexto;
    mail.m_szTexto = szTexto;
    // A message that can't be stored is logged and lost, because the exception must not end the
    // queue's thread.
    try {
        ReparteCorreo(m_servidor, trabajo.autor.nUsuario, {mail});
    } catch (VCErrorAlmacen const &error) {
        m_servidor.Avisa(error.m_szTexto);
    }
}

// Returns the entry to run next, which may still have to wait. Null: the thread must end, and must not use cola any more.
VCColas::TrabajoPtr VCColas::Toma(Cola &cola)
{
    QMutexLocker cierre(&m_mutex);
    // Decided under m_mutex together with the look at the queue. Once this is false and the mutex
    // is unlocked, OlvidaAcabadas() may delete the queue.
    cola.bAtendida = !cola.trabajos.empty() && !m_servidor.EstaParando();
    if (!cola.bAtendida)
        return nullptr;
    cola.nPorcentaje = 0;
    auto &trabajos = cola.trabajos;
    // Tasks may overtake each other: the first one that is due moves to the front, and the others
    // keep their order. If A and B wait and C is due, A, B, C becomes C, A, B. In a family's queue
    // a waiting entry holds up those behind it.
    if (trabajos.front()->autor.nCola == nColaTareas) {
        const auto debido = std::find_if(trabajos.begin(), trabajos.end(), [](TrabajoPtr const &p) { return p->espera.hasExpired(); });
        if (debido != trabajos.end())
            std::rotate(trabajos.begin(), debido, debido + 1);
    }
    // Only an entry that will run now gets a start time, by which GetEstado() tells it from
    // waiting ones.
    if (trabajos.front()->espera.hasExpired())
        trabajos.front()->tarea.m_dtInicio = QDateTime::currentDateTimeUtc();
    return trabajos.front();
}

unsigned short VCColas::Intenta(Cola &cola, Trabajo &trabajo)
{
    try {
        // Instance 0 stands for a copy of the database, which needs neither a session nor a
        // process.
        return trabajo.autor.nInstancia != 0 ? Ejecuta(cola, trabajo) : CopiaDatos(trabajo.autor.nTarea);
    } catch (VCEjecucionDetenida const &) {
        return trabajo.bAMedias ? eTransaccionNoFinalizada : eTransaccionDeshecha;
    } catch (VCErrorAlmacen const &error) {
        m_servidor.Avisa(error.m_szTexto);
        // A disk error of a process gets its own code, by which Aplaza() can decide about another
        // attempt. Other storage errors continue to the general code at the end.
        if (error.m_bDisco && trabajo.autor.nInstancia != 0)
            return eErrorEscritura;
    } catch (...) {                          // no process may end the server
    }
    // Reached from the handlers that don't return a code themselves.
    return trabajo.autor.nInstancia != 0 ? eErrorOperacion : eCopiaNoHecha;
}

// Checks again what was valid when the entry was queued, since it may have waited for long or come
// from before a restart. Then it prepares and runs the process under the session's access.
// Exceptions pass through to Intenta(), after the guard has recorded what is permanent.
unsigned short VCColas::Ejecuta(Cola &cola, Trabajo &trabajo)
{
    m_servidor.AtiendeVerbos();
    // Holding the catalogue keeps pUsuario valid even if the server replaces its catalogue during
    // the run.
    const std::shared_ptr<VCCatalogo const> pCatalogo = m_servidor.GetCatalogo();
    const VCInstanciaServidor instancia = pCatalogo->m_instancias.value(trabajo.autor.nInstancia);
    auto const *pUsuario = dynamic_cast<VUser const *>(pCatalogo->GetUsuario(trabajo.autor.nUsuario));
    if (instancia.nCodigo == 0)
        return eInstanciaDesconocida;
    if (!pUsuario || pUsuario->TieneFlag(VUser::eDesactivado) || (trabajo.pSesion && !trabajo.pSesion->m_pSesion->bViva))
        return eNoAutorizado;
    if (trabajo.autor.nTarea != 0 && !pCatalogo->PuedeInstancia(trabajo.autor.nUsuario, instancia))
        return eNoAutorizado;                // the user has lost this right since
    // Tasks come here without a session, on the first attempt as well as after Aplaza() has
    // released it.
    if (!trabajo.pSesion && !(trabajo.pSesion = VCSesionPropia::Abre(m_servidor, trabajo.autor.nUsuario, instancia)))
        return eCajaDesconocida;
    // Held until the method ends. As it is declared before the run, it is released after the run
    // has been destroyed.
    const QReadLocker versiones(&m_servidor.m_cerrojoVersiones);
    VCEjecucion ejecucion(m_servidor, trabajo.pSesion->m_pSesion, trabajo.pSesion->m_clave, nullptr);
    // The remainder removes an earlier mark, so repeated calls don't add up: with nAMedias, 1
    // becomes 1 % 1000 + 1000 = 1001, and 1001 stays 1001. With 0 it becomes 1 again, and the
    // number of starts is kept.
    const auto marca = [&](int nMarca) {
        m_servidor.m_almacen.Haz(QStringLiteral("UPDATE encargos SET arranques = arranques % ? + ? WHERE numero = ?"), {nAMedias, nMarca, trabajo.nNumero});
    };
    ejecucion.MarcaLoFirme([&] { marca(nAMedias); }, [&] { marca(0); });
    ejecucion.m_alAvanzar = [&cola](int nPorcentaje) { cola.nPorcentaje = nPorcentaje; };
    // Declared after the run and before the guard, so the guard can still read the processor,
    // which in turn is destroyed before its run.
    VCProcesadorDestroyer pProcesador;
    const unsigned short nError = trabajo.encargo.Prepara(ejecucion, pProcesador);
    if (trabajo.autor.nTarea != 0 || trabajo.autor.bDeLaAplicacion)
        ejecucion.m_pPedido = nullptr;                   // an administrator or the application requests it, not a client
    const auto anotaLoFirme = qScopeGuard([&] {          // also after exceptions, such as a full disk
        // Once true, it stays true over later attempts, whereas bAMedias is determined anew by
        // each one.
        trabajo.bConfirmado = trabajo.bConfirmado || ejecucion.m_bConfirmada || (nError == eBien && pProcesador->DejaAlgoFirme());
        trabajo.bAMedias = ejecucion.m_bFirme && !pProcesador->m_firme.isEmpty();
        if (trabajo.bAMedias)
            trabajo.szMotivo = VCProcesador::tr("No se deshace lo que ya estaba hecho:") + '\n' + pProcesador->m_firme.join('\n');
    });
    const unsigned short nFin = nError != eBien ? nError : VCEncargo::Ejecuta(ejecucion, *pProcesador);
    // The guard runs after this, so a list of permanent effects replaces the message.
    trabajo.szMotivo = ejecucion.GetMensaje();
    return nFin;
}

// Copies the whole database: the records of all instances, their boxes and the users.
unsigned short VCColas::CopiaDatos(qint32 nTarea)
{
    const QDir carpeta(m_servidor.m_almacen.GetSenda(QStringLiteral("copies")));
    // Creates the folder if needed; an existing one is no error.
    carpeta.mkpath(QStringLiteral("."));
    const QString szHora = QDateTime::currentDateTimeUtc().toString(QStringLiteral("yyyyMMdd-hhmmss"));
    const QString szCopia = carpeta.filePath(QStringLiteral("task%1-%2.db").arg(nTarea).arg(szHora));
    m_servidor.m_almacen.Copia(szCopia);
    // The hyphen in the pattern keeps tasks apart: that of task 7 doesn't match the copies of task
    // 70. A text returned here is logged, but the task still succeeds, because the new copy
    // exists.
    const QString szAviso = m_servidor.m_almacen.QuitaCopiasViejas(QStringLiteral("copies/task%1-*.db").arg(nTarea), szCopia);
    if (!szAviso.isEmpty())
        m_servidor.Avisa(szAviso);
    return eBien;
}

// Records the result, informs the user, takes the entry out of memory and at last deletes its row.
// A session that was waiting for its last process is ended after that deletion is committed.
void VCColas::Acaba(Cola &cola, Trabajo &trabajo, unsigned short nError)
{
    if (nError != eBien) {
        m_servidor.Avisa(QStringLiteral("%1 has ended in the background with error %2, %3")
                             .arg(trabajo.autor.nTarea ? QStringLiteral("Task %1").arg(trabajo.autor.nTarea) : trabajo.encargo.szProceso,
                                  QString::number(nError), VCKrtlBlockingSocket::GetMensajeError(nError)));
    }
    QMutexLocker cierre(&m_mutex);
    trabajo.tarea.m_dtFin = QDateTime::currentDateTimeUtc();
    trabajo.tarea.m_nError = qint16(nError);
    if (nError != eBien || !trabajo.szMotivo.isEmpty()) {
        // Avisa() needs the database. Meanwhile others can add entries at the end, but this one
        // stays at the front, because only this thread removes or reorders them.
        cierre.unlock();
        // The failure notice precedes the process's message, with a blank line between them.
        // Trimming removes that gap if there is no message.
        QStringList partes {trabajo.szMotivo};
        if (nError != eBien)
            partes.prepend(trabajo.tarea.GetAvisoDeFallo(trabajo.bConfirmado));
        Avisa(trabajo, partes.join(QLatin1String("\n\n")).trimmed());
        cierre.relock();
    } else if (trabajo.autor.nTarea != 0) {
        // After a success without a message the last text is forgotten, so that the same failure
        // is reported again if it returns.
        m_avisos.remove(trabajo.autor.nTarea);
    }
    cola.trabajos.pop_front();
    // The new one plus at most 49 older ones make 50.
    cola.acabadas = QList<VTareaDinamica> {trabajo.tarea} + cola.acabadas.mid(0, nAcabadasRecordadas - 1);
    const quint32 nSesion = trabajo.autor.nSesion;
    // The entry has already left the queue and doesn't count. Test and removal share one lock with
    // TerminaDespues(), so a session can't be registered between them and then be missed.
    const bool bUltimo = m_salientes.contains(nSesion) && !Hay([nSesion](Autor const &autor) { return autor.nSesion == nSesion; });
    const VCSesionPtr pSaliente = bUltimo ? m_salientes.take(nSesion) : nullptr;
    cierre.unlock();
    try {
        VCEscritura escritura(m_servidor.m_almacen, trabajo.bConfirmado);    // otherwise a power cut could restore the entry
        Borra(trabajo);
        escritura.Confirma();
        if (pSaliente)
            m_servidor.TerminaSesion(pSaliente);
    } catch (VCErrorAlmacen const &error) {
        m_servidor.Avisa(error.m_szTexto);
    }
}

// --- state

// m_mutex must be locked.
bool VCColas::Hay(std::function<bool(Autor const &)> const &cumple) const
{
    // Sees waiting and running entries. Ended ones are in acabadas and don't count.
    return std::any_of(m_colas.begin(), m_colas.end(), [&cumple](auto const &cola) {
        auto const &trabajos = cola.second->trabajos;
        return std::any_of(trabajos.begin(), trabajos.end(), [&cumple](TrabajoPtr const &pTrabajo) { return cumple(pTrabajo->autor); });
    });
}

bool VCColas::TieneTarea(qint32 nTarea) const
{
    QMutexLocker cierre(&m_mutex);
    return Hay([nTarea](Autor const &autor) { return autor.nTarea == nTarea; });
}

bool VCColas::TerminaDespues(VCSesionPtr const &pSesion)
{
    QMutexLocker cierre(&m_mutex);
    // Checks and registers under one lock, so that the last process can't end in between and leave
    // the session waiting for it.
    if (!Hay([&pSesion](Autor const &autor) { return autor.nSesion == pSesion->nNumero; }))
        return false;
    m_salientes.insert(pSesion->nNumero, pSesion);
    return true;
}

VCColas::Estado VCColas::GetEstado(quint32 nCola) const
{
    Estado estado;
    QMutexLocker cierre(&m_mutex);
    const auto it = m_colas.find(nCola);
    if (it == m_colas.end())
        return estado;
    // The start time decides: Toma() sets it when an entry will run, and Aplaza() clears it.
    for (TrabajoPtr const &pTrabajo : it->second->trabajos)
        (pTrabajo->tarea.m_dtInicio.isValid() ? estado.empezadas : estado.enEspera).append(pTrabajo->tarea);
    // With nothing running, the number could be left from the previous process, hence 0.
    estado.nPorcentaje = estado.empezadas.isEmpty() ? 0 : it->second->nPorcentaje.load();
    estado.empezadas += it->second->acabadas;
    return estado;
}

void VCColas::OlvidaAcabadas()
{
    // Needed for m_sesiones, and locked first as in Encola(), since the opposite order could block
    // both threads.
    QMutexLocker turno(&m_mutexAltas);
    for (auto it = m_sesiones.begin(); it != m_sesiones.end();)
        it = it->second.expired() ? m_sesiones.erase(it) : std::next(it);
    QMutexLocker cierre(&m_mutex);
    for (auto it = m_colas.begin(); it != m_colas.end();) {
        // A queue with a thread must stay, because the thread holds a reference to it. One whose
        // family still has sessions stays too, so that clients can see its ended processes.
        const bool bAcabada = !it->second->bAtendida && it->second->trabajos.empty() && m_servidor.m_sesiones.GetFamilia(it->first).isEmpty();
        it = bAcabada ? m_colas.erase(it) : std::next(it);
    }
}
