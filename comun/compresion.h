#pragma once
#include <QByteArray>
#include <QtEndian>

// Expands what qCompress made; empty when it is damaged (pOk tells it from an empty content). The length at its head
// comes from outside: what no such stream can expand to is not even allocated.
inline QByteArray Descomprime(QByteArray const &ba, bool *pOk = nullptr)
{
    const quint32 nLargo = ba.size() >= 4 ? qFromBigEndian<quint32>(ba.constData()) : 0;
    const bool bVacio = ba.size() >= 4 && nLargo == 0;               // written as 00 00 00 00, with or without a stream
    const bool bCreible = ba.size() > 4 && nLargo / 1040 <= quint32(ba.size());
    const QByteArray baTexto = !bVacio && bCreible ? qUncompress(ba) : QByteArray();
    if (pOk)
        *pOk = bVacio || !baTexto.isEmpty();
    return baTexto;
}
