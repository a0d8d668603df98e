#pragma once
#include <QByteArray>

class QDataStream;

// A block of bytes with a size. Copies share the bytes until one of them changes.
class VCBuffer
{
public:
    VCBuffer() = default;
    VCBuffer(int nSize, char cByte) : m_ba(qMax(nSize, 0), cByte) {}
    explicit VCBuffer(QByteArray const &ba) : m_ba(ba) {}

    int size() const { return m_ba.size(); }
    bool isEmpty() const { return m_ba.isEmpty(); }
    char const *constData() const { return m_ba.constData(); }
    char *data() { return m_ba.data(); }
    QByteArray const &GetBytes() const { return m_ba; }

    void clear() { m_ba.clear(); }
    char at(int nIndice) const { return m_ba.at(nIndice); }
    void setAt(int nIndice, char cByte) { m_ba.data()[nIndice] = cByte; }
    void fill(char cByte, int nSize = -1) { m_ba.fill(cByte, nSize == -1 ? -1 : qMax(nSize, 0)); }
    void resize(int nSize);              // bytes added are zero

    int memcmp(VCBuffer const &otro) const;
    bool operator==(VCBuffer const &otro) const { return m_ba == otro.m_ba; }
    bool operator!=(VCBuffer const &otro) const { return m_ba != otro.m_ba; }
    bool operator<(VCBuffer const &otro) const { return memcmp(otro) < 0; }
    bool operator<=(VCBuffer const &otro) const { return memcmp(otro) <= 0; }
    bool operator>(VCBuffer const &otro) const { return memcmp(otro) > 0; }
    bool operator>=(VCBuffer const &otro) const { return memcmp(otro) >= 0; }

private:
    friend QDataStream &operator>>(QDataStream &flujo, VCBuffer &buffer);
    QByteArray m_ba;
};
Q_DECLARE_TYPEINFO(VCBuffer, Q_MOVABLE_TYPE);

QDataStream &operator<<(QDataStream &flujo, VCBuffer const &buffer);
QDataStream &operator>>(QDataStream &flujo, VCBuffer &buffer);       // empty if the stream ends early
