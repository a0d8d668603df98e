/*
 * Expands a 4-byte length, most significant byte first, and the zlib data after it, with zlib's
 * own function. The claimed length is checked before memory is allocated for it. On failure datos
 * is left empty.
 */
#include "expande.h"
#include <QtEndian>
#include <zlib.h>

bool ExpandeKrtl(QByteArray const &comprimidos, QByteArray &datos, quint32 nMaximo)
{
    datos.clear();
    if (comprimidos.size() < 4)
        return false;
    const quint32 nTam = qFromBigEndian<quint32>(comprimidos.constData());
    if (nTam == 0)                           // nothing follows an empty piece
        return true;
    // zlib packs at most about a thousand to one.
    if (nTam > nMaximo || nTam / 1100 > quint32(comprimidos.size()))
        return false;
    datos.resize(int(nTam));
    // Goes in as the room in datos and comes back as the bytes written. Data that expands to less
    // than it claims still gives Z_OK, hence the second comparison below.
    uLongf nExpandidos = nTam;
    const int nResultado = ::uncompress(reinterpret_cast<Bytef *>(datos.data()), &nExpandidos,
                                        reinterpret_cast<Bytef const *>(comprimidos.constData() + 4),
                                        uLong(comprimidos.size() - 4));
    if (nResultado == Z_OK && nExpandidos == nTam)
        return true;
    datos.clear();
    return false;
}
