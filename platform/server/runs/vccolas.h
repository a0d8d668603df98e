#pragma once
#include "protocol/tasks/vtareadinamica.h"
#include "vcsesiones.h"
#include <QThreadPool>
#include <functional>
#include <map>

class VCServidor;
class VCSesionPropia;
struct VCEncargo;

// Runs processes on the server in the background. Each family of sessions has a queue, and all scheduled tasks share one. A
// queue runs its processes one after the other, on a thread that exists while there is work.
//
// The queues are stored in the database. A process that the end of the server has interrupted is rolled back, and runs
// again at the next start, but after crashes only three times. After a locked record or a full disk a process runs again
// later. Meanwhile the other processes of its queue wait, except those of scheduled tasks. No process runs again once a
// part of its work is permanent. The user who has started it gets a message if it must wait, fails, stays incomplete or has
// shown a message.
class VCColas
{
public:
    static constexpr quint32 nColaTareas = 0;

    struct Autor {
        quint32 nCola;                       // number of the family, or nColaTareas
        quint32 nSesion;                     // session that has queued the process, or 0
        quint32 nUsuario;
        qint32 nInstancia;                   // 0: a task that copies the database
        qint32 nTarea;                       // 0: not a task
        // True: not queued by a client, but by a process that the application itself runs on the server.
        bool bDeLaAplicacion = false;
    };
    struct Estado {
        int nPorcentaje = 0;                 // progress of the running process
        QList<VTareaDinamica> enEspera;
        QList<VTareaDinamica> empezadas;     // the running one, then ended ones, latest first
    };

    explicit VCColas(VCServidor &servidor);
    ~VCColas();

    void Empieza();                          // continues the stored queues
    bool Para(QDeadlineTimer plazo);         // call when the server stops; false: a process doesn't end

    // conEl writes what must be committed together with the entry. Throws VCErrorAlmacen.
    void Encola(Autor const &autor, VCEncargo const &encargo, std::function<void()> const &conEl = {});
    Estado GetEstado(quint32 nCola) const;
    bool TieneTarea(qint32 nTarea) const;
    // If the session has waiting or running processes, ends it after the last one. False: there are none.
    bool TerminaDespues(VCSesionPtr const &pSesion);
    void OlvidaAcabadas();                   // deletes queues of families that have ended

private:
    struct Trabajo;
    struct Cola;
    using TrabajoPtr = std::shared_ptr<Trabajo>;

    void AbreSesion(Trabajo &trabajo);
    void Pon(TrabajoPtr const &pTrabajo);
    void Atiende(Cola &cola);
    TrabajoPtr Toma(Cola &cola);
    unsigned short Intenta(Cola &cola, Trabajo &trabajo);
    unsigned short Ejecuta(Cola &cola, Trabajo &trabajo);
    unsigned short CopiaDatos(qint32 nTarea);
    bool Aplaza(Trabajo &trabajo, unsigned short nError);
    // Sends a message to the user who has started the process. A task doesn't repeat its last message.
    void Avisa(Trabajo const &trabajo, QString const &szTexto);
    void Acaba(Cola &cola, Trabajo &trabajo, unsigned short nError);
    void Borra(Trabajo const &trabajo);
    bool Hay(std::function<bool(Autor const &)> const &cumple) const;

    VCServidor &m_servidor;
    QMutex m_mutexAltas;                     // one Encola() at a time, so that database and queues have the same order
    // By family and instance. Guarded by m_mutexAltas.
    std::map<QPair<quint32, qint32>, std::weak_ptr<VCSesionPropia>> m_sesiones;
    mutable QMutex m_mutex;                  // guards m_colas and m_salientes; unlocked during SQL
    std::map<quint32, std::unique_ptr<Cola>> m_colas;
    QHash<quint32, VCSesionPtr> m_salientes; // by number: sessions to end after their last process
    QHash<qint32, QString> m_avisos;         // last message of each task; only used by their thread
    QThreadPool m_hilos;
};
