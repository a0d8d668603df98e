#pragma once

class QString;

// The user's folders and files of the platform, all below Korlan in the home folder. Only Asegura… touches the disk.
void GetPathDirKorlan(QString &szPath);
void GetPathDirSitios(QString &szPath);
void GetPathFileSitios(QString &szPath);
void GetPathFileEnganchesClient(QString &szPath);
void GetPathDirCacheCajas(QString &szPath);
void GetPathDirCacheCajasServer(QString const &szServidor, QString &szPath);
void AseguraDirCacheCajas(QString const &szServidor);
void GetPathDirQML(QString const &szServidor, QString &szPath);      // QML and script files of a server
void AseguraDirQML(QString const &szServidor);
