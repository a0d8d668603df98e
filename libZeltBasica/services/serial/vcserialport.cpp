#include "vcserialport.h"
#include "processes/vcintento.h"
#include "vcgestordispositivosserie.h"
#include <QDeadlineTimer>
#include <QSerialPort>
#include <QThread>

// Locks the port and moves it to the current thread, because a QSerialPort only works in its own thread. Afterwards it
// belongs to no thread: otherwise another thread couldn't move it to itself.
class VCSerialPort::Uso
{
public:
    explicit Uso(VCSerialPort &linea)
        : m_cierre(&linea.m_mutex)
        , m_pPuerto(linea.m_pPuerto)
    {
        if (m_pPuerto)
            m_pPuerto->moveToThread(QThread::currentThread());
    }
    ~Uso()
    {
        if (m_pPuerto)
            m_pPuerto->moveToThread(nullptr);
    }

private:
    const QMutexLocker m_cierre;
    std::unique_ptr<QSerialPort> const &m_pPuerto;
};

VCSerialPort::VCSerialPort() = default;
VCSerialPort::~VCSerialPort() { close(); }

// False: a code is unknown, or the port rejects a setting.
static bool AplicaAjustesSerie(QSerialPort &puerto, VCAjustesSerie const &a)
{
    using P = QSerialPort;
    static constexpr P::Parity aParidades[] = {P::NoParity, P::OddParity, P::EvenParity, P::MarkParity, P::SpaceParity};
    static constexpr P::StopBits aParadas[] = {P::OneStop, P::OneAndHalfStop, P::TwoStop};
    static constexpr P::FlowControl aFlujos[] = {P::NoFlowControl, P::HardwareControl, P::SoftwareControl};
    const int nVelocidad = VCGestorDispositivosSerie::GetDescripcionBaudRate(a.nBaudRate).toInt();
    const int nBits = VCGestorDispositivosSerie::GetDescripcionDataBits(a.nDataBits).toInt();
    puerto.setPortName(a.szPuerto);
    return nVelocidad && puerto.setBaudRate(nVelocidad) && nBits && puerto.setDataBits(P::DataBits(nBits))
        && quint8(a.nParity) < std::size(aParidades) && puerto.setParity(aParidades[a.nParity])
        && quint8(a.nStopBits) < std::size(aParadas) && puerto.setStopBits(aParadas[a.nStopBits])
        && quint8(a.nFlowControl) < std::size(aFlujos) && puerto.setFlowControl(aFlujos[a.nFlowControl]);
}

bool VCSerialPort::open(VCAjustesSerie const &ajustes)
{
    const Uso uso(*this);
    m_pPuerto = std::make_unique<QSerialPort>();
    if (!AplicaAjustesSerie(*m_pPuerto, ajustes) || !m_pPuerto->open(QIODevice::ReadWrite))
        m_pPuerto.reset();
    return bool(m_pPuerto);
}

bool VCSerialPort::isOpen() const
{
    const QMutexLocker cierre(&m_mutex);
    return bool(m_pPuerto);
}

void VCSerialPort::close()
{
    const Uso uso(*this);
    m_pPuerto.reset();
}

QByteArray VCSerialPort::ReadAllSincro(int nMilisegundos)
{
    constexpr int nPaso = 10;
    QByteArray datos;
    const QDeadlineTimer plazo(nMilisegundos);
    do {
        VCIntento::AtiendeEventos();
        const Uso uso(*this);
        if (!m_pPuerto)                                   // closed meanwhile
            break;
        if (!m_pPuerto->waitForReadyRead(nPaso) && m_pPuerto->error() != QSerialPort::TimeoutError)
            QThread::msleep(nPaso);                       // device unplugged: waitForReadyRead() returned at once
        datos += m_pPuerto->readAll();
    } while (!plazo.hasExpired());
    return datos;
}

bool VCSerialPort::WriteAllSincro(QByteArray const &datos, int nMilisegundos)
{
    const Uso uso(*this);
    if (!m_pPuerto || m_pPuerto->write(datos) != datos.size())
        return false;
    if (nMilisegundos == 0) {
        m_pPuerto->flush();
        return true;
    }
    const QDeadlineTimer plazo(nMilisegundos);
    m_pPuerto->clearError();
    while (m_pPuerto->bytesToWrite() > 0 && !plazo.hasExpired() && m_pPuerto->error() == QSerialPort::NoError)
        m_pPuerto->waitForBytesWritten(int(plazo.remainingTime()));
    if (m_pPuerto->bytesToWrite() == 0)
        return true;
    m_pPuerto->clear(QSerialPort::Output);                // or the rest would be sent before the next text
    return false;
}
