#pragma once
#include <QRandomGenerator>
#include <QTcpServer>

// For a listener that begins later; the port behind it is free, too. From 32768 on the system hands them out itself, to
// whoever asks for any or connects: one that was free a moment ago is taken.
inline quint16 PuertoLibre()
{
    for (;;) {
        QTcpServer uno, otro;
        const quint16 nPuerto = quint16(QRandomGenerator::global()->bounded(10000, 32766));
        if (uno.listen(QHostAddress::Any, nPuerto) && otro.listen(QHostAddress::Any, nPuerto + 1))
            return nPuerto;
    }
}
