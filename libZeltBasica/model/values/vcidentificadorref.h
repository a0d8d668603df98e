#pragma once
#include "vcidentificadorprimario.h"

class QStringList;

// Refers to an object in any box: BOX@OBJECT, or BOX@OBJECT.SUBOBJECT. Boxes contain very many references, so each has
// only eight bytes and no virtual functions.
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

    // SetID() doesn't correct the text. False: the text isn't a valid reference; the old one stays.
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
    QString ObtenerIDLegible() const;                                     // with the box's name in place of its identifier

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

// Split and join field paths: POINTER.POINTER.FIELD
void PartirIDCampo(QString const &szPath, QStringList &aszCampos);
void ComponerIDCampo(QStringList const &aszCampos, QString &szPath);
