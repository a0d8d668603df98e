#pragma once
#include <QDir>
#include <QList>
#include <QStringList>

class VCCarpetaCompartida;
class VCDosDir;
class VCDosFileInfoMini;

// Operations on the folders that a server shares. url: the server's address. key: of a disk session. Remote
// paths begin with the name of the shared folder. After a lost connection an operation is tried once more.
// False: it failed, which is already reported.

// filter: flags of VCCarpetaCompartida::EFiltro. 0 finds no folders.
bool RemotoDiscoLoadCarpetas(QString const &url, QString const &key, unsigned char filter,
                             QList<VCCarpetaCompartida *> &folders);     // appends; the caller owns them
bool RemotoDiscoLoadCarpetas(QString const &url, QString const &key, unsigned char filter, QStringList &names);
bool RemotoDiscoLoadDir(QString const &url, QString const &key, VCDosDir &dir, QDir::Filters filters, QDir::SortFlags sort);
bool RemotoDiscoReadFile(QString const &url, QString const &key, QString const &remotePath, QString const &localPath);
// option: replaces an existing file.
bool RemotoDiscoWriteFile(QString const &url, QString const &key, QString const &localPath, QString const &remotePath,
                          bool option);
bool RemotoDiscoDeleteFile(QString const &url, QString const &key, QString const &path);
bool RemotoDiscoDeleteFileList(QString const &url, QString const &key, QStringList const &paths);
bool RemotoDiscoRenameFile(QString const &url, QString const &key, QString const &from, QString const &to);
// option: also creates missing parent folders. reply: the path of the new folder.
bool RemotoDiscoCreateDir(QString const &url, QString const &key, QString const &path, bool option, QString &reply);
bool RemotoDiscoDeleteDir(QString const &url, QString const &key, QString const &path);
bool RemotoDiscoRenameDir(QString const &url, QString const &key, QString const &from, QString const &to);
bool RemotoDiscoGetAtributosFile(QString const &url, QString const &key, QString const &path, VCDosFileInfoMini &info);

void mensajeBoxErrorDisco(unsigned short code);
