/*
 * Adds a kind to a reference and lets it take part in equality, order, hashing and storage. The
 * binary form is the reference followed by the kind; the text form puts four characters for the
 * kind before the reference, and SetIDCompuesto() reads what GetIDCompuesto() wrote. A default
 * value has the kind Ninguno, which has no text form.
 */
#pragma once
#include "model/emitipomapobjeto.h"
#include "vcidentificadorref.h"

class VCMapObjeto;

// A reference with the kind of the object, so that it identifies exactly one object of the loaded boxes.
class VCIdentificadorTotal : public VCIdentificadorRef
{
public:
    VCIdentificadorTotal() = default;
    VCIdentificadorTotal(EMITipoMapObjeto eTipo, VCIdentificadorRef const &id) : VCIdentificadorRef(id), m_eTipo(eTipo) {}

    // These two hide the functions of the base and don't override them: a call through a
    // VCIdentificadorRef reads or writes no kind.
    bool LoadBinary(QDataStream &flujo);
    void SaveBinary(QDataStream &flujo) const;

    EMITipoMapObjeto GetTipo() const { return m_eTipo; }
    void SetTipo(EMITipoMapObjeto eTipo) { m_eTipo = eTipo; }

    // The reference as a text: the kind in hexadecimal, padded to four characters, then BOX@OBJECT.
    bool GetIDCompuesto(QString &szID) const;
    bool SetIDCompuesto(char const *pszID) { return SetIDCompuesto(QByteArray(pszID)); }
    bool SetIDCompuesto(QByteArray const &baID);
    bool SetIDCompuesto(QString const &szID) { return SetIDCompuesto(szID.toLatin1()); }

    VCMapObjeto *GetMapObjeto() const;                                    // null if it isn't loaded
    QString ObtenerIDLegibleConTipoObjeto() const;

    bool operator==(VCIdentificadorTotal const &otro) const
    {
        // Names the base's operator, since a plain == here would call this function again.
        return m_eTipo == otro.m_eTipo && VCIdentificadorRef::operator==(otro);
    }
    bool operator!=(VCIdentificadorTotal const &otro) const { return !(*this == otro); }
    bool operator<(VCIdentificadorTotal const &otro) const
    {
        // The kind decides first, so that the identifiers of one kind stay together in a sorted
        // container.
        return m_eTipo != otro.m_eTipo ? int(m_eTipo) < int(otro.m_eTipo) : VCIdentificadorRef::operator<(otro);
    }
    bool operator<=(VCIdentificadorTotal const &otro) const { return !(otro < *this); }
    bool operator>(VCIdentificadorTotal const &otro) const { return otro < *this; }
    bool operator>=(VCIdentificadorTotal const &otro) const { return !(*this < otro); }

private:
    EMITipoMapObjeto m_eTipo = EMITipoMapObjeto::Ninguno;
};
Q_DECLARE_METATYPE(VCIdentificadorTotal)

inline uint qHash(VCIdentificadorTotal const &id, uint nSemilla = 0)
{
    return qHash(id.GetBytes(), nSemilla) ^ uint(id.GetTipo());
}

inline bool VCIdentificadorTotal::LoadBinary(QDataStream &flujo)
{
    if (!VCIdentificadorRef::LoadBinary(flujo))
        return false;
    flujo >> m_eTipo;
    return flujo.status() == QDataStream::Ok;
}

inline void VCIdentificadorTotal::SaveBinary(QDataStream &flujo) const
{
    VCIdentificadorRef::SaveBinary(flujo);
    flujo << m_eTipo;
}

inline bool VCIdentificadorTotal::GetIDCompuesto(QString &szID) const
{
    if (m_eTipo == EMITipoMapObjeto::Ninguno)
        return false;
    // Kind 26 with BOX@OBJECT gives "1a  BOX@OBJECT". The prefix has four characters only up to
    // 0xFFFF, and SetIDCompuesto() cuts at four.
    szID = QString::fromLatin1(QByteArray::number(int(m_eTipo), 16).leftJustified(4)) + GetTexto();
    return true;
}

inline bool VCIdentificadorTotal::SetIDCompuesto(QByteArray const &baID)
{
    // Four characters for the kind and at least one for the reference. SetID() runs before the
    // kind is stored, so a rejected text changes neither.
    if (baID.size() < 5 || !SetID(baID.mid(4)))
        return false;
    m_eTipo = EMITipoMapObjeto(baID.left(4).trimmed().toInt(nullptr, 16));
    return true;
}

inline QDataStream &operator<<(QDataStream &flujo, VCIdentificadorTotal const &id)
{
    id.SaveBinary(flujo);
    return flujo;
}

inline QDataStream &operator>>(QDataStream &flujo, VCIdentificadorTotal &id)
{
    id.LoadBinary(flujo);
    return flujo;
}
