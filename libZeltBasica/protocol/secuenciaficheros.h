#pragma once
#include <QFileInfoList>
#include <functional>

class VCKrtlBlockingSocket;

// The files of a solution travel one after the other: size, name, two times, a byte for "writable", and the pieces.
// A size of 0 ends them, so an empty file never travels.

// Told at the beginning of each file, and after each of its pieces.
using VCAvanceSecuencia = std::function<void(QString const &szNombre, quint64 nSize, int nTrozos)>;

// Those that don't open are left out. A file that can't be read to its end breaks the connection, by VCSocketException.
void EnviaSecuencia(VCKrtlBlockingSocket &socket, QFileInfoList const &ficheros, int nCompresion, VCAvanceSecuencia const &avance = {});

// The image of a payload that is short by its nature, as a file's name. A longer one breaks the connection.
QByteArray RecibeCorta(VCKrtlBlockingSocket &socket);

// Into that folder, each file whole or not at all; without one they are dropped. Answers those that were not written,
// among them all whose name is no plain one.
QStringList RecibeSecuencia(VCKrtlBlockingSocket &socket, QString const &szCarpeta, VCAvanceSecuencia const &avance = {});
