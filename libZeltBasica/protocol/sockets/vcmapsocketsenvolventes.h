#pragma once
#include <QMap>
#include <QMutex>
#include <QString>
#include <QThreadStorage>

class VCKrtlBlockingSocket;

// The shared connections of one thread, by the text of the server's address. Owns them; dies with its thread,
// that of the main thread with the application object.
class VCMapSocketsEnvolventes : public QMap<QString, VCKrtlBlockingSocket *>
{
public:
    VCMapSocketsEnvolventes() = default;
    VCMapSocketsEnvolventes(VCMapSocketsEnvolventes const &) = delete;
    VCMapSocketsEnvolventes &operator=(VCMapSocketsEnvolventes const &) = delete;
    virtual ~VCMapSocketsEnvolventes();
};

extern QThreadStorage<VCMapSocketsEnvolventes *> g_qtsSocketsEnvolventes;
// Held for every look into a registry, never while connecting or waiting.
extern QMutex g_mutexSocketsEnvolventes;
