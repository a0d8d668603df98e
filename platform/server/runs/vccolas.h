#pragma once
#include "protocol/tasks/vtareadinamica.h"
#include "vcsesiones.h"
#include <QThreadPool>
#include <functional>
#include <map>

class VCServidor;
class VCSesionPropia;
struct VCEncargo;

// What the server runs while nobody waits: one queue for each family, and one for the tasks. Each runs its processes one at a
// time and in order, on a thread that it has while it has work.
//
// They outlast the server. One that is interrupted is undone, and runs again at the next start; one that meets a record in use or a
// full disk runs again later, in its place, while tasks let the others pass. But nothing runs again once part of it stands.
// Whoever asked for it is told when it has to wait, and when it fails or stays half done.
class VCColas
{
public:
    static constexpr quint32 nColaTareas = 0;

    struct Autor {
        quint32 nCola;                       // the family
        quint32 nSesion;                     // that has asked for it, or 0
        quint32 nUsuario;
        qint32 nInstancia;                   // 0 for a task that copies the data
        qint32 nTarea;                       // or 0
        bool bDeLaAplicacion = false;        // a process that the application wants here has asked for it, no client
    };
    struct Estado {
        int nPorcentaje = 0;                 // of the one that runs
        QList<VTareaDinamica> enEspera;
        QList<VTareaDinamica> empezadas;     // the one that runs, then those that have ended, the latest first
    };

    explicit VCColas(VCServidor &servidor);
    ~VCColas();

    void Empieza();                          // goes on with what was left
    bool Para(QDeadlineTimer plazo);         // once the server is stopping; false when a process doesn't end

    // conEl writes what must hold exactly when the entry does. Throws VCErrorAlmacen.
    void Encola(Autor const &autor, VCEncargo const &encargo, std::function<void()> const &conEl = {});
    Estado GetEstado(quint32 nCola) const;
    bool TieneTarea(qint32 nTarea) const;
    // False when nothing of that session is waiting or running; else it is ended after the last.
    bool TerminaDespues(VCSesionPtr const &pSesion);
    void OlvidaAcabadas();                   // what is remembered of families that have ended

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
    void Avisa(Trabajo const &trabajo, QString const &szTexto);          // whoever asked for it
    void Acaba(Cola &cola, Trabajo &trabajo, unsigned short nError);
    void Borra(Trabajo const &trabajo);
    bool Hay(std::function<bool(Autor const &)> const &cumple) const;

    VCServidor &m_servidor;
    QMutex m_mutexAltas;                     // entries take turns: their order in the database is that in their queue
    std::map<QPair<quint32, qint32>, std::weak_ptr<VCSesionPropia>> m_sesiones;          // under it; by family and instance
    mutable QMutex m_mutex;                  // guards the queues and the next member; never held during SQL
    std::map<quint32, std::unique_ptr<Cola>> m_colas;
    QHash<quint32, VCSesionPtr> m_salientes; // sessions that have logged out, by number
    QHash<qint32, QString> m_avisos;         // the last of each task, which isn't told twice; the tasks' thread's
    QThreadPool m_hilos;
};
