/*
 * Checks, splits and joins references and field paths. Both Componer() functions end in SetID(),
 * which simplifies the text, tests it with IsOK() and stores it only if it passes; Partir() does
 * the reverse. LoadBinary() stores the bytes of the stream without that test.
 */
#include "vcidentificadorref.h"
#include "boxes/registry/vcmapestibador.h"
#include <QDataStream>
#include <QStringList>

// Splits the text at full stops. Omits the last part if it is empty.
static void CortaEnPuntos(QString const &szTexto, QStringList &aszPartes)
{
    // Appends to what the list already holds. "A.B." gives A and B, "A..B" keeps its empty middle
    // part, and an empty text adds nothing.
    aszPartes += szTexto.split(QLatin1Char('.'));
    if (aszPartes.last().isEmpty())
        aszPartes.removeLast();
}

bool VCIdentificadorRef::LoadBinary(QDataStream &flujo)
{
    flujo >> m_baID;
    return flujo.status() == QDataStream::Ok;
}

void VCIdentificadorRef::SaveBinary(QDataStream &flujo) const
{
    flujo << m_baID;
}

bool VCIdentificadorRef::IsOK(char const *pszID)
{
    return IsOK(QByteArray(pszID).simplified());
}

bool VCIdentificadorRef::IsOK(QByteArray const &baID)
{
    // Checks only what follows the first @; without one, indexOf() gives -1 and the loop starts at
    // 0. A second @ or a lower-case letter fails, an empty text passes.
    for (int i = baID.indexOf('@') + 1; i < baID.size(); i++)
        if (baID.at(i) != '.' && !VCIdentificadorPrimario::IsCharValido(baID.at(i)))
            return false;
    return true;
}

bool VCIdentificadorRef::SetID(QByteArray const &baID)
{
    const QByteArray baSimple = baID.simplified();
    if (!IsOK(baSimple))
        return false;
    m_baID = baSimple;
    return true;
}

void VCIdentificadorRef::Partir(QString &szCaja, VCIdentificadorPrimario &id) const
{
    const int nArroba = m_baID.indexOf('@');
    szCaja = nArroba < 0 ? QString() : QString::fromLatin1(m_baID.left(nArroba).constData());
    id.SetID(m_baID.mid(nArroba + 1));
}

bool VCIdentificadorRef::Componer(QString const &szCaja, VCIdentificadorPrimario const &id)
{
    return SetID(QString(szCaja + QLatin1Char('@') + id.GetTexto()));
}

void VCIdentificadorRef::Partir(QString &szCaja, QStringList &aszPartes) const
{
    const int nArroba = m_baID.indexOf('@');
    szCaja = nArroba < 0 ? QString() : QString::fromLatin1(m_baID.left(nArroba).constData());
    CortaEnPuntos(QString::fromLatin1(m_baID.mid(nArroba + 1)), aszPartes);
}

bool VCIdentificadorRef::Componer(QString const &szCaja, QStringList const &aszPartes)
{
    return SetID(QString(szCaja + QLatin1Char('@') + aszPartes.join(QLatin1Char('.'))));
}

QString VCIdentificadorRef::ObtenerIDLegible() const
{
    return GetEstibador()->ObtenerIDLegible(*this);
}

QDataStream &operator<<(QDataStream &flujo, VCIdentificadorRef const &id)
{
    id.SaveBinary(flujo);
    return flujo;
}

QDataStream &operator>>(QDataStream &flujo, VCIdentificadorRef &id)
{
    id.LoadBinary(flujo);
    return flujo;
}

void PartirIDCampo(QString const &szPath, QStringList &aszCampos)
{
    // Needed because CortaEnPuntos() appends.
    aszCampos.clear();
    CortaEnPuntos(szPath, aszCampos);
}

void ComponerIDCampo(QStringList const &aszCampos, QString &szPath)
{
    szPath = aszCampos.join(QLatin1Char('.'));
}
