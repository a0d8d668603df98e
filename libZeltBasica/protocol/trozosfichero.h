#pragma once
#include <QtGlobal>
#include <functional>

class QIODevice;
class VCKrtlBlockingSocket;

// A file is sent in chunks of at most 1 MiB. Each is compressed separately and follows its
// length. A length of 0 ends the file.

enum class EFinTrozos { Entero, ErrorLectura, ErrorEscritura, Corrupto };

// Sends up to nBytes from the device's current position on. After a read error the end mark is missing: the caller must
// close the connection, or the receiver would keep a truncated file. bExacto: it is also an error if there are fewer
// than nBytes. nCompresion: see ComprimeKrtl().
EFinTrozos EnviaTrozos(VCKrtlBlockingSocket &socket, QIODevice &origen, qint64 nBytes, bool bExacto = false,
                       int nCompresion = 6, std::function<void()> const &trasTrozo = {});

// Writes the chunks to pDestino, or discards them if it is null. Reads up to the end mark in any case, so that the
// connection can be used further. Any result but Entero: the device contains less than was sent.
EFinTrozos RecibeTrozos(VCKrtlBlockingSocket &socket, QIODevice *pDestino, std::function<void()> const &trasTrozo = {});
