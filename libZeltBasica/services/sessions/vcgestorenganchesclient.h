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

// The sessions of this process, one for each server address, and the TLS record of the last secure connection to each.
// Look-ups by GetClave and GetEnganche may come from any thread; a pointer stays good until its session is deleted.
class VCGestorEnganchesClient
{
public:
    VCGestorEnganchesClient();
    ~VCGestorEnganchesClient();
    VCGestorEnganchesClient(VCGestorEnganchesClient const &) = delete;
    VCGestorEnganchesClient &operator=(VCGestorEnganchesClient const &) = delete;

    bool LoadFile();                         // adds to the sessions held; the programs call both
    void SaveFile();

    void GetServidores(QStringList &servidores) const;
    void GetServidoresConectados(QStringList &servidores) const;
    void SetServidores(QStringList const &servidores);
    VCEngancheClient *GetEnganche(QString const &szServidor) const;                  // null without a session
    bool GetClave(QString const &szServidor, QString &szClave) const;
    VCEngancheClient *NewEnganche(QString const &szServidor);
    VCEngancheClient *NewEnganche(QString const &szServidor, QString const &szUsuario, QString const &szClave);
    void DeleteEnganche(QString const &szServidor);
    void DeleteAllEnganches();

    VCSslInfo *GetSslInfo(QString const &szServidor) const;
    VCSslInfo *NewSSlInfo(QString const &szServidor, VCKrtlBlockingSocket const &socket);
    void DeleteSslInfo(QString const &szServidor);
    void DeleteAllSslInfo();

    // Logins and logouts answer 0 or an error code: 1 no connection, 2 reply to another command, 3 no address of this
    // protocol, else the server's. They report nothing but a refused run logout and a lost connection at a logout.
    unsigned short RemotoAdminConectar(QString const &szServidor, QString const &szUsuario, QString const &szPassword,
                                       QString &szClave, QProgressBar *pBarra);
    unsigned short RemotoDevConectar(QString const &szServidor, QString const &szUsuario, QString const &szPassword,
                                     QString &szClave, QList<VCSitio *> &sitios, QProgressBar *pBarra);
    unsigned short RemotoDevConectarForImport(QString const &szServidor, QString const &szUsuario,
                                              QString const &szPassword, QString &szClave, QList<VCSitio *> &sitios,
                                              QProgressBar *pBarra);
    unsigned short RemotoRunConectar(QString const &szServidor, QString const &szUsuario, QString const &szPassword,
                                     QString &szClave, QProgressBar *pBarra);
    // krtl://user:password@host:port/INSTANCE; answers the instance's number, box and name too.
    unsigned short RemotoRunConectar(QUrl const &url, QString &szServidor, QString &szUsuario, QString &szClave,
                                     unsigned int &nInstancia, QString &szCaja, QString &szNombre, QProgressBar *pBarra);
    unsigned short RemotoDiscoConectar(QString const &szServidor, QString const &szUsuario, QString const &szPassword,
                                       QString &szClave, QProgressBar *pBarra);
    bool RemotoDevEsValidoEnganche(QString const &szServidor, QString const &szUsuario, QString const &szClave);

    // bMantener: the session stays in the list, not connected.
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
        QString szInstancia;                 // null: the login names none
        bool bGuardaPassword = false;
    };
    unsigned short Conectar(VCFilaLlamada const &fila, Credenciales const &credenciales, QString &szClave,
                            QProgressBar *pBarra, std::function<void(VCKrtlBlockingSocket &)> const &lee = {});
    unsigned short ConectarDev(VCFilaLlamada const &fila, QString const &szServidor, QString const &szUsuario,
                               QString const &szPassword, QString &szClave, QList<VCSitio *> &sitios,
                               QProgressBar *pBarra);
    unsigned short Desconectar(VCFilaLlamada const &fila, QString const &szServidor, QString const &szClave,
                               bool bMantener);

    mutable QRecursiveMutex m_mutex;         // both maps; never held during a network wait
    QMap<QString, VCEngancheClient *> m_enganches;       // owned
    QMap<QString, VCSslInfo *> m_sslInfos;               // owned
};

VCGestorEnganchesClient *GetGestorEnganchesClient();
