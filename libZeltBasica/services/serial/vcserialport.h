#pragma once
#include <QRecursiveMutex>
#include <QString>
#include <climits>
#include <memory>

class QSerialPort;

// How a serial line is set. The numbers are the codes of VCGestorDispositivosSerie, which boxes and settings store.
struct VCAjustesSerie
{
    int GetEspera() const { return int(qMin<qint64>(nSegundos * 1000LL + nMilisegundos, INT_MAX)); }

    QString szPuerto = QStringLiteral("/dev/ttyS0");
    qint8 nBaudRate = 12;                                 // 9600
    qint8 nDataBits = 3;                                  // 8
    qint8 nParity = 0;
    qint8 nStopBits = 0;
    qint8 nFlowControl = 0;
    quint32 nSegundos = 10;                               // together, the time of each read and write
    quint32 nMilisegundos = 0;
};

// A serial line, used in a blocking style. Any thread, one at a time: a process may open what a later one reads.
class VCSerialPort
{
public:
    VCSerialPort();
    ~VCSerialPort();

    bool open(VCAjustesSerie const &ajustes);             // anew when it is open
    bool isOpen() const;
    void close();

    // Whatever comes in that time, which it always lasts. The thread's events go on, but for the user's input.
    QByteArray ReadAllSincro(int nMilisegundos);
    // False: not all of it has left in that time. With 0 nothing is waited for.
    bool WriteAllSincro(QByteArray const &datos, int nMilisegundos);

private:
    class Uso;

    mutable QRecursiveMutex m_mutex;                      // held by a Uso
    std::unique_ptr<QSerialPort> m_pPuerto;               // open, or null; between uses it belongs to no thread
};
