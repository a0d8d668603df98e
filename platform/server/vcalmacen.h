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

// What the database refused. Ends the command under way; nothing of it is kept.
class VCErrorAlmacen
{
public:
    explicit VCErrorAlmacen(QString const &szTexto) : m_szTexto(szTexto) {}
    VCErrorAlmacen(VCAlmacen const &almacen, QSqlError const &error, QString const &szSQL = QString());
    QString m_szTexto;
    bool m_bDisco = false;                   // full, broken or read-only
};

// The data folder and its database. Each thread reads through a connection of its own. Inside a VCEscritura all statements go
// through the one that writes, whose pages stay cached: SQLite empties a connection's cache when another one has written.
class VCAlmacen
{
public:
    explicit VCAlmacen(QString const &szDatos);
    ~VCAlmacen();

    bool Abre(QString &szError);             // makes the folder and the tables when they are missing
    bool EsNuevo() const { return m_bNuevo; }            // Abre has made the tables
    bool ReservaServicio(QString &szError);  // false while another server serves this folder

    QString GetSenda(QString const &szRelativa = QString()) const;
    QSqlDatabase Base();
    static void CierraHilo();                // at a thread's end: what it leaves may outlive the program's other objects
    // Runs one statement with its values in the order of the question marks. Throws VCErrorAlmacen.
    QSqlQuery Ejecuta(QString const &szSQL, QVariantList const &valores = {});
    void Haz(QString const &szSQL, QVariantList const &valores);                 // the same, prepared once: see VCConsulta
    QVariant Valor(QString const &szSQL, QVariantList const &valores = {});       // first column of the first row
    quint32 SiguienteNumero(const char *pszContador);                             // inside a VCEscritura
    void Copia(QString const &szSenda);      // of the database as it is, whole or not at all. Throws VCErrorAlmacen
    // Only the latest of those that match stay in their folder, as many as copies/keep in server.ini says, szNueva always. Answers what
    // the server has to say about the room that is left.
    QString QuitaCopiasViejas(QString const &szPatron, QString const &szNueva) const;
    // As a VCEscritura that is a promise, shared with all who ask at the same time: any of their threads may run it, and
    // they fail together.
    void PrometeEnTanda(std::function<void()> const &escribe);
    static bool EstaEscribiendo();           // this thread, in a VCEscritura: it sees what no other one does yet
    static void CedeTurno();                 // between the portions of a long work: lets the other writers pass

    // Verbs run in processes of their own; each raises this counter, and the server looks at it for every command.
    quint64 GetCambios() const { return m_pCambios->load(std::memory_order_acquire); }
    void AnotaCambio() { m_pCambios->fetch_add(1, std::memory_order_acq_rel); }

private:
    friend class VCConsulta;
    friend class VCEscritura;
    struct Tanda;
    void EscribeTanda(Tanda &tanda);
    VCConexionSql &GetConexion() const;
    std::unique_lock<QMutex> TomaTurno();
    void ExigeBase() const;                  // ends the program once another database stands in its place
    void Asegura();                          // returns once all that is committed lies on the disk

    QString m_szDatos;
    bool m_bNuevo = false;
    QMutex m_mutexEscritura;                 // SQLite has one writer: the turn to be it
    std::atomic<bool> m_bHayDespierto {false};
    const std::unique_ptr<VCConexionSql> m_pEscritora;   // goes from thread to thread with the turn
    std::unique_ptr<QFile> m_pFicheroCambios;
    std::atomic<quint64> *m_pCambios = nullptr;          // lies in that file, shared between the processes
    int m_nCerrojo = -1;
    int m_nBase = -1;                        // of the database; never closed, SQLite's locks would go with it
    int m_nDiario = -1;                      // SQLite's write-ahead log, which stays while the writer is connected
    QDeadlineTimer m_baseVista;              // in the writer's turn: until then it needn't ask ExigeBase() again

    QMutex m_mutexTandas;                    // guards the next member and what the batches hold
    std::shared_ptr<Tanda> m_pTanda;         // the one that can still be joined

    QMutex m_mutexPromesas;                  // guards everything below
    QWaitCondition m_cumplidas;
    quint64 m_nPromesas = 0;                 // commits that asked for the disk …
    quint64 m_nCumplidas = 0;                // … and how many of them are there
    bool m_bAsegurando = false;
};

// One statement of those that come again and again: prepared once for each thread. What it found is read before the same
// statement runs again.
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

// One SQL transaction: undone unless Confirma() is reached. No VCConsulta or QSqlQuery made in it may live beyond that.
class VCEscritura
{
public:
    explicit VCEscritura(VCAlmacen &almacen, bool bPromesa = true);      // a promise survives a power cut
    ~VCEscritura();
    VCEscritura(VCEscritura const &) = delete;
    VCEscritura &operator=(VCEscritura const &) = delete;
    void Promete() { m_bPromesa = true; }
    void Confirma();                         // ends the turn to write; a promise waits for the disk after that

private:
    VCAlmacen &m_almacen;
    std::unique_lock<QMutex> m_turno;
    bool m_bPromesa;
};
