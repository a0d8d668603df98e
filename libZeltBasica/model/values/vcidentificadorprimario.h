/*
 * Holds an identifier as one byte array, which comparisons and hashing use directly. The
 * constructors from text and the other SetID() overloads end in the QByteArray version, which
 * converts the characters. Copying goes through HastaCero(), so a copy has no bytes after a zero
 * and is never null, though it normally shares the bytes with its source.
 */
#pragma once
#include <QByteArray>
#include <QHash>
#include <QMetaType>
#include <QString>

class QDataStream;

// The identifier of an object inside its parent. It contains the Latin-1 characters A-Z, 0-9, _, Ç and
// Ñ; SetID() converts or removes all others.
class VCIdentificadorPrimario
{
public:
    VCIdentificadorPrimario() = default;
    explicit VCIdentificadorPrimario(char const *pszID) { SetID(pszID); }
    VCIdentificadorPrimario(char const *pID, int nBytes) { SetID(pID, nBytes); }
    explicit VCIdentificadorPrimario(QByteArray const &baID) { SetID(baID); }
    explicit VCIdentificadorPrimario(QString const &szID) { SetID(szID); }
    VCIdentificadorPrimario(VCIdentificadorPrimario const &otro) : m_baID(HastaCero(otro.m_baID)) {}
    VCIdentificadorPrimario &operator=(VCIdentificadorPrimario const &otro)
    {
        m_baID = HastaCero(otro.m_baID);
        return *this;
    }

    // A null pointer gives an empty identifier.
    void SetID(char const *pszID) { SetID(QByteArray(pszID)); }
    // A zero among the nBytes bytes doesn't end the text: the conversion removes it and keeps what
    // follows.
    void SetID(char const *pID, int nBytes) { SetID(QByteArray(pID, nBytes)); }
    void SetID(QByteArray const &baID);
    void SetID(QString const &szID) { SetID(szID.toLatin1()); }

    QByteArray const &GetBytes() const { return m_baID; }
    QString GetTexto() const { return QString::fromLatin1(m_baID.constData()); }
    bool IsEmpty() const { return m_baID.isEmpty(); }

    static bool IsOK(QString const &szID);
    static bool IsCharValido(char c);
    void CorregirCharsBuffer();
    void AddNumerador();                 // CLIENTE becomes CLIENTE1, then CLIENTE2

    bool operator==(VCIdentificadorPrimario const &otro) const { return m_baID == otro.m_baID; }
    bool operator!=(VCIdentificadorPrimario const &otro) const { return m_baID != otro.m_baID; }
    // The order is by bytes, not by number: CLIENTE10 comes before CLIENTE2, and Ç and Ñ come
    // after Z and the underscore.
    bool operator<(VCIdentificadorPrimario const &otro) const { return qstrcmp(m_baID, otro.m_baID) < 0; }
    bool operator<=(VCIdentificadorPrimario const &otro) const { return qstrcmp(m_baID, otro.m_baID) <= 0; }
    bool operator>(VCIdentificadorPrimario const &otro) const { return qstrcmp(m_baID, otro.m_baID) > 0; }
    bool operator>=(VCIdentificadorPrimario const &otro) const { return qstrcmp(m_baID, otro.m_baID) >= 0; }

    bool LoadBinary(QDataStream &flujo);
    void SaveBinary(QDataStream &flujo) const;

    // Returns the bytes before the first zero; never a null array. Shares the bytes if there is no zero.
    static QByteArray HastaCero(QByteArray const &ba)
    {
        // The search is bounded by size(), so it doesn't depend on a zero after the last byte.
        const int nLen = int(qstrnlen(ba.constData(), uint(ba.size())));
        return nLen == ba.size() && !ba.isNull() ? ba : QByteArray(ba.constData(), nLen);
    }

private:
    QByteArray m_baID;
};
// Lets Qt's containers move identifiers as raw memory. This holds while no member points into the
// object itself.
Q_DECLARE_TYPEINFO(VCIdentificadorPrimario, Q_MOVABLE_TYPE);
Q_DECLARE_METATYPE(VCIdentificadorPrimario)

inline uint qHash(VCIdentificadorPrimario const &id, uint nSemilla = 0) { return qHash(id.GetBytes(), nSemilla); }
QDataStream &operator<<(QDataStream &flujo, VCIdentificadorPrimario const &id);
QDataStream &operator>>(QDataStream &flujo, VCIdentificadorPrimario &id);
