#pragma once
#include "protocol/tasks/vtarea.h"
#include <QDeadlineTimer>
#include <QMap>
#include <QMutex>
#include <QWaitCondition>
#include <memory>

class QThread;
class VCServidor;

// The scheduled tasks. One whose object is a process runs it, in the instance of its box and as the administrator who wrote
// the task last; one without an object copies the data into the folder "copies". Its counter counts its runs.
//
// What fell due while the server was down runs once when it starts. A task that is still running is not started again.
class VCTareas
{
public:
    explicit VCTareas(VCServidor &servidor);
    ~VCTareas();

    void Empieza();
    bool Para(QDeadlineTimer plazo);         // once the server is stopping

    // Any thread. Each answers a code; those that write may throw VCErrorAlmacen.
    unsigned short Agrega(VTarea &tarea, quint32 nUsuario);          // gives it its number
    unsigned short Modifica(VTarea const &tarea, quint32 nUsuario);
    unsigned short Borra(qint32 nID);
    unsigned short Lee(qint32 nID, VTarea &tarea);

private:
    struct Programada {
        VTarea tarea;
        quint32 nUsuario = 0;
        QDateTime dtHecha {};                // the moment that ran last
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
