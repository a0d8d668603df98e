#pragma once
#include "protocol/tasks/vtarea.h"
#include <QDeadlineTimer>
#include <QMap>
#include <QMutex>
#include <QWaitCondition>
#include <memory>

class QThread;
class VCServidor;

// The scheduled tasks. A task with a process runs it, in the instance of the process's box and as the administrator who has
// saved the task last. A task without a process copies the database into the folder "copies". A task counts its runs.
//
// If a task was due while the server was down, it runs once at the next start. A task that is
// still waiting or running isn't started again.
class VCTareas
{
public:
    explicit VCTareas(VCServidor &servidor);
    ~VCTareas();

    void Empieza();
    bool Para(QDeadlineTimer plazo);         // call when the server stops

    // For any thread. The functions return an ECodigo. Those that write may throw VCErrorAlmacen.
    unsigned short Agrega(VTarea &tarea, quint32 nUsuario);          // sets the task's number
    unsigned short Modifica(VTarea const &tarea, quint32 nUsuario);
    unsigned short Borra(qint32 nID);
    unsigned short Lee(qint32 nID, VTarea &tarea);

private:
    struct Programada {
        VTarea tarea;
        quint32 nUsuario = 0;
        QDateTime dtHecha {};                // scheduled time of the last start
    };

    unsigned short Comprueba(VTarea const &tarea) const;
    qint32 GetInstancia(VTarea const &tarea) const;
    void Guarda(Programada const &programada);
    void Vigila();
    void BuscaSuDia(Programada &programada);
    void Lanza(Programada &programada);

    VCServidor &m_servidor;
    QMutex m_mutex;                          // guards the tasks
    QWaitCondition m_cambiadas;
    QMap<qint32, Programada> m_tareas;
    std::unique_ptr<QThread> m_pHilo;
};
