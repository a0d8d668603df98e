#include "vctareas.h"
#include "protocol/cargaskrtl.h"
#include "vccatalogo.h"
#include "vcencargo.h"
#include "vcservidor.h"
#include <QThread>

static constexpr qint64 nMilisegundosRonda = 60000;      // maximum wait: the clock may be changed meanwhile

VCTareas::VCTareas(VCServidor &servidor)
    : m_servidor(servidor)
{
}

VCTareas::~VCTareas() = default;

void VCTareas::Empieza()
{
    for (VCConsulta fila(m_servidor.m_almacen, QStringLiteral("SELECT id, usuario, imagen FROM tareas"), {}); fila.next();) {
        Programada programada;
        programada.nUsuario = fila.value(1).toUInt();
        if (LeeImagenKrtl(fila.value(2).toByteArray(), programada.tarea))
            m_tareas.insert(fila.value(0).toInt(), programada);
        else
            m_servidor.Avisa(QStringLiteral("Task %1 doesn't load").arg(fila.value(0).toInt()));
    }
    m_pHilo.reset(QThread::create([this] { Vigila(); }));
    m_pHilo->start();
}

bool VCTareas::Para(QDeadlineTimer plazo)
{
    QMutexLocker cierre(&m_mutex);
    m_cambiadas.wakeAll();
    cierre.unlock();
    return m_pHilo->wait(plazo);
}

// --- commands of administrators

// Returns 0 for a task without a process, or if no instance has the process's box.
qint32 VCTareas::GetInstancia(VTarea const &tarea) const
{
    QString szCaja;
    VCIdentificadorPrimario id;
    tarea.m_objeto.Partir(szCaja, id);
    const std::shared_ptr<VCCatalogo const> pCatalogo = m_servidor.GetCatalogo();
    VCInstanciaServidor const *pInstancia = pCatalogo->GetInstanciaDeCaja(szCaja);
    return pInstancia ? pInstancia->nCodigo : 0;
}

unsigned short VCTareas::Comprueba(VTarea const &tarea) const
{
    if (tarea.m_nPlan == VTarea::ePeriodico && tarea.m_tmInicio.msecsSinceStartOfDay() < 1000)
        return eErrorOperacion;              // the task would run without a pause
    if (tarea.m_objeto.IsEmpty())
        return eBien;
    if (tarea.m_objeto.GetTipo() != EMITipoMapObjeto::Proceso)
        return eProcesoNoEjecutable;
    return GetInstancia(tarea) != 0 ? eBien : eInstanciaDesconocida;
}

// The caller must have a VCEscritura.
void VCTareas::Guarda(Programada const &programada)
{
    m_servidor.m_almacen.Haz(QStringLiteral("INSERT OR REPLACE INTO tareas VALUES (?, ?, ?)"),
                             {programada.tarea.m_nID, programada.nUsuario, ImagenKrtl(programada.tarea)});
}

unsigned short VCTareas::Agrega(VTarea &tarea, quint32 nUsuario)
{
    if (const unsigned short nError = Comprueba(tarea))
        return nError;
    QMutexLocker cierre(&m_mutex);
    VCEscritura escritura(m_servidor.m_almacen);
    tarea.m_nID = qint32(m_servidor.m_almacen.SiguienteNumero("tarea"));
    tarea.m_nContador = 0;
    tarea.CalcularNextStart();
    Guarda({tarea, nUsuario});
    escritura.Confirma();
    m_tareas.insert(tarea.m_nID, {tarea, nUsuario});
    m_cambiadas.wakeAll();
    return eBien;
}

unsigned short VCTareas::Modifica(VTarea const &tarea, quint32 nUsuario)
{
    QMutexLocker cierre(&m_mutex);
    if (!m_tareas.contains(tarea.m_nID))
        return eNoExiste;
    if (const unsigned short nError = Comprueba(tarea))
        return nError;
    Programada programada {m_tareas.value(tarea.m_nID).tarea, nUsuario};
    programada.tarea.CogerDatosModificables(tarea);
    programada.tarea.CalcularNextStart();
    VCEscritura escritura(m_servidor.m_almacen);
    Guarda(programada);
    escritura.Confirma();
    m_tareas.insert(tarea.m_nID, programada);
    m_cambiadas.wakeAll();
    return eBien;
}

unsigned short VCTareas::Borra(qint32 nID)
{
    QMutexLocker cierre(&m_mutex);
    if (!m_tareas.contains(nID))
        return eNoExiste;
    VCEscritura escritura(m_servidor.m_almacen);
    m_servidor.m_almacen.Haz(QStringLiteral("DELETE FROM tareas WHERE id = ?"), {nID});
    escritura.Confirma();
    m_tareas.remove(nID);
    return eBien;
}

unsigned short VCTareas::Lee(qint32 nID, VTarea &tarea)
{
    QMutexLocker cierre(&m_mutex);
    if (!m_tareas.contains(nID))
        return eNoExiste;
    tarea = m_tareas.value(nID).tarea;
    return eBien;
}

// --- starting tasks

// Queues the task, unless it is still waiting or running, or can't be run. Its next start is stored in the same SQL
// transaction, so a crash neither loses the task nor queues it twice.
void VCTareas::Lanza(Programada &programada)
{
    Programada siguiente = programada;
    VTarea &tarea = siguiente.tarea;
    siguiente.dtHecha = tarea.m_dtNextStart;
    tarea.CalcularNextStart();
    if (tarea.m_nPlan == VTarea::eUnaVez)
        tarea.m_dtNextStart = QDateTime();
    const unsigned short nError = Comprueba(tarea);
    if (nError != eBien)
        m_servidor.Avisa(QStringLiteral("Task %1 can't be run: %2").arg(tarea.m_nID).arg(VCKrtlBlockingSocket::GetMensajeError(nError)));
    if (nError != eBien || m_servidor.m_colas.TieneTarea(tarea.m_nID)) {
        VCEscritura escritura(m_servidor.m_almacen, false);
        Guarda(siguiente);
        escritura.Confirma();
    } else {
        QString szCaja;
        VCIdentificadorPrimario idProceso;
        tarea.m_objeto.Partir(szCaja, idProceso);
        VCEncargo encargo;
        encargo.szProceso = idProceso.GetTexto();
        tarea.m_nContador++;
        m_servidor.m_colas.Encola({VCColas::nColaTareas, 0, siguiente.nUsuario, GetInstancia(tarea), tarea.m_nID}, encargo,
                                  [&] { Guarda(siguiente); });
    }
    programada = siguiente;
}

// The next start of a monthly task can be missing, if the coming month has no such day, for
// example the 31st. Tries again until there is one.
void VCTareas::BuscaSuDia(Programada &programada)
{
    if (programada.tarea.m_nPlan != VTarea::eMensual || programada.tarea.m_dtNextStart.isValid())
        return;
    Programada siguiente = programada;
    siguiente.tarea.CalcularNextStart();
    if (!siguiente.tarea.m_dtNextStart.isValid())
        return;
    VCEscritura escritura(m_servidor.m_almacen, false);
    Guarda(siguiente);
    escritura.Confirma();
    programada = siguiente;
}

// If the clock was ahead when the next start was computed, this start is now too late: corrects it.
// Doesn't repeat the start that has run last.
static void CorrigeReloj(VTarea &tarea, QDateTime const &dtHecha)
{
    VTarea ahora(tarea);
    ahora.CalcularNextStart();
    if (tarea.m_dtNextStart.isValid() && ahora.m_dtNextStart.isValid() && ahora.m_dtNextStart < tarea.m_dtNextStart
        && ahora.m_dtNextStart != dtHecha)
        tarea.m_dtNextStart = ahora.m_dtNextStart;
}

void VCTareas::Vigila()
{
    QMutexLocker cierre(&m_mutex);
    while (!m_servidor.EstaParando()) {
        qint64 nEspera = nMilisegundosRonda;
        for (Programada &programada : m_tareas) {
            const auto queda = [&] { return QDateTime::currentDateTimeUtc().msecsTo(programada.tarea.m_dtNextStart); };
            try {
                BuscaSuDia(programada);
                CorrigeReloj(programada.tarea, programada.dtHecha);
                if (queda() < 0)             // not at 0: the next start would be the same time again
                    Lanza(programada);
                if (programada.tarea.m_dtNextStart.isValid())
                    nEspera = qBound<qint64>(0, queda() + 1, nEspera);
            } catch (VCErrorAlmacen const &error) {      // tries again in the next round
                m_servidor.Avisa(error.m_szTexto);
            }
        }
        m_cambiadas.wait(&m_mutex, static_cast<unsigned long>(nEspera));
    }
    VCAlmacen::CierraHilo();
}
