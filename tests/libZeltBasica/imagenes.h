#pragma once
#include "flujo.h"

// The binary image of values, as files and the protocol carry it.
template <typename... Valores>
QByteArray ImagenDe(Valores const &...valores)
{
    QByteArray ba;
    VCFlujo flujo(&ba, QIODevice::WriteOnly);
    (flujo << ... << valores);
    return ba;
}

// True when the values take the whole image, no less and no more.
template <typename... Valores>
bool LeeImagen(QByteArray const &ba, Valores &...valores)
{
    VCFlujo flujo(ba);
    (flujo >> ... >> valores);
    return flujo.status() == QDataStream::Ok && flujo.atEnd();
}
