#pragma once
#include <QMutex>
#include <QSqlDatabase>
#include <QSqlQuery>
#include <QVariantList>
#include <QWaitCondition>
#include <atomic>
#include <memory>

class QFile;

// What the database refused. Ends the command under way; nothing of it is kept.
class VCErrorAlmacen
{
public:
    explicit VCErrorAlmacen(QString const &szTexto) : m_szTexto(szTexto) {}
    QString m_szTexto;
};

// The data folder and its database. Each thread has a connection of its own; writing goes through VCEscritura.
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
    static void CedeTurno();                 // between the portions of a long work: lets the other writers pass

    // Verbs run in processes of their own; each raises this counter, and the server looks at it for every command.
    quint64 GetCambios() const { return m_pCambios->load(std::memory_order_acquire); }
    void AnotaCambio() { m_pCambios->fetch_add(1, std::memory_order_acq_rel); }

private:
    friend class VCEscritura;
    void Asegura();                          // returns once all that is committed lies on the disk

    QString m_szDatos;
    bool m_bNuevo = false;
    QMutex m_mutexEscritura;                 // SQLite has one writer: the turn to be it
    std::unique_ptr<QFile> m_pFicheroCambios;
    std::atomic<quint64> *m_pCambios = nullptr;          // lies in that file, shared between the processes
    int m_nCerrojo = -1;
    int m_nDiario = -1;                      // SQLite's write-ahead log, which stays while the main thread is connected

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
    std::shared_ptr<QSqlQuery> m_pConsulta;
};

// One SQL transaction: undone unless Confirma() is reached.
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
    QMutexLocker m_turno;
    bool m_bPromesa;
    bool m_bAcabada = false;
};
