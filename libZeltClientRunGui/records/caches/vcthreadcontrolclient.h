#pragma once
#include <QMutex>
#include <QThread>
#include <QWaitCondition>

// Asks the servers once in a while what has changed, and keeps the caches within the machine's memory. The program starts
// it once its application is open, and stops it before it deletes branches.
class VCThreadControlClient : public QThread
{
    Q_OBJECT
public:
    explicit VCThreadControlClient(QObject *pParent) : QThread(pParent) {}
    ~VCThreadControlClient() override;

    void stop();                                         // any thread; a server that keeps the thread waiting is left

signals:
    void refrescoCache();                                // from this thread: cached records were dropped

protected:
    void run() override;

private:
    QMutex m_mutex;                                      // with the next one, the pause between passes
    QWaitCondition m_despierta;
};
