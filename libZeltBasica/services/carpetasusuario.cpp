/*
 * Builds the paths of the user's files from the home folder down. Each function has its parent
 * folder's function overwrite szPath and then appends its own part, so folder paths must end in a
 * slash.
 */
#include "carpetasusuario.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include <QDir>

void GetPathDirKorlan(QString &szPath)
{
    szPath = QDir::homePath() + QLatin1String("/Korlan/");
}

void GetPathDirSitios(QString &szPath)
{
    GetPathDirKorlan(szPath);
    szPath += QLatin1String("cajas/");
}

void GetPathFileSitios(QString &szPath)
{
    GetPathDirSitios(szPath);
    szPath += QLatin1String("sitios.ksi");
}

void GetPathFileEnganchesClient(QString &szPath)
{
    GetPathDirSitios(szPath);
    szPath += QLatin1String("enganches.ksi");
}

void GetPathDirCacheCajas(QString &szPath)
{
    GetPathDirKorlan(szPath);
    szPath += QLatin1String("cacherun/");
}

void GetPathDirCacheCajasServer(QString const &szServidor, QString &szPath)
{
    QString szDireccion;
    VCKrtlBlockingSocket::GetServerSinProtocolo(szServidor, szDireccion);
    GetPathDirCacheCajas(szPath);
    // A colon, as before a port, isn't allowed in Windows file names: the address servidor:8080
    // gives the folder cacherun/servidor_8080/.
    szPath += szDireccion.replace(QLatin1Char(':'), QLatin1Char('_')) + QLatin1Char('/');
}

void AseguraDirCacheCajas(QString const &szServidor)
{
    QString szPath;
    GetPathDirCacheCajasServer(szServidor, szPath);
    // mkpath() also creates missing parent folders and accepts a folder that already exists.
    QDir().mkpath(szPath);
}

void GetPathDirQML(QString const &szServidor, QString &szPath)
{
    QString szDireccion;
    VCKrtlBlockingSocket::GetServerSinProtocolo(szServidor, szDireccion);
    GetPathDirKorlan(szPath);
    // Uses the same replacement as the cache, so a server has the same folder name in both places.
    szPath += QLatin1String("scripts/") + szDireccion.replace(QLatin1Char(':'), QLatin1Char('_')) + QLatin1Char('/');
}

void AseguraDirQML(QString const &szServidor)
{
    QString szPath;
    GetPathDirQML(szServidor, szPath);
    QDir().mkpath(szPath);
}
