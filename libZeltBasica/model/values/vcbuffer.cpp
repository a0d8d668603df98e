#include "vcbuffer.h"
#include <QDataStream>

void VCBuffer::resize(int nSize)
{
    const int nAntes = m_ba.size();
    m_ba.resize(qMax(nSize, 0));
    if (nSize > nAntes)
        memset(m_ba.data() + nAntes, 0, size_t(nSize - nAntes));
}

int VCBuffer::memcmp(VCBuffer const &otro) const
{
    const int nOrden = qstrcmp(m_ba, otro.m_ba);     // compares unsigned bytes, then lengths
    return (nOrden > 0) - (nOrden < 0);
}

QDataStream &operator<<(QDataStream &flujo, VCBuffer const &buffer)
{
    flujo << qint32(buffer.size());
    flujo.writeRawData(buffer.constData(), buffer.size());
    return flujo;
}

QDataStream &operator>>(QDataStream &flujo, VCBuffer &buffer)
{
    constexpr int nTramo = 1 << 20;                  // the size may be wrong: allocate only as bytes arrive
    qint32 nSize = 0;
    flujo >> nSize;
    buffer.clear();
    for (int nLeidos = 0; nLeidos < nSize && flujo.status() == QDataStream::Ok;) {
        const int nPieza = qMin(nTramo, nSize - nLeidos);
        buffer.m_ba.resize(nLeidos + nPieza);
        if (flujo.readRawData(buffer.m_ba.data() + nLeidos, nPieza) != nPieza)
            flujo.setStatus(QDataStream::ReadPastEnd);
        nLeidos += nPieza;
    }
    if (flujo.status() != QDataStream::Ok)
        buffer.clear();
    return flujo;
}
