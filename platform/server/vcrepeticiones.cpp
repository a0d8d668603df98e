/*
 * Keeps the replies twice: in m_entradas for clients that repeat a command while the server runs,
 * and in the table respuestas, indexed by m_guardadas, for repeats after a restart. Empieza()
 * opens an entry, Acaba() fills it and wakes the threads waiting in Busca(), and Olvida() or the
 * time set by AcabaConexion() leads to its removal. Where a database write and m_mutex are held
 * together, the write comes first.
 */
#include "vcrepeticiones.h"
#include "vcalmacen.h"
#include "vcsesiones.h"
#include <QDateTime>
#include <QDeadlineTimer>
#include <limits>

static constexpr qint64 nSegundosGuardada = 600;
static constexpr int nMilisegundosAviso = 10000;

// A row with hora 1000 is kept up to 1600 and is old from 1601 on. The maximum that Guarda()
// writes for a running command never gets old.
static bool EsVieja(qint64 nHora) { return nHora < QDateTime::currentSecsSinceEpoch() - nSegundosGuardada; }

void VCRepeticiones::Recupera(VCAlmacen &almacen)
{
    const qint64 nAhora = QDateTime::currentSecsSinceEpoch();
    VCEscritura escritura(almacen, false);
    // Commands that were running have ended with the server, so their rows can expire now.
    almacen.Haz(QStringLiteral("UPDATE respuestas SET hora = ? WHERE hora > ?"), {nAhora, nAhora});
    escritura.Confirma();
    QSqlQuery fila = almacen.Ejecuta(QStringLiteral("SELECT conexion, peticion, respuesta, hora FROM respuestas"));
    while (fila.next()) {
        const Guardada guardada {fila.value(1).toByteArray(), fila.value(3).toLongLong()};
        m_guardadas.insert(fila.value(0).toInt(), guardada);
        // Takes the row through the steps of a command whose connection has closed, so Busca()
        // finds it for 600 seconds from this start, however old the row is.
        const EntradaPtr pEntrada = Empieza(guardada.peticion);
        Acaba(pEntrada, fila.value(2).toByteArray());
        AcabaConexion(pEntrada);
    }
}

void VCRepeticiones::BorraViejas(VCAlmacen &almacen)
{
    // Created before m_mutex is locked, as by the callers of Guarda(): otherwise a deadlock is possible.
    VCEscritura escritura(almacen, false);
    QMutexLocker cierre(&m_mutex);
    for (auto it = m_guardadas.begin(); it != m_guardadas.end();) {
        const bool bVieja = EsVieja(it->nHora);
        if (bVieja)
            almacen.Haz(QStringLiteral("DELETE FROM respuestas WHERE conexion = ?"), {it.key()});
        it = bVieja ? m_guardadas.erase(it) : ++it;
    }
    escritura.Confirma();
}

VCRepeticiones::EntradaPtr VCRepeticiones::Empieza(QByteArray const &peticion)
{
    auto pEntrada = std::make_shared<Entrada>();
    pEntrada->peticion = peticion;
    QMutexLocker cierre(&m_mutex);
    const qint64 nAhora = VCSesiones::Ahora();               // not the clock, which may be changed
    // Expired entries are removed here, as no timer does it. Those of open connections have
    // nOlvida 0 and stay.
    for (auto it = m_entradas.begin(); it != m_entradas.end();)
        it = it.value()->nOlvida != 0 && it.value()->nOlvida < nAhora ? m_entradas.erase(it) : ++it;
    m_entradas.insert(peticion, pEntrada);
    return pEntrada;
}

void VCRepeticiones::Acaba(EntradaPtr const &pEntrada, QByteArray const &respuesta)
{
    QMutexLocker cierre(&m_mutex);
    if (!std::exchange(pEntrada->bAcabada, true))
        pEntrada->respuesta = respuesta;
    m_acabada.wakeAll();
}

void VCRepeticiones::Olvida(EntradaPtr const &pEntrada)
{
    QMutexLocker cierre(&m_mutex);
    // Removes this entry alone: another connection may have an equal request, whose entry must
    // stay.
    m_entradas.remove(pEntrada->peticion, pEntrada);
}

void VCRepeticiones::AcabaConexion(EntradaPtr const &pEntrada)
{
    QMutexLocker cierre(&m_mutex);
    pEntrada->nOlvida = VCSesiones::Ahora() + nSegundosGuardada;
}

bool VCRepeticiones::Busca(QByteArray const &peticion, QByteArray &respuesta, std::function<void()> const &espera)
{
    QMutexLocker cierre(&m_mutex);
    const EntradaPtr pEntrada = m_entradas.value(peticion);      // the latest of equal ones
    if (!pEntrada)
        return false;
    for (QDeadlineTimer aviso(nMilisegundosAviso); !pEntrada->bAcabada;) {
        // The wake-up may be for another entry, so the loop checks again. Once the ten seconds are
        // over, even a wake-up leads on to espera(), so frequent ends of other commands can't hold
        // it back.
        if (m_acabada.wait(&m_mutex, aviso) && !aviso.hasExpired())
            continue;
        // Unlocked during the call, otherwise Acaba() couldn't store the awaited reply until
        // espera() returns. pEntrada keeps the entry alive even if it leaves m_entradas meanwhile.
        cierre.unlock();
        espera();
        cierre.relock();
        aviso.setRemainingTime(nMilisegundosAviso);
    }
    respuesta = pEntrada->respuesta;
    return true;
}

void VCRepeticiones::Guarda(VCAlmacen &almacen, int nConexion, QByteArray const &peticion, QByteArray const &respuesta, bool bAcabada)
{
    const qint64 nHora = bAcabada ? QDateTime::currentSecsSinceEpoch() : std::numeric_limits<qint64>::max();
    almacen.Haz(QStringLiteral("INSERT OR REPLACE INTO respuestas VALUES (?, ?, ?, ?)"), {nConexion, peticion, respuesta, nHora});
    QMutexLocker cierre(&m_mutex);
    m_guardadas.insert(nConexion, {peticion, nHora});
}

void VCRepeticiones::Borra(VCAlmacen &almacen, int nConexion)
{
    almacen.Haz(QStringLiteral("DELETE FROM respuestas WHERE conexion = ?"), {nConexion});
    QMutexLocker cierre(&m_mutex);
    m_guardadas.remove(nConexion);
}

void VCRepeticiones::OlvidaGuardadas(VCAlmacen &almacen, QByteArray const &peticion)
{
    QMutexLocker cierre(&m_mutex);
    QList<int> conexiones;
    for (auto it = m_guardadas.begin(); it != m_guardadas.end();) {
        const bool bIgual = it->peticion == peticion;
        if (bIgual)
            conexiones.append(it.key());
        it = bIgual ? m_guardadas.erase(it) : ++it;
    }
    // Unlocked before the write begins: Guarda() locks m_mutex inside a write, so the opposite
    // order here could deadlock.
    cierre.unlock();
    if (conexiones.isEmpty())
        return;
    VCEscritura escritura(almacen, false);
    // Meanwhile the connection may have replaced its row by that of another request. The condition
    // on peticion spares the new row.
    for (int nConexion : conexiones)
        almacen.Haz(QStringLiteral("DELETE FROM respuestas WHERE conexion = ? AND peticion = ?"), {nConexion, peticion});
    escritura.Confirma();
}
