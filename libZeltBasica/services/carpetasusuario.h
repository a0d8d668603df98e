#pragma once

class QString;

// Return the paths of the user's folders and files, all in Korlan in the home folder. Only
// the Asegura… functions create folders.
void GetPathDirKorlan(QString &szPath);
void GetPathDirSitios(QString &szPath);
void GetPathFileSitios(QString &szPath);
void GetPathFileEnganchesClient(QString &szPath);
void GetPathDirCacheCajas(QString &szPath);
void GetPathDirCacheCajasServer(QString const &szServidor, QString &szPath);
void AseguraDirCacheCajas(QString const &szServidor);
void GetPathDirQML(QString const &szServidor, QString &szPath);      // QML and script files of a server
void AseguraDirQML(QString const &szServidor);
