#pragma once
#include <QDeadlineTimer>
#include <QMutex>
#include <QSqlDatabase>
#include <QSqlQuery>
#include <QVariantList>
#include <QWaitCondition>
#include <atomic>
#include <functional>
#include <memory>
#include <mutex>

class QFile;
class VCAlmacen;
struct VCConexionSql;

class QSqlError;

// Thrown after errors, mostly of the database. Ends the current command if nothing catches it before.
class VCErrorAlmacen
{
public:
    explicit VCErrorAlmacen(QString const &szTexto) : m_szTexto(szTexto) {}
    VCErrorAlmacen(VCAlmacen const &almacen, QSqlError const &error, QString const &szSQL = QString());
    QString m_szTexto;
    bool m_bDisco = false;                   // true: the disk is full, damaged or read-only
};

// The data folder and its database. Each thread reads with a connection of its own. All writes share one
// connection, which a thread uses while it has a VCEscritura. So its cached pages stay valid: SQLite empties the
// cache of a connection after another one has written.
class VCAlmacen
{
public:
    explicit VCAlmacen(QString const &szDatos);
    ~VCAlmacen();

    bool Abre(QString &szError);             // creates missing folders and tables
    bool EsNuevo() const { return m_bNuevo; }            // true: Abre() has created the tables
    bool ReservaServicio(QString &szError);  // false: another server uses this folder, or an error has occurred

    QString GetSenda(QString const &szRelativa = QString()) const;
    QSqlDatabase Base();
    static void CierraHilo();                // call at the end of a thread: closes its connection
    // Runs one statement with its values in the order of the question marks. Throws VCErrorAlmacen.
    QSqlQuery Ejecuta(QString const &szSQL, QVariantList const &valores = {});
    void Haz(QString const &szSQL, QVariantList const &valores);                 // prepared only once: see VCConsulta
    QVariant Valor(QString const &szSQL, QVariantList const &valores = {});       // first column of the first row
    quint32 SiguienteNumero(const char *pszContador);                             // only with a VCEscritura
    void Copia(QString const &szSenda);      // copies the database, or throws VCErrorAlmacen
    // Number of copies to keep, from copies/keep in server.ini. 0: the value isn't a number above 0.
    int GetCopiasQueQuedan() const;
    // Deletes old copies that match szPatron. Keeps GetCopiasQueQuedan(), including szNueva, and all if this is 0. Returns a
    // warning if the disk has little room left, otherwise an empty text.
    QString QuitaCopiasViejas(QString const &szPatron, QString const &szNueva) const;
    // Calls escribe in a VCEscritura that survives a power cut. It is shared with calls of other threads at the same time:
    // escribe may run on another thread, and if one function fails, all calls fail.
    void PrometeEnTanda(std::function<void()> const &escribe);
    static bool EstaEscribiendo();           // true: this thread has a VCEscritura, and sees its changes
    static void CedeTurno();                 // call between portions of long work: lets others write

    // A counter that is shared between processes. It is incremented after changes, for example by "haldur user". The server
    // compares it before each command of a client.
    quint64 GetCambios() const { return m_pCambios->load(std::memory_order_acquire); }
    void AnotaCambio() { m_pCambios->fetch_add(1, std::memory_order_acq_rel); }

private:
    friend class VCConsulta;
    friend class VCEscritura;
    struct Tanda;
    void EscribeTanda(Tanda &tanda);
    VCConexionSql &GetConexion() const;
    std::unique_lock<QMutex> TomaTurno();
    void ExigeBase() const;                  // ends the program if the database file was replaced
    void Asegura();                          // waits until all committed changes are on the disk

    QString m_szDatos;
    bool m_bNuevo = false;
    QMutex m_mutexEscritura;                 // locked by each VCEscritura, because SQLite has one writer
    std::atomic<bool> m_bHayDespierto {false};
    const std::unique_ptr<VCConexionSql> m_pEscritora;   // used by the thread that has locked m_mutexEscritura
    std::unique_ptr<QFile> m_pFicheroCambios;
    std::atomic<quint64> *m_pCambios = nullptr;          // in this file, which is mapped into memory
    int m_nCerrojo = -1;
    int m_nBase = -1;                        // database file; never closed: this would release SQLite's locks
    int m_nDiario = -1;                      // SQLite's write-ahead log, which stays while the writer is connected
    QDeadlineTimer m_baseVista;              // until it expires, commits don't call ExigeBase()

    QMutex m_mutexTandas;                    // guards m_pTanda and the data of batches
    std::shared_ptr<Tanda> m_pTanda;         // batch that still accepts calls

    QMutex m_mutexPromesas;                  // guards everything below
    QWaitCondition m_cumplidas;
    quint64 m_nPromesas = 0;                 // number of commits that must reach the disk
    quint64 m_nCumplidas = 0;                // how many of these have reached it
    bool m_bAsegurando = false;
};

// A statement that is used often: prepared only once for each connection.
class VCConsulta
{
public:
    VCConsulta(VCAlmacen &almacen, QString const &szSQL, QVariantList const &valores);
    ~VCConsulta();
    VCConsulta(VCConsulta const &) = delete;
    VCConsulta &operator=(VCConsulta const &) = delete;
    bool next() { return m_pConsulta->next(); }
    QVariant value(int n) const { return m_pConsulta->value(n); }

private:
    VCConexionSql &m_conexion;
    std::shared_ptr<QSqlQuery> m_pConsulta;
};

// An SQL transaction, which is rolled back unless Confirma() is called. Each VCConsulta and
// QSqlQuery in it must be destroyed before its end.
class VCEscritura
{
public:
    explicit VCEscritura(VCAlmacen &almacen, bool bPromesa = true);      // bPromesa: survives a power cut
    ~VCEscritura();
    VCEscritura(VCEscritura const &) = delete;
    VCEscritura &operator=(VCEscritura const &) = delete;
    void Promete() { m_bPromesa = true; }
    void Confirma();                         // commits; with bPromesa waits for the disk

private:
    VCAlmacen &m_almacen;
    std::unique_lock<QMutex> m_turno;
    bool m_bPromesa;
};
