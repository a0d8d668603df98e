#pragma once
#include "flujo.h"
#include "model/vcobjeto.h"
#include "protocol/comprime.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include <type_traits>

// Functions that send and receive objects: their binary data after a 32-bit length. Include this file only in the server,
// and where a folder defines AddToEnvio() and ReadResponse() of VCKrtlBlockingSocket for its classes.

template <typename T> QByteArray ImagenKrtl(T const &valor)
{
    QByteArray datos;
    VCFlujo flujo(&datos, QIODevice::WriteOnly);
    if constexpr (std::is_base_of_v<QObject, T>)
        valor.SaveBinary(flujo);
    else
        flujo << valor;
    return datos;
}

// False: the data is damaged or ends too soon. valor may then be partly read.
template <typename T> bool LeeImagenKrtl(QByteArray const &datos, T &valor)
{
    VCFlujo flujo(datos);
    bool bLeida = true;
    if constexpr (std::is_base_of_v<QObject, T>)
        bLeida = valor.LoadBinary(flujo);
    else if constexpr (std::is_same_v<T, QStringList>)
        bLeida = LeeLista(flujo, valor);
    else if constexpr (std::is_same_v<T, QDateTime>)
        bLeida = LeeTiempo(flujo, valor);
    else
        flujo >> valor;
    return bLeida && flujo.status() == QDataStream::Ok;
}

template <typename T> int RecibeImagen(VCKrtlBlockingSocket &socket, T &valor)
{
    QByteArray datos;
    const int nLeidos = socket.ReadResponse(datos);
    LeeImagenKrtl(datos, valor);
    return nLeidos;
}

template <typename T> int RecibeImagenComprimida(VCKrtlBlockingSocket &socket, T &valor)
{
    QByteArray datos;
    const int nLeidos = socket.ReadResponse(datos);
    QByteArray imagen;
    if (ExpandeKrtl(datos, imagen))
        LeeImagenKrtl(imagen, valor);
    return nLeidos;
}

template <typename T> void EnviaPunteros(VCKrtlBlockingSocket &socket, QList<T *> const &lista)
{
    socket.AddToEnvio(static_cast<unsigned int>(lista.size()));
    for (T const *pElemento : lista)
        socket.AddToEnvio(*pElemento);
}

// The caller owns the new elements in the list, also those read before a failure.
template <typename T> int RecibePunteros(VCKrtlBlockingSocket &socket, QList<T *> &lista)
{
    unsigned int nCuantos = 0;
    int nLeidos = socket.ReadResponse(nCuantos);
    for (int i = 0; i < int(nCuantos); i++) {
        auto pElemento = std::make_unique<T>();
        nLeidos += socket.ReadResponse(*pElemento);
        lista.append(pElemento.release());
    }
    return nLeidos;
}

#define ZELT_CARGA_KRTL(Clase)                                                                                         \
    void VCKrtlBlockingSocket::AddToEnvio(Clase const &valor) { AddToEnvio(ImagenKrtl(valor)); }                       \
    int VCKrtlBlockingSocket::ReadResponse(Clase &valor) { return RecibeImagen(*this, valor); }
