#include "vcalmacen.h"
#include "runs/vcficheroscerrados.h"
#include <QDateTime>
#include <QDeadlineTimer>
#include <QDir>
#include <QFile>
#include <QHash>
#include <QScopeGuard>
#include <QSettings>
#include <QSqlError>
#include <QStorageInfo>
#include <QThread>
#include <QUrl>
#include <algorithm>
#include <cerrno>
#include <cstring>
#include <fcntl.h>
#include <sys/file.h>
#include <sys/stat.h>
#include <unistd.h>

// Statements that create and change the tables. Each runs once. New versions of the server add statements at the end.
static const char *const aEsquema[] = {
    "CREATE TABLE contadores (nombre TEXT PRIMARY KEY, valor INTEGER NOT NULL) WITHOUT ROWID",
    // imagen contains no password. hash is computed from the digest that clients send.
    "CREATE TABLE usuarios (id INTEGER PRIMARY KEY, nombre TEXT NOT NULL UNIQUE, imagen BLOB NOT NULL, sal BLOB NOT NULL,"
    " hash BLOB NOT NULL, vueltas INTEGER NOT NULL, intentos INTEGER NOT NULL DEFAULT 0, bloqueos INTEGER NOT NULL DEFAULT 0,"
    " bloqueado INTEGER NOT NULL DEFAULT 0)",
    "CREATE TABLE grupos (id INTEGER PRIMARY KEY, nombre TEXT NOT NULL UNIQUE, imagen BLOB NOT NULL)",
    "CREATE TABLE carpetas (nombre TEXT PRIMARY KEY, senda TEXT NOT NULL, atributos INTEGER NOT NULL) WITHOUT ROWID",
    "CREATE TABLE soluciones (nombre TEXT PRIMARY KEY, imagen BLOB NOT NULL, creador INTEGER NOT NULL) WITHOUT ROWID",
    "CREATE TABLE instancias (codigo INTEGER PRIMARY KEY, identificador TEXT NOT NULL UNIQUE, nombre TEXT NOT NULL,"
    " aplicacion INTEGER NOT NULL, solucion TEXT NOT NULL, caja TEXT NOT NULL UNIQUE)",
    "CREATE TABLE herencias (codigo INTEGER NOT NULL, caja TEXT NOT NULL, heredada INTEGER NOT NULL,"
    " PRIMARY KEY (codigo, caja)) WITHOUT ROWID",
    // The deployed boxes. The files of the solutions may be newer.
    "CREATE TABLE cajas (caja TEXT PRIMARY KEY, bytes BLOB NOT NULL) WITHOUT ROWID",
    "CREATE TABLE sesiones (clave BLOB PRIMARY KEY, numero INTEGER NOT NULL, tipo INTEGER NOT NULL, usuario INTEGER NOT NULL,"
    " familia INTEGER NOT NULL, instancia INTEGER NOT NULL, sistema INTEGER NOT NULL, uso INTEGER NOT NULL,"
    " marca INTEGER NOT NULL DEFAULT 0) WITHOUT ROWID",
    "CREATE TABLE bloqueos (solucion TEXT NOT NULL, caja TEXT NOT NULL, sesion INTEGER NOT NULL,"
    " PRIMARY KEY (solucion, caja)) WITHOUT ROWID",

    // Records. A deleted record keeps its row, with a null buffer, so that clients learn of the change.
    "CREATE TABLE tablas (numero INTEGER PRIMARY KEY, instancia INTEGER NOT NULL, nombre TEXT NOT NULL,"
    " siguiente INTEGER NOT NULL DEFAULT 1, contador INTEGER NOT NULL DEFAULT 0,"
    " creada INTEGER NOT NULL DEFAULT (strftime('%s', 'now')), UNIQUE (instancia, nombre))",
    "CREATE TABLE indices (numero INTEGER PRIMARY KEY, tabla INTEGER NOT NULL, nombre TEXT NOT NULL, UNIQUE (tabla, nombre))",
    "CREATE TABLE fichas (tabla INTEGER NOT NULL, numero INTEGER NOT NULL, buffer BLOB, secuencia INTEGER NOT NULL,"
    " PRIMARY KEY (tabla, numero)) WITHOUT ROWID",
    "CREATE INDEX fichas_cambios ON fichas (secuencia)",
    // Blobs compare as unsigned bytes, which is the order of the keys. cedida: the open
    // transaction that has removed the key, or 0.
    "CREATE TABLE claves (indice INTEGER NOT NULL, clave BLOB NOT NULL, ficha INTEGER NOT NULL, cedida INTEGER NOT NULL,"
    " PRIMARY KEY (indice, clave, ficha)) WITHOUT ROWID",
    // Write "+cedida <> ?" in queries: without the plus sign SQLite compiles them again for
    // each value, because of this partial index.
    "CREATE INDEX claves_cedidas ON claves (cedida) WHERE cedida <> 0",
    "CREATE TABLE contenidos (instancia INTEGER NOT NULL, referencia TEXT NOT NULL, contenido BLOB NOT NULL,"
    " PRIMARY KEY (instancia, referencia)) WITHOUT ROWID",
    "CREATE TABLE variables (instancia INTEGER NOT NULL, variable TEXT NOT NULL, indice INTEGER NOT NULL, dato BLOB NOT NULL,"
    " PRIMARY KEY (instancia, variable, indice)) WITHOUT ROWID",
    "CREATE TABLE deshacer (orden INTEGER PRIMARY KEY AUTOINCREMENT, transaccion INTEGER NOT NULL, tabla INTEGER NOT NULL,"
    " ficha INTEGER NOT NULL, buffer BLOB, quitadas BLOB NOT NULL, puestas BLOB NOT NULL)",
    "CREATE INDEX deshacer_transaccion ON deshacer (transaccion)",
    "CREATE TABLE terminadas (transaccion INTEGER PRIMARY KEY, familia INTEGER NOT NULL)",
    "CREATE TABLE respuestas (conexion INTEGER PRIMARY KEY, peticion BLOB NOT NULL, respuesta BLOB NOT NULL, hora INTEGER NOT NULL)",

    // Messages, one row for each recipient. familias: the last session number when the message was sent.
    "CREATE TABLE correo (id INTEGER PRIMARY KEY, usuario INTEGER NOT NULL, imagen BLOB NOT NULL, hora INTEGER NOT NULL,"
    " familias INTEGER NOT NULL, entregado INTEGER NOT NULL DEFAULT 0)",
    "CREATE TABLE entregas (correo INTEGER NOT NULL, familia INTEGER NOT NULL, PRIMARY KEY (correo, familia)) WITHOUT ROWID",

    // imagen: the map object by which the records were written. firma: see VCOrigenClaves::GetFirma().
    "ALTER TABLE tablas ADD COLUMN imagen BLOB",
    "ALTER TABLE indices ADD COLUMN firma BLOB",
    // cuenta: number of existing records. Don't write fichas with "INSERT OR REPLACE": the
    // triggers don't notice the rows that it deletes.
    "ALTER TABLE tablas ADD COLUMN cuenta INTEGER NOT NULL DEFAULT 0",
    "UPDATE tablas SET cuenta = (SELECT count(buffer) FROM fichas WHERE tabla = tablas.numero)",
    "CREATE TRIGGER ficha_nueva AFTER INSERT ON fichas WHEN new.buffer IS NOT NULL"
    " BEGIN UPDATE tablas SET cuenta = cuenta + 1 WHERE numero = new.tabla; END",
    "CREATE TRIGGER ficha_cambiada AFTER UPDATE OF buffer ON fichas WHEN (old.buffer IS NULL) <> (new.buffer IS NULL)"
    " BEGIN UPDATE tablas SET cuenta = cuenta + iif(new.buffer IS NULL, -1, 1) WHERE numero = new.tabla; END",
    // The undo log as a single tree, so that a write changes fewer pages. orden: the sequence number of the change.
    "ALTER TABLE deshacer RENAME TO deshacer_antes",
    "CREATE TABLE deshacer (transaccion INTEGER NOT NULL, orden INTEGER NOT NULL, tabla INTEGER NOT NULL, ficha INTEGER NOT NULL,"
    " buffer BLOB, quitadas BLOB NOT NULL, puestas BLOB NOT NULL, PRIMARY KEY (transaccion, orden)) WITHOUT ROWID",
    "INSERT INTO deshacer SELECT transaccion, orden, tabla, ficha, buffer, quitadas, puestas FROM deshacer_antes",
    "DROP TABLE deshacer_antes",
    // Contents that may be unused. sesion: the last session number when a record got or lost the content.
    "CREATE TABLE sueltos (instancia INTEGER NOT NULL, referencia TEXT NOT NULL, sesion INTEGER NOT NULL,"
    " PRIMARY KEY (instancia, referencia)) WITHOUT ROWID",
    "INSERT INTO sueltos SELECT instancia, referencia, (SELECT ifnull(max(numero), 0) FROM sesiones) FROM contenidos",

    // Processes that wait or run in a queue. cola: the family, 0 for tasks. arranques: number of starts of the server with
    // this process at the front of its queue, since the last normal stop; 1000 more if a part of its work is permanent.
    "CREATE TABLE encargos (numero INTEGER PRIMARY KEY, cola INTEGER NOT NULL, sesion INTEGER NOT NULL, usuario INTEGER NOT NULL,"
    " instancia INTEGER NOT NULL, proceso TEXT NOT NULL, origen INTEGER NOT NULL, entrada BLOB, variables BLOB,"
    " tarea INTEGER NOT NULL, arranques INTEGER NOT NULL DEFAULT 0)",
    "CREATE TABLE tareas (id INTEGER PRIMARY KEY, usuario INTEGER NOT NULL, imagen BLOB NOT NULL)",

    "CREATE INDEX fichas_borradas ON fichas (tabla, numero) WHERE buffer IS NULL",

    // No longer used, see below.
    "CREATE TABLE renombrados (caja TEXT NOT NULL, historia INTEGER NOT NULL, ahora TEXT NOT NULL, antes TEXT NOT NULL,"
    " PRIMARY KEY (caja, historia, ahora)) WITHOUT ROWID",
    // Projects now store renamed objects themselves. origenes: origins of the table and
    // fields in imagen (boxes/historiatablas.h).
    "DROP TABLE renombrados",
    "ALTER TABLE tablas ADD COLUMN origenes TEXT",

    "ALTER TABLE sesiones ADD COLUMN idioma TEXT NOT NULL DEFAULT ''",
    // propio: VCColas::Autor::bDeLaAplicacion
    "ALTER TABLE encargos ADD COLUMN propio INTEGER NOT NULL DEFAULT 0",
};

// A connection to the database with its prepared statements.
struct VCConexionSql {
    ~VCConexionSql() { Cierra(); }
    void Cierra()
    {
        if (szNombre.isEmpty())
            return;
        consultas.clear();
        base = QSqlDatabase();
        QSqlDatabase::removeDatabase(std::exchange(szNombre, QString()));
    }
    QString szNombre;
    QSqlDatabase base;
    QHash<QString, std::shared_ptr<QSqlQuery>> consultas;
    int nAbiertas = 0;                       // number of existing VCConsulta objects
};
static thread_local VCConexionSql g_lectora;
static thread_local bool g_bTieneTurno = false;

VCErrorAlmacen::VCErrorAlmacen(VCAlmacen const &almacen, QSqlError const &error, QString const &szSQL)
    : m_szTexto(almacen.GetSenda(QStringLiteral("server.db: ")) + error.databaseText())
{
    const int nCodigo = error.nativeErrorCode().toInt() & 0xff;          // without the details in the higher bits
    m_bDisco = nCodigo == 8 || nCodigo == 10 || nCodigo == 13;           // read-only, input or output, full
    if (!m_bDisco && !szSQL.isEmpty())
        m_szTexto += QStringLiteral(" (%1)").arg(szSQL);
}

VCAlmacen::VCAlmacen(QString const &szDatos)
    : m_szDatos(QDir(szDatos).absolutePath()), m_pEscritora(std::make_unique<VCConexionSql>())
{
}

VCAlmacen::~VCAlmacen()
{
    ExigeBase();
    for (int nDescriptor : {m_nCerrojo, m_nDiario}) {
        if (nDescriptor >= 0)
            ::close(nDescriptor);
    }
}

QString VCAlmacen::GetSenda(QString const &szRelativa) const
{
    return szRelativa.isEmpty() ? m_szDatos : m_szDatos + QLatin1Char('/') + szRelativa;
}

// True: no server has used this database file yet, for example a copy. Byte 18 of the header becomes 2 in WAL mode.
static bool SinServir(int nBase)
{
    char nFormato = 0;
    return ::pread(nBase, &nFormato, 1, 18) == 1 && nFormato == 1;
}

bool VCAlmacen::Abre(QString &szError)
{
    const QByteArray senda = QFile::encodeName(m_szDatos);
    if (!QDir().exists(m_szDatos)) {
        QDir().mkpath(QFileInfo(m_szDatos).absolutePath());
        if (::mkdir(senda.constData(), 0700) != 0) {     // only for its owner, from the start
            szError = QStringLiteral("%1: %2").arg(m_szDatos, QString::fromLocal8Bit(strerror(errno)));
            return false;
        }
    }
    for (const char *pszCarpeta : {"solutions", "shared"})
        QDir().mkpath(GetSenda(QLatin1String(pszCarpeta)));

    const int nBase = ::open(QFile::encodeName(GetSenda(QStringLiteral("server.db"))).constData(), O_CREAT | O_RDWR | O_CLOEXEC, 0600);
    m_pFicheroCambios = std::make_unique<QFile>(GetSenda(QStringLiteral("changes")));
    {
        QFile nuevo(m_pFicheroCambios->fileName());      // map() uses the size that the file had when it was opened
        if (nuevo.open(QIODevice::ReadWrite) && nuevo.size() < qint64(sizeof(quint64)))
            nuevo.resize(sizeof(quint64));
    }
    uchar *pMapa = m_pFicheroCambios->open(QIODevice::ReadWrite) ? m_pFicheroCambios->map(0, sizeof(quint64)) : nullptr;
    if (!pMapa) {
        szError = m_pFicheroCambios->fileName() + QLatin1String(": ") + m_pFicheroCambios->errorString();
        return false;
    }
    static_assert(std::atomic<quint64>::is_always_lock_free, "shared between processes");
    m_pCambios = reinterpret_cast<std::atomic<quint64> *>(pMapa);

    ::flock(m_pFicheroCambios->handle(), LOCK_EX);       // another process may be opening the database, too
    if (SinServir(nBase)) {                  // a restored copy: the log files belong to the old database
        QFile::remove(GetSenda(QStringLiteral("server.db-wal")));
        QFile::remove(GetSenda(QStringLiteral("server.db-shm")));
    }
    try {
        Ejecuta(QStringLiteral("PRAGMA journal_mode = WAL")).finish();
        ::flock(m_pFicheroCambios->handle(), LOCK_UN);
        m_nBase = nBase;
        VCEscritura escritura(*this);
        m_nDiario = ::open(QFile::encodeName(GetSenda(QStringLiteral("server.db-wal"))).constData(), O_RDONLY | O_CLOEXEC);
        if (m_nDiario < 0)
            throw VCErrorAlmacen(GetSenda(QStringLiteral("server.db-wal: ")) + QString::fromLocal8Bit(strerror(errno)));
        const int nHechas = Valor(QStringLiteral("PRAGMA user_version")).toInt();
        if (nHechas > int(std::size(aEsquema)))
            throw VCErrorAlmacen(QStringLiteral("%1 has been served by a newer server: its tables are version %2, this one knows %3")
                                     .arg(m_szDatos).arg(nHechas).arg(std::size(aEsquema)));
        m_bNuevo = nHechas == 0;
        for (int i = nHechas; i < int(std::size(aEsquema)); i++)
            Ejecuta(QLatin1String(aEsquema[i]));
        Ejecuta(QStringLiteral("PRAGMA user_version = %1").arg(std::size(aEsquema)));
        escritura.Confirma();
    } catch (VCErrorAlmacen const &error) {
        szError = error.m_szTexto;
        return false;
    }
    return true;
}

// Ends the program if server.db was replaced, for example by a copy. Otherwise SQLite would write
// the log of the old database into it, and confirmed changes would be lost. A missing file is
// accepted, because the folder may have been moved.
void VCAlmacen::ExigeBase() const
{
    const QByteArray senda = QFile::encodeName(GetSenda(QStringLiteral("server.db")));
    struct stat abierta {}, actual {};
    if (m_nBase < 0 || ::fstat(m_nBase, &abierta) != 0 || ::stat(senda.constData(), &actual) != 0
        || (abierta.st_ino == actual.st_ino && !SinServir(m_nBase)))
        return;
    qCritical("%s has been replaced: the next start serves what is there now", senda.constData());
    ::_exit(1);
}

bool VCAlmacen::ReservaServicio(QString &szError)
{
    m_nCerrojo = ::open(QFile::encodeName(GetSenda(QStringLiteral("lock"))).constData(), O_CREAT | O_RDWR | O_CLOEXEC, 0600);
    if (m_nCerrojo >= 0 && ::flock(m_nCerrojo, LOCK_EX | LOCK_NB) == 0)      // released at the end of the process
        return true;
    szError = errno == EWOULDBLOCK ? QStringLiteral("%1 is being served by another server").arg(m_szDatos)
                                   : GetSenda(QStringLiteral("lock: ")) + QString::fromLocal8Bit(strerror(errno));
    return false;
}

// --- connections

QSqlDatabase VCAlmacen::Base()
{
    VCConexionSql &conexion = GetConexion();
    if (conexion.szNombre.isEmpty()) {
        static std::atomic<int> nConexiones {0};
        conexion.szNombre = QStringLiteral("hilo%1").arg(++nConexiones);
        conexion.base = QSqlDatabase::addDatabase(QStringLiteral("QSQLITE"), conexion.szNombre);
        // "rw": doesn't create a missing file, which the server would take for another database.
        const QUrl url = QUrl::fromLocalFile(GetSenda(QStringLiteral("server.db")));
        conexion.base.setDatabaseName(url.toString(QUrl::FullyEncoded) + QLatin1String("?mode=rw"));
        conexion.base.setConnectOptions(QStringLiteral("QSQLITE_OPEN_URI;QSQLITE_BUSY_TIMEOUT=10000"));
    }
    if (conexion.base.isOpen())
        return conexion.base;
    ExigeBase();
    if (!conexion.base.open())
        throw VCErrorAlmacen(*this, conexion.base.lastError());
    if (&conexion == m_pEscritora.get()) {
        // NORMAL: commits don't wait for the disk, Asegura() does. Checkpoints are rare, because the same
        // pages are written many times between them.
        for (const char *pszAjuste : {"synchronous = NORMAL", "wal_autocheckpoint = 8000", "journal_size_limit = 67108864",
                                      "cache_size = -65536"})
            QSqlQuery(conexion.base).exec(QLatin1String("PRAGMA ") + QLatin1String(pszAjuste));
    }
    return conexion.base;
}

bool VCAlmacen::EstaEscribiendo() { return g_bTieneTurno; }

VCConexionSql &VCAlmacen::GetConexion() const
{
    return g_bTieneTurno ? *m_pEscritora : g_lectora;
}

void VCAlmacen::CierraHilo()
{
    g_lectora.Cierra();
}

// Binds null texts and bytes as empty ones. Only an invalid QVariant becomes NULL.
static QVariant Atado(QVariant const &valor)
{
    if (!valor.isNull() || !valor.isValid())
        return valor;
    return valor.type() == QVariant::ByteArray ? QVariant(QByteArray("")) : QVariant(QString(""));
}

QSqlQuery VCAlmacen::Ejecuta(QString const &szSQL, QVariantList const &valores)
{
    const VCFicherosCerrados::Salvo salvo;
    QSqlQuery consulta(Base());
    consulta.setForwardOnly(true);
    bool bBien = false;
    if (valores.isEmpty()) {
        bBien = consulta.exec(szSQL);
    } else if (consulta.prepare(szSQL)) {
        for (QVariant const &valor : valores)
            consulta.addBindValue(Atado(valor));
        bBien = consulta.exec();
    }
    if (!bBien)
        throw VCErrorAlmacen(*this, consulta.lastError(), szSQL);
    return consulta;
}

void VCAlmacen::Haz(QString const &szSQL, QVariantList const &valores)
{
    VCConsulta(*this, szSQL, valores);
}

QVariant VCAlmacen::Valor(QString const &szSQL, QVariantList const &valores)
{
    VCConsulta consulta(*this, szSQL, valores);
    return consulta.next() ? consulta.value(0) : QVariant();
}

VCConsulta::VCConsulta(VCAlmacen &almacen, QString const &szSQL, QVariantList const &valores)
    : m_conexion(almacen.GetConexion())
{
    const VCFicherosCerrados::Salvo salvo;
    const QSqlDatabase base = almacen.Base();
    std::shared_ptr<QSqlQuery> &pGuardada = m_conexion.consultas[szSQL];
    if (!pGuardada || pGuardada.use_count() > 1) {       // > 1: a caller still reads its rows, so another one is prepared
        m_pConsulta = std::make_shared<QSqlQuery>(base);
        m_pConsulta->setForwardOnly(true);
        if (!m_pConsulta->prepare(szSQL))
            throw VCErrorAlmacen(almacen, m_pConsulta->lastError(), szSQL);
        if (!pGuardada)
            pGuardada = m_pConsulta;
    } else {
        m_pConsulta = pGuardada;
    }
    for (int i = 0; i < valores.size(); i++)
        m_pConsulta->bindValue(i, Atado(valores.at(i)));
    if (!m_pConsulta->exec())
        throw VCErrorAlmacen(almacen, m_pConsulta->lastError(), szSQL);
    m_conexion.nAbiertas++;
}

VCConsulta::~VCConsulta()
{
    m_conexion.nAbiertas--;
    m_pConsulta->finish();                   // an open statement would block the next COMMIT
}

quint32 VCAlmacen::SiguienteNumero(const char *pszContador)
{
    const QString szContador = QLatin1String(pszContador);
    const quint32 nNumero = Valor(QStringLiteral("SELECT valor FROM contadores WHERE nombre = ?"), {szContador}).toUInt() + 1;
    Ejecuta(QStringLiteral("INSERT OR REPLACE INTO contadores VALUES (?, ?)"), {szContador, nNumero});
    return nNumero;
}

void VCAlmacen::Copia(QString const &szSenda)
{
    const QString szPrevia = szSenda + QLatin1String(".new");
    const auto limpia = qScopeGuard([&szPrevia] { QFile::remove(szPrevia); });
    QFile::remove(szPrevia);
    ::close(::open(QFile::encodeName(szPrevia).constData(), O_CREAT | O_RDWR | O_CLOEXEC, 0600));       // only for its owner
    try {
        Ejecuta(QStringLiteral("VACUUM INTO ?"), {szPrevia});
    } catch (VCErrorAlmacen &error) {
        if (error.m_bDisco)                  // the disk of the copy, because only the copy is written
            error.m_szTexto.replace(GetSenda(QStringLiteral("server.db")), szSenda);
        throw;
    }
    // Deletes the sessions from the copy. If the copy is restored, clients may have newer
    // records, so they must log in again.
    Ejecuta(QStringLiteral("ATTACH ? AS copia"), {szPrevia});
    Ejecuta(QStringLiteral("DELETE FROM copia.bloqueos"));
    Ejecuta(QStringLiteral("DELETE FROM copia.sesiones"));
    Ejecuta(QStringLiteral("DETACH copia"));
    if (!QFile::rename(szPrevia, szSenda))
        throw VCErrorAlmacen(QStringLiteral("%1 can't be written").arg(szSenda));
}

int VCAlmacen::GetCopiasQueQuedan() const
{
    const QSettings ajustes(GetSenda(QStringLiteral("server.ini")), QSettings::IniFormat);
    return qMax(0, ajustes.value(QStringLiteral("copies/keep"), 10).toInt());
}

QString VCAlmacen::QuitaCopiasViejas(QString const &szPatron, QString const &szNueva) const
{
    const int nQuedan = GetCopiasQueQuedan();
    const QFileInfo patron(GetSenda(szPatron));
    QFileInfoList copias = patron.dir().entryInfoList({patron.fileName()}, QDir::Files, QDir::Time);
    // Copies that were made while the clock was ahead are old, too.
    std::stable_partition(copias.begin(), copias.end(), [dtNueva = QFileInfo(szNueva).lastModified()](QFileInfo const &copia) {
        return copia.lastModified() <= dtNueva;
    });
    for (QFileInfo const &copia : copias.mid(nQuedan > 0 ? nQuedan : copias.size()))
        QFile::remove(copia.filePath());
    const qint64 nLibres = QStorageInfo(patron.path()).bytesAvailable();
    if (nLibres < 0 || nLibres > QFileInfo(GetSenda(QStringLiteral("server.db"))).size())
        return QString();
    return QStringLiteral("The disk of %1 has %2 MB left, less than the database takes").arg(patron.path()).arg(nLibres >> 20);
}

// --- writing

// One thread waits for the disk on behalf of all threads that had committed when it began. Those
// that commit meanwhile share the next sync.
void VCAlmacen::Asegura()
{
    QMutexLocker cierre(&m_mutexPromesas);
    const quint64 nPropia = ++m_nPromesas;
    while (m_nCumplidas < nPropia) {
        if (m_bAsegurando) {
            m_cumplidas.wait(&m_mutexPromesas);
            continue;
        }
        m_bAsegurando = true;
        const quint64 nHasta = m_nPromesas;
        cierre.unlock();
        // After a failed sync it is unknown what the disk contains. The next start reads
        // it, and clients repeat their requests.
        if (::fdatasync(m_nDiario) != 0) {
            qCritical("%s: %s", qPrintable(GetSenda(QStringLiteral("server.db-wal"))), strerror(errno));
            ::_exit(1);
        }
        cierre.relock();
        m_bAsegurando = false;
        m_nCumplidas = nHasta;
        m_cumplidas.wakeAll();
    }
}

struct VCAlmacen::Tanda {
    QList<std::function<void()> const *> partes;
    QWaitCondition acabada;
    bool bAcabada = false;
    std::exception_ptr pError;
};

// The first call of a batch waits until it can write. Then it also runs the functions of
// all calls that were added meanwhile.
void VCAlmacen::PrometeEnTanda(std::function<void()> const &escribe)
{
    QMutexLocker cierre(&m_mutexTandas);
    const bool bPrimera = !m_pTanda;
    if (bPrimera)
        m_pTanda = std::make_shared<Tanda>();
    const std::shared_ptr<Tanda> pTanda = m_pTanda;
    pTanda->partes.append(&escribe);
    if (bPrimera) {
        cierre.unlock();
        EscribeTanda(*pTanda);
        cierre.relock();
        pTanda->bAcabada = true;
        pTanda->acabada.wakeAll();
    }
    while (!pTanda->bAcabada)
        pTanda->acabada.wait(&m_mutexTandas);
    if (pTanda->pError)
        std::rethrow_exception(pTanda->pError);
}

void VCAlmacen::EscribeTanda(Tanda &tanda)
{
    const auto cierraTanda = [&] {
        QMutexLocker cierre(&m_mutexTandas);
        if (m_pTanda.get() == &tanda)
            m_pTanda.reset();
    };
    try {
        VCEscritura escritura(*this);
        cierraTanda();
        for (std::function<void()> const *pParte : qAsConst(tanda.partes))
            (*pParte)();
        escritura.Confirma();
    } catch (...) {
        cierraTanda();
        tanda.pError = std::current_exception();
    }
}

void VCAlmacen::CedeTurno()
{
    QThread::msleep(1);                      // otherwise this thread could lock the mutex again at once
}

// Most writes are shorter than the time that a sleeping thread needs to wake up. So one of the waiting
// threads tries for a moment without sleeping.
std::unique_lock<QMutex> VCAlmacen::TomaTurno()
{
    std::unique_lock<QMutex> turno(m_mutexEscritura, std::try_to_lock);
    if (!turno && !m_bHayDespierto.exchange(true)) {
        const QDeadlineTimer plazo(std::chrono::microseconds(300), Qt::PreciseTimer);
        while (!turno.try_lock() && !plazo.hasExpired())
            QThread::yieldCurrentThread();
        m_bHayDespierto = false;
    }
    if (!turno)
        turno.lock();
    return turno;
}

VCEscritura::VCEscritura(VCAlmacen &almacen, bool bPromesa)
    : m_almacen(almacen), m_turno(almacen.TomaTurno()), m_bPromesa(bPromesa)
{
    g_bTieneTurno = true;
    auto sinEmpezar = qScopeGuard([] { g_bTieneTurno = false; });
    almacen.Haz(QStringLiteral("BEGIN IMMEDIATE"), {});
    sinEmpezar.dismiss();
}

VCEscritura::~VCEscritura()
{
    if (!m_turno)
        return;
    QSqlQuery(m_almacen.Base()).exec(QStringLiteral("ROLLBACK"));
    g_bTieneTurno = false;
}

void VCEscritura::Confirma()
{
    // Checks the database file every ten milliseconds at most: at each commit this would slow down writes by a tenth. If a
    // copy is restored, the last changes are lost in any case.
    if (m_almacen.m_baseVista.hasExpired()) {
        m_almacen.ExigeBase();
        m_almacen.m_baseVista.setRemainingTime(10);
    }
    m_almacen.Haz(QStringLiteral("COMMIT"), {});
    Q_ASSERT_X(m_almacen.m_pEscritora->nAbiertas == 0, "Confirma", "a statement would be ended in another thread's turn");
    g_bTieneTurno = false;
    m_turno.unlock();
    if (m_bPromesa)
        m_almacen.Asegura();
}
