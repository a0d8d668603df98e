/*
 * Cleans text into valid identifiers, numbers them and streams them. SetID() stores the raw bytes,
 * then CorregirCharsBuffer() keeps them if they are already valid or runs them through a table
 * that is built once. AddNumerador() and LoadBinary() write the bytes directly, without that
 * table.
 */
#include "vcidentificadorprimario.h"
#include "palabras.h"
#include <QDataStream>
#include <algorithm>
#include <array>

// Returns the character of an identifier for each Latin-1 character; 0: the character is removed.
static std::array<char, 256> CreaConversion()
{
    std::array<char, 256> aTabla {};
    for (int c = '0'; c <= '9'; c++)
        aTabla[c] = char(c);
    for (int c = 'A'; c <= 'Z'; c++)
        aTabla[c] = aTabla[c + 32] = char(c);
    for (const uchar c : {'_', ' ', ',', '-', '.', '/', ':', ';'})
        aTabla[c] = '_';
    // Must follow the loops above: an accented letter takes the entry of its plain letter, so that
    // entry has to be filled already.
    for (int c = 0xC0; c < 256; c++)
        aTabla[c] = aTabla[uchar(QuitarAcentos(char(c)))];
    // Must follow the loop, which also writes these four entries: Ç and Ñ keep a letter of their
    // own.
    aTabla[0xC7] = aTabla[0xE7] = char(0xC7);
    aTabla[0xD1] = aTabla[0xF1] = char(0xD1);
    return aTabla;
}

bool VCIdentificadorPrimario::IsCharValido(char c)
{
    return (c >= 'A' && c <= 'Z') || (c >= '0' && c <= '9') || c == '_' || c == char(0xC7) || c == char(0xD1);
}

bool VCIdentificadorPrimario::IsOK(QString const &szID)
{
    const QByteArray baID = szID.toLatin1();
    return std::all_of(baID.begin(), baID.end(), IsCharValido);
}

void VCIdentificadorPrimario::SetID(QByteArray const &baID)
{
    m_baID = baID;
    CorregirCharsBuffer();
}

void VCIdentificadorPrimario::CorregirCharsBuffer()
{
    if (std::all_of(m_baID.cbegin(), m_baID.cend(), IsCharValido))
        return;
    static const std::array<char, 256> aConversion = CreaConversion();
    // Trims the ends and joins runs of blanks before the table turns blanks into underscores: "
    // mi  caja " becomes MI_CAJA.
    const QByteArray baSimple = m_baID.simplified();
    QByteArray baID;
    baID.reserve(baSimple.size());
    // Without uchar, a char above 0x7F could be a negative index.
    for (const char c : baSimple)
        if (const char cNuevo = aConversion[uchar(c)])
            baID.append(cNuevo);
    m_baID = baID;
}

void VCIdentificadorPrimario::AddNumerador()
{
    int nInicio = m_baID.size();
    while (nInicio > 0 && m_baID.at(nInicio - 1) >= '0' && m_baID.at(nInicio - 1) <= '9')
        nInicio--;
    // CLIENTE9 is cut at 7, and 9 + 1 gives CLIENTE10; leading zeros go, so A007 becomes A8. 64
    // bits keep 2147483647 + 1 from overflowing.
    const qint64 nNumero = m_baID.mid(nInicio).toInt();      // 0 when there is none or it doesn't fit
    m_baID = m_baID.left(nInicio) + QByteArray::number(nNumero + 1);
}

bool VCIdentificadorPrimario::LoadBinary(QDataStream &flujo)
{
    flujo >> m_baID;
    if (m_baID.contains('\0'))                           // copies end at the first zero, and would differ
        m_baID = HastaCero(m_baID);
    return flujo.status() == QDataStream::Ok;
}

void VCIdentificadorPrimario::SaveBinary(QDataStream &flujo) const
{
    flujo << m_baID;
}

QDataStream &operator<<(QDataStream &flujo, VCIdentificadorPrimario const &id)
{
    id.SaveBinary(flujo);
    return flujo;
}

QDataStream &operator>>(QDataStream &flujo, VCIdentificadorPrimario &id)
{
    id.LoadBinary(flujo);
    return flujo;
}
