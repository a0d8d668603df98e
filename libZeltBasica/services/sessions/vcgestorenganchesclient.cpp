#include "vcgestorenganchesclient.h"
#include "ficheros.h"
#include "flujo.h"
#include "protocol/sockets/vcsslinfo.h"
#include "services/carpetasusuario.h"
#include "services/sessions/vcengancheclient.h"
#include <QDir>
#include <QFile>
#include <memory>

static constexpr qint32 nMagicoEnganches = 0x11A08412;

VCGestorEnganchesClient::VCGestorEnganchesClient() = default;

VCGestorEnganchesClient::~VCGestorEnganchesClient()
{
    DeleteAllEnganches();
    DeleteAllSslInfo();
}

// --- sessions file

bool VCGestorEnganchesClient::LoadFile()
{
    QString szPath;
    GetPathFileEnganchesClient(szPath);
    QFile fichero(szPath);
    if (!fichero.open(QIODevice::ReadOnly))
        return false;
    VCFlujo flujo(&fichero);
    qint32 nMagico = 0;
    qint32 nVersion = 0;
    qint8 nReservado = -1;
    quint16 nCuantos = 0;
    flujo >> nMagico >> nVersion;
    if (nMagico != nMagicoEnganches || nVersion < 7 || !VCFlujo::FijaVersion(flujo, nVersion))
        return false;
    flujo >> nReservado;
    if (nReservado != 0)
        return false;
    flujo >> nCuantos;
    return LeeContados(flujo, nCuantos, [this](QDataStream &f) {
        VCEngancheClient leido;
        leido.LoadBinary(f);
        if (f.status() == QDataStream::Ok)
            NewEnganche(leido.m_szServidor, leido.m_szUsuario, leido.m_szClave);
    });
}

void VCGestorEnganchesClient::SaveFile()
{
    QString szDir;
    GetPathDirSitios(szDir);
    QDir().mkpath(szDir);
    QString szPath;
    GetPathFileEnganchesClient(szPath);
    QMutexLocker cierre(&m_mutex);
    // The keys in this file give access to the user's sessions: no other user may read it,
    // not even while it is being written.
    EscribeFichero(szPath, [this](QIODevice &fichero) {
        VCFlujo flujo(&fichero);
        flujo << nMagicoEnganches << qint32(flujo.version()) << qint8(0) << qint16(m_enganches.size());
        for (VCEngancheClient const *pEnganche : qAsConst(m_enganches))
            pEnganche->SaveBinary(flujo);
        return flujo.status() == QDataStream::Ok;
    }, nullptr, EPermisosFichero::SoloPropietario);
}

// --- sessions

void VCGestorEnganchesClient::GetServidores(QStringList &servidores) const
{
    QMutexLocker cierre(&m_mutex);
    servidores = m_enganches.keys();
}

void VCGestorEnganchesClient::GetServidoresConectados(QStringList &servidores) const
{
    QMutexLocker cierre(&m_mutex);
    servidores.clear();
    for (auto it = m_enganches.cbegin(); it != m_enganches.cend(); ++it) {
        if (it.value()->m_bConectado)
            servidores.append(it.key());
    }
}

void VCGestorEnganchesClient::SetServidores(QStringList const &servidores)
{
    QMutexLocker cierre(&m_mutex);
    for (QString const &szServidor : servidores) {
        if (!m_enganches.contains(szServidor))
            NewEnganche(szServidor);
    }
}

VCEngancheClient *VCGestorEnganchesClient::GetEnganche(QString const &szServidor) const
{
    QMutexLocker cierre(&m_mutex);
    return m_enganches.value(szServidor);
}

bool VCGestorEnganchesClient::GetClave(QString const &szServidor, QString &szClave) const
{
    QMutexLocker cierre(&m_mutex);
    VCEngancheClient const *pEnganche = m_enganches.value(szServidor);
    if (pEnganche)
        szClave = pEnganche->m_szClave;
    return pEnganche;
}

VCEngancheClient *VCGestorEnganchesClient::NewEnganche(QString const &szServidor)
{
    return NewEnganche(szServidor, QString(), QString());
}

VCEngancheClient *VCGestorEnganchesClient::NewEnganche(QString const &szServidor, QString const &szUsuario,
                                                       QString const &szClave)
{
    QMutexLocker cierre(&m_mutex);
    auto pEnganche = std::make_unique<VCEngancheClient>();
    pEnganche->m_szServidor = szServidor;
    pEnganche->m_szUsuario = szUsuario;
    pEnganche->m_szClave = szClave;
    delete m_enganches.take(szServidor);
    return *m_enganches.insert(szServidor, pEnganche.release());
}

void VCGestorEnganchesClient::DeleteEnganche(QString const &szServidor)
{
    QMutexLocker cierre(&m_mutex);
    delete m_enganches.take(szServidor);
}

void VCGestorEnganchesClient::DeleteAllEnganches()
{
    QMutexLocker cierre(&m_mutex);
    qDeleteAll(m_enganches);
    m_enganches.clear();
}

// --- TLS records

VCSslInfo *VCGestorEnganchesClient::GetSslInfo(QString const &szServidor) const
{
    QMutexLocker cierre(&m_mutex);
    return m_sslInfos.value(szServidor);
}

VCSslInfo *VCGestorEnganchesClient::NewSSlInfo(QString const &szServidor, VCKrtlBlockingSocket const &socket)
{
    QMutexLocker cierre(&m_mutex);
    DeleteSslInfo(szServidor);
    return *m_sslInfos.insert(szServidor, new VCSslInfo(socket));
}

void VCGestorEnganchesClient::DeleteSslInfo(QString const &szServidor)
{
    QMutexLocker cierre(&m_mutex);
    delete m_sslInfos.take(szServidor);
}

void VCGestorEnganchesClient::DeleteAllSslInfo()
{
    QMutexLocker cierre(&m_mutex);
    qDeleteAll(m_sslInfos);
    m_sslInfos.clear();
}
