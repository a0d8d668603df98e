#pragma once
#include <QByteArray>
#include <QHash>
#include <QList>
#include <QMutex>
#include <QWaitCondition>
#include <atomic>
#include <memory>

class VCAlmacen;

// The commands of one session that are being done, by their connection.
class VCEnCurso
{
public:
    // A client that lost its connection goes on over another one: what it had asked for there ends first, or the old
    // command would undo the new one's work.
    void Empieza(int nDescriptor, bool bCambia);
    void Acaba(int nDescriptor, bool bCambia);           // before the connection is closed
    bool Hay() const;

    static bool SeHaIdo(int nDescriptor);                // the client at the other end

private:
    mutable QMutex m_mutex;
    QWaitCondition m_acabado;
    QList<int> m_descriptores;                           // of those that change something
    int m_nLecturas = 0;
};

// What a session key opens. Found anew for every command: a connection may carry several keys in turn.
struct VCSesion {
    quint32 nNumero = 0;
    quint8 nTipo = 0;                        // VCEngancheInfo::ETipo
    quint32 nUsuario = 0;
    quint32 nFamilia = 0;                    // the sessions of one running program; owns transactions and mail
    int nSistema = -1;                       // VSysInfo::ePlatformSO of the client
    QString szIdioma;                        // of the program, as QLocale names it; empty: nobody has told
    QByteArray clave;                        // the key's SHA-256: the key itself is not kept
    std::atomic<qint32> nInstancia {0};      // 0: none
    std::atomic<qint64> nUso {0};            // seconds since 1970
    std::atomic<qint64> nUsoGuardado {0};
    const std::shared_ptr<void> pLinea = std::make_shared<char>();       // each connection that speaks for it holds that, too
    std::atomic<quint32> nMarca {0};         // changes up to here were told at its last question …
    std::atomic<quint32> nMarcaVieja {0};    // … and at the one before
    VCEnCurso enCurso;
    std::atomic<bool> bViva {true};
};
using VCSesionPtr = std::shared_ptr<VCSesion>;

// The live sessions. They outlast a restart of the server.
class VCSesiones
{
public:
    static constexpr int nSegundosCallada = 60;          // a program that is alive says something every twelve
    static constexpr int nSegundosOlvidada = 180;        // a session unheard for so long holds no instance

    explicit VCSesiones(VCAlmacen &almacen);

    void Recarga();                          // after another process has changed them
    // The new session's key, which nobody can read here again. nFamilia 0 begins a family.
    QByteArray Crea(quint8 nTipo, quint32 nUsuario, quint32 nFamilia, qint32 nInstancia, int nSistema, quint32 nMarca = 0,
                    QString const &szIdioma = QString());
    VCSesionPtr Busca(QByteArray const &clave);          // null when unknown or expired
    bool EstaViva(VCSesion &sesion);                     // and notes that it was heard
    void Termina(VCSesionPtr const &sesion);
    void Ata(VCSesionPtr const &sesion, qint32 nInstancia, quint32 nMarca);
    VCSesionPtr GetPorNumero(quint32 nNumero) const;
    QList<VCSesionPtr> GetTodas() const;
    QList<VCSesionPtr> GetFamilia(quint32 nFamilia) const;
    QList<VCSesionPtr> GetCaducadas() const;
    qint64 GetSilencio(quint32 nFamilia) const;          // seconds since the family was last heard, or had work running
    qint64 GetSinOir(quint32 nFamilia) const;            // whatever runs for it
    bool HaColgado(quint32 nFamilia) const;              // it has no connection left: mostly it has died

    static qint64 Ahora();
    static qint64 GetVida(quint8 nTipo);                 // seconds after its last use

private:
    VCAlmacen &m_almacen;
    mutable QMutex m_mutex;                              // the tables, not what their sessions hold
    QHash<QByteArray, VCSesionPtr> m_sesiones;           // by the key's SHA-256
    QHash<quint32, QHash<QByteArray, VCSesionPtr>> m_familias;           // the same, by family first
};
