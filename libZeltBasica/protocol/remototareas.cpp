/*
 * Adds, deletes, changes and fetches single tasks on a server. Each function builds a
 * VCLlamadaRemota from its constant row and returns the result of EjecutaConCodigo. Whole tasks
 * pass through the lambdas, the first of which fills the request and the second reads the reply,
 * while a task's key goes as a parameter.
 */
#include "remototareas.h"
#include "model/vcgestormensajes.h"
#include "protocol/codigos.h"
#include "protocol/llamadaremota.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "protocol/tasks/vtarea.h"
#include <QObject>

using Socket = VCKrtlBlockingSocket;

static const VCFilaLlamada filaAdd {"RemotoAdminAddTarea", 'A', 58, eFormaAdmin};
static const VCFilaLlamada filaGet {"RemotoAdminGetTarea", 'A', 59, eFormaAdmin};
// The flags are spelled out here because RemotoAdminDelTarea itself reports the server's codes.
static const VCFilaLlamada filaDel {"RemotoAdminDelTarea", 'A', 60, eLlamadaAvisaConexion | eLlamadaAvisaSocket};
static const VCFilaLlamada filaMod {"RemotoAdminModTarea", 'A', 61, eFormaAdmin};

bool RemotoAdminAddTarea(QString const &url, QString const &key, VTarea &task, unsigned short *code)
{
    VCLlamadaRemota llamada(filaAdd, url, key);
    return llamada.EjecutaConCodigo(code, [&](Socket &s) { s.AddToEnvio(task); }, [&](Socket &s) {
        unsigned int nID = 0;
        s.ReadResponse(nID);
        // Reached only after a complete read, since ReadResponse throws otherwise: the task then
        // keeps its old id.
        task.m_nID = qint32(nID);
    });
}

bool RemotoAdminDelTarea(QString const &url, QString const &key, QString const &taskKey, unsigned short *code)
{
    VCLlamadaRemota llamada(filaDel, url, key);
    const bool bHecha = llamada.Param(taskKey).EjecutaConCodigo(code);
    // A missing task gets its own text instead of a numbered error. Codes up to and including
    // eSinRespuesta get no message here.
    if (llamada.GetError() == eNoExiste)
        SendMensajeError(QObject::tr("Tarea inexistente"), VCGestorMensajes::Aviso);
    else if (llamada.GetError() > eSinRespuesta)
        SendMensajeErrorKrtl(QString::fromLatin1(filaDel.pszNombre), llamada.GetError(), VCGestorMensajes::Aviso);
    return bHecha;
}

bool RemotoAdminModTarea(QString const &url, QString const &key, VTarea const &task, unsigned short *code)
{
    VCLlamadaRemota llamada(filaMod, url, key);
    return llamada.EjecutaConCodigo(code, [&](Socket &s) { s.AddToEnvio(task); });
}

bool RemotoAdminGetTarea(QString const &url, QString const &key, QString const &taskKey, VTarea &task, unsigned short *code)
{
    VCLlamadaRemota llamada(filaGet, url, key);
    return llamada.Param(taskKey).EjecutaConCodigo(code, {}, [&](Socket &s) { s.ReadResponse(task); });
}
