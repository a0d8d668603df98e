#pragma once
#include <QDir>
#include <QList>
#include <QStringList>

class VCCarpetaCompartida;
class VCDosDir;
class VCDosFileInfoMini;

// Operations on the folders that a server shares. url is the server's address, key that of a disk session, remote
// paths begin with the shared folder's name. A lost connection is tried once more; every failure has been reported
// when they answer false.

// filter: of VCCarpetaCompartida::EFiltro; without any there are none.
bool RemotoDiscoLoadCarpetas(QString const &url, QString const &key, unsigned char filter,
                             QList<VCCarpetaCompartida *> &folders);     // appended, the caller's
bool RemotoDiscoLoadCarpetas(QString const &url, QString const &key, unsigned char filter, QStringList &names);
bool RemotoDiscoLoadDir(QString const &url, QString const &key, VCDosDir &dir, QDir::Filters filters, QDir::SortFlags sort);
bool RemotoDiscoReadFile(QString const &url, QString const &key, QString const &remotePath, QString const &localPath);
// option: an existing file is replaced.
bool RemotoDiscoWriteFile(QString const &url, QString const &key, QString const &localPath, QString const &remotePath,
                          bool option);
bool RemotoDiscoDeleteFile(QString const &url, QString const &key, QString const &path);
bool RemotoDiscoDeleteFileList(QString const &url, QString const &key, QStringList const &paths);
bool RemotoDiscoRenameFile(QString const &url, QString const &key, QString const &from, QString const &to);
// option: with missing parents. reply is the new folder's path.
bool RemotoDiscoCreateDir(QString const &url, QString const &key, QString const &path, bool option, QString &reply);
bool RemotoDiscoDeleteDir(QString const &url, QString const &key, QString const &path);
bool RemotoDiscoRenameDir(QString const &url, QString const &key, QString const &from, QString const &to);
bool RemotoDiscoGetAtributosFile(QString const &url, QString const &key, QString const &path, VCDosFileInfoMini &info);

void mensajeBoxErrorDisco(unsigned short code);
