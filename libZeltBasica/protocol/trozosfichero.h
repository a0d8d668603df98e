#pragma once
#include <QtGlobal>
#include <functional>

class QIODevice;
class VCKrtlBlockingSocket;

// A file travels in pieces of at most 1 MiB, each compressed by itself behind its length; a length of 0 ends it.

enum class EFinTrozos { Entero, ErrorLectura, ErrorEscritura, Corrupto };

// Sends what the device holds from its position on, at most nBytes. After a read error the end mark is missing: the
// caller must break the connection, or the peer would keep a cut file. bExacto: fewer bytes than nBytes are an error too.
// nCompresion: see ComprimeKrtl().
EFinTrozos EnviaTrozos(VCKrtlBlockingSocket &socket, QIODevice &origen, qint64 nBytes, bool bExacto = false,
                       int nCompresion = 6, std::function<void()> const &trasTrozo = {});

// Writes the pieces to the device, or drops them without one. Always reads up to the end mark, so that the
// connection stays in step; anything but Entero means that the device holds less than was sent.
EFinTrozos RecibeTrozos(VCKrtlBlockingSocket &socket, QIODevice *pDestino, std::function<void()> const &trasTrozo = {});
