#pragma once
#include <QMap>
#include <QRecursiveMutex>
#include <QStringList>
#include <functional>

class QProgressBar;
class QUrl;
class VCEngancheClient;
class VCKrtlBlockingSocket;
class VCSitio;
class VCSslInfo;
struct VCFilaLlamada;

// The sessions of this process, one for each server address, and the TLS information of the last secure connection to each
// server. Any thread can call GetClave() and GetEnganche(). The returned pointer is valid until its session is deleted.
class VCGestorEnganchesClient
{
public:
    VCGestorEnganchesClient();
    ~VCGestorEnganchesClient();
    VCGestorEnganchesClient(VCGestorEnganchesClient const &) = delete;
    VCGestorEnganchesClient &operator=(VCGestorEnganchesClient const &) = delete;

    bool LoadFile();                         // adds the stored sessions to the existing ones
    void SaveFile();

    void GetServidores(QStringList &servidores) const;
    void GetServidoresConectados(QStringList &servidores) const;
    void SetServidores(QStringList const &servidores);
    VCEngancheClient *GetEnganche(QString const &szServidor) const;                  // null if there is no session
    bool GetClave(QString const &szServidor, QString &szClave) const;
    VCEngancheClient *NewEnganche(QString const &szServidor);
    VCEngancheClient *NewEnganche(QString const &szServidor, QString const &szUsuario, QString const &szClave);
    void DeleteEnganche(QString const &szServidor);
    void DeleteAllEnganches();

    VCSslInfo *GetSslInfo(QString const &szServidor) const;
    VCSslInfo *NewSSlInfo(QString const &szServidor, VCKrtlBlockingSocket const &socket);
    void DeleteSslInfo(QString const &szServidor);
    void DeleteAllSslInfo();

    // Logins and logouts return 0 or an error code: 1 no connection, 2 reply to another command, 3 address with another
    // protocol, otherwise that of the server. They show no message, unless the server refuses the logout from an
    // application, or the connection is lost during a logout.
    unsigned short RemotoAdminConectar(QString const &szServidor, QString const &szUsuario, QString const &szPassword,
                                       QString &szClave, QProgressBar *pBarra);
    unsigned short RemotoDevConectar(QString const &szServidor, QString const &szUsuario, QString const &szPassword,
                                     QString &szClave, QList<VCSitio *> &sitios, QProgressBar *pBarra);
    unsigned short RemotoDevConectarForImport(QString const &szServidor, QString const &szUsuario,
                                              QString const &szPassword, QString &szClave, QList<VCSitio *> &sitios,
                                              QProgressBar *pBarra);
    unsigned short RemotoRunConectar(QString const &szServidor, QString const &szUsuario, QString const &szPassword,
                                     QString &szClave, QProgressBar *pBarra);
    // For addresses like krtl://user:password@host:port/INSTANCE. Also returns the number, box and name of the instance.
    unsigned short RemotoRunConectar(QUrl const &url, QString &szServidor, QString &szUsuario, QString &szClave,
                                     unsigned int &nInstancia, QString &szCaja, QString &szNombre, QProgressBar *pBarra);
    unsigned short RemotoDiscoConectar(QString const &szServidor, QString const &szUsuario, QString const &szPassword,
                                       QString &szClave, QProgressBar *pBarra);
    bool RemotoDevEsValidoEnganche(QString const &szServidor, QString const &szUsuario, QString const &szClave);

    // bMantener: the session stays in the list as not connected.
    unsigned short RemotoAdminDesconectar(QString const &szServidor, QString const &szClave, bool bMantener);
    unsigned short RemotoDevDesconectar(QString const &szServidor, QString const &szClave, bool bMantener);
    unsigned short RemotoRunDesconectar(QString const &szServidor, QString const &szClave, bool bMantener);
    unsigned short RemotoDiscoDesconectar(QString const &szServidor, QString const &szClave, bool bMantener);
    void RemotoDevDesconectarAll();

private:
    struct Credenciales {
        QString szServidor;
        QString szUsuario;
        QString szPassword;
        QString szInstancia;                 // null: login without an instance
        bool bGuardaPassword = false;
    };
    unsigned short Conectar(VCFilaLlamada const &fila, Credenciales const &credenciales, QString &szClave,
                            QProgressBar *pBarra, std::function<void(VCKrtlBlockingSocket &)> const &lee = {});
    unsigned short ConectarDev(VCFilaLlamada const &fila, QString const &szServidor, QString const &szUsuario,
                               QString const &szPassword, QString &szClave, QList<VCSitio *> &sitios,
                               QProgressBar *pBarra);
    unsigned short Desconectar(VCFilaLlamada const &fila, QString const &szServidor, QString const &szClave,
                               bool bMantener);

    mutable QRecursiveMutex m_mutex;         // for both maps; not locked while waiting for a server
    QMap<QString, VCEngancheClient *> m_enganches;       // owned
    QMap<QString, VCSslInfo *> m_sslInfos;               // owned
};

VCGestorEnganchesClient *GetGestorEnganchesClient();
