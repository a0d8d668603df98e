#pragma once
#include <QRecursiveMutex>
#include <QString>
#include <climits>
#include <memory>

class QSerialPort;

// Settings of a serial port. The numbers are codes of VCGestorDispositivosSerie, which boxes and settings contain.
struct VCAjustesSerie
{
    int GetEspera() const { return int(qMin<qint64>(nSegundos * 1000LL + nMilisegundos, INT_MAX)); }

    QString szPuerto = QStringLiteral("/dev/ttyS0");
    qint8 nBaudRate = 12;                                 // 9600
    qint8 nDataBits = 3;                                  // 8
    qint8 nParity = 0;
    qint8 nStopBits = 0;
    qint8 nFlowControl = 0;
    quint32 nSegundos = 10;                               // with nMilisegundos: time-out of each read and write
    quint32 nMilisegundos = 0;
};

// A serial port with blocking functions. Any thread can use it, one at a time: one process
// may open it and a later one read from it.
class VCSerialPort
{
public:
    VCSerialPort();
    ~VCSerialPort();

    bool open(VCAjustesSerie const &ajustes);             // if it is open, opens it again
    bool isOpen() const;
    void close();

    // Returns all data received in this time. Waits for the whole time, unless the port is closed meanwhile. The
    // thread's events are handled, except user input.
    QByteArray ReadAllSincro(int nMilisegundos);
    // False: not all data could be sent in this time. With 0 it doesn't wait.
    bool WriteAllSincro(QByteArray const &datos, int nMilisegundos);

private:
    class Uso;

    mutable QRecursiveMutex m_mutex;                      // locked by Uso
    std::unique_ptr<QSerialPort> m_pPuerto;               // null if not open; belongs to no thread when not in use
};
