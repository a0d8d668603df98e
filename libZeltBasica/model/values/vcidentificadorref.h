#pragma once
#include "vcidentificadorprimario.h"

class QStringList;

// Names an object from anywhere in the solution: BOX@OBJECT, sub-objects joined with full stops. Boxes hold very many:
// eight bytes, no virtual operations.
class VCIdentificadorRef
{
public:
    VCIdentificadorRef() = default;
    VCIdentificadorRef(VCIdentificadorRef const &otro) : m_baID(VCIdentificadorPrimario::HastaCero(otro.m_baID)) {}
    VCIdentificadorRef &operator=(VCIdentificadorRef const &otro)
    {
        m_baID = VCIdentificadorPrimario::HastaCero(otro.m_baID);
        return *this;
    }

    bool LoadBinary(QDataStream &flujo);
    void SaveBinary(QDataStream &flujo) const;

    // A reference is refused, not corrected: false leaves it as it was.
    static bool IsOK(char const *pszID);
    static bool IsOK(QByteArray const &baID);
    bool SetID(char const *pszID) { return SetID(QByteArray(pszID)); }
    bool SetID(QByteArray const &baID);
    bool SetID(QString const &szID) { return SetID(szID.toLatin1()); }

    QByteArray const &GetBytes() const { return m_baID; }
    QString GetTexto() const { return QString::fromLatin1(m_baID.constData()); }
    bool IsEmpty() const { return m_baID.isEmpty(); }

    void Partir(QString &szCaja, VCIdentificadorPrimario &id) const;
    bool Componer(QString const &szCaja, VCIdentificadorPrimario const &id);
    void Partir(QString &szCaja, QStringList &aszPartes) const;           // appends to the list
    bool Componer(QString const &szCaja, QStringList const &aszPartes);
    QString ObtenerIDLegible() const;                                     // the box's name in place of its identifier

    bool operator==(VCIdentificadorRef const &otro) const { return m_baID == otro.m_baID; }
    bool operator!=(VCIdentificadorRef const &otro) const { return m_baID != otro.m_baID; }
    bool operator<(VCIdentificadorRef const &otro) const { return qstrcmp(m_baID, otro.m_baID) < 0; }
    bool operator<=(VCIdentificadorRef const &otro) const { return qstrcmp(m_baID, otro.m_baID) <= 0; }
    bool operator>(VCIdentificadorRef const &otro) const { return qstrcmp(m_baID, otro.m_baID) > 0; }
    bool operator>=(VCIdentificadorRef const &otro) const { return qstrcmp(m_baID, otro.m_baID) >= 0; }

private:
    QByteArray m_baID;
};
Q_DECLARE_TYPEINFO(VCIdentificadorRef, Q_MOVABLE_TYPE);
Q_DECLARE_METATYPE(VCIdentificadorRef)

inline uint qHash(VCIdentificadorRef const &id, uint nSemilla = 0) { return qHash(id.GetBytes(), nSemilla); }
QDataStream &operator<<(QDataStream &flujo, VCIdentificadorRef const &id);
QDataStream &operator>>(QDataStream &flujo, VCIdentificadorRef &id);

// Field paths: POINTER.POINTER.FIELD
void PartirIDCampo(QString const &szPath, QStringList &aszCampos);
void ComponerIDCampo(QStringList const &aszCampos, QString &szPath);
