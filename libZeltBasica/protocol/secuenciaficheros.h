#pragma once
#include <QFileInfoList>
#include <functional>

class VCKrtlBlockingSocket;

// The files of a solution are sent one after the other: size, name, two times, a byte for "writable", and the chunks. A
// size of 0 ends the sequence, so empty files are never sent.

// Called at the beginning of each file, and after each of its chunks.
using VCAvanceSecuencia = std::function<void(QString const &szNombre, quint64 nSize, int nTrozos)>;

// Leaves out files that can't be opened. Throws VCSocketException if one can't be read to
// its end: close the connection then.
void EnviaSecuencia(VCKrtlBlockingSocket &socket, QFileInfoList const &ficheros, int nCompresion, VCAvanceSecuencia const &avance = {});

// Reads data that is short by its nature, such as a file's name. Throws VCSocketException if it is too long.
QByteArray RecibeCorta(VCKrtlBlockingSocket &socket);

// Writes the files to szCarpeta, each completely or not at all; an empty szCarpeta discards them. Returns the names of
// files that couldn't be written, including all names that aren't plain file names.
QStringList RecibeSecuencia(VCKrtlBlockingSocket &socket, QString const &szCarpeta, VCAvanceSecuencia const &avance = {});
