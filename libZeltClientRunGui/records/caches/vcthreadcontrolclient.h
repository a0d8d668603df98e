#pragma once
#include <QMutex>
#include <QThread>
#include <QWaitCondition>

// Asks the servers at intervals which records have changed, and limits the memory that the caches use. The program starts
// this thread when its application is open, and stops it before deleting branches.
class VCThreadControlClient : public QThread
{
    Q_OBJECT
public:
    explicit VCThreadControlClient(QObject *pParent) : QThread(pParent) {}
    ~VCThreadControlClient() override;

    void stop();                                         // any thread; also ends a wait for a server

signals:
    void refrescoCache();                                // cached records were removed; emitted on this thread

protected:
    void run() override;

private:
    QMutex m_mutex;                                      // with the next one: for the pause between rounds
    QWaitCondition m_despierta;
};
