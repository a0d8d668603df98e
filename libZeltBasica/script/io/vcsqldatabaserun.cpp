/*
 * Lets scripts work with an external database through Qt SQL, with one named connection and one
 * current query for each object. configure() stores the connection data, open() passes them to
 * OpenBD(), executeSQL() replaces the current query, and nextRegister() and getColumn() read its
 * rows. Opening and executing return false on failure and leave the text for getLastError().
 * VCPasada lets the body of a loop run other queries without losing the one being looped over.
 * Descriptions of tables are cached until another table is asked for or the connection is opened
 * or closed.
 */
#include "vcsqldatabaserun.h"
#include "model/values/vcenumlist.h"
#include "processes/vcintento.h"
#include "script/registraclase.h"
#include <QSqlDriver>
#include <QSqlError>
#include <algorithm>
#include <atomic>

// --- Drivers -----------------------------------------------------------------------------------------------------------

static constexpr struct { char const *szDriver, *szDescripcion; } aDrivers[] = {
    {"QODBC", QT_TRANSLATE_NOOP("VCSqlDataBaseRun", "ODBC (compatible Microsoft SQL Server)")},
    {"QPSQL", QT_TRANSLATE_NOOP("VCSqlDataBaseRun", "PostgreSQL (versión 7.3 y superiores)")},
    {"QSQLITE", QT_TRANSLATE_NOOP("VCSqlDataBaseRun", "SQLite versión 3")},
};

QStringList VCSqlDataBaseRun::GetAvailableDriverList()
{
    QStringList drivers = QSqlDatabase::drivers();
    for (char const *szAntiguo : {"QSQLITE2", "QMYSQL3", "QOCI8", "QODBC3", "QPSQL7", "QTDS7"})
        drivers.removeAll(QLatin1String(szAntiguo));
    return drivers;
}

QStringList VCSqlDataBaseRun::GetQtDriverList()
{
    QStringList drivers;
    for (auto const &driver : aDrivers)
        drivers.append(QLatin1String(driver.szDriver));
    return drivers;
}

QString VCSqlDataBaseRun::GetDescriptionDriverSql(QString const &szDriver)
{
    // A driver without an entry in aDrivers keeps its own name as description.
    QString szDescripcion = szDriver;
    for (auto const &driver : aDrivers) {
        if (!szDriver.compare(QLatin1String(driver.szDriver), Qt::CaseInsensitive))
            szDescripcion = tr(driver.szDescripcion);
    }
    // Searches the list without obsolete names, so QODBC3 gets the suffix even if Qt reports it as
    // installed.
    return GetAvailableDriverList().contains(szDriver, Qt::CaseInsensitive) ? szDescripcion : szDescripcion + tr(" [plugin no disponible]");
}

static void AddItems(QStringList const &drivers, VCEnumList &lista)
{
    for (QString const &szDriver : drivers)
        lista.addItem(VCSqlDataBaseRun::GetDescriptionDriverSql(szDriver), szDriver);
}

void VCSqlDataBaseRun::GetAvailableDriverList(VCEnumList &lista)
{
    lista = VCEnumList();
    AddItems(GetAvailableDriverList(), lista);
}

void VCSqlDataBaseRun::GetAllDriverList(VCEnumList &lista)
{
    // Drivers with a description come first, then the other installed ones. With QSQLITE and
    // QMYSQL installed the list is QODBC, QPSQL, QSQLITE, QMYSQL.
    QStringList drivers = GetQtDriverList();
    for (QString const &szDriver : GetAvailableDriverList()) {
        if (!drivers.contains(szDriver, Qt::CaseInsensitive))
            drivers.append(szDriver);
    }
    lista = VCEnumList();
    AddItems(drivers, lista);
}

// --- Connection --------------------------------------------------------------------------------------------------------

static QString NuevaConexion()
{
    // Qt connection names are shared by the whole process, and adding a name twice replaces the
    // first connection. The counter is atomic because objects may be created on several threads.
    static std::atomic<int> nUltima {0};
    return QStringLiteral("KorlanConnection%1").arg(++nUltima);
}

VCSqlDataBaseRun::VCSqlDataBaseRun(QObject *pParent)
    : QObject(pParent)
    , m_szConexion(NuevaConexion())
{
}

VCSqlDataBaseRun::~VCSqlDataBaseRun()
{
    // Qt keeps a connection registered under its name until it is removed, so destroying m_base
    // alone would leave it behind.
    close();
}

bool VCSqlDataBaseRun::Falla(QString const &szError)
{
    m_szUltimoError = szError;
    return false;
}

void VCSqlDataBaseRun::configure(QString szDriverName, QString szDatabaseName, QString szConnectOptions, QString szHost, int nPort)
{
    // Qt compares driver names exactly, so "qsqlite" has to become "QSQLITE" before the test.
    m_szDriver = szDriverName.toUpper();
    // A driver that isn't installed is not reported here. Its name is emptied, and open() then
    // fails in OpenBD() with the error text.
    if (!QSqlDatabase::isDriverAvailable(m_szDriver))
        m_szDriver.clear();
    m_szBase = szDatabaseName;
    m_szOpciones = szConnectOptions;
    m_szServidor = szHost;
    m_nPuerto = nPort;
}

bool VCSqlDataBaseRun::open(QString szUser, QString szPassword)
{
    return OpenBD(m_szDriver, m_szBase, szUser, szPassword, m_szOpciones, m_szServidor, m_nPuerto);
}

bool VCSqlDataBaseRun::OpenBD(QString const &szDriver, QString const &szBase, QString const &szUsuario, QString const &szPassword,
                              QString const &szOpciones, QString const &szServidor, int nPuerto)
{
    LimpiaCacheCatalogo();
    LimpiaCacheIndexCatalogo();
    m_szUltimoError.clear();
    // Tested before close(), so a connection that is already open survives a request for an
    // unavailable driver.
    if (!QSqlDatabase::isDriverAvailable(szDriver))
        return Falla(tr("El driver de base de datos especificado no está disponible"));
    // Releases the connection name, which addDatabase() uses again in the next line.
    close();
    m_base = QSqlDatabase::addDatabase(szDriver, m_szConexion);
    m_base.setDatabaseName(szBase);
    // Empty texts, and a port of -1 below, are not passed on, so the defaults of the driver apply.
    if (!szUsuario.isEmpty())
        m_base.setUserName(szUsuario);
    if (!szPassword.isEmpty())
        m_base.setPassword(szPassword);
    if (!szServidor.isEmpty())
        m_base.setHostName(szServidor);
    if (!szOpciones.isEmpty())
        m_base.setConnectOptions(szOpciones);
    if (nPuerto != -1)
        m_base.setPort(nPuerto);
    return m_base.open() || Falla(m_base.lastError().text());
}

void VCSqlDataBaseRun::close()
{
    // The query refers to the connection too, so it is released before the connection is removed.
    m_pConsulta.reset();
    m_base.close();
    m_base = QSqlDatabase();                              // removeDatabase() requires that the connection is unused
    // The name is not registered if open() was never called or close() has already run.
    if (QSqlDatabase::contains(m_szConexion))
        QSqlDatabase::removeDatabase(m_szConexion);
    LimpiaCacheCatalogo();
    LimpiaCacheIndexCatalogo();
}

// --- Statements --------------------------------------------------------------------------------------------------------

bool VCSqlDataBaseRun::executeSQL(QString szSQL, bool bForwardOnly)
{
    if (szSQL.isEmpty())
        return Falla(tr("Comando SQL vacío"));
    if (!isOpen())
        return Falla(tr("No existe conexión activa a ninguna base de datos"));
    // Creates a new query and doesn't reuse the old object, because a VCPasada may still hold that
    // one to continue its loop.
    m_pConsulta = std::make_shared<QSqlQuery>(m_base);
    m_bTrasLaUltima = false;
    // Only has effect if it is set before exec().
    m_pConsulta->setForwardOnly(bForwardOnly);
    m_pConsulta->exec(szSQL);
    if (m_pConsulta->isActive()) {
        // A statement that returns no rows may have changed data, so its first 80 characters are
        // reported to VCIntento.
        if (!m_pConsulta->isSelect())
            VCIntento::NoSeDeshace(QStringLiteral("SQL: ") + szSQL.left(80));
        return true;
    }
    // The error text has to be read before the query is released.
    Falla(m_pConsulta->lastError().text());
    m_pConsulta.reset();
    return false;
}

int VCSqlDataBaseRun::numRows() const
{
    if (!m_pConsulta)
        return -1;
    if (!m_pConsulta->isSelect())
        return m_pConsulta->numRowsAffected();
    // A forward-only query can't return to its row after a search for the last one, so size() is
    // used even though it may be -1.
    if (m_base.driver()->hasFeature(QSqlDriver::QuerySize) || m_pConsulta->isForwardOnly())
        return m_pConsulta->size();
    // Example: on row 3 of 10, last() moves to row 9, the result is 10, and seek(3) restores the
    // position.
    const int nActual = m_pConsulta->at();                // the driver doesn't know the number of rows: finds the last one
    const int nFilas = m_pConsulta->last() ? m_pConsulta->at() + 1 : 0;
    m_pConsulta->seek(nActual);
    return nFilas;
}

// Remembers the current query and becomes the innermost pass. The previous one is kept in
// m_pExterior, so nested loops form a stack.
VCSqlDataBaseRun::VCPasada::VCPasada(VCSqlDataBaseRun &base)
    : m_base(base)
    , m_pConsulta(base.m_pConsulta)
    , m_pExterior(std::exchange(base.m_pPasada, this))
{
}

VCSqlDataBaseRun::VCPasada::~VCPasada()
{
    // Done before the test below, because m_pPasada would otherwise point to a destroyed object
    // once the connection is closed.
    m_base.m_pPasada = m_pExterior;
    // If the pass has closed the connection, its query must not come back, since it belonged to
    // that connection.
    if (!m_base.isOpen())
        return;
    m_base.m_pConsulta = m_pConsulta;
    // Takes the flag of this pass and discards what inner loops have set. If an inner loop calls
    // goAfterLastRecord(), only its own m_bAcaba becomes true, so the outer loop continues with
    // its next row.
    m_base.m_bTrasLaUltima = m_bAcaba;
}

bool VCSqlDataBaseRun::nextRegister()
{
    // After goAfterLastRecord() this returns false without moving the query.
    return HayFilas() && !m_bTrasLaUltima && m_pConsulta->next();
}

bool VCSqlDataBaseRun::goBeforeFirstRecord()
{
    if (!m_pConsulta)
        return Falla(tr("No existe ninguna instrucción SQL en ejecución"));
    if (m_pConsulta->isForwardOnly())
        return Falla(tr("No es posible ir al primer registro de la lista si está activo el modo 'Solo avanzar'"));
    m_bTrasLaUltima = false;
    // seek() returns false for this position even though it moves there, so the result is ignored.
    // The following nextRegister() reads the first row.
    m_pConsulta->seek(QSql::BeforeFirstRow);
    return true;
}

// Only sets flags: moving the query to its end would read all rows, and not all drivers then stop there.
void VCSqlDataBaseRun::goAfterLastRecord()
{
    m_bTrasLaUltima = true;
    if (m_pPasada)
        m_pPasada->m_bAcaba = true;
}

int VCSqlDataBaseRun::getColumnCount() const
{
    return HayFilas() ? m_pConsulta->record().count() : 0;
}

QString VCSqlDataBaseRun::getColumnName(int nNumCol) const
{
    return HayFilas() ? m_pConsulta->record().fieldName(nNumCol) : QString();
}

QVariant VCSqlDataBaseRun::getColumn(QString szNombreCol) const
{
    // An unknown name gives index -1, for which the other overload returns an invalid QVariant.
    return HayFilas() ? getColumn(m_pConsulta->record().indexOf(szNombreCol)) : QVariant();
}

QVariant VCSqlDataBaseRun::getColumn(int nNumCol) const
{
    // isValid() is false until nextRegister() has reached a row, so there is no value before the
    // first call.
    return HayFilas() && !m_bTrasLaUltima && m_pConsulta->isValid() && nNumCol >= 0 ? m_pConsulta->value(nNumCol) : QVariant();
}

// --- Descriptions of tables --------------------------------------------------------------------------------------------

void VCSqlDataBaseRun::LimpiaCacheCatalogo()
{
    m_szTablaCampos.clear();
    m_campos = QSqlRecord();
    m_nCampo = -1;
    m_campo = QSqlField();
}

void VCSqlDataBaseRun::LimpiaCacheIndexCatalogo()
{
    m_szTablaIndice.clear();
    m_indice = QSqlIndex();
}

// The reference is to a member, and a call for another table overwrites what it refers to.
QSqlRecord const &VCSqlDataBaseRun::GetSqlRecord(QString const &szTabla)
{
    if (m_szTablaCampos != szTabla) {
        LimpiaCacheCatalogo();
        m_szTablaCampos = szTabla;
        m_campos = m_base.record(szTabla);
    }
    return m_campos;
}

QSqlField const &VCSqlDataBaseRun::GetSqlField(QString const &szTabla, int nCampo)
{
    // Must come before the comparison: for a new table it resets m_nCampo to -1. Otherwise, after
    // field 2 of one table, field 2 of the next would return the old description.
    QSqlRecord const &campos = GetSqlRecord(szTabla);
    if (m_nCampo != nCampo) {
        m_nCampo = nCampo;
        m_campo = campos.field(nCampo);
    }
    return m_campo;
}

QSqlIndex const &VCSqlDataBaseRun::GetSqlPrimaryIndex(QString const &szTabla)
{
    // The index has its own table name, so asking for the fields of another table doesn't discard
    // it.
    if (m_szTablaIndice != szTabla) {
        m_szTablaIndice = szTabla;
        m_indice = m_base.primaryIndex(szTabla);
    }
    return m_indice;
}

QStringList VCSqlDataBaseRun::tables(int nType) const { return isOpen() ? m_base.tables(QSql::TableType(nType)) : QStringList(); }
// These functions test isOpen() first, so a closed connection gives the default and doesn't put an
// empty description in the cache.
int VCSqlDataBaseRun::fieldCount(QString sz) { return isOpen() ? GetSqlRecord(sz).count() : 0; }
QString VCSqlDataBaseRun::fieldName(QString sz, int n) { return isOpen() ? GetSqlField(sz, n).name() : QString(); }
QVariant VCSqlDataBaseRun::fieldDefaultValue(QString sz, int n) { return isOpen() ? GetSqlField(sz, n).defaultValue() : QVariant(); }
bool VCSqlDataBaseRun::fieldIsAutoValue(QString sz, int n) { return isOpen() && GetSqlField(sz, n).isAutoValue(); }
int VCSqlDataBaseRun::fieldLength(QString sz, int n) { return isOpen() ? GetSqlField(sz, n).length() : -1; }
int VCSqlDataBaseRun::fieldPrecision(QString sz, int n) { return isOpen() ? GetSqlField(sz, n).precision() : -1; }
// The 0 for a closed connection is the value of Invalid in Type.
int VCSqlDataBaseRun::fieldType(QString sz, int n) { return isOpen() ? int(GetSqlField(sz, n).type()) : 0; }
QString VCSqlDataBaseRun::primaryIndexName(QString sz) { return isOpen() ? GetSqlPrimaryIndex(sz).name() : QString(); }
int VCSqlDataBaseRun::primaryIndexFieldCount(QString sz) { return isOpen() ? GetSqlPrimaryIndex(sz).count() : 0; }
QString VCSqlDataBaseRun::primaryIndexFieldName(QString sz, int n) { return isOpen() ? GetSqlPrimaryIndex(sz).fieldName(n) : QString(); }

// --- Scripts -----------------------------------------------------------------------------------------------------------

static QScriptValue mySpecialSqlDatabaseConstructor(QScriptContext *, QScriptEngine *pMotor)
{
    // Arguments of the script's constructor call are ignored; the connection data come from
    // configure(). The engine becomes the QObject parent, and a parent deletes its children when
    // it is destroyed.
    return CedeAlScript(*pMotor, new VCSqlDataBaseRun(pMotor));
}

void registerVSqlDatabaseClass(QScriptEngine *pMotor)
{
    RegistraClaseScript(pMotor, "VSqlDatabase", VCSqlDataBaseRun::staticMetaObject, mySpecialSqlDatabaseConstructor);
}
