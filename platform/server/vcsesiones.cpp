/*
 * Manages the login sessions, held in memory and in the table sesiones, and keeps track of their
 * running commands. Crea() returns a random key but stores only its digest, by which Busca() finds
 * the session and renews its time of use. The mutex of VCSesiones guards the two hashes; the
 * sessions themselves are shared by pointer, and bViva tells their holders that one has ended.
 * Times in memory follow Ahora(), those in the table the clock.
 */
#include "vcsesiones.h"
#include "services/sessions/vcengancheinfo.h"
#include "vcacceso.h"
#include "vcalmacen.h"
#include <QCryptographicHash>
#include <QDateTime>
#include <QDeadlineTimer>
#include <algorithm>
#include <poll.h>

static constexpr qint64 nDia = 24 * 3600;
static constexpr int nMilisegundosAbandonado = 30000;    // clients wait longer for a reply

// --- running commands

bool VCEnCurso::SeHaIdo(int nDescriptor)
{
    // POLLRDHUP reports that the other end has closed; waiting data alone doesn't count, as POLLIN
    // isn't asked for. With timeout 0 the call returns at once.
    pollfd fin {nDescriptor, POLLRDHUP, 0};
    return ::poll(&fin, 1, 0) > 0;
}

void VCEnCurso::Empieza(int nDescriptor, bool bCambia)
{
    const QDeadlineTimer plazo(nMilisegundosAbandonado);
    QMutexLocker cierre(&m_mutex);
    // Holds a new command back while a change runs on whose client has gone: otherwise a client
    // that reconnects could overtake its own earlier change. wait() releases m_mutex, so that
    // Acaba() can get in; after 30 seconds it returns false and the new command starts anyway.
    while (std::any_of(m_descriptores.cbegin(), m_descriptores.cend(), SeHaIdo) && m_acabado.wait(&m_mutex, plazo)) { }
    // Reads are only counted, because an abandoned one changes nothing that others would have to
    // wait for.
    if (bCambia)
        m_descriptores.append(nDescriptor);
    else
        m_nLecturas++;
}

void VCEnCurso::Acaba(int nDescriptor, bool bCambia)
{
    QMutexLocker cierre(&m_mutex);
    // bCambia must be the same as in Empieza(), otherwise Hay() stays true after the command.
    if (bCambia)
        m_descriptores.removeOne(nDescriptor);
    else
        m_nLecturas--;
    m_acabado.wakeAll();
}

bool VCEnCurso::Hay() const
{
    QMutexLocker cierre(&m_mutex);
    return !m_descriptores.isEmpty() || m_nLecturas > 0;
}

// --- sessions

static QByteArray Huella(QByteArray const &clave)
{
    return QCryptographicHash::hash(clave, QCryptographicHash::Sha256);
}

// Development programs store their keys and use them again weeks later.
qint64 VCSesiones::GetVida(quint8 nTipo)
{
    return nTipo == VCEngancheInfo::eDesarrollo ? 30 * nDia : nDia;
}

// Returns seconds since 1970 that don't jump if the clock is changed, because this could end all sessions.
qint64 VCSesiones::Ahora()
{
    // Fixed at the first call. With the clock at 1700000000 and the timer at 5000 seconds it is
    // 1699995000; a minute later Ahora() gives 1700000060, even if the clock has been set back an
    // hour.
    static const qint64 nDesfase = QDateTime::currentSecsSinceEpoch() - QDeadlineTimer::current().deadline() / 1000;
    return nDesfase + QDeadlineTimer::current().deadline() / 1000;
}

// Difference between the clock and Ahora(). It is added to stored times, because the next server and
// other processes compare them with the clock.
static qint64 GetCorreccion() { return QDateTime::currentSecsSinceEpoch() - VCSesiones::Ahora(); }

VCSesiones::VCSesiones(VCAlmacen &almacen)
    : m_almacen(almacen)
{
    Recarga();
}

void VCSesiones::Recarga()
{
    QMutexLocker cierre(&m_mutex);
    const QHash<QByteArray, VCSesionPtr> anteriores = m_sesiones;
    m_sesiones.clear();
    m_familias.clear();
    QSqlQuery fila = m_almacen.Ejecuta(
        QStringLiteral("SELECT clave, numero, tipo, usuario, familia, instancia, sistema, uso, marca, idioma FROM sesiones"));
    while (fila.next()) {
        const QByteArray clave = fila.value(0).toByteArray();
        // Known sessions keep their object, because others hold pointers to it and its time of use
        // may be newer than the row's.
        VCSesionPtr pSesion = anteriores.value(clave);
        if (!pSesion) {
            pSesion = std::make_shared<VCSesion>();
            pSesion->clave = clave;
            pSesion->nNumero = fila.value(1).toUInt();
            pSesion->nTipo = quint8(fila.value(2).toUInt());
            pSesion->nUsuario = fila.value(3).toUInt();
            pSesion->nFamilia = fila.value(4).toUInt();
            pSesion->nInstancia = fila.value(5).toInt();
            pSesion->nSistema = fila.value(6).toInt();
            // From clock time to that of Ahora(): if the clock has been set forward by 3600
            // seconds, a stored 10000 becomes 6400.
            pSesion->nUso = pSesion->nUsoGuardado = fila.value(7).toLongLong() - GetCorreccion();
            pSesion->nMarca = pSesion->nMarcaVieja = fila.value(8).toUInt();
            pSesion->szIdioma = fila.value(9).toString();
        }
        m_sesiones.insert(clave, pSesion);
        m_familias[pSesion->nFamilia].insert(clave, pSesion);
    }
    fila.finish();
    // The rows of these are gone. Whoever still holds the pointer is refused by EstaViva() from
    // now on.
    for (VCSesionPtr const &pSesion : anteriores) {
        if (!m_sesiones.contains(pSesion->clave))
            pSesion->bViva = false;
    }
}

QByteArray VCSesiones::Crea(quint8 nTipo, quint32 nUsuario, quint32 nFamilia, qint32 nInstancia, int nSistema, quint32 nMarca,
                            QString const &szIdioma)
{
    const QByteArray clave = AleatorioSeguro(16).toHex();
    auto pSesion = std::make_shared<VCSesion>();
    pSesion->clave = Huella(clave);
    pSesion->nTipo = nTipo;
    pSesion->nUsuario = nUsuario;
    pSesion->nInstancia = nInstancia;
    pSesion->nSistema = nSistema;
    pSesion->nMarca = pSesion->nMarcaVieja = nMarca;
    pSesion->szIdioma = szIdioma;
    for (VCSesionPtr const &pOtra : GetFamilia(nFamilia)) {
        if (pSesion->szIdioma.isEmpty())
            pSesion->szIdioma = pOtra->szIdioma;
    }
    pSesion->nUso = pSesion->nUsoGuardado = Ahora();
    {
        // This write ends with the block, before m_mutex is locked, since Recarga() holds that
        // mutex while it reads the database. If the write fails, no session appears in memory.
        VCEscritura escritura(m_almacen, false);
        pSesion->nNumero = m_almacen.SiguienteNumero("sesion");
        // 0 starts a new family, named after its first session: number 41 gets family 41, and a
        // later session created with nFamilia 41 joins it.
        pSesion->nFamilia = nFamilia ? nFamilia : pSesion->nNumero;
        m_almacen.Ejecuta(QStringLiteral("INSERT INTO sesiones VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?, ?)"),
                          {pSesion->clave, pSesion->nNumero, nTipo, nUsuario, pSesion->nFamilia, nInstancia, nSistema,
                           pSesion->nUso + GetCorreccion(), nMarca, pSesion->szIdioma});
        escritura.Confirma();
    }
    QMutexLocker cierre(&m_mutex);
    m_sesiones.insert(pSesion->clave, pSesion);
    m_familias[pSesion->nFamilia].insert(pSesion->clave, pSesion);
    return clave;
}

VCSesionPtr VCSesiones::Busca(QByteArray const &clave)
{
    const QByteArray huella = Huella(clave);
    QMutexLocker cierre(&m_mutex);
    const VCSesionPtr pSesion = m_sesiones.value(huella);
    // Unlocked first, because EstaViva() may write to the database.
    cierre.unlock();
    return pSesion && EstaViva(*pSesion) ? pSesion : nullptr;
}

bool VCSesiones::EstaViva(VCSesion &sesion)
{
    const qint64 nAhora = Ahora();
    if (!sesion.bViva || nAhora - sesion.nUso > GetVida(sesion.nTipo))
        return false;
    sesion.nUso = nAhora;
    qint64 nGuardado = sesion.nUsoGuardado;
    // Writes the row at most once a minute. With 1000 saved, a use at 1030 changes only memory; at
    // 1060 two threads may both get here, but only the first exchange still finds 1000 and leads
    // to a write.
    if (nAhora - nGuardado >= 60 && sesion.nUsoGuardado.compare_exchange_strong(nGuardado, nAhora)) {
        // marca: an older number does no harm, because the client then only gets some changes again.
        VCEscritura escritura(m_almacen, false);
        m_almacen.Ejecuta(QStringLiteral("UPDATE sesiones SET uso = ?, marca = ? WHERE clave = ?"),
                           {nAhora + GetCorreccion(), sesion.nMarcaVieja.load(), sesion.clave});
        escritura.Confirma();
    }
    return true;
}

void VCSesiones::Termina(VCSesionPtr const &pSesion)
{
    VCEscritura escritura(m_almacen, false);
    m_almacen.Haz(QStringLiteral("DELETE FROM bloqueos WHERE sesion = ?"), {pSesion->nNumero});
    m_almacen.Haz(QStringLiteral("DELETE FROM sesiones WHERE clave = ?"), {pSesion->clave});
    escritura.Confirma();
    // Only after the commit: if the database fails, the session goes on in memory as in the table.
    pSesion->bViva = false;
    QMutexLocker cierre(&m_mutex);
    m_sesiones.remove(pSesion->clave);
    QHash<QByteArray, VCSesionPtr> &familia = m_familias[pSesion->nFamilia];
    familia.remove(pSesion->clave);
    if (familia.isEmpty())
        m_familias.remove(pSesion->nFamilia);
}

void VCSesiones::Ata(VCSesionPtr const &pSesion, qint32 nInstancia, quint32 nMarca)
{
    pSesion->nInstancia = nInstancia;
    // nMarcaVieja too, because EstaViva() saves that one: otherwise its next write would put the
    // earlier number back into the row.
    pSesion->nMarca = pSesion->nMarcaVieja = nMarca;
    VCEscritura escritura(m_almacen, false);
    m_almacen.Haz(QStringLiteral("UPDATE sesiones SET instancia = ?, marca = ? WHERE clave = ?"), {nInstancia, nMarca, pSesion->clave});
    escritura.Confirma();
}

VCSesionPtr VCSesiones::GetPorNumero(quint32 nNumero) const
{
    QMutexLocker cierre(&m_mutex);
    for (VCSesionPtr const &pSesion : m_sesiones) {
        if (pSesion->nNumero == nNumero)
            return pSesion;
    }
    return nullptr;
}

QList<VCSesionPtr> VCSesiones::GetTodas() const
{
    QMutexLocker cierre(&m_mutex);
    return m_sesiones.values();
}

QList<VCSesionPtr> VCSesiones::GetFamilia(quint32 nFamilia) const
{
    QMutexLocker cierre(&m_mutex);
    // A copy, so callers need no lock to go through it. An unknown family gives an empty list.
    return m_familias.value(nFamilia).values();
}

QList<VCSesionPtr> VCSesiones::GetCaducadas() const
{
    QList<VCSesionPtr> caducadas;
    const qint64 nAhora = Ahora();
    for (VCSesionPtr const &pSesion : GetTodas()) {
        // Doesn't ask EstaViva(), which would renew the use. A session with a running command
        // stays, however long that takes.
        if (nAhora - pSesion->nUso > GetVida(pSesion->nTipo) && !pSesion->enCurso.Hay())
            caducadas.append(pSesion);
    }
    return caducadas;
}

qint64 VCSesiones::GetSilencio(quint32 nFamilia) const
{
    qint64 nUltimo = 0;
    for (VCSesionPtr const &pSesion : GetFamilia(nFamilia))
        nUltimo = qMax(nUltimo, pSesion->enCurso.Hay() ? Ahora() : qint64(pSesion->nUso));
    // Members last used at 1000 and 1040 give 60 at 1100, or 0 if one has a running command.
    // Without any session it is the whole time since 1970.
    return Ahora() - nUltimo;
}

bool VCSesiones::HaColgado(quint32 nFamilia) const
{
    const QList<VCSesionPtr> familia = GetFamilia(nFamilia);
    // A count of 1 means that nobody but the session holds pLinea. A family without sessions also
    // gives true.
    return std::all_of(familia.cbegin(), familia.cend(), [](VCSesionPtr const &pSesion) { return pSesion->pLinea.use_count() == 1; });
}

qint64 VCSesiones::GetSinOir(quint32 nFamilia) const
{
    // Unlike in GetSilencio(), a running command doesn't count as use: a family last used at 1000
    // gives 300 at 1300 even if it is busy.
    qint64 nUltimo = 0;
    for (VCSesionPtr const &pSesion : GetFamilia(nFamilia))
        nUltimo = qMax<qint64>(nUltimo, pSesion->nUso);
    return Ahora() - nUltimo;
}
