#include "vbytearrayprototype.h"
#include "vbytearrayclass.h"
#include <QtEndian>

QByteArray *VByteArrayPrototype::thisByteArray() const { return VByteArrayClass::BytesDe(thisObject()); }
bool VByteArrayPrototype::Cabe(qint64 nBytes) const { return VByteArrayClass::AdmiteLongitud(engine(), nBytes); }

QByteArray VByteArrayPrototype::Bytes() const
{
    QByteArray const *pBytes = thisByteArray();
    return pBytes ? *pBytes : QByteArray();
}

// Changes the array with hace(). nLongitudFinal: maximum length afterwards; 0 if the array doesn't grow.
template <typename Hace>
QScriptValue VByteArrayPrototype::Cambia(qint64 nLongitudFinal, Hace hace)
{
    QByteArray *pBytes = thisByteArray();
    if (!pBytes || !Cabe(nLongitudFinal))
        return engine()->undefinedValue();
    hace(*pBytes);
    return thisObject();
}

QScriptValue VByteArrayPrototype::Pon(QByteArray const &nuevos)
{
    return Cambia(0, [&](QByteArray &bytes) { bytes = nuevos; });
}

QScriptValue VByteArrayPrototype::append(QByteArray const &other)
{
    const qint64 nFinal = qint64(Bytes().size()) + other.size();
    return Cambia(nFinal, [&](QByteArray &bytes) { bytes.append(other); });
}

QScriptValue VByteArrayPrototype::insert(int nPos, QByteArray const &other)
{
    const qint64 nFinal = qint64(qMax(nPos, Bytes().size())) + other.size();
    return Cambia(nFinal, [&](QByteArray &bytes) { bytes.insert(nPos, other); });
}

QScriptValue VByteArrayPrototype::remove(int nPos, int nLen)
{
    return Cambia(0, [&](QByteArray &bytes) { bytes.remove(nPos, nLen); });
}

// Uses remove() and insert(), because QByteArray::replace() writes before the array if the position is negative.
QScriptValue VByteArrayPrototype::replace(int nPos, int nLen, QByteArray const &baSustituto)
{
    const qint64 nFinal = qint64(qMax(nPos, Bytes().size())) + baSustituto.size();
    return Cambia(nFinal, [&](QByteArray &bytes) { bytes.remove(nPos, nLen).insert(nPos, baSustituto); });
}

QScriptValue VByteArrayPrototype::fill(char ch, int nSize)
{
    return Cambia(nSize, [&](QByteArray &bytes) { bytes.fill(ch, nSize); });
}

void VByteArrayPrototype::chop(int n)
{
    Cambia(0, [&](QByteArray &bytes) { bytes.chop(n); });
}

void VByteArrayPrototype::resize(int nSize)
{
    Cambia(nSize, [&](QByteArray &bytes) { VByteArrayClass::PonLongitud(bytes, nSize); });
}

void VByteArrayPrototype::truncate(int nPos)
{
    Cambia(0, [&](QByteArray &bytes) { bytes.truncate(nPos); });
}

QByteArray VByteArrayPrototype::repeated(int nVeces) const
{
    return Cabe(qint64(Bytes().size()) * nVeces) ? Bytes().repeated(nVeces) : QByteArray();
}

QByteArray VByteArrayPrototype::toHex() const
{
    return Cabe(2 * qint64(Bytes().size())) ? Bytes().toHex() : QByteArray();
}

// The first four bytes contain the length of the result, and qUncompress() would allocate it without a check. Deflate
// compresses at most 1032 bytes into one, so a greater length is wrong.
QByteArray VByteArrayPrototype::uncompress() const
{
    const QByteArray bytes = Bytes();
    if (bytes.size() <= 4)
        return QByteArray();
    const qint64 nAnunciados = qFromBigEndian<quint32>(bytes.constData());
    return nAnunciados <= qMin<qint64>(1032LL * bytes.size(), VByteArrayClass::LongitudMaxima) ? qUncompress(bytes) : QByteArray();
}
