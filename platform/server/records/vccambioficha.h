#pragma once
#include "flujo.h"
#include <QList>
#include <QVariant>

// A change of a record, as the undo log stores it: the old buffer, and the removed and added keys.
struct VCCambioFicha {
    struct Clave {
        quint32 nIndice;
        QByteArray clave;
    };
    quint32 nTabla = 0;
    quint32 nFicha = 0;
    QByteArray anterior;                     // null: the write has added the record
    QList<Clave> quitadas;
    QList<Clave> puestas;

    static QVariant Columna(QByteArray const &buffer) { return buffer.isEmpty() ? QVariant() : QVariant(buffer); }
    static QByteArray Imagen(QList<Clave> const &claves)
    {
        QByteArray datos;
        VCFlujo flujo(&datos, QIODevice::WriteOnly);
        for (Clave const &clave : claves)
            flujo << clave.nIndice << clave.clave;
        return datos;
    }
    static QList<Clave> Lee(QByteArray const &datos)
    {
        QList<Clave> claves;
        VCFlujo flujo(datos);
        while (!flujo.atEnd() && flujo.status() == QDataStream::Ok) {
            Clave clave {};
            flujo >> clave.nIndice >> clave.clave;
            claves.append(clave);
        }
        return claves;
    }
};
