/*
 * Stores users and groups and checks logins. Each user or group is a row with a serialized image,
 * while the password hash, failed logins and blocking of a user have columns of their own. A login
 * waits for its turn, reads the user, derives a hash from the client's digest with the stored salt
 * and rounds, and compares the two. AnotaIntento() then records the outcome in a separate
 * transaction.
 */
#include "vcacceso.h"
#include "protocol/codigos.h"
#include "protocol/cargaskrtl.h"
#include "protocol/users/vuser.h"
#include "script/admin/vusergroup.h"
#include "vcalmacen.h"
#include <QDateTime>
#include <QRandomGenerator>
#include <QSet>
#include <openssl/crypto.h>
#include <openssl/evp.h>

static constexpr int nVueltasActuales = 100000;
static constexpr int nFallosHastaBloqueo = 10;

void InsertaUsuario(VCAlmacen &almacen, VUser &usuario)
{
    // The number comes first, because the row's id and the image are both taken from the object
    // afterwards.
    usuario.m_nID = almacen.SiguienteNumero("usuario");
    almacen.Ejecuta(QStringLiteral("INSERT INTO usuarios (id, nombre, imagen, sal, hash, vueltas) VALUES (?, ?, ?, x'', x'', 0)"),
                    {usuario.m_nID, usuario.m_szNombre, ImagenKrtl(usuario)});
}

void InsertaGrupo(VCAlmacen &almacen, VUserGroup &grupo)
{
    grupo.m_nID = almacen.SiguienteNumero("usuario");
    almacen.Ejecuta(QStringLiteral("INSERT INTO grupos VALUES (?, ?, ?)"), {grupo.m_nID, grupo.m_szNombre, ImagenKrtl(grupo)});
}

void GuardaUsuario(VCAlmacen &almacen, VUser const &usuario)
{
    // Replaces only the image. Failed logins counted in the meantime aren't overwritten, since
    // LeeUsuario() takes them from their columns.
    almacen.Ejecuta(QStringLiteral("UPDATE usuarios SET imagen = ? WHERE id = ?"), {ImagenKrtl(usuario), usuario.m_nID});
}

void GuardaGrupo(VCAlmacen &almacen, VUserGroup const &grupo)
{
    almacen.Ejecuta(QStringLiteral("UPDATE grupos SET imagen = ? WHERE id = ?"), {ImagenKrtl(grupo), grupo.m_nID});
}

QByteArray AleatorioSeguro(int nBytes)
{
    // The generator fills whole 32-bit numbers, so the size is rounded up and the surplus cut off:
    // for 10 bytes it fills 12, which are 3 numbers, and returns the first 10.
    QByteArray bytes((nBytes + 3) / 4 * 4, 0);
    QRandomGenerator::system()->fillRange(reinterpret_cast<quint32 *>(bytes.data()), bytes.size() / 4);
    return bytes.left(nBytes);
}

static QByteArray Deriva(QByteArray const &digest, QByteArray const &sal, int nVueltas)
{
    QByteArray hash(32, 0);
    PKCS5_PBKDF2_HMAC(digest.constData(), digest.size(), reinterpret_cast<unsigned char const *>(sal.constData()), sal.size(),
                      nVueltas, EVP_sha256(), hash.size(), reinterpret_cast<unsigned char *>(hash.data()));
    return hash;
}

VCHashPassword CalculaHash(QByteArray const &digest)
{
    // A new salt for each call gives equal passwords different hashes. The rounds are returned
    // with the hash, so a later change of nVueltasActuales doesn't invalidate hashes that are
    // already stored.
    const QByteArray sal = AleatorioSeguro(16);
    return {sal, Deriva(digest, sal, nVueltasActuales), nVueltasActuales};
}

void GuardaPassword(VCAlmacen &almacen, quint32 nUsuario, QByteArray const &digest)
{
    const VCHashPassword hash = CalculaHash(digest);
    almacen.Ejecuta(QStringLiteral("UPDATE usuarios SET sal = ?, hash = ?, vueltas = ?, intentos = 0, bloqueos = 0, bloqueado = 0"
                                   " WHERE id = ?"), {hash.sal, hash.hash, hash.nVueltas, nUsuario});
}

int CierraSesiones(VCAlmacen &almacen, quint32 nUsuario, quint32 nMenosFamilia)
{
    // The locks must go before the sessions, because the subquery finds them through the rows that
    // the next statement deletes.
    almacen.Ejecuta(QStringLiteral("DELETE FROM bloqueos WHERE sesion IN (SELECT numero FROM sesiones WHERE usuario = ? AND familia <> ?)"),
                    {nUsuario, nMenosFamilia});
    return almacen.Ejecuta(QStringLiteral("DELETE FROM sesiones WHERE usuario = ? AND familia <> ?"), {nUsuario, nMenosFamilia})
        .numRowsAffected();
}

// Reads the user, with his failed logins and blockings, which are stored in columns of their own.
static bool LeeUsuario(VCAlmacen &almacen, QString const &szUsuario, VUser &usuario, VCHashPassword &guardado)
{
    QSqlQuery fila = almacen.Ejecuta(QStringLiteral("SELECT imagen, sal, hash, vueltas, intentos, bloqueos, bloqueado"
                                                    " FROM usuarios WHERE nombre = ?"), {szUsuario});
    // A user whose image doesn't load is treated like an unknown name, and guardado keeps the
    // values set by the caller.
    const bool bExiste = fila.next() && LeeImagenKrtl(fila.value(0).toByteArray(), usuario);
    if (bExiste) {
        guardado = {fila.value(1).toByteArray(), fila.value(2).toByteArray(), fila.value(3).toInt()};
        usuario.m_nIntentos = fila.value(4).toUInt();
        usuario.m_nBloqueos = fila.value(5).toUInt();
        usuario.m_dtBloqueado = QDateTime::fromSecsSinceEpoch(fila.value(6).toLongLong());
        // The column decides, whatever flag the image contains: 0 means not blocked, any other
        // value is the time in seconds.
        usuario.SetFlag(VUser::eBloqueado, fila.value(6).toLongLong() != 0);
    }
    fila.finish();
    return bExiste;
}

static void AnotaIntento(VCAlmacen &almacen, QString const &szUsuario, bool bPassword)
{
    VCEscritura escritura(almacen);
    VUser usuario;                           // read again: an administrator may have unblocked the user meanwhile
    VCHashPassword guardado;
    if (!LeeUsuario(almacen, szUsuario, usuario, guardado))
        return;
    usuario.ControlBloqueado();
    // The right password ends the series of failures. With 9 failures stored, another wrong one
    // makes 10 and blocks the user.
    if (bPassword)
        usuario.m_nIntentos = 0;
    else if (++usuario.m_nIntentos >= nFallosHastaBloqueo)
        usuario.SetBloqueado(true);
    const qint64 nBloqueado = usuario.TieneFlag(VUser::eBloqueado) ? usuario.m_dtBloqueado.toSecsSinceEpoch() : 0;
    almacen.Ejecuta(QStringLiteral("UPDATE usuarios SET intentos = ?, bloqueos = ?, bloqueado = ? WHERE id = ?"),
                    {usuario.m_nIntentos, usuario.m_nBloqueos, nBloqueado, usuario.m_nID});
    escritura.Confirma();
}

namespace {
// Only one login at a time for each name. Otherwise simultaneous attempts wouldn't count each other's failures.
class TurnoLogin
{
public:
    explicit TurnoLogin(QString const &szUsuario) : m_szUsuario(szUsuario)
    {
        QMutexLocker cierre(&s_mutex);
        // The loop is needed because wakeAll() also wakes logins that wait for other names, and
        // another thread may have taken this name first.
        while (s_nombres.contains(szUsuario))
            s_libre.wait(&s_mutex);
        s_nombres.insert(szUsuario);
    }
    ~TurnoLogin()
    {
        QMutexLocker cierre(&s_mutex);
        s_nombres.remove(m_szUsuario);
        s_libre.wakeAll();
    }

private:
    const QString m_szUsuario;
    static inline QMutex s_mutex;
    static inline QWaitCondition s_libre;
    static inline QSet<QString> s_nombres;
};
}

VCResultadoLogin CompruebaLogin(VCAlmacen &almacen, QString const &szUsuario, QByteArray const &digest, bool bDeEstaCuenta)
{
    // Held until the function returns, so the next login with this name sees the count that
    // AnotaIntento() has written.
    const TurnoLogin turno(szUsuario);
    VUser usuario;
    // Also computes a hash for an unknown name, so that the reply takes about as long as for
    // a wrong password. Both get the same error.
    VCHashPassword guardado {QByteArray(16, 0), QByteArray(32, 0), nVueltasActuales};
    const bool bExiste = LeeUsuario(almacen, szUsuario, usuario, guardado);
    // Leaves before the password is checked, so attempts during a blocking aren't counted.
    if (bExiste && usuario.ControlBloqueado())
        return {eUsuarioBloqueado, 0};
    const QByteArray hash = Deriva(digest, guardado.sal, guardado.nVueltas);
    const bool bPassword = CRYPTO_memcmp(hash.constData(), guardado.hash.constData(), size_t(hash.size())) == 0;
    if (!bExiste)
        return {eUsuarioOPassword, 0};
    // A right password without earlier failures changes nothing, so the usual login needs no
    // write.
    if (!bPassword || usuario.m_nIntentos > 0)
        AnotaIntento(almacen, szUsuario, bPassword);
    const bool bVacio = digest == EncriptaPassword(QString());
    // Comes after the count: a disabled user's right password still resets the failures, but the
    // reply is the same as for a wrong one.
    if (!bPassword || usuario.TieneFlag(VUser::eDesactivado) || (bVacio && !bDeEstaCuenta))
        return {eUsuarioOPassword, 0};
    return {eBien, usuario.m_nID};
}
