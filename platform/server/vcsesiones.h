#pragma once
#include <QByteArray>
#include <QHash>
#include <QList>
#include <QMutex>
#include <QWaitCondition>
#include <atomic>
#include <memory>

class VCAlmacen;

// The running commands of one session.
class VCEnCurso
{
public:
    // Call this before a command. If the client has lost a connection on which another command (without eNoSeEspera) is
    // still running, waits up to 30 seconds for its end: it could otherwise undo the work of the new command.
    void Empieza(int nDescriptor, bool bCambia);
    void Acaba(int nDescriptor, bool bCambia);           // call before the connection is closed
    bool Hay() const;

    static bool SeHaIdo(int nDescriptor);                // true: the client has disconnected

private:
    mutable QMutex m_mutex;
    QWaitCondition m_acabado;
    QList<int> m_descriptores;                           // sockets of the running commands without eNoSeEspera
    int m_nLecturas = 0;
};

// A session with the server. Each command names its session by a key, because a connection can serve several sessions.
struct VCSesion {
    quint32 nNumero = 0;
    quint8 nTipo = 0;                        // VCEngancheInfo::ETipo
    quint32 nUsuario = 0;
    quint32 nFamilia = 0;                    // the same for all sessions of one running program
    int nSistema = -1;                       // VSysInfo::ePlatformSO of the client
    QString szIdioma;                        // the program's QLocale::name(); empty: unknown
    QByteArray clave;                        // SHA-256 of the session key, which isn't stored
    std::atomic<qint32> nInstancia {0};      // 0: none
    std::atomic<qint64> nUso {0};            // time of the last use, seconds since 1970
    std::atomic<qint64> nUsoGuardado {0};
    // Each connection whose last command belonged to this session has a copy. HaColgado() counts them.
    const std::shared_ptr<void> pLinea = std::make_shared<char>();
    std::atomic<quint32> nMarca {0};         // sequence number at its last request for changes
    std::atomic<quint32> nMarcaVieja {0};    // sequence number at the request before that one
    VCEnCurso enCurso;
    std::atomic<bool> bViva {true};
};
using VCSesionPtr = std::shared_ptr<VCSesion>;

// The open sessions. They stay open after a restart of the server.
class VCSesiones
{
public:
    static constexpr int nSegundosCallada = 60;          // programs send something every twelve seconds
    static constexpr int nSegundosOlvidada = 180;        // sessions that are silent for so long don't block an instance

    explicit VCSesiones(VCAlmacen &almacen);

    void Recarga();                          // reads the table again; call after changes that don't use this class
    // Opens a session and returns its key, of which the server only stores a hash. nFamilia 0: a new family.
    QByteArray Crea(quint8 nTipo, quint32 nUsuario, quint32 nFamilia, qint32 nInstancia, int nSistema, quint32 nMarca = 0,
                    QString const &szIdioma = QString());
    VCSesionPtr Busca(QByteArray const &clave);          // null: unknown or expired
    bool EstaViva(VCSesion &sesion);                     // also updates the time of its last use
    void Termina(VCSesionPtr const &sesion);
    void Ata(VCSesionPtr const &sesion, qint32 nInstancia, quint32 nMarca);
    VCSesionPtr GetPorNumero(quint32 nNumero) const;
    QList<VCSesionPtr> GetTodas() const;
    QList<VCSesionPtr> GetFamilia(quint32 nFamilia) const;
    QList<VCSesionPtr> GetCaducadas() const;
    qint64 GetSilencio(quint32 nFamilia) const;          // seconds since its last command; 0 while one is running
    qint64 GetSinOir(quint32 nFamilia) const;            // seconds since its last command was received
    bool HaColgado(quint32 nFamilia) const;              // true: no connection left; the program has probably ended

    static qint64 Ahora();
    static qint64 GetVida(quint8 nTipo);                 // seconds until an unused session expires

private:
    VCAlmacen &m_almacen;
    mutable QMutex m_mutex;                              // guards the tables, not the sessions in them
    QHash<QByteArray, VCSesionPtr> m_sesiones;           // by the key's SHA-256
    QHash<quint32, QHash<QByteArray, VCSesionPtr>> m_familias;           // by family and key
};
