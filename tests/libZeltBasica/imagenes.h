#pragma once
#include "flujo.h"

// Returns the binary form of the values, as in files and in the protocol.
template <typename... Valores>
QByteArray ImagenDe(Valores const &...valores)
{
    QByteArray ba;
    VCFlujo flujo(&ba, QIODevice::WriteOnly);
    (flujo << ... << valores);
    return ba;
}

// True: the data contain exactly these values, and nothing behind them.
template <typename... Valores>
bool LeeImagen(QByteArray const &ba, Valores &...valores)
{
    VCFlujo flujo(ba);
    (flujo >> ... >> valores);
    return flujo.status() == QDataStream::Ok && flujo.atEnd();
}
