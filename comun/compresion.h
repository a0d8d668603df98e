#pragma once
#include <QByteArray>
#include <QtEndian>

// Expands data that qCompress() has made. Returns an empty array if they are damaged; pOk
// distinguishes this from empty content. The length at the beginning may be damaged: no memory is
// allocated for one that data of this size can't expand to.
inline QByteArray Descomprime(QByteArray const &ba, bool *pOk = nullptr)
{
    const quint32 nLargo = ba.size() >= 4 ? qFromBigEndian<quint32>(ba.constData()) : 0;
    const bool bVacio = ba.size() >= 4 && nLargo == 0;               // empty content: 00 00 00 00, with or without a stream
    const bool bCreible = ba.size() > 4 && nLargo / 1040 <= quint32(ba.size());
    const QByteArray baTexto = !bVacio && bCreible ? qUncompress(ba) : QByteArray();
    if (pOk)
        *pOk = bVacio || !baTexto.isEmpty();
    return baTexto;
}
