#pragma once
#include <QRandomGenerator>
#include <QTcpServer>

// Returns a free port for a server that starts later. The next port is free, too. Ports from 32768 on are not used: the
// system assigns them to other programs, so one that is free now may be in use a moment later.
inline quint16 PuertoLibre()
{
    for (;;) {
        QTcpServer uno, otro;
        const quint16 nPuerto = quint16(QRandomGenerator::global()->bounded(10000, 32766));
        if (uno.listen(QHostAddress::Any, nPuerto) && otro.listen(QHostAddress::Any, nPuerto + 1))
            return nPuerto;
    }
}
