#include "vfile.h"
#include "script/registraclase.h"
#include "script/values/vbytearrayclass.h"
#include "vfileinfo.h"

void registerVFileClass(QScriptEngine *pMotor) { RegistraClaseScript(pMotor, "VFile", VFile::staticMetaObject, ConstructorScriptConTexto<VFile>); }

QObject *VFile::info()
{
    if (!m_pInfo)
        m_pInfo = new VFileInfo(QFileInfo(m_fichero), this);
    return m_pInfo;
}

QByteArray VFile::readAll() { return VByteArrayClass::AdmiteLongitud(engine(), Restantes()) ? m_fichero.readAll() : QByteArray(); }

// Limits the length, because QFile::read() allocates all of it.
QByteArray VFile::read(qlonglong nMaxSize)
{
    const qint64 nHay = Restantes() > 0 ? Restantes() : 1024 * 1024;
    return m_fichero.read(qBound<qint64>(0, qMin(nMaxSize, nHay), VByteArrayClass::LongitudMaxima));
}

QByteArray VFile::readLine(qlonglong nMaxSize)
{
    return m_fichero.readLine(Restantes() > 0 && nMaxSize > Restantes() + 1 ? 0 : qMin<qint64>(nMaxSize, VByteArrayClass::LongitudMaxima));
}

qlonglong VFile::write(QByteArray const &ba, qlonglong nBytes)
{
    if (nBytes == -1)
        return m_fichero.write(ba);
    return nBytes < 1 ? 0 : m_fichero.write(ba.constData(), qMin<qint64>(nBytes, ba.size()));
}

// --- The buffer --------------------------------------------------------------------------------------------------------

qlonglong VFile::writeBuffer(int nBytes) { return m_fichero.write(m_buffer.constData(), nBytes >= 0 && nBytes < m_nTamBuffer ? nBytes : m_nTamBuffer); }
uint VFile::bufferAt(int nIndex) const { return nIndex >= 0 && nIndex < m_buffer.size() ? uint(qint8(m_buffer.at(nIndex))) : 0; }

void VFile::setBufferSize(int nSize)
{
    if (!VByteArrayClass::AdmiteLongitud(engine(), nSize))
        return;
    m_nTamBuffer = qMax(0, nSize);
    m_buffer.fill(0, m_nTamBuffer);
}

void VFile::setBufferAt(int nIndex, uint nValue)
{
    if (nIndex < 0 || !VByteArrayClass::AdmiteLongitud(engine(), qint64(nIndex) + 1))
        return;
    if (nIndex >= m_buffer.size())
        VByteArrayClass::PonLongitud(m_buffer, nIndex + 1);
    m_buffer[nIndex] = char(nValue);
}
