#pragma once
#include <QMap>
#include <QMutex>
#include <QString>
#include <QThreadStorage>

class VCKrtlBlockingSocket;

// The shared connections of one thread, by the server's address. Owns them. It is deleted when its thread ends, in
// the main thread with the application object.
class VCMapSocketsEnvolventes : public QMap<QString, VCKrtlBlockingSocket *>
{
public:
    VCMapSocketsEnvolventes() = default;
    VCMapSocketsEnvolventes(VCMapSocketsEnvolventes const &) = delete;
    VCMapSocketsEnvolventes &operator=(VCMapSocketsEnvolventes const &) = delete;
    virtual ~VCMapSocketsEnvolventes();
};

extern QThreadStorage<VCMapSocketsEnvolventes *> g_qtsSocketsEnvolventes;
// Locked for each access to such a map, never while connecting or waiting.
extern QMutex g_mutexSocketsEnvolventes;
